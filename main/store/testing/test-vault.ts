import { DatabaseHandle, type SqlValue } from '../db/database-handle.ts';
import { ColumnCipher, type VaultKey } from '../field-cipher.ts';
import { initializeSchema } from '../schema/initialize-schema.ts';

/** An unlocked vault database in memory, with the current schema. */
export interface TestVault {
  readonly db: DatabaseHandle;
  readonly cipher: ColumnCipher;
  /** Set to nothing to lock the vault. */
  vaultKey: VaultKey;
}

/** For databases in files. */
export const DATABASE_KEY = new Uint8Array(32).fill(1);
export const NEW_DATABASE_KEY = new Uint8Array(32).fill(2);

export function openTestVault(): TestVault {
  const db = new DatabaseHandle(':memory:');
  initializeSchema(db);
  const vault: TestVault = {
    db,
    cipher: new ColumnCipher(db, () => vault.vaultKey),
    vaultKey: new Uint8Array(32).fill(7),
  };
  return vault;
}

const TIME = '2026-01-02T03:04:05.678Z';

/** A ready document with the given columns, and something plain in every other that needs a value. */
export function insertDocument(
  db: DatabaseHandle,
  id: string,
  columns: Readonly<Record<string, SqlValue>> = {},
): void {
  const row = {
    id,
    source_path: `${id}.pdf`,
    original_name: `${id}.pdf`,
    vault_file_name: `${id}.pdf.enc`,
    extension: '.pdf',
    size_bytes: 1,
    sha256: '',
    iv: '',
    tag: '',
    imported_at: TIME,
    status: 'ready',
    created_at: TIME,
    updated_at: TIME,
    ...columns,
  };
  const names = Object.keys(row);
  db.run(
    `INSERT INTO documents (${names.join(', ')}) VALUES (${names.map((name) => `@${name}`).join(', ')})`,
    row,
  );
}

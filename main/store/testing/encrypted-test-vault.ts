import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';
import { openDatabase } from '../db/open-database.ts';
import { ColumnCipher } from '../field-cipher.ts';
import { initializeSchema } from '../schema/initialize-schema.ts';
import { DATABASE_KEY, type TestVault } from './test-vault.ts';

/** An unlocked vault database as people have it, an encrypted file, until the current test is finished. */
export function openEncryptedTestVault(): TestVault {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-vault-'));
  const db = openDatabase(join(folder, 'korvano.db'), DATABASE_KEY);
  onTestFinished(() => {
    db.close();
    rmSync(folder, { recursive: true });
  });
  initializeSchema(db);
  const vault: TestVault = {
    db,
    cipher: new ColumnCipher(db, () => vault.vaultKey),
    vaultKey: new Uint8Array(32).fill(7),
  };
  return vault;
}

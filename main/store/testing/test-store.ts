import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';
import { createDocumentStoreService, type DocumentStoreService } from '../document-store-service.ts';
import type { VaultKey } from '../field-cipher.ts';
import { DATABASE_KEY } from './test-vault.ts';

export interface TestStore {
  readonly store: DocumentStoreService;
  /** Set to nothing to lock the vault; the database stays readable, as after a lock. */
  vaultKey: VaultKey;
}

/**
 * The store over an unlocked vault as people have it, an encrypted file, until the current test is finished. Another
 * connection needs the key that belongs to the vault key: `deriveDbKeyFromVaultKey`.
 */
export function openTestStore(databaseKey: Uint8Array = DATABASE_KEY): TestStore {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-store-'));
  const vault: TestStore = {
    store: createDocumentStoreService({
      dbPath: join(folder, 'korvano.db'),
      getVaultKey: () => vault.vaultKey,
    }),
    vaultKey: new Uint8Array(32).fill(7),
  };
  onTestFinished(() => {
    vault.store.close();
    rmSync(folder, { recursive: true });
  });
  vault.store.initialize();
  vault.store.unlockDatabase(databaseKey);
  return vault;
}

import { rmSync } from 'node:fs';
import type { SecureStorage } from '@korvano/platform/secure-storage.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import { assertRestoredVaultProven } from '../../services/backup/manifest-proof.ts';
import { readLegacyDatabaseKey } from '../../services/vault/legacy-database-key.ts';
import { deriveDbKeyFromVaultKey } from '../../store/db/database-key.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { ensureVaultIdentity } from '../../store/vault-identity.ts';

interface OpeningServices {
  readonly appPaths: Pick<AppPaths, 'dataRoot' | 'dbKeyFile'>;
  readonly authService: Pick<AuthService, 'readRecordedVaultIdentity' | 'recordVaultIdentity'>;
  readonly documentStoreService: DocumentStoreService;
  readonly secureStorage: SecureStorage;
}

/**
 * Runs inside every unlock, before anybody is told of it, and says whether the database was closed until now. Throws
 * when it does not open: then the vault stays locked, and the next unlock does everything again.
 */
export function openVaultDatabase(services: OpeningServices, vaultKey: Uint8Array): boolean {
  const { appPaths, documentStoreService, secureStorage } = services;
  assertRestoredVaultProven(appPaths.dataRoot, vaultKey);
  const databaseKey = deriveDbKeyFromVaultKey(vaultKey);
  let wasClosed: boolean;
  try {
    // Read now: a restore may have brought an older database and its key along.
    const legacyKey = readLegacyDatabaseKey(secureStorage, appPaths.dbKeyFile);
    const { migrated, alreadyOpen } = documentStoreService.unlockDatabase(databaseKey, { legacyKey });
    wasClosed = !alreadyOpen;
    if (wasClosed) retireLegacyKey(appPaths.dbKeyFile, migrated);
  } finally {
    databaseKey.fill(0);
  }
  settleVaultId(services, vaultKey);
  return wasClosed;
}

/** The database now opens with the derived key alone. */
function retireLegacyKey(path: string, wasMigrated: boolean): void {
  if (wasMigrated) console.info('[db] Migrated the vault database to the master-password-derived key.');
  try {
    rmSync(path, { force: true });
  } catch (error) {
    console.warn('[db] Could not remove the legacy key file:', (error as Error).message);
  }
}

/** The database and the authentication record keep the same id, so that either can give it back to the other. */
function settleVaultId({ authService, documentStoreService }: OpeningServices, vaultKey: Uint8Array): void {
  try {
    const adopt = authService.readRecordedVaultIdentity(vaultKey);
    const vaultId = ensureVaultIdentity(documentStoreService.db, { adopt });
    authService.recordVaultIdentity(vaultId, vaultKey);
  } catch (error) {
    console.warn('[vault-identity] could not settle the vault id at unlock:', (error as Error).message);
  }
}

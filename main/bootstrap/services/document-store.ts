import type { AppPaths } from '../../config/app-paths.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import { readLegacyDatabaseKey } from '../../services/vault/legacy-database-key.ts';
import { isEncryptedDatabase, isNewDatabase } from '../../store/db/database-files.ts';
import { migrateToSQLCipher } from '../../store/db/encrypt-database.ts';
import { DeviceClockService } from '../../store/device-clock.ts';
import { createDocumentStoreService } from '../../store/document-store-service.ts';
import type { Foundation } from '../foundation.ts';

/** The database stays closed until the first unlock. */
export function buildDocumentStore({
  secureStorage,
  appPaths,
  authService,
  installId,
}: Pick<Foundation, 'secureStorage'> & { appPaths: AppPaths; authService: AuthService; installId: string }) {
  const { dbFile, dbKeyFile } = appPaths;
  const legacyKey = readLegacyDatabaseKey(secureStorage, dbKeyFile);
  if (legacyKey && !isNewDatabase(dbFile) && !isEncryptedDatabase(dbFile))
    migrateToSQLCipher(dbFile, legacyKey);

  const documentStoreService = createDocumentStoreService({
    dbPath: dbFile,
    getVaultKey: () => authService.vaultKey,
    isVaultInUse: () => authService.hasRecordedVault(),
  });
  documentStoreService.initialize();

  const deviceClock = new DeviceClockService(documentStoreService.db, installId);
  documentStoreService.setDeviceClock(deviceClock);
  documentStoreService.onDatabaseReopened((db) => deviceClock.setDb(db));
  return { documentStoreService, deviceClock };
}

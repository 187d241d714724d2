import type { AppPaths } from '../../config/app-paths.ts';
import { tellUnreadDatabase } from '../../ipc/with-ipc-error-boundary.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import { BackupService } from '../../services/backup/backup-service.ts';
import { deriveProofKey } from '../../services/backup/manifest-proof.ts';
import type { VaultService } from '../../services/vault/vault-service.ts';
import { wipedPaths } from '../../services/wipe/our-paths.ts';
import { deriveDbKeyFromVaultKey } from '../../store/db/database-key.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { Foundation } from '../foundation.ts';

export function buildBackup(
  services: Pick<Foundation, 'secureStorage'> & {
    application: Pick<Foundation['application'], 'ownsUserDataFolder'>;
    appPaths: AppPaths;
    authService: AuthService;
    documentStoreService: DocumentStoreService;
    installId: string;
    vaultService: Pick<VaultService, 'mendBodies'>;
  },
) {
  const { application, appPaths, authService, documentStoreService, installId, secureStorage } = services;
  return {
    backupService: new BackupService(appPaths, {
      installId,
      getWipedPaths: () => wipedPaths(application, appPaths.rootDir),
      secureStorage,
      getDbEncryptionKey: () => {
        const { vaultKey } = authService;
        return vaultKey && deriveDbKeyFromVaultKey(vaultKey);
      },
      getProofKey: () => {
        const { vaultKey } = authService;
        return vaultKey && deriveProofKey(vaultKey);
      },
      onUnreadDatabase: tellUnreadDatabase,
      holdDatabaseFile: () => documentStoreService.file.hold(),
      mendBodies: (backupPath, relativePaths) => services.vaultService.mendBodies(backupPath, relativePaths),
    }),
  };
}

import type { AppPaths } from '../../config/app-paths.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import { BackupService } from '../../services/backup/backup-service.ts';
import { deriveProofKey } from '../../services/backup/manifest-proof.ts';
import { deriveDbKeyFromVaultKey } from '../../store/db/database-key.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { Foundation } from '../foundation.ts';

export function buildBackup({
  appPaths,
  authService,
  documentStoreService,
  installId,
  secureStorage,
}: Pick<Foundation, 'secureStorage'> & {
  appPaths: AppPaths;
  authService: AuthService;
  documentStoreService: DocumentStoreService;
  installId: string;
}) {
  return {
    backupService: new BackupService(appPaths, {
      installId,
      secureStorage,
      getDbEncryptionKey: () => {
        const { vaultKey } = authService;
        return vaultKey && deriveDbKeyFromVaultKey(vaultKey);
      },
      getProofKey: () => {
        const { vaultKey } = authService;
        return vaultKey && deriveProofKey(vaultKey);
      },
      holdDatabaseFile: () => documentStoreService.holdFile(),
    }),
  };
}

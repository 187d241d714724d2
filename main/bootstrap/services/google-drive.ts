import type { AppPaths } from '../../config/app-paths.ts';
import { developerEnv } from '../../config/dev-build.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import { GoogleDriveService } from '../../services/google-drive/google-drive-service.ts';
import type { VaultService } from '../../services/vault/vault-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { Foundation } from '../foundation.ts';

export function buildGoogleDrive({
  application,
  appPaths,
  authService,
  documentStoreService,
  opener,
  secureStorage,
  vaultService,
}: Pick<Foundation, 'opener' | 'secureStorage'> & {
  application: Pick<Foundation['application'], 'installFolder' | 'makePrivateFolder'>;
  appPaths: AppPaths;
  authService: AuthService;
  documentStoreService: DocumentStoreService;
  vaultService: VaultService;
}) {
  return {
    googleDriveService: new GoogleDriveService({
      paths: appPaths,
      authService,
      importService: vaultService.importService,
      store: documentStoreService,
      opener,
      secureStorage,
      privateFolder: application.makePrivateFolder(),
      workingFolder: process.cwd(),
      resourcesFolder: application.installFolder,
      environment: process.env,
      developersServer: developerEnv('KORVANO_GOOGLE_SERVER'),
    }),
  };
}

import type { AuthService } from '../../services/auth/auth-service.ts';
import { DocumentOperationsService } from '../../services/document-operations/document-operations-service.ts';
import type { NativeOcrService } from '../../services/native-ocr/native-ocr-service.ts';
import type { VaultService } from '../../services/vault/vault-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { Foundation } from '../foundation.ts';

export function buildDocumentOperations({
  application,
  authService,
  documentStoreService,
  nativeOcrService,
  vaultService,
}: {
  application: Pick<Foundation['application'], 'makePrivateFolder'>;
  authService: AuthService;
  documentStoreService: DocumentStoreService;
  nativeOcrService: NativeOcrService;
  vaultService: VaultService;
}) {
  return {
    documentOperationsService: new DocumentOperationsService({
      authService,
      documentStoreService,
      vaultService,
      nativeOcr: nativeOcrService.settings,
      privateFolder: application.makePrivateFolder(),
    }),
  };
}

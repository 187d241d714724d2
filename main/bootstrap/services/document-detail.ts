import type { DocumentDraft } from '@korvano/shared/bridge/document-drafts.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import type { DetailServices } from '../../services/document-detail/detail-record.ts';
import { DocumentDetailService } from '../../services/document-detail/document-detail-service.ts';
import { UnsavedDrafts } from '../../services/unsaved-drafts.ts';

export function buildDocumentDetail({
  appPaths: paths,
  authService,
  credentialVaultService,
  desktopSearchService,
  documentStoreService,
  metadataPreviewService,
  processingQueueService,
  ragRetrievalService,
  searchRankingService,
}: Required<Omit<DetailServices, 'paths'>> & {
  readonly appPaths: AppPaths;
  readonly authService: AuthService;
}) {
  return {
    documentDetailService: new DocumentDetailService({
      credentialVaultService,
      desktopSearchService,
      documentStoreService,
      metadataPreviewService,
      paths,
      processingQueueService,
      ragRetrievalService,
      searchRankingService,
    }),
    documentDrafts: new UnsavedDrafts<DocumentDraft>(
      { authService, documentStoreService },
      'document_drafts',
      // The edit of a document in the Trash waits there with it.
      (id) => documentStoreService.getListedDocument(id) !== null,
    ),
  };
}

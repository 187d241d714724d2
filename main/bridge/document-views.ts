import type { DocumentViewsApi } from '@korvano/shared/bridge/document-views.ts';
import { defineNamespace, request } from './define-namespace.ts';

/** The part of `vault` that shows documents. */
export const documentViews = defineNamespace<DocumentViewsApi>()({
  getDetail: request('documents:get-detail', 'id'),
  openDocumentPreview: request('vault:open-document-preview', 'documentId', ['page', 1]),
  getDocumentThumbnail: request('vault:get-document-thumbnail', 'documentId', ['options', {}]),
});

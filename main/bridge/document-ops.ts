import type { DocumentOpsApi } from '@korvano/shared/bridge/document-ops.ts';
import { defineNamespace, droppedFilesRequest, request } from './define-namespace.ts';

export const documentOps = defineNamespace<DocumentOpsApi>()({
  getCatalog: request('document-ops:get-catalog'),
  pickFiles: request('document-ops:pick-files', ['request', {}]),
  registerDroppedFiles: droppedFilesRequest('document-ops:register-dropped-files'),
  inspectInput: request('document-ops:inspect-input', ['request', {}]),
  previewPages: request('document-ops:preview-pages', ['request', {}]),
  previewTool: request('document-ops:preview-tool', ['request', {}]),
  run: request('document-ops:run', ['request', {}]),
  mayReplace: request('document-ops:may-replace', ['request', {}]),
  cancel: request('document-ops:cancel'),
  saveResult: request('document-ops:save-result', ['request', {}]),
  saveToVault: request('document-ops:save-to-vault', ['request', {}]),
  replaceInVault: request('document-ops:replace-in-vault', ['request', {}]),
  shareResult: request('document-ops:share-result', ['request', {}]),
  shareDocument: request('document-ops:share-document', ['request', {}]),
  saveDocumentCopy: request('document-ops:save-document-copy', ['request', {}]),
  reset: request('document-ops:reset'),
});

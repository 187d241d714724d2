import type { LibraryApi } from '@korvano/shared/bridge/library.ts';
import { defineNamespace, event, request } from './define-namespace.ts';

/** The library's part of the `vault` namespace. */
export const library = defineNamespace<LibraryApi>()({
  listDocuments: request('vault:list-documents'),
  listLibraryRange: request('vault:list-library-range', 'part', 'start', 'count'),
  listLibraryIds: request('vault:list-library-ids', 'part', ['start', 0], ['count', null]),
  countLibraryFamilies: request('vault:count-library-families', 'part'),
  getLibraryOverview: request('vault:get-library-overview'),
  listDocumentsPage: request('vault:list-documents-page', ['options', {}]),
  listDocumentFieldOptions: request('vault:list-document-field-options'),
  listDocumentFacets: request('vault:list-document-facets'),
  listTrash: request('vault:list-trash', ['limit', 500]),
  listRecentlyOpened: request('vault:list-recently-opened', ['limit', 20]),
  clearRecentActivity: request('vault:clear-recent-activity'),
  listStarred: request('vault:list-starred', ['limit', 250]),
  setStarred: request('vault:set-starred', 'documentId', 'starred'),
  renameDocument: request(
    'vault:rename-document',
    'documentId',
    'basename',
    'expectedName',
    'expectedRevision',
  ),
  getSummary: request('vault:get-summary'),

  listFolder: request('vault:list-folder', ['folderId', null], ['options', {}]),
  searchFolders: request('vault:search-folders', ['query', ''], ['limit', 50]),
  listSuggestedFolders: request('vault:list-suggested-folders', ['limit', 8]),
  countFolders: request('vault:count-folders'),
  createFolder: request('vault:create-folder', ['folder', {}]),
  renameFolder: request('vault:rename-folder', 'folderId', 'name'),
  deleteFolder: request('vault:delete-folder', 'folderId'),
  moveDocument: request('vault:move-document', 'documentId', ['folderId', null]),
  moveFolder: request('vault:move-folder', 'folderId', ['parentFolderId', null]),
  listCatalogueRepairs: request('vault:list-catalogue-repairs'),
  repairForCatalogue: request('vault:repair-for-catalogue'),

  listProcessingQueue: request('vault:list-processing-queue', ['limit', 100]),
  getQueueStats: request('vault:get-queue-stats'),
  cancelProcessing: request('vault:cancel-processing', 'documentId'),
  removeFromProcessingQueue: request('vault:remove-from-processing-queue', 'documentId'),
  continueProcessingUnderPressure: request('vault:continue-processing-under-pressure', 'documentId'),
  pauseProcessing: request('vault:pause-processing'),
  resumeProcessing: request('vault:resume-processing'),
  retryFailedDocument: request('vault:retry-failed-document', 'documentId'),
  retryAllFailed: request('vault:retry-all-failed', ['limit', 100]),

  pickFiles: request('vault:pick-files'),
  importFiles: request('vault:import-files', 'filePaths', ['options', {}]),
  onImportProgress: event('vault:import-progress'),
  getImportReadiness: request('vault:get-import-readiness'),

  deleteDocument: request('vault:delete-document', 'documentId'),
  restoreDocument: request('vault:restore-document', 'documentId'),
  purgeDocument: request('vault:purge-document', 'documentId'),
  emptyTrash: request('vault:empty-trash'),
});

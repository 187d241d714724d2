import type { CollectionsApi } from '@korvano/shared/bridge/collections.ts';
import { defineNamespace, event, request } from './define-namespace.ts';

type Offered =
  | 'listCollections'
  | 'listLabelSuggestions'
  | 'getCollectionDocuments'
  | 'getDocumentOrganization'
  | 'classifyDocument'
  | 'classifyAll'
  | 'createCollection'
  | 'updateCollection'
  | 'deleteCollection'
  | 'updateLabel'
  | 'updateMembership'
  | 'onClassifyProgress';

/** The part of the `organization` namespace for collections, categories and proposals. */
export const collections = defineNamespace<Pick<CollectionsApi, Offered>>()({
  listCollections: request('organization:list-collections'),
  listLabelSuggestions: request('organization:list-label-suggestions', ['limit', 100]),
  getCollectionDocuments: request('organization:get-collection-documents', 'collectionId', ['filters', {}]),
  getDocumentOrganization: request('organization:get-document-organization', 'documentId'),
  classifyDocument: request('organization:classify-document', 'documentId'),
  classifyAll: request('organization:classify-all', ['options', {}]),
  createCollection: request('organization:create-collection', ['payload', {}]),
  updateCollection: request('organization:update-collection', 'collectionId', ['payload', {}]),
  deleteCollection: request('organization:delete-collection', 'collectionId'),
  updateLabel: request('organization:update-label', 'documentId', ['payload', {}]),
  updateMembership: request('organization:update-membership', 'documentId', 'collectionId', [
    'action',
    'add',
  ]),
  onClassifyProgress: event('organization:classify-progress'),
});

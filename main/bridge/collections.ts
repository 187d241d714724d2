import type { CollectionsApi } from '@korvano/shared/bridge/collections.ts';
import { defineNamespace, event, request } from './define-namespace.ts';

/** The part of the `organization` namespace for collections, categories and proposals. */
export const collections = defineNamespace<CollectionsApi>()({
  listCollections: request('organization:list-collections', ['isCounted', true]),
  getSummary: request('organization:get-summary'),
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
  listCollectionSuggestions: request('organization:list-collection-suggestions', ['limit', 100]),
  prepareCollectionSuggestions: request('organization:prepare-collection-suggestions'),
  saveCollectionReview: request('organization:save-collection-review', 'documentId', 'collectionIds'),
  resolveCollectionReview: request('organization:resolve-collection-review', 'documentId', 'decision'),
  acceptCollectionSuggestion: request(
    'organization:accept-collection-suggestion',
    'documentId',
    'collectionId',
  ),
  rejectCollectionSuggestion: request(
    'organization:reject-collection-suggestion',
    'documentId',
    'collectionId',
    ['collectionName', ''],
  ),
  answerSuggestions: request('organization:answer-suggestions', 'answers'),
  suggestCollections: request('organization:suggest-collections', 'documentId'),
  listLifeEvents: request('organization:list-life-events', ['options', {}]),
  onClassifyProgress: event('organization:classify-progress'),
});

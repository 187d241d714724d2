import type { RelationshipsApi } from '@korvano/shared/bridge/relationships.ts';
import { defineNamespace, request } from './define-namespace.ts';

/** The part of the `organization` namespace for copies and versions. */
export const relationships = defineNamespace<RelationshipsApi>()({
  listRelated: request('organization:list-related', 'documentId'),
  refreshRelated: request('organization:refresh-related', 'documentId', ['options', {}]),
  listClusters: request('organization:list-clusters', ['options', {}]),
  countWaiting: request('organization:count-waiting'),
  listWithheldDuplicates: request('organization:list-withheld-duplicates', ['options', {}]),
  markLatest: request('organization:mark-latest', 'latestDocumentId', 'earlierDocumentIds'),
  keepAllDocuments: request('organization:keep-all-documents', 'documentIds'),
  takeBackDecision: request('organization:take-back-decision', 'undoId'),
  resolveDuplicate: request('organization:resolve-duplicate', 'documentId', ['request', {}]),
});

import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { limitWithin } from '../../store/row-limits.ts';
import type { RelationshipOperations, RequestedDecision } from './relationship-operations.ts';

interface Parts {
  readonly documentStoreService: Pick<DocumentStoreService, 'addOrganizationEvent'>;
  readonly documentRelationshipService: RelationshipOperations;
}

/** Stores a person's decision, keeps it in the document's history, and gives what joins the document to others now. */
export function settleDuplicate(
  { documentStoreService, documentRelationshipService: relationships }: Parts,
  documentId: string,
  decision: RequestedDecision,
) {
  const resolution = relationships.resolveDuplicate(documentId, decision);
  documentStoreService.addOrganizationEvent(documentId, 'user_override', {
    type: 'duplicate_resolution',
    payload: decision,
  });
  return { ...resolution, related: relationships.listRelated(documentId) };
}

/** Compares the document anew and lists what joins it to others: 30 unless told otherwise, at most 200. */
export async function refreshRelated(
  { documentRelationshipService: relationships }: Pick<Parts, 'documentRelationshipService'>,
  documentId: string,
  requestedLimit: number | null,
) {
  const limit = limitWithin(requestedLimit || 30, 30, 200);
  await relationships.computeSimilarityGraph(documentId, { limit });
  return relationships.listRelated(documentId, limit);
}

import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { LastDecision } from './last-decision.ts';
import type { RequestedDecision } from './persons-decision.ts';
import type { RelationshipOperations } from './relationship-operations.ts';
import type { SmartOrganizationService } from './smart-organization-service.ts';

interface DecisionParts {
  readonly documentRelationshipService: RelationshipOperations;
  readonly smartOrganizationService: Pick<SmartOrganizationService, 'fileAnew'>;
  readonly lastDecision: LastDecision;
}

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

/** Keeps all of the documents for a person, who can take that back. */
export async function keepAllDocuments(parts: DecisionParts, documentIds: readonly string[]) {
  const { documentRelationshipService: relationships, lastDecision } = parts;
  const kept = await relationships.keepAllDocuments(documentIds);
  await fileAnew(parts, documentIds);
  const undoId = lastDecision.remember(async () => {
    await relationships.forgetKeptPairs(kept);
    await fileAnew(parts, documentIds);
  });
  return { ok: true, undoId } as const;
}

/** Marks the latest of several versions for a person, who can take that back. Earlier ones raise no alerts from then on. */
export async function markLatest(
  parts: Parts & DecisionParts & { readonly onAlertsChanged: (documentIds: readonly string[]) => void },
  latestId: string,
  earlierIds: readonly string[],
) {
  const { documentStoreService: store, documentRelationshipService: relationships, lastDecision } = parts;
  const settle = async () => {
    await fileAnew(parts, earlierIds);
    parts.onAlertsChanged(earlierIds);
  };
  const before = await relationships.markLatest(latestId, earlierIds);
  store.addOrganizationEvent(latestId, 'user_override', {
    type: 'duplicate_resolution',
    payload: { action: 'set_latest', latestDocumentId: latestId, earlierDocumentIds: earlierIds },
  });
  await settle();
  const undoId = lastDecision.remember(async () => {
    await relationships.restoreVersions(latestId, before);
    store.addOrganizationEvent(latestId, 'user_override', { type: 'undo' });
    await settle();
  });
  return { ok: true, undoId } as const;
}

/** Where copies and what ends soon are listed is worked out with their filing. */
async function fileAnew(
  { smartOrganizationService }: DecisionParts,
  documentIds: readonly string[],
): Promise<void> {
  const turns = new WorkInTurns();
  for (const id of documentIds) {
    await turns.pauseWhenDue();
    smartOrganizationService.fileAnew(id);
  }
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

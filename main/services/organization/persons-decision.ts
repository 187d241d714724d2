import {
  DUPLICATE_ACTIONS,
  type DuplicateAction,
  type DuplicateResolution,
} from '@korvano/shared/bridge/relationships.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { DocumentRelationship } from '../../store/organization/document-relationships.ts';
import { type Relation, symmetricRelation, USER_DECISION_REASONS } from './relationship-rules.ts';

/** A decision as a page or a phone sends it. */
export interface RequestedDecision {
  readonly action?: string | null;
  readonly targetDocumentId?: string | null;
  readonly latestDocumentId?: string | null;
}

const MARKED = {
  mark_exact: { relationType: 'duplicate_exact', score: 1 },
  mark_duplicate: { relationType: 'duplicate_near', score: 0.98 },
} as const;

/**
 * Stores what a person decided about two documents, whole or not at all. Whatever is wrong with it throws before anything
 * is written.
 */
export function storePersonsDecision(
  store: DocumentStoreService,
  documentId: string,
  { action: requested, targetDocumentId, latestDocumentId }: RequestedDecision,
): DuplicateResolution {
  const isLive = (id: string) => store.getListedDocument(id) !== null;
  if (!isLive(documentId)) throw new Error('Document not found.');
  const action = actionOf(requested);
  const targetId = targetDocumentId?.trim();
  if (!targetId) throw new Error('Target document is required.');
  if (!isLive(targetId)) throw new Error('Target document not found.');
  if (action === 'keep_both') return keepBoth(store, documentId, targetId);
  if (targetId === documentId) throw new Error('Choose two different documents.');
  if (action !== 'set_latest') return replaceRelation(store, ...marked(action, documentId, targetId));

  const latestId = latestDocumentId?.trim() || targetId;
  if (!isLive(latestId)) throw new Error('Latest document not found.');
  if (latestId !== documentId && latestId !== targetId)
    throw new Error('The latest document must be one of the two.');
  const relation = {
    sourceDocumentId: latestId === documentId ? targetId : documentId,
    targetDocumentId: latestId,
    relationType: 'version_of' as const,
  };
  return replaceRelation(store, relation, 1, { reason: USER_DECISION_REASONS.markedLatest });
}

function actionOf(requested: string | null | undefined): DuplicateAction {
  const named = requested?.trim().toLowerCase() || 'mark_duplicate';
  const action = DUPLICATE_ACTIONS.find((known) => known === named);
  if (!action) throw new Error(`Unsupported duplicate action: ${named}`);
  return action;
}

/**
 * Makes one document the newest version of the others, and nothing else: whether any two of them are copies is another
 * question. Throws before anything is written. Gives what joined each pair as versions before.
 */
export async function markLatestOf(
  store: DocumentStoreService,
  latestId: string,
  earlierIds: readonly string[],
): Promise<VersionsBefore> {
  const earlier = [...new Set(earlierIds)].filter((id) => id !== latestId);
  if (earlier.length === 0) throw new Error('Choose two different documents.');
  if (![latestId, ...earlier].every((id) => store.getListedDocument(id)))
    throw new Error('Document not found.');
  const turns = new WorkInTurns();
  const before = new Map<string, readonly DocumentRelationship[]>();
  for (const id of earlier) {
    await turns.pauseWhenDue();
    const joining = store.getOrganizationRepository().listRelationshipsBetween(latestId, id);
    before.set(
      id,
      joining.filter(({ relationType }) => relationType === 'version_of'),
    );
    replaceRelation(
      store,
      { sourceDocumentId: id, targetDocumentId: latestId, relationType: 'version_of' },
      1,
      {
        reason: USER_DECISION_REASONS.markedLatest,
      },
    );
  }
  return before;
}

/** By earlier document, what joined it to the latest one as a version. */
export type VersionsBefore = ReadonlyMap<string, readonly DocumentRelationship[]>;

export async function restoreVersions(
  store: DocumentStoreService,
  latestId: string,
  before: VersionsBefore,
): Promise<void> {
  const turns = new WorkInTurns();
  for (const [id, versions] of before) {
    await turns.pauseWhenDue();
    const repository = store.getOrganizationRepository();
    repository.runInTransaction(() => {
      repository.removeDocumentRelationshipsBetween(latestId, id, 'version_of');
      for (const { reason: reasonJson, ...version } of versions)
        repository.upsertDocumentRelationship({ ...version, reasonJson });
    });
  }
}

/** Documents, each with the later ones of a group of which a person keeps both. */
export type KeptPairs = ReadonlyMap<string, readonly string[]>;

/**
 * The same for each two of many documents: a row of decisions at a time, with room for other work between them. Gives the
 * pairs that were not kept before.
 */
export async function keepEachPair(
  store: DocumentStoreService,
  documentIds: readonly string[],
): Promise<KeptPairs> {
  const ids = [...new Set(documentIds)];
  if (ids.length < 2) throw new Error('Choose two different documents.');
  if (!ids.every((id) => store.getListedDocument(id))) throw new Error('Document not found.');
  const turns = new WorkInTurns();
  const kept = new Map<string, readonly string[]>();
  for (const [place, id] of ids.entries()) {
    await turns.pauseWhenDue();
    const repository = store.getOrganizationRepository();
    const others = ids.slice(place + 1).filter((other) => !repository.isPairKept(id, other));
    if (others.length === 0) continue;
    repository.runInTransaction(() => {
      for (const other of others) repository.recordDuplicateDecision(id, other, 'keep_both');
      repository.addOrganizationEvent(id, 'duplicate_decision', {
        decision: 'keep_both',
        documentCount: ids.length,
      });
    });
    kept.set(id, others);
  }
  return kept;
}

/** Asks about these pairs again. */
export async function forgetKeptPairs(store: DocumentStoreService, kept: KeptPairs): Promise<void> {
  const turns = new WorkInTurns();
  for (const [id, others] of kept) {
    await turns.pauseWhenDue();
    const repository = store.getOrganizationRepository();
    repository.runInTransaction(() => {
      repository.forgetDuplicateDecisions(id, others);
      repository.addOrganizationEvent(id, 'duplicate_decision', { decision: 'undo' });
    });
  }
}

/** The pair's relationships stay, and are left out wherever copies are listed. */
function keepBoth(store: DocumentStoreService, documentId: string, targetId: string): DuplicateResolution {
  const repository = store.getOrganizationRepository();
  return repository.runInTransaction(() => {
    const decided = repository.recordDuplicateDecision(documentId, targetId, 'keep_both');
    repository.addOrganizationEvent(documentId, 'duplicate_decision', {
      targetDocumentId: targetId,
      decision: 'keep_both',
    });
    return { ok: true, ...decided, decision: 'keep_both' };
  });
}

function marked(action: keyof typeof MARKED, documentId: string, targetId: string) {
  const { relationType, score } = MARKED[action];
  return [
    symmetricRelation(documentId, targetId, relationType),
    score,
    { reason: USER_DECISION_REASONS.resolved, action },
  ] as const;
}

/** Puts the decision in place of whatever relationship of its type the two had. */
function replaceRelation(
  store: DocumentStoreService,
  relation: Relation,
  score: number,
  reasonJson: object,
): DuplicateResolution {
  const repository = store.getOrganizationRepository();
  const { sourceDocumentId, targetDocumentId, relationType } = relation;
  repository.runInTransaction(() => {
    repository.removeDocumentRelationshipsBetween(sourceDocumentId, targetDocumentId, relationType);
    repository.upsertDocumentRelationship({ ...relation, score, reasonJson: { ...reasonJson } });
  });
  return { ok: true, relationType, sourceDocumentId, targetDocumentId } as DuplicateResolution;
}

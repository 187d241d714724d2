import { setTimeout as wait } from 'node:timers/promises';
import { DUPLICATE_RULES_VERSION } from '@korvano/shared/duplicates/duplicate-verdict.ts';
import { RowsInTurn, takeInTurns, WorkInTurns } from '../../background/work-in-turns.ts';
import { isVaultLockedError } from '../../domain/vault-locked-error.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { ImportedDocument, UncomparedDocument } from '../../store/organization/match-keys.ts';
import type { DocumentRelationshipService } from './document-relationship-service.ts';

interface Parts {
  readonly documentStoreService: DocumentStoreService;
  readonly documentRelationshipService: DocumentRelationshipService;
}

/** The rest is compared in later runs: the computer has other things to do. */
const MOST_DOCUMENTS = 2000;
const LIMIT = 20;
const DISCOVERY_ROUNDS = 20;
/** After each document, in which the person has the computer to themselves. */
const REST_MS = 20;
const DOCUMENTS_IN_ROUND = 10;

/**
 * Compares the documents that a lock or the end of the process kept from it, all of them after a change of the rules, and
 * finishes what stopped for the budget. Ends with `vault_locked` when the vault is locked meanwhile.
 */
export async function compareWaitingDocuments(parts: Parts): Promise<void> {
  if (!parts.documentStoreService.isDatabaseReady()) return;
  const waiting = await listWaiting(parts.documentStoreService);
  const unfindable = waiting.filter(({ isFindable }) => !isFindable);
  await makeFindable(
    parts.documentStoreService,
    unfindable.map(({ id }) => id),
  );
  let deferred = 0;
  for (const { id: documentId } of waiting.slice(0, MOST_DOCUMENTS)) {
    await wait(REST_MS);
    await parts.documentRelationshipService
      .computeSimilarityGraph(documentId, { limit: LIMIT })
      .catch((error) => {
        if (isVaultLockedError(error)) throw error;
        deferred += 1;
      });
  }
  if (waiting.length > 0)
    console.info(
      `[relationships] compared by rules v${DUPLICATE_RULES_VERSION}: ${Math.min(waiting.length, MOST_DOCUMENTS)} of ${waiting.length} document(s), ${deferred} deferred`,
    );
  await finishDiscovery(parts.documentRelationshipService);
}

async function listWaiting(store: DocumentStoreService): Promise<UncomparedDocument[]> {
  const turns = new WorkInTurns();
  const rows = new RowsInTurn();
  const waiting: UncomparedDocument[] = [];
  let last: ImportedDocument | null = null;
  do {
    await turns.pause();
    const page = rows.read((count) =>
      store.getOrganizationRepository().listUncompared(DUPLICATE_RULES_VERSION, last, count),
    );
    waiting.push(...page.documents);
    last = page.last;
  } while (last);
  return waiting;
}

/** All of them first: each is then found by whichever is compared before it. */
async function makeFindable(store: DocumentStoreService, documentIds: readonly string[]): Promise<void> {
  const repository = () => store.getOrganizationRepository();
  await takeInTurns(documentIds.values(), {
    inTransaction: (work) => repository().runInPassing(work),
    prepare: repository,
    step: (_, documentId) => repository().indexMatchKeys(documentId),
  });
}

async function finishDiscovery(relationships: DocumentRelationshipService): Promise<void> {
  for (let round = 0; round < DISCOVERY_ROUNDS; round++) {
    const { continued, pending } = await relationships.continuePendingIdentifierDiscovery({
      maxDocuments: DOCUMENTS_IN_ROUND,
    });
    if (continued === 0 || pending === 0) break;
  }
  const { judged, truncated, ...counts } = relationships.takeDiscoveryCounters();
  if (judged > 0 || truncated > 0)
    console.info('[identifier-discovery]', JSON.stringify({ judged, truncated, ...counts }));
}

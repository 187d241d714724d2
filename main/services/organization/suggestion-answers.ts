/*
 * Applies a batch of answers to filing suggestions and makes the whole batch undoable as one
 * decision. For each document it notes the filing state before its first stored answer and after
 * its last one. The undo closure shares that map and hands both states to restoreFiling.
 */
import type { AnsweredSuggestions, SuggestionAnswer } from '@korvano/shared/bridge/collections.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import { isVaultLockedError } from '../../domain/vault-locked-error.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { FilingState } from '../../store/organization/filing-states.ts';
import { assertTextsReadable } from './document-filing.ts';
import type { LastDecision } from './last-decision.ts';
import type { SmartOrganizationService } from './smart-organization-service.ts';

interface Parts {
  readonly documentStoreService: DocumentStoreService;
  readonly smartOrganizationService: SmartOrganizationService;
  readonly lastDecision: LastDecision;
}

interface Change {
  readonly before: FilingState;
  readonly after: FilingState;
}

/** Stores a person's answers one after the other. One that fails leaves the others theirs; together they can be taken back. */
export async function answerSuggestions(
  parts: Parts,
  answers: readonly SuggestionAnswer[],
): Promise<AnsweredSuggestions> {
  const { documentStoreService: store, smartOrganizationService: organization, lastDecision } = parts;
  const turns = new WorkInTurns();
  const changes = new Map<string, Change>();
  const failures: string[] = [];
  // Registered before anything is stored; the closure reads the map only when it is called, so it
  // sees the changes added below.
  const undoId = lastDecision.remember(() => takeBack(parts, changes));
  for (const answer of answers) {
    await turns.pauseWhenDue();
    // Checked after each pause, since the vault may be locked while other work has its turn.
    assertTextsReadable(store);
    const { documentId } = answer;
    const read = () => store.getOrganizationRepository().readFilingState(documentId);
    // A second answer for the same document keeps the first state. If the card's category and then
    // Trip are accepted, before is the filing ahead of both and after the filing behind both.
    const before = changes.get(documentId)?.before ?? read();
    try {
      storeAnswer(organization, answer);
      changes.set(documentId, { before, after: read() });
    } catch (error) {
      // A locked vault ends the batch, as later answers would meet it too; other errors are only
      // collected.
      if (isVaultLockedError(error)) throw error;
      failures.push(error instanceof Error ? error.message : String(error));
    }
  }
  // When no answer was stored there is nothing to take back, so no id is given out.
  return { failures, undoId: changes.size > 0 ? undoId : null };
}

/**
 * The order of the tests decides: a labelId wins even if a collectionId is present, and an answer
 * with neither settles the document's review.
 */
function storeAnswer(organization: SmartOrganizationService, answer: SuggestionAnswer): void {
  const { documentId, action, labelId, collectionId, collectionName } = answer;
  if (labelId) organization.updateLabel(documentId, { labelId, action });
  else if (!collectionId) organization.resolveCollectionReview(documentId, action);
  else if (action === 'accept') organization.acceptCollectionSuggestion(documentId, collectionId);
  else organization.rejectCollectionSuggestion(documentId, collectionId, collectionName);
}

async function takeBack(
  { documentStoreService: store, smartOrganizationService: organization }: Parts,
  changes: ReadonlyMap<string, Change>,
): Promise<void> {
  const turns = new WorkInTurns();
  for (const [documentId, change] of changes) {
    await turns.pauseWhenDue();
    assertTextsReadable(store);
    // A document that is no longer listed is skipped, and the others are still restored.
    if (store.getListedDocument(documentId)) organization.restoreFiling(documentId, change);
  }
}

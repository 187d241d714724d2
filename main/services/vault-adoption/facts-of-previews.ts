import { takeInTurns } from '../../background/work-in-turns.ts';
import { isDiskRefusal } from '../../domain/disk-refusal.ts';
import { isVaultLockedError } from '../../domain/vault-locked-error.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { storedFactsOf } from '../document-metadata-preview/preview-facts.ts';

type Store = Pick<
  DocumentStoreService,
  | 'closing'
  | 'db'
  | 'annotationOf'
  | 'hasVaultKey'
  | 'listDocumentFactValues'
  | 'listDocumentsWithoutFacts'
  | 'readInternalState'
  | 'replaceDocumentFacts'
  | 'withoutIndexing'
  | 'writeInternalState'
>;

/** Under which the vault keeps whether its papers wait for their facts. */
const SECTION = 'facts_of_previews';

/** For a vault that has come from a phone. */
export function expectFactsOfPreviews(store: Pick<Store, 'writeInternalState'>): void {
  store.writeInternalState(SECTION, { isExpected: true });
}

/**
 * Phones have no facts of papers, by which payments are told from other dates, and among which are a person's own details.
 * Their previews show them: papers without any get those. What a lock or a full disk leaves undone is done after the next unlock.
 */
export async function takeFactsOfPreviews(store: Store): Promise<void> {
  if (!store.readInternalState(SECTION)['isExpected']) return;
  const { closing } = store;
  const isFinished = await takeInTurns(store.listDocumentsWithoutFacts().values(), {
    prepare: () => (closing.aborted || !store.hasVaultKey() ? null : store),
    step: takeFactsOf,
    // The search is made ready for the whole vault afterwards.
    inTransaction: (work) => store.withoutIndexing(() => store.db.transactionInPassing(work)),
  });
  if (isFinished) store.writeInternalState(SECTION, {});
}

function takeFactsOf(
  store: Store,
  { id, currency }: { readonly id: string; readonly currency: string | null },
) {
  // It may have been read meanwhile.
  if (store.listDocumentFactValues(id, 1).length > 0) return;
  const preview = store.annotationOf(id, 'metadata_preview_v1');
  try {
    store.replaceDocumentFacts(id, storedFactsOf(preview?.facts, currency), {
      notifyRelationships: false,
    });
  } catch (error) {
    if (isVaultLockedError(error) || isDiskRefusal(error)) throw error;
    console.warn('[adoption] the facts of one document were passed over:', (error as Error)?.message);
  }
}

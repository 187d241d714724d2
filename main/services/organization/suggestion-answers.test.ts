/*
 * Runs suggestion answers against a test store and checks that they can be taken back without a
 * trace. openVault files a passport and a card by rule, adds a Trip collection, and hands out
 * helpers that share this one store and one LastDecision. Each test answers through
 * answerSuggestions, looks at where the card is filed, and then passes the returned undoId to
 * takeBack. Snapshots of the membership and label rows before and after show whether the undo was
 * complete.
 */
import type { SuggestionAnswer } from '@korvano/shared/bridge/collections.ts';
import { expect, test } from 'vitest';
import { openTestStore } from '../../store/testing/test-store.ts';
import { insertDocument } from '../../store/testing/test-vault.ts';
import { CollectionService } from './collection-service.ts';
import { CollectionSuggestionService } from './collection-suggestion-service.ts';
import { LastDecision } from './last-decision.ts';
import { SmartOrganizationService } from './smart-organization-service.ts';
import { answerSuggestions } from './suggestion-answers.ts';

const TRIP = 'trip';

/** A passport and a card that are proposed for Identity, and a collection of the person's own. */
async function openVault() {
  const { store } = openTestStore();
  const smartOrganizationService = new SmartOrganizationService({
    documentStoreService: store,
    collectionService: new CollectionService({ documentStoreService: store }),
    suggestionService: new CollectionSuggestionService({ documentStoreService: store }),
  });
  smartOrganizationService.seedDefaultCollections();
  for (const [id, documentSubtype] of [
    ['passport', 'Passport'],
    ['card', 'PAN Card'],
  ] as const) {
    insertDocument(store.db, id, { doc_type: 'Identity', review_required: 0 });
    store.upsertDocumentAnnotation(id, 'metadata_core_v1', { documentSubtype });
    store.updateDocumentStatus(id, 'ready', {
      rawText: `What stands in ${id} flight hotel itinerary airline boarding`,
    });
  }
  smartOrganizationService.createCollection({ name: 'Trip' });
  // The new collection gets a known id, so that the answers below can name it as a constant. This
  // comes before classifyAll, so the classification already sees that id.
  store.db.run("UPDATE smart_collections SET id = ? WHERE name = 'Trip'", TRIP);
  await smartOrganizationService.classifyAll({ all: true });
  const lastDecision = new LastDecision();
  const parts = { documentStoreService: store, smartOrganizationService, lastDecision };
  // Whole rows in id order, so a comparison also notices a column that changed while the filing
  // looks the same.
  const stored = () =>
    ['collection_memberships', 'document_labels'].map((table) =>
      store.db.all(`SELECT * FROM ${table} ORDER BY id`),
    );
  // Names the source next to the slug, because an undo must bring back who filed a document as
  // well as where: "identity by rule" is not "identity by user".
  const slugsOf = (id: string) =>
    smartOrganizationService
      .getDocumentOrganization(id)
      .collections.filter(({ collection }) => collection.kind !== 'action')
      .map(({ collection, source }) => `${collection.slug} by ${source}`)
      .sort();
  const answer = (...answers: readonly SuggestionAnswer[]) => answerSuggestions(parts, answers);
  return { organization: smartOrganizationService, lastDecision, stored, slugsOf, answer };
}

type Vault = Awaited<ReturnType<typeof openVault>>;
/**
 * Without a labelId or collectionId this answers the document's open review; the cases spread it
 * and add what they need.
 */
const CARD = { documentId: 'card', action: 'accept' } as const;

// The answers are built by a function because label ids are known only once the vault has been
// opened and classified. The last column is how the card is filed after the answers and before the
// undo. In the first case the card is answered twice, once for its category and once for Trip, so
// the undo has to return to the state before the first of them.
test.each<[string, (vault: Vault) => readonly SuggestionAnswer[], readonly string[]]>([
  [
    'a category and a collection that are accepted',
    ({ organization }) => [
      ...organization
        .listLabelSuggestions()
        .map(({ id: labelId, documentId }) => ({ documentId, labelId, action: 'accept' as const })),
      { ...CARD, collectionId: TRIP },
    ],
    ['identity by user', 'trip by user'],
  ],
  [
    'a category that is declined',
    () => [{ ...CARD, action: 'reject', collectionId: 'org-system-identity' }],
    ['other by rule'],
  ],
  [
    'a review',
    ({ organization }) => {
      // The review is saved while the answers are built, before the snapshot is taken, so the undo
      // is expected to bring the open review back too.
      organization.saveCollectionReview('card', [TRIP]);
      return [CARD];
    },
    ['trip by user'],
  ],
])('%s can be taken back, and leaves nothing behind', async (_name, answersIn, decided) => {
  const vault = await openVault();
  // Listing is repeated before the snapshot, after the answers and after the undo, so rows that
  // listing itself may write stand on both sides of the comparison.
  await vault.organization.listCollectionSuggestions();
  const answers = answersIn(vault);
  const before = vault.stored();
  const { undoId, failures } = await vault.answer(...answers);
  expect(failures).toEqual([]);
  expect(vault.slugsOf('card')).toEqual(decided);
  await vault.organization.listCollectionSuggestions();

  await vault.lastDecision.takeBack(undoId ?? '');
  await vault.organization.listCollectionSuggestions();
  expect(vault.stored()).toEqual(before);
  // A decision can be taken back once; the same id is refused the second time.
  await expect(vault.lastDecision.takeBack(undoId ?? '')).rejects.toThrow('can no longer be undone');
});

test('what the person decided afterwards stays, and an answer that fails takes none of the others with it', async () => {
  const { organization, lastDecision, slugsOf, answer } = await openVault();
  const { undoId, failures } = await answer(
    { ...CARD, documentId: 'gone', collectionId: TRIP },
    { ...CARD, collectionId: TRIP },
  );
  expect(failures).toEqual(['Document not found.']);
  // Decided after the answers but before the undo. Taking back removes Trip and returns Identity
  // to the rule, while Tax stays with the person.
  organization.updateMembership('card', 'org-system-tax');
  await lastDecision.takeBack(undoId ?? '');
  expect(slugsOf('card')).toEqual(['identity by rule', 'tax by user']);
});

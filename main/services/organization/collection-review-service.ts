/*
 * Carries a person's choice of collections for a document from ticking to the final answer. The
 * state between the steps is a draft label on the document, whose reason holds two lists: what is
 * ticked now, and what was filed or proposed when the review began. Saving writes that label, the
 * queue overlay shows it in place of the computed proposals, and resolving turns it into filings
 * and refusals, then clears it. Resolving therefore needs an earlier save.
 */
import type { SuggestionQueueEntry } from '@korvano/shared/bridge/collections.ts';
import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { SUGGESTABLE_KINDS } from '@korvano/shared/organization/built-in-collections.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { COLLECTION_REVIEW_DRAFT_KEY } from '../../store/organization/document-labels.ts';
import type { CollectionService } from './collection-service.ts';

export interface ReviewParts {
  readonly documentStoreService: DocumentStoreService;
  readonly collectionService: CollectionService;
}

const MOST_SELECTED = 200;

/** Keeps what a person ticked for a document, until they accept or reject it. Nothing is filed by it. */
export function saveCollectionReview(
  { documentStoreService: store }: ReviewParts,
  documentId: string,
  collectionIds: unknown,
): true {
  if (!store.getListedDocument(documentId)) throw new Error('Document not found.');
  // The limit applies before duplicates are removed. An empty array passes and is kept as a review
  // with nothing ticked.
  if (!Array.isArray(collectionIds) || collectionIds.length > MOST_SELECTED)
    throw new Error('Invalid collection selection.');
  const repository = store.getOrganizationRepository();
  const places = repository.listCollectionPlaces().filter(({ kind }) => SUGGESTABLE_KINDS.includes(kind));
  const selectedCollectionIds = [...new Set<unknown>(collectionIds)];
  // The ids come in as unknown values; strict comparison with the known ids also turns away
  // anything that isn't a string.
  if (!selectedCollectionIds.every((selected) => places.some(({ id }) => id === selected)))
    throw new Error('Collection is not available for review.');

  const labels = repository.listDocumentLabels(documentId);
  const draft = labels.find(({ labelKey }) => labelKey === COLLECTION_REVIEW_DRAFT_KEY);
  const suggested = labels.filter(({ status }) => status === 'suggested').map(({ labelKey }) => labelKey);
  const filed = repository
    .listCollectionMemberships(documentId)
    .filter(({ collection }) => SUGGESTABLE_KINDS.includes(collection.kind))
    .map(({ collectionId }) => collectionId);
  // Suggested labels are tied to collections by slug, while the draft keeps ids.
  const proposed = places.filter(({ slug }) => suggested.includes(slug)).map(({ id }) => id);
  // A later save replaces the ticks but carries the original list over from the draft, so what the
  // review started from isn't lost. With A filed, B proposed and only C ticked, the draft holds C
  // as selected and A and B as original; accepting then files C and declines A and B.
  repository.upsertDocumentLabel({
    documentId,
    labelKey: COLLECTION_REVIEW_DRAFT_KEY,
    labelName: 'Collection review',
    source: 'user',
    status: 'draft',
    reasonJson: {
      selectedCollectionIds,
      originalCollectionIds: draft
        ? idsIn(draft.reason, 'originalCollectionIds')
        : [...new Set([...filed, ...proposed])],
    },
  });
  return true;
}

/** Files the document where the person ticked, and declines the rest; or declines it all, but never their own filings. */
export function resolveCollectionReview(
  { documentStoreService: store, collectionService }: ReviewParts,
  documentId: string,
  decision: string,
): true {
  if (decision !== 'accept' && decision !== 'reject') throw new Error('Invalid review decision.');
  const repository = store.getOrganizationRepository();
  const draft = repository
    .listDocumentLabels(documentId)
    .find(({ labelKey }) => labelKey === COLLECTION_REVIEW_DRAFT_KEY);
  if (!draft) throw new Error('This review is no longer pending. Refresh and try again.');
  const selected = idsIn(draft.reason, 'selectedCollectionIds');
  const places = new Set(repository.listCollectionPlaces().map(({ id }) => id));
  // Filing can throw, for instance when the document is no longer listed. Filings, the clearing of
  // the draft and the event share a transaction so that they stand or fall together.
  repository.runInTransaction(() => {
    const byHand = repository.listUserMembershipCollectionIds(documentId);
    for (const collectionId of new Set([...idsIn(draft.reason, 'originalCollectionIds'), ...selected])) {
      // A collection deleted since the draft was saved is skipped; filing into it would throw and
      // stop the whole answer.
      if (!places.has(collectionId)) continue;
      // Accepting declines what was left unticked, even a filing by hand. Rejecting a collection
      // filed by hand records the refusal but leaves the membership, which declineCollection would
      // remove.
      if (decision === 'accept' && selected.includes(collectionId))
        collectionService.addDocToCollection(documentId, collectionId, {
          confidence: 1,
          reasonJson: { reason: 'accepted_review' },
        });
      else if (decision === 'reject' && byHand.includes(collectionId))
        repository.rejectCollectionSuggestion(documentId, collectionId);
      else collectionService.declineCollection(documentId, collectionId);
    }
    repository.clearCollectionReviewDraft(documentId);
    repository.addOrganizationEvent(documentId, 'collection_review', { decision, collectionIds: selected });
  });
  return true;
}

/** Shows what people ticked in place of what is proposed for those documents. */
export function overlayReviews(
  { documentStoreService: store }: Pick<ReviewParts, 'documentStoreService'>,
  queue: readonly SuggestionQueueEntry[],
  documents: readonly DocumentListRecord[],
): SuggestionQueueEntry[] {
  const repository = store.getOrganizationRepository();
  const drafts = repository.listCollectionReviewDrafts(documents.map(({ id }) => id));
  if (drafts.length === 0) return [...queue];
  const names = new Map(repository.listCollectionPlaces().map(({ id, name }) => [id, name]));
  const reviews = new Map(
    drafts.flatMap(({ documentId, reason }): [string, SuggestionQueueEntry][] => {
      const document = documents.find(({ id }) => id === documentId);
      if (!document) return [];
      // Deleted collections drop out here. The entry stays even when no suggestions are left, as
      // the review still waits for an answer.
      const suggestions = idsIn(reason, 'selectedCollectionIds').flatMap((collectionId) => {
        const name = names.get(collectionId);
        return name === undefined
          ? []
          : { collectionId, name, source: 'review' as const, basis: 'review' as const, alsoMatchedBy: null };
      });
      return [[documentId, { documentId, document, suggestions, reviewPending: true }]];
    }),
  );
  const shown = queue.map((entry) => reviews.get(entry.documentId) ?? entry);
  const listed = new Set(queue.map(({ documentId }) => documentId));
  // Documents with a draft but no place in the queue come last: a queue of d1 and d2 with drafts
  // for d2 and d3 gives d1, the review of d2, then the review of d3.
  return [...shown, ...[...reviews.values()].filter(({ documentId }) => !listed.has(documentId))];
}

/**
 * A missing or malformed list reads as empty, and entries without text are dropped.
 */
function idsIn(reason: JsonRecord, name: string): string[] {
  const ids = reason[name];
  return Array.isArray(ids) ? ids.map(textOf).filter(Boolean) : [];
}

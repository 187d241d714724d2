import type { Verdict } from '@korvano/shared/duplicates/relation-types.ts';
import {
  describeWithheldReason,
  MAX_WITHHELD_PAIRS,
  WITHHELD_DUPLICATES_ANNOTATION,
} from '@korvano/shared/duplicates/withheld-duplicate-reasons.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

/** A document that looks like this one and was found to be another. */
export interface WithheldPair {
  readonly otherDocumentId: string;
  readonly verdict: Verdict;
  readonly reason: string;
  /** The one that shows less than the other. */
  readonly partDocumentId: string | null;
}

export interface JudgedWithheldPair extends WithheldPair {
  readonly judgedAt: string | null;
}

type AnnotatedStore = Pick<DocumentStoreService, 'annotationOf' | 'upsertDocumentAnnotation'>;

/**
 * Notes down the pairs that one run kept apart. What it joined leaves the list, what it judged again is replaced, and
 * the rest stays behind them.
 */
export function recordWithheldDuplicates(
  store: AnnotatedStore,
  documentId: string,
  withheld: readonly WithheldPair[],
  joinedIds: readonly string[],
): void {
  const stored = storedPairs(store, documentId);
  const judged = new Set([...joinedIds, ...withheld.map(({ otherDocumentId }) => otherDocumentId)]);
  const judgedAt = new Date().toISOString();
  const pairs = [
    ...withheld.map((pair) => ({ ...pair, judgedAt })),
    ...stored.filter(({ otherDocumentId }) => !judged.has(otherDocumentId)),
  ].slice(0, MAX_WITHHELD_PAIRS);
  if (pairs.length === 0 && stored.length === 0) return;
  store.upsertDocumentAnnotation(
    documentId,
    WITHHELD_DUPLICATES_ANNOTATION,
    { version: 1, pairs },
    { notifyRelationships: false },
  );
}

/** The look-alikes of one document that are still there, each with its reason in words. */
export function listWithheldDuplicates(
  store: AnnotatedStore & Pick<DocumentStoreService, 'getListedDocument'>,
  documentId: string,
): (JudgedWithheldPair & { readonly description: string })[] {
  return storedPairs(store, documentId)
    .filter(({ otherDocumentId }) => store.getListedDocument(otherDocumentId))
    .map((pair) => ({ ...pair, description: describeWithheldReason(pair.reason) }));
}

/** The pairs of a stored record, those that name no document left out. */
export function readWithheldPairs(pairs: unknown): JudgedWithheldPair[] {
  if (!Array.isArray(pairs)) return [];
  return pairs
    .map(membersOf)
    .filter(({ otherDocumentId }) => textOf(otherDocumentId))
    .map(({ otherDocumentId, verdict, reason, judgedAt, partDocumentId }) => ({
      otherDocumentId: textOf(otherDocumentId),
      verdict: verdict === 'unrelated' ? 'unrelated' : 'similar',
      reason: textOf(reason),
      judgedAt: textOf(judgedAt) || null,
      partDocumentId: textOf(partDocumentId) || null,
    }));
}

function storedPairs(store: AnnotatedStore, documentId: string): JudgedWithheldPair[] {
  return readWithheldPairs(store.annotationOf(documentId, WITHHELD_DUPLICATES_ANNOTATION)?.['pairs']);
}

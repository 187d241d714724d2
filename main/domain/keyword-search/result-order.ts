import { effectiveAlertDate } from '@korvano/shared/expiry/expiry-policy.ts';
import type { SearchDocumentDto } from '@korvano/shared/search/search-results.ts';

export type SortedDocument = Pick<
  SearchDocumentDto,
  'id' | 'originalName' | 'importedAt' | 'expiryDate' | 'renewalDate' | 'sizeBytes'
> & { readonly searchScore?: number };

type Comparison = (left: SortedDocument, right: SortedDocument) => number;

/** Comparing through one collator is many times faster than `localeCompare`. */
const COLLATOR = new Intl.Collator();
const UNDATED = '9999';

const newestFirst: Comparison = (left, right) =>
  left.importedAt < right.importedAt ? 1 : left.importedAt > right.importedAt ? -1 : 0;
const byRelevance: Comparison = (left, right) =>
  (right.searchScore ?? 0) - (left.searchScore ?? 0) || newestFirst(left, right);

const ORDERS: Readonly<Record<string, Comparison>> = {
  recent: newestFirst,
  name: (left, right) => COLLATOR.compare(left.originalName, right.originalName),
  expiry(left, right) {
    const [one, other] = [left, right].map((document) => effectiveAlertDate(document) ?? UNDATED);
    return one === other ? 0 : (one ?? '') < (other ?? '') ? -1 : 1;
  },
  size: (left, right) => right.sizeBytes - left.sizeBytes,
};

/** A new list in the order that the sort names, `relevance` for a name that is none; ties by id. */
export function sortDecoratedResults<Result extends SortedDocument>(
  results: readonly Result[],
  sort: string,
): Result[] {
  const name = sort.toLowerCase();
  const compare = (Object.hasOwn(ORDERS, name) && ORDERS[name]) || byRelevance;
  return results.toSorted((left, right) => compare(left, right) || COLLATOR.compare(left.id, right.id));
}

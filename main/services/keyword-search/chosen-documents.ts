import { documentPassesFilters } from '../../domain/keyword-search/document-filter.ts';
import { asksForNothing, type SearchFilters } from '../../domain/keyword-search/search-document-filters.ts';
import type { ListedEntry } from '../../store/search/listed-documents.ts';

/** The documents among which is searched. */
export interface ChosenDocuments {
  /** With the ids that a collection, a folder and a facet stand for. */
  readonly filters: SearchFilters;
  /** Only these documents are found; all of them unless given. */
  readonly allowedIds?: readonly string[] | undefined;
  readonly now: Date;
}

/** Tells which documents are meant; nothing when all are, which spares looking at each of a large vault. */
export function documentChooser({
  filters,
  allowedIds,
  now,
}: ChosenDocuments): ((document: ListedEntry) => boolean) | null {
  const passes = asksForNothing(filters) ? null : documentPassesFilters(filters, now);
  if (!allowedIds) return passes;
  const allowed = new Set(allowedIds);
  return (document) => allowed.has(document.id) && (!passes || passes(document));
}

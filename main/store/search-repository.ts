import type { DatabaseHandle } from './db/database-handle.ts';
import { type FullTextSearch, fullTextSearch } from './search/full-text-search.ts';
import { type FuzzySearch, fuzzySearch } from './search/fuzzy-search.ts';
import { type SearchEntries, searchEntries } from './search/search-entries.ts';

/** The full-text index of the documents, and the searches in it. They find live documents only. */
export interface SearchRepository extends SearchEntries, FullTextSearch, FuzzySearch {}

export function createSearchRepository(db: DatabaseHandle): SearchRepository {
  return { ...searchEntries(db), ...fullTextSearch(db), ...fuzzySearch(db) };
}

import type { KeywordResultPage } from '@korvano/shared/search/search-results.ts';
import type { PreparedSearch } from './keyword-search.ts';

/** What a thread needs to read the vault's database by itself. It overwrites the key once the database is open. */
export interface SearchedDatabase {
  readonly path: string;
  readonly key: Uint8Array;
}

export type SearchAnswerMessage = { readonly page: KeywordResultPage } | { readonly failure: string };
export type SearchRequestMessage = PreparedSearch;

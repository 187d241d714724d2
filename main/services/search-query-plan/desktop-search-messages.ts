import type { SearchSort } from '@korvano/shared/search/search-request.ts';
import type { UnansweredSearch, UnifiedSearchPage } from '@korvano/shared/search/unified-search.ts';
import type { SearchFilters } from '../../domain/keyword-search/search-document-filters.ts';
import type { SearchCompletionRequest } from './query-planner.ts';
import type { WordSearchAnswer, WordSearchRequest } from './word-search.ts';

/** One search, its filters looked up. */
export interface PreparedSearch {
  /** As the person typed it. */
  readonly query: string;
  readonly limit: number;
  readonly offset: number;
  readonly sort: SearchSort;
  /** Whether the words are to be found as they stand. */
  readonly searchWords: boolean;
  readonly filters: SearchFilters;
}

/** How a search reaches the vault's database. */
export interface SearchedDatabase {
  readonly path: string;
  readonly vaultKey: Uint8Array;
}

/** What the thread of a search gets when it starts. */
export interface SearchWorkerStartData {
  readonly request: PreparedSearch;
  /** Its key is the thread's own, to be overwritten at the end. */
  readonly database: SearchedDatabase;
  /** Whether a model may be asked to read the search. */
  readonly canComplete: boolean;
  /** The moment from which "next month" is counted. */
  readonly now: string;
  readonly timezone: string;
  /** By which the person writes dates, where the computer was told. */
  readonly locale?: string;
}

/** What the thread may ask of the main process. */
export interface SearchCalls {
  readonly complete: { readonly request: Omit<SearchCompletionRequest, 'signal'>; readonly answer: unknown };
  readonly searchWords: { readonly request: WordSearchRequest; readonly answer: WordSearchAnswer };
}
export type SearchCall = keyof SearchCalls;

type WithoutPreview<Answer> = Answer extends unknown ? Omit<Answer, 'previewOnly'> : never;
export type SearchWorkerResult = WithoutPreview<UnifiedSearchPage | UnansweredSearch>;

export type MessageFromWorker =
  | {
      readonly [Call in SearchCall]: {
        readonly type: Call;
        readonly id: number;
        readonly request: SearchCalls[Call]['request'];
      };
    }[SearchCall]
  /** `canGoOn` while the thread holds little enough to carry out another search. */
  | { readonly type: 'result'; readonly result: SearchWorkerResult; readonly canGoOn: boolean }
  /** Says nothing more: it might tell of a document. */
  | { readonly type: 'failure' };

/** The first message starts a search; a thread carries out one after the other. */
export type MessageToWorker =
  | { readonly start: SearchWorkerStartData }
  | { readonly id: number; readonly answer: unknown }
  | { readonly id: number; readonly error: true };

import type { KeywordResultPage } from '@korvano/shared/search/search-results.ts';
import type { SearchFilters } from '../../domain/search-document-filters.ts';
import type { SearchIndexStats } from '../../store/search/search-index-stats.ts';
import type { EvidenceRequest, PassageEvidence } from '../passages/find-evidence.ts';
import type { PreparedSearch } from './keyword-search.ts';

/** What a thread needs to read the vault's database by itself. It overwrites the key once the database is open. */
export interface SearchedDatabase {
  readonly path: string;
  readonly key: Uint8Array;
}

/** A question to the passages of the documents that the filters let through. */
export interface EvidenceTask extends EvidenceRequest {
  readonly filters: SearchFilters;
  readonly now: Date;
}

/** What a search thread does, each with its answer. */
export interface SearchTasks {
  readonly documents: { readonly request: PreparedSearch; readonly answer: KeywordResultPage };
  /** The request names the model whose vectors count. */
  readonly stats: { readonly request: string; readonly answer: SearchIndexStats };
  readonly evidence: { readonly request: EvidenceTask; readonly answer: readonly PassageEvidence[] };
}

export type SearchTaskMessage = {
  readonly [Kind in keyof SearchTasks]: {
    readonly kind: Kind;
    readonly request: SearchTasks[Kind]['request'];
  };
}[keyof SearchTasks];

export type SearchAnswerMessage = { readonly answer: unknown } | { readonly failure: string };

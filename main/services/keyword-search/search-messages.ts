import type { KeywordResultPage } from '@korvano/shared/search/search-results.ts';
import type { SearchIndexStats } from '../../store/search/search-index-stats.ts';
import type { EvidenceRequest, PassageEvidence } from '../passages/find-evidence.ts';
import type { WordSearchAnswer } from '../search-query-plan/word-search.ts';
import type { ChosenDocuments } from './chosen-documents.ts';
import type { NamingSearch } from './find-documents.ts';
import type { PreparedSearch } from './prepared-search.ts';

/** A question to the passages of the chosen documents. */
export interface EvidenceTask extends Omit<EvidenceRequest, 'documentIds'>, ChosenDocuments {}

/** What the thread of searches by words does, each with its answer. */
export interface SearchTasks {
  /** Reads what every search looks at. */
  readonly prepare: { readonly request: null; readonly answer: void };
  readonly documents: { readonly request: PreparedSearch; readonly answer: KeywordResultPage };
  readonly names: { readonly request: NamingSearch; readonly answer: WordSearchAnswer };
  /** The request names the model whose vectors count. */
  readonly stats: { readonly request: string; readonly answer: SearchIndexStats };
  readonly evidence: { readonly request: EvidenceTask; readonly answer: readonly PassageEvidence[] };
}

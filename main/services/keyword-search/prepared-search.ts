import type { DocumentHits } from '../../store/search/document-hits.ts';
import type { DocumentWords } from '../../store/search/document-words.ts';
import type { ListedDocuments } from '../../store/search/listed-documents.ts';
import type { MeaningLane } from '../meaning/found-by-meaning.ts';
import type { ChosenDocuments } from './chosen-documents.ts';

/** One search with everything that it rests on, so that it can run in any thread. */
export interface PreparedSearch extends ChosenDocuments, Partial<MeaningLane> {
  readonly query: string;
  readonly limit: number;
  readonly offset: number;
  readonly sort: string;
}

/** Where a search reads. */
export interface SearchedVault {
  readonly hits: DocumentHits;
  readonly index: DocumentWords;
  readonly listed: ListedDocuments;
}

import type { KeywordSearchDiagnostics } from '@korvano/shared/search/search-results.ts';

/** What vectors found near a query's own: the nearest first, those already left out that do not stand out. */
export interface FoundByMeaning {
  /** The signature of the model that made the vectors. */
  readonly model: string;
  readonly documents: readonly MeaningHit[];
}

export interface MeaningHit {
  readonly id: string;
  /** How near the document's nearest passage is, and the document as a whole; 0 when it did not stand out. */
  readonly passageScore: number;
  readonly documentScore: number;
  /** The nearest passage's text. */
  readonly snippet: string;
}

/** What a search by words is told of the one by meaning: what that found, or why it found nothing. */
export interface MeaningLane {
  readonly meaning?: FoundByMeaning;
  readonly meaningDiagnostics: Pick<
    KeywordSearchDiagnostics,
    'semanticUnavailable' | 'semanticError' | 'semanticSkippedReason' | 'semanticQueryExpanded'
  >;
}

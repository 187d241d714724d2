import type { KeywordSearchDiagnostics } from '@korvano/shared/search/search-results.ts';

/** How near documents are to a query, by their vectors: the nearest, and in a small vault all that have any. */
export interface FoundByMeaning {
  /** The signature of the model that made the vectors. */
  readonly model: string;
  readonly documents: readonly MeaningHit[];
  /** Those of which nobody can tell, for want of a vector. */
  readonly uncompared: ReadonlySet<string>;
  /** Whether vectors are still to be made of so many papers that most of what is near may be among these. */
  readonly isPartial: boolean;
}

export interface MeaningHit {
  readonly id: string;
  /** From 0, as near as any two texts are, towards 1 for the very same; to compare with others of the same search. */
  readonly nearness: number;
  /** Near enough to be found without any word of the query. */
  readonly isMeant: boolean;
  /** So far away that a document which has none of the words is about something else. */
  readonly isDoubtful: boolean;
  /** How near the document's nearest passage is, and the document as a whole, as its model tells; 0 without a vector. */
  readonly passageScore: number;
  readonly documentScore: number;
  /** The nearest passage's text, of those that are meant. */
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

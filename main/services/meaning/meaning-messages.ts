import type { ChosenDocuments } from '../keyword-search/chosen-documents.ts';
import type { MeaningHit } from './found-by-meaning.ts';

/** A text's vector, to be compared with those that the same model made of the vault's texts. */
export interface ComparedText {
  readonly model: string;
  readonly vector: readonly number[];
  /** Opens the vectors; the thread overwrites it after each task. */
  readonly vaultKey: Uint8Array;
}

export interface ComparedDocuments {
  readonly near: readonly MeaningHit[];
  /** The chosen documents without a vector, each with whether it has a text of which one will be made. */
  readonly uncompared: ReadonlyMap<string, boolean>;
  /** How many were chosen. */
  readonly chosen: number;
}

/** What the thread of searches by meaning does, each with its answer. */
export interface MeaningTasks {
  /** Opens the vectors, so that the next comparison need not. */
  readonly prepare: {
    readonly request: Omit<ComparedText, 'vector'>;
    readonly answer: void;
  };
  /** The documents that stand out among the chosen ones. */
  readonly documents: {
    readonly request: ComparedText & ChosenDocuments;
    readonly answer: ComparedDocuments;
  };
  /** The nearest passages of the chosen documents that stand out. */
  readonly passages: {
    readonly request: ComparedText & ChosenDocuments & { readonly limit: number };
    readonly answer: readonly NearPassage[];
  };
}

export interface NearPassage {
  readonly chunkId: number;
  readonly score: number;
}

import type { RecognizedWord } from '@korvano/shared/document-ops/host-adapters.ts';

export type Corners = RecognizedWord['corners'];
export type Point = Corners[number];

/** A word of a page's own text, or a whole line. */
export interface PlacedWord extends RecognizedWord {
  /** Where each letter begins, and where the last one ends, as shares of the whole: from right to left where it is read so. */
  readonly letters: readonly number[];
  /** What a person typed stands somewhere in this field. */
  readonly field?: Corners;
}

/** Where a value was read in a text. Offsets count UTF-16 code units. */
export interface EvidenceRef {
  /** `line:` and the 1-based number of the line. */
  readonly chunkId: string;
  /** At most 220 characters around the value. */
  readonly quote: string;
  readonly startOffset: number;
  readonly endOffset: number;
}

/** Where an entity stands in the text that a reviewer is shown. */
export interface EntityEvidenceRef {
  readonly start: number;
  readonly end: number;
  readonly quote: string;
  /** The quoted value stands nowhere in the text; both offsets are then 0. */
  readonly synthetic?: boolean;
}

/** What a candidate carries: whoever produced it, the reference has a `quote`. */
export type AnyEvidenceRef = EvidenceRef | EntityEvidenceRef;

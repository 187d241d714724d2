/** One fact about a document, as an extraction carries it. */
export interface DocumentFact {
  readonly factKey: string;
  readonly label: string;
  readonly value: string;
  readonly normalizedValue: string;
  readonly valueType: string;
  readonly category: string;
  readonly confidence: number;
  /** Empty when none. */
  readonly evidenceQuote: string;
  /** The 1-based line of the reader text on which the evidence starts. */
  readonly pageNumber?: number | null;
  readonly source: string;
  readonly status: string;
  /** Whether the entities found in the document say the same. Not stored with the fact. */
  readonly entityCorroboration?: 'agrees' | 'conflicts' | 'unknown';
}

/** The key of the fact that names whose paper it is. */
export const OWNER_FACT = 'owner_name';

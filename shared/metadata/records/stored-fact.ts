/** A fact as the vault keeps it. */
export interface StoredFact {
  readonly id: string;
  readonly documentId: string;
  readonly factKey: string;
  readonly label: string;
  readonly value: string;
  readonly normalizedValue: string;
  readonly valueType: string;
  readonly category: string;
  /** 0 to 1. */
  readonly confidence: number | null;
  /** Null also when there is one that cannot be read now. */
  readonly evidenceQuote: string | null;
  readonly pageNumber: number | null;
  readonly source: string | null;
  readonly status: string;
  readonly createdAt: string;
  readonly updatedAt: string;
}

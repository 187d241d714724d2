/** What the person asks of one document. */
export interface DocumentQuestion {
  readonly question: string;
  /** `document` unless told otherwise; `vault` looks for the answer everywhere. */
  readonly scope?: 'document' | 'vault';
  readonly limit?: number;
  readonly filters?: Readonly<Record<string, unknown>>;
}

export interface PassageAnswer {
  /** Of a question about one document. */
  readonly documentId?: string;
  readonly scope: string;
  readonly question: string;
  readonly answer: string;
  /** Whether no answer was found; `answer` then says so. */
  readonly abstained: boolean;
  /** A code, such as `missing_expiry_date`; null with an answer. */
  readonly reason: string | null;
  /** 0 to 1. */
  readonly confidence: number;
  readonly citations: readonly PassageCitation[];
  readonly claims?: readonly PassageClaim[];
  readonly retrieval: PassageRetrieval;
}

export interface PassageClaim {
  readonly id: string;
  readonly text: string;
  readonly citationIds: readonly string[];
}

export interface PassageRetrieval {
  readonly question: string;
  readonly retrievalConfidence: number;
  readonly topScore: number;
  readonly usedKeyword: boolean;
  readonly usedSemantic: boolean;
  readonly usedMetadata: boolean;
  readonly citations: readonly PassageCitation[];
}

/** A place that an answer rests on: a passage of a document's text, or one of its stored details. */
export interface PassageCitation {
  readonly citationId: string;
  readonly documentId: string;
  readonly documentName: string;
  readonly documentStatus: string | null;
  readonly docType: string | null;
  readonly chunkId: string;
  /** -1 for a stored detail. */
  readonly chunkIndex: number;
  readonly pageLabel: string;
  readonly sectionLabel: string;
  readonly startOffset: number;
  readonly endOffset: number;
  /** The sentence that may answer, or the line on which a stored detail is printed. */
  readonly quote: string;
  /** What the passage says around it. */
  readonly textBefore?: string;
  readonly textAfter?: string;
  readonly score: number;
  readonly semanticScore: number;
  readonly keywordScore: number;
  readonly source: string;
  /** What a stored detail is of, such as `expiry_date`. */
  readonly fieldKey?: string;
  readonly metadataLabel?: string;
  readonly metadataValue?: string;
  readonly metadataSource?: string;
  readonly metadataTrust?: string;
}

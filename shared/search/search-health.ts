/** Whether the indexes are complete that searches rest on, and whether texts can be found by their meaning. */
export interface SearchHealth {
  readonly ok: boolean;
  readonly totalDocuments: number;
  readonly indexedDocuments: number;
  readonly chunkCount: number;
  readonly missingEmbeddingDocuments: number;
  readonly missingChunkDocuments: number;
  readonly missingChunkEmbeddings: number;
  readonly documentsMissingChunkEmbeddings: number;
  readonly semanticAvailable: boolean;
  readonly keyword: {
    readonly ok: boolean;
    readonly totalDocuments: number;
    readonly indexedDocuments: number;
    readonly issues: readonly string[];
  };
  readonly semantic: {
    readonly ok: boolean;
    readonly available: boolean;
    readonly missingEmbeddingDocuments: number;
    readonly missingChunkDocuments: number;
    readonly missingChunkEmbeddings: number;
    readonly documentsMissingChunkEmbeddings: number;
    /** 0 to 1: the share of documents, and of passages, that have their vector. */
    readonly documentEmbeddingCoverage: number;
    readonly chunkEmbeddingCoverage: number;
    readonly issues: readonly string[];
  };
  /** One plain sentence for each gap. */
  readonly issues: readonly string[];
}

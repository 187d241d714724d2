import type { PassageFilters } from '../../store/chunk-search.ts';

/** What a stored password, card or key is, and nothing secret of it. */
export interface PassageMetadataEntry {
  /** `credential:` and the item. */
  readonly chunkId: string;
  readonly documentId: string;
  readonly text: string;
  readonly document: { readonly originalName: string; readonly docType: string };
  readonly fieldKey?: string;
  readonly metadataLabel: string;
  readonly metadataValue: string;
  /** Other words for it. */
  readonly aliases: readonly string[];
}

export interface QuestionOptions {
  /** How many citations at most, 8 unless given. */
  readonly limit?: number;
  readonly filters?: PassageFilters;
  /** Credentials, where they may answer too. */
  readonly metadataEntries?: readonly PassageMetadataEntry[];
}

export interface PassageIndexOptions {
  /** False stores the passages without vectors. */
  readonly embed?: boolean;
  /** Awaited before each passage's vector is asked for. */
  readonly beforeEmbedding?: (passage: PassagePlace) => Promise<unknown>;
  /** Asked right before the model runs; true sends the passage back to wait. */
  readonly shouldDeferEmbedding?: (passage: PassagePlace) => boolean;
  /**
   * Where the model fails for now it fails too, and the earlier passages stay with their vectors. A document that has none gets
   * the new ones before that.
   */
  readonly requireCompleteEmbeddings?: boolean;
}

export interface PassagePlace {
  readonly index: number;
  readonly total: number;
}

export interface PassageIndexResult {
  readonly documentId: string;
  readonly chunkCount: number;
  readonly embeddedCount: number;
  readonly embeddingModel?: string;
  /** One sentence for each passage that got no vector. */
  readonly warnings: readonly string[];
}

import type { PassageFilters } from '../../store/chunk-search.ts';

/** A detail that is known of a document, or what a credential is, offered as evidence beside the passages. */
export interface PassageMetadataEntry {
  /** `metadata:` and the field, or `credential:` and the item. */
  readonly chunkId: string;
  readonly documentId: string;
  /** The line that a citation quotes. */
  readonly text: string;
  readonly document: {
    readonly originalName: string;
    readonly status?: string | null;
    readonly docType?: string | null;
    readonly providerName?: string | null;
  };
  readonly fieldKey: string;
  readonly metadataLabel: string;
  readonly metadataValue: string;
  readonly metadataSource?: string;
  /** `reviewed metadata` when a person confirmed it. */
  readonly metadataTrust?: string;
  /** 0 to 1. */
  readonly confidence?: number;
  /** Other words for the field. */
  readonly aliases: readonly string[];
}

export interface QuestionOptions {
  /** How many citations at most, 8 unless given. */
  readonly limit?: number;
  readonly filters?: PassageFilters;
  readonly metadataEntries?: readonly PassageMetadataEntry[];
}

export interface PassageIndexOptions {
  /** False stores the passages without vectors. */
  readonly embed?: boolean;
  /** Awaited before each passage's vector is asked for. */
  readonly beforeEmbedding?: (passage: PassagePlace) => Promise<unknown>;
  /** Asked right before the model runs; true sends the passage back to wait. */
  readonly shouldDeferEmbedding?: (passage: PassagePlace) => boolean;
  /** Without a vector for every passage it fails, and the earlier passages stay. */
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

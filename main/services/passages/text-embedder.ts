/** What passages and searches ask of the service that turns texts into vectors. Nobody needs it: words are enough. */
export interface TextEmbedder {
  /** Null for a blank text. Fails with a `code`. */
  embed(
    text: string,
    options: {
      readonly task: 'document' | 'query';
      readonly beforeNativeInference?: () => Promise<unknown>;
      readonly shouldDeferNativeInference?: () => boolean;
    },
  ): Promise<{ readonly model: string; readonly vector: readonly number[] } | null | undefined>;
  /** Stands beside every vector that the active model made. */
  getModelSignature(): string;
  getReadiness(): {
    readonly ready: boolean;
    readonly startupIssue?: string | null;
    readonly isBuiltIn?: boolean;
  };
  /** How much of a text the model reads at once, and how long passages should be for it. */
  getActiveProfile(): {
    readonly maxInputChars?: number;
    readonly chunkMaxChars?: number;
    readonly chunkOverlapChars?: number;
  };
}

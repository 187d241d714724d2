import type { EmbeddingRuntimeProfile } from '../../domain/local-models/embedding-runtime-profile.ts';

/** A text's meaning as a vector. Vectors are compared only with others of the same `model`. */
export interface EmbeddingResult {
  /** The signature of the model that made it, stored beside the vector. */
  readonly model: string;
  /** Finite numbers, at most the profile's stored dimension of them; not normalised. */
  readonly vector: readonly number[];
  /** True for a query that was asked for a moment ago. */
  readonly cacheHit: boolean;
}

export interface EmbedOptions {
  /** `document` when left out. Only queries are remembered for a while. */
  readonly task?: 'query' | 'document';
  /** Awaited before the text joins the others, and again after each deferral: the caller waits for the computer here. */
  readonly beforeNativeInference?: (wait: { readonly phase: 'before_queue' }) => unknown;
  /** Asked right before the model runs; true sends the text back to wait, so that others pass. */
  readonly shouldDeferNativeInference?: (request: { readonly attempt: number }) => boolean;
}

export type EmbeddingReadiness =
  | { readonly ready: false; readonly startupIssue: string }
  | {
      readonly ready: true;
      readonly startupIssue: null;
      readonly modelPath: string;
      readonly requiredModelFile: string;
      readonly activeProfile: EmbeddingRuntimeProfile;
      readonly activeProfileId: string;
      /** The small one that comes with the application, in place of the chosen one. */
      readonly isBuiltIn: boolean;
      readonly modelSignature: string;
      readonly pooling: string;
      readonly outputDimension: number;
      readonly storedDimension: number;
    };

/** The latest call of the model, for logs. It tells nothing of the text but its length. */
export interface NativeRequest {
  readonly requestId: number;
  readonly status:
    | 'running'
    | 'succeeded'
    | 'failed'
    | 'timed_out'
    | 'recovered_after_timeout'
    | 'failed_after_timeout';
  readonly startedAt: number;
  readonly finishedAt: number | null;
  readonly durationMs: number | null;
  readonly inputChars: number;
  readonly modelSignature: string;
}

export interface EmbeddingDiagnostics {
  /** A call took longer than its limit and still runs: until it ends every request fails at once. */
  readonly stalled: boolean;
  readonly requestTimeoutMs: number;
  readonly lastNativeRequest: NativeRequest | null;
}

/** What became of the search for a copy of a model file on this computer. */
export interface ModelHydrationResult {
  readonly copied: boolean;
  readonly destinationPath: string;
  /** Null when there is no copy anywhere. */
  readonly sourcePath: string | null;
  /** Only when something went wrong. */
  readonly error?: Error;
}

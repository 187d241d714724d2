import type { JsonRecord } from '@korvano/shared/json/records.ts';

/** One question to the local language model. */
export interface CompletionRequest {
  readonly prompt: string;
  readonly systemPrompt?: string;
  /** Image files, for vision alone. */
  readonly imagePaths?: readonly string[];
  /** The longest answer, in tokens; 512 when left out. */
  readonly maxTokens?: number;
  readonly temperature?: number;
  readonly seed?: number;
  readonly repeatPenalty?: number;
  readonly repeatLastN?: number;
  /** A JSON schema that the answer follows. */
  readonly responseSchema?: JsonRecord;
  /** `search` is for short prompts that begin alike. Changing between the two loads the model anew. */
  readonly promptCacheProfile?: 'default' | 'search';
  /** The model that the caller expects; another one refuses with `unified_multimodal_model_mismatch`. */
  readonly modelPath?: string | null;
  /** Ends the wait at once, whether the request has begun or not, with an error named `AbortError`. */
  readonly signal?: AbortSignal;
  readonly onCompletionMeta?: (meta: CompletionMeta) => void;
  /** Told when the library had to load the model first, and how many milliseconds that took. */
  readonly onColdStart?: (milliseconds: number) => void;
}

export interface CompletionMeta {
  /** `length`: the answer was cut off at `maxTokens`. */
  readonly finishReason: string | null;
  readonly completionTokens: number | null;
  readonly maxTokens: number;
}

/**
 * Answers with the completion's text, one request at a time for the whole application. Rejects when no model can answer:
 * callers have a way without it. Call it under a lease of the runtime `llama`.
 */
export type CompletionProvider = (request: CompletionRequest) => Promise<string>;

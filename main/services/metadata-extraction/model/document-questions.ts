import { readingStoppedError } from '../../document-parsing/reader-errors.ts';
import type { CompletionProvider, CompletionRequest } from '../../local-models/completion-types.ts';
import { isTooLongError } from '../../local-models/model-error.ts';

export interface ModelLimits {
  /** Whether an answer can have no other form than the one asked for. */
  readonly hasGrammar: boolean;
  /** For one question, in milliseconds. */
  readonly promptMs: number;
  /** For all questions about a document together: its pauses at checkpoints are not the model's. */
  readonly documentMs: number;
}

/** Without a temperature and a seed the same question always gets the same answer. */
export type ModelQuestion = Pick<
  CompletionRequest,
  'prompt' | 'systemPrompt' | 'responseSchema' | 'maxTokens' | 'temperature' | 'seed'
> & {
  /** What of the prompt is the paper's text: when the question is too long, less of it is sent. */
  readonly documentText?: string;
  /** Where less than the usual limit is worth waiting. */
  readonly timeoutMs?: number;
};

/** So much of a text is left when the question didn't fit, until hardly any is. */
const SHORTENED = 0.7;
const SHORTEST_TEXT = 200;
const MAX_TOKENS = 240;
const SEED = 42;

/** Everything that the model is asked about one document goes through here, so that its limits hold for all of it. */
export class DocumentQuestions {
  readonly #complete: CompletionProvider;
  readonly #limits: ModelLimits;
  readonly #signal: AbortSignal | undefined;
  readonly #onColdStart: CompletionRequest['onColdStart'];
  #remainingMs: number;
  #tooLong = 0;

  constructor(
    complete: CompletionProvider,
    limits: ModelLimits,
    { signal, onColdStart }: Pick<CompletionRequest, 'signal' | 'onColdStart'> = {},
  ) {
    this.#onColdStart = onColdStart;
    this.#complete = complete;
    this.#limits = limits;
    this.#signal = signal;
    this.#remainingMs = limits.documentMs;
  }

  get isTimeUp(): boolean {
    return this.#remainingMs <= 0;
  }

  /** How many questions had to be shortened, each as often as that was. */
  get tooLong(): number {
    return this.#tooLong;
  }

  /** Whoever goes on without an answer calls this first. */
  throwIfStopped(): void {
    if (this.#signal?.aborted) throw readingStoppedError();
  }

  /**
   * The model's answer as it stands. Rejects with `processing_cancelled` when the document was stopped, and with a
   * `ModelTimeoutError` at a limit, which also ends the wait for the model's turn and for its loading.
   */
  async ask({ documentText = '', ...question }: ModelQuestion): Promise<string> {
    let { prompt } = question;
    let text = documentText;
    for (;;)
      try {
        return await this.#askOnce({ ...question, prompt });
      } catch (error) {
        if (!isTooLongError(error) || text.length < SHORTEST_TEXT) throw error;
        this.#tooLong += 1;
        const shorter = text.slice(0, text.length * SHORTENED);
        prompt = prompt.replace(text, () => shorter);
        text = shorter;
      }
  }

  async #askOnce({
    timeoutMs = this.#limits.promptMs,
    responseSchema,
    ...question
  }: Omit<ModelQuestion, 'documentText'>): Promise<string> {
    this.throwIfStopped();
    const end = new AbortController();
    const stop = () => end.abort();
    const start = performance.now();
    let isLate = false;
    const limit = Math.max(0, Math.min(timeoutMs, this.#limits.promptMs, this.#remainingMs));
    const timer = setTimeout(() => {
      isLate = true;
      stop();
    }, limit);
    this.#signal?.addEventListener('abort', stop, { once: true });
    try {
      const request = { temperature: 0, seed: SEED, maxTokens: MAX_TOKENS, ...question };
      const form = this.#limits.hasGrammar && responseSchema ? { responseSchema } : {};
      const onColdStart = this.#onColdStart;
      return await this.#complete({ ...request, ...form, signal: end.signal, onColdStart });
    } catch (error) {
      this.throwIfStopped();
      throw isLate ? new ModelTimeoutError() : error;
    } finally {
      clearTimeout(timer);
      this.#signal?.removeEventListener('abort', stop);
      this.#remainingMs -= performance.now() - start;
    }
  }
}

export class ModelTimeoutError extends Error {
  constructor() {
    super('Local AI took too long.');
  }
}

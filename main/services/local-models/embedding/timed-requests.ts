import type { EmbeddingDiagnostics, NativeRequest } from '../embedding-types.ts';
import { ModelError } from '../model-error.ts';

export const STALLED =
  'The local search model is recovering from a timed-out request. Restart Korvano, then repair the search index.';

/** Gives each call of the model a time limit and keeps a record of the latest one. A call that is late runs on alone. */
export class TimedRequests {
  readonly timeoutMs: number;
  #stalled = false;
  #count = 0;
  #last: NativeRequest | null = null;

  constructor(timeoutMs: number) {
    this.timeoutMs = timeoutMs;
  }

  /** While a late call still runs, nothing else may start on the model. */
  get isStalled(): boolean {
    return this.#stalled;
  }

  getDiagnostics(): EmbeddingDiagnostics {
    return {
      stalled: this.#stalled,
      requestTimeoutMs: this.timeoutMs,
      lastNativeRequest: this.#last && { ...this.#last },
    };
  }

  assertNotStalled(): void {
    if (this.#stalled)
      throw new ModelError(
        'embedding_timeout',
        'The local search model is still recovering from a timed-out request. Restart Korvano, then repair the search index.',
      );
  }

  /** Rejects with `embedding_timeout` when the limit has passed, otherwise as the call does. */
  async run<Result>(
    { inputChars, modelSignature }: Pick<NativeRequest, 'inputChars' | 'modelSignature'>,
    call: () => Promise<Result>,
  ): Promise<Result> {
    this.#count += 1;
    const request: NativeRequest = {
      requestId: this.#count,
      status: 'running',
      startedAt: Date.now(),
      finishedAt: null,
      durationMs: null,
      inputChars,
      modelSignature,
    };
    this.#last = request;
    let isLate = false;
    const running = call().then(
      (result) => {
        this.#end(request, isLate ? 'recovered_after_timeout' : 'succeeded');
        return result;
      },
      (error: unknown) => {
        this.#end(request, isLate ? 'failed_after_timeout' : 'failed');
        throw error;
      },
    );
    let timer: NodeJS.Timeout | undefined;
    const limit = new Promise<never>((_resolve, reject) => {
      timer = setTimeout(() => {
        isLate = true;
        this.#stalled = true;
        this.#record(request, 'timed_out');
        reject(timeoutError(this.timeoutMs));
      }, this.timeoutMs).unref();
    });
    try {
      return await Promise.race([running, limit]);
    } finally {
      clearTimeout(timer);
    }
  }

  #end(request: NativeRequest, status: NativeRequest['status']): void {
    if (status !== 'succeeded' && status !== 'failed') this.#stalled = false;
    this.#record(request, status);
  }

  #record(request: NativeRequest, status: NativeRequest['status']): void {
    if (this.#last?.requestId !== request.requestId) return;
    const finishedAt = Date.now();
    this.#last = { ...request, status, finishedAt, durationMs: finishedAt - request.startedAt };
  }
}

function timeoutError(timeoutMs: number): ModelError {
  return new ModelError(
    'embedding_timeout',
    `Local search embedding timed out after ${timeoutMs}ms. Metadata was saved; repair the search index after restarting Korvano.`,
  );
}

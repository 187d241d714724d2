/*
 * Keeps running totals of model requests in memory, along with a short list of the latest
 * failures. Successes add their token counts and times, failures add an entry to the list, and a
 * read returns a snapshot with the cache share worked out.
 */
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { ModelError } from '../model-error.ts';

export type RequestKind = 'text' | 'vision';

export interface RequestFailure {
  readonly at: string;
  readonly kind: RequestKind;
  readonly code: string;
  readonly message: string;
}

const COUNTERS = {
  textRequests: 0,
  visionRequests: 0,
  failures: 0,
  fallbacks: 0,
  cachedTokens: 0,
  promptTokens: 0,
  promptMs: 0,
  generatedTokens: 0,
  generationMs: 0,
};

/** How often the model was asked, how that ended, and where the time went. */
export class CompletionStatistics {
  /**
   * A copy for each instance, since the counters are changed in place.
   */
  readonly #counters = { ...COUNTERS };
  readonly #recentFailures: RequestFailure[] = [];

  countFallback(): void {
    this.#counters.fallbacks += 1;
  }

  countSuccess(kind: RequestKind, timings: JsonRecord): void {
    const counters = this.#counters;
    counters[kind === 'vision' ? 'visionRequests' : 'textRequests'] += 1;
    counters.cachedTokens += amount(timings['cache_n']);
    counters.promptTokens += amount(timings['prompt_n']);
    counters.promptMs += amount(timings['prompt_ms']);
    counters.generatedTokens += amount(timings['predicted_n']);
    counters.generationMs += amount(timings['predicted_ms']);
  }

  countFailure(kind: RequestKind, error: Error): void {
    this.#counters.failures += 1;
    // A ModelError is listed by its code, other errors by their name. The message is cut to 600
    // characters.
    this.#recentFailures.push({
      at: new Date().toISOString(),
      kind,
      code: (error instanceof ModelError && error.code) || error.name || 'request_failed',
      message: error.message.slice(0, 600),
    });
    // The eleventh entry pushes out the oldest.
    if (this.#recentFailures.length > 10) this.#recentFailures.shift();
  }

  read() {
    const { cachedTokens, promptTokens } = this.#counters;
    // Before any tokens are counted this is 0 / 0, which is NaN and becomes 0. With 100 cached and
    // 200 processed tokens the ratio reads 0.3333.
    const share = cachedTokens / (cachedTokens + promptTokens) || 0;
    return {
      ...this.#counters,
      cacheHitRatio: Math.round(share * 10_000) / 10_000,
      recentFailures: [...this.#recentFailures],
    };
  }
}

/**
 * One missing or malformed figure would otherwise turn a total into NaN for good.
 */
const amount = (value: unknown): number =>
  typeof value === 'number' && Number.isFinite(value) && value >= 0 ? value : 0;

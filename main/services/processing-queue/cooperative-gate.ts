import type { ProcessingPreference } from '@korvano/shared/documents/processing-preference.ts';
import {
  type CheckpointDecision,
  type ProcessingAdmissionController,
  RETRY_AFTER_MS,
} from './admission-controller.ts';
import { messageOf, processingCancelledError } from './processing-errors.ts';

export interface CheckpointRequest {
  readonly documentId: string;
  /** The place in the run, such as `after_ocr`. */
  readonly boundary: string;
  /** Asked at every look, since a person may change it meanwhile. */
  readonly getProcessingPreference: () => ProcessingPreference;
  /** Tells of a person's wish to go on with this document; gives the function that ends it. */
  readonly subscribeOverride?: (listener: () => void) => () => void;
  /** Ends the wait with `processing_cancelled`. */
  readonly signal?: AbortSignal;
  readonly onPaused?: (decision: CheckpointDecision) => unknown;
  readonly onResumed?: (decision: CheckpointDecision) => unknown;
}

export interface CheckpointResult {
  readonly paused: boolean;
  /** In force when the document went on. */
  readonly decision: CheckpointDecision;
}

/** One wait as product analytics may know it. */
export interface WaitTelemetry {
  readonly pressure_state: string;
  readonly pressure_cause: string;
  readonly boundary: string;
  readonly wait_duration_bucket: string;
  readonly outcome: 'resumed' | 'cancelled';
}

export interface CooperativeGateOptions {
  readonly admissionController: ProcessingAdmissionController;
  /** Gives memory back while a document waits. */
  readonly releaseResources?: () => unknown;
  readonly now?: () => number;
}

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const DURATIONS: readonly (readonly [below: number, bucket: string])[] = [
  [5 * SECOND, 'lt_5s'],
  [30 * SECOND, '5_30s'],
  [2 * MINUTE, '30s_2m'],
  [10 * MINUTE, '2_10m'],
  [Number.POSITIVE_INFINITY, 'gte_10m'],
];

/** Holds a running document between two pieces of its work for as long as the computer is busy. */
export class CooperativeProcessingGate {
  readonly #options: CooperativeGateOptions;
  readonly #now: () => number;
  #telemetrySink: ((record: WaitTelemetry) => void) | undefined;

  constructor(options: CooperativeGateOptions) {
    this.#options = options;
    this.#now = options.now ?? Date.now;
  }

  setTelemetrySink(sink: ((record: WaitTelemetry) => void) | undefined): void {
    this.#telemetrySink = sink;
  }

  /** Resolves at once unless the document has to pause. Fails when it is stopped while it waits. */
  async waitAtCheckpoint(request: CheckpointRequest): Promise<CheckpointResult> {
    const { signal, onPaused, onResumed } = request;
    const decide = () =>
      this.#options.admissionController.getCheckpointDecision(request.getProcessingPreference());
    const first = decide();
    if (!first.pause) return { paused: false, decision: first };

    const throwIfStopped = () => {
      if (signal?.aborted) throw processingCancelledError();
    };
    throwIfStopped();
    const start = this.#now();
    await onPaused?.(first);
    await this.#releaseResources();
    throwIfStopped();
    const outcome = await this.#untilClear(request, decide);
    this.#tellAnalytics(request.boundary, first, { outcome, waitedMs: this.#now() - start });
    if (outcome === 'cancelled') throw processingCancelledError();
    const decision = decide();
    await onResumed?.(decision);
    return { paused: true, decision };
  }

  #untilClear(
    { signal, subscribeOverride }: CheckpointRequest,
    decide: () => CheckpointDecision,
  ): Promise<WaitTelemetry['outcome']> {
    return new Promise((resolve) => {
      const settle = (outcome: WaitTelemetry['outcome']) => {
        clearInterval(timer);
        for (const end of subscriptions) end?.();
        signal?.removeEventListener('abort', cancel);
        resolve(outcome);
      };
      const cancel = () => settle('cancelled');
      const look = () => {
        if (!decide().pause) settle('resumed');
      };
      // A pressure that is merely too old to count ends without an event.
      const timer = setInterval(look, RETRY_AFTER_MS).unref();
      const subscriptions = [this.#options.admissionController.subscribe(look), subscribeOverride?.(look)];
      signal?.addEventListener('abort', cancel);
      // It may have ended before anybody listened.
      look();
    });
  }

  async #releaseResources(): Promise<void> {
    try {
      await this.#options.releaseResources?.();
    } catch (error) {
      console.warn('[system-state] idle model release failed:', messageOf(error));
    }
  }

  #tellAnalytics(
    boundary: string,
    { pressureState, pressureCause }: CheckpointDecision,
    { outcome, waitedMs }: { readonly outcome: WaitTelemetry['outcome']; readonly waitedMs: number },
  ): void {
    try {
      this.#telemetrySink?.({
        pressure_state: pressureState,
        pressure_cause: pressureCause,
        boundary: boundary.replace(/_\d+$/, '_n').slice(0, 80),
        wait_duration_bucket: DURATIONS.find(([below]) => waitedMs < below)?.[1] ?? 'gte_10m',
        outcome,
      });
    } catch (error) {
      console.warn('[system-state] wait telemetry failed:', messageOf(error));
    }
  }
}

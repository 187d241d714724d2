import { withTimeout } from '../with-timeout.ts';
import type { MetricCapabilities, SystemMetricSnapshot } from './metric-snapshot.ts';
import { assertMetricsProvider, type SystemMetricsProvider } from './metrics-provider.ts';
import { PressureHysteresis } from './pressure-hysteresis.ts';
import type {
  PressureCause,
  PressureObservation,
  PressureReason,
  PressureRuntimeContext,
  PressureState,
  SystemPressurePolicy,
} from './pressure-policy.ts';
import {
  type PressureThresholdKey,
  type PressureThresholds,
  resolvePressureThresholds,
} from './pressure-thresholds.ts';
import {
  buildTransitionTelemetry,
  type PressureTransitionEvent,
  type TransitionTelemetry,
} from './transition-telemetry.ts';

/** How pressed the computer is, as everybody else sees it. */
export interface SystemPressureSnapshot {
  /** `unknown` before the first sample and when the last one is too old to count. */
  readonly state: PressureState;
  readonly cause: PressureCause;
  /** Whether documents should wait. */
  readonly delaysProcessing: boolean;
  readonly sampledAtMs: number | null;
  /** Of the latest evaluation; they may differ from those that set the state. */
  readonly reasons: readonly PressureReason[];
  readonly capabilities: MetricCapabilities;
}

export interface SystemStateOptions {
  readonly provider: SystemMetricsProvider;
  readonly policy: Pick<SystemPressurePolicy, 'evaluate'>;
  readonly thresholds?: Partial<Record<PressureThresholdKey, unknown>> | undefined;
  readonly now?: () => number;
  readonly logger?: Pick<Console, 'info' | 'warn'>;
  readonly runtimeContextProvider?: () => PressureRuntimeContext;
  readonly telemetrySink?: (record: TransitionTelemetry) => void;
  readonly env?: NodeJS.ProcessEnv;
}

type ForcibleProvider = SystemMetricsProvider & { setState(state: string): void };

/** Measures the computer every few seconds and tells how pressed it is. A failing measurement changes nothing. */
export class SystemStateService {
  readonly #options: SystemStateOptions;
  readonly #provider: SystemMetricsProvider;
  readonly #thresholds: PressureThresholds;
  readonly #hysteresis: PressureHysteresis;
  readonly #now: () => number;
  readonly #logger: Pick<Console, 'info' | 'warn'>;
  readonly #listeners = new Set<(event: PressureTransitionEvent) => void>();
  #readContext: () => PressureRuntimeContext;
  #telemetrySink: ((record: TransitionTelemetry) => void) | undefined;
  #timer: NodeJS.Timeout | undefined;
  #episodeStartedMs: number | undefined;
  #lastSample: SystemMetricSnapshot | null = null;
  #lastObservation: PressureObservation | undefined;

  constructor(options: SystemStateOptions) {
    this.#options = options;
    this.#provider = assertMetricsProvider(options.provider);
    this.#thresholds = resolvePressureThresholds(options.thresholds);
    this.#hysteresis = new PressureHysteresis(this.#thresholds);
    this.#now = options.now ?? Date.now;
    this.#logger = options.logger ?? console;
    this.#readContext = options.runtimeContextProvider ?? (() => ({}));
    this.#telemetrySink = options.telemetrySink;
  }

  /** Samples at once and then at every interval; doing so never keeps the application alive. */
  start(): void {
    if (this.#timer) return;
    void this.sampleNow();
    this.#timer = setInterval(() => void this.sampleNow(), this.#thresholds.sampleIntervalMs);
    this.#timer.unref();
  }

  /** Takes one sample in. Never rejects. */
  async sampleNow(): Promise<SystemPressureSnapshot> {
    try {
      const sample = await withTimeout(
        () => this.#provider.sample(),
        this.#thresholds.sampleTimeoutMs,
        'system_metrics_timeout',
      );
      this.#lastSample = sample;
      const context = this.#readContext();
      const observation = this.#options.policy.evaluate(sample, context);
      this.#lastObservation = observation;
      this.#takeIn(observation, context);
    } catch (error) {
      this.#logger.warn(`[system-state] sample failed: ${messageOf(error)}`);
    }
    return this.getSnapshot();
  }

  getPressureState(): PressureState {
    return this.getSnapshot().state;
  }

  getSnapshot(): SystemPressureSnapshot {
    const { state, cause, delaysProcessing } = this.#hysteresis.held;
    const sampledAtMs = this.#lastSample?.sampledAtMs ?? null;
    const isStale = sampledAtMs !== null && this.#now() - sampledAtMs > this.#thresholds.staleAfterMs;
    const isKnown = state !== 'unknown' && !isStale;
    return Object.freeze({
      state: isKnown ? state : 'unknown',
      cause: isKnown ? cause : 'unknown',
      delaysProcessing: isKnown && delaysProcessing,
      sampledAtMs,
      reasons: this.#lastObservation?.reasons ?? [],
      capabilities: this.#lastSample?.capabilities ?? this.#provider.getCapabilities(),
    });
  }

  /** Told of every change at the moment it happens; gives the function that ends it. */
  subscribe(listener: (event: PressureTransitionEvent) => void): () => void {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  }

  /** Whether documents are being read now. */
  isReading(): boolean {
    return (this.#readContext().activeDocumentCount ?? 0) > 0;
  }

  setRuntimeContextProvider(read: () => PressureRuntimeContext): void {
    this.#readContext = read;
  }

  setTelemetrySink(sink: ((record: TransitionTelemetry) => void) | undefined): void {
    this.#telemetrySink = sink;
  }

  /** Driven runs only: forces a state and samples until it is published. */
  async setE2ePressureState(
    state: string,
    { samples }: { samples?: unknown } = {},
  ): Promise<SystemPressureSnapshot> {
    const env = this.#options.env ?? process.env;
    if (env['KORVANO_E2E'] !== '1' || !canBeForced(this.#provider))
      throw new Error('Deterministic system pressure is available only in E2E mode.');
    this.#provider.setState(state);
    const count =
      Number.isInteger(samples) && Number(samples) > 0 ? Number(samples) : this.#samplesFor(state);
    for (let taken = 0; taken < count; taken++) await this.sampleNow();
    return this.getSnapshot();
  }

  async dispose(): Promise<void> {
    clearInterval(this.#timer);
    this.#timer = undefined;
    this.#listeners.clear();
    await this.#provider.dispose();
  }

  #samplesFor(state: string): number {
    const thresholds = this.#thresholds;
    if (state === 'normal') return thresholds.healthySamplesToRecover;
    return state === 'pressured' ? thresholds.pressuredSamplesToEnter : thresholds.criticalSamplesToEnter;
  }

  #takeIn(observation: PressureObservation, context: PressureRuntimeContext): void {
    const previous = this.#hysteresis.held;
    if (!this.#hysteresis.observe(observation)) return;
    const current = this.#hysteresis.held;
    const event: PressureTransitionEvent = Object.freeze({
      previousState: previous.state,
      state: current.state,
      previousCause: previous.cause,
      cause: current.cause,
      delaysProcessing: current.delaysProcessing,
      reasons: Object.freeze([...observation.reasons]),
      at: this.#now(),
    });
    const episodeMs = this.#followEpisode(event);
    const reasons = event.reasons.length > 0 ? ` (${event.reasons.join(',')})` : '';
    this.#logger.info(`[system-state] ${event.previousState} -> ${event.state}${reasons}`);
    this.#tellAnalytics(event, context, episodeMs);
    for (const listener of this.#listeners) this.#tell(listener, event);
  }

  /** The length of the pressure that this change ends, if it ends one. */
  #followEpisode({ previousState, state, at }: PressureTransitionEvent): number | null {
    if (isPressure(state) && !isPressure(previousState)) this.#episodeStartedMs ??= at;
    if (!isPressure(previousState) || state !== 'normal' || this.#episodeStartedMs === undefined) return null;
    const length = Math.max(0, at - this.#episodeStartedMs);
    this.#episodeStartedMs = undefined;
    return length;
  }

  #tellAnalytics(
    event: PressureTransitionEvent,
    context: PressureRuntimeContext,
    episodeMs: number | null,
  ): void {
    try {
      this.#telemetrySink?.(buildTransitionTelemetry(event, this.#lastSample, context, episodeMs));
    } catch (error) {
      this.#logger.warn(`[system-state] telemetry failed: ${messageOf(error)}`);
    }
  }

  #tell(listener: (event: PressureTransitionEvent) => void, event: PressureTransitionEvent): void {
    try {
      listener(event);
    } catch (error) {
      this.#logger.warn('[system-state] listener failed', error);
    }
  }
}

const isPressure = (state: PressureState): boolean => state === 'pressured' || state === 'critical';
const messageOf = (error: unknown): string => (error instanceof Error ? error.message : String(error));

function canBeForced(provider: SystemMetricsProvider): provider is ForcibleProvider {
  return typeof (provider as Partial<ForcibleProvider>).setState === 'function';
}

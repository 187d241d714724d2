import type { SystemMetricSnapshot } from './metric-snapshot.ts';
import type {
  PressureCause,
  PressureReason,
  PressureRuntimeContext,
  PressureState,
} from './pressure-policy.ts';
import { GIB } from './pressure-thresholds.ts';

/** A change of the published state, of its cause or of whether processing waits. */
export interface PressureTransitionEvent {
  readonly previousState: PressureState;
  readonly state: PressureState;
  readonly previousCause: PressureCause;
  readonly cause: PressureCause;
  readonly delaysProcessing: boolean;
  readonly reasons: readonly PressureReason[];
  readonly at: number;
}

export type TransitionTelemetry = Readonly<Record<string, string | number | boolean>>;

/** Labels with the value that each stays below; the last has none. */
type Buckets = readonly (readonly [label: string, below?: number])[];

const EPISODE: Buckets = [
  ['lt_5s', 5_000],
  ['5_30s', 30_000],
  ['30s_2m', 120_000],
  ['2_10m', 600_000],
  ['gte_10m'],
];
const AVAILABLE_MEMORY: Buckets = [
  ['lt_1_gib', GIB],
  ['1_2_gib', 2 * GIB],
  ['2_4_gib', 4 * GIB],
  ['4_8_gib', 8 * GIB],
  ['gte_8_gib'],
];
const APP_MEMORY: Buckets = [['lt_1_gib', GIB], ['1_2_gib', 2 * GIB], ['2_3_gib', 3 * GIB], ['gte_3_gib']];
const LOAD: Buckets = [['low', 0.5], ['moderate', 0.85], ['high', 1], ['saturated']];
const ACTIVE_DOCUMENTS: Buckets = [['zero', 1], ['one', 2], ['two_or_more']];
const QUEUE_DEPTH: Buckets = [['zero', 1], ['1_4', 5], ['5_19', 20], ['20_or_more']];

/** What product analytics may learn of a change: buckets only, nothing of any document. */
export function buildTransitionTelemetry(
  event: PressureTransitionEvent,
  snapshot: SystemMetricSnapshot | null,
  context: PressureRuntimeContext,
  episodeDurationMs: number | null,
): TransitionTelemetry {
  return Object.freeze({
    previous_state: event.previousState,
    state: event.state,
    pressure_cause: event.cause || 'unknown',
    delays_processing: event.delaysProcessing,
    episode_duration_bucket: bucketOf(episodeDurationMs, EPISODE),
    reason_count: event.reasons.length,
    available_memory_bucket: bucketOf(snapshot?.availableMemoryBytes, AVAILABLE_MEMORY),
    app_rss_bucket: bucketOf(snapshot?.appResidentBytes, APP_MEMORY),
    load_bucket: bucketOf(snapshot?.normalizedLoad, LOAD),
    active_documents_bucket: bucketOf(context.activeDocumentCount, ACTIVE_DOCUMENTS),
    queue_depth_bucket: bucketOf(context.queuedDocumentCount, QUEUE_DEPTH),
  });
}

function bucketOf(value: number | null | undefined, buckets: Buckets): string {
  if (typeof value !== 'number' || !Number.isFinite(value) || value < 0) return 'unknown';
  return buckets.find(([, below]) => below === undefined || value < below)?.[0] ?? 'unknown';
}

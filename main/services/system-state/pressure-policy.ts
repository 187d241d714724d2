import type { SystemMetricSnapshot } from './metric-snapshot.ts';
import {
  type PressureThresholdKey,
  type PressureThresholds,
  resolvePressureThresholds,
} from './pressure-thresholds.ts';

export type PressureState = 'normal' | 'pressured' | 'critical' | 'unknown';
export type PressureCause =
  'safety' | 'external_contention' | 'owned_capacity' | 'mixed' | 'none' | 'unknown';

type Concern = 'safety' | 'external_contention' | 'owned_capacity';

/** What each reason counts toward, and how much it weighs; two make a pressed computer. */
const REASONS = {
  AVAILABLE_MEMORY_LOW: { concern: 'safety', weight: 2 },
  AVAILABLE_MEMORY_CRITICAL: { concern: 'safety', weight: 4 },
  NATIVE_MEMORY_PRESSURE_WARNING: { concern: undefined, weight: 0 },
  NATIVE_MEMORY_PRESSURE_CRITICAL: { concern: 'safety', weight: 4 },
  APP_RSS_HIGH: { concern: 'safety', weight: 2 },
  SYSTEM_LOAD_SUSTAINED: { concern: undefined, weight: 0 },
  EXTERNAL_LOAD_SUSTAINED: { concern: 'external_contention', weight: 2 },
  OWNED_WORKLOAD_SATURATED: { concern: 'owned_capacity', weight: 0 },
  THERMAL_SERIOUS: { concern: 'safety', weight: 2 },
  THERMAL_CRITICAL: { concern: 'safety', weight: 4 },
  SWAP_GROWING: { concern: 'safety', weight: 2 },
  PAGE_OUTS_GROWING: { concern: 'safety', weight: 2 },
  MODEL_WAITERS_ELEVATED: { concern: 'owned_capacity', weight: 0 },
  METRICS_UNAVAILABLE: { concern: undefined, weight: 0 },
} as const satisfies Record<string, { concern: Concern | undefined; weight: number }>;

export type PressureReason = keyof typeof REASONS;

export const PRESSURE_REASON_CODES = Object.freeze(
  Object.fromEntries(Object.keys(REASONS).map((code) => [code, code])),
) as { readonly [Code in PressureReason]: Code };

/** What the application itself is doing at the moment of a sample; a missing count is 0. */
export interface PressureRuntimeContext {
  readonly activeDocumentCount?: number;
  readonly queuedDocumentCount?: number;
  readonly modelRuntimeWaiterCount?: number;
  readonly activeModelRuntimeCount?: number;
  readonly ownedHelperProcessCount?: number;
}

export interface PressureObservation {
  readonly observedState: PressureState;
  readonly cause: PressureCause;
  readonly delaysProcessing: boolean;
  readonly score: number;
  readonly reasons: readonly PressureReason[];
  /** The figures that it rests on. */
  readonly evidence: Readonly<Record<string, number | string | null>>;
}

interface Finding {
  readonly reason: PressureReason;
  /** Weighs 4 and makes the state critical. */
  readonly critical?: boolean;
}

const UNKNOWN = Object.freeze<PressureObservation>({
  observedState: 'unknown',
  cause: 'unknown',
  delaysProcessing: false,
  score: 0,
  reasons: ['METRICS_UNAVAILABLE'],
  evidence: {},
});

/**
 * Judges one sample. Memory is judged by the operating system's own level where there is one; load that comes from the
 * application's own work narrows its concurrency but is no pressure.
 */
export class SystemPressurePolicy {
  readonly #thresholds: PressureThresholds;

  constructor({ thresholds }: { thresholds?: Partial<Record<PressureThresholdKey, unknown>> } = {}) {
    this.#thresholds = resolvePressureThresholds(thresholds);
  }

  evaluate(
    snapshot: SystemMetricSnapshot | null | undefined,
    context: PressureRuntimeContext = {},
  ): PressureObservation {
    if (!snapshot || !canBeJudged(snapshot)) return UNKNOWN;
    const thresholds = this.#thresholds;
    const swapGrowth = growthPerInterval(snapshot.swapDeltaBytes, snapshot, thresholds);
    const pageOutGrowth = growthPerInterval(snapshot.pageOutDeltaBytes, snapshot, thresholds);
    const findings = [
      ...judgeMemory(snapshot, thresholds),
      ...judgePaging(swapGrowth, pageOutGrowth, snapshot, thresholds),
      ...judgeLoad(snapshot, context, thresholds),
      ...judgeHeat(snapshot),
      ...((context.modelRuntimeWaiterCount ?? 0) >= thresholds.modelWaitersElevated
        ? [{ reason: 'MODEL_WAITERS_ELEVATED' } as const]
        : []),
    ];
    return concludeFrom(findings, {
      availableMemoryBytes: snapshot.availableMemoryBytes,
      availableMemoryRatio: snapshot.availableMemoryRatio,
      nativeMemoryPressure: snapshot.nativeMemoryPressure,
      swapDeltaBytes: snapshot.swapDeltaBytes,
      pageOutDeltaBytes: snapshot.pageOutDeltaBytes,
      normalizedSwapGrowthBytes: swapGrowth,
      normalizedPageOutGrowthBytes: pageOutGrowth,
      appResidentBytes: snapshot.appResidentBytes,
      normalizedLoad: snapshot.normalizedLoad,
      ownedCpuRatio: snapshot.ownedCpuRatio,
      ownedCpuConfidence: snapshot.ownedCpuConfidence,
      thermalState: snapshot.thermalState,
    });
  }
}

function canBeJudged(snapshot: SystemMetricSnapshot): boolean {
  const hasMemory = snapshot.availableMemoryBytes !== null && snapshot.totalMemoryBytes !== null;
  return hasMemory || snapshot.nativeMemoryPressure !== 'unknown';
}

function isAtOrBelow(
  floor: 'low' | 'critical',
  snapshot: SystemMetricSnapshot,
  thresholds: PressureThresholds,
): boolean {
  const { availableMemoryBytes: available, totalMemoryBytes: total } = snapshot;
  if (available === null) return false;
  const isSmallHost = total !== null && total <= thresholds.lowMemoryHostBytes;
  const floors = isSmallHost
    ? { low: thresholds.lowMemoryHostLowBytes, critical: thresholds.lowMemoryHostCriticalBytes }
    : { low: thresholds.availableMemoryLowBytes, critical: thresholds.availableMemoryCriticalBytes };
  return available <= floors[floor];
}

function judgeMemory(snapshot: SystemMetricSnapshot, thresholds: PressureThresholds): readonly Finding[] {
  const low: readonly Finding[] = isAtOrBelow('low', snapshot, thresholds)
    ? [{ reason: 'AVAILABLE_MEMORY_LOW' }]
    : [];
  switch (snapshot.nativeMemoryPressure) {
    case 'critical':
      return [{ reason: 'NATIVE_MEMORY_PRESSURE_CRITICAL', critical: true }];
    case 'warning':
      return [{ reason: 'NATIVE_MEMORY_PRESSURE_WARNING' }, ...low];
    case 'normal':
      return [];
    case 'unknown':
      return isAtOrBelow('critical', snapshot, thresholds)
        ? [{ reason: 'AVAILABLE_MEMORY_CRITICAL', critical: true }]
        : low;
  }
}

/** The growth as if the samples lay exactly one interval apart. */
function growthPerInterval(
  bytes: number | null,
  { sampleElapsedMs }: SystemMetricSnapshot,
  { sampleIntervalMs }: PressureThresholds,
): number {
  return (bytes ?? 0) * (sampleElapsedMs ? sampleIntervalMs / sampleElapsedMs : 1);
}

function judgePaging(
  swapGrowth: number,
  pageOutGrowth: number,
  snapshot: SystemMetricSnapshot,
  thresholds: PressureThresholds,
): readonly Finding[] {
  const findings: Finding[] = [];
  const isShort = snapshot.nativeMemoryPressure === 'warning' || isAtOrBelow('low', snapshot, thresholds);
  if (swapGrowth >= thresholds.swapGrowthCriticalBytes && isShort)
    findings.push({ reason: 'SWAP_GROWING', critical: true });
  else if (swapGrowth >= thresholds.swapGrowthPressuredBytes) findings.push({ reason: 'SWAP_GROWING' });
  if (pageOutGrowth >= thresholds.swapGrowthPressuredBytes) findings.push({ reason: 'PAGE_OUTS_GROWING' });
  if ((snapshot.appResidentBytes ?? 0) >= thresholds.appRssHighBytes)
    findings.push({ reason: 'APP_RSS_HIGH' });
  return findings;
}

/** High load is the application's own as far as its own share explains it; otherwise other programs want the computer. */
function judgeLoad(
  { normalizedLoad, ownedCpuRatio, ownedCpuConfidence }: SystemMetricSnapshot,
  context: PressureRuntimeContext,
  { normalizedLoadHigh, externalLoadHigh }: PressureThresholds,
): readonly Finding[] {
  if (normalizedLoad === null || normalizedLoad < normalizedLoadHigh) return [];
  const owned = ownedCpuConfidence === 'high' ? ownedCpuRatio : null;
  if (owned !== null && normalizedLoad - owned >= externalLoadHigh)
    return [{ reason: 'EXTERNAL_LOAD_SUSTAINED' }];
  const hasWorkUnderWay = [
    context.activeDocumentCount,
    context.activeModelRuntimeCount,
    context.ownedHelperProcessCount,
  ].some((count) => (count ?? 0) > 0);
  if (hasWorkUnderWay || (owned !== null && owned >= normalizedLoadHigh * 0.75))
    return [{ reason: 'OWNED_WORKLOAD_SATURATED' }];
  return owned === null ? [{ reason: 'EXTERNAL_LOAD_SUSTAINED' }] : [];
}

function judgeHeat({ thermalState }: SystemMetricSnapshot): readonly Finding[] {
  if (thermalState === 'critical') return [{ reason: 'THERMAL_CRITICAL', critical: true }];
  return thermalState === 'serious' ? [{ reason: 'THERMAL_SERIOUS' }] : [];
}

function concludeFrom(
  findings: readonly Finding[],
  evidence: PressureObservation['evidence'],
): PressureObservation {
  const isCritical = findings.some(({ critical }) => critical);
  const score = findings.reduce(
    (sum, { reason, critical }) => sum + (critical ? 4 : REASONS[reason].weight),
    0,
  );
  const observedState = isCritical ? 'critical' : score >= 2 ? 'pressured' : 'normal';
  const cause = causeOf(new Set(findings.map(({ reason }) => REASONS[reason].concern)));
  return Object.freeze({
    observedState,
    cause,
    delaysProcessing: observedState !== 'normal' && cause !== 'owned_capacity',
    score,
    reasons: Object.freeze([...new Set(findings.map(({ reason }) => reason))]),
    evidence: Object.freeze(evidence),
  });
}

function causeOf(concerns: ReadonlySet<Concern | undefined>): PressureCause {
  if (concerns.has('safety') && concerns.has('external_contention')) return 'mixed';
  const order: readonly Concern[] = ['safety', 'external_contention', 'owned_capacity'];
  return order.find((concern) => concerns.has(concern)) ?? 'none';
}

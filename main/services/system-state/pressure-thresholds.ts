export const MIB = 1024 ** 2;
export const GIB = 1024 ** 3;

/** Bytes, shares of a whole, counts of consecutive samples and milliseconds, as each name says. */
export const DEFAULT_PRESSURE_THRESHOLDS = Object.freeze({
  availableMemoryLowBytes: 1.5 * GIB,
  availableMemoryCriticalBytes: GIB,
  /** A host with at most this much memory has the smaller floors below. */
  lowMemoryHostBytes: 4 * GIB,
  lowMemoryHostLowBytes: GIB,
  lowMemoryHostCriticalBytes: 512 * MIB,
  availableMemoryLowRatio: 0.1,
  availableMemoryCriticalRatio: 0.05,
  /** Growth of swap or page-outs in one sampling interval. */
  swapGrowthPressuredBytes: 64 * MIB,
  swapGrowthCriticalBytes: 256 * MIB,
  appRssHighBytes: 3 * GIB,
  normalizedLoadHigh: 0.85,
  externalLoadHigh: 0.65,
  modelWaitersElevated: 2,
  pressuredSamplesToEnter: 3,
  criticalSamplesToEnter: 2,
  healthySamplesToRecover: 6,
  sampleIntervalMs: 5_000,
  sampleTimeoutMs: 2_000,
  staleAfterMs: 20_000,
  criticalStaleGraceMs: 30_000,
});

export type PressureThresholdKey = keyof typeof DEFAULT_PRESSURE_THRESHOLDS;
export type PressureThresholds = Readonly<Record<PressureThresholdKey, number>>;

const CRITICAL_WITHIN_LOW: readonly (readonly [PressureThresholdKey, PressureThresholdKey])[] = [
  ['availableMemoryCriticalBytes', 'availableMemoryLowBytes'],
  ['lowMemoryHostCriticalBytes', 'lowMemoryHostLowBytes'],
  ['availableMemoryCriticalRatio', 'availableMemoryLowRatio'],
];

/** The defaults with the overrides laid over them. Throws a type error for a value that is no threshold. */
export function resolvePressureThresholds(
  overrides: Partial<Record<PressureThresholdKey, unknown>> = {},
): PressureThresholds {
  const thresholds: Record<PressureThresholdKey, number> = { ...DEFAULT_PRESSURE_THRESHOLDS };
  for (const key of Object.keys(thresholds) as PressureThresholdKey[]) {
    if (!Object.hasOwn(overrides, key)) continue;
    const value = Number(overrides[key] ?? Number.NaN);
    if (!Number.isFinite(value) || value < 0)
      throw new TypeError(`Invalid system pressure threshold: ${key}`);
    thresholds[key] = value;
  }
  if (CRITICAL_WITHIN_LOW.some(([critical, low]) => thresholds[critical] > thresholds[low]))
    throw new TypeError('Critical memory thresholds must not exceed pressured thresholds');
  return Object.freeze(thresholds);
}

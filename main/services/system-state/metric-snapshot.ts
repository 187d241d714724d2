export type MemoryPressure = 'normal' | 'warning' | 'critical' | 'unknown';
export type ThermalState = 'nominal' | 'fair' | 'serious' | 'critical' | 'unknown';
export type OwnedCpuConfidence = 'high' | 'partial' | 'unavailable';

/** What a provider can measure; published with every sample. */
export type MetricCapabilities = Readonly<Record<string, boolean>>;

/** Figures that are a finite number of 0 or more, or null when not known. */
const FIGURES = [
  'logicalCpuCount',
  'availableParallelism',
  'totalMemoryBytes',
  'availableMemoryBytes',
  'appResidentBytes',
  'modelResidentBytes',
  'normalizedLoad',
  'ownedCpuRatio',
  'swapUsedBytes',
  'commitTotalBytes',
  'commitLimitBytes',
  'commitAvailableBytes',
  'commitUsageRatio',
  'pagefileUsagePercent',
  'swapDeltaBytes',
  'pageOutDelta',
  'pageOutDeltaBytes',
  'sampleElapsedMs',
] as const;
export type MetricFigure = (typeof FIGURES)[number];

/** One sample of the computer's memory, paging, load and heat. Ratios run from 0 to 1; deltas are since the sample before. */
export interface SystemMetricSnapshot extends Readonly<Record<MetricFigure, number | null>> {
  readonly sampledAtMs: number;
  readonly platform: string;
  readonly availableMemoryRatio: number | null;
  /** How far `ownedCpuRatio` covers the application's own work. */
  readonly ownedCpuConfidence: OwnedCpuConfidence;
  readonly nativeMemoryPressure: MemoryPressure;
  readonly thermalState: ThermalState;
  readonly capabilities: MetricCapabilities;
  readonly errors: readonly string[];
}

/** What a provider read, before it can be trusted. */
export type RawMetrics = { readonly [Key in keyof SystemMetricSnapshot]?: unknown };

const MEMORY_PRESSURES: readonly MemoryPressure[] = ['normal', 'warning', 'critical', 'unknown'];
const THERMAL_STATES: readonly ThermalState[] = ['nominal', 'fair', 'serious', 'critical', 'unknown'];
const CONFIDENCES: readonly OwnedCpuConfidence[] = ['high', 'partial', 'unavailable'];

/** A finite number of 0 or more, else null. */
export function finiteOrNull(value: unknown): number | null {
  if (value === null || value === undefined || value === '') return null;
  const number = Number(value);
  return Number.isFinite(number) && number >= 0 ? number : null;
}

export const normalizeMemoryPressure = (value: unknown): MemoryPressure => oneOf(MEMORY_PRESSURES, value);
export const normalizeThermalState = (value: unknown): ThermalState => oneOf(THERMAL_STATES, value);

export function normalizeMetricSnapshot(raw: RawMetrics): SystemMetricSnapshot {
  const figures = Object.fromEntries(FIGURES.map((key) => [key, finiteOrNull(raw[key])])) as Record<
    MetricFigure,
    number | null
  >;
  return Object.freeze({
    ...figures,
    sampledAtMs: finiteOrNull(raw.sampledAtMs) ?? Date.now(),
    platform: typeof raw.platform === 'string' && raw.platform ? raw.platform : process.platform,
    availableMemoryRatio: shareOf(figures.availableMemoryBytes, figures.totalMemoryBytes),
    ownedCpuConfidence: CONFIDENCES.find((known) => known === raw.ownedCpuConfidence) ?? 'unavailable',
    nativeMemoryPressure: normalizeMemoryPressure(raw.nativeMemoryPressure),
    thermalState: normalizeThermalState(raw.thermalState),
    capabilities: Object.freeze({ ...(raw.capabilities as MetricCapabilities | undefined) }),
    errors: Object.freeze(Array.isArray(raw.errors) ? raw.errors.map(String) : []),
  });
}

/** The part of a whole, at most 1; null when either is not known or the whole is 0. */
export function shareOf(part: number | null, whole: number | null): number | null {
  return part === null || !whole ? null : Math.min(1, part / whole);
}

function oneOf<Word extends string>(words: readonly Word[], value: unknown): Word | 'unknown' {
  const text = typeof value === 'string' ? value.toLowerCase() : '';
  return words.find((word) => word === text) ?? 'unknown';
}

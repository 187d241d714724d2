import {
  type MetricCapabilities,
  normalizeMetricSnapshot,
  type RawMetrics,
  type SystemMetricSnapshot,
} from './metric-snapshot.ts';
import type { SystemMetricsProvider } from './metrics-provider.ts';
import { GIB, MIB } from './pressure-thresholds.ts';

const SUPPORTED_STATES = ['normal', 'pressured', 'critical', 'owned_capacity'] as const;
export type ForcedPressureState = (typeof SUPPORTED_STATES)[number];

const HEALTHY: RawMetrics = {
  logicalCpuCount: 8,
  availableParallelism: 8,
  totalMemoryBytes: 16 * GIB,
  availableMemoryBytes: 8 * GIB,
  appResidentBytes: 512 * MIB,
  normalizedLoad: 0.2,
  ownedCpuRatio: 0,
  ownedCpuConfidence: 'high',
  thermalState: 'nominal',
  nativeMemoryPressure: 'normal',
  swapDeltaBytes: 0,
  pageOutDeltaBytes: 0,
};

const FORCED: Readonly<Record<ForcedPressureState, RawMetrics>> = {
  normal: {},
  pressured: {
    availableMemoryBytes: 1.25 * GIB,
    nativeMemoryPressure: 'warning',
    swapDeltaBytes: 96 * MIB,
  },
  critical: {
    availableMemoryBytes: 512 * MIB,
    nativeMemoryPressure: 'critical',
    thermalState: 'critical',
  },
  owned_capacity: { normalizedLoad: 1, ownedCpuRatio: 0.9 },
};

const CAPABILITIES: MetricCapabilities = Object.freeze({
  availableMemory: true,
  appResidentMemory: true,
  modelResidentMemory: false,
  normalizedLoad: true,
  swap: true,
  thermal: true,
  e2eDeterministic: true,
});

/** Reports the made-up figures of one state, so that a driven run shows pressure when it wants to. */
export class E2eSystemMetricsProvider implements SystemMetricsProvider {
  // The real clock: staleness is judged by it even after a driven run has moved its own.
  readonly #now = Date.now;
  #state: ForcedPressureState;

  constructor(state: string) {
    this.#state = supportedState(state);
  }

  getCapabilities(): MetricCapabilities {
    return CAPABILITIES;
  }

  /** Throws a type error for a state it doesn't know and keeps the one before. */
  setState(state: string): void {
    this.#state = supportedState(state);
  }

  async sample(): Promise<SystemMetricSnapshot> {
    return normalizeMetricSnapshot({
      ...HEALTHY,
      ...FORCED[this.#state],
      sampledAtMs: this.#now(),
      capabilities: CAPABILITIES,
    });
  }

  async dispose(): Promise<void> {}
}

/** The state that a driven run asks for at launch, if any. */
export function resolveE2eSystemPressureState(
  env: NodeJS.ProcessEnv = process.env,
): ForcedPressureState | null {
  return env['KORVANO_E2E'] === '1' ? findState(env['KORVANO_E2E_SYSTEM_PRESSURE_STATE']) : null;
}

const findState = (name: unknown): ForcedPressureState | null =>
  SUPPORTED_STATES.find((state) => state === readName(name)) ?? null;

const readName = (name: unknown): string => (typeof name === 'string' ? name.trim().toLowerCase() : '');

function supportedState(name: unknown): ForcedPressureState {
  const state = findState(name);
  if (!state) throw new TypeError(`Unsupported E2E system pressure state: ${readName(name) || 'empty'}`);
  return state;
}

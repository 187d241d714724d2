import { expect, test, vi } from 'vitest';
import { E2eSystemMetricsProvider, resolveE2eSystemPressureState } from './forced-metrics-provider.ts';
import { normalizeMetricSnapshot } from './metric-snapshot.ts';
import type { SystemMetricsProvider } from './metrics-provider.ts';
import type { PressureObservation } from './pressure-policy.ts';
import { SystemPressurePolicy } from './pressure-policy.ts';
import { SystemStateService } from './system-state-service.ts';
import type { TransitionTelemetry } from './transition-telemetry.ts';

const silent = { info() {}, warn: vi.fn() };
const NORMAL = { observedState: 'normal', cause: 'none', reasons: [] } as const;
const PRESSED = { observedState: 'pressured', cause: 'safety', reasons: ['AVAILABLE_MEMORY_LOW'] } as const;
const WARNED = { ...PRESSED, reasons: ['NATIVE_MEMORY_PRESSURE_WARNING', 'AVAILABLE_MEMORY_LOW'] } as const;
const CRITICAL = {
  observedState: 'critical',
  cause: 'safety',
  reasons: ['AVAILABLE_MEMORY_CRITICAL'],
} as const;
const HOT = { ...CRITICAL, reasons: ['THERMAL_CRITICAL'] } as const;

type Seen = Pick<PressureObservation, 'observedState' | 'cause' | 'reasons'>;

function watch(now: () => number = Date.now) {
  const observations: Seen[] = [];
  const records: TransitionTelemetry[] = [];
  const provider: SystemMetricsProvider = {
    sample: async () => normalizeMetricSnapshot({ sampledAtMs: now() }),
    getCapabilities: () => ({}),
    dispose: async () => {},
  };
  const evaluate = (): PressureObservation => {
    const seen = observations.shift() ?? NORMAL;
    return { ...seen, delaysProcessing: seen.observedState !== 'normal', score: 0, evidence: {} };
  };
  const service = new SystemStateService({
    provider,
    policy: { evaluate },
    now,
    logger: silent,
    telemetrySink: (record) => records.push(record),
  });
  const see = async (...seen: Seen[]): Promise<string> => {
    observations.push(...seen);
    for (const _ of seen) await service.sampleNow();
    return service.getPressureState();
  };
  return { service, see, records };
}

test.each<[string, Seen[], string]>([
  ['one good sample', [NORMAL], 'normal'],
  ['two pressed samples', [NORMAL, PRESSED, PRESSED], 'normal'],
  ['three pressed samples', [NORMAL, PRESSED, PRESSED, PRESSED], 'pressured'],
  ['two with a warning of the system', [NORMAL, WARNED, WARNED], 'pressured'],
  ['one critical sample', [NORMAL, CRITICAL], 'normal'],
  ['two critical samples', [NORMAL, CRITICAL, CRITICAL], 'critical'],
  ['critical heat at once', [HOT], 'critical'],
  [
    'a spike between good samples',
    [HOT, ...Array(5).fill(NORMAL), PRESSED, ...Array(5).fill(NORMAL)],
    'critical',
  ],
  ['six good samples in a row', [HOT, ...Array(6).fill(NORMAL)], 'normal'],
])('%s', async (_name, seen, state) => {
  expect(await watch().see(...seen)).toBe(state);
});

test('an episode of pressure is told with its length when it ends', async () => {
  let nowMs = 0;
  const { see, records } = watch(() => {
    nowMs += 1_000;
    return nowMs;
  });
  await see(NORMAL, PRESSED, PRESSED, PRESSED, ...Array(6).fill(NORMAL));
  expect(records.map(({ state, episode_duration_bucket }) => [state, episode_duration_bucket])).toEqual([
    ['normal', 'unknown'],
    ['pressured', 'unknown'],
    ['normal', '5_30s'],
  ]);
});

test('an old sample counts no longer, and a failing listener stops nobody', async () => {
  let nowMs = 0;
  const { service, see } = watch(() => nowMs);
  const heard: string[] = [];
  service.subscribe(() => {
    throw new Error('broken');
  });
  service.subscribe(({ state }) => heard.push(state));
  await see(HOT);
  expect(heard).toEqual(['critical']);
  nowMs = 20_001;
  expect(service.getSnapshot()).toMatchObject({
    state: 'unknown',
    cause: 'unknown',
    delaysProcessing: false,
  });
});

test('a measurement that hangs is given up', async () => {
  const service = new SystemStateService({
    provider: {
      sample: () => new Promise(() => {}),
      getCapabilities: () => ({}),
      dispose: async () => {},
    },
    policy: new SystemPressurePolicy(),
    thresholds: { sampleTimeoutMs: 5 },
    logger: silent,
  });
  expect((await service.sampleNow()).state).toBe('unknown');
  expect(silent.warn).toHaveBeenLastCalledWith('[system-state] sample failed: system_metrics_timeout');
});

test('a driven run forces pressure, and no other run can', async () => {
  const driven = { KORVANO_E2E: '1', KORVANO_E2E_SYSTEM_PRESSURE_STATE: ' Normal ' };
  const options = {
    provider: new E2eSystemMetricsProvider(resolveE2eSystemPressureState(driven) ?? ''),
    policy: new SystemPressurePolicy(),
    thresholds: { pressuredSamplesToEnter: 1, criticalSamplesToEnter: 1 },
    logger: silent,
  };
  const service = new SystemStateService({ ...options, env: driven });
  await service.sampleNow();
  expect(await service.setE2ePressureState('pressured')).toMatchObject({
    state: 'pressured',
    delaysProcessing: true,
  });
  expect((await service.setE2ePressureState('normal')).state).toBe('normal');
  await expect(service.setE2ePressureState('sleepy')).rejects.toThrow(
    'Unsupported E2E system pressure state: sleepy',
  );
  await expect(new SystemStateService({ ...options, env: {} }).setE2ePressureState('normal')).rejects.toThrow(
    'Deterministic system pressure is available only in E2E mode.',
  );
});

import { expect, test } from 'vitest';
import { normalizeMetricSnapshot, type RawMetrics } from './metric-snapshot.ts';
import { type PressureRuntimeContext, SystemPressurePolicy } from './pressure-policy.ts';
import { GIB, MIB, resolvePressureThresholds } from './pressure-thresholds.ts';

const policy = new SystemPressurePolicy();

interface Case {
  metrics: RawMetrics;
  context?: PressureRuntimeContext;
  state: string;
  cause: string;
  reasons: string[];
}

test.each<Case>([
  {
    metrics: { availableMemoryBytes: 1.2 * GIB },
    state: 'pressured',
    cause: 'safety',
    reasons: ['AVAILABLE_MEMORY_LOW'],
  },
  {
    metrics: { availableMemoryBytes: 0.9 * GIB },
    state: 'critical',
    cause: 'safety',
    reasons: ['AVAILABLE_MEMORY_CRITICAL'],
  },
  {
    metrics: { totalMemoryBytes: 4 * GIB, availableMemoryBytes: 1.2 * GIB },
    state: 'normal',
    cause: 'none',
    reasons: [],
  },
  {
    metrics: { availableMemoryBytes: 2 * GIB, nativeMemoryPressure: 'warning' },
    state: 'normal',
    cause: 'none',
    reasons: ['NATIVE_MEMORY_PRESSURE_WARNING'],
  },
  {
    metrics: { availableMemoryBytes: 200 * MIB, nativeMemoryPressure: 'normal' },
    state: 'normal',
    cause: 'none',
    reasons: [],
  },
  {
    metrics: { swapDeltaBytes: 100 * MIB, sampleElapsedMs: 10_000 },
    state: 'normal',
    cause: 'none',
    reasons: [],
  },
  {
    metrics: { swapDeltaBytes: 300 * MIB, nativeMemoryPressure: 'warning' },
    state: 'critical',
    cause: 'safety',
    reasons: ['NATIVE_MEMORY_PRESSURE_WARNING', 'SWAP_GROWING'],
  },
  {
    metrics: { normalizedLoad: 0.95, ownedCpuRatio: 0.2, ownedCpuConfidence: 'high' },
    state: 'pressured',
    cause: 'external_contention',
    reasons: ['EXTERNAL_LOAD_SUSTAINED'],
  },
  {
    metrics: { normalizedLoad: 0.95, ownedCpuRatio: 0.7, ownedCpuConfidence: 'high' },
    state: 'normal',
    cause: 'owned_capacity',
    reasons: ['OWNED_WORKLOAD_SATURATED'],
  },
  {
    metrics: { normalizedLoad: 0.9, ownedCpuRatio: 0.1, ownedCpuConfidence: 'partial' },
    context: { activeDocumentCount: 1 },
    state: 'normal',
    cause: 'owned_capacity',
    reasons: ['OWNED_WORKLOAD_SATURATED'],
  },
  {
    metrics: { normalizedLoad: 0.9, availableMemoryBytes: 1.2 * GIB },
    state: 'pressured',
    cause: 'mixed',
    reasons: ['AVAILABLE_MEMORY_LOW', 'EXTERNAL_LOAD_SUSTAINED'],
  },
  {
    metrics: { totalMemoryBytes: null, availableMemoryBytes: null },
    state: 'unknown',
    cause: 'unknown',
    reasons: ['METRICS_UNAVAILABLE'],
  },
])('$metrics with $context is $state by $cause', ({ metrics, context, state, cause, reasons }) => {
  const healthy = { totalMemoryBytes: 16 * GIB, availableMemoryBytes: 8 * GIB };
  const observation = policy.evaluate(normalizeMetricSnapshot({ ...healthy, ...metrics }), context);
  expect(observation).toMatchObject({ observedState: state, cause, reasons });
  expect(observation.delaysProcessing).toBe(state === 'pressured' || state === 'critical');
});

test('thresholds that contradict each other or are no numbers are refused', () => {
  expect(resolvePressureThresholds({ pressuredSamplesToEnter: '3' }).pressuredSamplesToEnter).toBe(3);
  expect(() => resolvePressureThresholds({ sampleIntervalMs: -1 })).toThrow(
    'Invalid system pressure threshold: sampleIntervalMs',
  );
  expect(() => resolvePressureThresholds({ availableMemoryCriticalBytes: 2 * GIB })).toThrow(
    'Critical memory thresholds must not exceed pressured thresholds',
  );
});

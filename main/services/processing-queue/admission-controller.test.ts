import { expect, test } from 'vitest';
import type { SystemPressureSnapshot } from '../system-state/system-state-service.ts';
import { ProcessingAdmissionController } from './admission-controller.ts';

const PREFERENCES = ['automatic', 'immediate', 'when_resources_ready', 'manual_override'] as const;

// For each preference: how many documents may run at once, and whether a running one pauses.
test.each([
  ['normal', 'none', '2 go | 2 go | 2 go | 2 go'],
  ['normal', 'owned_capacity', '1 go | 2 go | 1 go | 2 go'],
  ['pressured', 'external_contention', '1 pause | 2 go | 0 pause | 2 go'],
  ['critical', 'safety', '0 pause | 0 pause | 0 pause | 2 go'],
  ['critical', 'external_contention', '0 pause | 2 go | 0 pause | 2 go'],
  ['unknown', 'unknown', '2 go | 2 go | 2 go | 2 go'],
])('%s pressure by %s', (state, cause, expected) => {
  const delaysProcessing = state !== 'normal' && state !== 'unknown';
  const controller = new ProcessingAdmissionController({
    getSnapshot: () => ({ state, cause, delaysProcessing, reasons: [] }) as unknown as SystemPressureSnapshot,
    subscribe: () => () => {},
  });
  const decisions = PREFERENCES.map((processingPreference) => {
    const { effectiveLimit } = controller.getDecision({ configuredLimit: 2, processingPreference });
    return `${effectiveLimit} ${controller.getCheckpointDecision(processingPreference).pause ? 'pause' : 'go'}`;
  });
  expect(decisions.join(' | ')).toBe(expected);
});

import { beforeEach, expect, test } from 'vitest';
import { installBridge } from '../testing/install-bridge.ts';
import { readBuildSwitch, resolveFeatureFlags } from './feature-flags.ts';

beforeEach(() => {
  installBridge();
});

test('a build switch is read in any spelling, and falls back on everything else', () => {
  const values = [' YES ', 'off', '', 'maybe', undefined, 'toString'];
  expect(values.map((value) => readBuildSwitch(value, true))).toEqual([true, false, true, true, true, true]);
});

test('an override counts only where developers may override', () => {
  localStorage.setItem('korvano.featureFlagOverrides', '{"mobileCompanion":false,"advancedSearch":"no"}');
  expect(resolveFeatureFlags({}).mobileCompanion).toBe(true);
  const developer = { VITE_KORVANO_DEVELOPER_OVERRIDES: '1', VITE_KORVANO_ADVANCED_SEARCH: 'off' };
  expect(resolveFeatureFlags(developer)).toMatchObject({ mobileCompanion: false, advancedSearch: false });
  installBridge({ e2e: {} });
  expect(resolveFeatureFlags({}).mobileCompanion).toBe(false);
});

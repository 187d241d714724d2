/*
 * Maps the calls that read, set and clear feature-flag overrides, or relaunch the application,
 * onto `feature-flags:` request channels; only `setOverrides` names an argument.
 */
import type { FeatureFlagsApi } from '@korvano/shared/bridge/feature-flags.ts';
import { defineNamespace, request } from './define-namespace.ts';

export const featureFlags = defineNamespace<FeatureFlagsApi>()({
  getOverrides: request('feature-flags:get-overrides'),
  setOverrides: request('feature-flags:set-overrides', ['partial', {}]),
  clearOverrides: request('feature-flags:clear-overrides'),
  relaunchApp: request('feature-flags:relaunch-app'),
});

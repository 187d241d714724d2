import { isDeveloperBuild } from '../config/dev-build.ts';
import {
  clearFeatureFlagOverrides,
  loadFeatureFlagOverrides,
  setFeatureFlagOverrides,
} from '../config/feature-flag-overrides.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

const FLAG_KEY_PATTERN = /^[A-Za-z][A-Za-z0-9]{0,63}$/;

/** The panel in which developers switch features on this computer. */
export const registerFeatureFlagsIpc = defineRegistrar(
  ['application'],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: [
        'feature-flags:get-overrides',
        'feature-flags:set-overrides',
        'feature-flags:clear-overrides',
        'feature-flags:relaunch-app',
      ],
      area: 'feature-flags',
      operation: 'developer-config',
      sensitivity: 'developer-feature-overrides',
      vaultState: 'developer-only',
      stepUp: 'developer-build-only',
      inputValidation: 'flag-key-and-boolean-sanitization',
      fileSystem: 'write-userdata-feature-overrides',
      externalSurface: 'app-relaunch',
      runtimeGate: 'developer-build-only',
      notes: 'Not registered in released builds.',
    },
  ],
  ({ application }) =>
    isDeveloperBuild(application) && {
      'feature-flags:get-overrides': () => loadFeatureFlagOverrides(),
      'feature-flags:set-overrides': (_event, partial) => setFeatureFlagOverrides(sanitizeOverrides(partial)),
      'feature-flags:clear-overrides': () => clearFeatureFlagOverrides(),
      'feature-flags:relaunch-app': () => {
        application.relaunch();
        application.exit(0);
      },
    },
);

/** Keeps what the file may hold: flag names with a boolean, or with a null that removes them. */
export function sanitizeOverrides(partial: unknown): Record<string, boolean | null> {
  if (typeof partial !== 'object' || partial === null || Array.isArray(partial)) return {};
  const entries = Object.entries(partial)
    .map(([key, value]): [string, unknown] => [key, value ?? null])
    .filter((entry): entry is [string, boolean | null] => {
      const [key, value] = entry;
      return FLAG_KEY_PATTERN.test(key) && (value === null || typeof value === 'boolean');
    });
  return Object.fromEntries(entries);
}

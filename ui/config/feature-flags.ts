import { getBridge } from '../api/bridge.ts';
import { readStored } from '../api/device-storage.ts';

const OVERRIDES_KEY = 'korvano.featureFlagOverrides';
const WORDS: Readonly<Record<string, boolean>> = {
  '1': true,
  true: true,
  yes: true,
  on: true,
  '0': false,
  false: false,
  no: false,
  off: false,
};

/** Each switch of the screens: the variable that sets it when the page is built, and what holds without one. */
const FLAGS = {
  advancedSearch: { variable: 'VITE_KORVANO_ADVANCED_SEARCH', byDefault: true },
  credentialsVault: { variable: 'VITE_KORVANO_CREDENTIALS_VAULT', byDefault: true },
  layoutAwareExtraction: { variable: 'VITE_KORVANO_LAYOUT_AWARE_EXTRACTION', byDefault: true },
  localAiSetupSkip: { variable: 'VITE_KORVANO_LOCAL_AI_SETUP_SKIP', byDefault: true },
  mobileCompanion: { variable: 'VITE_KORVANO_MOBILE_COMPANION', byDefault: true },
  searchCitedAnswers: { variable: 'VITE_KORVANO_SEARCH_CITED_ANSWERS', byDefault: false },
  searchReaderAiProfileSwitch: { variable: 'VITE_KORVANO_SEARCH_READER_AI_PROFILE_SWITCH', byDefault: false },
} as const;

export type FeatureFlag = keyof typeof FLAGS;
export type FeatureFlags = Readonly<Record<FeatureFlag, boolean>>;
type BuildVariables = Readonly<Record<string, unknown>>;

/** A switch that was fixed when the page was built; anything but a clear yes or no gives the default. */
export function readBuildSwitch(value: unknown, byDefault: boolean): boolean {
  const word = typeof value === 'string' ? value.trim().toLowerCase() : '';
  return Object.hasOwn(WORDS, word) ? WORDS[word] === true : byDefault;
}

/** Tests drive the application in this run. */
export function isAutomationMode(): boolean {
  return 'e2e' in getBridge();
}

/** Whether a developer may override switches and open the developer settings; a released build never allows it. */
export function devOverridesAllowed(build: BuildVariables = import.meta.env): boolean {
  return (
    readBuildSwitch(build['VITE_KORVANO_DEVELOPER_UNLOCK'], false) ||
    readBuildSwitch(build['VITE_KORVANO_DEVELOPER_OVERRIDES'], false) ||
    isAutomationMode()
  );
}

export function resolveFeatureFlags(build: BuildVariables = import.meta.env): FeatureFlags {
  const overrides = (devOverridesAllowed(build) && readStored(OVERRIDES_KEY)) || {};
  const flags = Object.entries(FLAGS).map(([name, { variable, byDefault }]) => {
    const override = (overrides as Record<string, unknown>)[name];
    return [name, typeof override === 'boolean' ? override : readBuildSwitch(build[variable], byDefault)];
  });
  return Object.freeze(Object.fromEntries(flags));
}

/** By the bridge of the run that they hold for. */
const resolved = new WeakMap<object, FeatureFlags>();

/** Read once: a changed override holds from the next start of the application. */
export function isFeatureEnabled(flag: FeatureFlag): boolean {
  const bridge = getBridge();
  const flags = resolved.get(bridge) ?? resolveFeatureFlags();
  resolved.set(bridge, flags);
  return flags[flag];
}

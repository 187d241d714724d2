import { getBridge } from '../api/bridge.ts';
import { readStored } from '../api/device-storage.ts';

export const OVERRIDES_KEY = 'korvano.featureFlagOverrides';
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

/** Each switch of the screens: what sets it when the page is built, what holds without that, and what it is for. */
export const FEATURE_FLAGS = {
  advancedSearch: {
    variable: 'VITE_KORVANO_ADVANCED_SEARCH',
    byDefault: true,
    label: 'Advanced search',
    description: 'Conditions and saved views on the search page.',
  },
  credentialsVault: {
    variable: 'VITE_KORVANO_CREDENTIALS_VAULT',
    byDefault: true,
    label: 'Passwords and cards',
    description: 'The vault for logins, cards, notes and keys.',
  },
  layoutAwareExtraction: {
    variable: 'VITE_KORVANO_LAYOUT_AWARE_EXTRACTION',
    byDefault: false,
    label: 'Reading by layout',
    description: 'Reads details by where they stand on the page.',
  },
  localAiSetupSkip: {
    variable: 'VITE_KORVANO_LOCAL_AI_SETUP_SKIP',
    byDefault: true,
    label: 'Skip the model set-up',
    description: 'Lets a new person go on without the model files.',
  },
  mobileCompanion: {
    variable: 'KORVANO_ENABLE_MOBILE_COMPANION',
    byDefault: true,
    label: 'Mobile devices',
    description: 'Pairing phones with this computer.',
  },
  searchCitedAnswers: {
    variable: 'KORVANO_ENABLE_SEARCH_CITED_ANSWERS',
    byDefault: false,
    label: 'Answers in the search',
    description: 'Answers questions on the search page, with the places that say so.',
  },
  searchReaderAiProfileSwitch: {
    variable: 'VITE_KORVANO_SEARCH_READER_AI_PROFILE_SWITCH',
    byDefault: false,
    label: 'Choice of the search model',
    description: 'Lets a person choose between the models that search by meaning.',
  },
} as const;

export type FeatureFlag = keyof typeof FEATURE_FLAGS;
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
  return readBuildSwitch(build['VITE_KORVANO_DEVELOPER_OVERRIDES'], false) || isAutomationMode();
}

/** The developer's own choices on this computer; none in a build that allows none. */
export function readOverrides(build: BuildVariables = import.meta.env): Readonly<Record<string, boolean>> {
  const stored = devOverridesAllowed(build) ? readStored(OVERRIDES_KEY) : undefined;
  const entries = Object.entries((stored ?? {}) as Record<string, unknown>);
  return Object.fromEntries(
    entries.filter((entry): entry is [string, boolean] => typeof entry[1] === 'boolean'),
  );
}

export function resolveFeatureFlags(build: BuildVariables = import.meta.env): FeatureFlags {
  const overrides = readOverrides(build);
  const flags = Object.entries(FEATURE_FLAGS).map(([name, { variable, byDefault }]) => {
    const override = overrides[name];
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

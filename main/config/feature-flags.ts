import { isDeveloperBuild } from './dev-build.ts';
import { getFeatureFlagOverride } from './feature-flag-overrides.ts';

/** Where one feature switch is read, highest first: the caller, the developer's stored override, the environment. */
interface FeatureSwitch {
  /** Its name among overrides. */
  readonly name: string;
  readonly variable: string;
  readonly byDefault: boolean;
  /** A developer may store an override in the settings. */
  readonly isStored?: boolean;
  /** What an override outside the vocabulary reads as, when that is not the default. */
  readonly unreadableOverride?: boolean;
  /** Released builds ignore the environment. */
  readonly developersOnly?: boolean;
}

const NATIVE_OCR: FeatureSwitch = {
  name: 'nativeOcr',
  variable: 'KORVANO_NATIVE_OCR_ENABLED',
  byDefault: true,
};
const COMBINED_OCR_RESULTS: FeatureSwitch = {
  name: 'combinedOcrResults',
  variable: 'KORVANO_COMBINED_OCR_RESULTS_ENABLED',
  byDefault: false,
};
const PDF_LAYOUT_OCR: FeatureSwitch = {
  name: 'pdfLayoutOcr',
  variable: 'KORVANO_PDF_LAYOUT_OCR_ENABLED',
  byDefault: true,
};
const LAYOUT_AWARE_EXTRACTION: FeatureSwitch = {
  name: 'layoutAwareExtraction',
  variable: 'KORVANO_LAYOUT_AWARE_EXTRACTION_ENABLED',
  byDefault: false,
};
const PDF_PAGE_ROUTING: FeatureSwitch = {
  name: 'pdfPageRouting',
  variable: 'KORVANO_PDF_PAGE_ROUTING',
  byDefault: true,
};
const MOBILE_COMPANION: FeatureSwitch = {
  name: 'mobileCompanion',
  variable: 'KORVANO_ENABLE_MOBILE_COMPANION',
  byDefault: true,
  isStored: true,
  unreadableOverride: false,
};
const BROWSER_BRIDGE: FeatureSwitch = {
  name: 'browserAutofill',
  variable: 'KORVANO_ENABLE_BROWSER_BRIDGE',
  byDefault: false,
  isStored: true,
  developersOnly: true,
};
const SEARCH_CITED_ANSWERS: FeatureSwitch = {
  name: 'searchCitedAnswers',
  variable: 'KORVANO_ENABLE_SEARCH_CITED_ANSWERS',
  byDefault: false,
  isStored: true,
  developersOnly: true,
};
const SYSTEM_STATE_MONITORING: FeatureSwitch = {
  name: 'systemStateMonitoring',
  variable: 'KORVANO_SYSTEM_STATE_MONITORING',
  byDefault: true,
};

const ON = new Set(['1', 'true', 'yes', 'on', 'enabled']);
const OFF = new Set(['0', 'false', 'no', 'off', 'disabled']);

export interface SwitchSources {
  env?: NodeJS.ProcessEnv;
  overrides?: Readonly<Record<string, unknown>>;
  developerBuild?: boolean;
}

export interface OcrFeatureFlags {
  readonly nativeOcr: boolean;
  readonly combinedOcrResults: boolean;
  readonly pdfLayoutOcr: boolean;
  readonly layoutAwareExtraction: boolean;
  readonly pdfPageRouting: boolean;
}

export function normalizeBooleanFlag(value: unknown, fallback = false): boolean {
  const text = String(value).trim().toLowerCase();
  if (ON.has(text)) return true;
  return OFF.has(text) ? false : fallback;
}

export function resolveOcrFeatureFlags(sources: SwitchSources = {}): OcrFeatureFlags {
  return Object.freeze({
    nativeOcr: resolve(NATIVE_OCR, sources),
    combinedOcrResults: resolve(COMBINED_OCR_RESULTS, sources),
    pdfLayoutOcr: resolve(PDF_LAYOUT_OCR, sources),
    layoutAwareExtraction: resolve(LAYOUT_AWARE_EXTRACTION, sources),
    pdfPageRouting: resolve(PDF_PAGE_ROUTING, sources),
  });
}

/** The phone companion: its channels, and its server once the vault is open. */
export const isMobileCompanionEnabled = (sources?: SwitchSources): boolean =>
  resolve(MOBILE_COMPANION, sources);

/** Browser autofill: its socket, its registration with the browsers, its channels and its login item. */
export const isBrowserBridgeEnabled = (sources?: SwitchSources): boolean => resolve(BROWSER_BRIDGE, sources);

/** Cited answers to searches from the phone. */
export const isSearchCitedAnswersEnabled = (sources?: SwitchSources): boolean =>
  resolve(SEARCH_CITED_ANSWERS, sources);

export const isSystemStateMonitoringEnabled = (sources?: SwitchSources): boolean =>
  resolve(SYSTEM_STATE_MONITORING, sources);

function resolve(feature: FeatureSwitch, sources: SwitchSources = {}): boolean {
  const { env = process.env, overrides = {} } = sources;
  if (Object.hasOwn(overrides, feature.name))
    return normalizeBooleanFlag(overrides[feature.name], feature.unreadableOverride ?? feature.byDefault);

  const stored = feature.isStored ? getFeatureFlagOverride(feature.name) : undefined;
  if (typeof stored === 'boolean') return stored;
  if (feature.developersOnly && !(sources.developerBuild ?? isDeveloperBuild())) return feature.byDefault;

  return normalizeBooleanFlag(env[feature.variable], feature.byDefault);
}

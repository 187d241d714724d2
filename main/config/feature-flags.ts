import { isDeveloperBuild } from './dev-build.ts';
import { getFeatureFlagOverride } from './feature-flag-overrides.ts';

/** Where one feature switch is read, highest first: the caller, the developer's stored override, the environment. */
interface FeatureSwitch {
  /** Its names among a caller's overrides. The first is also the one under which a developer's is stored. */
  readonly names: readonly string[];
  /** Of those that are set the first one counts. */
  readonly variables: readonly string[];
  readonly byDefault: boolean;
  /** A developer may store an override in the settings. */
  readonly isStored?: boolean;
  /** What an override outside the vocabulary reads as, when that is not the default. */
  readonly unreadableOverride?: boolean;
  /** Released builds ignore the environment. */
  readonly developersOnly?: boolean;
}

const NATIVE_OCR: FeatureSwitch = {
  names: ['nativeOcr', 'nativeOCR'],
  variables: ['KORVANO_NATIVE_OCR_ENABLED', 'KORVANO_NATIVE_OCR'],
  byDefault: true,
};
const COMBINED_OCR_RESULTS: FeatureSwitch = {
  names: ['combinedOcrResults', 'combineOcrResults', 'combinedOCRResults'],
  variables: ['KORVANO_COMBINED_OCR_RESULTS_ENABLED', 'KORVANO_COMBINE_OCR_RESULTS'],
  byDefault: false,
};
const PDF_LAYOUT_OCR: FeatureSwitch = {
  names: ['pdfLayoutOcr', 'pdfLayoutOCR', 'pdfLayoutOcrEnabled'],
  variables: ['KORVANO_PDF_LAYOUT_OCR_ENABLED', 'KORVANO_QWEN_PDF_LAYOUT_OCR_ENABLED'],
  byDefault: true,
};
const LAYOUT_AWARE_EXTRACTION: FeatureSwitch = {
  names: ['layoutAwareExtraction', 'layoutAwareOCR', 'layoutCoordinates'],
  variables: [
    'KORVANO_LAYOUT_AWARE_EXTRACTION_ENABLED',
    'KORVANO_APPLE_VISION_LAYOUT_ENABLED',
    'KORVANO_LAYOUT_COORDINATES_ENABLED',
  ],
  byDefault: false,
};
const PDF_PAGE_ROUTING: FeatureSwitch = {
  names: ['pdfPageRouting', 'pdfPageRoutingEnabled'],
  variables: ['KORVANO_PDF_PAGE_ROUTING', 'KORVANO_PDF_PAGE_ROUTING_ENABLED'],
  byDefault: true,
};
const MOBILE_COMPANION: FeatureSwitch = {
  names: ['mobileCompanion', 'mobileCompanionEnabled'],
  variables: ['KORVANO_ENABLE_MOBILE_COMPANION', 'KORVANO_MOBILE_COMPANION_ENABLED'],
  byDefault: true,
  isStored: true,
  unreadableOverride: false,
};
const BROWSER_BRIDGE: FeatureSwitch = {
  names: ['browserAutofill', 'browserBridge', 'browserBridgeEnabled'],
  variables: ['KORVANO_ENABLE_BROWSER_BRIDGE', 'KORVANO_BROWSER_BRIDGE_ENABLED'],
  byDefault: false,
  isStored: true,
  developersOnly: true,
};
const SEARCH_CITED_ANSWERS: FeatureSwitch = {
  names: ['searchCitedAnswers'],
  variables: ['KORVANO_ENABLE_SEARCH_CITED_ANSWERS'],
  byDefault: false,
  isStored: true,
  developersOnly: true,
};
const SYSTEM_STATE_MONITORING: FeatureSwitch = {
  names: ['systemStateMonitoring'],
  variables: ['KORVANO_SYSTEM_STATE_MONITORING'],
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
  const given = feature.names.find((name) => Object.hasOwn(overrides, name));
  if (given) return normalizeBooleanFlag(overrides[given], feature.unreadableOverride ?? feature.byDefault);

  const stored = feature.isStored ? getFeatureFlagOverride(feature.names[0] ?? '') : undefined;
  if (typeof stored === 'boolean') return stored;
  if (feature.developersOnly && !(sources.developerBuild ?? isDeveloperBuild())) return feature.byDefault;

  const variable = feature.variables.find((name) => env[name] !== undefined) ?? '';
  return normalizeBooleanFlag(env[variable], feature.byDefault);
}

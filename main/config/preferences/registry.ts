import { booleanValue, clampedInteger, type Normalizer } from './normalizers.ts';

/** The scopes of a preference, with the number of segments that its key takes after the scope. */
const SEGMENTS = { app: 1, page: 2, section: 3 };
export type PreferenceScope = keyof typeof SEGMENTS;
export const PREFERENCE_SCOPES = Object.keys(SEGMENTS) as readonly PreferenceScope[];

const SEGMENT = /^[A-Za-z][A-Za-z0-9.-]*$/;

export interface PreferenceDefinition<Value = unknown> {
  readonly key: string;
  readonly scope: PreferenceScope;
  /** The value while nothing usable is stored. */
  readonly defaultValue: Value;
  readonly normalize: Normalizer<Value>;
  readonly description: string;
}

export type StoredPreferences = Readonly<Record<string, unknown>>;

export const ZOOM_LEVEL_MIN = -7;
export const ZOOM_LEVEL_MAX = 8;

export const PROCESSING_PAUSED_PREFERENCE = preferenceKey('app', 'processingPaused');
export const AUTOFILL_PREFERENCE = preferenceKey('app', 'autofill');
export const ZOOM_LEVEL_KEY = preferenceKey('app', 'zoomLevel');

export const PREFERENCE_DEFINITIONS: readonly PreferenceDefinition[] = [
  define({
    key: PROCESSING_PAUSED_PREFERENCE,
    scope: 'app',
    defaultValue: false,
    normalize: booleanValue,
    description: 'The person paused document processing on this computer.',
  }),
  define({
    key: AUTOFILL_PREFERENCE,
    scope: 'app',
    defaultValue: false,
    normalize: booleanValue,
    description: "The vault's own switch for autofill, for the time before the first unlock.",
  }),
  define({
    key: ZOOM_LEVEL_KEY,
    scope: 'app',
    defaultValue: 0,
    normalize: clampedInteger(ZOOM_LEVEL_MIN, ZOOM_LEVEL_MAX),
    description: "The main window's zoom level; each level multiplies the size by 1.2.",
  }),
];

/** Throws for a scope, a number of segments or a segment that no key may have. */
export function preferenceKey(scope: PreferenceScope, ...segments: string[]): string {
  const expected = Object.hasOwn(SEGMENTS, scope) ? SEGMENTS[scope] : undefined;
  if (expected === undefined) throw new Error(`Unknown preference scope: ${scope}`);
  if (segments.length !== expected)
    throw new Error(`Scope '${scope}' takes ${expected} segment(s), received ${segments.length}`);
  if (!segments.every((segment) => SEGMENT.test(segment)))
    throw new Error(`Invalid preference key segment in: ${segments.join(':')}`);
  return [scope, ...segments].join(':');
}

export function getPreferenceDefinition(key: string): PreferenceDefinition | undefined {
  return PREFERENCE_DEFINITIONS.find((definition) => definition.key === key);
}

export const isKnownPreference = (key: string): boolean => getPreferenceDefinition(key) !== undefined;

/** The value in force, given what is stored; nothing for an undeclared key. */
export function resolvePreference(stored: StoredPreferences | null | undefined, key: string): unknown {
  const definition = getPreferenceDefinition(key);
  if (!definition) return undefined;
  const raw = stored?.[key];
  return raw === undefined || raw === null
    ? definition.defaultValue
    : definition.normalize(raw, definition.defaultValue);
}

export function resolveAllPreferences(stored: StoredPreferences | null | undefined): Record<string, unknown> {
  return Object.fromEntries(PREFERENCE_DEFINITIONS.map(({ key }) => [key, resolvePreference(stored, key)]));
}

function define<Value>(definition: PreferenceDefinition<Value>): PreferenceDefinition {
  return definition as PreferenceDefinition;
}

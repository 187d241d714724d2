/*
 * Brings the raw values of an item's fields into the form in which they are kept. Single values
 * fall back to a default or stay as typed when they are not known. The two list functions work in
 * two ways: without `stored` they only tidy, and with it they also enforce the limits, sparing
 * what was stored before and throwing `InvalidFieldError` for the rest.
 */
import type { CustomField } from '@korvano/shared/bridge/credentials.ts';
import { cleanText, storedText, typedText } from '@korvano/shared/credentials/stored-values.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { canonicalTotpValue } from '@korvano/shared/vault-field-rules/authenticator-key.ts';
import { COUNTRIES } from '@korvano/shared/vault-item-schema/countries.ts';
import {
  CUSTOM_FIELD_NAME_MAX,
  CUSTOM_FIELD_VALUE_MAX,
  CUSTOM_FIELDS_MAX,
  WEB_ADDRESS_MAX,
  WEB_ADDRESSES_MAX,
} from '@korvano/shared/vault-item-schema/field-limits.ts';
import { type ItemTypeId, isAllowedType } from '@korvano/shared/vault-item-schema.ts';
import { fitText, InvalidFieldError } from './invalid-field-error.ts';

export const ALLOWED_KEY_TYPES: ReadonlySet<string> = new Set(['ed25519', 'rsa', 'ecdsa']);
const CUSTOM_FIELD_TYPES: ReadonlySet<string> = new Set(['text', 'hidden', 'boolean']);

/** A type as it is written, which a newer build may know and this one not. */
export const typeIdOf = (value: unknown): string =>
  cleanText(value, 50)
    .toLowerCase()
    .replace(/[\s-]+/g, '_');

/**
 * An unknown type turns into a login here, so code that must keep such a type has to read it with
 * `typeIdOf`.
 */
export function normalizeType(value: unknown): ItemTypeId {
  const type = typeIdOf(value);
  return isAllowedType(type) ? type : 'login';
}

export function normalizeKeyType(value: unknown): string {
  const type = cleanText(value, 20).toLowerCase();
  return ALLOWED_KEY_TYPES.has(type) ? type : 'ed25519';
}

export const normalizeTotpSecret = (value: unknown): string => canonicalTotpValue(storedText(value));

/**
 * NFD parts a letter from its accent, so the last step drops the accent alone: "CÔTE D’IVOIRE"
 * gives "cotedivoire". The "&" has to become "and" before that step, which would delete it.
 */
const countryKey = (text: string): string =>
  text
    .normalize('NFD')
    .replaceAll('&', 'and')
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '');

/**
 * Codes come after names, so if a name and a code shared a key, the code would win.
 */
const COUNTRY_CODES: ReadonlyMap<string, string> = new Map([
  ...COUNTRIES.map(([code, name]) => [countryKey(name), code] as const),
  ...COUNTRIES.map(([code]) => [countryKey(code), code] as const),
]);

/** The code of a country that is known by its name or code; any other text as it was typed. */
export function normalizeCountryCode(value: unknown): string {
  const text = storedText(value);
  return COUNTRY_CODES.get(countryKey(text)) ?? text;
}

/** On a write, with the stored list, what is new must fit; on a read nothing is refused. */
export function normalizeUris(input: unknown, website = '', stored?: unknown): string[] {
  const uris = addressesIn(input);
  // Only `undefined` means a read. A write for an item without addresses must pass something else,
  // such as an empty list, or no limit applies.
  if (stored === undefined) return withWebsite(uris, website);
  const kept = addressesIn(stored);
  for (const uri of uris) if (!kept.includes(uri)) fitText('uris', uri, WEB_ADDRESS_MAX);
  const all = withWebsite(uris, website);
  // With 25 stored addresses 25 may stay, though the limit is 20; a 26th is refused.
  if (all.length > Math.max(WEB_ADDRESSES_MAX, kept.length))
    throw new InvalidFieldError('uris', `An item holds up to ${WEB_ADDRESSES_MAX} website addresses.`);
  return all;
}

/**
 * Only a single text is split at commas and line breaks; the members of a list are taken whole.
 */
function addressesIn(value: unknown): string[] {
  const parts = Array.isArray(value) ? value : typeof value === 'string' ? value.split(/[\n,]/) : [];
  return parts.map(storedText).filter((uri) => uri !== '');
}

/**
 * The website goes first unless the list has it already, in which case it keeps its place there.
 * The set drops later repeats.
 */
const withWebsite = (uris: readonly string[], website: unknown): string[] => {
  const first = storedText(website);
  return [...new Set(first && !uris.includes(first) ? [first, ...uris] : uris)];
};

/** On a write, with the stored rows, what is new must fit; on a read nothing is refused. Rows without a name go. */
export function normalizeCustomFields(
  input: unknown,
  newId: () => string,
  stored?: readonly CustomField[],
): CustomField[] {
  const rows = (Array.isArray(input) ? input : []).map((each) => customFieldOf(membersOf(each), newId));
  if (stored === undefined) return rows.filter((row) => row.name !== '');
  // Stored rows are known by their texts and not by id or place, so a long one may be moved
  // without being refused.
  const kept = new Set(stored.flatMap((row) => [storedText(row.name), typedText(row.value)]));
  const fit = (text: string, max: number) => kept.has(text) || fitText('customFields', text, max);
  // Nameless rows are still among these, so a value that is too long is refused even in a row that
  // would be dropped.
  for (const { name, value } of rows) {
    fit(name, CUSTOM_FIELD_NAME_MAX);
    if (typeof value === 'string') fit(value, CUSTOM_FIELD_VALUE_MAX);
  }
  const named = rows.filter((row) => row.name !== '');
  if (named.length > Math.max(CUSTOM_FIELDS_MAX, stored.length))
    throw new InvalidFieldError('customFields', `An item holds up to ${CUSTOM_FIELDS_MAX} custom fields.`);
  return named;
}

/**
 * A row without a usable id gets a new one, and an unknown type becomes text. The value goes
 * through `typedText`, which leaves the line break of "key\n" in place, while the name is trimmed.
 */
function customFieldOf(row: Readonly<Record<string, unknown>>, newId: () => string): CustomField {
  const { id, name, type, value } = row;
  const known = cleanText(type, 30);
  return {
    id: cleanText(id, 80) || newId(),
    name: storedText(name),
    type: CUSTOM_FIELD_TYPES.has(known) ? (known as CustomField['type']) : 'text',
    value: type === 'boolean' ? Boolean(value) : typedText(value),
  };
}

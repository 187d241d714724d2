import { findDocumentsByTerm } from '../../document-schema/document-catalogue.ts';
import { relativeIn } from '../../names/relatives.ts';
import { textOf } from '../../text/text-forms.ts';
import { canonicalizeIdentifier } from './identifier-canonicalizer.ts';
import {
  enrichIdentifierFamily,
  type IdentifierFamilyContext,
  KNOWN_IDENTIFIER_FAMILIES,
} from './identifier-family-resolver.ts';
import { selfValidatingFormat } from './self-validating-formats.ts';

/** Whose identifier it is on its document. */
export const IDENTIFIER_ROLES = Object.freeze({
  CURRENT: 'current',
  PREVIOUS: 'previous',
  RELATED_PARTY: 'related_party',
  UNKNOWN: 'unknown',
});

export type IdentifierRole = (typeof IDENTIFIER_ROLES)[keyof typeof IDENTIFIER_ROLES];

/** One identifier, however it was captioned: two readings of one number agree in storage key and compact value. */
export interface CanonicalIdentifierResolution {
  readonly canonicalKey: string;
  /** The key under which the identifier is stored. It keeps old numbers and other people's apart. */
  readonly storageKey: string;
  readonly canonicalValue: string;
  /** A to Z and 0 to 9 only. */
  readonly compactValue: string;
  readonly rawKey: string | null;
  readonly rawLabel: string | null;
  readonly rawValue: string;
  readonly family: readonly string[];
  readonly confidence: number;
  readonly role: IdentifierRole;
  readonly reason: CanonicalIdentifierReason;
}

export type CanonicalIdentifierReason =
  | 'recognized_key'
  | 'recognized_label'
  | 'value_shape_and_context'
  | 'schema_primary_identifier'
  | 'generic_identifier';

/** An identifier as a stored fact, an extracted item or a bare value holds it. */
export interface IdentifierInput {
  readonly key?: string | null;
  readonly factKey?: string | null;
  readonly label?: string | null;
  readonly rawLabel?: string | null;
  readonly value?: string | null;
  readonly rawValue?: string | null;
  readonly normalizedValue?: string | null;
  /** An `IdentifierRole`, where it was told before. */
  readonly role?: string | null;
}

/** The key of an identifier that is not yet known to be of any kind. */
const GENERIC_KEY = 'primary_identifier';

/** The keys that name one kind of identifier, its canonical key first. */
const KEY_ALIASES: readonly (readonly [canonicalKey: string, ...aliases: string[]])[] = [
  ['aadhaar_number', 'aadhaar', 'aadhar', 'aadhar_number', 'uid', 'uidai_number'],
  ['pan_number', 'pan', 'pan_no', 'permanent_account_number'],
  ['passport_number', 'passport', 'passport_no'],
  ['policy_number', 'policy', 'policy_no'],
  ['account_number', 'account_no', 'acct_number', 'bank_account_number'],
  ['invoice_number', 'invoice_no'],
  ['receipt_number', 'receipt_no'],
  ['certificate_number', 'certificate_no'],
  [
    'license_number',
    'licence_number',
    'license_no',
    'licence_no',
    'dl_no',
    'dl_number',
    'dln',
    'driving_licence_no',
    'driving_licence_number',
    'driving_license_no',
    'driving_license_number',
    'driver_license_number',
    'driver_licence_number',
    'drivers_license_number',
    'drivers_licence_number',
  ],
  ['registration_number', 'registration_no'],
  [GENERIC_KEY, 'primaryidentifier'],
];

const ALIAS_ROWS = new Map(KEY_ALIASES.flatMap((row) => row.map((alias) => [alias, row] as const)));

/** The kinds that a caption names, tried in this order. */
const KEY_OF_LABEL: readonly (readonly [key: string, words: RegExp])[] = [
  ['pan_number', /\b(?:pan|permanent\s+account\s+number)\b/i],
  ['aadhaar_number', /\b(?:aadhaar|aadhar|uidai|uid)\b|आधार/i],
  ['passport_number', /\bpassport\b/i],
  ['policy_number', /\bpolicy\b/i],
  ['account_number', /\b(?:account|acct)\b/i],
  ['invoice_number', /\binvoice\b/i],
  ['receipt_number', /\breceipt\b/i],
  ['certificate_number', /\bcertificate\b/i],
  ['license_number', /\b(?:license|licence)\b|\bd\.?\s*l\.?\s*(?:no|number|#)(?![a-z])/i],
  ['registration_number', /\bregistration\b/i],
];

const PREVIOUS_KEY = /^(?:old|previous|prior|former|expired|replaced)_/;
const PREVIOUS_LABEL = /\b(?:old|previous|prior|former|expired|replaced)\b/i;

const PASSPORT_SHAPE = /^(?:[A-Z]{1,2}\d{6,8}|\d{9})$/;

/** Shapes telling enough that a document's catalogue entry can vouch for a value under a general caption. */
const SCHEMA_PRIMARY_SHAPES: Readonly<Record<string, RegExp>> = {
  // State, registering office, year, serial number.
  license_number: /^[A-Z]{2}\d{2}(?:19|20)\d{2}\d{7}$/,
};

interface Candidate {
  readonly key: string;
  readonly reason: Exclude<CanonicalIdentifierReason, 'generic_identifier'>;
  readonly confidence: number;
}

/**
 * Turns an identifier under any key and caption into its canonical form. Of the context only the document's
 * subtype decides what kind it is: titles are often just file names.
 */
export function resolveCanonicalIdentifier(
  input: IdentifierInput | null | undefined,
  context: IdentifierFamilyContext | null | undefined = {},
): CanonicalIdentifierResolution {
  const rawKey = normalizeIdentifierKey(input?.key || input?.factKey);
  const rawLabel = textOf(input?.label || input?.rawLabel).trim() || null;
  const rawValue = textOf(input?.value || input?.rawValue || input?.normalizedValue).trim();
  const subtype = textOf(context?.documentSubtype).trim();

  const { canonicalValue, compactValue: compact } = canonicalizeIdentifier(rawValue);
  const compactValue = compact.toUpperCase();
  const role = (input?.role as IdentifierRole | undefined) || inferIdentifierRole(input);

  const candidate = findCandidate(rawKey, rawLabel, compactValue, subtype);
  const recognized = candidate && isValidFor(candidate, compactValue, subtype) ? candidate : null;
  const canonicalKey = recognized?.key ?? (rawKey || GENERIC_KEY);
  const { families } = enrichIdentifierFamily(
    { key: canonicalKey, label: rawLabel, rawValue, canonicalValue },
    context ?? {},
  );

  return {
    canonicalKey,
    storageKey: storageKeyForIdentifier(canonicalKey, role, rawKey, rawLabel),
    canonicalValue,
    compactValue,
    rawKey: rawKey || null,
    rawLabel,
    rawValue,
    family: families,
    confidence: recognized?.confidence ?? 0.5,
    role,
    reason: recognized?.reason ?? 'generic_identifier',
  };
}

/** Every key under which the same kind of identifier may be stored, optionally the general one too. */
export function aliasesForCanonicalKey(
  key: unknown,
  options: { readonly includeGeneric?: boolean } = {},
): string[] {
  const baseKey = withoutPreviousPrefix(normalizeIdentifierKey(key));
  const aliases: string[] = [...(ALIAS_ROWS.get(baseKey) ?? [baseKey])];
  if (options.includeGeneric && !aliases.includes(GENERIC_KEY)) aliases.push(GENERIC_KEY);
  return aliases;
}

/** The kind of identifier that a key names, or null. */
export function canonicalKeyForAlias(key: unknown): string | null {
  const baseKey = withoutPreviousPrefix(normalizeIdentifierKey(key));
  const row = ALIAS_ROWS.get(baseKey);
  if (row) return row[0];
  return Object.hasOwn(KNOWN_IDENTIFIER_FAMILIES, baseKey) ? baseKey : null;
}

/** "DL No." becomes "dl_no". */
export function normalizeIdentifierKey(value: unknown): string {
  return textOf(value)
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/^_|_$/g, '');
}

export function inferIdentifierRole(input: IdentifierInput | null | undefined): IdentifierRole {
  const key = normalizeIdentifierKey(input?.key || input?.factKey);
  const label = textOf(input?.label || input?.rawLabel);
  if (PREVIOUS_KEY.test(key) || PREVIOUS_LABEL.test(label)) return 'previous';
  if (relativeIn(label)) return 'related_party';
  return key && key !== GENERIC_KEY ? 'current' : 'unknown';
}

/** The first that another one has not replaced: a paper never goes by such a number. */
export const firstCurrent = <Item extends IdentifierInput>(items: readonly Item[]): Item | null =>
  items.find((item) => inferIdentifierRole(item) !== 'previous') ?? null;

/** The key under which an identifier is stored: `old_` or the related person's word before its canonical key. */
export function storageKeyForIdentifier(
  canonicalKey: string,
  role: IdentifierRole,
  rawKey?: string | null,
  rawLabel?: string | null,
): string {
  if (role === 'previous') return `old_${withoutPreviousPrefix(canonicalKey)}`;
  if (role !== 'related_party') return canonicalKey;
  const party = normalizeIdentifierKey(relativeIn(textOf(rawLabel)));
  if (!party) return normalizeIdentifierKey(rawKey) || canonicalKey;
  return canonicalKey.startsWith(`${party}_`) ? canonicalKey : `${party}_${canonicalKey}`;
}

/** The first that names a kind: the key, the caption, the value with the subtype, the subtype's catalogue entries. */
function findCandidate(
  rawKey: string,
  label: string | null,
  compactValue: string,
  subtype: string,
): Candidate | null {
  const aliasKey = canonicalKeyForAlias(rawKey);
  if (aliasKey && aliasKey !== GENERIC_KEY) {
    return { key: aliasKey, reason: 'recognized_key', confidence: 0.98 };
  }
  const labelKey = KEY_OF_LABEL.find(([, words]) => words.test(label ?? ''))?.[0];
  if (labelKey) return { key: labelKey, reason: 'recognized_label', confidence: 0.94 };
  const contextKey = keyByShapeAndSubtype(compactValue, subtype);
  if (contextKey) return { key: contextKey, reason: 'value_shape_and_context', confidence: 0.84 };
  const catalogueKey = keyByCatalogue(compactValue, subtype);
  return catalogueKey ? { key: catalogueKey, reason: 'schema_primary_identifier', confidence: 0.8 } : null;
}

function keyByShapeAndSubtype(compactValue: string, subtype: string): string | null {
  if (
    passesFormat('pan_number', compactValue) &&
    /\b(?:pan\s+card|permanent\s+account\s+number)\b/i.test(subtype)
  ) {
    return 'pan_number';
  }
  if (passesFormat('aadhaar_number', compactValue) && /\b(?:aadhaar|aadhar|uidai)\b/i.test(subtype)) {
    return 'aadhaar_number';
  }
  return isPassportOfPassport(compactValue, subtype) ? 'passport_number' : null;
}

/** The one main identifier that all entries of the subtype agree on, when the value can prove to be it. */
function keyByCatalogue(compactValue: string, subtype: string): string | null {
  if (!subtype) return null;
  const keys = new Set<string>(
    findDocumentsByTerm(subtype).flatMap((entry) => entry.identifiers?.primary ?? []),
  );
  const [key] = keys;
  if (!key || keys.size !== 1) return null;
  const isProven = selfValidatingFormat(key)
    ? passesFormat(key, compactValue)
    : Object.hasOwn(SCHEMA_PRIMARY_SHAPES, key) && SCHEMA_PRIMARY_SHAPES[key]?.test(compactValue);
  return isProven ? key : null;
}

function isValidFor(candidate: Candidate, compactValue: string, subtype: string): boolean {
  if (selfValidatingFormat(candidate.key)) return passesFormat(candidate.key, compactValue);
  if (candidate.key !== 'passport_number') return compactValue.length >= 3 && compactValue.length <= 40;
  const isNamed = candidate.reason === 'recognized_key' || candidate.reason === 'recognized_label';
  return isNamed ? /^[A-Z0-9]{6,20}$/.test(compactValue) : isPassportOfPassport(compactValue, subtype);
}

function isPassportOfPassport(compactValue: string, subtype: string): boolean {
  return PASSPORT_SHAPE.test(compactValue) && /\bpassport\b/i.test(subtype);
}

function passesFormat(key: string, compactValue: string): boolean {
  return selfValidatingFormat(key)?.isValid(compactValue) ?? false;
}

function withoutPreviousPrefix(key: string): string {
  return key.replace(PREVIOUS_KEY, '');
}

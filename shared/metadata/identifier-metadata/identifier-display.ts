import { numberOf } from '../../text/number-forms.ts';
import { cleanText, comparableText, textOf } from '../../text/text-forms.ts';
import type { IdentifierFamilyResolution } from '../records/identifier-records.ts';
import {
  compactIdentifier,
  enrichIdentifierFamily,
  type FamilyIdentifier,
  identifierSatisfiesFamily,
} from './identifier-family-resolver.ts';

/** What the display rules read of an identifier. Every member may be absent. */
export interface DisplayableIdentifier extends FamilyIdentifier {
  readonly displayLabel?: string | null;
  readonly source?: string | null;
  readonly reason?: string | null;
  readonly shape?: string | null;
  readonly confidence?: number | null;
}

export type IdentifierDisplayReason =
  'specific_document_id_label' | 'trusted_identity_subtype' | 'identity_family_generic_display';

export interface IdentifierDisplay {
  readonly value: string;
  readonly label?: string | null;
  /** The caption to show. Absent only without a value. */
  readonly displayLabel?: string | null;
  readonly displayReason?: IdentifierDisplayReason;
}

export type DisplayedIdentifier<Identifier extends DisplayableIdentifier> = Omit<
  Identifier,
  keyof IdentifierFamilyResolution | keyof IdentifierDisplay
> &
  IdentifierFamilyResolution &
  IdentifierDisplay;

/** The identity numbers that are called by their own name when it is sure what they are. */
export const IDENTITY_SUBTYPE_LABELS: Readonly<Record<string, string>> = Object.freeze({
  aadhaar_number: 'Aadhaar Number',
  pan_number: 'PAN Number',
  passport_number: 'Passport Number',
  ssn: 'SSN',
  license_number: 'Driver License Number',
  visa_number: 'Visa Number',
  alien_registration_number: 'Alien Registration Number',
  uscis_receipt_number: 'USCIS Receipt Number',
  i94_number: 'I-94 Number',
  vid_number: 'Virtual ID Number',
});

const SUBTYPE_SHAPES: Readonly<Record<string, RegExp>> = {
  aadhaar_number: /^\d{12}$/,
  pan_number: /^[A-Z]{5}\d{4}[A-Z]$/,
  passport_number: /^(?=.*\d)[A-Z0-9]{7,9}$/,
  ssn: /^\d{9}$/,
  license_number: /^[A-Z0-9]{5,20}$/,
  visa_number: /^[A-Z0-9]{7,20}$/,
  alien_registration_number: /^A?\d{7,9}$/,
  uscis_receipt_number: /^[A-Z]{3}\d{10}$/,
  i94_number: /^[A-Z0-9]{11}$/,
  vid_number: /^\d{16}$/,
};

const SURE_CONFIDENCE = 0.88;
const SURE_FAMILY_CONFIDENCE = 0.72;

const ZONE_PASSPORT_NUMBER = /\b([a-z0-9]{7,9})<\d[a-z]{3}\d{6}/i;
const TRUSTED_SOURCE = /\b(?:mrz_document_structure|trusted|manual|reviewed)\b/i;
/** By the paper itself, or by a person. */
const NAMED_ALREADY: ReadonlySet<string> = new Set(['printed_caption', 'trusted_override']);
/** Televisions and anglers have licences too. */
const DRIVING_WORDS = /\b(?:drivers?|driving|dl)\b/;
const CARD_OR_PERMIT = /\b(?:residence card|residence permit|permit number|card number)\b/;
/** Whatever paper they stand on, they are nobody's identity. */
const OF_A_PROCEDURE: ReadonlySet<string> = new Set([
  'application_number',
  'folio_number',
  'reference_number',
  'vehicle_registration_number',
]);
const IDENTITY_WORDS =
  /\b(?:identity|national id|passport|aadhaar|aadhar|pan|ssn|social security|driver|driving|licen[cs]e|visa)\b/;

/** The identifier with the value and the caption to show, and its family. */
export function normalizeIdentifierForDisplay<Identifier extends DisplayableIdentifier>(
  identifier: Identifier,
): DisplayedIdentifier<Identifier> {
  const enriched = enrichIdentifierFamily(identifier);
  const value = sanitizeIdentifierDisplayValue(identifier);
  const caption = value ? captionOf({ ...identifier, ...enriched, value }) : {};
  return { ...enriched, value, ...caption } as DisplayedIdentifier<Identifier>;
}

/** The value on one line. Of a passport's machine-readable zone only the number is left. */
export function sanitizeIdentifierDisplayValue(identifier: DisplayableIdentifier): string {
  const { value, canonicalValue, rawValue } = identifier;
  const text = cleanText(value) || cleanText(canonicalValue) || cleanText(rawValue);
  if (!text.includes('<')) return text;
  return ZONE_PASSPORT_NUMBER.exec(text)?.[1]?.toUpperCase() ?? compactIdentifier(text);
}

export const hasSubtypeShape = (key: string): boolean => Object.hasOwn(SUBTYPE_SHAPES, key);

export function valueMatchesIdentitySubtype(key: string, value: unknown): boolean {
  return hasSubtypeShape(key) && SUBTYPE_SHAPES[key]?.test(compactIdentifier(value)) === true;
}

/** Whether it is sure enough which identity number this is to call it by its name. */
export function shouldShowIdentitySubtype(identifier: DisplayableIdentifier): boolean {
  const key = keyOf(identifier);
  const confidence = numberOf(identifier.confidence) ?? 0;
  return (
    valueMatchesIdentitySubtype(key, sanitizeIdentifierDisplayValue(identifier)) &&
    confidence >= SURE_CONFIDENCE &&
    (numberOf(identifier.familyConfidence) ?? confidence) >= SURE_FAMILY_CONFIDENCE &&
    hasSubtypeSpecificEvidence(key, identifier)
  );
}

function captionOf(identifier: DisplayableIdentifier): Partial<IdentifierDisplay> {
  const ownLabel = cleanText(identifier.displayLabel) || cleanText(identifier.label);
  const { evidence, reason, source } = identifier;
  if (NAMED_ALREADY.has(textOf(reason)) && ownLabel) return { displayLabel: ownLabel };
  if (
    keyOf(identifier) === 'document_id' &&
    CARD_OR_PERMIT.test(joined(ownLabel, evidence, reason, source))
  ) {
    return named(ownLabel || 'Document Number', 'specific_document_id_label');
  }
  if (OF_A_PROCEDURE.has(keyOf(identifier)) || !isIdentityIdentifier(identifier))
    return { displayLabel: ownLabel || 'Identifier' };
  const subtype = IDENTITY_SUBTYPE_LABELS[keyOf(identifier)];
  if (subtype && shouldShowIdentitySubtype(identifier)) return named(subtype, 'trusted_identity_subtype');
  if (keyOf(identifier) === 'license_number' && !DRIVING_WORDS.test(joined(ownLabel, evidence)))
    return { displayLabel: ownLabel || 'License Number' };
  return named('Identity Number', 'identity_family_generic_display');
}

function named(label: string, displayReason: IdentifierDisplayReason): Partial<IdentifierDisplay> {
  return { displayLabel: label, label, displayReason };
}

function isIdentityIdentifier(identifier: DisplayableIdentifier): boolean {
  return (
    identifierSatisfiesFamily(identifier, 'identity_reference') ||
    Object.hasOwn(IDENTITY_SUBTYPE_LABELS, keyOf(identifier)) ||
    IDENTITY_WORDS.test(comparableText(identifier.label))
  );
}

/** Whether the words around the number name the very subtype, or a person stands behind it. */
function hasSubtypeSpecificEvidence(key: string, identifier: DisplayableIdentifier): boolean {
  const { label, evidence, source, reason, familyReason, shape } = identifier;
  const words = joined(label, key, evidence, source, reason, familyReason, shape);
  return (
    words.includes(comparableText(IDENTITY_SUBTYPE_LABELS[key])) ||
    (key === 'license_number' && DRIVING_WORDS.test(words)) ||
    TRUSTED_SOURCE.test(textOf(source).trim())
  );
}

function keyOf(identifier: DisplayableIdentifier): string {
  return textOf(identifier.key).trim();
}

function joined(...texts: readonly unknown[]): string {
  return comparableText(texts.map(textOf).join(' '));
}

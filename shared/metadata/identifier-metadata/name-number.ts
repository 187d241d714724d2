import { findDocumentsByTerm } from '../../document-schema/document-catalogue.ts';
import { ofEachFamily } from '../../document-schema/kinds/paper-families.ts';
import type { DocumentProfileId } from '../document-profile/document-profile-types.ts';
import type { JudgedNumber } from '../judged-values/judge-numbers.ts';
import { type NumberCaption, nameOfNumber } from '../judged-values/name-of-number.ts';
import type { Caption, PageSigns } from '../judged-values/page-signs.ts';
import { hasSubtypeShape, valueMatchesIdentitySubtype } from './identifier-display.ts';
import type { IdentifierKey } from './identifier-keys.ts';
import { isOfOthers } from './numbers-of-others.ts';
import { isNumberWord, ownCaption, ownReference, REFERENCE } from './own-caption.ts';
import {
  SELF_VALIDATING_IDENTIFIER_FORMATS,
  type SelfValidatingKey,
  selfValidatingFormat,
} from './self-validating-formats.ts';

/** How it is known what a number is called. */
export type NamedBy = 'signs_around_number' | 'printed_caption' | 'number_without_name';

export interface NamedNumber extends NumberCaption {
  readonly reason: NamedBy;
}

/** A number of which the paper doesn't say what it is. */
export const UNNAMED: NamedNumber = {
  key: 'reference_number',
  label: 'Reference Number',
  reason: 'number_without_name',
};
/** "No." alone numbers the paper itself, and not the person that it is about. */
const NUMBER_OF_PAPER: NamedNumber = {
  key: 'document_id',
  label: 'Document Number',
  reason: 'number_without_name',
};
const OF_PERSONS: ReadonlySet<IdentifierKey> = new Set([
  'employee_id',
  'member_id',
  'patient_id',
  'roll_number',
]);
const AADHAAR = /aa?dhaa?r|uidai|आधार/i;
/** Behind another value begins another caption. */
const OWN_CAPTION = /(?:^|[\d,;|]\S*\s)([^\d,;|]*)$/;
const GSTIN = /^\d{2}[A-Z]{5}\d{4}[A-Z][A-Z\d]{3}$/i;
const IMMIGRATION = /\b(?:uscis|i-?797|citizenship and immigration|notice of action)\b/i;
const USCIS_RECEIPT = /^[A-Z][A-Z0][A-Z]\d{10}$/;

const NUMBERS: Readonly<Record<DocumentProfileId, readonly IdentifierKey[] | undefined>> = ofEachFamily(
  ({ numbers }) => numbers,
);
const PROFILES: Readonly<Record<string, DocumentProfileId>> = {
  Insurance: 'insurance_policy',
  Banking: 'bank_statement',
  Identity: 'identity_document',
  Medical: 'medical_record',
  Employment: 'employment_record',
};

/** What a number is called: by its caption, by its form, and where it stands alone by the type of the paper. */
export function nameNumber(number: JudgedNumber, page: PageSigns, docType: string): NamedNumber {
  const { places, compact, value, isMain } = number;
  if (USCIS_RECEIPT.test(value) && IMMIGRATION.test(page.text))
    return named({ key: 'uscis_receipt_number', label: 'USCIS Receipt Number' });
  const captions = places.flatMap((place) => page.captionsOf(place));
  if (!isMain && isOfOthers(number, captions, page)) return UNNAMED;
  const told = nameByCaption(captions, number);
  if (told) return told;
  const headings = places.map(({ cell }) => ({ text: page.headingOf(cell), isBeside: false }));
  const toldAbove = nameByCaption(headings, number);
  // Below a caption that stands above several values most are those of single payments.
  if (toldAbove) return isMain ? toldAbove : UNNAMED;
  const proven = nameByForm(value, compact);
  // One number in ten of that length has the check digit by chance.
  if (proven && (isMain || proven.key !== 'aadhaar_number' || AADHAAR.test(page.text))) return proven;
  const profile = PROFILES[docType];
  const [key] = (captions.length === 0 && profile && NUMBERS[profile]) || [];
  return key ? named({ key, label: labelOf(key) }) : UNNAMED;
}

/** By the first caption that is one: what stands further off names something else. */
function nameByCaption(
  captions: readonly Caption[],
  { compact, isMain, isReplaced }: JudgedNumber,
): NamedNumber | null {
  for (const { text, isBeside } of captions) {
    const nearest = OWN_CAPTION.exec(text)?.[1] ?? text;
    // Right before the paper's own number, now or before, "policy" says as much as "policy no.".
    const isPlain = (isMain || isReplaced) && isBeside;
    const known =
      nameOfNumber(nearest) ?? (isPlain ? nameOfNumber(`${nearest.trim()} no`) : null) ?? nameOfNumber(text);
    // Other countries have a tax on goods and services too.
    if (known?.key === 'gstin' && !GSTIN.test(compact)) return named({ key: 'tax_id', label: 'GST Number' });
    if (known && known.label !== UNNAMED.label) return named(known);
    if (known || REFERENCE.test(nearest))
      return named({ key: UNNAMED.key, label: ownReference(nearest) ?? UNNAMED.label });
    const label = ownCaption(nearest, isPlain);
    if (label) return { key: 'document_id', label, reason: 'printed_caption' };
    if (isNumberWord(nearest)) return isMain ? NUMBER_OF_PAPER : UNNAMED;
  }
  return null;
}

function nameByForm(value: string, compact: string): NamedNumber | null {
  for (const [key, { label, pattern, isValid }] of Object.entries(SELF_VALIDATING_IDENTIFIER_FORMATS))
    if (value.search(pattern) !== -1 && isValid(compact.toUpperCase()))
      return named({ key: key as SelfValidatingKey, label });
  return null;
}

function named({ key, label }: NumberCaption): NamedNumber {
  return { key, label, reason: 'signs_around_number' };
}

/** What the number by which a paper is known is called among papers of its kind, where the paper itself doesn't say it. */
export function nameByKind(kind: string | null, value: string, isOfPaper: boolean): NumberCaption {
  const keys = new Set(findDocumentsByTerm(kind).map(({ identifiers }) => identifiers?.primary?.[0]));
  const [key] = keys;
  const isKnown = key && keys.size === 1 && canBe(key, value) && !(isOfPaper && OF_PERSONS.has(key));
  return isKnown ? { key, label: labelOf(key) } : NUMBER_OF_PAPER;
}

/** Whether a value has the form of those that are called so, where they all have one. */
function canBe(key: IdentifierKey, value: string): boolean {
  const format = selfValidatingFormat(key);
  if (format) return format.isValid(value.toUpperCase());
  return !hasSubtypeShape(key) || valueMatchesIdentitySubtype(key, value);
}

function labelOf(key: IdentifierKey): string {
  const words = key.replaceAll('_', ' ').replace(/\bid\b/, 'ID');
  return words.replace(/(?<!\S)\p{Ll}/gu, (letter) => letter.toUpperCase());
}

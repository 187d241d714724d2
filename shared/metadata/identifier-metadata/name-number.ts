import { findDocumentsByTerm } from '../../document-schema/document-catalogue.ts';
import { ofEachFamily } from '../../document-schema/kinds/paper-families.ts';
import type { DocumentProfileId } from '../document-profile/document-profile-types.ts';
import { type NumberCaption, nameOfNumber } from '../judged-values/name-of-number.ts';
import type { PageSigns } from '../judged-values/page-signs.ts';
import type { PrintedNumber } from '../judged-values/printed-numbers.ts';
import type { IdentifierKey } from './identifier-keys.ts';
import { SELF_VALIDATING_IDENTIFIER_FORMATS, type SelfValidatingKey } from './self-validating-formats.ts';

/** A number of which the paper doesn't say what it is. */
export const UNNAMED: NumberCaption = { key: 'reference_number', label: 'Reference Number' };
/** Behind another value begins another caption. */
const OWN_CAPTION = /(?:^|[\d,;|]\S*\s)([^\d,;|]*)$/;
const REFERENCE = /(?<!\p{L})ref(?:erence)?s?(?!\p{L})/iu;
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
export function nameNumber(
  { places, compact, value }: PrintedNumber,
  page: PageSigns,
  docType: string,
): NumberCaption {
  if (USCIS_RECEIPT.test(value) && IMMIGRATION.test(page.text))
    return { key: 'uscis_receipt_number', label: 'USCIS Receipt Number' };
  const captions = places.flatMap((place) => page.captionsOf(place));
  for (const caption of captions) {
    const known = nameOfNumber(OWN_CAPTION.exec(caption)?.[1] ?? caption) ?? nameOfNumber(caption);
    if (known) return known;
  }
  for (const [key, { label, pattern, isValid }] of Object.entries(SELF_VALIDATING_IDENTIFIER_FORMATS))
    if (value.search(pattern) !== -1 && isValid(compact.toUpperCase()))
      return { key: key as SelfValidatingKey, label };
  if (captions.some((caption) => REFERENCE.test(caption))) return { ...UNNAMED };
  const profile = PROFILES[docType];
  const [key] = (captions.length === 0 && profile && NUMBERS[profile]) || [];
  return key ? { key, label: labelOf(key) } : UNNAMED;
}

/** What the number by which a paper is known is called among papers of its kind, where the paper itself doesn't say it. */
export function nameByKind(kind: string | null, value: string): NumberCaption {
  const keys = new Set(findDocumentsByTerm(kind).map(({ identifiers }) => identifiers?.primary?.[0]));
  const [key] = keys;
  const canBe = (named: IdentifierKey) =>
    !Object.hasOwn(SELF_VALIDATING_IDENTIFIER_FORMATS, named) ||
    SELF_VALIDATING_IDENTIFIER_FORMATS[named as SelfValidatingKey].isValid(value.toUpperCase());
  return key && keys.size === 1 && canBe(key)
    ? { key, label: labelOf(key) }
    : { key: 'document_id', label: 'Document Number' };
}

function labelOf(key: IdentifierKey): string {
  const words = key.replaceAll('_', ' ').replace(/\bid\b/, 'ID');
  return words.replace(/(?<!\S)\p{Ll}/gu, (letter) => letter.toUpperCase());
}

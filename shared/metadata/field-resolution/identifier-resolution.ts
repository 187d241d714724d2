import { confidenceOf } from '../../text/number-forms.ts';
import { cleanText, comparableText } from '../../text/text-forms.ts';
import { canonicalizeIdentifier } from '../identifier-metadata/identifier-canonicalizer.ts';
import { enrichIdentifierFamily } from '../identifier-metadata/identifier-family-resolver.ts';
import type { FieldResolution } from '../records/field-resolution.ts';
import type { IdentifierItem } from '../records/identifier-records.ts';
import { nothingSelected, screen, uniqueBy } from './ranking.ts';

/** The reason of a decision about a paper that surely prints no number of its own. */
export const NO_NUMBER_PRINTED = 'no_number_printed';

const MOST_ALTERNATES = 10;
const DEFAULT_CONFIDENCE = 0.5;
const DATE = /^(?:\d{4}-\d{2}-\d{2}|\d{1,2}[/-]\d{1,2}[/-]\d{2,4})$/;

/** Proved otherwise than by what stands around the number: by a person, or by the whole form of a paper. */
const PROVEN =
  /^(?:mrz_document_structure|licence_field_numbers|invoice_form|till_receipt)$|(?<![a-z])(?:trusted|manual|reviewed)/;

/** What no paper's number is, whoever proposes it. */
const REFUSALS: readonly (readonly [reason: string, holds: (value: string) => boolean])[] = [
  ['identifier_has_no_digit', (value) => !/\d/.test(value)],
  ['identifier_value_is_date', (value) => DATE.test(value)],
  ['identifier_is_placeholder', (value) => /^[a-z]{0,2}(?:[0o]+|x+)$/.test(comparableIdentifier(value))],
];

/**
 * Which of the numbers that were read on a document is the one that people give when they ask about it: what is proved holds,
 * and otherwise the surest that its reader takes for that.
 */
export function resolvePrimaryIdentifier(
  items: readonly Partial<IdentifierItem>[],
): FieldResolution<IdentifierItem> {
  const { valid, rejected } = screen(
    items.map(completeIdentifier),
    ({ value }) => REFUSALS.find(([, holds]) => holds(value))?.[0] ?? '',
  );
  const ranked = uniqueBy(valid.sort(byProofAndConfidence), ({ value }) => comparableIdentifier(value));
  const selected = ranked.find((item) => canBeMain(item) && item.status !== 'needs_review');
  const alternates = ranked.filter((item) => item !== selected).slice(0, MOST_ALTERNATES);
  if (!selected) return { ...nothingSelected('no_likely_identifier', rejected), alternates };
  return {
    status: 'accepted',
    selected,
    alternates,
    rejected,
    reason: isProven(selected) ? 'proven_identifier' : 'likeliest_identifier',
    reviewRequired: false,
    confidence: selected.confidence,
  };
}

/** The form in which two readings are the same number. */
export function comparableIdentifier(value: unknown): string {
  return comparableText(value).replaceAll(' ', '');
}

function byProofAndConfidence(one: IdentifierItem, other: IdentifierItem): number {
  return (
    Number(isProven(other)) - Number(isProven(one)) ||
    Number(canBeMain(other)) - Number(canBeMain(one)) ||
    other.confidence - one.confidence
  );
}

function canBeMain(item: IdentifierItem): boolean {
  return item.isPrimaryDocumentId || isProven(item);
}

function isProven({ source }: IdentifierItem): boolean {
  return PROVEN.test(source);
}

function completeIdentifier(item: Partial<IdentifierItem>, index: number): IdentifierItem {
  const canonical = canonicalizeIdentifier(item.canonicalValue || item.rawValue || item.value, item);
  const key = cleanText(item.key) || comparableText(item.label) || 'identifier';
  const label = cleanText(item.label) || 'Identifier';
  const value = cleanText(item.value) || canonical.displayValue;
  const rawValue = cleanText(item.rawValue) || canonical.rawValue || null;
  return {
    ...enrichIdentifierFamily({ ...item, key, label, value }),
    id: cleanText(item.id) || `${key}_${index + 1}`,
    key,
    label,
    value,
    rawValue,
    canonicalValue: canonical.canonicalValue || rawValue,
    confidence: confidenceOf(item.confidence, DEFAULT_CONFIDENCE),
    evidence: cleanText(item.evidence) || null,
    evidenceRef: item.evidenceRef ?? null,
    source: cleanText(item.source) || 'identifier_candidate',
    status: item.status ?? 'accepted',
    reason: cleanText(item.reason) || 'candidate',
    isPrimaryDocumentId: item.isPrimaryDocumentId === true,
    rank: item.rank ?? null,
    score: item.score ?? null,
    shape: cleanText(item.shape) || null,
    checksumValid: item.checksumValid ?? null,
    occurrenceCount: item.occurrenceCount ?? 0,
    crossReaderConfirmed: item.crossReaderConfirmed === true,
  };
}

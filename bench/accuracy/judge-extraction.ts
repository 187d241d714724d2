import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import type { Expectation, TrueValues } from './corpus.ts';

/** `nothing` when there was nothing to find and nothing was found. */
export type Outcome = 'right' | 'wrong' | 'open' | 'nothing';

export interface Verdict {
  readonly field: string;
  readonly outcome: Outcome;
  readonly found: string | null;
  readonly expected: string;
}

type Matcher = (found: string, expected: string) => boolean;

interface JudgedField {
  readonly field: string;
  /** The corpus' key of the field. */
  readonly key: string;
  readonly read: (extraction: MetadataExtractionResult) => string | number | null | undefined;
  readonly matches: Matcher;
}

const isSameText: Matcher = (found, expected) => comparable(found) === comparable(expected);

/** Titles, initials and the order of the names say nothing else of a person. */
const isSamePerson: Matcher = (found, expected) => namesOf(found) === namesOf(expected);

const isSameNumber: Matcher = (found, expected) => compact(found) === compact(expected);

const FIELDS: readonly JudgedField[] = [
  // "Other" is what a document is called that no rule knows.
  { field: 'Type', key: 'type', read: ({ docType }) => docType, matches: isSameText },
  { field: 'Subtype', key: 'subtype', read: ({ documentSubtype }) => documentSubtype, matches: isSameText },
  { field: 'Title', key: 'title', read: titleOf, matches: isSameText },
  { field: 'Issuer', key: 'issuer', read: ({ providerName }) => providerName, matches: isSameBody },
  { field: 'Owner', key: 'owner', read: ({ ownerName }) => ownerName, matches: isSamePerson },
  {
    field: 'Relatives',
    key: 'guardian',
    read: ({ parentGuardianName }) => parentGuardianName,
    matches: isSamePerson,
  },
  { field: 'Relatives', key: 'spouse', read: ({ spouseName }) => spouseName, matches: isSamePerson },
  { field: 'Relatives', key: 'nominee', read: ({ nomineeName }) => nomineeName, matches: isSamePerson },
  {
    field: 'Relatives',
    key: 'beneficiary',
    read: ({ beneficiaryName }) => beneficiaryName,
    matches: isSamePerson,
  },
  { field: 'Gender', key: 'gender', read: ({ gender }) => gender, matches: isSameText },
  { field: 'Issued', key: 'issued', read: ({ issueDate }) => issueDate, matches: isSameText },
  { field: 'Expires', key: 'expires', read: ({ expiryDate }) => expiryDate, matches: isSameText },
  { field: 'Born', key: 'born', read: ({ dateOfBirth }) => dateOfBirth, matches: isSameText },
  { field: 'Period', key: 'from', read: ({ statementStartDate }) => statementStartDate, matches: isSameText },
  { field: 'Period', key: 'to', read: ({ statementEndDate }) => statementEndDate, matches: isSameText },
  { field: 'Other dates', key: 'renews', read: ({ renewalDate }) => renewalDate, matches: isSameText },
  { field: 'Other dates', key: 'event', read: ({ eventDate }) => eventDate, matches: isSameText },
  {
    field: 'Other dates',
    key: 'registered',
    read: ({ registrationDate }) => registrationDate,
    matches: isSameText,
  },
  { field: 'Other dates', key: 'generated', read: ({ generatedDate }) => generatedDate, matches: isSameText },
  {
    field: 'Amount',
    key: 'amount',
    read: ({ amount, currency }) => (amount === null ? null : `${amount} ${currency ?? '?'}`),
    matches: isSameAmount,
  },
];

export const JUDGED_FIELDS: readonly string[] = [
  ...new Set([...FIELDS.map(({ field }) => field), 'Main number', 'Other numbers']),
];

/** What became of every field of one document. */
export function judgeExtraction(extraction: MetadataExtractionResult, truth: TrueValues): Verdict[] {
  return [
    ...FIELDS.map((field) => judgeField(field, extraction, truth.get(field.key)?.[0])),
    ...judgeNumbers(extraction, truth.get('number') ?? []),
  ];
}

function judgeField(
  { field, key, read, matches }: JudgedField,
  extraction: MetadataExtractionResult,
  expectation: Expectation = { alternatives: [], isOptional: true },
): Verdict {
  const value = read(extraction);
  const isMissing = value === null || value === undefined || value === '';
  const found = isMissing || (key === 'type' && value === 'Other') ? null : String(value);
  const { alternatives, isOptional } = expectation;
  const expected = alternatives.join(' | ');
  const verdict = { field, found, expected };
  if (key === 'type' && found === null)
    return { ...verdict, found: 'Other', outcome: alternatives.includes('Other') ? 'right' : 'open' };
  if (found === null) return { ...verdict, outcome: isOptional || !expected ? 'nothing' : 'open' };
  return { ...verdict, outcome: alternatives.some((value) => matches(found, value)) ? 'right' : 'wrong' };
}

/** The first true number is the one by which the document is known; each is told with the kinds it may be taken for. */
function judgeNumbers(
  { primaryIdentifier, identifierDecision }: MetadataExtractionResult,
  expectations: readonly Expectation[],
): Verdict[] {
  const numbers = expectations.map(({ alternatives, isOptional }) => ({
    isOptional,
    options: alternatives.map((told) => {
      const [, kinds = '', value = told] = /^([a-z0-9_/]+) (.+)$/.exec(told) ?? [];
      return { kinds: kinds.split('/'), value };
    }),
  }));
  const isOneOf = (
    item: { readonly key: string; readonly value: string },
    options: (typeof numbers)[0]['options'],
  ) => options.some(({ kinds, value }) => isSameNumber(item.value, value) && kinds.includes(item.key));
  const [main] = numbers;
  const expected = (number: (typeof numbers)[0] | undefined) =>
    number?.options.map(({ kinds, value }) => `${kinds.join('/')} ${value}`).join(' | ') ?? '';
  const verdicts: Verdict[] = [];
  const chosen = primaryIdentifier;
  if (!chosen)
    verdicts.push({
      field: 'Main number',
      outcome: main && !main.isOptional ? 'open' : 'nothing',
      found: null,
      expected: expected(main),
    });
  else
    verdicts.push({
      field: 'Main number',
      outcome: numbers.some(({ options }) => isOneOf(chosen, options)) ? 'right' : 'wrong',
      found: `${chosen.key} ${chosen.value}`,
      expected: expected(main),
    });

  const others = (identifierDecision.items ?? []).filter(
    (item) => !chosen || !isSameNumber(item.value, chosen.value),
  );
  for (const item of others)
    verdicts.push({
      field: 'Other numbers',
      outcome: numbers.some(({ options }) => isOneOf(item, options)) ? 'right' : 'wrong',
      found: `${item.key} ${item.value}`,
      expected: numbers.map(expected).join(', '),
    });
  for (const number of numbers) {
    const isFound = [chosen, ...others].some((item) => item && isOneOf(item, number.options));
    if (!isFound && !number.isOptional && (number !== main || chosen))
      verdicts.push({ field: 'Other numbers', outcome: 'open', found: null, expected: expected(number) });
  }
  return verdicts;
}

/** A title that only repeats the file's name claims nothing about the document. */
function titleOf({ documentTitle, documentTitleSource }: MetadataExtractionResult): string | null {
  return /file_?name/i.test(documentTitleSource ?? '') ? null : documentTitle;
}

function isSameBody(found: string, expected: string): boolean {
  return bodyOf(found) === bodyOf(expected);
}

/** "1200 ?" when a document names no currency, which leaves the amount right. */
function isSameAmount(found: string, expected: string): boolean {
  const [amount, currency] = found.split(' ');
  const [trueAmount, trueCurrency] = expected.split(' ');
  return Number(amount) === Number(trueAmount) && (currency === '?' || currency === trueCurrency);
}

function comparable(text: string): string {
  return text
    .normalize('NFKD')
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim();
}

const compact = (text: string) => comparable(text).replaceAll(' ', '');

const LEGAL_FORMS =
  /\b(?:ltd|limited|llc|inc|plc|pvt|private|pte|co|company|corp|n v|gmbh|ab|the|n a|dac|llp)\b/g;

const bodyOf = (name: string) => comparable(comparable(name).replace(LEGAL_FORMS, ' '));

const HONORIFICS = /\b(?:mr|mrs|ms|miss|dr|shri|sri|smt|kumari)\b/g;

function namesOf(name: string): string {
  return comparable(name)
    .replace(HONORIFICS, ' ')
    .split(' ')
    .filter((part) => part.length > 1)
    .sort()
    .join(' ');
}

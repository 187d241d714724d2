import { resolveDocumentMetadata } from '@korvano/main/domain/resolved-metadata.ts';
import { memberOf } from '@korvano/shared/json/records.ts';
import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import type { IdentifierItem } from '@korvano/shared/metadata/records/identifier-records.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import type { Expectation, TrueValues } from './corpus.ts';

/** `nothing` when there was nothing to find and nothing was found. */
export type Outcome = 'right' | 'wrong' | 'open' | 'nothing';

export interface Verdict {
  readonly field: string;
  readonly outcome: Outcome;
  readonly found: string | null;
  readonly expected: string;
}

const ABSENT: Expectation = { alternatives: [], isOptional: true };

type Matcher = (found: string, expected: string) => boolean;

interface JudgedField {
  readonly field: string;
  /** The corpus' key of the field. */
  readonly key: string;
  readonly read: (extraction: AcceptedValues) => string | null | undefined;
  readonly matches: Matcher;
}

/** What the application shows of a document without asking for a review of it. */
type AcceptedValues = Readonly<Record<string, string>>;

const isSameText: Matcher = (found, expected) => comparable(found) === comparable(expected);

/** Titles, initials and the order of the names say nothing else of a person. */
const isSamePerson: Matcher = (found, expected) => namesOf(found) === namesOf(expected);

const isSameNumber = (found: string, expected: string) => compact(found) === compact(expected);

const FIELDS: readonly JudgedField[] = [
  valueOf('Type', 'type', 'docType', isSameText),
  valueOf('Subtype', 'subtype', 'documentSubtype', isSameText),
  valueOf('Issuer', 'issuer', 'providerName', isSameBody),
  valueOf('Owner', 'owner', 'ownerName', isSamePerson),
  valueOf('Relatives', 'guardian', 'parentGuardianName', isSamePerson),
  valueOf('Relatives', 'spouse', 'spouseName', isSamePerson),
  valueOf('Relatives', 'nominee', 'nomineeName', isSamePerson),
  valueOf('Relatives', 'beneficiary', 'beneficiaryName', isSamePerson),
  valueOf('Gender', 'gender', 'gender', isSameText),
  valueOf('Issued', 'issued', 'issueDate', isSameText),
  valueOf('Expires', 'expires', 'expiryDate', isSameText),
  valueOf('Due', 'due', 'paymentDueDate', isSameText),
  valueOf('Born', 'born', 'dateOfBirth', isSameText),
  valueOf('Period', 'from', 'statementStartDate', isSameText),
  valueOf('Period', 'to', 'statementEndDate', isSameText),
  valueOf('Other dates', 'renews', 'renewalDate', isSameText),
  valueOf('Other dates', 'event', 'eventDate', isSameText),
  valueOf('Other dates', 'registered', 'registrationDate', isSameText),
  valueOf('Other dates', 'generated', 'generatedDate', isSameText),
  {
    field: 'Amount',
    key: 'amount',
    read: ({ amount, currency }) => amount && `${amount} ${currency ?? '?'}`,
    matches: isSameAmount,
  },
];

export const JUDGED_FIELDS: readonly string[] = [
  ...new Set([...FIELDS.map(({ field }) => field), 'Location', 'Title', 'Main number', 'Other numbers']),
];

/** What became of every field of one document. */
export function judgeExtraction(
  extraction: MetadataExtractionResult,
  truth: TrueValues,
  text = '',
): Verdict[] {
  const { fields, values } = resolveDocumentMetadata({
    metadataCore: extraction,
    dateDecision: extraction.dateDecision,
  });
  // What the application asks the person to look at is no accepted value. A type of "Other" always is such a question.
  const isAccepted = (key: string) =>
    memberOf(fields, key)?.status !== 'needs_review' &&
    (key === 'docType' || extraction.fieldQuality[key]?.status !== 'needs_review');
  const accepted = Object.entries(values).filter(([key]) => isAccepted(key));
  const shown = { ...Object.fromEntries(accepted), ...acceptedFacts(extraction) };
  return [
    ...FIELDS.map((field) => judgeField(field, shown, expectationOf(field.key, truth))),
    ...judgeLocation(extraction, truth),
    judgeTitle(extraction, truth),
    ...judgeNumbers(extraction, truth.get('number') ?? [], comparable(text)),
  ];
}

/** What stands among the facts of a document without being one of its fields. */
function acceptedFacts({ facts }: MetadataExtractionResult): AcceptedValues {
  const due = facts.find(
    ({ factKey, status }) => factKey === 'payment_due_date' && status !== 'needs_review',
  );
  return due ? { paymentDueDate: due.normalizedValue } : {};
}

/** A bill without another end may end on the last day to pay it. */
function expectationOf(key: string, truth: TrueValues): Expectation | undefined {
  const [due] = truth.get('due') ?? [];
  if (key === 'expires' && due && !truth.has(key)) return { ...due, isOptional: true };
  return truth.get(key)?.[0];
}

function judgeField(
  { field, key, read, matches }: JudgedField,
  accepted: AcceptedValues,
  { alternatives, isOptional }: Expectation = ABSENT,
): Verdict {
  const value = read(accepted);
  const verdict = { field, found: value || null, expected: alternatives.join(' | ') };
  // "Other" is what a document is called that no rule knows.
  if (key === 'type' && value === 'Other' && !alternatives.includes('Other'))
    return { ...verdict, outcome: 'open' };
  if (!value) return { ...verdict, outcome: isOptional ? 'nothing' : 'open' };
  return {
    ...verdict,
    outcome: alternatives.some((expected) => matches(value, expected)) ? 'right' : 'wrong',
  };
}

/** The place that a paper is about is judged where the corpus tells it. */
function judgeLocation(
  { primaryLocation, locationDecision }: MetadataExtractionResult,
  truth: TrueValues,
): Verdict[] {
  const [expectation] = truth.get('location') ?? [];
  if (!expectation) return [];
  const location = (!locationDecision.reviewRequired && primaryLocation) || '';
  const field = { field: 'Location', key: 'location', read: () => location, matches: isSamePlace };
  return [judgeField(field, {}, expectation)];
}

/**
 * A title is right when it is the printed one or the document's kind, with nothing beside it but the document's own
 * people and days. One that only repeats the file's name claims nothing.
 */
function judgeTitle(
  { documentTitle, documentTitleSource }: MetadataExtractionResult,
  truth: TrueValues,
): Verdict {
  const valuesOf = (keys: readonly string[]) =>
    keys.flatMap((key) => (truth.get(key) ?? []).flatMap(({ alternatives }) => alternatives)).map(comparable);
  const { isOptional } = truth.get('title')?.[0] ?? ABSENT;
  const names = valuesOf(['title', 'subtype']).map((name) =>
    name.replace(PERIOD_WORDS, ' ').replace(/ +/g, ' ').trim(),
  );
  const verdict = { field: 'Title', found: documentTitle, expected: names.join(' | ') };
  if (!documentTitle || /file_?name/i.test(documentTitleSource ?? ''))
    return { ...verdict, found: null, outcome: isOptional ? 'nothing' : 'open' };
  const known = new Set(
    [...valuesOf(['issuer', 'owner', 'issued', 'from', 'to']), 'mr mrs ms'].flatMap((value) =>
      value.split(' '),
    ),
  );
  const title = ` ${comparable(documentTitle).replace(PERIOD_WORDS, ' ').replace(/ +/g, ' ').trim()} `;
  const isRight = names.some(
    (name) =>
      name !== '' &&
      title.includes(` ${name} `) &&
      title
        .replace(` ${name} `, ' ')
        .trim()
        .split(' ')
        .filter(Boolean)
        // An initial says nothing else of a person.
        .every((word) => word.length === 1 || known.has(word)),
  );
  return { ...verdict, outcome: isRight ? 'right' : 'wrong' };
}

/** The first true number is the one by which the document is known; each is told with the kinds it may be taken for. */
function judgeNumbers(
  { primaryIdentifier, identifierDecision }: MetadataExtractionResult,
  expectations: readonly Expectation[],
  text: string,
): Verdict[] {
  const numbers = expectations.map(({ alternatives, isOptional }) => ({
    isOptional,
    options: alternatives.map((told) => {
      const [, kinds = '', value = told] = /^([a-z0-9_/]+) (.+)$/.exec(told) ?? [];
      return { kinds: kinds.split('/'), value };
    }),
  }));
  // "Juror ID" misleads nobody where the paper itself says so, though no kind of number is called that.
  const isOneOf = (item: IdentifierItem, options: (typeof numbers)[0]['options']) =>
    options.some(
      ({ kinds, value }) =>
        isSameNumber(item.value, value) &&
        (kinds.includes(item.key) || (item.key === 'document_id' && text.includes(comparable(item.label)))),
    );
  const [main] = numbers;
  const expected = (number: (typeof numbers)[0] | undefined) =>
    number?.options.map(({ kinds, value }) => `${kinds.join('/')} ${value}`).join(' | ') ?? '';
  const verdicts: Verdict[] = [];
  const chosen = primaryIdentifier?.status === 'needs_review' ? null : primaryIdentifier;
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
      found: `${chosen.key} ${chosen.value} [${chosen.label}]`,
      expected: expected(main),
    });

  const others = (identifierDecision.items ?? []).filter(
    ({ status, value }) => status !== 'needs_review' && !(chosen && isSameNumber(value, chosen.value)),
  );
  for (const item of others)
    verdicts.push({
      field: 'Other numbers',
      outcome: numbers.some(({ options }) => isOneOf(item, options)) ? 'right' : 'wrong',
      found: `${item.key} ${item.value} [${item.label}]`,
      expected: numbers.map(expected).join(', '),
    });
  for (const number of numbers) {
    const isFound = [chosen, ...others].some((item) => item && isOneOf(item, number.options));
    if (!isFound && !number.isOptional && (number !== main || chosen))
      verdicts.push({ field: 'Other numbers', outcome: 'open', found: null, expected: expected(number) });
  }
  return verdicts;
}

function valueOf(field: string, key: string, member: string, matches: Matcher): JudgedField {
  return { field, key, read: (values) => values[member], matches };
}

/** With or without its town: the shorter one stands in the longer one, and is no mere part of it. */
function isSamePlace(found: string, expected: string): boolean {
  const [short = '', long = ''] = [found, expected].map(comparable).sort((a, b) => a.length - b.length);
  return ` ${long} `.includes(` ${short} `) && short.length >= long.length * 0.35;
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
  return comparableAnyScript(text.normalize('NFKD').replace(/\p{M}+/gu, ''));
}

/** "Tax Bill 2025-2026" and "Payslip May 2026" say of which time the document is. */
const PERIOD_WORDS =
  /\b(?:(?:19|20)\d{2}|january|february|march|april|may|june|july|august|september|october|november|december|year)\b/g;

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

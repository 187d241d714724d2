import {
  collectGroundedIsoDates,
  expandSharedYearRanges,
} from '@korvano/shared/metadata/date-metadata/date-tokens.ts';
import {
  findEvidenceRef,
  findNumericOffset,
  isNumericEvidenceCandidate,
} from '@korvano/shared/metadata/evidence-refs.ts';
import type { AnyEvidenceRef, EvidenceRef } from '@korvano/shared/metadata/records/evidence-ref.ts';
import { findAnySpace } from '@korvano/shared/text/find-any-space.ts';
import { comparableAnyScript, textOf } from '@korvano/shared/text/text-forms.ts';

/** Where the text states the date, in whatever form; the words that it was read from come first. */
export function findEvidenceRefForDate(text: string, isoDate: string, snippet?: unknown): EvidenceRef | null {
  const known = findEvidenceRef(text, snippet);
  if (known) return known;
  const [year = '', month = '', day = ''] = isoDate.split('-');
  const forms = [
    isoDate,
    `${day}/${month}/${year}`,
    `${day}-${month}-${year}`,
    `${month}/${day}/${year}`,
    `${year}/${month}/${day}`,
  ];
  return findFirst(text, forms) ?? findLineOfDate(text, isoDate);
}

/** Where the text states the amount, however it groups the digits; the words that it was read from come first. */
export function findEvidenceRefForAmount(
  text: string,
  amount: unknown,
  snippet?: unknown,
): EvidenceRef | null {
  const known = findEvidenceRef(text, snippet);
  const value = Number(amount);
  if (known || !Number.isFinite(value)) return known;
  return findFirst(text, printedAmounts(value));
}

/**
 * Where the text states the name, also one whose parts it prints apart, as passports do. In a machine-readable zone the
 * country stands right before it.
 */
export function findEvidenceRefForName(text: string, name: string): EvidenceRef | null {
  const whole = findEvidenceRef(text, name);
  if (whole) return whole;
  const printed = ` ${comparableAnyScript(text)} `;
  const words = comparableAnyScript(name).split(' ');
  const [longest = ''] = words.toSorted((left, right) => right.length - left.length);
  if (words.every((word) => printed.includes(` ${word} `))) return findEvidenceRef(text, longest);
  const zoneLine = text
    .split('\n')
    .find((line) => line.includes('<<') && words.every((word) => line.toLowerCase().includes(word)));
  return zoneLine === undefined ? null : findEvidenceRef(text, zoneLine);
}

/** The snippet's place in the text, only where it stands whole. */
export function findExactEvidenceRef(text: string, snippet: unknown): EvidenceRef | null {
  const wanted = textOf(snippet).trim().toLowerCase();
  const source = text.toLowerCase();
  const isPrinted = isNumericEvidenceCandidate(wanted)
    ? findNumericOffset(source, wanted) >= 0
    : findAnySpace(source, wanted) !== null;
  return isPrinted ? findEvidenceRef(text, snippet) : null;
}

/** What a reader quotes as the evidence of a value. */
export function quoteOf(
  item:
    | { readonly evidence?: string | null; readonly evidenceRef?: AnyEvidenceRef | null }
    | null
    | undefined,
): string {
  return textOf(item?.evidence || item?.evidenceRef?.quote).trim();
}

function findFirst(text: string, forms: readonly string[]): EvidenceRef | null {
  for (const form of forms) {
    const reference = findEvidenceRef(text, form);
    if (reference) return reference;
  }
  return null;
}

/** Dates with a month's name, with points or without leading zeros. */
function findLineOfDate(text: string, isoDate: string): EvidenceRef | null {
  const line = text
    .split('\n')
    .find(
      (printed) =>
        /\d/.test(printed) && collectGroundedIsoDates(expandSharedYearRanges(printed)).has(isoDate),
    );
  return line === undefined ? null : findEvidenceRef(text, line);
}

/** 1234.5 is printed as 1234.5, 1,234.50, 1.234,50, 1 234,50 and so on, in dinars as 1,234.500; 123456 also as 1,23,456. */
function printedAmounts(value: number): string[] {
  const [whole = '', thousandths = ''] = value.toFixed(3).split('.');
  const cents = thousandths.replace(/0$/, '');
  const groupings = [
    whole,
    ...[',', '.', ' ', '\u00a0', '\u202f', "'", '’'].map((mark) => whole.replace(/\B(?=(?:\d{3})+$)/g, mark)),
    whole.replace(/\B(?=(?:\d{2})*\d{3}$)/g, ','),
  ];
  if (Number(cents) === 0) return [...new Set(groupings)];
  const fractions = [
    `.${cents}`,
    `,${cents}`,
    ...(cents.endsWith('0') ? [`.${cents.charAt(0)}`] : []),
    `.${thousandths}`,
    `,${thousandths}`,
  ];
  return [...new Set(groupings.flatMap((grouped) => fractions.map((fraction) => grouped + fraction)))];
}

import type { MadeDocument } from '../accuracy/corpus.ts';

/** Invented, and as long as most names. */
const OTHER_NAMES = 'Tamsin Orlebar Quentin Marchbank Isolde Farrowby Lucian Hathersage'.split(' ');
const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];
/** Numbers of one paper. Those of a person or an account stand on the next one too. */
const OWN_NUMBERS = /^(?:invoice|receipt|certificate|reference|document|claim|case|application)/;
const MIN_NAME = 3;

/**
 * The same paper as somebody else would get it: with another name, and with other numbers where the paper has any. Nothing
 * where the paper names nobody.
 */
export function writeForSomebodyElse({ text, truth }: MadeDocument, seed: number): string | null {
  const names = (truth.get('owner') ?? []).flatMap(({ alternatives }) => alternatives);
  const words = new Set(
    names.flatMap((name) => name.split(/[^\p{L}]+/u)).filter((word) => word.length >= MIN_NAME),
  );
  let written = text;
  for (const [place, word] of [...words].entries()) {
    const other = OTHER_NAMES[(seed + place) % OTHER_NAMES.length] ?? '';
    written = written.replace(wholeWord(word), (found) =>
      found === found.toUpperCase() ? other.toUpperCase() : other,
    );
  }
  return written === text ? null : renumber(written, numbersOf(truth), seed);
}

/**
 * The next paper about the same matter: a month or a year later, with a number of its own. Every third one is about the
 * same sums, as a rent or a subscription is. Nothing where the paper has no date.
 */
export function writeNextIssue({ text, truth }: MadeDocument, seed: number): string | null {
  const written = seed % 2 === 0 ? aMonthLater(text) : aYearLater(text);
  if (written === text) return null;
  const numbers = numbersOf(truth, OWN_NUMBERS);
  return renumber(seed % 3 === 0 ? written : withOtherSums(written), numbers, seed);
}

function numbersOf(truth: MadeDocument['truth'], kinds = /./): string[] {
  return (truth.get('number') ?? [])
    .flatMap(({ alternatives }) => alternatives)
    .flatMap((told) => {
      const [, kind = '', value = ''] = /^(\S+) (.+)$/.exec(told) ?? [];
      return kinds.test(kind) ? [value] : [];
    });
}

/** Each number with other digits, wherever and however it is printed. */
function renumber(text: string, numbers: readonly string[], seed: number): string {
  let written = text;
  for (const number of numbers) {
    const signs = number.match(/[\p{L}\p{N}]/gu) ?? [];
    if (signs.length < 4) continue;
    written = written.replace(new RegExp(signs.join('[ ./-]?'), 'gi'), (found) =>
      withOtherDigits(found, seed),
    );
  }
  return written;
}

function withOtherDigits(number: string, seed: number): string {
  return number.replace(/\d/g, (digit) => String((Number(digit) + 1 + (seed % 8)) % 10));
}

function aYearLater(text: string): string {
  return text.replace(/(?<!\d)20[0-4]\d(?!\d)/g, (year) => String(Number(year) + 1));
}

function aMonthLater(text: string): string {
  const nextMonth = (month: string) => String((Number(month) % 12) + 1).padStart(month.length, '0');
  const later = text
    .replace(
      /(?<![\d./-])(\d{1,2}[./-])(0?[1-9]|1[0-2])([./-](?:20)?\d{2})(?!\d)/g,
      (_, day, month, year) => day + nextMonth(month) + year,
    )
    .replace(/(?<!\d)(20\d{2}-)(0[1-9]|1[0-2])(?!\d)/g, (_, year, month) => year + nextMonth(month))
    .replace(
      new RegExp(`\\b(${MONTHS.map((name) => `${name}|${name.slice(0, 3)}`).join('|')})\\b`, 'gi'),
      (name) => {
        const next =
          MONTHS[
            (MONTHS.findIndex((month) => month.slice(0, 3).toLowerCase() === name.slice(0, 3).toLowerCase()) +
              1) %
              12
          ] ?? '';
        const printed = name.length === 3 ? next.slice(0, 3) : next;
        return name === name.toUpperCase() ? printed.toUpperCase() : printed;
      },
    );
  return later === text ? aYearLater(text) : later;
}

function withOtherSums(text: string): string {
  return text.replace(/(?<![\d.,/-])\d[\d., ]*[.,]\d{2}(?![\d.,/-])/g, (sum) => withOtherDigits(sum, 1));
}

function wholeWord(word: string): RegExp {
  return new RegExp(`(?<!\\p{L})${word}(?!\\p{L})`, 'giu');
}

import type { PassageAnswer } from '@korvano/shared/bridge/document-questions.ts';
import { toIsoDate } from '@korvano/shared/metadata/date-metadata/date-normalization.ts';

/** What is stated, without the lines that it was read from: they may hold the right value beside a wrong one. */
export const withoutLines = ({ answer, citations }: Pick<PassageAnswer, 'answer' | 'citations'>): string =>
  citations
    .filter(({ source }) => source === 'metadata')
    .reduce((told, { quote }) => told.replaceAll(`: ${quote}`, ''), answer);

const WRITTEN_DATE =
  /\p{L}{3,9}\.? \d{1,2}(?:st|nd|rd|th)?,? \d{4}|\d{1,2}(?:st|nd|rd|th)?[ -]\p{L}{3,9}\.?,?[ -]\d{4}|\d{1,4}[./-]\d{1,2}[./-]\d{1,4}/gu;

/** A day as a paper or a question writes it, the month first where it cannot be the second number. */
const dayOf = (text: string): string | null =>
  toIsoDate(text) ?? toIsoDate(text.replace(/^(\d{1,2})([./-])(1[3-9]|2\d|3[01])\2(\d{4})$/, '$4-$1-$3'));

const LEAST_NUMBER = 5;
const withoutBlanks = (text: string): string => text.replace(/\s/g, '');

/** Whether the text holds what was wanted, however a day, a number or a sum is written: 64.2 USD for $64.20. */
export function tells(text: string, wanted: string): boolean {
  const day = dayOf(wanted);
  const number = /\d/.test(wanted) ? withoutBlanks(wanted) : '';
  if (number.length >= LEAST_NUMBER && withoutBlanks(text).includes(number)) return true;
  if (text.includes(wanted) || (day && text.includes(day))) return true;
  if (day) return (text.match(WRITTEN_DATE) ?? []).some((date) => dayOf(date) === day);
  const [, sum] = /^[$£€]?(\d[\d,. ]*)$/.exec(wanted) ?? [];
  const sums = sum ? readingsOf(sum) : [];
  return (text.match(/\d(?:[\d,. ]*\d)?/g) ?? []).some((one) =>
    readingsOf(one).some((reading) => sums.includes(reading)),
  );
}

/** "1,234.56", and "1 234,56" as it is printed in much of Europe. */
const readingsOf = (sum: string): readonly number[] =>
  [sum.replaceAll(',', ''), sum.replace(/[ .]/g, '').replace(',', '.')].map(Number).filter(Number.isFinite);

import { findDates } from '@korvano/shared/metadata/date-metadata/find-dates.ts';
import { parseAmount, readLineAmounts } from '@korvano/shared/metadata/financial-metadata/amount-tokens.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { readQuestion } from '../../../domain/answers/asked-question.ts';
import { type RankedQuote, rankQuotes } from '../../../domain/answers/rank-quotes.ts';

export type PrintedLine = RankedQuote<{ readonly text: string }> & {
  /** 0 where nothing on the paper comes closer to the question. */
  readonly place: number;
};

/** In characters: what a paper is stands on its first pages, and a book would hold up the window. */
const BEGINNING = 60_000;

/** The line on which a text prints a stored value; of several the one that says most of what was asked. */
export function findPrintedLine(question: string, text: string, value: string): PrintedLine | undefined {
  const ranked = rankQuotes(readQuestion(question), [{ text: text.slice(0, BEGINNING) }]);
  const isPrintedOn = printOf(value);
  const place = ranked.findIndex((quote) => isPrintedOn(quote.text));
  const found = ranked[place];
  return found && { ...found, place };
}

function printOf(value: string): (line: string) => boolean {
  if (/^\d{4}-\d\d-\d\d$/.test(value))
    // "03/04/2027" is a day of March or one of April.
    return (line) =>
      (['day-first', 'month-first'] as const).some((order) =>
        findDates(line, order).some((date) => date.value === value),
      );
  const [, sum] = /^(-?\d+(?:\.\d+)?) [A-Z]{3}$/.exec(value) ?? [];
  if (sum)
    return (line) =>
      readLineAmounts(line).some(
        ({ rawWhole, rawFraction }) => parseAmount(rawWhole, rawFraction) === Number(sum),
      );
  // A number may be stored without the gaps that it is printed with.
  const withoutGaps = (text: string) => comparableAnyScript(text).replaceAll(' ', '');
  const wanted = withoutGaps(value);
  return (line) => withoutGaps(line).includes(wanted);
}

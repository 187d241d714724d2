import { splitLines } from '../heuristic-extraction/text/metadata-lines.ts';

const MAX_LINES = 400;
const LONGEST_LINE = 300;

/** The months of German and French invoices. */
const MONTHS: Readonly<Record<string, string>> = {
  januar: 'january',
  janvier: 'january',
  februar: 'february',
  février: 'february',
  märz: 'march',
  mars: 'march',
  avril: 'april',
  mai: 'may',
  juni: 'june',
  juin: 'june',
  juli: 'july',
  juillet: 'july',
  août: 'august',
  septembre: 'september',
  oktober: 'october',
  octobre: 'october',
  novembre: 'november',
  dezember: 'december',
  décembre: 'december',
};
/** "17. April 2026", "2 juillet 2026" */
const WRITTEN_DAY = /\b(\d{1,2})\.? (\p{L}{3,9}) (?=\d{4}\b)/gu;

export function linesOfInvoice(text: string): string[] {
  return splitLines(text)
    .slice(0, MAX_LINES)
    .map((line) => line.slice(0, LONGEST_LINE).trim())
    .filter(Boolean);
}

/** The line with its written days as the readers of dates know them. */
export function withEnglishDays(line: string): string {
  return line.replace(
    WRITTEN_DAY,
    (_, day: string, month: string) => `${day} ${MONTHS[month.toLowerCase()] ?? month} `,
  );
}

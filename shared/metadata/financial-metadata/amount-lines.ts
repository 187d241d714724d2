import { columnsOf } from '../../text/columns.ts';
import { FIGURE, NO_CENTS } from './figures.ts';
import { hasAnyKeyword, STRONG_FINANCIAL_KEYWORDS, WEAK_FINANCIAL_KEYWORDS } from './financial-vocabulary.ts';
import { SIGN_BEFORE_FIGURE, SIGN_BEHIND_FIGURE } from './printed-signs.ts';

const FIGURE_WITH_CENTS = String.raw`\d[\d,]*\.\d{2}|\d{1,3}(?:[. \u00a0\u202f]\d{3})*,\d{2}`;

/** A line that is nothing but an amount. A bare number without cents or groups is none. */
const MONEY_ONLY_LINES: readonly RegExp[] = [
  new RegExp(String.raw`^(?:-\s*)?${SIGN_BEFORE_FIGURE}\.?\s*(?:${FIGURE})(?:${NO_CENTS})?$`, 'u'),
  new RegExp(String.raw`^(?:${FIGURE_WITH_CENTS})(?:\s*${SIGN_BEHIND_FIGURE})?$`, 'u'),
  /^\d{1,3}(?:,\d{2,3})+$/,
];

const LONGEST_CAPTION = 60;
const LONGEST_WEAK_CAPTION = 40;

/** Abbreviations whose point ends no sentence, and currencies that begin none. */
const ABBREVIATION = String.raw`\b(?:Mr|Mrs|Ms|Dr|St|No|Nos|Rs|Inc|Ltd|Co|Corp|Jr|Sr|vs|approx|incl|excl|[A-Z])`;
const SENTENCE_BREAK_PATTERN = new RegExp(
  String.raw`(?<!${ABBREVIATION})[.;]\s+(?=[A-Z])(?!${SIGN_BEFORE_FIGURE})`,
  'u',
);

/** Puts a money caption and the amount printed under it on one line. */
export function foldCaptionAboveAmount(text: string): string {
  const lines = text.split('\n');
  const folded: string[] = [];
  for (let index = 0; index < lines.length; index++) {
    const line = lines[index] ?? '';
    const fields = fieldsOfRow(line, lines[index + 1] ?? '', lines[index + 2] ?? '');
    if (fields) {
      folded.push(...fields);
      index++;
      continue;
    }
    const joint = jointOf(line.trim(), (lines[index + 1] ?? '').trim());
    if (joint === null) folded.push(line);
    else folded.push(`${line.trim()}${joint}${lines[++index]?.trim()}`);
  }
  return folded.join('\n');
}

/** "Statement date  Amount due" over "3 May 2026  $41.20" as a line for each caption; null where the rows are no such pair. */
function fieldsOfRow(line: string, below: string, next: string): string[] | null {
  const [captions, values] = [columnsOf(line), columnsOf(below)];
  const isMoney = (value: string) => MONEY_ONLY_LINES.some((pattern) => pattern.test(value));
  const isPair =
    captions.length > 1 &&
    captions.length === values.length &&
    !/\d/.test(line) &&
    values.some(
      (value, column) => isMoney(value) && hasAnyKeyword(captions[column] ?? '', WEAK_FINANCIAL_KEYWORDS),
    ) &&
    // More money below belongs to the rows of a list.
    !columnsOf(next).some(isMoney);
  return isPair ? captions.map((caption, column) => `${caption}: ${values[column]}`) : null;
}

/** Parts a line, so that the words of one sentence say nothing about the amounts of the next. */
export function splitSentences(line: string): string[] {
  return line
    .split(SENTENCE_BREAK_PATTERN)
    .map((sentence) => sentence.trim())
    .filter(Boolean);
}

/** What joins a caption to the amount below it, or null when the two do not belong together. */
function jointOf(caption: string, below: string): string | null {
  if (!caption || caption.length > LONGEST_CAPTION || /\p{Sc}/u.test(caption)) return null;
  if (!MONEY_ONLY_LINES.some((pattern) => pattern.test(below))) return null;
  if (hasAnyKeyword(caption, STRONG_FINANCIAL_KEYWORDS)) return ': ';
  const isWeak = caption.length <= LONGEST_WEAK_CAPTION && hasAnyKeyword(caption, WEAK_FINANCIAL_KEYWORDS);
  return isWeak ? '  ' : null;
}

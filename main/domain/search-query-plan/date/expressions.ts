/*
 * Finds the stretches of a search that look like dates, without working out which days they mean.
 * Patterns built from the calendar names run over the masked text, joined by misspelt relative
 * days that the spelling helper recognises. The hits are sorted by position, and those lying
 * within another are dropped, so callers get an ordered list.
 */
import { literalMask, type Span } from '../evidence.ts';
import { isInside, matchSpans, occurrencesOf } from '../patterns.ts';
import { MONTHS, SEASONS, WEEKDAYS } from './calendar-names.ts';
import { relativeDay } from './spelling.ts';

/**
 * A month standing alone counts only when written in full; "jan" needs a day, a year or a word
 * such as "next" beside it.
 */
const FULL_MONTH = MONTHS.join('|');
const MONTH = `(?:${MONTHS.flatMap((month) => [month, month.slice(0, 3)]).join('|')})`;
const WEEKDAY = `(?:${WEEKDAYS.join('|')})`;
const SEASON = `(?:${Object.keys(SEASONS).join('|')})`;
const DAY = String.raw`\d{1,2}(?:st|nd|rd|th)?`;
const COUNT = String.raw`(?:\d+|a|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve)`;
const QUARTER = '(?:the )?(?:first|second|third|fourth) quarter(?: of)?';
const HALF = '(?:the )?(?:first|second) half(?: of)?';

/** How people write dates in a search. What `resolveDatePhrase` cannot read leads to a question back. */
const EXPRESSIONS: readonly string[] = [
  String.raw`\d{4}[-/]\d{1,2}[-/]\d{1,2}`,
  String.raw`(?:q[1-4]|${QUARTER}|${HALF}) \d{4}`,
  String.raw`(?:the )?end of [a-z]+ \d{4}`,
  '(?:the )?end of (?:(?:the|this|next|last) )?(?:week|month|year)',
  '(?:rest of )?(?:last|this|next) week',
  '(?:the )?coming week',
  String.raw`${DAY}[ ./-](?:of )?${MONTH}[ ./-]\d{4}`,
  String.raw`${MONTH} ${DAY},? \d{4}`,
  String.raw`${MONTH}[ -]\d{4}`,
  `(?:next|last|this) (?:${MONTH}|${SEASON})`,
  `next ${WEEKDAY}`,
  `(?:the )?(?:next|coming|last|past) ${COUNT} (?:day|week|month|year)s?`,
  `(?:within|in) (?:the )?(?:next )?${COUNT} (?:day|week|month|year)s?`,
  '(?:last|this|next) (?:month|year)',
  `today|tomorrow|yesterday|${WEEKDAY}`,
  'soon|shortly',
  String.raw`\d{1,2}[/.-] ?\d{1,2}[/.-] ?\d{4}`,
  String.raw`${SEASON}(?: of)? \d{4}`,
  `${DAY} (?:of )?${MONTH}`,
  `${MONTH} ${DAY}`,
  FULL_MONTH,
  String.raw`\d{4}`,
];

/** The dates that the search names outside double quotes, in order; the longest reading of each stretch. */
export function locateDateExpressions(query: string): Span[] {
  const text = literalMask(query);
  const misspelt = matchSpans(text, /\b[a-z]{6,10}\b/giu).filter((word) => relativeDay(word.text) !== null);
  // At equal starts the longer span comes first, so a covering span precedes what it covers. In "5
  // march 2025" the full date comes before "5 march", "march 2025", "march" and "2025", which are
  // then dropped as lying inside it.
  const found = [
    ...misspelt,
    ...EXPRESSIONS.flatMap((expression) => matchSpans(text, occurrencesOf(expression))),
  ].sort((left, right) => left.start - right.start || right.end - left.end);
  return found.filter((span, place) => !found.slice(0, place).some((earlier) => isInside(span, earlier)));
}

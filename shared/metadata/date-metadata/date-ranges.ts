import type { DateFieldKey } from '../records/field-candidate.ts';
import type { DateRoleCandidate } from './date-choice.ts';
import { COVERAGE_PERIOD_PATTERN } from './date-scores.ts';
import { isCaptioned, type LineDate } from './line-dates.ts';

const RANGE_SCORE = 8;
const OWN_POINTS = 2;
export const RANGE_CONFIDENCE = 0.9;
const STATEMENT_RANGE =
  /\b(?:statement|period|employed|transactions?|kontoauszug|abrechnungszeitraum|relevé de|période)\b/;
/** "From 1 May 2026 to 31 May 2026" is a field of its own. Behind other words it is the time of anything. */
const BARE_RANGE =
  /(?:^|\s{2})(?:(?:du|vom|valable|\/|amount|due|bill(?:ing|ed)|charges?|usage|supply|cover(?:age)?|services?|valid) )*from\b/i;
/** The caption of the paper's own time, whatever other times it tells of. */
const OWN_PERIOD = /\b(?:billing|statement|bill|invoice|service|pay) period\b|\babrechnungszeitraum\b/;
const GOES_ON = /^\s*\p{Ll}+ \p{Ll}/u;
/** The time for which a rate holds. */
const RATE = /^\s*\d+(?:\.\d+)?\s*%/;
/** A school's term ends without anything expiring. */
const TERM =
  /\b(?:(?<!\b(?:winter|spring|summer|autumn|fall|school|academic)(?: \d{4})? )term|validity|tenancy|lease|licen[cs]e is granted|valid(?: from)?(?=:? \d)|contract period|rental period)\b/;
/** What stands between the two ends of a time: "to 23:59 hrs of". */
const RANGE_JOINER =
  /^[^a-z]*(?:to|through|thru|until|till|up\s?to|and|ending|bis|au|[-–—])(?![a-z]).{0,30}?\d/i;
/** What stands between two dates of a sentence that tells of two days. */
const SENTENCE = /\p{Ll}{2,} \p{Ll}{2,}/u;

/** Whether the words between two dates of a line make them the first and the last day of a time. */
export function isSpan(first: LineDate | undefined, last: LineDate | undefined): boolean {
  return Boolean(first && last && first.value <= last.value && RANGE_JOINER.test(last.own));
}

/** What a line with several dates says about the time between them. */
export function readRange(
  line: string,
  dates: readonly LineDate[],
  heading: string,
  evidenceLower: string,
): DateRoleCandidate[] {
  const end = dates.findIndex((date, place) => isSpan(dates[place - 1], date));
  const first = dates[end < 0 ? 0 : end - 1]?.value;
  const second = dates[end < 0 ? 1 : end]?.value;
  // Dates with captions of their own span nothing.
  if (
    !first ||
    !second ||
    first > second ||
    (end < 0 && dates.some(({ own }, place) => isCaptioned(own) || (place > 0 && SENTENCE.test(own))))
  )
    return [];
  const context = `${heading} ${evidenceLower}`;
  const candidate = (role: DateFieldKey, value: string): DateRoleCandidate => ({
    role,
    value,
    evidence: line,
    score: RANGE_SCORE + (OWN_PERIOD.test(context) ? OWN_POINTS : 0),
    confidence: RANGE_CONFIDENCE,
  });
  const rest = line.slice(
    dates.slice(0, end < 0 ? 2 : end + 1).reduce((length, { own }) => length + own.length, 0),
  );
  const isAlone = dates[0]?.before.trim() === '' && rest.trim() === '' && /\bthrough\b/.test(evidenceLower);
  const isStatement =
    (STATEMENT_RANGE.test(context) || isAlone || (BARE_RANGE.test(line) && !GOES_ON.test(rest))) &&
    !RATE.test(rest);
  return [
    ...(isStatement ? [candidate('statementStartDate', first), candidate('statementEndDate', second)] : []),
    ...(TERM.test(context) ? [candidate('expiryDate', second)] : []),
    ...(COVERAGE_PERIOD_PATTERN.test(context)
      ? [candidate('issueDate', first), candidate('expiryDate', second)]
      : []),
  ];
}

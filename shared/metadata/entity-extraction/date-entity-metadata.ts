import { cleanText } from '../../text/text-forms.ts';
import { monthNumber } from '../date-metadata/month-names.ts';
import { parseTwoDigitYear, recentIsoDateOf } from '../date-metadata/printed-dates.ts';
import type { DateCandidate, DateFieldKey } from '../records/field-candidate.ts';
import type { DateConflict, DateDecision, DateFieldDecision } from '../records/field-decision.ts';
import { roleTargets } from './entity-role-policy.ts';

/** How a printed date was read. */
export interface DateReading {
  /** An ISO date; null when the text is no day from 1900 to 2100. */
  readonly value: string | null;
  /** Day and month may as well be the other way round. */
  readonly ambiguous: boolean;
  readonly reading: 'day_first' | 'month_first' | 'explicit' | null;
}

const YEAR_FIRST = /^(\d{4})[/.-](\d{1,2})[/.-](\d{1,2})$/;
const DAY_AND_MONTH = /^(\d{1,2})[/.-](\d{1,2})[/.-](\d{2,4})$/;
const DAY_THEN_NAME = /^(\d{1,2}) ([a-z]+) (\d{4})$/i;
const NAME_THEN_DAY = /^([a-z]+) (\d{1,2}),? (\d{4})$/i;

/** The day that the printed text of a date entity names, in ISO form. */
export function normalizeDateEntityValue(value: unknown): string | null {
  return describeDateEntityValue(value).value;
}

/** The same day, and how it was read. The first form that the text has decides. */
export function describeDateEntityValue(value: unknown): DateReading {
  const text = cleanText(value);
  const yearFirst = YEAR_FIRST.exec(text);
  if (yearFirst) return explicit(yearFirst[1], Number(yearFirst[2]), yearFirst[3]);
  const numeric = DAY_AND_MONTH.exec(text);
  if (numeric) return readDayAndMonth(Number(numeric[1]), Number(numeric[2]), numeric[3] ?? '');
  const dayFirst = DAY_THEN_NAME.exec(text);
  if (dayFirst) return explicit(dayFirst[3], monthNumber(dayFirst[2] ?? ''), dayFirst[1]);
  const monthFirst = NAME_THEN_DAY.exec(text);
  return explicit(monthFirst?.[3], monthNumber(monthFirst?.[1] ?? ''), monthFirst?.[2]);
}

/** The field that a date in that role fills. */
export function dateRoleToField(role: string | null | undefined): DateFieldKey | null {
  return roleTargets('date', cleanText(role)).dateField;
}

type DateFields = DateDecision['fields'];

interface DateClaim {
  readonly field: DateFieldKey;
  readonly best: DateCandidate;
}

/**
 * Settles which field keeps a day that is the best claim of several. The weaker fields keep their candidates of
 * that day for a review.
 */
export function arbitrateDuplicateDates(fields: DateFields): {
  readonly fields: DateFields;
  readonly conflicts: readonly DateConflict[];
} {
  const claimsByDay = new Map<string, DateClaim[]>();
  for (const field of Object.keys(fields) as DateFieldKey[]) {
    const best = bestClaim(fields[field].candidates ?? []);
    if (best) claimsByDay.set(best.value, [...(claimsByDay.get(best.value) ?? []), { field, best }]);
  }
  const arbitrated: Record<DateFieldKey, DateFieldDecision> = { ...fields };
  const conflicts: DateConflict[] = [];
  for (const [value, claims] of claimsByDay) {
    const [winner, ...others] = claims
      .sort((a, b) => compareClaims(a.best, b.best) || (a.field < b.field ? -1 : 1))
      .map(({ field }) => field);
    if (!winner || others.length === 0) continue;
    for (const field of others) arbitrated[field] = demote(fields[field], value, winner);
    conflicts.push({ value, winner, demoted: others });
  }
  return { fields: arbitrated, conflicts };
}

function bestClaim(candidates: readonly DateCandidate[]): DateCandidate | undefined {
  return candidates.filter(({ value }) => value !== '').sort(compareClaims)[0];
}

/** The stronger one first. */
function compareClaims(a: DateCandidate, b: DateCandidate): number {
  return b.confidence - a.confidence || (b.score ?? 0) - (a.score ?? 0);
}

function demote(decision: DateFieldDecision, day: string, winner: DateFieldKey): DateFieldDecision {
  const candidates = decision.candidates?.map((candidate) =>
    candidate.value === day
      ? ({
          ...candidate,
          status: 'needs_review',
          reason: 'same_date_claimed_by_stronger_field',
          conflictsWith: winner,
        } as const)
      : candidate,
  );
  return { ...decision, ...(candidates && { candidates }), ambiguous: true };
}

/** The day comes first wherever it can. */
function readDayAndMonth(first: number, second: number, printedYear: string): DateReading {
  const year = Number(printedYear) < 100 ? parseTwoDigitYear(printedYear) : Number(printedYear);
  const dayFirst = recentIsoDateOf(year, second, first);
  const monthFirst = recentIsoDateOf(year, first, second);
  if (dayFirst) return { value: dayFirst, ambiguous: monthFirst !== null, reading: 'day_first' };
  return { value: monthFirst, ambiguous: false, reading: monthFirst ? 'month_first' : null };
}

function explicit(year = '', month = 0, day = ''): DateReading {
  const value = recentIsoDateOf(Number(year), month, Number(day));
  return { value, ambiguous: false, reading: value ? 'explicit' : null };
}

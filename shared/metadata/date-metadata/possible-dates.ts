import type { DateFieldKey } from '../records/field-candidate.ts';

/**
 * By how many days a date that tells of the past may lie after the day on which the paper was read. Where it was written
 * it may have been tomorrow, and a policy is dated by the day on which it begins.
 */
const DAYS_AHEAD: { readonly [Field in DateFieldKey]?: number } = {
  dateOfBirth: 1,
  generatedDate: 1,
  issueDate: 45,
  registrationDate: 45,
};
const DAY_MS = 86_400_000;

/** Whether the calendar allows the date, whoever read it. Both days are ISO dates, or instants that begin with one. */
export function isPossibleDate(field: string, isoDate: string, readOn: string): boolean {
  const ahead = Object.hasOwn(DAYS_AHEAD, field) ? DAYS_AHEAD[field as DateFieldKey] : undefined;
  if (ahead === undefined) return true;
  const days = (Date.parse(isoDate.slice(0, 10)) - Date.parse(readOn.slice(0, 10))) / DAY_MS;
  return !(days > ahead);
}

/** The date that was meant, or null where there can be none: a year of birth in two figures is one of the past. */
export function possibleDate(
  field: string,
  isoDate: string,
  readOn: string,
  evidence: string | null | undefined,
): string | null {
  if (isPossibleDate(field, isoDate, readOn)) return isoDate;
  const year = isoDate.slice(0, 4);
  const isShort = field === 'dateOfBirth' && Boolean(evidence) && !evidence?.includes(year);
  return isShort ? `${Number(year) - 100}${isoDate.slice(4)}` : null;
}

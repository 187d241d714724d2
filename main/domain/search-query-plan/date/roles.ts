import type { DateField } from '../search-plan.ts';
import { MONTHS, WEEKDAYS } from './calendar-names.ts';

/** What follows a word such as "added" where it tells of a day. */
const WHEN =
  '(?:on|in|since|before|after|between|during|within|today|yesterday|last|this|(?:over |in )?the (?:last|past))';

/** What follows "ends" or "to pay" where it tells of a day to come. */
const BY_WHEN = '(?:on|in|before|after|by|within|next|this|tomorrow|today)';

const RECENTLY_ADDED = '(?:recently|newly|just) (?:added|uploaded|scanned|imported|saved)';

/** Words that name the date and the time in one. */
export const SELF_DATED: Readonly<Partial<Record<DateField, RegExp>>> = {
  expiry: /\b(?:about to (?:expire|run out|lapse)|running out)\b/iu,
  paymentDue: /\boverdue\b/iu,
  imported: new RegExp(String.raw`\b${RECENTLY_ADDED}\b`, 'iu'),
};

/** The wording that introduces each date; found inside longer words too. */
export const DATE_ROLES: Readonly<Record<DateField, string>> = {
  expiry: [
    String.raw`due to expir\w*`,
    String.raw`expir\w*`,
    String.raw`r[ua]ns? out`,
    'running out',
    String.raw`laps\w*`,
    'valid (?:until|till)',
    'ceases? to be valid',
    String.raw`\bend(?:s|ing)?(?= ${BY_WHEN}\b)`,
  ].join('|'),
  renewal: String.raw`renew\w*`,
  paymentDue: String.raw`due(?! to expir)|payable|payment deadline|\b(?:to pay|to be paid|(?:i|we) owe)(?= ${BY_WHEN}\b)`,
  issue: String.raw`issued|issue date|\bdated\b`,
  imported: String.raw`imported|import date|${RECENTLY_ADDED}|\b(?:add(?:ed)?|upload(?:ed)?|scan(?:ned)?|saved?)(?= ${WHEN}\b)`,
};

export const DATE_FIELDS = Object.keys(DATE_ROLES) as DateField[];

/** Finds every wording of the date in turn. */
export function rolePattern(field: DateField): RegExp {
  return new RegExp(DATE_ROLES[field], 'giu');
}

const CALENDAR_WORDS: ReadonlySet<string> = new Set([
  ...MONTHS,
  ...WEEKDAYS,
  'today',
  'tomorrow',
  'yesterday',
]);

/** Whether a supposed name is a word of the calendar ("documents from May"). */
export function isCalendarEntityValue(value: string): boolean {
  return CALENDAR_WORDS.has(value.trim().toLowerCase());
}

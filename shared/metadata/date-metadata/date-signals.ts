import { textOf } from '../../text/text-forms.ts';
import { type CalendarDay, dayNumber, isoDay } from '../../time/calendar-days.ts';
import type { ExtractedDates } from '../records/extraction-result.ts';
import type { DateFieldKey } from '../records/field-candidate.ts';
import { type ScanLimits, selectScanLines } from '../scan-lines.ts';
import { DATE_ROLES, hasDateKeyword, OTHER_DATE_CAPTIONS, ROLE_CONFIG } from './date-roles.ts';
import {
  COVERAGE_PERIOD_PATTERN,
  captionScores,
  dateScore,
  isCeremonial,
  isGenericDateLine,
  isOfOther,
  isPlaceInSeries,
  LAST_DAY,
} from './date-scores.ts';
import {
  DATE_TOKEN_REGEX,
  expandSharedYearRanges,
  findDateToken,
  isAmbiguousNumericDate,
  normalizeDateToken,
} from './date-tokens.ts';
import { MONTH_NAMES } from './month-names.ts';
import {
  type DateOrder,
  japaneseDateToIsoDate,
  monthNameToIsoDate,
  numericTokenToIsoDate,
} from './printed-dates.ts';

export interface DateSignalOptions extends ScanLimits {
  /** Reads what the other converters leave: pass the one of `date-normalization`. */
  readonly toIsoDate: (value: string) => string | null;
  /** Dates yet to come tell an expiry from an issue. */
  readonly today: CalendarDay;
  readonly dateOrder?: DateOrder;
  /** Leaves a date unread that could be two days, unless `dateOrder` settles it. */
  readonly strictAmbiguousDates?: boolean;
}

/** One reading of one date for one role. */
export interface DateRoleCandidate {
  readonly role: DateFieldKey;
  readonly value: string;
  readonly evidence: string;
  readonly score: number;
  readonly confidence: number;
}

export interface DateRoleSelection {
  readonly value: string | null;
  readonly evidence: string | null;
  readonly confidence: number;
  /** Two different dates scored too closely to choose. */
  readonly ambiguous: boolean;
  readonly candidateCount: number;
  /** Set by whoever fills the role from another reader. */
  readonly source?: string;
  readonly label?: string;
  readonly reason?: string;
}

/** The dates of a text by their roles. */
export interface DateSignals extends ExtractedDates {
  readonly roles: Readonly<Record<DateFieldKey, DateRoleSelection>>;
  readonly candidates: readonly DateRoleCandidate[];
}

const MINIMUM_SCORE = 4;
/** "Date" with words that no rule knows may be that of anything. */
const MINIMUM_ISSUE_SCORE = 6;
/** Two dates whose scores lie no further apart compete. */
const CLOSE_SCORES = 1;
const CERTAIN_SCORE = 9;
const RANGE_SCORE = 8;
const RANGE_CONFIDENCE = 0.9;
const LETTER_SCORE = 6;
const LETTER_DATE_LINES = 6;
const LONE_DATE_LINES = 16;
const OLDEST_LETTER_YEARS = 15;
/** Without a salutation an old date may as well be that of a birth. */
const OLDEST_LONE_YEARS = 5;
const LONGEST_HEADING_WORDS = 4;

const DATED_LINE_WORDS = [
  'date',
  'period',
  'statement',
  'expiry',
  'valid',
  'renew',
  'generated',
  'printed',
  'issued',
  'registered',
  'registration',
  'executed',
  'from',
  'to',
];
const STATEMENT_RANGE =
  /\b(?:statement|period|employed|transactions?|kontoauszug|abrechnungszeitraum|relevé de|période)\b/;
/** "From 1 May 2026 to 31 May 2026" is a field of its own. Behind other words it is the time of anything. */
const BARE_RANGE =
  /(?:^|\s{2})(?:(?:du|vom|valable|\/|amount|due|bill(?:ing|ed)|charges?|usage|supply|cover(?:age)?|services?|valid) )*from\b/i;
const GOES_ON = /^\s*\p{Ll}+ \p{Ll}/u;
/** The time for which a rate holds. */
const RATE = /^\s*\d+(?:\.\d+)?\s*%/;
/** What stands below the day of a hearing, a visit or a concert. A receipt has but the time. */
const APPOINTMENT =
  /^(?:venue|arriv(?:e|al)|come to|doors?(?: open)?|show(?: ?time)?|kick-?off)\b|\bcourt ?room\b|^time\b[^\n]*\n(?:\d[^\n]*\n)?(?:where|place|clinic|ward|room|test cent(?:re|er))\b/im;
const APPOINTMENT_LINES = 3;
/** A school's term ends without anything expiring. */
const TERM =
  /\b(?:(?<!\b(?:winter|spring|summer|autumn|fall|school|academic)(?: \d{4})? )term|validity|tenancy|lease|licen[cs]e is granted|valid(?: from)?(?=:? \d)|contract period|rental period)\b/;
/** What stands between the two ends of a time: "to 23:59 hrs of". */
const RANGE_JOINER =
  /^[^a-z]*(?:to|through|thru|until|till|up\s?to|and|ending|bis|au|[-–—])(?![a-z]).{0,30}?\d/i;
/** "Date of Marriage" in the cell beside it. */
const OTHER_DAY = /\bdate of (?!issue|this|letter|report|notice)/i;
/** What stands between two dates of a sentence that tells of two days. */
const SENTENCE = /\p{Ll}{2,} \p{Ll}{2,}/u;
/** A short line that begins with a date, perhaps with the number of the page behind it. */
const RUNNING_HEAD =
  /^[^\S\n]*((?:\d|[A-Z][a-z]{2,8}\.? \d)[^\n]{5,24}?)(?:[^\S\n](?:\S[^\S\n])?page[^\S\n]\d[^\n]{0,12})?[^\S\n]*$/gim;
const FEWEST_PAGES = 3;
/** No caption within the text speaks as clearly. */
const RUNNING_SCORE = 14;
/** A statement that is written on its last day keeps the end of its period. */
const RUNNING_CONFIDENCE = RANGE_CONFIDENCE - 0.01;
/** "12:00 hours" in front of the date. */
const HOUR_OF_COVER = /^\d{1,2}[:.]\d{2} ?(?:hours|hrs)$/i;
const SALUTATION =
  /^\s*(?:dear|hello|hi|sehr geehrte[rs]?|guten tag|liebe[rs]?|bonjour|ch[eè]re?|madame|monsieur|estimad[oa]|geachte)[\s,]+\S/i;
const WRITTEN_IN_FULL = new RegExp(String.raw`\b(?:${MONTH_NAMES.join('|')})\b.*\b20\d{2}\b`, 'i');
const COLUMN_BREAK = /\s{2,}/;
/** "Effective Date: 04/07/2022 Expiration Date:", where the last caption has no date. */
const ENDS_IN_EMPTY_FIELD = /:\s*$/;
/** "Basel, 1 July 2020" is a letter's own day, whatever other days it tells of. */
const PLACE_AND_DAY = /^\s*\p{Lu}\p{Ll}[\p{L} .'-]{1,28},\s*(?:den |le |the )?#[\s.]*$/u;
/** "Lyon, 3 June 2026" and "12/05/2026 19:42", with a # for the date. */
const PLACE_AND_TIME =
  /^\s*(?:\p{Lu}[\p{L} .'-]{1,30},\s*)?(?:the )?#[\s,.]*(?:\d{1,2}:\d{2}(?::\d{2})?\s*(?:[ap]\.?m\.?)?)?\s*$/u;
/** A new sentence tells of another day. A pipe parts fields only in front of a caption: it often stands behind one. */
const FIELD_BREAK =
  /\s[·•]\s|\s\|\s(?=\p{Lu}[\p{L} ]{1,25}:)|(?<=[\p{L}\d]{2}\.)\s+(?=(?:It|They|This|The|Your|You)\s)/u;

/** Reads which printed date fills which role. Throws when `toIsoDate` is missing. */
export function extractDateSignals(rawText: unknown, options: DateSignalOptions): DateSignals {
  if (typeof options?.toIsoDate !== 'function') {
    throw new TypeError('extractDateSignals requires a toIsoDate(value) function.');
  }
  const lines = selectScanLines(rawText, options, pickDatedLines)
    .flatMap((line) => line.split(FIELD_BREAK))
    .map((field) => expandSharedYearRanges(field.trim()))
    .filter(Boolean);
  const candidates = [
    ...lines.flatMap((line, index) => readLine(line, index, lines, options)),
    ...readLetterDate(lines, options),
    ...readRunningHead(rawText, options),
  ];
  const select = (role: DateFieldKey) =>
    selectRoleCandidate(
      candidates.filter((candidate) => candidate.role === role),
      role === 'issueDate' ? MINIMUM_ISSUE_SCORE : MINIMUM_SCORE,
      role,
    );
  const roles = Object.fromEntries(DATE_ROLES.map((role) => [role, select(role)])) as DateSignals['roles'];
  return {
    issueDate: roles.issueDate.value,
    dateOfBirth: roles.dateOfBirth.value,
    expiryDate: roles.expiryDate.value,
    renewalDate: roles.renewalDate.value,
    generatedDate: roles.generatedDate.value,
    eventDate: roles.eventDate.value,
    registrationDate: roles.registrationDate.value,
    statementStartDate: roles.statementStartDate.value,
    statementEndDate: roles.statementEndDate.value,
    roles,
    candidates,
  };
}

/** A line of a long text that says what its date is, with its neighbours where they say it. */
function pickDatedLines(lines: readonly string[], index: number): readonly string[] {
  const line = lines[index] ?? '';
  if (!findDateToken(line)) return [];
  const around = neighbourhood(lines, index);
  if (isCeremonial(around.join(' '))) {
    return [...around.filter((_, place) => around[place] !== line), line];
  }
  const lower = line.toLowerCase();
  return DATED_LINE_WORDS.some((word) => lower.includes(word)) ? [line] : [];
}

function readLine(
  line: string,
  index: number,
  lines: readonly string[],
  options: DateSignalOptions,
): DateRoleCandidate[] {
  const dates = datesOf(line, options);
  if (dates.length === 0) return [];
  const around = neighbourhood(lines, index).join(' ');
  const evidence = isCeremonial(around) && !isCaptioned(line) ? around : line;
  const scores = captionScores(evidence);
  const today = dayNumber(options.today);
  // Of dates below two captions, of which one line shows but the second, the last is the end.
  const isRow = dates.length > 1 && dates.slice(1).every(({ own }) => !isCaptioned(own));
  const end = dates.reduce((latest, { value }) => (value > latest ? value : latest), '');
  // "Issued by Tui Asset Management, 1 April 2025 to 31 March 2026": no paper is issued from one day to another.
  const isInRange = (place: number) =>
    [place, place + 1].some((last) => isSpan(dates[last - 1], dates[last]));
  const isDayToCome = isGenericDateLine(line) && isAppointment(lines, index);
  const subject = line.startsWith('It ') ? lines.slice(Math.max(0, index - 2), index).join(' ') : '';
  // "The will dated 4 May 2001 was proved on 7 April 2026": the caption is that of the other day.
  const isMixed = dates.some(({ before }) => isOfOther('issueDate', before, ''));
  const hasOwnCaption = (own: string) =>
    isMixed ||
    (dates.length > 1 && isCaptioned(own)) ||
    (own.includes(':') && ENDS_IN_EMPTY_FIELD.test(line));
  const candidates = dates.flatMap(({ value, own, before }, place) => {
    const ownScores = hasOwnCaption(own) ? captionScores(own) : scores;
    const roles = DATE_ROLES.filter(
      (role) =>
        (role !== 'expiryDate' || !isRow || value === end) &&
        (role !== 'issueDate' || !(isInRange(place) || isDayToCome)) &&
        !isOfOther(role, before, subject),
    );
    return roles.map((role) => {
      const score = ownScores[role] + dateScore(role, value, today);
      return { role, value, evidence, score, confidence: confidenceOf(score) };
    });
  });
  const isTable = datesOf(lines[index + 1] ?? '', options).length > 1;
  const heading = isTable ? '' : headingAbove(lines, index);
  return [...candidates, ...readRange(line, dates, heading, evidence.toLowerCase())];
}

/** A date of a line, and the part of the line that leads to it. */
interface LineDate {
  readonly value: string;
  readonly own: string;
  /** The same without the date. */
  readonly before: string;
}

/** The dates of a line in order, each read by the first converter that can. */
function datesOf(line: string, options: DateSignalOptions): LineDate[] {
  const dates: LineDate[] = [];
  let from = 0;
  for (const { 0: token, index } of line.matchAll(DATE_TOKEN_REGEX)) {
    const text = normalizeDateToken(token);
    const own = line.slice(from, index + token.length);
    if (isLeftUnread(text, options)) continue;
    const value =
      numericTokenToIsoDate(text, options.dateOrder) ??
      monthNameToIsoDate(text) ??
      japaneseDateToIsoDate(text) ??
      options.toIsoDate(text);
    if (!value) continue;
    dates.push({ value, own, before: line.slice(from, index) });
    from = index + token.length;
  }
  return dates;
}

/** Whether the text in front of a date says what the date is. */
function isCaptioned(own: string): boolean {
  const lower = own.toLowerCase();
  return (
    DATE_ROLES.some((role) => hasDateKeyword(lower, ROLE_CONFIG[role].keywords)) ||
    hasDateKeyword(lower, OTHER_DATE_CAPTIONS)
  );
}

function isLeftUnread(token: string, { strictAmbiguousDates, dateOrder }: DateSignalOptions): boolean {
  return strictAmbiguousDates === true && !dateOrder && isAmbiguousNumericDate(token);
}

/** Whether the words between two dates of a line make them the first and the last day of a time. */
function isSpan(first: LineDate | undefined, last: LineDate | undefined): boolean {
  return Boolean(first && last && first.value <= last.value && RANGE_JOINER.test(last.own));
}

/** What a line with several dates says about the time between them. */
function readRange(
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
  const candidate = (role: DateFieldKey, value: string): DateRoleCandidate => ({
    role,
    value,
    evidence: line,
    score: RANGE_SCORE,
    confidence: RANGE_CONFIDENCE,
  });
  const context = `${heading} ${evidenceLower}`;
  const rest = line.slice(
    dates.slice(0, end < 0 ? 2 : end + 1).reduce((length, { own }) => length + own.length, 0),
  );
  const isStatement =
    (STATEMENT_RANGE.test(context) || (BARE_RANGE.test(line) && !GOES_ON.test(rest))) && !RATE.test(rest);
  return [
    ...(isStatement ? [candidate('statementStartDate', first), candidate('statementEndDate', second)] : []),
    ...(TERM.test(context) ? [candidate('expiryDate', second)] : []),
    ...(COVERAGE_PERIOD_PATTERN.test(context)
      ? [candidate('issueDate', first), candidate('expiryDate', second)]
      : []),
  ];
}

/** "1. TERM" above the sentence that states the term. */
function headingAbove(lines: readonly string[], index: number): string {
  const line = lines[index - 1] ?? '';
  return line.split(/\s+/).length <= LONGEST_HEADING_WORDS && !findDateToken(line) ? line.toLowerCase() : '';
}

/**
 * A letter, a bill or a receipt may print its date without a caption: above the salutation, or as the only date that
 * stands alone, perhaps behind the place.
 */
function readLetterDate(lines: readonly string[], options: DateSignalOptions): DateRoleCandidate[] {
  const salutation = lines.findIndex((line) => SALUTATION.test(line));
  const letterhead =
    salutation < 0 ? [] : lines.slice(Math.max(0, salutation - LETTER_DATE_LINES), salutation);
  const isUnderSeal = isCeremonial(lines.join(' '));
  const cells = lines
    .slice(0, isUnderSeal ? 0 : salutation < 0 ? LONE_DATE_LINES : salutation)
    .filter((line) => !OTHER_DAY.test(line))
    .flatMap((line) => line.split(COLUMN_BREAK))
    .filter((cell) => findDateToken(cell));
  const isOne = new Set(cells.map(findDateToken)).size === 1;
  const placed = cells.filter(isPlaceAndDay);
  const first = cells[0] ?? '';
  // Written in full above all others it is the letter's own.
  const isWritten =
    placed.length === 0 &&
    isOnlyDate(first) &&
    WRITTEN_IN_FULL.test(first) &&
    !lines.some((line) => line.includes(first) && /:\s*$/.test(line.slice(0, line.indexOf(first))));
  const lone = isOne || isWritten ? cells.find(isOnlyDate) : placed.length === 1 ? placed[0] : undefined;
  const ofLetter = letterhead.flatMap((line) => line.split(COLUMN_BREAK)).find(isOnlyDate);
  const line = ofLetter ?? (lone && !isDayOfOther(lines, lone) ? lone : undefined);
  const token = normalizeDateToken(findDateToken(line ?? '') ?? '');
  if (!line || isLeftUnread(token, options)) return [];
  const value = numericTokenToIsoDate(token, options.dateOrder) ?? monthNameToIsoDate(token);
  const isLetter = salutation >= 0 || placed.includes(line);
  if (!value || !isRecent(value, options.today, isLetter ? OLDEST_LETTER_YEARS : OLDEST_LONE_YEARS))
    return [];
  return [
    { role: 'issueDate', value, evidence: line, score: LETTER_SCORE, confidence: confidenceOf(LETTER_SCORE) },
  ];
}

/** Whether a date that stands alone is the last day for something, the first hour of a cover or the day of a concert. */
function isDayOfOther(lines: readonly string[], cell: string): boolean {
  const token = findDateToken(cell) ?? '';
  return lines.some((line, index) => {
    const at = line.indexOf(token);
    if (at < 0) return false;
    return (
      LAST_DAY.test(line.slice(0, at)) ||
      HOUR_OF_COVER.test(lines[index - 1] ?? '') ||
      isAppointment(lines, index)
    );
  });
}

function isAppointment(lines: readonly string[], index: number): boolean {
  const below = lines.slice(index + 1, index + 1 + APPOINTMENT_LINES).filter((next) => !findDateToken(next));
  return APPOINTMENT.test(below.join('\n'));
}

/** The date at the head of every page, alone or with the page's number, is that of the whole paper. */
function readRunningHead(rawText: unknown, options: DateSignalOptions): DateRoleCandidate[] {
  const counts = new Map<string, number>();
  for (const [, date = ''] of textOf(rawText).matchAll(RUNNING_HEAD)) {
    const token = findDateToken(date);
    if (token && isOnlyDate(date)) counts.set(token, (counts.get(token) ?? 0) + 1);
  }
  const [[token, count] = ['', 0], ...others] = counts;
  if (others.length > 0 || count < FEWEST_PAGES || isLeftUnread(token, options)) return [];
  const value = numericTokenToIsoDate(token, options.dateOrder) ?? monthNameToIsoDate(token);
  const read = { value, evidence: token, score: RUNNING_SCORE, confidence: RUNNING_CONFIDENCE };
  return value ? [{ ...read, role: 'issueDate', value }] : [];
}

/** Dates that stand alone on cards are also those of a birth or an end. */
function isRecent(value: string, today: CalendarDay, oldest: number): boolean {
  const age = today.year - Number(value.slice(0, 4));
  return age >= 0 && age <= oldest && value <= isoDay(today);
}

function isPlaceAndDay(line: string): boolean {
  const token = findDateToken(line);
  return token !== undefined && PLACE_AND_DAY.test(line.replace(token, '#'));
}

function isOnlyDate(line: string): boolean {
  const token = findDateToken(line);
  return token !== undefined && PLACE_AND_TIME.test(line.replace(token, '#'));
}

function selectRoleCandidate(
  roleCandidates: readonly DateRoleCandidate[],
  minimumScore: number,
  role: DateFieldKey,
): DateRoleSelection {
  const candidates = roleCandidates.toSorted(
    (left, right) => right.score - left.score || right.confidence - left.confidence,
  );
  const candidateCount = candidates.length;
  const [best, second] = candidates;
  if (!best || best.score < minimumScore) {
    return { value: null, evidence: null, confidence: 0, ambiguous: false, candidateCount };
  }
  const isContested =
    second !== undefined &&
    second.score >= minimumScore &&
    best.score - second.score <= CLOSE_SCORES &&
    best.value !== second.value;
  const eligible = candidates.filter(({ score }) => score >= minimumScore);
  const chosen = isContested ? settle(role, best, eligible) : best;
  if (!chosen) {
    const confidence = roundToHundredths(best.confidence * 0.6);
    return { value: null, evidence: null, confidence, ambiguous: true, candidateCount };
  }
  const { value, evidence, confidence } = chosen;
  return { value, evidence, confidence, ambiguous: false, candidateCount };
}

/** The first line captioned just "Date:" gives the issue date; of a series of doses the last one counts. */
function settle(
  role: DateFieldKey,
  best: DateRoleCandidate,
  eligible: readonly DateRoleCandidate[],
): DateRoleCandidate | null {
  if (role === 'issueDate' && isGenericDateLine(best.evidence)) return best;
  if (role === 'eventDate' && eligible.every(({ evidence }) => isPlaceInSeries(evidence))) {
    return eligible.reduce((latest, candidate) => (candidate.value > latest.value ? candidate : latest));
  }
  return null;
}

function neighbourhood(lines: readonly string[], index: number): string[] {
  return lines.slice(Math.max(0, index - 1), index + 2);
}

function confidenceOf(score: number): number {
  return Math.min(1, Math.max(0, roundToHundredths(score / CERTAIN_SCORE)));
}

function roundToHundredths(value: number): number {
  return Math.round(value * 100) / 100;
}

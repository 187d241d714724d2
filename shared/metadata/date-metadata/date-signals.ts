import { type CalendarDay, dayNumber } from '../../time/calendar-days.ts';
import type { ExtractedDates } from '../records/extraction-result.ts';
import type { DateFieldKey } from '../records/field-candidate.ts';
import { type ScanLimits, selectScanLines } from '../scan-lines.ts';
import { DATE_ROLES } from './date-roles.ts';
import {
  COVERAGE_PERIOD_PATTERN,
  captionScores,
  dateScore,
  isCeremonial,
  isGenericDateLine,
  isPlaceInSeries,
} from './date-scores.ts';
import {
  DATE_TOKEN_REGEX,
  expandSharedYearRanges,
  findDateToken,
  isAmbiguousNumericDate,
  normalizeDateToken,
} from './date-tokens.ts';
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
/** Two dates whose scores lie no further apart compete. */
const CLOSE_SCORES = 1;
const CERTAIN_SCORE = 9;
const RANGE_SCORE = 8;
const RANGE_CONFIDENCE = 0.9;
const LETTER_SCORE = 6;
const LETTER_DATE_LINES = 6;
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
const STATEMENT_RANGE = /\b(?:statement|period|from|between|transactions?)\b/;
const TERM = /\b(?:term|validity)\b/;
const SALUTATION = /^\s*dear\s+\S/i;
/** A pipe parts no fields: it often stands between a caption and its value. */
const FIELD_BREAK = /\s[·•]\s/;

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
  ];
  const select = (role: DateFieldKey) =>
    selectRoleCandidate(
      candidates.filter((candidate) => candidate.role === role),
      MINIMUM_SCORE,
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
  const evidence = isCeremonial(around) ? around : line;
  const scores = captionScores(evidence);
  const today = dayNumber(options.today);
  const candidates = dates.flatMap((value) =>
    DATE_ROLES.map((role) => {
      const score = scores[role] + dateScore(role, value, today);
      return { role, value, evidence, score, confidence: confidenceOf(score) };
    }),
  );
  return [...candidates, ...readRange(line, dates, headingAbove(lines, index), evidence.toLowerCase())];
}

/** The dates of a line in order, each read by the first converter that can. */
function datesOf(line: string, options: DateSignalOptions): string[] {
  return Array.from(line.matchAll(DATE_TOKEN_REGEX), ([token]) => {
    const text = normalizeDateToken(token);
    if (isLeftUnread(text, options)) return null;
    return (
      numericTokenToIsoDate(text, options.dateOrder) ??
      monthNameToIsoDate(text) ??
      japaneseDateToIsoDate(text) ??
      options.toIsoDate(text)
    );
  }).filter((date) => date !== null);
}

function isLeftUnread(token: string, { strictAmbiguousDates, dateOrder }: DateSignalOptions): boolean {
  return strictAmbiguousDates === true && !dateOrder && isAmbiguousNumericDate(token);
}

/** What a line with several dates says about the time between them. */
function readRange(
  line: string,
  dates: readonly string[],
  heading: string,
  evidenceLower: string,
): DateRoleCandidate[] {
  const [first, second] = dates;
  const last = dates.at(-1);
  if (!first || !second || !last) return [];
  const candidate = (role: DateFieldKey, value: string): DateRoleCandidate => ({
    role,
    value,
    evidence: line,
    score: RANGE_SCORE,
    confidence: RANGE_CONFIDENCE,
  });
  const context = `${heading} ${evidenceLower}`;
  return [
    ...(STATEMENT_RANGE.test(evidenceLower)
      ? [candidate('statementStartDate', first), candidate('statementEndDate', second)]
      : []),
    ...(TERM.test(context) ? [candidate('expiryDate', last)] : []),
    ...(COVERAGE_PERIOD_PATTERN.test(context)
      ? [candidate('issueDate', first), candidate('expiryDate', last)]
      : []),
  ];
}

/** "1. TERM" above the sentence that states the term. */
function headingAbove(lines: readonly string[], index: number): string {
  const line = lines[index - 1] ?? '';
  return line.split(/\s+/).length <= LONGEST_HEADING_WORDS && !findDateToken(line) ? line.toLowerCase() : '';
}

/** A letter's date is the line above the salutation that holds nothing else. */
function readLetterDate(lines: readonly string[], options: DateSignalOptions): DateRoleCandidate[] {
  const salutation = lines.findIndex((line) => SALUTATION.test(line));
  if (salutation < 1) return [];
  const line = lines.slice(Math.max(0, salutation - LETTER_DATE_LINES), salutation).find(isOnlyDate);
  const token = normalizeDateToken(findDateToken(line ?? '') ?? '');
  if (!line || isLeftUnread(token, options)) return [];
  const value = numericTokenToIsoDate(token, options.dateOrder) ?? monthNameToIsoDate(token);
  if (!value) return [];
  return [
    { role: 'issueDate', value, evidence: line, score: LETTER_SCORE, confidence: confidenceOf(LETTER_SCORE) },
  ];
}

function isOnlyDate(line: string): boolean {
  const token = findDateToken(line);
  return token !== undefined && /^[\s,.]*$/.test(line.replace(token, ''));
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

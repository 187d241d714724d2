import { MRZ_LINE_PATTERN, mrzCheckDigit } from '@korvano/shared/metadata/mrz-line.ts';
import { assessOcrTextQuality } from './readable-tokens.ts';
import { roundTo } from './round-to.ts';

export { READABLE_RATIO_FLOOR } from './readable-tokens.ts';

/** Below the scores of correct but dense text in two languages, which reach some 0.52. */
export const POOR_SCORE_THRESHOLD = 0.45;

/** Tags for each 100 characters; above it the text is a formatted answer, not a transcription. */
const MARKUP_DENSITY_CEILING = 0.5;
const MARKUP_SCORE_CAP = 0.2;
const IMPOSSIBLE_DATE_COST = 0.1;
/** An intact zone vouches for two fields only: it raises the score and sets no minimum. */
const MRZ_VALID_BONUS = 0.15;
const MRZ_FAILED_CAP = 0.35;

export type OcrScoreReason =
  | 'markup_output'
  | 'impossible_date_value'
  | 'mrz_checksum_valid'
  | 'mrz_checksum_failed'
  | 'low_readable_ratio'
  | 'empty_text';

export interface OcrTextScore {
  /** 0 to 1, higher being better. Made to compare readings of one document. */
  readonly score: number;
  readonly poor: boolean;
  readonly reasons: readonly OcrScoreReason[];
  readonly readableRatio: number;
  readonly markupDensity: number;
  readonly impossibleDates: number;
  /** Absent when the text holds no second line of a passport's zone. */
  readonly mrz?: MrzInspection;
  readonly tokenCount: number;
}

export interface MrzInspection {
  readonly present: true;
  readonly valid: boolean;
  /** Check digits compared: none when a date of the zone is no number. */
  readonly checks: 0 | 2;
  readonly passed: number;
}

/** How well a text reads, judged from the text alone. */
export function scoreOcrText(text: string | null | undefined): OcrTextScore {
  const source = text ?? '';
  const { tokenCount, readableRatio, poor: isNoise } = assessOcrTextQuality(source);
  const markupDensity = countMarkupTags(source) / Math.max(1, source.length / 100);
  const impossibleDates = countImpossibleDates(source);
  const mrz = inspectMrz(source);
  const reasons: OcrScoreReason[] = [];

  let score = readableRatio;
  if (markupDensity > MARKUP_DENSITY_CEILING) {
    reasons.push('markup_output');
    score = Math.min(score, MARKUP_SCORE_CAP);
  }
  if (impossibleDates > 0) {
    reasons.push('impossible_date_value');
    score -= IMPOSSIBLE_DATE_COST * impossibleDates;
  }
  if (mrz) {
    reasons.push(mrz.valid ? 'mrz_checksum_valid' : 'mrz_checksum_failed');
    score = mrz.valid ? score + MRZ_VALID_BONUS : Math.min(score, MRZ_FAILED_CAP);
  }
  if (isNoise) reasons.push('low_readable_ratio');
  if (tokenCount === 0) {
    reasons.push('empty_text');
    score = 0;
  }

  const rounded = roundTo(Math.min(1, Math.max(0, score)), 3);
  return {
    score: rounded,
    poor: rounded < POOR_SCORE_THRESHOLD,
    reasons,
    readableRatio: roundTo(readableRatio, 3),
    markupDensity: roundTo(markupDensity, 2),
    impossibleDates,
    ...(mrz && { mrz }),
    tokenCount,
  };
}

/** Dates with a day and a month that no calendar has, whichever of them is printed first. */
export function countImpossibleDates(text: string): number {
  let count = 0;
  for (const [, first, second] of text.matchAll(/\b(\d{1,2})[/-](\d{1,2})[/-]\d{4}\b/g))
    if (!isDayAndMonth(Number(first), Number(second)) && !isDayAndMonth(Number(second), Number(first)))
      count++;
  return count;
}

const isDayAndMonth = (day: number, month: number) => day >= 1 && day <= 31 && month >= 1 && month <= 12;

/**
 * The second line of a passport's zone: number and its check digit, nationality, birth date and its check digit, sex,
 * expiry date and its check digit. Other long codes, such as bank account numbers, have digits where it has letters.
 */
const PASSPORT_SECOND_LINE = /^[A-Z0-9<]{10}[A-Z<]{3}.{7}[MFX<].{7}/;

/** The check digits of the first passport zone in the text; nothing when there is none. */
export function inspectMrz(text: string): MrzInspection | undefined {
  const line = text
    .match(MRZ_LINE_PATTERN)
    ?.find((run) => PASSPORT_SECOND_LINE.test(run) && /\d{6}/.test(run));
  if (!line) return undefined;
  const dates = [line.slice(13, 20), line.slice(21, 28)];
  if (!dates.every((date) => /^\d{6}/.test(date)))
    return { present: true, valid: false, checks: 0, passed: 0 };
  const passed = dates.filter((date) => String(mrzCheckDigit(date.slice(0, 6))) === date[6]).length;
  return { present: true, valid: passed === 2, checks: 2, passed };
}

function countMarkupTags(text: string): number {
  let count = 0;
  for (let start = text.indexOf('<'); start !== -1; start = text.indexOf('<', start + 1)) {
    if (!/[A-Za-z/]/.test(text.charAt(start + 1))) continue;
    const end = text.indexOf('>', start + 2);
    if (end === -1) break;
    count++;
    start = end;
  }
  return count;
}

import { textOf } from '../text/text-forms.ts';
import { hasValidVerhoeffChecksum } from './identifier-metadata/verhoeff.ts';

export interface DigitRepairResult {
  readonly text: string;
  /** How many numbers were changed. */
  readonly repairs: number;
}

/** The letters and signs that OCR reads for a digit. */
const DIGIT_OF_GLYPH: Readonly<Record<string, string>> = {
  O: '0',
  o: '0',
  D: '0',
  Q: '0',
  I: '1',
  l: '1',
  '|': '1',
  i: '1',
  S: '5',
  s: '5',
  B: '8',
  Z: '2',
  z: '2',
};
const GLYPHS = Object.keys(DIGIT_OF_GLYPH).join('');
const GLYPH = new RegExp(`[${GLYPHS}]`, 'g');

const MIN_TOKEN_DIGITS = 3;
const MIN_DIGIT_SHARE = 0.6;
const MIN_GROUPED_DIGITS = 9;

/** Nothing but digits, what may be one, and the marks that stand between digits. */
const NUMBER_TOKEN = new RegExp(`^[0-9${GLYPHS}/.:,-]+$`);
const FOUR = `[0-9${GLYPHS}]{4}`;
const GROUPED_NUMBER = new RegExp(String.raw`(?<![\p{L}\p{N}])${FOUR} ${FOUR} ${FOUR}(?![\p{L}\p{N}])`, 'gu');

/**
 * Puts back the digits that OCR read as letters, where it is certain: in a number that is mostly digits, and in
 * twelve digits printed in fours only when their check digit then holds.
 */
export function repairOcrDigits(input: unknown): DigitRepairResult {
  let repairs = 0;
  const refused = new Set<number>();
  const grouped = textOf(input).replace(GROUPED_NUMBER, (group, start: number) => {
    const repaired = toDigits(group);
    if (repaired === group) return group;
    if (countDigits(group) < MIN_GROUPED_DIGITS || !isValidVerhoeff(repaired.replaceAll(' ', ''))) {
      // Its parts must not be repaired one by one to the number that the check refused.
      for (const run of [0, 5, 10]) refused.add(start + run);
      return group;
    }
    repairs++;
    return repaired;
  });
  // From the first letter or digit of each word on, so that a bracket before it stays.
  const text = grouped.replace(/[A-Za-z0-9|]\S*/g, (token, start: number) => {
    const repaired = refused.has(start) ? token : repairBeforeMarks(token);
    if (repaired !== token) repairs++;
    return repaired;
  });
  return { text, repairs };
}

/** One run of characters without white space, repaired when it can only be a number. */
export function repairToken(token: string): string {
  const digits = countDigits(token);
  const glyphs = token.match(GLYPH)?.length ?? 0;
  const isNumber =
    NUMBER_TOKEN.test(token) && digits >= MIN_TOKEN_DIGITS && digits / (digits + glyphs) >= MIN_DIGIT_SHARE;
  return isNumber ? toDigits(token) : token;
}

/** Whether the text consists of digits of which the last one is a valid check digit. */
export function isValidVerhoeff(digits: string): boolean {
  return /^\d+$/.test(digits) && hasValidVerhoeffChecksum(digits);
}

/** Leaves the brackets and other marks behind the token as they are. */
function repairBeforeMarks(token: string): string {
  let end = token.length;
  while (!/[A-Za-z0-9|]/.test(token.charAt(end - 1))) end--;
  return repairToken(token.slice(0, end)) + token.slice(end);
}

function toDigits(text: string): string {
  return text.replace(GLYPH, (glyph) => DIGIT_OF_GLYPH[glyph] ?? glyph);
}

function countDigits(text: string): number {
  return text.match(/\d/g)?.length ?? 0;
}

import { textOf } from '../../text/text-forms.ts';

const MONTH =
  '(?:jan(?:uary)?|feb(?:ruary)?|mar(?:ch)?|apr(?:il)?|may|june?|july?|aug(?:ust)?|sep(?:t(?:ember)?)?|oct(?:ober)?|nov(?:ember)?|dec(?:ember)?)';
const ORDINAL = String.raw`(?:\s*(?:st|nd|rd|th))?`;
const NUMERIC_SEPARATOR = String.raw`\s*[-/.]\s*`;

/** A month's name or its abbreviation, as a word of its own. */
export const IDENTIFIER_MONTH_WORD_REGEX = new RegExp(String.raw`\b${MONTH}\b`, 'i');

/** Words beside which a number is a telephone number. */
export const CONTACT_NUMBER_CONTEXT = /\b(?:mobile|phone|telephone|tel|fax|helpline|contact)\b/i;

const DATES: readonly RegExp[] = [
  // A fourth group of figures makes a number of it.
  String.raw`\b(?<!\d-)\d{4}${NUMERIC_SEPARATOR}\d{1,2}${NUMERIC_SEPARATOR}\d{1,2}\b(?!-\d)`,
  String.raw`\b(?<!\d-)\d{1,2}${NUMERIC_SEPARATOR}\d{1,2}${NUMERIC_SEPARATOR}\d{2,4}\b(?!-\d)`,
  String.raw`\b\d{1,2}${ORDINAL}(?:\s+(?:day\s+of\s+)?|\s*-\s*)?${MONTH}\.?,?\s*(?:-\s*)?\d{2,4}\b`,
  String.raw`\b${MONTH}\.?\s+\d{1,2}${ORDINAL},?\s+\d{2,4}\b`,
].map((expression) => new RegExp(expression, 'i'));

const URLS: readonly RegExp[] = [
  /^[a-z][a-z0-9+.-]*:\/\//i,
  /\bhttps?:/i,
  /(?:^|[\s(])www\./i,
  // A dotted host with a path. A slash alone is no sign of one: licence and case numbers have slashes too.
  /\b[a-z0-9][a-z0-9-]{0,62}\.[a-z]{2,}\/\S/i,
];

const SEGMENT_LENGTH = 220;
const SHORTEST_SEGMENT = 4;
/** Neighbouring pieces of one long line share so much, that a caption near a cut sees its value. */
const SHARED_WORDS = 6;
const SHARED_CHARACTERS = 40;

/** The captions before which a long line is cut. */
const SEGMENT_STARTS = new RegExp(
  String.raw`(?=\b(?:${[
    'aadhaar|aadhar|uidai|vid|pan|passport|pansport|policy|certificate|registration|application',
    'acknowledgement|acknowledgment|challan|cin|payment transaction|invoice|account|case|emp|employee|member',
    'uan|roll|reference|document|address|dob|date of birth|mobile|phone',
  ].join('|')})\b)`,
  'i',
);

/** The text without white space around it; inner white space stays. */
export function cleanText(value: unknown): string {
  return textOf(value).trim();
}

/** Letters, digits, "-", "/" and single blanks. */
export function normalizeIdentifierValue(value: unknown): string {
  return cleanText(value)
    .replace(/[^a-z0-9 /-]/gi, '')
    .replace(/ +/g, ' ')
    .trim();
}

/** Letters and digits only, in the case in which they were read. */
export function compactIdentifierValue(value: unknown): string {
  return textOf(value).replace(/[^a-z0-9]/gi, '');
}

/** Whether a date stands anywhere in the value. */
export function valueLooksDateLike(value: unknown): boolean {
  const text = cleanText(value);
  return DATES.some((date) => date.test(text));
}

/** The cells of a line whose columns stand apart by wide gaps, tabs or bars. */
export function splitCandidateCells(line: string): string[] {
  return line
    .split(/\s{2,}|[\t|]/)
    .map((cell) => cell.trim())
    .filter(Boolean);
}

/** Finds a phrase also where OCR spread its letters apart, but not where its words run together. */
export function buildFlexiblePhraseRegex(phrase: string): RegExp {
  const words = phrase.trim().split(/\s+/);
  const spread = words.map((word) => Array.from(word, escapeCharacter).join(String.raw`\s*`));
  return new RegExp(String.raw`\b${spread.join(String.raw`\s+`)}\b`, 'i');
}

/** Joins five or more digits that stand apart one by one. Numbers printed in groups stay as they are. */
export function normalizeSpacedDigitRun(value: unknown): string {
  return cleanText(value).replace(/\b\d(?:\s+\d){4,}\b/g, (run) => run.replace(/\s+/g, ''));
}

export function looksLikeUrl(value: unknown): boolean {
  const text = textOf(value);
  return URLS.some((url) => url.test(text));
}

/** A plot number such as "318/4B". */
export function isShortParcelNumber(value: unknown): boolean {
  return /^\d{1,5}(?:\s*\/\s*[A-Z0-9]{1,4})?$/.test(cleanText(value));
}

/** A line with its neighbours, as one text. */
export function getContextWindow(lines: readonly string[], index: number, radius = 2): string {
  return lines.slice(Math.max(0, index - radius), index + radius + 1).join(' ');
}

/** The normalised value, with a number of Aadhaar's shape printed in its three groups. */
export function normalizeUnlabeledIdentifierValue(value: unknown): string {
  const normalized = normalizeIdentifierValue(value);
  const groups = /^([2-9]\d{3})(\d{4})(\d{4})$/.exec(compactIdentifierValue(normalized));
  return groups ? groups.slice(1).join(' ') : normalized;
}

/**
 * The distinct lines of a text, each short enough for the patterns. A longer line is cut before its captions,
 * and then into overlapping pieces.
 */
export function createIdentifierSegments(text: unknown, maxLength = SEGMENT_LENGTH): string[] {
  const segments = new Set<string>();
  for (const rawLine of textOf(text).split('\n')) {
    const line = rawLine.replace(/\s+/g, ' ').trim();
    if (line.length < SHORTEST_SEGMENT) continue;
    const pieces =
      line.length <= maxLength
        ? [line]
        : line.split(SEGMENT_STARTS).flatMap((piece) => cutIntoChunks(piece, maxLength));
    for (const piece of pieces) if (piece.length >= SHORTEST_SEGMENT) segments.add(piece);
  }
  return [...segments];
}

function cutIntoChunks(piece: string, maxLength: number): string[] {
  const words = piece.split(' ').filter(Boolean);
  const chunks: string[] = [];
  let first = 0;
  while (first < words.length) {
    const end = endOfChunk(words, first, maxLength);
    if (end === first) {
      chunks.push(...sliceLongWord(words[first] ?? '', maxLength));
      first++;
      continue;
    }
    chunks.push(words.slice(first, end).join(' '));
    if (end === words.length) break;
    first = Math.max(first + 1, end - SHARED_WORDS);
  }
  return chunks;
}

/** The index after the last word that still fits into a chunk. */
function endOfChunk(words: readonly string[], first: number, maxLength: number): number {
  let length = -1;
  let end = first;
  while (end < words.length) {
    length += 1 + (words[end]?.length ?? 0);
    if (length > maxLength) break;
    end++;
  }
  return end;
}

function sliceLongWord(word: string, maxLength: number): string[] {
  const step = Math.max(1, maxLength - SHARED_CHARACTERS);
  const slices: string[] = [];
  for (let start = 0; start < word.length; start += step) slices.push(word.slice(start, start + maxLength));
  return slices;
}

function escapeCharacter(character: string): string {
  return character.replace(/[\\^$.*+?()[\]{}|/-]/, String.raw`\$&`);
}

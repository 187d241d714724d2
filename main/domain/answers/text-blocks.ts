import { MONTH_WORD_PATTERN } from '@korvano/shared/metadata/date-metadata/month-names.ts';
/** What stands in one column of one line. */
export interface Cell {
  readonly text: string;
  readonly start: number;
  readonly end: number;
}

/** A paragraph, whose lines may have stood beside others, or a line of a form or table. */
export interface Block {
  readonly cells: readonly Cell[];
  readonly isRow: boolean;
}

interface OpenBlock extends Block {
  readonly cells: Cell[];
}

export const ENDED = /[.!?:;]["”’)]*$/;
export const LIST_MARK = /^(?:[•·●▪■*–—-]|o|\(?(?:\d{1,2}|[a-z]|[ivx]{1,4})[.)])\s+/;
/** Nothing ends with these: the next line says the rest. */
export const OPEN_END =
  /(?:\b(?:a|an|the|on|at|of|to|by|from|for|in|and|or|with|your|our|this|is|are|Mr\.|Mrs\.|Ms\.|Dr\.)|\p{L},)$/u;
/** The end of a sentence that didn't fit: "the laws of New" and "York." */
const LAST_WORD = /^[\p{L}\p{N}]+\.$/u;
const LONG_LINE = 30;
/** A line that fills the page goes on, whatever the next one begins with. */
const FULL = 0.93;
const LEAST_WIDTH = 60;
/** "Insurance Policy | Page 8" stands between the lines of one list. */
const PAGE_LINE = /^.{0,40}\bpage \d+(?: of \d+)?\W*$/i;
const MARK_ALONE = /^(?:[•·●▪■*–—-]|o|\(?(?:\d{1,2}|[a-z]|[ivx]{1,4})[.)])$/;
const COLUMNS = /(?!\|\s)(?:(?!\s{2}|\t|\s\|\s).)+/gu;

/** "If you", "The rent" */
const NEW_SENTENCE = /^\p{Lu}\p{Ll}{0,4},? \p{Ll}/u;

const UNITS =
  'rs|inr|usd|eur|gbp|cad|aud|chf|days?|weeks?|months?|years?|yrs?|hours?|hrs?|h|min|kwh|therms?|ccf|miles?|km|kg|lbs?|each|ea|am|pm|per|th|st|nd|rd|x|mo|to|at|mon(?:day)?|tue(?:sday)?|wed(?:nesday)?|thu(?:rsday)?|fri(?:day)?|sat(?:urday)?|sun(?:day)?';
/** A number, sum, date or code, or a word that stands for one. */
const VALUE = new RegExp(
  `^(?:(?=.*\\d)(?:[^\\p{L}]|(?<!\\p{L})(?:${MONTH_WORD_PATTERN}|${UNITS})(?!\\p{L}))+|(?=\\S*\\d)[\\p{Lu}\\d/.#*-]{4,}|[-–—]+|none|nil|yes|no|n/?a|free|included|unlimited|declined|waived)$`,
  'iu',
);

export const isValue = ({ text }: Pick<Cell, 'text'>): boolean => VALUE.test(text);

/** Joins the lines that were wrapped, each column for itself. */
export function blocksOf(text: string): Block[] {
  const blocks: OpenBlock[] = [];
  let left: OpenBlock | undefined;
  let right: OpenBlock | undefined;
  const lines = linesOf(text);
  const width = Math.max(LEAST_WIDTH, ...lines.flat().map((cell) => cell.text.length));
  const goesOn = (block: OpenBlock | undefined, cell: Cell | undefined): block is OpenBlock =>
    block !== undefined && cell !== undefined && isContinued(block.cells, cell.text, FULL * width);
  for (const line of lines) {
    const rest = [...line];

    const leftBefore: OpenBlock | undefined = left;
    const rightBefore: OpenBlock | undefined = right;
    [left, right] = [undefined, undefined];
    if (goesOn(leftBefore, rest[0])) {
      leftBefore.cells.push(rest.shift() as Cell);
      left = leftBefore;
    }
    if (rightBefore !== leftBefore && goesOn(rightBefore, rest.at(-1))) {
      rightBefore.cells.push(rest.pop() as Cell);
      right = rightBefore;
    }
    const row: Cell[] = [];
    for (const [index, cell] of rest.entries()) {
      const next = rest[index + 1];
      const isCaption = next !== undefined && isValue(next) && !OPEN_END.test(cell.text);
      const isSum = index > 0 && /^[$£€]\d/.test(cell.text);
      if (rest.length > 1 && (!isProse(cell) || isCaption || isSum)) {
        row.push(cell);
        continue;
      }
      const block = { cells: [cell], isRow: false };
      blocks.push(block);
      if (cell === line[0]) left = block;
      if (cell === line.at(-1)) right = block;
    }
    if (row.length > 0) blocks.push({ cells: row, isRow: row.length > 1 });
    // Whoever stands alone on a line may go on on either side.
    if (line.length === 1) right = left ?? right;
  }
  return blocks;
}

function linesOf(text: string): Cell[][] {
  let start = 0;
  const lines: Cell[][] = [];
  for (const line of text.split('\n')) {
    const from = start;
    start += line.length + 1;
    if (PAGE_LINE.test(line)) continue;
    const cells: Cell[] = [];
    for (const { 0: raw, index } of line.matchAll(COLUMNS)) {
      const cell = raw.trim();
      if (!cell || cell === '|') continue;
      const at = from + index + (raw.length - raw.trimStart().length);
      const before = cells.at(-1);
      // "Name of the pupil      : ANKIT"
      if (before && /^:\s*\S/.test(cell) && !before.text.endsWith(':')) {
        cells.splice(-1, 1, { ...before, text: `${before.text}:` });
        const value = cell.replace(/^:\s*/, '');
        cells.push({ text: value, start: at + cell.length - value.length, end: at + cell.length });
      } else if (before && MARK_ALONE.test(before.text))
        cells.splice(-1, 1, { text: `${before.text} ${cell}`, start: before.start, end: at + cell.length });
      else cells.push({ text: cell, start: at, end: at + cell.length });
    }
    lines.push(cells);
  }
  return lines;
}

function isContinued(cells: readonly Cell[], after: string, full: number): boolean {
  const before = cells.at(-1)?.text ?? '';
  // "two" and "(2) years" are no list.
  const isItem = LIST_MARK.test(after) && (!after.startsWith('(') || ENDED.test(before));
  if (isItem || (cells.length === 1 && VALUE.test(before))) return false;
  if (OPEN_END.test(before) || (before.length > LONG_LINE && before.endsWith(':') && /^[$£€¥₹]/.test(after)))
    return true;
  if (ENDED.test(before) || (cells.length === 1 && before.length <= LONG_LINE)) return false;
  // A line of a paragraph is shorter where a long name follows: "our Ombudsman, Ms. Odile" and "Framboisier, at"
  const isText = isProse({ text: before }) && isProse({ text: after }) && !NEW_SENTENCE.test(after);
  return /^[\p{Ll}(]/u.test(after) || LAST_WORD.test(after) || before.length >= (isText ? 0.9 : 1) * full;
}

export const isProse = ({ text }: Pick<Cell, 'text'>): boolean =>
  (text.match(/(?<!\S)\p{Ll}{2,}/gu) ?? []).length >= 4;

import { joinColumns } from './join-columns.ts';
import type { Word, WordLine } from './word-lines.ts';

/** Two blanks part the cells of one row, as in every text that is read by columns. */
const COLUMN_BREAK = '  ';
/** So many letters would fit between the columns of one line, and none between the words of a sentence. */
const LETTERS_BETWEEN_COLUMNS = 3;
/** Two cells above two others may be one address beside another, unless those are nothing but figures. */
const FEWEST_CAPTIONS = 3;
const FEWEST_ABOVE_FIGURES = 2;
/** Middles of words in one row lie no further apart than so much of their height. */
const SAME_ROW = 0.5;

type Cell = readonly Word[];

/** The text of a page. Captions above or beside their values each stand before their own, as in other documents. */
export function writeLines(read: readonly WordLine[]): string {
  const joined = joinColumns(read);
  const lines = joined.map(([first]) => first);
  // A caption that has its value is none of those above others.
  const rows = joined.map(([first, ...values]) => (values.length > 0 ? [] : cellsOf(first)));
  const written = joined.map((row) => row.map(({ words }) => textOf(words)).join(COLUMN_BREAK));
  for (const [index, captions] of rows.entries()) {
    const [values = [], next = []] = rows.slice(index + 1, index + 3);
    if (!areCaptions(captions, values) || goesOn(values, next)) continue;
    const above = rows[index - 1] ?? [];
    const isInTwoLines = startsCaptions(above, captions);
    const pairs = captions.map((caption, column) => {
      const start = isInTwoLines ? above.find((cell) => isBelow(caption, cell)) : undefined;
      return textOf([...(start ?? []), ...caption]) + COLUMN_BREAK + textOf(values[column]);
    });
    written.splice(index, 2, '', '');
    written[isInTwoLines ? index - 1 : index] = pairs.join('\n');
  }
  return lines
    .map((line, index) => written[index] && gapBetween(lines[index - 1], line) + written[index])
    .join('');
}

function cellsOf({ words }: WordLine): readonly Cell[] {
  const widest = LETTERS_BETWEEN_COLUMNS * letterWidth(words);
  const cells: Word[][] = [];
  for (const word of words) {
    const last = cells.at(-1)?.at(-1)?.box;
    if (last && word.box.x - last.x - last.width <= widest) cells.at(-1)?.push(word);
    else cells.push([word]);
  }
  return cells;
}

/** Whether each cell of the first row begins above a figure. */
const areCaptions = (row: readonly Cell[], values: readonly Cell[]): boolean =>
  row.length >= (values.some(hasLetter) ? FEWEST_CAPTIONS : FEWEST_ABOVE_FIGURES) &&
  row.length === values.length &&
  !row.some(hasDigit) &&
  values.every((value, column) => hasDigit(value) && isBelow(value, row[column]));

/** Whether the figures are the first row of a table, which stays as it is. Its next row may lack some. */
const goesOn = (values: readonly Cell[], next: readonly Cell[]): boolean =>
  next.some((cell) => hasDigit(cell) && values.slice(1).some((value) => isBelow(cell, value)));

/** Whether the row has the first words of captions below it, and is no line of text that begins where they do. */
const startsCaptions = (row: readonly Cell[], captions: readonly Cell[]): boolean =>
  !row.some(hasDigit) &&
  row.some((cell) => !isBelow(captions[0], cell)) &&
  row.every((cell) => captions.some((caption) => isBelow(caption, cell)));

/** Whether both begin at the same place of their lines. */
function isBelow(cell: Cell = [], above: Cell = []): boolean {
  const [start, startAbove] = [cell[0]?.box.x ?? 0, above[0]?.box.x ?? 0];
  return Math.abs(start - startAbove) <= letterWidth([...cell, ...above]);
}

const textOf = (cell: Cell = []): string => cell.map(({ text }) => text).join(' ');

const hasDigit = (cell: Cell): boolean => cell.some(({ text }) => /\d/.test(text));
const hasLetter = (cell: Cell): boolean => cell.some(({ text }) => /\p{L}/u.test(text));

const letterWidth = (words: readonly Word[]): number =>
  words.reduce((sum, { box }) => sum + box.width, 0) / words.reduce((sum, { text }) => sum + text.length, 0);

function gapBetween(previous: WordLine | undefined, { paragraph, words }: WordLine): string {
  if (previous === undefined) return '';
  const [last, next] = [previous.words.at(-1)?.box, words[0]?.box];
  const isNextCell =
    last !== undefined &&
    next !== undefined &&
    next.x > last.x + last.width &&
    Math.abs(next.y + next.height / 2 - last.y - last.height / 2) <
      SAME_ROW * Math.min(last.height, next.height);
  if (isNextCell) return COLUMN_BREAK;
  return previous.paragraph === paragraph ? '\n' : '\n\n';
}

import type { LayoutBox } from '@korvano/shared/metadata/records/normalized-layout.ts';
import { middleOf, placeOf, type WordLine } from './word-lines.ts';

/** Fewer may be anything that stands side by side. */
const FEWEST_ROWS = 3;
/** Of two digits or more: addresses, sentences and numbered rules rarely begin so where they stand beside others. */
const FEWEST_FIGURES = 2;
/** In letters. */
const LONGEST_CAPTION = 30;
/** Middles of lines in one row lie no further apart than so much of their height, even on a page that lies askew. */
const SAME_ROW = 0.7;

interface Cell {
  readonly line: WordLine;
  readonly place: LayoutBox;
}

/** What is written in one line: a caption and the lines of its value, or one line alone. */
type Row = readonly [WordLine, ...WordLine[]];

/**
 * The lines, with the values of a form behind their captions. Tesseract may read all captions as one column of text and
 * all values as the next one: "Valid until" then stands far from its day.
 */
export function joinColumns(lines: readonly WordLine[]): readonly Row[] {
  const rows: Row[] = [];
  let rest: readonly Cell[] = lines.map((line) => ({ line, place: placeOf(line) }));
  for (let [first] = rest; first; [first] = rest) {
    const fields = findFields(first, rest);
    const next = fields.length > 0 ? fields : [[first.line] as const];
    rows.push(...next);
    const written = new Set(next.flat());
    rest = rest.filter((cell) => !written.has(cell.line));
  }
  return rows;
}

/** The form whose captions begin with the first cell; nothing unless these were read before all values. */
function findFields(first: Cell, cells: readonly Cell[]): readonly Row[] {
  const next = cells.findIndex((cell, index) => index > 1 && isBeside(cell, first));
  const top = cells[next];
  if (!top) return [];
  const column = takeColumn(cells.slice(next));
  // On a page that lies askew all rows rise or fall as the first one does.
  const fall = middleOf(top.place) - middleOf(first.place);
  const level = column.map(({ line, place }) => ({ line, place: { ...place, y: place.y - fall } }));
  const [captions, values] = commonRows(takeColumn(cells.slice(0, next)), level);
  if (!areFields(captions, values) || isTable(column.slice(0, values.length), cells)) return [];
  return captions.map((caption) => [
    caption.line,
    ...values
      .filter((value) => captions.findLast((above) => !isLower(above, value)) === caption)
      .map(({ line }) => line),
  ]);
}

/** The first cell and those below it that begin where it does. */
function takeColumn(cells: readonly Cell[]): readonly Cell[] {
  const end = cells.findIndex((cell, index) => {
    const above = cells[index - 1];
    return above !== undefined && !(isLower(cell, above) && beginsBelow(cell, above));
  });
  return end < 0 ? cells : cells.slice(0, end);
}

/** Both columns up to the last row that they share. A caption may lack its value, and a value may have two lines. */
function commonRows(captions: readonly Cell[], values: readonly Cell[]) {
  const lastCaption = captions.findLastIndex((caption) => values.some((value) => isBeside(value, caption)));
  const lastValue = values.findLastIndex((value) => captions.some((caption) => isBeside(value, caption)));
  return [captions.slice(0, lastCaption + 1), values.slice(0, lastValue + 1)] as const;
}

function areFields(captions: readonly Cell[], values: readonly Cell[]): boolean {
  const beside = values.filter((value) => captions.some((caption) => isBeside(value, caption)));
  return (
    beside.length >= FEWEST_ROWS &&
    beside.filter(({ line }) => /\d.*\d/.test(line.words[0]?.text ?? '')).length >= FEWEST_FIGURES &&
    captions.map(textOf).every((text) => text.length <= LONGEST_CAPTION && !/\d/.test(text))
  );
}

/** Whether a further column follows. Its days stay below the heading that tells what they are. */
function isTable(values: readonly Cell[], cells: readonly Cell[]): boolean {
  const [first, last] = [values[0], values.at(-1)];
  const right = Math.max(...values.map(endOf));
  const further = cells.filter(
    (cell) => first && last && cell.place.x > right && !isLower(first, cell) && !isLower(cell, last),
  );
  return 2 * further.length >= values.length;
}

/** Whether the cell stands in the row of the other one, further right. */
const isBeside = (cell: Cell, other: Cell): boolean =>
  cell.place.x > endOf(other) && !isLower(cell, other) && !isLower(other, cell);

const isLower = ({ place }: Cell, { place: above }: Cell): boolean =>
  middleOf(place) - middleOf(above) > SAME_ROW * Math.min(place.height, above.height);

/** Whether both begin at the same place, give or take a letter. */
function beginsBelow(cell: Cell, above: Cell): boolean {
  const letter = Math.max(...[cell, above].map((one) => one.place.width / textOf(one).length));
  return Math.abs(cell.place.x - above.place.x) <= letter;
}

const endOf = ({ place }: Cell) => place.x + place.width;

const textOf = ({ line }: Cell) => line.words.map(({ text }) => text).join(' ');

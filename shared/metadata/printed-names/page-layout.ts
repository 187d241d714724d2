/** What stands together on a line: wide gaps and bars part it from the rest. */
export interface Cell {
  readonly text: string;
  readonly start: number;
  readonly end: number;
  readonly row: number;
  readonly column: number;
}

/** The lines of a page with something on them, each in its cells. */
export type Rows = readonly (readonly Cell[])[];

const LONGEST_TEXT = 60_000;
const LONGEST_LINE = 600;
const MOST_ROWS = 240;
const NARROW_GAP = 3;
/** Between two bars an empty cell is one, too: what stands behind it belongs to the next caption. */
const CELL = /(?<=\|)\s+(?=\|)|(?:[^\s|]|\s(?![\s|])|\|(?=\S))+/g;
/** What readers write between the captions of a table and its values. */
const TABLE_RULE = /^\s*\|[\s|:-]+\|\s*$/;
/** Where somebody was to write. */
const RULED = /_+|\.{3,}/g;

export function rowsOf(text: string): Rows {
  return text
    .slice(0, LONGEST_TEXT)
    .split('\n')
    .map((line) => line.slice(0, LONGEST_LINE).replaceAll('\t', '    ').replace(RULED, blanksFor).trimEnd())
    .filter((line) => /[^\s|]/.test(line) && !TABLE_RULE.test(line))
    .slice(0, MOST_ROWS)
    .map((line, row) =>
      Array.from(line.matchAll(CELL), ({ 0: cell, index }, column) => ({
        text: cell.trim() && cell,
        start: index,
        end: index + cell.length,
        row,
        column,
      })),
    );
}

/** What stands in the same column so many rows below the cell, or above it. */
export function cellBelow(rows: Rows, { row, column, start, end }: Cell, distance: number): string {
  const own = rows[row] ?? [];
  const cells = rows[row + distance] ?? [];
  if (cells.length === 1) return cells[0]?.text ?? '';
  // Many readers keep the columns apart, and not where they stood.
  if (own.length > 1 && (isDrawnTogether(own) || isDrawnTogether(cells))) return cells[column]?.text ?? '';
  return cells.find((cell) => cell.start < end && cell.end > start)?.text ?? '';
}

function isDrawnTogether(cells: readonly Cell[]): boolean {
  return cells.every(({ start }, index) => start - (cells[index - 1]?.end ?? start) <= NARROW_GAP);
}

export function lineOf(row: readonly Cell[] | undefined): string {
  return row?.map(({ text }) => text).join('  ') ?? '';
}

/** "Tenant(s)" and "Wife's Name" ask for the tenant and for the wife. */
const ENDINGS = /['’]s(?!\p{L})|\(e?s\)/gu;

/** The words of a text without marks and in small letters. */
export function plainWords(text: string): string[] {
  const plain = text
    .normalize('NFKD')
    .replace(/\p{M}+/gu, '')
    .toLowerCase()
    .replace(ENDINGS, '');
  return plain.match(/[\p{L}\p{N}]+/gu) ?? [];
}

function blanksFor(marks: string): string {
  return ' '.repeat(marks.length);
}

/*
 * Rebuilds at most one table per page from positions alone. Words are tried first: grouped by
 * height into rows, then merged from left to right into cells. If that leaves fewer than two
 * usable rows, whole lines are grouped the same way, each line being one cell. Both paths number
 * the cells by their place in the row and drop rows with a single cell, and the finished table
 * numbers its rows afresh. The column areas are derived afterwards from those cell numbers.
 */
import type {
  LayoutBox,
  LayoutColumn,
  LayoutLine,
  LayoutTable,
  LayoutTableCell,
  LayoutTableRow,
  LayoutWord,
} from '@korvano/shared/metadata/records/normalized-layout.ts';
import { cleanText } from '@korvano/shared/text/text-forms.ts';
import { centreOf, rightOf, unionOf, zoneForBox } from './geometry.ts';
import { groupByCentre } from './group-by-centre.ts';

/** A row whose every cell is longer is running text, not part of a table. */
const MAX_CELL_LENGTH = 90;

/**
 * A cell before its row is complete; createRows adds the column number once the cells stand in
 * order.
 */
type Cell = Omit<LayoutTableCell, 'columnIndex'>;
type PositionedLine = LayoutLine & { readonly bbox: LayoutBox };

/** The page's table: every row of it that has two or more cells. None, or one. */
export function reconstructTables(
  lines: readonly LayoutLine[],
  pageNumber: number,
  words: readonly LayoutWord[],
): LayoutTable[] {
  const wordRows = groupWordsIntoTableRows(words).filter(hasShortCell);
  if (wordRows.length >= 2) return [createTable(wordRows, pageNumber, 'word_geometry')];
  // Words and lines are never mixed: one usable word row is discarded and the lines start over.
  const lineRows = groupLinesIntoRows(lines).filter(hasShortCell);
  return lineRows.length >= 2 ? [createTable(lineRows, pageNumber, 'line_geometry')] : [];
}

/**
 * One short cell is enough: a row with cells of 120 and 12 characters stays.
 */
const hasShortCell = ({ cells }: LayoutTableRow) =>
  cells.some((cell) => cleanText(cell.text).length <= MAX_CELL_LENGTH);

/**
 * Needs at least one row, since neither the union of boxes nor the largest cell count has a
 * meaning for none.
 */
function createTable(
  rows: readonly LayoutTableRow[],
  pageNumber: number,
  source: LayoutTable['source'],
): LayoutTable {
  // Rows dropped earlier leave gaps in the numbering, so rows 1, 3 and 4 become 1, 2 and 3.
  return {
    id: `p${pageNumber}_table_1`,
    pageNumber,
    source,
    bbox: unionOf(...(rows.map((row) => row.bbox) as [LayoutBox, ...LayoutBox[]])),
    rowCount: rows.length,
    columnCount: Math.max(...rows.map((row) => row.cells.length)),
    rows: rows.map((row, index) => ({ ...row, rowIndex: index + 1 })),
  };
}

/** The area of each column: all cells that stand at the same place of their row. */
export function inferColumnsFromTables(tables: readonly LayoutTable[]): LayoutColumn[] {
  const boxes = new Map<number, LayoutBox>();
  for (const { columnIndex, bbox } of tables.flatMap((table) => table.rows.flatMap((row) => row.cells))) {
    const known = boxes.get(columnIndex);
    boxes.set(columnIndex, known ? unionOf(known, bbox) : bbox);
  }
  return Array.from(boxes, ([columnIndex, bbox]) => ({
    columnIndex,
    bbox,
    source: 'table_geometry' as const,
  })).sort((a, b) => a.columnIndex - b.columnIndex);
}

function groupWordsIntoTableRows(words: readonly LayoutWord[]): LayoutTableRow[] {
  // groupByCentre never looks back at groups it has passed, so the words must come by rising
  // centre.
  const fromTop = words
    .filter((word) => cleanText(word.text) !== '')
    .sort((a, b) => centreOf(a.bbox) - centreOf(b.bbox) || a.bbox.x - b.bbox.x);
  const rows = groupByCentre(fromTop, ({ bbox }) => Math.max(0.012, 0.85 * bbox.height));
  return createRows(rows.map(({ items }) => mergeWordsIntoCells(items)));
}

/** Words with no more than a blank between them are one cell. */
function mergeWordsIntoCells(words: readonly LayoutWord[]): Cell[] {
  const cells: Cell[] = [];
  // Left to right, because each word is compared with the last cell only.
  for (const word of words.toSorted((a, b) => a.bbox.x - b.bbox.x)) {
    const last = cells.at(-1);
    const gap = last ? word.bbox.x - rightOf(last.bbox) : Number.POSITIVE_INFINITY;
    // For a cell 0.02 high the gap may be 0.018, for one 0.05 high 0.04. A word that overlaps the
    // cell has a negative gap and opens a new one.
    if (last && gap >= 0 && gap <= Math.max(0.018, 0.8 * last.bbox.height)) {
      const bbox = unionOf(last.bbox, word.bbox);
      // The merged cell keeps the id, source and line of its first word; only text, box and zone
      // grow.
      cells[cells.length - 1] = { ...last, text: `${last.text} ${word.text}`, bbox, zone: zoneForBox(bbox) };
    } else cells.push(createCell(word, word.layoutLineId));
  }
  return cells;
}

function groupLinesIntoRows(lines: readonly LayoutLine[]): LayoutTableRow[] {
  const fromTop = lines
    .filter((line): line is PositionedLine => line.bbox !== null)
    .sort((a, b) => centreOf(a.bbox) - centreOf(b.bbox) || a.bbox.x - b.bbox.x);
  const rows = groupByCentre(fromTop, ({ bbox }) => Math.max(0.014, 0.85 * bbox.height));
  return createRows(
    rows.map(({ items }) =>
      items.toSorted((a, b) => a.bbox.x - b.bbox.x).map((line) => createCell(line, line.id)),
    ),
  );
}

/**
 * Copies named fields only, so a word's confidence or a line's fragments do not end up in the
 * table.
 */
function createCell(piece: LayoutWord | PositionedLine, lineId: string | null): Cell {
  const { id, text, bbox, zone, source, provider } = piece;
  return { id, text, bbox, zone, source, provider, lineId };
}

function createRows(rows: readonly (readonly Cell[])[]): LayoutTableRow[] {
  // Dropping rows with fewer than two cells also ensures that the union below has a first box.
  return rows.flatMap((cells, index): LayoutTableRow[] =>
    cells.length < 2
      ? []
      : [
          {
            rowIndex: index + 1,
            bbox: unionOf(...(cells.map((cell) => cell.bbox) as [LayoutBox, ...LayoutBox[]])),
            cells: cells.map(({ lineId, ...cell }, column) => ({ ...cell, columnIndex: column + 1, lineId })),
          },
        ],
  );
}

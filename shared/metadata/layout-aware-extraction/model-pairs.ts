/*
 * Turns what a layout model already holds, its key-value pairs and its tables, into found pairs
 * with their place on the page. The model's own pairs are passed on without a caption test, while
 * table cells pair only when one looks like a caption and the other doesn't. Everything is yielded
 * lazily, so a caller that has enough can stop early, and one that keeps the first of equal pairs
 * prefers rows to header columns.
 */
import type {
  LayoutPage,
  LayoutTable,
  LayoutTableCell,
  LayoutTableRow,
  NormalizedLayoutModel,
} from '../records/normalized-layout.ts';
import type { FoundPair } from './found-pair.ts';
import { looksLikeLabel } from './known-labels.ts';

/** The pairs that the layout model found itself. */
export function* readModelPairs(layout: NormalizedLayoutModel): Iterable<FoundPair> {
  // Pairs of the whole document come before those of its pages, so they win when both hold the
  // same one.
  const pairs = [
    ...(layout.keyValuePairs ?? []),
    ...layout.pages.flatMap((page) => page.keyValuePairs ?? []),
  ];
  for (const pair of pairs) {
    const { label, value, pageNumber, id, table, bbox, valueBox, labelBox } = pair;
    yield {
      label,
      value,
      source: pair.source || 'normalized_layout_key_value',
      lineIndex: null,
      pageNumber,
      bbox: bbox ?? valueBox ?? labelBox ?? null,
      zone: null,
      layoutLineId: id,
      table: table ?? null,
      evidence: pair.evidence || `${label}: ${value}`,
    };
  }
}

/** The captions of each table with the cells beside them, and those of its header with the cells below them. */
export function* readTables(layout: NormalizedLayoutModel): Iterable<FoundPair> {
  for (const page of layout.pages) {
    for (const table of page.tables ?? []) {
      // All rows go before the header, so a pair found both ways is reported first as a row pair.
      for (const row of table.rows) yield* readRow(page, table, row);
      yield* readHeaderColumns(page, table);
    }
  }
}

function* readRow(page: LayoutPage, table: LayoutTable, row: LayoutTableRow): Iterable<FoundPair> {
  for (const [place, label] of row.cells.entries()) {
    const value = row.cells[place + 1];
    // The last cell has no neighbour, and a caption beside a caption gives nothing, so a header
    // row yields no pairs. A row "Name, Asha, Amount, 1,200" yields two, as "Asha" is no caption.
    if (!value || !looksLikeLabel(label.text) || looksLikeLabel(value.text)) continue;
    yield {
      ...cellPair(page, row, label, value),
      source: 'layout_table_row_pair',
      bbox: row.bbox,
      zone: label.zone,
      layoutLineId: label.lineId,
      table: { id: table.id, rowIndex: row.rowIndex, columnIndex: label.columnIndex },
    };
  }
}

function* readHeaderColumns(page: LayoutPage, table: LayoutTable): Iterable<FoundPair> {
  const captionsOf = (row: LayoutTableRow) => row.cells.filter(({ text }) => looksLikeLabel(text));
  // The first row with two captions is taken as the header. A table with one caption in each row
  // has none and is left to readRow.
  const header = table.rows.find((row) => captionsOf(row).length >= 2);
  if (!header) return;
  const captions = captionsOf(header);
  for (const row of table.rows) {
    // Rows above the header are read as well; only the header itself is passed over.
    if (row === header) continue;
    for (const label of captions) {
      const { columnIndex } = label;
      // The column number is looked up first, which holds when a row lacks cells. Failing that,
      // the position is used: columns count from one, so column 2 is the cell at index 1.
      const value = row.cells.find((cell) => cell.columnIndex === columnIndex) ?? row.cells[columnIndex - 1];
      if (!value || looksLikeLabel(value.text)) continue;
      yield {
        ...cellPair(page, row, label, value),
        source: 'layout_table_header_column',
        bbox: value.bbox,
        zone: value.zone ?? label.zone,
        layoutLineId: value.lineId,
        table: { id: table.id, rowIndex: row.rowIndex, columnIndex, headerRowIndex: header.rowIndex },
      };
    }
  }
}

/**
 * Holds the fields that both ways of reading share. The line index is the row's number within its
 * table, not a line of the page.
 */
function cellPair(page: LayoutPage, row: LayoutTableRow, label: LayoutTableCell, value: LayoutTableCell) {
  return {
    label: label.text,
    value: value.text,
    lineIndex: row.rowIndex,
    pageNumber: page.pageNumber,
    evidence: `${label.text}: ${value.text}`,
  };
}

/*
 * Pairs captions with values on one page in three ways: from table cells, from a caption and the
 * line to its right, and from a block of captions followed by a block of values. Each way only
 * proposes offers; keyValueFromPair cleans both texts, applies the checks of label-values.ts and
 * returns a list of one pair or none, which the callers flatten. The joined results are then
 * stripped of repeats, and the first finder to report a pair keeps it.
 */
import type {
  LayoutBox,
  LayoutKeyValuePair,
  LayoutLine,
  LayoutTable,
  LayoutTableCell,
  LayoutTableReference,
} from '@korvano/shared/metadata/records/normalized-layout.ts';
import { cleanText, comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { centreOf, unionBox } from './geometry.ts';
import {
  isLayoutValueCompatible,
  isLikelyLayoutLabel,
  isLikelyLayoutValue,
  isStackedValueCompatibleByShape,
} from './label-values.ts';

/** More captions in a column than this are no form. */
const MAX_STACKED_LABELS = 8;
/** So many of a column's values must fit their captions for any of them to count. */
const FITTING_SHARE = 0.7;

/**
 * A candidate that has passed no text check yet. The table finder fills `table`, the stacked
 * finder `rowIndex`, the same-row finder neither.
 */
type Offer = {
  readonly label: Pick<LayoutTableCell | LayoutLine, 'text' | 'bbox'>;
  readonly value: Pick<LayoutTableCell | LayoutLine, 'text' | 'bbox'>;
  readonly source: LayoutKeyValuePair['source'];
  readonly pageNumber: number;
  readonly rowIndex?: number;
  readonly table?: LayoutTableReference;
};

/** The page's captions with their values, from its table, from rows side by side and from stacked columns. */
export function extractKeyValuePairs(
  tables: readonly LayoutTable[],
  lines: readonly LayoutLine[],
  pageNumber: number,
): LayoutKeyValuePair[] {
  // The order decides which copy survives: a pair found in a table and again by geometry keeps the
  // table's source and cell reference.
  return dedupeKeyValuePairs([
    ...tables.flatMap((table) => extractKeyValuePairsFromTable(table, pageNumber)),
    ...extractKeyValuePairsFromGeometry(lines, pageNumber),
    ...extractKeyValuePairsFromStackedGeometry(lines, pageNumber),
  ]);
}

/** The first pair of each page, caption and value. */
export function dedupeKeyValuePairs(pairs: readonly LayoutKeyValuePair[]): LayoutKeyValuePair[] {
  const known = new Set<string>();
  return pairs.filter(({ pageNumber, normalizedLabel, value }) => {
    // Case does not tell values apart, so "PN 592" and "pn 592" under one caption are one pair.
    // The same caption with two different values stays twice.
    const key = `${pageNumber}:${normalizedLabel}:${cleanText(value).toLowerCase()}`;
    if (known.has(key)) return false;
    known.add(key);
    return true;
  });
}

function keyValueFromPair(offer: Offer): LayoutKeyValuePair[] {
  const label = cleanText(offer.label.text);
  const value = cleanText(offer.value.text);
  // The last check needs both texts together: "Policy Number" asks for a digit, so a value of
  // letters alone yields nothing here.
  if (!isLikelyLayoutLabel(label) || !isLikelyLayoutValue(value) || !isLayoutValueCompatible(label, value))
    return [];
  const { source, pageNumber, table } = offer;
  const normalizedLabel = comparableAnyScript(label);
  // Row and column for the id: a table cell in row 2, column 1 gives 2_1, a stacked value with
  // reading order 7 gives 7_0, and a same-row pair gives 0_0.
  const place = `${table?.rowIndex ?? offer.rowIndex ?? 0}_${table?.columnIndex ?? 0}`;
  return [
    {
      id: `kv_p${pageNumber}_${source}_${normalizedLabel.replaceAll(' ', '_')}_${place}`,
      pageNumber,
      label,
      normalizedLabel,
      value,
      source,
      bbox: unionBox([offer.label.bbox, offer.value.bbox]),
      labelBox: offer.label.bbox,
      valueBox: offer.value.bbox,
      table: table ?? null,
      confidence: 0.9,
      evidence: `${label}: ${value}`,
    },
  ];
}

/** Neighbours in a row, then the cells of each column below or above its caption in the header row. */
function extractKeyValuePairsFromTable(table: LayoutTable, pageNumber: number): LayoutKeyValuePair[] {
  // Every cell is offered as the caption of its right neighbour, so cells A, B, C give A-B and
  // B-C; the text checks sort out which are real. The last cell has no neighbour.
  const rowPairs = table.rows.flatMap(({ cells, rowIndex }) =>
    cells.flatMap((label, index) => {
      const value = cells[index + 1];
      if (!value) return [];
      return keyValueFromPair({
        label,
        value,
        source: 'normalized_table_row_pair',
        pageNumber,
        table: { id: table.id, rowIndex, columnIndex: label.columnIndex },
      });
    }),
  );
  // The header is the first row with two captions, wherever it stands. Without one there are no
  // captions and so no header pairs.
  const header = table.rows.find(
    ({ cells }) => cells.filter((cell) => isLikelyLayoutLabel(cell.text)).length >= 2,
  );
  const captions = header?.cells.filter((cell) => isLikelyLayoutLabel(cell.text)) ?? [];
  const headerPairs = captions.flatMap((label) =>
    table.rows.flatMap((row) => {
      // columnIndex counts from one, the array from zero: a caption in column 3 reads cells[2]. A
      // row with fewer cells gives nothing.
      const value = row === header ? undefined : row.cells[label.columnIndex - 1];
      if (!value) return [];
      return keyValueFromPair({
        label,
        value,
        source: 'normalized_table_header_column',
        pageNumber,
        table: { id: table.id, rowIndex: row.rowIndex, columnIndex: label.columnIndex },
      });
    }),
  );
  return [...rowPairs, ...headerPairs];
}

type PositionedLine = LayoutLine & { readonly bbox: LayoutBox };

/** Each caption with the nearest line to its right on the same row. */
function extractKeyValuePairsFromGeometry(
  lines: readonly LayoutLine[],
  pageNumber: number,
): LayoutKeyValuePair[] {
  // Captions are kept out of the candidates, so one caption can never become the value of another.
  const [labels, others] = partition(lines.filter(hasBox), (line) => isLikelyLayoutLabel(line.text));
  return labels.flatMap((label) => {
    // A caption at x 0.1, 0.2 wide and 0.02 high, takes lines that begin right of 0.17 and whose
    // centre is at most 0.022 away. The start lies inside the caption's box, so a slightly
    // overlapping value still counts.
    const start = label.bbox.x + Math.max(0.01, 0.35 * label.bbox.width);
    const reach = Math.max(0.018, 1.1 * label.bbox.height);
    let value: PositionedLine | undefined;
    for (const line of others) {
      const isBeside = line.bbox.x > start && Math.abs(centreOf(line.bbox) - centreOf(label.bbox)) <= reach;
      if (isBeside && (!value || line.bbox.x < value.bbox.x)) value = line;
    }
    if (!value) return [];
    return keyValueFromPair({ label, value, source: 'normalized_geometry_same_row', pageNumber });
  });
}

/** A column of captions followed by the column of their values, paired in order. */
function extractKeyValuePairsFromStackedGeometry(
  lines: readonly LayoutLine[],
  pageNumber: number,
): LayoutKeyValuePair[] {
  // The filter has already made a new array, so sorting in place leaves the caller's lines alone.
  const inOrder = lines.filter(hasBox).sort((a, b) => a.readingOrder - b.readingOrder);
  const isLabel = inOrder.map((line) => isLikelyLayoutLabel(line.text));
  const pairs: LayoutKeyValuePair[] = [];
  let start = 0;
  while (start < inOrder.length) {
    // On a line that is no caption the run is empty, nothing is paired, and the walk moves on by
    // one.
    let valuesStart = start;
    while (isLabel[valuesStart]) valuesStart++;
    const labels = inOrder.slice(start, valuesStart);
    // Which of too many captions the values belong to cannot be told.
    if (labels.length > MAX_STACKED_LABELS) {
      // The whole run is skipped. Moving on by one would shrink ten captions to eight after two
      // steps, and those would then take the values.
      start = valuesStart;
      continue;
    }
    const values = takeValues(inOrder.slice(valuesStart, valuesStart + labels.length));
    const found = pairStacked(labels, values, pageNumber);
    pairs.push(...found);
    // Behind a block that was read, or a caption inside it would take its neighbour's value.
    start = found.length > 0 ? valuesStart + values.length : start + 1;
  }
  return pairs;
}

/**
 * Cuts the block before the first text that is a caption or cannot be a value, so later lines
 * never slip into an earlier place.
 */
function takeValues(lines: readonly PositionedLine[]): readonly PositionedLine[] {
  const end = lines.findIndex((line) => isLikelyLayoutLabel(line.text) || !isLikelyLayoutValue(line.text));
  return end === -1 ? lines : lines.slice(0, end);
}

function pairStacked(
  labels: readonly PositionedLine[],
  values: readonly PositionedLine[],
  pageNumber: number,
): LayoutKeyValuePair[] {
  if (labels.length < 2 || values.length < 2) return [];
  const pairs = values.flatMap((value, index) => {
    const label = labels[index];
    if (!label) return [];
    // Compares left edges: a caption 0.2 wide allows a shift of 0.16.
    const isSameColumn = Math.abs(label.bbox.x - value.bbox.x) <= Math.max(0.08, 0.8 * label.bbox.width);
    // Stricter than the check in keyValueFromPair, which also accepts values by their words.
    // "Issuer" can take "State Bank" beside it, but not in a stack.
    if (!isSameColumn || !isStackedValueCompatibleByShape(label.text, value.text)) return [];
    return keyValueFromPair({
      label,
      value,
      source: 'normalized_geometry_stacked_column',
      pageNumber,
      rowIndex: value.readingOrder,
    });
  });
  // All or nothing, measured against the values taken: three values need three pairs, five need
  // four.
  return pairs.length >= 2 && pairs.length >= FITTING_SHARE * values.length ? pairs : [];
}

const hasBox = (line: LayoutLine): line is PositionedLine => line.bbox !== null;

function partition<Item>(items: readonly Item[], test: (item: Item) => boolean): [Item[], Item[]] {
  const matching: Item[] = [];
  const others: Item[] = [];
  for (const item of items) (test(item) ? matching : others).push(item);
  return [matching, others];
}

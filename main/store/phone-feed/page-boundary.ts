export const MAX_DELTA_ROWS = 500;
const MAX_PAGE_BYTES = 4 * 1024 * 1024;

/**
 * As many of the rows, which come in the order of their stamps, as phones get at a time. A page ends only where the stamp
 * changes, since its last stamp is where the next one begins: more rows of one stamp than a page holds are sent whole.
 */
export function pageAtTimestampBoundary<Row>(
  rows: Iterable<Row>,
  {
    stampOf,
    sizeOf = () => 0,
  }: { readonly stampOf: (row: Row) => string; readonly sizeOf?: (row: Row) => number },
): { readonly rows: Row[]; readonly truncated: boolean } {
  const page: Row[] = [];
  let stamp: string | undefined;
  let stampBegins = 0;
  let size = 0;
  for (const row of rows) {
    if (stampOf(row) !== stamp) {
      if (page.length >= MAX_DELTA_ROWS || size >= MAX_PAGE_BYTES) return { rows: page, truncated: true };
      stamp = stampOf(row);
      stampBegins = page.length;
    }
    page.push(row);
    size += sizeOf(row);
    if (page.length > MAX_DELTA_ROWS && stampBegins > 0)
      return { rows: page.slice(0, stampBegins), truncated: true };
  }
  return { rows: page, truncated: page.length > MAX_DELTA_ROWS };
}

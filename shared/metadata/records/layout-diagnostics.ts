/** What the layout readers had to work with. */
export type LayoutDiagnostics =
  { readonly available: false; readonly reason: 'layout_not_available' } | AvailableLayoutDiagnostics;

/**
 * Testing `available` narrows the union to this record; before that test neither the counts nor
 * `pages` can be read.
 */
export interface AvailableLayoutDiagnostics extends LayoutCounts {
  readonly available: true;
  readonly version: string | null;
  readonly hasCoordinates: boolean;
  readonly pageCount: number;
  readonly coordinatePageCount: number;
  readonly zoneCounts: Readonly<Record<string, number>>;
  readonly signalSourceCounts: Readonly<Record<string, number>>;
  /** The first eight. */
  readonly pages: readonly LayoutPageSummary[];
}

/**
 * Carries the same counters for a single page. Because `pages` stops at eight, adding these up
 * falls short of the document's totals when further pages have counts.
 */
export interface LayoutPageSummary extends LayoutCounts {
  readonly pageNumber: number;
  readonly coordinateSource: string | null;
  readonly coordinateProvider: string | null;
  readonly coordinatePreference: string | null;
  readonly zones: Readonly<Record<string, number>>;
}

/**
 * Shared by the document and page records, so a counter added here becomes required in both.
 */
interface LayoutCounts {
  readonly lineCount: number;
  readonly wordCount: number;
  readonly tableCount: number;
  readonly qwenAlignedLineCount: number;
  readonly qwenUnalignedLineCount: number;
}

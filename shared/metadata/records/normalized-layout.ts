/**
 * The positioned reading of one document. Boxes are fractions of the page, measured from its top left corner;
 * absent values are null, and lists may be empty but are never null.
 */
export interface NormalizedLayoutModel {
  readonly version: 'v2';
  readonly coordinateSystem: 'normalized_top_left';
  readonly textSourcePriority: readonly string[];
  readonly coordinateSourcePriority: readonly string[];
  readonly pageCount: number;
  /** Pages with at least one line that has a box. */
  readonly coordinatePageCount: number;
  readonly hasCoordinates: boolean;
  readonly layoutTrust: LayoutTrust;
  readonly diagnostics: LayoutModelDiagnostics;
  readonly keyValuePairs: readonly LayoutKeyValuePair[];
  readonly pages: readonly LayoutPage[];
}

export type LayoutTrust = 'aligned_qwen_native_layout' | 'coordinate_layout' | 'stacked_text_fallback';

export interface LayoutModelDiagnostics {
  readonly tableCount: number;
  readonly keyValuePairCount: number;
  readonly qwenAlignedLineCount: number;
  readonly qwenUnalignedLineCount: number;
  readonly coordinateBackedPageCount: number;
  readonly pageDiagnostics: readonly ({ readonly pageNumber: number } & LayoutPageDiagnostics)[];
}

export interface LayoutBox {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

export interface LayoutZone {
  readonly vertical: 'header' | 'body' | 'footer' | 'unknown';
  readonly horizontal: 'left' | 'center' | 'right' | 'unknown';
  /** Both joined by an underscore, such as `body_left`; `unknown` alone without a box. */
  readonly name: string;
}

export interface LayoutPage {
  readonly pageNumber: number;
  readonly width: 1;
  readonly height: 1;
  readonly coordinateSystem: 'normalized_top_left';
  readonly coordinateSource: string | null;
  readonly coordinateProvider: string | null;
  readonly layoutTrust: LayoutTrust;
  readonly layoutTrustReason: string;
  /** The best reader's text of the page. */
  readonly text: string;
  readonly qwenText: string;
  readonly nativeText: string;
  readonly pdfText: string;
  /** In reading order. */
  readonly lines: readonly LayoutLine[];
  readonly words: readonly LayoutWord[];
  /** The rows of the page's table. */
  readonly rows: readonly LayoutTableRow[];
  readonly columns: readonly LayoutColumn[];
  /** None or one. */
  readonly tables: readonly LayoutTable[];
  readonly keyValuePairs: readonly LayoutKeyValuePair[];
  /** How many lines stand in each zone, by zone name. */
  readonly zones: Readonly<Record<string, number>>;
  readonly diagnostics: LayoutPageDiagnostics;
}

export interface LayoutPageDiagnostics {
  readonly coordinateFragmentCount: number;
  readonly coordinateLineCount: number;
  readonly coordinateSource: string | null;
  readonly coordinateProvider: string | null;
  readonly coordinatePreference: string;
  readonly qwenLineCount: number;
  readonly qwenAlignedLineCount: number;
  readonly qwenUnalignedLineCount: number;
  readonly tableCount: number;
  readonly keyValuePairCount: number;
  readonly columnCount: number;
  readonly wordCount: number;
}

export interface LayoutLine {
  readonly id: string;
  readonly text: string;
  readonly bbox: LayoutBox | null;
  readonly zone: LayoutZone;
  readonly confidence: number | null;
  readonly source: string;
  readonly provider: string | null;
  readonly fragments: readonly LayoutLineFragment[];
  readonly words: readonly LayoutWord[];
  readonly pageNumber: number;
  /** From 1. */
  readonly readingOrder: number;
  /** On a line of vision text: where its box came from. */
  readonly coordinateSource?: string | null;
  readonly coordinateProvider?: string | null;
  readonly qwenAlignment?: LayoutLineAlignment;
  /** A positioned line that no line of the page's vision text took. */
  readonly coordinateOnly?: true;
}

/** The positioned line that a line of vision text was placed on; nulls and 0 when there was none. */
export interface LayoutLineAlignment {
  readonly matchedLineId: string | null;
  readonly matchedText: string | null;
  readonly similarity: number;
}

/** A positioned piece of text as a reader gave it. */
export interface LayoutFragment {
  readonly id: string;
  readonly text: string;
  readonly bbox: LayoutBox;
  readonly confidence: number;
  readonly source: string;
  readonly provider: string;
  /** Its place in its page's input, from 0. */
  readonly originalIndex: number;
}

export interface LayoutLineFragment extends Omit<LayoutFragment, 'originalIndex'> {
  readonly zone: LayoutZone;
}

export interface LayoutWord {
  readonly id: string;
  readonly pageNumber: number;
  readonly text: string;
  readonly bbox: LayoutBox;
  readonly zone: LayoutZone;
  readonly confidence: number | null;
  readonly source: string;
  readonly provider: string | null;
  /** Among all words of the page, from 1. */
  readonly readingOrder: number;
  /** The id that its line had before the page was put in front of it. */
  readonly layoutLineId: string | null;
}

export interface LayoutTable {
  readonly id: string;
  readonly pageNumber: number;
  readonly source: 'word_geometry' | 'line_geometry';
  readonly bbox: LayoutBox;
  readonly rowCount: number;
  readonly columnCount: number;
  readonly rows: readonly LayoutTableRow[];
}

export interface LayoutTableRow {
  /** From 1. */
  readonly rowIndex: number;
  readonly bbox: LayoutBox;
  readonly cells: readonly LayoutTableCell[];
}

export interface LayoutTableCell {
  readonly id: string;
  readonly text: string;
  readonly bbox: LayoutBox;
  readonly zone: LayoutZone;
  readonly source: string;
  readonly provider: string | null;
  /** From 1, counted from the left. */
  readonly columnIndex: number;
  readonly lineId: string | null;
}

export interface LayoutColumn {
  readonly columnIndex: number;
  readonly bbox: LayoutBox;
  readonly source: 'table_geometry';
}

export interface LayoutKeyValuePair {
  readonly id: string;
  readonly pageNumber: number;
  readonly label: string;
  readonly normalizedLabel: string;
  readonly value: string;
  readonly source:
    | 'normalized_table_row_pair'
    | 'normalized_table_header_column'
    | 'normalized_geometry_same_row'
    | 'normalized_geometry_stacked_column';
  /** Around label and value. */
  readonly bbox: LayoutBox | null;
  readonly labelBox: LayoutBox | null;
  readonly valueBox: LayoutBox | null;
  readonly table: LayoutTableReference | null;
  readonly confidence: number;
  readonly evidence: string;
}

export interface LayoutTableReference {
  readonly id: string;
  readonly rowIndex: number;
  readonly columnIndex: number;
  /** For a value read below a caption of the table's header. */
  readonly headerRowIndex?: number;
}

import type { NormalizedLayoutModel } from './normalized-layout.ts';

/** One page as a reader gave it. */
export interface ReaderPage {
  readonly pageNumber?: number;
  readonly text?: string;
  readonly source?: string;
  /** The engine behind the source. */
  readonly provider?: string;
}

/** One printed caption with its value. */
export interface FieldPair {
  readonly label: string;
  readonly value: string;
  /** The id of its producer among the field-pair sources. */
  readonly source: string;
}

/** What an extraction receives from the readers beside the document's text. */
export interface ReaderSources {
  readonly pdfjsPages: readonly ReaderPage[];
  readonly ocrPages: readonly ReaderPage[];
  readonly qwenPages: readonly ReaderPage[];
  /** Whether the text of the platform's OCR may be used, not whether that OCR ran. */
  readonly nativeOcrTextAllowed: boolean;
  /** Null when no producer looked for pairs. */
  readonly ocrFieldPairs: readonly Partial<FieldPair>[] | null;
  readonly layout: NormalizedLayoutModel | null;
  readonly layoutAwareExtractionEnabled: boolean;
}

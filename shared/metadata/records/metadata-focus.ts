/** The part of a document that the metadata readers worked on. */
export interface MetadataFocus {
  readonly text: string;
  readonly pageCountConsidered: number;
  readonly lineCount: number;
  readonly maxPages?: number;
  readonly pageCount?: number;
  readonly selectedPageNumbers?: readonly number[];
  readonly selectedPages?: readonly MetadataFocusPage[];
  readonly strategy?: 'all_pages' | 'first_last_salient';
  readonly charBudget?: number;
  readonly pageBudget?: number;
  readonly readerAware?: boolean;
  /** The vision OCR gave the best text of a selected page. */
  readonly layoutOcrPreferred?: boolean;
}

export interface MetadataFocusPage {
  readonly pageNumber: number;
  readonly source: string;
  readonly sources: readonly string[];
  readonly score: number;
  readonly reasons: readonly string[];
  readonly characterCount: number;
}

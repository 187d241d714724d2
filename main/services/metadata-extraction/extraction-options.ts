import type { TrustedMetadata } from '@korvano/shared/metadata/notes.ts';
import type { ReaderSources } from '@korvano/shared/metadata/records/reader-sources.ts';
import type { ExtractionPerformance } from './extraction-performance.ts';

/** How much of a document's text is read for its metadata when its pages cannot be told apart. */
export interface FocusLimits {
  readonly maxPages: number;
  readonly maxLines: number;
  readonly maxChars: number;
}

/** What is known of one document when its metadata is extracted. */
export interface ExtractOptions {
  /** The rules alone read the document. */
  readonly forceHeuristic?: boolean;
  /** Fail rather than give what the rules alone read. */
  readonly requireLlm?: boolean;
  /** What a person confirmed wins over the reading. */
  readonly trustedMetadata?: TrustedMetadata | null;
  /** The file's name as it was imported. */
  readonly originalName?: string | null;
  readonly readerSources?: ReaderSources | null;
  /** A second reader's text, for a document whose readers' pages are not at hand. */
  readonly readerComparisonText?: string | null;
  readonly metadataFocus?: Partial<FocusLimits>;
  /** Ends the questions to the model; the extraction then fails with `processing_cancelled`. */
  readonly signal?: AbortSignal;
  /** Told before the first group of fields that the model is asked for, and after each. */
  readonly onGroupProgress?: (progress: { readonly done: number; readonly total: number }) => void;
  /** Awaited after each group: the caller may hold the extraction there. What it throws ends the extraction. */
  readonly onGroupCheckpoint?: (progress: {
    readonly done: number;
    readonly total: number;
    readonly groupId: string;
  }) => Promise<unknown>;
  /** Told once how long every stage took, also when the extraction failed. What it throws is ignored. */
  readonly onPerformance?: (performance: ExtractionPerformance) => void;
}

import type { NormalizedLayoutModel } from '@korvano/shared/metadata/records/normalized-layout.ts';
import type {
  ComponentText,
  OcrRecord,
  PdfTextLayerPage,
  ReaderComparison,
  TableSummary,
  TextLayerRecord,
  VisionRecord,
} from '@korvano/shared/metadata/records/reader-result.ts';
import type { FieldPair } from '@korvano/shared/metadata/records/reader-sources.ts';
import type { OcrFeatureFlags } from '../../config/feature-flags.ts';
import type { NativeOcrMode } from '../../domain/ocr/native-ocr-mode.ts';
import type { DocumentClassification } from './classify-document.ts';
import type { NativeOcrEngine, OnPageProgress, VisionOcrEngine } from './ocr-engines.ts';
import type { KeptPages } from './scans/recognize-pages.ts';

/**
 * Of a document's text, which is more than a thousand full pages. A longer one would hold up the window each time that it
 * is stored or searched for words.
 */
export const MAX_TEXT_LENGTH = 2_000_000;

/** Whether a text that was read is only the beginning of a longer one, which may have been cut before half a character. */
export const isCutText = (text: string): boolean => text.length >= MAX_TEXT_LENGTH - 1;

/** What the reader of one format hands over; what it leaves out gets the default of every reading. */
export interface FormatReading {
  readonly rawText: string;
  /** The same with its tables and headings, where the format has them. */
  readonly markdown?: string;
  readonly pageCount: number;
  readonly sourceType: string;
  readonly parserName: string;
  readonly confidence: number;
  readonly warnings?: readonly string[];
  /** The text may be wrong in a way that its confidence does not tell. */
  readonly needsReview?: boolean;
  /** Pages that nobody could read, by their numbers. One without any words was read. */
  readonly unreadPages?: readonly number[];
  readonly unreadReason?: string | null;
  /** Of a workbook only the first sheet was read, and there is more on others. */
  readonly hasUnreadSheets?: boolean;
  readonly visionModel?: string | null;
  readonly textLayer?: TextLayerRecord | null;
  readonly ocr?: OcrRecord | null;
  readonly qwenVisionOcr?: VisionRecord | null;
  readonly nativeOcrTextAllowed?: boolean;
  readonly componentTextsForMetadataComparison?: readonly ComponentText[];
  /** Absent when the text itself is to be searched for pairs. */
  readonly fieldPairs?: readonly FieldPair[];
  readonly layout?: NormalizedLayoutModel | null;
  readonly layoutAwareExtractionEnabled?: boolean;
  readonly readerComparison?: ReaderComparison | null;
  readonly tables?: readonly TableSummary[];
}

/** What the reader of a text format finds in the file. */
export type TextContent = Pick<FormatReading, 'warnings' | 'tables' | 'hasUnreadSheets'> & {
  readonly markdown: string;
};

/** A document that is to be read. */
export interface DocumentToRead {
  readonly buffer: Uint8Array;
  /** In lower case, with its dot. */
  readonly extension: string;
  readonly classification: DocumentClassification;
  readonly documentPassword: string;
  readonly onPageProgress?: OnPageProgress | undefined;
  readonly onTextPages?: OnTextPages | undefined;
  readonly keptPages?: KeptPages | undefined;
}

/** Told the pages of a PDF's own text as they will stand in the result, before captions are sought on them. */
export type OnTextPages = (pages: readonly PdfTextLayerPage[]) => unknown;

/** What a parser was built with: its switches and its recognisers. */
export interface OcrSetup {
  readonly flags: OcrFeatureFlags;
  readonly nativeOcrMode: NativeOcrMode;
  readonly nativeOcr?: NativeOcrEngine | undefined;
  readonly visionOcr?: VisionOcrEngine | undefined;
}

/** Whether the platform's OCR may take part in a reading at all. */
export function mayRunNativeOcr({ flags, nativeOcrMode }: OcrSetup): boolean {
  return nativeOcrMode !== 'off' && (flags.nativeOcr || flags.layoutAwareExtraction);
}

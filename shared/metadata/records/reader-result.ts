import type { LayoutBox, NormalizedLayoutModel } from './normalized-layout.ts';
import type { FieldPair, ReaderPage } from './reader-sources.ts';

/** What reading a document gives. Page numbers count from 1; lengths count UTF-16 code units. */
export interface ReaderResult {
  /** The document's text, from which its metadata is read. May be empty. */
  readonly rawText: string;
  readonly pageCount: number;
  /** Which reader produced the text, such as `gateway_pdf_text`. */
  readonly sourceType: string;
  readonly parserName: string;
  /** 0 to 1. */
  readonly confidence: number;
  readonly needsReview: boolean;
  /** Pages that nobody could read, by their numbers: the text lacks them. One without any words was read. */
  readonly unreadPages: readonly number[];
  /** Pages that were read from pictures which break off, by their numbers: the text lacks what stood below. */
  readonly brokenPages: readonly number[];
  /** What stood in the way of reading the unread ones, as the recogniser said it. */
  readonly unreadReason: string | null;
  /** Of a workbook only the first sheet was read, and there is more on others. */
  readonly hasUnreadSheets: boolean;
  /** The vision model that took part. */
  readonly visionModel: string | null;
  /** Source, confidence and every warning, each as one sentence. */
  readonly notes: readonly string[];
  /** Of PDFs only: the pages that were read from the file's own text. */
  readonly textLayer: TextLayerRecord | null;
  /** The reading of the platform's OCR, whether or not its text was used. */
  readonly ocr: OcrRecord | null;
  readonly qwenVisionOcr: VisionRecord | null;
  /** Whether text of the platform's OCR may stand for the document. */
  readonly nativeOcrTextAllowed: boolean;
  /** Each reader's whole text, as it is stored with the document. */
  readonly readerOutputs: readonly ReaderOutput[];
  /** Texts that are read for metadata a second time, to compare the readers by what they yield. */
  readonly componentTextsForMetadataComparison: readonly ComponentText[];
  readonly fieldPairs: readonly FieldPair[];
  readonly layout: NormalizedLayoutModel | null;
  readonly layoutAwareExtractionEnabled: boolean;
  readonly readerComparison: ReaderComparison | null;
  readonly tables: readonly TableSummary[];
  /** The same record as `readerComparison`, when the reader mode asks for a comparison. */
  readonly shadowValidation?: ReaderComparison;
}

export interface TextLayerRecord {
  readonly rawText: string;
  readonly pageCount: number;
  readonly pages: readonly PdfTextLayerPage[];
}

export interface OcrRecord {
  readonly rawText: string;
  readonly pageCount: number;
  readonly pages: readonly NativeOcrPage[];
  readonly confidence: number;
  readonly provider: string;
}

export interface VisionRecord {
  readonly rawText: string;
  readonly pageCount: number;
  readonly pages: readonly VisionOcrPage[];
  readonly confidence: number;
  readonly provider: string;
  readonly sourceType: string;
  readonly fieldPairs: readonly Partial<FieldPair>[] | null;
}

/** One page of a PDF's own text. */
export interface PdfTextLayerPage extends ReaderPage {
  readonly pageNumber: number;
  readonly text: string;
  readonly characterCount: number;
  readonly items: readonly PdfTextItem[];
}

/** One run of text as the PDF draws it. */
export interface PdfTextItem {
  readonly id: string;
  readonly text: string;
  /** Fractions of the page, from its top left corner. */
  readonly bbox: LayoutBox;
  readonly confidence: number;
  readonly source: 'pdfjs_text_layer';
}

/** One page as the platform's OCR read it. */
export interface NativeOcrPage extends ReaderPage {
  readonly pageNumber: number;
  readonly text: string;
  readonly confidence: number;
  readonly fragments: readonly NativeOcrFragment[];
}

export interface NativeOcrFragment {
  readonly text: string;
  /** Fractions of the page, from its top left corner; from the bottom left one when macOS read it. */
  readonly boundingBox: LayoutBox;
  readonly confidence?: number;
  /** Where it stands on the page as that is shown, whichever way it runs there. Only when that was asked for. */
  readonly corners?: WordCorners;
}

/** The top left, top right and bottom left corner of a word as it is read, in fractions from the page's top left corner. */
export type WordCorners = readonly [
  topLeft: readonly [number, number],
  topRight: readonly [number, number],
  bottomLeft: readonly [number, number],
];

/** One page as the vision model read it. */
export interface VisionOcrPage extends ReaderPage {
  readonly pageNumber: number;
  readonly text: string;
  readonly confidence?: number;
  readonly provider?: string;
  /** What the platform's OCR read on the same page, which tells how sure its characters are. */
  readonly platformWords?: readonly PlatformWord[];
}

export type PlatformWord = Pick<NativeOcrFragment, 'text' | 'confidence'>;

export interface ReaderOutput {
  readonly id: 'primary_reader' | 'pdfjs_text_layer' | 'native_ocr' | 'qwen_vision_ocr';
  readonly label: string;
  readonly role: 'primary' | 'component';
  readonly parser: string;
  readonly sourceType: string | null;
  readonly confidence: number | null;
  readonly pageCount: number | null;
  readonly textLength: number;
  /** The first 8000 characters. */
  readonly textPreview: string;
  /** Never blank. */
  readonly fullText: string;
  readonly pages: readonly ReaderPage[];
  /** In place of `pages`, where the caller asked for them as they are stored. */
  readonly packedPages?: string;
  readonly status: 'ready';
  readonly error: null;
}

export interface ComponentText {
  readonly id: string;
  readonly label: string;
  readonly parser: string;
  readonly text: string;
}

export interface TableSummary {
  readonly label: string;
  readonly rowCount: number;
}

/** The annotation type under which a document's reader comparison is stored. */
export const READER_COMPARISON_ANNOTATION = 'reader_component_comparison_v1';

/** The one of what the readers' texts say. */
export const METADATA_COMPARISON_ANNOTATION = 'metadata_component_comparison_v1';

/** How far one reader agrees with the primary reading. */
export interface ReaderComparison {
  readonly version: 'v1';
  /** ISO 8601, in UTC. */
  readonly generatedAt: string;
  readonly mode: string;
  readonly extension: string;
  readonly primaryParser: string;
  readonly shadowParser: string;
  readonly classification: object | null;
  readonly metrics: ReaderComparisonMetrics;
  /** The first 8000 characters of each text. */
  readonly previews: { readonly primaryText: string; readonly shadowText: string };
  readonly warnings: readonly string[];
  readonly recommendation: 'accept_gateway' | 'needs_review';
  /** Every reader that took part; absent where two readers of one PDF were checked against each other. */
  readonly readers?: readonly Omit<ReaderOutput, 'fullText'>[];
}

export interface ReaderComparisonMetrics {
  readonly textLengthRatio: number;
  readonly normalizedTextSimilarity: number;
  readonly primaryTextLength: number;
  readonly shadowTextLength: number;
  readonly pageCountDelta: number | null;
  readonly tableCountDelta: number | null;
  readonly comparedPageNumbers?: readonly number[];
}

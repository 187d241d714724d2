import type { NormalizedLayoutModel } from '@korvano/shared/metadata/records/normalized-layout.ts';
import type { ComponentText } from '@korvano/shared/metadata/records/reader-result.ts';
import { buildNormalizedLayoutModel } from '../../../domain/layout/build-layout-model.ts';
import { VISION_PROVIDER } from '../../../domain/layout/vision-lines.ts';
import type { DocumentClassification } from '../classify-document.ts';
import { composeFieldPairs, TABLE_HEADER_COLUMN_SOURCES } from '../field-pairs.ts';
import type { FormatReading, OcrSetup } from '../format-reading.ts';
import { combinePdfPageSections } from '../scans/combine-page-sections.ts';
import {
  collectOcrFailures,
  collectOcrWarnings,
  describeFailures,
  describeRecognisers,
  type OcrAttempts,
  type RecognisedTexts,
  unreadScanError,
  weighAttempts,
} from '../scans/ocr-attempts.ts';
import { NO_TEXT_WARNING } from '../scans/read-image.ts';
import { comparePdfTextWithLayoutOcr } from './compare-with-vision.ts';
import { type PdfTextSelection, selectPdfPrimaryText } from './select-primary-text.ts';
import type { PdfTextLayer } from './text-layer.ts';

/** What the readers of one PDF gave. */
export interface PdfReadings {
  readonly textLayer: PdfTextLayer;
  readonly classification: DocumentClassification;
  readonly isScannedLike: boolean;
  /** Whether every reader's text is to be shown side by side. */
  readonly shouldCombine: boolean;
  readonly attempts: OcrAttempts;
  /** Scanned pages that no OCR could read. Where they carry text of their own, that was kept. */
  readonly unreadPages: readonly number[];
  /** Set when each page was read by the reader that it needs. */
  readonly routing?: PdfRouting;
}

export interface PdfRouting {
  readonly primaryText: PdfTextSelection;
  /** The platform's OCR supplied at least one page. */
  readonly useNativeText: boolean;
  /** Of the text pages alone, to pair captions with values. */
  readonly pairLayout: NormalizedLayoutModel | null;
}

const EMPTY_SCAN = ['native_ocr_pdf_empty', 'OCR did not return readable text for scanned PDF.'] as const;
const UNREAD_SCANS_WARNING =
  'Scanned pages could not be read by OCR. Where the PDF itself carries text for them, that was kept and needs review.';

/** The one reading of a PDF. Fails when a scan was read by nobody. */
export function assemblePdfResult(readings: PdfReadings, setup: OcrSetup): FormatReading {
  const { textLayer, attempts, routing, unreadPages } = readings;
  const recognised = weighAttempts(attempts, setup.nativeOcrMode, routing?.useNativeText);
  const { nativeText, visionText, isNativeAllowed } = recognised;
  const allowedNativeText = isNativeAllowed ? nativeText : '';
  const isEmptyScan = readings.isScannedLike && !textLayer.rawText && !nativeText && !visionText;
  if (isEmptyScan && !attempts.native.result && !attempts.vision.result)
    throw unreadScanError(attempts, readings.classification, EMPTY_SCAN);

  const primary =
    routing?.primaryText ??
    selectPdfPrimaryText([
      { id: 'qwen_vision_ocr', text: visionText },
      { id: 'native_ocr', text: allowedNativeText },
      { id: 'pdfjs_text_layer', text: textLayer.rawText },
    ]);
  const ocrText = recognised.primary?.text ?? '';
  const rawText = primary.text || ocrText || textLayer.rawText || allowedNativeText || visionText;
  const pages = pagesOfReaders(readings);
  const combined = readings.shouldCombine
    ? combinePdfPageSections({
        ...pages,
        ocrPages: isNativeAllowed ? pages.nativeOcrPages : [],
      })
    : '';
  const layout = setup.flags.layoutAwareExtraction
    ? buildNormalizedLayoutModel({ ...pages, nativeProvider: attempts.native.result?.provider ?? null })
    : null;
  const readerComparison = visionText
    ? comparePdfTextWithLayoutOcr(textLayer.pages, pages.qwenPages, readings.classification)
    : null;
  return {
    rawText,
    markdown: combined || rawText,
    pageCount: pages.pageCount,
    sourceType: resolveSourceType(primary, textLayer.rawText, visionText),
    parserName: primary.id ?? 'pdf_reader',
    confidence: resolvePdfConfidence(
      textLayer.rawText.length,
      readings.shouldCombine ? Math.max(allowedNativeText.length, visionText.length) : ocrText.length,
    ),
    warnings: [
      ...collectOcrFailures(attempts, 'PDF hybrid extraction'),
      ...collectOcrWarnings(attempts),
      ...(readerComparison?.warnings ?? []).map(
        (warning) => `PDF text layer vs Qwen layout OCR check: ${warning}`,
      ),
      ...(isEmptyScan ? [NO_TEXT_WARNING] : []),
      ...(unreadPages.length > 0 ? [UNREAD_SCANS_WARNING] : []),
    ],
    // That pages are missing says nothing against the others; a scanner's own text may be wrong.
    needsReview: textLayer.pages.some(
      ({ pageNumber, text }) => text !== '' && unreadPages.includes(pageNumber),
    ),
    unreadPages,
    unreadReason: describeFailures(attempts).nativeOcrError,
    nativeOcrTextAllowed: isNativeAllowed,
    textLayer: {
      rawText: textLayer.rawText,
      pageCount: textLayer.pageCount || 1,
      pages: textLayer.pages,
    },
    ...describeRecognisers(attempts),
    componentTextsForMetadataComparison: componentTexts(readings, recognised, rawText),
    fieldPairs: composeFieldPairs({
      layout: layout ?? routing?.pairLayout ?? null,
      primaryText: primary.text,
      visionPairs: attempts.vision.result?.fieldPairs ?? null,
      ...(routing?.pairLayout && { excludeSignalSources: TABLE_HEADER_COLUMN_SOURCES }),
    }),
    layout,
    layoutAwareExtractionEnabled: setup.flags.layoutAwareExtraction,
    readerComparison,
  };
}

function pagesOfReaders({ textLayer, attempts }: PdfReadings) {
  const [native, vision] = [attempts.native.result, attempts.vision.result];
  return {
    textLayerPages: textLayer.pages,
    nativeOcrPages: native?.pages ?? [],
    qwenPages: vision?.pages ?? [],
    pageCount: Math.max(textLayer.pageCount, native?.pageCount ?? 1, vision?.pageCount ?? 1, 1),
  };
}

function resolveSourceType(primary: PdfTextSelection, textLayerText: string, visionText: string): string {
  if (primary.id === 'pdfjs_text_layer' && textLayerText && visionText)
    return 'gateway_pdf_text_plus_layout_ocr';
  return sourceTypeForPrimaryText(primary.id);
}

const SOURCE_TYPES = {
  qwen_vision_ocr: 'qwen_vision_ocr_pdf',
  native_ocr: 'native_ocr_pdf',
  pdfjs_text_layer: 'gateway_pdf_text',
};

export function sourceTypeForPrimaryText(id: PdfTextSelection['id']): string {
  return id ? SOURCE_TYPES[id] : 'gateway_pdf_empty';
}

function resolvePdfConfidence(textLayerLength: number, ocrLength: number): number {
  if (textLayerLength >= 120 && ocrLength >= 40) return 0.93;
  return textLayerLength >= 120 || ocrLength >= 80 ? 0.86 : 0.62;
}

/** The readers' own texts, without the one that already is the document's. */
function componentTexts(
  { textLayer, attempts: { native, vision } }: PdfReadings,
  { nativeText, visionText }: RecognisedTexts,
  rawText: string,
): ComponentText[] {
  const components: readonly ComponentText[] = [
    {
      id: 'pdfjs_text_layer',
      label: 'PDF Text Layer',
      parser: 'pdfjs_text_layer',
      text: textLayer.rawText,
    },
    {
      id: 'native_ocr',
      label: 'Native OCR',
      parser: native.result?.provider || 'native_ocr',
      text: nativeText,
    },
    {
      id: 'qwen_vision_ocr',
      label: 'Qwen Vision OCR',
      parser: vision.result?.provider || VISION_PROVIDER,
      text: visionText,
    },
  ];
  return components.filter(({ text }) => text !== '' && text !== rawText);
}

/*
 * Turns a PDF into one reading along one of two paths. A file that breaks off is refused before
 * anything is extracted. With page routing on, a survey yields the text layer and perhaps a plan;
 * with a plan the pages are routed one by one, and without one the whole document goes through the
 * text layer and, where needed, OCR. Both paths take the text layer that was already extracted.
 */
import {
  type DocumentToRead,
  type FormatReading,
  mayRunNativeOcr,
  type OcrSetup,
} from '../format-reading.ts';
import { createReaderError } from '../reader-errors.ts';
import { skipOcr, tryNativeOcr, tryVisionOcr } from '../scans/ocr-attempts.ts';
import { listPages } from '../scans/recognize-pages.ts';
import { assemblePdfResult } from './assemble-pdf-result.ts';
import { breaksOff } from './breaks-off.ts';
import { parsePdfRouted } from './read-routed-pdf.ts';
import { surveyPdf } from './survey-pdf.ts';
import { extractPdfText, type PdfTextLayer } from './text-layer.ts';

/** With less text of its own, a PDF is sent to OCR as a whole. */
const MIN_PDF_TEXT_LENGTH = 40;

/**
 * Reads a PDF: each page by the reader that it needs, or the whole document by every reader where the pages cannot be
 * told apart.
 */
export async function parsePdf(document: DocumentToRead, setup: OcrSetup): Promise<FormatReading> {
  const { buffer, documentPassword } = document;
  if (breaksOff(buffer))
    throw createReaderError('pdf_breaks_off', 'The file is damaged: its end is missing.');
  if (!setup.flags.pdfPageRouting)
    return parseWholePdf(document, setup, await extractPdfText(buffer, { documentPassword }));
  const { textLayer, plan } = await surveyPdf(buffer, { documentPassword });
  return plan ? parsePdfRouted(document, setup, textLayer, plan) : parseWholePdf(document, setup, textLayer);
}

async function parseWholePdf(
  document: DocumentToRead,
  setup: OcrSetup,
  textLayer: PdfTextLayer,
): Promise<FormatReading> {
  const { buffer, extension, classification, documentPassword, onPageProgress, keptPages } = document;
  const pageNumbers = listPages(textLayer.pageCount);
  const isScannedLike =
    classification.route === 'visual_scanned' || classification.pdf?.pdfKind === 'visual_scanned';
  // A text of 39 characters brings OCR, one of 40 doesn't, unless the document counts as scanned.
  const needsOcr = isScannedLike || textLayer.rawText.length < MIN_PDF_TEXT_LENGTH;
  const { combinedOcrResults, pdfLayoutOcr, layoutAwareExtraction } = setup.flags;
  const runsVision = needsOcr || combinedOcrResults || pdfLayoutOcr;
  // Native OCR runs only beside vision: `layoutAwareExtraction` alone starts neither, but with
  // `pdfLayoutOcr` it adds native to vision.
  const runsNative =
    runsVision && mayRunNativeOcr(setup) && (needsOcr || combinedOcrResults || layoutAwareExtraction);
  const request = { extension, buffer, documentPassword };
  const [native, vision] = await Promise.all([
    runsNative ? tryNativeOcr(setup.nativeOcr, { ...request, pageNumbers }, { kept: keptPages }) : skipOcr(),
    runsVision
      ? tryVisionOcr(setup.visionOcr, { ...request, ...(onPageProgress && { onPageProgress }) })
      : skipOcr(),
  ]);
  // A page from native OCR counts as seen even without words, one from vision only with some text.
  // If vision returns page 3 blank and nobody else has it, page 3 is reported unread.
  const seen = new Set([
    ...(native.result?.pages ?? []).map((page) => page.pageNumber),
    ...(vision.result?.pages ?? []).filter(({ text }) => text.trim()).map((page) => page.pageNumber),
    // A scan's own text may be no more than its scanner's guess.
    ...(isScannedLike ? [] : textLayer.pages.filter(({ text }) => text)).map((page) => page.pageNumber),
  ]);
  return assemblePdfResult(
    {
      textLayer,
      classification,
      isScannedLike,
      shouldCombine: combinedOcrResults,
      attempts: { native, vision },
      unreadPages: needsOcr ? pageNumbers.filter((pageNumber) => !seen.has(pageNumber)) : [],
    },
    setup,
  );
}

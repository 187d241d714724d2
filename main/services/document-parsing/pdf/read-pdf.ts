import {
  type DocumentToRead,
  type FormatReading,
  mayRunNativeOcr,
  type OcrSetup,
} from '../format-reading.ts';
import { NATIVE_OCR_LABEL, skipOcr, textOfAttempt, tryOcr, VISION_OCR_LABEL } from '../scans/ocr-attempts.ts';
import { assemblePdfResult } from './assemble-pdf-result.ts';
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
  const { buffer, extension, classification, documentPassword, onPageProgress } = document;
  const isScannedLike =
    classification.route === 'visual_scanned' || classification.pdf?.pdfKind === 'visual_scanned';
  const needsOcr = isScannedLike || textLayer.rawText.length < MIN_PDF_TEXT_LENGTH;
  const { combinedOcrResults, pdfLayoutOcr, layoutAwareExtraction } = setup.flags;
  const runsVision = needsOcr || combinedOcrResults || pdfLayoutOcr;
  const runsNative =
    runsVision && mayRunNativeOcr(setup) && (needsOcr || combinedOcrResults || layoutAwareExtraction);
  const request = { extension, buffer, documentPassword };
  const [native, vision] = await Promise.all([
    runsNative ? tryOcr(setup.nativeOcr, NATIVE_OCR_LABEL, request) : skipOcr(),
    runsVision
      ? tryOcr(
          setup.visionOcr,
          VISION_OCR_LABEL,
          { ...request, ...(onPageProgress && { onPageProgress }) },
          { optional: true },
        )
      : skipOcr(),
  ]);
  const hasOcrText = textOfAttempt(native) !== '' || textOfAttempt(vision) !== '';
  return assemblePdfResult(
    {
      textLayer,
      classification,
      isScannedLike,
      shouldCombine: combinedOcrResults,
      attempts: { native, vision },
      hasUnreadScans: isScannedLike && textLayer.rawText !== '' && !hasOcrText,
    },
    setup,
  );
}

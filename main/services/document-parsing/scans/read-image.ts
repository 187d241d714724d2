import { buildNormalizedLayoutModel } from '../../../domain/layout/build-layout-model.ts';
import { composeFieldPairs } from '../field-pairs.ts';
import {
  type DocumentToRead,
  type FormatReading,
  mayRunNativeOcr,
  type OcrSetup,
} from '../format-reading.ts';
import type { OcrResult } from '../ocr-engines.ts';
import { combinePdfPageSections } from './combine-page-sections.ts';
import {
  collectOcrFailures,
  collectOcrWarnings,
  describeRecognisers,
  NATIVE_OCR_LABEL,
  type OcrAttempts,
  skipOcr,
  textOfAttempt,
  tryOcr,
  unreadScanError,
  VISION_OCR_LABEL,
  weighAttempts,
} from './ocr-attempts.ts';

export const NO_TEXT_WARNING = 'No readable text was found. The image-only document was retained for review.';

const EMPTY_SCAN = ['native_ocr_empty', 'OCR did not return readable text for scanned documents.'] as const;

/** Reads a picture by both recognisers at once. Fails when neither of them gave an answer. */
export async function parseVisualScanned(document: DocumentToRead, setup: OcrSetup): Promise<FormatReading> {
  const { buffer, extension, onPageProgress } = document;
  const [native, vision] = await Promise.all([
    mayRunNativeOcr(setup) ? tryOcr(setup.nativeOcr, NATIVE_OCR_LABEL, { extension, buffer }) : skipOcr(),
    tryOcr(
      setup.visionOcr,
      VISION_OCR_LABEL,
      { extension, buffer, ...(onPageProgress && { onPageProgress }) },
      { optional: true },
    ),
  ]);
  return assembleImageReading({ native, vision }, document, setup);
}

function assembleImageReading(
  attempts: OcrAttempts,
  document: DocumentToRead,
  { flags, nativeOcrMode }: OcrSetup,
): FormatReading {
  const { native, vision } = attempts;
  if (!native.result && !vision.result) throw unreadScanError(attempts, document.classification, EMPTY_SCAN);

  const { nativeText, visionText, isNativeAllowed, primary } = weighAttempts(attempts, nativeOcrMode);
  const rawText = primary?.text ?? '';
  const pageCount = Math.max(native.result?.pageCount ?? 1, vision.result?.pageCount ?? 1, 1);
  const nativePages = native.result?.pages ?? [];
  const qwenPages = vision.result?.pages ?? [];
  const layout = flags.layoutAwareExtraction
    ? buildNormalizedLayoutModel({
        nativeOcrPages: nativePages,
        qwenPages,
        pageCount,
        nativeProvider: native.result?.provider ?? null,
      })
    : null;
  const combined = flags.combinedOcrResults
    ? combinePdfPageSections({ ocrPages: isNativeAllowed ? nativePages : [], qwenPages, pageCount })
    : '';
  return {
    rawText,
    markdown: combined || rawText,
    pageCount,
    sourceType:
      primary?.result?.sourceType || (primary ? `${primary.id}_image` : 'gateway_image_visual_empty'),
    parserName: primary?.result?.provider || primary?.id || 'visual_ocr',
    confidence: flags.combinedOcrResults
      ? resolveCombinedOcrConfidence(attempts)
      : resolveSingleOcrConfidence(primary?.result),
    warnings: [
      ...collectOcrFailures(attempts, 'scanned document extraction'),
      ...(nativeText || visionText ? [] : [NO_TEXT_WARNING]),
      ...collectOcrWarnings(attempts),
    ],
    nativeOcrTextAllowed: isNativeAllowed,
    ...describeRecognisers(attempts),
    fieldPairs: composeFieldPairs({
      layout,
      primaryText: rawText,
      visionPairs: vision.result?.fieldPairs ?? null,
    }),
    layout,
    layoutAwareExtractionEnabled: flags.layoutAwareExtraction,
  };
}

/** Two readings with text support each other. */
function resolveCombinedOcrConfidence(attempts: OcrAttempts): number {
  const results = [attempts.native.result, attempts.vision.result];
  const confidences = results.map((result) => result?.confidence).filter(isConfidence);
  const best = confidences.length > 0 ? Math.max(...confidences) : 0.55;
  const haveBothText = textOfAttempt(attempts.native) !== '' && textOfAttempt(attempts.vision) !== '';
  return Math.min(0.96, Math.max(0.05, best + (haveBothText ? 0.06 : 0)));
}

function resolveSingleOcrConfidence(result: OcrResult | undefined): number {
  if (isConfidence(result?.confidence)) return result.confidence;
  return textOfAttempt(result ? { result } : {}).length >= 80 ? 0.82 : 0.58;
}

const isConfidence = (value: number | undefined): value is number =>
  value !== undefined && value >= 0 && value <= 1;

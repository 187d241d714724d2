import { joinBlocks } from '@korvano/shared/text/block-text.ts';
import { buildNormalizedLayoutModel } from '../../../domain/layout/build-layout-model.ts';
import type { NativeOcrMode } from '../../../domain/ocr/native-ocr-mode.ts';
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
  describeFailures,
  describeRecognisers,
  type OcrAttempt,
  type OcrAttempts,
  type RecognisedTexts,
  skipOcr,
  textOfAttempt,
  tryNativeOcr,
  tryVisionOcr,
  unreadScanError,
  weighAttempts,
} from './ocr-attempts.ts';
import { listPages } from './recognize-pages.ts';

export const NO_TEXT_WARNING = 'No readable text was found. The image-only document was retained for review.';

const EMPTY_SCAN = ['native_ocr_empty', 'OCR did not return readable text for scanned documents.'] as const;

/** Reads a picture by both recognisers at once. Fails when neither of them gave an answer. */
export async function parseVisualScanned(document: DocumentToRead, setup: OcrSetup): Promise<FormatReading> {
  const { buffer, extension, onPageProgress, keptPages } = document;
  const request = { extension, buffer };
  const [native, vision] = await Promise.all([
    mayRunNativeOcr(setup) ? tryNativeOcr(setup.nativeOcr, request, { kept: keptPages }) : skipOcr(),
    tryVisionOcr(setup.visionOcr, { ...request, ...(onPageProgress && { onPageProgress }) }),
  ]);
  return assembleImageReading({ native, vision }, document, setup);
}

function assembleImageReading(
  attempts: OcrAttempts,
  document: DocumentToRead,
  { flags, nativeOcrMode }: OcrSetup,
): FormatReading {
  if (!attempts.native.result && !attempts.vision.result)
    throw unreadScanError(attempts, document.classification, EMPTY_SCAN);

  const { native, vision, rawText, ...weighed } = weighPages(attempts, nativeOcrMode);
  const { nativeText, visionText, isNativeAllowed, primary } = weighed;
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
    unreadPages: listPages(pageCount).filter(
      (pageNumber) => ![...nativePages, ...qwenPages].some((page) => page.pageNumber === pageNumber),
    ),
    unreadReason: describeFailures(attempts).nativeOcrError,
    nativeOcrTextAllowed: isNativeAllowed,
    ...describeRecognisers({ native, vision }),
    fieldPairs: composeFieldPairs({
      layout,
      primaryText: rawText,
      visionPairs: vision.result?.fieldPairs ?? null,
    }),
    layout,
    layoutAwareExtractionEnabled: flags.layoutAwareExtraction,
  };
}

interface WeighedPages extends OcrAttempts, RecognisedTexts {
  readonly rawText: string;
}

/**
 * The better reading of the file. Of one with several pictures the model sees only the first: the others stay the
 * platform's, whoever has read that one better, and each page is left in one of the readings alone.
 */
function weighPages(attempts: OcrAttempts, mode: NativeOcrMode): WeighedPages {
  const { native, vision } = attempts;
  const isSeen = ({ pageNumber }: { readonly pageNumber: number }) =>
    vision.result?.pages.some((page) => page.pageNumber === pageNumber) === true;
  const others = native.result?.pages.filter((page) => !isSeen(page)) ?? [];
  if (others.length === 0 || textOfAttempt(vision) === '') {
    const weighed = weighAttempts(attempts, mode);
    return { ...attempts, ...weighed, rawText: weighed.primary?.text ?? '' };
  }
  const seen = withPages(native, native.result?.pages.filter(isSeen) ?? []);
  const { primary } = weighAttempts({ native: seen, vision }, mode);
  const pages =
    primary?.id === 'native_ocr'
      ? { native, vision: withPages(vision, []) }
      : { native: withPages(native, others), vision };
  const [nativeText, visionText] = [textOfAttempt(pages.native), textOfAttempt(pages.vision)];
  return {
    ...pages,
    nativeText,
    visionText,
    isNativeAllowed: true,
    primary,
    rawText: joinBlocks([visionText, nativeText]),
  };
}

function withPages<Result extends OcrResult>(
  { result, error }: OcrAttempt<Result>,
  pages: Result['pages'],
): OcrAttempt<Result> {
  return {
    error,
    ...(result && { result: { ...result, pages, rawText: joinBlocks(pages.map(({ text }) => text)) } }),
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

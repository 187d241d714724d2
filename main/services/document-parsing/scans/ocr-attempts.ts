import type { OcrRecord, VisionRecord } from '@korvano/shared/metadata/records/reader-result.ts';
import { cleanBlockText } from '@korvano/shared/text/block-text.ts';
import { VISION_PROVIDER } from '../../../domain/layout/vision-lines.ts';
import { type NativeOcrMode, nativeOcrTextAllowed } from '../../../domain/ocr/native-ocr-mode.ts';
import type { DocumentClassification } from '../classify-document.ts';
import type {
  NativeOcrEngine,
  NativeOcrResult,
  OcrRequest,
  OcrResult,
  VisionOcrEngine,
  VisionOcrResult,
} from '../ocr-engines.ts';
import { codeOf, createReaderError, isStoppedReading, messageOf } from '../reader-errors.ts';
import { recognizePages } from './recognize-pages.ts';

/**
 * What came of asking a recogniser. One that was not asked gave neither result nor error, one that could not read every
 * page both.
 */
export interface OcrAttempt<Result extends OcrResult = OcrResult> {
  readonly result?: Result;
  readonly error?: unknown;
}

/** Both recognisers' attempts at one document. */
export interface OcrAttempts {
  readonly native: OcrAttempt<NativeOcrResult>;
  readonly vision: OcrAttempt<VisionOcrResult>;
}

export const NATIVE_OCR_LABEL = 'Native OCR';
export const VISION_OCR_LABEL = 'Qwen vision OCR';

export const skipOcr = (): OcrAttempt<never> => ({});

/**
 * Asks the vision model, where there is one, and keeps its failure, so that the platform can still read the document.
 * Fails only when the reading was stopped from outside.
 */
export async function tryVisionOcr(
  engine: VisionOcrEngine | undefined,
  request: OcrRequest,
): Promise<OcrAttempt<VisionOcrResult>> {
  if (!engine) return {};
  try {
    return { result: await engine.recognize(request) };
  } catch (error) {
    if (isStoppedReading(error)) throw error;
    return { error };
  }
}

/** The same for the platform's OCR, which is asked as often as its pages need. */
export async function tryNativeOcr(
  engine: NativeOcrEngine | undefined,
  request: OcrRequest,
  options?: Parameters<typeof recognizePages>[2],
): Promise<OcrAttempt<NativeOcrResult>> {
  if (!engine) return { error: new Error(`${NATIVE_OCR_LABEL} service is unavailable.`) };
  return recognizePages(engine, request, options);
}

export function textOfAttempt({ result }: OcrAttempt): string {
  return cleanBlockText(result?.rawText);
}

/** Why recognisers failed, and what they warned of, the platform's first. */
export function collectOcrFailures(attempts: OcrAttempts, context: string): string[] {
  return forBoth(attempts, (label, { error }) =>
    error === undefined ? [] : [formatOcrWarning(label, error, context)],
  );
}

export function collectOcrWarnings(attempts: OcrAttempts): string[] {
  return forBoth(attempts, (label, { result }) => extractOcrWarnings(result, label));
}

function forBoth({ native, vision }: OcrAttempts, write: (label: string, attempt: OcrAttempt) => string[]) {
  return [...write(NATIVE_OCR_LABEL, native), ...write(VISION_OCR_LABEL, vision)];
}

export function formatOcrWarning(label: string, failure: unknown, context: string): string {
  return `${label} was unavailable for ${context}: ${messageOf(failure, 'unknown error')}`;
}

export function extractOcrWarnings(result: OcrResult | undefined, label: string): string[] {
  return (result?.warnings ?? []).filter(Boolean).map((warning) => `${label}: ${warning}`);
}

export function describeFailures({ native, vision }: OcrAttempts) {
  const describe = ({ error }: OcrAttempt) =>
    error === undefined ? null : messageOf(error, 'unknown error');
  return { nativeOcrError: describe(native), qwenVisionOcrError: describe(vision) };
}

/** The error of a scan that nobody could read. One that is too much for a recogniser has a reason that the person can act on. */
export function unreadScanError(
  attempts: OcrAttempts,
  classification: DocumentClassification,
  [code, message]: readonly [code: string, message: string],
): unknown {
  const { error } = attempts.native;
  if (codeOf(error) === 'document_too_demanding') return error;
  return createReaderError(code, message, { classification, ...describeFailures(attempts) });
}

export interface OcrCandidate<Result extends OcrResult = OcrResult> {
  readonly id: 'native_ocr' | 'qwen_vision_ocr';
  readonly result: Result | undefined;
  readonly text: string;
}

const SAME_CONFIDENCE = 0.05;
const SAME_LENGTH = 120;

/** The candidate with text that is clearly surer, else clearly longer, else comes first; none without any text. */
export function selectPrimaryOcrResult(candidates: readonly OcrCandidate[]): OcrCandidate | undefined {
  const confidenceOf = ({ result }: OcrCandidate) =>
    Number.isFinite(result?.confidence) ? (result?.confidence ?? 0) : 0;
  return candidates
    .map((candidate) => ({
      ...candidate,
      text: cleanBlockText(candidate.text || candidate.result?.rawText),
    }))
    .filter((candidate) => candidate.text !== '')
    .sort((a, b) => {
      const surer = confidenceOf(b) - confidenceOf(a);
      if (Math.abs(surer) >= SAME_CONFIDENCE) return surer;
      const longer = b.text.length - a.text.length;
      return Math.abs(longer) >= SAME_LENGTH ? longer : 0;
    })[0];
}

/** What both recognisers read, each empty without any. */
export interface RecognisedTexts {
  readonly nativeText: string;
  readonly visionText: string;
  /** Whether the platform's text may stand for the document; else it only bears the other out. */
  readonly isNativeAllowed: boolean;
  readonly primary: OcrCandidate | undefined;
}

/** `isNativeAllowed` is given when each page was already read by the recogniser that it needs. */
export function weighAttempts(
  { native, vision }: OcrAttempts,
  nativeOcrMode: NativeOcrMode,
  isNativeAllowed?: boolean,
): RecognisedTexts {
  const nativeText = textOfAttempt(native);
  const visionText = textOfAttempt(vision);
  const isAllowed =
    isNativeAllowed ??
    nativeOcrTextAllowed(nativeOcrMode, visionText, nativeText, {
      reportedTruncated: vision.result?.truncated === true,
    });
  const primary = selectPrimaryOcrResult([
    ...(isAllowed ? [{ id: 'native_ocr' as const, result: native.result, text: nativeText }] : []),
    { id: 'qwen_vision_ocr', result: vision.result, text: visionText },
  ]);
  return { nativeText, visionText, isNativeAllowed: isAllowed, primary };
}

/** What a reading keeps of its recognisers, whichever text was chosen. */
export function describeRecognisers({ native, vision }: OcrAttempts): {
  readonly visionModel: string | null;
  readonly ocr: OcrRecord | null;
  readonly qwenVisionOcr: VisionRecord | null;
} {
  const visionText = textOfAttempt(vision);
  return {
    visionModel: vision.result?.model || (visionText ? VISION_PROVIDER : null),
    ocr: native.result
      ? {
          rawText: textOfAttempt(native),
          pageCount: native.result.pageCount || 1,
          pages: native.result.pages,
          confidence: native.result.confidence || 0,
          provider: native.result.provider || 'native_ocr',
        }
      : null,
    qwenVisionOcr: vision.result
      ? {
          rawText: visionText,
          pageCount: vision.result.pageCount || 1,
          pages: vision.result.pages,
          confidence: vision.result.confidence || 0,
          provider: vision.result.provider || VISION_PROVIDER,
          sourceType: vision.result.sourceType || 'qwen_vision_ocr',
          fieldPairs: vision.result.fieldPairs,
        }
      : null,
  };
}

import type { OcrRecord, VisionRecord } from '@korvano/shared/metadata/records/reader-result.ts';
import { cleanBlockText } from '@korvano/shared/text/block-text.ts';
import { VISION_PROVIDER } from '../../../domain/layout/vision-lines.ts';
import type { NativeOcrResult, OcrEngine, OcrRequest, OcrResult, VisionOcrResult } from '../ocr-engines.ts';
import { codeOf, isStoppedReading, messageOf } from '../reader-errors.ts';

/** What came of asking a recogniser. One that was not asked gave neither result nor error. */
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
 * Asks a recogniser and keeps its failure, so that another one can still read the document. Fails only when the
 * reading was stopped from outside.
 */
export async function tryOcr<Result extends OcrResult>(
  engine: OcrEngine<Result> | undefined,
  label: string,
  request: OcrRequest,
  { optional = false }: { readonly optional?: boolean } = {},
): Promise<OcrAttempt<Result>> {
  if (!engine) return optional ? {} : { error: new Error(`${label} service is unavailable.`) };
  try {
    return { result: await engine.recognize(request) };
  } catch (error) {
    if (isStoppedReading(error)) throw error;
    return { error };
  }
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

/** Each recogniser's message, for the error of a scan that nobody could read. */
export function describeFailures({ native, vision }: OcrAttempts) {
  const describe = ({ error }: OcrAttempt) =>
    error === undefined ? null : messageOf(error, 'unknown error');
  return { nativeOcrError: describe(native), qwenVisionOcrError: describe(vision) };
}

/** Of a scan that nobody could read: one that is too much for a recogniser has a reason that the person can act on. */
export function requireReadableScan({ native }: OcrAttempts): void {
  if (codeOf(native.error) === 'document_too_demanding') throw native.error;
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

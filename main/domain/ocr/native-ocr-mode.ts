import { textOf } from '@korvano/shared/text/text-forms.ts';
import { assessQwenTruncation } from './vision-truncation.ts';

/**
 * How much of a document's text the computer's own OCR may supply beside the vision model: nothing, a check and a last
 * resort, or as much as the vision model.
 */
export const NATIVE_OCR_MODES = ['off', 'anchor', 'full'] as const;
export type NativeOcrMode = (typeof NATIVE_OCR_MODES)[number];
export const DEFAULT_NATIVE_OCR_MODE: NativeOcrMode = 'anchor';

/** The mode that a setting names; a misspelt one never selects more than the fallback. */
export function resolveNativeOcrMode(
  value: unknown,
  fallback: NativeOcrMode = DEFAULT_NATIVE_OCR_MODE,
): NativeOcrMode {
  const name = textOf(value).trim().toLowerCase();
  return NATIVE_OCR_MODES.find((mode) => mode === name) ?? fallback;
}

/** What is known of a vision reading beside its text. */
export interface VisionReadEvidence {
  /** The caller judged the reading failed, after all its attempts. */
  readonly qualityFailed?: boolean;
  readonly finishReason?: string | null;
  readonly reportedTruncated?: boolean;
}

/** Whether the platform's text may compete to be a document's text. The caller still compares both. */
export function nativeOcrTextAllowed(
  mode: NativeOcrMode,
  qwenText: string | null | undefined,
  nativeText: string | null = '',
  evidence: VisionReadEvidence = {},
): boolean {
  if (mode === 'full') return true;
  if (mode === 'off') return false;
  if (!qwenText?.trim() || evidence.qualityFailed === true) return true;
  return assessQwenTruncation({
    qwenText,
    nativeText,
    finishReason: evidence.finishReason ?? null,
    reportedTruncated: evidence.reportedTruncated === true,
  }).truncated;
}

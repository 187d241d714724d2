import { cleanBlockText } from '@korvano/shared/text/block-text.ts';
import { scoreOcrText } from '../../../domain/ocr/ocr-text-score.ts';

/**
 * A text with fewer words than this share of the fullest one is left out. The vision model reads only so many pages of
 * a long document, and such a well-read part must never win on quality alone.
 */
export const TEXT_COVERAGE_FLOOR = 0.6;

/** How much better another text must score to displace the preferred one. */
export const QUALITY_OVERRIDE_MARGIN = 0.15;

export type PdfReaderId = 'qwen_vision_ocr' | 'native_ocr' | 'pdfjs_text_layer';

export interface PdfTextSelection {
  /** Absent when nobody read any text. */
  readonly id?: PdfReaderId;
  readonly text: string;
}

/** The text that stands for a PDF, of candidates in order of preference. */
export function selectPdfPrimaryText(
  candidates: readonly { readonly id: PdfReaderId; readonly text: string }[],
): PdfTextSelection {
  const scored = candidates
    .map(({ id, text }) => ({ id, text: cleanBlockText(text) }))
    .filter(({ text }) => text !== '')
    .map((candidate) => ({ ...candidate, ...scoreOcrText(candidate.text) }));
  const fullest = Math.max(0, ...scored.map((candidate) => candidate.tokenCount));
  const pool = scored.filter((candidate) => candidate.tokenCount >= TEXT_COVERAGE_FLOOR * fullest);
  const [preferred] = pool;
  if (!preferred) return { text: '' };
  const strongest = pool.reduce((best, candidate) => (candidate.score > best.score ? candidate : best));
  const isOverridden = preferred.poor || strongest.score - preferred.score >= QUALITY_OVERRIDE_MARGIN;
  const { id, text } = isOverridden ? strongest : preferred;
  return { id, text };
}

import { findEvidenceRef } from '@korvano/shared/metadata/evidence-refs.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';

/** How a value of the model's is known from then on. */
export const MODEL_SOURCE = 'local-model-guarded';

/** Enough for a field, and less than a caption beside the value is worth. */
export const CONFIDENCE = 0.84;
export const SCORE = 8;
export const PROPOSED = {
  source: MODEL_SOURCE,
  confidence: CONFIDENCE,
  status: 'accepted',
  reason: 'model_answer',
} as const;
/** What only the model prefers. */
export const UNSUPPORTED = {
  ...PROPOSED,
  confidence: 0.6,
  status: 'needs_review',
  reason: 'model_choice_without_support',
} as const;
export const proposed = (isBorneOut: boolean) => (isBorneOut ? PROPOSED : UNSUPPORTED);

/** Whether the text holds the whole words, also where they wrap over two lines. */
export function isPrinted(text: string, value: string): boolean {
  const wanted = comparableAnyScript(value);
  return wanted !== '' && ` ${comparableAnyScript(text)} `.includes(` ${wanted} `);
}

export function evidenceOf(text: string, value: string) {
  const evidenceRef = findEvidenceRef(text, value);
  return { evidence: evidenceRef?.quote ?? value, evidenceRef };
}

import type { DateDecision, ExtractionReliability, Finding } from '@korvano/shared/metadata/notes.ts';
import type { MetadataFieldKey } from '@korvano/shared/metadata-field-registry/field-definitions.ts';
import { confidenceOf, numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { textIn } from './detail-texts.ts';

/** Below this a value is not sure enough to be asked about. */
export const MIN_SUGGESTION_CONFIDENCE = 0.72;

/** Whether the reading is sure of a date. Without a decision about it the fallback confidence decides. */
export function isDateFieldReliable(dates: DateDecision, field: MetadataFieldKey, fallback = 0): boolean {
  const decision = dates?.fields?.[field];
  if (!decision) return fallback >= MIN_SUGGESTION_CONFIDENCE;
  return !decision.ambiguous && isSure(decision, fallback, 0.82);
}

/** The same of the amount. */
export function isFinancialReliable(financial: Finding | null | undefined, fallback = 0): boolean {
  if (!financial) return fallback >= MIN_SUGGESTION_CONFIDENCE;
  return !financial.reviewRequired && isSure(financial, fallback, 0.84);
}

/** The identifier that the reading is surest of; the first of equals, and none that waits for a review. */
export function selectTopIdentifier(identifiers: ExtractionReliability['identifiers']) {
  const candidates = (identifiers?.items ?? [])
    .filter(({ value, status }) => textIn(value) && textIn(status).toLowerCase() !== 'needs_review')
    .map((item) => ({ ...item, confidence: confidenceOf(item.confidence) }))
    .sort((left, right) => right.confidence - left.confidence);
  return candidates[0] ?? null;
}

/** "1234.5 INR"; empty when there is no amount. 0 is one. */
export function formatAmountValue(amount: unknown, currency: unknown): string {
  if (amount === null || amount === undefined || amount === '') return '';
  const figure = numberOf(amount) ?? textOf(amount).trim();
  return [String(figure), textIn(currency).toUpperCase()].filter(Boolean).join(' ');
}

function isSure(decision: Finding, fallback: number, whenEstimated: number): boolean {
  const confidence =
    decision.confidence === undefined ? fallback : confidenceOf(decision.confidence, fallback);
  const status = textIn(decision.status).toLowerCase();
  return (
    (status === 'accepted' && confidence >= 0.7) || (status === 'estimated' && confidence >= whenEstimated)
  );
}

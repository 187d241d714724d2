import type { FinancialSignal } from '../../financial-metadata/financial-signal.ts';
import type { FinancialDecision } from '../../records/field-decision.ts';
import { coerceAmount, coerceCurrency } from '../../value-coercion.ts';

export interface FinancialPayload {
  readonly amount?: unknown;
  readonly currency?: unknown;
  /** Who decides. */
  readonly strategy?: string;
}

const STRONG_CONFIDENCE = 0.9;

/** How far an amount can stand on the signal that it came from. */
export function createFinancialDecisionFromSignal(
  signal: Partial<FinancialSignal> | null | undefined,
  payload: FinancialPayload = {},
): FinancialDecision {
  const amount = coerceAmount(payload.amount);
  const ambiguous = signal?.ambiguous ?? false;
  if (amount === null && !ambiguous) return createMissingFinancialDecision('no_reliable_financial_signal');
  const confidence = signal?.confidence ?? 0;
  const found = {
    source: payload.strategy || 'heuristic',
    evidence: signal?.evidence ?? null,
    candidateCount: signal?.candidates?.length ?? 0,
    ambiguous,
  };
  const currency = coerceCurrency(payload.currency) ?? signal?.currency ?? null;
  if (amount === null) {
    const reason = 'ambiguous_financial_candidates';
    return { status: 'needs_review', confidence, reason, ...found, reviewRequired: true, amount, currency };
  }
  const isStrong = confidence >= STRONG_CONFIDENCE;
  return {
    status: isStrong ? 'accepted' : 'estimated',
    confidence,
    reason: isStrong ? 'strong_financial_signal' : 'heuristic_financial_signal',
    ...found,
    reviewRequired: !isStrong || ambiguous,
    amount,
    currency,
    items: signal?.items ?? [],
  };
}

export function createMissingFinancialDecision(reason?: string): FinancialDecision {
  return {
    status: 'missing',
    confidence: 0,
    reason: reason || 'missing',
    source: 'none',
    evidence: null,
    candidateCount: 0,
    ambiguous: false,
    reviewRequired: false,
    amount: null,
    currency: null,
    items: [],
  };
}

/*
 * Settles which amount a document is about. The decision's items and the extraction's own amount
 * are gathered into one list, brought to a common form, stripped of duplicates, scored and sorted.
 * The best one that is not merely a named side amount is selected, and the runner-up decides
 * whether the choice counts as a conflict. No state is kept between calls.
 */
import { confidenceOf, numberOf } from '../../text/number-forms.ts';
import { cleanText } from '../../text/text-forms.ts';
import { areAmountsApproximatelyEqual } from '../financial-metadata/amount-tokens.ts';
import type { AmountCandidate } from '../records/field-candidate.ts';
import type { FinancialDecision } from '../records/field-decision.ts';
import type { MetadataResolution } from '../records/field-resolution.ts';
import { nothingSelected, rank, settledStatus, uniqueBy } from './ranking.ts';

/** The amount that an extraction holds, and how it came by it. */
export interface PricedExtraction {
  readonly amount?: number | null;
  readonly currency?: string | null;
  /**
   * Read only when the decision has no confidence of its own, or one of 0.
   */
  readonly confidence?: number;
  readonly source?: string;
}

/**
 * Also the role of a candidate that names none. It earns no bonus in scoreAmount, so at equal
 * confidence an explicit role such as "total" wins by 0.1.
 */
const PRIMARY_ROLE = 'primary_amount';
/** What a paper names beside the sum that it is about: its premium, its tax, a balance. */
const NAMED_AMOUNT = 'financial_signal';
/** Another amount that scores no further below makes the choice doubtful. */
const CLOSE_SCORES = 0.15;
const MAX_ALTERNATES = 7;
const DEFAULT_CONFIDENCE = 0.5;

/** Which of the proposed amounts the document's is. */
export function resolveFinancial(
  decision: Partial<FinancialDecision> | null | undefined,
  extraction: PricedExtraction,
): MetadataResolution['financial'] {
  const knownCurrency = currencyOf(decision?.currency) ?? currencyOf(extraction.currency);
  // Equal scores go to the larger amount: 100 and 102, both at 0.8, select 102.
  const ranked = rank(gatherAmounts(decision, extraction), scoreAmount).sort(
    (left, right) => right.resolverScore - left.resolverScore || right.amount - left.amount,
  );
  // Side amounts can neither be selected nor cause a conflict, but they stay in `ranked` and so
  // still appear among the alternates.
  const [selected, second] = ranked.filter(({ source }) => source !== NAMED_AMOUNT);
  if (!selected) {
    const missing = nothingSelected<AmountCandidate>('no_financial_candidates');
    // The order of the spreads matters: the doubt must come after `missing` to replace its status
    // and reason, and the known currency must come last.
    return {
      ...missing,
      alternates: ranked.slice(0, MAX_ALTERNATES),
      ...(decision?.ambiguous && {
        status: 'needs_review',
        reason: 'ambiguous_financial_candidates',
        reviewRequired: true,
      }),
      currency: knownCurrency,
    };
  }
  // Needs a close score and a really different sum. At 0.8 each, 110 against 100 is a conflict,
  // while 102 against 100 counts as the same amount and passes.
  const isConflict =
    second !== undefined &&
    !areAmountsApproximatelyEqual(selected.amount, second.amount) &&
    selected.resolverScore - second.resolverScore <= CLOSE_SCORES;
  const reviewRequired =
    isConflict || decision?.reviewRequired === true || selected.status === 'needs_review';
  return {
    status: settledStatus(reviewRequired, selected.status),
    selected,
    alternates: ranked.filter((item) => item !== selected).slice(0, MAX_ALTERNATES),
    rejected: [],
    reason: isConflict ? 'conflicting_financial_candidates' : 'schema_financial_selected',
    reviewRequired,
    confidence: selected.confidence,
    currency: selected.currency ?? knownCurrency,
  };
}

/** Every proposed amount, once for each role and currency, with the one that the extraction holds. */
function gatherAmounts(
  decision: Partial<FinancialDecision> | null | undefined,
  extraction: PricedExtraction,
): AmountCandidate[] {
  const { amount = null, currency = null } = extraction;
  const proposed: Partial<AmountCandidate>[] = [...(decision?.items ?? [])];
  if (amount !== null) {
    // Where the decision has details they describe this amount, and the extraction's fill the
    // gaps. A "missing" status is dropped, since an amount is at hand, and becomes "estimated" in
    // normalizeAmount.
    proposed.push({
      role: PRIMARY_ROLE,
      label: 'Primary Amount',
      amount,
      currency,
      confidence: decision?.confidence || extraction.confidence,
      source: decision?.source || extraction.source || 'current_metadata',
      reason: decision?.reason || 'current_metadata',
      evidence: decision?.evidence,
      status: decision?.status === 'missing' ? undefined : decision?.status,
    });
  }
  // Rounding to cents makes 100 and 100.001 one key, "100.00", while the same sum in USD and EUR
  // stays two candidates.
  return uniqueBy(
    proposed.flatMap(normalizeAmount),
    (item) => `${item.role} ${item.amount.toFixed(2)} ${item.currency ?? ''}`,
  );
}

/** The candidate with everything that the ranking reads, or nothing without an amount. */
function normalizeAmount(candidate: Partial<AmountCandidate>, index: number): AmountCandidate[] {
  // A candidate may carry its number in either field; the result holds it in both.
  const amount = numberOf(candidate.amount ?? candidate.value);
  if (amount === null) return [];
  return [
    {
      id: cleanText(candidate.id) || `amount_${index + 1}`,
      role: cleanText(candidate.role) || PRIMARY_ROLE,
      label: cleanText(candidate.label) || 'Amount',
      amount,
      value: amount,
      currency: currencyOf(candidate.currency),
      confidence: confidenceOf(candidate.confidence, DEFAULT_CONFIDENCE),
      source: cleanText(candidate.source) || 'financial_candidate',
      reason: cleanText(candidate.reason) || 'candidate',
      evidence: cleanText(candidate.evidence) || null,
      status: candidate.status ?? 'estimated',
    },
  ];
}

/**
 * An accepted total at 0.8 reaches 0.8 + 0.1 + 0.12 = 1.02, while a primary amount at 0.9 that
 * needs review drops to 0.65.
 */
function scoreAmount({ confidence, role, source, status }: AmountCandidate): number {
  return (
    confidence +
    (role === PRIMARY_ROLE ? 0 : 0.1) +
    (source.includes('consensus') ? 0.18 : 0) +
    (status === 'accepted' ? 0.12 : 0) -
    (status === 'needs_review' ? 0.25 : 0)
  );
}

/**
 * Blank text becomes null, not '', so that the `??` chains move on to the next source.
 */
function currencyOf(currency: string | null | undefined): string | null {
  return cleanText(currency).toUpperCase() || null;
}

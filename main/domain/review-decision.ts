import { scoreOf } from '@korvano/shared/text/number-forms.ts';

export type ConfidenceBand = 'high' | 'medium' | 'low';

export type PolicyReason =
  | 'auto_verified_high_confidence'
  | 'critical_guardrail_failed'
  | 'medium_confidence_requires_review'
  | 'low_confidence_requires_review'
  | 'manual_review_required'
  /** Not decided here: whoever finds a person's confirmation puts it in. */
  | 'trusted_override_applied';

/** What reading a document and extracting its metadata say about their own result. */
export interface ReviewInput {
  readonly processingConfidence?: number | null;
  readonly extractionConfidence?: number | null;
  readonly extractionSource?: string | null;
  readonly processingNeedsReview?: boolean;
  readonly extractionNeedsReview?: boolean;
  readonly criticalGuardrailFailed?: boolean;
  readonly financialReviewRequired?: boolean;
  readonly dateReviewRequired?: boolean;
  readonly ownerReviewRequired?: boolean;
  readonly locationReviewRequired?: boolean;
  /** What stands on some page is not known: no surety of the other details makes up for that. */
  readonly hasUnreadPages?: boolean;
  /** The details that are unsure or open. Where they are known they alone tell whether a person has to look at the rest. */
  readonly detailsToCheck?: readonly DetailToCheck[] | undefined;
}

/** A detail that a person should compare with the paper. */
export interface DetailToCheck {
  readonly field: string;
  /** What the person reads for it. */
  readonly label: string;
}

/** Whether a document may be used as it was read. */
export interface ReviewDecision {
  readonly reviewRequired: boolean;
  readonly finalStatus: 'needs_review' | 'ready';
  readonly confidenceBand: ConfidenceBand;
  readonly compositeConfidence: number;
  readonly policyReason: PolicyReason;
  /** What the person should look at, when a review is required and that is known. */
  readonly detailsToCheck?: readonly DetailToCheck[];
}

const HIGH = 0.9;
const MEDIUM = 0.75;
/** Rules alone are surer of themselves than they should be. */
const RULES_PENALTY = 0.07;

export function toConfidenceBand(value: number | null | undefined): ConfidenceBand {
  const confidence = scoreOf(value) ?? 0;
  if (confidence >= HIGH) return 'high';
  return confidence >= MEDIUM ? 'medium' : 'low';
}

/** The confidence in text and metadata together, from 0 to 1 with at most four decimals. */
export function computeCompositeConfidence(
  processingConfidence: number | null | undefined,
  extractionConfidence: number | null | undefined,
  extractionSource?: string | null,
): number {
  const penalty = extractionSource?.toLowerCase().includes('heuristic') ? RULES_PENALTY : 0;
  const blend =
    0.45 * (scoreOf(processingConfidence) ?? 0) + 0.55 * (scoreOf(extractionConfidence) ?? 0) - penalty;
  return Math.round(Math.min(1, Math.max(0, blend)) * 10_000) / 10_000;
}

/**
 * Nobody is asked to look at a document whose details are all sure. Of one whose details were not judged one by one, only
 * a high confidence without any doubt spares the person the review.
 */
export function computeReviewDecision(input: ReviewInput = {}): ReviewDecision {
  const guardrailFailed = Boolean(
    input.criticalGuardrailFailed ||
      input.financialReviewRequired ||
      input.dateReviewRequired ||
      input.ownerReviewRequired ||
      input.locationReviewRequired,
  );
  const compositeConfidence = computeCompositeConfidence(
    input.processingConfidence,
    input.extractionConfidence,
    input.extractionSource,
  );
  const confidenceBand = toConfidenceBand(compositeConfidence);
  const isAskedFor = Boolean(input.processingNeedsReview || input.extractionNeedsReview);
  const { detailsToCheck } = input;
  const isUnsure = detailsToCheck
    ? detailsToCheck.length > 0
    : isAskedFor || guardrailFailed || confidenceBand !== 'high';
  const reviewRequired = isUnsure || input.hasUnreadPages === true;
  return {
    reviewRequired,
    finalStatus: reviewRequired ? 'needs_review' : 'ready',
    confidenceBand,
    compositeConfidence,
    policyReason: reviewRequired
      ? reviewReason(guardrailFailed, confidenceBand)
      : 'auto_verified_high_confidence',
    ...(detailsToCheck?.length && { detailsToCheck }),
  };
}

function reviewReason(guardrailFailed: boolean, band: ConfidenceBand): PolicyReason {
  if (guardrailFailed) return 'critical_guardrail_failed';
  return band === 'high' ? 'manual_review_required' : `${band}_confidence_requires_review`;
}

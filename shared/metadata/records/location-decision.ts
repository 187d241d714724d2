/*
 * Describes the choice of one location among several candidates. A candidate gains a score, a
 * confidence and reasons once it is weighed, and the decision then holds it as selected, as an
 * alternate or as rejected.
 */
import type { AnyEvidenceRef } from './evidence-ref.ts';
import type { UnsafePromotion } from './field-decision.ts';

export interface LocationCandidate {
  readonly id: string;
  readonly value: string;
  readonly normalizedValue: string;
  readonly label: string;
  readonly role: string;
  readonly factKey: string;
  readonly category: string;
  readonly valueType: string;
  readonly sourceConfidence: number;
  /** Empty when none. */
  readonly evidence: string;
  readonly evidenceRef: AnyEvidenceRef | null;
  readonly source: string;
  readonly status: string;
  readonly reason: string;
  readonly originalIndex: number;
}

export interface ScoredLocationCandidate extends LocationCandidate {
  readonly score: number;
  readonly confidence: number;
  readonly selectionReasons: readonly string[];
}

export interface LocationDecision {
  readonly version: 'v1';
  readonly status: 'accepted' | 'needs_review' | 'missing';
  /**
   * The type does not tie this to `status`, so test for null even when the status is `accepted`.
   */
  readonly selected: ScoredLocationCandidate | null;
  readonly alternates: readonly ScoredLocationCandidate[];
  /**
   * These carry a reason but no score, so they cannot be ranked against the alternates.
   */
  readonly rejected: readonly (LocationCandidate & { readonly rejectionReason: string })[];
  readonly confidence: number;
  readonly reviewRequired: boolean;
  readonly reason: string;
  readonly source?: string;
  readonly unsafePromotion?: UnsafePromotion;
}

import type { AnyEvidenceRef } from './evidence-ref.ts';
import type {
  AmountCandidate,
  DateCandidate,
  DateFieldKey,
  FieldCandidate,
  OwnerCandidate,
  PartyItem,
  Rejected,
} from './field-candidate.ts';
import type { IdentifierItem, RejectedIdentifier } from './identifier-records.ts';

/** A choice that was too weak to be written into a canonical field. */
export interface UnsafePromotion {
  readonly field: string;
  readonly rejectedValue: string | null;
  readonly rejectedLabel: string | null;
  readonly rejectedSource: string | null;
  readonly rejectedConfidence: number | null;
  readonly reason: string;
}

/**
 * `estimated` is offered on weak evidence, `needs_review` wants a person's look, `missing` was not found,
 * which is no doubt and asks for no review.
 */
export type DecisionStatus = 'accepted' | 'estimated' | 'needs_review' | 'missing';

/**
 * How one field of an extraction was decided. Decisions are stored with the document, so their field names,
 * statuses and reason codes keep their meaning.
 */
export interface FieldDecision<Item = FieldCandidate> {
  readonly status: DecisionStatus;
  readonly confidence?: number;
  readonly reason?: string;
  /** Who decided; `none` when nothing was found. */
  readonly source: string;
  readonly evidence?: string | null;
  readonly evidenceRef?: AnyEvidenceRef | null;
  readonly ambiguous?: boolean;
  readonly reviewRequired: boolean;
  readonly candidateCount?: number;
  /** Best first. */
  readonly items?: readonly Item[];
  /** The promotion that was refused when the choice was too weak to become the field's value. */
  readonly unsafePromotion?: UnsafePromotion | null;
}

export interface FinancialDecision extends FieldDecision<AmountCandidate> {
  readonly amount: number | null;
  readonly currency: string | null;
}

export interface IdentifierDecision extends FieldDecision<IdentifierItem> {
  /** The first 12 refusals. */
  readonly rejected?: readonly (RejectedIdentifier | Rejected<IdentifierItem>)[];
  /** Every candidate that was ranked, also those that are not shown. */
  readonly candidateItems?: readonly IdentifierItem[];
}

export interface OwnerDecision extends FieldDecision<OwnerCandidate> {
  readonly value: string | null;
  readonly label?: string;
}

export interface PartyDecision extends FieldDecision<PartyItem> {
  /** The names shown for the document's parties. */
  readonly primaryDisplay: string | null;
  readonly label?: string;
  readonly items: readonly PartyItem[];
  readonly primaryItems?: readonly PartyItem[];
  /** Relatives, nominees, signers and others who never own the document. */
  readonly secondaryItems?: readonly PartyItem[];
  readonly rejected?: readonly Rejected<PartyItem>[];
}

/** How one date was decided. */
export interface DateFieldDecision {
  readonly status: DecisionStatus;
  readonly confidence: number;
  readonly reason: string;
  readonly source: string;
  readonly evidence: string | null;
  readonly evidenceRef?: AnyEvidenceRef | null;
  readonly ambiguous: boolean;
  readonly reviewRequired?: boolean;
  /** An ISO date. */
  readonly value?: string | null;
  /** The line of the paper by which nobody may have to pay on that day. */
  readonly inVainBy?: string;
  readonly candidates?: readonly DateCandidate[];
}

export interface DateDecision {
  readonly status: DecisionStatus;
  readonly source: string;
  readonly reason?: string;
  readonly reviewRequired: boolean;
  readonly fields: Readonly<Record<DateFieldKey, DateFieldDecision>>;
  /** Dates that several fields claimed. */
  readonly conflicts?: readonly DateConflict[];
}

/** One day that was the best claim of several fields. */
export interface DateConflict {
  /** An ISO date. */
  readonly value: string;
  /** The field that keeps it. */
  readonly winner: DateFieldKey;
  /** The others, the strongest claim first. Theirs wait for a review. */
  readonly demoted: readonly DateFieldKey[];
}

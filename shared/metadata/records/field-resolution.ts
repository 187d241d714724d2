import type { TitleTrustDecision } from './classification-records.ts';
import type {
  AmountCandidate,
  DateCandidate,
  DateFieldKey,
  FieldCandidate,
  OwnerCandidate,
  ProviderCandidate,
  Rejected,
  SubtypeCandidate,
  TitleCandidate,
} from './field-candidate.ts';
import type { DecisionStatus, PartyDecision, UnsafePromotion } from './field-decision.ts';
import type { IdentifierItem } from './identifier-records.ts';

/** A candidate as its resolver ranked it. */
export type Ranked<Candidate> = Candidate & { readonly resolverScore?: number };

/** Which candidate becomes a field's value. */
export interface FieldResolution<Candidate = FieldCandidate> {
  readonly status: DecisionStatus;
  readonly selected: Ranked<Candidate> | null;
  /** The other candidates, best first. */
  readonly alternates: readonly Ranked<Candidate>[];
  readonly rejected: readonly Rejected<Candidate>[];
  readonly reason: string;
  readonly reviewRequired: boolean;
  /** 0 when nothing is selected. */
  readonly confidence: number;
  readonly unsafePromotion?: UnsafePromotion;
}

export interface CanonicalPromotionPolicy {
  readonly version: 'v1';
  readonly unsafePromotions: readonly UnsafePromotion[];
}

/** The outcome of every resolver over one extraction. */
export interface MetadataResolution {
  readonly version: 'v2';
  readonly title: FieldResolution<TitleCandidate> & {
    readonly titleTrust: TitleTrustDecision;
    readonly titleEvidence: readonly string[];
  };
  readonly provider: FieldResolution<ProviderCandidate>;
  readonly subtype: FieldResolution<SubtypeCandidate>;
  readonly parties: PartyDecision;
  readonly owner: FieldResolution<OwnerCandidate>;
  readonly primaryIdentifier: FieldResolution<IdentifierItem>;
  readonly dates: DateResolution;
  readonly financial: FieldResolution<AmountCandidate> & { readonly currency: string | null };
}

export interface DateResolution {
  readonly status: DecisionStatus;
  readonly source: string;
  readonly reviewRequired: boolean;
  readonly fields: Readonly<Record<DateFieldKey, FieldResolution<DateCandidate>>>;
}

import type { DocumentProfileId } from '../document-profile/document-profile-types.ts';
import type { DocType } from '../document-type/document-types.ts';

/** What a document is, and what else its text spoke for. */
export interface DocTypeDecision {
  readonly version: 'v1';
  readonly type: DocType;
  readonly profileId: string | null;
  readonly confidence: number;
  readonly source: string;
  readonly reason: string;
  readonly evidence: DocTypeEvidence | null;
  /** Papers of another type bound into the document, each on pages of its own. */
  readonly contains: readonly { readonly type: DocType; readonly pages: readonly number[] }[];
  /** The runner-up types, in the order in which the rules try them. */
  readonly alternatives: readonly DocTypeAlternative[];
  readonly contested: boolean;
  /** How many types have evidence. */
  readonly candidateCount: number;
}

export interface DocTypeEvidence {
  readonly signals: readonly string[];
  readonly matchedTerms: readonly string[];
}

export interface DocTypeAlternative extends DocTypeEvidence {
  readonly type: DocType;
  readonly profileId: string | null;
}

export interface DocumentProfile {
  readonly id: DocumentProfileId;
  readonly label: string | null;
  readonly confidence: number;
  readonly reason: string;
  /** The four best, best first. */
  readonly candidates: readonly DocumentProfileCandidate[];
  readonly ambiguous: boolean;
  readonly alternateProfiles?: readonly DocumentProfileCandidate[];
  readonly llmProfileHint?: string | null;
  readonly llmProfileHintAccepted?: boolean;
}

export interface DocumentProfileCandidate {
  readonly id: DocumentProfileId;
  readonly label: string | null;
  readonly confidence: number;
  readonly score: number | null;
  readonly reasons: readonly string[];
}

export type SubtypeNormalizationReason =
  | 'canonical_label'
  | 'catalogue_label'
  | 'profile_signal'
  | 'kept_specific_value'
  | 'missing'
  | 'trusted_value';

/** How a raw subtype became the stored one. */
export interface DocumentSubtypeNormalization {
  readonly value: string | null;
  readonly originalValue: string | null;
  readonly changed: boolean;
  readonly reason: SubtypeNormalizationReason;
  /** The text that justifies the value. Stored as null when it is empty. */
  readonly evidence: string | null;
}

/** Whether a title may be shown as the document's title. */
export interface TitleTrustDecision {
  readonly trusted: boolean;
  readonly evidence: readonly string[];
  readonly reason: string;
  readonly rejectedReason: string | null;
  readonly confidence: number | null;
}

/** What an evidence-weighted choice of the subtype would recommend. Recorded, never applied. */
export interface SubtypeTrustShadow {
  readonly version: 'subtype_trust_shadow_v1';
  readonly mode: 'shadow';
  readonly authorityRequested: boolean;
  readonly authorityApplied: false;
  readonly authorityReason: string;
  readonly currentSubtype: string | null;
  readonly recommendedSubtype: string | null;
  readonly comparison: 'abstained' | 'agreed' | 'disagreed';
  readonly trusted: boolean;
  readonly margin: number;
  readonly candidates: readonly SubtypeTrustCandidate[];
}

export interface SubtypeTrustCandidate {
  readonly value: string;
  readonly score: number;
  readonly evidenceFamilies: readonly {
    readonly family: string;
    readonly weight: number;
    readonly value?: string;
  }[];
  readonly originalSources: readonly string[];
}

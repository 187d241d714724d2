import type { AnyEvidenceRef } from './evidence-ref.ts';

/** How far one field of an extraction can be relied on. */
export interface FieldQualityEntry {
  readonly key: string;
  readonly label: string;
  readonly value: string | number | null;
  readonly status: 'accepted' | 'estimated' | 'needs_review' | 'missing' | 'not_applicable';
  readonly confidence: number;
  readonly source: string;
  readonly reason: string;
  readonly evidence: string | null;
  readonly evidenceRef: AnyEvidenceRef | null;
  /** Of a doubtful day to pay: the line of the paper by which nobody may have to pay. */
  readonly inVainBy?: string;
  /** The alternatives, as the deciding step kept them. */
  readonly candidates: readonly object[];
}

/** By field key, in the order in which the fields are shown. */
export type FieldQuality = Readonly<Record<string, FieldQualityEntry>>;

/** How much of the document the rules understood. */
export interface DocumentFamiliarity {
  readonly score: number;
  readonly components: {
    readonly labelRecognitionRatio?: number;
    readonly nameGroundingRatio?: number;
    readonly decisionHealthRatio?: number;
    readonly profileConfidence?: number;
  };
  readonly reviewRequired: boolean;
  readonly reason: string | null;
}

export interface ConsistencyIssue {
  readonly field: string;
  readonly reason: string;
  readonly severity: 'low' | 'medium' | 'high';
  readonly value?: unknown;
  readonly expected?: unknown;
  readonly expectedProfile?: string;
  readonly conflictsWith?: unknown;
  readonly evidence?: string | null;
  readonly source?: string;
  readonly confidence?: number;
}

/** Fields that contradict each other. */
export interface ConsistencyDecision {
  readonly status: 'accepted' | 'needs_review';
  readonly source: string;
  readonly reviewRequired: boolean;
  readonly issues: readonly ConsistencyIssue[];
  readonly confidence: number;
}

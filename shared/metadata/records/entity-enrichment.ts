import type { EntityEvidenceRef } from './evidence-ref.ts';

export type EntityType = 'person' | 'organization' | 'identifier' | 'location' | 'date' | 'money';

/** One entity found in a document. */
export interface EntityCandidate {
  readonly id: string;
  readonly type: EntityType;
  readonly value: string;
  /** The value exactly as read. */
  readonly sourceValue: string;
  readonly label: string | null;
  readonly suggestedRole: string | null;
  readonly evidence: string;
  readonly evidenceRef: EntityEvidenceRef;
  readonly confidence: number;
  readonly source: string;
  /** Every producer that found it, the first one first. */
  readonly sources?: readonly string[];
  readonly grounded: boolean;
  readonly groundingLevel: string;
  readonly rootCandidateId: string | null;
  /** Two readings agree independently only when their roots and their families differ. */
  readonly derivationFamily: string;
  readonly crossReaderConfirmed: boolean;
  readonly status?: 'accepted' | 'needs_review';
  /** For a date, in ISO form. */
  readonly normalizedValue?: string | null;
  readonly metadata: Readonly<Record<string, unknown>> | null;
}

export interface EntityRoleAssignment {
  readonly entityId: string;
  readonly role: string;
  readonly label: string | null;
  readonly confidence: number;
  readonly reason: string;
  readonly source: string;
}

export interface EntityRoleCandidate {
  readonly entityId: string;
  readonly entityType: EntityType;
  readonly value: string;
  readonly normalizedValue: string | null;
  readonly role: string;
  readonly label: string | null;
  readonly confidence: number;
  readonly evidence: string;
  readonly evidenceRef: EntityEvidenceRef;
  readonly source: string;
  readonly rootCandidateId: string;
  readonly derivationFamily: string;
  readonly crossReaderConfirmed: boolean;
  readonly reason: string;
}

/** The entities of a document and the roles they play. `v2` when the enrichment was skipped or failed. */
export interface EntityEnrichmentResult {
  readonly version: 'v2' | 'v3';
  readonly entities: readonly EntityCandidate[];
  readonly assignments: readonly EntityRoleAssignment[];
  readonly candidates: readonly EntityRoleCandidate[];
  readonly diagnostics: Readonly<Record<string, unknown>>;
}

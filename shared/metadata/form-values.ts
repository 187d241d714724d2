import { findEvidenceRef } from './evidence-refs.ts';
import type { EntityFact } from './records/extraction-result.ts';
import type { ProviderCandidate } from './records/field-candidate.ts';
import type { DateDecision } from './records/field-decision.ts';

/** A value that the whole form of a paper proves, with the line that prints it. */
export interface FormValue {
  readonly value: string;
  readonly evidence: string;
}

/** Who says so, and how sure that is. */
export interface FormProof {
  readonly source: string;
  readonly reason: string;
  readonly confidence: number;
}

/** Each tells a value of the form as the readers for all papers would have told it. */
export function issuerOfForm(
  { value, evidence }: FormValue,
  { source, reason, confidence }: FormProof,
  text: string,
): ProviderCandidate {
  return {
    value,
    source,
    reason,
    confidence,
    score: 10,
    providerRole: 'explicit_issuer',
    documentRole: 'issuer',
    evidence,
    evidenceRef: findEvidenceRef(text, evidence),
    status: 'accepted',
  };
}

export function addressOfForm(
  id: string,
  { value, evidence }: FormValue,
  { source, reason, confidence }: FormProof,
  text: string,
): EntityFact {
  return {
    id,
    factKey: 'address',
    role: 'address',
    label: 'Address',
    entityType: 'location',
    value,
    normalizedValue: value,
    category: 'location',
    valueType: 'location',
    confidence,
    evidence,
    evidenceRef: findEvidenceRef(text, evidence),
    source,
    status: 'accepted',
    reason,
  };
}

export function subtypeOfForm(value: string, source: string, confidence: number) {
  return { value, source, confidence, score: 9, reason: source };
}

/** The decision with this day as the day of issue. */
export function withIssueDay(
  decision: DateDecision,
  { value, evidence }: FormValue,
  { source, reason, confidence }: FormProof,
): DateDecision {
  const issueDate = {
    status: 'accepted',
    confidence,
    reason,
    source,
    ambiguous: false,
    value,
    evidence,
  } as const;
  return { ...decision, fields: { ...decision.fields, issueDate } };
}

import { enrichIdentifierFamily } from '../../identifier-metadata/identifier-family-resolver.ts';
import type { DocumentProfile } from '../../records/classification-records.ts';
import type { IdentifierDecision } from '../../records/field-decision.ts';
import type { IdentifierItem } from '../../records/identifier-records.ts';

/** An identifier as far as its producer knows it. */
export type LooseIdentifier = Pick<IdentifierItem, 'id' | 'key' | 'label' | 'value'> &
  Partial<IdentifierItem>;

export interface LooseIdentifierSignals {
  readonly items?: readonly LooseIdentifier[];
  readonly candidateCount?: number;
  readonly ambiguous?: boolean;
  readonly rejected?: IdentifierDecision['rejected'];
}

export interface IdentifierPayload {
  /** Who decides. */
  readonly strategy?: string;
  readonly docType?: string | null;
  readonly documentProfile?: Pick<DocumentProfile, 'id'> | null;
}

const MAX_REJECTED = 12;

/** The identifiers in the order in which they came, each in its full form with its families. */
export function createIdentifierDecisionFromSignals(
  signals: LooseIdentifierSignals | null | undefined,
  payload: IdentifierPayload = {},
): IdentifierDecision {
  const { strategy, documentProfile } = payload;
  const docType = payload.docType || documentProfile?.id || null;
  const items = (signals?.items ?? []).map((item) => {
    const { evidence, label } = item;
    return enrichIdentifierFamily(completeIdentifier(item, strategy), {
      docType,
      documentProfile,
      evidence,
      label,
    });
  });
  const [primary] = items;
  if (!primary) return createMissingIdentifierDecision('identifier_not_detected');
  const reviewRequired = items.some(({ status }) => status === 'needs_review');
  return {
    status: reviewRequired ? 'needs_review' : 'accepted',
    source: strategy || 'identifier_signal',
    reviewRequired,
    confidence: primary.confidence,
    candidateCount: signals?.candidateCount || items.length,
    ambiguous: signals?.ambiguous ?? false,
    rejected: (signals?.rejected ?? []).slice(0, MAX_REJECTED),
    items,
  };
}

export function createMissingIdentifierDecision(reason?: string): IdentifierDecision {
  return {
    status: 'missing',
    reason: reason || 'missing',
    source: 'none',
    reviewRequired: false,
    candidateCount: 0,
    items: [],
  };
}

function completeIdentifier(item: LooseIdentifier, strategy: string | undefined) {
  const { id, key, label, value, rank, family, families, familyConfidence, familyReason } = item;
  return {
    id,
    key,
    label,
    value,
    rawValue: item.rawValue ?? null,
    confidence: item.confidence ?? 0,
    evidence: item.evidence ?? null,
    evidenceRef: item.evidenceRef ?? null,
    source: item.source || strategy || 'identifier_signal',
    status: item.status ?? 'accepted',
    reason: item.reason || 'identifier_signal',
    isPrimaryDocumentId: item.isPrimaryDocumentId ?? false,
    rank: rank && rank > 0 ? rank : null,
    score: item.score ?? null,
    shape: item.shape ?? null,
    checksumValid: item.checksumValid ?? null,
    occurrenceCount: item.occurrenceCount ?? 0,
    crossReaderConfirmed: item.crossReaderConfirmed ?? false,
    family,
    families,
    familyConfidence,
    familyReason,
  };
}

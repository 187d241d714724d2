import { createMissingIdentifierDecision } from '@korvano/shared/metadata/heuristic-extraction/numbers/identifier-decision.ts';
import type { IdentifierDecision } from '@korvano/shared/metadata/records/field-decision.ts';
import type { IdentifierItem } from '@korvano/shared/metadata/records/identifier-records.ts';
import type { PartialExtraction } from '../extraction-stages.ts';

/** Readers that took the number from beside its caption, or from a document's own structure. */
const TRUSTED_SOURCE = new RegExp(
  String.raw`\b(?:mrz_document_structure|identifier_(?:${[
    'signal|context_shape|label_value|repaired_label_value|table_pair|label_next_line',
  ].join('|')})|layout_\w*identifier\w*)\b`,
  'i',
);
const LEAST_CONFIDENCE = 0.86;
const LEAST_SCORE = 9;

/** The decision with its surely read identifiers alone. */
export function preserveGroundedIdentifierDecision({
  identifierDecision,
}: PartialExtraction): IdentifierDecision {
  const items = (identifierDecision?.items ?? []).filter(isGroundedIdentifierSignalPreservable);
  if (!identifierDecision || items.length === 0)
    return createMissingIdentifierDecision('apple_nlp_candidate_discovery');
  return {
    ...identifierDecision,
    status: items.some(({ status }) => status === 'accepted') ? 'accepted' : 'estimated',
    reason: 'grounded_deterministic_identifier_preserved',
    source: identifierDecision.source || 'deterministic_identifier_candidate',
    reviewRequired: items.some(({ status }) => status === 'needs_review'),
    candidateCount: items.length,
    ambiguous: false,
    items,
  };
}

export function isGroundedIdentifierSignalPreservable(item: Partial<IdentifierItem>): boolean {
  const value = item.value || item.rawValue || item.canonicalValue || '';
  if (!value.trim() || /^rejected$/i.test(item.status ?? '') || !TRUSTED_SOURCE.test(item.source ?? ''))
    return false;
  return (
    item.isPrimaryDocumentId === true ||
    (item.confidence ?? 0) >= LEAST_CONFIDENCE ||
    (item.score ?? 0) >= LEAST_SCORE
  );
}

/*
 * Reduces an identifier decision to the items whose source is on a short list and which nobody
 * doubts. If none is left, a fresh missing decision replaces the old one, so no status or count of
 * dropped items lingers.
 */
import { createMissingIdentifierDecision } from '@korvano/shared/metadata/heuristic-extraction/numbers/identifier-decision.ts';
import type { IdentifierDecision } from '@korvano/shared/metadata/records/field-decision.ts';
import type { IdentifierItem } from '@korvano/shared/metadata/records/identifier-records.ts';
import type { PartialExtraction } from '../extraction-stages.ts';

/** What all signs around a number say, and a document's own structure. */
const TRUSTED_SOURCE = /^(?:mrz_document_structure|licence_field_numbers|printed_numbers)$/;

/** The decision with its surely read identifiers alone. */
export function preserveGroundedIdentifierDecision({
  identifierDecision,
}: PartialExtraction): IdentifierDecision {
  const items = (identifierDecision?.items ?? []).filter(isGroundedIdentifierSignalPreservable);
  if (!identifierDecision || items.length === 0)
    return createMissingIdentifierDecision('apple_nlp_candidate_discovery');
  // Status and count are derived from the kept items, since the spread would otherwise carry over
  // those of the full list. One accepted item makes the whole decision accepted.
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

/**
 * The value may stand in any of three fields, but must not be blank. An item without a status is
 * not doubted, whereas one without a source is refused.
 */
export function isGroundedIdentifierSignalPreservable(item: Partial<IdentifierItem>): boolean {
  const value = item.value || item.rawValue || item.canonicalValue || '';
  const isDoubted = /^(?:needs_review|rejected)$/i.test(item.status ?? '');
  return value.trim() !== '' && !isDoubted && TRUSTED_SOURCE.test(item.source ?? '');
}

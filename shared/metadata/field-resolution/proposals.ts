import type { MetadataExtractionResult } from '../records/extraction-result.ts';
import type { OwnerCandidate, ProviderCandidate, SubtypeCandidate } from '../records/field-candidate.ts';
import type { IdentifierItem } from '../records/identifier-records.ts';
import { asProposed } from './promotion-gates.ts';

type Extraction = Partial<MetadataExtractionResult>;

const CURRENT_SOURCE = 'current_metadata';
/** What an extraction already holds is a strong proposal. */
const CURRENT_SCORE = 8;

/** Every kind that was proposed, and the one that the extraction holds. */
export function proposedSubtypes(extraction: Extraction): SubtypeCandidate[] {
  const { documentSubtypeCandidates = [], documentSubtype, documentSubtypeNormalization } = extraction;
  if (!documentSubtype?.trim()) return [...documentSubtypeCandidates];
  const current = {
    value: documentSubtype,
    originalValue: extraction.documentSubtypeOriginal,
    source: documentSubtypeNormalization?.reason || extraction.source || CURRENT_SOURCE,
    confidence: extraction.confidence ?? Number.NaN,
    score: CURRENT_SCORE,
    reason: documentSubtypeNormalization?.reason || CURRENT_SOURCE,
    evidence: documentSubtypeNormalization?.evidence,
  };
  return [...documentSubtypeCandidates, current];
}

/** Every issuer that was proposed; where none was, the one that the extraction holds. */
export function proposedProviders(extraction: Extraction): ProviderCandidate[] {
  const { providerCandidates = [], providerName } = extraction;
  if (providerCandidates.length > 0 || !providerName?.trim()) return [...providerCandidates];
  return [
    {
      value: providerName,
      source: extraction.source || CURRENT_SOURCE,
      confidence: extraction.confidence ?? Number.NaN,
      reason: CURRENT_SOURCE,
      evidence: providerName,
    },
  ];
}

/** Every number that was read. What an earlier resolution withheld stands among its candidates only. */
export function proposedIdentifiers({ identifierDecision, primaryIdentifier }: Extraction): IdentifierItem[] {
  const { items = [], candidateItems = [] } = identifierDecision ?? {};
  const proposed = items.length > 0 ? items : candidateItems;
  return [...proposed, ...(primaryIdentifier ? [primaryIdentifier] : [])].map(asProposed);
}

/** Every owner that was proposed. */
export function proposedOwners({ ownerDecision }: Extraction): OwnerCandidate[] {
  return (ownerDecision?.items ?? []).map(asProposed);
}

import type { StoredPreview } from '@korvano/shared/metadata/notes.ts';
import type { MetadataPreview } from '@korvano/shared/metadata/records/metadata-preview.ts';
import { firstText } from './display-rules.ts';
import { normalizeFacts } from './preview-facts.ts';
import { dedupeIdentifierDisplayItems } from './preview-identifiers.ts';

/** A stored preview in the form of today, whatever build wrote it; null when it is none. */
export function normalizeExistingPreview(
  stored: StoredPreview | undefined,
  now: Date,
): MetadataPreview | null {
  if (!stored) return null;
  const main = stored.identifiers ?? [];
  const identifiers = dedupeIdentifierDisplayItems([...main, ...(stored.additionalIdentifiers ?? [])]);
  // A document may name others by their numbers and have none itself.
  const mainCount = main.length > 0 ? 1 : 0;
  return {
    version: firstText(stored.version) || 'v1',
    generatedAt: firstText(stored.generatedAt) || now.toISOString(),
    headline: stored.headline ?? '',
    summary: stored.summary ?? '',
    keyFacts: stored.keyFacts ?? [],
    importantDates: stored.importantDates ?? [],
    identifiers: identifiers.slice(0, mainCount),
    additionalIdentifiers: identifiers.slice(mainCount),
    financials: stored.financials ?? [],
    missingFields: stored.missingFields ?? [],
    actionItems: stored.actionItems ?? [],
    completeness: stored.completeness ?? { required: 0, available: 0, score: 0 },
    documentProfile: stored.documentProfile ?? null,
    primaryLocation: stored.primaryLocation ?? '',
    locationDecision: stored.locationDecision ?? null,
    partyDecision: stored.partyDecision ?? null,
    consistencyDecision: stored.consistencyDecision ?? null,
    facts: normalizeFacts(stored.facts),
    quality: stored.quality ?? {},
    evidence: stored.evidence ?? [],
  };
}

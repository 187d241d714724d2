import { buildDocumentFacts } from '@korvano/shared/metadata/document-facts.ts';
import { extractLocationCandidates } from '@korvano/shared/metadata/entity-extraction/location-entity-extractor.ts';
import { resolvePrimaryLocation } from '@korvano/shared/metadata/primary-location.ts';
import type { EntityFact } from '@korvano/shared/metadata/records/extraction-result.ts';
import type { LocationDecision } from '@korvano/shared/metadata/records/location-decision.ts';
import type { FactMembers, PartialExtraction } from '../extraction-stages.ts';
import {
  createMissingLocationDecision,
  isLocationOfPerson,
  primaryLocationPromotionRejectionReason,
} from './location-decision.ts';

const REDUCED_MODE = 'key_value_only';

/** The extraction with the place that it is about, and with everything that it says as a list of facts. */
export function withDocumentFacts<E extends PartialExtraction>(
  text: string,
  extraction: E,
  originalName = '',
): E & FactMembers {
  const isReduced = extraction.fallbackMode === REDUCED_MODE;
  const entityFacts = isReduced
    ? (extraction.entityFacts ?? [])
    : withLocationFacts(text, extraction.entityFacts ?? []);
  const located = { ...extraction, entityFacts };
  const locationDecision = gateLocation(decideLocation(located, isReduced));
  const { unsafePromotion } = locationDecision;
  const settled = {
    ...located,
    locationDecision,
    primaryLocation: unsafePromotion ? null : (locationDecision.selected?.value ?? null),
    canonicalPromotionPolicy: {
      ...extraction.canonicalPromotionPolicy,
      version: 'v1' as const,
      unsafePromotions: [
        ...(extraction.canonicalPromotionPolicy?.unsafePromotions ?? []),
        ...(unsafePromotion ? [unsafePromotion] : []),
      ],
    },
  };
  return { ...settled, facts: buildDocumentFacts({ rawText: text, extraction: settled, originalName }) };
}

/** The known facts, and every place that a caption of the text names. */
function withLocationFacts(text: string, known: readonly EntityFact[]): EntityFact[] {
  const facts = [...known];
  const identityOf = (key: string, value: string) => `${key}\n${value}`.toLowerCase();
  const seen = new Set(
    known.map(({ factKey, role, label, normalizedValue, value }) =>
      identityOf(factKey || role || label || 'location', normalizedValue || value),
    ),
  );
  for (const { role, label, value, confidence, evidence } of extractLocationCandidates(text)) {
    if (seen.has(identityOf(role, value))) continue;
    seen.add(identityOf(role, value));
    facts.push({
      id: `deterministic_location_${facts.length + 1}`,
      factKey: role,
      role,
      label,
      value,
      normalizedValue: value,
      entityType: 'location',
      category: role === 'property_location' ? 'property' : 'location',
      valueType: 'location',
      confidence,
      evidence,
      source: 'deterministic_location_signal',
      status: 'accepted',
      reason: 'evidence_grounded_location_block',
    });
  }
  return facts;
}

function decideLocation(extraction: PartialExtraction, isReduced: boolean): LocationDecision {
  const { locationDecision } = extraction;
  if (isLocationOfPerson(locationDecision)) return locationDecision;
  return isReduced ? createMissingLocationDecision() : resolvePrimaryLocation(extraction);
}

/** A place that is too doubtful stays a suggestion. */
function gateLocation(decision: LocationDecision): LocationDecision {
  const reason = primaryLocationPromotionRejectionReason(decision);
  const { selected } = decision;
  if (!reason || !selected) return decision;
  return {
    ...decision,
    status: 'needs_review',
    reviewRequired: true,
    reason,
    unsafePromotion: {
      field: 'primaryLocation',
      rejectedValue: selected.value,
      rejectedLabel: selected.label,
      rejectedSource: selected.source,
      rejectedConfidence: decision.confidence ?? selected.confidence ?? null,
      reason,
    },
  };
}

/*
 * Spreads one entity, already cast in a role, over the lists of an extraction. itemsOfRole asks
 * the policy which fields the role feeds, builds a common item with a capped confidence, and hands
 * a scored copy to the builders for owners, parties, identifiers and dates. Providers and authors
 * take that copy with just a reason added, while facts start from the unscored one. Relation
 * evidence has the last word on owners, parents and spouses. No state is kept between calls.
 */
import { confidenceOf } from '../../text/number-forms.ts';
import { canonicalizeIdentifier } from '../identifier-metadata/identifier-canonicalizer.ts';
import { enrichIdentifierFamily } from '../identifier-metadata/identifier-family-resolver.ts';
import type { EntityRoleCandidate } from '../records/entity-enrichment.ts';
import type { EntityFact } from '../records/extraction-result.ts';
import type {
  CandidateStatus,
  DateCandidate,
  DateFieldKey,
  OwnerCandidate,
  PartyItem,
  ProviderCandidate,
} from '../records/field-candidate.ts';
import type { IdentifierItem } from '../records/identifier-records.ts';
import { describeDateEntityValue } from './date-entity-metadata.ts';
import { roleScore, roleTargets } from './entity-role-policy.ts';
import { labelForEntityRole } from './location-fact-label.ts';
import { isNamedAsRelation } from './relation-evidence.ts';

/**
 * The most that an entity's confidence counts: enough for every kind to be accepted, too little for a model that is
 * sure of itself to outrank the rules.
 */
export const ENTITY_ROLE_CONFIDENCE_CAP = 0.85;

/** From where on an item of each kind stands without a review. */
const ACCEPTED_CONFIDENCE = { owner: 0.72, party: 0.68, identifier: 0.84, date: 0.82, fact: 0.72 };

/** What one entity adds to the fields of an extraction. */
export interface RoleItems {
  readonly owners: readonly OwnerCandidate[];
  readonly parties: readonly PartyItem[];
  readonly providers: readonly ProviderCandidate[];
  readonly authors: readonly ProviderCandidate[];
  readonly identifiers: readonly IdentifierItem[];
  /**
   * Can stay empty although the role has a date field, namely when no day can be had from the
   * entity.
   */
  readonly dates: readonly (DateCandidate & { readonly field: DateFieldKey })[];
  /**
   * Holds one fact at most, because an entity cannot be both a location and an amount. Facts carry
   * no score.
   */
  readonly facts: readonly EntityFact[];
}

/**
 * Lowers a high confidence and leaves the rest as confidenceOf gives it: 0.97 becomes 0.85, 0.4
 * stays 0.4. The cap must stay at or above the highest threshold in ACCEPTED_CONFIDENCE, 0.84 for
 * identifiers, or that kind could no longer be accepted.
 */
export function dampEntityRoleConfidence(confidence: unknown): number {
  return Math.min(ENTITY_ROLE_CONFIDENCE_CAP, confidenceOf(confidence));
}

/** An entity in its role, as a candidate of every field that the role feeds. */
export function itemsOfRole(candidate: EntityRoleCandidate): RoleItems {
  const { entityType, role, value } = candidate;
  const targets = roleTargets(entityType, role);
  const plain = commonItem(candidate);
  // The score is taken from the capped confidence, so it reaches 9 at most: 8 * 0.85 rounds to 7,
  // and an explicit role adds 2.
  const item = { ...plain, score: roleScore(role, plain.confidence) };
  // Works in both directions: it bars a value from the owners, yet it is what a parent or spouse
  // needs to be listed as a party.
  const isRelation = isNamedAsRelation(value, item.evidence, candidate.evidenceRef.quote);
  // Nothing but the document's own words makes somebody a parent or a spouse.
  const isUnprovenRelation = /^(?:parent_or_guardian|spouse)$/i.test(role) && !isRelation;
  // Providers and authors get no id, label or status here, unlike the other scored items.
  const provider = { ...item, reason: 'entity_role_provider_candidate' };
  const author = { ...item, reason: 'entity_role_author_candidate' };
  // A person who is a signer at 0.9 comes out with confidence 0.85 and score 7, once among the
  // parties and once among the authors, and every other list is empty.
  return {
    owners: targets.owner && !isRelation ? [ownerItem(candidate, item)] : [],
    parties: targets.party && !isUnprovenRelation ? [partyItem(candidate, item)] : [],
    providers: targets.provider ? [provider] : [],
    authors: targets.author ? [author] : [],
    identifiers: targets.identifier ? [identifierItem(candidate, item)] : [],
    dates: targets.dateField ? dateItems(candidate, item, targets.dateField) : [],
    facts: [
      ...(targets.locationFact ? [locationFact(candidate, plain)] : []),
      ...(targets.moneyFact ? [moneyFact(candidate, plain)] : []),
    ],
  };
}

type CommonItem = ReturnType<typeof commonItem>;
/**
 * The type keeps the two forms apart: a builder that asks for a ScoredItem cannot be handed the
 * plain one.
 */
type ScoredItem = CommonItem & { readonly score: number };

function commonItem(candidate: EntityRoleCandidate) {
  // Root candidate and derivation family are carried along unchanged, so items in different lists
  // can still be traced to the same origin.
  const { value, role, evidence, evidenceRef, rootCandidateId, derivationFamily } = candidate;
  return {
    value,
    role,
    confidence: dampEntityRoleConfidence(candidate.confidence),
    evidence: evidence || evidenceRef.quote,
    evidenceRef,
    rootCandidateId,
    derivationFamily,
    source: 'local_ai_entity_role',
  };
}

/**
 * The spread comes first, so that the fields named after it win over those of the common item. The
 * other builders rely on the same order.
 */
function ownerItem({ entityId, label }: EntityRoleCandidate, item: ScoredItem): OwnerCandidate {
  return {
    ...item,
    id: `entity_owner_${entityId}`,
    label: label || 'Owner / Subject',
    status: statusOf(item.confidence, ACCEPTED_CONFIDENCE.owner),
    reason: 'entity_role_owner_candidate',
  };
}

function partyItem(candidate: EntityRoleCandidate, item: ScoredItem): PartyItem {
  return {
    ...item,
    id: `entity_party_${candidate.entityId}`,
    label: labelOf(candidate),
    name: candidate.value,
    status: statusOf(item.confidence, ACCEPTED_CONFIDENCE.party),
    reason: 'entity_role_party_candidate',
  };
}

/**
 * The label helps to canonicalize the value and also decides whether the item can be accepted at
 * all. Where no display form results, the entity's own value is shown.
 */
function identifierItem(candidate: EntityRoleCandidate, item: ScoredItem): IdentifierItem {
  const { entityId, role, label, value, crossReaderConfirmed } = candidate;
  const { rawValue, canonicalValue, displayValue } = canonicalizeIdentifier(value, { label });
  // The checksum, shape and rank are left null as not determined here, and the item is never
  // marked as the primary document id. A captioned number at 0.97 is capped to 0.85 and passes the
  // 0.84 threshold; one at 0.83 needs a review.
  return enrichIdentifierFamily({
    ...item,
    id: `entity_identifier_${entityId}`,
    key: role,
    label: labelOf(candidate),
    value: displayValue || value,
    rawValue,
    canonicalValue,
    isPrimaryDocumentId: false,
    rank: null,
    shape: null,
    checksumValid: null,
    occurrenceCount: 1,
    crossReaderConfirmed,
    // A number without a caption can be anything.
    status: label ? statusOf(item.confidence, ACCEPTED_CONFIDENCE.identifier) : 'needs_review',
    reason: 'entity_role_identifier_candidate',
  });
}

/**
 * Returns a list so that an undated value can simply vanish from the result.
 */
function dateItems(candidate: EntityRoleCandidate, item: ScoredItem, field: DateFieldKey) {
  const { value, crossReaderConfirmed } = candidate;
  const reading = describeDateEntityValue(value);
  // A day that was normalized beforehand takes precedence over the one read from the text here.
  const day = candidate.normalizedValue || reading.value;
  if (!day) return [];
  // The reading's doubt counts only while its own day is the one used. If normalizedValue says
  // 2024-03-04 and the reading says 2024-04-03, the date is not marked ambiguous. The text as it
  // came in survives in rawValue.
  const date = {
    ...item,
    field,
    value: day,
    rawValue: value,
    ambiguous: reading.ambiguous && reading.value === day,
    crossReaderConfirmed,
    status: statusOf(item.confidence, ACCEPTED_CONFIDENCE.date),
    reason: 'entity_role_date_candidate',
  };
  return [date];
}

/**
 * The label comes from labelForEntityRole instead of labelOf, and only property_location is filed
 * under property.
 */
function locationFact(candidate: EntityRoleCandidate, item: CommonItem): EntityFact {
  const { entityId, role, label } = candidate;
  return {
    ...fact(candidate, item),
    id: `entity_location_${entityId}`,
    label: labelForEntityRole(role, label),
    category: role === 'property_location' ? 'property' : 'location',
    valueType: 'location',
    reason: 'entity_role_location_candidate',
  };
}

function moneyFact(candidate: EntityRoleCandidate, item: CommonItem): EntityFact {
  return {
    ...fact(candidate, item),
    id: `entity_money_${candidate.entityId}`,
    label: labelOf(candidate),
    category: 'financial',
    valueType: 'amount',
    reason: 'entity_role_money_candidate',
  };
}

/**
 * The part that locations and amounts share. The callers spread it first and then add id, label,
 * category, value type and reason.
 */
function fact({ entityType, role, value }: EntityRoleCandidate, item: CommonItem): EntityFact {
  const status = statusOf(item.confidence, ACCEPTED_CONFIDENCE.fact);
  return { ...item, factKey: role, normalizedValue: value, entityType, status };
}

/**
 * Without a caption the role itself is made readable: policy_number gives "policy number".
 */
function labelOf({ label, role }: EntityRoleCandidate): string {
  return label || role.replaceAll('_', ' ');
}

/**
 * The threshold itself is enough, so a party at exactly 0.68 is accepted.
 */
function statusOf(confidence: number, accepted: number): CandidateStatus {
  return confidence >= accepted ? 'accepted' : 'needs_review';
}

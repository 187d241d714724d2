import { isUnspacedScript } from '../../text/comparable-words.ts';
import { scoreOf } from '../../text/number-forms.ts';
import { cleanText } from '../../text/text-forms.ts';
import type { EntityCandidate } from '../records/entity-enrichment.ts';
import type { OwnerCandidate, ProviderCandidate } from '../records/field-candidate.ts';
import { dampEntityRoleConfidence } from './entity-role-items.ts';
import { roleScore } from './entity-role-policy.ts';
import { isNamedAsRelation } from './relation-evidence.ts';

export const HIGH_QUALITY_ENTITY_CONFIDENCE = 0.8;
/** How far below an entity with a role one without stands. */
export const UNROLED_PROMOTION_SCORE_PENALTY = 3;

/**
 * The types that say even without a role which field an entity may belong to, with its label there. A place, an
 * amount, a date or a number says nothing.
 */
export const PROMOTABLE_ENTITY_TYPES = Object.freeze({
  organization: 'Issuer / Provider',
  person: 'Document Owner',
});

export interface PromotedEntities {
  readonly providers: readonly ProviderCandidate[];
  readonly owners: readonly OwnerCandidate[];
}

/** Reliable people and organisations that no role placed, as leads that stand below every placed one. */
export function promoteUnroledEntities(
  entities: readonly EntityCandidate[],
  placedEntityIds: ReadonlySet<string>,
): PromotedEntities {
  const unplaced = entities.filter((entity) => !placedEntityIds.has(entity.id) && isReliable(entity));
  return {
    providers: unplaced
      .filter(({ type, value }) => type === 'organization' && looksLikeOrganization(cleanText(value)))
      .map((entity) => promote(entity, PROMOTABLE_ENTITY_TYPES.organization)),
    owners: unplaced
      .filter((entity) => entity.type === 'person' && looksLikeSubject(entity))
      .map((entity) => ({
        ...promote(entity, PROMOTABLE_ENTITY_TYPES.person),
        id: `entity_promoted_owner_${entity.id}`,
        // Nothing vouches for the role: a person decides.
        status: 'needs_review',
      })),
  };
}

function isReliable(entity: EntityCandidate): boolean {
  return quoteOf(entity) !== '' && (scoreOf(entity.confidence) ?? 0) >= HIGH_QUALITY_ENTITY_CONFIDENCE;
}

function promote(entity: EntityCandidate, label: string) {
  const { value, confidence, evidenceRef, rootCandidateId, derivationFamily } = entity;
  return {
    label,
    value,
    confidence: dampEntityRoleConfidence(confidence),
    score: Math.max(1, roleScore('', confidence) - UNROLED_PROMOTION_SCORE_PENALTY),
    evidence: quoteOf(entity),
    evidenceRef,
    rootCandidateId,
    derivationFamily,
    source: 'local_ai_entity_promotion',
    reason: 'high_confidence_entity_without_role',
  };
}

/** No list of names is asked: what counts is the shape, and that nobody is introduced as a relative. */
function looksLikeSubject(entity: EntityCandidate): boolean {
  const name = cleanText(entity.value);
  return (
    isLengthWithin(name, 2, 70) &&
    isWordCountWithin(name, 5) &&
    /\p{L}/u.test(name) &&
    !/\p{Nd}/u.test(name) &&
    !isNamedAsRelation(name, quoteOf(entity), entity.evidenceRef.quote)
  );
}

/** What is digits to a good part is a reference number. */
function looksLikeOrganization(name: string): boolean {
  const digits = name.replace(/\P{Nd}/gu, '').length;
  return (
    isLengthWithin(name, 4, 90) &&
    isWordCountWithin(name, 12) &&
    /\p{L}/u.test(name) &&
    digits < 0.4 * name.length
  );
}

function isLengthWithin(text: string, least: number, most: number): boolean {
  return text.length >= least && text.length <= most;
}

/** At least two words, where the script has any. */
function isWordCountWithin(text: string, most: number): boolean {
  const count = text.split(' ').length;
  return count <= most && (count >= 2 || isUnspacedScript(text));
}

function quoteOf({ evidence, evidenceRef }: EntityCandidate): string {
  return cleanText(evidence || evidenceRef.quote);
}

import { normalizeRole } from '@korvano/shared/metadata/field-resolution/party-roles.ts';
import type {
  MetadataExtractionResult,
  PartyRolePromotion,
} from '@korvano/shared/metadata/records/extraction-result.ts';
import type { PartyItem } from '@korvano/shared/metadata/records/field-candidate.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { scoreOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

/** With less confidence a party is a guess, and never shown as a fact. */
export const MIN_PROMOTION_CONFIDENCE = 0.5;

export interface PromotedParties {
  /** The relationship fields to fill. */
  readonly fields: Readonly<Record<string, string>>;
  readonly promotions: readonly PartyRolePromotion[];
}

export interface PromotionOptions {
  /** Whether the document cannot carry the field. */
  readonly isFieldImpossible?: (fieldKey: string) => boolean;
}

interface RelatedPerson {
  readonly item: Partial<PartyItem>;
  readonly value: string;
  readonly confidence: number | null;
}

/**
 * Which relatives, known so far only as parties of the document, fill a relationship field of their own. A field that
 * is filled stays as it is, and of two different people neither is chosen.
 */
export function promotePartyRolesToFields(
  extraction: Partial<MetadataExtractionResult> | null | undefined,
  { isFieldImpossible = () => false }: PromotionOptions = {},
): PromotedParties {
  const fields: Record<string, string> = {};
  const promotions: PartyRolePromotion[] = [];
  const filled = (extraction ?? {}) as Readonly<Record<string, unknown>>;
  for (const [field, people] of groupByField(extraction?.partyDecision?.items ?? [])) {
    if (textOf(filled[field]).trim() || isFieldImpossible(field)) continue;
    const candidateCount = new Set(people.map(({ value }) => value.toLowerCase())).size;
    if (candidateCount > 1) {
      promotions.push({ field, status: 'skipped', reason: 'ambiguous_party_role', candidateCount });
      continue;
    }
    const surest = people.reduce((best, person) =>
      (person.confidence ?? 0) > (best.confidence ?? 0) ? person : best,
    );
    fields[field] = surest.value;
    promotions.push(describePromotion(field, surest));
  }
  return { fields, promotions };
}

function groupByField(items: readonly Partial<PartyItem>[]): Map<string, RelatedPerson[]> {
  const groups = new Map<string, RelatedPerson[]>();
  for (const item of items) {
    const field = metadataFieldRegistry.partyRoleFieldKeys[normalizeRole(item.role)];
    const value = textOf(item.value || item.name).trim();
    const confidence = item.confidence === undefined ? null : scoreOf(item.confidence);
    if (!field || !value || (confidence !== null && confidence < MIN_PROMOTION_CONFIDENCE)) continue;
    groups.set(field, [...(groups.get(field) ?? []), { item, value, confidence }]);
  }
  return groups;
}

function describePromotion(field: string, { item, value, confidence }: RelatedPerson): PartyRolePromotion {
  return {
    field,
    status: 'promoted',
    value,
    role: normalizeRole(item.role),
    confidence,
    source: textOf(item.source).trim() || 'party_role_promotion',
    evidence: textOf(item.evidence || item.evidenceRef?.quote).trim() || null,
  };
}

import { canBeName } from '../../names/can-be-name.ts';
import { confidenceOf, numberOf } from '../../text/number-forms.ts';
import { cleanText } from '../../text/text-forms.ts';
import type { CandidateStatus, FieldCandidate, PartyItem, Rejected } from '../records/field-candidate.ts';
import type { PartyDecision, UnsafePromotion } from '../records/field-decision.ts';
import type { FieldResolution } from '../records/field-resolution.ts';
import { formatPartyDisplay } from './party-display.ts';
import { isSecondaryPartyRole } from './party-roles.ts';

/** How sure a choice must be to become the value of a canonical field. */
export const CANONICAL_PROMOTION_MIN_CONFIDENCE = Object.freeze({
  party: 0.72,
  primaryIdentifier: 0.65,
});

export interface PromotionOptions<Item> {
  readonly minConfidence?: number;
  /** Nothing is known of the document's kind, so that no rule can be relied on. */
  readonly genericUnknownContext?: boolean;
  readonly roleAllowed?: (item: Item) => boolean;
}

/** What the gates read of a choice. */
export type PromotableItem = Partial<Pick<FieldCandidate, 'source' | 'confidence'>> &
  Pick<FieldCandidate, 'evidence' | 'evidenceRef' | 'status'> & {
    readonly value?: string;
    readonly name?: string;
    readonly label?: string;
  };

interface PromotableDecision {
  readonly source?: string;
  readonly reason?: string;
  readonly reviewRequired?: boolean;
  readonly confidence?: number;
}

/** What a refusal adds to a candidate. */
interface Withheld {
  readonly rejectedReason: string;
  readonly proposedStatus: CandidateStatus;
}

/** By what a source's label contains, as in `trusted_metadata_v1` or `manual_review`. */
const TRUSTED_SOURCE = /(?<![a-z])(?:trusted|manual|reviewed)/i;
const UNSAFE_SOURCE = /\b(?:fallback_key_value|generic_key_value|label_value_only)\b/i;

/** Why the item may not become a canonical value, or the empty text when it may. */
export function promotionRejectionReason<Item extends PromotableItem>(
  item: Item,
  decision: PromotableDecision,
  options: PromotionOptions<Item> = {},
): string {
  const { minConfidence = 0, genericUnknownContext, roleAllowed } = options;
  const sources = `${item.source ?? ''} ${decision.source ?? ''}`;
  if (TRUSTED_SOURCE.test(sources)) return '';
  if (UNSAFE_SOURCE.test(sources)) return 'unsafe_fallback_source_not_promotable';
  if (genericUnknownContext) return 'generic_unknown_document_requires_review';
  if (decision.reviewRequired || item.status === 'needs_review') return 'candidate_requires_review';
  if (decision.reason?.startsWith('ambiguous_')) return 'ambiguous_candidate_not_promoted';
  if (confidenceOf(decision.confidence || item.confidence) < minConfidence) {
    return 'confidence_below_canonical_threshold';
  }
  if (!cleanText(item.evidence) && !cleanText(item.evidenceRef?.quote)) return 'missing_text_evidence';
  return roleAllowed && !roleAllowed(item) ? 'role_not_canonical' : '';
}

export function buildUnsafePromotion(field: string, item: PromotableItem, reason: string): UnsafePromotion {
  return {
    field,
    rejectedValue: cleanText(item.value) || cleanText(item.name) || null,
    rejectedLabel: cleanText(item.label) || null,
    rejectedSource: cleanText(item.source) || null,
    rejectedConfidence: numberOf(item.confidence),
    reason,
  };
}

/** Lets a choice through unchanged, or withholds it: it then leads the alternates, and waits for a person. */
export function applySelectedPromotionGate<Candidate extends FieldCandidate>(
  decision: FieldResolution<Candidate>,
  field: string,
  options: PromotionOptions<Candidate> = {},
): FieldResolution<Candidate> {
  const { selected, alternates } = decision;
  const reason = selected && promotionRejectionReason(selected, decision, options);
  if (!selected || !reason) return decision;
  return {
    ...decision,
    status: 'needs_review',
    selected: null,
    alternates: [withheld(selected, reason), ...alternates],
    reason,
    reviewRequired: true,
    confidence: 0,
    unsafePromotion: buildUnsafePromotion(field, selected, reason),
  };
}

const hasRole = ({ role }: PartyItem): boolean => cleanText(role) !== 'unknown';

/** The party decision without the parties that are too doubtful to be shown as the document's. */
export function applyPartyPromotionGate(
  decision: PartyDecision,
  { genericUnknownContext }: Pick<PromotionOptions<PartyItem>, 'genericUnknownContext'> = {},
): { readonly decision: PartyDecision; readonly unsafePromotions: readonly UnsafePromotion[] } {
  const options: PromotionOptions<PartyItem> = {
    minConfidence: CANONICAL_PROMOTION_MIN_CONFIDENCE.party,
    genericUnknownContext,
    roleAllowed: (item) => hasRole(item) && canBeName(item.value, 'anybody'),
  };
  const items: PartyItem[] = [];
  const rejected: Rejected<PartyItem>[] = [];
  for (const item of decision.items) {
    const refusal = promotionRejectionReason(item, decision, options);
    const isNoName = refusal === 'role_not_canonical' && hasRole(item);
    const reason = isNoName ? 'party_is_no_name' : refusal;
    if (reason) rejected.push(withheld(item, reason));
    else items.push(item);
  }
  if (rejected.length === 0) return { decision, unsafePromotions: [] };

  const primaryItems = items.filter(({ role }) => !isSecondaryPartyRole(role));
  const isEmpty = items.length === 0;
  return {
    decision: {
      ...decision,
      status: isEmpty ? 'needs_review' : decision.status,
      reason: isEmpty ? 'no_promotable_party_candidates' : decision.reason,
      primaryDisplay: formatPartyDisplay(primaryItems) || null,
      confidence: Math.max(0, ...items.map(({ confidence }) => confidence)),
      candidateCount: items.length,
      items,
      primaryItems,
      secondaryItems: items.filter(({ role }) => isSecondaryPartyRole(role)),
      rejected: [...(decision.rejected ?? []), ...rejected],
    },
    unsafePromotions: rejected.map((item) =>
      buildUnsafePromotion('partyDecision', item, item.rejectedReason),
    ),
  };
}

/** The candidate as its producer proposed it: an earlier refusal is no evidence against it. */
export function asProposed<Item extends FieldCandidate>(item: Item & Partial<Withheld>): Item {
  if (!item.proposedStatus) return item;
  const { rejectedReason: _, proposedStatus: status, ...candidate } = item;
  return { ...candidate, status } as unknown as Item;
}

function withheld<Item extends FieldCandidate>(item: Item, rejectedReason: string): Item & Withheld {
  return { ...item, status: 'needs_review', rejectedReason, proposedStatus: item.status ?? 'accepted' };
}

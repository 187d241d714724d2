import { confidenceOf } from '../../text/number-forms.ts';
import { cleanText } from '../../text/text-forms.ts';
import type { PartyItem } from '../records/field-candidate.ts';
import type { PartyDecision } from '../records/field-decision.ts';
import { formatPartyDisplay } from './party-display.ts';
import { isSecondaryPartyRole, labelForPartyRole } from './party-roles.ts';

const DEFAULT_CONFIDENCE = 0.7;
const REASONS = ['parties_not_detected', 'party_detected'] as const;

/** The party decision with every item complete, and the document's own parties apart from their relatives. */
export function normalizePartyDecision(decision: Partial<PartyDecision> | null | undefined): PartyDecision {
  const items = (decision?.items ?? []).map(normalizeParty).filter(({ value }) => value !== '');
  const primaryItems = items.filter(({ role }) => !isSecondaryPartyRole(role));
  const secondaryItems = items.filter(({ role }) => isSecondaryPartyRole(role));
  const ownDisplay = formatPartyDisplay(primaryItems);
  const isMixed = primaryItems.length > 0 && secondaryItems.length > 0;
  return {
    status: decision?.status ?? (items.length > 0 ? 'accepted' : 'missing'),
    primaryDisplay: (!isMixed && cleanText(decision?.primaryDisplay)) || ownDisplay || null,
    label: cleanText(decision?.label) || (items.length > 1 ? 'People / Parties' : 'Person / Party'),
    confidence:
      items.length > 0
        ? Math.max(...items.map(({ confidence }) => confidence))
        : confidenceOf(decision?.confidence),
    reason: cleanText(decision?.reason) || (REASONS[items.length] ?? 'multiple_parties_detected'),
    source: cleanText(decision?.source) || items[0]?.source || 'party_signal',
    candidateCount: decision?.candidateCount || items.length,
    reviewRequired: decision?.reviewRequired === true,
    items,
    primaryItems,
    secondaryItems,
  };
}

function normalizeParty(item: Partial<PartyItem>, index: number): PartyItem {
  const value = cleanText(item.value);
  const name = cleanText(item.name);
  const role = cleanText(item.role) || 'party';
  return {
    id: cleanText(item.id) || `party_${index + 1}`,
    label: labelForPartyRole(role, item.label),
    role,
    name: name || value,
    value: value || name,
    confidence: confidenceOf(item.confidence, DEFAULT_CONFIDENCE),
    evidence: cleanText(item.evidence) || null,
    evidenceRef: item.evidenceRef ?? null,
    source: cleanText(item.source) || 'party_signal',
    status: item.status ?? 'accepted',
    reason: cleanText(item.reason) || 'party_candidate',
  };
}

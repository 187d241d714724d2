import { PARTY_PROVENANCE_VALUE_PATTERN } from '../../../names/name-captions.ts';
import { comparableText } from '../../../text/text-forms.ts';
import type { PartyItem, Rejected } from '../../records/field-candidate.ts';
import type { PartyDecision } from '../../records/field-decision.ts';
import { isRelationshipIntroducedName } from '../../relationship-markers.ts';
import { cleanPartyName } from './party-names.ts';
import { MARRIAGE_SOURCE } from './party-signals.ts';

const MAX_ITEMS = 4;
const LABEL = 'People / Parties';

/** Roles of people who are named beside the document's own parties. */
const SECONDARY_ROLES: ReadonlySet<string> = new Set([
  'parent_or_guardian',
  'nominee',
  'beneficiary',
  'signer',
  'referenced_person',
]);

/** The document's parties, each once, in the order given, with the names that are shown for them. */
export function createPartyDecisionFromSignals(
  signals: readonly PartyItem[] | null | undefined,
  { strategy }: { readonly strategy?: string } = {},
): PartyDecision {
  const { kept, rejected } = screenParties(signals ?? []);
  const items = kept.slice(0, MAX_ITEMS);
  const [first] = items;
  if (!first) {
    return {
      status: 'missing',
      primaryDisplay: null,
      label: LABEL,
      confidence: 0,
      reason: 'parties_not_detected',
      source: strategy || 'party_signal',
      candidateCount: 0,
      reviewRequired: false,
      items,
      rejected,
    };
  }
  const isOnlyOne = items.length === 1;
  const reviewRequired = isOnlyOne && first.status === 'estimated';
  const shown = items.filter(({ role }) => !SECONDARY_ROLES.has(role.toLowerCase()));
  return {
    status: reviewRequired ? 'needs_review' : 'accepted',
    primaryDisplay: joinPartyNames(shown.map(nameOf)),
    label: isOnlyOne ? first.label || 'Person / Party' : LABEL,
    confidence: Math.max(...items.map(({ confidence }) => confidence)),
    reason: isOnlyOne ? 'party_detected' : 'multiple_parties_detected',
    source: first.source || strategy || 'party_signal',
    candidateCount: kept.length,
    reviewRequired,
    items,
    rejected,
  };
}

/** "A", "A and B" or "A, B and C"; null without a name. */
export function joinPartyNames(names: readonly unknown[]): string | null {
  const people = new Map<string, string>();
  for (const name of names.map(cleanPartyName)) {
    const key = comparableText(name);
    if (name && !people.has(key)) people.set(key, name);
  }
  const distinct = [...people.values()];
  const last = distinct.pop();
  if (!last) return null;
  return distinct.length > 0 ? `${distinct.join(', ')} and ${last}` : last;
}

function screenParties(signals: readonly PartyItem[]) {
  const kept = new Map<string, PartyItem>();
  const rejected: Rejected<PartyItem>[] = [];
  for (const item of signals) {
    const name = comparableText(nameOf(item));
    if (PARTY_PROVENANCE_VALUE_PATTERN.test(nameOf(item))) {
      rejected.push({ ...item, rejectedReason: 'party_value_is_provenance_text' });
    } else if (!name || kept.has(name)) {
      // Read before, or in no script that names are compared in.
    } else if (isUnprovenRelative(item)) {
      rejected.push({ ...item, rejectedReason: 'relationship_party_missing_matching_label_evidence' });
    } else kept.set(name, item);
  }
  return { kept: [...kept.values()], rejected };
}

/** A relative counts only where the text introduces that very name as one. The spouses of a marriage are no relatives. */
function isUnprovenRelative(item: PartyItem): boolean {
  if (!/^(?:parent_or_guardian|spouse)$/i.test(item.role) || item.source === MARRIAGE_SOURCE) return false;
  return !isRelationshipIntroducedName(nameOf(item), item.evidence || item.evidenceRef?.quote || '');
}

function nameOf({ value, name }: PartyItem): string {
  return value || name;
}

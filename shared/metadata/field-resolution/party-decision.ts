/*
 * Builds the decision about the people and parties that a document names, and completes one that
 * is only partly filled. Raw signals are screened, cut to a few and summed up in one status, label
 * and display; a decision from elsewhere gets defaults for its gaps and is split into primary and
 * secondary items. A later step compares the parties with the chosen owner and marks doubtful
 * ones. Every step returns new objects and leaves its input as it was.
 */
import { PARTY_PROVENANCE_VALUE_PATTERN } from '../../names/name-captions.ts';
import { withoutTitle } from '../../names/titles.ts';
import { confidenceOf } from '../../text/number-forms.ts';
import { cleanText, comparableText } from '../../text/text-forms.ts';
import { cleanPartyName } from '../heuristic-extraction/parties/party-names.ts';
import type { PartyItem, Rejected } from '../records/field-candidate.ts';
import type { PartyDecision } from '../records/field-decision.ts';
import { isRelationshipIntroducedName } from '../relationship-markers.ts';
import { formatPartyDisplay, isPartOfName } from './party-display.ts';
import {
  isOwnerPromotablePartyRole,
  isSecondaryPartyRole,
  labelForPartyRole,
  MARRIAGE_SOURCE,
  normalizeRole,
  OWNER_READING,
} from './party-roles.ts';
import { comparedValue } from './ranking.ts';

const MAX_ITEMS = 4;
const LABEL = 'People / Parties';
const DEFAULT_CONFIDENCE = 0.7;
/**
 * The index is the number of items: none, then one. From two on the lookup gives undefined, and
 * the caller falls back to 'multiple_parties_detected'.
 */
const REASONS = ['parties_not_detected', 'party_detected'] as const;

/** The party decision with every item complete, and the document's own parties apart from their relatives. */
export function normalizePartyDecision(decision: Partial<PartyDecision> | null | undefined): PartyDecision {
  // Ids are given before nameless items are dropped, so they tell the place in the input: if the
  // first of three is empty, the others are party_2 and party_3.
  const items = (decision?.items ?? []).map(normalizeParty).filter(({ value }) => value !== '');
  const primaryItems = items.filter(({ role }) => !isSecondaryPartyRole(role));
  const secondaryItems = items.filter(({ role }) => isSecondaryPartyRole(role));
  const ownDisplay = formatPartyDisplay(primaryItems);
  // A given display may name the relatives too, so with both kinds present it is replaced by one
  // built from the primary items. With one kind only, the given display is kept.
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

/**
 * Whose paper it is, the owner's decision says. A name that was read as the owner's, and doubted there, is no surer for
 * standing among the parties; who lets or sells something has a part of his own.
 */
export function withoutOtherHolder(decision: PartyDecision, ownerName: string | null = null): PartyDecision {
  // A shorter or longer form of the owner's name still counts as the owner, in either direction.
  // Without an owner's name nobody matches, so each promotable party taken from the owner's
  // reading becomes doubtful.
  const isOwner = (value: string) =>
    ownerName !== null &&
    (comparedValue(withoutTitle(value)) === comparedValue(withoutTitle(ownerName)) ||
      isPartOfName(value, ownerName) ||
      isPartOfName(ownerName, value));
  const items = decision.items.map(
    (item): PartyItem =>
      item.source === OWNER_READING && isOwnerPromotablePartyRole(item.role) && !isOwner(item.value)
        ? { ...item, status: 'needs_review' }
        : item,
  );
  return { ...decision, items };
}

/**
 * Name and value stand in for each other, so an empty value afterwards means that both were empty;
 * the caller's filter relies on this.
 */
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

/** The document's parties, each once, in the order given, with the names that are shown for them. */
export function createPartyDecisionFromSignals(
  signals: readonly PartyItem[] | null | undefined,
  { strategy }: { readonly strategy?: string } = {},
): PartyDecision {
  const { kept, rejected } = screenParties(signals ?? []);
  // The cut limits what is listed, not what is counted: of six kept parties four become items,
  // while candidateCount stays 6.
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
  // An estimated party calls for review only when it stands alone; beside others its status
  // changes nothing here.
  const reviewRequired = isOnlyOne && first.status === 'estimated';
  // A spouse is shown here although the role is secondary. Other secondary parties stay among the
  // items without being displayed, and if nobody is left to show, the display is null.
  const shown = items.filter(({ role }) => !isSecondaryPartyRole(role) || normalizeRole(role) === 'spouse');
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
  // Names are cleaned before they are compared, so that repeated and partial names collapse on the
  // cleaned form. An empty text becomes null.
  return formatPartyDisplay(names.map((name) => ({ name: cleanPartyName(name) }))) || null;
}

/**
 * The first item with a name wins, and its later repeats go to neither list. A rejected item is
 * not entered in the map, so a later item with the same name can still be kept, for instance a
 * spouse whose own evidence does introduce the name.
 */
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
  // Other secondary roles, such as a nominee, need no such proof.
  if (!/^(?:parent_or_guardian|spouse)$/i.test(item.role) || item.source === MARRIAGE_SOURCE) return false;
  return !isRelationshipIntroducedName(nameOf(item), item.evidence || item.evidenceRef?.quote || '');
}

/**
 * The value goes before the name, so screening and display use the same text for an item.
 */
function nameOf({ value, name }: PartyItem): string {
  return value || name;
}

/*
 * Merges what a resolver chose for the owner, the identifiers, the dates and the amount into the
 * decision records received earlier. Each merge spreads the received record first and the new
 * outcome over it, so that fields the resolver doesn't set survive while status, confidence,
 * reason and review flag are replaced. The chosen candidate and its alternates become one list,
 * from which the records take their items.
 */
import type { DateFieldKey } from '../records/field-candidate.ts';
import type {
  DateDecision,
  DateFieldDecision,
  FinancialDecision,
  IdentifierDecision,
  OwnerDecision,
} from '../records/field-decision.ts';
import type { DateResolution, FieldResolution, MetadataResolution } from '../records/field-resolution.ts';
import type { IdentifierItem } from '../records/identifier-records.ts';
import { resolveDisplayIdentifierItems } from './displayed-identifiers.ts';
import { NO_NUMBER_PRINTED } from './identifier-resolution.ts';
import { uniqueBy } from './ranking.ts';

const RESOLVER = 'metadata_resolver';
/**
 * Received refusals come first in the list, so with 10 of them and 5 distinct new ones, the last 3
 * new ones are cut.
 */
const MAX_REJECTED = 12;

/** The identifier that a document shows as its own, with the decision behind it. */
export interface ResolvedIdentifiers {
  /**
   * Null when nothing was selected, even if `identifierDecision.items` holds numbers to display.
   */
  readonly primaryIdentifier: IdentifierItem | null;
  readonly identifierDecision: IdentifierDecision;
}

/**
 * With nothing selected the value and evidence are null, but label and source fall back to the
 * received ones. A received count of 0 gives way to the number of items.
 */
export function resolvedOwnerDecision(
  received: Partial<OwnerDecision> | undefined,
  owner: MetadataResolution['owner'],
): OwnerDecision {
  const { selected } = owner;
  const items = chosenFirst(owner);
  return {
    ...received,
    ...outcomeOf(owner),
    value: selected?.value ?? null,
    label: selected?.label || received?.label || 'Owner / Subject',
    source: selected?.source || received?.source || RESOLVER,
    evidence: selected?.evidence ?? null,
    evidenceRef: selected?.evidenceRef ?? null,
    candidateCount: received?.candidateCount || items.length,
    ambiguous: owner.reason === 'ambiguous_owner_candidates',
    unsafePromotion: owner.unsafePromotion ?? null,
    items,
  };
}

/** The document's own number, with all that are surely its holder's. */
export function resolvedIdentifiers(
  received: Partial<IdentifierDecision> | undefined,
  identifier: FieldResolution<IdentifierItem>,
): ResolvedIdentifiers {
  const { selected } = identifier;
  const candidateItems = chosenFirst(identifier);
  const displayed = resolveDisplayIdentifierItems(candidateItems);
  // The first displayed item is taken rather than `selected`, so that the primary identifier
  // agrees with the list shown.
  return {
    primaryIdentifier: (selected && displayed.items[0]) ?? null,
    identifierDecision: {
      ...received,
      ...outcomeOf(identifier),
      ...(!selected && received?.reason === NO_NUMBER_PRINTED && { reason: NO_NUMBER_PRINTED }),
      source: received?.source || RESOLVER,
      candidateCount: received?.candidateCount || candidateItems.length,
      ambiguous: false,
      unsafePromotion: identifier.unsafePromotion ?? null,
      rejected: uniqueBy(
        [...(received?.rejected ?? []), ...identifier.rejected, ...displayed.demoted],
        ({ key, value, rejectedReason }) => `${key} ${value} ${rejectedReason}`,
      ).slice(0, MAX_REJECTED),
      candidateItems,
      items: displayed.items,
    },
  };
}

/**
 * The roles come from the resolution alone: a role found only in the received decision is dropped.
 */
export function resolvedDateDecision(
  received: Partial<DateDecision> | undefined,
  { status, reviewRequired, source, fields }: DateResolution,
): DateDecision {
  const roles = Object.keys(fields) as DateFieldKey[];
  return {
    ...received,
    status,
    reviewRequired,
    source,
    fields: Object.fromEntries(
      roles.map((role) => [role, resolvedDate(received?.fields?.[role], fields[role])]),
    ) as DateDecision['fields'],
  };
}

/**
 * Ambiguity that was received stays, even when the resolver settled on one amount. The count is
 * taken afresh from the items.
 */
export function resolvedFinancialDecision(
  received: Partial<FinancialDecision> | undefined,
  financial: MetadataResolution['financial'],
): FinancialDecision {
  const { selected, currency } = financial;
  const items = chosenFirst(financial);
  return {
    ...received,
    ...outcomeOf(financial),
    source: selected?.source || received?.source || RESOLVER,
    evidence: selected?.evidence || received?.evidence || null,
    candidateCount: items.length,
    ambiguous: financial.reason === 'conflicting_financial_candidates' || received?.ambiguous === true,
    amount: selected?.amount ?? null,
    currency,
    items,
  };
}

/**
 * Evidence may be the received one while the value is null, since only the value depends solely on
 * the selection.
 */
function resolvedDate(
  received: DateFieldDecision | undefined,
  date: DateResolution['fields'][DateFieldKey],
): DateFieldDecision {
  const { selected, reason } = date;
  return {
    ...received,
    ...outcomeOf(date),
    source: selected?.source || received?.source || RESOLVER,
    evidence: selected?.evidence || received?.evidence || null,
    evidenceRef: selected?.evidenceRef ?? received?.evidenceRef ?? null,
    ambiguous: reason === 'conflicting_date_candidates' || selected?.ambiguous === true,
    value: selected?.value ?? null,
    candidates: chosenFirst(date),
  };
}

/**
 * Picks four fields, so that `selected` and `alternates` don't leak into the records through the
 * spread.
 */
function outcomeOf<Candidate>({ status, confidence, reason, reviewRequired }: FieldResolution<Candidate>) {
  return { status, confidence, reason, reviewRequired };
}

/**
 * A choice withheld by a promotion gate already leads the alternates: A before [B, C] and null
 * before [A, B, C] both give [A, B, C].
 */
function chosenFirst<Candidate>({ selected, alternates }: FieldResolution<Candidate>) {
  return selected ? [selected, ...alternates] : [...alternates];
}

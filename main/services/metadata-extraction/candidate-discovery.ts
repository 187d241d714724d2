/*
 * Decides how much of what the rules found the later stages get to see. In heuristic mode the
 * reading passes through with only a record of the mode added. In apple_nlp mode a new reading is
 * built in which names, dates, identifiers, parties and label pairs are filtered by how they were
 * found, while author, location, amount and entity facts are emptied. What was kept is counted
 * before the result is put together, because the suppressed counts are partly worked out by
 * subtracting it from the untouched reading.
 */
import { DATE_ROLES } from '@korvano/shared/metadata/date-metadata/date-roles.ts';
import { createOwnerDecision } from '@korvano/shared/metadata/field-resolution/name-resolution.ts';
import { createPartyDecisionFromSignals } from '@korvano/shared/metadata/field-resolution/party-decision.ts';
import { createMissingFinancialDecision } from '@korvano/shared/metadata/heuristic-extraction/numbers/financial-decision.ts';
import { firstCurrent } from '@korvano/shared/metadata/identifier-metadata/canonical-identifier.ts';
import type { CandidateDiscovery } from '@korvano/shared/metadata/records/extraction-result.ts';
import type { DateDecision } from '@korvano/shared/metadata/records/field-decision.ts';
import type { PartialExtraction } from './extraction-stages.ts';
import { createMissingLocationDecision } from './finalization/location-decision.ts';
import { preservedDates, preserveGroundedDateDecision } from './grounded/grounded-dates.ts';
import { preserveGroundedIdentifierDecision } from './grounded/grounded-identifiers.ts';
import { preserveSureName } from './grounded/grounded-names.ts';

export interface DiscoveryOptions {
  /** `apple_nlp` keeps only what is well grounded, and leaves the rest to the language service of macOS. */
  readonly mode?: CandidateDiscovery['mode'];
  /**
   * Replaces the default reason of whichever mode is chosen; it has no effect on what is kept.
   */
  readonly reason?: string;
}

const strategy = 'apple_nlp_candidate_discovery';
/**
 * The end anchor binds the second form only: any source that begins with layout_ passes, but
 * ocr_field_pair_candidate must be the whole source.
 */
const GROUNDED_PAIR = /^(?:layout_|ocr_field_pair_candidate$)/i;
/**
 * Wider than the pattern for pairs: a source such as ocr_field_pair_owner passes here and fails
 * there.
 */
const GROUNDED_PARTY = /^(?:layout_|ocr_field_pair_)/i;

/** Says which of the rules' candidates the later stages may use. By default all of them. */
export function applyPlatformCandidateDiscoveryPolicy<E extends PartialExtraction>(
  reading: E,
  { mode = 'heuristic', reason }: DiscoveryOptions = {},
): E {
  if (mode === 'apple_nlp') return keepGroundedCandidates(reading, reason);
  const candidateDiscovery: CandidateDiscovery = {
    mode: 'heuristic',
    platform: process.platform,
    heuristicFieldCandidatesUsed: true,
    appleNlpRequired: false,
    reason: reason || 'platform_heuristic_fields',
  };
  return { ...reading, candidateDiscovery };
}

function keepGroundedCandidates<E extends PartialExtraction>(reading: E, reason: string | undefined): E {
  const providerCandidates = preserveSureName(reading.providerCandidates);
  const dateDecision = preserveGroundedDateDecision(reading);
  const identifierDecision = preserveGroundedIdentifierDecision(reading);
  const owners = preserveSureName(reading.ownerDecision?.items);
  const ownerDecision = createOwnerDecision(owners, strategy);
  const labelValueSignals = (reading.labelValueSignals ?? []).filter(({ source }) =>
    GROUNDED_PAIR.test(source),
  );
  const parties = (reading.partyDecision?.items ?? []).filter(({ source }) => GROUNDED_PARTY.test(source));
  // These names must match the ones in countSuppressed: a name that is missing here is taken there
  // as 0 kept, and everything found under it would count as suppressed.
  const kept = {
    providerCandidates: providerCandidates.length,
    dateFields: countDates(dateDecision),
    identifierCandidates: identifierDecision.items?.length ?? 0,
    labelValueSignals: labelValueSignals.length,
    partyCandidates: parties.length,
    ownerCandidates: owners.length,
  };
  // The spread comes first so that the fields after it override the rules' own. A field that isn't
  // named here goes on unfiltered, so a new field with guesses of the rules has to be added to
  // this list. The provider's name stays only while at least one provider candidate does.
  return {
    ...reading,
    providerName: providerCandidates.length > 0 ? (reading.providerName ?? null) : null,
    providerCandidates,
    ownerName: ownerDecision.value,
    ownerDecision,
    partyDecision: createPartyDecisionFromSignals(parties, { strategy }),
    authorName: null,
    authorDecision: null,
    primaryIdentifier: firstCurrent(identifierDecision.items ?? []),
    identifierDecision,
    primaryLocation: null,
    locationDecision: createMissingLocationDecision(strategy),
    amount: null,
    currency: null,
    financialDecision: createMissingFinancialDecision(strategy),
    ...preservedDates(reading, dateDecision),
    dateDecision,
    labelValueSignals,
    entityFacts: [],
    candidateDiscovery: {
      mode: 'apple_nlp',
      platform: process.platform,
      heuristicFieldCandidatesUsed: false,
      appleNlpRequired: true,
      reason: reason || 'mac_apple_nlp_with_grounded_deterministic_field_preservation',
      suppressedHeuristicCounts: countSuppressed(reading, kept),
      preservedDeterministicCounts: kept,
    },
  };
}

function countSuppressed(reading: PartialExtraction, kept: Readonly<Record<string, number>>) {
  const { locationDecision, financialDecision, amount } = reading;
  const found: Record<string, number> = {
    providerCandidates: reading.providerCandidates?.length ?? 0,
    ownerCandidates: reading.ownerDecision?.items?.length ?? 0,
    identifierCandidates: reading.identifierDecision?.items?.length ?? 0,
    dateFields: countDates(reading.dateDecision),
    labelValueSignals: reading.labelValueSignals?.length ?? 0,
  };
  // Five identifiers found and two kept give 3. The floor of 0 covers a preserving step that
  // returns more than the reading held.
  const dropped = Object.entries(found).map(([name, count]) => [
    name,
    Math.max(0, count - (kept[name] ?? 0)),
  ]);
  // No location or amount is ever kept in this mode, so these count in full: a selected location
  // with two alternates gives 3. Without a list of financial items a lone amount counts as 1, even
  // an amount of 0, since only null and undefined mean that there is none.
  return {
    ...(Object.fromEntries(dropped) as Record<string, number>),
    partyCandidates: reading.partyDecision?.items.length ?? 0,
    locationCandidates: locationDecision?.selected ? 1 + locationDecision.alternates.length : 0,
    financialCandidates: financialDecision?.items?.length ?? ((amount ?? null) === null ? 0 : 1),
  };
}

/**
 * Counts roles, not days: a role that is absent, or a decision that is absent altogether, counts
 * as missing, and any other status counts as a date.
 */
function countDates(decision: DateDecision | undefined): number {
  return DATE_ROLES.filter((role) => (decision?.fields[role]?.status ?? 'missing') !== 'missing').length;
}

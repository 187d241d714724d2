import type { MetadataExtractionResult } from '../records/extraction-result.ts';
import type { OwnerCandidate, ProviderCandidate, SubtypeCandidate } from '../records/field-candidate.ts';
import type { PartyDecision } from '../records/field-decision.ts';
import type { IdentifierItem } from '../records/identifier-records.ts';
import { formatPartyDisplay } from './party-display.ts';
import { isOwnerPromotablePartyRole, normalizeRole } from './party-roles.ts';
import { asProposed } from './promotion-gates.ts';

type Extraction = Partial<MetadataExtractionResult>;

const CURRENT_SOURCE = 'current_metadata';
/** What an extraction already holds is a strong proposal. */
const CURRENT_SCORE = 8;
const PARTIES_SCORE = 10;
const PARTIES_CONFIDENCE = 0.86;

/** Every kind that was proposed, and the one that the extraction holds. */
export function proposedSubtypes(extraction: Extraction): SubtypeCandidate[] {
  const { documentSubtypeCandidates = [], documentSubtype, documentSubtypeNormalization } = extraction;
  if (!documentSubtype?.trim()) return [...documentSubtypeCandidates];
  const current = {
    value: documentSubtype,
    originalValue: extraction.documentSubtypeOriginal,
    source: documentSubtypeNormalization?.reason || extraction.source || CURRENT_SOURCE,
    confidence: extraction.confidence ?? Number.NaN,
    score: CURRENT_SCORE,
    reason: documentSubtypeNormalization?.reason || CURRENT_SOURCE,
    evidence: documentSubtypeNormalization?.evidence,
  };
  return [...documentSubtypeCandidates, current];
}

/** Every issuer that was proposed, and the one that the extraction holds. */
export function proposedProviders(extraction: Extraction): ProviderCandidate[] {
  const { providerCandidates = [], providerName } = extraction;
  if (!providerName?.trim()) return [...providerCandidates];
  const current = {
    value: providerName,
    source: extraction.source || CURRENT_SOURCE,
    confidence: extraction.confidence ?? Number.NaN,
    score: CURRENT_SCORE,
    reason: CURRENT_SOURCE,
  };
  return [...providerCandidates, current];
}

/** Every number that was read. What an earlier resolution withheld stands among its candidates only. */
export function proposedIdentifiers({ identifierDecision, primaryIdentifier }: Extraction): IdentifierItem[] {
  const { items = [], candidateItems = [] } = identifierDecision ?? {};
  const proposed = items.length > 0 ? items : candidateItems;
  return [...proposed, ...(primaryIdentifier ? [primaryIdentifier] : [])].map(asProposed);
}

/** Every owner that was proposed, and the parties whose document it is. */
export function proposedOwners(
  { ownerDecision }: Extraction,
  parties: PartyDecision,
  profileId: string,
): OwnerCandidate[] {
  return [...(ownerDecision?.items ?? []).map(asProposed), ...ownerFromParties(parties, profileId)];
}

function ownerFromParties(decision: PartyDecision, profileId: string): OwnerCandidate[] {
  const { items, primaryItems } = decision;
  const shown = primaryItems?.length ? primaryItems : items;
  const couple = shown.filter(({ role }) => normalizeRole(role) === 'spouse');
  // The certificate of a marriage belongs to both. Elsewhere a spouse is somebody else's relation.
  const isAboutACouple = profileId === 'civil_registration_document' && couple.length >= 2;
  // Where somebody rents, the owner is the landlord.
  const isLet = shown.some(({ role }) => /^(?:tenant|lessee|licensee)$/.test(normalizeRole(role)));
  const owners = isAboutACouple
    ? couple
    : shown.filter(
        ({ role, label }) =>
          isOwnerPromotablePartyRole(role) &&
          !(isLet && (normalizeRole(role) === 'owner' || label === 'Property Owner')),
      );
  const value = formatPartyDisplay(owners);
  const [first] = owners;
  if (!first || !value) return [];
  return [
    {
      id: 'owner_from_parties',
      label: first.label,
      value,
      role: isAboutACouple ? 'subject' : first.role,
      confidence: decision.confidence || PARTIES_CONFIDENCE,
      score: PARTIES_SCORE,
      evidence: owners.flatMap(({ evidence }) => evidence || []).join(' | ') || null,
      evidenceRef: owners.find(({ evidenceRef }) => evidenceRef)?.evidenceRef ?? null,
      source: decision.source,
      // A name that its own reader doubts is no surer for standing among the parties.
      status:
        decision.status === 'needs_review' || owners.every(({ status }) => status === 'needs_review')
          ? 'needs_review'
          : 'accepted',
      reason: decision.reason || 'party_display_owner',
    },
  ];
}

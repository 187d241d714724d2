import { formatPartyDisplay } from '@korvano/shared/metadata/field-resolution/party-display.ts';
import { isSecondaryPartyRole } from '@korvano/shared/metadata/field-resolution/party-roles.ts';
import type { FieldStates, Finding, MetadataCore, PartyDecision } from '@korvano/shared/metadata/notes.ts';
import {
  locationNamed,
  trustedFinancialDecision,
} from '@korvano/shared/metadata/trusted-overrides/trusted-decisions.ts';
import type { MetadataFieldKey } from '@korvano/shared/metadata-field-registry/field-definitions.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { valueInCore } from '../../../domain/resolved-metadata.ts';
import { BY_REVIEW, isSubmitted, type Review, reviewedValue, valueText } from './review.ts';
import { type ReviewedTitle, titleMembers } from './reviewed-title.ts';

const ACCEPTED = { confidence: 1, source: BY_REVIEW, status: 'accepted' } as const;
const BY_PERSON = { ...ACCEPTED, reason: BY_REVIEW } as const;

/**
 * The stored metadata with the person's values in it. What they cleared is gone with the decision behind it; whatever
 * they were not asked about stays as it is.
 */
export function buildReviewedCore(
  review: Review,
  title: ReviewedTitle,
  fieldStates: FieldStates,
): MetadataCore {
  const { core, approved, savedAt, submitted, isWhole } = review;
  const isSent = (...keys: readonly string[]) => keys.some((key) => isSubmitted(review, key));
  return {
    ...core,
    ...submitted,
    ...(isSent('docType') && { docType: approved.docType }),
    version: core.version || 'v1',
    generatedAt: savedAt,
    // What a paper of another type should show is worked out anew.
    ...(isSent('docType') && approved.docType !== core.docType && { documentProfile: null }),
    ...(isSent('documentTitle') && titleMembers(review, title)),
    ...(isSent('ownerName') && ownerMembers(review)),
    ...(isSent('primaryIdentifierLabel', 'primaryIdentifierValue') && identifierMembers(review)),
    ...(isSent('primaryLocation') && locationMembers(review)),
    ...(isSent('amount', 'currency') && {
      financialDecision: trustedFinancialDecision(approved),
    }),
    fieldStates,
    ...(isWhole && { source: BY_REVIEW, confidence: 1 }),
    focus: core.focus ?? null,
  };
}

function ownerMembers(review: Review): MetadataCore {
  const { core, submitted } = review;
  const value = valueText(submitted.ownerName);
  const partyDecision = renameParty(core.partyDecision, core.ownerName, value);
  if (!value) return { ownerName: null, ownerDecision: null, partyDecision };
  const owner = { label: 'Owner / Subject', value, ...BY_PERSON };
  return {
    ownerName: value,
    ownerDecision: {
      ...owner,
      evidence: null,
      evidenceRef: null,
      candidateCount: 1,
      ambiguous: false,
      reviewRequired: false,
      items: [{ id: 'manual_owner_name', ...owner }],
    },
    partyDecision,
  };
}

/** The owner also leads the people that a document names: there too the former name gives way to the new one. */
function renameParty(stored: PartyDecision, former: unknown, name: string): PartyDecision {
  const formerName = comparableAnyScript(former);
  if (!stored?.items || !formerName) return stored ?? null;
  if (formerName === comparableAnyScript(name)) return stored;
  const isFormer = (party: Finding) =>
    !isSecondaryPartyRole(party.role) && isSamePerson(valueText(party.value || party.name), formerName);
  const rename = (parties: readonly Finding[]) => {
    const first = parties.find(isFormer);
    return parties.flatMap((party): Finding[] => {
      if (!isFormer(party)) return [party];
      if (!name || party !== first) return [];
      return [{ ...party, name, value: name, evidence: null, evidenceRef: null, ...BY_PERSON }];
    });
  };
  if (!stored.items.some(isFormer)) return stored;
  const items = rename(stored.items);
  const shown = items
    .filter(({ role }) => !isSecondaryPartyRole(role))
    .map((party) => ({ value: valueText(party.value || party.name) }));
  return {
    ...stored,
    items,
    ...(stored.primaryItems !== undefined && { primaryItems: rename(stored.primaryItems ?? []) }),
    candidateCount: items.length,
    primaryDisplay: formatPartyDisplay(shown),
  };
}

/** "Mr Michael Adams" and "Michael Adams", also of an owner who is two people. */
function isSamePerson(party: string, owner: string): boolean {
  const [names, owners] = [party, owner].map((name) => comparableAnyScript(name).split(' '));
  if (!names || !owners) return false;
  const isWithin = (some: readonly string[], all: readonly string[]) =>
    some.every((name) => all.includes(name));
  return isWithin(names, owners) || (owners.length > 1 && isWithin(owners, names));
}

function identifierMembers(review: Review): MetadataCore {
  const { core } = review;
  const { label, value } = reviewedIdentifier(review);
  if (value)
    return {
      primaryIdentifier: { id: 'trusted_primary_identifier', label, value, ...ACCEPTED },
      primaryIdentifierLabel: label,
    };
  const isCleared = isSubmitted(review, 'primaryIdentifierValue');
  return {
    primaryIdentifier: isCleared ? null : (core.primaryIdentifier ?? null),
    ...(isCleared && { primaryIdentifierLabel: null }),
  };
}

function reviewedIdentifier(review: Review): { readonly label: string; readonly value: string } {
  const read = (key: MetadataFieldKey) => reviewedValue(review, key, valueInCore(review.core, key));
  return {
    label: read('primaryIdentifierLabel') || 'Primary Identifier',
    value: read('primaryIdentifierValue'),
  };
}

function locationMembers(review: Review): MetadataCore {
  const value = valueText(review.submitted.primaryLocation);
  const earlier = review.core.locationDecision;
  if (!value) return { primaryLocation: null, locationDecision: null };
  return {
    primaryLocation: value,
    locationDecision: {
      version: 'v1',
      status: 'accepted',
      selected: {
        id: 'manual_primary_location',
        ...locationNamed(value),
        ...BY_PERSON,
      },
      alternates: earlier?.alternates ?? [],
      rejected: earlier?.rejected ?? [],
      confidence: 1,
      reviewRequired: false,
      reason: BY_REVIEW,
    },
  };
}

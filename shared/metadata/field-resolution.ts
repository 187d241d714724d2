/*
 * Turns an extraction full of competing candidates into one value for each field, together with a
 * record of how each was chosen. Proposals are gathered from the extraction, a resolver settles
 * each field, and gates may then refuse a provider, an owner or a party. The subtype is settled
 * before the title and the owner before the final parties, because the later step uses the earlier
 * result. The chosen values are laid over the extraction, so its other members pass through
 * unchanged.
 */
import { findDocumentsByTerm } from '../document-schema/document-catalogue.ts';
import { resolveFinancial } from './field-resolution/amount-resolution.ts';
import { resolveDates } from './field-resolution/date-resolution.ts';
import { resolvePrimaryIdentifier } from './field-resolution/identifier-resolution.ts';
import { settleName } from './field-resolution/name-resolution.ts';
import { normalizePartyDecision, withoutOtherHolder } from './field-resolution/party-decision.ts';
import { applyPartyPromotionGate, applySelectedPromotionGate } from './field-resolution/promotion-gates.ts';
import {
  proposedIdentifiers,
  proposedOwners,
  proposedProviders,
  proposedSubtypes,
} from './field-resolution/proposals.ts';
import {
  resolvedDateDecision,
  resolvedFinancialDecision,
  resolvedIdentifiers,
  resolvedOwnerDecision,
} from './field-resolution/resolved-decisions.ts';
import { resolveDocumentSubtype } from './field-resolution/subtype-resolution.ts';
import { chooseTitle } from './field-resolution/title-choice.ts';
import type { ExtractedDates, MetadataExtractionResult } from './records/extraction-result.ts';
import type { DateResolution } from './records/field-resolution.ts';

/** What is known of the document when the extraction itself does not say it. */
export interface ResolutionContext {
  /**
   * Used only when the extraction's own type is empty.
   */
  readonly docType?: string | null;
  readonly profileId?: string | null;
  /** The file's name. A title that cannot be trusted gives way to it. */
  readonly originalName?: string | null;
  /** What the document says: the chosen names and numbers are held against it. */
  readonly text?: string;
  /** The day of the reading, as an ISO date: nobody was born after it. */
  readonly today?: string;
}

/** What the resolution writes. */
export type ResolvedFields = ExtractedDates &
  Pick<
    MetadataExtractionResult,
    | 'documentTitle'
    | 'documentTitleSource'
    | 'documentTitleConfidence'
    | 'documentTitleTrust'
    | 'documentTitleEvidence'
    | 'replacedTitle'
    | 'replacedTitleSource'
    | 'replacedTitleConfidence'
    | 'documentSubtype'
    | 'documentSubtypeOriginal'
    | 'providerName'
    | 'ownerName'
    | 'ownerDecision'
    | 'partyDecision'
    | 'parties'
    | 'primaryIdentifier'
    | 'identifierDecision'
    | 'dateDecision'
    | 'amount'
    | 'currency'
    | 'financialDecision'
    | 'metadataResolution'
    | 'canonicalPromotionPolicy'
  >;

/**
 * The extraction with one value chosen for every field that has several candidates. An issuer, an owner, a party or
 * a number that is too doubtful stays a candidate, and its refusal is recorded. Reading its own result again, the
 * resolution chooses alike.
 */
export function applyMetadataFieldResolution<Extraction extends Partial<MetadataExtractionResult>>(
  extraction: Extraction,
  context: ResolutionContext = {},
): Omit<Extraction, keyof ResolvedFields> & ResolvedFields {
  // An empty string falls through to the context as null does, and with neither the type is ''.
  const docType = extraction.docType || context.docType || '';
  const profileId = extraction.documentProfile?.id || context.profileId || '';
  // True only when all three signs of an unknown document agree. Profile "generic_document" with
  // type "Other" still gives false if the catalogue finds the subtype. Both party gates below get
  // the same answer.
  const genericUnknownContext =
    profileId === 'generic_document' &&
    docType === 'Other' &&
    findDocumentsByTerm(extraction.documentSubtype).length === 0;

  const subtype = resolveDocumentSubtype(proposedSubtypes(extraction));
  // The fallback to the extraction's own subtype serves the title only: the subtype written below
  // is the selected one or null.
  const documentSubtype = subtype.selected?.value ?? extraction.documentSubtype ?? null;
  // A subtype that still needs review is withheld, so that the title does not rest on a doubtful
  // one.
  const title = chooseTitle(
    extraction,
    subtype.reviewRequired ? null : documentSubtype,
    context.originalName,
  );

  const provider = applySelectedPromotionGate(settleName(proposedProviders(extraction)), 'providerName');
  const parties = applyPartyPromotionGate(normalizePartyDecision(extraction.partyDecision), {
    genericUnknownContext,
  });
  const owner = applySelectedPromotionGate(settleName(proposedOwners(extraction)), 'ownerName');
  // This must follow the owner's gate: a refused owner has no selected value, so undefined is
  // passed instead of a name. The adjusted decision goes through the party gate again, and this
  // second result is the one written out.
  const told = applyPartyPromotionGate(withoutOtherHolder(parties.decision, owner.selected?.value), {
    genericUnknownContext,
  });
  const identifier = resolvePrimaryIdentifier(proposedIdentifiers(extraction));
  const dates = resolveDates(extraction.dateDecision, extraction, context.today);
  const financial = resolveFinancial(extraction.financialDecision, extraction);

  // A field without a refusal adds nothing to the list. If only the provider was refused, the list
  // holds that one entry.
  const refusals = [provider, owner, identifier].flatMap(({ unsafePromotion }) => unsafePromotion ?? []);
  // The extraction is spread first so that the resolved fields win over members of the same name.
  // Moving it down would bring the old values back. Amounts use ?? and not ||, so a selected
  // amount of 0 stays 0. The policy list joins the refusals of both party passes, as the second
  // decision alone would not show what the first one refused.
  return {
    ...extraction,
    documentTitle: title.resolution.selected?.value ?? null,
    documentTitleSource: title.resolution.selected?.source ?? null,
    documentTitleConfidence: title.resolution.confidence,
    documentTitleTrust: title.trust,
    documentTitleEvidence: title.trust.evidence,
    ...title.replaced,
    documentSubtype: subtype.selected?.value ?? null,
    documentSubtypeOriginal: subtype.selected?.originalValue || extraction.documentSubtypeOriginal || null,
    providerName: provider.selected?.value ?? null,
    ownerName: owner.selected?.value ?? null,
    ownerDecision: resolvedOwnerDecision(extraction.ownerDecision, owner),
    partyDecision: told.decision,
    parties: told.decision.items,
    ...resolvedIdentifiers(extraction.identifierDecision, identifier),
    ...selectedDates(dates),
    dateDecision: resolvedDateDecision(extraction.dateDecision, dates),
    amount: financial.selected?.amount ?? null,
    currency: financial.currency,
    financialDecision: resolvedFinancialDecision(extraction.financialDecision, financial),
    metadataResolution: {
      version: 'v2',
      title: { ...title.resolution, titleTrust: title.trust, titleEvidence: title.trust.evidence },
      provider,
      subtype,
      parties: told.decision,
      owner,
      primaryIdentifier: identifier,
      dates,
      financial,
    },
    canonicalPromotionPolicy: {
      version: 'v1',
      unsafePromotions: [...refusals, ...parties.unsafePromotions, ...told.unsafePromotions],
    },
  };
}

/**
 * Flattens the resolved dates to one member per role, with null where nothing was selected: an
 * issueDate selected as '2026-01-01' and an expiryDate without a selection give { issueDate:
 * '2026-01-01', expiryDate: null }. The cast switches off the compiler's check, so the roles must
 * be kept in step with ExtractedDates by hand.
 */
function selectedDates({ fields }: DateResolution): ExtractedDates {
  return Object.fromEntries(
    Object.entries(fields).map(([role, { selected }]) => [role, selected?.value ?? null]),
  ) as unknown as ExtractedDates;
}

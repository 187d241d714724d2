import { firstCurrent } from '@korvano/shared/metadata/identifier-metadata/canonical-identifier.ts';
import type { AnyEvidenceRef } from '@korvano/shared/metadata/records/evidence-ref.ts';
import type { FieldResolution } from '@korvano/shared/metadata/records/field-resolution.ts';
import { RELATIONSHIP_FIELD_KEYS } from '@korvano/shared/metadata/relationship-captions.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import type { FactMembers, ResolvedExtraction } from '../extraction-stages.ts';
import {
  findEvidenceRefForAmount,
  findEvidenceRefForDate,
  findEvidenceRefForName,
  quoteOf,
} from '../guardrails/printed-evidence.ts';

/** What an extraction says about one field: its value, and how it came by it. */
export interface FieldReading {
  readonly key: string;
  readonly label: string;
  readonly value: string | number | null | undefined;
  readonly confidence?: number | null;
  readonly source?: string | null;
  readonly reason?: string | null;
  readonly evidence?: string | null;
  readonly evidenceRef?: AnyEvidenceRef | null;
  readonly reviewRequired?: boolean;
  readonly inVainBy?: string | undefined;
  readonly candidates?: readonly object[];
  /** Finds a value that documents print in forms of their own. */
  readonly findEvidence?: (text: string, value: string | number) => AnyEvidenceRef | null;
  /** The value is a judgement about the document, and need not stand in it. */
  readonly needsNoEvidence?: boolean;
}

type Extraction = ResolvedExtraction & FactMembers;

/** Under which field a person confirms what is shown as another one. */
const CONFIRMED_AS: Readonly<Record<string, string>> = {
  partyDecision: 'parties',
  primaryIdentifier: 'primaryIdentifierValue',
};
const BY_PERSON = {
  confidence: 1,
  source: 'trusted_metadata_v1',
  reason: 'trusted_override',
  reviewRequired: false,
  needsNoEvidence: true,
} as const;

/** Every scored field, in the order in which fields are shown. */
export function readFields(extraction: Extraction): FieldReading[] {
  const readings = [
    readTitle(extraction),
    readType(extraction),
    readSubtype(extraction),
    readProvider(extraction),
    readOwner(extraction),
    readParties(extraction),
    readAuthor(extraction),
    ...readRelatives(extraction),
    readLocation(extraction),
    readIdentifier(extraction),
    ...readDates(extraction),
    ...readMoney(extraction),
  ];
  const confirmed = new Set(extraction.confirmedFields);
  return readings.map((reading) =>
    confirmed.has(CONFIRMED_AS[reading.key] ?? reading.key) ? { ...reading, ...BY_PERSON } : reading,
  );
}

function readTitle(extraction: Extraction): FieldReading {
  const { title } = extraction.metadataResolution;
  const source = extraction.documentTitleSource;
  const isMade = source === 'filename_fallback' || source === 'schema_display_fallback';
  return {
    key: 'documentTitle',
    label: 'Document Title',
    value: extraction.documentTitle,
    confidence: extraction.documentTitleConfidence || extraction.confidence,
    source,
    reason: title.reason || (source === 'filename_fallback' ? source : 'title_extracted'),
    reviewRequired: title.reviewRequired,
    candidates: title.selected ? chosenFirst(title) : extraction.documentTitleCandidates,
    needsNoEvidence: isMade,
  };
}

function readType(extraction: Extraction): FieldReading {
  return {
    key: 'docType',
    label: 'Document Type',
    value: extraction.docType,
    confidence: extraction.documentProfile?.confidence || extraction.confidence,
    reviewRequired: extraction.docType === 'Other' || extraction.docTypeDecision?.source === 'llm_override',
    needsNoEvidence: true,
  };
}

function readSubtype(extraction: Extraction): FieldReading {
  const { subtype } = extraction.metadataResolution;
  return {
    key: 'documentSubtype',
    label: 'Document Subtype',
    value: extraction.documentSubtype,
    confidence: extraction.confidence,
    reason: subtype.reason || extraction.documentSubtypeNormalization?.reason,
    reviewRequired: subtype.reviewRequired,
    candidates: chosenFirst(subtype),
    needsNoEvidence: true,
  };
}

function readProvider(extraction: Extraction): FieldReading {
  const { provider } = extraction.metadataResolution;
  return {
    key: 'providerName',
    label: 'Provider / Issuer',
    value: extraction.providerName,
    confidence: provider.confidence || extraction.confidence,
    source: provider.selected?.source,
    reason: provider.reason,
    evidence: provider.selected?.evidence,
    evidenceRef: provider.selected?.evidenceRef,
    reviewRequired: provider.reviewRequired,
    candidates: chosenFirst(provider),
  };
}

function readOwner({ ownerName, ownerDecision }: Extraction): FieldReading {
  const { items, ...decision } = ownerDecision;
  return {
    ...decision,
    key: 'ownerName',
    label: 'Owner / Subject',
    value: ownerName,
    candidates: items,
    // Several own the deed of a house.
    findEvidence: (text, name) => findEvidenceRefForName(text, String(name).split(/, | and /, 1)[0] ?? ''),
  };
}

function readParties({ partyDecision }: Extraction): FieldReading {
  const { items, primaryDisplay, confidence, source, reason, reviewRequired } = partyDecision;
  return {
    key: 'partyDecision',
    label: 'People / Parties',
    value: primaryDisplay,
    confidence,
    source,
    reason,
    evidence: items
      .map(({ evidence }) => evidence)
      .filter(Boolean)
      .slice(0, 2)
      .join(' | '),
    evidenceRef: items.find(({ evidenceRef }) => evidenceRef)?.evidenceRef,
    reviewRequired,
    candidates: items,
    needsNoEvidence: items.length > 0,
  };
}

function readAuthor({ authorName, authorDecision, confidence }: Extraction): FieldReading {
  return {
    ...authorDecision,
    key: 'authorName',
    label: 'Author / Preparer',
    value: authorName,
    confidence: authorDecision?.confidence ?? confidence,
    candidates: authorDecision?.items ?? [],
  };
}

function readRelatives(extraction: Extraction): FieldReading[] {
  return RELATIONSHIP_FIELD_KEYS.map((key) => ({
    key,
    label: metadataFieldRegistry.getField(key)?.label ?? key,
    value: extraction[key],
    confidence: extraction.confidence,
    needsNoEvidence: true,
  }));
}

function readLocation({ primaryLocation, locationDecision }: Extraction): FieldReading {
  const { selected, alternates, confidence, reason, reviewRequired } = locationDecision;
  return {
    key: 'primaryLocation',
    label: selected?.role === 'property_location' ? 'Location' : 'Primary Location',
    value: primaryLocation?.trim() || selected?.value,
    confidence,
    source: selected?.source,
    reason,
    evidence: quoteOf(selected),
    evidenceRef: selected?.evidenceRef,
    reviewRequired,
    candidates: selected ? [selected, ...alternates] : alternates,
  };
}

function readIdentifier(extraction: Extraction): FieldReading {
  const { identifierDecision, primaryIdentifier, confidence } = extraction;
  const first = firstCurrent(identifierDecision.items ?? []);
  const isConfirmed = extraction.confirmedFields?.includes('primaryIdentifierValue');
  const shown = isConfirmed ? first : (primaryIdentifier ?? first);
  return {
    key: 'primaryIdentifier',
    label: shown?.label || 'Primary Identifier',
    value: shown?.value,
    confidence: shown?.confidence || confidence,
    source: shown?.source || identifierDecision.source,
    reason: identifierDecision.reason || shown?.reason,
    evidence: shown?.evidence,
    evidenceRef: shown?.evidenceRef,
    reviewRequired: identifierDecision.reviewRequired,
    candidates: identifierDecision.items,
  };
}

function readDates(extraction: Extraction): FieldReading[] {
  return metadataFieldRegistry.dateFieldKeys.map((key) => {
    const decided = extraction.dateDecision.fields[key];
    return {
      key,
      label: metadataFieldRegistry.getField(key)?.label ?? key,
      value: extraction[key],
      confidence: decided?.confidence || undefined,
      source: decided?.source,
      reason: decided?.reason,
      evidence: decided?.evidence,
      evidenceRef: decided?.evidenceRef,
      findEvidence: (text, date) => findEvidenceRefForDate(text, String(date), decided?.evidence),
      reviewRequired: decided?.reviewRequired || decided?.status === 'needs_review',
      inVainBy: decided?.inVainBy,
      candidates: decided?.candidates,
    };
  });
}

function readMoney({ amount, currency, financialDecision }: Extraction): FieldReading[] {
  const { source, reason, reviewRequired, evidence, evidenceRef, items } = financialDecision;
  const decision = { confidence: financialDecision.confidence || undefined, source, reason, reviewRequired };
  return [
    {
      ...decision,
      key: 'amount',
      label: 'Amount',
      value: amount,
      evidence,
      evidenceRef,
      findEvidence: findEvidenceRefForAmount,
      candidates: items,
    },
    { ...decision, key: 'currency', label: 'Currency', value: currency, needsNoEvidence: true },
  ];
}

function chosenFirst<Candidate extends object>(resolution: FieldResolution<Candidate>): readonly object[] {
  return resolution.selected ? [resolution.selected, ...resolution.alternates] : [];
}

import type { Finding } from '@korvano/shared/metadata/notes.ts';
import type { PreviewRow } from '@korvano/shared/metadata/records/metadata-preview.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import {
  evidenceOf,
  fieldKeyForPartyItem,
  firstText,
  labelForPartyItem,
  NO_VALUE,
  toConfidenceLabel,
} from './display-rules.ts';
import { nameOf } from './people-findings.ts';
import type { PreviewFindings } from './preview-findings.ts';

export type RowDraft = Omit<PreviewRow, 'evidenceQuote'>;

/** What a document is, in a few rows. A row without a value is left out. */
export function buildKeyFacts(findings: PreviewFindings): PreviewRow[] {
  const { document, people, evidenceFor, docType, providerName, authorName } = findings;
  const drafts: readonly RowDraft[] = [
    titleRow(findings),
    {
      id: 'document_subtype',
      label: 'Document Subtype',
      value: findings.subtype,
      source: 'document_facts',
      evidence: evidenceFor(findings.subtype, 'document_subtype', 'document subtype'),
    },
    {
      id: 'people_parties',
      label: partiesLabel(findings),
      value: people.partyDisplay,
      source: firstText(people.partyDecision?.source) || 'party_signal',
      confidence: numberOf(people.partyDecision?.confidence),
      evidence: partiesEvidence(findings),
    },
    ...relativeRows(findings),
    {
      id: 'owner_name',
      label: 'Document Owner',
      value: people.ownerName,
      source: 'metadata_core',
      confidence: numberOf(people.ownerDecision?.confidence),
      evidence: ownerEvidence(findings),
    },
    {
      id: 'primary_identifier',
      label: firstText(findings.identifier?.label) || 'Primary Identifier',
      value: findings.identifierValue,
      source: firstText(findings.identifier?.source) || 'document_facts',
      evidence: identifierEvidence(findings),
    },
    {
      id: 'author_name',
      label: 'Author',
      value: authorName,
      source: 'metadata_core',
      evidence: evidenceFor(authorName, 'author_name', 'author', 'author / preparer'),
    },
    locationRow(findings),
    {
      id: 'doc_type',
      label: 'Document Type',
      value: docType,
      source: 'metadata',
      evidence: evidenceFor(docType, 'document_type', 'document type'),
    },
    {
      id: 'provider',
      label: 'Issuer / Provider',
      value: providerName || NO_VALUE,
      source: 'metadata',
      evidence: providerEvidence(findings),
    },
    { id: 'status', label: 'Status', value: firstText(document.status) || NO_VALUE, source: 'system' },
    { id: 'file_type', label: 'File Type', value: findings.fileType, source: 'system' },
    {
      id: 'extract_confidence',
      label: 'Extraction Quality',
      value:
        document.extractionConfidence === undefined
          ? NO_VALUE
          : toConfidenceLabel(document.extractionConfidence),
      source: firstText(document.extractionSource) || 'unknown',
      confidence: numberOf(document.extractionConfidence),
    },
  ];
  return drafts.filter(({ value }) => value).map(withQuote);
}

/** The evidence under both names by which readers know it. */
export function withQuote({ evidence, ...row }: RowDraft): PreviewRow {
  return evidence ? { ...row, evidence, evidenceQuote: evidence } : row;
}

export function partiesLabel({ people: { displayed } }: PreviewFindings): string {
  return displayed.length > 1 ? 'People / Parties' : labelForPartyItem(displayed[0] ?? {});
}

export function partiesEvidence({ people }: PreviewFindings): string {
  return people.displayed.map(evidenceOf).filter(Boolean).join(' | ');
}

/** Relatives, nominees and beneficiaries, each under the field that holds them. */
export function relativeRows({ people }: PreviewFindings): RowDraft[] {
  const { partyDecision, relatives } = people;
  return relatives.flatMap((relative) => {
    const fieldKey = fieldKeyForPartyItem(relative);
    if (!fieldKey) return [];
    return {
      id: fieldKey,
      fieldKey,
      label: labelForPartyItem(relative),
      value: nameOf(relative),
      source: firstText(relative.source, partyDecision?.source) || 'relationship_signal',
      confidence: numberOf(relative.confidence ?? partyDecision?.confidence),
      evidence: evidenceOf(relative),
    };
  });
}

export function ownerEvidence({ people, evidenceFor }: PreviewFindings): string {
  const { ownerName, ownerDecision } = people;
  const names = ['owner_name', 'person_name', 'owner / subject', 'person name'];
  return evidenceFor(ownerName, ...names) || evidenceOf(ownerDecision);
}

export function identifierEvidence({ identifier, identifierValue, evidenceFor }: PreviewFindings): string {
  const label = firstText(identifier?.label).toLowerCase();
  return (
    evidenceOf(identifier) || evidenceFor(identifierValue, 'primary_identifier', 'primary identifier', label)
  );
}

export function providerEvidence({ providerName, evidenceFor }: PreviewFindings): string {
  return evidenceFor(providerName, 'provider_name', 'issuer', 'provider / issuer', 'provider');
}

export function locationEvidence({ location, locationDecision, evidenceFor }: PreviewFindings): string {
  const names = [
    'primary_location',
    'property_location',
    'primary location',
    'property location',
    'property address',
  ];
  return evidenceOf(selectedPlace(locationDecision)) || evidenceFor(location, ...names);
}

export const selectedPlace = ({ selected }: PreviewFindings['locationDecision']): Finding => selected ?? {};

function titleRow({ title, evidenceFor }: PreviewFindings): RowDraft {
  const { replacedTitle, replacedTitleSource, replacedTitleConfidence } = title;
  const value = title.value ?? '';
  return {
    id: 'document_title',
    label: 'Document Title',
    value,
    source: title.source || 'metadata_core',
    confidence: title.confidence,
    ...(replacedTitle && { replacedValue: replacedTitle }),
    ...(replacedTitleSource && { replacedSource: replacedTitleSource }),
    ...(replacedTitleConfidence !== null && { replacedConfidence: replacedTitleConfidence }),
    evidence: evidenceFor(value, 'document_title', 'document title'),
  };
}

function locationRow(findings: PreviewFindings): RowDraft {
  const { location, locationDecision, profileId } = findings;
  const place = selectedPlace(locationDecision);
  const isProperty = place.role === 'property_location' || profileId === 'property_record';
  return {
    id: 'primary_location',
    label: isProperty ? 'Location' : 'Primary Location',
    value: location,
    source: firstText(place.source) || 'location_resolver',
    confidence: numberOf(locationDecision.confidence),
    status: firstText(locationDecision.status) || 'extracted',
    evidence: locationEvidence(findings),
  };
}

import { memberOf } from '@korvano/shared/json/records.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { PreviewRow } from '@korvano/shared/metadata/records/metadata-preview.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { evidenceOf, firstText, NO_VALUE, toConfidenceLabel } from './display-rules.ts';
import {
  identifierEvidence,
  locationEvidence,
  ownerEvidence,
  partiesEvidence,
  partiesLabel,
  providerEvidence,
  relativeRows,
  selectedPlace,
  withQuote,
} from './key-facts.ts';
import type { PreviewFindings } from './preview-findings.ts';

interface SummaryDraft {
  readonly key: string;
  readonly label: string;
  readonly value: unknown;
  readonly source?: unknown;
  /** Of the field's quality when it is not given. */
  readonly confidence?: unknown;
  readonly status?: unknown;
  readonly evidence?: string;
}

type Quality = NonNullable<MetadataCore['fieldQuality']>;

const SWEPT_FIELDS = metadataFieldRegistry.fields.filter(
  ({ quality, type }) => quality && ['string', 'date', 'number'].includes(type),
);

const KNOWN_FIELDS: ReadonlySet<string> = new Set([
  ...metadataFieldRegistry.reviewScalarFieldKeys,
  'primaryIdentifier',
]);

/**
 * The rows of the summary that the screens show. Each field has one, and the confidence written here decides whether it
 * is seen.
 */
export function buildAiSummaryFields(findings: PreviewFindings): PreviewRow[] {
  // A field that had no value when it was judged may have one by now: a person's, for one.
  const quality: Quality = Object.fromEntries(
    Object.entries(findings.core.fieldQuality ?? {}).filter(([, judged]) => judged?.status !== 'missing'),
  );
  // Of a field that the one record leaves empty, a party or a fact may still tell something.
  const isUnknown = (key: string) =>
    key !== 'docType' && KNOWN_FIELDS.has(key) && !memberOf<unknown>(findings.core, key);
  const rows = new Map<string, PreviewRow>();
  for (const draft of [...namedRows(findings), ...sweptRows(findings.core, quality)]) {
    const value = firstText(draft.value);
    if (!value || value === NO_VALUE || rows.has(draft.key) || isUnknown(draft.key)) continue;
    const judged = memberOf(quality, draft.key);
    rows.set(
      draft.key,
      withQuote({
        id: draft.key,
        fieldKey: draft.key,
        label: draft.label,
        value,
        source: firstText(draft.source) || 'metadata_core',
        confidence: numberOf(draft.confidence) ?? numberOf(judged?.confidence),
        status: firstText(draft.status, judged?.status) || 'accepted',
        evidence: draft.evidence,
      }),
    );
  }
  return [...rows.values()];
}

function namedRows(findings: PreviewFindings): SummaryDraft[] {
  const { document, title, people, identifier, locationDecision, evidenceFor } = findings;
  const { subtype, authorName, docType, providerName } = findings;
  const place = selectedPlace(locationDecision);
  const confidence = document.extractionConfidence;
  return [
    {
      key: 'documentTitle',
      label: 'Document Title',
      value: title.value,
      source: title.source,
      confidence: title.confidence,
      evidence: evidenceFor(title.value ?? '', 'document_title', 'document title'),
    },
    {
      key: 'documentSubtype',
      label: 'Document Subtype',
      value: subtype,
      evidence: evidenceFor(subtype, 'document_subtype', 'document subtype'),
    },
    {
      key: 'parties',
      label: partiesLabel(findings),
      value: people.partyDisplay,
      source: firstText(people.partyDecision?.source) || 'party_signal',
      confidence: people.partyDecision?.confidence,
      evidence: partiesEvidence(findings),
    },
    ...relativeRows(findings).map(({ id, ...row }) => ({ ...row, key: id })),
    {
      key: 'ownerName',
      label: 'Owner / Subject',
      value: people.ownerName,
      source: people.ownerDecision?.source,
      confidence: people.ownerDecision?.confidence,
      evidence: ownerEvidence(findings),
    },
    {
      key: 'primaryIdentifier',
      label: firstText(identifier?.label) || 'Primary Identifier',
      value: findings.identifierValue,
      source: firstText(identifier?.source) || 'identifier_decision',
      confidence: identifier?.confidence,
      evidence: identifierEvidence(findings),
    },
    {
      key: 'authorName',
      label: 'Author',
      value: authorName,
      evidence: evidenceFor(authorName, 'author_name', 'author', 'author / preparer'),
    },
    {
      key: 'primaryLocation',
      label: place.role === 'property_location' ? 'Location' : 'Primary Location',
      value: findings.location,
      source: firstText(place.source) || 'location_resolver',
      confidence: locationDecision.confidence,
      status: firstText(locationDecision.status) || 'accepted',
      evidence: locationEvidence(findings),
    },
    {
      key: 'docType',
      label: 'Document Type',
      value: docType,
      evidence: evidenceFor(docType, 'document_type', 'document type'),
    },
    { key: 'providerName', label: 'Provider', value: providerName, evidence: providerEvidence(findings) },
    { key: 'status', label: 'Status', value: document.status, source: 'system' },
    { key: 'fileType', label: 'File Type', value: findings.fileType, source: 'system' },
    {
      key: 'extractionQuality',
      label: 'Extraction Quality',
      value: numberOf(confidence) === null ? '' : toConfidenceLabel(confidence),
      source: firstText(document.extractionSource) || 'unknown',
      confidence,
    },
  ];
}

/** Every other scored field, as it is stored. */
function sweptRows(core: MetadataCore, quality: Quality): SummaryDraft[] {
  return SWEPT_FIELDS.map(({ key, label }) => {
    const judged = quality[key];
    return {
      key,
      label,
      value: judged?.status === 'not_applicable' ? '' : core[key],
      source: judged?.source,
      confidence: judged?.confidence,
      status: judged?.status,
      evidence: evidenceOf(judged),
    };
  });
}

import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { fieldQualityIn } from '@korvano/shared/metadata/cloud-reading.ts';
import { isClearedByPerson } from '@korvano/shared/metadata/confirmed-fields.ts';
import { normalizeDocumentSubtype } from '@korvano/shared/metadata/document-type/document-subtype.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import {
  applyStoredDocumentTitleResolution,
  deriveTitleFromOriginalName,
  hasStoredDocumentTitleChange,
  resolveStoredDocumentTitle,
} from '@korvano/shared/metadata/titles/stored-title.ts';
import type { TrustedMetadataContent } from '@korvano/shared/metadata/trusted-metadata.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { withoutClaimOnAdded } from '@korvano/shared/sync/metadata-tier.ts';
import { confidenceOf, numberOf } from '@korvano/shared/text/number-forms.ts';
import { recordOrNull } from '../document-metadata-preview/display-rules.ts';
import { textIn, textOrNull } from './detail-texts.ts';

/** The stored metadata in one shape, whatever build wrote it: of each member what can be shown of it, or null. */
export type NormalizedMetadataCore = MetadataCore & {
  readonly source: string;
  readonly confidence: number;
};

const FILE_TITLE_CONFIDENCE = 0.38;
const GENERIC_SUBTYPES: readonly string[] = [
  '',
  'other',
  'unknown',
  'document',
  'general document',
  'n/a',
  'na',
];
const TEXTS: readonly (keyof MetadataCore)[] = [
  'generatedAt',
  'ownerName',
  'authorName',
  'dateOfBirth',
  'generatedDate',
  'eventDate',
  'registrationDate',
  'statementStartDate',
  'statementEndDate',
  'currency',
];
const RECORDS: readonly (keyof MetadataCore)[] = [
  'schemaDisplayTitle',
  'partyDecision',
  'primaryIdentifier',
  'locationDecision',
  'financialDecision',
  'documentProfile',
  'extractionTrace',
  'consistencyDecision',
  'entityEnrichment',
  'focus',
];
/** Those that the document's own columns know too. They answer for a core without the field, and never for an empty one. */
const COLUMNS = ['providerName', 'issueDate', 'expiryDate', 'renewalDate'] as const;
const CORROBORATED_TITLES = [
  'ownerName',
  'providerName',
  'documentSubtype',
  'docType',
  'primaryLocation',
] as const;

export function normalizeMetadataCore(
  stored: MetadataCore,
  document: DocumentRecord,
): NormalizedMetadataCore {
  const source = textIn(stored.source) || document.extractionSource || 'unknown';
  const baseConfidence = confidenceOf(document.extractionConfidence);
  const title = displayTitleOf(stored, document, baseConfidence);
  const core = {
    version: textIn(stored.version) || 'v1',
    ...pick(stored, TEXTS, textOrNull),
    ...pick(stored, RECORDS, recordOrNull),
    ...title,
    ...subtypeMembers(stored, document, textIn(title.documentTitle), source),
    ...pick({ ...pick(document, COLUMNS, textOrNull), ...stored }, COLUMNS, textOrNull),
    primaryLocation:
      textOrNull(stored.primaryLocation) ?? textOrNull(stored.locationDecision?.selected?.value),
    amount: stored.amount ?? null,
    fieldQuality: fieldQualityIn(stored),
    fieldStates: stored.fieldStates ?? {},
    // Tells what a person cleared from what was never found.
    fieldProvenance: stored.fieldProvenance ?? {},
    familyGraphRoleSuggestions: (stored.familyGraphRoleSuggestions ?? []).slice(0, 8),
    source,
    confidence: confidenceOf(stored.confidence ?? baseConfidence),
  };
  const others = metadataFieldRegistry.fields.filter(
    ({ key, type }) => ['string', 'date', 'number'].includes(type) && !(key in core),
  );
  return { ...Object.fromEntries(others.map(({ key }) => [key, stored[key] ?? null])), ...core };
}

export interface RepairedCore {
  readonly content: MetadataCore;
  /** Whether the repaired title is worth storing. */
  readonly changed: boolean;
}

/** The stored core with the title that today's rule gives it. */
export function repairMetadataCoreContentForDocument(
  stored: MetadataCore,
  document: DocumentRecord,
): RepairedCore {
  const repaired = applyStoredDocumentTitleResolution(stored, {
    originalName: document.originalName,
    docType: document.docType || textIn(stored.docType),
    providerName: document.providerName || textIn(stored.providerName),
    extractionSource: document.extractionSource || textIn(stored.source),
  });
  return {
    content: withoutClaimOnAdded(repaired, stored),
    changed: hasStoredDocumentTitleChange(stored, repaired),
  };
}

/**
 * A title made of the document's kind, its owner and the like no longer fits once the person has confirmed another of
 * these or cleared one: the core then takes the file's name. Gives the same core when its title may stay.
 */
export function discardStaleSchemaTitle(
  core: NormalizedMetadataCore,
  trusted: TrustedMetadataContent | null,
  document: DocumentRecord,
): NormalizedMetadataCore {
  if (core.documentTitleSource !== 'schema_display_fallback' || !trusted?.active) return core;
  const isOtherwise = CORROBORATED_TITLES.some((key) => {
    if (isClearedByPerson(core, key)) return true;
    const confirmed = textIn(trusted.fields[key]?.value);
    return confirmed !== '' && confirmed !== (textIn(core[key]) || textIn(membersOf(document)[key]));
  });
  if (!isOtherwise) return core;
  return {
    ...core,
    documentTitle: deriveTitleFromOriginalName(document.originalName) || null,
    documentTitleSource: 'filename_fallback',
    documentTitleConfidence: FILE_TITLE_CONFIDENCE,
    schemaDisplayTitle: null,
  };
}

function displayTitleOf(stored: MetadataCore, document: DocumentRecord, baseConfidence: number) {
  const title = resolveStoredDocumentTitle(stored, document);
  return {
    documentTitle: title.value || deriveTitleFromOriginalName(document.originalName) || null,
    documentTitleSource: title.source || 'filename_fallback',
    documentTitleConfidence: title.value
      ? confidenceOf(numberOf(title.confidence) ?? baseConfidence)
      : FILE_TITLE_CONFIDENCE,
    documentTitleTrust: title.titleTrust ?? stored.documentTitleTrust ?? null,
    documentTitleEvidence: stored.documentTitleEvidence ?? [],
    documentTitleCandidates: (stored.documentTitleCandidates ?? []).slice(0, 5),
    documentTitleReplacedValue: title.replacedTitle || textOrNull(stored.documentTitleReplacedValue),
    documentTitleReplacedSource: title.replacedTitleSource || textOrNull(stored.documentTitleReplacedSource),
    documentTitleReplacedConfidence: title.replacedTitleConfidence ?? null,
  };
}

/** What a person said of the subtype stands; a reading's word for it takes the usual one. */
function subtypeMembers(
  stored: MetadataCore,
  document: DocumentRecord,
  documentTitle: string,
  source: string,
): MetadataCore {
  const subtype = textIn(stored.documentSubtype);
  const isByPerson = /manual_review|trusted_override/.test(source);
  const decision = isByPerson
    ? {
        value: subtype || null,
        originalValue: subtype || null,
        changed: false,
        reason: 'trusted_value',
        evidence: subtype,
      }
    : normalizeDocumentSubtype(subtype, {
        docType: textIn(stored.docType) || document.docType || 'Other',
        documentTitle: documentTitle || deriveTitleFromOriginalName(document.originalName),
        rawText: document.rawText,
        originalName: document.originalName,
      });
  const isGeneric = GENERIC_SUBTYPES.includes(subtype.toLowerCase());
  return {
    documentSubtype: decision.value || (isGeneric ? null : subtype),
    documentSubtypeOriginal:
      textOrNull(stored.documentSubtypeOriginal) ?? (decision.changed ? subtype : null),
    documentSubtypeNormalization: stored.documentSubtypeNormalization || {
      ...decision,
      originalValue: decision.originalValue || subtype || null,
    },
  };
}

function pick(stored: object, keys: readonly string[], read: (value: unknown) => unknown): JsonRecord {
  return Object.fromEntries(keys.map((key) => [key, read(membersOf(stored)[key])]));
}

import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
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
import { withoutClaimOnAdded } from '@korvano/shared/sync/metadata-tier.ts';
import { confidenceOf, numberOf } from '@korvano/shared/text/number-forms.ts';
import { textIn, textOrNull } from './detail-texts.ts';

/** The stored metadata with its title and its kind as they are shown. */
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
  const { providerName, issueDate, expiryDate, renewalDate } = document;
  return {
    // These columns answer for a core without the field, and never for an empty one.
    providerName,
    issueDate,
    expiryDate,
    renewalDate,
    ...stored,
    ...title,
    ...subtypeMembers(stored, document, textIn(title.documentTitle), source),
    fieldQuality: fieldQualityIn(stored),
    source,
    confidence: confidenceOf(stored.confidence ?? baseConfidence),
  };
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

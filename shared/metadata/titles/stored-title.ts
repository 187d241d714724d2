import { isDeviceFileName } from '../../documents/device-file-names.ts';
import { numberOf } from '../../text/number-forms.ts';
import { comparableText, textOf } from '../../text/text-forms.ts';
import { SOURCE } from '../extraction-provenance.ts';
import type { MetadataCore } from '../notes.ts';
import type { TitleTrustDecision } from '../records/classification-records.ts';
import { MIN_CONFIRMED_SCHEMA_CONFIDENCE, MIN_SCHEMA_CONFIDENCE } from './schema-display-title.ts';
import { resolveTitleTrustDecision, type TitleTrustContext } from './title-trust.ts';

/** A read title with less confidence gives way to the name of the file. */
export const MIN_DISPLAY_DOCUMENT_TITLE_CONFIDENCE = 0.92;
const FALLBACK_CONFIDENCE = 0.38;
const FROM_FILE = 'filename_fallback';
const FROM_SCHEMA = 'schema_display_fallback';

/** The document that a metadata core belongs to. */
export interface TitledDocument {
  readonly originalName?: string | null;
  readonly docType?: string | null;
  readonly providerName?: string | null;
  readonly extractionSource?: string | null;
}

interface ChosenTitle {
  readonly value: string | null;
  readonly source: string | null;
  readonly confidence: number;
}

export interface StoredTitleResolution extends ChosenTitle {
  /** Of the title that was read, whichever one is stored. */
  readonly titleTrust: TitleTrustDecision;
  /** The read title that was set aside, now or earlier. */
  readonly replacedTitle: string | null;
  readonly replacedTitleSource: string | null;
  readonly replacedTitleConfidence: number | null;
}

/** The members of a metadata core that a resolution writes. */
export type StoredTitleMembers = {
  readonly documentTitle: string | null;
  readonly documentTitleSource: string | null;
  readonly documentTitleConfidence: number;
  readonly documentTitleTrust: TitleTrustDecision;
  readonly documentTitleEvidence: readonly string[];
  readonly documentTitleReplacedValue: string | null;
  readonly documentTitleReplacedSource: string | null;
  readonly documentTitleReplacedConfidence: number | null;
};

/** The file's name as a title: without its extension, with blanks for underscores and hyphens. */
export function deriveTitleFromOriginalName(name: unknown): string {
  return trimmedText(name)
    .replace(/\.[a-z0-9]{1,8}$/i, '')
    .replace(/[\s_-]+/g, ' ')
    .trim();
}

/** Titles whose forms are equal are one title. */
export const normalizeTitleComparison = comparableText;

/**
 * Chooses among the title that was read, the kind of document and the file's name. What the cloud service read stays where only
 * a device has named the file.
 */
export function resolveStoredDocumentTitle(
  stored: MetadataCore,
  document: TitledDocument = {},
): StoredTitleResolution {
  const isServiceWord = isReadByService(stored) && isDeviceFileName(document.originalName);
  const core = isServiceWord ? withServiceTitle(stored) : stored;
  const read = readTitleOf(core, document);
  const fileTitle = deriveTitleFromOriginalName(document.originalName);
  const schemaTitle = usableSchemaTitle(core.schemaDisplayTitle);
  const titleTrust = resolveTitleTrustDecision(read.value, trustContextOf(core, document, read));
  const isFileTitle =
    read.value !== '' &&
    fileTitle !== '' &&
    normalizeTitleComparison(read.value) === normalizeTitleComparison(fileTitle);
  const isFallback = read.source === FROM_FILE || read.source === FROM_SCHEMA;

  // One that was made of the kind stays, or the next look would give the file's name again.
  const isMade = read.source === FROM_SCHEMA;
  if (schemaTitle && (isMade || !titleTrust.trusted) && (!read.value || isFileTitle || isFallback)) {
    const isReplaced = read.value !== '' && !isFileTitle && !isMade;
    const chosen = { value: schemaTitle, source: FROM_SCHEMA, confidence: FALLBACK_CONFIDENCE };
    return { ...chosen, titleTrust, ...(isReplaced ? setAside(read) : earlierReplaced(core)) };
  }
  const isDoubtful =
    read.source === FROM_FILE ||
    read.confidence < MIN_DISPLAY_DOCUMENT_TITLE_CONFIDENCE ||
    !titleTrust.trusted;
  if (fileTitle && (!read.value || (!isFileTitle && isDoubtful && !isServiceWord))) {
    const chosen = { value: fileTitle, source: FROM_FILE, confidence: FALLBACK_CONFIDENCE };
    return { ...chosen, titleTrust, ...(read.value ? setAside(read) : earlierReplaced(core, true)) };
  }
  const kept = read.value ? read : { value: null, source: null, confidence: 0 };
  return { ...kept, titleTrust, ...earlierReplaced(core, true) };
}

/** The core with its title resolved; everything else is kept. */
export function applyStoredDocumentTitleResolution<Core extends MetadataCore>(
  metadataCore: Core,
  document: TitledDocument = {},
): Omit<Core, keyof StoredTitleMembers> & StoredTitleMembers {
  const resolution = resolveStoredDocumentTitle(metadataCore, document);
  return {
    ...metadataCore,
    documentTitle: resolution.value,
    documentTitleSource: resolution.source,
    documentTitleConfidence: resolution.confidence,
    documentTitleTrust: resolution.titleTrust,
    documentTitleEvidence: metadataCore.documentTitleEvidence ?? [],
    documentTitleReplacedValue: resolution.replacedTitle,
    documentTitleReplacedSource: resolution.replacedTitleSource,
    documentTitleReplacedConfidence: resolution.replacedTitleConfidence,
  };
}

/** Whether the core's title is only the name of the file, as nobody has read or said one. */
export const isTitledByFile = (metadataCore: MetadataCore): boolean =>
  metadataCore.documentTitleSource === FROM_FILE;

/** Whether a repaired core says anything else of its title, and so is worth storing. */
export function hasStoredDocumentTitleChange(old: MetadataCore, repaired: MetadataCore): boolean {
  const texts = [
    'documentTitle',
    'documentTitleSource',
    'documentTitleReplacedValue',
    'documentTitleReplacedSource',
  ] as const;
  return (
    texts.some((key) => trimmedText(old[key]) !== trimmedText(repaired[key])) ||
    confidenceFrom(old.documentTitleConfidence, -1) !== confidenceFrom(repaired.documentTitleConfidence, -1)
  );
}

const isReadByService = ({ extractionSource, source }: MetadataCore): boolean =>
  extractionSource === SOURCE.CLOUD_AI || source === SOURCE.CLOUD_AI;

/** Earlier builds set the title that the cloud service had read aside for the name that a camera gave the file. */
function withServiceTitle(core: MetadataCore): MetadataCore {
  const { replacedTitle, replacedTitleSource, replacedTitleConfidence } = earlierReplaced(core, true);
  if (core.documentTitleSource !== FROM_FILE || !replacedTitle) return core;
  return {
    ...core,
    documentTitle: replacedTitle,
    documentTitleSource: replacedTitleSource,
    documentTitleConfidence: replacedTitleConfidence,
    documentTitleReplacedValue: null,
    replacedTitle: null,
  };
}

interface ReadTitle extends ChosenTitle {
  readonly value: string;
  readonly source: string;
}

function readTitleOf(core: MetadataCore, document: TitledDocument): ReadTitle {
  const value = trimmedText(core.documentTitle);
  const fallback = value ? confidenceFrom(core.confidence, 0) : FALLBACK_CONFIDENCE;
  return {
    value,
    source:
      trimmedText(core.documentTitleSource) ||
      trimmedText(core.source) ||
      trimmedText(document.extractionSource) ||
      'metadata_core',
    confidence: confidenceFrom(core.documentTitleConfidence, fallback),
  };
}

function trustContextOf(core: MetadataCore, document: TitledDocument, read: ReadTitle): TitleTrustContext {
  const context = {
    source: read.source,
    confidence: read.confidence,
    documentSubtype: textOf(core.documentSubtype) || document.docType,
    providerName: textOf(core.providerName) || document.providerName,
    ownerName: textOf(core.ownerName),
    titleEvidence: core.documentTitleEvidence ?? [],
    titleTrust: core.documentTitleTrust ?? {},
    candidates: core.documentTitleCandidates ?? [],
  };
  return context as TitleTrustContext;
}

function usableSchemaTitle(title: MetadataCore['schemaDisplayTitle']): string {
  const confidence = title?.schemaConfidence ?? 0;
  const needed =
    title?.basis === 'profile_and_identifier' ? MIN_CONFIRMED_SCHEMA_CONFIDENCE : MIN_SCHEMA_CONFIDENCE;
  const isUsable = title?.source === FROM_SCHEMA && trimmedText(title.schemaKey) && confidence >= needed;
  return isUsable ? trimmedText(title?.value) : '';
}

type ReplacedTitle = Pick<
  StoredTitleResolution,
  'replacedTitle' | 'replacedTitleSource' | 'replacedTitleConfidence'
>;

function setAside({ value, source, confidence }: ReadTitle): ReplacedTitle {
  return { replacedTitle: value, replacedTitleSource: source, replacedTitleConfidence: confidence };
}

/** What an earlier resolution set aside. Older builds stored it under other keys. */
function earlierReplaced(core: MetadataCore, withOlderKeys = false): ReplacedTitle {
  const older: MetadataCore = withOlderKeys ? core : {};
  return {
    replacedTitle: textOf(core.documentTitleReplacedValue || older.replacedTitle) || null,
    replacedTitleSource: textOf(core.documentTitleReplacedSource || older.replacedTitleSource) || null,
    replacedTitleConfidence:
      numberOf(core.documentTitleReplacedConfidence || older.replacedTitleConfidence) || null,
  };
}

const trimmedText = (value: unknown): string => (value ? textOf(value).trim() : '');

function confidenceFrom(value: unknown, fallback: number): number {
  const known = numberOf(value);
  return known === null ? fallback : Math.min(1, Math.max(0, known));
}

/*
 * Turns the stored details of one document into passages that an answer can cite. The details are
 * taken in the order in which askableDetails gives them, brought into one form, and marked as
 * reviewed or extracted. Order matters throughout: both the removal of duplicates and the final
 * cut keep what comes first.
 */
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { confidenceOf, numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf, trimCharacters } from '@korvano/shared/text/text-forms.ts';
import { resolveDocumentMetadata } from '../../../domain/resolved-metadata.ts';
import { textIn, textOrNull } from '../detail-texts.ts';
import { type AskableDetail, askableDetails, type DetailSources } from './askable-details.ts';

/** One detail of a document, in the form of a passage that an answer can cite. */
export interface MetadataEntry {
  /**
   * Made from the field key alone, so two entries with the same key and different values share it.
   */
  readonly chunkId: string;
  readonly documentId: string;
  readonly chunkIndex: -1;
  readonly pageLabel: 'Metadata';
  readonly sectionLabel: 'Metadata';
  readonly startOffset: 0;
  readonly endOffset: number;
  readonly text: string;
  readonly document: {
    readonly originalName: string;
    readonly status: string | null;
    readonly docType: string | null;
    readonly providerName: string | null;
  };
  readonly isMetadata: true;
  readonly fieldKey: string;
  readonly metadataLabel: string;
  readonly metadataValue: string;
  readonly metadataSource: string;
  readonly metadataTrust: 'reviewed metadata' | 'extracted metadata';
  /** 0 to 1. */
  readonly confidence: number;
  /** The person is still asked whether it is true. */
  readonly isUnsure: boolean;
  /** Other words for it, in lower case. */
  readonly aliases: readonly string[];
}

export interface EntrySources extends Omit<DetailSources, 'known'> {
  /** The fields that a person confirmed. */
  readonly confirmedFields: readonly string[];
}

const MAX_ENTRIES = 60;
const DEFAULT_CONFIDENCE = 0.75;
/**
 * Matches anywhere in the key, so "policy_no" and "policy_number" both count by their "policy".
 */
const IDENTIFIER_KEY = /identifier|number|policy|passport|invoice|certificate|claim|reference|account|uan/;
/**
 * Keys that are not listed are looked up among the confirmed fields as they stand.
 */
const CONFIRMED_KEYS: Readonly<Record<string, string>> = {
  document_title: 'documentTitle',
  document_subtype: 'documentSubtype',
  provider_name: 'providerName',
  owner_name: 'ownerName',
  issue_date: 'issueDate',
  expiry_date: 'expiryDate',
  renewal_date: 'renewalDate',
  author_name: 'authorName',
  primary_identifier: 'primaryIdentifierValue',
  primary_location: 'primaryLocation',
};

/** Every detail that is stored of a document, the surest sources first; at most 60. */
export function buildRagMetadataEntries(sources: EntrySources): MetadataEntry[] {
  const { document, core, confirmedFields } = sources;
  if (!document.id) return [];
  // A core confidence of 0 is kept by the "??", while a 0 from the document itself falls through
  // the "||" to 0.75.
  const fallbackConfidence =
    core.confidence ?? (numberOf(document.extractionConfidence) || DEFAULT_CONFIDENCE);
  const seen = new Set<string>();
  const entries: MetadataEntry[] = [];
  const { values: known } = resolveDocumentMetadata({
    document,
    metadataCore: core,
    trustedMetadata: sources.trusted,
    dateDecision: sources.decisions.dates,
  });
  for (const detail of askableDetails({ ...sources, known })) {
    const entry = toEntry(detail, document, { confirmedFields, fallbackConfidence });
    if (!entry) continue;
    // Case does not count in label and value: "A1" and "a1" under one key and label are the same,
    // and the spelling that came first stays. Writing the parts as JSON keeps their borders, so
    // different parts cannot run together into equal strings.
    const same = JSON.stringify([
      entry.fieldKey,
      entry.metadataLabel.toLowerCase(),
      entry.metadataValue.toLowerCase(),
    ]);
    if (!seen.has(same)) entries.push(entry);
    seen.add(same);
  }
  // Cut after the duplicates are gone, so that they take up no room among the 60.
  return entries.slice(0, MAX_ENTRIES);
}

function toEntry(
  detail: AskableDetail,
  document: DocumentRecord,
  known: { readonly confirmedFields: readonly string[]; readonly fallbackConfidence: number },
): MetadataEntry | undefined {
  const [label, value] = [textIn(detail.label), textOf(detail.value).trim()];
  // A lone dash counts as no value, but the string "0" is kept.
  if (!label || !value || value === '-') return undefined;
  // "Policy No." becomes "policy_no_" and then "policy_no". A key without Latin letters or digits
  // leaves only underscores, and ends as "metadata".
  const fieldKey =
    trimCharacters(
      textOf(detail.key)
        .toLowerCase()
        .replace(/[^a-z0-9]+/g, '_'),
      '_',
    ) || 'metadata';
  const source = textIn(detail.source) || 'metadata';
  const isTrusted = isReviewed(fieldKey, source, known.confirmedFields);
  const evidence = textIn(detail.evidence);
  const text = `${label}: ${value}${evidence && `\nEvidence: ${evidence}`}`;
  return {
    chunkId: `metadata:${fieldKey}`,
    documentId: document.id,
    chunkIndex: -1,
    pageLabel: 'Metadata',
    sectionLabel: 'Metadata',
    startOffset: 0,
    endOffset: text.length,
    text,
    document: {
      originalName: document.originalName || 'Document',
      status: textOrNull(document.status),
      docType: textOrNull(document.docType),
      providerName: textOrNull(document.providerName),
    },
    isMetadata: true,
    fieldKey,
    metadataLabel: label,
    metadataValue: value,
    metadataSource: source,
    metadataTrust: isTrusted ? 'reviewed metadata' : 'extracted metadata',
    isUnsure: !isTrusted && !isConfirmed(fieldKey, known.confirmedFields) && waitsForReview(detail.decision),
    confidence: detail.confidence === undefined ? known.fallbackConfidence : confidenceOf(detail.confidence),
    aliases: [label, fieldKey, ...detail.aliases].map((alias) => textIn(alias).toLowerCase()).filter(Boolean),
  };
}

/**
 * One confirmed primary identifier vouches for every key that looks like an identifier: with
 * "primaryIdentifierValue" confirmed, "policy_number" is reviewed too.
 */
function isReviewed(fieldKey: string, source: string, confirmedFields: readonly string[]): boolean {
  // Object.hasOwn keeps a key such as "constructor" from finding what each object inherits.
  const confirmedKey = Object.hasOwn(CONFIRMED_KEYS, fieldKey) ? CONFIRMED_KEYS[fieldKey] : fieldKey;
  return (
    (IDENTIFIER_KEY.test(fieldKey) && confirmedFields.includes('primaryIdentifierValue')) ||
    confirmedFields.includes(confirmedKey ?? fieldKey) ||
    source.toLowerCase() === 'manual_review'
  );
}

/**
 * Catches confirmed fields that CONFIRMED_KEYS does not list: "due_date" is found as "dueDate".
 * This only ends the doubt in isUnsure; metadataTrust stays as isReviewed decided.
 */
const isConfirmed = (fieldKey: string, confirmedFields: readonly string[]): boolean =>
  confirmedFields.includes(fieldKey.replace(/_([a-z])/g, (_, letter: string) => letter.toUpperCase()));

function waitsForReview(decision: unknown): boolean {
  // Either sign is enough, and a decision with neither leaves the entry without doubt.
  const { reviewRequired, status } = membersOf(decision);
  return reviewRequired === true || status === 'needs_review';
}

import type { CustomMetadataRow } from '@korvano/shared/bridge/document-detail.ts';
import type { DocumentVersionDetails } from '@korvano/shared/bridge/document-files.ts';
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { isRecord, type JsonRecord, memberOf, membersOf } from '@korvano/shared/json/records.ts';
import { withoutFields } from '@korvano/shared/metadata/confirmed-fields.ts';
import { isUserAccepted, ROW_DETAILS } from '@korvano/shared/metadata/extraction-provenance.ts';
import { NOTE_FORMS, type TrustedMetadata } from '@korvano/shared/metadata/notes.ts';
import { getTrustedOverrideInfo } from '@korvano/shared/metadata/trusted-metadata.ts';
import { TIER, userOwnedFields, withProvenance } from '@korvano/shared/sync/metadata-tier.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { ALL_FACTS } from '../../store/document-store/document-facts.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import {
  type DeserializedItem,
  deserialize,
  EXT_OPEN_KEY,
  serializeItem,
} from '../../store/item-serializer.ts';
import { nextEditStamp } from '../edit-stamp.ts';
import { restoredReviewOf } from '../readings/judge-reading.ts';
import { readKnownMetadata } from '../readings/known-metadata.ts';
import { customMetadataOf, normalizeCustomMetadataRows } from './review/custom-metadata.ts';
import { FOUND_RIGHT } from './review/review.ts';

/** What a version remembers of its document's row, besides the body. */
const ROW_KEYS = [
  'originalName',
  'sourcePath',
  'sourceType',
  'extension',
  'sizeBytes',
  'sha256',
  'importedAt',
  ...ROW_DETAILS,
] as const satisfies readonly (keyof DocumentRecord)[];

/** Versions of earlier builds have none of these. */
const KNOWLEDGE_KEYS = [
  /** What was known of the document, by field. */
  'details',
  /** The person's own details. */
  'customMetadata',
  /** What the person confirmed, as it was stored. */
  'confirmed',
  /** When they had reviewed the document, and not only answered for some of its values; null when they had not. */
  'reviewedAt',
  /** The fields of the stored core that were the person's word, blank ones among them: those they had cleared. */
  'personsFields',
] as const;

/** The document as a version keeps it, with all that is known of it. What a newer build put into its `_ext` comes along. */
export function buildVersionSnapshot(
  store: DocumentStoreService,
  document: DocumentRecord & { readonly [EXT_OPEN_KEY]?: unknown },
): JsonRecord {
  const core = store.annotationOf(document.id, 'metadata_core_v1') ?? {};
  const confirmed = store.annotationOf(document.id, 'trusted_metadata_v1');
  const { values } = readKnownMetadata(store, document);
  return serializeItem({
    ...Object.fromEntries(ROW_KEYS.map((key) => [key, document[key]])),
    details: values,
    customMetadata: customMetadataOf(store.listDocumentFacts(document.id, ALL_FACTS)),
    confirmed,
    reviewedAt: reviewedAtOf(document, confirmed),
    personsFields: Object.fromEntries(
      userOwnedFields(core).map((key) => [key, memberOf<unknown>(core, key) ?? null]),
    ),
    [EXT_OPEN_KEY]: document[EXT_OPEN_KEY],
  }).open;
}

/** A stored snapshot, of any build: what this one does not know is under `_ext`. */
export function readVersionSnapshot(snapshot: unknown): DeserializedItem {
  return deserialize(snapshot, undefined, { knownOpenKeys: [...ROW_KEYS, ...KNOWLEDGE_KEYS] });
}

/** What was known of the document when the version was made. */
export function versionDetailsOf(snapshot: unknown): DocumentVersionDetails {
  const stored = readVersionSnapshot(snapshot);
  const known = isRecord(stored['details']) ? stored['details'] : stored;
  const keys = known === stored ? ROW_DETAILS : Object.keys(known);
  const values = keys.map((key) => [key, textOf(known[key]).trim()] as const);
  return {
    values: Object.fromEntries(values.filter(([, value]) => value)),
    customMetadata: ownDetailsOf(stored),
    isConfirmed: reviewIn(stored) !== null,
  };
}

/**
 * Gives a document that has just got this version's body the person's word on it back. The reading that follows lays its
 * own findings around that. Part of the swap's transaction.
 */
export function restorePersonsWord(store: DocumentStoreService, documentId: string, snapshot: unknown): void {
  const stored = readVersionSnapshot(snapshot);
  const personsFields = membersOf(stored['personsFields']);
  if (Object.keys(personsFields).length > 0) {
    const stamp = { ...nextEditStamp(store), tier: TIER.USER, updatedAt: new Date().toISOString() };
    const core = withProvenance(
      { ...personsFields, version: 'v1', source: 'manual_review', confidence: 1 },
      stamp,
    );
    store.upsertDocumentAnnotation(documentId, 'metadata_core_v1', core);
  }
  const confirmed = confirmedIn(stored);
  if (confirmed)
    store.upsertDocumentAnnotation(documentId, 'trusted_metadata_v1', {
      ...confirmed,
      reviewedAt: reviewIn(stored),
    });
  const own = normalizeCustomMetadataRows(ownDetailsOf(stored));
  if (own.length > 0) store.replaceDocumentFacts(documentId, own);
}

/** Whoever enters one of them stands behind both. */
const TOLD_TOGETHER = [
  ['amount', 'currency'],
  ['primaryIdentifierLabel', 'primaryIdentifierValue'],
];

/**
 * The snapshot for a body that lacks some of the pages: what the person entered, without what they only found right as it was
 * read there. Nobody has reviewed what is left.
 */
export function enteredIn(snapshot: unknown): JsonRecord {
  const stored = membersOf(snapshot);
  const confirmed = confirmedIn(stored);
  const fields = confirmed?.fields ?? {};
  const isEntered = (field: string) =>
    field in fields && memberOf(fields, field)?.provenance?.reviewAction !== FOUND_RIGHT;
  const read = Object.keys(fields).filter(
    (field) => !(TOLD_TOGETHER.find((pair) => pair.includes(field)) ?? [field]).some(isEntered),
  );
  return {
    ...stored,
    personsFields: withoutFields(membersOf(stored['personsFields']), read),
    ...(confirmed && { confirmed: { ...confirmed, fields: withoutFields(fields, read) } }),
    reviewedAt: null,
  };
}

/** Of a document that itself came back from a version and has not been read since, that version's review. */
const reviewedAtOf = (document: DocumentRecord, confirmed: TrustedMetadata | undefined): string | null =>
  isUserAccepted(document) ? document.reviewedAt : restoredReviewOf(confirmed);

/** Versions of earlier builds don't tell it: there every confirmed value counts as a review. */
function reviewIn(stored: JsonRecord): string | null {
  if ('reviewedAt' in stored) return textOf(stored['reviewedAt']) || null;
  const { active, updatedAt = null } = getTrustedOverrideInfo(confirmedIn(stored), new Date());
  return active ? updatedAt : null;
}

const confirmedIn = (stored: JsonRecord) => NOTE_FORMS.trusted_metadata_v1(stored['confirmed']);

const ownDetailsOf = (stored: JsonRecord): readonly CustomMetadataRow[] =>
  Array.isArray(stored['customMetadata']) ? stored['customMetadata'] : [];

import { isRecord, type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { CUSTOM_FIELD_PREFIX } from '@korvano/shared/metadata/canonical-fact-key.ts';
import { docTypeFromName } from '@korvano/shared/metadata/cloud-reading.ts';
import { withoutFields } from '@korvano/shared/metadata/confirmed-fields.ts';
import {
  EXTRACTED_FIELDS,
  type ExtractedField,
  isReviewCleared,
  isUserAccepted,
} from '@korvano/shared/metadata/extraction-provenance.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { MetadataFieldKey } from '@korvano/shared/metadata-field-registry/field-definitions.ts';
import { incomingWins, type Stamp } from '@korvano/shared/sync/logical-clock.ts';
import { TIER } from '@korvano/shared/sync/metadata-tier.ts';
import { wireNumber } from '@korvano/shared/sync/wire-values.ts';
import { isBlank, textOf } from '@korvano/shared/text/text-forms.ts';
import { valueInCore } from '../../../domain/resolved-metadata.ts';
import { ALL_FACTS } from '../../../store/document-store/document-facts.ts';
import { byDaysBehind } from '../../../store/documents/known-columns.ts';
import {
  findReviewedDocument,
  type ReviewedDocument,
  stampReviewedDocument,
} from '../../../store/phone-edits/document-reviews.ts';
import { refreshPreview } from '../../processing-queue/run/stored-preview.ts';
import { storeDayToPay } from '../../readings/day-to-pay.ts';
import { isUnclearDate } from '../../readings/given-values.ts';
import { normalizeReviewFieldStates, rejectedValues } from '../../vault/review/confirmed-record.ts';
import { normalizeCustomMetadataRows } from '../../vault/review/custom-metadata.ts';
import type { VaultService } from '../../vault/vault-service.ts';
import type { ReadingParts } from '../readings/adopted-reading.ts';
import {
  clampIncomingCore,
  inOwnTerms,
  mergedWithIncoming,
  mergeIncomingCore,
} from '../readings/incoming-core.ts';
import { storeUnconfirmedValues } from '../readings/unconfirmed-values.ts';
import { type EditOrder, editStampOf } from './edit-order.ts';
import { pushedTime, trimmed } from './pushed-items.ts';
import { withSaidSince } from './said-since.ts';

/** A value of the phone that gave way, for the person to see there. */
export interface MetadataConflict {
  readonly entityType: 'document';
  readonly entityId: string;
  readonly winnerDevice: string;
  readonly fields: readonly {
    readonly field: string;
    readonly localValue: unknown;
    readonly winningValue: unknown;
  }[];
}

interface Parts extends ReadingParts {
  readonly vaultService: Pick<VaultService, 'approveDocument'>;
  readonly order: EditOrder;
}

interface MetadataEdit {
  readonly id: string;
  readonly at: string;
  readonly stamp: Stamp;
  readonly isConfirmation: boolean;
  readonly item: JsonRecord;
  readonly core: MetadataCore | null;
}

/** What only describes a document: nothing reminds or warns by it. */
const DESCRIPTIVE_FIELDS = [
  'documentTitle',
  'documentSubtype',
  'ownerName',
  'authorName',
  'primaryLocation',
  'generatedDate',
  'eventDate',
  'registrationDate',
  'statementStartDate',
  'statementEndDate',
  'primaryIdentifierLabel',
  'primaryIdentifierValue',
  'dateOfBirth',
  'gender',
  'parentGuardianName',
  'spouseName',
  'nomineeName',
  'beneficiaryName',
] as const;

const NUMBER_FIELDS: readonly MetadataFieldKey[] = ['primaryIdentifierLabel', 'primaryIdentifierValue'];

/** Of which a person can say that the document has none. */
const STATED_FIELDS: readonly string[] = [...EXTRACTED_FIELDS, ...DESCRIPTIVE_FIELDS];

/** What the one record calls the columns. */
const RECORD_KEYS: Partial<Record<ExtractedField, string>> = {
  statementPeriodStart: 'statementStartDate',
  statementPeriodEnd: 'statementEndDate',
};

/**
 * The details of documents that phones send back: what a person corrected or confirmed there, and what was read elsewhere.
 * All of it goes into the one record of the document, and what a phone leaves out stays as it is.
 */
export class MetadataEdits {
  readonly #parts: Parts;

  constructor(parts: Parts) {
    this.#parts = parts;
  }

  /** Says whether the edit was taken in, or what stands against it. */
  decide(item: JsonRecord, pairingId: string): boolean | MetadataConflict {
    const { documentStoreService: store, order } = this.#parts;
    const edit = readEdit(item, pairingId);
    const stored = edit && findReviewedDocument(store.db, edit.id);
    if (!edit || !stored || !order.takeIn(edit.stamp)) return false;
    if (!hasMoreThanCore(edit)) {
      store.db.transactionInPassing(() => {
        if (edit.core) mergeIncomingCore(store, edit.id, edit.core);
        storeDayToPay(store, edit.id);
        refreshPreview(this.#parts, edit.id);
      });
      return true;
    }
    const document = store.getListedDocument(edit.id);
    if (!edit.isConfirmation && isUserAccepted(document))
      return conflictOf(edit, stored, [
        { field: 'review', localValue: 'Needs review', winningValue: 'Reviewed' },
      ]);
    const { sequence: deviceSeq, deviceId: originDeviceId } = edit.stamp;
    const incoming = { updatedAt: edit.at, deviceSeq, originDeviceId, rev: item['rev'] };
    const { wins, reason } = incomingWins(incoming, stored);
    if (reason === 'logical_clock_tie') return true;
    if (!wins) return conflictOf(edit, stored, differences(item, membersOf(document)));
    store.db.transactionInPassing(() => this.#apply(edit, membersOf(document)));
    return true;
  }

  #apply(edit: MetadataEdit, document: JsonRecord): void {
    const { documentStoreService: store, vaultService, order } = this.#parts;
    const { id, item, isConfirmation } = edit;
    const values = byDaysBehind(store.db, id, columnValuesOf(item, document));
    const described = isRecord(item['reviewFields'])
      ? chosen(item['reviewFields'], DESCRIPTIVE_FIELDS)
      : null;
    const isReviewed = isConfirmation || described !== null;
    const merged = edit.core && mergedWithIncoming(store, id, edit.core);
    const sent = { ...confirmedIn(edit.core, merged), ...(isConfirmation && values), ...described };
    const { values: confirmed, customMetadata, isMore } = withSaidSince(store, edit, sent);
    const extras = { ...item, customMetadata };
    // What the person says comes in as their word alone: by what stood there before it, the facts of that are found.
    if (edit.core) mergeIncomingCore(store, id, withoutFields(edit.core, Object.keys(sent)));
    storeUnconfirmedValues(store, id, { ...(!isConfirmation && values), ...unclearIn(confirmed) }, edit);
    const review = isReviewed && vaultService.approveDocument(id, { ...confirmed, ...personsExtras(extras) });
    if (!isReviewed) this.#storeExtras({ ...edit, item: extras });
    // One that has a date of which nobody knows the day is still to be looked at.
    const reviewRequired = review ? review.reviewRequired : !isReviewed;
    const confidence = item['extractionConfidence'];
    store.updateDocumentStatus(id, reviewRequired ? 'needs_review' : 'ready', {
      reviewRequired,
      reviewedAt: isConfirmation ? (pushedTime(item['reviewedAt']) ?? edit.at) : undefined,
      extractionSource: textOf(item['extractionSource']) || undefined,
      extractionConfidence: Number.isFinite(wireNumber(confidence)) ? wireNumber(confidence) : undefined,
    });
    refreshPreview(this.#parts, id);
    // Phones keep what was stamped last: the one that sent this has more to learn.
    const stamp = isMore && edit.stamp.sequence > 0 ? order.justAfter(edit.stamp) : edit.stamp;
    stampReviewedDocument(store.db, id, { ...edit, stamp, rev: wireNumber(item['rev']) || 1 });
  }

  #storeExtras({ id, at, item }: MetadataEdit): void {
    const { documentStoreService: store } = this.#parts;
    const { customMetadata, fieldStates, rejectedCandidates } = item;
    if (Array.isArray(customMetadata)) {
      const others = store
        .listDocumentFacts(id, ALL_FACTS)
        .filter(({ factKey, category }) => !factKey.startsWith(CUSTOM_FIELD_PREFIX) && category !== 'manual');
      store.replaceDocumentFacts(id, [...others, ...normalizeCustomMetadataRows(customMetadata)], {
        preserveAcceptedIdentifiers: false,
      });
    }
    if (!isRecord(fieldStates) && !isRecord(rejectedCandidates)) return;
    store.upsertDocumentAnnotation(id, 'trusted_metadata_v1', {
      ...store.annotationOf(id, 'trusted_metadata_v1'),
      ...(isRecord(fieldStates) && {
        fieldStates: normalizeReviewFieldStates(chosen(fieldStates, STATED_FIELDS), at),
      }),
      ...(isRecord(rejectedCandidates) && {
        rejectedCandidates: rejectedValues(chosen(rejectedCandidates, STATED_FIELDS)),
      }),
    });
  }
}

/** What a phone's person added or refused, as a review takes it: what is left out stays as it is. */
function personsExtras({ customMetadata, fieldStates, rejectedCandidates }: JsonRecord): JsonRecord {
  return {
    customMetadata: Array.isArray(customMetadata) ? customMetadata : undefined,
    fieldStates: isRecord(fieldStates) ? chosen(fieldStates, STATED_FIELDS) : undefined,
    rejectedCandidates: isRecord(rejectedCandidates) ? chosen(rejectedCandidates, STATED_FIELDS) : undefined,
  };
}

/** The dates that no confirmation can settle. */
const unclearIn = (values: JsonRecord): JsonRecord =>
  Object.fromEntries(Object.entries(values).filter(([field, value]) => isUnclearDate(field, value)));

function readEdit(item: JsonRecord, pairingId: string): MetadataEdit | null {
  const id = trimmed(item['id']);
  const at = pushedTime(item['updatedAt']);
  const isSound = EXTRACTED_FIELDS.every((field) => isColumnValue(item[field]));
  if (!id || at === null || !isSound) return null;
  const { sequence, deviceId } = editStampOf(item);
  const isConfirmation = !isBlank(item['reviewedAt']) && isReviewCleared(item['reviewRequired']);
  const core = item['metadataCore'];
  return {
    id,
    at,
    stamp: { sequence, deviceId: deviceId || pairingId },
    isConfirmation,
    item,
    core: isRecord(core) ? clampIncomingCore(inOwnTerms(core), { isConfirmed: isConfirmation }) : null,
  };
}

function isColumnValue(value: unknown): boolean {
  return value === undefined || value === null || typeof value === 'string' || Number.isFinite(value);
}

/** A core alone is a reading made elsewhere, which says nothing of the document's review. */
function hasMoreThanCore({ core, isConfirmation, item }: MetadataEdit): boolean {
  const others = [...EXTRACTED_FIELDS, 'customMetadata', 'fieldStates', 'rejectedCandidates', 'reviewFields'];
  return core === null || isConfirmation || others.some((name) => item[name] !== undefined);
}

/** The columns that the phone sent, as the record calls them. One that is empty on both sides says nothing. */
function columnValuesOf(item: JsonRecord, document: JsonRecord): JsonRecord {
  const values = EXTRACTED_FIELDS.filter(
    (field) => item[field] !== undefined && !(isBlank(item[field]) && isBlank(document[field])),
  ).map((field) => [RECORD_KEYS[field] ?? field, item[field]]);
  const known: JsonRecord = Object.fromEntries(values);
  return 'docType' in known ? { ...known, docType: docTypeFromName(known['docType']) } : known;
}

/** The descriptive details that a person confirmed on the phone, unless somebody has said otherwise since. */
function confirmedIn(core: MetadataCore | null, merged: MetadataCore | null): JsonRecord {
  if (!core || !merged) return {};
  const confirmed = DESCRIPTIVE_FIELDS.filter(
    (field) =>
      Object.hasOwn(core, field) &&
      core.fieldProvenance?.[field]?.tier === TIER.USER &&
      merged[field] === core[field],
  );
  // The document's own number stands in another place of a core: without one here nobody has cleared it.
  const valueOf = (field: MetadataFieldKey) =>
    NUMBER_FIELDS.includes(field) ? core[field] || valueInCore(merged, field) : core[field];
  return Object.fromEntries(confirmed.map((field) => [field, valueOf(field)]));
}

function chosen(record: JsonRecord, names: readonly string[]): JsonRecord {
  return Object.fromEntries(
    names.filter((name) => Object.hasOwn(record, name)).map((name) => [name, record[name]]),
  );
}

function differences(item: JsonRecord, document: JsonRecord): MetadataConflict['fields'] {
  const columns = EXTRACTED_FIELDS.filter(
    (field) => item[field] !== undefined && textOf(item[field]) !== textOf(document[field]),
  ).map((field) => ({ field, localValue: item[field], winningValue: document[field] ?? null }));
  const described = Object.entries(membersOf(item['reviewFields'])).map(([field, localValue]) => ({
    field,
    localValue,
    winningValue: null,
  }));
  return [...columns, ...described];
}

function conflictOf(
  { id }: MetadataEdit,
  { origin_device_id: device }: ReviewedDocument,
  fields: MetadataConflict['fields'],
): MetadataConflict {
  return { entityType: 'document', entityId: id, winnerDevice: device || 'desktop', fields };
}

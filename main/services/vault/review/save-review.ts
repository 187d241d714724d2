import type { DocumentListRecord, DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { isRecord, type JsonRecord, listOf, membersOf } from '@korvano/shared/json/records.ts';
import { CUSTOM_FIELD_PREFIX } from '@korvano/shared/metadata/canonical-fact-key.ts';
import { isByPerson, withReviewProvenance } from '@korvano/shared/metadata/confirmed-fields.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { KnownValues } from '@korvano/shared/metadata/records/resolved-metadata.ts';
import { withoutClaimOnAdded } from '@korvano/shared/sync/metadata-tier.ts';
import { valueInCore } from '../../../domain/resolved-metadata.ts';
import { ALL_FACTS } from '../../../store/document-store/document-facts.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { type LastDays, lastDaysOf } from '../../../store/documents/known-columns.ts';
import { nextEditStamp } from '../../edit-stamp.ts';
import { renewPreview } from '../../processing-queue/run/stored-preview.ts';
import { storeDayToPay } from '../../readings/day-to-pay.ts';
import { withTypedCurrency } from '../../readings/given-values.ts';
import { keepPayment } from '../../readings/keep-payment.ts';
import { readKnownMetadata } from '../../readings/known-metadata.ts';
import {
  refusedNumbersOf,
  type Settlement,
  settleReadingDecisions,
} from '../../readings/settled-decisions.ts';
import { settleFacts } from '../../readings/settled-facts.ts';
import { buildConfirmedRecord, normalizeReviewFieldStates } from './confirmed-record.ts';
import { normalizeCustomMetadataRows } from './custom-metadata.ts';
import { isSubmitted, provenanceOfReview, type Review, submittedFieldsOf, valueText } from './review.ts';
import { buildReviewedCore } from './reviewed-core.ts';
import { judgeTitle } from './reviewed-title.ts';
import { askForUnclearDates } from './unclear-dates.ts';

/**
 * The one way in which a person's word on a document is stored, whoever brings it: the editor, the page, a question, a phone.
 * A save names what changes. Everything else of the document stays as it was, with its standing: read, doubtful or
 * confirmed. All of a save is stored, or nothing.
 */

/** The word of a person who has looked at the document: it is reviewed from now on. Null for one in the trash. */
export function approveDocument(
  store: DocumentStoreService,
  documentId: string,
  updates: unknown = {},
): DocumentRecord | null {
  return store.db.transaction(() => {
    const word = readWord(store, documentId, membersOf(updates));
    const days = lastDaysOf(store.db, documentId);
    const approved = store.approveDocument(documentId, word.submitted);
    if (!approved) return null;
    const core = storeWord(store, { ...word, approved, days, isWhole: true });
    keepPayment(store, documentId, days);
    if ('paymentDueDate' in word.submitted) storeDayToPay(store, documentId);
    askForUnclearDates(store, documentId, core);
    renewPreview(store, documentId);
    return store.getDocument(documentId);
  });
}

/** The word of a person who was asked about these values alone. Whether the document is reviewed stays as it was. */
export function confirmValues(store: DocumentStoreService, documentId: string, values: JsonRecord): void {
  store.db.transaction(() => {
    const document = store.getListedDocument(documentId);
    if (!document) throw new Error('Document not found.');
    const word = readWord(store, documentId, values);
    const days = lastDaysOf(store.db, documentId);
    storeWord(store, { ...word, approved: { ...document, ...word.submitted }, days, isWhole: false });
    keepPayment(store, documentId, days);
    if ('paymentDueDate' in word.submitted) storeDayToPay(store, documentId);
    renewPreview(store, documentId);
  });
}

function readWord(store: DocumentStoreService, documentId: string, updates: JsonRecord) {
  const document = store.getListedDocument(documentId);
  const known = document ? readKnownMetadata(store, document).values : {};
  const sent = withTypedCurrency(updates, known);
  return { sent, known, submitted: submittedFieldsOf(sent, known) };
}

interface Word extends Pick<Review, 'submitted' | 'isWhole'> {
  readonly sent: JsonRecord;
  readonly approved: DocumentListRecord;
  /** As it was before the save. */
  readonly known: KnownValues;
  readonly days: LastDays;
}

/** Gives the new core. */
function storeWord(
  store: DocumentStoreService,
  { sent, submitted, approved, known, days, isWhole }: Word,
): MetadataCore {
  const { id } = approved;
  store.stampDocument(id);
  const earlier = store.annotationOf(id, 'trusted_metadata_v1') ?? {};
  const confirmed = { ...earlier.overrides, ...earlier.fields };
  const core = store.annotationOf(id, 'metadata_core_v1') ?? {};
  const review: Review = {
    // Whatever came before the review is told by it from what came later.
    savedAt: (isWhole && approved.reviewedAt) || new Date().toISOString(),
    isWhole,
    submitted,
    provenance: provenanceOfReview(sent, submitted, { known, confirmed }),
    approved,
    // The columns are written from these days: what only they knew would else be taken for another one.
    core: withoutClaimOnAdded({ ...days, ...core }, core),
    confirmed,
  };
  const title = judgeTitle(review);
  const fieldStates = isRecord(sent['fieldStates'])
    ? normalizeReviewFieldStates(sent['fieldStates'], review.savedAt)
    : (earlier.fieldStates ?? {});
  const record = buildConfirmedRecord(review, title, {
    earlier,
    fieldStates,
    rejectedCandidates: sent['rejectedCandidates'],
  });
  store.upsertDocumentAnnotation(id, 'trusted_metadata_v1', record);

  const reviewed = withStanding(
    store,
    review,
    { ...buildReviewedCore(review, title, fieldStates), ...refusals(sent, core) },
    Object.keys(record.fields),
  );
  store.upsertDocumentAnnotation(id, 'metadata_core_v1', reviewed);

  const settlement: Settlement = {
    isSettled: (field) => isSubmitted(review, field),
    former: (field) => valueInCore(review.core, field),
  };
  const reliability = store.annotationOf(id, 'extraction_reliability_v1');
  if (reliability)
    store.upsertDocumentAnnotation(
      id,
      'extraction_reliability_v1',
      settleReadingDecisions(reliability, settlement, reviewed),
    );

  const { customMetadata } = sent;
  const stored = store.listDocumentFacts(id, ALL_FACTS);
  const isReplaced = (factKey: string) =>
    Array.isArray(customMetadata) && factKey.startsWith(CUSTOM_FIELD_PREFIX);
  store.replaceDocumentFacts(
    id,
    [
      ...settleFacts(
        stored.filter(({ factKey }) => !isReplaced(factKey)),
        settlement,
        reviewed,
      ),
      // One that stays as it was is no newer for it.
      ...normalizeCustomMetadataRows(customMetadata).map((detail) => ({
        ...detail,
        id: stored.find(({ factKey, value }) => factKey === detail.factKey && value === detail.value)?.id,
      })),
    ],
    { preserveAcceptedIdentifiers: false },
  );
  store.withdrawReread(id);
  store.logAuditEvent('trusted_metadata_saved', id, {
    fields: Object.keys(record.fields),
    source: record.source,
  });
  return reviewed;
}

/** The further numbers that the document doesn't have, these and those of earlier saves. */
function refusals(sent: JsonRecord, core: MetadataCore): Pick<MetadataCore, 'refusedNumbers'> {
  const refused = listOf(sent['refusedNumbers']).map(valueText).filter(Boolean);
  return refused.length > 0 ? { refusedNumbers: [...refusedNumbersOf(core), ...refused] } : {};
}

/** Marks in the core what no reading may replace: everything confirmed, and what the person cleared. Old marks stay as they are. */
function withStanding(
  store: DocumentStoreService,
  review: Review,
  core: MetadataCore,
  confirmedFields: readonly string[],
): MetadataCore {
  const isRenamedParty = core.partyDecision !== (review.core.partyDecision ?? null);
  const standing = [
    ...confirmedFields.filter((field) => !isByPerson(review.core, field)),
    ...Object.keys(review.submitted),
    ...(isRenamedParty ? ['partyDecision'] : []),
    ...(core.refusedNumbers === review.core.refusedNumbers ? [] : ['refusedNumbers']),
  ];
  return withReviewProvenance(core, standing, {
    stamp: { ...nextEditStamp(store), updatedAt: review.savedAt },
    previous: review.core,
  });
}

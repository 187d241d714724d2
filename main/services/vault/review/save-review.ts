import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { isRecord, type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { withReviewProvenance } from '@korvano/shared/metadata/confirmed-fields.ts';
import { withoutClaimOnAdded } from '@korvano/shared/sync/metadata-tier.ts';
import { ALL_FACTS } from '../../../store/document-store/document-facts.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { type LastDays, lastDaysOf } from '../../../store/documents/known-columns.ts';
import { nextEditStamp } from '../../edit-stamp.ts';
import { settleReadingDecisions } from '../../readings/settled-decisions.ts';
import { buildConfirmedRecord, normalizeReviewFieldStates } from './confirmed-record.ts';
import { normalizeCustomMetadataRows } from './custom-metadata.ts';
import {
  coreValue,
  isClaimed,
  provenanceOfReview,
  REVIEW_FIELD_KEYS,
  type Review,
  submittedFieldsOf,
} from './review.ts';
import { buildReviewFacts } from './review-facts.ts';
import { buildReviewedCore } from './reviewed-core.ts';
import { judgeTitle } from './reviewed-title.ts';
import { supersededFacts, withReviewedAmount } from './superseded-facts.ts';

const CORE = 'metadata_core_v1';
const TRUSTED = 'trusted_metadata_v1';
const RELIABILITY = 'extraction_reliability_v1';

/** Stores what a person confirmed, for everything that reads document details: all of it, or nothing. */
export function approveDocument(
  store: DocumentStoreService,
  documentId: string,
  updates: unknown = {},
): DocumentRecord | null {
  return store.db.transaction(() => {
    const sent = membersOf(updates);
    const submitted = submittedFieldsOf(sent);
    const days = lastDaysOf(store.db, documentId);
    const approved = store.approveDocument(documentId, submitted);
    if (!approved) return null;
    store.stampDocument(documentId);
    storeReview(store, sent, submitted, { approved, days });
    return store.getDocument(documentId);
  });
}

function storeReview(
  store: DocumentStoreService,
  sent: JsonRecord,
  submitted: JsonRecord,
  { approved, days }: { readonly approved: DocumentRecord; readonly days: LastDays },
): void {
  const { id } = approved;
  const contentOf = (type: string) => store.getDocumentAnnotationByType(id, type)?.content ?? {};
  const earlier = contentOf(TRUSTED);
  const core = contentOf(CORE);
  const review: Review = {
    savedAt: new Date().toISOString(),
    submitted,
    provenance: provenanceOfReview(sent, submitted),
    approved,
    // The columns are written from these days: what only they knew would else be taken for another one.
    core: withoutClaimOnAdded({ ...days, ...core }, core),
    confirmed: membersOf(earlier['fields']),
  };
  const title = judgeTitle(review);
  const fieldStates = isRecord(sent['fieldStates'])
    ? normalizeReviewFieldStates(sent['fieldStates'], review.savedAt)
    : membersOf(earlier['fieldStates']);
  const record = buildConfirmedRecord(review, title, {
    fieldStates,
    rejectedCandidates: sent['rejectedCandidates'],
  });
  store.upsertDocumentAnnotation(id, TRUSTED, record);

  const reviewed = withStanding(
    store,
    review,
    buildReviewedCore(review, title, fieldStates),
    Object.keys(record.fields),
  );
  store.upsertDocumentAnnotation(id, CORE, reviewed);

  const reliability = store.getDocumentAnnotationByType(id, RELIABILITY);
  if (reliability) {
    const isSettled = (field: string) => isClaimed(review, field);
    const former = (field: string) => coreValue(review, field);
    const settled = settleReadingDecisions(reliability.content, { isSettled, former }, reviewed);
    store.upsertDocumentAnnotation(id, RELIABILITY, settled);
  }

  const isSuperseded = supersededFacts(review, reviewed);
  store.replaceDocumentFacts(
    id,
    [
      ...store
        .listDocumentFacts(id, ALL_FACTS)
        .filter((fact) => !isSuperseded(fact))
        .map(withReviewedAmount(review, reviewed)),
      ...buildReviewFacts(reviewed, title),
      ...normalizeCustomMetadataRows(sent['customMetadata']),
    ],
    { preserveAcceptedIdentifiers: false },
  );
  store.deleteDocumentAnnotationByType(id, 'metadata_preview_v1');
  store.logAuditEvent('trusted_metadata_saved', id, {
    fields: Object.keys(record.fields),
    source: record.source,
  });
}

/** Marks in the core what no reading may replace: everything confirmed, and what the person cleared. */
function withStanding(
  store: DocumentStoreService,
  review: Review,
  core: JsonRecord,
  confirmedFields: readonly string[],
): JsonRecord {
  const claimed = REVIEW_FIELD_KEYS.filter((key) => isClaimed(review, key));
  const isRenamedParty = core['partyDecision'] !== (review.core['partyDecision'] ?? null);
  const standing = [...confirmedFields, ...claimed, ...(isRenamedParty ? ['partyDecision'] : [])];
  return withReviewProvenance(core, standing, {
    stamp: { ...nextEditStamp(store), updatedAt: review.savedAt },
    previous: review.core,
  });
}

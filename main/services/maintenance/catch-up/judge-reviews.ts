import { memberOf } from '@korvano/shared/json/records.ts';
import {
  isUserAccepted,
  PLACEHOLDER_SOURCES,
  SOURCE,
} from '@korvano/shared/metadata/extraction-provenance.ts';
import type { NotificationService } from '../../../notifications/notification-service.ts';
import { refreshPreview } from '../../processing-queue/run/stored-preview.ts';
import { type JudgedReading, restoredReviewOf } from '../../readings/judge-reading.ts';
import { isInWork } from '../jobs/reader-reprocess.ts';
import { buildPolicyFromExtraction } from '../write-gate.ts';
import { passOverDocuments } from './pass-over-documents.ts';
import type { PreviewServices } from './renew-previews.ts';

export interface ReviewServices extends PreviewServices {
  readonly notificationService: Pick<NotificationService, 'settleReview'>;
}

/** Raised whenever the rules ask for fewer looks than before. */
const REVIEW_RULES_VERSION = '3';

/** Judges anew, by what was read of them, the documents that ask for a look. Nothing is read again. Gives how many. */
export async function judgeReviews(services: ReviewServices): Promise<number> {
  let judged = 0;
  await passOverDocuments(services.documentStoreService, {
    section: 'review_judgement',
    version: REVIEW_RULES_VERSION,
    visit(documentId) {
      const isJudged = judgeDocument(services, documentId);
      judged += Number(isJudged);
      return isJudged;
    },
  });
  return judged;
}

function judgeDocument(services: ReviewServices, documentId: string): boolean {
  const { documentStoreService: store } = services;
  const listed = store.getListedDocument(documentId);
  if (!listed?.reviewRequired || listed.status !== 'needs_review' || isUserAccepted(listed)) return false;
  const { extractionSource } = listed;
  const isRead =
    extractionSource !== SOURCE.CLOUD_AI && !PLACEHOLDER_SOURCES.includes(extractionSource ?? '');
  const document = isRead && !isInWork(listed) ? store.getDocument(documentId) : null;
  const core = store.annotationOf(documentId, 'metadata_core_v1');
  const isRestored = restoredReviewOf(store.annotationOf(documentId, 'trusted_metadata_v1')) !== null;
  if (!document || !core?.fieldQuality || isRestored) return false;
  const { fieldQuality } = core;
  const reliability = store.annotationOf(documentId, 'extraction_reliability_v1') ?? {};
  const reading = {
    ...core,
    source: extractionSource,
    confidence: core.confidence,
    needsReview: true,
    financialDecision: reliability.financial,
    dateDecision: reliability.dates,
    ownerDecision: reliability.owner,
    locationDecision: reliability.location,
  } as unknown as JudgedReading;
  const judge = (isUnfamiliar: boolean) =>
    buildPolicyFromExtraction(store, document, {
      ...reading,
      documentFamiliarity: { reviewRequired: isUnfamiliar },
    });
  // That a reading was doubted as a whole is not stored: it shows in details that are sure and were asked all the same.
  const judged = judge(false);
  const still = new Set(judged.detailsToCheck?.map(({ field }) => field));
  const wasUnfamiliar = (reliability.policy?.detailsToCheck ?? []).some(
    ({ field }) => field && !still.has(field) && memberOf(fieldQuality, field)?.status === 'accepted',
  );
  const {
    reviewRequired,
    finalStatus,
    policyReason,
    detailsToCheck = [],
  } = wasUnfamiliar ? judge(true) : judged;
  // Worked out again where a power cut undoes it: what is noted of the pass is stored after it.
  store.db.transactionInPassing(() => {
    if (!reviewRequired) store.updateDocumentStatus(documentId, finalStatus, { reviewRequired });
    const policy = {
      ...reliability.policy,
      reason: policyReason,
      reviewRequired,
      detailsToCheck,
    };
    store.upsertDocumentAnnotation(documentId, 'extraction_reliability_v1', { ...reliability, policy });
    refreshPreview(services, documentId);
  });
  if (!reviewRequired) services.notificationService.settleReview(documentId);
  return true;
}

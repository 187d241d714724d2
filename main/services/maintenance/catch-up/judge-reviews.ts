import { listOf, membersOf } from '@korvano/shared/json/records.ts';
import {
  isUserAccepted,
  PLACEHOLDER_SOURCES,
  SOURCE,
} from '@korvano/shared/metadata/extraction-provenance.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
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
const RELIABILITY = 'extraction_reliability_v1';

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
  const contentOf = (type: string) => membersOf(store.getDocumentAnnotationByType(documentId, type)?.content);
  const core = contentOf('metadata_core_v1');
  if (!document || !core['fieldQuality'] || restoredReviewOf(contentOf('trusted_metadata_v1'))) return false;
  const reliability = contentOf(RELIABILITY);
  const reading = {
    ...core,
    source: extractionSource,
    confidence: core['confidence'],
    needsReview: true,
    financialDecision: reliability['financial'],
    dateDecision: reliability['dates'],
    ownerDecision: reliability['owner'],
    locationDecision: reliability['location'],
  } as unknown as JudgedReading;
  const judge = (isUnfamiliar: boolean) =>
    buildPolicyFromExtraction(store, document, {
      ...reading,
      documentFamiliarity: { reviewRequired: isUnfamiliar },
    });
  // That a reading was doubted as a whole is not stored: it shows in details that are sure and were asked all the same.
  const judged = judge(false);
  const still = new Set(judged.detailsToCheck?.map(({ field }) => field));
  const wasUnfamiliar = listOf(membersOf(reliability['policy'])['detailsToCheck'])
    .map((asked) => textOf(membersOf(asked)['field']))
    .some(
      (field) =>
        !still.has(field) && membersOf(membersOf(core['fieldQuality'])[field])['status'] === 'accepted',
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
      ...membersOf(reliability['policy']),
      reason: policyReason,
      reviewRequired,
      detailsToCheck,
    };
    store.upsertDocumentAnnotation(documentId, RELIABILITY, { ...reliability, policy });
    refreshPreview(services, documentId);
  });
  if (!reviewRequired) services.notificationService.settleReview(documentId);
  return true;
}

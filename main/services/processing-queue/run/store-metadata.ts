import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { ALL_FACTS } from '../../../store/document-store/document-facts.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { lastDaysOf } from '../../../store/documents/known-columns.ts';
import { storeDayToPay } from '../../readings/day-to-pay.ts';
import { restoredReviewOf } from '../../readings/judge-reading.ts';
import { keepPayment } from '../../readings/keep-payment.ts';
import { wordOverReading } from '../../readings/settled-decisions.ts';
import { isReadFact, settleFacts } from '../../readings/settled-facts.ts';
import {
  dropVanishedNames,
  isWeakerReading,
  KEPT_READING_NOTE,
  mergeReadingIntoCore,
  mergeWeakerReading,
  standingAfterReading,
  storeReliability,
} from '../../readings/stored-reading.ts';
import { readUnreadPages } from '../../readings/unread-pages.ts';
import { isConfirmedNow, labelsBeforeRun } from '../earlier-readings.ts';
import { notifyDocumentReady } from '../notices.ts';
import { messageOf } from '../processing-errors.ts';
import type { QueueContext } from '../queue-context.ts';
import { serveOthers } from '../resource-checkpoints.ts';
import { assertMayGoOn, logAuditEvent, updatePipelineStage } from '../run-records.ts';
import type { DocumentRun, ReadDocument, UnderstoodDocument } from './document-run.ts';
import { refreshPreview } from './stored-preview.ts';

export interface StoredMetadata {
  readonly needsReview: boolean;
  readonly hasPreview: boolean;
}

/**
 * Writes everything that was found out about the document, all of it or nothing, makes its preview of that, and tells that
 * it can be used; its search entry is left to the caller. What a person has confirmed by now stands as it is.
 */
export async function storeMetadata(
  context: QueueContext,
  run: DocumentRun,
  read: ReadDocument,
  understood: UnderstoodDocument,
): Promise<StoredMetadata> {
  const { documentId } = run;
  const store = context.documentStoreService;
  run.stage = 'facts';
  const write = () => {
    const formerDays = lastDaysOf(store.db, documentId);
    // Only now is there a reading to take the place of what the person agreed to lose.
    const isLetGo = store.clearConfirmationForReread(documentId);
    const isConfirmed = isConfirmedNow(store, documentId);
    const isAsked = readUnreadPages(store, documentId) !== null;
    const earlier = run.priorRow && { ...run.priorRow, ...(isAsked && { reviewRequired: true }) };
    // What is known with the earlier reading may be the word that the person let go.
    if (!isConfirmed && !isLetGo && earlier && isWeakerReading(earlier, understood.extraction))
      return keepEarlierReading(context, run, earlier, understood);
    const needsReview = !isConfirmed && understood.decision.reviewRequired;
    writeDetails(store, run, understood, isConfirmed);
    saveFacts(context, documentId, understood, isConfirmed);
    const isSurer = !isAsked && earlier && read.reading.confidence > (earlier.ocrConfidence ?? 1);
    if (isSurer) dropVanishedNames(store, documentId, read.reading.rawText);
    mergeReadingIntoCore(store, read.document, understood);
    saveReliability(context, documentId, understood, needsReview);
    // Of a newer file an earlier day may be that of another bill.
    if (isLetGo) keepPayment(store, documentId, formerDays);
    // The record has this reading's day once the decisions of the former one are gone.
    storeDayToPay(store, documentId);
    return { needsReview };
  };
  // It reaches the disk with the notice that tells of it, and until the job is completed the document would be read again.
  const written = store.withoutIndexing(() => store.db.transactionInPassing(write));
  await serveOthers(context, documentId);
  const stored = understood.isCloudReading ? await judgeCloudDays(context, documentId, written) : written;
  saveDuplicateSignature(context, documentId);
  await serveOthers(context, documentId);
  const hasPreview = showMetadata(context, documentId, read.reading.rawText);
  await serveOthers(context, documentId);
  const status = stored.needsReview ? 'needs_review' : 'ready';
  logAuditEvent(context, 'metadata_core_ready', documentId, { status, reviewRequired: stored.needsReview });
  notifyDocumentReady(context, documentId, stored.needsReview);
  return { ...stored, hasPreview };
}

/** The phone's details stand without them too. */
async function judgeCloudDays(
  context: QueueContext,
  documentId: string,
  written: Pick<StoredMetadata, 'needsReview'>,
): Promise<Pick<StoredMetadata, 'needsReview'>> {
  try {
    await context.judgeCloudDays?.(documentId);
  } catch (error) {
    const reason = messageOf(error) ?? 'unknown';
    logAuditEvent(context, 'cloud_days_not_judged', documentId, { reason });
  }
  assertMayGoOn(context, documentId);
  const document = context.documentStoreService.getListedDocument(documentId);
  return document ? { needsReview: document.reviewRequired } : written;
}

/** Without its model this computer reads less than it did: what the model had found stays, and nothing is lost. */
function keepEarlierReading(
  context: QueueContext,
  { documentId, notes }: DocumentRun,
  priorRow: DocumentListRecord,
  understood: UnderstoodDocument,
): Pick<StoredMetadata, 'needsReview'> {
  const store = context.documentStoreService;
  notes.push(KEPT_READING_NOTE);
  mergeWeakerReading(store, priorRow, understood, notes);
  updatePipelineStage(context, documentId, 'facts', 'succeeded', KEPT_READING_NOTE);
  return { needsReview: priorRow.reviewRequired };
}

/** A confident run clears the question for a review, but only a person's review has a time. */
function writeDetails(
  store: DocumentStoreService,
  run: DocumentRun,
  { extraction, decision }: UnderstoodDocument,
  isConfirmed: boolean,
): void {
  run.notes.push(`Decision policy: ${decision.policyReason} (${decision.confidenceBand})`);
  const { notes, documentId } = run;
  if (isConfirmed) {
    const labels = labelsBeforeRun(run.priorRow, store.getListedDocument(documentId));
    store.updateDocumentStatus(documentId, 'ready', { notes, ...labels });
    return;
  }
  store.updateDocumentStatus(documentId, decision.finalStatus, {
    ...standingAfterReading(extraction, decision),
    ...confirmationOf(store, documentId),
    notes,
  });
}

/** What a person had reviewed before their file came back from a version is reviewed again, once that file has been read. */
function confirmationOf(store: DocumentStoreService, documentId: string): { readonly reviewedAt?: string } {
  const trusted = store.annotationOf(documentId, 'trusted_metadata_v1');
  const reviewedAt = restoredReviewOf(trusted);
  return reviewedAt ? { reviewedAt } : {};
}

/**
 * A confirmed document keeps the facts of the reading that was confirmed. One that was confirmed while it was read for the
 * first time has none yet: it gets these, beside the person's.
 */
function saveFacts(
  context: QueueContext,
  documentId: string,
  { extraction }: UnderstoodDocument,
  isConfirmed: boolean,
): void {
  const store = context.documentStoreService;
  updatePipelineStage(context, documentId, 'facts', 'running', 'Saving extracted facts.');
  const stored = store.listDocumentFacts(documentId, ALL_FACTS);
  const core = store.annotationOf(documentId, 'metadata_core_v1') ?? {};
  const saved =
    isConfirmed && stored.some(isReadFact)
      ? stored
      : store.replaceDocumentFacts(
          documentId,
          settleFacts(extraction.facts, wordOverReading(core, extraction), core),
        );
  updatePipelineStage(context, documentId, 'facts', 'succeeded', `${saved.length} fact(s) saved.`);
}

/** The decisions behind the values, for the screens and the searches that explain them. */
function saveReliability(
  context: QueueContext,
  documentId: string,
  { extraction, decision }: UnderstoodDocument,
  reviewRequired: boolean,
): void {
  if (!extraction.financialDecision) return;
  const store = context.documentStoreService;
  try {
    storeReliability(store, documentId, { extraction, decision, reviewRequired });
  } catch (error) {
    logAuditEvent(context, 'extraction_reliability_annotation_failed', documentId, {
      reason: messageOf(error) ?? 'unknown',
    });
  }
}

function saveDuplicateSignature(context: QueueContext, documentId: string): void {
  const store = context.documentStoreService;
  try {
    const signature = store.buildDuplicateSignatureForDocument(documentId);
    if (signature) store.upsertDuplicateSignature(documentId, signature);
  } catch (error) {
    logAuditEvent(context, 'duplicate_signature_failed', documentId, {
      reason: messageOf(error) ?? 'unknown',
    });
  }
}

function showMetadata(context: QueueContext, documentId: string, rawText: string): boolean {
  try {
    if (!refreshPreview(context, documentId, rawText)) return false;
    updatePipelineStage(context, documentId, 'preview', 'succeeded', 'Document summary updated.');
    return true;
  } catch (error) {
    logAuditEvent(context, 'metadata_preview_generation_failed', documentId, {
      reason: messageOf(error) ?? 'metadata preview generation failed',
    });
    return false;
  }
}

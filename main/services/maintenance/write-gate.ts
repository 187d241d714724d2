import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { isUserAccepted } from '@korvano/shared/metadata/extraction-provenance.ts';
import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import type { ReviewDecision } from '../../domain/review-decision.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { logExtractionDebug } from '../extraction-debug-log.ts';
import { refreshPreview } from '../processing-queue/run/stored-preview.ts';
import { storeDayToPay } from '../readings/day-to-pay.ts';
import { type JudgedReading, judgeReading } from '../readings/judge-reading.ts';
import {
  isWeakerReading,
  KEPT_READING_NOTE,
  mergeReadingIntoCore,
  mergeWeakerReading,
  standingAfterReading,
  storeReliability,
} from '../readings/stored-reading.ts';
import { readUnreadPages } from '../readings/unread-pages.ts';
import type { MaintenanceServices } from './maintenance-services.ts';

const UNSURE_READING = 0.7;

/** Whether a document may be used as maintenance has read it anew. */
export function buildPolicyFromExtraction(
  store: Pick<DocumentStoreService, 'annotationOf'>,
  {
    id,
    ocrConfidence,
    rawText,
  }: Pick<DocumentRecord, 'id' | 'ocrConfidence'> & Partial<Pick<DocumentRecord, 'rawText'>>,
  reading: JudgedReading,
): ReviewDecision {
  const confidence = ocrConfidence ?? 0;
  const hasUnreadPages = readUnreadPages(store, id) !== null;
  return judgeReading(
    { rawText, confidence, needsReview: confidence < UNSURE_READING, hasUnreadPages },
    reading,
  );
}

/**
 * The one way in which maintenance replaces what was read of a document. Judges the document as it is stored now, since a
 * person may have confirmed it while it was read: then nothing changes, and the caller is not told. All of it is written,
 * or nothing.
 */
export function applyExtractionToDocument(
  services: MaintenanceServices,
  { id, notes }: Pick<DocumentRecord, 'id' | 'notes'>,
  extraction: MetadataExtractionResult,
  policy: ReviewDecision,
  { reason }: { readonly reason?: string } = {},
): void {
  const { documentStoreService: store } = services;
  const document = store.getListedDocument(id);
  const isConfirmed = isUserAccepted(document);
  logExtractionDebug('write-gate', {
    documentId: id,
    allowed: !isConfirmed,
    reason: isConfirmed ? 'user_accepted' : 'not_accepted',
    reviewedAt: document?.reviewedAt ?? null,
    source: extraction.source || null,
  });
  if (isConfirmed) {
    store.logAuditEvent('extraction_write_refused', id, { reason: 'user_accepted' });
    return;
  }
  if (!document) throw new Error('Document not found.');

  const decided = `Decision policy: ${policy.policyReason} (${policy.confidenceBand})`;
  const lines = notes.map(String);
  const told = [...lines, ...(lines.includes(decided) ? [] : [decided]), ...(reason ? [reason] : [])];
  store.db.transaction(() => {
    if (isWeakerReading(document, extraction))
      mergeWeakerReading(store, document, { extraction }, [...told, KEPT_READING_NOTE]);
    else {
      store.updateDocumentStatus(id, policy.finalStatus, {
        ...standingAfterReading(extraction, policy),
        notes: told,
        reviewedAt: null,
      });
      storeReliability(store, id, { extraction, decision: policy, reviewRequired: policy.reviewRequired });
      mergeReadingIntoCore(store, document, { extraction });
      store.replaceDocumentFacts(id, extraction.facts ?? []);
      storeDayToPay(store, id);
    }
    refreshPreview(services, id);
  });
}

import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { classifySource, isUserAccepted } from '@korvano/shared/metadata/extraction-provenance.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { getResourceCheckpoint } from './checkpoint-record.ts';

/** While a run holds the document. */
const RUN_STATUSES: readonly string[] = ['ocr_processing', 'extracting'];

export function isRunStatus(status: string): boolean {
  return RUN_STATUSES.includes(status);
}

/**
 * The document as it was before its run. The status of a run that never ended is no reading: the one before it is on
 * record.
 */
export function rowBeforeRun(
  store: DocumentStoreService,
  row: DocumentListRecord | null,
): DocumentListRecord | null {
  if (!row || !isRunStatus(row.status)) return row;
  return { ...row, ...getResourceCheckpoint(store, row.id).priorReading };
}

/** The status that the document earned by a reading; none when it has not been read. */
export function readingStatusBefore(
  priorRow: DocumentListRecord | null,
): 'ready' | 'needs_review' | undefined {
  const status = priorRow?.status;
  const isRead = classifySource(priorRow?.extractionSource) === 'desktop';
  return isRead && (status === 'ready' || status === 'needs_review') ? status : undefined;
}

/** The labels that go back with a kept status, unless the run got as far as writing its own. */
export function labelsBeforeRun(
  priorRow: DocumentListRecord | null,
  current: DocumentListRecord | null,
): Partial<Pick<DocumentListRecord, 'extractionSource' | 'textSource'>> {
  return {
    ...(classifySource(current?.extractionSource) !== 'desktop' && {
      extractionSource: priorRow?.extractionSource,
    }),
    ...(current?.textSource === 'processing' && { textSource: priorRow?.textSource ?? null }),
  };
}

/**
 * Whether a person has confirmed the document by now; nothing of a run may then be written over their word. To be asked
 * again at each write, since they may do so at any moment.
 */
export function isConfirmedNow(store: DocumentStoreService, documentId: string): boolean {
  const isConfirmed = isUserAccepted(store.getListedDocument(documentId));
  if (isConfirmed) store.logAuditEvent('extraction_write_refused', documentId, { reason: 'user_accepted' });
  return isConfirmed;
}

import type { ReaderReprocessStatus } from '@korvano/shared/bridge/maintenance-jobs.ts';
import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { isUserAccepted } from '@korvano/shared/metadata/extraction-provenance.ts';
import type { MaintainedDocument } from '../../../store/document-store/maintained-documents.ts';
import { normalizeExtension, SUPPORTED_EXTENSIONS } from '../../document-parsing/document-formats.ts';
import type { MaintenanceServices } from '../maintenance-services.ts';
import type { RunningJob } from './job-slot.ts';

const IN_WORK: ReadonlySet<string> = new Set(['queued', 'ocr_processing', 'extracting']);
const NOTE = 'Queued for reader reprocess';

/** Whether the queue has it, which will write whatever is to be known of it. */
export const isInWork = ({ status }: Pick<DocumentListRecord, 'status'>): boolean =>
  IN_WORK.has(status.toLowerCase());

/** Sends documents back to the readers. Those that a person confirmed, or that are being read, are passed over. */
export async function runReaderReprocess(
  { documentStoreService: store, processingQueueService }: MaintenanceServices,
  job: RunningJob<ReaderReprocessStatus>,
): Promise<void> {
  const { documentId, includeAlreadyProcessed, maxDocuments } = job.status;
  store.logAuditEvent('reader_reprocess_started', null, {
    maxDocuments,
    documentId,
    includeAlreadyProcessed,
  });
  const documents = documentId
    ? named(documentId)
    : store.listForReaders(maxDocuments, includeAlreadyProcessed);
  job.update({ scanned: documents.length });
  const count = (name: 'queued' | 'skippedAlreadyProcessed' | 'skippedActive' | 'skippedUnsupported') =>
    job.update({ [name]: job.status[name] + 1 });
  await job.forEach(
    documents,
    ({ id }) => {
      const document = store.getListedDocument(id);
      if (!document) return;
      if (isInWork(document)) return count('skippedActive');
      if (!SUPPORTED_EXTENSIONS.has(normalizeExtension(document.extension)))
        return count('skippedUnsupported');
      if (isUserAccepted(document)) {
        store.logAuditEvent('reader_reprocess_skipped_confirmed', id, { reason: 'user_accepted' });
        return count('skippedAlreadyProcessed');
      }
      const notes = document.notes.map(String);
      store.updateDocumentStatus(id, 'queued', {
        textSource: 'pending',
        extractionSource: 'pending',
        reviewRequired: true,
        reviewedAt: null,
        notes: notes.includes(NOTE) ? notes : [...notes, NOTE],
      });
      processingQueueService.enqueue({
        documentId: id,
        extension: document.extension || '.bin',
        forceMetadataRead: true,
      });
      return count('queued');
    },
    ({ id }, reason) => {
      job.update({ lastError: reason });
      store.logAuditEvent('reader_reprocess_enqueue_failed', id, { reason });
    },
  );

  function named(id: string): MaintainedDocument[] {
    const document = store.getListedDocument(id);
    return document ? [{ id, name: document.originalName }] : [];
  }
}

import { isUserAccepted } from '@korvano/shared/metadata/extraction-provenance.ts';
import { createReaderError, isDocumentPasswordError } from '../document-parsing/reader-errors.ts';
import { isRunStatus } from '../processing-queue/earlier-readings.ts';
import { loadPlaintextForProcessing } from './document-bytes.ts';
import { liveDocument, type VaultContext } from './vault-context.ts';

export async function unlockAndProcessDocument(
  context: VaultContext,
  id: string,
  documentPassword: string,
): Promise<{ readonly ok: true; readonly documentId: string; readonly status: 'queued' }> {
  const documentId = id.trim();
  if (!documentId) throw new Error('Document id is required.');
  if (!documentPassword)
    throw createReaderError('document_password_required', 'Document password is required.');
  if (liveDocument(context, documentId).extension.trim().toLowerCase() !== '.pdf')
    throw new Error('Password unlock is currently supported for PDF documents.');

  const queue = context.processingQueueService;
  if (!queue.enqueuePasswordProtectedRetry) throw new Error('Document unlock is unavailable.');
  const { plaintext, extension } = await loadPlaintextForProcessing(context, documentId);
  try {
    await queue.enqueuePasswordProtectedRetry({ documentId, extension, plaintext, documentPassword });
  } catch (error) {
    if (isDocumentPasswordError(error)) queue.markDocumentPasswordRequired?.(documentId, error);
    throw error;
  } finally {
    plaintext.fill(0);
  }
  showAsQueued(context, documentId);
  return { ok: true, documentId, status: 'queued' };
}

/** Its reading may have begun by now; then the document says so itself. */
function showAsQueued({ documentStoreService: store }: VaultContext, documentId: string): void {
  const document = store.getDocument(documentId);
  if (!document || isRunStatus(document.status)) return;
  store.updateDocumentStatus(documentId, 'queued', {
    notes: ['Document password received locally. Processing queued.'],
    textSource: 'processing',
    ...(!isUserAccepted(document) && { extractionSource: 'pending', reviewRequired: true }),
  });
}

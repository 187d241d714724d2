import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type { QueueContext } from './queue-context.ts';
import { notifyDocumentsChanged } from './run-records.ts';

export function notifyProcessingFailure(context: QueueContext, documentId: string, sentence: string): void {
  context.notificationService?.notifyProcessingFailure(documentOf(context, documentId), sentence);
}

/** The document can be used now. */
export function notifyDocumentReady(context: QueueContext, documentId: string, needsReview: boolean): void {
  context.notificationService?.notifyDocumentReady(documentOf(context, documentId), needsReview);
  notifyDocumentsChanged(context);
}

export function notifyIndexRepairNeeded(context: QueueContext, documentId: string, reason: string): void {
  context.notificationService?.notifyIndexRepairNeeded(documentOf(context, documentId), reason);
}

/** Null for a document that cannot be read. */
function documentOf({ documentStoreService }: QueueContext, documentId: string): DocumentListRecord | null {
  try {
    return documentStoreService.getListedDocument(documentId);
  } catch {
    return null;
  }
}

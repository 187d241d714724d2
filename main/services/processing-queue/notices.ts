import type { NoticeDocument } from '../../notifications/notices.ts';
import { readUnreadPages } from '../readings/unread-pages.ts';
import { messageOf } from './processing-errors.ts';
import type { QueueContext } from './queue-context.ts';
import { notifyDocumentsChanged } from './run-records.ts';

export function notifyProcessingFailure(context: QueueContext, documentId: string, sentence: string): void {
  context.notificationService?.notifyProcessingFailure(documentOf(context, documentId), sentence);
  notifyDocumentsChanged(context);
}

/** The document can be used now. Of one among many the person is told once all of them have been read. */
export function notifyDocumentReady(context: QueueContext, documentId: string, needsReview: boolean): void {
  context.notificationService?.settleFailure?.(documentId);
  if (!needsReview) context.notificationService?.settleReview?.(documentId);
  const { ready, running, waiting } = context.state;
  const isAlone = ready.size === 0 && running.size <= 1 && waiting.list.length === 0;
  if (isAlone) context.notificationService?.notifyDocumentReady(documentOf(context, documentId), needsReview);
  else ready.set(documentId, needsReview);
  notifyDocumentsChanged(context);
}

/** Nothing runs or waits any more: one notice for all that were read since the queue was last empty. */
export function notifyQueueEmpty(context: QueueContext): void {
  notifyDocumentsReady(context);
  try {
    context.notificationService?.settleImports?.();
  } catch (error) {
    console.warn('[processing-queue] a notice could not be taken back:', messageOf(error));
  }
}

/** Of those that were read since it was last told. */
export function notifyDocumentsReady(context: QueueContext): void {
  const { ready } = context.state;
  const read = [...ready];
  ready.clear();
  const [first] = read;
  if (!first) return;
  try {
    if (read.length === 1)
      context.notificationService?.notifyDocumentReady(documentOf(context, first[0]), first[1]);
    else
      context.notificationService?.notifyDocumentsReady({
        total: read.length,
        toReview: read.filter(([, needsReview]) => needsReview).length,
      });
  } catch (error) {
    console.warn('[processing-queue] could not tell what was read:', messageOf(error));
  }
}

export function notifyIndexRepairNeeded(context: QueueContext, documentId: string, reason: string): void {
  context.notificationService?.notifyIndexRepairNeeded(documentOf(context, documentId), reason);
}

/** Null for a document that cannot be read. */
function documentOf(
  { documentStoreService: store }: QueueContext,
  documentId: string,
): NoticeDocument | null {
  try {
    const document = store.getListedDocument(documentId);
    return (
      document && {
        ...document,
        documentTitle: store.getDocumentTitle(documentId),
        isReadInPart: readUnreadPages(store, documentId) !== null,
      }
    );
  } catch {
    return null;
  }
}

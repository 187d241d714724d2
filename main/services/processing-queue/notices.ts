import type { NoticeDocument } from '../../notifications/notices.ts';
import { readUnreadPages } from '../readings/unread-pages.ts';
import { messageOf } from './processing-errors.ts';
import type { QueueContext } from './queue-context.ts';
import { notifyDocumentsChanged } from './run-records.ts';

/** Of one among many the person is told once all of them have ended. */
export function notifyProcessingFailure(context: QueueContext, documentId: string, sentence: string): void {
  if (isAlone(context))
    context.notificationService?.notifyProcessingFailure(documentOf(context, documentId), sentence);
  else context.state.failed.set(documentId, sentence);
  notifyDocumentsChanged(context);
}

/** The document can be used now. Of one among many the person is told once all of them have ended. */
export function notifyDocumentReady(context: QueueContext, documentId: string, needsReview: boolean): void {
  context.notificationService?.settleFailure?.(documentId);
  if (!needsReview) context.notificationService?.settleReview?.(documentId);
  const { ready, failed } = context.state;
  failed.delete(documentId);
  if (isAlone(context))
    context.notificationService?.notifyDocumentReady(documentOf(context, documentId), needsReview);
  else ready.set(documentId, needsReview);
  notifyDocumentsChanged(context);
}

const isAlone = ({ state: { ready, failed, running, waiting } }: QueueContext): boolean =>
  ready.size + failed.size === 0 && running.size <= 1 && waiting.list.length === 0;

/** Nothing runs or waits any more: one notice for all that were read since the queue was last empty, and one for the others. */
export function notifyQueueEmpty(context: QueueContext): void {
  notifyTogether(context);
  try {
    context.notificationService?.settleImports?.();
  } catch (error) {
    console.warn('[processing-queue] a notice could not be taken back:', messageOf(error));
  }
}

/** Of those that were read, or could not be, since it was last told. */
export function notifyTogether(context: QueueContext): void {
  notifyDocumentsReady(context);
  notifyFailures(context);
}

function notifyFailures(context: QueueContext): void {
  const { state, notificationService } = context;
  const failures = [...state.failed].map(([id, sentence]) => ({ id, sentence }));
  state.failed.clear();
  const [first] = failures;
  if (!first) return;
  try {
    if (failures.length === 1)
      notificationService?.notifyProcessingFailure(documentOf(context, first.id), first.sentence);
    else notificationService?.notifyProcessingFailures(failures);
  } catch (error) {
    console.warn('[processing-queue] could not tell what was not read:', messageOf(error));
  }
}

function notifyDocumentsReady(context: QueueContext): void {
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

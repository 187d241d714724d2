import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { lastDaysOf } from '../../store/documents/known-columns.ts';
import { renewPreview } from '../processing-queue/run/stored-preview.ts';
import { storeDayToPay } from '../readings/day-to-pay.ts';
import type { Mark } from '../readings/place-in-plan.ts';

/**
 * Part of every write that notes a date as dealt with, or takes that back: a paper that is paid in parts goes on to the next
 * one, or back. Without a mark those of earlier builds count. Gives the day to pay, where it is another one now.
 */
export function settleMarks(store: DocumentStoreService, documentId: string, mark?: Mark): string | null {
  const dayToPay = () => lastDaysOf(store.db, documentId).paymentDueDate;
  const former = dayToPay();
  storeDayToPay(store, documentId, mark);
  const day = dayToPay();
  if (day === former) return null;
  renewPreview(store, documentId);
  return day;
}

/** The same for the copies of a document: they get its marks when it goes, and lose theirs with it. */
export function settleMarksOfCopies(store: DocumentStoreService, documentId: string, mark: Mark): void {
  for (const { id } of store.readPaperStanding(documentId).copies) settleMarks(store, id, mark);
}

import { addDaysIso } from '@korvano/shared/expiry/expiry-policy.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { type LastDays, lastDaysOf } from '../../store/documents/known-columns.ts';
import { SAME_PAYMENT_DAYS } from '../../store/documents/paid-days.ts';

/** With the days before a correction, or before one was let go: what was paid stays so. */
export function keepPayment(
  store: DocumentStoreService,
  documentId: string,
  { paymentDueDate: former }: LastDays,
): void {
  const { paymentDueDate: day } = lastDaysOf(store.db, documentId);
  if (!former || !day || day === former || day > (addDaysIso(former, SAME_PAYMENT_DAYS) ?? '')) return;
  if (store.isPaid(documentId, former) && !store.isPaid(documentId, day)) store.ackPayment(documentId);
}

import { ALL_FACTS } from '../../store/document-store/document-facts.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { lastDaysOf } from '../../store/documents/known-columns.ts';

const KEY = 'payment_due_date';
const FACT = { factKey: KEY, label: 'Payment Due Date', category: 'date', valueType: 'date' } as const;

/**
 * Alerts tell by a fact which day is one to pay. What the cloud service or a phone has given has none, and a reading of this
 * computer that doesn't find the day leaves it standing without.
 */
export function storeDayToPay(store: DocumentStoreService, documentId: string): void {
  const value = lastDaysOf(store.db, documentId).paymentDueDate;
  const facts = store.listDocumentFacts(documentId, ALL_FACTS);
  const former = facts.find(({ factKey }) => factKey === KEY);
  if (!value || value === former?.value) return;
  store.replaceDocumentFacts(documentId, [
    ...facts.filter(({ factKey }) => factKey !== KEY),
    { ...FACT, ...former, value, normalizedValue: value, evidenceQuote: null },
  ]);
}

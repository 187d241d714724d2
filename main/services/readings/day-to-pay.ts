import { coerceDate } from '@korvano/shared/metadata/value-coercion.ts';
import { ALL_FACTS } from '../../store/document-store/document-facts.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

const KEY = 'payment_due_date';
const FACT = { factKey: KEY, label: 'Payment Due Date', category: 'date', valueType: 'date' } as const;

/** Alerts tell by a fact which day is one to pay: it follows the day that came from another device. */
export function storeDayToPay(store: DocumentStoreService, documentId: string, given: unknown): void {
  const value = coerceDate(given);
  const facts = store.listDocumentFacts(documentId, ALL_FACTS);
  const former = facts.find(({ factKey }) => factKey === KEY);
  if (!value || value === former?.value) return;
  store.replaceDocumentFacts(documentId, [
    ...facts.filter(({ factKey }) => factKey !== KEY),
    { ...FACT, ...former, value, normalizedValue: value, evidenceQuote: null },
  ]);
}

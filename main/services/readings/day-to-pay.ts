import { ALL_FACTS } from '../../store/document-store/document-facts.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { lastDaysOf } from '../../store/documents/known-columns.ts';
import { PLANNED } from '../../store/documents/paid-days.ts';
import type { PaperPlans } from './paper-plans.ts';
import { type Mark, settlePlaceInPlan } from './place-in-plan.ts';

const KEY = 'payment_due_date';
const FACT = { factKey: KEY, label: 'Payment Due Date', category: 'date', valueType: 'date' } as const;

/**
 * Part of every write after which another day may be the one to pay: a reading, a person's word, a mark that something is paid.
 * Alerts tell by a fact which day is one to pay. What the cloud service or a phone has given has none, and a reading of this
 * computer that doesn't find the day leaves it standing without. Of a paper that is paid in parts each has its own.
 */
export function storeDayToPay(
  store: DocumentStoreService,
  documentId: string,
  mark?: Mark,
  plans?: PaperPlans,
): void {
  // In the Trash a bill keeps its plan for the longer paper that tells of it now.
  if (!store.getListedDocument(documentId)) return;
  const parts = settlePlaceInPlan(store, documentId, mark, plans);
  const value = lastDaysOf(store.db, documentId).paymentDueDate;
  const facts = store.listDocumentFacts(documentId, ALL_FACTS);
  const former = facts.filter(({ factKey }) => factKey === KEY);
  const own = former.find(({ source }) => source !== PLANNED);
  // Of several bills in one file a person may take away the day of one.
  const day = own && (!value || parts.includes(own.value)) ? own.value : value;
  const others = parts.filter((part) => part !== day);
  const known = former.filter((fact) => fact !== own).map((fact) => fact.value);
  if ((own?.value ?? null) === day && isSameList(others, known)) return;
  const toPay =
    own?.value === day ? own : { ...FACT, ...own, value: day, normalizedValue: day, evidenceQuote: null };
  store.replaceDocumentFacts(documentId, [
    ...facts.filter(({ factKey }) => factKey !== KEY),
    ...(day ? [toPay] : []),
    // The application's own note: no other paper is compared by it.
    ...others.map((part) => ({ ...FACT, category: 'system', source: PLANNED, value: part })),
  ]);
}

const isSameList = (some: readonly string[], others: readonly string[]): boolean =>
  [...some].sort().join() === [...others].sort().join();

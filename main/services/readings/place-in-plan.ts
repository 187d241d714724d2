import { localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { type PlannedPart, readPaymentPlan } from '@korvano/shared/metadata/last-days/payment-plan.ts';
import { withoutClaimOnAdded } from '@korvano/shared/sync/metadata-tier.ts';
import { isoDay, localDay } from '@korvano/shared/time/calendar-days.ts';
import { NEXT_PART, type NextPart, nextPartOf, sumNow, withoutNextPart } from '../../domain/next-part.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { lastDaysOf } from '../../store/documents/known-columns.ts';
import { readMetadataBeforeParts } from './known-metadata.ts';

const CORE = 'metadata_core_v1';
const RELIABILITY = 'extraction_reliability_v1';

/** A person has just noted something as paid, or taken that back. */
export interface Mark {
  /** The day that was taken back; null for all of them. */
  readonly reopened?: string | null;
}

/** A paper with a day to pay, as far as its plan is concerned. */
interface Bill {
  /** The day that was read or said. */
  readonly first: string;
  readonly amount: string;
  readonly isByPerson: boolean;
  readonly noted: NextPart | null;
}

/**
 * Notes which part of its plan a paper has come to: the next one that nobody has paid, or else the last one. Gives the days of
 * this part and of those that are paid.
 */
export function settlePlaceInPlan(
  store: DocumentStoreService,
  documentId: string,
  mark: Mark | undefined,
): readonly string[] {
  const bill = readBill(store, documentId);
  const { first, amount, noted } = bill;
  const reopened = mark?.reopened;
  const isPaid = (day: string) => store.isPaid(documentId, day);
  if (!noted && !isPaid(first) && !(reopened && reopened < first)) return [];

  const { plan, from } = findPlan(store, documentId, bill, reopened);
  // An earlier build took it for settled with its first part: nobody is asked for what was to be paid since.
  const wasSettled = !mark && !noted;
  const asked = plan.filter(({ day }) => day >= (wasSettled ? localIsoDate(new Date()) : from));
  const next = asked.find(({ day }) => !isPaid(day)) ?? (wasSettled ? undefined : plan.at(-1));
  const sums = [...new Set([...(noted?.sums ?? []), ...plan.flatMap(({ sum }) => sum ?? [])])];
  const other = next && { after: first, ...next, sums };
  // Whoever finds the day of a later part right has not said so of the sum that was read.
  const part = other && (next.day !== first || sumNow(amount, other) !== amount) ? other : null;
  if (JSON.stringify(part) !== JSON.stringify(noted)) storeNextPart(store, documentId, part);
  return plan.map(({ day }) => day).filter((day) => day === next?.day || isPaid(day));
}

function readBill(store: DocumentStoreService, documentId: string): Bill {
  const document = store.getListedDocument(documentId);
  const { paymentDueDate: due, amount } = document ? readMetadataBeforeParts(store, document).fields : {};
  const reliability = store.getDocumentAnnotationByType(documentId, RELIABILITY)?.content;
  return {
    first: due?.value ?? '',
    amount: amount?.value ?? '',
    isByPerson: due?.source === 'trusted_metadata_v1' || due?.source === 'manual_review',
    noted: nextPartOf(reliability?.['dates']),
  };
}

/**
 * The plan of the paper, and the day from which on its next part is looked for. A mark that was taken back brings its part back.
 * A reading that has gone on by itself, as time passes, loses no part; a person who names another day means that one.
 */
function findPlan(
  store: DocumentStoreService,
  documentId: string,
  { first, isByPerson, noted }: Bill,
  reopened: string | null | undefined,
): { readonly plan: readonly PlannedPart[]; readonly from: string } {
  const document = store.getDocument(documentId);
  const cameOn = isoDay(localDay(new Date(document?.importedAt || Date.now())));
  const place = noted && (noted.after === first || !isByPerson) ? noted.day : first;
  for (const from of reopened === null ? [first] : [reopened, place, first]) {
    if (!from) continue;
    const plan = readPaymentPlan(document?.rawText ?? '', from < first ? from : first, cameOn);
    if ([from, first].every((known) => plan.some(({ day }) => day === known))) return { plan, from };
  }
  return { plan: [], from: first };
}

function storeNextPart(store: DocumentStoreService, documentId: string, part: NextPart | null): void {
  const core = store.getDocumentAnnotationByType(documentId, CORE)?.content;
  // The columns get another day: of a reading that names no end, the former one would be taken for it.
  const { expiryDate, renewalDate } = lastDaysOf(store.db, documentId);
  const complete = { expiryDate, renewalDate, ...core };
  if (core && Object.keys(complete).length > Object.keys(core).length)
    store.upsertDocumentAnnotation(documentId, CORE, withoutClaimOnAdded(complete, core));
  const reliability = membersOf(store.getDocumentAnnotationByType(documentId, RELIABILITY)?.content);
  const dates = withoutNextPart(reliability['dates']);
  store.upsertDocumentAnnotation(documentId, RELIABILITY, {
    ...reliability,
    dates: part ? { ...dates, [NEXT_PART]: part } : dates,
  });
}

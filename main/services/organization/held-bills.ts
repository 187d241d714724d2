import { holdsText } from '@korvano/shared/duplicates/same-stretch.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { forgetHeldBill, noteHeldBill } from '../../store/documents/held-bills.ts';
import { lastDaysOf } from '../../store/documents/known-columns.ts';
import { readPartStay, storePartStay } from '../../store/documents/part-stays.ts';
import { settleMarks } from '../reminders/settle-marks.ts';

/** What is longer is a book or a binder, and no letter. */
const LONGEST_TEXT = 200_000;

/** A paper that was compared with the document, and which of the two shows a part of the other, where they are copies. */
export interface ComparedPaper {
  readonly id: string;
  readonly partId: string | null;
}

/**
 * Notes which of these papers has the document in it, or lies in it, where both are to be paid, and settles what the longer ones ask
 * for by themselves.
 */
export async function noteHeldBills(
  store: DocumentStoreService,
  documentId: string,
  others: readonly ComparedPaper[],
): Promise<void> {
  const text = readBillText(store, documentId);
  const turns = new WorkInTurns();
  const holders = new Set<string>();
  const perhapsHeld: (readonly [holderId: string, partId: string])[] = [];
  for (const { id: otherId, partId } of others) {
    await turns.pauseWhenDue();
    if (!store.hasVaultKey()) return;
    const other = text && readBillText(store, otherId);
    const sure = other && findHolder([documentId, text], [otherId, other]);
    const holderId = sure || (other && partId && (partId === documentId ? otherId : documentId));
    store.db.transactionInPassing(() => {
      if (!holderId) {
        if (!forgetHeldBill(store.db, documentId, otherId)) return;
        // What they ask for is read anew.
        for (const id of [documentId, otherId]) {
          storePartStay(store, id, null);
          holders.add(id);
        }
        return;
      }
      const heldId = holderId === documentId ? otherId : documentId;
      noteHeldBill(store.db, holderId, heldId);
      if (!sure) perhapsHeld.push([holderId, heldId]);
      holders.add(holderId);
    });
  }
  for (const id of holders) {
    await turns.pauseWhenDue();
    if (store.hasVaultKey()) store.db.transactionInPassing(() => settleMarks(store, id));
  }
  // The photograph of a page leaves the alert to the whole paper, unless that asks for more.
  store.db.transactionInPassing(() => {
    for (const [holderId, partId] of perhapsHeld)
      if (!readPartStay(store, holderId)?.isBeside) forgetHeldBill(store.db, holderId, partId);
  });
}

type Paper = readonly [id: string, text: string];

function findHolder([oneId, one]: Paper, [otherId, other]: Paper): string | null {
  if (holdsText(one, other)) return oneId;
  return holdsText(other, one) ? otherId : null;
}

function readBillText(store: DocumentStoreService, id: string): string {
  const text = lastDaysOf(store.db, id).paymentDueDate ? (store.getDocument(id)?.rawText ?? '') : '';
  return text.length > LONGEST_TEXT ? '' : text;
}

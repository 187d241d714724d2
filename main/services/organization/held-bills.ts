import { holdsText } from '@korvano/shared/duplicates/same-stretch.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { forgetHeldBill, noteHeldBill } from '../../store/documents/held-bills.ts';
import { lastDaysOf } from '../../store/documents/known-columns.ts';
import { settleMarks } from '../reminders/settle-marks.ts';

/** What is longer is a book or a binder, and no letter. */
const LONGEST_TEXT = 200_000;

/**
 * Notes which of these papers has another one of them in it, where both are to be paid, and settles what the longer ones ask for by
 * themselves.
 */
export async function noteHeldBills(
  store: DocumentStoreService,
  documentId: string,
  otherIds: readonly string[],
): Promise<void> {
  const text = readBillText(store, documentId);
  const turns = new WorkInTurns();
  const holders = new Set<string>();
  for (const otherId of otherIds) {
    await turns.pauseWhenDue();
    if (!store.hasVaultKey()) return;
    const other = text && readBillText(store, otherId);
    const holderId = other && findHolder([documentId, text], [otherId, other]);
    store.db.transactionInPassing(() => {
      if (forgetHeldBill(store.db, documentId, otherId))
        for (const id of [documentId, otherId]) holders.add(id);
      if (!holderId) return;
      noteHeldBill(store.db, holderId, holderId === documentId ? otherId : documentId);
      holders.add(holderId);
    });
  }
  for (const id of holders) {
    await turns.pauseWhenDue();
    if (store.hasVaultKey()) store.db.transactionInPassing(() => settleMarks(store, id));
  }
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

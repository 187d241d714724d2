import { isDoubtfulLastDay } from '@korvano/shared/metadata/last-days/doubtful-day.ts';
import { LAST_DAYS } from '@korvano/shared/metadata/last-days/last-day-fields.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { NOTHING_TO_DO } from '../../../store/documents/paid-days.ts';
import { ENTERED } from './review.ts';
import { confirmValues } from './save-review.ts';

/**
 * A person says whether there is something to do by a day that was in doubt: then it is as sure as one that they put in, and
 * else it rings nowhere, whoever reads it again, until they take that back. Nothing else of the document is confirmed by
 * that. Tells whether it was still asked.
 */
export function answerDateQuestion(
  store: DocumentStoreService,
  documentId: string,
  date: string,
  isSomethingToDo: boolean,
): boolean {
  return store.db.transaction(() => {
    const core = store.annotationOf(documentId, 'metadata_core_v1') ?? {};
    const asked = LAST_DAYS.filter((field) => core[field] === date && isDoubtfulLastDay(core, field, date));
    if (!store.getListedDocument(documentId) || asked.length === 0) return false;
    if (isSomethingToDo)
      confirmValues(store, documentId, {
        ...Object.fromEntries(asked.map((field) => [field, date])),
        // More than a value that was found right as it was read.
        fieldProvenance: Object.fromEntries(asked.map((field) => [field, ENTERED])),
      });
    else store.upsertReminderAction(documentId, date, NOTHING_TO_DO);
    return true;
  });
}

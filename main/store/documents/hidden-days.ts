import { localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import { EFFECTIVE_ALERT_DATE_SQL, otherDateOf } from '../alert-date-sql.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { storeKnownColumns } from './known-columns.ts';

/**
 * Earlier builds told of one date of a paper only. What they hid is told of in its own time from now on; what of it has passed
 * stands in the lists, and nobody is told of it all at once.
 */
export function tellOfHiddenDays(db: DatabaseHandle, now: Date): void {
  const papers = db.all<{ id: string; told: string }>(
    `SELECT d.id, ${EFFECTIVE_ALERT_DATE_SQL} AS told FROM documents d
     WHERE d.expiry_date > '' AND d.renewal_date > '' AND d.expiry_date <> d.renewal_date`,
  );
  for (const { id, told } of papers) {
    storeKnownColumns(db, id);
    db.run(
      `INSERT OR IGNORE INTO reminder_window_notifications (document_id, expiry_date, window_key, notified_on)
       SELECT d.id, hidden.value, 'overdue', @notifiedOn
       FROM documents d, json_each(json_array(${EFFECTIVE_ALERT_DATE_SQL}, ${otherDateOf('d')})) hidden
       WHERE d.id = @id AND hidden.value < @today AND hidden.value <> @told`,
      { id, told, today: localIsoDate(now), notifiedOn: now.toISOString() },
    );
  }
}

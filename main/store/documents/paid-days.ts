import type { DatabaseHandle } from '../db/database-handle.ts';

/** What a person has said of a day to pay on which something else falls too: that stays to be told of. */
export const PAID = 'paid';

/** For a row of `reminder_actions` on a day to pay. */
export const isPaidSql = (row: string): string => `${row}.action IN ('ack', '${PAID}')`;

/** Whether a person has said that what was due on that day is paid. */
export function isPaid(db: DatabaseHandle, documentId: string, day: string): boolean {
  return (
    db.get(
      `SELECT 1 FROM reminder_actions done WHERE document_id = ? AND expiry_date = ? AND ${isPaidSql('done')}`,
      documentId,
      day,
    ) !== undefined
  );
}

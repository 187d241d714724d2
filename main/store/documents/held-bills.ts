import { alertDateOf, hadEndedOnArrivalSql, otherDateOf } from '../alert-date-sql.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { lastDaysOf, storeKnownColumns } from './known-columns.ts';
import { asksBesideSql, tellsInPlaceOfBillSql } from './own-demands.ts';
import { isPaid, isPaidSql, isPaymentDaySql, isStillToPaySql } from './paid-days.ts';

/**
 * A mail quotes the bill before it, the next bill encloses the last one. Each paper asks for what it says itself: the bill tells of
 * its own day, and the longer paper of what stands beside it.
 */
export interface HeldBill {
  readonly id: string;
  /** By which it is to be paid now. */
  readonly day: string;
  readonly sum: number | null;
  /** Whether it tells of that day itself, or nothing is left to tell. */
  readonly isTold: boolean;
  /** Nobody knows whether anything is to be done by then, or a person has said that nothing is. */
  readonly isAsked: boolean;
}

/** For the holder `held.holder_id` and its part `held.part_id` each paper `other` with which `id` has in common what is due on that day. */
export const sharingDaySql = (id: string, other: string, day: string): string => `
  FROM held_bills held JOIN documents ${other} ON ${other}.id = IIF(held.part_id = ${id}, held.holder_id, held.part_id)
  WHERE (held.holder_id = ${id} OR held.part_id = ${id}) AND ${isPaymentDaySql(`held.part_id`, day)}
    AND NOT ${asksBesideSql('held.holder_id', day)}`;

export const isHeldPairSql = (one: string, other: string): string => `EXISTS (SELECT 1 FROM held_bills
  WHERE (holder_id = ${one} AND part_id = ${other}) OR (holder_id = ${other} AND part_id = ${one}))`;

/** Whether the longer one asks for something else by the same day: a mark on that day of the one says nothing of the other. */
export const areDueTogetherSql = (one: string, other: string): string => `EXISTS (
  SELECT 1 FROM held_bills held JOIN document_facts due ON due.document_id = held.part_id AND due.fact_key = 'payment_due_date'
  WHERE ((held.holder_id = ${one} AND held.part_id = ${other}) OR (held.holder_id = ${other} AND held.part_id = ${one}))
    AND ${asksBesideSql('held.holder_id', 'due.value')})`;

const isPaidOnSql = (document: string, day: string) => `EXISTS (SELECT 1 FROM reminder_actions done
  WHERE done.document_id = ${document} AND done.expiry_date = ${day} AND ${isPaidSql('done')})`;

/** Whether what the bill wants by that day is paid on a longer paper that repeats it. */
export const isPaidOnHolder = (db: DatabaseHandle, partId: string, day: string): boolean =>
  db.value(
    `SELECT 1 FROM held_bills held WHERE held.part_id = @partId AND ${isPaymentDaySql('@partId', '@day')}
       AND NOT ${asksBesideSql('held.holder_id', '@day')} AND ${isPaidOnSql('held.holder_id', '@day')}`,
    { partId, day },
  ) !== undefined;

/** Whether the longer paper holds another bill that is still to be paid by the same day. */
export const holdsOtherBillSql = (holder: string, part: string, day: string): string => `EXISTS (
  SELECT 1 FROM held_bills also WHERE also.holder_id = ${holder} AND also.part_id <> ${part}
    AND ${isStillToPaySql('also.part_id', day)})`;

/** Whether it is paid on the other paper, which has another day for it: a reminder gives more time. */
export const isPaidOnOtherDaySql = (document: string, day: string): string => `EXISTS (
  SELECT 1 FROM held_bills moved
  WHERE (moved.part_id = ${document} AND moved.day = ${day} AND ${isPaidOnSql('moved.holder_id', 'moved.moved_to')})
    OR (moved.holder_id = ${document} AND moved.moved_to = ${day} AND ${isPaidOnSql('moved.part_id', 'moved.day')}))`;

/**
 * Whether what the row `d` wants by that day is told by another paper, or paid there: by the last reminder, or else by the bill
 * itself. Nobody is asked about a bill of which the longer paper is sure.
 */
export const isToldBesideSql = (day: string): string => `(${isPaidOnOtherDaySql('d.id', day)}
  OR EXISTS (SELECT 1 FROM held_bills moved JOIN documents holder ON holder.id = moved.holder_id
    WHERE moved.part_id = d.id AND moved.day = ${day} AND holder.deleted_at IS NULL
      AND moved.moved_to IN (${alertDateOf('holder')}, ${otherDateOf('holder')}))
  OR (NOT ${tellsInPlaceOfBillSql('d.id', day)} AND EXISTS (SELECT 1 ${sharingDaySql('d.id', 'other', day)} AND (
    ${isPaidOnSql('other.id', day)}
    OR ((other.id = held.part_id OR ${day} IS d.asked_date) AND other.deleted_at IS NULL AND ${day} IN (${alertDateOf('other')}, ${otherDateOf('other')})
      AND NOT ${hadEndedOnArrivalSql('@today', day, 'other')}
      AND NOT EXISTS (SELECT 1 FROM document_relationships newer WHERE newer.source_document_id = other.id
        AND newer.target_document_id = d.id AND newer.relation_type = 'version_of'))))))`;

/** For the document `@documentId` the papers that have another day for what it wants by `@date`, each with that day. */
export const ON_OTHER_DAY_SQL = `
  SELECT holder_id AS id, moved_to AS day FROM held_bills WHERE part_id = @documentId AND day = @date
  UNION SELECT part_id, day FROM held_bills WHERE holder_id = @documentId AND moved_to = @date`;

/** Those that hold the document `@documentId`, and the bills that it holds. */
export const HELD_WITH_IDS_SQL = `
  SELECT holder_id FROM held_bills WHERE part_id = @documentId
  UNION SELECT part_id FROM held_bills WHERE holder_id = @documentId`;

export function noteHeldBill(db: DatabaseHandle, holderId: string, partId: string): void {
  db.run('DELETE FROM held_bills WHERE holder_id = ? AND part_id = ?', partId, holderId);
  db.run('INSERT OR IGNORE INTO held_bills (holder_id, part_id) VALUES (?, ?)', holderId, partId);
}

/** What was marked on the longer paper by that day was the bill: the paper asks for something else by it. */
export function leaveMarkToHeldBill(
  db: DatabaseHandle,
  { holderId, partId, day }: Readonly<Record<'holderId' | 'partId' | 'day', string>>,
): void {
  db.run(
    `UPDATE OR REPLACE reminder_actions AS done SET document_id = @partId
     WHERE document_id = @holderId AND expiry_date = @day AND ${isPaidSql('done')}`,
    { holderId, partId, day },
  );
  for (const id of [holderId, partId]) storeKnownColumns(db, id);
}

/** By which other day the longer paper wants the bill; null where it asks for something else. */
export function noteMovedBill(
  db: DatabaseHandle,
  {
    holderId,
    partId,
    day,
    movedTo,
  }: Readonly<Record<'holderId' | 'partId', string>> & Readonly<Record<'day' | 'movedTo', string | null>>,
): void {
  db.run(
    `UPDATE held_bills SET day = @day, moved_to = @movedTo
     WHERE holder_id = @holderId AND part_id = @partId AND (day IS NOT @day OR moved_to IS NOT @movedTo)`,
    { holderId, partId, day, movedTo },
  );
}

/** A reminder that has a single day may have got another one from a person. */
export function moveReminded(db: DatabaseHandle, holderId: string, day: string): void {
  db.run('UPDATE held_bills SET moved_to = @day WHERE holder_id = @holderId AND moved_to <> @day', {
    holderId,
    day,
  });
}

/** Gives whether the two were noted. */
export function forgetHeldBill(db: DatabaseHandle, oneId: string, otherId: string): boolean {
  const { changes } = db.run(
    `DELETE FROM held_bills WHERE (holder_id = @oneId AND part_id = @otherId)
       OR (holder_id = @otherId AND part_id = @oneId)`,
    { oneId, otherId },
  );
  return changes > 0;
}

/** Of several longer papers the first one tells of what lies in the Trash. */
export const listHeldBills = (db: DatabaseHandle, holderId: string): HeldBill[] =>
  db
    .all<{ id: string; isLive: number; isElsewhere: number; sum: number | null; asked: string | null }>(
      `SELECT part.id, part.deleted_at IS NULL AS isLive, part.amount AS sum, part.asked_date AS asked,
         EXISTS (SELECT 1 FROM held_bills also JOIN documents other ON other.id = also.holder_id
           JOIN documents own ON own.id = held.holder_id
           WHERE also.part_id = part.id AND other.deleted_at IS NULL AND (also.moved_to IS NOT NULL
             OR (part.deleted_at IS NOT NULL AND (other.imported_at, other.id) < (own.imported_at, own.id)))) AS isElsewhere
       FROM held_bills held JOIN documents part ON part.id = held.part_id
       WHERE held.holder_id = ? ORDER BY part.imported_at, part.id`,
      holderId,
    )
    .map(({ id, isLive, isElsewhere, sum, asked }) => {
      const day = lastDaysOf(db, id).paymentDueDate ?? '';
      const isAsked = asked === day;
      const isTold = !day || isElsewhere === 1 || isPaid(db, id, day) || (isLive === 1 && !isAsked);
      return { id, day, sum, isTold, isAsked };
    });

/** Live ones, unless it is said that those in the Trash count too. */
export const listHolderIds = (
  db: DatabaseHandle,
  partId: string,
  { includeDeleted = false }: { readonly includeDeleted?: boolean } = {},
): string[] =>
  db.column(
    `SELECT holder.id FROM held_bills held JOIN documents holder ON holder.id = held.holder_id
     WHERE held.part_id = ? AND (holder.deleted_at IS NULL OR ?)`,
    partId,
    Number(includeDeleted),
  );

import { localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { isByPerson } from '@korvano/shared/metadata/confirmed-fields.ts';
import { toUnambiguousIsoDate } from '@korvano/shared/metadata/date-metadata/date-normalization.ts';
import { isDoubtfulLastDay } from '@korvano/shared/metadata/last-days/doubtful-day.ts';
import { LAST_DAYS, type LastDayField } from '@korvano/shared/metadata/last-days/last-day-fields.ts';
import { cleanNullableText, coerceAmount, coerceDate } from '@korvano/shared/metadata/value-coercion.ts';
import { TIER } from '@korvano/shared/sync/metadata-tier.ts';
import { resolveDocumentMetadata } from '../../domain/resolved-metadata.ts';
import type { DatabaseHandle, SqlValue } from '../db/database-handle.ts';
import { touchSearchedDocument } from '../document-touch.ts';
import { parseJsonObject } from '../json-columns.ts';
import { isDeclined, isPaid } from './paid-days.ts';

/** The annotations that the one record of what is known of a document is made from. */
export const KNOWN_FROM: readonly string[] = [
  'metadata_core_v1',
  'trusted_metadata_v1',
  'extraction_reliability_v1',
];

/** Readings made elsewhere may write it as the paper does. */
const dayOf = (value: string) => coerceDate(value) ?? toUnambiguousIsoDate(value);

/** The columns that lists, filters and alerts read, each with the field of the record that it repeats. */
const COLUMNS = {
  doc_type: ['docType', (value: string) => value || 'Other'],
  provider_name: ['providerName', cleanNullableText],
  issue_date: ['issueDate', dayOf],
  expiry_date: ['expiryDate', dayOf],
  renewal_date: ['renewalDate', dayOf],
  statement_period_start: ['statementStartDate', dayOf],
  statement_period_end: ['statementEndDate', dayOf],
  amount: ['amount', coerceAmount],
  currency: ['currency', cleanNullableText],
  // Empty when the document names nobody, so that it is not worked out again.
  owner_name: ['ownerName', (value: string) => value],
} as const satisfies Record<string, readonly [field: string, toColumn: (value: string) => SqlValue]>;

const NAMES = Object.keys(COLUMNS) as (keyof typeof COLUMNS)[];
/** Whether the paper only speaks of the kind that its subtype names. Lists don't show it; what files papers asks for it. */
const GUESS = 'is_subtype_guess';
/**
 * A day of which nobody knows whether anything is to be done by then, or a person has said that nothing is. Whatever rings or
 * lists dates knows the others only.
 */
const ASKED = 'asked_date';
const SELECT_ROW = `SELECT ${NAMES.join(', ')}, ${GUESS}, ${ASKED} FROM documents WHERE id = ?`;
const UPDATE_ROW = `UPDATE documents SET ${[...NAMES, GUESS, ASKED].map((name) => `${name} = @${name}`).join(', ')}`;

/**
 * Part of every write to one of those annotations, and of what a person does about a reminder. The row of a document that
 * nothing has read stands for itself.
 */
export function storeKnownColumns(db: DatabaseHandle, documentId: string): void {
  const record = readRecord(db, documentId);
  if (!record) return;
  const { row, core, values } = record;
  const known: Record<string, SqlValue> = Object.fromEntries(
    NAMES.map((name) => [name, COLUMNS[name][1](values[COLUMNS[name][0]] ?? '')]),
  );
  const days = readLastDays(values);
  const hasNothingToDo = (day: string) => isDeclined(db, documentId, day);
  const asked = LAST_DAYS.filter((field) => {
    const day = days[field];
    return isDoubtfulLastDay(core, field, day) || (day && !isByPerson(core, field) && hasNothingToDo(day));
  });
  const sure = { ...days, ...Object.fromEntries(asked.map((field) => [field, null])) };
  const { expiryDate, renewalDate } = alertDays(sure, {
    isPaid: (day) => isPaid(db, documentId, day),
    today: localIsoDate(new Date()),
  });
  known['expiry_date'] = expiryDate;
  const daysAsked = asked.flatMap((field) => days[field] ?? []).sort();
  known[ASKED] = daysAsked.find((day) => !hasNothingToDo(day)) ?? daysAsked[0] ?? null;
  // What only the row knows stays there.
  if (Object.hasOwn(core ?? {}, 'renewalDate') || values['paymentDueDate'])
    known['renewal_date'] = renewalDate;
  known[GUESS] = Number(isSubtypeGuessed(core));
  const changed = [...NAMES, GUESS, ASKED].filter((name) => row[name] !== known[name]);
  if (changed.length === 0) return;
  db.run(`${UPDATE_ROW} WHERE id = @id`, { ...known, id: documentId });
  // Phones and the search entry know the owner from the annotations.
  if (changed.some((name) => name !== 'owner_name' && name !== GUESS)) touchSearchedDocument(db, documentId);
}

export type LastDays = Readonly<Record<LastDayField, string | null>>;

/** The three days of a document, by which its columns are written. */
export const lastDaysOf = (db: DatabaseHandle, documentId: string): LastDays =>
  readLastDays(readRecord(db, documentId)?.values ?? {});

const readLastDays = (values: Readonly<Record<string, string>>): LastDays => {
  const day = (field: LastDayField) => dayOf(values[field] ?? '');
  return {
    expiryDate: day('expiryDate'),
    renewalDate: day('renewalDate'),
    paymentDueDate: day('paymentDueDate'),
  };
};

/**
 * The two days that lists, alerts and phones know, of which the first raises the alert. A bill ends on its day to pay; where
 * a paper has an end of its own, that day stands in the place of the renewal. Behind a day that was paid, or a renewal that
 * has passed, nobody would be told of the end.
 */
function alertDays(
  { expiryDate, renewalDate, paymentDueDate }: LastDays,
  { isPaid, today }: { readonly isPaid: (day: string) => boolean; readonly today: string },
): { readonly expiryDate: string | null; readonly renewalDate: string | null } {
  const isRenewalOver = renewalDate && expiryDate && renewalDate < today && renewalDate < expiryDate;
  const renewal = isRenewalOver ? null : renewalDate;
  const isOther = paymentDueDate && paymentDueDate !== expiryDate;
  const toPay = isOther && !((expiryDate ?? renewal) && isPaid(paymentDueDate)) ? paymentDueDate : null;
  if (expiryDate === null) return { expiryDate: toPay, renewalDate: renewal };
  const [next = null] = [renewal, toPay].filter((day) => day !== null).sort();
  return { expiryDate, renewalDate: next };
}

/**
 * Values by the names of the columns, as whoever knows no others gives them, by the days that the columns were written from.
 * Where the end and the day to pay are one date, the end is meant.
 */
export function byDaysBehind(db: DatabaseHandle, documentId: string, values: JsonRecord): JsonRecord {
  const record = readRecord(db, documentId);
  if (!record) return values;
  const days = readLastDays(record.values);
  const isToPay = (column: 'expiry_date' | 'renewal_date', own: string | null) =>
    record.row[column] !== null && record.row[column] === days.paymentDueDate && days.paymentDueDate !== own;
  const { expiryDate, renewalDate } = days;
  const names: Readonly<Record<string, string>> = {
    ...(isToPay('expiry_date', expiryDate) && { expiryDate: 'paymentDueDate' }),
    ...(isToPay('renewal_date', renewalDate) && { renewalDate: 'paymentDueDate' }),
  };
  return Object.fromEntries(Object.entries(values).map(([name, value]) => [names[name] ?? name, value]));
}

/** The row of a document, its core, and the one answer for each field. */
function readRecord(db: DatabaseHandle, documentId: string) {
  const contents = db.all<{ type: string; content: string }>(
    `SELECT annotation_type AS type, content_json AS content FROM document_annotations
     WHERE document_id = ? AND annotation_type IN (SELECT value FROM json_each(?)) ORDER BY updated_at, id`,
    documentId,
    JSON.stringify(KNOWN_FROM),
  );
  const row = db.get<Record<string, SqlValue>>(SELECT_ROW, documentId);
  if (!row) return undefined;
  const stored = new Map(contents.map(({ type, content }) => [type, parseJsonObject(content)]));
  const core = stored.get('metadata_core_v1');
  const { values } = resolveDocumentMetadata({
    document: Object.fromEntries(NAMES.map((name) => [COLUMNS[name][0], row[name]])),
    metadataCore: core,
    trustedMetadata: stored.get('trusted_metadata_v1'),
    dateDecision: stored.get('extraction_reliability_v1')?.['dates'],
  });
  return { row, core, values };
}

/** A reader was in doubt, and no person has said since that the paper is of that kind. */
function isSubtypeGuessed(core: JsonRecord = {}): boolean {
  const { status } = membersOf(membersOf(core['fieldQuality'])['documentSubtype']);
  const { tier } = membersOf(membersOf(core['fieldProvenance'])['documentSubtype']);
  return status === 'needs_review' && tier !== TIER.USER && core['source'] !== 'manual_review';
}

/** For rows written without one of them, by an earlier build or on a phone. Tells whether more may be left. */
export function fillKnownColumns(db: DatabaseHandle, most: number): boolean {
  const ids = db.all<{ id: string }>(
    `SELECT id FROM documents WHERE owner_name IS NULL OR ${GUESS} IS NULL LIMIT ?`,
    most,
  );
  db.transaction(() => {
    for (const { id } of ids) storeKnownColumns(db, id);
  });
  return ids.length === most;
}

import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { toUnambiguousIsoDate } from '@korvano/shared/metadata/date-metadata/date-normalization.ts';
import { isDoubtfulLastDay } from '@korvano/shared/metadata/last-days/doubtful-day.ts';
import { cleanNullableText, coerceAmount, coerceDate } from '@korvano/shared/metadata/value-coercion.ts';
import { TIER } from '@korvano/shared/sync/metadata-tier.ts';
import { resolveDocumentMetadata } from '../../domain/resolved-metadata.ts';
import type { DatabaseHandle, SqlValue } from '../db/database-handle.ts';
import { touchSearchedDocument } from '../document-touch.ts';
import { parseJsonObject } from '../json-columns.ts';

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
/** A day of which nobody knows whether anything is to be done by then. Whatever rings or lists dates knows the others only. */
const ASKED = 'asked_date';
const SELECT_ROW = `SELECT ${NAMES.join(', ')}, ${GUESS}, ${ASKED} FROM documents WHERE id = ?`;
const UPDATE_ROW = `UPDATE documents SET ${[...NAMES, GUESS, ASKED].map((name) => `${name} = @${name}`).join(', ')}`;

const PAID_DAYS = `SELECT done.expiry_date FROM reminder_actions done JOIN document_facts due
  ON due.document_id = done.document_id AND due.fact_key = 'payment_due_date' AND due.value = done.expiry_date
  WHERE done.document_id = ? AND done.action = 'ack'`;

/**
 * Part of every write to one of those annotations, and of what a person does about a reminder. The row of a document that
 * nothing has read stands for itself.
 */
export function storeKnownColumns(db: DatabaseHandle, documentId: string): void {
  const contents = db.all<{ type: string; content: string }>(
    `SELECT annotation_type AS type, content_json AS content FROM document_annotations
     WHERE document_id = ? AND annotation_type IN (SELECT value FROM json_each(?)) ORDER BY updated_at, id`,
    documentId,
    JSON.stringify(KNOWN_FROM),
  );
  const row = db.get<Record<string, SqlValue>>(SELECT_ROW, documentId);
  if (!row) return;
  const stored = new Map(contents.map(({ type, content }) => [type, parseJsonObject(content)]));
  const { values } = resolveDocumentMetadata({
    document: Object.fromEntries(NAMES.map((name) => [COLUMNS[name][0], row[name]])),
    metadataCore: stored.get('metadata_core_v1'),
    trustedMetadata: stored.get('trusted_metadata_v1'),
    dateDecision: stored.get('extraction_reliability_v1')?.['dates'],
  });
  const known: Record<string, SqlValue> = Object.fromEntries(
    NAMES.map((name) => [name, COLUMNS[name][1](values[COLUMNS[name][0]] ?? '')]),
  );
  // What only the row knows stays there.
  if (Object.hasOwn(stored.get('metadata_core_v1') ?? {}, 'renewalDate') || values['paymentDueDate'])
    known['renewal_date'] = nextDay(db, documentId, known, dayOf(values['paymentDueDate'] ?? ''));
  known[GUESS] = Number(isSubtypeGuessed(stored.get('metadata_core_v1')));
  known[ASKED] = null;
  for (const [column, field] of [
    ['renewal_date', 'renewalDate'],
    ['expiry_date', 'expiryDate'],
  ] as const) {
    const date = known[column];
    if (
      !isDoubtfulLastDay(stored.get('metadata_core_v1') ?? {}, field, typeof date === 'string' ? date : null)
    )
      continue;
    known[column] = null;
    known[ASKED] = date ?? null;
  }
  const changed = [...NAMES, GUESS, ASKED].filter((name) => row[name] !== known[name]);
  if (changed.length === 0) return;
  db.run(`${UPDATE_ROW} WHERE id = @id`, { ...known, id: documentId });
  // Phones and the search entry know the owner from the annotations.
  if (changed.some((name) => name !== 'owner_name' && name !== GUESS)) touchSearchedDocument(db, documentId);
}

/**
 * A policy may end, be renewed and be paid on three days. Of the last two the row has the one that comes first, and none
 * that was paid: the end would never be told of behind it.
 */
function nextDay(
  db: DatabaseHandle,
  documentId: string,
  { renewal_date: renewal = null, expiry_date: expiry }: Record<string, SqlValue>,
  payment: string | null,
): SqlValue {
  const days = [renewal, payment !== expiry && payment].filter((day) => typeof day === 'string').sort();
  if (!expiry || days.length === 0) return days[0] ?? null;
  const paid = db.column<string>(PAID_DAYS, documentId);
  return days.find((day) => !paid.includes(day)) ?? null;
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

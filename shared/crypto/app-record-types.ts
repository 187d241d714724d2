import { configureBundle } from '@korvano/vault-core/backup/bundle-settings.ts';
import { COMPONENT_CATALOGUE, COMPONENT_VAULT, registerRecordTypes } from '@korvano/vault-core/crypto/aad.ts';

/**
 * The application's own record types. Loading this module registers them, so every module that seals or opens
 * an application record imports it, in worker threads too.
 *
 * The names are bytes of stored seals: a name keeps its text and its meaning for good.
 */

/** Live projections of the catalogue: bound to their entity, not to a history generation. */
export const CATALOGUE_LIVE = Object.freeze([
  'folder',
  'collection',
  'collection_alias',
  'document',
] as const);

/** Catalogue records that belong to one generation of its history. */
export const CATALOGUE_GENERATION_BOUND = Object.freeze([
  'event',
  'receipt_detail',
  'conflict',
  'recovery',
  'outbox_command',
  'outbox_receipt',
  'required_effect',
  'delivery_token',
  'delivery_chunk',
  'upload_chunk',
  'staging_manifest',
  'staging_chunk',
  'reset_job',
  'migration_intent',
] as const);

/**
 * Every encrypted column of the vault database, with its record type and the columns that key its row. Passages
 * are keyed by document and index, since their row id exists only after the insert.
 */
export const FIELD_COLUMNS = Object.freeze([
  fieldColumn('documents', 'raw_text', 'document_text', ['id']),
  fieldColumn('document_reader_outputs', 'raw_text', 'reader_output_text', ['document_id', 'output_id']),
  fieldColumn('document_reader_outputs', 'pages_json', 'reader_output_pages', ['document_id', 'output_id']),
  fieldColumn('document_facts', 'evidence_quote', 'fact_evidence_quote', ['id']),
  fieldColumn('document_chunks', 'chunk_text', 'chunk_text', ['document_id', 'chunk_index']),
  fieldColumn('document_chunks', 'embedding_vector_json', 'chunk_embedding', ['document_id', 'chunk_index']),
  fieldColumn('document_embeddings', 'vector_json', 'document_embedding', ['doc_id']),
  fieldColumn('duplicate_signature_embeddings', 'vector_json', 'duplicate_signature_embedding', [
    'document_id',
  ]),
  fieldColumn('document_reminders', 'recipient_email', 'reminder_recipient_email', ['id']),
  fieldColumn('document_reminders', 'recipient_phone', 'reminder_recipient_phone', ['id']),
]);

export type FieldRecordType = (typeof FIELD_COLUMNS)[number]['recordType'];

/** Where a backup bundle keeps the database file. */
export const DATABASE_ENTRY = 'config/korvano.db';

function fieldColumn<const RecordType extends string>(
  table: string,
  column: string,
  recordType: RecordType,
  keyColumns: readonly string[],
) {
  return Object.freeze({ table, column, recordType, keyColumns: Object.freeze(keyColumns) });
}

function rulesFor(names: readonly string[], generation: boolean) {
  return Object.fromEntries(names.map((name) => [name, { generation }]));
}

registerRecordTypes(COMPONENT_CATALOGUE, {
  ...rulesFor(CATALOGUE_LIVE, false),
  ...rulesFor(CATALOGUE_GENERATION_BOUND, true),
});
registerRecordTypes(
  COMPONENT_VAULT,
  // The phone seals the entries of its thumbnail cache under a type of their own.
  rulesFor([...FIELD_COLUMNS.map((column) => column.recordType), 'thumbnail'], false),
);
configureBundle({ databaseEntry: DATABASE_ENTRY });

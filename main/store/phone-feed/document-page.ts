import type { DatabaseHandle } from '../db/database-handle.ts';
import { plainJsonObject } from '../json-columns.ts';
import { pageAtTimestampBoundary } from './page-boundary.ts';

/** What changed after one cursor, and no later than the next. */
export interface FeedSpan {
  readonly since: string;
  readonly until: string;
}

interface StoredDocument {
  readonly id: string;
  readonly updated_at: string;
}

/** A document with all that hangs off it and travels with it, each list complete. */
interface FeedDocument {
  readonly row: StoredDocument;
  readonly companions: Readonly<Record<string, unknown>>;
}

const ANNOTATION = 'SELECT annotation_type, content_json, created_at, updated_at FROM document_annotations';

/** By their name in the answer. Of reminders no recipient is sent, and no label's reasons. */
const LISTS = {
  customMetadata: `
    SELECT label AS key, value, CASE value_type WHEN 'date' THEN 'date' ELSE 'string' END AS type FROM document_facts
    WHERE document_id = ? AND (fact_key LIKE 'custom_metadata_%' OR category = 'manual') ORDER BY updated_at, created_at, rowid`,
  labels: `
    SELECT id, document_id, label_key, label_name, source, confidence, status, created_at, updated_at
    FROM document_labels WHERE document_id = ?`,
  reminders: `
    SELECT id, document_id, scheduled_at, channels_json, message, status, created_at, updated_at
    FROM document_reminders WHERE document_id = ?`,
  memberships: `
    SELECT id, collection_id, document_id, source, confidence, reason_json, created_at, updated_at
    FROM collection_memberships WHERE document_id = ?`,
} as const;
const PREVIEW = `${ANNOTATION}
  WHERE document_id = ? AND annotation_type = 'metadata_preview_v1' ORDER BY updated_at DESC, id DESC LIMIT 1`;
const TRUSTED = `${ANNOTATION}
  WHERE document_id = ? AND annotation_type IN ('trusted_metadata_v1', 'metadata_core_v1')
  ORDER BY updated_at DESC, id DESC`;

interface Annotation {
  readonly content_json: string;
}

const inPlainForm = (annotation: Annotation): Annotation => ({
  ...annotation,
  content_json: plainJsonObject(annotation.content_json),
});

/** One page of what a phone has not seen, as it is sent, from one state of the database. */
export function readDocumentPage(db: DatabaseHandle, span: FeedSpan) {
  return db.transaction(() => {
    const { rows: documents, truncated } = pageAtTimestampBoundary(changedDocuments(db, span), {
      stampOf: ({ row }) => row.updated_at,
      sizeOf: (document) => JSON.stringify(document).length,
    });
    const byDocument = (name: string) =>
      Object.fromEntries(
        documents.flatMap(({ row, companions }) =>
          companions[name] === undefined ? [] : [[row.id, companions[name]]],
        ),
      );
    return {
      cursor: truncated ? (documents.at(-1)?.row.updated_at ?? span.until) : span.until,
      rows: documents.map(({ row }) => row),
      deletedIds: deletedSince(db, span.since),
      annotations: byDocument('annotations'),
      trustedAnnotations: byDocument('trustedAnnotations'),
      customMetadata: byDocument('customMetadata'),
      labels: byDocument('labels'),
      reminders: byDocument('reminders'),
      memberships: byDocument('memberships'),
      collections: db.all(
        'SELECT id, slug, name, kind, description, pinned, created_at, updated_at FROM smart_collections',
      ),
      folders: db.all(
        `SELECT id, parent_folder_id, name, created_at, updated_at FROM vault_folders
         ORDER BY name COLLATE NOCASE`,
      ),
      hasMore: truncated,
    };
  });
}

/** Read one by one, so that a page costs no more than its own documents. */
function* changedDocuments(db: DatabaseHandle, { since, until }: FeedSpan): Generator<FeedDocument> {
  const rows = db.iterate<StoredDocument>(
    `SELECT * FROM documents WHERE deleted_at IS NULL AND updated_at > ? AND updated_at <= ?
     ORDER BY updated_at, id`,
    since,
    until,
  );
  for (const row of rows) {
    const lists = Object.entries(LISTS).map(([name, sql]) => [name, db.all(sql, row.id)]);
    const preview = db.get<Annotation>(PREVIEW, row.id);
    yield {
      row,
      companions: {
        ...Object.fromEntries(lists),
        annotations: preview && inPlainForm(preview),
        trustedAnnotations: db.all<Annotation>(TRUSTED, row.id).map(inPlainForm),
      },
    };
  }
}

/** Never in pages: a phone learns of each deletion whichever page it reads. */
function deletedSince(db: DatabaseHandle, since: string): string[] {
  return db.column<string>(
    `SELECT document_id FROM document_deletions WHERE deleted_at > @since
     UNION SELECT id FROM documents WHERE deleted_at > '' AND deleted_at > @since`,
    { since },
  );
}

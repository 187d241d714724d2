import type { DocumentListRecord, DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import type { DatabaseHandle } from './db/database-handle.ts';
import {
  type DocumentRow,
  type JoinedColumns,
  SELECT_DOCUMENTS,
  SELECT_LISTED_DOCUMENTS,
  toDocumentListRecord,
  toDocumentRecord,
} from './document-rows.ts';
import type { ColumnCipher } from './field-cipher.ts';

/**
 * The documents of a query's hits, each read once however many hits it has. Trashed ones are included; an id
 * without a document is absent.
 */
export function documentsById(
  db: DatabaseHandle,
  cipher: ColumnCipher,
  ids: readonly string[],
): Map<string, DocumentRecord> {
  const rows = rowsById(db, SELECT_DOCUMENTS, ids);
  return new Map(rows.map((row) => [row.id, toDocumentRecord(row, cipher)]));
}

/** The same with the texts left unread. */
export function listedDocumentsById(
  db: DatabaseHandle,
  ids: readonly string[],
): Map<string, DocumentListRecord> {
  const rows = rowsById(db, SELECT_LISTED_DOCUMENTS, ids);
  return new Map(rows.map((row) => [row.id, toDocumentListRecord(row)]));
}

function rowsById(db: DatabaseHandle, select: string, ids: readonly string[]) {
  if (ids.length === 0) return [];
  return db.all<DocumentRow & JoinedColumns>(
    `${select} WHERE d.id IN (SELECT value FROM json_each(?))`,
    JSON.stringify([...new Set(ids)]),
  );
}

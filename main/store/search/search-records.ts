import type { NoteType } from '@korvano/shared/metadata/notes.ts';
import {
  buildSearchRecord,
  ownersIn,
  type RecordedDocument,
  type RecordedFact,
  type SearchRecord,
} from '../../domain/unified-search/search-record.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { parseAnnotation } from '../documents/annotation-content.ts';
import { KNOWN_FROM } from '../documents/known-columns.ts';
import type { ColumnCipher } from '../field-cipher.ts';

/** Raise it when records are made in another way: every document is then looked at again. */
export const SEARCH_RECORD_VERSION = 5;

/** Makes the document's record from what is stored of it now; null for a document that is gone. */
export function makeSearchRecord(
  db: DatabaseHandle,
  cipher: ColumnCipher,
  documentId: string,
): SearchRecord | null {
  const row = db.get<
    RecordedDocument['document'] & { readonly text: string | null; readonly status: string }
  >(
    'SELECT doc_type AS docType, owner_name AS ownerName, status, raw_text AS text FROM documents WHERE id = ?',
    documentId,
  );
  if (!row) return null;
  // What the text says is being found out, and comes with the next write.
  const isBeingRead = row.status === 'extracting';
  const stored = new Map(
    db
      .all<{ type: string; content: string }>(
        `SELECT annotation_type AS type, content_json AS content FROM document_annotations
         WHERE document_id = ? AND annotation_type IN (SELECT value FROM json_each(?)) ORDER BY updated_at, id`,
        documentId,
        JSON.stringify(KNOWN_FROM),
      )
      .map(({ type, content }) => [type, content]),
  );
  const contentOf = <Type extends NoteType>(type: Type) => parseAnnotation(type, stored.get(type));
  return buildSearchRecord({
    document: row,
    text: isBeingRead ? '' : (cipher.open('document_text', [documentId], row.text) ?? ''),
    core: contentOf('metadata_core_v1'),
    trustedMetadata: contentOf('trusted_metadata_v1'),
    reliability: contentOf('extraction_reliability_v1'),
    facts: db.all<RecordedFact>(
      `SELECT fact_key AS factKey, value, category, status FROM document_facts
       WHERE document_id = ? ORDER BY confidence DESC, id`,
      documentId,
    ),
  });
}

/** Puts the record in place of the document's former one. Part of every write to what it is made from. */
export function storeSearchRecord(db: DatabaseHandle, cipher: ColumnCipher, documentId: string): void {
  const record = makeSearchRecord(db, cipher, documentId);
  if (!record) return;
  db.transaction(() => {
    db.run(
      `INSERT INTO search_records (document_id, version, owners, kind, record_json) VALUES (?, ?, ?, ?, ?)
       ON CONFLICT (document_id) DO UPDATE SET version = excluded.version, owners = excluded.owners,
         kind = excluded.kind, record_json = excluded.record_json`,
      documentId,
      SEARCH_RECORD_VERSION,
      ownersIn(record).join('\n'),
      `${record.docType}\n${record.subtype}`,
      JSON.stringify(record),
    );
    db.run('DELETE FROM search_numbers WHERE document_id = ?', documentId);
    db.run(
      'INSERT INTO search_numbers (number, document_id) SELECT value, ? FROM json_each(?)',
      documentId,
      JSON.stringify(record.identities),
    );
  });
}

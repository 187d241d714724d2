import type { DatabaseHandle } from '../db/database-handle.ts';

/** What a reading leaves behind, with the column that names the document. Nothing but the text is in its own row. */
const READING_TABLES = [
  ['documents_fts', 'doc_id'],
  ['search_index_state', 'doc_id'],
  ['document_chunks_fts', 'document_id'],
  ['document_chunks', 'document_id'],
  ['document_embeddings', 'doc_id'],
  ['duplicate_signature_embeddings', 'document_id'],
  ['document_reader_outputs', 'document_id'],
  ['document_annotations', 'document_id'],
  ['document_facts', 'document_id'],
] as const;

/** Deletes everything that was read from a document or made of it, from the search indexes too. */
export function deleteReading(db: DatabaseHandle, documentId: string): void {
  // First: the buckets of passages are found by the passages.
  db.run(
    `DELETE FROM embedding_lsh_buckets
     WHERE entity_type IN ('document', 'duplicate_signature') AND entity_id = @documentId
       OR entity_type = 'chunk'
         AND entity_id IN (SELECT CAST(id AS TEXT) FROM document_chunks WHERE document_id = @documentId)`,
    { documentId },
  );
  for (const [table, column] of READING_TABLES)
    db.run(`DELETE FROM ${table} WHERE ${column} = ?`, documentId);
}

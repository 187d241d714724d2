import type { VaultDatabase } from './vault-database.ts';

/** What a reading leaves behind besides its search entry, passages and the document's own row. */
const READING_TABLES = [
  ['document_embeddings', 'doc_id'],
  ['duplicate_signature_embeddings', 'document_id'],
  ['document_reader_outputs', 'document_id'],
  ['document_annotations', 'document_id'],
  ['document_facts', 'document_id'],
  ['document_people', 'document_id'],
] as const;

/** Deletes everything that was read from a document or made of it. */
export function deleteReading({ db, repositories }: VaultDatabase, documentId: string): void {
  repositories.search.removeFromSearchIndex(documentId);
  repositories.chunks.replaceDocumentChunks(documentId, []);
  db.run(
    `DELETE FROM embedding_lsh_buckets WHERE entity_type IN ('document', 'duplicate_signature') AND entity_id = ?`,
    documentId,
  );
  for (const [table, column] of READING_TABLES)
    db.run(`DELETE FROM ${table} WHERE ${column} = ?`, documentId);
}

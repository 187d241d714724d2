/**
 * Full-text indexes, passages and vectors. The full-text tables hold words in the clear inside the encrypted
 * file; nothing refers to `documents` from them or from the buckets, so whoever deletes a document deletes
 * their rows too.
 */

import { INDIC_SIGNS } from '@korvano/shared/search/query-terms.ts';

/** Indexes that were made without the signs stay: they cut the words of a search alike. */
const WITH_SIGNS = `tokenchars ''${INDIC_SIGNS}''`;

export const DOCUMENTS_FTS_COLUMNS = [
  'doc_id',
  'title',
  'file_name',
  'provider',
  'doc_type',
  'facts',
  'identifiers',
  'dates',
  'body',
] as const;

/** FTS5 finds a row by its number or its words only; the index on its content table finds it by its document. */
export const DOCUMENTS_FTS = `
CREATE VIRTUAL TABLE IF NOT EXISTS documents_fts USING fts5(
  doc_id UNINDEXED,
  title,
  file_name,
  provider,
  doc_type,
  facts,
  identifiers,
  dates,
  body,
  tokenize = 'unicode61 remove_diacritics 2 ${WITH_SIGNS}'
);
CREATE INDEX IF NOT EXISTS idx_documents_fts_document ON documents_fts_content(c0);
`;

export const VECTORS_AND_PASSAGES = `
CREATE TABLE IF NOT EXISTS document_embeddings (
  doc_id TEXT PRIMARY KEY,
  model TEXT NOT NULL,
  vector_json TEXT NOT NULL, -- sealed
  updated_at TEXT NOT NULL,
  FOREIGN KEY (doc_id) REFERENCES documents(id) ON DELETE CASCADE
);

CREATE TABLE IF NOT EXISTS duplicate_signature_embeddings (
  document_id TEXT PRIMARY KEY,
  model TEXT NOT NULL,
  signature_hash TEXT NOT NULL,
  vector_json TEXT NOT NULL, -- sealed
  updated_at TEXT NOT NULL,
  FOREIGN KEY (document_id) REFERENCES documents(id) ON DELETE CASCADE
);
CREATE INDEX IF NOT EXISTS idx_duplicate_signature_embeddings_hash
  ON duplicate_signature_embeddings(signature_hash);

CREATE INDEX IF NOT EXISTS idx_document_embeddings_model ON document_embeddings(model, doc_id);
CREATE INDEX IF NOT EXISTS idx_duplicate_signature_embeddings_model
  ON duplicate_signature_embeddings(model, document_id);

-- A sealed value begins with a NUL, where length() stops: these hold only vectors stored in the clear.
CREATE INDEX IF NOT EXISTS idx_document_embeddings_unsealed
  ON document_embeddings(doc_id) WHERE length(vector_json) > 0;
CREATE INDEX IF NOT EXISTS idx_duplicate_signature_embeddings_unsealed
  ON duplicate_signature_embeddings(document_id) WHERE length(vector_json) > 0;

CREATE TABLE IF NOT EXISTS embedding_lsh_buckets (
  entity_type TEXT NOT NULL, -- document, chunk or duplicate_signature
  entity_id TEXT NOT NULL,
  model TEXT NOT NULL,
  band INTEGER NOT NULL,
  bucket INTEGER NOT NULL,
  updated_at TEXT NOT NULL,
  PRIMARY KEY (entity_type, entity_id, model, band)
);
CREATE INDEX IF NOT EXISTS idx_embedding_lsh_lookup
  ON embedding_lsh_buckets(entity_type, model, band, bucket);

-- A live document without a row here, or with one of another state, is indexed again.
CREATE TABLE IF NOT EXISTS search_index_state (
  doc_id TEXT PRIMARY KEY,
  index_version TEXT NOT NULL,
  source_updated_at TEXT,
  indexed_at TEXT NOT NULL,
  FOREIGN KEY (doc_id) REFERENCES documents(id) ON DELETE CASCADE
);

-- What a search in a person's own words asks of a document beside its row, written with its entry in the full-text
-- index. A document without one, or with one of another version, was not looked at yet.
CREATE TABLE IF NOT EXISTS search_records (
  document_id TEXT PRIMARY KEY,
  version INTEGER NOT NULL,
  owners TEXT NOT NULL, -- everybody whom the document belongs to, a line for each
  kind TEXT, -- its type and, on a second line, its subtype
  record_json TEXT NOT NULL,
  FOREIGN KEY (document_id) REFERENCES documents(id) ON DELETE CASCADE
) WITHOUT ROWID;

-- The numbers of each record, as searches compare them.
CREATE TABLE IF NOT EXISTS search_numbers (
  number TEXT NOT NULL,
  document_id TEXT NOT NULL,
  PRIMARY KEY (number, document_id),
  FOREIGN KEY (document_id) REFERENCES documents(id) ON DELETE CASCADE
) WITHOUT ROWID;
CREATE INDEX IF NOT EXISTS idx_search_numbers_document ON search_numbers(document_id);

CREATE TABLE IF NOT EXISTS document_chunks (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  document_id TEXT NOT NULL,
  chunk_index INTEGER NOT NULL,
  page_label TEXT,
  section_label TEXT,
  chunk_text TEXT NOT NULL, -- sealed
  token_count INTEGER NOT NULL DEFAULT 0,
  start_offset INTEGER NOT NULL DEFAULT 0,
  end_offset INTEGER NOT NULL DEFAULT 0,
  embedding_model TEXT,
  embedding_vector_json TEXT, -- sealed
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL,
  UNIQUE(document_id, chunk_index),
  FOREIGN KEY (document_id) REFERENCES documents(id) ON DELETE CASCADE
);
CREATE INDEX IF NOT EXISTS idx_document_chunks_document ON document_chunks(document_id);
CREATE INDEX IF NOT EXISTS idx_document_chunks_updated_at ON document_chunks(updated_at DESC);
CREATE INDEX IF NOT EXISTS idx_document_chunks_embedded
  ON document_chunks(document_id, embedding_model) WHERE embedding_vector_json IS NOT NULL;
CREATE INDEX IF NOT EXISTS idx_document_chunks_unsealed
  ON document_chunks(id) WHERE length(embedding_vector_json) > 0;

CREATE VIRTUAL TABLE IF NOT EXISTS document_chunks_fts USING fts5(
  chunk_id UNINDEXED,
  document_id UNINDEXED,
  content,
  tokenize = 'unicode61 ${WITH_SIGNS}'
);
CREATE INDEX IF NOT EXISTS idx_document_chunks_fts_document ON document_chunks_fts_content(c1);
`;

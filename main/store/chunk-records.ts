import type { ColumnCipher } from './field-cipher.ts';
import { decodeVector } from './vector-field.ts';

/** A passage of a document's text, as it is cut from it. */
export interface PassageChunk {
  readonly text: string;
  /** Its place among the document's passages; the next free one unless given. */
  readonly chunkIndex?: number;
  readonly pageLabel?: string | null;
  readonly sectionLabel?: string | null;
  /** The number of words unless given. */
  readonly tokenCount?: number;
  readonly startOffset?: number;
  readonly endOffset?: number;
  /** Without one a passage that names a model is known to be unreadable for it. */
  readonly embeddingVector?: readonly number[];
  readonly embeddingModel?: string | null;
}

/** A stored passage. Its vector never leaves the repository. */
export interface ChunkRecord {
  readonly chunkId: number;
  readonly documentId: string;
  readonly chunkIndex: number;
  readonly pageLabel: string | null;
  readonly sectionLabel: string | null;
  /** Empty when the text cannot be read now. */
  readonly text: string;
  readonly tokenCount: number;
  readonly startOffset: number;
  readonly endOffset: number;
  readonly embeddingModel: string | null;
  readonly updatedAt: string;
}

/** A row of `document_chunks` without its vector. */
export interface ChunkRow {
  readonly id: number;
  readonly document_id: string;
  readonly chunk_index: number;
  readonly page_label: string | null;
  readonly section_label: string | null;
  readonly chunk_text: string;
  readonly token_count: number;
  readonly start_offset: number;
  readonly end_offset: number;
  readonly embedding_model: string | null;
  readonly updated_at: string;
}

export interface ChunkVectorRow {
  readonly id: number;
  readonly document_id: string;
  readonly chunk_index: number;
  readonly vector: string;
}

export const SELECT_CHUNKS = `
  SELECT chunk.id, chunk.document_id, chunk.chunk_index, chunk.page_label, chunk.section_label, chunk.chunk_text,
    chunk.token_count, chunk.start_offset, chunk.end_offset, chunk.embedding_model, chunk.updated_at
  FROM document_chunks chunk`;

export function toChunkRecord(row: ChunkRow, cipher: ColumnCipher): ChunkRecord {
  return {
    chunkId: row.id,
    documentId: row.document_id,
    chunkIndex: row.chunk_index,
    pageLabel: row.page_label?.trim() || null,
    sectionLabel: row.section_label?.trim() || null,
    text: cipher.open('chunk_text', [row.document_id, row.chunk_index], row.chunk_text) ?? '',
    tokenCount: row.token_count,
    startOffset: row.start_offset,
    endOffset: row.end_offset,
    embeddingModel: row.embedding_model?.trim() || null,
    updatedAt: row.updated_at,
  };
}

export function vectorOf(cipher: ColumnCipher, row: ChunkVectorRow): number[] {
  return decodeVector(cipher, 'chunk_embedding', [row.document_id, row.chunk_index], row.vector);
}

import type { DocumentPage } from '../../domain/unified-search/searchable-document.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import type { ColumnCipher } from '../field-cipher.ts';

export interface DocumentTexts {
  readonly pages: readonly DocumentPage[];
  /** How many of them cannot be opened. They are empty. */
  readonly unreadable: number;
}

/** The passages of a document's text; the text itself for a document that has none. */
export function readDocumentPages(
  db: DatabaseHandle,
  cipher: ColumnCipher,
  documentId: string,
): DocumentTexts {
  const passages = db
    .all<{ id: number; place: number; stored: string }>(
      `SELECT id, chunk_index AS place, chunk_text AS stored FROM document_chunks
       WHERE document_id = ? ORDER BY chunk_index`,
      documentId,
    )
    .map(({ id, place, stored }) => ({
      id: String(id),
      stored,
      text: cipher.open('chunk_text', [documentId, place], stored),
    }));
  if (passages.length > 0) return toTexts(passages);
  const stored = db.value<string>('SELECT raw_text FROM documents WHERE id = ?', documentId);
  if (!stored) return { pages: [], unreadable: 0 };
  return toTexts([
    { id: `${documentId}:body`, stored, text: cipher.open('document_text', [documentId], stored) },
  ]);
}

function toTexts(
  passages: readonly { readonly id: string; readonly stored: string; readonly text: string | null }[],
): DocumentTexts {
  return {
    pages: passages.map(({ id, text }) => ({ id, text: text ?? '' })),
    unreadable: passages.filter(({ stored, text }) => stored && text === null).length,
  };
}

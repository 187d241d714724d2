import { withGaps } from '@korvano/shared/search/query-terms.ts';
import type { DatabaseHandle } from './db/database-handle.ts';
import type { ColumnCipher } from './field-cipher.ts';

interface PassageRow {
  readonly id: number;
  readonly document_id: string;
  readonly chunk_index: number;
  readonly chunk_text: string;
}

/** Lets the passage be found by its words. */
export function indexPassage(db: DatabaseHandle, id: number, documentId: string, text: string): void {
  db.run(
    'INSERT INTO document_chunks_fts (chunk_id, document_id, content) VALUES (?, ?, ?)',
    id,
    documentId,
    withGaps(text),
  );
}

/** The same for a document's passages that an earlier version indexed with the letters of some scripts in one piece. */
export function partPassages(db: DatabaseHandle, documentId: string): void {
  const passages = db.all<{ id: number; text: string }>(
    'SELECT id, c2 AS text FROM document_chunks_fts_content WHERE c1 = ?',
    documentId,
  );
  for (const { id, text } of passages) {
    const parted = withGaps(text);
    if (parted !== text) db.run('UPDATE document_chunks_fts SET content = ? WHERE rowid = ?', parted, id);
  }
}

/**
 * Fills the full-text index of passages when it is empty and there are passages, as after the encryption of a
 * plaintext database. Run at unlock, with the key at hand; gives the number of passages indexed.
 */
export function refillPassageIndex(db: DatabaseHandle, cipher: ColumnCipher): number {
  if (db.get('SELECT 1 FROM document_chunks_fts LIMIT 1')) return 0;
  return db.transaction(() => {
    let indexed = 0;
    for (const { id } of db.all<{ id: number }>('SELECT id FROM document_chunks ORDER BY id')) {
      const passage = db.get<PassageRow>(
        'SELECT id, document_id, chunk_index, chunk_text FROM document_chunks WHERE id = ?',
        id,
      );
      const text =
        passage && cipher.open('chunk_text', [passage.document_id, passage.chunk_index], passage.chunk_text);
      if (!text) continue;
      indexPassage(db, id, passage.document_id, text);
      indexed++;
    }
    return indexed;
  });
}

import type { DatabaseHandle } from '../db/database-handle.ts';
import { readable } from './readable.ts';

/** A passage whose words were found, as it can be read without the vault's key. */
export interface FoundPassage {
  readonly chunkId: number;
  readonly documentId: string;
  readonly fileName: string;
  readonly chunkIndex: number;
  readonly pageLabel: string | null;
  readonly sectionLabel: string | null;
  readonly startOffset: number;
  readonly endOffset: number;
  readonly text: string;
  /** The passage before it in the document. */
  readonly above: string | null;
  /** Of the document's text, in characters. */
  readonly documentLength: number;
}

/** The passages by their words. Expressions are in FTS5's query syntax. */
export interface PassageWords {
  /** How many passages there are, and how many match. */
  countAll(): number;
  countFor(expression: string): number;
  /** The best passages, of the named documents where a list is given. */
  bestFor(expression: string, limit: number, documentIds?: readonly string[]): readonly FoundPassage[];
  /** The first passages of a document, in its order. */
  firstOf(documentId: string, limit: number): readonly FoundPassage[];
  /** In the order of the ids. */
  byIds(chunkIds: readonly number[]): readonly FoundPassage[];
}

const COLUMNS = `
  chunk.id AS chunkId, chunk.document_id AS documentId,
  (SELECT original_name FROM documents WHERE id = chunk.document_id) AS fileName, chunk.chunk_index AS chunkIndex,
  chunk.page_label AS pageLabel, chunk.section_label AS sectionLabel,
  chunk.start_offset AS startOffset, chunk.end_offset AS endOffset, ${readable('content.c2')} AS text, ${readable('before.c2')} AS above,
  (SELECT own.end_offset FROM document_chunks own WHERE own.document_id = chunk.document_id
    ORDER BY own.chunk_index DESC LIMIT 1) AS documentLength`;

/** A document's passages are indexed one after the other. */
const WITH_BEFORE =
  'LEFT JOIN document_chunks_fts_content before ON before.id = content.id - 1 AND before.c1 = content.c1';

export function passageWords(db: DatabaseHandle): PassageWords {
  return {
    countAll: () => db.value<number>('SELECT COUNT(*) FROM document_chunks') ?? 0,

    countFor: (expression) =>
      db.value<number>(
        'SELECT COUNT(*) FROM document_chunks_fts WHERE document_chunks_fts MATCH ?',
        expression,
      ) ?? 0,

    bestFor(expression, limit, documentIds) {
      const isNamed = documentIds
        ? `AND rowid IN (SELECT id FROM document_chunks_fts_content
             WHERE c1 IN (SELECT value FROM json_each(?)))`
        : '';
      return db.all<FoundPassage>(
        `WITH best AS MATERIALIZED (
           SELECT rowid AS entry, rank AS place FROM document_chunks_fts
           WHERE document_chunks_fts MATCH ? ${isNamed} ORDER BY rank LIMIT ?)
         SELECT ${COLUMNS} FROM best CROSS JOIN document_chunks_fts_content content ON content.id = best.entry
         CROSS JOIN document_chunks chunk ON chunk.id = content.c0 ${WITH_BEFORE} ORDER BY best.place`,
        expression,
        ...(documentIds ? [JSON.stringify(documentIds)] : []),
        limit,
      );
    },

    firstOf: (documentId, limit) =>
      db.all<FoundPassage>(
        `SELECT ${COLUMNS} FROM document_chunks_fts_content content
         CROSS JOIN document_chunks chunk ON chunk.id = content.c0 ${WITH_BEFORE}
         WHERE content.c1 = ? ORDER BY chunk.chunk_index LIMIT ?`,
        documentId,
        limit,
      ),

    // The words know their passages by the document alone.
    byIds: (chunkIds) =>
      db.all<FoundPassage>(
        `SELECT ${COLUMNS} FROM json_each(?) wanted CROSS JOIN document_chunks chunk ON chunk.id = wanted.value
         CROSS JOIN document_chunks_fts_content content
           ON content.c1 = chunk.document_id AND content.c0 = chunk.id ${WITH_BEFORE} ORDER BY wanted.key`,
        JSON.stringify(chunkIds),
      ),
  };
}

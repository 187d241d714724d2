import type { DatabaseHandle } from '../db/database-handle.ts';

/** The documents by the words of their entries in the full-text index. It reads nothing before it is asked. */
export interface WordIndex {
  /** Whose entries match, in FTS5's query syntax, in the order of their ids. */
  find(expression: string): string[];
  /** Every word of the vault that may be another spelling of the given one; of a large vault those that begin alike. */
  listWordsLike(word: string): string[];
}

/** To look through all words of more entries takes longer than a search may. */
const SMALL_VAULT = 3000;
/** Fewer documents are looked up one by one. */
const FEW = 300;
const COMMON_BEGINNING = 2;
const AFTER_ALL_LETTERS = '\u{10ffff}';

/** Creates a table of the connection's own, which must not be refused to write that yet. */
export function wordIndex(db: DatabaseHandle): WordIndex {
  db.execute("CREATE VIRTUAL TABLE temp.search_words USING fts5vocab('main', 'documents_fts', 'row')");
  let isSmall: boolean | undefined;

  return {
    find(expression) {
      const entries =
        db.value<string>(
          'SELECT json_group_array(rowid) FROM documents_fts WHERE documents_fts MATCH ?',
          expression,
        ) ?? '[]';
      const isFew = JSON.parse(entries).length <= FEW;
      // The sign keeps SQL from looking up entries in the table, where each lies beside its texts.
      const from = isFew
        ? 'documents_fts_content WHERE id'
        : 'documents_fts_content INDEXED BY idx_documents_fts_document WHERE +id';
      return db.column<string>(
        `SELECT c0 FROM ${from} IN (SELECT value FROM json_each(?)) ORDER BY c0`,
        entries,
      );
    },

    listWordsLike(word) {
      isSmall ??= (db.value<number>('SELECT COUNT(*) FROM search_index_state') ?? 0) <= SMALL_VAULT;
      if (isSmall) return db.column<string>('SELECT term FROM temp.search_words');
      const beginning = word.slice(0, COMMON_BEGINNING);
      return db.column<string>(
        'SELECT term FROM temp.search_words WHERE term >= ? AND term < ?',
        beginning,
        beginning + AFTER_ALL_LETTERS,
      );
    },
  };
}

import type { DatabaseHandle } from '../db/database-handle.ts';

/** The documents by the words of their entries in the full-text index. It reads nothing before it is asked. */
export interface WordIndex {
  /** Whose entries match, in FTS5's query syntax. */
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
  let documentIds: ReadonlyMap<number, string> | undefined;
  const idsByEntry = () => {
    const entries = db.column<number>('SELECT id FROM documents_fts_content ORDER BY c0');
    const ids = db.column<string>('SELECT c0 FROM documents_fts_content ORDER BY c0');
    return new Map(entries.map((entry, index) => [entry, ids[index] as string]));
  };
  let isSmall: boolean | undefined;

  return {
    find(expression) {
      const entries = db.column<number>(
        'SELECT rowid FROM documents_fts WHERE documents_fts MATCH ?',
        expression,
      );
      if (entries.length <= FEW && !documentIds)
        return db.column<string>(
          'SELECT c0 FROM documents_fts_content WHERE id IN (SELECT value FROM json_each(?))',
          JSON.stringify(entries),
        );
      documentIds ??= idsByEntry();
      const known = documentIds;
      return entries.flatMap((entry) => known.get(entry) ?? []);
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

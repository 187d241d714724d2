import type { DatabaseHandle } from '../db/database-handle.ts';

/**
 * Differs after every write to the index of words, which keeps in two small records how much it holds and how many of its
 * pages have been written. The table itself need not be looked at.
 */
export const WORD_INDEX_STATE =
  '(SELECT group_concat(hex(block)) FROM documents_fts_data WHERE id IN (1, 10))';

/** For a connection that reads only: what another one writes elsewhere changes no word. */
export function wordIndexVersion(db: DatabaseHandle): () => string {
  let [seen, state] = [-1, ''];
  return () => {
    const version = db.dataVersion;
    if (version !== seen) state = db.value<string>(`SELECT ${WORD_INDEX_STATE}`) ?? '';
    seen = version;
    return state;
  };
}

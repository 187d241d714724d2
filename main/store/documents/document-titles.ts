import { readableTitle } from '@korvano/shared/text/readable-title.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { confirmedValueSql, FROM_PAPERS_WITH_RECORDS } from './paper-records-sql.ts';

/**
 * What documents call themselves, by their ids: a person's word first, then what was read. One that has only its file's
 * name is left out. It opens the records of each document, so it is for those in sight.
 */
export function titlesOf(db: DatabaseHandle, ids: readonly string[]): ReadonlyMap<string, string> {
  const rows = db.all<{ id: string; confirmed: string | null; read: string | null }>(
    `SELECT d.id,
       ${confirmedValueSql('documentTitle')} AS confirmed,
       CASE WHEN json_extract(core.content_json, '$.documentTitleSource') <> 'filename_fallback'
         THEN json_extract(core.content_json, '$.documentTitle') END AS read
     ${FROM_PAPERS_WITH_RECORDS}`,
    JSON.stringify(ids),
  );
  return new Map(
    rows.flatMap(({ id, confirmed, read }) => {
      const title = confirmed || readableTitle(read ?? '');
      return title ? [[id, title] as const] : [];
    }),
  );
}

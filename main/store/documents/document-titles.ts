import { readableTitle } from '@korvano/shared/text/readable-title.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { newestAnnotationSql } from '../newest-annotation-sql.ts';

/**
 * What documents call themselves, by their ids: a person's word first, then what was read. One that has only its file's
 * name is left out. It opens the records of each document, so it is for those in sight.
 */
export function titlesOf(db: DatabaseHandle, ids: readonly string[]): ReadonlyMap<string, string> {
  const rows = db.all<{ id: string; confirmed: string | null; read: string | null }>(
    `SELECT d.id,
       CASE WHEN COALESCE(json_extract(trusted.content_json, '$.active'), 1) <> 0
         THEN json_extract(trusted.content_json, '$.fields.documentTitle.value') END AS confirmed,
       CASE WHEN json_extract(core.content_json, '$.documentTitleSource') <> 'filename_fallback'
         THEN json_extract(core.content_json, '$.documentTitle') END AS read
     FROM documents d
     LEFT JOIN document_annotations core ON core.id = ${newestAnnotationSql('metadata_core_v1')}
     LEFT JOIN document_annotations trusted ON trusted.id = ${newestAnnotationSql('trusted_metadata_v1')}
     WHERE d.id IN (SELECT value FROM json_each(?))`,
    JSON.stringify(ids),
  );
  return new Map(
    rows.flatMap(({ id, confirmed, read }) => {
      const title = confirmed || readableTitle(read ?? '');
      return title ? [[id, title] as const] : [];
    }),
  );
}

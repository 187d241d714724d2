import { readableTitle } from '@korvano/shared/text/readable-title.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { distinguishingDetailsOf } from './distinguishing-details.ts';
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

/** What alerts and notices call documents: without a title by their kind and issuer, as far as these are known. */
export function spokenTitlesOf(db: DatabaseHandle, ids: readonly string[]): ReadonlyMap<string, string> {
  const titles = titlesOf(db, ids);
  const untitled = ids.filter((id) => !titles.has(id));
  if (untitled.length === 0) return titles;
  const kinds = distinguishingDetailsOf(db, untitled);
  const rows = db.all<{ id: string; type: string | null; issuer: string | null }>(
    `SELECT id, NULLIF(doc_type, 'Other') AS type, provider_name AS issuer FROM documents
     WHERE id IN (SELECT value FROM json_each(?))`,
    JSON.stringify(untitled),
  );
  const described = rows.flatMap(({ id, type, issuer }) => {
    const name = [kinds.get(id)?.documentSubtype || type, issuer].filter(Boolean).join(', ');
    return name ? [[id, name] as const] : [];
  });
  return new Map([...titles, ...described]);
}

import { type KnownDocument, spokenNameOf } from '@korvano/shared/documents/spoken-name.ts';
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

/** What alerts and notices call documents, as far as anything is known of them. */
export function spokenTitlesOf(
  db: DatabaseHandle,
  ids: readonly string[],
  details = distinguishingDetailsOf(db, ids),
): ReadonlyMap<string, string> {
  const titles = titlesOf(db, ids);
  const rows = db.all<Required<Omit<KnownDocument, 'documentTitle' | 'kind'>> & { readonly id: string }>(
    `SELECT id, doc_type AS docType, provider_name AS providerName, owner_name AS ownerName FROM documents
     WHERE id IN (SELECT value FROM json_each(?))`,
    JSON.stringify(ids),
  );
  return new Map(
    rows.flatMap(({ id, ...known }) => {
      const name = spokenNameOf({
        ...known,
        documentTitle: titles.get(id),
        kind: details.get(id)?.documentSubtype,
      });
      return name ? [[id, name] as const] : [];
    }),
  );
}

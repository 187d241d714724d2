import { newestAnnotationSql } from '../newest-annotation-sql.ts';

/** Rows of `documents` by a JSON list of their ids, each with its newest records: `core` as read, `trusted` as confirmed. */
export const FROM_PAPERS_WITH_RECORDS = `
  FROM documents d
  LEFT JOIN document_annotations core ON core.id = ${newestAnnotationSql('metadata_core_v1')}
  LEFT JOIN document_annotations trusted ON trusted.id = ${newestAnnotationSql('trusted_metadata_v1')}
  WHERE d.id IN (SELECT value FROM json_each(?))`;

/** What a person said of the field, or NULL. */
export const confirmedValueSql = (
  field: string,
) => `CASE WHEN COALESCE(json_extract(trusted.content_json, '$.active'), 1) <> 0
  THEN NULLIF(json_extract(trusted.content_json, '$.fields.${field}.value'), '') END`;

/** The kind by which every list calls a document of that alias; NULL where it is only a guess. */
export const sureKindSql = (alias: string): string =>
  `IIF(${alias}.is_subtype_guess = 0, NULLIF(${alias}.preview_subtype, ''), NULL)`;

import { membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { parseJsonObject } from '../json-columns.ts';
import { newestAnnotationSql } from '../newest-annotation-sql.ts';

/** What tells a paper from others where its file's name says nothing; null where it isn't known. */
export interface DistinguishingDetails {
  /** What kind of paper it is, more precisely than its type. */
  readonly documentSubtype: string | null;
  readonly documentNumber: string | null;
}

type DetailsRow = DistinguishingDetails & {
  readonly id: string;
  /** A record that an earlier build packed without its number where SQL sees it. */
  readonly closedRecord: string | null;
};

const CONFIRMED = (
  field: string,
) => `CASE WHEN COALESCE(json_extract(trusted.content_json, '$.active'), 1) <> 0
  THEN NULLIF(json_extract(trusted.content_json, '$.fields.${field}.value'), '') END`;

/** By the documents' ids: a person's word first, then what was read. */
export function distinguishingDetailsOf(
  db: DatabaseHandle,
  ids: readonly string[],
): ReadonlyMap<string, DistinguishingDetails> {
  const rows = db.all<DetailsRow>(
    `SELECT d.id,
       COALESCE(${CONFIRMED('documentSubtype')}, json_extract(core.content_json, '$.documentSubtype')) AS documentSubtype,
       COALESCE(${CONFIRMED('primaryIdentifierValue')},
         json_extract(core.content_json, '$.primaryIdentifier.value')) AS documentNumber,
       CASE WHEN json_type(core.content_json, '$.primaryIdentifier') IS NULL THEN core.content_json END AS closedRecord
     FROM documents d
     LEFT JOIN document_annotations core ON core.id = ${newestAnnotationSql('metadata_core_v1')}
     LEFT JOIN document_annotations trusted ON trusted.id = ${newestAnnotationSql('trusted_metadata_v1')}
     WHERE d.id IN (SELECT value FROM json_each(?))`,
    JSON.stringify(ids),
  );
  return new Map(
    rows.map(({ id, documentSubtype, documentNumber, closedRecord }) => {
      const number = documentNumber ?? numberIn(closedRecord);
      return [id, { documentSubtype: documentSubtype || null, documentNumber: number || null }];
    }),
  );
}

const numberIn = (record: string | null): string =>
  textOf(membersOf(parseJsonObject(record)['primaryIdentifier'])['value']).trim();

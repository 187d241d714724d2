import type { DatabaseHandle } from '../db/database-handle.ts';
import { newestAnnotationSql } from '../newest-annotation-sql.ts';

/**
 * Whose document it is, over its annotations `metadata_core_v1` as `core` and `trusted_metadata_v1` as `trusted`, both
 * left-joined. What a person confirmed comes first, also when it is that the document names nobody.
 */
const EFFECTIVE_OWNER_SQL = `(CASE
  WHEN COALESCE(json_extract(trusted.content_json, '$.active'), 1) = 0
    THEN json_extract(core.content_json, '$.ownerName')
  WHEN json_extract(trusted.content_json, '$.fields.ownerName.state') = 'not_present' THEN NULL
  ELSE COALESCE(NULLIF(json_extract(trusted.content_json, '$.fields.ownerName.value'), ''),
    json_extract(core.content_json, '$.ownerName'))
END)`;

const SET_OWNER_NAME = `
  UPDATE documents SET owner_name = COALESCE((
    SELECT ${EFFECTIVE_OWNER_SQL} FROM documents d
    LEFT JOIN document_annotations core ON core.id = ${newestAnnotationSql('metadata_core_v1')}
    LEFT JOIN document_annotations trusted ON trusted.id = ${newestAnnotationSql('trusted_metadata_v1')}
    WHERE d.id = documents.id), '')`;

/** Part of every write to the two annotations: lists read the column alone. */
export function storeOwnerName(db: DatabaseHandle, documentId: string): void {
  db.run(`${SET_OWNER_NAME} WHERE id = ?`, documentId);
}

/** For rows written without the column, by an earlier build or on a phone. */
export function fillOwnerNames(db: DatabaseHandle): void {
  db.run(`${SET_OWNER_NAME} WHERE owner_name IS NULL`);
}

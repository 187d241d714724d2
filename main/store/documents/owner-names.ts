import type { DatabaseHandle } from '../db/database-handle.ts';
import { newestAnnotationSql } from '../newest-annotation-sql.ts';

/**
 * Whose document it is, over its annotations `metadata_core_v1` as `core` and `trusted_metadata_v1` as `trusted`, both
 * left-joined. What a person confirmed comes first, also when it is that the document names nobody.
 */
export const EFFECTIVE_OWNER_SQL = `(CASE
  WHEN COALESCE(json_extract(trusted.content_json, '$.active'), 1) = 0
    THEN json_extract(core.content_json, '$.ownerName')
  WHEN json_extract(trusted.content_json, '$.fields.ownerName.state') = 'not_present' THEN NULL
  ELSE COALESCE(NULLIF(json_extract(trusted.content_json, '$.fields.ownerName.value'), ''),
    json_extract(core.content_json, '$.ownerName'))
END)`;

/** The documents in their order, each with its owner's name; null for those without one and those in the trash. */
export function addDocumentOwnerNames<Document extends { readonly id: string }>(
  db: DatabaseHandle,
  documents: readonly Document[],
): (Document & { readonly ownerName: string | null })[] {
  if (documents.length === 0) return [];
  const owners = db.all<{ id: string; owner: string | null }>(
    `SELECT d.id, ${EFFECTIVE_OWNER_SQL} AS owner FROM documents d
     LEFT JOIN document_annotations core ON core.id = ${newestAnnotationSql('metadata_core_v1')}
     LEFT JOIN document_annotations trusted ON trusted.id = ${newestAnnotationSql('trusted_metadata_v1')}
     WHERE d.deleted_at IS NULL AND d.id IN (SELECT value FROM json_each(?))`,
    JSON.stringify(documents.map(({ id }) => id)),
  );
  const ownerOf = new Map(owners.map(({ id, owner }) => [id, owner]));
  return documents.map((document) => ({ ...document, ownerName: ownerOf.get(document.id) || null }));
}

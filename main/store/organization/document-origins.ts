import type { OrganizationContext } from './organization-context.ts';

/** What the tools made of which documents, as was noted when the result came into the vault. */
export interface DocumentOrigins {
  /**
   * Whether one of the two was made of the other, or of a copy of it: the person wanted both, and neither may go for being like
   * the other.
   */
  isMadeOfOther(oneId: string, otherId: string): boolean;
}

/**
 * `origin` holds the document `@made` and all that it came from, also where that was made of others. What holds a paper and more is
 * no copy of it: two files that were made of the same papers may be one too many. Earlier builds noted only the tools' folder: what
 * they made is taken to come from what was there before it.
 */
const IS_MADE_OF = `
  WITH RECURSIVE origin(id) AS (
    SELECT @made UNION
    SELECT source.value FROM origin CROSS JOIN audit_log arrival ON arrival.entity_id = origin.id
    CROSS JOIN json_each(arrival.payload_json, '$.madeOf') source
    WHERE arrival.event_type = 'import_queued')
  SELECT EXISTS (SELECT 1 FROM origin WHERE id <> @made AND (id = @other OR EXISTS (
      SELECT 1 FROM document_relationships same
      WHERE same.relation_type IN ('duplicate_exact', 'duplicate_near')
        AND ((same.source_document_id = @other AND same.target_document_id = origin.id)
          OR (same.target_document_id = @other AND same.source_document_id = origin.id))
        AND COALESCE(json_extract(same.reason_json, '$.partDocumentId'), @other) = @other)))
    OR EXISTS (SELECT 1 FROM audit_log arrival
      JOIN documents made ON made.id = @made JOIN documents other ON other.id = @other
      WHERE arrival.entity_id = @made AND arrival.event_type = 'import_queued'
        AND json_type(arrival.payload_json, '$.madeOf') IS NULL
        AND json_extract(arrival.payload_json, '$.sourcePath') GLOB '*[/\\]docops-*[/\\]*'
        AND other.imported_at < made.imported_at)`;

export function documentOrigins({ db }: OrganizationContext): DocumentOrigins {
  const isMadeOf = (made: string, other: string) => db.value(IS_MADE_OF, { made, other }) === 1;
  return { isMadeOfOther: (oneId, otherId) => isMadeOf(oneId, otherId) || isMadeOf(otherId, oneId) };
}

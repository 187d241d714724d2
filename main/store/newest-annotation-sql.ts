/** The row id of the newest readable annotation of that type of a `documents` row named `d`, or NULL. */
export function newestAnnotationSql(type: string): string {
  return `(
    SELECT id FROM document_annotations
    WHERE document_id = d.id AND annotation_type = '${type}' AND json_valid(content_json)
    ORDER BY updated_at DESC LIMIT 1)`;
}

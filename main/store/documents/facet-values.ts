import { extractPeople, extractSubtype } from '@korvano/shared/filters/document-facets.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { parseAnnotation } from './annotation-content.ts';

/** The annotation that tells whom a document belongs to and what kind it calls itself. */
export const FACETS_FROM = 'metadata_preview_v1';

/** Part of every write to that annotation, so that filter menus need read none. */
export function storeFacetValues(db: DatabaseHandle, documentId: string): void {
  const row = db.get<{ provider: string | null; preview: string | null }>(
    `SELECT provider_name AS provider, (
       SELECT content_json FROM document_annotations
       WHERE document_id = d.id AND annotation_type = '${FACETS_FROM}' ORDER BY updated_at DESC, id DESC LIMIT 1
     ) AS preview
     FROM documents d WHERE id = ?`,
    documentId,
  );
  if (!row) return;
  const document = {
    id: documentId,
    providerName: row.provider,
    metadataPreview: parseAnnotation(FACETS_FROM, row.preview),
  };
  db.run('UPDATE documents SET preview_subtype = ? WHERE id = ?', extractSubtype(document) ?? '', documentId);
  db.run('DELETE FROM document_people WHERE document_id = ?', documentId);
  for (const name of extractPeople(document))
    db.run('INSERT INTO document_people (name, document_id) VALUES (?, ?)', name, documentId);
}

/** For documents that an earlier build stored, and those that came without a preview. Tells whether more may be left. */
export function fillFacetValues(db: DatabaseHandle, most: number): boolean {
  const ids = db.all<{ id: string }>('SELECT id FROM documents WHERE preview_subtype IS NULL LIMIT ?', most);
  db.transaction(() => {
    for (const { id } of ids) storeFacetValues(db, id);
  });
  return ids.length === most;
}

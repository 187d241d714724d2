/*
 * Turns the desktop's tables and a catalogue snapshot into lists of JSON strings of the same
 * shape, so that a test can compare them directly. Both sides start each row with a kind word and
 * sort the finished strings; a value moved in one must move in the other.
 */
import type { DatabaseHandle } from '../../db/database-handle.ts';
import type { CatalogSnapshot } from '../catalog-snapshot.ts';

/** What the screens of this desktop read. */
export function shownHere(db: DatabaseHandle): string[] {
  return db.column(`
    SELECT json_array('folder', id, parent_folder_id, name) AS row FROM vault_folders
    UNION ALL SELECT json_array('collection', id, name, description, pinned) FROM smart_collections
    UNION ALL SELECT json_array('document', id, documents.folder_id) FROM documents JOIN catalog_documents ON entity_id = id
    UNION ALL SELECT json_array('filing', document_id, collection_id, iif(source = 'user', 1, 0))
      FROM collection_memberships JOIN catalog_documents ON entity_id = document_id
    ORDER BY row`);
}

/** The same as phones are told. */
export function shownElsewhere({ projections }: CatalogSnapshot): string[] {
  const rows = projections.flatMap((shown): unknown[][] => {
    if (shown.type === 'folder.upsert')
      return [['folder', shown.target.entityId, shown.parent?.entityId ?? null, shown.name]];
    // SQLite has no booleans and json_array writes 1 or 0, so the flag becomes a number here too.
    if (shown.type === 'collection.upsert')
      return [['collection', shown.target.entityId, shown.name, shown.description, Number(shown.pinned)]];
    if (shown.type === 'document.folder')
      return [['document', shown.target.entityId, shown.folder?.entityId ?? null]];
    if (shown.type !== 'membership.upsert') return [];
    const { document, collection, manual, aiIncluded } = shown;
    // A manual choice outweighs the AI's: 'include' gives a row ending in 1 whatever aiIncluded
    // says, 'inherit' with aiIncluded gives one ending in 0.
    const isMember = manual === 'include' || (manual === 'inherit' && aiIncluded);
    return isMember ? [['filing', document.entityId, collection.entityId, Number(manual === 'include')]] : [];
  });
  return rows.map((row) => JSON.stringify(row)).sort();
}

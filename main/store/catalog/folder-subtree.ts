import type { FolderRef, ManifestEntry } from '@korvano/shared/sync/catalog/operations.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { folderRef, folderRefOrRoot } from './folders.ts';

interface SubtreeRow {
  readonly id: string;
  readonly incarnation: string;
  readonly parentId: string | null;
  readonly parentIncarnation: string | null;
}

/**
 * The live folder and every folder beneath it, each with the one that it lies in, in the order in which a deletion names
 * them: that of the UTF-8 bytes of their ids, in which the database compares texts.
 */
export function subtreeEntries(db: DatabaseHandle, { entityId, incarnationId }: FolderRef): ManifestEntry[] {
  return db
    .all<SubtreeRow>(
      `WITH RECURSIVE subtree(id, incarnation, parentId, parentIncarnation) AS (
         SELECT entity_id, incarnation_id, parent_id, parent_incarnation FROM catalog_folders
         WHERE entity_id = ? AND incarnation_id = ?
         UNION
         SELECT folder.entity_id, folder.incarnation_id, folder.parent_id, folder.parent_incarnation
         FROM subtree JOIN catalog_folders folder
           ON folder.parent_id = subtree.id AND folder.parent_incarnation = subtree.incarnation
       )
       SELECT * FROM subtree ORDER BY id, incarnation`,
      entityId,
      incarnationId,
    )
    .map((row) => ({
      folder: folderRef(row.id, row.incarnation),
      parent: folderRefOrRoot(row.parentId, row.parentIncarnation),
    }));
}

/** The entries of a subtree, the deepest folders first: none may go before what lies in it. */
export function deepestFirst(entries: readonly ManifestEntry[], root: FolderRef): ManifestEntry[] {
  const parents = new Map(entries.map(({ folder, parent }) => [folder.entityId, parent?.entityId]));
  const depthOf = (entityId: string): number => {
    let depth = 0;
    for (let id: string | undefined = entityId; id && id !== root.entityId; id = parents.get(id)) depth += 1;
    return depth;
  };
  return entries
    .map((entry) => ({ entry, depth: depthOf(entry.folder.entityId) }))
    .sort((one, other) => other.depth - one.depth)
    .map(({ entry }) => entry);
}

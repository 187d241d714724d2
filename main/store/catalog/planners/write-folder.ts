/*
 * Writes a folder to two tables at once: catalog_folders, where the name is part of a sealed
 * payload, and vault_folders, which holds it in plain text. Both the insert and the update then
 * set the clocks of the changed fields and return the folder.upsert event for the history. Callers
 * pass the commit number in the change and should run everything in one transaction, since the
 * tables must agree.
 */
import type { FolderUpsert } from '@korvano/shared/sync/catalog/events.ts';
import type { FolderRef } from '@korvano/shared/sync/catalog/operations.ts';
import type { CatalogContext } from '../catalog-context.ts';
import { type FieldChange, FOLDER_FIELDS, fieldRevisions, setClock } from '../field-clocks.ts';
import type { LiveFolder } from '../folders.ts';
import { startLifetime } from '../lifetimes.ts';
import { isoTime } from '../values.ts';

export interface FolderToWrite extends LiveFolder {
  readonly target: FolderRef;
  readonly nameKey: Uint8Array;
}

type FolderField = (typeof FOLDER_FIELDS)[number];

/** Starts a lifetime of the folder, and its row in the table that the screens read. The folder it lies in comes first. */
export function insertFolder(
  context: CatalogContext,
  folder: FolderToWrite,
  change: FieldChange<FolderField>,
) {
  const { db } = context;
  const { target, parent, name } = folder;
  const now = isoTime(context.now());
  startLifetime(db, target, change.seq);
  db.run(
    `INSERT INTO catalog_folders
       (entity_id, incarnation_id, parent_id, parent_incarnation, name_key, payload_cipher, revision)
     VALUES (@entityId, @incarnationId, @parentId, @parentIncarnation, @nameKey, @payload, @seq)`,
    { ...rowOf(context, folder), seq: change.seq },
  );
  db.run(
    'INSERT INTO vault_folders (id, parent_folder_id, name, created_at, updated_at) VALUES (?, ?, ?, ?, ?)',
    target.entityId,
    parent?.entityId ?? null,
    name,
    now,
    now,
  );
  // All fields count as changed, so a new folder starts with a clock for each of them.
  return publishedFolder(context, folder, FOLDER_FIELDS, change);
}

/**
 * Writes the whole row whatever has changed, so the folder must carry its complete state. The list
 * of changed fields only decides which clocks move: after a rename, the parent is written again
 * but keeps its old clock.
 */
export function updateFolder(
  context: CatalogContext,
  folder: FolderToWrite,
  changed: readonly FolderField[],
  change: FieldChange<FolderField>,
) {
  const { db } = context;
  const { target, parent, name } = folder;
  db.run(
    `UPDATE catalog_folders SET parent_id = @parentId, parent_incarnation = @parentIncarnation, name_key = @nameKey,
       payload_cipher = @payload, revision = @seq
     WHERE entity_id = @entityId AND incarnation_id = @incarnationId`,
    { ...rowOf(context, folder), seq: change.seq },
  );
  db.run(
    'UPDATE vault_folders SET parent_folder_id = ?, name = ?, updated_at = ? WHERE id = ?',
    parent?.entityId ?? null,
    name,
    isoTime(context.now()),
    target.entityId,
  );
  return publishedFolder(context, folder, changed, change);
}

/**
 * The payload is sealed together with both ids of the folder, so whoever opens it has to give the
 * same two. The parent's two ids are both null for a folder at the top.
 */
function rowOf({ catalogCrypto }: CatalogContext, folder: FolderToWrite) {
  const { target, parent, name, extensions, nameKey } = folder;
  const { entityId, incarnationId } = target;
  return {
    entityId,
    incarnationId,
    parentId: parent?.entityId ?? null,
    parentIncarnation: parent?.incarnationId ?? null,
    nameKey,
    payload: catalogCrypto.seal('folder', [entityId, incarnationId], null, { name, extensions }),
  };
}

function publishedFolder(
  context: CatalogContext,
  { target, parent, name, extensions }: FolderToWrite,
  changed: readonly FolderField[],
  change: FieldChange<FolderField>,
): FolderUpsert {
  // Only these fields take the stamp and commit number of this change; a field left out can still
  // be won by an edit that is later than its own clock.
  for (const field of changed) setClock(context.db, target, field, change.stamp, change.seq);
  const fields = fieldRevisions(context, FOLDER_FIELDS, changed, change);
  return { type: 'folder.upsert', target, parent, name, fields, extensions };
}

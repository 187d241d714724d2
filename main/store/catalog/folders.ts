import { storedNameEqualityKey } from '@korvano/shared/sync/catalog/kv-name-v1.ts';
import type { EntityRef, FolderRef } from '@korvano/shared/sync/catalog/operations.ts';
import { canonicalize, utf8 } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import type { CatalogContext } from './catalog-context.ts';
import type { Extensions } from './values.ts';

/** The deepest level at which a folder may lie; one at the root has level 1. */
export const MAX_FOLDER_DEPTH = 64;

/** What the bytes of a folder name's key begin with. */
export const NAME_DOMAIN = 'korvano/catalogue/name/kv-name-v1\u0000';

export interface LiveFolder {
  readonly name: string;
  readonly parent: FolderRef | null;
  readonly extensions: Extensions;
}

export function folderRef(entityId: string, incarnationId: string): FolderRef {
  return { kind: 'folder', entityId, incarnationId };
}

/** A stored pair of columns, which are both null for the root. */
export function folderRefOrRoot(entityId: string | null, incarnationId: string | null): FolderRef | null {
  return entityId !== null && incarnationId !== null ? folderRef(entityId, incarnationId) : null;
}

/** Whether two places are the same: folders, or the root. */
export function isSamePlace(one: EntityRef | null, other: EntityRef | null): boolean {
  return canonicalize(one) === canonicalize(other);
}

interface FolderRow {
  readonly parent_id: string | null;
  readonly parent_incarnation: string | null;
  readonly payload_cipher: Uint8Array;
}

/** A folder's row stands for its current lifetime alone. */
function folderRow(db: DatabaseHandle, { entityId, incarnationId }: EntityRef): FolderRow | undefined {
  return db.get<FolderRow>(
    `SELECT parent_id, parent_incarnation, payload_cipher FROM catalog_folders
     WHERE entity_id = ? AND incarnation_id = ?`,
    entityId,
    incarnationId,
  );
}

export function isLiveFolder(db: DatabaseHandle, folder: EntityRef): boolean {
  return folderRow(db, folder) !== undefined;
}

export function liveFolder({ db, catalogCrypto }: CatalogContext, folder: EntityRef): LiveFolder | null {
  const row = folderRow(db, folder);
  if (!row) return null;
  const { name, extensions = {} } = catalogCrypto.open(
    'folder',
    [folder.entityId, folder.incarnationId],
    null,
    row.payload_cipher,
  ) as { name: string; extensions?: Extensions };
  return { name, extensions, parent: folderRefOrRoot(row.parent_id, row.parent_incarnation) };
}

/**
 * Equal for two names exactly when they may not stand side by side. A name may be older than the rule by which names are
 * written now, as long as the rule has a form for it.
 */
export function folderNameKey(
  { catalogCrypto }: Pick<CatalogContext, 'catalogCrypto'>,
  name: string,
): Uint8Array {
  const key = storedNameEqualityKey(name);
  if (key === null) throw new Error('A stored folder name has no form under the rule of names.');
  return catalogCrypto.nameIndexHmac(utf8(NAME_DOMAIN + key));
}

export function isSiblingNameTaken(
  db: DatabaseHandle,
  parent: EntityRef | null,
  nameKey: Uint8Array,
  exceptEntityId: string | null = null,
): boolean {
  const taken = db.get(
    `SELECT 1 FROM catalog_folders
     WHERE parent_id IS ? AND parent_incarnation IS ? AND name_key = ? AND entity_id IS NOT ?`,
    parent?.entityId ?? null,
    parent?.incarnationId ?? null,
    nameKey,
    exceptEntityId,
  );
  return taken !== undefined;
}

/** The folder and what it lies in, up to the root, with the level above it of each. Ends even where rows form a cycle. */
const UPWARDS = `
  WITH RECURSIVE upwards(id, level) AS (
    SELECT ?, 1
    UNION ALL
    SELECT folder.parent_id, level + 1 FROM upwards JOIN catalog_folders folder ON folder.entity_id = upwards.id
    WHERE folder.parent_id IS NOT NULL AND level <= ${MAX_FOLDER_DEPTH + 1}
  )`;

/** The level at which the folder lies. */
export function folderDepth(db: DatabaseHandle, { entityId }: EntityRef): number {
  return db.value<number>(`${UPWARDS} SELECT MAX(level) FROM upwards`, entityId) ?? 0;
}

/** How many levels the folder and everything in it take. */
export function folderHeight(db: DatabaseHandle, entityId: string): number {
  return (
    db.value<number>(
      `WITH RECURSIVE downwards(id, level) AS (
         SELECT ?, 1
         UNION
         SELECT folder.entity_id, level + 1 FROM downwards JOIN catalog_folders folder ON folder.parent_id = downwards.id
         WHERE level <= ${MAX_FOLDER_DEPTH + 1}
       )
       SELECT MAX(level) FROM downwards`,
      entityId,
    ) ?? 0
  );
}

export function isWithin(db: DatabaseHandle, { entityId }: EntityRef, ancestorId: string): boolean {
  return db.get(`${UPWARDS} SELECT 1 FROM upwards WHERE id = ?`, entityId, ancestorId) !== undefined;
}

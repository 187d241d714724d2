import type { RestoreItem } from '@korvano/shared/sync/catalog/operations.ts';
import type { DatabaseHandle } from '../../db/database-handle.ts';
import type { CatalogContext } from '../catalog-context.ts';
import { conflict, rejected } from '../decision.ts';
import { NO_CLOCKS, stampOf } from '../field-clocks.ts';
import {
  folderDepth,
  folderNameKey,
  isLiveFolder,
  isSiblingNameTaken,
  MAX_FOLDER_DEPTH,
} from '../folders.ts';
import { requireRecoverable } from '../lifetimes.ts';
import type { Planner } from '../plan.ts';
import type { Extensions } from '../values.ts';
import { type FolderToWrite, insertFolder } from './write-folder.ts';

/** By the id of the folder. */
type RestoredItems = ReadonlyMap<string, RestoreItem>;

/** Brings folders back under the places that the command names. Their documents stay where they are now. */
export const planFolderRestore: Planner<'folder.restore'> = (context, operation) => {
  const { db } = context;
  const items = parentsFirst(operation.command.items);
  const restored: RestoredItems = new Map(items.map((item) => [item.target.entityId, item]));
  const names = new Set<string>();
  const folders = items.map((item) => recoveredFolder(context, item, restored, names));
  for (const item of items)
    if (plannedDepth(db, item, restored) > MAX_FOLDER_DEPTH) return rejected('limit_exceeded');

  const stamp = stampOf(operation);
  return {
    write: (seq) => ({
      events: folders.map((folder) => insertFolder(context, folder, { clocks: NO_CLOCKS, stamp, seq })),
      effects: folders.map(({ target }) => ({ type: 'live', target })),
    }),
  };
};

/** Otherwise in the order of the command. */
function parentsFirst(items: readonly RestoreItem[]): RestoreItem[] {
  const waiting = new Map(items.map((item) => [item.target.entityId, item]));
  const ordered: RestoreItem[] = [];
  while (waiting.size > 0) {
    const next = [...waiting.values()].find(({ parent }) => !parent || !waiting.has(parent.entityId));
    if (!next) return rejected('invalid_command');
    waiting.delete(next.target.entityId);
    ordered.push(next);
  }
  return ordered;
}

/** `names` holds those that the command has taken already. */
function recoveredFolder(
  context: CatalogContext,
  item: RestoreItem,
  restored: RestoredItems,
  names: Set<string>,
): FolderToWrite {
  const { target, parent } = item;
  const recovery = requireRecoverable<{ readonly name: string; readonly extensions?: Extensions }>(
    context,
    item,
  );
  const restoredParent = parent && restored.get(parent.entityId);
  if (restoredParent) {
    if (restoredParent.target.incarnationId !== parent.incarnationId) rejected('invalid_command');
  } else if (parent && !isLiveFolder(context.db, parent)) conflict('stale_incarnation');

  const nameKey = folderNameKey(context, recovery.name);
  const place = JSON.stringify([parent?.entityId ?? '', Buffer.from(nameKey).toString('base64')]);
  if (names.has(place) || isSiblingNameTaken(context.db, parent, nameKey)) conflict('sibling_name_collision');
  names.add(place);
  return { target, parent, nameKey, name: recovery.name, extensions: recovery.extensions ?? {} };
}

/** The level at which the restored folder will lie. */
function plannedDepth(db: DatabaseHandle, item: RestoreItem, restored: RestoredItems): number {
  let depth = 1;
  let { parent } = item;
  while (parent) {
    const above = restored.get(parent.entityId);
    if (!above) return depth + folderDepth(db, parent);
    depth += 1;
    parent = above.parent;
  }
  return depth;
}

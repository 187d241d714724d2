import type { FolderRef } from '@korvano/shared/sync/catalog/operations.ts';
import type { DatabaseHandle } from '../../db/database-handle.ts';
import { conflict, rejected } from '../decision.ts';
import { clocksOf, FOLDER_FIELDS, requireWinningStamp, stampOf } from '../field-clocks.ts';
import {
  folderDepth,
  folderHeight,
  folderNameKey,
  isLiveFolder,
  isSamePlace,
  isSiblingNameTaken,
  isWithin,
  liveFolder,
  MAX_FOLDER_DEPTH,
} from '../folders.ts';
import type { Planner } from '../plan.ts';
import { fieldEffect } from '../values.ts';
import { updateFolder } from './write-folder.ts';

/** Renames the folder, moves it, or both at once. */
export const planFolderPatch: Planner<'folder.patch'> = (context, operation) => {
  const { db } = context;
  const { target, changes } = operation.command;
  const stored = liveFolder(context, target);
  if (!stored) return conflict('stale_incarnation');
  const clocks = clocksOf(db, target);
  const stamp = stampOf(operation);
  requireWinningStamp(clocks, Object.keys(changes), stamp);

  const name = changes.name ? changes.name.value : stored.name;
  const parent = changes.parent ? changes.parent.value : stored.parent;
  const isMoved = !isSamePlace(parent, stored.parent);
  const isChanged = { name: name !== stored.name, parent: isMoved };
  const changed = FOLDER_FIELDS.filter((field) => isChanged[field]);
  if (changed.length === 0) return null;
  if (isMoved && parent) requireRoomFor(db, target, parent);
  const nameKey = folderNameKey(context, name);
  if (isSiblingNameTaken(db, parent, nameKey, target.entityId)) return conflict('sibling_name_collision');

  return {
    write: (seq) => {
      const folder = { target, name, parent, nameKey, extensions: stored.extensions };
      return {
        events: [updateFolder(context, folder, changed, { clocks, stamp, seq })],
        effects: changed.map((field) => fieldEffect(target, field, field === 'name' ? name : parent)),
      };
    },
  };
};

function requireRoomFor(db: DatabaseHandle, folder: FolderRef, parent: FolderRef): void {
  if (!isLiveFolder(db, parent)) conflict('stale_incarnation');
  if (isWithin(db, parent, folder.entityId)) conflict('folder_cycle');
  if (folderDepth(db, parent) + folderHeight(db, folder.entityId) > MAX_FOLDER_DEPTH)
    rejected('limit_exceeded');
}

import type { FolderRef } from '@korvano/shared/sync/catalog/operations.ts';
import type { Notice } from '@korvano/shared/sync/catalog/receipts.ts';
import type { DatabaseHandle } from '../../db/database-handle.ts';
import { conflict, rejected } from '../decision.ts';
import { NO_CLOCKS, stampOf } from '../field-clocks.ts';
import {
  folderDepth,
  folderNameKey,
  isLiveFolder,
  isSiblingNameTaken,
  MAX_FOLDER_DEPTH,
} from '../folders.ts';
import { isKnownEntity, lifetimeOf } from '../lifetimes.ts';
import type { Planner } from '../plan.ts';
import { fieldEffect } from '../values.ts';
import { insertFolder } from './write-folder.ts';

export const planFolderCreate: Planner<'folder.create'> = (context, operation) => {
  const { db } = context;
  const { target, name, parent: asked } = operation.command;
  if (isKnownEntity(db, target.entityId)) return conflict('identity_exists');
  const { parent, notices } = placeFor(db, asked.value);
  if (parent && folderDepth(db, parent) + 1 > MAX_FOLDER_DEPTH) return rejected('limit_exceeded');
  const nameKey = folderNameKey(context, name.value);
  if (isSiblingNameTaken(db, parent, nameKey)) return conflict('sibling_name_collision');

  return {
    notices,
    write: (seq) => {
      const folder = { target, name: name.value, parent, nameKey, extensions: {} };
      const event = insertFolder(context, folder, { clocks: NO_CLOCKS, stamp: stampOf(operation), seq });
      return {
        events: [event],
        effects: [
          { type: 'live', target },
          fieldEffect(target, 'name', name.value),
          fieldEffect(target, 'parent', parent),
        ],
      };
    },
  };
};

/** A folder made for one that has been deleted meanwhile lies at the root; any other missing parent is a refusal. */
function placeFor(
  db: DatabaseHandle,
  parent: FolderRef | null,
): { readonly parent: FolderRef | null; readonly notices: readonly Notice[] } {
  if (!parent || isLiveFolder(db, parent)) return { parent, notices: [] };
  if (lifetimeOf(db, parent)?.lifecycle !== 'deleted') return conflict('stale_incarnation');
  return { parent: null, notices: ['parent_deleted_relocated_to_root'] };
}

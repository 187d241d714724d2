import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { renameWithRetry } from '../../config/rename-with-retry.ts';
import { syncFolderOf } from '../../store/db/database-files.ts';
import { holdsVault, SNAPSHOT_NOTE, siblingIds, siblingPath, WORK_FOLDER } from './root-siblings.ts';
import { isCompleteSnapshot, notedSnapshot, settleExchange } from './safety-snapshots.ts';
import { retireRollback } from './swap-root.ts';

/**
 * Repairs what a restore left that was killed, before anybody opens a file of the vault: afterwards the old vault is there
 * or the new one, whole. Throws only when the old vault could not be put back; the next start tries again.
 */
export function recoverInterruptedRestore(root: string): { readonly recovered: boolean } {
  const recovered = !holdsVault(root) && putOldVaultBack(root);
  // Without a vault in its place any of these may be the only one.
  if (holdsVault(root)) {
    for (const id of siblingIds(root, 'staging')) removeStaging(root, id);
    for (const id of siblingIds(root, 'rollback')) retireRollback(siblingPath(root, 'rollback', id), root);
    settleExchange(root);
  }
  removeAbandonedWork(root);
  return { recovered };
}

/** The exchange whose first rename alone was done has a folder of each kind. */
function putOldVaultBack(root: string): boolean {
  const staged = siblingIds(root, 'staging');
  const id = siblingIds(root, 'rollback').find((candidate) => staged.includes(candidate));
  if (!id) return false;
  // Only what this start has just made.
  rmSync(root, { recursive: true, force: true });
  renameWithRetry(siblingPath(root, 'rollback', id), root);
  syncFolderOf(root);
  removeStaging(root, id);
  return true;
}

/** The vault was not replaced: there is nothing to undo either. */
function removeStaging(root: string, id: string): void {
  const staging = siblingPath(root, 'staging', id);
  const snapshot = notedSnapshot(staging, SNAPSHOT_NOTE, root);
  if (snapshot) removeFolder(snapshot);
  removeFolder(staging);
}

function removeAbandonedWork(root: string): void {
  for (const id of siblingIds(root, 'snapshot')) {
    const snapshot = siblingPath(root, 'snapshot', id);
    if (!isCompleteSnapshot(snapshot)) removeFolder(snapshot);
  }
  removeFolder(join(root, WORK_FOLDER));
}

function removeFolder(path: string): void {
  try {
    rmSync(path, { recursive: true, force: true });
  } catch (error) {
    console.warn('[backup] could not remove an abandoned backup folder:', (error as Error)?.message);
  }
}

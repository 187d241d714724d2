import { existsSync, readFileSync, rmSync, statSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { SafetySnapshot } from '@korvano/shared/bridge/backup.ts';
import { sidecarPathsFor } from '../../store/db/database-files.ts';
import { replaceFile } from '../replace-file.ts';
import { AS_RESTORED_NOTE, SNAPSHOT_NOTE, siblingIds, siblingPath, UNDO_NOTE } from './root-siblings.ts';
import { DATABASE } from './vault-contents.ts';

/** So many survive a restore. */
export const SAFETY_SNAPSHOTS_KEPT = 3;
/** The last file of a snapshot that is written, and the first that is removed. */
export const SNAPSHOT_COMPLETE_MARKER = '.korvano-snapshot-complete';

export const isCompleteSnapshot = (path: string): boolean => existsSync(join(path, SNAPSHOT_COMPLETE_MARKER));

/**
 * The vaults that restores have replaced, the last one first whatever the clock said. Those of earlier builds have no
 * number: they come behind, by their time.
 */
export function listSafetySnapshots(root: string): SafetySnapshot[] {
  const snapshots = readSnapshots(root).map(({ path, createdAt }) => ({ path, createdAt }));
  const isOldestLost = snapshots.length >= SAFETY_SNAPSHOTS_KEPT && indexOfNextToGo(snapshots) === -1;
  return snapshots.map((snapshot, index) =>
    isOldestLost && index === snapshots.length - 1 ? { ...snapshot, goesNext: true } : snapshot,
  );
}

/** For the vault that is replaced next. */
export function nextSnapshotNumber(root: string): number {
  return (readSnapshots(root)[0]?.number ?? 0) + 1;
}

function readSnapshots(root: string): (SafetySnapshot & { readonly number: number })[] {
  return siblingIds(root, 'snapshot')
    .map((id) => siblingPath(root, 'snapshot', id))
    .filter(isCompleteSnapshot)
    .map((path) => ({ path, ...readMarker(path) }))
    .sort((one, other) => other.number - one.number || other.createdAt.localeCompare(one.createdAt));
}

/** When the snapshot was written, and below that its number; 0 without one. */
function readMarker(path: string): { readonly createdAt: string; readonly number: number } {
  const [time = '', number] = readFileSync(join(path, SNAPSHOT_COMPLETE_MARKER), 'utf8').trim().split('\n');
  return {
    createdAt: Number.isNaN(Date.parse(time)) ? statSync(path).mtime.toISOString() : time,
    number: Number(number) || 0,
  };
}

/** The last one stays, to undo its restore, and others as long as there is room. */
export function pruneSafetySnapshots(root: string, keep: number = SAFETY_SNAPSHOTS_KEPT): void {
  const [, ...earlier] = listSafetySnapshots(root);
  while (earlier.length >= keep) {
    const { path } = earlier.splice(indexOfNextToGo(earlier), 1)[0] as SafetySnapshot;
    // One that cannot be removed goes with a later restore.
    removeSnapshot(path);
  }
}

/**
 * The last one that is still as it was restored, because its backup has all of it: whoever looks through old backups one by one
 * would otherwise lose the vault of today. Where there is none, -1 for the oldest.
 */
function indexOfNextToGo(snapshots: readonly SafetySnapshot[]): number {
  return snapshots.findIndex(({ path }) => existsSync(join(path, AS_RESTORED_NOTE)));
}

/** Says whether it is gone. Half of a snapshot never passes for a whole one. */
export function removeSnapshot(path: string): boolean {
  try {
    rmSync(join(path, SNAPSHOT_COMPLETE_MARKER), { force: true });
    rmSync(path, { recursive: true, force: true });
    return true;
  } catch (error) {
    console.warn('[backup] could not remove old safety snapshot:', (error as Error)?.message);
    return false;
  }
}

/** The snapshot that a staged vault's note names, or one that was staged until now. */
export function notedSnapshot(
  folder: string,
  note: typeof SNAPSHOT_NOTE | typeof UNDO_NOTE,
  root = folder,
): string | undefined {
  const path = join(folder, note);
  const id = existsSync(path) ? basename(readFileSync(path, 'utf8')) : '';
  return id ? siblingPath(root, 'snapshot', id) : undefined;
}

/**
 * What remains to do about the snapshots once a staged vault has taken the other's place. A slow disk needs minutes to remove
 * the old one, so whoever is killed meanwhile, or fails, leaves this to the next start. Never throws.
 */
export function settleExchange(root: string): void {
  try {
    const replaced = notedSnapshot(root, SNAPSHOT_NOTE);
    if (replaced) {
      markUndoRestoreAvailable(root, replaced);
      pruneSafetySnapshots(root);
    }
    // The vault is that snapshot now: another undo would go back past everything done since.
    const broughtBack = notedSnapshot(root, UNDO_NOTE);
    if (broughtBack) removeSnapshot(broughtBack);
    for (const note of [SNAPSHOT_NOTE, UNDO_NOTE]) rmSync(join(root, note), { force: true });
  } catch (error) {
    console.warn('[backup] the next start settles the exchange:', (error as Error)?.message);
  }
}

/*
 * A restored vault opens only with the password of its backup. Until somebody has opened it, its restore can be undone
 * without a password; this file beside the vault names the snapshot for that.
 */
const undoMarkerFor = (root: string) => `${root}-restore-undo.json`;

function markUndoRestoreAvailable(root: string, snapshotPath: string): void {
  try {
    // Written after the staged database, and before anybody could open it.
    const at = statSync(join(root, SNAPSHOT_NOTE)).mtime.toISOString();
    replaceFile(undoMarkerFor(root), JSON.stringify({ snapshotPath, at }));
  } catch (error) {
    console.warn('[backup] could not record the undo point:', (error as Error)?.message);
  }
}

export function clearUndoRestoreMarker(root: string): void {
  try {
    rmSync(undoMarkerFor(root), { force: true });
  } catch (error) {
    console.warn('[backup] could not clear the undo-restore marker:', (error as Error)?.message);
  }
}

/** Whether the marker names the newest snapshot, and nothing was written into the vault since. Never throws. */
export function canUndoRestoreWhileLocked(root: string): boolean {
  try {
    const { snapshotPath, at } = JSON.parse(readFileSync(undoMarkerFor(root), 'utf8')) as {
      snapshotPath?: string;
      at: string;
    };
    const [newest] = listSafetySnapshots(root);
    if (!snapshotPath || newest?.path !== snapshotPath) return false;
    const database = join(root, DATABASE);
    // What was committed last may be in the log alone. An empty one comes with reading.
    return [database, sidecarPathsFor(database)[0]].every((path) => {
      const facts = statSync(path, { throwIfNoEntry: false });
      return !facts?.size || Math.floor(facts.mtimeMs) <= Date.parse(at);
    });
  } catch {
    return false;
  }
}

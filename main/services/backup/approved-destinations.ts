import { resolve } from 'node:path';
import { mountOf } from './drive-of-folder.ts';

/*
 * The page may name any path; a whole vault leaves only for folders that the person chose in the native dialog since the
 * application started. Nothing but that dialog's handler adds to the set.
 */
const approved = new Map<string, string | null>();

export function approveBackupDestination(folder: string): void {
  approved.set(resolve(folder), mountOf(folder));
}

export function assertBackupDestinationApproved(folder: string): void {
  if (!approved.has(resolve(folder)))
    throw new Error('Choose the backup location from the folder dialog before creating a backup.');
}

/** Where the drive begins that the folder was on when it was chosen, as `mountOf` gives it. */
export function driveOfApproved(folder: string): string | null {
  return approved.get(resolve(folder)) ?? null;
}

import { resolve } from 'node:path';

/*
 * The page may name any path; a whole vault leaves only for folders that the person chose in the native dialog since the
 * application started. Nothing but that dialog's handler adds to the set.
 */
const approved = new Set<string>();

export function approveBackupDestination(folder: string): void {
  approved.add(resolve(folder));
}

export function assertBackupDestinationApproved(folder: string): void {
  if (!approved.has(resolve(folder)))
    throw new Error('Choose the backup location from the folder dialog before creating a backup.');
}

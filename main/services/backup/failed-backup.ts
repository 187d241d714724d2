import { existsSync } from 'node:fs';
import { isDiskFull, mayHaveRoom } from '../../domain/disk-refusal.ts';

const VAULT_CHANGED = 'vault_changed';

/** A paper was deleted that the backup was about to copy. The next try knows nothing of it. */
export function vaultChangedError(cause?: unknown): Error {
  const message = 'Documents changed all the while the backup was running. Run it again a little later.';
  return Object.assign(new Error(message, { cause }), { code: VAULT_CHANGED });
}

export const isVaultChanged = (error: unknown): boolean =>
  (error as { code?: string }).code === VAULT_CHANGED;

/** For what a backup writes beside the vault: the drive that it goes to may have plenty of room. */
export function onVaultDrive<Result>(work: () => Result): Result {
  try {
    return work();
  } catch (error) {
    if (!isDiskFull(error)) throw error;
    throw new Error(
      mayHaveRoom(error)
        ? 'The drive that your vault is on is full, or failed for a moment. Check that it has room and is connected well, and try again.'
        : 'The drive that your vault is on is full, and a backup needs some room there too. Make some room on it and try again.',
      { cause: error },
    );
  }
}

/** What was begun there is no longer there: the drive was pulled out, even if the empty folder that it was on is left. */
export const destinationGoneError = (destination: string, cause?: unknown): Error =>
  new Error(
    `${destination} is gone, and the backup is not finished. Connect its drive again, or choose another folder.`,
    { cause },
  );

/** Says which drive is full or gone, when that is why a backup could not be written there. */
export function inWordsOfDestination(cause: unknown, destination: string): unknown {
  if (isDiskFull(cause))
    return new Error(
      `The drive with ${destination} is full. No backup was left there: make some room, or choose another drive.`,
      { cause },
    );
  return existsSync(destination) ? cause : destinationGoneError(destination, cause);
}

import { inBackground } from '../../background/window-first.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import { isVaultLockedError } from '../../domain/vault-locked-error.ts';

/** In which the window draws the open vault, and has the main process and the disk to itself. */
export const FIRST_SCREEN_MS = 3_000;

/** Does later what nobody waits for. A failure is told in the log; the work itself asks whether the vault is still open. */
export function afterFirstScreen(label: string, work: () => unknown): void {
  const run = async () => {
    try {
      // Much begins at this moment: each in a turn of its own.
      await new WorkInTurns().pause();
      await work();
    } catch (error) {
      if (!isVaultLockedError(error))
        console.warn(`[auth] ${label} waits for the next unlock:`, (error as Error)?.message);
    }
  };
  setTimeout(() => void inBackground(run), FIRST_SCREEN_MS).unref();
}

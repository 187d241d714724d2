import { isVaultLockedError } from '../domain/vault-locked-error.ts';
import { inBackground } from './window-first.ts';
import { WorkInTurns } from './work-in-turns.ts';

/** In which the window draws the open vault, and has the main process and the disk to itself. */
export const FIRST_SCREEN_MS = 3_000;

const waiting = new Map<string, () => unknown>();
let timer: NodeJS.Timeout | undefined;

/**
 * Does later what nobody waits for. Where the vault is locked and opened again before that, everything waits for the new first
 * screen, and is done once. A failure is told in the log; the work itself asks whether the vault is still open.
 */
export function afterFirstScreen(label: string, work: () => unknown): void {
  waiting.set(label, work);
  clearTimeout(timer);
  timer = setTimeout(() => {
    const due = [...waiting];
    waiting.clear();
    for (const [name, begin] of due) void inBackground(() => run(name, begin));
  }, FIRST_SCREEN_MS).unref();
}

/** After a lock: what waits goes on waiting, until the next unlock adds to it. */
export function awaitNextFirstScreen(): void {
  clearTimeout(timer);
}

async function run(label: string, work: () => unknown): Promise<void> {
  try {
    // Much begins at this moment: each in a turn of its own.
    await new WorkInTurns().pause();
    await work();
  } catch (error) {
    if (!isVaultLockedError(error))
      console.warn(`[auth] ${label} waits for the next unlock:`, (error as Error)?.message);
  }
}

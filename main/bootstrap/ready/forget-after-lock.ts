import { overwriteFreedMemory } from '../../background/overwrite-freed-memory.ts';
import { inBackground } from '../../background/window-first.ts';
import type { Services } from '../build-steps.ts';

/** By then every service has let go of the vault, and whoever locked it by mistake has opened it again. */
const DELAY_MS = 10_000;

/** What was read, typed and opened is not to be found in this process's memory after a lock. */
export function forgetAfterLock({ authService }: Services): void {
  let timer: NodeJS.Timeout | undefined;
  authService.onLock(() => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      if (authService.isUnlocked()) return;
      void inBackground(overwriteFreedMemory).catch((error: Error) =>
        console.warn('[lock] freed memory was not overwritten:', error.message),
      );
    }, DELAY_MS).unref();
  });
}

import type { Services } from '../build-steps.ts';

/**
 * Tells the page of every lock, whatever caused it, and nothing else does. The listeners of the services were added
 * when they were built, so they have let go of the vault by then.
 */
export function announceLocks({ authService, applicationMenu, mainWindow }: Services): void {
  authService.onLock((reason) => {
    applicationMenu.setVaultUnlocked(false);
    mainWindow.send('auth:force-lock', reason);
  });
}

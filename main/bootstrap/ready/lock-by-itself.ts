import { idleSecondsReader } from '../../config/e2e-idle-clock.ts';
import { createAutoLockController } from '../../services/auth/auto-lock-controller.ts';
import type { Services } from '../build-steps.ts';

const IDLE_CHECK_MS = 30_000;
/** Tests set the idle time and want to see what follows. */
const AUTOMATION_IDLE_CHECK_MS = 500;

/**
 * Locks the vault when nobody uses the computer, and when it goes to sleep or its screen is locked. Afterwards an open
 * vault no longer proves that the same person is there: the next weighty action asks.
 */
export function lockByItself(services: Services): void {
  const { authService, mainWindow, settingsService, stepUpService, powerMonitor, launchMode } = services;
  let locking = Promise.resolve();
  /** A locked vault would refuse what a person has typed last. */
  const lock = (reason: string) => {
    locking = mainWindow.collectTyping().then(() => {
      if (authService.isUnlocked()) authService.lock(reason);
    });
  };
  const lockingBy = (lockOpen: (reason: string) => unknown) =>
    createAutoLockController({
      authService: { isUnlocked: () => authService.isUnlocked(), lock: lockOpen },
      getAutoLockMinutes: () => settingsService.getAll().security.autoLockMinutes,
      getSystemIdleSeconds: idleSecondsReader(() => powerMonitor.idleSeconds()),
    });
  const autoLock = lockingBy(lock);
  /** Into a vault that has only just opened nobody has typed anything. */
  const atTheDoor = lockingBy((reason) => authService.lock(reason));
  const interval = launchMode.isE2E ? AUTOMATION_IDLE_CHECK_MS : IDLE_CHECK_MS;
  setInterval(() => autoLock.checkIdle(), interval).unref();
  powerMonitor.on('suspend', (waitFor) => {
    if (autoLock.onSuspend()) waitFor(locking);
    else authService.lockBehind(() => atTheDoor.onSuspend());
  });
  powerMonitor.on('screen-locked', () => {
    if (!autoLock.onScreenLocked()) authService.lockBehind(() => atTheDoor.onScreenLocked());
  });
  powerMonitor.on('resume', () => stepUpService.forceStepUp('resumed_from_sleep'));
  powerMonitor.on('screen-unlocked', () => stepUpService.forceStepUp('screen_unlocked'));
}

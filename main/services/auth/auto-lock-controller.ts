import { autoLockMinutesOf } from '../../domain/security-settings.ts';

/** The reasons under which the vault closes by itself. */
export const AUTO_LOCK_REASONS = Object.freeze({
  IDLE: 'auto_lock_idle',
  SUSPEND: 'system_suspend',
  SCREEN_LOCKED: 'screen_locked',
} as const);
type AutoLockReason = (typeof AUTO_LOCK_REASONS)[keyof typeof AUTO_LOCK_REASONS];

interface AutoLockOptions {
  readonly authService: { isUnlocked(): boolean; lock(reason: string): unknown };
  /** The setting as it is stored. Asked only while the vault is open. */
  readonly getAutoLockMinutes: () => unknown;
  /** Since the last input of a person anywhere on the computer. */
  readonly getSystemIdleSeconds: () => number;
}

/**
 * Decides when the vault closes by itself. Each method answers whether it locked the vault, and none throws: what
 * cannot be read leaves the vault open. The setting "never" holds for sleep and the screen lock too.
 */
export interface AutoLockController {
  checkIdle(): boolean;
  onSuspend(): boolean;
  onScreenLocked(): boolean;
}

export function createAutoLockController(options: AutoLockOptions): AutoLockController {
  const { authService, getAutoLockMinutes, getSystemIdleSeconds } = options;

  /** A vault that is locked already keeps the reason of its lock. */
  const lockWhen = (reason: AutoLockReason, isDue: (minutes: number) => boolean): boolean => {
    try {
      if (!authService.isUnlocked()) return false;
      const minutes = autoLockMinutesOf(getAutoLockMinutes());
      if (minutes === 0 || !isDue(minutes)) return false;
      authService.lock(reason);
      return true;
    } catch {
      return false;
    }
  };

  return {
    checkIdle: () => lockWhen(AUTO_LOCK_REASONS.IDLE, (minutes) => getSystemIdleSeconds() >= minutes * 60),
    onSuspend: () => lockWhen(AUTO_LOCK_REASONS.SUSPEND, () => true),
    onScreenLocked: () => lockWhen(AUTO_LOCK_REASONS.SCREEN_LOCKED, () => true),
  };
}

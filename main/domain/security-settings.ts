import type { SecuritySettings } from '@korvano/shared/bridge/settings.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';

/** How long a proof of identity serves the `standard` tier when the setting says nothing usable. */
const DEFAULT_STEP_UP_GRACE_MINUTES = 5;

/**
 * The minutes without input after which the vault locks; 0 for never, as which everything unusable counts. Whoever
 * judges a change of the setting reads it here, and so exactly as the lock does.
 */
export function autoLockMinutesOf(setting: unknown): number {
  const minutes = numberOf(setting);
  return minutes !== null && minutes > 0 ? minutes : 0;
}

/** The minutes for which a proof of identity serves the `standard` tier. */
export function stepUpGraceMinutesOf(setting: unknown): number {
  const minutes = numberOf(setting);
  return minutes !== null && minutes >= 0 ? minutes : DEFAULT_STEP_UP_GRACE_MINUTES;
}

/** Whether a change of the section `security` makes the vault easier to get at for whoever sits down before it. */
export function weakensSecurity(current: SecuritySettings, change: JsonRecord): boolean {
  const next = { ...current, ...change };
  const lockDelay = (setting: unknown): number => autoLockMinutesOf(setting) || Number.POSITIVE_INFINITY;
  return (
    lockDelay(next.autoLockMinutes) > lockDelay(current.autoLockMinutes) ||
    stepUpGraceMinutesOf(next.stepUpGraceMinutes) > stepUpGraceMinutesOf(current.stepUpGraceMinutes) ||
    (Boolean(current.biometricEnabled) && !next.biometricEnabled)
  );
}

import { numberOf } from '@korvano/shared/text/number-forms.ts';

/** How long a proof of identity serves the `standard` tier when the setting says nothing usable. */
export const DEFAULT_STEP_UP_GRACE_MINUTES = 5;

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

/**
 * What may change about a vault's keys, from the least to the most serious. The vault key itself stays: a new
 * password or recovery key only wraps it anew, so no document is touched.
 */
export const CHANGE = Object.freeze({
  NONE: 'none',
  RECOVERY_KEY: 'recovery_key',
  PASSWORD: 'password',
  PASSWORD_VIA_RECOVERY: 'password_via_recovery',
  /** Copies made under the old key can no longer be read. No device makes this change yet. */
  VAULT_KEY: 'vault_key',
  /** An older authentication record took the place of the current one, as after a restore. */
  ROLLBACK: 'rollback',
} as const);
export type Change = (typeof CHANGE)[keyof typeof CHANGE];

/** What every other device must do after a change. */
export const CONSEQUENCE = Object.freeze({
  NOTHING: 'nothing',
  /** Take the new authentication record and ask nothing. */
  REFRESH_SILENTLY: 'refresh_silently',
  /** Take the new record and ask for the new password; until then only its sync waits. */
  ASK_FOR_NEW_PASSWORD: 'ask_for_new_password',
  /** Nothing that the device holds opens its copy any more. */
  REPAIR_REQUIRED: 'repair_required',
  /** The device is further on than the vault it syncs with: either way something is lost. */
  NEEDS_A_DECISION: 'needs_a_decision',
} as const);
export type Consequence = (typeof CONSEQUENCE)[keyof typeof CONSEQUENCE];

/** Who reads a text about a change. */
export const AUDIENCE = Object.freeze({
  BEFORE_CHANGE: 'before_change',
  AFTER_CHANGE: 'after_change',
  RECEIVING_DEVICE: 'receiving_device',
} as const);

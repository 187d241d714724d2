/** The code of a failure that only lacked the vault key, and so can succeed after the next unlock. */
export const VAULT_LOCKED_CODE = 'vault_locked';

/** What errors say that were raised without the code. */
const LOCKED_WORDING = /vault is locked|vault key (?:is )?unavailable/i;

/** Marks an error, keeping its message, and gives it back: `throw markVaultLocked(new Error(...))`. */
export function markVaultLocked<Thrown>(error: Thrown): Thrown {
  if (typeof error === 'object' && error !== null) Object.assign(error, { code: VAULT_LOCKED_CODE });
  return error;
}

/** True by the code, or else by the wording, whatever other code the error carries. */
export function isVaultLockedError(error: unknown): boolean {
  if (typeof error === 'object' && error !== null && 'code' in error && error.code === VAULT_LOCKED_CODE)
    return true;
  const text = error instanceof Error ? error.message : error;
  return typeof text === 'string' && LOCKED_WORDING.test(text);
}

/** What asking for the vault's keys answers while the vault is locked. */
export function vaultLockedError(): Error {
  return markVaultLocked(new Error('Vault is locked. Unlock with your master password.'));
}

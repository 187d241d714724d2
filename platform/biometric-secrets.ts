/**
 * Secrets that this computer's security hardware holds for an account and gives out only after a live biometric
 * check. Whatever fails, the caller falls back to the master password.
 */
export interface BiometricSecretProvider {
  /** Recorded in everything that is sealed under one of its secrets. */
  readonly id: string;
  /** Never throws. */
  isAvailable(): boolean;
  /** Replaces an earlier credential of the account: what was sealed under that one no longer opens. */
  createCredential(accountId: string): Promise<void>;
  /**
   * Prompts the person, with the reason in the system's sheet. The same credential and challenge always give
   * the same bytes.
   */
  deriveSecret(accountId: string, challenge: Uint8Array, reason?: string): Promise<Uint8Array>;
  /** Succeeds when there is nothing to remove. Only with `strict` does a failure throw. */
  deleteCredential(accountId: string, options?: { strict?: boolean }): Promise<void>;
}

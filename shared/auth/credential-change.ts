import { CHANGE, type Change } from './key-change.ts';

/** What a person wants to replace. */
export const TARGET = Object.freeze({ PASSWORD: 'password', RECOVERY: 'recovery' } as const);
export type Target = (typeof TARGET)[keyof typeof TARGET];

/** What they prove their right with. */
export const PROOF = Object.freeze({ PASSWORD: 'password', RECOVERY: 'recovery' } as const);
export type Proof = (typeof PROOF)[keyof typeof PROOF];

/** What the rules need to know of the vault now. */
export interface CredentialStatus {
  readonly hasRecoveryKey?: boolean;
  readonly isUnlocked?: boolean;
  /** The session was opened with the recovery key, so no password can be confirmed in it. */
  readonly viaRecovery?: boolean;
  /** Whether the recovery key opens the saved passwords too; absent when that is not known. */
  readonly recoveryCoversStoredPasswords?: boolean;
}

/** How a change is spoken of, by `describeChange` and `describeOutcome`. */
export function changeKindFor(target: Target, proof: Proof): Change {
  if (target === TARGET.RECOVERY) return CHANGE.RECOVERY_KEY;
  return proof === PROOF.RECOVERY ? CHANGE.PASSWORD_VIA_RECOVERY : CHANGE.PASSWORD;
}

/**
 * Why this replacement cannot be made now, as a sentence for the person, or null when it can. The same sentences
 * stand on every device; the vault itself enforces the rules.
 */
export function leafUnavailableReason(
  target: Target,
  proof: Proof,
  status: CredentialStatus = {},
): string | null {
  const replacesRecoveryKey = target === TARGET.RECOVERY;
  const provesByRecoveryKey = proof === PROOF.RECOVERY;
  // Whoever holds the recovery key alone could retire the owner's key without a trace on any device.
  if (replacesRecoveryKey && provesByRecoveryKey)
    return 'Use your recovery key to set a new password first, then replace the key.';
  if (provesByRecoveryKey && !status.hasRecoveryKey) return 'This vault has no recovery key on file.';
  if (replacesRecoveryKey && !status.isUnlocked) return 'Unlock this vault first.';
  if (replacesRecoveryKey && status.viaRecovery)
    return 'This session was opened with your recovery key, so it cannot confirm a password. Set a new master password first.';
  // Not knowing blocks nothing: this is the one way for a person who has only the recovery key.
  if (provesByRecoveryKey && status.recoveryCoversStoredPasswords === false)
    return 'On this vault the recovery key restores documents but not saved passwords. Use your current master password if you still have it.';
  return null;
}

export function leafAvailable(target: Target, proof: Proof, status?: CredentialStatus): boolean {
  return leafUnavailableReason(target, proof, status) === null;
}

import { counted } from '@korvano/shared/text/counted.ts';
import { LOCKOUT_DURATION_MS, MAX_FAILED_ATTEMPTS, UnlockThrottle } from './unlock-throttle.ts';

/** A wrong password or recovery key, or one that was not tried because of a lockout. */
export class ProofRefusedError extends Error {
  readonly code = 'proof_refused';
}

/** The one counter that all proofs of the master password and the recovery key share. */
export class ProofThrottle {
  readonly #throttle: UnlockThrottle;

  constructor(path: string) {
    this.#throttle = new UnlockThrottle(path);
  }

  /** Throws while a lockout lasts. To be asked before any key is derived. */
  guard(): void {
    const { lockoutUntil } = this.#throttle;
    if (lockoutUntil === null) return;
    const seconds = Math.ceil((lockoutUntil - Date.now()) / 1000);
    throw new ProofRefusedError(`Too many failed attempts. Try again in ${counted(seconds, 'second')}.`);
  }

  /** Counts a wrong secret and gives the error to throw for it. */
  failure(message: string): ProofRefusedError {
    this.#throttle.failedAttempts += 1;
    const left = MAX_FAILED_ATTEMPTS - this.#throttle.failedAttempts;
    if (left === 1)
      return new ProofRefusedError(`${message} After another wrong try you have to wait 5 minutes.`);
    if (left > 1) return new ProofRefusedError(message);
    this.#throttle.lockoutUntil = Date.now() + LOCKOUT_DURATION_MS;
    this.#throttle.failedAttempts = 0;
    return new ProofRefusedError('Too many failed attempts. Account locked for 5 minutes.');
  }

  success(): void {
    this.#throttle.failedAttempts = 0;
    this.#throttle.lockoutUntil = null;
  }
}

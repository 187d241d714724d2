const MAX_FAILED_ATTEMPTS = 5;
const LOCKOUT_DURATION_MS = 300_000;
const MAX_REVEALS_PER_WINDOW = 20;
const REVEAL_WINDOW_MS = 60_000;

/**
 * Keeps whoever drives a paired extension from emptying the vault quickly. One for all connections, and apart from the
 * lockout of the master password: no extension locks a person out of their own vault.
 */
export class RevealGuards {
  #failedAttempts = 0;
  #lockedUntil = 0;
  #reveals: number[] = [];

  isLockedOut(): boolean {
    return this.#lockedUntil > Date.now();
  }

  isRateExceeded(): boolean {
    const since = Date.now() - REVEAL_WINDOW_MS;
    this.#reveals = this.#reveals.filter((at) => at > since);
    return this.#reveals.length >= MAX_REVEALS_PER_WINDOW;
  }

  /** After the fifth, each further one before a success locks out anew. */
  noteFailure(): void {
    this.#failedAttempts += 1;
    if (this.#failedAttempts >= MAX_FAILED_ATTEMPTS) this.#lockedUntil = Date.now() + LOCKOUT_DURATION_MS;
  }

  noteReveal(): void {
    this.#failedAttempts = 0;
    this.#lockedUntil = 0;
    this.#reveals.push(Date.now());
  }
}

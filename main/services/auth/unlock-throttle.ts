import { readFileSync } from 'node:fs';
import { runningTime, startStopwatch } from '@korvano/platform/stopwatch.ts';
import { replaceFile } from '../replace-file.ts';

export const MAX_FAILED_ATTEMPTS = 5;
export const LOCKOUT_DURATION_MS = 300_000;

interface Clocks {
  readonly now?: () => number;
  readonly running?: () => number;
}

/**
 * Counts the failed proofs of the master password and the recovery key, and keeps the lockout they lead to. Both
 * outlast a restart in a file without secrets. The file is best effort: nobody is refused because of it, and no
 * instant in it shuts the owner out for more than one lockout.
 */
export class UnlockThrottle {
  readonly #path: string;
  readonly #now: () => number;
  readonly #startStopwatch: () => () => number;
  #failedAttempts = 0;
  #lockoutUntil: number | null = null;
  /** How long this run has known of the lockout, in milliseconds. */
  #lockoutAge = () => 0;
  #isLoaded = false;

  constructor(path: string, { now = () => Date.now(), running = runningTime }: Clocks = {}) {
    this.#path = path;
    this.#now = now;
    this.#startStopwatch = () => startStopwatch(now, running);
  }

  get failedAttempts(): number {
    this.#load();
    return this.#failedAttempts;
  }

  set failedAttempts(count: number) {
    this.#load();
    const next = clampAttempts(count);
    if (next === this.#failedAttempts) return;
    this.#failedAttempts = next;
    this.#save();
  }

  /** When the lockout ends, in milliseconds; null when there is none. */
  get lockoutUntil(): number | null {
    this.#load();
    // After the clock went back the lockout ends one period from its start, not once the clock has caught up.
    return clampLockout(this.#lockoutUntil, this.#now(), LOCKOUT_DURATION_MS - this.#lockoutAge());
  }

  set lockoutUntil(instant: number | null) {
    this.#load();
    const next = clampLockout(instant, this.#now());
    if (next === this.#lockoutUntil) return;
    this.#lockoutUntil = next;
    this.#lockoutAge = this.#startStopwatch();
    this.#save();
  }

  #load(): void {
    if (this.#isLoaded) return;
    this.#isLoaded = true;
    try {
      const stored = JSON.parse(readFileSync(this.#path, 'utf8')) as Record<string, unknown>;
      this.#failedAttempts = clampAttempts(stored['failedAttempts']);
      this.#lockoutUntil = clampLockout(stored['lockedUntil'], this.#now());
      this.#lockoutAge = this.#startStopwatch();
    } catch {
      // Five fresh guesses for somebody, rather than an owner locked out by a bad byte.
    }
  }

  #save(): void {
    const counts = { failedAttempts: this.#failedAttempts, lockedUntil: this.#lockoutUntil };
    try {
      replaceFile(this.#path, JSON.stringify(counts));
    } catch {
      // The counts still hold for this run.
    }
  }
}

/** At most one lockout from now, or what is left of it; null for an instant that has passed. */
export function clampLockout(stored: unknown, now: number, longest = LOCKOUT_DURATION_MS): number | null {
  const instant = Math.min(storedNumber(stored), now + longest);
  return instant > now ? instant : null;
}

export function clampAttempts(stored: unknown): number {
  const count = storedNumber(stored);
  return Number.isSafeInteger(count) && count > 0 ? Math.min(count, MAX_FAILED_ATTEMPTS) : 0;
}

function storedNumber(value: unknown): number {
  return typeof value === 'number' || typeof value === 'string' ? Number(value) : Number.NaN;
}

import { Worker } from 'node:worker_threads';
import { zoneOffset } from '../../config/time-zone.ts';
import { endThread } from '../../workers/ending-threads.ts';
import { workerPath } from '../../workers/worker-path.ts';

const LIMITS = {
  maxOldGenerationSizeMb: 256,
  // What a search reads of a large vault lives as long as it does: a small nursery would copy it again and again.
  maxYoungGenerationSizeMb: 64,
};
/** A person who has searched soon searches again, maybe before the first search has ended. */
const SPARE_MS = 60_000;
/** Most searches have ended by then, and starting a thread would only take the processor from them. */
const BUSY_MS = 300;

/**
 * Gives each search a thread of its own. One that has answered waits for the next search as long as the vault is open, since
 * by then its code runs several times as fast; when it takes long, a new one is started beforehand, for a search that comes
 * while the other is still busy.
 */
export class SearchThreads {
  /** It has searched the vault, and may remember texts of it. */
  #practised: Worker | null = null;
  /** It knows nothing of the vault. */
  #new: Worker | null = null;
  #timer: NodeJS.Timeout | undefined;
  #busyTimer: NodeJS.Timeout | undefined;
  #isVaultOpen = false;
  #isDisposed = false;
  #zoneOffset = zoneOffset();

  /** The caller gives it back, or ends it. */
  take(): Worker {
    if (this.#zoneOffset !== zoneOffset()) {
      this.#zoneOffset = zoneOffset();
      this.forgetVault();
      this.#endNew();
    }
    const thread = this.#practised ?? this.#new ?? start();
    this.#forget(thread);
    thread.removeAllListeners();
    thread.ref();
    this.#isVaultOpen = true;
    clearTimeout(this.#busyTimer);
    this.#busyTimer = setTimeout(() => this.#startSpare(), BUSY_MS).unref();
    return thread;
  }

  /** Loading the rules takes longer than most searches. */
  #startSpare(): void {
    if (this.#isVaultOpen && !this.#practised) this.#new ??= this.#letWait(start());
  }

  /** For one that has answered, while the vault is still open. */
  giveBack(thread: Worker): void {
    if (this.#practised || this.#isDisposed) endThread(thread);
    else this.#practised = this.#letWait(thread);
  }

  /** Ends the one that may remember texts. The vault is locked, or its file is about to be exchanged. */
  forgetVault(): void {
    this.#isVaultOpen = false;
    this.#endSpareLater();
    if (this.#practised) endThread(this.#practised);
    this.#practised = null;
  }

  dispose(): void {
    this.#isDisposed = true;
    this.forgetVault();
    clearTimeout(this.#busyTimer);
    clearTimeout(this.#timer);
    this.#endNew();
  }

  #letWait(thread: Worker): Worker {
    thread.removeAllListeners();
    thread.unref();
    // One that breaks down while it waits is not missed.
    thread.once('error', () => {});
    thread.once('exit', () => this.#forget(thread));
    this.#endSpareLater();
    return thread;
  }

  #forget(thread: Worker): void {
    if (this.#practised === thread) this.#practised = null;
    if (this.#new === thread) this.#new = null;
  }

  #endSpareLater(): void {
    clearTimeout(this.#timer);
    this.#timer = setTimeout(() => {
      // In an open vault one always waits.
      if (this.#practised || !this.#isVaultOpen) this.#endNew();
    }, SPARE_MS).unref();
  }

  #endNew(): void {
    void this.#new?.terminate();
    this.#new = null;
  }
}

function start(): Worker {
  return new Worker(workerPath('desktop-search-worker'), { resourceLimits: LIMITS });
}

import type { SyncDatabase } from '../sync-database.ts';
import type { IdentityKey, SyncIdentityStore } from './sync-identity-store.ts';

/** Phones come every few seconds, and the keyring is not asked each time. */
const PAUSE_MS = 5_000;

/** This computer's key, which phones know it by. While the keyring is closed it is missing, and looked for again. */
export class OwnIdentity {
  readonly #store: SyncIdentityStore | undefined;
  readonly #database: SyncDatabase;
  readonly #now: () => number;
  readonly #onFound: () => void;
  #key: IdentityKey | null = null;
  #lookedAt: number | null = null;

  constructor(
    store: SyncIdentityStore | undefined,
    { database, now, onFound }: { database: SyncDatabase; now: () => number; onFound: () => void },
  ) {
    this.#store = store;
    this.#database = database;
    this.#now = now;
    this.#onFound = onFound;
  }

  /** For another vault, whose phones may know this computer by another key. */
  forget(): void {
    this.#key = null;
    this.#lookedAt = null;
  }

  get key(): IdentityKey | null {
    const now = this.#now();
    if (this.#key || (this.#lookedAt !== null && Math.abs(now - this.#lookedAt) < PAUSE_MS)) return this.#key;
    const wasMissing = this.#lookedAt !== null;
    this.#lookedAt = now;
    this.#key = this.#store?.load(this.#database.tables?.ownKey ?? null) ?? null;
    if (this.#key && wasMissing) this.#onFound();
    return this.#key;
  }
}

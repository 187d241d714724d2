interface Entry {
  readonly computedAt: number;
  readonly vector: readonly number[];
}

/** The vectors of the latest queries, each for a limited time from when it was computed. */
export class QueryCache {
  /** The longest unused first. */
  readonly #entries = new Map<string, Entry>();
  readonly #maxEntries: number;
  readonly #lifetimeMs: number;

  constructor({ maxEntries, lifetimeMs }: { maxEntries: number; lifetimeMs: number }) {
    this.#maxEntries = maxEntries;
    this.#lifetimeMs = lifetimeMs;
  }

  get(key: string): number[] | undefined {
    const entry = this.#entries.get(key);
    if (!entry) return undefined;
    this.#entries.delete(key);
    if (Date.now() - entry.computedAt > this.#lifetimeMs) return undefined;
    this.#entries.set(key, entry);
    return [...entry.vector];
  }

  set(key: string, vector: readonly number[]): void {
    this.#entries.delete(key);
    this.#entries.set(key, { computedAt: Date.now(), vector: [...vector] });
    for (const oldest of this.#entries.keys()) {
      if (this.#entries.size <= this.#maxEntries) return;
      this.#entries.delete(oldest);
    }
  }

  clear(): void {
    this.#entries.clear();
  }
}

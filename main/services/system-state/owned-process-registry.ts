export interface OwnedProcess {
  readonly pid: number;
  /** What the process is, such as "llama-server". */
  readonly kind: string;
  readonly startedAtMs: number;
}

/** The child processes that work for the application, so that their load is not taken for somebody else's. */
export class OwnedProcessRegistry {
  readonly #entries = new Map<number, OwnedProcess & { readonly token: symbol }>();
  readonly #now: () => number;

  constructor({ now = Date.now }: { now?: () => number } = {}) {
    this.#now = now;
  }

  /** Gives the function that removes this very registration; a later one of the same pid is left alone. */
  register({
    pid,
    kind = 'helper',
    startedAtMs,
  }: {
    pid: number | undefined;
    kind?: string;
    startedAtMs?: number;
  }): () => void {
    if (pid === undefined || !Number.isInteger(pid) || pid <= 0) return () => {};
    const token = Symbol(kind);
    this.#entries.set(pid, { pid, kind, startedAtMs: Number(startedAtMs) || this.#now(), token });
    return () => void this.unregister(pid, token);
  }

  unregister(pid: number, token?: symbol): boolean {
    const entry = this.#entries.get(pid);
    if (!entry || (token && entry.token !== token)) return false;
    return this.#entries.delete(pid);
  }

  snapshot(): readonly OwnedProcess[] {
    return Object.freeze(
      [...this.#entries.values()].map(({ pid, kind, startedAtMs }) =>
        Object.freeze({ pid, kind, startedAtMs }),
      ),
    );
  }
}

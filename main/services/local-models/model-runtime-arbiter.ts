/** The runtimes that hold model weights: at most one of them does at any moment. */
export const RUNTIME_IDS = ['llama', 'onnx'] as const;
export type RuntimeId = (typeof RUNTIME_IDS)[number];

/** The right to use a runtime's weights. Release it as the work ends, however it ends; later calls do nothing. */
export interface RuntimeLease {
  readonly runtime: RuntimeId;
  release(): void;
}

export interface ArbiterStatus {
  readonly residentRuntime: RuntimeId | null;
  readonly activeLeases: number;
  readonly queuedWaiters: number;
  readonly switchCount: number;
  readonly lastSwitchAt: number | null;
  readonly registeredRuntimes: readonly RuntimeId[];
  readonly holders: Readonly<Partial<Record<RuntimeId, readonly string[]>>>;
}

interface Holder {
  readonly name: string;
  readonly release: () => unknown;
}

interface Waiter {
  readonly runtime: RuntimeId;
  readonly grant: (lease: RuntimeLease) => void;
}

/**
 * Keeps the weights of at most one model runtime in memory and lets callers wait their turn for it. Whoever loads
 * weights registers a hook that unloads them; whoever uses them does so under a lease.
 */
export class ModelRuntimeArbiter {
  readonly #holders = new Map<RuntimeId, Holder[]>();
  readonly #waiters: Waiter[] = [];
  readonly #logger: { warn?(message: string): void };
  readonly #now: () => number;
  #resident: RuntimeId | null = null;
  #activeLeases = 0;
  #switchCount = 0;
  #lastSwitchAt: number | null = null;
  /** Set while weights are being unloaded, one after another; no lease is granted meanwhile. */
  #unloading: Promise<void> | undefined;

  constructor({
    logger = {},
    now = Date.now,
  }: { logger?: { warn?(message: string): void }; now?: () => number } = {}) {
    this.#logger = logger;
    this.#now = now;
  }

  /** Adds a holder of the runtime's weights; gives the function that takes it out again. */
  registerRuntime(runtime: RuntimeId, release: () => unknown, { name }: { name?: string } = {}): () => void {
    assertRuntime(runtime);
    if (typeof release !== 'function')
      throw new TypeError(`release hook for "${runtime}" must be a function`);
    const holders = this.#holders.get(runtime) ?? [];
    this.#holders.set(runtime, holders);
    const holder = { name: name ?? `${runtime}#${holders.length + 1}`, release };
    holders.push(holder);
    return () => {
      const index = holders.indexOf(holder);
      if (index >= 0) holders.splice(index, 1);
    };
  }

  /**
   * Waits until the runtime may hold weights. Nobody overtakes a caller who waits for the other runtime. The signal ends
   * the wait, which then rejects with the signal's reason.
   */
  async acquire(runtime: RuntimeId, signal?: AbortSignal): Promise<RuntimeLease> {
    assertRuntime(runtime);
    signal?.throwIfAborted();
    const canJoin = this.#activeLeases > 0 && this.#resident === runtime;
    if (canJoin && this.#waiters.length === 0 && !this.#unloading) return this.#grant(runtime);
    return new Promise((resolve, reject) => {
      const leave = () => {
        this.#waiters.splice(this.#waiters.indexOf(waiter), 1);
        reject(signal?.reason);
      };
      const waiter: Waiter = {
        runtime,
        grant(lease) {
          signal?.removeEventListener('abort', leave);
          resolve(lease);
        },
      };
      signal?.addEventListener('abort', leave, { once: true });
      this.#waiters.push(waiter);
      void this.#serve();
    });
  }

  async withRuntime<Result>(
    runtime: RuntimeId,
    work: () => Result | Promise<Result>,
    signal?: AbortSignal,
  ): Promise<Result> {
    const lease = await this.acquire(runtime, signal);
    try {
      return await work();
    } finally {
      lease.release();
    }
  }

  /** Unloads whatever is loaded; meant for moments when no lease is out. */
  async releaseAll(): Promise<void> {
    if (this.#activeLeases > 0)
      this.#logger.warn?.('[model-runtime-arbiter] releaseAll called with active leases');
    await this.#unload();
    void this.#serve();
  }

  getStatus(): ArbiterStatus {
    return {
      residentRuntime: this.#resident,
      activeLeases: this.#activeLeases,
      queuedWaiters: this.#waiters.length,
      switchCount: this.#switchCount,
      lastSwitchAt: this.#lastSwitchAt,
      registeredRuntimes: [...this.#holders.keys()],
      holders: Object.fromEntries(
        [...this.#holders].map(([runtime, holders]) => [runtime, holders.map(({ name }) => name)]),
      ),
    };
  }

  /** Makes the first waiter's runtime resident and lets everybody in who waits for it. */
  async #serve(): Promise<void> {
    const first = this.#waiters[0];
    if (!first || this.#activeLeases > 0 || this.#unloading) return;
    if (this.#resident !== first.runtime) {
      if (this.#resident) {
        await this.#unload();
        return this.#serve();
      }
      this.#resident = first.runtime;
      this.#switchCount += 1;
      this.#lastSwitchAt = this.#now();
    }
    const admitted = this.#waiters.filter(({ runtime }) => runtime === first.runtime);
    const others = this.#waiters.filter(({ runtime }) => runtime !== first.runtime);
    this.#waiters.splice(0, this.#waiters.length, ...others);
    for (const { grant, runtime } of admitted) grant(this.#grant(runtime));
  }

  #grant(runtime: RuntimeId): RuntimeLease {
    this.#activeLeases += 1;
    let isOut = true;
    return {
      runtime,
      release: () => {
        if (!isOut) return;
        isOut = false;
        this.#activeLeases -= 1;
        void this.#serve();
      },
    };
  }

  /** Resolves when every holder has let go; an unloading under way is waited for, not repeated. */
  #unload(): Promise<void> {
    this.#unloading ??= this.#releaseHolders().finally(() => {
      this.#unloading = undefined;
    });
    return this.#unloading;
  }

  async #releaseHolders(): Promise<void> {
    // A holder may take itself out while it lets go: the copy keeps the next one in its turn.
    const holders = this.#resident ? [...(this.#holders.get(this.#resident) ?? [])] : [];
    this.#resident = null;
    for (const { name, release } of holders)
      try {
        await release();
      } catch (error) {
        // A model left in memory is better than documents that are never read.
        const reason = error instanceof Error ? error.message : String(error);
        this.#logger.warn?.(`[model-runtime-arbiter] failed to release "${name}": ${reason}`);
      }
  }
}

function assertRuntime(runtime: RuntimeId): void {
  if (!RUNTIME_IDS.includes(runtime))
    throw new TypeError(`unknown runtime "${runtime}" (expected one of ${RUNTIME_IDS.join(', ')})`);
}

import { randomUUID } from 'node:crypto';
import { vaultLockedError } from '../../domain/vault-locked-error.ts';

/** The reason of a lock that nobody named. */
const UNATTRIBUTED = 'unattributed';

export interface LockRecord {
  /** ISO-8601 UTC. */
  readonly at: string;
  readonly reason: string;
}

/**
 * The keys of the open vault, in memory only. It keeps copies of what it is handed, and a lock drops them without
 * overwriting: others may be working with the same bytes at that moment.
 */
export class VaultSession {
  #vaultKey: Uint8Array | null = null;
  #passwordKey: Uint8Array | null = null;
  #viaRecovery = false;
  #id: string | null = null;
  /** Stays the same until the next lock, also under another password. */
  #opening: symbol | null = null;
  #lastLock: LockRecord | null = null;
  #onUnlocked: ((vaultKey: Uint8Array) => void) | undefined;
  readonly #lockListeners = new Set<(reason: string) => void>();

  /** Null while the vault is locked. */
  get vaultKey(): Uint8Array | null {
    return this.#vaultKey;
  }

  /** What wraps the vault's keys under the master password; null unless the session was opened with one. */
  get passwordKey(): Uint8Array | null {
    return this.#passwordKey;
  }

  /** New at each unlock, null while locked. */
  get id(): string | null {
    return this.#id;
  }

  get viaRecovery(): boolean {
    return this.#viaRecovery;
  }

  /** Null until something has locked the vault in this run. */
  get lastLock(): LockRecord | null {
    return this.#lastLock;
  }

  isUnlocked(): boolean {
    return this.#vaultKey !== null;
  }

  getVaultKeyOrThrow(): Uint8Array {
    if (!this.#vaultKey) throw vaultLockedError();
    return this.#vaultKey;
  }

  /**
   * For work with the vault's papers: gives a check that throws once the vault has been locked, also when it is open again.
   * Throws at once while locked.
   */
  watchOpening(): () => void {
    this.getVaultKeyOrThrow();
    const opening = this.#opening;
    return () => {
      if (this.#opening !== opening) throw vaultLockedError();
    };
  }

  /** For work with the keys that open the vault: the same, and a new password or another unlock ends it too. */
  watch(): () => void {
    this.getVaultKeyOrThrow();
    const id = this.#id;
    return () => {
      if (this.#id !== id) throw vaultLockedError();
    };
  }

  /** Registers the one function that every unlock runs, also one of an open vault. When it throws, the unlock fails. */
  onUnlocked(listener: (vaultKey: Uint8Array) => void): void {
    this.#onUnlocked = listener;
  }

  /** Told of every lock that closed an open vault, in the order of registration. Returns what removes the listener. */
  onLock(listener: (reason: string) => void): () => void {
    this.#lockListeners.add(listener);
    return () => this.#lockListeners.delete(listener);
  }

  /** The only way in. Throws, with everything as it was, when the unlock listener does. */
  open(
    vaultKey: Uint8Array,
    {
      passwordKey = null,
      viaRecovery = false,
    }: { passwordKey?: Uint8Array | null; viaRecovery?: boolean } = {},
  ): string {
    const previous = this.#vaultKey;
    this.#vaultKey = Uint8Array.from(vaultKey);
    try {
      this.#onUnlocked?.(this.#vaultKey);
    } catch (error) {
      this.#vaultKey = previous;
      throw error;
    }
    this.#passwordKey = passwordKey && Uint8Array.from(passwordKey);
    this.#viaRecovery = viaRecovery;
    this.#id = randomUUID();
    if (!previous || Buffer.compare(previous, vaultKey) !== 0) this.#opening = Symbol(this.#id);
    return this.#id;
  }

  /** Never throws. A lock of a locked vault tells nobody, and is recorded only when it has a reason. */
  lock(reason = ''): { locked: true } & Partial<LockRecord> {
    const wasOpen = this.isUnlocked();
    const tag = reason.trim() || UNATTRIBUTED;
    if (wasOpen || reason.trim()) this.#lastLock = { at: new Date().toISOString(), reason: tag };
    this.#vaultKey = null;
    this.#passwordKey = null;
    this.#viaRecovery = false;
    this.#id = this.#opening = null;
    if (wasOpen) for (const listener of this.#lockListeners) callQuietly(listener, tag);
    return { locked: true, ...this.#lastLock };
  }
}

function callQuietly(listener: (reason: string) => void, reason: string): void {
  try {
    listener(reason);
  } catch (error) {
    console.warn('[auth-service] a lock listener failed:', (error as Error)?.message);
  }
}

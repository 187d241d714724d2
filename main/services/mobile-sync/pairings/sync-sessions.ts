import { toHex } from '@korvano/vault-core/crypto/bytes.ts';
import type { SessionKeys } from '@korvano/vault-core/pairing/session.ts';
import {
  MAX_SESSIONS_PER_DEVICE,
  SESSION_IDLE_MS,
  SESSION_MAX_MS,
} from '@korvano/vault-core/pairing/session-values.ts';

interface Session {
  readonly pairingId: string;
  readonly keys: SessionKeys;
  readonly createdAt: number;
  lastUsedAt: number;
  /** Something came in it that only the holder of its keys can have sealed. */
  isProved: boolean;
  /** What was said in it until then, by its name. */
  readonly notes: Map<string, { readonly value: string; readonly keep: () => void }>;
}

/**
 * What is kept of a phone though nothing in the request shows that the phone itself sends it. It counts within the session,
 * and beyond it once that is proved.
 */
export interface SessionNotes {
  /** Nothing where what was kept holds. */
  readonly get: (name: string) => string | undefined;
  readonly set: (name: string, value: string, keep: () => void) => void;
}

/** The keys of the open sessions, by session id. They live only here, and are overwritten when a session ends. */
export class SyncSessions {
  /** In the order in which they were opened. */
  readonly #sessions = new Map<string, Session>();
  readonly #now: () => number;

  constructor(now: () => number) {
    this.#now = now;
  }

  /** A phone's oldest session makes room for its fifth; first go those that somebody without the phone's key may have asked for. */
  add(pairingId: string, sessionId: Uint8Array, keys: SessionKeys): void {
    const now = this.#now();
    this.#prune(now);
    const ids = [...this.#sessions]
      .filter(([, session]) => session.pairingId === pairingId)
      .toSorted(([, a], [, b]) => Number(a.isProved) - Number(b.isProved))
      .map(([id]) => id);
    for (const id of ids.slice(0, Math.max(0, ids.length - MAX_SESSIONS_PER_DEVICE + 1))) this.#drop(id);
    this.#sessions.set(toHex(sessionId), {
      pairingId,
      keys,
      createdAt: now,
      lastUsedAt: now,
      isProved: false,
      notes: new Map(),
    });
  }

  isProved(sessionId: string): boolean {
    return this.#sessions.get(sessionId)?.isProved ?? false;
  }

  /** Tells whether it is news. */
  prove(sessionId: string): boolean {
    const session = this.#sessions.get(sessionId);
    if (!session || session.isProved) return false;
    session.isProved = true;
    for (const { keep } of session.notes.values()) keep();
    session.notes.clear();
    return true;
  }

  /** Outside of any session all is kept at once. */
  notesOf(sessionId: string | null): SessionNotes {
    const session = sessionId === null ? undefined : this.#sessions.get(sessionId);
    return {
      get: (name) => session?.notes.get(name)?.value,
      set(name, value, keep) {
        if (!session || session.isProved) keep();
        else session.notes.set(name, { value, keep });
      },
    };
  }

  /** Copies of the keys, since a session may end while a request in it is still being answered. */
  use(pairingId: string, sessionId: string): SessionKeys | null {
    const now = this.#now();
    this.#prune(now);
    const session = this.#sessions.get(sessionId);
    if (session?.pairingId !== pairingId) return null;
    session.lastUsedAt = now;
    const { phoneToDesktop, desktopToPhone } = session.keys;
    return { phoneToDesktop: phoneToDesktop.slice(), desktopToPhone: desktopToPhone.slice() };
  }

  /** Ends the sessions of one pairing, or all of them. */
  end(pairingId?: string): void {
    for (const [id, session] of this.#sessions)
      if (pairingId === undefined || session.pairingId === pairingId) this.#drop(id);
  }

  #prune(now: number): void {
    for (const [id, { createdAt, lastUsedAt }] of this.#sessions)
      if (now - lastUsedAt > SESSION_IDLE_MS || now - createdAt > SESSION_MAX_MS) this.#drop(id);
  }

  #drop(id: string): void {
    const session = this.#sessions.get(id);
    session?.keys.phoneToDesktop.fill(0);
    session?.keys.desktopToPhone.fill(0);
    this.#sessions.delete(id);
  }
}

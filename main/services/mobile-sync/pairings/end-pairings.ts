import { PAIRING_DISCONNECTED } from '@korvano/vault-core/pairing/pairing-notices.ts';
import { PAIRING_ENDED, type PairingRow } from '../../../store/pairings/pairing-repository.ts';
import type { PhoneRequest } from '../server/phone-request.ts';
import type { PairingTables, SyncDatabase } from '../sync-database.ts';
import type { SyncNews } from '../sync-news.ts';
import type { SyncSessions } from './sync-sessions.ts';

const DAY_MS = 86_400_000;
/** So long a phone may be silent, and so long a pairing that is over waits to tell its phone. */
const STALE_PAIRING_MS = 90 * DAY_MS;

export const PAIRING_ENDED_NOTICE = Object.freeze({
  ok: false,
  code: PAIRING_DISCONNECTED,
  reason: PAIRING_ENDED,
  message:
    'Your computer ended this pairing. Everything on this phone stays here. Scan a new code to sync again.',
});

/** A phone's whole vault that was received here and waits for the next start. */
export interface WaitingVault {
  /** The pairing through which it came. */
  pairingId(): string | null;
  discard(): void;
  /** A phone that was cut off since must not come back with the received vault. */
  keepPairings(): void;
}

interface Parts {
  readonly database: SyncDatabase;
  readonly sessions: SyncSessions;
  readonly news: SyncNews;
  readonly waitingVault: WaitingVault;
  readonly now: () => number;
}

/**
 * How pairings end. A phone acts only on a notice that it can verify, so whatever still has to be told keeps its
 * row, and its secret, until the phone has heard it.
 */
export class EndPairings {
  readonly #parts: Parts;

  constructor(parts: Parts) {
    this.#parts = parts;
  }

  /** The person no longer trusts the phone: it is told to erase its copy. */
  revoke(id: string): void {
    const { pairings } = this.#tables();
    this.#parts.sessions.end(id);
    const pairing = pairings.find(id);
    if (!pairing) throw new Error(`No paired device with id "${id}".`);
    this.#keepingNoVaultOfTheEnded(() => {
      if (pairing.activated_at === null) {
        pairings.delete(id);
        return;
      }
      pairings.revoke(id, this.#isoTime());
      pairings.deleteOthersOf(pairing);
    });
    this.#parts.news.tell({ kind: 'devices' });
  }

  /** Ends the pairing; the phone keeps its copy. What waits for an erasure is given up. */
  remove(id: string): void {
    const { pairings } = this.#tables();
    this.#keepingNoVaultOfTheEnded(() => {
      const pairing = pairings.find(id);
      if (pairing) pairings.deleteOthersOf(pairing);
      if (pairing?.revoked_at) pairings.delete(id);
      pairings.end(this.#isoTime(), id);
    });
    this.#parts.news.tell({ kind: 'devices' });
  }

  /** After a change of the master password every phone pairs again. Erasures that wait go on waiting. */
  endAll(): number {
    const { pairings } = this.#tables();
    const count = this.#keepingNoVaultOfTheEnded(() => pairings.end(this.#isoTime()));
    if (count > 0) this.#parts.news.tell({ kind: 'devices' });
    return count;
  }

  /** Never stops the server from starting. */
  retireStale(): void {
    try {
      const { tables } = this.#parts.database;
      if (!tables) return;
      const retired = tables.pairings.retire(this.#isoTime(-STALE_PAIRING_MS), {
        time: this.#isoTime(),
        agreedBy: this.#isoTime(-DAY_MS),
      });
      if (retired === 0) return;
      console.info(`[mobile-sync] ended or removed ${retired} stale pairing(s)`);
      this.#parts.news.tell({ kind: 'devices' });
    } catch (error) {
      console.warn('[mobile-sync] pairing housekeeping skipped:', (error as Error).message);
    }
  }

  /**
   * The phone has erased its copy. Anybody who has seen the code can say so: where the phone has a key of its own, it is told
   * again for as long as it may still come.
   */
  acknowledged({ pairingId, answer }: PhoneRequest, { phone_identity_key }: PairingRow): void {
    this.#parts.database.ask(({ pairings }) => {
      if (phone_identity_key) pairings.noteErased(pairingId, this.#isoTime());
      else pairings.delete(pairingId);
    });
    console.info(`[mobile-sync] revocation acknowledged by ${pairingId}`);
    this.#parts.news.tell({ kind: 'devices' });
    answer.sealed({ ok: true });
  }

  /**
   * The phone leaves by itself. Only this pairing goes: a goodbye that waited on an offline phone may come after
   * the phone has paired again.
   */
  goodbye({ pairingId, answer }: PhoneRequest): void {
    this.#parts.sessions.end(pairingId);
    this.#parts.database.ask(({ pairings }) => pairings.delete(pairingId));
    this.#parts.news.tell({ kind: 'devices' });
    console.info(`[mobile-sync] ${pairingId} disconnected itself — device removed`);
    answer.sealed({ ok: true });
  }

  /** A phone that was cut off must not replace this vault at the next start with the one that it sent. */
  #keepingNoVaultOfTheEnded<Result>(end: () => Result): Result {
    const sender = this.#parts.waitingVault.pairingId();
    const wasLive = sender !== null && this.#isLive(sender);
    const result = this.#tables().handle.transaction(end);
    if (sender !== null && wasLive && !this.#isLive(sender)) {
      console.info(`[mobile-sync] ${sender} was disconnected here — discarding the vault it sent`);
      this.#parts.waitingVault.discard();
    } else if (wasLive) this.#parts.waitingVault.keepPairings();
    return result;
  }

  #isLive(id: string): boolean {
    const pairing = this.#tables().pairings.find(id);
    return pairing !== undefined && pairing.revoked_at === null && pairing.ended_at === null;
  }

  #tables(): PairingTables {
    const { tables } = this.#parts.database;
    if (!tables) throw new Error('Database not available.');
    return tables;
  }

  #isoTime(difference = 0): string {
    return new Date(this.#parts.now() + difference).toISOString();
  }
}

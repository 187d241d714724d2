import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { PAIRING_TTL_MS } from '@korvano/vault-core/pairing/pairing-code.ts';
import {
  type AuthHeader,
  REQUEST_NONCE_LENGTH,
  verifyRequestSignature,
} from '@korvano/vault-core/pairing/request-signature.ts';
import type { PairingRow } from '../../../store/pairings/pairing-repository.ts';
import type { SyncDatabase } from '../sync-database.ts';
import { DatabaseUnavailableError, NotAuthenticatedError, PairingExpiredError } from '../sync-errors.ts';

/** How far the phone's clock may be from this computer's, in seconds. */
const HMAC_WINDOW_S = 300;
/** As long as its timestamp can be accepted, and a minute more. */
const NONCE_TTL_MS = (2 * HMAC_WINDOW_S + 60) * 1000;

const NONCE = new RegExp(`^[0-9a-f]{${2 * REQUEST_NONCE_LENGTH}}$`, 'i');

/** What the signature has to cover: the request as it was received. */
export interface ReceivedRequest {
  readonly method: string;
  readonly requestTarget: string;
  readonly bodyHash: string;
}

interface SpentNonce {
  /** By the clock that signatures are judged by, which may be set back. */
  readonly expiresAt: number;
  /** By one that only runs forward, and starts with the application. */
  readonly keptUntil: number;
}

/** Decides whether a request comes from a paired phone, now, and for the first time. */
export class SignedRequests {
  readonly #database: SyncDatabase;
  readonly #now: () => number;
  /** False while pairings that the database is to have lie in the closed keyring. */
  readonly #areAllKnown: () => boolean;
  /** In the order in which they were used; null before the database was asked. */
  #spent: Map<string, SpentNonce> | null = null;

  constructor(database: SyncDatabase, now: () => number, areAllKnown: () => boolean = () => true) {
    this.#database = database;
    this.#now = now;
    this.#areAllKnown = areAllKnown;
  }

  /** What the header alone can prove, before any of the body is read. */
  precheck(header: AuthHeader): void {
    // All of them are remembered for a while: they have to be as short as those of phones.
    if (!NONCE.test(header.nonce)) throw new NotAuthenticatedError('Malformed nonce.');
    this.#checkTime(header);
    this.#find(header.id);
  }

  /** Gives the pairing as it was before this request, and uses the nonce up. Never yields. */
  check(header: AuthHeader, received: ReceivedRequest): PairingRow {
    const now = this.#now();
    this.#checkTime(header);
    this.#checkNonce(header.nonce, now);
    const pairing = this.#find(header.id);
    if (!verifyRequestSignature(pairing.pairing_secret, { ...header, ...received }, nodeAdapter))
      throw new NotAuthenticatedError('Invalid HMAC signature.');
    this.#spend(header.nonce, now);
    if (pairing.activated_at === null && Date.parse(pairing.paired_at) + PAIRING_TTL_MS < now) {
      this.#database.ask(({ pairings }) => pairings.delete(pairing.id));
      throw new PairingExpiredError();
    }
    return pairing;
  }

  /** The database still knows the nonces when the server starts again. */
  forget(): void {
    this.#spent = null;
  }

  #checkTime({ ts }: AuthHeader): void {
    const difference = Math.abs(Number.parseInt(ts, 10) - Math.floor(this.#now() / 1000));
    if (!(difference <= HMAC_WINDOW_S)) throw new NotAuthenticatedError('Timestamp outside allowed window.');
  }

  #checkNonce(nonce: string, now: number): void {
    const spent = this.#allSpent();
    const past: string[] = [];
    for (const [known, { expiresAt, keptUntil }] of spent) {
      if (keptUntil > performance.now()) break;
      if (expiresAt < now) past.push(known);
    }
    if (past.length > 0) {
      this.#database.ask(({ nonces }) => nonces.delete(past));
      for (const known of past) spent.delete(known);
    }
    if (spent.has(nonce)) throw new NotAuthenticatedError('Nonce already used (replay attack).');
  }

  #allSpent(): Map<string, SpentNonce> {
    const keptUntil = performance.now() + NONCE_TTL_MS;
    this.#spent ??= new Map(
      this.#database.ask(({ nonces }) =>
        nonces.all().map(({ nonce, expiresAt }) => [nonce, { expiresAt, keptUntil }]),
      ),
    );
    return this.#spent;
  }

  #spend(nonce: string, now: number): void {
    const expiresAt = now + NONCE_TTL_MS;
    this.#allSpent().set(nonce, { expiresAt, keptUntil: performance.now() + NONCE_TTL_MS });
    try {
      this.#database.ask(({ nonces }) => nonces.add(nonce, expiresAt));
    } catch (error) {
      if (!(error instanceof DatabaseUnavailableError)) throw error;
      // Until the server stops, the memory remembers it.
      console.warn('[mobile-sync] a nonce was not written down:', error.message);
    }
  }

  #find(id: string): PairingRow {
    const pairing = this.#database.ask(({ pairings }) => pairings.find(id));
    if (!pairing && !this.#areAllKnown()) throw new DatabaseUnavailableError();
    if (!pairing) throw new NotAuthenticatedError('Unknown device.');
    return pairing;
  }
}

import {
  CATALOGUE_PROTOCOL,
  HANDSHAKE,
  MIN_SUPPORTED_SYNC_PROTOCOL,
  type Negotiation,
  negotiateSync,
  PROTOCOL_FEATURES,
  peerHasFeature,
  SYNC_PROTOCOL_MINOR,
  SYNC_PROTOCOL_VERSION,
} from '@korvano/shared/protocol-versions.ts';
import type { SyncDatabase } from '../sync-database.ts';
import type { SyncNews } from '../sync-news.ts';

export interface GateNumbers {
  readonly protocol: number;
  readonly minSupported: number;
  readonly minor: number;
}

const REAL_NUMBERS: GateNumbers = Object.freeze({
  protocol: SYNC_PROTOCOL_VERSION,
  minSupported: MIN_SUPPORTED_SYNC_PROTOCOL,
  minor: SYNC_PROTOCOL_MINOR,
});

/** A phone that opens a session with its key speaks at least this. */
const WITH_IDENTITY = PROTOCOL_FEATURES.identityKeys;

/** The last minor that needs no identity key. */
const MINOR_WITHOUT_IDENTITY = 2;

export const UPDATE_MESSAGES = Object.freeze({
  PEER_UPDATE_REQUIRED:
    'The paired phone is running an outdated version. Update it to keep your vault in sync.',
  SELF_UPDATE_REQUIRED:
    'This desktop is running an outdated version. Update Korvano to keep your vault in sync.',
});

/** What a phone stated at its last handshake; anything but a number is nothing. */
export interface StatedVersion {
  readonly protocol: number | null;
  readonly minSupported: number | null;
  readonly minor: number | null;
}

interface Handshake {
  readonly protocol: number | null;
  readonly agreement: Negotiation;
}

interface VersionGateParts {
  readonly database: SyncDatabase;
  readonly news: SyncNews;
  readonly now: () => number;
  readonly isCatalogueActive: () => boolean;
}

/** Keeps two apps that don't understand each other from moving any data. */
export class VersionGate {
  readonly #database: SyncDatabase;
  readonly #news: SyncNews;
  readonly #now: () => number;
  readonly #isCatalogueActive: () => boolean;
  readonly #handshakes = new Map<string, Handshake>();
  /** The phones whose last handshake found this computer too old. */
  readonly #blockedBy = new Set<string>();
  #numbers = REAL_NUMBERS;
  #onBlocked: ((isBlocked: boolean) => void) | null = null;

  constructor({ database, news, now, isCatalogueActive }: VersionGateParts) {
    this.#database = database;
    this.#news = news;
    this.#now = now;
    this.#isCatalogueActive = isCatalogueActive;
  }

  /** For developers' tests: claims other numbers; null is the truth again. */
  override(numbers: GateNumbers | null): void {
    this.#numbers = numbers ?? REAL_NUMBERS;
  }

  /** Hears after each handshake whether any phone still waits for an update of this computer. */
  setBlockedListener(listener: ((isBlocked: boolean) => void) | null): void {
    this.#onBlocked = listener;
  }

  numbers({ hasIdentity }: { hasIdentity: boolean }): GateNumbers {
    const { protocol, minor } = this.#numbers;
    return {
      protocol,
      minSupported: this.#floor,
      minor: hasIdentity ? minor : Math.min(minor, MINOR_WITHOUT_IDENTITY),
    };
  }

  /** The oldest protocol that data moves with. */
  get #floor(): number {
    const { minSupported } = this.#numbers;
    return this.#isCatalogueActive() ? Math.max(minSupported, CATALOGUE_PROTOCOL) : minSupported;
  }

  /**
   * With a key of its own the phone is not bound by what is stated here, since anybody who has seen the code may have said it.
   * It counts only where the phone would be refused without it.
   */
  negotiate(
    pairingId: string,
    stated: StatedVersion,
    local: GateNumbers,
    { hasKey }: { hasKey: boolean },
  ): Negotiation {
    const agreement = negotiateSync(local, stated);
    const protocol = Number.isSafeInteger(stated.protocol) ? stated.protocol : null;
    const isNeeded = agreement.action === HANDSHAKE.OK && local.minSupported > WITH_IDENTITY.major;
    if (hasKey && !isNeeded) return agreement;
    this.#handshakes.set(pairingId, { protocol, agreement });
    if (agreement.action !== HANDSHAKE.PEER_UPDATE_REQUIRED)
      this.#noteBlocked(pairingId, agreement.action === HANDSHAKE.SELF_UPDATE_REQUIRED);
    return agreement;
  }

  /** A session with the phone's key was opened, which shows what the phone speaks, whatever was stated until now. */
  prove(pairingId: string, local: GateNumbers): void {
    const { major: protocol, minor } = WITH_IDENTITY;
    const agreement = negotiateSync(local, { protocol, minor });
    // Else it has to state the later one that it speaks.
    if (agreement.action === HANDSHAKE.OK) {
      this.#handshakes.set(pairingId, { protocol, agreement });
      this.#noteBlocked(pairingId, false);
    }
    if (this.#handshakes.get(pairingId)?.agreement.action === HANDSHAKE.OK) this.record(pairingId);
  }

  /** Writes the last handshake beside the pairing. The answer stands, whether that succeeds or not. */
  record(pairingId: string): void {
    const handshake = this.#handshakes.get(pairingId);
    if (!handshake) return;
    try {
      this.#database.ask(({ pairings }) => {
        const before = pairings.find(pairingId);
        if (!before || before.ended_at !== null) return;
        const { protocol, agreement } = handshake;
        pairings.noteHandshake(pairingId, new Date(this.#now()).toISOString(), protocol, agreement.action);
        if (before.last_handshake_protocol !== protocol || before.last_handshake_outcome !== agreement.action)
          this.#news.tell({ kind: 'devices' });
      });
    } catch (error) {
      console.error('[mobile-sync] could not record handshake status:', (error as Error).message);
    }
  }

  peerHasFeature(pairingId: string, feature: string): boolean {
    return peerHasFeature(this.#handshakes.get(pairingId)?.agreement, feature);
  }

  /** What the phone stated at its last handshake in this run, or null. */
  statedProtocol(pairingId: string): number | null {
    return this.#handshakes.get(pairingId)?.protocol ?? null;
  }

  /**
   * The refusal of a request that moves data, or null. The version that the request itself states comes before
   * any that is remembered, and today's floor counts, whatever was agreed before.
   */
  refusalOf(pairingId: string, stated: unknown, { hasKey }: { hasKey: boolean }): object | null {
    const known = this.#lastHandshake(pairingId);
    if (known.outcome === HANDSHAKE.SELF_UPDATE_REQUIRED && !hasKey)
      return this.#refusal(known.outcome, this.#numbers.protocol);
    const remembered = hasKey ? Math.max(known.protocol ?? 0, WITH_IDENTITY.major) : known.protocol;
    const protocol = stated === undefined ? remembered : Number(stated);
    const isKnown = protocol !== null && Number.isSafeInteger(protocol);
    if (isKnown && protocol >= this.#floor) return null;
    return this.#refusal(HANDSHAKE.PEER_UPDATE_REQUIRED, this.#floor);
  }

  #refusal(code: keyof typeof UPDATE_MESSAGES, requiredProtocol: number): object {
    return {
      ok: false,
      code,
      requiredProtocol,
      message: UPDATE_MESSAGES[code],
      protocolVersion: SYNC_PROTOCOL_VERSION,
    };
  }

  #lastHandshake(pairingId: string): { protocol: number | null; outcome: string | null } {
    const remembered = this.#handshakes.get(pairingId);
    if (remembered) return { protocol: remembered.protocol, outcome: remembered.agreement.action };
    const row = this.#database.ask(({ pairings }) => pairings.find(pairingId));
    return { protocol: row?.last_handshake_protocol ?? null, outcome: row?.last_handshake_outcome ?? null };
  }

  #noteBlocked(pairingId: string, isBlocked: boolean): void {
    if (isBlocked) this.#blockedBy.add(pairingId);
    else this.#blockedBy.delete(pairingId);
    const { tables } = this.#database;
    for (const id of this.#blockedBy) if (tables && !tables.pairings.find(id)) this.#blockedBy.delete(id);
    try {
      this.#onBlocked?.(this.#blockedBy.size > 0);
    } catch (error) {
      console.error('[mobile-sync] sync-blocked listener failed:', (error as Error).message);
    }
  }
}

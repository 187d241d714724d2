import { randomUUID } from 'node:crypto';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { PAIRING_TTL_MS } from '@korvano/vault-core/pairing/pairing-code.ts';
import { PAIRING_IN_USE } from '@korvano/vault-core/pairing/pairing-notices.ts';
import { generatePairingSecret, pairingFingerprint } from '@korvano/vault-core/pairing/pairing-secret.ts';
import { collapseByInstall } from '../../../domain/one-pairing-per-phone.ts';
import type {
  ListedPairing,
  PairingRepository,
  PairingRow,
} from '../../../store/pairings/pairing-repository.ts';
import type { PhoneRequest } from '../server/phone-request.ts';
import type { PairingTables, SyncDatabase } from '../sync-database.ts';
import { DatabaseUnavailableError } from '../sync-errors.ts';
import type { SyncNews } from '../sync-news.ts';
import { tellRefusal } from '../tell-refusal.ts';

/** A phone whose last signed request is younger than this is shown as reachable. */
export const PHONE_REACHABLE_WINDOW_MS = 120_000;

export const PAIRING_IN_USE_REFUSAL = Object.freeze({
  ok: false,
  code: PAIRING_IN_USE,
  message:
    'This pairing code was already used by another phone. Show a new code on your computer and scan that.',
});

/** By then a phone that was just allowed has shown its key, if it has one. */
const FIRST_KEY_PAUSE_MS = 10_000;

/** Older phones send it in place of an id of their own. */
const NO_INSTALL_ID = 'mobile';

export interface PairedDevice extends Omit<ListedPairing, 'install_id' | 'has_identity_key'> {
  /** It has a key of its own, and this computer's is out of reach. */
  readonly waits_for_keyring: boolean;
}

/** The road of a pairing from a shown code to a phone that the person has allowed, and the list of phones. */
export class Pairings {
  readonly #database: SyncDatabase;
  readonly #news: SyncNews;
  readonly #now: () => number;
  /** When the person allowed each, in use or not. A restart forgets them. */
  readonly #allowed = new Map<string, number>();

  constructor(database: SyncDatabase, news: SyncNews, now: () => number) {
    this.#database = database;
    this.#news = news;
    this.#now = now;
  }

  /** A new pairing for a code that is about to be shown. Older codes that nobody accepted go. */
  invite(): Pick<PairingRow, 'id' | 'pairing_secret' | 'fingerprint'> {
    const { pairings } = this.#tables('Database not available (vault must be unlocked).');
    pairings.deleteInvitationsBefore(this.#isoTime(-PAIRING_TTL_MS));
    const id = randomUUID();
    const secret = generatePairingSecret(nodeAdapter);
    const pairing = { id, pairing_secret: secret, fingerprint: pairingFingerprint(secret, nodeAdapter) };
    pairings.invite({ ...pairing, name: `Mobile Device ${id.slice(0, 6)}`, paired_at: this.#isoTime() });
    return pairing;
  }

  isAllowed(pairing: PairingRow): boolean {
    if (pairing.second_device === 'undecided' && pairing.ended_at === null) return false;
    return pairing.activated_at !== null || this.#allowed.has(pairing.id);
  }

  /**
   * Whether the phone may still have to show its key. Until then whoever has seen the code passes for it, so nobody gets
   * anything of the vault.
   */
  awaitsKey({ id, revoked_at, ended_at }: PairingRow): boolean {
    const allowedAt = this.#allowed.get(id);
    if (allowedAt === undefined || revoked_at !== null || ended_at !== null) return false;
    return Math.abs(this.#now() - allowedAt) < FIRST_KEY_PAUSE_MS;
  }

  approve(id: string): { ok: true } {
    const pairing = this.#tables().pairings.find(id);
    if (!pairing || pairing.revoked_at !== null)
      throw new Error('This pairing code is no longer in use. Show a new one.');
    if (pairing.last_seen_at === null) throw new Error('No phone has scanned this code yet.');
    this.#allowed.set(id, this.#now());
    this.#news.progress(id, 'approved');
    return { ok: true };
  }

  /** Never ends a pairing that is in use. */
  deny(id: string): { ok: true; removed: boolean } {
    const { pairings } = this.#tables();
    this.#allowed.delete(id);
    const removed = pairings.deleteInvitation(id);
    if (removed) this.#news.tell({ kind: 'devices' });
    return { ok: true, removed };
  }

  /** One entry for each phone, the newest code first; also those that still have something to be told. */
  list(hasIdentity: () => boolean): PairedDevice[] {
    const rows = this.#database.tables?.pairings.list(this.#isoTime(-PAIRING_TTL_MS)) ?? [];
    return collapseByInstall(rows).map((row) => describe(row, hasIdentity));
  }

  /**
   * Writes down that the phone was heard. With `activates`, an allowed pairing comes into use now, and takes the
   * place of that phone's earlier ones; gives whether it did.
   */
  noteContact(pairing: PairingRow, { activates }: { activates: boolean }): boolean {
    return this.#database.ask(({ pairings }) => {
      const time = this.#isoTime();
      if (activates && pairing.activated_at === null) {
        pairings.activate(pairing.id, time);
        this.#replaceEarlier(pairings, pairing);
        this.#news.tell({ kind: 'devices' });
        return true;
      }
      pairings.noteContact(pairing.id, time);
      const silence = this.#now() - Date.parse(pairing.last_seen_at ?? '');
      if (!(silence <= PHONE_REACHABLE_WINDOW_MS)) this.#news.tell({ kind: 'devices' });
      return false;
    });
  }

  /** The phone has shown that it holds its key, by which its earlier pairings are known. */
  proved(id: string): void {
    this.#database.ask(({ pairings }) => {
      const pairing = pairings.find(id);
      if (pairing?.phone_identity_key && this.#replaceEarlier(pairings, pairing) > 0)
        this.#news.tell({ kind: 'devices' });
    });
  }

  #replaceEarlier(pairings: PairingRepository, pairing: PairingRow): number {
    const replaced = pairings.deleteOthersOf(pairing);
    if (replaced > 0) console.info(`[mobile-sync] collapsed ${replaced} earlier pairing(s) of this device`);
    return replaced;
  }

  /**
   * The phone names itself: for the person who is to allow it, and for the list. The first install that does so gets the
   * pairing. Only what is sealed may bind it: anybody on the way can change a header.
   */
  hello(request: PhoneRequest): void {
    const { name, platform, installId } = request.json();
    const { pairingId, answer } = request;
    const pairing = this.#database.ask(({ pairings }) => pairings.find(pairingId));
    if (!pairing) throw new DatabaseUnavailableError();
    if (isOfAnotherInstall(pairing, installId)) {
      tellRefusal(`${pairingId} is bound to another install — refused`);
      answer.sealed(PAIRING_IN_USE_REFUSAL);
      return;
    }
    // Once the phone has its key, a hello may come from anybody who has seen the code.
    if (isOfInstall(pairing, installId) || !(pairing.phone_identity_key || pairing.names_install)) {
      const install = installIdOf(installId) || null;
      const isAlwaysNamed = isOfInstall({ install_id: install }, request.installId);
      this.#database.ask(({ pairings }) =>
        pairings.noteHello(pairingId, { installId: install, isAlwaysNamed }),
      );
      const deviceName = this.#nameDevice(pairing, cleaned(name, 64), cleaned(platform, 32));
      this.#news.progress(pairingId, 'connected', deviceName ? { deviceName } : {});
    }
    answer.sealed(this.isAllowed(pairing) ? { ok: true } : { ok: true, approval: 'pending' });
  }

  /**
   * Gives the name that the phone has now. One that is left out never erases one, and once the phone has its key, a hello
   * only adds what is missing.
   */
  #nameDevice(pairing: PairingRow, name: string, platform: string): string | null {
    const { id, device_name, device_platform, phone_identity_key: key } = pairing;
    const nextName = (key && device_name) || name || device_name;
    const nextPlatform = (key && device_platform) || platform || device_platform;
    if (nextName !== device_name || nextPlatform !== device_platform) {
      this.#database.ask(({ pairings }) => pairings.nameDevice(id, nextName, nextPlatform));
      this.#news.tell({ kind: 'devices' });
    }
    return nextName;
  }

  #tables(message = 'Database not available.'): PairingTables {
    const { tables } = this.#database;
    if (!tables) throw new Error(message);
    return tables;
  }

  #isoTime(difference = 0): string {
    return new Date(this.#now() + difference).toISOString();
  }
}

/** Whether the pairing is bound to the install that is named here. */
export function isOfInstall({ install_id }: Pick<PairingRow, 'install_id'>, installId: unknown): boolean {
  return Boolean(install_id) && install_id === installIdOf(installId);
}

/**
 * Whether somebody asks without the name that this phone says with every request. Who has only seen the code doesn't know it. Once
 * a key has come with it, that key tells who is the phone.
 */
export function isWithoutItsName(pairing: PairingRow, installId: unknown): boolean {
  const hasNamedKey = pairing.phone_identity_key !== null && !pairing.identity_key_unnamed;
  return pairing.names_install === 1 && !hasNamedKey && !isOfInstall(pairing, installId);
}

/**
 * The key without which the sender is nobody. One that was shown without the install's name may be a stranger's, and binds
 * nobody who names the install.
 */
export function keyThatBinds(pairing: PairingRow, installId: unknown): Uint8Array | null {
  return pairing.identity_key_unnamed && isOfInstall(pairing, installId) ? null : pairing.phone_identity_key;
}

/** Whether the pairing is bound, and an install is named that is another one. */
export function isOfAnotherInstall(pairing: PairingRow, installId: unknown): boolean {
  return Boolean(pairing.install_id && installIdOf(installId)) && !isOfInstall(pairing, installId);
}

function installIdOf(value: unknown): string {
  const named = cleaned(value, 64);
  return named === NO_INSTALL_ID ? '' : named;
}

function cleaned(value: unknown, length: number): string {
  return typeof value === 'string' ? value.trim().slice(0, length) : '';
}

function describe({ has_identity_key, ...row }: ListedPairing, hasIdentity: () => boolean): PairedDevice {
  const device: PairedDevice & { install_id?: unknown } = {
    ...row,
    waits_for_keyring: has_identity_key === 1 && !hasIdentity(),
  };
  delete device.install_id;
  return device;
}

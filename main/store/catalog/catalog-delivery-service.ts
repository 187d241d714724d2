import { randomBytes, randomUUID } from 'node:crypto';
import { sealGroup, toHex } from '@korvano/shared/sync/catalog/digest.ts';
import type { EventGroup, EventGroupBody, EventRow } from '@korvano/shared/sync/catalog/events.ts';
import { type Failure, type FailureCode, failureOf } from '@korvano/shared/sync/catalog/receipts.ts';
import { formatSeq, isSeq, parseSeq } from '@korvano/shared/sync/catalog/seq.ts';
import { canonicalBytes, isPlainObject } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { type CatalogMeta, readCatalogMeta } from './catalog-context.ts';
import type { CatalogCrypto } from './catalog-crypto.ts';
import type { PreparedSnapshot } from './catalog-snapshot.ts';
import { type DeliveredObject, DeliveryObjects, type ObjectType } from './delivery-objects.ts';
import { type DeliveryMode, DeliverySessions, type Session } from './delivery-sessions.ts';
import { sha256 } from './values.ts';

/** The most bytes of groups on one page. */
const PAGE_BYTES = 1_048_576;
/** Every chunk but an object's last one has so many bytes. */
const CHUNK_BYTES = 262_144;
const TOKEN_TTL_MS = 86_400_000;

export interface DeliveryOptions {
  readonly db: DatabaseHandle;
  readonly catalogCrypto: Pick<CatalogCrypto, 'seal' | 'open'>;
  /** Reads the whole catalogue without holding anybody up; null when it is larger than a snapshot may be. */
  readonly readSnapshot: (snapshotId: string) => Promise<PreparedSnapshot | null>;
  readonly now?: () => number;
  readonly randomBytes?: (length: number) => Uint8Array;
  readonly newUuid?: () => string;
  readonly pageBytes?: number;
  readonly chunkBytes?: number;
}

/** What phones are told of the catalogue before they ask for it. */
export interface CatalogueCapability {
  readonly version: 1;
  readonly schemaVersion: 1;
  readonly normalizationVersion: 'kv-name-v1';
  readonly vaultId: string;
  readonly authorityGeneration: string;
  readonly highWater: string;
  readonly acceptWrites: boolean;
  readonly publishReads: boolean;
}

/** What every answer begins with. */
interface Answer {
  readonly schemaVersion: 1;
  readonly vaultId: string;
  readonly authorityGeneration: string;
}

export interface DeliveryStart extends Answer {
  readonly token: string;
  readonly fromCommitSeq: string;
  readonly highWater: string;
  readonly expiresAt: string;
  readonly snapshotId: string | null;
}

export interface ChangesPage extends Answer {
  readonly token: string;
  readonly highWater: string;
  readonly throughCommitSeq: string;
  readonly more: boolean;
  readonly groups: readonly EventGroup[];
}

/** The next group is larger than a page, and comes in chunks. */
export interface GroupAnnouncement extends Answer {
  readonly token: string;
  readonly highWater: string;
  readonly groupId: string;
  readonly commitSeq: string;
  readonly chunkCount: number;
  readonly totalBytes: number;
  readonly objectSha256: string;
  readonly groupSha256: string;
}

export interface DeliveredChunk extends Answer {
  readonly token: string;
  readonly objectId: string;
  readonly objectType: ObjectType;
  readonly index: number;
  readonly count: number;
  readonly totalBytes: number;
  readonly objectSha256: string;
  readonly chunkSha256: string;
  readonly bytesBase64: string;
}

export interface Acknowledgement extends Answer {
  readonly acknowledgedThrough: string;
}

type Refusable<Result> = Result | { readonly failure: Failure };

/** Ends a request with a failure that the phone is told. */
class DeliveryFailure extends Error {
  override readonly name = 'DeliveryFailure';
  readonly code: FailureCode;
  readonly retryable: boolean;

  constructor(code: FailureCode, retryable = false) {
    super(code);
    this.code = code;
    this.retryable = retryable;
  }
}

function refuse(code: FailureCode): never {
  throw new DeliveryFailure(code);
}

function demand(isSound: boolean): asserts isSound {
  if (!isSound) refuse('INVALID_REQUEST');
}

const START_MEMBERS = ['afterCommitSeq', 'authorityGeneration', 'mode', 'schemaVersion', 'vaultId'];
const ACK_MEMBERS = ['authorityGeneration', 'committedThrough', 'schemaVersion', 'token', 'vaultId'];

/**
 * Gives paired phones the catalogue: the history after what they have, or all of it as it stands. A phone opens a session,
 * fetches what that session holds, and tells how far it has stored it. Everything is checked against what was published
 * before it leaves, and no part of the history is ever left out.
 *
 * `actor` is the phone that has proved to be the sender, never one that a request names. Serves an unlocked vault alone:
 * call `end` at the lock.
 */
export class CatalogDeliveryService {
  readonly #db: DatabaseHandle;
  readonly #options: DeliveryOptions;
  readonly #sessions: DeliverySessions;
  readonly #objects: DeliveryObjects;
  /** The latest start of each phone that is under way. An earlier one is given up. */
  readonly #starting = new Map<string, object>();
  #isEnded = false;

  constructor(options: DeliveryOptions) {
    this.#db = options.db;
    this.#options = options;
    this.#sessions = new DeliverySessions(options.db);
    this.#objects = new DeliveryObjects(options.db, options.catalogCrypto, options.chunkBytes ?? CHUNK_BYTES);
  }

  /** Nothing more is prepared or answered. */
  end(): void {
    this.#isEnded = true;
  }

  /** Removes what no phone will ask for again: a snapshot may be some hundred megabytes. Never rejects. */
  async removeSpent(): Promise<void> {
    const { now = Date.now } = this.#options;
    try {
      const turns = new WorkInTurns();
      await turns.pause();
      if (!this.#isEnded) await this.#sessions.removeSpent(now(), turns, () => void this.#meta());
    } catch (error) {
      // The next one goes on.
      console.warn('[catalog] what phones have fetched stays for now:', (error as Error).message);
    }
  }

  /** Null while no catalogue is installed. */
  capability(): CatalogueCapability | null {
    const meta = this.#readMeta();
    return meta
      ? {
          version: 1,
          schemaVersion: 1,
          normalizationVersion: 'kv-name-v1',
          vaultId: meta.vaultId,
          authorityGeneration: meta.generation,
          highWater: formatSeq(meta.commitSeq),
          acceptWrites: meta.drainWrites === 1,
          publishReads: meta.publishReads === 1,
        }
      : null;
  }

  /**
   * Opens the one session of a phone, in place of any it had. A snapshot of a large vault takes a while, during which the
   * application goes on.
   */
  start(actor: string, request: unknown): Promise<Refusable<DeliveryStart>> {
    return this.#guard(async () => {
      const meta = this.#meta(request);
      const { afterCommitSeq, mode } = requestMembers(request, START_MEMBERS);
      demand(isSeq(afterCommitSeq) && (mode === 'changes' || mode === 'snapshot'));
      const from = mode === 'snapshot' ? 0 : parseSeq(afterCommitSeq);
      demand(from <= meta.commitSeq);

      const attempt = {};
      this.#starting.set(actor, attempt);
      const goOn = () => {
        this.#requireGeneration(meta);
        demand(this.#starting.get(actor) === attempt);
      };
      try {
        return await this.#open(actor, meta, { mode, from, goOn });
      } finally {
        if (this.#starting.get(actor) === attempt) this.#starting.delete(actor);
      }
    });
  }

  /** The next groups after a cursor, as many as fit on a page. */
  changes(
    actor: string,
    token: unknown,
    afterCommitSeq: unknown,
  ): Promise<Refusable<ChangesPage | GroupAnnouncement>> {
    return this.#guard(async () => {
      const meta = this.#meta();
      const session = this.#session(meta, actor, token);
      demand(session.mode === 'changes' && isSeq(afterCommitSeq));
      const after = parseSeq(afterCommitSeq);
      demand(after >= session.fromSeq && after <= session.highWater);

      const turns = new WorkInTurns();
      const groups: EventGroup[] = [];
      const { pageBytes = PAGE_BYTES } = this.#options;
      let size = 0;
      let through = after;
      while (through < session.highWater) {
        const group = await this.#group(meta, through + 1, turns);
        const bytes = canonicalBytes(group);
        if (groups.length === 0 && bytes.length > pageBytes)
          return this.#announce(meta, session, String(token), group, bytes, turns);
        if (size + bytes.length > pageBytes) break;
        groups.push(group);
        size += bytes.length;
        through += 1;
      }
      this.#sessions.advance(session, after, through);
      return {
        ...answerOf(meta),
        token: String(token),
        highWater: formatSeq(session.highWater),
        throughCommitSeq: formatSeq(through),
        more: through < session.highWater,
        groups,
      };
    });
  }

  /** One chunk of an announced group, or of the session's snapshot. Any may be asked for again. */
  chunk(
    actor: string,
    token: unknown,
    objectType: unknown,
    objectId: unknown,
    index: unknown,
  ): Promise<Refusable<DeliveredChunk>> {
    return this.#guard(() => {
      const meta = this.#meta();
      const session = this.#session(meta, actor, token);
      demand(typeof index === 'number' && Number.isInteger(index) && index >= 0);
      demand(objectType === 'group' || (objectType === 'snapshot' && objectId === session.objectId));
      demand(typeof objectId === 'string');
      const chunk = this.#objects.read(session, meta.generation, objectId, index);
      demand(chunk?.record.kind === objectType);
      this.#db.transaction(() => {
        if (!this.#objects.markServed(session, objectId, index)) return;
        if (objectType === 'snapshot')
          this.#sessions.advance(session, session.servedThrough, session.highWater);
        else this.#groupServed(meta, session, objectId);
      });
      const { count, totalBytes, objectSha256, bytesBase64 } = chunk.record;
      return {
        ...answerOf(meta),
        token: String(token),
        objectId,
        objectType,
        index,
        count,
        totalBytes,
        objectSha256,
        chunkSha256: toHex(chunk.sha256),
        bytesBase64,
      };
    });
  }

  /** Notes how far the phone has stored the history for good. */
  ack(actor: string, request: unknown): Promise<Refusable<Acknowledgement>> {
    return this.#guard(() => {
      const meta = this.#meta(request);
      const { committedThrough, token } = requestMembers(request, ACK_MEMBERS);
      const session = this.#session(meta, actor, token);
      demand(isSeq(committedThrough));
      const through = parseSeq(committedThrough);
      demand(through <= session.servedThrough);
      demand(this.#sessions.acknowledge(session, through));
      void this.removeSpent();
      return { ...answerOf(meta), acknowledgedThrough: committedThrough };
    });
  }

  async #open(
    actor: string,
    meta: CatalogMeta,
    { mode, from, goOn }: { mode: DeliveryMode; from: number; goOn: () => void },
  ): Promise<DeliveryStart> {
    const { newUuid = randomUUID, randomBytes: random = randomBytes, now = Date.now } = this.#options;
    const snapshotId = mode === 'snapshot' ? newUuid() : null;
    const snapshot = snapshotId ? await this.#options.readSnapshot(snapshotId) : undefined;
    if (snapshot === null) refuse('LIMIT_EXCEEDED');
    goOn();
    if (snapshot && snapshot.generation !== meta.generation) refuse('GENERATION_MISMATCH');

    const token = toHex(random(32));
    const session: Session = {
      tokenHash: hashOf(token),
      generation: meta.generation,
      actor,
      mode,
      objectId: snapshotId,
      fromSeq: from,
      highWater: snapshot?.highWater ?? meta.commitSeq,
      servedThrough: from,
      expiresAt: now() + TOKEN_TTL_MS,
    };
    const turns = new WorkInTurns();
    this.#sessions.insert(session);
    try {
      if (snapshot && snapshotId)
        await this.#objects.store(session, { ...snapshot, id: snapshotId, kind: 'snapshot' }, turns, goOn);
    } finally {
      snapshot?.bytes.fill(0);
    }
    // The ones before stay whole until this one is.
    await this.#sessions.removeOthers(session, turns, goOn);
    return {
      ...answerOf(meta),
      token,
      fromCommitSeq: formatSeq(from),
      highWater: formatSeq(session.highWater),
      expiresAt: new Date(session.expiresAt).toISOString(),
      snapshotId,
    };
  }

  async #announce(
    meta: CatalogMeta,
    session: Session,
    token: string,
    group: EventGroup,
    bytes: Uint8Array,
    turns: WorkInTurns,
  ): Promise<GroupAnnouncement> {
    const object: DeliveredObject = { id: group.groupId, kind: 'group', bytes, sha256: sha256(bytes) };
    const chunkCount = await this.#objects.store(session, object, turns, () => {
      this.#requireGeneration(meta);
      demand(this.#sessions.find(session.tokenHash) !== undefined);
    });
    return {
      ...answerOf(meta),
      token,
      highWater: formatSeq(session.highWater),
      groupId: group.groupId,
      commitSeq: group.commitSeq,
      chunkCount,
      totalBytes: bytes.length,
      objectSha256: toHex(object.sha256),
      groupSha256: group.sha256,
    };
  }

  /** A group as it was published; anything else is a failure. */
  async #group(meta: CatalogMeta, seq: number, turns: WorkInTurns): Promise<EventGroup> {
    const row = this.#db.get<GroupRow>(
      `SELECT group_id AS groupId, origin_device_id AS originDeviceId, operation_id AS operationId,
         event_count AS eventCount, byte_count AS byteCount, sha256
       FROM catalog_event_groups WHERE generation = ? AND commit_seq = ?`,
      meta.generation,
      seq,
    );
    if (!row) return refuse('INTEGRITY_FAILURE');
    const payloads = this.#db.column<Buffer>(
      'SELECT payload_cipher FROM catalog_events WHERE generation = ? AND commit_seq = ? ORDER BY ordinal',
      meta.generation,
      seq,
    );
    if (payloads.length !== row.eventCount) refuse('INTEGRITY_FAILURE');
    const commitSeq = formatSeq(seq);
    const events: EventRow[] = [];
    for (const [ordinal, payload] of payloads.entries()) {
      const { catalogCrypto } = this.#options;
      const event = catalogCrypto.open('event', [commitSeq, String(ordinal)], meta.generation, payload);
      events.push(event as unknown as EventRow);
      await turns.pauseWhenDue();
    }
    this.#requireGeneration(meta);
    const body: EventGroupBody = {
      ...answerOf(meta),
      groupId: row.groupId,
      commitSeq,
      operation: { originDeviceId: row.originDeviceId, operationId: row.operationId },
      requiredEventVersion: 1,
      eventCount: events.length,
      events,
    };
    const group = sealGroup(body, sha256);
    if (group.sha256 !== toHex(row.sha256) || group.byteCount !== row.byteCount) refuse('INTEGRITY_FAILURE');
    return group;
  }

  #groupServed(meta: CatalogMeta, session: Session, groupId: string): void {
    const seq = this.#db.value<number>(
      'SELECT commit_seq FROM catalog_event_groups WHERE generation = ? AND group_id = ?',
      meta.generation,
      groupId,
    );
    if (seq === session.servedThrough + 1) this.#sessions.advance(session, session.servedThrough, seq);
  }

  #session(meta: CatalogMeta, actor: string, token: unknown): Session {
    demand(typeof token === 'string' && token.length >= 1 && token.length <= 128);
    const session = this.#sessions.find(hashOf(token));
    // Another phone's token gets the same answer as one that doesn't exist.
    demand(session !== undefined && session.actor === actor);
    if (session.generation !== meta.generation) refuse('GENERATION_MISMATCH');
    const { now = Date.now } = this.#options;
    if (session.expiresAt <= now()) refuse('TOKEN_EXPIRED');
    return session;
  }

  /** The state of the catalogue, which the request has to be meant for. */
  #meta(request?: unknown): CatalogMeta {
    const meta = this.#readMeta();
    if (!meta?.publishReads) throw new DeliveryFailure('TEMPORARILY_UNAVAILABLE', true);
    if (request === undefined) return meta;
    demand(isPlainObject(request) && request.schemaVersion === 1 && request.vaultId === meta.vaultId);
    if (request.authorityGeneration !== meta.generation) refuse('GENERATION_MISMATCH');
    return meta;
  }

  /** After a pause, in which the vault may have been locked or its history begun anew. */
  #requireGeneration({ generation }: CatalogMeta): void {
    if (this.#meta().generation !== generation) refuse('GENERATION_MISMATCH');
  }

  #readMeta(): CatalogMeta | undefined {
    if (this.#isEnded) return undefined;
    try {
      return readCatalogMeta(this.#db);
    } catch {
      return undefined;
    }
  }

  async #guard<Result>(work: () => Result | Promise<Result>): Promise<Refusable<Result>> {
    try {
      return await work();
    } catch (error) {
      // A lock ends the work under way, wherever it is.
      if (this.#isEnded) return { failure: failureOf('TEMPORARILY_UNAVAILABLE', null, true) };
      if (!(error instanceof DeliveryFailure)) throw error;
      return { failure: failureOf(error.code, this.#readMeta()?.generation ?? null, error.retryable) };
    }
  }
}

interface GroupRow {
  readonly groupId: string;
  readonly originDeviceId: string;
  readonly operationId: string;
  readonly eventCount: number;
  readonly byteCount: number;
  readonly sha256: Uint8Array;
}

function answerOf({ vaultId, generation }: CatalogMeta): Answer {
  return { schemaVersion: 1, vaultId, authorityGeneration: generation };
}

function hashOf(token: string): Uint8Array {
  return sha256(Buffer.from(token));
}

/** A request has exactly its members. */
function requestMembers(request: unknown, names: readonly string[]): Readonly<Record<string, unknown>> {
  demand(isPlainObject(request) && Object.keys(request).sort().join() === names.join());
  return request;
}

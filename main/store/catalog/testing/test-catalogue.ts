/*
 * Sets up a working catalogue in a given database and plays a phone that sends operations to it.
 * Opening creates the tables, writes the one meta row, then builds the write service that the
 * desktop writer and the phone share. The phone builds an operation from a command, submits it
 * under its own device id, and the outcome is boiled down to a short string for tests to compare.
 */
import { randomUUID } from 'node:crypto';
import type {
  CatalogueOperation,
  CollectionRef,
  Command,
  DocumentRef,
  EntityKind,
  EntityRef,
  FolderRef,
  StampedField,
} from '@korvano/shared/sync/catalog/operations.ts';
import { formatSeq } from '@korvano/shared/sync/catalog/seq.ts';
import type { DatabaseHandle } from '../../db/database-handle.ts';
import { DeviceClockService } from '../../device-clock.ts';
import { vaultIdFor } from '../../vault-identity.ts';
import type { CatalogContext } from '../catalog-context.ts';
import { installedMeta } from '../catalog-context.ts';
import { createDesktopCatalogCrypto } from '../catalog-crypto.ts';
import { COMMON_SQL, DESKTOP_SQL } from '../catalog-ddl.ts';
import { createCatalogDesktopWriter } from '../catalog-desktop-writer.ts';
import {
  CatalogWriteService,
  type DocumentCommand,
  type SubmitOptions,
  type SubmitResult,
} from '../catalog-write-service.ts';

export const DESKTOP = 'desktop';
export const PHONE = 'phone';

/** An empty catalogue over the database, which has to be open and unlocked. */
export function openTestCatalogue(db: DatabaseHandle) {
  // SQLite keeps this setting per connection and ignores it inside a transaction, so it comes
  // before the rest.
  db.pragma('foreign_keys = ON');
  db.execute(COMMON_SQL);
  db.execute(DESKTOP_SQL);
  const vaultId = vaultIdFor(db);
  // There is no column list, so the values must stand in the order of the table's columns.
  db.run(
    `INSERT INTO catalog_meta VALUES (1, ?, ?, ?, 'kv-name-v1', 0, 0, 'name-index/v1', 'receipt-digest/v1', 1, 1, 1)`,
    vaultId,
    randomUUID(),
    DESKTOP,
  );
  // The context's `now` reads this object at each call, so a test moves the time by assigning
  // `clock.now`.
  const clock = { now: Date.parse('2026-01-02T03:04:05.678Z') };
  const context: CatalogContext = {
    db,
    catalogCrypto: createDesktopCatalogCrypto(new Uint8Array(32).fill(7), vaultId),
    authorityDeviceId: DESKTOP,
    newUuid: randomUUID,
    now: () => clock.now,
  };
  const writeService = new CatalogWriteService(context);
  const writer = createCatalogDesktopWriter({
    db,
    writeService,
    deviceClock: new DeviceClockService(db, DESKTOP),
  });
  return { context, clock, writeService, writer, phone: new TestPhone(db, writeService) };
}

export type TestCatalogue = ReturnType<typeof openTestCatalogue>;

export function newRef(kind: 'folder', entityId?: string): FolderRef;
export function newRef(kind: 'collection', entityId?: string): CollectionRef;
export function newRef(kind: 'document', entityId?: string): DocumentRef;
/**
 * The incarnation is new at each call, even for a given entityId: to address the same entity
 * twice, keep the ref.
 */
export function newRef(kind: EntityKind, entityId: string = randomUUID()): EntityRef {
  return { kind, entityId, incarnationId: randomUUID() };
}

type OperationChange = Partial<CatalogueOperation>;
type Stamped = <Value>(value: Value) => StampedField<Value>;

/** A paired phone that knows nothing but what a test tells it. */
export class TestPhone {
  readonly #db: DatabaseHandle;
  readonly #writeService: CatalogWriteService;
  sequence = 0;

  constructor(db: DatabaseHandle, writeService: CatalogWriteService) {
    this.#db = db;
    this.#writeService = writeService;
  }

  /** The next operation, stamped later than the ones before it. */
  operation(commandFor: (stamped: Stamped) => Command, change: OperationChange = {}): CatalogueOperation {
    const { vaultId, generation } = installedMeta(this.#db);
    // Counts on even when `change` brings its own deviceSeq: after one such operation the next is
    // still formatted from 2.
    this.sequence += 1;
    // One stamp serves the operation and the fields of its command. Overrides are taken in here,
    // as the spread of `change` below would reach the operation alone.
    const stamp = {
      deviceSeq: change.deviceSeq ?? formatSeq(this.sequence),
      originDeviceId: change.originDeviceId ?? PHONE,
    };
    return {
      schemaVersion: 1,
      capabilityVersion: 1,
      vaultId,
      authorityGeneration: generation,
      ...stamp,
      operationId: randomUUID(),
      command: commandFor((value) => ({ stamp, value })),
      dependencies: [],
      expected: [],
      extensions: {},
      ...change,
    };
  }

  submit(operation: CatalogueOperation, options: Partial<SubmitOptions> = {}): SubmitResult {
    const actor = operation.originDeviceId;
    const route = operation.command.type;
    // Document commands other than 'document.file' have their own entry, which also wants the
    // route. Options come last and can replace the actor.
    return route.startsWith('document.') && route !== 'document.file'
      ? this.#writeService.submitDocument(operation, { actor, route: route as DocumentCommand, ...options })
      : this.#writeService.submit(operation, { actor, ...options });
  }

  /** Sends the command, and says in a word or two what became of it. */
  send(commandFor: (stamped: Stamped) => Command, change: OperationChange = {}): string {
    return outcomeOf(this.submit(this.operation(commandFor, change)));
  }
}

export function outcomeOf(result: SubmitResult): string {
  // The result is told apart by the keys it has; a receipt is read only when neither 'failure' nor
  // 'missing' is there.
  if ('failure' in result) return result.failure.code;
  if ('missing' in result) return result.outcome;
  const { outcome, reason } = result.receipt;
  return reason ? `${outcome} ${reason}` : outcome;
}

/*
 * Writes the whole catalogue as one canonical JSON text and hashes it. prepareSnapshot opens a
 * transaction, takes the header from the installed meta and hands it to snapshotBytes. That pulls
 * small pieces of text through a chain of generators, from table rows to plain objects to
 * canonical JSON. Counts are queried before the lists are read, so header, counts and rows agree
 * only when all are read from the same state of the database.
 */
import { createHash } from 'node:crypto';
import { type FieldRevision, membershipPath, type Projection } from '@korvano/shared/sync/catalog/events.ts';
import type { EntityKind, EntityRef, ManualChoice } from '@korvano/shared/sync/catalog/operations.ts';
import { formatSeq } from '@korvano/shared/sync/catalog/seq.ts';
import { canonicalize } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { installedMeta } from './catalog-context.ts';
import type { CatalogCrypto } from './catalog-crypto.ts';
import { type CollectionValues, collectionRef, collectionValues } from './collections.ts';
import { documentRef } from './documents.ts';
import { folderRef, folderRefOrRoot } from './folders.ts';
import type { Lifecycle } from './lifetimes.ts';
import type { Extensions } from './values.ts';

/** The most bytes that a snapshot may have. */
export const MAX_SNAPSHOT_BYTES = 268_435_456;

/**
 * These values go into the text as given, so the caller has to read them in the same transaction
 * as the rows.
 */
export interface SnapshotHeader {
  readonly vaultId: string;
  readonly generation: string;
  /** The last commit whose changes the snapshot has. */
  readonly highWater: number;
  readonly snapshotId: string;
}

/** The catalogue as it stands, for a phone that has nothing yet. Revisions and stamps are sequence strings. */
export interface CatalogSnapshot {
  readonly schemaVersion: 1;
  readonly vaultId: string;
  readonly authorityGeneration: string;
  readonly snapshotId: string;
  readonly highWater: string;
  readonly normalizationVersion: 'kv-name-v1';
  readonly counts: Readonly<Record<keyof SnapshotLists, number>>;
  readonly lifetimes: readonly SnapshotLifetime[];
  readonly projections: readonly Projection[];
  readonly fieldClocks: readonly SnapshotClock[];
  readonly barriers: readonly SnapshotBarrier[];
}

export type SnapshotLists = Pick<CatalogSnapshot, 'lifetimes' | 'projections' | 'fieldClocks' | 'barriers'>;

export interface SnapshotLifetime {
  readonly target: EntityRef;
  readonly lifecycle: Lifecycle;
  readonly revision: string;
}

export interface SnapshotClock extends FieldRevision {
  readonly target: EntityRef;
}

export interface SnapshotBarrier {
  readonly target: EntityRef;
  readonly deletionId: string;
  readonly deletionGeneration: string;
  readonly deletedAtCommitSeq: string;
}

export interface SnapshotBytes {
  readonly bytes: Uint8Array;
  readonly sha256: Uint8Array;
}

export interface SnapshotSource {
  readonly db: DatabaseHandle;
  readonly catalogCrypto: Pick<CatalogCrypto, 'open'>;
}

/** A snapshot with what it was made of. */
export interface PreparedSnapshot extends SnapshotBytes {
  readonly generation: string;
  readonly highWater: number;
}

/** The catalogue of a desktop as it is now. */
export function prepareSnapshot(source: SnapshotSource, snapshotId: string): PreparedSnapshot | null {
  // Without the transaction, a commit between two reads could put changes into the text that
  // highWater does not cover.
  return source.db.transaction(() => {
    const { vaultId, generation, commitSeq: highWater } = installedMeta(source.db);
    const snapshot = snapshotBytes(source, { vaultId, generation, highWater, snapshotId });
    return snapshot && { ...snapshot, generation, highWater };
  });
}

/**
 * The canonical text of the snapshot, in memory that threads share; null when it would be too large. It reads whole tables,
 * which takes seconds in a large vault, and belongs in one transaction.
 */
export function snapshotBytes(source: SnapshotSource, header: SnapshotHeader): SnapshotBytes | null {
  const encoder = new TextEncoder();
  const hash = createHash('sha256');
  const parts: Uint8Array[] = [];
  let length = 0;
  let text = '';
  // Encoding in parts gives the same bytes as encoding the whole, because a flush comes after
  // complete pieces and so never cuts a surrogate pair in two. The hash takes the parts in the
  // order in which they are joined below.
  const flush = () => {
    const part = encoder.encode(text);
    text = '';
    hash.update(part);
    parts.push(part);
    length += part.length;
  };
  for (const piece of snapshotText(source, header)) {
    text += piece;
    if (text.length < PART_LENGTH) continue;
    flush();
    // Stopping here keeps memory near the limit instead of gathering all of a huge catalogue.
    // Leaving the loop also ends the generators.
    if (length > MAX_SNAPSHOT_BYTES) return null;
  }
  // The rest is shorter than a part, or empty, and can still take the length over the limit, hence
  // the second check. Exactly 268,435,456 bytes still pass.
  flush();
  if (length > MAX_SNAPSHOT_BYTES) return null;

  const bytes = new Uint8Array(new SharedArrayBuffer(length));
  let offset = 0;
  for (const part of parts) {
    bytes.set(part, offset);
    offset += part.length;
    // The parts hold opened names in plain text, so they are wiped once copied. The hash has taken
    // them in already, in flush.
    part.fill(0);
  }
  return { bytes, sha256: hash.digest() };
}

/**
 * Counts UTF-16 units, not bytes, and a part may run over by the rest of its last piece. In plain
 * ASCII a part that fills up has at least 1 MiB, so the limit is passed after at most 257 of them.
 */
const PART_LENGTH = 1_048_576;

/** The text of the whole, without ever holding its objects. */
function* snapshotText(source: SnapshotSource, header: SnapshotHeader): Generator<string> {
  const lists = listsOf(source);
  const counts: Record<string, number> = {};
  const texts: Record<string, () => Iterable<string>> = {};
  for (const [name, list] of Object.entries(lists)) {
    counts[name] = list.count;
    // A function, so that a list begins to read its rows only when its name comes up in the loop
    // below.
    texts[name] = () => listText(list.items());
  }
  const members: Omit<CatalogSnapshot, keyof SnapshotLists> = {
    schemaVersion: 1,
    vaultId: header.vaultId,
    authorityGeneration: header.generation,
    snapshotId: header.snapshotId,
    highWater: formatSeq(header.highWater),
    normalizationVersion: 'kv-name-v1',
    counts: counts as CatalogSnapshot['counts'],
  };
  for (const [name, value] of Object.entries(members)) texts[name] = () => [canonicalize(value)];
  let separator = '{';
  // Canonical JSON wants its names sorted, and this object is put together by hand, so the loop
  // has to see to it. The text begins with authorityGeneration, barriers, counts, fieldClocks; a
  // reader therefore meets the barriers before their count.
  for (const name of Object.keys(texts).sort()) {
    yield `${separator}${canonicalize(name)}:`;
    yield* texts[name]?.() ?? [];
    separator = ',';
  }
  yield '}';
}

function* listText(items: Iterable<unknown>): Generator<string> {
  let separator = '[';
  for (const item of items) {
    yield separator + canonicalize(item);
    separator = ',';
  }
  // The separator also remembers whether anything was written. Two items a and b give [a then ,b
  // then ], while an empty list has not sent its opening bracket yet and gives [] in one piece.
  yield separator === '[' ? '[]' : ']';
}

interface SnapshotList<Item> {
  readonly count: number;
  readonly items: () => Iterable<Item>;
}

function listsOf(source: SnapshotSource): {
  readonly [Name in keyof SnapshotLists]: SnapshotList<SnapshotLists[Name][number]>;
} {
  const { db } = source;
  const count = (table: string) => db.value<number>(`SELECT COUNT(*) FROM ${table}`) ?? 0;
  // Each count has to match what its generator yields. documentsOf yields two projections for a
  // row, so 3 folders, 2 collections, 5 documents and 4 memberships count as 3 + 2 + 10 + 4 = 19.
  return {
    lifetimes: { count: count('catalog_lifetimes'), items: () => lifetimesOf(db) },
    projections: {
      count:
        count('catalog_folders') +
        count('catalog_collections') +
        2 * count('catalog_documents') +
        count('catalog_memberships'),
      items: () => projectionsOf(source),
    },
    fieldClocks: { count: count('catalog_field_clocks'), items: () => clocksOf(db) },
    barriers: { count: count('catalog_barriers'), items: () => barriersOf(db) },
  };
}

/** One lifetime, in any table that names it. */
interface LifetimeRow {
  readonly entityId: string;
  readonly incarnationId: string;
}

interface TargetRow extends LifetimeRow {
  readonly kind: EntityKind;
}

function targetOf({ kind, entityId, incarnationId }: TargetRow): EntityRef {
  return { kind, entityId, incarnationId };
}

/** Every row of a table about lifetimes, with their kinds. */
function rowsAbout<Row>(
  db: DatabaseHandle,
  table: string,
  columns: string,
  order = '',
): Iterable<Row & TargetRow> {
  // The join drops a row whose entity is not in catalog_identities, while listsOf counts the table
  // alone; the two agree as long as every entity has its identity. The sorting gives the lists a
  // fixed order. What is passed as order is appended as it is and has to start with a comma.
  return db.iterate(
    `SELECT kind, entity_id AS entityId, incarnation_id AS incarnationId, ${columns}
     FROM ${table} JOIN catalog_identities USING (entity_id)
     ORDER BY entity_id, incarnation_id${order}`,
  );
}

function* lifetimesOf(db: DatabaseHandle): Generator<SnapshotLifetime> {
  type Row = { readonly lifecycle: Lifecycle; readonly revision: number };
  for (const row of rowsAbout<Row>(db, 'catalog_lifetimes', 'lifecycle, revision'))
    yield { target: targetOf(row), lifecycle: row.lifecycle, revision: formatSeq(row.revision) };
}

interface ClockRow {
  readonly field: string;
  readonly revision: number;
  readonly deviceSeq: number;
  readonly originDeviceId: string;
}

const CLOCK_COLUMNS =
  'field_path AS field, revision, device_seq AS deviceSeq, origin_device_id AS originDeviceId';

function fieldRevisionOf({ field, revision, deviceSeq, originDeviceId }: ClockRow): FieldRevision {
  return {
    field,
    revision: formatSeq(revision),
    stamp: { deviceSeq: formatSeq(deviceSeq), originDeviceId },
  };
}

function* clocksOf(db: DatabaseHandle): Generator<SnapshotClock> {
  // A lifetime may have many clocks, so the path is needed to settle their order.
  for (const row of rowsAbout<ClockRow>(db, 'catalog_field_clocks', CLOCK_COLUMNS, ', field_path'))
    yield { target: targetOf(row), ...fieldRevisionOf(row) };
}

function* barriersOf(db: DatabaseHandle): Generator<SnapshotBarrier> {
  type Row = { readonly deletionId: string; readonly generation: string; readonly seq: number };
  const columns = 'deletion_id AS deletionId, generation, commit_seq AS seq';
  for (const row of rowsAbout<Row>(db, 'catalog_barriers', columns))
    yield {
      target: targetOf(row),
      deletionId: row.deletionId,
      deletionGeneration: row.generation,
      deletedAtCommitSeq: formatSeq(row.seq),
    };
}

function* projectionsOf(source: SnapshotSource): Generator<Projection> {
  // What others point to comes first: a document's folder before the document, both ends of a
  // membership before the membership. Among folders the order is by id, so a parent may come after
  // its child.
  yield* foldersOf(source);
  yield* collectionsOf(source);
  yield* documentsOf(source);
  yield* membershipsOf(source);
}

function* foldersOf({ db, catalogCrypto }: SnapshotSource): Generator<Projection> {
  const rows = db.iterate<
    LifetimeRow & { parentId: string | null; parentIncarnation: string | null; payload: Uint8Array }
  >(
    `SELECT entity_id AS entityId, incarnation_id AS incarnationId, parent_id AS parentId,
       parent_incarnation AS parentIncarnation, payload_cipher AS payload
     FROM catalog_folders ORDER BY entity_id`,
  );
  for (const { entityId, incarnationId, parentId, parentIncarnation, payload } of rows) {
    // A payload without extensions gives an empty object, so the projection has the member in
    // either case.
    const { name, extensions = {} } = catalogCrypto.open(
      'folder',
      [entityId, incarnationId],
      null,
      payload,
    ) as { name: string; extensions?: Extensions };
    yield {
      type: 'folder.upsert',
      target: folderRef(entityId, incarnationId),
      parent: folderRefOrRoot(parentId, parentIncarnation),
      name,
      extensions,
      fields: ownFields(db, { entityId, incarnationId }),
    };
  }
}

function* collectionsOf({ db, catalogCrypto }: SnapshotSource): Generator<Projection> {
  const rows = db.iterate<
    LifetimeRow & { kind: 'custom' | 'system' | 'action'; slug: string; payload: Uint8Array }
  >(
    `SELECT entity_id AS entityId, incarnation_id AS incarnationId, collection_kind AS kind, slug,
       payload_cipher AS payload
     FROM catalog_collections ORDER BY entity_id`,
  );
  for (const { entityId, incarnationId, kind, slug, payload } of rows) {
    const stored = catalogCrypto.open('collection', [entityId, incarnationId], null, payload);
    yield {
      type: 'collection.upsert',
      target: collectionRef(entityId, incarnationId),
      collectionKind: kind,
      slug,
      ...collectionValues(stored as unknown as CollectionValues),
      fields: ownFields(db, { entityId, incarnationId }),
    };
  }
}

function* documentsOf({ db }: SnapshotSource): Generator<Projection> {
  const rows = db.iterate<LifetimeRow & { folderId: string | null; folderIncarnation: string | null }>(
    `SELECT entity_id AS entityId, incarnation_id AS incarnationId, folder_id AS folderId,
       folder_incarnation AS folderIncarnation
     FROM catalog_documents ORDER BY entity_id`,
  );
  for (const { entityId, incarnationId, folderId, folderIncarnation } of rows) {
    const target = documentRef(entityId, incarnationId);
    yield { type: 'document.lifecycle', target, lifecycle: 'live', extensions: {} };
    // Only the clock of the folder belongs with this projection. Any other clock of the document
    // is still in the fieldClocks list.
    yield {
      type: 'document.folder',
      target,
      folder: folderRefOrRoot(folderId, folderIncarnation),
      fields: ownFields(db, target).filter(({ field }) => field === 'folder'),
    };
  }
}

function* membershipsOf({ db }: SnapshotSource): Generator<Projection> {
  const rows = db.iterate<{
    documentId: string;
    documentIncarnation: string;
    collectionId: string;
    collectionIncarnation: string;
    manual: ManualChoice;
    ai: number;
  }>(
    `SELECT document_id AS documentId, document_incarnation AS documentIncarnation, collection_id AS collectionId,
       collection_incarnation AS collectionIncarnation, manual_choice AS manual, ai_included AS ai
     FROM catalog_memberships ORDER BY document_id, collection_id`,
  );
  for (const row of rows) {
    const document = documentRef(row.documentId, row.documentIncarnation);
    const collection = collectionRef(row.collectionId, row.collectionIncarnation);
    // The clocks of a membership are stored under the document's lifetime, in paths that name the
    // collection, and so are looked up with the document and not the collection.
    yield {
      type: 'membership.upsert',
      document,
      collection,
      manual: row.manual,
      aiIncluded: row.ai === 1,
      fields: fieldsBetween(db, document, membershipPath(collection)),
    };
  }
}

/** The clocks of what belongs to the entity itself. */
function ownFields(db: DatabaseHandle, lifetime: LifetimeRow): FieldRevision[] {
  // A slash comes right before 0 in ASCII, so the range holds exactly the paths that begin with
  // membership/. These are left out because fieldsBetween gives them to their membership. A path
  // such as name lies outside the range and is kept.
  return db
    .all<ClockRow>(
      `SELECT ${CLOCK_COLUMNS} FROM catalog_field_clocks
       WHERE entity_id = ? AND incarnation_id = ? AND NOT (field_path >= 'membership/' AND field_path < 'membership0')
       ORDER BY field_path`,
      lifetime.entityId,
      lifetime.incarnationId,
    )
    .map(fieldRevisionOf);
}

/** The clocks below a path that ends in a slash, which "0" follows in the order of the texts. */
function fieldsBetween(db: DatabaseHandle, lifetime: LifetimeRow, path: string): FieldRevision[] {
  // The last character is swapped for 0 to get the open upper end: membership/c1/ gives the range
  // from there up to membership/c10, which takes in membership/c1/x but not membership/c10/x.
  return db
    .all<ClockRow>(
      `SELECT ${CLOCK_COLUMNS} FROM catalog_field_clocks
       WHERE entity_id = ? AND incarnation_id = ? AND field_path >= ? AND field_path < ? ORDER BY field_path`,
      lifetime.entityId,
      lifetime.incarnationId,
      path,
      `${path.slice(0, -1)}0`,
    )
    .map(fieldRevisionOf);
}

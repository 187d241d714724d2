/*
 * Keeps a phone's copy of the catalogue, for tests to compare with the desktop's. It begins with a
 * snapshot, which sets the cursor, and then takes one event group after another, each exactly one
 * commit further. Both ways share the code that writes projections. The difference is the commit:
 * a group's projections carry one, and with it start and end lifetimes and set clocks, whereas a
 * snapshot brings lifetimes, barriers and clocks in lists of their own. Each snapshot or group is
 * taken in one transaction, so the copy never stops halfway.
 */
import { COMMON_SQL, MOBILE_SQL } from '@korvano/shared/sync/catalog/ddl.ts';
import { verifyGroup } from '@korvano/shared/sync/catalog/digest.ts';
import {
  type CollectionUpsert,
  type DocumentFolder,
  type EntityEnd,
  type EventGroup,
  type FieldRevision,
  type FolderUpsert,
  type MembershipUpsert,
  membershipPath,
  type Projection,
} from '@korvano/shared/sync/catalog/events.ts';
import type { DocumentRef, EntityRef, OperationRef } from '@korvano/shared/sync/catalog/operations.ts';
import { parseSeq } from '@korvano/shared/sync/catalog/seq.ts';
import type { DatabaseHandle } from '../../db/database-handle.ts';
import type { CatalogCrypto } from '../catalog-crypto.ts';
import type { CatalogSnapshot, SnapshotBarrier, SnapshotLifetime } from '../catalog-snapshot.ts';
import { setClock } from '../field-clocks.ts';
import { folderNameKey } from '../folders.ts';
import { startLifetime } from '../lifetimes.ts';
import { sha256 } from '../values.ts';

export interface ReplicaOptions {
  /** Holds nothing of a catalogue yet, or a replica from before. */
  readonly db: DatabaseHandle;
  /**
   * Seals the payloads and is also passed on for the name keys, so the replica's rows depend on
   * its own keys.
   */
  readonly catalogCrypto: CatalogCrypto;
  readonly deviceId: string;
}

/** A commit of one history, and the operation that it came from. */
interface Commit extends OperationRef {
  readonly generation: string;
  readonly seq: number;
}

/** A snapshot doesn't tell who deleted what. */
const NOBODY: OperationRef = { originDeviceId: '', operationId: '' };

/**
 * The names go straight into SQL text, so they must stay fixed strings and never come from a
 * message.
 */
const TABLES = {
  folder: 'catalog_folders',
  collection: 'catalog_collections',
  document: 'catalog_documents',
} as const;

/** The catalogue as a phone keeps it: begun with a snapshot, and brought up to date by every group that follows. */
export class CatalogReplica {
  readonly #options: ReplicaOptions;
  readonly #db: DatabaseHandle;

  constructor(options: ReplicaOptions) {
    this.#options = options;
    this.#db = options.db;
  }

  /** The last commit that it has. */
  get cursor(): number {
    // Zero before a snapshot has been taken, as long as the table is there.
    return this.#db.value<number>('SELECT published_cursor FROM catalog_replica') ?? 0;
  }

  /**
   * Needs to run before any group is applied, because apply compares with the generation and
   * cursor stored here.
   */
  begin(snapshot: CatalogSnapshot): void {
    this.#db.transaction(() => {
      this.#db.execute(COMMON_SQL);
      this.#db.execute(MOBILE_SQL);
      this.#db.run(
        `INSERT INTO catalog_replica (singleton, generation, device_id, published_cursor, acknowledged_cursor,
           next_local_order)
         VALUES (1, ?, ?, ?, 0, 1)`,
        snapshot.authorityGeneration,
        this.#options.deviceId,
        parseSeq(snapshot.highWater),
      );
      // Lifetimes come from this list alone, since a projection without a commit starts none.
      // Ended ones go first so that the live one is started last and stays current.
      for (const lifetime of endedFirst(snapshot.lifetimes)) this.#takeLifetime(lifetime);
      for (const barrier of snapshot.barriers) this.#takeBarrier(barrier);
      for (const projection of snapshot.projections) this.#project(projection);
      // The projections above were written without their clocks, so this list has to supply them.
      for (const { target, ...clock } of snapshot.fieldClocks) this.#setClock(target, clock.field, clock);
    });
  }

  /** Throws for a group that isn't the next one, or not as it was published; nothing of it is taken then. */
  apply(group: EventGroup): void {
    const seq = parseSeq(group.commitSeq);
    this.#db.transaction(() => {
      const generation = this.#db.value<string>('SELECT generation FROM catalog_replica');
      // With the cursor at 41 only commit 42 of the same generation fits. A repeated 41 and a
      // premature 43 both throw, which also means that a group can't be applied twice.
      const isNext = group.authorityGeneration === generation && seq === this.cursor + 1;
      // The count catches missing or added events, and verifyGroup checks the content against the
      // digest.
      const isWhole = group.events.length === group.eventCount && verifyGroup(group, sha256);
      if (!isNext || !isWhole) throw new Error(`The group of commit ${group.commitSeq} cannot follow.`);
      // All events of a group share its commit number and are taken in their published order.
      for (const { projection } of group.events)
        this.#project(projection, { ...group.operation, generation, seq });
      this.#db.run('UPDATE catalog_replica SET published_cursor = ?', seq);
    });
  }

  #takeLifetime({ target, lifecycle, revision }: SnapshotLifetime): void {
    startLifetime(this.#db, target, parseSeq(revision));
    // A lifetime can only be ended once its row exists, so an ended one is started first and then
    // updated with the same revision.
    if (lifecycle !== 'live') this.#endLifetime(target, lifecycle, parseSeq(revision));
  }

  #takeBarrier({ target, deletionId, deletionGeneration, deletedAtCommitSeq }: SnapshotBarrier): void {
    const seq = parseSeq(deletedAtCommitSeq);
    // The barrier keeps the generation in which the deletion took place, which need not be that of
    // the snapshot.
    this.#raiseBarrier(target, deletionId, { ...NOBODY, generation: deletionGeneration, seq });
  }

  /** Without a commit it is one of a snapshot, which lists all lifetimes and the clocks of all fields apart. */
  #project(projection: Projection, commit?: Commit): void {
    switch (projection.type) {
      case 'folder.upsert':
        this.#begin(projection.target, commit);
        this.#putFolder(projection);
        break;
      case 'collection.upsert':
        this.#begin(projection.target, commit);
        this.#putCollection(projection);
        break;
      case 'document.lifecycle':
        this.#begin(projection.target, commit);
        this.#putDocument(projection.target);
        break;
      case 'document.folder':
        // Only updates a row, so the document must have been put there by an earlier
        // document.lifecycle event.
        this.#fileDocument(projection);
        break;
      case 'membership.upsert':
        this.#putMembership(projection);
        break;
      case 'membership.close':
        this.#db.run(
          'DELETE FROM catalog_memberships WHERE document_id = ? AND collection_id = ?',
          projection.document.entityId,
          projection.collection.entityId,
        );
        break;
      case 'entity.end':
        // A snapshot tells of ended entities through its lifetimes and barriers, so without a
        // commit there is nothing to do here.
        if (commit) this.#end(projection, commit);
        break;
    }
    if (commit) this.#takeFields(projection);
  }

  #takeFields(projection: Projection): void {
    if (!('fields' in projection)) return;
    const isMembership = projection.type === 'membership.upsert';
    const target = isMembership ? projection.document : projection.target;
    // The clocks of a membership belong to the document, under a path that starts with the
    // collection. Fields of other entities go by their bare name, hence the empty prefix.
    const path = isMembership ? membershipPath(projection.collection) : '';
    // One that was never edited has no clock.
    for (const clock of projection.fields)
      if (clock.stamp.deviceSeq !== '0') this.#setClock(target, path + clock.field, clock);
  }

  #setClock(target: EntityRef, path: string, { stamp, revision }: FieldRevision): void {
    const { deviceSeq, originDeviceId } = stamp;
    setClock(this.#db, target, path, { deviceSeq: parseSeq(deviceSeq), originDeviceId }, parseSeq(revision));
  }

  /** Starts the lifetime when this commit is its first. */
  #begin(target: EntityRef, commit: Commit | undefined): void {
    const isKnown = this.#db.get(
      'SELECT 1 FROM catalog_lifetimes WHERE entity_id = ? AND incarnation_id = ?',
      target.entityId,
      target.incarnationId,
    );
    // An upsert for a known incarnation is an edit and keeps its lifetime; an unknown one starts
    // at this commit.
    if (!isKnown && commit) startLifetime(this.#db, target, commit.seq);
  }

  #end({ target, deletionId, lifecycle }: EntityEnd, commit: Commit): void {
    // The row goes, while the lifetime stays behind as ended. If the entity comes back under the
    // same id, its upsert then finds no row and inserts one with the new incarnation.
    this.#db.run(`DELETE FROM ${TABLES[target.kind]} WHERE entity_id = ?`, target.entityId);
    this.#endLifetime(target, lifecycle, commit.seq);
    this.#raiseBarrier(target, deletionId, commit);
  }

  #endLifetime({ entityId, incarnationId }: EntityRef, lifecycle: string, revision: number): void {
    this.#db.run(
      'UPDATE catalog_lifetimes SET lifecycle = ?, revision = ? WHERE entity_id = ? AND incarnation_id = ?',
      lifecycle,
      revision,
      entityId,
      incarnationId,
    );
  }

  /** What is purged after it was trashed keeps the barrier that it has. */
  #raiseBarrier(target: EntityRef, deletionId: string, commit: Commit): void {
    this.#db.run(
      `INSERT INTO catalog_barriers
         (entity_id, incarnation_id, deletion_id, generation, commit_seq, origin_device_id, operation_id)
       VALUES (?, ?, ?, ?, ?, ?, ?) ON CONFLICT DO NOTHING`,
      target.entityId,
      target.incarnationId,
      deletionId,
      commit.generation,
      commit.seq,
      commit.originDeviceId,
      commit.operationId,
    );
  }

  /**
   * On a conflict the incarnation is not overwritten, so a new incarnation relies on the end of
   * the former one having removed its row. The name key is computed here, because the event
   * carries just the name.
   */
  #putFolder({ target, parent, name, extensions, fields }: FolderUpsert): void {
    this.#db.run(
      `INSERT INTO catalog_folders
         (entity_id, incarnation_id, parent_id, parent_incarnation, name_key, payload_cipher, revision)
       VALUES (?, ?, ?, ?, ?, ?, ?)
       ON CONFLICT (entity_id) DO UPDATE SET parent_id = excluded.parent_id,
         parent_incarnation = excluded.parent_incarnation, name_key = excluded.name_key,
         payload_cipher = excluded.payload_cipher, revision = excluded.revision`,
      target.entityId,
      target.incarnationId,
      parent?.entityId ?? null,
      parent?.incarnationId ?? null,
      folderNameKey(this.#options, name),
      this.#seal(target, { name, extensions }),
      latestRevision(fields),
    );
  }

  /**
   * The event doesn't say whether people may choose members, so it is derived from the kind: 0 for
   * 'action' and 1 for any other.
   */
  #putCollection(collection: CollectionUpsert): void {
    const { target, collectionKind, slug, name, description, pinned, extensions, fields } = collection;
    this.#db.run(
      `INSERT INTO catalog_collections
         (entity_id, incarnation_id, collection_kind, slug, allows_manual, payload_cipher, revision)
       VALUES (?, ?, ?, ?, ?, ?, ?)
       ON CONFLICT (entity_id) DO UPDATE SET collection_kind = excluded.collection_kind, slug = excluded.slug,
         allows_manual = excluded.allows_manual, payload_cipher = excluded.payload_cipher,
         revision = excluded.revision`,
      target.entityId,
      target.incarnationId,
      collectionKind,
      slug,
      Number(collectionKind !== 'action'),
      this.#seal(target, { name, description, pinned, extensions }),
      latestRevision(fields),
    );
  }

  #putDocument(target: DocumentRef): void {
    // Revision 0 stands until the document is filed for the first time.
    this.#db.run(
      'INSERT INTO catalog_documents (entity_id, incarnation_id, payload_cipher, revision) VALUES (?, ?, ?, 0)',
      target.entityId,
      target.incarnationId,
      this.#seal(target, { extensions: {} }),
    );
  }

  /**
   * A null folder takes the document out of its folder. The incarnation in the condition keeps an
   * event for an earlier lifetime from touching the present one.
   */
  #fileDocument({ target, folder, fields }: DocumentFolder): void {
    this.#db.run(
      `UPDATE catalog_documents SET folder_id = ?, folder_incarnation = ?, revision = ?
       WHERE entity_id = ? AND incarnation_id = ?`,
      folder?.entityId ?? null,
      folder?.incarnationId ?? null,
      latestRevision(fields),
      target.entityId,
      target.incarnationId,
    );
  }

  /**
   * Stores the manual choice and the AI's finding side by side, so an excluded document still has
   * a row. Only membership.close removes it.
   */
  #putMembership({ document, collection, manual, aiIncluded, fields }: MembershipUpsert): void {
    this.#db.run(
      `INSERT INTO catalog_memberships (document_id, document_incarnation, collection_id, collection_incarnation,
         manual_choice, ai_included, revision)
       VALUES (?, ?, ?, ?, ?, ?, ?)
       ON CONFLICT DO UPDATE SET manual_choice = excluded.manual_choice, ai_included = excluded.ai_included,
         revision = excluded.revision`,
      document.entityId,
      document.incarnationId,
      collection.entityId,
      collection.incarnationId,
      manual,
      Number(aiIncluded),
      latestRevision(fields),
    );
  }

  /**
   * The same form in which the desktop seals a folder's row: both ids, and null in place of a
   * generation.
   */
  #seal({ kind, entityId, incarnationId }: EntityRef, payload: object): Uint8Array {
    return this.#options.catalogCrypto.seal(kind, [entityId, incarnationId], null, payload);
  }
}

/** The last one that starts is an entity's current lifetime. */
function endedFirst(lifetimes: readonly SnapshotLifetime[]): SnapshotLifetime[] {
  // Ended lifetimes are ordered by revision and a live one counts as infinitely late: live, ended
  // at 7 and ended at 3 become 3, 7, live.
  const age = ({ lifecycle, revision }: SnapshotLifetime) =>
    lifecycle === 'live' ? Number.POSITIVE_INFINITY : parseSeq(revision);
  // Sorts a copy, so the snapshot keeps its order. It compares instead of subtracting, since
  // infinity minus infinity is not a number.
  return [...lifetimes].sort((one, other) => (age(one) < age(other) ? -1 : Number(age(one) > age(other))));
}

function latestRevision(fields: readonly FieldRevision[]): number {
  // Revisions 3, 9 and 5 give 9. The leading 0 covers an empty list, for which Math.max alone
  // would give minus infinity.
  return Math.max(0, ...fields.map(({ revision }) => parseSeq(revision)));
}

/*
 * Plans the creation, patching, deletion and restoring of custom collections. Each planner first
 * reads and refuses, then hands back a write that runs under the commit's seq and returns the
 * events and effects. A write keeps two tables in step: catalog_collections, where the values lie
 * sealed, and smart_collections, where they lie in plain columns. Creation and restoring share one
 * insertion path, which starts a lifetime, while a patch updates both rows in place. The event for
 * an upsert also sets the clocks of the changed fields, so it has to be built inside the write.
 */
import type { CollectionKind, CollectionUpsert, Projection } from '@korvano/shared/sync/catalog/events.ts';
import type { CollectionRef } from '@korvano/shared/sync/catalog/operations.ts';
import { canonicalize } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import type { DatabaseHandle } from '../../db/database-handle.ts';
import type { CatalogContext } from '../catalog-context.ts';
import {
  type CollectionValues,
  collectionValues,
  type LiveCollection,
  liveCollection,
} from '../collections.ts';
import { conflict, rejected } from '../decision.ts';
import { documentRef } from '../documents.ts';
import {
  COLLECTION_FIELDS,
  clocksOf,
  type FieldChange,
  fieldRevisions,
  NO_CLOCKS,
  requireWinningStamp,
  setClock,
  stampOf,
} from '../field-clocks.ts';
import { endLifetime, isKnownEntity, requireRecoverable, startLifetime } from '../lifetimes.ts';
import type { Planner } from '../plan.ts';
import { fieldEffect, isoTime } from '../values.ts';

type CollectionField = (typeof COLLECTION_FIELDS)[number];

/**
 * Both refusals come before the plan exists, so a refused creation has written nothing. Extensions
 * start out empty, and each field is reported as an effect because all of them are new.
 */
export const planCollectionCreate: Planner<'collection.create'> = (context, operation) => {
  const { target, name, description, pinned } = operation.command;
  if (isKnownEntity(context.db, target.entityId)) return conflict('identity_exists');
  requirePlace(context.db, target);
  const values = { name: name.value, description: description.value, pinned: pinned.value, extensions: {} };
  return {
    write: (seq) => ({
      events: [insertCustomCollection(context, target, values, { stamp: stampOf(operation), seq })],
      effects: [
        { type: 'live', target },
        ...COLLECTION_FIELDS.map((field) => fieldEffect(target, field, values[field])),
      ],
    }),
  };
};

export const planCollectionPatch: Planner<'collection.patch'> = (context, operation) => {
  const { db } = context;
  const { target, changes } = operation.command;
  const stored = requireCustom(context, target);
  const clocks = clocksOf(db, target);
  const stamp = stampOf(operation);
  // Every field that the command names has to pass, even one whose value turns out to be the same.
  // This stands before the search for differences, so an outdated stamp is refused and not
  // answered with "nothing to change".
  requireWinningStamp(clocks, Object.keys(changes), stamp);
  // The test is on the change and not on its value, so false or an empty text still counts as
  // given. With pinned stored as true and changes of { pinned: { value: false } }, the name and
  // description stay, and changed becomes ['pinned'].
  const values: CollectionValues = {
    name: changes.name ? changes.name.value : stored.values.name,
    description: changes.description ? changes.description.value : stored.values.description,
    pinned: changes.pinned ? changes.pinned.value : stored.values.pinned,
    extensions: stored.values.extensions,
  };
  const changed = COLLECTION_FIELDS.filter(
    (field) => canonicalize(values[field]) !== canonicalize(stored.values[field]),
  );
  // Without a difference no clock moves either, as clocks are set only in the write.
  if (changed.length === 0) return null;

  return {
    write: (seq) => {
      updateCollectionRow(context, target, { ...stored, values }, seq);
      db.run(
        'UPDATE smart_collections SET name = ?, description = ?, pinned = ?, updated_at = ? WHERE id = ?',
        values.name,
        values.description,
        Number(values.pinned),
        isoTime(context.now()),
        target.entityId,
      );
      const change = { clocks, stamp, seq };
      return {
        events: [publishedCollection(context, target, { ...stored, values }, changed, change)],
        effects: changed.map((field) => fieldEffect(target, field, values[field])),
      };
    },
  };
};

/** Its documents stay. */
export const planCollectionDelete: Planner<'collection.delete'> = (context, operation) => {
  const { db } = context;
  const { target } = operation.command;
  const { values } = requireCustom(context, target);
  return {
    write: (seq) => {
      // Comes first, because the events need the incarnation of each document, which is read from
      // the rows that go.
      const events = closeMembers(db, target);
      db.run('DELETE FROM catalog_collections WHERE entity_id = ?', target.entityId);
      db.run('DELETE FROM collection_memberships WHERE collection_id = ?', target.entityId);
      db.run('DELETE FROM smart_collections WHERE id = ?', target.entityId);
      // The values were read while planning; the row that held them is gone by now.
      const deletionId = endLifetime(context, operation, target, 'deleted', seq, values);
      return {
        events: [...events, { type: 'entity.end', target, deletionId, lifecycle: 'deleted' }],
        effects: [{ type: 'deleted', target, deletionId }],
      };
    },
  };
};

/** The collection comes back empty. */
export const planCollectionRestore: Planner<'collection.restore'> = (context, operation) => {
  // The slug is derived again from the id, so its place has to be free as for a new collection.
  // All fields are published under the stamp of the restoring, but the effects name only the live
  // collection, not its values.
  const { target } = operation.command;
  const values = collectionValues(requireRecoverable<CollectionValues>(context, operation.command));
  requirePlace(context.db, target);
  return {
    write: (seq) => ({
      events: [insertCustomCollection(context, target, values, { stamp: stampOf(operation), seq })],
      effects: [{ type: 'live', target }],
    }),
  };
};

/** The others are the application's own. */
function requireCustom(context: CatalogContext, target: CollectionRef): LiveCollection {
  const stored = liveCollection(context, target);
  if (!stored) return conflict('stale_incarnation');
  if (stored.kind !== 'custom') return rejected('permission_denied');
  return stored;
}

/**
 * Made from the id and not from the name, so a renamed collection keeps its slug and a restored
 * one gets the same again: the id abc gives custom:abc.
 */
function customSlug({ entityId }: CollectionRef): string {
  return `custom:${entityId}`;
}

function requirePlace(db: DatabaseHandle, target: CollectionRef): void {
  const taken = db.get(
    `SELECT 1 FROM catalog_collections WHERE slug = @slug
     UNION ALL SELECT 1 FROM smart_collections WHERE slug = @slug OR id = @id`,
    { slug: customSlug(target), id: target.entityId },
  );
  // The refusal is thrown, so a caller that gets past this call may insert.
  if (taken) conflict('identity_exists');
}

/**
 * Takes only the memberships of this incarnation and gives one closing event for each, in the
 * order of the document ids. An empty collection gives no events.
 */
function closeMembers(db: DatabaseHandle, collection: CollectionRef): Projection[] {
  const members = db.all<{ id: string; incarnation: string }>(
    `SELECT document_id AS id, document_incarnation AS incarnation FROM catalog_memberships
     WHERE collection_id = ? AND collection_incarnation = ? ORDER BY document_id`,
    collection.entityId,
    collection.incarnationId,
  );
  db.run(
    'DELETE FROM catalog_memberships WHERE collection_id = ? AND collection_incarnation = ?',
    collection.entityId,
    collection.incarnationId,
  );
  return members.map(({ id, incarnation }) => ({
    type: 'membership.close',
    document: documentRef(id, incarnation),
    collection,
  }));
}

function insertCustomCollection(
  context: CatalogContext,
  target: CollectionRef,
  values: CollectionValues,
  change: Pick<FieldChange<CollectionField>, 'stamp' | 'seq'>,
): CollectionUpsert {
  const { db } = context;
  const collection = { kind: 'custom', slug: customSlug(target), allowsManual: true, values } as const;
  const now = isoTime(context.now());
  insertCollectionRow(context, target, collection, change.seq);
  db.run(
    `INSERT INTO smart_collections (id, slug, name, kind, description, pinned, created_at, updated_at)
     VALUES (?, ?, ?, 'custom', ?, ?, ?, ?)`,
    target.entityId,
    collection.slug,
    values.name,
    values.description,
    Number(values.pinned),
    now,
    now,
  );
  // The lifetime is new, so there are no earlier clocks to carry over, and every field counts as
  // changed.
  return publishedCollection(context, target, collection, COLLECTION_FIELDS, {
    ...change,
    clocks: NO_CLOCKS,
  });
}

/** Starts a lifetime of the collection. */
export function insertCollectionRow(
  context: CatalogContext,
  target: CollectionRef,
  { kind, slug, allowsManual, values }: LiveCollection,
  seq: number,
): void {
  startLifetime(context.db, target, seq);
  context.db.run(
    `INSERT INTO catalog_collections
       (entity_id, incarnation_id, collection_kind, slug, allows_manual, payload_cipher, revision)
     VALUES (?, ?, ?, ?, ?, ?, ?)`,
    target.entityId,
    target.incarnationId,
    kind,
    slug,
    Number(allowsManual),
    sealedValues(context, target, values),
    seq,
  );
}

/**
 * Writes all columns anew, so the caller passes the whole collection with its changes merged in.
 * The row is found by the entity alone and keeps its incarnation; that the target is the live one
 * must have been checked before.
 */
export function updateCollectionRow(
  context: CatalogContext,
  target: CollectionRef,
  { kind, slug, allowsManual, values }: LiveCollection,
  seq: number,
): void {
  context.db.run(
    `UPDATE catalog_collections SET collection_kind = ?, slug = ?, allows_manual = ?, payload_cipher = ?, revision = ?
     WHERE entity_id = ?`,
    kind,
    slug,
    Number(allowsManual),
    sealedValues(context, target, values),
    seq,
    target.entityId,
  );
}

function sealedValues(
  { catalogCrypto }: CatalogContext,
  { entityId, incarnationId }: CollectionRef,
  values: CollectionValues,
): Uint8Array {
  return catalogCrypto.seal('collection', [entityId, incarnationId], null, values);
}

/**
 * The event carries all values, while only the changed fields get the new stamp and seq. The
 * caller must therefore name exactly the fields it has written, or clocks and values drift apart.
 */
export function publishedCollection(
  context: CatalogContext,
  target: CollectionRef,
  { kind, slug, values }: { kind: CollectionKind; slug: string; values: CollectionValues },
  changed: readonly CollectionField[],
  change: FieldChange<CollectionField>,
): CollectionUpsert {
  for (const field of changed) setClock(context.db, target, field, change.stamp, change.seq);
  const fields = fieldRevisions(context, COLLECTION_FIELDS, changed, change);
  return { type: 'collection.upsert', target, collectionKind: kind, slug, ...values, fields };
}

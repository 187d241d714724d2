/*
 * Compares the 'system' and 'action' rows of `smart_collections` with what the catalogue holds,
 * and publishes the differences in one commit. `builtInRows` pairs each row with its incarnation,
 * `changedCollections` builds the state before and now and drops equal pairs, and
 * `publishBuiltInCollections` writes and publishes the rest. The comparison runs inside the
 * callback of `decideHere`, so it shares the transaction with the writes. A collection that only
 * the catalogue still holds is not touched here.
 */
import type { CollectionKind } from '@korvano/shared/sync/catalog/events.ts';
import type { CollectionRef } from '@korvano/shared/sync/catalog/operations.ts';
import { canonicalize } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { decideHere } from './authority-decision.ts';
import type { CatalogContext } from './catalog-context.ts';
import { collectionRef, type LiveCollection, liveCollection } from './collections.ts';
import { COLLECTION_FIELDS, clocksOf } from './field-clocks.ts';
import { insertCollectionRow, publishedCollection, updateCollectionRow } from './planners/collections.ts';

interface StoredRow {
  readonly id: string;
  readonly slug: string;
  readonly kind: Exclude<CollectionKind, 'custom'>;
  readonly name: string;
  readonly description: string | null;
  readonly pinned: number;
  readonly incarnation: string | null;
}

interface ChangedCollection {
  readonly target: CollectionRef;
  readonly now: LiveCollection;
  /** Nothing for one that the catalogue doesn't hold yet. */
  readonly before: LiveCollection | null;
}

/** Publishes the application's own collections as they are now: those that are new, and those that were changed. */
export function publishBuiltInCollections(context: CatalogContext): void {
  decideHere(context, ({ stamp, seq }) => {
    const changed = changedCollections(context);
    // Null makes `decideHere` stop before it publishes, so a call without changes leaves no empty
    // commit.
    if (changed.length === 0) return null;
    const events = changed.map(({ target, now, before }) => {
      if (before) updateCollectionRow(context, target, now, seq);
      else insertCollectionRow(context, target, now, seq);
      // A new collection names all its fields. Without `!before`, a field whose value is null
      // would equal the fallback null and be left out.
      const fields = COLLECTION_FIELDS.filter(
        (field) => canonicalize(now.values[field]) !== canonicalize(before?.values[field] ?? null) || !before,
      );
      return publishedCollection(context, target, now, fields, {
        clocks: clocksOf(context.db, target),
        stamp,
        seq,
      });
    });
    const collections = changed.map(({ target }) => target);
    return { command: { type: 'authority.collections', collections }, events };
  });
}

function changedCollections(context: CatalogContext): ChangedCollection[] {
  return builtInRows(context.db).flatMap((row) => {
    // The fresh id is not wasted on an unchanged row: without an incarnation `before` is null, so
    // the row always counts as changed.
    const target = collectionRef(row.id, row.incarnation ?? context.newUuid());
    const before = row.incarnation === null ? null : liveCollection(context, target);
    // `smart_collections` is not read for extensions, so the known ones are carried over;
    // otherwise they would count as a change and be overwritten with nothing.
    const now: LiveCollection = {
      kind: row.kind,
      slug: row.slug,
      allowsManual: row.kind !== 'action',
      values: {
        name: row.name,
        description: row.description,
        pinned: row.pinned === 1,
        extensions: before?.values.extensions ?? {},
      },
    };
    return canonicalize(before) === canonicalize(now) ? [] : [{ target, now, before }];
  });
}

function builtInRows(db: DatabaseHandle): StoredRow[] {
  return db.all<StoredRow>(
    `SELECT stored.id, stored.slug, stored.kind, stored.name, stored.description, stored.pinned,
       collection.incarnation_id AS incarnation
     FROM smart_collections stored LEFT JOIN catalog_collections collection ON collection.entity_id = stored.id
     WHERE stored.kind IN ('system', 'action') ORDER BY stored.id`,
  );
}

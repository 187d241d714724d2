import { randomUUID } from 'node:crypto';
import type { CollectionKind, CollectionView } from '@korvano/shared/bridge/collections.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { changedNowSql, touchDocument } from '../document-touch.ts';
import { parseJsonObject } from '../json-columns.ts';
import { keptName, nameKeyOf } from '../kept-name.ts';
import { normalizedWord, type OrganizationContext, wordListOf } from './organization-context.ts';

export type { CollectionKind };
export type CollectionRecord = CollectionView;

/** What is known of a collection without looking into it. */
export type CollectionPlace = Pick<CollectionRecord, 'id' | 'slug' | 'name' | 'kind' | 'description'>;

/** By the id of the collection. */
export type DocumentCounts = ReadonlyMap<string, number>;

export interface SmartCollectionInput {
  /** `org-` and the slug unless given. */
  readonly id?: string;
  readonly slug: string;
  readonly name: string;
  readonly kind: CollectionKind;
  readonly description?: string | null;
  readonly ruleJson?: JsonRecord;
  readonly pinned?: boolean;
}

export interface CustomCollectionInput {
  readonly name: string;
  readonly description?: string | null;
  readonly pinned?: boolean;
  /** These three are the catalogue's to choose while it decides. */
  readonly id?: string;
  readonly slug?: string;
  readonly ruleJson?: JsonRecord;
}

/**
 * The collections themselves. No two have the same name, whatever its letter case. Custom ones are the catalogue's
 * while it is active; refusals, its own included, are errors with a message for the person.
 */
export interface Collections {
  /** Writes a collection by its slug; one that is there keeps its id. */
  upsertSmartCollection(input: SmartCollectionInput): CollectionRecord;
  /** Brings the built-in collections in line with these. Writes only what differs. */
  seedSmartCollections(inputs: readonly SmartCollectionInput[]): void;
  /** Without counting their documents, which takes long. */
  listCollectionPlaces(): readonly CollectionPlace[];
  getSmartCollectionBySlug(slug: string): CollectionRecord | undefined;
  getSmartCollectionById(collectionId: string): CollectionRecord | undefined;
  /**
   * By kind, then pinned ones first, then by name; of the given kinds, or all without a list. Their documents are counted
   * unless the numbers are given.
   */
  listSmartCollections(kinds?: readonly string[], documentCounts?: DocumentCounts): CollectionRecord[];
  /** How many live documents are filed in the collection. */
  countFiledDocuments(collectionId: string): number;
  createCustomCollection(input: CustomCollectionInput): CollectionRecord;
  /** Changes the name and nothing else. */
  updateCustomCollection(collectionId: string, change: { readonly name: string }): CollectionRecord;
  /** Built-in collections can be pinned too. Nothing when there is no such collection. */
  updateCollectionPin(collectionId: string, pinned: boolean): CollectionRecord | undefined;
  /** Deletes the collection and its memberships; the documents stay. */
  deleteCustomCollection(collectionId: string): { readonly ok: true; readonly id: string };
  /** Throws when another collection has the name. */
  assertCollectionNameFree(name: string, exceptId?: string | null): void;
}

interface CollectionRow {
  readonly id: string;
  readonly slug: string;
  readonly name: string;
  readonly kind: CollectionKind;
  readonly description: string | null;
  readonly rule_json: string | null;
  readonly pinned: number;
  readonly document_count: number;
  readonly created_at: string;
  readonly updated_at: string;
}

/**
 * To look at each document or its filing would read most of a large vault. An index counts all of them, and those in the
 * trash are few.
 */
const DOCUMENT_COUNT = `(
  SELECT COUNT(*) FROM collection_memberships WHERE collection_id = collection.id AND source <> 'ai'
) - (
  SELECT COUNT(*) FROM documents trashed CROSS JOIN collection_memberships membership
    ON membership.collection_id = collection.id AND membership.document_id = trashed.id
  WHERE trashed.deleted_at > '' AND membership.source <> 'ai'
)`;
const SELECT_COLLECTIONS = `SELECT collection.*, ${DOCUMENT_COUNT} AS document_count FROM smart_collections collection`;

const INSERT_COLLECTION = `
  INSERT INTO smart_collections (id, slug, name, kind, description, rule_json, pinned, created_at, updated_at)
  VALUES (@id, @slug, @name, @kind, @description, @ruleJson, @pinned, @now, ${changedNowSql('@now')})`;

const ID_START_LENGTH = 8;

export function collections({ db, catalog }: OrganizationContext): Collections {
  const find = (condition: string, value: string) => {
    const row = db.get<CollectionRow>(`${SELECT_COLLECTIONS} WHERE ${condition}`, value);
    return row && toCollection(row);
  };
  const getSmartCollectionById = (id: string) => find('collection.id = ?', id.trim());
  const getSmartCollectionBySlug = (slug: string) => find('collection.slug = ?', normalizedWord(slug));

  const written = (collection: CollectionRecord | undefined): CollectionRecord => {
    if (!collection) throw new Error('The collection could not be read back.');
    return collection;
  };
  const customCollection = (id: string, refusal: string): CollectionRecord => {
    const collection = getSmartCollectionById(id);
    if (collection?.kind !== 'custom') throw new Error(refusal);
    return collection;
  };

  const nameFor = (text: string, exceptId: string | null = null): string => {
    const name = keptName(text);
    if (!name) throw new Error('Collection name is required.');
    assertCollectionNameFree(name, exceptId);
    return name;
  };
  const assertCollectionNameFree = (name: string, exceptId: string | null = null): void => {
    const requested = keptName(name);
    const key = nameKeyOf(requested);
    const holder = db
      .all<{ name: string; kind: CollectionKind }>(
        'SELECT name, kind FROM smart_collections WHERE id IS NOT ?',
        exceptId?.trim() || null,
      )
      .find((other) => nameKeyOf(other.name) === key);
    if (holder?.kind === 'custom') throw new Error(`A collection named "${requested}" already exists.`);
    if (holder) throw new Error(`"${requested}" is a built-in collection. Choose a different name.`);
  };

  /** A slug that no collection has, so that a new one never takes another's place. */
  const freeSlug = (text: string, id: string): string => {
    const slug = text
      .toLowerCase()
      .replace(/[^a-z0-9]+/g, '-')
      .replace(/^-|-$/g, '');
    const isFree = slug && !db.get('SELECT 1 FROM smart_collections WHERE slug = ?', slug);
    return isFree ? slug : ['custom', slug, id.slice(0, ID_START_LENGTH)].filter(Boolean).join('-');
  };

  const publishBuiltIn = () => {
    const writer = catalog();
    if (writer) db.beforeCommit('built-in collections', () => writer.builtInCollectionsChanged());
  };

  const upsert = (input: SmartCollectionInput): string => {
    const [slug, kind] = [normalizedWord(input.slug), normalizedWord(input.kind)];
    const name = input.name.trim();
    if (!slug || !name || !kind) throw new Error('Collection slug, name, and kind are required.');
    const { changes } = db.run(
      `${INSERT_COLLECTION}
       ON CONFLICT (slug) DO UPDATE SET name = excluded.name, kind = excluded.kind,
         description = excluded.description, rule_json = excluded.rule_json, pinned = excluded.pinned,
         updated_at = excluded.updated_at
       WHERE (name, kind, description, rule_json, pinned) IS NOT
         (excluded.name, excluded.kind, excluded.description, excluded.rule_json, excluded.pinned)`,
      { ...valuesOf(input), id: input.id?.trim() || `org-${slug}`, slug, name, kind },
    );
    if (changes > 0) publishBuiltIn();
    return slug;
  };

  return {
    getSmartCollectionById,
    getSmartCollectionBySlug,
    assertCollectionNameFree,

    upsertSmartCollection: (input) => db.transaction(() => written(getSmartCollectionBySlug(upsert(input)))),
    seedSmartCollections: (inputs) => db.transaction(() => inputs.forEach(upsert)),
    listCollectionPlaces: () =>
      db.all('SELECT id, slug, name, kind, description FROM smart_collections ORDER BY id'),

    listSmartCollections(kinds, documentCounts) {
      return db
        .all<CollectionRow>(
          `SELECT collection.*, ${documentCounts ? 0 : DOCUMENT_COUNT} AS document_count
           FROM smart_collections collection
           WHERE @kinds IS NULL OR collection.kind IN (SELECT value FROM json_each(@kinds))
           ORDER BY CASE collection.kind WHEN 'action' THEN 0 WHEN 'system' THEN 1 WHEN 'custom' THEN 2 ELSE 3 END,
             collection.pinned DESC, collection.name`,
          { kinds: wordListOf(kinds) },
        )
        .map((row) =>
          toCollection({ ...row, document_count: documentCounts?.get(row.id) ?? row.document_count }),
        );
    },

    countFiledDocuments: (collectionId) =>
      db.value<number>(
        `SELECT ${DOCUMENT_COUNT} FROM smart_collections collection WHERE collection.id = ?`,
        collectionId,
      ) ?? 0,

    createCustomCollection(input) {
      const name = nameFor(input.name);
      const { description = null, pinned = false } = input;
      const decided = catalog()?.createCollection({ name, description: description || null, pinned });
      if (decided) return written(getSmartCollectionById(decided));
      const id = input.id?.trim() || randomUUID();
      const slug = freeSlug(input.slug?.trim() || name, id);
      db.run(INSERT_COLLECTION, { ...valuesOf(input), id, slug, name, kind: 'custom' });
      return written(getSmartCollectionById(id));
    },

    updateCustomCollection(collectionId, change) {
      const { id } = customCollection(collectionId, 'Only custom collections can be renamed.');
      const name = nameFor(change.name, id);
      const writer = catalog();
      if (writer) writer.patchCollection(id, 'name', name);
      else
        db.run(
          `UPDATE smart_collections SET name = ?, updated_at = ${changedNowSql()} WHERE id = ?`,
          name,
          new Date().toISOString(),
          id,
        );
      return written(getSmartCollectionById(id));
    },

    updateCollectionPin(collectionId, pinned) {
      const id = collectionId.trim();
      if (!id) throw new Error('Collection id is required.');
      return db.transaction(() => {
        const writer = catalog();
        if (writer?.isCustomCollection(id)) writer.patchCollection(id, 'pinned', pinned);
        else {
          db.run(
            `UPDATE smart_collections SET pinned = ?, updated_at = ${changedNowSql()} WHERE id = ?`,
            Number(pinned),
            new Date().toISOString(),
            id,
          );
          publishBuiltIn();
        }
        return getSmartCollectionById(id);
      });
    },

    deleteCustomCollection(collectionId) {
      const { id } = customCollection(collectionId, 'Only custom collections can be deleted.');
      db.transaction(() => {
        const members = db.all<{ documentId: string }>(
          'SELECT document_id AS documentId FROM collection_memberships WHERE collection_id = ?',
          id,
        );
        const writer = catalog();
        if (writer) writer.deleteCollection(id);
        else db.run('DELETE FROM smart_collections WHERE id = ?', id);
        for (const { documentId } of members) touchDocument(db, documentId);
      });
      return { ok: true, id };
    },
  };
}

function valuesOf(input: Pick<SmartCollectionInput, 'description' | 'ruleJson' | 'pinned'>) {
  return {
    description: input.description || null,
    ruleJson: JSON.stringify(input.ruleJson ?? {}),
    pinned: Number(input.pinned ?? false),
    now: new Date().toISOString(),
  };
}

function toCollection(row: CollectionRow): CollectionRecord {
  return {
    id: row.id,
    slug: row.slug,
    name: row.name,
    kind: row.kind,
    description: row.description || null,
    rule: parseJsonObject(row.rule_json),
    pinned: Boolean(row.pinned),
    documentCount: row.document_count,
    createdAt: row.created_at,
    updatedAt: row.updated_at,
  };
}

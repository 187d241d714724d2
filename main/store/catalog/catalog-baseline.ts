/*
 * Compares the vault's own tables with the `catalog_*` tables, one kind of entity at a time, and
 * makes the latter follow. For folders and collections it reads both sides, ends the lifetimes of
 * what is gone, begins lifetimes for what is new, and upserts what differs. For documents, one
 * query yields the wanted and the recorded state, and `alignDocument` chooses the step between
 * them. Filings come last, since their SQL joins the document and collection rows that the earlier
 * steps wrote.
 */
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { storedNameEqualityKey } from '@korvano/shared/sync/catalog/kv-name-v1.ts';
import type { EntityRef } from '@korvano/shared/sync/catalog/operations.ts';
import { canonicalize, utf8 } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import type { CatalogContext } from './catalog-context.ts';
import { collectionRef } from './collections.ts';
import { documentRef } from './documents.ts';
import { COLLECTION_FIELDS, FOLDER_FIELDS, setClock } from './field-clocks.ts';
import { keptFilings } from './filings.ts';
import { folderRef, NAME_DOMAIN } from './folders.ts';
import { endLifetime, startLifetime } from './lifetimes.ts';

/**
 * Brings the catalogue in line with the folders, collections, documents and filings that the vault's own tables hold. Only
 * what differs is written, at revision 0 and without an event: phones learn of it by the next generation, so one has to
 * begin afterwards. Nothing may decide meanwhile.
 *
 * Call `alignTree` first: documents are filed in what it has written. Each call belongs in one transaction.
 */
export interface CatalogBaseline {
  /** Folders and collections, all of them. */
  alignTree(): void;
  /** The documents of these ids, also those that are gone, and where they are filed. */
  alignDocuments(documentIds: readonly string[]): void;
}

/**
 * Goes into the HMAC in front of the slug, so that the key depends on the use as well as on the
 * text: `keyOf` serves folder names with the same HMAC key. Another prefix would no longer match
 * the alias keys already stored.
 */
const ALIAS_DOMAIN = 'korvano/catalogue/alias/v1\u0000';

interface FolderRow {
  readonly id: string;
  readonly parentId: string | null;
  readonly name: string;
}

interface StoredFolder extends FolderRow {
  readonly incarnation: string;
  readonly payload: Uint8Array;
}

interface CollectionRow {
  readonly id: string;
  readonly slug: string;
  readonly name: string;
  readonly kind: string;
  readonly description: string | null;
  readonly pinned: number;
}

interface StoredCollection {
  readonly id: string;
  readonly incarnation: string;
  readonly slug: string;
  readonly kind: string;
  readonly payload: Uint8Array;
}

/**
 * `wanted` is what the vault's tables say, and `lifecycle` is what the catalogue recorded for the
 * current incarnation. `incarnation` is null when the catalogue has no identity for the id.
 */
interface DocumentRow {
  readonly id: string;
  readonly wanted: 'live' | 'trashed' | 'purged' | null;
  readonly folderId: string | null;
  readonly folderIncarnation: string | null;
  readonly incarnation: string | null;
  readonly lifecycle: string | null;
  readonly storedFolderId: string | null;
}

/** The index spares reading the documents' texts. Nothing for one that nobody has ever known. */
const DOCUMENTS = `
  SELECT wanted.value AS id, identity.current_incarnation AS incarnation, lifetime.lifecycle,
    CASE
      WHEN document.deleted_at > '' THEN 'trashed'
      WHEN document.id IS NOT NULL THEN 'live'
      WHEN identity.entity_id IS NOT NULL OR tombstone.document_id IS NOT NULL THEN 'purged'
    END AS wanted,
    folder.entity_id AS folderId, folder.incarnation_id AS folderIncarnation, stored.folder_id AS storedFolderId
  FROM json_each(?) wanted
  LEFT JOIN documents document INDEXED BY idx_documents_searched ON document.id = wanted.value
  LEFT JOIN document_deletions tombstone ON tombstone.document_id = wanted.value
  LEFT JOIN catalog_folders folder ON folder.entity_id = document.folder_id
  LEFT JOIN catalog_identities identity ON identity.entity_id = wanted.value
  LEFT JOIN catalog_lifetimes lifetime
    ON lifetime.entity_id = wanted.value AND lifetime.incarnation_id = identity.current_incarnation
  LEFT JOIN catalog_documents stored ON stored.entity_id = wanted.value`;

/**
 * One JSON array is bound in place of a list of placeholders, so the SQL text is the same for any
 * number of ids.
 */
const AMONG = 'IN (SELECT value FROM json_each(@ids))';

/**
 * A person's filing is theirs, an automatic one leaves their choice open. Whoever took a document out keeps it out, unless
 * they have filed it again since.
 */
const FILINGS = [
  `INSERT INTO catalog_memberships (document_id, document_incarnation, collection_id, collection_incarnation,
     manual_choice, ai_included, revision)
   SELECT document.entity_id, document.incarnation_id, collection.entity_id, collection.incarnation_id,
     IIF(LOWER(membership.source) = 'user', 'include', 'inherit'), LOWER(membership.source) <> 'user', 0
   FROM collection_memberships membership
   JOIN catalog_documents document ON document.entity_id = membership.document_id
   JOIN catalog_collections collection ON collection.entity_id = membership.collection_id
   WHERE membership.document_id ${AMONG}
   ON CONFLICT DO UPDATE SET
     manual_choice = IIF(manual_choice = 'exclude' AND excluded.manual_choice = 'inherit', 'exclude', excluded.manual_choice),
     ai_included = MAX(ai_included, excluded.ai_included)`,
  `UPDATE catalog_memberships SET manual_choice = 'inherit', ai_included = 0
   WHERE document_id ${AMONG} AND manual_choice <> 'exclude' AND (manual_choice, ai_included) <> ('inherit', 0)
     AND NOT EXISTS (SELECT 1 FROM collection_memberships membership
       WHERE membership.collection_id = catalog_memberships.collection_id
         AND membership.document_id = catalog_memberships.document_id)`,
  `DELETE FROM collection_memberships WHERE document_id ${AMONG} AND EXISTS (SELECT 1 FROM catalog_memberships kept
     WHERE kept.document_id = collection_memberships.document_id
       AND +kept.collection_id = collection_memberships.collection_id AND kept.manual_choice = 'exclude')`,
];

/**
 * Gives each relation one clock for the person's choice and one for the automatic half. '~' has to
 * be escaped before '/': 'a/b~c' becomes 'a~1b~0c', while in the other order the '~' of '~1' would
 * be escaped again. Clocks that exist keep their stamps.
 */
const FILING_CLOCKS = `
  INSERT INTO catalog_field_clocks
  SELECT document_id, document_incarnation, 'membership/' || REPLACE(REPLACE(collection_id, '~', '~0'), '/', '~1')
    || '/' || collection_incarnation || half.column1, 0, @authority, 0
  FROM catalog_memberships, (VALUES ('/manual'), ('/ai')) half
  WHERE document_id ${AMONG} ON CONFLICT DO NOTHING`;

export function catalogBaseline(context: CatalogContext): CatalogBaseline {
  const { db, catalogCrypto, authorityDeviceId, newUuid } = context;
  const { seal, open, nameIndexHmac } = catalogCrypto;
  // Sequence 0 gives way to later edits: `decideHere` stamps with the counter plus 1, so even a
  // counter of 0 yields 1.
  const UNTOUCHED = { deviceSeq: 0, originDeviceId: authorityDeviceId };
  /** What the barriers of one alignment name. */
  const cause = { originDeviceId: authorityDeviceId, operationId: newUuid() };

  // Begins a lifetime with its clocks but writes no row for the entity itself. The caller does
  // that under the returned incarnation, which is also part of the key that the payload is sealed
  // with.
  const begin = (kind: EntityRef['kind'], entityId: string, clocks: readonly string[]): string => {
    const target = { kind, entityId, incarnationId: newUuid() };
    startLifetime(db, target, 0);
    for (const field of clocks) setClock(db, target, field, UNTOUCHED, 0);
    return target.incarnationId;
  };

  /** The entity's own row is gone already. */
  const end = (
    target: EntityRef,
    lifecycle: 'deleted' | 'trashed' | 'purged',
    recovery: object | null = null,
  ) => endLifetime(context, cause, target, lifecycle, 0, recovery);

  const keyOf = (domain: string, text: string) => nameIndexHmac(utf8(domain + text));

  const alignFolders = () => {
    const stored = new Map(
      db
        .all<StoredFolder>(
          `SELECT entity_id AS id, incarnation_id AS incarnation, parent_id AS parentId, payload_cipher AS payload
           FROM catalog_folders`,
        )
        .map((folder) => [folder.id, folder]),
    );
    const folders = db.all<FolderRow>(
      'SELECT id, parent_folder_id AS parentId, name FROM vault_folders ORDER BY id',
    );
    // The name can be compared only by opening the payload, as `name_key` is an HMAC that doesn't
    // give it back.
    const payloadOf = ({ id, incarnation, payload }: StoredFolder) =>
      open('folder', [id, incarnation], null, payload) as { name: string; extensions?: JsonRecord };

    const kept = new Set(folders.map(({ id }) => id));
    for (const { id, incarnation } of stored.values()) {
      if (kept.has(id)) continue;
      // Documents let go of the folder before its row is deleted, so none is left pointing at it.
      // `alignDocuments` later files them where the vault has them.
      db.run(
        'UPDATE catalog_documents SET folder_id = NULL, folder_incarnation = NULL WHERE folder_id = ?',
        id,
      );
      db.run('DELETE FROM catalog_folders WHERE entity_id = ?', id);
      end(folderRef(id, incarnation), 'deleted');
    }

    // The parent is compared first, so a folder that has moved needs no opening of its payload
    // here. A subfolder whose former parent was just deleted is caught too, because the vault
    // names another parent for it.
    const changed = folders.filter((folder) => {
      const known = stored.get(folder.id);
      return !known || known.parentId !== folder.parentId || payloadOf(known).name !== folder.name;
    });
    // Out of each other's way first: two of them may have exchanged their names or places.
    for (const { id } of changed)
      if (stored.has(id))
        db.run(
          `UPDATE catalog_folders SET parent_id = NULL, parent_incarnation = NULL, name_key = randomblob(32)
           WHERE entity_id = ?`,
          id,
        );
    // Every folder needs its incarnation before the first row is written. Rows go in order of id,
    // not of depth: if 'a' lies in a new folder 'b', 'a' is written first and already has to name
    // the incarnation of 'b'.
    const incarnations = new Map([...stored.values()].map(({ id, incarnation }) => [id, incarnation]));
    for (const { id } of changed)
      if (!stored.has(id)) incarnations.set(id, begin('folder', id, FOLDER_FIELDS));
    for (const { id, parentId, name } of changed) {
      const incarnation = String(incarnations.get(id));
      const known = stored.get(id);
      // The vault's row is read for name and parent only, so extensions are taken from the old
      // payload; sealing a new one without them would lose them.
      const extensions = (known && payloadOf(known).extensions) ?? {};
      db.run(
        `INSERT INTO catalog_folders VALUES (@id, @incarnation, @parentId, @parentIncarnation, @nameKey, @payload, 0)
         ON CONFLICT (entity_id) DO UPDATE SET parent_id = excluded.parent_id,
           parent_incarnation = excluded.parent_incarnation, name_key = excluded.name_key,
           payload_cipher = excluded.payload_cipher, revision = 0`,
        {
          id,
          incarnation,
          parentId,
          parentIncarnation: parentId === null ? null : (incarnations.get(parentId) ?? null),
          nameKey: keyOf(NAME_DOMAIN, String(storedNameEqualityKey(name))),
          payload: seal('folder', [id, incarnation], null, { name, extensions }),
        },
      );
    }
  };

  const alignCollections = () => {
    const stored = new Map(
      db
        .all<StoredCollection>(
          `SELECT entity_id AS id, incarnation_id AS incarnation, slug, collection_kind AS kind,
             payload_cipher AS payload
           FROM catalog_collections`,
        )
        .map((collection) => [collection.id, collection]),
    );
    const collections = db.all<CollectionRow>(
      'SELECT id, slug, name, kind, description, pinned FROM smart_collections ORDER BY id',
    );
    const kept = new Set(collections.map(({ id }) => id));
    for (const { id, incarnation } of stored.values()) {
      if (kept.has(id)) continue;
      // Takes the relations of all documents with it, not just of those that are later passed to
      // `alignDocuments`.
      db.run('DELETE FROM catalog_memberships WHERE collection_id = ?', id);
      db.run('DELETE FROM catalog_collections WHERE entity_id = ?', id);
      end(collectionRef(id, incarnation), 'deleted');
    }
    for (const { id, slug: ownSlug, name, kind, description, pinned } of collections) {
      const known = stored.get(id);
      // A custom collection gets a slug made from its id, and its own slug lives on as an alias:
      // id 'c1' with slug 'travel' is stored as 'custom:c1', with 'travel' leading to 'c1'.
      const slug = kind === 'custom' ? `custom:${id}` : ownSlug;
      const former = known && open('collection', [id, known.incarnation], null, known.payload);
      const extensions = (former as { extensions?: JsonRecord } | undefined)?.extensions ?? {};
      const payload = { name, description, pinned: Boolean(pinned), extensions };
      // For a new collection the slug comparison already fails, so `canonicalize` doesn't meet an
      // undefined `former`. Canonical text keeps the order of keys from counting as a difference.
      if (known?.slug === slug && known.kind === kind && canonicalize(former) === canonicalize(payload))
        continue;
      // A changed collection goes on in its present lifetime, even if its kind is different now;
      // only an unknown one begins a new one.
      const incarnation = known?.incarnation ?? begin('collection', id, COLLECTION_FIELDS);
      db.run(
        `INSERT INTO catalog_collections VALUES (@id, @incarnation, @kind, @slug, @allowsManual, @payload, 0)
         ON CONFLICT (entity_id) DO UPDATE SET collection_kind = excluded.collection_kind, slug = excluded.slug,
           allows_manual = excluded.allows_manual, payload_cipher = excluded.payload_cipher, revision = 0`,
        {
          id,
          incarnation,
          kind,
          slug,
          allowsManual: Number(kind !== 'action'),
          payload: seal('collection', [id, incarnation], null, payload),
        },
      );
      // An alias that exists stays with the collection that had it first. Other kinds keep their
      // own slug and need none.
      if (slug !== ownSlug)
        db.run(
          'INSERT INTO catalog_collection_aliases VALUES (?, ?, ?) ON CONFLICT DO NOTHING',
          keyOf(ALIAS_DOMAIN, ownSlug),
          seal('collection_alias', [id], null, { alias: ownSlug }),
          id,
        );
    }
  };

  const endDocument = (id: string, incarnation: string, lifecycle: 'trashed' | 'purged') => {
    const target = documentRef(id, incarnation);
    // Has to be read before the relations are deleted below. Only the trash keeps filings for a
    // recovery; a purge passes null.
    const kept = lifecycle === 'trashed' ? keptFilings(db, target) : null;
    db.run('DELETE FROM catalog_memberships WHERE document_id = ?', id);
    db.run('DELETE FROM catalog_documents WHERE entity_id = ?', id);
    end(target, lifecycle, kept);
  };

  // Moves one document from `lifecycle` to `wanted`. Live on both sides, only its folder can
  // differ. Trashed or purged without an identity, it gets a lifetime that ends at once, so that
  // its end is recorded. What is purged stays so unless the vault holds the document live again.
  // The last branch is left with one case: from trashed to purged.
  const alignDocument = (row: DocumentRow) => {
    const { id, wanted, folderId, folderIncarnation, incarnation, lifecycle } = row;
    if (wanted === 'live' && lifecycle === 'live') {
      // `folderId` comes from the join with `catalog_folders`, so a folder that the catalogue
      // doesn't know counts as the root. This is why the tree has to be aligned first.
      if (row.storedFolderId !== folderId)
        db.run(
          'UPDATE catalog_documents SET folder_id = ?, folder_incarnation = ?, revision = 0 WHERE entity_id = ?',
          folderId,
          folderIncarnation,
          id,
        );
    } else if (wanted === 'live') {
      // A document that is back after the trash or a purge gets a new incarnation; the old
      // lifetime is not revived. The plain insert relies on `endDocument` having deleted the
      // former row.
      const started = begin('document', id, ['folder']);
      db.run(
        'INSERT INTO catalog_documents VALUES (?, ?, ?, ?, ?, 0)',
        id,
        started,
        folderId,
        folderIncarnation,
        seal('document', [id, started], null, { extensions: {} }),
      );
    } else if (wanted === null || lifecycle === wanted || lifecycle === 'purged') return;
    else if (incarnation === null) end(documentRef(id, begin('document', id, [])), wanted);
    else if (lifecycle === 'live') endDocument(id, incarnation, wanted);
    else purgeTrashed(id, incarnation);
  };

  /** It keeps the barrier that it got in the trash. */
  const purgeTrashed = (id: string, incarnation: string) => {
    // Changes the ended lifetime in place. `end` would be wrong here, as it ends a lifetime that
    // is still live and this one already has its barrier.
    db.run(
      "UPDATE catalog_lifetimes SET lifecycle = 'purged', revision = 0 WHERE entity_id = ? AND incarnation_id = ?",
      id,
      incarnation,
    );
    // Erases the filings that the trash had kept, which are found through the barriers of this
    // incarnation.
    db.run(
      `UPDATE catalog_recovery SET erased = 1, payload_cipher = NULL WHERE deletion_id IN
         (SELECT deletion_id FROM catalog_barriers WHERE entity_id = ? AND incarnation_id = ?)`,
      id,
      incarnation,
    );
  };

  return {
    alignTree() {
      alignFolders();
      alignCollections();
    },

    alignDocuments(documentIds) {
      const ids = JSON.stringify(documentIds);
      // Pass each id once: all rows are read before the first is aligned, so a repeated id would
      // be handled from its outdated state.
      for (const row of db.all<DocumentRow>(DOCUMENTS, ids)) alignDocument(row);
      // The order matters. Filings first become relations: a rule's filing leaves 'exclude'
      // standing, a person's turns it into 'include'. Then relations without a filing are reset,
      // except exclusions, which have none by nature. Last, filings against an exclusion are
      // deleted; done first, this would also delete what a person has filed again since.
      for (const sql of FILINGS) db.run(sql, { ids });
      // Comes after the relations, because it reads them to learn which clocks are needed.
      db.run(FILING_CLOCKS, { ids, authority: authorityDeviceId });
    },
  };
}

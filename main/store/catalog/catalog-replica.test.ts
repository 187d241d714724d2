/*
 * Tests that a phone which starts from a snapshot and applies the history after it ends up with
 * the same catalogue as the desktop. A vault is changed step by step through the desktop writer, a
 * phone and rows written directly, with a seed choosing the steps. After a first snapshot many
 * more changes follow, and the event groups since then are paged out of the delivery service and
 * applied in order to a replica with its own database. The replica's snapshot and the vault's last
 * one must then agree, as must what is shown.
 */
import { randomUUID } from 'node:crypto';
import type { EventGroup } from '@korvano/shared/sync/catalog/events.ts';
import type { EntityKind, EntityRef, FolderRef } from '@korvano/shared/sync/catalog/operations.ts';
import { parseStrict } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import { expect, onTestFinished, test } from 'vitest';
import { DatabaseHandle } from '../db/database-handle.ts';
import { insertDocument, openTestVault } from '../testing/test-vault.ts';
import { CatalogDeliveryService } from './catalog-delivery-service.ts';
import { CatalogFolderWriteError } from './catalog-desktop-writer.ts';
import { type CatalogSnapshot, prepareSnapshot, snapshotBytes } from './catalog-snapshot.ts';
import { deletionIdOf } from './lifetimes.ts';
import { CatalogReplica } from './testing/catalog-replica.ts';
import { numbersFrom } from './testing/numbers-from.ts';
import { shownElsewhere, shownHere } from './testing/shown.ts';
import { newRef, openTestCatalogue, PHONE } from './testing/test-catalogue.ts';

/**
 * With so few names, some alike but for case, siblings soon ask for one that is already taken.
 */
const NAMES = ['Home', 'home', 'Car', 'Tax', 'Straße', 'STRASSE', 'Old/new', 'Papers'];
const CHOICES = ['include', 'exclude', 'inherit'] as const;

/** A vault in which this desktop, a phone and the rules do whatever comes to their minds. */
function openBusyVault(seed: number) {
  const { db } = openTestVault();
  const catalogue = openTestCatalogue(db);
  const { writer, writeService, phone, context } = catalogue;
  onTestFinished(() => {
    writer.close();
    db.close();
  });
  const below = numbersFrom(seed);
  const pick = <Item>(items: readonly Item[]): Item => items[below(items.length)] as Item;

  const entity = <Kind extends EntityKind>(kind: Kind, lifecycle = 'live'): EntityRef<Kind> => {
    // Ordered by rowid because ids are random and differ from run to run: the same drawn index
    // then means the same entity again for a given seed. Only current lifetimes are offered, not
    // ones that a later lifetime has replaced.
    const found = db.all<{ entityId: string; incarnationId: string }>(
      `SELECT entity_id AS entityId, incarnation_id AS incarnationId
       FROM catalog_identities JOIN catalog_lifetimes USING (entity_id)
       WHERE kind = ? AND lifecycle = ? AND incarnation_id = current_incarnation ORDER BY catalog_identities.rowid`,
      kind,
      lifecycle,
    );
    // With nothing to pick, the change is still tried, on an id that no entity has.
    return { kind, ...(found.length > 0 ? pick(found) : { entityId: 'none', incarnationId: randomUUID() }) };
  };
  const idOf = (kind: EntityKind, lifecycle?: string) => entity(kind, lifecycle).entityId;
  const folderOrRoot = (): FolderRef | null => (below(3) === 0 ? null : entity('folder'));
  // The target keeps the entity id and gets a fresh incarnation. If no deletion is recorded, a
  // random id takes its place, so the request names a deletion that does not exist.
  const restoration = <Kind extends 'folder' | 'collection'>(kind: Kind) => {
    const previous = entity(kind, 'deleted');
    const target: EntityRef<Kind> = { ...previous, incarnationId: randomUUID() };
    return { previous, target, deletionId: deletionIdOf(db, previous) ?? randomUUID() };
  };

  // One of these 24 is picked for each step, and guards make some rarer. With even draws a purge
  // passes one time in four, so about one step in 96 tries it, some 20 in 2000.
  const changes: readonly (() => unknown)[] = [
    () => {
      const documentId = randomUUID();
      insertDocument(db, documentId);
      writer.registerDocument(documentId, { documentId, sha256: '', sizeBytes: 1, extension: '.pdf' });
    },
    () => writer.fileDocument(idOf('document'), folderOrRoot()?.entityId ?? null),
    () => {
      const documentId = idOf('document');
      writer.trashDocument(documentId);
      db.run('UPDATE documents SET folder_id = NULL WHERE id = ?', documentId);
    },
    () => writer.restoreDocument(idOf('document', 'trashed')),
    () => below(4) === 0 && writer.purgeDocument(idOf('document', pick(['live', 'trashed']))),
    () => {
      const documentId = idOf('document', 'purged');
      if (documentId === 'none' || below(4) > 0) return;
      // A row still held under this id has to go before the document is inserted anew with the
      // same one.
      db.run('DELETE FROM documents WHERE id = ?', documentId);
      insertDocument(db, documentId);
      writer.documentReturned(documentId);
    },
    () => writer.createFolder({ name: pick(NAMES), parentFolderId: folderOrRoot()?.entityId ?? null }),
    () => writer.createFolder({ name: randomUUID(), parentFolderId: folderOrRoot()?.entityId ?? null }),
    () => writer.renameFolder(idOf('folder'), pick(NAMES)),
    () => writer.moveFolder(idOf('folder'), folderOrRoot()?.entityId ?? null),
    () => below(3) === 0 && writer.deleteFolder(idOf('folder')),
    () => writer.createCollection({ name: pick(NAMES), description: null, pinned: false }),
    () => writer.patchCollection(idOf('collection'), 'description', pick(NAMES)),
    () => writer.patchCollection(idOf('collection'), 'pinned', below(2) === 0),
    () => below(4) === 0 && writer.deleteCollection(idOf('collection')),
    () => {
      const slug = `built-in-${below(5)}`;
      // There are just five slugs, so the first use of one inserts a collection and later ones
      // only rename it.
      db.run(
        `INSERT INTO smart_collections (id, slug, name, kind, created_at, updated_at) VALUES (?, ?, ?, 'system', '', '')
         ON CONFLICT DO UPDATE SET name = excluded.name`,
        slug,
        slug,
        pick(NAMES),
      );
      // The row was written past the writer, which has to be told before the catalogue can follow.
      writer.builtInCollectionsChanged();
    },
    () => writer.setMembership(idOf('document'), idOf('collection'), pick(CHOICES)),
    () => {
      const documentId = idOf('document');
      const collectionId = idOf('collection');
      const isKnown = db.get('SELECT 1 FROM smart_collections WHERE id = ?', collectionId);
      if (!isKnown || documentId === 'none') return;
      db.run(
        `INSERT INTO collection_memberships (id, collection_id, document_id, source, created_at, updated_at)
         VALUES (?, ?, ?, 'rule', '', '') ON CONFLICT DO NOTHING`,
        randomUUID(),
        collectionId,
        documentId,
      );
      writeService.reconcileAiMemberships(documentId);
    },
    () => {
      const documentId = idOf('document');
      // Only filings made by rules go; those with another source stay. The catalogue learns of the
      // loss through the call that follows.
      db.run("DELETE FROM collection_memberships WHERE document_id = ? AND source = 'rule'", documentId);
      writeService.reconcileAiMemberships(documentId);
    },
    () =>
      phone.send(() => ({
        type: 'folder.restore',
        items: [{ ...restoration('folder'), parent: folderOrRoot() }],
      })),
    () => phone.send(() => ({ type: 'collection.restore', ...restoration('collection') })),
    () =>
      phone.send((stamped) => ({
        type: 'folder.create',
        target: newRef('folder'),
        name: stamped(randomUUID()),
        parent: stamped(folderOrRoot()),
      })),
    () =>
      phone.send((stamped) => ({
        type: 'membership.set',
        document: entity('document'),
        collection: entity('collection'),
        choice: stamped(pick(CHOICES)),
      })),
    () =>
      phone.send((stamped) => ({
        type: 'membership.transfer',
        document: entity('document'),
        source: entity('collection'),
        destination: entity('collection'),
        stamp: stamped(null).stamp,
      })),
  ];

  return {
    ...catalogue,
    db,
    work(count: number) {
      for (let done = 0; done < count; done += 1) {
        // A phone that has seen the latest edits, or some of them.
        const latest = db.value<number>('SELECT logical_counter FROM catalog_meta') ?? 0;
        // The phone's sequence never goes back here. With a latest counter of 50 and a draw of 2
        // it becomes 48, or stays at 49 if it was there already.
        phone.sequence = Math.max(phone.sequence, latest - below(3));
        try {
          pick(changes)();
        } catch (error) {
          // A refused folder write is an expected outcome and still counts as a step; any other
          // error fails the test.
          if (!(error instanceof CatalogFolderWriteError)) throw error;
        }
      }
    },
    snapshot(): CatalogSnapshot {
      const prepared = prepareSnapshot(context, 'snapshot');
      return parseStrict(Buffer.from(prepared?.bytes ?? []).toString()) as unknown as CatalogSnapshot;
    },
  };
}

/** Everything that a phone is told by the history after what it has. */
async function fetchGroups(
  service: CatalogDeliveryService,
  snapshot: CatalogSnapshot,
): Promise<EventGroup[]> {
  const session = await service.start(PHONE, {
    schemaVersion: 1,
    vaultId: snapshot.vaultId,
    authorityGeneration: snapshot.authorityGeneration,
    afterCommitSeq: snapshot.highWater,
    mode: 'changes',
  });
  if ('failure' in session) throw new Error(session.failure.code);
  const groups: EventGroup[] = [];
  // Each page says how far it reaches, and the next request begins there: after 120, a page
  // through 180 with more to come leads to a request after 180.
  for (let after = snapshot.highWater, more = true; more; ) {
    const page = await service.changes(PHONE, session.token, after);
    if (!('groups' in page)) throw new Error('Every group fits on a page.');
    groups.push(...page.groups);
    ({ throughCommitSeq: after, more } = page);
  }
  return groups;
}

test.each([1, 2])(
  'a phone that follows the history has what the desktop has, and its screens show (%i)',
  async (seed) => {
    const vault = openBusyVault(seed);
    vault.work(300);
    const first = vault.snapshot();
    const db = new DatabaseHandle(':memory:');
    onTestFinished(() => db.close());
    const replica = new CatalogReplica({ db, catalogCrypto: vault.context.catalogCrypto, deviceId: PHONE });
    replica.begin(first);

    vault.work(2000);
    const { context } = vault;
    const readSnapshot = async (id: string) => prepareSnapshot(context, id);
    const groups = await fetchGroups(new CatalogDeliveryService({ ...context, readSnapshot }), first);
    for (const group of groups) replica.apply(group);

    const last = vault.snapshot();
    // The high water is the replica's own cursor, not that of the last snapshot, so the comparison
    // also fails if the replica stopped short of the vault's last commit.
    const header = {
      vaultId: last.vaultId,
      generation: last.authorityGeneration,
      highWater: replica.cursor,
      snapshotId: 'snapshot',
    };
    const own = snapshotBytes({ db, catalogCrypto: context.catalogCrypto }, header);
    expect(parseStrict(Buffer.from(own?.bytes ?? []).toString())).toEqual(last);
    expect(shownHere(vault.db)).toEqual(shownElsewhere(last));
    // Guards against a run in which most steps changed nothing and the comparisons would prove
    // little.
    expect(groups.length).toBeGreaterThan(1000);
    // The replica's cursor has already passed this group, so applying it again must be refused,
    // not repeated.
    expect(() => replica.apply(groups.at(-1) as EventGroup)).toThrow('cannot follow');
  },
);

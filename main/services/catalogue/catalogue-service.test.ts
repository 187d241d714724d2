/*
 * Runs CatalogueService against a vault in a temporary folder, new for each test. The tests attach
 * the catalogue, write through the store or by plain SQL, and then read the catalogue's tables to
 * see what it took in. Locking the session detaches the service through its lock handler, so a
 * lock, some writes, an unlock and another attach play out what happens while nobody decides.
 * Console output lands in a shared list, which some tests compare as a whole.
 */
import { existsSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { DeviceClockService } from '../../store/device-clock.ts';
import { getUserVersion } from '../../store/schema/migration-record.ts';
import { insertDocument } from '../../store/testing/test-vault.ts';
import { VaultOnDisk } from '../testing/vault-on-disk.ts';
import { CatalogueService } from './catalogue-service.ts';
import { fencePath, writeResetFence } from './reset-fence.ts';

let folder: string;
let vault: VaultOnDisk;
let catalogue: CatalogueService;
const told: string[] = [];

beforeEach(() => {
  // Emptied in place because the list outlives a test; a line left from an earlier one would break
  // the exact comparisons below.
  told.length = 0;
  for (const method of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, method).mockImplementation((...words) => void told.push(words.join(' ')));
  folder = mkdtempSync(join(tmpdir(), 'catalogue-'));
  vault = new VaultOnDisk(folder);
  catalogue = serviceOf('this-desktop');
});
afterEach(() => {
  // Locking makes the service detach while the database is still open; only then can the vault be
  // closed and its folder removed.
  vault.session.lock();
  vault.close();
  rmSync(folder, { recursive: true });
  vi.restoreAllMocks();
});

/**
 * Builds a service over the vault that is already open, so a second call with another install id
 * plays another computer on the same data. The store and the service share one device clock.
 */
function serviceOf(installId: string): CatalogueService {
  const { store, session, paths } = vault;
  const deviceClock = new DeviceClockService(store.db, installId);
  store.setDeviceClock(deviceClock);
  return new CatalogueService({
    appPaths: paths,
    authService: session,
    documentStoreService: store,
    deviceClock,
    installId,
    // Resolves at once, so that taking in a large vault does not wait for a window.
    untilFirstScreen: async () => {},
  });
}

/**
 * The key is asked for at each call, and asking throws while the session is locked: unlock comes
 * first.
 */
const attach = () => catalogue.attachCatalogue(vault.session.getVaultKeyOrThrow());
const generation = () => vault.store.db.value('SELECT authority_generation FROM catalog_meta');
/**
 * Looks at the current incarnation alone, since the join could otherwise also match an earlier
 * lifetime of the same id.
 */
const lifecycleOf = (id: string) =>
  vault.store.db.value(
    `SELECT lifecycle FROM catalog_identities JOIN catalog_lifetimes USING (entity_id)
     WHERE incarnation_id = current_incarnation AND entity_id = ?`,
    id,
  );

it('decides from the first unlock on, and knows afterwards what happened while it was detached', () => {
  const { store, session } = vault;
  const { db } = store;
  // Already in the trash when the catalogue is installed, so the restore below works on something
  // it took in rather than saw happen.
  insertDocument(db, 'before', { deleted_at: '2026-01-01' });
  attach();
  expect(told).toEqual(['[catalog] Catalogue component installed (schema 8).']);
  const home = store.createFolder({ name: 'Home' });
  expect(lifecycleOf(home.id)).toBe('live');
  store.restoreDocument('before');
  store.moveDocumentToFolder('before', home.id);
  // Differs from the existing folder in case alone, which is enough to count as the same name.
  expect(() => store.createFolder({ name: 'HOME' })).toThrow('A folder with this name already exists here.');
  const first = generation();

  // From here to the next attach the store writes its own tables, and the changes are noted as
  // missed.
  session.lock();
  const inner = store.createFolder({ name: 'Inner', parentFolderId: home.id });
  insertDocument(db, 'late', { folder_id: inner.id });
  store.trashDocument('before');
  vault.unlock();
  attach();
  // Missed changes make the old history unusable, so attaching starts another generation.
  expect(generation()).not.toBe(first);
  store.trashDocument('late');
  store.restoreDocument('late');
  store.restoreDocument('before');
  expect(['late', 'before'].map((id) => store.getDocument(id)?.folderId)).toEqual([inner.id, home.id]);
  // Two folders are Home and the Inner inside it; two documents are 'before' from Home and 'late'
  // from Inner.
  expect(store.deleteFolder(home.id)).toMatchObject({ deletedFolderCount: 2, movedDocumentCount: 2 });
  expect([lifecycleOf(inner.id), lifecycleOf('late')]).toEqual(['deleted', 'live']);

  // Nothing is written between this lock and the unlock, so no change was missed and the
  // generation has to stay.
  const second = generation();
  session.lock();
  vault.unlock();
  attach();
  expect(generation()).toBe(second);
});

it('waits until a person has agreed to other names, and then installs', () => {
  const { store } = vault;
  const { db } = store;
  const now = new Date().toISOString();
  // Goes past createFolder, which would refuse the second spelling of a name.
  const add = (id: string, name: string, parent: string | null = null) =>
    db.run('INSERT INTO vault_folders VALUES (?, ?, ?, ?, ?)', id, parent, name, now, now);
  add('1', 'Bills');
  add('2', 'BILLS');
  // Takes the first free-looking name, so the repair for BILLS has to count on to 'BILLS 3'.
  add('3', 'Bills 2');
  // With foreign keys enforced, a folder whose parent does not exist could not be inserted.
  db.pragma('foreign_keys = OFF');
  add('4', 'Lost', 'nowhere');
  db.pragma('foreign_keys = ON');
  db.run(
    "INSERT INTO smart_collections (id, slug, name, kind, created_at, updated_at) VALUES ('5', 'x', 'Home / Car', 'custom', '', '')",
  );
  insertDocument(db, 'a', { folder_id: 'gone' });
  attach();
  // Version 7 means that nothing was installed; the four problems are the four repairs listed
  // below.
  expect([getUserVersion(db), ...told]).toEqual([
    7,
    '[catalog] Catalogue sync is waiting for a vault repair: 4 problem(s).',
  ]);
  store.createFolder({ name: 'Still works' });
  expect(catalogue.listRepairs()).toEqual([
    { kind: 'moved-folder', name: 'Lost' },
    { kind: 'renamed-folder', name: 'BILLS', to: 'BILLS 3' },
    { kind: 'renamed-collection', name: 'Home / Car', to: 'Home Car' },
    { kind: 'papers-without-folder', count: 1 },
  ]);
  catalogue.repairAndAttach();
  expect([getUserVersion(db), catalogue.listRepairs()]).toEqual([8, []]);
  expect(store.getDocument('a')?.folderId).toBeNull();
});

it('gives folders and collections other ids where no device could keep theirs', () => {
  const { store } = vault;
  const { db } = store;
  const home = store.createFolder({ name: 'Home' });
  const inner = store.createFolder({ name: 'Inner', parentFolderId: home.id });
  const trips = store.getOrganizationRepository().createCustomCollection({ name: 'Trips' });
  // The document gets the same id as the folder it lies in.
  insertDocument(db, home.id, { folder_id: home.id });
  db.pragma('foreign_keys = OFF');
  db.run("UPDATE smart_collections SET id = 'line' || CHAR(10) WHERE id = ?", trips.id);
  db.pragma('foreign_keys = ON');
  // No repairAndAttach is needed here: new ids change nothing that a person sees, so attaching
  // mends them without asking.
  attach();
  expect(getUserVersion(db)).toBe(8);
  // The document is still found under the shared id, so it is the folder that had to give way, and
  // the document's folder_id followed.
  const folderId = store.getDocument(home.id)?.folderId;
  expect(folderId).not.toBe(home.id);
  expect(db.all('SELECT id, parent_folder_id AS parent FROM vault_folders ORDER BY name')).toEqual([
    { id: folderId, parent: null },
    { id: inner.id, parent: folderId },
  ]);
  // A UUID in text form has 36 characters, while the id set above has 5, the line break included.
  expect(db.value("SELECT LENGTH(id) FROM smart_collections WHERE name = 'Trips'")).toBe(36);
});

it('does without a document whose id no device would take, which people go on filing and trashing', () => {
  const { store } = vault;
  const { db } = store;
  const odd = 'odd\nid';
  insertDocument(db, odd);
  insertDocument(db, 'plain');
  // A record of a deletion can carry such an id too, and must not keep the catalogue from being
  // installed either.
  db.run("INSERT INTO document_deletions VALUES ('gone\n', '')");
  attach();
  expect([getUserVersion(db), store.catalog?.knowsDocument('plain')]).toEqual([8, true]);

  const folder = store.createFolder({ name: 'Home' });
  const organization = store.getOrganizationRepository();
  const trips = organization.createCustomCollection({ name: 'Trips' });
  const collectionsOf = () =>
    organization.listCollectionMemberships(odd).map(({ collection }) => collection.name);
  db.run('UPDATE documents SET folder_id = ? WHERE id = ?', folder.id, odd);
  organization.upsertCollectionMembership({ collectionId: trips.id, documentId: odd, source: 'user' });
  expect(collectionsOf()).toEqual(['Trips']);
  organization.removeCollectionMembership(odd, trips.id);
  expect(collectionsOf()).toEqual([]);
  store.trashDocument(odd);
  expect(store.restoreDocument(odd).folderId).toBe(folder.id);
  store.deleteFolder(folder.id);
  expect(store.getDocument(odd)?.folderId).toBeNull();
  // What was written while nobody decided is brought in without it.
  catalogue.detachCatalogue();
  // This change is noted as missed, so the next attach comes upon the odd id while bringing
  // changes in.
  store.trashDocument(odd);
  attach();
  expect([store.catalog?.knowsDocument(odd), store.purgeDocument(odd).id]).toEqual([false, odd]);
});

it('begins a new history after a restore, also when nobody can read any more why', () => {
  attach();
  const first = generation();
  writeResetFence(vault.paths, { cause: 'backup_restore' });
  attach();
  const second = generation();
  // Cut off in the middle, as JSON that cannot be parsed. Reading it puts a sound fence for a
  // restore in its place, and that leads to a third generation.
  writeFileSync(fencePath(vault.paths), '{"cause":');
  attach();
  expect(new Set([first, second, generation()]).size).toBe(3);
  expect(existsSync(fencePath(vault.paths))).toBe(false);

  // Both services share one store, so attaching the new one also takes away the folder writer that
  // the first had set.
  catalogue = serviceOf('another-desktop');
  attach();
  expect(told.at(-1)).toContain('not the catalogue authority');
  const folderOfOld = vault.store.createFolder({ name: 'Old way' });
  expect(catalogue.isKeptElsewhere()).toBe(true);
  // Writes a fence and attaches again; the folder made without a catalogue is then taken in as
  // live.
  catalogue.takeOver();
  expect(catalogue.isKeptElsewhere()).toBe(false);
  expect(lifecycleOf(folderOfOld.id)).toBe('live');
  expect(vault.store.createFolder({ name: 'New way' }).name).toBe('New way');
});

it('takes a large vault in while people go on working, and after a lock where it was', async () => {
  const { store, session } = vault;
  const { db } = store;
  db.transaction(() => {
    // 900 is above the 200 documents taken in at once, so attach returns with the work still to
    // come and the version still 7.
    for (let index = 0; index < 900; index++) insertDocument(db, `document-${index}`);
  });
  attach();
  expect(getUserVersion(db)).toBe(7);
  // Once this table exists the installation has begun, so the deletion and the lock that follow
  // fall into the middle of it.
  await expect
    .poll(() => db.get("SELECT 1 FROM sqlite_master WHERE name = 'catalog_documents'"))
    .toBeDefined();
  store.deleteDocument('document-1');
  session.lock();
  store.createFolder({ name: 'Meanwhile' });
  vault.unlock();
  attach();
  store.deleteDocument('document-2');
  await expect.poll(() => getUserVersion(db), { timeout: 30_000 }).toBe(8);
  await expect.poll(() => lifecycleOf('document-2')).toBe('trashed');
  store.restoreDocument('document-1');
  // Of 900 documents, document-2 stays in the trash and document-1 has been restored: 899. The one
  // folder is the one made during the lock.
  expect(db.value('SELECT COUNT(*) FROM catalog_documents')).toBe(899);
  expect(db.value('SELECT COUNT(*) FROM catalog_folders')).toBe(1);
});

it('lets phones in while it is attached, and has nothing for them after a lock', async () => {
  expect(catalogue.forPhones).toBeNull();
  attach();
  vault.store.createFolder({ name: 'Home' });
  const delivery = catalogue.forPhones?.deliveryService;
  const capability = delivery?.capability();
  expect(capability).toMatchObject({ highWater: '1', acceptWrites: true, publishReads: true });
  const { vaultId, authorityGeneration } = capability ?? {};
  const start = () =>
    delivery?.start('phone', {
      schemaVersion: 1,
      vaultId,
      authorityGeneration,
      afterCommitSeq: '0',
      mode: 'snapshot',
    });
  expect(await start()).toMatchObject({ highWater: '1' });
  // Left without await, so that the lock comes while this request is under way. It has to fail
  // just like the one begun afterwards.
  const late = start();
  vault.session.lock();
  expect(catalogue.forPhones).toBeNull();
  const locked = { failure: { code: 'TEMPORARILY_UNAVAILABLE' } };
  expect([await late, await start()]).toMatchObject([locked, locked]);
});

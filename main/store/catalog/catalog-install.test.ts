/*
 * Takes a small vault through first, interrupted and blocked installs, catching up after a
 * detachment, rebuilding and reset. `beforeEach` opens the vault and context that the helpers
 * share, `fillVault` writes into the vault's own tables, and `install` or `catchUp` brings that
 * over. `catalogue` then reads the result back in plain ids and names, to be compared with what
 * was written. `install` ends by stopping the noting of changes, so the test of a detached
 * catalogue turns it on again before it writes.
 */
import { randomUUID } from 'node:crypto';
import { beforeEach, describe, expect, it } from 'vitest';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { hasTable } from '../db/has-table.ts';
import { DeviceClockService } from '../device-clock.ts';
import { getUserVersion } from '../schema/migration-record.ts';
import { insertDocument, openTestVault } from '../testing/test-vault.ts';
import { vaultIdFor } from '../vault-identity.ts';
import type { CatalogContext } from './catalog-context.ts';
import { createDesktopCatalogCrypto } from './catalog-crypto.ts';
import { createCatalogDesktopWriter } from './catalog-desktop-writer.ts';
import { beginInstall, bringInMissed, finishInstall } from './catalog-install.ts';
import { inventoryCatalogBaseline } from './catalog-inventory.ts';
import { continueReset, countHistory, countLiving, isResetDue } from './catalog-reset.ts';
import { CatalogWriteService } from './catalog-write-service.ts';
import { noteMissedChanges, stopNotingChanges } from './missed-changes.ts';
import { mendCatalogue } from './rebuilt-catalogue.ts';

const TIME = '2026-01-02T03:04:05.678Z';

let db: DatabaseHandle;
let context: CatalogContext;

beforeEach(() => {
  db = openTestVault().db;
  // The refused folder deletion below depends on it: by default SQLite doesn't enforce foreign
  // keys on a connection that hasn't asked for it.
  db.pragma('foreign_keys = ON');
  context = {
    db,
    catalogCrypto: createDesktopCatalogCrypto(new Uint8Array(32).fill(7), vaultIdFor(db)),
    authorityDeviceId: 'desktop',
    newUuid: randomUUID,
    now: Date.now,
  };
});

/**
 * The values go by the order of the columns, where the parent comes before the name, unlike in the
 * parameters.
 */
const addFolder = (id: string, name: string, parent: string | null = null) =>
  db.run('INSERT INTO vault_folders VALUES (?, ?, ?, ?, ?)', id, parent, name, TIME, TIME);

const addCollection = (id: string, name: string, kind = 'custom') =>
  db.run(
    'INSERT INTO smart_collections (id, slug, name, kind, created_at, updated_at) VALUES (?, ?, ?, ?, ?, ?)',
    id,
    `slug-${id}`,
    name,
    kind,
    TIME,
    TIME,
  );

const file = (collection: string, document: string, source: string) =>
  db.run(
    `INSERT OR REPLACE INTO collection_memberships (id, collection_id, document_id, source, created_at, updated_at)
     VALUES (?, ?, ?, ?, ?, ?)`,
    randomUUID(),
    collection,
    document,
    source,
    TIME,
    TIME,
  );

/**
 * `finishInstall` brings in all that is still missing, 500 documents at a time, so `bringInMissed`
 * needn't be called first. It returns true only where no catalogue was installed before.
 */
const install = () => {
  expect(beginInstall(context).status).toBe('installing');
  expect(finishInstall(context)).toBe(true);
  stopNotingChanges(db);
};

/**
 * The same two steps on an installed catalogue. `finishInstall` returns false here, because the
 * schema version has been reached before.
 */
const catchUp = () => {
  expect(beginInstall(context).status).toBe('installed');
  expect(finishInstall(context)).toBe(false);
};

/**
 * Names lie in the sealed payload, which is opened with the row's kind, id and incarnation. The
 * result maps ids to names, so the order of the rows doesn't matter.
 */
const nameIn = (table: string, kind: string) =>
  Object.fromEntries(
    db
      .all<{ id: string; incarnation: string; payload: Uint8Array }>(
        `SELECT entity_id AS id, incarnation_id AS incarnation, payload_cipher AS payload FROM ${table}`,
      )
      .map(({ id, incarnation, payload }) => [
        id,
        (context.catalogCrypto.open(kind, [id, incarnation], null, payload) as { name: string }).name,
      ]),
  );

/** What the catalogue says in the words of the vault's own tables. */
const catalogue = () => ({
  folders: nameIn('catalog_folders', 'folder'),
  parents: db.all('SELECT entity_id AS id, parent_id AS parent FROM catalog_folders ORDER BY 1'),
  collections: nameIn('catalog_collections', 'collection'),
  documents: db.all('SELECT entity_id AS id, folder_id AS folder FROM catalog_documents ORDER BY 1'),
  lifecycles: Object.fromEntries(
    db
      .all<{ id: string; lifecycle: string }>(
        `SELECT entity_id AS id, lifecycle FROM catalog_identities JOIN catalog_lifetimes USING (entity_id)
         WHERE incarnation_id = current_incarnation AND kind = 'document'`,
      )
      .map(({ id, lifecycle }) => [id, lifecycle]),
  ),
  filings: db.all(
    `SELECT document_id || ' in ' || collection_id AS filing, manual_choice AS manual, ai_included AS ai
     FROM catalog_memberships ORDER BY 1`,
  ),
});

/**
 * The names try the rules: loose spaces have to survive, a child may be called like its parent
 * since they aren't siblings, and a system collection may have the slash that blocks a custom one.
 */
const fillVault = () => {
  addFolder('home', 'Home');
  addFolder('car', '  Car   papers ', 'home');
  addFolder('same', 'home', 'home');
  addCollection('trips', 'Trips');
  addCollection('taxes', 'Taxes / 2026', 'system');
  insertDocument(db, 'a', { folder_id: 'car' });
  insertDocument(db, 'b');
  // Lies in a folder that doesn't exist. That blocks the install for a live document, but not for
  // one in the trash.
  insertDocument(db, 'thrown', { deleted_at: TIME, folder_id: 'long gone' });
  // `gone` has a deletion record and no document row, which makes it purged; `thrown` has both and
  // counts as trashed.
  db.run(
    'INSERT INTO document_deletions (document_id, deleted_at) VALUES (?, ?), (?, ?)',
    'gone',
    TIME,
    'thrown',
    TIME,
  );
  // 'USER' becomes the manual choice `include` in spite of its capitals, while 'rule' leaves the
  // choice at `inherit` and sets `ai_included`. The filing of the trashed document isn't expected
  // in the catalogue.
  file('trips', 'a', 'USER');
  file('taxes', 'a', 'rule');
  file('taxes', 'thrown', 'ai');
};

describe('the first catalogue of a vault', () => {
  it('holds what the vault held, the trash of before included', () => {
    fillVault();
    install();
    expect(getUserVersion(db)).toBe(8);
    expect(catalogue()).toEqual({
      folders: { home: 'Home', car: '  Car   papers ', same: 'home' },
      parents: [
        { id: 'car', parent: 'home' },
        { id: 'home', parent: null },
        { id: 'same', parent: 'home' },
      ],
      collections: { trips: 'Trips', taxes: 'Taxes / 2026' },
      documents: [
        { id: 'a', folder: 'car' },
        { id: 'b', folder: null },
      ],
      lifecycles: { a: 'live', b: 'live', thrown: 'trashed', gone: 'purged' },
      filings: [
        { filing: 'a in taxes', manual: 'inherit', ai: 1 },
        { filing: 'a in trips', manual: 'include', ai: 0 },
      ],
    });
    expect(db.all('PRAGMA foreign_key_check')).toEqual([]);
    // `home` still has children. The install rebuilt `vault_folders` with ON DELETE RESTRICT, so
    // SQLite refuses a deletion that would have taken them along before.
    expect(() => db.run("DELETE FROM vault_folders WHERE id = 'home'")).toThrow('FOREIGN KEY');
    expect(beginInstall(context)).toEqual({ status: 'installed' });
  });

  it('takes in what is written while it is made, and goes on where a killed process ended', () => {
    fillVault();
    beginInstall(context);
    // Takes in the folders and collections and at most two documents, which leaves the install
    // half done when the writes below arrive.
    bringInMissed(context, 2);
    addFolder('new', 'Later');
    db.run("UPDATE vault_folders SET parent_folder_id = 'new' WHERE id = 'same'");
    db.run("UPDATE documents SET folder_id = 'new' WHERE id = 'a'");
    insertDocument(db, 'c', { folder_id: 'new' });
    db.run("DELETE FROM collection_memberships WHERE collection_id = 'trips'");
    // Still the old vault: the version moves only in `finishInstall`.
    expect(getUserVersion(db)).toBe(7);
    // Plays the next unlock. The meta names this device and this vault, so the tables are kept,
    // and everything is noted as missing once more.
    beginInstall(context);
    // A full batch of two means that more may be left; the first shorter one ends the loop.
    while (bringInMissed(context, 2));
    // Comes after the last batch, so `finishInstall` has to bring it in itself.
    db.run("UPDATE documents SET deleted_at = ? WHERE id = 'b'", TIME);
    finishInstall(context);
    // `b` is no longer among the documents. The filing in trips keeps its row, with neither a
    // manual choice nor the AI behind it.
    expect(catalogue()).toMatchObject({
      documents: [
        { id: 'a', folder: 'new' },
        { id: 'c', folder: 'new' },
      ],
      lifecycles: { b: 'trashed' },
      filings: [{ filing: 'a in taxes' }, { filing: 'a in trips', manual: 'inherit', ai: 0 }],
    });
  });

  it('begins anew after the unfinished one of another computer', () => {
    fillVault();
    // A meta with another device's id isn't continued: `install` drops these tables and makes its
    // own.
    beginInstall({ ...context, authorityDeviceId: 'another' });
    install();
    expect(db.value('SELECT authority_device_id FROM catalog_meta')).toBe('desktop');
    // Three folders, two collections and four documents, `gone` included. More than 9 would mean
    // that something of the first beginning was left.
    expect(db.value('SELECT COUNT(*) FROM catalog_lifetimes')).toBe(9);
  });

  it('names everything that stands in its way, and writes nothing', () => {
    // The broken rows couldn't be written otherwise: folder 4 has no parent row, and 5 names 6
    // before 6 exists.
    db.pragma('foreign_keys = OFF');
    addFolder('1', 'Bills');
    addFolder('2', 'bills ');
    addFolder('3', 'Home/Car');
    addFolder('4', 'Lost', 'nowhere');
    addFolder('5', 'Round', '6');
    addFolder('6', 'About', '5');
    addCollection('7', 'Home / Car');
    addCollection('8', 'Odd', 'odd');
    addCollection('9\n', 'Line');
    insertDocument(db, '1', { folder_id: 'gone' });
    file('7', '1', 'magic');
    file('7', 'nothing', 'user');
    // A chain of 65 folders gives a single `folder_depth_exceeded`, so 64 levels are admitted and
    // the last is one too many.
    for (let level = 1; level <= 65; level++)
      addFolder(`deep${level}`, 'Deep', level > 1 ? `deep${level - 1}` : null);
    const state = beginInstall(context);
    // Folders 5 and 6 each report the cycle, 'Home/Car' and the custom 'Home / Car' each a name,
    // but 'Bills' and 'bills ' together one collision. `cross_kind_id` comes from 1, which is both
    // a folder and a document.
    expect(state.status === 'blocked' && state.report.blocking.map(({ code }) => code)).toEqual([
      'invalid_id',
      'cross_kind_id',
      'missing_parent',
      'folder_cycle',
      'folder_cycle',
      'folder_depth_exceeded',
      'sibling_name_collision',
      'name_not_admissible',
      'name_not_admissible',
      'unknown_collection_kind',
      'missing_folder',
      'unknown_membership_source',
      'membership_orphan',
    ]);
    expect(db.get("SELECT 1 FROM sqlite_master WHERE name LIKE 'catalog%'")).toBeUndefined();
  });
});

it('has its rules again in a database that was built anew, and is made anew where rows are lost', () => {
  fillVault();
  install();
  // Searches the SQL and not the name, so it also finds triggers on other tables that mention the
  // catalogue. Automatic indexes have no SQL and stay out.
  const rules = () =>
    db.column(
      "SELECT name FROM sqlite_master WHERE type IN ('index', 'trigger') AND sql LIKE '%catalog_%' ORDER BY 1",
    );
  const before = rules();
  for (const trigger of db.column("SELECT name FROM sqlite_master WHERE type = 'trigger'"))
    db.execute(`DROP TRIGGER ${String(trigger)}`);
  db.execute('DROP INDEX catalog_root_names');
  mendCatalogue(db, true);
  expect(rules()).toEqual(before);
  // With false the catalogue's rules go and the version returns to 7, which `beginInstall` needs
  // to install again. One comparison checks both.
  mendCatalogue(db, false);
  expect([getUserVersion(db), ...rules()]).toEqual([7]);
  install();
  expect(catalogue().documents).toHaveLength(2);
});

describe('a vault whose catalogue was detached', () => {
  it('brings in what was written past it, in a new history', () => {
    fillVault();
    install();
    const before = db.value('SELECT authority_generation FROM catalog_meta');
    // Set directly, as if a person had taken `a` out of taxes; the rule files it there again
    // below.
    db.run("UPDATE catalog_memberships SET manual_choice = 'exclude' WHERE collection_id = 'taxes'");
    // Has to come before the writes, which `catchUp` would otherwise not find noted.
    noteMissedChanges(db);
    // `home` and its child `same` change places. `home` is called 'x' meanwhile, so that at no
    // point two top-level folders have the same name.
    db.transaction(() => {
      db.run("UPDATE vault_folders SET name = 'x' WHERE id = 'home'");
      db.run("UPDATE vault_folders SET name = 'Home', parent_folder_id = NULL WHERE id = 'same'");
      db.run("UPDATE vault_folders SET name = 'home', parent_folder_id = 'same' WHERE id = 'home'");
    });
    insertDocument(db, 'c', { folder_id: 'same' });
    file('taxes', 'a', 'rule');
    db.run("DELETE FROM documents WHERE id = 'thrown'");
    db.run("UPDATE documents SET deleted_at = ? WHERE id = 'b'", TIME);
    db.run("DELETE FROM smart_collections WHERE id = 'trips'");
    catchUp();
    // Arrays have to agree in length, so the single filing also shows that the one in trips went
    // with its collection.
    expect(catalogue()).toMatchObject({
      folders: { same: 'Home', home: 'home' },
      collections: { taxes: 'Taxes / 2026' },
      documents: [{ id: 'a' }, { id: 'c', folder: 'same' }],
      lifecycles: { thrown: 'purged', b: 'trashed' },
      // A person took it out, and no rule brings it back.
      filings: [{ filing: 'a in taxes', manual: 'exclude' }],
    });
    // The exclusion works back on the vault: the row that the rule wrote is gone from the vault's
    // own table as well.
    expect(db.get("SELECT 1 FROM collection_memberships WHERE document_id = 'a'")).toBeUndefined();
    expect(db.value('SELECT authority_generation FROM catalog_meta')).not.toBe(before);
    expect(db.all('PRAGMA foreign_key_check')).toEqual([]);
    const after = db.value('SELECT authority_generation FROM catalog_meta');
    // Nothing was missed this time, so `beginInstall` starts no new generation.
    catchUp();
    expect(db.value('SELECT authority_generation FROM catalog_meta')).toBe(after);
  });
});

it('begins a new history with everything as it was, in new lifetimes', () => {
  fillVault();
  // The id holds the two characters that a field path has to escape.
  addCollection('a/~b', 'Odd id');
  file('a/~b', 'a', 'user');
  install();
  const writer = createCatalogDesktopWriter({
    db,
    writeService: new CatalogWriteService(context),
    deviceClock: new DeviceClockService(db, 'desktop'),
  });
  // Made through the writer so that there are receipts: these are the three in the archive at the
  // end.
  for (const name of ['One', 'Two', 'Three']) writer.createFolder({ name, parentFolderId: null });
  writer.close();
  const before = catalogue();
  const incarnations = () =>
    db.column<string>('SELECT incarnation_id FROM catalog_folders ORDER BY entity_id');
  const former = incarnations();
  // Values that tell afterwards what a reset keeps: the sequence 12 stays, the revision 3 starts
  // again at 0.
  db.run("UPDATE catalog_field_clocks SET device_seq = 12, revision = 3 WHERE field_path LIKE '%/manual'");
  const request = { cause: 'backup_restore', resetId: randomUUID() } as const;
  const generation = () => db.value('SELECT authority_generation FROM catalog_meta');
  const oldGeneration = generation();
  // A limit of 1 with the same `resetId` interrupts the reset as often as possible, and the
  // foreign keys have to hold after each step.
  while (isResetDue(db, request)) {
    continueReset(context, request, 1);
    expect(db.all('PRAGMA foreign_key_check')).toEqual([]);
  }
  expect(generation()).not.toBe(oldGeneration);
  // Six folders, three collections and the documents a, b and thrown; `gone` is purged and doesn't
  // count as living.
  expect(countLiving(db)).toBe(12);
  expect(countHistory(db)).toBe(0);
  expect(db.value('SELECT COUNT(*) FROM catalog_receipt_archive')).toBe(3);
  expect(catalogue()).toEqual(before);
  expect(incarnations().some((incarnation) => former.includes(incarnation))).toBe(false);
  // Read after the reset, since the field path contains the collection's new incarnation.
  const collection = db.value<string>(
    "SELECT incarnation_id FROM catalog_collections WHERE entity_id = 'a/~b'",
  );
  // `/` is written as `~1` and `~` as `~0`, so `a/~b` becomes `a~1~0b`.
  expect(
    db.get(
      'SELECT device_seq, clock.revision FROM catalog_field_clocks clock WHERE field_path = ?',
      `membership/a~1~0b/${collection}/manual`,
    ),
  ).toEqual({ device_seq: 12, revision: 0 });
  expect(db.all('PRAGMA foreign_key_check')).toEqual([]);
  expect(inventoryCatalogBaseline(db).blocking).toEqual([]);
});

it('goes on with what earlier builds left of papers that were in the trash before', () => {
  fillVault();
  install();
  const writer = createCatalogDesktopWriter({
    db,
    writeService: new CatalogWriteService(context),
    deviceClock: new DeviceClockService(db, 'desktop'),
  });
  writer.trashDocument('b');
  // Has to be read between trashing and restoring: afterwards the identity points to a new
  // incarnation.
  const trashed = db.value<string>(
    "SELECT current_incarnation FROM catalog_identities WHERE entity_id = 'b'",
  );
  writer.restoreDocument('b');
  writer.close();
  const request = { cause: 'backup_restore', resetId: randomUUID() } as const;
  // Stops after the first step that leaves the table in place, so that a row can be added while
  // the reset is unfinished.
  while (!hasTable(db, 'catalog_reset_documents')) continueReset(context, request, 9);
  // As trashed, though it had been taken back.
  db.run("INSERT INTO catalog_reset_documents VALUES ('b', ?, 'trashed', NULL)", trashed ?? null);
  while (isResetDue(db, request)) continueReset(context, request, 9);
  // The added row names the former incarnation of `b`, so it must not put the present one in the
  // trash.
  expect(catalogue().lifecycles).toMatchObject({ b: 'live', thrown: 'trashed' });

  // As trashed, though it had been deleted for good.
  db.run("DELETE FROM documents WHERE id = 'thrown'");
  // `beginInstall` looks for missed purges before it asks whether anything was noted, so this
  // deletion is found without a call to `noteMissedChanges`.
  catchUp();
  expect(catalogue().lifecycles).toMatchObject({ b: 'live', thrown: 'purged' });
});

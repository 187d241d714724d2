/*
 * Plays a person who changes a vault at random, with the catalogue attached and without it, and
 * compares what the screens show here with what a snapshot tells other devices. The changes follow
 * from a seed. Each round attaches the catalogue, compares, changes more, compares again once the
 * pending filings are done, and then goes on working without attaching it.
 */
import { randomUUID } from 'node:crypto';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseStrict } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import { expect, onTestFinished, test, vi } from 'vitest';
import { createDesktopCatalogCrypto } from '../../store/catalog/catalog-crypto.ts';
import { type CatalogSnapshot, prepareSnapshot } from '../../store/catalog/catalog-snapshot.ts';
import { numbersFrom } from '../../store/catalog/testing/numbers-from.ts';
import { shownElsewhere, shownHere } from '../../store/catalog/testing/shown.ts';
import { DeviceClockService } from '../../store/device-clock.ts';
import { insertDocument } from '../../store/testing/test-vault.ts';
import { vaultIdFor } from '../../store/vault-identity.ts';
import { VaultOnDisk } from '../testing/vault-on-disk.ts';
import { CatalogueService } from './catalogue-service.ts';
import { writeResetFence } from './reset-fence.ts';

const DESKTOP = 'this-desktop';
/**
 * Names that clash or nearly do: some differ in case alone, "Straße" in capitals is "STRASSE", and
 * others hold a slash or end in a space.
 */
const NAMES = ['Home', 'home', 'Car', 'Straße', 'STRASSE', 'Old/new', 'Papers '];
/** What a person is told who asks for what isn't there or can't be. */
const REFUSALS = /not found|already exists|cannot be moved|Only custom|nothing there/;

/** A vault whose person does whatever comes to their mind, whether a catalogue decides about it or not. */
function openVault(seed: number) {
  const folder = mkdtempSync(join(tmpdir(), 'catalogue-life-'));
  const vault = new VaultOnDisk(folder);
  const { store, session, paths } = vault;
  const { db } = store;
  const deviceClock = new DeviceClockService(db, DESKTOP);
  const catalogue = new CatalogueService({
    appPaths: paths,
    authService: session,
    documentStoreService: store,
    deviceClock,
    installId: DESKTOP,
    untilFirstScreen: async () => {},
  });
  // Runs after a failed test too. The folder goes last, once the store has closed its files in it.
  onTestFinished(() => {
    session.lock();
    store.close();
    rmSync(folder, { recursive: true });
  });

  const below = numbersFrom(seed);
  const pick = <Item>(items: readonly Item[]): Item => items[below(items.length)] as Item;
  const any = (table: string, condition = 'TRUE') => {
    // Ordered by insertion, because the ids of papers are random: sorted by id, the same seed
    // would pick other papers on each run.
    const ids = db.column<string>(`SELECT id FROM ${table} WHERE ${condition} ORDER BY rowid`);
    // Worded to match REFUSALS, so that a change without a target is skipped like one that the
    // store refuses.
    if (ids.length === 0) throw new Error('There is nothing there.');
    return pick(ids);
  };
  const paper = () => any('documents', 'deleted_at IS NULL');
  const trashed = () => any('documents', 'deleted_at IS NOT NULL');
  // The root about once in three times. Otherwise a folder is needed, and while there is none the
  // change is refused.
  const folderOrRoot = () => (below(3) === 0 ? null : any('vault_folders'));
  const collection = () => any('smart_collections');
  const organization = store.getOrganizationRepository();
  // The seed picks by position, so adding or reordering entries gives each seed another story.
  // Purging goes through about one time in three, and deleting a folder or collection one in four,
  // which lets the vault grow.
  const changes: readonly (() => unknown)[] = [
    () => {
      const documentId = randomUUID();
      insertDocument(db, documentId);
      // The row was inserted past the store, so an attached catalogue has to be told here. Without
      // one, the paper is left for the next attachment to find.
      store.catalog?.registerDocument(documentId, {
        documentId,
        sha256: '',
        sizeBytes: 1,
        extension: '.pdf',
      });
    },
    () => store.moveDocumentToFolder(paper(), folderOrRoot()),
    () => store.trashDocument(paper()),
    () => store.restoreDocument(trashed()),
    () => below(3) === 0 && store.purgeDocument(trashed()),
    () => store.createFolder({ name: `${pick(NAMES)}${below(20)}`, parentFolderId: folderOrRoot() }),
    () => store.renameFolder(any('vault_folders'), pick(NAMES)),
    () => store.moveFolder(any('vault_folders'), folderOrRoot()),
    () => below(4) === 0 && store.deleteFolder(any('vault_folders')),
    () => organization.createCustomCollection({ name: `${pick(NAMES)}${below(9)}` }),
    () => organization.upsertSmartCollection({ slug: `b${below(3)}`, name: pick(NAMES), kind: 'system' }),
    () =>
      organization.upsertCollectionMembership({
        collectionId: collection(),
        documentId: paper(),
        source: pick(['user', 'rule', 'ai']),
      }),
    () => organization.removeCollectionMembership(paper(), collection()),
    () => below(4) === 0 && organization.deleteCustomCollection(collection()),
  ];

  return {
    vault,
    catalogue,
    // Counts attempts, not changes: a refused one uses up its turn. An error with any other
    // message fails the test.
    work: (count: number) => {
      for (let done = 0; done < count; done += 1)
        try {
          pick(changes)();
        } catch (error) {
          if (!REFUSALS.test((error as Error).message)) throw error;
        }
    },
    /** Whether phones are told of every paper, and the same of all as the screens tell. */
    expectKnown: () => {
      // Takes the key from the session, so the vault has to be unlocked when this is called.
      const catalogCrypto = createDesktopCatalogCrypto(session.getVaultKeyOrThrow(), vaultIdFor(db));
      const text = Buffer.from(prepareSnapshot({ db, catalogCrypto }, 'snapshot')?.bytes ?? []).toString();
      expect(shownHere(db)).toEqual(shownElsewhere(parseStrict(text) as unknown as CatalogSnapshot));
      const papers = db.column('SELECT id FROM documents WHERE deleted_at IS NULL ORDER BY id');
      // Holds in both directions: no paper is missing, and one in the trash has no row left.
      expect(db.column('SELECT entity_id FROM catalog_documents ORDER BY entity_id')).toEqual(papers);
    },
  };
}

test.each([1, 2])('the catalogue knows a vault however often it was away (%i)', async (seed) => {
  vi.spyOn(console, 'info').mockReturnValue();
  const { vault, catalogue, work, expectKnown } = openVault(seed);
  const { store, session } = vault;
  // This work precedes the first attachment, so the catalogue meets a vault that is already full.
  work(200);
  for (let unlocks = 0; unlocks < 4; unlocks += 1) {
    // The second and fourth rounds attach behind a reset fence, as after a restored backup; the
    // first and third attach without one.
    if (unlocks % 2 === 1) writeResetFence(vault.paths, { cause: 'backup_restore' });
    catalogue.attachCatalogue(session.getVaultKeyOrThrow());
    // Attaching goes on after the call returns, so the catalogue is awaited before anything is
    // compared.
    await expect.poll(() => store.catalog).not.toBeNull();
    expectKnown();

    work(120);
    // Filings may still be waiting after the last change; compared before they are done, the two
    // views could differ.
    await expect.poll(() => store.db.value('SELECT COUNT(*) FROM catalog_pending_filings')).toBe(0);
    expectKnown();
    session.lock();
    vault.unlock();
    // The catalogue isn't attached again before the next round, which then has to catch up with
    // these changes.
    work(60);
  }
});

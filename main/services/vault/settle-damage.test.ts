/*
 * Damages a real vault on disk and checks what is rebuilt, what the person is told and what can
 * still be read. Each test starts with four imported text files. The database file is only changed
 * while the vault is closed, and a new vault is then opened on the same folder. The helpers read
 * the shared variable when they are called, so they work on the vault opened last.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DAMAGE_SECTION } from '../../store/db/damage/rebuild-database.ts';
import { quickCheck } from '../../store/db/database-key.ts';
import { createCredentialVaultService } from '../credentials/credential-vault-service.ts';
import { DATABASE_KEY, VaultOnDisk } from '../testing/vault-on-disk.ts';
import { settleDamage } from './settle-damage.ts';

const PAGE = 4096;
const NAMES = ['passport', 'lease', 'policy', 'diploma'].map((name) => `${name}.txt`);

let folder: string;
let vault: VaultOnDisk;
let files: string[];
beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  folder = mkdtempSync(join(tmpdir(), 'korvano-damage-'));
  vault = new VaultOnDisk(join(folder, 'vault'));
  files = NAMES.map((name) => join(folder, name));
  // The text holds the file's own path, so the four bodies differ and a later read shows which
  // file it came from. The sources lie outside the vault folder and can be imported again.
  for (const file of files) writeFileSync(file, `This is ${file}.`);
  await vault.service.importService.importFiles(files);
});
afterEach(() => {
  vi.restoreAllMocks();
  // Closed before its folder is removed, since some systems refuse to delete files that are open.
  vault.close();
  rmSync(folder, { recursive: true });
});

/** Overwrites the pages of the closed vault, and opens it as the next run does. */
function damage(pages: (count: number) => readonly number[]): void {
  vault.close();
  const { dbFile } = vault.paths;
  const bytes = readFileSync(dbFile);
  // Pages count from zero here: page 3 covers the bytes from 12288 up to, but not including,
  // 16384.
  for (const page of pages(bytes.length / PAGE)) bytes.fill(0, page * PAGE, (page + 1) * PAGE);
  writeFileSync(dbFile, bytes);
  vault = new VaultOnDisk(join(folder, 'vault'));
}

function openItems() {
  const { session, store: documentStoreService } = vault;
  // Only what the service is given to work with: it counts as unlocked, and a listener for locks
  // is accepted but never called.
  const authService = {
    getVaultKeyOrThrow: () => session.getVaultKeyOrThrow(),
    isUnlocked: () => true,
    onLock: () => () => {},
  };
  const clipboard = { keepsTexts: false, writeText: async () => {}, readText: async () => '' };
  return createCredentialVaultService({ authService, clipboard, deviceId: 'test', documentStoreService });
}

const settle = () =>
  settleDamage(
    { credentialVaultService: openItems(), documentStoreService: vault.store, paths: vault.paths },
    { notify: (notice) => vault.notices.push(notice) },
  );

test('documents whose keys were lost keep their place, are named to the person once, and take their file again', async () => {
  const { db } = vault.store;
  // The first leaf page of the table, where rows are stored. SQLite numbers pages from 1, so one
  // is taken off before the page is overwritten.
  const [root = 0] = db
    .all<{ pageno: number }>("SELECT pageno FROM dbstat WHERE name = 'documents' AND pagetype = 'leaf'")
    .map(({ pageno }) => pageno);
  damage(() => [root - 1]);
  settle();
  const documents = vault.store.listDocuments();
  expect(documents.map(({ originalName }) => originalName).sort()).toEqual([...NAMES].sort());

  // The summary is sent after the notices for single documents, so it comes first in the reversed
  // copy. The others are compared as a set because their order doesn't matter.
  const [summary, ...each] = vault.notices.toReversed();
  expect(new Set(each.map(({ title }) => title))).toEqual(new Set(NAMES.map((name) => `Damaged: ${name}`)));
  expect(each[0]?.body).toContain('can no longer be opened');
  expect(summary?.body).toContain('passport.txt');

  await vault.recover();
  // The encrypted files must outlast the recovery even though their keys are gone.
  expect(readdirSync(vault.paths.vaultDir)).toHaveLength(NAMES.length);
  const passport = documents.find(({ originalName }) => originalName === 'passport.txt')?.id ?? '';
  // Reading has to fail first: this shows that the later success comes from the replaced file and
  // not from a key that was found again.
  await expect(vault.read(passport)).rejects.toThrow();
  await vault.service.replaceDocument(passport, files[0] ?? '');
  expect(await vault.read(passport)).toBe(`This is ${files[0]}.`);

  // Counted only now, so that notices from the steps above don't matter. The first call forgot the
  // damage, so the second finds an empty list and returns before it notifies.
  const told = vault.notices.length;
  settle();
  expect(vault.notices).toHaveLength(told);
});

test('damage that is found in a locked vault is repaired by the next unlock', async () => {
  vault.close();
  const { dbFile } = vault.paths;
  const bytes = readFileSync(dbFile);
  // Flips the lowest bit of one byte in the middle of the last page. In a file of 40960 bytes that
  // is offset 38912, which is 2048 bytes into the page that starts at 36864.
  bytes[bytes.length - PAGE / 2] = Number(bytes[bytes.length - PAGE / 2]) ^ 1;
  writeFileSync(dbFile, bytes);
  vault = new VaultOnDisk(join(folder, 'vault'));
  expect(quickCheck(vault.store.db)).not.toBe('ok');
  vault.store.rebuildAtNextUnlock();
  // The request alone repairs nothing; the unlock does. The second unlock finds the database
  // already open, so it isn't built anew twice.
  expect(vault.store.unlockDatabase(DATABASE_KEY).alreadyOpen).toBe(false);
  expect(quickCheck(vault.store.db)).toBe('ok');
  expect(vault.store.unlockDatabase(DATABASE_KEY).alreadyOpen).toBe(true);
  expect(vault.store.listDocuments()).toHaveLength(NAMES.length);
});

test('a login that went back to its former state is named, so that its password is looked at', () => {
  const key = new Uint8Array(32).fill(9);
  const ids = ['Harbour Bank', 'Nordic Air'].map((title) => openItems().createEntry({ title }, key).id);
  // Only the first login is listed as lost. The second is there to show that an untouched one
  // isn't named.
  const lost = [{ table: 'credential_entries', documentId: null, itemId: ids[0] }];
  vault.store.db.run(
    "INSERT INTO app_settings (section, payload_json, updated_at) VALUES (?, ?, '')",
    DAMAGE_SECTION,
    JSON.stringify(lost),
  );
  settle();
  expect(vault.notices.at(-1)?.body).toBe(
    'The last change to Harbour Bank is lost: check the passwords and details there. Everything else is there.',
  );
});

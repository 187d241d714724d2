/*
 * Checks that a vault survives when the process working on it is killed. A helper program is
 * bundled once and run as a child process on copies of one prepared vault, with a step number that
 * says how far it may get. After each kill the copy is opened and examined, then the program runs
 * on it again to the end, and the copy is examined once more. The prepared vault itself stays
 * untouched, so the runs can go side by side.
 */
import { spawn } from 'node:child_process';
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildSync } from 'esbuild';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { getUserVersion } from '../../store/schema/migration-record.ts';
import { insertDocument } from '../../store/testing/test-vault.ts';
import { VaultOnDisk } from '../testing/vault-on-disk.ts';
import { writeResetFence } from './reset-fence.ts';

/** Where the program finds its packages. */
const PROGRAM = join(import.meta.dirname, '../../../.cache/tests/killed-install.mjs');
/**
 * Above the 200 that CatalogueService takes in at once, so a vault of this size is attached in
 * turns.
 */
const DOCUMENTS = 240;
const FOLDERS = 12;

let folder: string;
beforeAll(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  folder = mkdtempSync(join(tmpdir(), 'killed-install-'));
  // The two packages left out of the bundle are looked up at run time, starting from where the
  // outfile lies.
  buildSync({
    entryPoints: [join(import.meta.dirname, '../testing/killed-install.ts')],
    outfile: PROGRAM,
    bundle: true,
    platform: 'node',
    format: 'esm',
    external: ['better-sqlite3-multiple-ciphers', '@node-rs/argon2'],
  });
  const vault = new VaultOnDisk(join(folder, 'before'));
  const { store } = vault;
  const folders = Array.from({ length: FOLDERS }, (_, index) =>
    store.createFolder({ name: `Folder ${index}` }),
  );
  // The remainder spreads the documents evenly, 20 to a folder: document-13 goes into Folder 1.
  for (let index = 0; index < DOCUMENTS; index++)
    insertDocument(store.db, `document-${index}`, { folder_id: folders[index % FOLDERS]?.id ?? null });
  // Closed before anything copies the folder, so that no copy is made of a database in use.
  vault.close();
});
afterAll(() => rmSync(folder, { recursive: true }));

/**
 * Resolves to the signal's name when the child was killed, otherwise to its exit code as text:
 * 'SIGKILL' or '0'.
 */
async function runUntil(home: string, step: number): Promise<string> {
  const child = spawn(process.execPath, [PROGRAM, home, String(step)], { stdio: 'ignore' });
  return new Promise((resolve) => child.once('exit', (code, signal) => resolve(signal ?? String(code))));
}

test('killed at any moment while its history begins anew, a vault loses nothing of its catalogue', async () => {
  const installed = join(folder, 'installed');
  cpSync(join(folder, 'before'), installed, { recursive: true });
  // More steps than the work takes, so the program reaches its own end.
  expect(await runUntil(installed, 1_000_000)).toBe('0');
  const generationOf = (home: string) => {
    const vault = new VaultOnDisk(home);
    const { db } = vault.store;
    expect(db.all('PRAGMA foreign_key_check')).toEqual([]);
    const generation = db.value('SELECT authority_generation FROM catalog_meta');
    vault.close();
    return generation;
  };
  const before = generationOf(installed);
  await Promise.all(
    [5, 40, 160, 800, 1500].map(async (step) => {
      const home = join(folder, `reset-${step}`);
      cpSync(installed, home, { recursive: true });
      const vault = new VaultOnDisk(home);
      writeResetFence(vault.paths, { cause: 'backup_restore' });
      vault.close();
      expect(await runUntil(home, step)).toBe('SIGKILL');
      // Called for its foreign key check; which generation a half-done reset shows is left open.
      generationOf(home);
      expect(await runUntil(home, 1_000_000)).toBe('0');
      expect(lookInto(home)).toBe(8);
      expect(generationOf(home)).not.toBe(before);
    }),
  );
}, 300_000);

/** The version that the vault has, when everything in it is whole. */
function lookInto(home: string): number {
  const vault = new VaultOnDisk(home);
  const { db } = vault.store;
  expect(vault.store.countFolders()).toBe(FOLDERS);
  expect(db.value('SELECT COUNT(*) FROM documents WHERE folder_id IN (SELECT id FROM vault_folders)')).toBe(
    DOCUMENTS,
  );
  expect(db.all('PRAGMA foreign_key_check')).toEqual([]);
  const version = getUserVersion(db);
  // Before version 8 the catalogue may be absent or partly filled, so its folders are compared
  // with the vault's own only from there on.
  if (version === 8)
    expect(
      db.value(
        `SELECT COUNT(*) FROM documents JOIN catalog_documents stored ON entity_id = id AND stored.folder_id = documents.folder_id`,
      ),
    ).toBe(DOCUMENTS);
  vault.close();
  return version;
}

test('killed at any moment while it gets its catalogue, a vault is the old one or the new one', async () => {
  const steps = [0, 45, 300, 1100, 1150, 1200, 1250, 1400];
  const versions = await Promise.all(
    steps.map(async (step) => {
      const home = join(folder, `run-${step}`);
      cpSync(join(folder, 'before'), home, { recursive: true });
      const end = await runUntil(home, step);
      const version = lookInto(home);
      expect(await runUntil(home, 1_000_000)).toBe('0');
      expect(lookInto(home)).toBe(8);
      return `${end} ${version}`;
    }),
  );
  // The first step has to be killed before the installation and the last has to come after it.
  // Where the steps between fall may vary, and lookInto has already found each of them whole.
  expect([versions[0], versions.at(-1)?.slice(-1)]).toEqual(['SIGKILL 7', '8']);
}, 300_000);

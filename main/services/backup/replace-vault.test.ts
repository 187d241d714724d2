/*
 * Runs an undo and a restore over an open vault with most services replaced by stubs, and checks
 * what surrounds the exchange of folders rather than the exchange itself. The first test has a
 * real vault in a temporary folder and notes which of its files the process holds open when the
 * folders would move, then searches again in the reopened store. The second follows the database
 * key: it must outlast a lock that comes during staging, and be zeros once the restore has ended,
 * whether well or not.
 */
import { mkdtempSync, readdirSync, readFileSync, readlinkSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { seedScenarioData } from '../../scenarios/seed-scenario.ts';
import { SearchRankingService } from '../keyword-search/search-ranking-service.ts';
import { DATABASE_KEY, VaultOnDisk } from '../testing/vault-on-disk.ts';
import { type ReplacementServices, restoreOverOpenVault, undoRestore } from './replace-vault.ts';

/** Windows moves no folder in which one is open. */
const openFilesIn = (folder: string): string[] =>
  readdirSync('/proc/self/fd').flatMap((file) => {
    // Every entry links to what the descriptor has open. One that was closed since the listing,
    // such as that of the listing itself, makes `readlinkSync` throw and is passed over.
    try {
      return [readlinkSync(`/proc/self/fd/${file}`)].filter((path) => path.startsWith(folder));
    } catch {
      return [];
    }
  });

test.runIf(process.platform === 'linux')(
  'the search lets go of the vault before another one takes its place, and finds things in that',
  async () => {
    const folder = mkdtempSync(join(tmpdir(), 'replace-vault-'));
    const vault = new VaultOnDisk(folder);
    const { store, session, paths } = vault;
    seedScenarioData(
      { appPaths: paths, authService: session, documentStoreService: store },
      'core',
      process.cwd(),
    );
    const search = new SearchRankingService({ authService: session, documentStoreService: store });
    const find = async () => (await search.searchDocuments({ query: 'passport' })).results.length;
    const found = await find();
    // Without a hit, the later comparison with `found` would hold for 0 and 0 and prove nothing.
    expect(found).toBeGreaterThan(0);

    let openMeanwhile: string[] | undefined;
    const services = {
      application: { platform: 'linux', getUserDataFolder: () => folder },
      authService: {
        whileNobodyEnters: (work: () => Promise<unknown>) => work(),
        lock: (reason: string) => session.lock(reason),
      },
      backupService: {
        assertNoBackupRunning() {},
        dbEncryptionKey: null,
        // Called where the folders would be exchanged. It moves nothing, so the same documents
        // must be found afterwards.
        async restoreFromSafetySnapshot() {
          openMeanwhile = openFilesIn(folder);
          return { restoredAt: '', snapshotPath: '', consumed: true };
        },
      },
      documentStoreService: store,
      pauseServingBrowsers: () => () => {},
      modelRuntimeArbiter: { async releaseAll() {} },
      telemetryMirrors: { reset() {} },
    };
    await undoRestore(services as unknown as ReplacementServices);
    // Also fails if the stub was never called, as the variable is then still undefined.
    expect(openMeanwhile).toEqual([]);

    // The undo has locked the session and closed the store, so both are opened anew. The search
    // service is the same one as before and must not cling to its old connection.
    vault.unlock();
    store.unlockDatabase(DATABASE_KEY);
    expect(await find()).toBe(found);
    // The same while the vault stays open, and its database is damaged.
    store.db.pragma('wal_checkpoint(TRUNCATE)');
    const bytes = readFileSync(store.dbPath);
    // Flips the lowest bit of one byte near the end, so 6 would become 7. The checkpoint before it
    // has moved the log into the main file, where the damage is done.
    bytes[bytes.length - 1000] = Number(bytes[bytes.length - 1000]) ^ 1;
    writeFileSync(store.dbPath, bytes);
    const { db } = store;
    store.rebuildDamaged(DATABASE_KEY);
    expect(store.db).not.toBe(db);
    // Linux adds this ending to the path of a file that was removed while still open. It is
    // polled, since the last handle may be let go a little later.
    await expect.poll(() => openFilesIn(folder).filter((path) => path.endsWith('(deleted)'))).toEqual([]);

    session.lock();
    vault.close();
    rmSync(folder, { recursive: true });
  },
);

test.each([
  ['succeeds', null],
  ['is refused', 'Checksum mismatch: vault/letter.enc'],
])(
  'a restore that %s has the key by which phones are known, also when the vault locks meanwhile',
  async (_how, refusal) => {
    const folder = mkdtempSync(join(tmpdir(), 'replace-vault-'));
    onTestFinished(() => rmSync(folder, { recursive: true }));
    const keys: Uint8Array[] = [];
    let isUnlocked = true;
    let keyOfExchange: number[] = [];
    const services = {
      application: { platform: 'linux', getUserDataFolder: () => folder },
      authService: { whileNobodyEnters: (work: () => Promise<unknown>) => work(), lock() {} },
      backupService: {
        // Like a vault that locks: a new copy at each reading while it is open, null from staging
        // on. Code that asked for the key only after staging would get nothing.
        get dbEncryptionKey() {
          if (!isUnlocked) return null;
          keys.push(Uint8Array.from(DATABASE_KEY));
          return keys.at(-1);
        },
        async stageRestore() {
          isUnlocked = false;
          if (refusal) throw new Error(refusal);
        },
        async completeRestore(_staged: unknown, { dbEncryptionKey }: { dbEncryptionKey: Uint8Array | null }) {
          // Copied at once, because `withDatabaseKey` overwrites the buffer when the work ends.
          keyOfExchange = [...(dbEncryptionKey ?? [])];
          return {};
        },
      },
      documentStoreService: { close() {}, initialize() {}, queuePostUnlockWork() {} },
      pauseServingBrowsers: () => () => {},
      modelRuntimeArbiter: { async releaseAll() {} },
      telemetryMirrors: { reset() {} },
    };
    const restore = restoreOverOpenVault(services as unknown as ReplacementServices, '/backup', {});
    if (refusal) await expect(restore).rejects.toThrow(refusal);
    else await restore;
    // A refusal comes from staging, so `completeRestore` is never reached and no key arrives.
    expect(keyOfExchange).toEqual(refusal ? [] : [...DATABASE_KEY]);
    // A single `true` says two things: the key was read once, and that copy was wiped.
    expect(keys.map((key) => key.every((byte) => byte === 0))).toEqual([true]);
  },
);

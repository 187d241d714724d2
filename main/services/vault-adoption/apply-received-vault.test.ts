import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { createAppPaths } from '../../config/app-paths.ts';
import { DatabaseHandle } from '../../store/db/database-handle.ts';
import { usingDatabase } from '../../store/db/using-database.ts';
import { addPairedDevices } from '../../store/paired-devices.ts';
import { initializeSchema } from '../../store/schema/initialize-schema.ts';
import { applyReceivedVault } from './apply-received-vault.ts';
import { PendingPairingStore } from './pending-pairing-store.ts';
import { settleAdoptedVault } from './settle-adopted-vault.ts';
import { markerPathOf, stagingRootOf } from './staging.ts';
import { VaultAdoptionService } from './vault-adoption-service.ts';

const KEYCHAIN = {
  isAvailable: () => isKeyringOpen,
  tryAgain() {},
  encrypt: (text: string) => Buffer.from(text),
  decrypt: (bytes: Uint8Array) => Buffer.from(bytes).toString(),
};

let isKeyringOpen: boolean;
let folder: string;
let paths: ReturnType<typeof createAppPaths>;

beforeEach(() => {
  isKeyringOpen = true;
  folder = mkdtempSync(join(tmpdir(), 'korvano-adoption-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  paths = createAppPaths({ getUserDataFolder: () => folder, platform: 'linux' });
  writeFileSync(paths.authFile, '{"of":"this computer"}');
});

/** A vault as a phone has left it here, with a phone of its own that this computer never met. */
function stageVault(stagedPath: string): void {
  mkdirSync(join(stagedPath, 'config'), { recursive: true });
  writeFileSync(join(stagedPath, 'config/auth.json'), '{"of":"the phone"}');
  usingDatabase(new DatabaseHandle(join(stagedPath, 'config/korvano.db')), (db) => {
    initializeSchema(db);
    db.execute(
      "INSERT INTO paired_devices (id, name, pairing_secret, fingerprint, paired_at) VALUES ('stranger', '', x'00', '', '')",
    );
  });
  const marker = { stagedPath, transferId: 't', deviceName: 'Pixel', receivedAt: '2026-12-25' };
  writeFileSync(markerPathOf(paths.rootDir), JSON.stringify(marker));
}

it('takes this computer’s place, which stays beside it, and knows no stranger', async () => {
  stageVault(join(stagingRootOf(paths.rootDir), 't', 'snapshot'));
  new PendingPairingStore(paths.rootDir, KEYCHAIN).save([{ id: 'sender' }]);
  await applyReceivedVault(paths, KEYCHAIN);
  expect(readFileSync(paths.authFile, 'utf8')).toContain('the phone');
  const kept = readdirSync(folder).find((name) => name.includes('-pre-restore-')) ?? '';
  expect(readFileSync(join(folder, kept, 'config/auth.json'), 'utf8')).toContain('this computer');
  usingDatabase(new DatabaseHandle(paths.dbFile), (db) =>
    expect(db.value('SELECT COUNT(*) FROM paired_devices')).toBe(0),
  );
  expect(existsSync(markerPathOf(paths.rootDir))).toBe(false);
  // Sealed until the first unlock has encrypted the database.
  expect(new PendingPairingStore(paths.rootDir, KEYCHAIN).read()).toMatchObject([{ id: 'sender' }]);
});

it('takes it once, also when the start was killed before the marker was gone', async () => {
  const stagedPath = join(stagingRootOf(paths.rootDir), 't', 'snapshot');
  stageVault(stagedPath);
  await applyReceivedVault(paths, KEYCHAIN);
  stageVault(stagedPath);
  await applyReceivedVault(paths, KEYCHAIN);
  expect(readdirSync(folder).filter((name) => name.includes('-pre-restore-'))).toHaveLength(1);
  expect(existsSync(markerPathOf(paths.rootDir))).toBe(false);
});

const servicesOf = (db: DatabaseHandle) => ({
  appPaths: paths,
  authService: { isUnlocked: () => true },
  documentStoreService: { db, writeInternalState() {} },
  notificationService: { notify: vi.fn() },
  pendingPairings: new PendingPairingStore(paths.rootDir, KEYCHAIN),
  phoneLink: { startForKnownPhones: vi.fn(async () => {}) },
  syncNews: { tell: vi.fn() },
});

it('gets its pairings once the keyring is open, beside those that were made since', async () => {
  stageVault(join(stagingRootOf(paths.rootDir), 't', 'snapshot'));
  const times = { name: '', fingerprint: '', paired_at: '', pairing_secret: new Uint8Array(1) };
  new PendingPairingStore(paths.rootDir, KEYCHAIN).save([
    { ...times, id: 'sender' },
    { ...times, id: 'stolen', revoked_at: '2026-12-01' },
  ]);
  await applyReceivedVault(paths, KEYCHAIN);
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  isKeyringOpen = false;
  usingDatabase(new DatabaseHandle(paths.dbFile), (db) => {
    const services = servicesOf(db);
    settleAdoptedVault(services);
    addPairedDevices(db, [{ ...times, id: 'new' }]);
    // The application is started again meanwhile.
    vi.clearAllTimers();
    settleAdoptedVault(services);
    vi.advanceTimersByTime(60_000);
    const known = () => db.column('SELECT id FROM paired_devices ORDER BY id');
    expect(known()).toEqual(['new']);
    isKeyringOpen = true;
    vi.advanceTimersByTime(60_000);
    expect(known()).toEqual(['new', 'sender', 'stolen']);
    expect(services.notificationService.notify).toHaveBeenCalledOnce();
    expect(services.phoneLink.startForKnownPhones).toHaveBeenCalledOnce();
    expect([services.pendingPairings.exists(), vi.getTimerCount()]).toEqual([false, 0]);
  });
});

it('opens without a database where it has none, and never passes for the vault that it replaces', async () => {
  const stagedPath = join(stagingRootOf(paths.rootDir), 't', 'snapshot');
  stageVault(stagedPath);
  rmSync(join(stagedPath, 'config/korvano.db'));
  writeFileSync(paths.authFile, '{"vaultIdentity":{"vaultId":"this computer"}}');
  await applyReceivedVault(paths, KEYCHAIN);
  expect(JSON.parse(readFileSync(paths.authFile, 'utf8'))).toEqual({ of: 'the phone' });
});

it('is told of until the person has heard it', async () => {
  stageVault(join(stagingRootOf(paths.rootDir), 't', 'snapshot'));
  await applyReceivedVault(paths, KEYCHAIN);
  const notify = vi.fn().mockImplementationOnce(() => {
    throw new Error('the process ends here');
  });
  usingDatabase(new DatabaseHandle(paths.dbFile), (db) => {
    const settle = () => settleAdoptedVault({ ...servicesOf(db), notificationService: { notify } });
    expect(settle).toThrow('ends here');
    settle();
    settle();
  });
  expect(notify).toHaveBeenCalledTimes(2);
});

it('follows no marker that leads out of its own folder', async () => {
  const elsewhere = join(folder, 'papers');
  stageVault(elsewhere);
  await applyReceivedVault(paths, KEYCHAIN);
  expect(readFileSync(paths.authFile, 'utf8')).toContain('this computer');
  expect([existsSync(elsewhere), existsSync(markerPathOf(paths.rootDir))]).toEqual([true, false]);
});

it('what a phone left half-sent a day ago goes, and never a vault that waits', () => {
  let now = Date.now();
  const service = new VaultAdoptionService({ appPaths: paths, now: () => now });
  const root = stagingRootOf(paths.rootDir);
  const begin = () => service.beginTransfer({ totalBytes: 5 }, 'phone').transferId;
  const earlier = join(root, 'of-an-earlier-run');
  mkdirSync(earlier, { recursive: true });
  const old = begin();
  now += 90_000_000;
  const late = begin();
  service.removeUnfinished();
  expect(readdirSync(root)).toEqual([late]);
  expect(old).not.toBe(late);

  stageVault(join(root, 'waiting', 'snapshot'));
  now += 90_000_000;
  service.removeUnfinished();
  expect(readdirSync(root)).toEqual(['waiting']);
});

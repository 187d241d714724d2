import { existsSync, mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished, vi } from 'vitest';
import { takeFileLock } from '../../store/db/file-lock.ts';
import { type WipeServices, wipeAllData } from './wipe-all-data.ts';

it('holds the lock of the one instance until the end, and names it to nobody as a file that stays', async () => {
  const parent = mkdtempSync(join(tmpdir(), 'korvano-wipe-'));
  onTestFinished(() => rmSync(parent, { recursive: true }));
  const folder = join(parent, 'Korvano');
  mkdirSync(join(folder, 'korvano/vault'), { recursive: true });
  writeFileSync(join(folder, 'notes.txt'), '');
  takeFileLock(join(folder, 'instance.lock'));
  const atExit = vi.spyOn(process, 'once').mockReturnValue(process);
  onTestFinished(() => atExit.mockRestore());
  const done = () => {};
  const showError = vi.fn(async () => {});

  const answer = await wipeAllData({
    application: { ownsUserDataFolder: true, exit: done },
    appPaths: { rootDir: join(folder, 'korvano') },
    authService: { disableBiometric: done, lock: done },
    backupService: { assertNoBackupRunning: done },
    browserBridgeService: { stop: done },
    diagnosticLog: { stopAndDelete: done },
    dialogs: { showMessage: async () => 0, showError },
    documentStoreService: { close: done },
    googleDriveService: { revokeAndDisconnect: async () => {} },
    loginItems: { isSupported: () => false },
    nativeHostRegistration: { unregister: done },
    phoneLink: { stop: done },
    secureStorage: { forget: done },
  } as unknown as WipeServices);
  expect([answer, showError.mock.calls, readdirSync(folder)]).toEqual([
    { wiped: true },
    [],
    ['instance.lock'],
  ]);
  atExit.mock.lastCall?.[1]();
  expect(existsSync(folder)).toBe(false);
});

import { mkdirSync, mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished, vi } from 'vitest';
import { openTestStore } from '../../../store/testing/test-store.ts';
import { DATABASE_KEY } from '../../../store/testing/test-vault.ts';
import { PhoneSnapshot } from './phone-snapshot.ts';

it.each(['begun', 'finished'])('a lock leaves neither a copy that was just %s nor its key', async (stage) => {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-snapshots-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const { store } = openTestStore();
  const key = Uint8Array.from(DATABASE_KEY);
  const snapshot = new PhoneSnapshot({ dbFile: store.dbPath, databaseKey: () => key }, folder);
  const making = snapshot.refresh();
  if (stage === 'finished') {
    const isBegun = () => readdirSync(folder, { recursive: true }).length > 1;
    await vi.waitUntil(isBegun, { interval: 1, timeout: 60_000 });
    // The thread ends its work while this one hears nothing.
    Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 1_000);
  }
  snapshot.remove();
  await expect(making).rejects.toThrow();
  expect([readdirSync(folder), snapshot.path, key.some(Boolean)]).toEqual([[], null, false]);
});

it('what a killed application left is swept away, and never the copy of another that runs', () => {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-snapshots-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const [running, ended] = [process.ppid, 2 ** 30];
  for (const maker of [`${running}-a`, `${ended}-b`, 'c']) mkdirSync(join(folder, `korvano-sync-${maker}`));
  new PhoneSnapshot({ dbFile: '', databaseKey: () => null }, folder).sweep();
  expect(readdirSync(folder)).toEqual([`korvano-sync-${running}-a`]);
  new PhoneSnapshot({ dbFile: '', databaseKey: () => null }, join(folder, 'none')).sweep();
});

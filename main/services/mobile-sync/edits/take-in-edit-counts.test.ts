import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import type { Phone } from '../../../../tests/phone/phone.ts';
import { openVaultForPhones, type VaultForPhones } from '../../../../tests/phone/vault-with-phones.ts';
import { FIRST_SCREEN_MS } from '../../../background/after-first-screen.ts';
import { insertDocument } from '../../../store/testing/test-vault.ts';
import { takeInEditCounts } from './take-in-edit-counts.ts';

const IV = Buffer.from([3, ...new Uint8Array(12)]).toString('base64');
const TAG = Buffer.alloc(16).toString('base64');

let desktop: VaultForPhones;
let phone: Phone;
beforeEach(async () => {
  for (const level of ['info', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  desktop = await openVaultForPhones(onTestFinished);
  phone = await desktop.pairPhone();
});
afterEach(() => vi.useRealTimers());

const takeIn = () => takeInEditCounts(desktop.store, desktop.vault.paths.dataRoot);
const credentials = () => desktop.store.repositories.credentials;
const password = () => credentials().get('login')?.encryptedPayload.toString();

async function pushPassword(value: string, sequence: number): Promise<unknown> {
  const item = {
    id: 'login',
    encrypted_payload: Buffer.from(value).toString('base64'),
    iv: IV,
    tag: TAG,
    updated_at: new Date().toISOString(),
    key_version: 2,
    rev: 1,
    origin_device_id: 'phone-a',
    device_seq: sequence,
  };
  return (await phone.call('POST', '/vault-items/push', { items: [item] })).json['accepted'];
}

function changePasswordHere(value: string): void {
  const { updatedAt: _, deletedAt: __, ...row } = credentials().get('login')!;
  credentials().upsert({ ...row, encryptedPayload: Buffer.from(value) });
}

it('a password that is changed after a takeover stands against the phone’s old one', async () => {
  await pushPassword('old', 300);
  // The phone's vault knows nothing of this computer's count.
  desktop.store.db.run('DELETE FROM device_clock');
  takeIn();
  changePasswordHere('new');
  expect(await pushPassword('old', 300)).toBe(0);
  expect(password()).toBe('new');
});

it('a password that is changed after a restore stands against the phone’s old one', async () => {
  await pushPassword('first', 10);
  const backups = desktop.makeBackups();
  const { backupPath } = await backups.createBackup(join(desktop.vault.paths.rootDir, '..', 'drive'));
  await pushPassword('old', 300);
  phone.followTo(await desktop.reopenAfter(() => backups.restoreBackup(backupPath)));
  await phone.handshake();
  await phone.openSession({ withIdentity: true });
  changePasswordHere('new');
  expect(await pushPassword('old', 300)).toBe(0);
  expect(password()).toBe('new');
});

it('the counts of details are taken in as well, once, and a damaged one uses up nothing', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const { store, deviceClock, vault } = desktop;
  const core = (...counts: number[]) => ({
    fieldProvenance: Object.fromEntries(counts.map((sequence) => [`field${sequence}`, { sequence }])),
  });
  insertDocument(store.db, 'a', { device_seq: 900_000 });
  insertDocument(store.db, 'b', { device_seq: Number.MAX_SAFE_INTEGER });
  store.upsertDocumentAnnotation('a', 'metadata_core_v1', core(1_800_000, 2_500_000));
  store.upsertDocumentAnnotation('b', 'metadata_core_v1', core(9_000_000));
  takeIn();
  expect(deviceClock.current()).toBe(900_000);
  vi.advanceTimersByTime(FIRST_SCREEN_MS);
  vi.useRealTimers();
  await expect.poll(() => deviceClock.current()).toBe(2_500_000);
  await expect.poll(() => existsSync(join(vault.paths.dataRoot, '.korvano-edits-counted'))).toBe(true);
  store.db.run('UPDATE documents SET device_seq = 3000000');
  takeIn();
  expect(deviceClock.current()).toBe(2_500_000);
  expect(readdirSync(vault.paths.dataRoot)).not.toContain('.korvano-edits-counted.writing');
});

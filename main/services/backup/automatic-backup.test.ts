import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { NotificationService } from '../../notifications/notification-service.ts';
import {
  createReminderNotifier,
  type ReminderNotifier,
  type ReminderNotifierServices,
} from '../../notifications/reminder-notifier.ts';
import { openTestStore } from '../../store/testing/test-store.ts';
import { SettingsService } from '../settings/settings-service.ts';

const DAY = 86_400_000;
const START = Date.parse('2026-01-01T10:00:00.000Z');

let drive: string;
beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.useFakeTimers({ toFake: ['Date'], now: START });
  drive = mkdtempSync(join(tmpdir(), 'korvano-drive-'));
  onTestFinished(() => {
    vi.useRealTimers();
    rmSync(drive, { recursive: true, force: true });
  });
});

/** A vault whose first backup is verified, and what a run of the application over it does. */
function openVault(createBackup: () => Promise<object>) {
  const { store } = openTestStore();
  const settingsService = new SettingsService(store);
  settingsService.updateSection('backup', { autoBackupEnabled: true, autoBackupDir: drive });
  const authService = { isUnlocked: () => true };
  const startedAt = new Date().toISOString();
  for (const operation of ['backup', 'verify'])
    store.recordBackupRun({ operation, status: 'completed', startedAt, destinationLabel: 'first' });
  /** What was known of each try when it was told. */
  const ended: unknown[] = [];
  const services = {
    authService,
    settingsService,
    documentStoreService: store,
    notificationService: new NotificationService({
      documentStoreService: store,
      settingsService,
      authService,
    }),
    backupService: { createBackup, verifyBackupSource: async () => ({ databaseIntegrity: 'ok' }) },
    onBackupEnded: () => ended.push(store.getBackupHealth().failedAutomatic?.errorCode),
    reminderService: { runReminderSweep: () => {} },
    emailAlertsService: { drain: async () => {}, getStatus: () => ({}) },
    documentReminderDispatchService: { runDueReminderSweep: () => {} },
  } as unknown as ReminderNotifierServices;
  /** The day on which each notice was raised, counted from the first backup. */
  const told = () =>
    store
      .listNotifications({ limit: 200, includeDismissed: true })
      .map(({ title, createdAt }) => `${Math.round((Date.parse(createdAt) - START) / DAY)} ${title}`)
      .reverse();
  return { store, told, ended, start: () => createReminderNotifier(services) };
}

const settled = () => new Promise((resolve) => setImmediate(resolve));
const everyThirtyDays = Array.from({ length: 12 }, (_, index) => `${30 * (index + 1)} Your backup is due`);

test.each([
  ['one run of a year', 3, false],
  ['a run of a few minutes each day', 1, true],
])('in %s a drive that is gone is told of every thirty days', async (_name, sweepsADay, isClosedDaily) => {
  rmSync(drive, { recursive: true });
  const { store, told, start } = openVault(vi.fn());
  let notifier = start();
  for (let time = START; time < START + 365 * DAY; time += DAY / sweepsADay) {
    vi.setSystemTime(time);
    if (isClosedDaily) notifier = start();
    notifier.runSweep();
    await settled();
  }
  expect(told()).toEqual(['0 Automatic backup failed', ...everyThirtyDays]);
  // How old the backup was at earlier times is no news any more.
  expect(store.listNotifications().map(({ body }) => body)).toEqual([
    'The last recorded backup is 360 days old.',
    expect.stringContaining('Reconnect the drive or choose another folder.'),
  ]);
  expect(store.getBackupHealth().failedAutomatic?.errorCode).toBe('Automatic backup folder is unavailable.');
});

test('that a backup failed is told no more once one is written, be it by the next run of the application', async () => {
  const createBackup = vi
    .fn(async () => ({ backupPath: join(drive, 'b'), formatVersion: 2, fileCount: 1, totalBytes: 1 }))
    .mockRejectedValueOnce(new Error('There is no room on the drive.'));
  const { store, start } = openVault(createBackup);
  for (const told of [['Automatic backup failed'], []]) {
    start().runSweep();
    await settled();
    expect(store.listNotifications().map(({ title }) => title)).toEqual(told);
  }
});

test('who closes Korvano during each backup learns in a year that there is none', async () => {
  let end: (error: Error) => void = () => {};
  const { store, told, start } = openVault(
    () =>
      new Promise((_resolve, reject) => {
        end = reject;
      }),
  );
  for (let time = START; time < START + 365 * DAY; time += DAY) {
    vi.setSystemTime(time);
    const notifier: ReminderNotifier = start();
    notifier.runSweep();
    vi.setSystemTime(time + 60_000);
    notifier.noteCutOffBackup();
    end(new Error('The work was stopped.'));
    await settled();
  }
  expect(told()).toEqual(everyThirtyDays);
  const runs = store.listBackupRuns(100);
  expect(new Set(runs.map(({ errorCode }) => errorCode))).toEqual(
    new Set(['Korvano was closed before it was finished.']),
  );
});

test.each([
  [
    'The drive with DRIVE is full. No backup was left there.',
    'The drive with DRIVE is full.',
    'The drive with DRIVE is full. No backup was left there.',
  ],
  [
    'EACCES: permission denied',
    'EACCES: permission denied',
    'Check that the backup folder is still available.',
  ],
])('a failure says why: %s', async (message, kept, toldReason) => {
  drive = join(drive, 'Dr. Ada');
  mkdirSync(drive);
  const { store, ended, start } = openVault(async () => {
    throw new Error(message.replace('DRIVE', drive));
  });
  start().runSweep();
  await settled();
  expect(ended).toEqual([kept.replace('DRIVE', drive)]);
  expect(store.listNotifications()[0]?.body).toBe(
    `Korvano could not write your automatic backup. ${toldReason.replace('DRIVE', drive)}`,
  );
});

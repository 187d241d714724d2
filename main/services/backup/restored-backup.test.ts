/*
 * Checks, against a test store, what a vault records about the backup it was restored from and
 * what it tells of missing files. The tests write the note with `noteRestoredBackup` and settle it
 * as the first unlock would, also after a failure halfway and with a note that was settled before.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { openTestStore } from '../../store/testing/test-store.ts';
import { insertDocument } from '../../store/testing/test-vault.ts';
import { noteRestoredBackup, recordRestoredBackup, settleRestoredBackup } from './restored-backup.ts';

const BACKUP = {
  backupPath: '/drive/korvano-backup',
  createdAt: '2026-01-02T03:04:05.000Z',
  verifiedAt: '2026-02-01T00:00:00.000Z',
  formatVersion: 3,
  fileCount: 7,
  totalBytes: 70,
  leftOut: [],
  isMended: false,
};

test('a restored vault knows the backup that it came from, as old as it is', () => {
  const { store } = openTestStore();
  // Neither a backup with files left out nor a mended one is recorded as a good backup, so the
  // store still knows of none.
  recordRestoredBackup(store, { ...BACKUP, leftOut: ['vault/lost.enc'] });
  recordRestoredBackup(store, { ...BACKUP, isMended: true });
  expect(store.getBackupHealth().latestBackup).toBeNull();
  const root = mkdtempSync(join(tmpdir(), 'korvano-restored-'));
  onTestFinished(() => rmSync(root, { recursive: true }));
  noteRestoredBackup(root, BACKUP);
  const services = { documentStoreService: store, notificationService: { notify: vi.fn() } };
  settleRestoredBackup(services as never, root);
  // The backup counts from when it was made, not from the later `verifiedAt` of the restore.
  expect(store.getBackupHealth()).toMatchObject({
    healthy: true,
    latestBackup: { completedAt: BACKUP.createdAt, destinationLabel: 'korvano-backup' },
  });
});

test('what a backup lacked is told until it was heard, once for each restore', () => {
  const { store } = openTestStore();
  insertDocument(store.db, 'passport');
  const root = mkdtempSync(join(tmpdir(), 'korvano-restored-'));
  onTestFinished(() => rmSync(root, { recursive: true }));
  const { vaultFileName } = store.listDocuments()[0] ?? {};
  const backup = { ...BACKUP, leftOut: [`vault/${vaultFileName}`] };
  // Passes notices on to the store, so `told` counts those that are kept there and not the calls.
  const notify = vi.fn((notice) => store.createNotification(notice));
  const services = { documentStoreService: store, notificationService: { notify } };
  const told = () => store.listNotifications({ types: ['backup_files_missing'] }).length;

  noteRestoredBackup(root, backup);
  notify.mockImplementationOnce(() => {
    throw new Error('the process ends here');
  });
  // The error leaves before the note is removed, so the next call finds it and tells everything.
  expect(() => settleRestoredBackup(services as never, root)).toThrow('ends here');
  settleRestoredBackup(services as never, root);
  expect(told()).toBe(1);

  // One that ended before the note was gone.
  noteRestoredBackup(root, backup);
  settleRestoredBackup(services as never, root);
  expect(told()).toBe(1);
  // A new `verifiedAt` makes it another restore, so the same missing file is told again.
  noteRestoredBackup(root, { ...backup, verifiedAt: '2026-03-01T00:00:00.000Z' });
  settleRestoredBackup(services as never, root);
  expect(told()).toBe(2);
});

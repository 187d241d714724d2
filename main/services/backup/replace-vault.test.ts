import { expect, test } from 'vitest';
import { openTestStore } from '../../store/testing/test-store.ts';
import { recordRestoredBackup } from './replace-vault.ts';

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
  recordRestoredBackup(store, { ...BACKUP, leftOut: ['vault/lost.enc'] });
  recordRestoredBackup(store, { ...BACKUP, isMended: true });
  expect(store.getBackupHealth().latestBackup).toBeNull();
  recordRestoredBackup(store, BACKUP);
  expect(store.getBackupHealth()).toMatchObject({
    healthy: true,
    latestBackup: { completedAt: BACKUP.createdAt, destinationLabel: 'korvano-backup' },
  });
});

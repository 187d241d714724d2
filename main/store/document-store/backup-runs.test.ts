import type { BackupRun } from '@korvano/shared/bridge/backup.ts';
import { expect, test } from 'vitest';
import { openTestStore } from '../testing/test-store.ts';

test('a run is completed under its id, and keeps what was said at its start', () => {
  const { store } = openTestStore();
  const started = store.recordBackupRun({ destinationLabel: 'x'.repeat(300), formatVersion: 0 });
  expect(started).toMatchObject({ operation: 'backup', status: 'started', formatVersion: 1, fileCount: 0 });
  const completed = store.recordBackupRun({
    id: started.id,
    operation: 'verify',
    status: 'completed',
    formatVersion: 3,
    startedAt: '2030-01-01',
    fileCount: 7,
  });
  expect(completed).toEqual({ ...started, status: 'completed', fileCount: 7 });
  expect(completed.destinationLabel).toHaveLength(240);
});

const day = (number: number) => `2026-01-${String(number).padStart(2, '0')}T00:00:00.000Z`;

test.each<[name: string, healthy: boolean, runs: Partial<BackupRun>[]]>([
  ['nothing', false, []],
  ['a backup that nobody verified', false, [{ completedAt: day(2) }]],
  [
    'a backup verified at the same time',
    true,
    [{ completedAt: day(2) }, { operation: 'verify', verifiedAt: day(2) }],
  ],
  [
    'a backup after the verification',
    false,
    [{ completedAt: day(3) }, { operation: 'verify', verifiedAt: day(2) }],
  ],
  [
    'a failed backup after a verified one',
    true,
    [
      { completedAt: day(2) },
      { operation: 'verify', completedAt: day(3) },
      { status: 'failed', completedAt: day(4) },
    ],
  ],
  [
    'a verification of another backup',
    false,
    [
      { completedAt: day(2), destinationLabel: 'auto:new' },
      { operation: 'verify', verifiedAt: day(3), destinationLabel: 'old' },
    ],
  ],
  [
    'an automatic backup that was read',
    true,
    [
      { completedAt: day(2), destinationLabel: 'auto:new' },
      { operation: 'verify', verifiedAt: day(3), destinationLabel: 'new' },
    ],
  ],
  ['a time that is none', false, [{ completedAt: 'soon' }, { operation: 'verify', verifiedAt: day(2) }]],
])('with %s the backups are healthy: %s', (_name, healthy, runs) => {
  const { store } = openTestStore();
  for (const run of runs) store.recordBackupRun({ status: 'completed', startedAt: day(1), ...run });
  expect(store.getBackupHealth()).toMatchObject({ healthy, runs: { length: runs.length } });
});

test('neither fifty failures nor a clock that ran ahead hide the latest good backup', () => {
  const { store } = openTestStore();
  const completed = (id: string, startedAt: string) =>
    store.recordBackupRun({ id, status: 'completed', startedAt, completedAt: startedAt });
  completed('ahead', new Date(Date.now() + 90 * 86_400_000).toISOString());
  expect(store.getBackupHealth().latestBackup?.id).toBe('ahead');
  completed('good', day(2));
  for (let run = 0; run < 60; run++) store.recordBackupRun({ status: 'failed', startedAt: day(3) });
  expect(store.getBackupHealth()).toMatchObject({ latestBackup: { id: 'good' }, runs: { length: 10 } });
});

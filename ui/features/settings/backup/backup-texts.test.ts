/*
 * Checks the sentences about backups against a fixed clock, mostly at the borders where one
 * wording changes to another. Small builders make runs and health records with just the fields
 * that the functions read. The cases cover age, missing proof, the next automatic backup,
 * verification results and the percentage of a phase.
 */
import type { BackupHealth, BackupRun } from '@korvano/shared/bridge/backup.ts';
import { expect, test } from 'vitest';
import { describeBackupHealth, describeNextBackup, describeVerification, shareOf } from './backup-texts.ts';

/**
 * Without a zone this is read as local time, like the dates with a time below, so the calendar
 * days come out the same wherever the tests run.
 */
const NOW = Date.parse('2026-06-30T12:00:00');
/**
 * The cast lets a run have only its two times.
 */
const run = (completedAt: string) => ({ completedAt, startedAt: completedAt }) as BackupRun;
const health = (backup?: string, verification?: string): BackupHealth => ({
  latestBackup: backup ? run(backup) : null,
  latestAutomatic: null,
  failedAutomatic: null,
  latestVerification: verification ? run(verification) : null,
  healthy: false,
  runs: [],
});

// May 31 is 30 days before June 30 and still counts as fresh, May 30 is 31 and does not. June 29
// at 23:00 is only 13 hours back but already another day. A date in the future is told as today,
// and one that cannot be parsed proves nothing.
test.each([
  [health(), 'No successful backup recorded'],
  [health('2026-05-31T12:00:00', '2026-05-31T12:00:00'), 'Recovery is verified'],
  [health('2026-05-30T12:00:00', '2026-06-01T12:00:00'), 'Backup is getting old'],
  [health('2026-06-29T12:00:00', '2026-06-29T11:59:00'), 'Latest backup has not been verified'],
  [health('2026-07-02T12:00:00'), 'The last backup was made today.'],
  [health('2026-06-29T23:00:00'), 'The last backup was made 1 day ago.'],
  [health('2026-06-29T12:00:00', 'never'), 'Latest backup has not been verified'],
])('the health of backups %#', (given, text) => {
  const { title, detail } = describeBackupHealth(given, 'loaded', '', NOW);
  expect(`${title} ${detail}`).toContain(text);
});

test('the next automatic backup is counted from the last one of its kind', () => {
  const next = (last: string | null) =>
    describeNextBackup({ latestAutomatic: last ? run(last) : null, failedAutomatic: null }, 7, NOW);
  // June 28 plus 7 days.
  expect(next('2026-06-28T12:00:00')).toContain('Jul 5, 2026');
  const due = 'The next one comes in a few minutes.';
  // No backup yet, one long overdue, and one dated a year ahead all count as due now.
  expect([next(null), next('2026-06-01T12:00:00'), next('2027-06-01T12:00:00')]).toEqual([due, due, due]);
});

test.each([
  [
    'The drive with /stick is full.',
    'The last one failed: The drive with /stick is full. Korvano tries again by itself.',
  ],
  ['EACCES: permission denied', 'The last one failed. Korvano tries again by itself.'],
])('after a failure nobody promises a day: %s', (errorCode, text) => {
  const latestAutomatic = run('2026-06-28T12:00:00');
  expect(
    describeNextBackup({ latestAutomatic, failedAutomatic: { ...latestAutomatic, errorCode } }, 7, NOW),
  ).toBe(text);
});

test('what could not be read claims no backup', () => {
  // The health given here does hold a backup; the failed state must win over it.
  expect(describeBackupHealth(health('2026-06-29'), 'failed')).toMatchObject({
    tone: 'danger',
    title: 'Could not check',
  });
});

test('a verification tells what was left out', () => {
  expect(describeVerification({ fileCount: 12, databaseIntegrity: 'ok', unlisted: ['a', 'b'] })).toBe(
    'Backup verified: 12 files, all checksums intact. The database opened and is sound. 2 files not listed in the manifest were ignored: a, b.',
  );
  expect(describeVerification({ fileCount: 1, unlisted: ['a'] })).toBe(
    'Backup verified: 1 file, database check complete. 1 file not listed in the manifest was ignored: a.',
  );
  expect(describeVerification({})).toBe('Backup verified: 0 files, database check complete.');
});

test('a phase that the scale does not know is no progress', () => {
  // Two of seven steps are 28.6 percent, six of seven are 85.7, and an unknown phase has index -1,
  // which gives 0.
  expect(['copying_config', 'encrypting', 'other'].map((phase) => shareOf({ phase }))).toEqual([29, 86, 0]);
});

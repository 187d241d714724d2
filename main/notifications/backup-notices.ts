import type { BackupHealth, BackupRun } from '@korvano/shared/bridge/backup.ts';
import type { NewNotification } from '../store/notification-repository.ts';

const ABOUT_BACKUPS = { severity: 'warning', route: '/settings?section=backup-recovery' } as const;

const DAY_MS = 86_400_000;

/** When a backup was done; a run without an end counts from its start. */
const timeOf = (run: BackupRun): string => run.completedAt ?? run.startedAt;

/** Whole days since the latest backup; infinite without one. */
export function backupAgeDays({ latestBackup }: BackupHealth, now: Date): number {
  if (!latestBackup) return Number.POSITIVE_INFINITY;
  return Math.max(0, Math.floor((now.getTime() - Date.parse(timeOf(latestBackup))) / DAY_MS));
}

/** What the person has to be reminded of: to make a backup, and to have it proved. */
export function backupNotices(health: BackupHealth, reminderDays: number, now: Date): NewNotification[] {
  const { latestBackup, healthy } = health;
  if (!latestBackup)
    return [
      {
        ...ABOUT_BACKUPS,
        type: 'backup_reminder',
        title: 'Create your first backup',
        body: 'Your local vault does not have a recorded recovery copy yet.',
        dedupeKey: `backup-reminder:none:${now.toISOString().slice(0, 7)}`,
        payload: { reason: 'missing_backup', reminderDays },
      },
    ];
  const notices: NewNotification[] = [];
  const age = backupAgeDays(health, now);
  if (age >= reminderDays)
    notices.push({
      ...ABOUT_BACKUPS,
      type: 'backup_reminder',
      title: 'Your backup is due',
      body: `The last recorded backup is ${age} ${age === 1 ? 'day' : 'days'} old.`,
      dedupeKey: `backup-reminder:${latestBackup.id}:${reminderDays}`,
      payload: { reason: 'backup_due', backupAgeDays: age, reminderDays },
    });
  if (!healthy)
    notices.push({
      ...ABOUT_BACKUPS,
      type: 'backup_verification_reminder',
      title: 'Verify your latest backup',
      body: 'A backup is only recovery-ready after its authentication, checksums, and database integrity pass.',
      dedupeKey: `backup-verification:${latestBackup.id}`,
      payload: { reason: 'verification_due' },
    });
  return notices;
}

/** One for all failures between two good backups. */
export function automaticBackupFailedNotice(
  latestBackupId: string | undefined,
  message: string,
): NewNotification {
  return {
    ...ABOUT_BACKUPS,
    type: 'backup_failed',
    title: 'Automatic backup failed',
    body: 'Korvano could not write your automatic backup. Check that the backup folder is still available.',
    dedupeKey: `backup-auto-failed:${latestBackupId ?? 'none'}`,
    payload: { reason: 'auto_backup_failed', message },
  };
}

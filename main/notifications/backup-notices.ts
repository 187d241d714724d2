import type { BackupHealth, BackupRun } from '@korvano/shared/bridge/backup.ts';
import { isSentence } from '@korvano/shared/text/is-sentence.ts';
import type { NewNotification } from '../store/notification-repository.ts';

const ABOUT_BACKUPS = { severity: 'warning', route: '/settings?section=backup-recovery' } as const;

const DAY_MS = 86_400_000;
/** A vault that has just got its first papers is still being set up. */
const DAYS_BEFORE_FIRST = 1;

/** When a backup was done; a run without an end counts from its start. */
const timeOf = (run: BackupRun): string => run.completedAt ?? run.startedAt;

/** Whole days; infinite for a time that is yet to come, which a clock that ran ahead has noted down. */
function daysSince(time: string, now: Date): number {
  const days = Math.floor((now.getTime() - Date.parse(time)) / DAY_MS);
  return days < -1 ? Number.POSITIVE_INFINITY : Math.max(0, days);
}

/** Infinite when there is none, or none with a time to go by. */
export function backupAgeDays(backup: BackupRun | null, now: Date): number {
  return backup ? daysSince(timeOf(backup), now) : Number.POSITIVE_INFINITY;
}

export interface BackupState {
  readonly health: BackupHealth;
  /** When the first thing came that the vault holds; null while it is empty. Asked for only without any backup. */
  readonly getFilledSince: () => string | null;
  readonly reminderDays: number;
}

/** The types of `backupNotices`. */
export const BACKUP_REMINDERS: readonly string[] = ['backup_reminder', 'backup_verification_reminder'];

/** What the person has to be reminded of: to make a backup, and to have it proved. */
export function backupNotices(state: BackupState, now: Date): NewNotification[] {
  const { latestBackup, healthy } = state.health;
  if (!latestBackup) return firstBackupNotices(state, now);
  const { reminderDays } = state;
  const notices: NewNotification[] = [];
  const age = backupAgeDays(latestBackup, now);
  const period = Number.isFinite(age) ? Math.floor(age / reminderDays) : monthOf(now);
  if (age >= reminderDays)
    notices.push({
      ...ABOUT_BACKUPS,
      type: 'backup_reminder',
      title: 'Your backup is due',
      body: Number.isFinite(age)
        ? `The last recorded backup is ${age} ${age === 1 ? 'day' : 'days'} old.`
        : 'The last recorded backup has a date that is yet to come, so nobody knows how old it is.',
      dedupeKey: `backup-reminder:${latestBackup.id}:${reminderDays}:${period}`,
      payload: {
        reason: 'backup_due',
        backupAgeDays: Number.isFinite(age) ? age : null,
        reminderDays,
      },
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

const monthOf = (now: Date): string => now.toISOString().slice(0, 7);

function firstBackupNotices({ getFilledSince, reminderDays }: BackupState, now: Date): NewNotification[] {
  const filledSince = getFilledSince();
  if (!filledSince || daysSince(filledSince, now) < DAYS_BEFORE_FIRST) return [];
  return [
    {
      ...ABOUT_BACKUPS,
      type: 'backup_reminder',
      title: 'Create your first backup',
      body: 'Your local vault does not have a recorded recovery copy yet.',
      dedupeKey: `backup-reminder:none:${monthOf(now)}`,
      payload: { reason: 'missing_backup', reminderDays },
    },
  ];
}

/** The type of `automaticBackupFailedNotice`. */
export const BACKUP_FAILED = 'backup_failed';

/** One for all failures between two good backups. */
export function automaticBackupFailedNotice(
  latestBackupId: string | undefined,
  message: string,
): NewNotification {
  const reason = isSentence(message) ? message : 'Check that the backup folder is still available.';
  return {
    ...ABOUT_BACKUPS,
    type: BACKUP_FAILED,
    title: 'Automatic backup failed',
    body: `Korvano could not write your automatic backup. ${reason}`,
    dedupeKey: `backup-auto-failed:${latestBackupId ?? 'none'}`,
    payload: { reason: 'auto_backup_failed', message },
  };
}

/** After a new password or recovery key, for what it could not be put on. */
export function formerVaultsNotice(count: number, change: number): NewNotification {
  return {
    ...ABOUT_BACKUPS,
    type: 'former_vaults_kept',
    title: 'An old password or recovery key still works',
    body: `${count === 1 ? 'An earlier vault that is' : `${count} earlier vaults that are`} kept on this computer can be opened with it. You can remove ${count === 1 ? 'it' : 'them'} in Settings, Backup.`,
    dedupeKey: `former-vaults:${change}`,
    payload: { reason: 'former_vaults_kept' },
  };
}

const NAMED = 3;

/** After a restore that had to do without damaged files. Once for each, however often it is told. */
export function documentsWithoutFilesNotice(names: readonly string[], restoredAt: string): NewNotification {
  const isOne = names.length === 1;
  const more = names.length - NAMED;
  const named = [...names.slice(0, NAMED), ...(more > 0 ? [`${more} more`] : [])].join(', ');
  return {
    ...ABOUT_BACKUPS,
    severity: 'danger',
    type: 'backup_files_missing',
    title: isOne ? '1 document has no file' : `${names.length} documents have no file`,
    body: `Damaged in the backup: ${named}. ${isOne ? 'Its details are here. Import this paper again, or look for it' : 'Their details are here. Import these papers again, or look for them'} in another backup.`,
    route: '/vault',
    dedupeKey: `backup-files-missing:${restoredAt}`,
    payload: { reason: 'damaged_in_backup' },
  };
}

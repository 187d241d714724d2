/*
 * Turns backup records into the words, tones and percentages that the settings page shows. The
 * functions are pure: the clock comes in as `now`, so a test can fix it. Health is judged in
 * calendar days, while the next automatic backup is counted in milliseconds from the last
 * automatic one. Verification results are put together from sentences looked up by code, and codes
 * without a sentence have a fallback or are left out.
 */
import type {
  BackupHealth,
  BackupProgressEvent,
  BackupRun,
  BackupVerification,
} from '@korvano/shared/bridge/backup.ts';
import { isSentence } from '@korvano/shared/text/is-sentence.ts';
import { dayNumber, localDay } from '@korvano/shared/time/calendar-days.ts';
import type { Tone } from '../../../components/tones.ts';
import { countOf, formatDate, formatDateTime } from '../../shared/formats.ts';

export type LoadState = 'loading' | 'failed' | 'loaded';

export interface HealthLine {
  readonly tone: Tone;
  readonly title: string;
  readonly detail: string;
}

const DAY_MS = 86_400_000;
/**
 * A backup of exactly this age is still fresh.
 */
const OLD_AFTER_DAYS = 30;

/**
 * Counts calendar days in local time, so 23:00 yesterday is one day ago at noon, not zero.
 */
const dayNumberOf = (time: number | string) => dayNumber(localDay(new Date(time)));
const timeOfBackup = ({ completedAt, startedAt }: BackupRun) => completedAt ?? startedAt;
/**
 * The moment of the check itself comes first; the times of the run stand in when it is absent.
 */
const timeOfProof = ({ verifiedAt, completedAt, startedAt }: BackupRun) =>
  verifiedAt ?? completedAt ?? startedAt;

/** Whether the person could get their vault back today, in one line. */
export function describeBackupHealth(
  health: BackupHealth | null,
  state: LoadState,
  error = '',
  now = Date.now(),
): HealthLine {
  // The order of the checks matters: while loading or after a failure `health` may be null or out
  // of date, and must not be read as "no backup".
  if (state === 'loading')
    return { tone: 'neutral', title: 'Checking', detail: 'Reading this vault’s backup history.' };
  if (state === 'failed')
    return {
      tone: 'danger',
      title: 'Could not check',
      detail:
        error ||
        'Backup health could not be read, so this page cannot say whether a usable backup exists. Nothing here has changed your vault.',
    };
  const latest = health?.latestBackup;
  if (!latest)
    return {
      tone: 'warning',
      title: 'No successful backup recorded',
      detail:
        'Create and verify an encrypted backup before relying on this vault for irreplaceable documents.',
    };
  const backedUpAt = timeOfBackup(latest);
  // A backup dated ahead of the clock would give a negative number, so it counts as made today.
  const days = Math.max(0, dayNumberOf(now) - dayNumberOf(backedUpAt));
  const provenAt = health.latestVerification && timeOfProof(health.latestVerification);
  // Only a verification at or after the backup counts, since an older one was of something else.
  // The negated `>=` also catches dates that cannot be parsed: a comparison with NaN is false, so
  // they end up as not verified.
  if (!provenAt || !(Date.parse(provenAt) >= Date.parse(backedUpAt)))
    return {
      tone: 'warning',
      title: 'Latest backup has not been verified',
      detail: `The last backup was made ${days === 0 ? 'today' : `${countOf(days, 'day')} ago`}. Verify this backup for a healthy recovery status.`,
    };
  const isOld = days > OLD_AFTER_DAYS;
  return {
    tone: isOld ? 'warning' : 'success',
    title: isOld ? 'Backup is getting old' : 'Recovery is verified',
    detail: `Last backup: ${formatDateTime(backedUpAt)}. Last verification: ${formatDateTime(provenAt)}.`,
  };
}

/** When Korvano writes its next backup by itself. One that is due comes within minutes, in an open vault, unless it fails. */
export function describeNextBackup(
  { latestAutomatic, failedAutomatic }: Pick<BackupHealth, 'latestAutomatic' | 'failedAutomatic'>,
  intervalDays: number,
  now = Date.now(),
): string {
  if (failedAutomatic) {
    // Only a reason that is a whole sentence is shown, and it brings its own full stop. A raw code
    // such as "EACCES: permission denied" is left out.
    const reason = failedAutomatic.errorCode ?? '';
    return `The last one failed${isSentence(reason) ? `: ${reason}` : '.'} Korvano tries again by itself.`;
  }
  // NaN makes both comparisons below false, so without an automatic backup the text says that one
  // is due.
  const last = latestAutomatic ? Date.parse(timeOfBackup(latestAutomatic)) : Number.NaN;
  // An interval of 0 or less counts as one day. With 7 days, a backup of June 28 at noon leads to
  // July 5 at noon.
  const next = last + Math.max(1, intervalDays) * DAY_MS;
  // A backup from the future was made while the clock ran ahead.
  return next > now && last <= now + DAY_MS
    ? `The next one comes on ${formatDate(new Date(next).toISOString())}.`
    : 'The next one comes in a few minutes.';
}

const DATABASE_SENTENCES: Readonly<Record<string, string>> = {
  ok: 'The database opened and is sound.',
  missing: 'It holds no database.',
  unreadable: 'Its database belongs to another vault or password, so it could not be looked into.',
  not_available: 'The database could not be looked into on this computer.',
};

const PROOF_SENTENCES: Readonly<Record<string, string>> = {
  later: 'Whether it is as Korvano wrote it shows when it is first unlocked.',
  none: 'Nothing proves who wrote it.',
};

export function describeVerification({
  fileCount,
  databaseIntegrity,
  proof = 'proven',
  unlisted,
}: Partial<BackupVerification>): string {
  const files = countOf(fileCount ?? 0, 'file');
  const check = databaseIntegrity ?? 'complete';
  // Undefined for a code that is not in the table; the code itself then goes into the sentence.
  const sentence = DATABASE_SENTENCES[check];
  const verdict = sentence
    ? `Backup verified: ${files}, all checksums intact. ${sentence}`
    : `Backup verified: ${files}, database check ${check}.`;
  // The default `proven` has no sentence, so nothing is said about it. An empty list gives 0,
  // which the filter drops too.
  return [verdict, PROOF_SENTENCES[proof], unlisted?.length && describeUnlisted(unlisted)]
    .filter(Boolean)
    .join(' ');
}

export function describeUnlisted(names: readonly string[]): string {
  // For ['a', 'b'] this gives "2 files not listed in the manifest were ignored: a, b."
  return `${countOf(names.length, 'file')} not listed in the manifest ${names.length === 1 ? 'was' : 'were'} ignored: ${names.join(', ')}.`;
}

/** The main process sends some of them. */
const PHASES = [
  'preparing',
  'copying_config',
  'copying_vault',
  'copying_versions',
  'compressing',
  'encrypting',
  'done',
];

/** Of a backup that is being made. One that is `done` is still read back, which nobody can say the end of. */
export type BackupProgress =
  BackupProgressEvent | { readonly phase: 'done'; readonly message: BackupProgressEvent['message'] };

/** How far a backup is, in percent. */
export function shareOf({ phase }: { readonly phase: string }): number {
  // The position in the list counts from one, so `done` gives 100.
  return Math.round(((PHASES.indexOf(phase) + 1) / PHASES.length) * 100);
}

import { statSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import type { KnownSettings } from '@korvano/shared/bridge/settings.ts';
import { automaticBackupFailedNotice } from '../../notifications/backup-notices.ts';
import type { NotificationService } from '../../notifications/notification-service.ts';
import { AUTOMATIC } from '../../store/document-store/backup-runs.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { SettingsService } from '../settings/settings-service.ts';
import type { BackupService } from './backup-service.ts';
import { isMounted, mountOf } from './drive-of-folder.ts';

const DAY_MS = 86_400_000;
const DEFAULT_INTERVAL_DAYS = 7;
/** After the first failure, and after every later one. */
const AUTO_BACKUP_RETRY_MS = [3_600_000, DAY_MS] as const;

const CUT_OFF = 'Korvano was closed before it was finished.';
/** What the history keeps of a reason. */
const REASON_LENGTH = 120;

export interface AutomaticBackupServices {
  readonly backupService: Pick<BackupService, 'createBackup' | 'verifyBackupSource'>;
  readonly documentStoreService: Pick<DocumentStoreService, 'recordBackupRun' | 'getBackupHealth'>;
  readonly notificationService: Pick<NotificationService, 'notify'>;
  readonly settingsService: Pick<SettingsService, 'updateSection'>;
  /** Told after each try, whatever came of it. */
  readonly onBackupEnded: () => void;
}

/** Writes the backups that the person has asked for once and for all, one at a time, and tells when they fail. */
export class AutomaticBackup {
  readonly #services: AutomaticBackupServices;
  /** Null while none is being written. */
  #runningSince: string | null = null;
  #isCutOff = false;
  #failures = 0;
  #retryAt = 0;
  /** Of the latest attempt. */
  #folder = '';

  constructor(services: AutomaticBackupServices) {
    this.#services = services;
  }

  get isRunning(): boolean {
    return this.#runningSince !== null;
  }

  /** The age is that of the latest automatic backup: one by hand may lie elsewhere. Resolves when the backup has ended, if one was due; never rejects. */
  async runIfDue(settings: KnownSettings['backup'], ageDays: number): Promise<void> {
    const folder = (settings.autoBackupDir ?? '').trim();
    const interval = Math.max(1, settings.autoBackupIntervalDays || DEFAULT_INTERVAL_DAYS);
    if (settings.autoBackupEnabled !== true || !folder || ageDays < interval) return;
    if (folder !== this.#folder) [this.#failures, this.#retryAt] = [0, 0];
    if (this.isRunning || this.#mustWait()) return;
    this.#runningSince = new Date().toISOString();
    this.#folder = folder;
    try {
      await this.#backUp(folder, settings.autoBackupMount);
      [this.#failures, this.#retryAt] = [0, 0];
    } catch (error) {
      if (!this.#isCutOff) this.#failed(folder, (error as Error)?.message || 'unknown error');
    } finally {
      this.#runningSince = null;
      this.#services.onBackupEnded();
    }
  }

  /**
   * For a quit that has ended what was being written: the next start begins it again, and a person who never has Korvano open
   * for long enough is to learn why there is no backup. At its start a run is not noted, because the backup would hold that.
   */
  noteCutOff(): void {
    if (!this.#runningSince || this.#isCutOff) return;
    this.#isCutOff = true;
    // One that proves to be whole all the same is noted as later.
    const startedAt = this.#runningSince;
    this.#record(this.#folder, { status: 'failed', startedAt, errorCode: CUT_OFF });
  }

  /** A wait longer than any that is ever set comes from a clock that was put back meanwhile. */
  #mustWait(): boolean {
    const wait = this.#retryAt - Date.now();
    return wait > 0 && wait <= DAY_MS;
  }

  async #backUp(folder: string, mount: string | null | undefined): Promise<void> {
    const isThere =
      statSync(folder, { throwIfNoEntry: false })?.isDirectory() && (!mount || isMounted(mount));
    if (!isThere)
      throw new Error(
        'Automatic backup folder is unavailable. Reconnect the drive or choose another folder.',
      );
    const { backupPath, formatVersion, fileCount, totalBytes } =
      await this.#services.backupService.createBackup(folder, { mount, requireExistingDestination: true });
    // Chosen when nobody noted its drive yet.
    if (mount === undefined)
      this.#services.settingsService.updateSection('backup', { autoBackupMount: mountOf(folder) });
    const writtenAt = new Date().toISOString();
    // One that can't be read is none.
    const { databaseIntegrity } = await this.#services.backupService.verifyBackupSource(backupPath);
    const run = { status: 'completed', formatVersion, fileCount, totalBytes };
    this.#record(backupPath, { ...run, startedAt: writtenAt, completedAt: writtenAt });
    // A vault that was locked meanwhile could not look into the database.
    if (databaseIntegrity === 'ok')
      this.#record(backupPath, {
        ...run,
        operation: 'verify',
        destinationLabel: basename(backupPath),
        verifiedAt: new Date().toISOString(),
      });
  }

  #failed(folder: string, reason: string): void {
    console.warn('[backup] Auto-backup failed:', reason);
    this.#retryAt = Date.now() + AUTO_BACKUP_RETRY_MS[this.#failures === 0 ? 0 : 1];
    this.#failures += 1;
    try {
      this.#record(folder, { status: 'failed', errorCode: briefly(reason, folder) });
    } catch (error) {
      console.warn('[backup] could not record the failed auto-backup:', (error as Error)?.message);
    }
    try {
      const { latestBackup } = this.#services.documentStoreService.getBackupHealth();
      this.#services.notificationService.notify(automaticBackupFailedNotice(latestBackup?.id, reason));
    } catch (error) {
      console.warn('[backup] could not tell of the failed auto-backup:', (error as Error)?.message);
    }
  }

  #record(path: string, run: Parameters<DocumentStoreService['recordBackupRun']>[0]): void {
    const now = new Date().toISOString();
    this.#services.documentStoreService.recordBackupRun({
      operation: 'backup',
      destinationLabel: `${AUTOMATIC}${basename(path)}`,
      startedAt: now,
      completedAt: now,
      ...run,
    });
  }
}

/** The first sentence, with the folder's name in place of its path where that is too long to be kept. */
function briefly(reason: string, folder: string): string {
  const path = resolve(folder);
  // Folders have full stops in their names too.
  const [sentence = ''] = reason.replaceAll(path, '\0').split(/(?<=\.) /);
  const whole = sentence.replaceAll('\0', () => path);
  return whole.length <= REASON_LENGTH ? whole : sentence.replaceAll('\0', () => basename(path));
}

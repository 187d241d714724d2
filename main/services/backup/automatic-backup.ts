import { statSync } from 'node:fs';
import { basename } from 'node:path';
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

export interface AutomaticBackupServices {
  readonly backupService: Pick<BackupService, 'createBackup' | 'verifyBackupSource'>;
  readonly documentStoreService: Pick<DocumentStoreService, 'recordBackupRun' | 'getBackupHealth'>;
  readonly notificationService: Pick<NotificationService, 'notify'>;
  readonly settingsService: Pick<SettingsService, 'updateSection'>;
}

/** Writes the backups that the person has asked for once and for all, one at a time, and tells when they fail. */
export class AutomaticBackup {
  readonly #services: AutomaticBackupServices;
  #isRunning = false;
  #failures = 0;
  #retryAt = 0;
  /** Of the latest attempt. */
  #folder = '';

  constructor(services: AutomaticBackupServices) {
    this.#services = services;
  }

  get isRunning(): boolean {
    return this.#isRunning;
  }

  /** The age is that of the latest automatic backup: one by hand may lie elsewhere. Resolves when the backup has ended, if one was due; never rejects. */
  async runIfDue(settings: KnownSettings['backup'], ageDays: number): Promise<void> {
    const folder = (settings.autoBackupDir ?? '').trim();
    const interval = Math.max(1, settings.autoBackupIntervalDays || DEFAULT_INTERVAL_DAYS);
    if (settings.autoBackupEnabled !== true || !folder || ageDays < interval) return;
    if (folder !== this.#folder) [this.#failures, this.#retryAt] = [0, 0];
    if (this.#isRunning || this.#mustWait()) return;
    this.#isRunning = true;
    this.#folder = folder;
    try {
      await this.#backUp(folder, settings.autoBackupMount);
      [this.#failures, this.#retryAt] = [0, 0];
    } catch (error) {
      this.#failed(folder, (error as Error)?.message || 'unknown error');
    } finally {
      this.#isRunning = false;
    }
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
      this.#record(folder, { status: 'failed', errorCode: reason });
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

import { existsSync, readFileSync, rmSync } from 'node:fs';
import { basename, join } from 'node:path';
import { documentsWithoutFilesNotice } from '../../notifications/backup-notices.ts';
import type { NotificationService } from '../../notifications/notification-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { replaceFile } from '../replace-file.ts';
import { RESTORED_BACKUP_NOTE } from './root-siblings.ts';
import type { UnpackedBackup } from './unpack-backup.ts';

/** The backup that a vault was restored from, as the vault is to know of it. */
export type RestoredBackup = Pick<
  UnpackedBackup,
  | 'backupPath'
  | 'createdAt'
  | 'verifiedAt'
  | 'formatVersion'
  | 'fileCount'
  | 'totalBytes'
  | 'leftOut'
  | 'isMended'
>;

interface RestoreServices {
  readonly documentStoreService: Pick<DocumentStoreService, 'listDocuments' | 'recordBackupRun'>;
  readonly notificationService: Pick<NotificationService, 'notify'>;
}

/** Keeps it until somebody opens the restored vault, in this run or in a later one. Never throws: the restore is done. */
export function noteRestoredBackup(root: string, backup: RestoredBackup): void {
  const { backupPath, createdAt, verifiedAt, formatVersion, fileCount, totalBytes, leftOut, isMended } =
    backup;
  const note = { backupPath, createdAt, verifiedAt, formatVersion, fileCount, totalBytes, leftOut, isMended };
  try {
    replaceFile(join(root, RESTORED_BACKUP_NOTE), JSON.stringify(note));
  } catch (error) {
    console.warn('[backup] the restored backup could not be noted:', (error as Error).message);
  }
}

/** For the first unlock after a restore: the vault learns of its backup, and the person of what was not in it. */
export function settleRestoredBackup(services: RestoreServices, root: string): void {
  const path = join(root, RESTORED_BACKUP_NOTE);
  if (!existsSync(path)) return;
  const backup = JSON.parse(readFileSync(path, 'utf8')) as RestoredBackup;
  rmSync(path);
  recordRestoredBackup(services.documentStoreService, backup);
  tellDocumentsWithoutFiles(services, backup.leftOut);
}

/**
 * A backup is noted down once it is written, so the vault inside it knows nothing of it. It has just been read to its last
 * byte, which is a verification.
 */
export function recordRestoredBackup(
  store: Pick<DocumentStoreService, 'recordBackupRun'>,
  backup: RestoredBackup,
): void {
  const { backupPath, verifiedAt, formatVersion, fileCount, totalBytes, leftOut } = backup;
  const madeAt = Date.parse(backup.createdAt ?? '');
  if (leftOut.length > 0 || backup.isMended || Number.isNaN(madeAt)) return;
  const createdAt = new Date(madeAt).toISOString();
  const run = {
    status: 'completed',
    destinationLabel: basename(backupPath),
    formatVersion,
    fileCount,
    totalBytes,
  };
  store.recordBackupRun({ ...run, operation: 'backup', startedAt: createdAt, completedAt: createdAt });
  store.recordBackupRun({
    ...run,
    operation: 'verify',
    startedAt: verifiedAt,
    completedAt: verifiedAt,
    verifiedAt,
  });
}

function tellDocumentsWithoutFiles(
  { documentStoreService, notificationService }: RestoreServices,
  leftOut: readonly string[],
): void {
  if (leftOut.length === 0) return;
  const names = documentStoreService
    .listDocuments()
    .filter(({ vaultFileName }) => leftOut.includes(`vault/${vaultFileName}`))
    .map(({ originalName }) => originalName);
  if (names.length > 0)
    notificationService.notify(documentsWithoutFilesNotice(names), { respectSettings: false });
}

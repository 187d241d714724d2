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
  readonly documentStoreService: Pick<
    DocumentStoreService,
    'db' | 'findDocumentOfBody' | 'getDocument' | 'recordBackupRun'
  >;
  readonly notificationService: Pick<NotificationService, 'notify'>;
}

/** Into the staged vault, so that both take the old one's place together. It stays until somebody opens that vault. */
export function noteRestoredBackup(staging: string, backup: RestoredBackup): void {
  const { backupPath, createdAt, verifiedAt, formatVersion, fileCount, totalBytes, leftOut, isMended } =
    backup;
  const note = { backupPath, createdAt, verifiedAt, formatVersion, fileCount, totalBytes, leftOut, isMended };
  replaceFile(join(staging, RESTORED_BACKUP_NOTE), JSON.stringify(note));
}

/** For the first unlock after a restore: the vault learns of its backup, and the person of what was not in it. */
export function settleRestoredBackup(services: RestoreServices, root: string): void {
  const path = join(root, RESTORED_BACKUP_NOTE);
  if (!existsSync(path)) return;
  const backup = JSON.parse(readFileSync(path, 'utf8')) as RestoredBackup;
  services.documentStoreService.db.transaction(() => {
    recordRestoredBackup(services.documentStoreService, backup);
    tellDocumentsWithoutFiles(services, backup);
  });
  // Last: a process that ends before this says the same again, which changes nothing.
  rmSync(path);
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
  // Named after the restore, so that there is one of each however often this is done.
  const id = (operation: string) => `restored-${operation}:${verifiedAt}`;
  store.recordBackupRun({
    ...run,
    id: id('backup'),
    operation: 'backup',
    startedAt: createdAt,
    completedAt: createdAt,
  });
  store.recordBackupRun({
    ...run,
    id: id('verify'),
    operation: 'verify',
    startedAt: verifiedAt,
    completedAt: verifiedAt,
    verifiedAt,
  });
}

function tellDocumentsWithoutFiles(
  { documentStoreService, notificationService }: RestoreServices,
  { leftOut, verifiedAt }: RestoredBackup,
): void {
  if (leftOut.length === 0) return;
  const names = leftOut.flatMap((path) => {
    const id = documentStoreService.findDocumentOfBody(basename(path));
    return (id && documentStoreService.getDocument(id)?.originalName) || [];
  });
  if (names.length > 0)
    notificationService.notify(documentsWithoutFilesNotice(names, verifiedAt), { respectSettings: false });
}

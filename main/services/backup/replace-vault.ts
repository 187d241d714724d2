import { basename } from 'node:path';
import type { RestoreChoices, RestoreResult, UndoResult } from '@korvano/shared/bridge/backup.ts';
import type { Services } from '../../bootstrap/build-steps.ts';
import { createAppPaths } from '../../config/app-paths.ts';
import { untilThreadsHaveEnded } from '../../workers/ending-threads.ts';
import { withTimeout } from '../with-timeout.ts';

const PATIENCE_MS = 10_000;

/** What a vault takes that is put in another's place while the application runs. */
export type ReplacementServices = Pick<
  Services,
  | 'application'
  | 'authService'
  | 'backupService'
  | 'documentStoreService'
  | 'modelRuntimeArbiter'
  | 'notificationService'
  | 'pauseServingBrowsers'
  | 'telemetryMirrors'
>;

/** Proves the backup while the vault is still open, then locks it and puts the backup in its place. */
export async function restoreOverOpenVault(
  services: ReplacementServices,
  backupPath: string,
  choices: RestoreChoices,
): Promise<RestoreResult> {
  const { backupService, documentStoreService } = services;
  const result = await withDatabaseKey(services, async (dbEncryptionKey) => {
    const staged = await backupService.stageRestore(backupPath, choices);
    return whileClosed(services, 'backup_restore', () =>
      backupService.completeRestore(staged, { dbEncryptionKey }),
    );
  });
  documentStoreService.queuePostUnlockWork(() => {
    const destinationLabel = basename(backupPath);
    const { formatVersion, verifiedAt, restoredCount, restoredAt, sourceType, safetySnapshotPath } = result;
    recordRestore(services, { formatVersion, verifiedAt, fileCount: restoredCount, destinationLabel });
    documentStoreService.logAuditEvent('backup_restored', null, {
      sourceType,
      destinationLabel,
      restoredCount,
      restoredAt,
      safetySnapshotLabel: safetySnapshotPath && basename(safetySnapshotPath),
    });
  });
  return result;
}

/** Puts the vault back that the last restore replaced, whether or not another one is open. */
export async function undoRestore(services: ReplacementServices): Promise<UndoResult> {
  const { backupService, documentStoreService } = services;
  backupService.assertNoBackupRunning();
  const result = await withDatabaseKey(services, (dbEncryptionKey) =>
    whileClosed(services, 'safety_snapshot_restore', () =>
      backupService.restoreFromSafetySnapshot({ dbEncryptionKey }),
    ),
  );
  documentStoreService.queuePostUnlockWork(() => {
    const destinationLabel = basename(result.snapshotPath);
    const { restoredAt } = result;
    recordRestore(services, { formatVersion: 0, verifiedAt: restoredAt, fileCount: 0, destinationLabel });
    documentStoreService.logAuditEvent('backup_restored', null, {
      sourceType: 'safety_snapshot',
      destinationLabel,
      restoredAt,
    });
  });
  return result;
}

/** Any lock takes the key away, also one that comes while a backup is read: by it this computer's phones are known. */
async function withDatabaseKey<Result>(
  { backupService }: Pick<ReplacementServices, 'backupService'>,
  work: (databaseKey: Uint8Array | null) => Promise<Result>,
): Promise<Result> {
  const databaseKey = backupService.dbEncryptionKey;
  try {
    return await work(databaseKey);
  } finally {
    databaseKey?.fill(0);
  }
}

/** Nobody can open the vault until the work has ended; whoever types a password meanwhile waits for it. */
function whileClosed<Result>(
  services: ReplacementServices,
  reason: string,
  work: () => Promise<Result>,
): Promise<Result> {
  const { application, authService, documentStoreService } = services;
  return authService.whileNobodyEnters(async () => {
    const serveBrowsersAgain = services.pauseServingBrowsers();
    authService.lock(reason);
    documentStoreService.close();
    try {
      await untilFilesAreClosed(services);
      return await work();
    } catch (error) {
      authService.lock('restore_failed');
      throw error;
    } finally {
      // A backup has none of the folders that only this computer needs.
      createAppPaths(application);
      documentStoreService.initialize();
      services.telemetryMirrors.reset();
      serveBrowsersAgain();
    }
  });
}

/**
 * Windows moves no folder in which a file is open: threads may have the database, and the model server its model. Who
 * doesn't let go in time makes the exchange fail there, with the old vault in its place; elsewhere nothing depends on it.
 */
async function untilFilesAreClosed({
  modelRuntimeArbiter,
}: Pick<ReplacementServices, 'modelRuntimeArbiter'>): Promise<void> {
  const closing = () => Promise.all([modelRuntimeArbiter.releaseAll(), untilThreadsHaveEnded()]);
  try {
    await withTimeout(closing, PATIENCE_MS, 'some of its files are still in use');
  } catch (error) {
    console.warn('[backup] the vault is exchanged all the same:', (error as Error).message);
  }
}

function recordRestore(
  { documentStoreService }: ReplacementServices,
  run: Parameters<ReplacementServices['documentStoreService']['recordBackupRun']>[0],
): void {
  const now = new Date().toISOString();
  documentStoreService.recordBackupRun({
    operation: 'restore',
    status: 'completed',
    startedAt: now,
    completedAt: now,
    ...run,
  });
}

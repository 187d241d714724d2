import { basename } from 'node:path';
import type { ChannelEvent } from '@korvano/platform/channels.ts';
import type { BackupProgressEvent } from '@korvano/shared/bridge/backup.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import {
  approveBackupDestination,
  assertBackupDestinationApproved,
  driveOfApproved,
} from '../services/backup/approved-destinations.ts';
import { ARCHIVE_EXTENSION } from '../services/backup/backup-names.ts';
import { listFormerVaults, removeFormerVaults } from '../services/backup/kept-vaults.ts';
import { restoreOverOpenVault, undoRestore } from '../services/backup/replace-vault.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';
import { assertSafeAbsolutePath, assertStringArray } from './ipc-validation.ts';

const BACKUP = { ...ORDINARY_CHANNEL, area: 'backup' } as const;

/** Copies of the whole vault. */
export const registerBackupIpc = defineRegistrar(
  [
    'appPaths',
    'application',
    'authService',
    'backupService',
    'dialogs',
    'documentStoreService',
    'modelRuntimeArbiter',
    'notificationService',
    'pauseServingBrowsers',
    'processingQueueService',
    'reminderNotifier',
    'stepUpService',
    'telemetryMirrors',
  ],
  [
    {
      ...BACKUP,
      channels: ['backup:pick-destination', 'backup:pick-source'],
      operation: 'pick-user-path',
      sensitivity: 'local-file-path',
      vaultState: 'allowed-while-locked',
      inputValidation: 'native-open-dialog',
      fileSystem: 'native-open-dialog',
      externalSurface: 'os-file-dialog',
      notes:
        'Only chosen paths reach the page; the first also says where backups may be written in this run.',
    },
    {
      ...BACKUP,
      channels: ['backup:list-vault-backups', 'backup:inspect-source', 'backup:verify', 'backup:get-health'],
      operation: 'read-or-verify',
      sensitivity: 'backup-metadata',
      inputValidation: 'absolute-path-validation-for-path-inputs',
      fileSystem: 'read-user-selected-path-or-app-snapshot-dir',
      notes: 'Changes nothing but the history of backups.',
    },
    {
      ...BACKUP,
      channels: ['backup:list-safety-snapshots'],
      operation: 'read-or-verify',
      sensitivity: 'backup-metadata',
      vaultState: 'allowed-while-locked',
      inputValidation: 'none-no-renderer-path',
      fileSystem: 'read-app-snapshot-dir',
      notes: 'Marks the newest one while its restore can be undone without a password.',
    },
    {
      ...BACKUP,
      channels: ['backup:list-former-vaults'],
      operation: 'read-or-verify',
      sensitivity: 'backup-metadata',
      inputValidation: 'none-no-renderer-path',
      fileSystem: 'read-app-snapshot-dir',
      notes: 'Kept vaults that a former password or recovery key still opens.',
    },
    {
      ...BACKUP,
      channels: ['backup:remove-former-vaults'],
      operation: 'delete',
      sensitivity: 'full-vault-backup',
      stepUp: 'critical',
      inputValidation: 'names-of-listed-vaults-only',
      fileSystem: 'delete-app-snapshot-dir',
      notes: 'Nothing else ever removes one that the person was told of.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['backup:create', 'backup:create-archive'],
      area: 'backup',
      operation: 'export-backup',
      sensitivity: 'full-vault-backup',
      vaultState: 'allowed-while-locked',
      stepUp: 'critical-when-unlocked',
      inputValidation: 'picker-approved-directory',
      fileSystem: 'write-picker-approved-directory',
      network: 'analytics-metadata-only',
      externalSurface: 'os-file-system',
      notes:
        'Everything leaves the vault folder as it lies there, encrypted. Automatic backups do not come this way.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['backup:restore'],
      area: 'backup',
      operation: 'restore-backup',
      sensitivity: 'full-vault-replacement',
      vaultState: 'requires-unlocked-vault-then-locks',
      stepUp: 'critical',
      inputValidation: 'absolute-path-validation-and-queue-empty-check',
      fileSystem: 'read-backup-and-replace-app-data',
      network: 'analytics-metadata-only',
      notes: 'Proves the backup while the vault is open, then locks it and puts the backup in its place.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['backup:restore-safety-snapshot'],
      area: 'backup',
      operation: 'restore-backup',
      sensitivity: 'full-vault-replacement',
      vaultState:
        'requires-unlocked-vault-then-locks, or locked when undoing a restore not yet unlocked (restore-undo marker)',
      stepUp: 'critical-when-unlocked',
      inputValidation: 'queue-empty-check',
      fileSystem: 'read-backup-and-replace-app-data',
      network: 'analytics-metadata-only',
      notes: 'Always the newest snapshot; the page names none.',
    },
  ],
  ({ appPaths, application, authService, backupService, dialogs, documentStoreService, ...services }) => {
    const {
      modelRuntimeArbiter,
      notificationService,
      pauseServingBrowsers,
      processingQueueService,
      reminderNotifier,
      stepUpService,
      telemetryMirrors,
    } = services;
    const replacement = {
      application,
      authService,
      backupService,
      documentStoreService,
      modelRuntimeArbiter,
      notificationService,
      pauseServingBrowsers,
      telemetryMirrors,
    };

    /** A locked vault is copied without a question: its database may not open at all. */
    const assertCriticalWhenUnlocked = () => {
      if (authService.isUnlocked()) stepUpService.assert('critical');
    };
    const assertNothingIsRead = () => {
      const pending = processingQueueService.getPendingCount();
      if (pending > 0)
        throw new Error(
          `${documentsThat(pending, 'is', 'are')} still being read. Let Processing finish or stop it there, and try again.`,
        );
    };
    /** A restore keeps the vault that it replaces, unread documents included; its undo keeps nothing of this one. */
    const assertNoneIsLostUnread = () => {
      const failed = documentStoreService.getRestoreBlockingFailedJobCount((file) =>
        backupService.isInSafetySnapshot(file),
      );
      if (failed > 0)
        throw new Error(
          `${documentsThat(failed, 'has', 'have')} not been read yet, and would be lost. Processing shows which: save a copy of what you need, move it to the Trash, and try again.`,
        );
    };
    const approvedDestination = (destination: unknown): string => {
      const path = assertSafeAbsolutePath(destination, 'destinationDir');
      assertBackupDestinationApproved(path);
      return path;
    };
    const recordBackup = (mode: string, path: string, run: RecordedRun) =>
      record(`${mode === 'folder' ? 'backup' : 'archive'} completed but recording it failed`, () => {
        const { formatVersion, fileCount, totalBytes } = run;
        const destinationLabel = basename(path);
        const now = new Date().toISOString();
        documentStoreService.recordBackupRun({
          operation: 'backup',
          status: 'completed',
          startedAt: now,
          completedAt: now,
          formatVersion,
          fileCount,
          totalBytes,
          destinationLabel,
        });
        documentStoreService.logAuditEvent('backup_created', null, {
          mode,
          destinationLabel,
          fileCount,
          totalBytes,
        });
        reminderNotifier.takeBackBackupNotices();
      });

    return {
      'backup:pick-destination': async () => {
        const [folder] = await dialogs.showOpen({ kind: 'folder', title: 'Choose backup destination' });
        if (!folder) return null;
        backupService.assertDestination(folder);
        approveBackupDestination(folder);
        return folder;
      },
      'backup:pick-source': async (_event, sourceType) => {
        const title = 'Choose backup source to restore';
        if (sourceType === 'folder') {
          const [folder] = await dialogs.showOpen({ kind: 'folder', title });
          return folder ? backupService.chooseBackup(folder) : null;
        }
        const filters = [
          { name: 'Korvano Backup Archive', extensions: [ARCHIVE_EXTENSION] },
          { name: 'All files', extensions: ['*'] },
        ];
        const [file] = await dialogs.showOpen({ kind: 'files', title, filters });
        return file ?? null;
      },
      'backup:list-vault-backups': (_event, sourcePath) =>
        backupService.listVaultBackups(assertSafeAbsolutePath(sourcePath, 'sourcePath')),
      'backup:inspect-source': (_event, sourcePath, options) =>
        backupService.inspectBackupSource(
          assertSafeAbsolutePath(sourcePath, 'sourcePath'),
          passphraseIn(options),
        ),
      'backup:get-health': () => documentStoreService.getBackupHealth(),
      'backup:create': async (event, destination) => {
        assertCriticalWhenUnlocked();
        const folder = approvedDestination(destination);
        const result = await backupService.createBackup(folder, {
          mount: driveOfApproved(folder),
          progressCallback: forwardTo(event),
        });
        recordBackup('folder', result.backupPath, result);
        return result;
      },
      'backup:create-archive': async (event, destination, options) => {
        assertCriticalWhenUnlocked();
        const { passphrase, passphraseHint } = membersOf(options);
        const folder = approvedDestination(destination);
        const result = await backupService.createCompressedBackup(folder, {
          mount: driveOfApproved(folder),
          passphrase: textOf(passphrase),
          passphraseHint: textOf(passphraseHint),
          progressCallback: forwardTo(event),
        });
        recordBackup('archive', result.archivePath, result);
        return result;
      },
      'backup:verify': async (_event, backupPath, options) => {
        const path = assertSafeAbsolutePath(backupPath, 'backupPath');
        const run = {
          operation: 'verify',
          destinationLabel: basename(path),
          startedAt: new Date().toISOString(),
        };
        const end = () => ({ ...run, completedAt: new Date().toISOString() });
        try {
          const result = await backupService.verifyBackupSource(path, passphraseIn(options));
          const { formatVersion, verifiedAt, fileCount, totalBytes, sourceType, databaseIntegrity } = result;
          record('verification completed but recording it failed', () => {
            documentStoreService.recordBackupRun({
              ...end(),
              status: 'completed',
              formatVersion,
              verifiedAt,
              fileCount,
              totalBytes,
            });
            documentStoreService.logAuditEvent('backup_verified', null, {
              sourceType,
              destinationLabel: run.destinationLabel,
              fileCount,
              databaseIntegrity,
            });
            reminderNotifier.takeBackBackupNotices();
          });
          return result;
        } catch (error) {
          record('verification failed and recording that failed too', () =>
            documentStoreService.recordBackupRun({
              ...end(),
              status: 'failed',
              errorCode: error instanceof Error ? error.message : 'verification_failed',
            }),
          );
          throw error;
        }
      },
      'backup:restore': async (_event, backupPath, options) => {
        const path = assertSafeAbsolutePath(backupPath, 'backupPath');
        stepUpService.assert('critical');
        assertNothingIsRead();
        return restoreOverOpenVault(replacement, path, {
          ...passphraseIn(options),
          withoutDamaged: membersOf(options)['withoutDamaged'] === true,
          unproven: membersOf(options)['unproven'] === true,
        });
      },
      'backup:list-safety-snapshots': async () => {
        // A restore that is under way ends first: it makes the newest one.
        await authService.whileNobodyEnters(async () => {});
        const [newest, ...older] = backupService.listSafetySnapshots();
        if (!newest) return [];
        const undo = backupService.canUndoRestoreWhileLocked() ? ({ undoWhileLocked: true } as const) : {};
        return [{ ...newest, ...undo }, ...older];
      },
      'backup:list-former-vaults': () => listFormerVaults(appPaths.dataRoot, authService),
      'backup:remove-former-vaults': (_event, names) => {
        stepUpService.assert('critical');
        removeFormerVaults(appPaths.dataRoot, authService, assertStringArray(names, 'names'));
      },
      'backup:restore-safety-snapshot': async () => {
        const isLocked = !authService.isUnlocked();
        if (isLocked && !backupService.canUndoRestoreWhileLocked())
          throw new Error('Unlock the vault before restoring a backup.');
        assertCriticalWhenUnlocked();
        if (!isLocked) {
          assertNothingIsRead();
          assertNoneIsLostUnread();
        }
        return undoRestore(replacement);
      },
    };
  },
);

const documentsThat = (count: number, one: string, several: string): string =>
  count === 1 ? `1 document ${one}` : `${count} documents ${several}`;

interface RecordedRun {
  readonly formatVersion: number;
  readonly fileCount: number;
  readonly totalBytes: number;
}

/** The database that would keep the record may be the very one that does not open. */
function record(failure: string, write: () => void): void {
  try {
    write();
  } catch (error) {
    console.warn(`[backup] ${failure}:`, (error as Error)?.message);
  }
}

const forwardTo = (event: ChannelEvent) => (progress: BackupProgressEvent) =>
  event.sender.send('backup:progress', progress);

function passphraseIn(options: unknown): { readonly passphrase?: string } {
  const passphrase = textOf(membersOf(options)['passphrase']);
  return passphrase ? { passphrase } : {};
}

import { once } from 'node:events';
import { isDatabaseDamage } from '../../domain/disk-refusal.ts';
import { endWithParent } from '../../workers/parent-process.ts';
import { unpackReceivedVault } from '../vault-adoption/unpack-received-vault.ts';
import { chooseBackup, listVaultBackups } from './backups-in-folder.ts';
import { createSafetySnapshot } from './copy-vault-root.ts';
import { vaultChangedError } from './failed-backup.ts';
import { prepareExchange, stageReceivedVault, stageSnapshot } from './prepare-exchange.ts';
import { DAMAGED, inspectBackupSource } from './read-backup.ts';
import { withNestedBodies } from './take-inventory.ts';
import { unpackBackup } from './unpack-backup.ts';
import { type ArchiveTask, writeArchive } from './write-archive.ts';
import { type BackupReports, type FolderBackupTask, writeFolderBackup } from './write-folder-backup.ts';

// A process of its own for each task, started by `runBackupTask`: gigabytes are read and sealed, and a vault that fills
// the memory must not take the application with it.

const TASKS = {
  writeFolderBackup: (task: FolderBackupTask, reports: BackupReports) =>
    writeFolderBackup(withWholeInventory(task), reports),
  writeArchive: (task: ArchiveTask, reports: BackupReports) =>
    writeArchive(withWholeInventory(task), reports),
  inspect: ({ sourcePath, passphrase }: { readonly sourcePath: string; readonly passphrase?: string }) =>
    inspectBackupSource(sourcePath, { passphrase }),
  chooseBackup,
  listVaultBackups,
  unpackBackup,
  prepareExchange,
  stageSnapshot,
  unpackReceivedVault,
  stageReceivedVault,
  createSafetySnapshot: ({ root, snapshotPath }: { readonly root: string; readonly snapshotPath: string }) =>
    createSafetySnapshot(root, snapshotPath),
};

function withWholeInventory<Task extends FolderBackupTask>(task: Task): Task {
  return { ...task, inventory: withNestedBodies(task.root, task.inventory) };
}

const READING: ReadonlySet<keyof BackupTasks> = new Set(['inspect', 'unpackBackup'] as const);
const MISREAD = [TypeError, RangeError, SyntaxError];

export type BackupTasks = typeof TASKS;

export type BackupMessage =
  | { readonly type: 'progress'; readonly progress: Parameters<BackupReports['progress']>[0] }
  | { readonly type: 'database-read' }
  | { readonly type: 'done'; readonly result: unknown }
  | { readonly type: 'failed'; readonly message: string; readonly code?: string | undefined };

const tell = (message: BackupMessage) => process.send?.(message);

const reports: BackupReports = {
  progress: (progress) => tell({ type: 'progress', progress }),
  async databaseRead() {
    const answer = once(process, 'message');
    tell({ type: 'database-read' });
    const [isUnchanged] = await answer;
    if (!isUnchanged) throw vaultChangedError();
  },
};

async function run(name: keyof BackupTasks, input: unknown): Promise<BackupMessage> {
  try {
    const task = TASKS[name] as (input: unknown, reports: BackupReports) => Promise<unknown>;
    return { type: 'done', result: await task(input, reports) };
  } catch (error) {
    const { message, code } = error as NodeJS.ErrnoException;
    // Whoever changed a backup can have put anything in the place of what it should say.
    const isNonsense =
      READING.has(name) && (MISREAD.some((kind) => error instanceof kind) || isDatabaseDamage(error));
    return isNonsense ? { type: 'failed', message: DAMAGED } : { type: 'failed', message, code };
  }
}

// Once the application is gone nobody would give the work its name.
endWithParent(undefined, Number(process.argv[2]));

process.once('message', ({ name, input }: { readonly name: keyof BackupTasks; readonly input: unknown }) => {
  void run(name, input).then((answer) => process.send?.(answer, () => process.exit()));
});

import type {
  ArchiveBackupResult,
  ArchiveOptions,
  BackupInspection,
  BackupProgressEvent,
  BackupVerification,
  FolderBackupResult,
  PassphraseOptions,
  RestoreResult,
  SafetySnapshot,
  UndoResult,
} from '@korvano/shared/bridge/backup.ts';

export interface ProgressOptions {
  /** A failure of it is ignored. */
  readonly progressCallback?: (progress: BackupProgressEvent) => void;
}

export interface FolderBackupOptions extends ProgressOptions {
  /**
   * The destination must be there already: a drive that is not plugged in fails the backup, and nothing is created in
   * its place. For automatic backups.
   */
  readonly requireExistingDestination?: boolean;
}

export interface RestoreOptions extends PassphraseOptions {
  /** The live database's key, read before the vault was locked; without it, whatever is known now. */
  readonly dbEncryptionKey?: Uint8Array | null;
}

/**
 * Copies the whole vault out and back in. It keeps no history: whoever calls it records the run in the store.
 *
 *     const backup = await backupService.createBackup(folder, { requireExistingDestination: true });
 */
export interface BackupService {
  /** The key of the live database; null while the vault is locked. */
  readonly dbEncryptionKey: Uint8Array | null;
  /** Throws a sentence for the person while a backup is being written. Ask before anything replaces or removes the vault. */
  assertNoBackupRunning(): void;
  /**
   * Writes a folder with everything that the vault holds into the destination, where it gets its name only once it is
   * whole. Rejects with a sentence for the person, and nothing stays behind that looks like a backup.
   */
  createBackup(destinationDir: string, options?: FolderBackupOptions): Promise<FolderBackupResult>;
  /** The same in one file that only the passphrase opens. */
  createCompressedBackup(
    destinationDir: string,
    options: ArchiveOptions & ProgressOptions,
  ): Promise<ArchiveBackupResult>;
  inspectBackupSource(sourcePath: string, options?: PassphraseOptions): Promise<BackupInspection>;
  /** Reads every byte of a backup. Rejects with what is wrong with it. */
  verifyBackupSource(sourcePath: string, options?: PassphraseOptions): Promise<BackupVerification>;
  /** Rejects with what would keep the backup from being restored, and touches nothing of the vault. */
  assertRestorable(sourcePath: string, options?: RestoreOptions): Promise<void>;
  /** Puts the backup in the vault's place. The vault must be locked, and its database closed. */
  restoreBackup(sourcePath: string, options?: RestoreOptions): Promise<RestoreResult>;
  /** The vaults that restores have replaced, newest first. */
  listSafetySnapshots(): SafetySnapshot[];
  /** Puts the newest of them back. The vault must be locked, and its database closed. */
  restoreFromSafetySnapshot(options?: Pick<RestoreOptions, 'dbEncryptionKey'>): Promise<UndoResult>;
  /** Whether nobody has opened the vault that the last restore brought. */
  canUndoRestoreWhileLocked(): boolean;
  /** For the first unlock after a restore. */
  clearUndoRestoreMarker(): void;
}

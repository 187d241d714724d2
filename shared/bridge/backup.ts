import type { Subscribe } from './subscribe.ts';

/** Copies of the whole vault: made, proved and put back. */
export interface BackupApi {
  /** Asks for the folder that backups go to; null when the person thinks better of it. */
  pickDestination(): Promise<string | null>;
  /**
   * Asks for a backup: a folder, or an archive unless told otherwise. Null when the person thinks better of it. Of a folder
   * that only holds backups it gives the latest one: this vault's, where it has one there.
   */
  pickSource(sourceType?: BackupSourceType): Promise<string | null>;
  /** The latest backup of each vault that has some beside the chosen one, that one included; none when no other has. */
  listVaultBackups(sourcePath: string): Promise<readonly VaultBackup[]>;
  /** What a backup claims to be. A sealed archive tells that without its passphrase. */
  inspectSource(sourcePath: string, options?: PassphraseOptions): Promise<BackupInspection>;
  getHealth(): Promise<BackupHealth>;
  /** Writes a plain folder backup into a folder that `pickDestination` returned in this run. */
  create(destinationDir: string): Promise<FolderBackupResult>;
  /** Writes one file that only the passphrase opens, into a folder that `pickDestination` returned in this run. */
  createArchive(destinationDir: string, options: ArchiveOptions): Promise<ArchiveBackupResult>;
  /** Reads a backup to its last byte. Rejects with what is wrong with it. */
  verify(backupPath: string, options?: PassphraseOptions): Promise<BackupVerification>;
  /**
   * Puts the backup in the vault's place. The vault is locked then, and opens with the backup's own password. Rejects
   * with the code `DAMAGED_BACKUP_DOCUMENTS` when nothing but files of documents is damaged in the backup, and with
   * `UNPROVEN_BACKUP` when the person has to be asked first. One that proves to be changed at its first unlock rejects
   * that with `CHANGED_BACKUP`.
   */
  restore(backupPath: string, options?: RestoreChoices): Promise<RestoreResult>;
  /** The vaults that restores have replaced, newest first. */
  listSafetySnapshots(): Promise<readonly SafetySnapshot[]>;
  /** Puts the newest of them back, which leaves the vault locked. */
  restoreSafetySnapshot(): Promise<UndoResult>;
  /** The vaults kept on this computer that open this one's papers with another password or recovery key than today's. */
  listFormerVaults(): Promise<readonly FormerVault[]>;
  /** Removes those of them that bear these names, for good. */
  removeFormerVaults(names: readonly string[]): Promise<void>;
  /** How the backup that this window asked for goes on. Its request's answer ends it. */
  readonly onProgress: Subscribe<BackupProgressEvent>;
}

export interface PassphraseOptions {
  readonly passphrase?: string;
}

export interface RestoreChoices extends PassphraseOptions {
  /** Does without the documents' files that are damaged in the backup. */
  readonly withoutDamaged?: boolean;
  /** The person trusts a backup that anybody may have written. */
  readonly unproven?: boolean;
}

export const DAMAGED_BACKUP_DOCUMENTS = 'damaged_backup_documents';
export const UNPROVEN_BACKUP = 'unproven_backup';
export const CHANGED_BACKUP = 'changed_backup';

export interface ArchiveOptions {
  /** At least ten characters. */
  readonly passphrase: string;
  /** Can be read by everybody who has the archive. */
  readonly passphraseHint?: string;
}

export interface BackupProgressEvent {
  readonly phase: 'copying_config' | 'copying_vault' | 'copying_versions' | 'encrypting';
  /** A sentence for the person. */
  readonly message: string;
}

interface BackupResult {
  readonly formatVersion: number;
  readonly fileCount: number;
  readonly totalBytes: number;
  /** Why the database was copied byte for byte, unread; null when it was not. */
  readonly databaseSnapshotWarning: string | null;
}

export interface FolderBackupResult extends BackupResult {
  /** The folder that was made inside the destination. */
  readonly backupPath: string;
  readonly manifestPath: string;
}

export interface ArchiveBackupResult extends BackupResult {
  readonly archivePath: string;
  readonly encryptedBytes: number;
  readonly encrypted: true;
}

export type BackupSourceType = 'folder' | 'archive';

export interface BackupInspection {
  readonly sourceType: BackupSourceType;
  readonly sourcePath: string;
  readonly createdAt: string | null;
  readonly fileCount: number;
  readonly totalBytes: number;
  /** Whether the list of its files could be read. */
  readonly hasManifest: boolean;
  readonly encrypted: boolean;
  readonly requiresPassphrase: boolean;
  readonly passphraseHint?: string | null;
  readonly formatVersion: number;
  readonly legacySecurityWarning?: string | null;
  /** Nothing proves who wrote it: the person has to be asked before it is restored. */
  readonly isUnproven: boolean;
}

/** What a folder backup tells without its password, by which people know whose it is. */
export interface VaultBackup {
  readonly path: string;
  readonly createdAt: string | null;
  /** Those in the Trash too. */
  readonly paperCount: number;
  /** Shown to the person together with the recovery key. */
  readonly recoveryFingerprint: string | null;
  /** Of the vault on this computer. */
  readonly isOwn: boolean;
}

/**
 * `unreadable`: no key at hand opens it, though its file is what was written. `not_available`: it could not be looked at.
 */
export type DatabaseIntegrity = 'ok' | 'missing' | 'unreadable' | 'not_available';

export interface BackupVerification {
  readonly ok: true;
  readonly sourceType: BackupSourceType;
  readonly backupPath: string;
  readonly verifiedAt: string;
  readonly fileCount: number;
  readonly totalBytes: number;
  readonly formatVersion: number;
  readonly databaseIntegrity: DatabaseIntegrity;
  /** Whether this vault wrote it, or who knows its passphrase. `later`: only its own vault can tell, at the unlock. */
  readonly proof: 'proven' | 'later' | 'none';
  /** Files that lie in the backup and are no part of it: a restore leaves them out. */
  readonly unlisted: readonly string[];
  /** Of an archive. */
  readonly encrypted?: boolean;
}

export interface RestoreResult {
  readonly backupPath: string;
  readonly sourceType: BackupSourceType;
  readonly restoredCount: number;
  readonly restoredAt: string;
  readonly verifiedAt: string;
  readonly formatVersion: number;
  /** Where the replaced vault is kept; null when there was none. */
  readonly safetySnapshotPath: string | null;
  /** This computer's phone pairings in the restored vault; null when they could not be carried over. */
  readonly pairingsKept: number | null;
}

export interface SafetySnapshot {
  readonly path: string;
  readonly createdAt: string;
  /** The restore that it was taken for can be undone without a password: nobody has opened the restored vault. */
  readonly undoWhileLocked?: true;
  /** The next restore removes it, although no backup may have all of it. */
  readonly goesNext?: true;
}

export interface FormerVault {
  /** Of its folder. */
  readonly name: string;
  /** Since when it is kept. */
  readonly keptSince: string;
  /** `replaced` by a restore, which it can undo, or `set_aside` when it did not start. */
  readonly kind: 'replaced' | 'set_aside';
}

export interface UndoResult {
  readonly snapshotPath: string;
  readonly restoredAt: string;
  /** Whether the snapshot, which is the vault now, is gone from its place. */
  readonly consumed: boolean;
}

/** One backup, verification or restore that was recorded. */
export interface BackupRun {
  readonly id: string;
  /** `backup`, `verify` or `restore`. */
  readonly operation: string;
  readonly formatVersion: number;
  /** `started`, `completed` or `failed`. */
  readonly status: string;
  readonly destinationLabel: string | null;
  readonly startedAt: string;
  readonly completedAt: string | null;
  readonly verifiedAt: string | null;
  readonly fileCount: number;
  readonly totalBytes: number;
  readonly schemaVersion: string | null;
  /** Of a failed run, why. */
  readonly errorCode: string | null;
}

export interface BackupHealth {
  /** The latest one that was completed, and of those that Korvano wrote by itself. */
  readonly latestBackup: BackupRun | null;
  readonly latestAutomatic: BackupRun | null;
  /** The last try to write one by itself, when it failed. */
  readonly failedAutomatic: BackupRun | null;
  /** The latest of that very backup: another one proves nothing of it. */
  readonly latestVerification: BackupRun | null;
  /** Whether the latest backup has been verified since. */
  readonly healthy: boolean;
  /** The ten that started last. */
  readonly runs: readonly BackupRun[];
}

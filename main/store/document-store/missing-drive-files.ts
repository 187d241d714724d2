import type { MissingDriveFile } from '@korvano/shared/bridge/drive.ts';
import { cutText } from '@korvano/shared/text/cut-text.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { hasTable } from '../db/has-table.ts';
import { MISSING_DRIVE_FILES } from '../schema/tables/activity.ts';
import type { VaultDatabase } from './vault-database.ts';

/** Google explains itself at length. */
const LONGEST_ERROR = 1000;

/** What was chosen in Google Drive and is not in the vault. */
export interface MissingDriveFiles {
  /** Those that failed come first. */
  listMissingDriveFiles(): MissingDriveFile[];
  /** A file that is known keeps its name where none is given. */
  noteMissingDriveFiles(files: readonly MissingDriveFile[]): void;
  /** They have come, or the person does without them. */
  forgetMissingDriveFiles(fileIds: readonly string[]): void;
}

export const missingDriveFiles = (store: VaultDatabase): MissingDriveFiles => ({
  listMissingDriveFiles: () => readMissingDriveFiles(store.db),
  noteMissingDriveFiles: (files) => writeMissingDriveFiles(store.db, files),
  forgetMissingDriveFiles(fileIds) {
    store.db.transaction(() => {
      for (const fileId of fileIds) store.db.run('DELETE FROM missing_drive_files WHERE file_id = ?', fileId);
    });
  },
});

/** None in a vault of an earlier build. */
export function readMissingDriveFiles(db: DatabaseHandle): MissingDriveFile[] {
  if (!hasTable(db, 'missing_drive_files')) return [];
  return db.all<MissingDriveFile>(
    'SELECT file_id AS fileId, name, error FROM missing_drive_files ORDER BY error IS NULL, rowid',
  );
}

export function writeMissingDriveFiles(db: DatabaseHandle, files: readonly MissingDriveFile[]): void {
  db.transaction(() => {
    db.execute(MISSING_DRIVE_FILES);
    for (const { fileId, name, error } of files)
      db.run(
        `INSERT INTO missing_drive_files (file_id, name, error) VALUES (?, ?, ?)
         ON CONFLICT (file_id) DO UPDATE SET name = COALESCE(excluded.name, name), error = excluded.error`,
        fileId,
        name,
        error && cutText(error, LONGEST_ERROR),
      );
  });
}

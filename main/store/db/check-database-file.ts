import { getUserVersion } from '../schema/migration-record.ts';
import { DatabaseHandle } from './database-handle.ts';
import { applyDatabaseKey } from './database-key.ts';
import { usingDatabase } from './using-database.ts';

/** Whether an error says that a database cannot be opened at all: it is none, is damaged, or has another key. */
export function isUnreadableDatabaseError(error: unknown): boolean {
  const { code = '', message = '' } = (error ?? {}) as { code?: string; message?: string };
  return (
    /^SQLITE_(NOTADB|CORRUPT)/.test(code) ||
    /not a database|file is encrypted|unable to open database/i.test(message)
  );
}

/** Of a database file as it lies in a backup. */
export interface DatabaseFileCheck {
  /** No key given opens it. */
  readonly isReadable: boolean;
  readonly schemaVersion: number;
}

/**
 * Reads every page of a database file. Damage that shows once a key has opened the file throws; a file that no key opens
 * is an answer.
 */
export function checkDatabaseFile(path: string, keys: readonly (Uint8Array | null)[]): DatabaseFileCheck {
  for (const key of keys) {
    const version = usingDatabase(new DatabaseHandle(path, { readonly: true }), (db) => {
      try {
        if (key) applyDatabaseKey(db, key);
        db.value('SELECT COUNT(*) FROM sqlite_master');
      } catch (error) {
        if (isUnreadableDatabaseError(error)) return undefined;
        throw error;
      }
      const result = String(db.pragma('integrity_check(1)') ?? '').toLowerCase();
      if (result !== 'ok') throw new Error(`SQLite integrity check failed: ${result || 'unknown result'}`);
      return getUserVersion(db);
    });
    if (version !== undefined) return { isReadable: true, schemaVersion: version };
  }
  return { isReadable: false, schemaVersion: 0 };
}

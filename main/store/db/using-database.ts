import { existsSync } from 'node:fs';
import { sidecarPathsFor } from './database-files.ts';
import { DatabaseHandle } from './database-handle.ts';

/** Closes the connection whatever becomes of the work. */
export function usingDatabase<Result>(db: DatabaseHandle, work: (db: DatabaseHandle) => Result): Result {
  try {
    return work(db);
  } finally {
    db.close();
  }
}

/**
 * The same with a connection that only reads, and leaves the log where it is. On Windows the last one to close removes a log in
 * which it found nothing, as on a disk that failed; but no file that the library has open, whatever it was opened as.
 */
export function usingReader<Result>(path: string, work: (db: DatabaseHandle) => Result): Result {
  const [log] = sidecarPathsFor(path);
  const read = () => usingDatabase(new DatabaseHandle(path, { readonly: true }), work);
  return existsSync(log) ? usingDatabase(new DatabaseHandle(log, { readonly: true }), read) : read();
}

import type { DatabaseHandle } from './database-handle.ts';

/** Closes the connection whatever becomes of the work. */
export function usingDatabase<Result>(db: DatabaseHandle, work: (db: DatabaseHandle) => Result): Result {
  try {
    return work(db);
  } finally {
    db.close();
  }
}

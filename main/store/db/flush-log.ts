import { open } from 'node:fs/promises';

/**
 * Comes when everything that was committed to the database outlasts a power cut, also what was committed in passing. The
 * disk is waited for by a thread, so that nobody is held up.
 */
export async function flushLog(databasePath: string): Promise<void> {
  const log = await open(`${databasePath}-wal`, 'r+').catch((error: NodeJS.ErrnoException) => {
    // Merged into the database, which is flushed with that.
    if (error.code === 'ENOENT') return null;
    throw error;
  });
  try {
    await log?.datasync();
  } finally {
    await log?.close();
  }
}

import { randomUUID } from 'node:crypto';
import { constants } from 'node:fs';
import { copyFile, open, rm } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { renameWithRetry } from '../../../config/rename-with-retry.ts';
import { removeIfPossible } from '../../../store/db/database-files.ts';
import { flushFolder } from '../../document-bodies/body-notes.ts';
import { NAME_TAKEN } from './export-destinations.ts';

/** Puts a whole file in the place of any that has its name, for its owner alone to read. */
export function writeExport(path: string, content: string | Uint8Array): Promise<void> {
  return placeWhole(path, (unfinished) => writeNewFile(unfinished, content));
}

/** The same with a copy of a file. With `choosePath` the copy gets its name when it is whole. */
export async function copyExport(source: string, path: string, choosePath = () => path): Promise<string> {
  let written = path;
  await placeWhole(
    path,
    async (unfinished) => {
      await copyFile(source, unfinished, constants.COPYFILE_EXCL);
      const copy = await open(unfinished, 'r+');
      try {
        await copy.sync();
      } finally {
        await copy.close();
      }
    },
    () => {
      written = choosePath();
      return written;
    },
  );
  return written;
}

/** Writes content that must exist in no second file and never over another: a link of that name is not followed. */
export async function writeOriginal(path: string, content: Uint8Array): Promise<void> {
  try {
    await writeNewFile(path, content);
  } catch (error) {
    throw isTaken(error) ? new Error(NAME_TAKEN) : error;
  }
  await flushFolder(dirname(path));
}

/**
 * The same under the first path of `choosePath` that is free, also when another program takes one at that very moment. After the
 * last file of a folder the caller flushes it.
 */
export async function writeOriginalBeside(choosePath: () => string, content: Uint8Array): Promise<string> {
  for (;;)
    try {
      const path = choosePath();
      await writeNewFile(path, content);
      return path;
    } catch (error) {
      if (!isTaken(error)) throw error;
    }
}

const isTaken = (error: unknown): boolean => (error as NodeJS.ErrnoException).code === 'EEXIST';

async function placeWhole(
  path: string,
  write: (unfinished: string) => Promise<void>,
  finalPath = () => path,
): Promise<void> {
  const unfinished = join(dirname(path), `.korvano-${randomUUID()}.writing`);
  try {
    await write(unfinished);
    renameWithRetry(unfinished, finalPath());
  } catch (error) {
    await rm(unfinished, { force: true });
    throw error;
  }
  // Whoever hears that a copy is saved may delete the document.
  await flushFolder(dirname(path));
}

/** Creates the file, and leaves nothing of it when it cannot be finished: the first part would be taken for the whole. */
async function writeNewFile(path: string, content: string | Uint8Array): Promise<void> {
  const file = await open(path, 'wx', 0o600);
  const remove = () => removeIfPossible(path);
  // A quit waits for no copy.
  process.once('exit', remove);
  try {
    await file.writeFile(content);
    await file.sync();
    await file.close();
  } catch (error) {
    await file.close().catch(() => undefined);
    remove();
    throw error;
  } finally {
    process.off('exit', remove);
  }
}

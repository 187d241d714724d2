import { closeSync, constants, fstatSync, lstatSync, openSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/*
 * Whoever wrote a backup may have put anything into its folder: a link would take along the file that it names, and a
 * device or a pipe never ends. What a backup names is therefore opened here, and nowhere else.
 */

export interface OpenedFile {
  readonly file: number;
  /** What of it is read at most. */
  readonly sizeBytes: number;
}

export class NoOrdinaryFileError extends Error {
  override readonly name = 'NoOrdinaryFileError';
}

/** Opens a file of a backup for reading. Throws for what is none, or is reached through a link inside the backup. */
export function openOrdinaryFile(folder: string, relativePath: string): OpenedFile {
  assertOrdinaryFile(folder, relativePath);
  // Windows knows neither of the last two, which then count as nothing, and has no pipes in folders.
  const { O_RDONLY, O_NOFOLLOW, O_NONBLOCK } = constants;
  const file = openSync(join(folder, relativePath), O_RDONLY | O_NOFOLLOW | O_NONBLOCK);
  const facts = fstatSync(file);
  if (facts.isFile()) return { file, sizeBytes: facts.size };
  closeSync(file);
  throw new NoOrdinaryFileError(`${relativePath} is no ordinary file.`);
}

export function assertOrdinaryFile(folder: string, relativePath: string): void {
  const names = relativePath.split('/');
  let path = folder;
  for (const [index, name] of names.entries()) {
    path = join(path, name);
    const facts = lstatSync(path);
    if (index < names.length - 1 ? !facts.isDirectory() : !facts.isFile())
      throw new NoOrdinaryFileError(`${relativePath} is no ordinary file.`);
  }
}

export function readOrdinaryText(folder: string, relativePath: string): string {
  const { file } = openOrdinaryFile(folder, relativePath);
  try {
    return readFileSync(file, 'utf8');
  } finally {
    closeSync(file);
  }
}

import { randomBytes } from 'node:crypto';
import { mkdir, readdir, rm, statfs, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { createReaderError } from '../document-parsing/reader-errors.ts';

const prefixOf = (pid: number | undefined) => `native-ocr-${pid}-`;

/** Where this process may write a document for the length of one recognition. */
export function nameInputFile(folder: string, extension: string): string {
  return join(folder, `${prefixOf(process.pid)}${randomBytes(6).toString('hex')}${extension}`);
}

/** The folder lies in memory, which may have no room for the document; it is then written nowhere else. */
export async function writeInputFile(folder: string, path: string, bytes: Uint8Array): Promise<void> {
  await mkdir(folder, { recursive: true, mode: 0o700 });
  const { bavail, bsize } = await statfs(folder);
  if (bavail * bsize < bytes.length)
    throw createReaderError('document_too_demanding', 'There is no room in memory to recognise its text.');
  await writeFile(path, bytes, { mode: 0o600 });
}

/** Removes what a process could not remove itself, because it was ended. */
export async function removeInputFilesOf(pid: number | undefined, folder: string): Promise<void> {
  const names = await readdir(folder).catch(() => []);
  const left = names.filter((name) => name.startsWith(prefixOf(pid)));
  await Promise.all(
    left.map((name) => rm(join(folder, name), { recursive: true, force: true }).catch(() => {})),
  );
}

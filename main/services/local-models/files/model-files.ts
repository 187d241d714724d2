import { constants, type Stats, statSync } from 'node:fs';
import { copyFile, mkdir, open, rm } from 'node:fs/promises';
import { homedir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { renameWithRetry } from '../../../config/rename-with-retry.ts';
import { runningApplication } from '../../../config/running-application.ts';
import { syncFolderOf } from '../../../store/db/database-files.ts';
import type { ModelHydrationResult } from '../embedding-types.ts';

/** What is known of a file; undefined when it is absent or cannot be looked at. */
export function factsOf(path: string): Stats | undefined {
  try {
    return statSync(path);
  } catch {
    return undefined;
  }
}

export function isRegularFile(path: string): boolean {
  return factsOf(path)?.isFile() ?? false;
}

/** Whether there is a file with anything in it. */
export function isUsableFile(path: string): boolean {
  const facts = factsOf(path);
  return facts !== undefined && facts.isFile() && facts.size > 0;
}

/** An absolute path of what a person wrote, with `~` for their home folder. Empty stays empty. */
export function resolveUserPath(text: string): string {
  const path = text.trim();
  if (!path) return '';
  if (path === '~') return homedir();
  return path.startsWith('~/') ? join(homedir(), path.slice(2)) : resolve(path);
}

/** Where models may come along with the application. */
export function bundledModelFolders(): string[] {
  const folder = runningApplication()?.installFolder;
  return folder ? ['models', 'llama.cpp/models', 'llama/models'].map((name) => join(folder, name)) : [];
}

/**
 * Puts a copy of the file in its place in one step. `check` looks at the whole copy before it gets its name, and throws
 * when it is not what it should be; the place is then as it was, and nothing else is left behind.
 */
export async function copyModelFileAtomic(
  source: string,
  destination: string,
  check: (copy: string) => unknown,
  temporary = `${destination}.tmp-${process.pid}-${Date.now()}`,
): Promise<void> {
  await mkdir(dirname(destination), { recursive: true });
  try {
    await copyFile(source, temporary, constants.COPYFILE_FICLONE);
    await check(temporary);
    await flush(temporary);
    renameWithRetry(temporary, destination);
    syncFolderOf(destination);
  } finally {
    await rm(temporary, { force: true }).catch(() => {});
  }
}

/** Returns once the file's content outlasts a power cut. */
export async function flush(path: string): Promise<void> {
  const file = await open(path, 'r+');
  try {
    await file.sync();
  } finally {
    await file.close();
  }
}

/** Puts a copy found on this computer in its place, and says how that went. Never rejects. */
export async function hydrateFrom(
  source: string,
  destination: string,
  check: (copy: string) => unknown,
): Promise<ModelHydrationResult> {
  const result = { destinationPath: destination, sourcePath: source };
  try {
    await copyModelFileAtomic(source, destination, check);
    return { ...result, copied: true };
  } catch (error) {
    return { ...result, copied: false, error: error instanceof Error ? error : new Error(String(error)) };
  }
}

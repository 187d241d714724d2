import {
  closeSync,
  existsSync,
  fsyncSync,
  mkdirSync,
  openSync,
  readdirSync,
  readFileSync,
  unlinkSync,
  writeSync,
} from 'node:fs';
import { open } from 'node:fs/promises';
import { hostname } from 'node:os';
import { basename, dirname, join } from 'node:path';
import { syncFolder } from '../../store/db/database-files.ts';

/*
 * That no row names a body proves nothing: an older database may have been put back. So before a body gets its name, a
 * note says that no row names it yet, and before anybody is told that the body is saved the note goes. A body that an
 * ended run left with its note is nobody's. A note is a file with the body's name, beside the folders of bodies, where
 * backups leave it out. It names the successor and the computer: where another program keeps the folder the same on two, the
 * row may still be on its way to the other one.
 */

const FOLDER = '.without-row';
/** Bodies that this run has noted, and isn't done with. */
const underWay = new Set<string>();

const folderFor = (bodyPath: string) => join(dirname(dirname(bodyPath)), FOLDER);
const noteFor = (bodyPath: string) => join(folderFor(bodyPath), basename(bodyPath));

export interface EarlierNote {
  readonly name: string;
  /** Only when a row names this body may the noted one go; empty when nothing else has its content. */
  readonly successor: string;
}

/** A body that a change takes from its row. */
export interface FormerBody {
  readonly path: string;
  /** Where the content lies afterwards; none when the person has it deleted. */
  readonly successorPath?: string;
}

/** Notes, to last, new bodies that no row names yet, and a former one that goes once a row names its successor. */
export function noteBodies(newPaths: readonly string[], former?: FormerBody): void {
  for (const path of newPaths) writeNote(path);
  if (former) writeNote(former.path, basename(former.successorPath ?? ''));
  for (const folder of foldersOf(former ? [...newPaths, former.path] : newPaths)) syncFolder(folder);
}

/** Whether the body may be nobody's. */
export const isNoted = (path: string): boolean => existsSync(noteFor(path));

/** Removes the notes, to last. One that stays is judged by the rows at the next start. */
export function forgetBodies(paths: readonly string[]): void {
  for (const path of paths) removeNote(path);
  for (const folder of foldersOf(paths)) syncFolder(folder);
}

/** As `noteBodies`, while a thread waits for the disk. */
export async function noteManyBodies(paths: readonly string[]): Promise<void> {
  for (const path of paths) writeNote(path);
  for (const folder of foldersOf(paths)) await flushFolder(folder);
}

/** As `forgetBodies`, while a thread waits for the disk. */
export async function forgetManyBodies(paths: readonly string[]): Promise<void> {
  for (const path of paths) removeNote(path);
  for (const folder of foldersOf(paths)) await flushFolder(folder);
}

function writeNote(path: string, successor = ''): void {
  underWay.add(path);
  const note = openNote(path);
  try {
    writeSync(note, `${successor}\n${hostname()}`);
    if (successor) fsyncSync(note);
  } finally {
    closeSync(note);
  }
}

function openNote(path: string): number {
  try {
    return openSync(noteFor(path), 'w', 0o600);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error;
    mkdirSync(folderFor(path), { recursive: true, mode: 0o700 });
    return openSync(noteFor(path), 'w', 0o600);
  }
}

function removeNote(path: string): void {
  try {
    unlinkSync(noteFor(path));
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT')
      console.warn('[vault] the note of a file was left behind:', (error as Error)?.message);
  }
  underWay.delete(path);
}

const foldersOf = (paths: readonly string[]) => new Set(paths.map(folderFor));

/** Makes renames in the folder outlast a power cut. */
export async function flushFolder(path: string): Promise<void> {
  // Windows opens no folders, and keeps renames by itself.
  const folder = await open(path, 'r').catch(() => null);
  await folder?.sync().catch(() => {});
  await folder?.close();
}

/** The notes that earlier runs on this computer left about bodies in any folder of the vault. */
export function earlierNotes(dataRoot: string): EarlierNote[] {
  const folder = join(dataRoot, FOLDER);
  const names = namesIn(folder).filter((name) => name.endsWith('.enc'));
  const current = new Set(
    [...underWay].filter((path) => folderFor(path) === folder).map((path) => basename(path)),
  );
  return names
    .filter((name) => !current.has(name))
    .flatMap((name) => {
      const [successor = '', computer] = readFileSync(join(folder, name), 'utf8').split('\n');
      return !computer || computer === hostname() ? [{ name, successor }] : [];
    });
}

function namesIn(folder: string): string[] {
  try {
    return readdirSync(folder);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return [];
    throw error;
  }
}

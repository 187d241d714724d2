import { existsSync, statSync } from 'node:fs';
import { access, mkdir, readdir, stat } from 'node:fs/promises';
import { homedir } from 'node:os';
import { basename, dirname, isAbsolute, join, resolve } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { FileEntry, FileQuestion, FolderListing } from '../page-scripts/show-file-chooser.ts';

const HOME_FOLDERS = ['Desktop', 'Documents', 'Downloads', 'Pictures'];
const DRIVE_TIME = 500;

/** The folder to begin in: the wanted one, the one around a wanted file, or the person's own. */
export function findStart(path: string | undefined): string {
  if (!path || !existsSync(path)) return homedir();
  return statSync(path).isDirectory() ? resolve(path) : dirname(resolve(path));
}

/** Where a new file is to go, and its name, as far as the wanted path tells. */
export function findSaveStart(path = ''): { folder: string; name: string } {
  return { folder: findStart(isAbsolute(path) ? dirname(path) : undefined), name: basename(path) };
}

/** What the drawn file chooser asks. A failure's message is shown to the person. */
export async function answerFileQuestion(asked: unknown): Promise<unknown> {
  const question = asked as FileQuestion;
  switch (question.kind) {
    case 'list':
      return listFolder(resolve(homedir(), question.folder));
    case 'exists':
      return access(join(question.folder, question.name)).then(
        () => true,
        () => false,
      );
    case 'make-folder': {
      const folder = join(question.folder, question.name);
      await mkdir(folder).catch((error: NodeJS.ErrnoException) => {
        throw new Error(
          error.code === 'EEXIST' ? 'That name is already taken.' : 'The folder cannot be made here.',
        );
      });
      return folder;
    }
  }
}

async function listFolder(folder: string): Promise<FolderListing> {
  const names = await readdir(folder).catch(() => {
    throw new Error('This folder cannot be opened.');
  });
  const entries = await Promise.all(
    names.filter((name) => !name.startsWith('.')).map((name) => describeEntry(folder, name)),
  );
  const parent = dirname(folder);
  return {
    folder,
    parent: parent === folder ? null : parent,
    places: await listPlaces(),
    entries: entries.filter((entry) => entry !== undefined).sort(compareEntries),
  };
}

async function describeEntry(folder: string, name: string): Promise<FileEntry | undefined> {
  const found = await stat(join(folder, name)).catch(() => undefined);
  if (!found || (!found.isDirectory() && !found.isFile())) return undefined;
  return { name, isFolder: found.isDirectory(), modified: found.mtimeMs };
}

function compareEntries(left: FileEntry, right: FileEntry): number {
  if (left.isFolder !== right.isFolder) return left.isFolder ? -1 : 1;
  return left.name.localeCompare(right.name, undefined, { numeric: true });
}

async function listPlaces(): Promise<FolderListing['places']> {
  const home = homedir();
  const known = HOME_FOLDERS.map((label) => ({ label, folder: join(home, label) }));
  return [
    { label: 'Home', folder: home },
    ...known.filter(({ folder }) => existsSync(folder)),
    ...(process.platform === 'win32' ? await findDrives() : [{ label: 'Computer', folder: '/' }]),
  ];
}

/** Drives that have not answered yet: each holds up one of the few threads that read files. */
const silentDrives = new Set<string>();

/** The drives of Windows that answer at once. One that lies in the network may be gone. */
async function findDrives(): Promise<FolderListing['places']> {
  const found: string[] = [];
  const look = async (letter: string) => {
    if (silentDrives.has(letter)) return;
    silentDrives.add(letter);
    const isThere = await access(`${letter}:\\`).then(
      () => true,
      () => false,
    );
    silentDrives.delete(letter);
    if (isThere) found.push(letter);
  };
  await Promise.race([Promise.all(Array.from('ABCDEFGHIJKLMNOPQRSTUVWXYZ', look)), wait(DRIVE_TIME)]);
  return found.sort().map((letter) => ({ label: `Drive ${letter}:`, folder: `${letter}:\\` }));
}

import { lstatSync, realpathSync, type Stats } from 'node:fs';
import { homedir } from 'node:os';
import { basename, dirname, join, parse, resolve } from 'node:path';
import { forceFileExtension } from './export-names.ts';

/*
 * The page may name any path; files leave the vault only for folders that the person chose in a native dialog since the
 * application started. Nothing but those dialogs' handlers adds to the set.
 */
const approvedFolders = new Set<string>();

export const NAME_TAKEN = 'A file with that name already exists. Choose another name.';
const INVALID = 'Invalid export destination.';

/**
 * Records a folder that a native dialog returned. Gives it as recorded, without the links by which the person came there, or
 * null for what names none.
 */
export function approveExportDirectory(folder: unknown): string | null {
  const path = pathOf(folder);
  if (!path) return null;
  const recorded = factsOf(path) ? realpathSync(path) : path;
  approvedFolders.add(recorded);
  return recorded;
}

/** Only the folder itself counts, under the name that was recorded; not what lies in it. */
export function assertExportDirectoryApproved(folder: string): void {
  if (!approvedFolders.has(resolve(folder)))
    throw new Error('Choose the export location from the save dialog before exporting.');
}

export function clearApprovedExportDirectories(): void {
  approvedFolders.clear();
}

/**
 * Where a file may be written. With an `extension`, the ending of what is written takes the place of the one asked for;
 * since the person agreed to replace only the file that they saw, a name that comes out otherwise must be free.
 */
export function validateExportDestination(
  destination: unknown,
  { extension = '' }: { readonly extension?: string } = {},
): string {
  const path = pathOf(destination);
  if (!path || path === parse(path).root || path === dirname(homedir())) throw new Error(INVALID);
  const folder = dirname(path);
  const facts = factsOf(folder);
  if (!facts) throw new Error('Export destination directory does not exist.');
  if (facts.isSymbolicLink()) throw new Error('Export destination directory must not be a symlink.');
  if (!facts.isDirectory()) throw new Error('Export destination parent is not a directory.');
  assertExportDirectoryApproved(folder);

  const chosenName = basename(path);
  const name = forceFileExtension(chosenName, extension);
  if (!name || name === '.' || name === '..') throw new Error(INVALID);
  const checked = join(folder, name);
  if (name !== chosenName && factsOf(checked)) throw new Error(NAME_TAKEN);
  return checked;
}

/** The folder into which several files may be written. */
export function validateExportDirectory(destination: unknown): string {
  const folder = pathOf(destination);
  if (!folder) throw new Error('Destination directory is required.');
  const facts = factsOf(folder);
  if (!facts) throw new Error('Destination directory does not exist.');
  if (facts.isSymbolicLink()) throw new Error('Destination directory must not be a symlink.');
  if (!facts.isDirectory()) throw new Error('Destination path is not a directory.');
  assertExportDirectoryApproved(folder);
  return folder;
}

/** The absolute path, or null for a blank text and for one that no file system takes. */
function pathOf(value: unknown): string | null {
  const text = typeof value === 'string' ? value.trim() : '';
  return text && !text.includes('\0') ? resolve(text) : null;
}

/** Of the entry itself, not of what a link leads to. */
function factsOf(path: string): Stats | undefined {
  try {
    return lstatSync(path, { throwIfNoEntry: false });
  } catch {
    return undefined;
  }
}

import { lstatSync } from 'node:fs';
import { extname, join } from 'node:path';
import { isDeviceName, shortenFileName } from '@korvano/shared/documents/file-names.ts';
import { textOf, trimCharacters } from '@korvano/shared/text/text-forms.ts';

const LONGEST_SUGGESTION = 80;

/** The name with the wanted ending in the place of its own: "report.TXT" becomes "report.txt". */
export function forceFileExtension(fileName: string, extension: string): string {
  const ending = extension.replace(/^\.+/, '').toLowerCase();
  return ending ? `${withoutExtension(fileName)}.${ending}` : fileName;
}

/** A plain name to suggest for a readable copy, without an extension. */
export function sanitizeFileNamePart(value: unknown, fallback = 'document'): string {
  const plain = textOf(value)
    .trim()
    .replace(/\.[^.]+$/, '')
    .replace(/[^a-zA-Z0-9_-]+/g, '_');
  return trimCharacters(plain, '_').slice(0, LONGEST_SUGGESTION) || fallback;
}

/** The name without what file systems refuse, and no longer than they take; letters of every script stay. */
export function sanitizeExportFileName(value: unknown, fallback = 'document'): string {
  return shortenFileName(cleanName(value)) || fallback;
}

/**
 * A path in the folder that neither a file there nor an earlier one of the same export has, in any letter case; a second
 * "a.enc" becomes "a-2.enc". The name counts as used from then on.
 */
export function resolveUniqueDestinationPath(
  folder: string,
  fileName: string,
  usedNames = new Set<string>(),
): string {
  const name = cleanName(fileName) || 'document.enc';
  const extension = extname(name) || '.enc';
  const base = shortenFileName(withoutExtension(name)) || 'document';
  let candidate = base + extension;
  for (let copy = 2; isTaken(folder, candidate, usedNames); copy += 1)
    candidate = `${base}-${copy}${extension}`;
  usedNames.add(candidate.toLowerCase());
  return join(folder, candidate);
}

function cleanName(value: unknown): string {
  const plain = textOf(value)
    .trim()
    .replace(/[<>:"/\\|?*\p{Cc}]+/gu, '_')
    .replace(/\s+/g, ' ');
  const name = trimCharacters(plain, '.');
  return isDeviceName(name) ? `_${name}` : name;
}

function isTaken(folder: string, name: string, usedNames: ReadonlySet<string>): boolean {
  return (
    usedNames.has(name.toLowerCase()) ||
    lstatSync(join(folder, name), { throwIfNoEntry: false }) !== undefined
  );
}

const withoutExtension = (name: string): string => name.slice(0, name.length - extname(name).length);

import { statSync } from 'node:fs';
import { extname } from 'node:path';
import { normalizeExtension, SUPPORTED_EXTENSIONS } from '../document-parsing/document-formats.ts';

const FOLDER = "A folder can't be imported. Choose the files in it.";

/** 1 GiB: reading holds a whole document in memory. */
export const MAX_IMPORT_FILE_BYTES = 1024 ** 3;

interface FileFacts {
  isFile(): boolean;
  readonly size: number;
}

/**
 * Throws a sentence for the person unless the file may become a document. Empty files may not: they are all alike, and
 * would pass for copies of each other.
 */
export function assertImportableSize(facts: FileFacts): void {
  if (!facts.isFile()) throw new Error(FOLDER);
  if (facts.size === 0) throw new Error('This file is empty, so there is nothing to import.');
  if (facts.size > MAX_IMPORT_FILE_BYTES)
    throw new Error('This file is too large to import. The limit is 1 GB per file.');
}

/** The extension of a file that a person chose, in lower case. Throws for one that cannot be read, and says what can. */
export function supportedExtensionOf(path: string): string {
  const extension = normalizeExtension(extname(path));
  if (SUPPORTED_EXTENSIONS.has(extension)) return extension;
  if (statSync(path, { throwIfNoEntry: false })?.isDirectory()) throw new Error(FOLDER);
  if (extension === '.zip')
    throw new Error('This is a packed folder. Unpack it, and choose the files in it.');
  throw new Error(
    `${unsupported(extension)} Korvano reads PDF, photos and scans, Word, Excel, text and web pages.`,
  );
}

/** The extension of a document that a phone sent, in lower case. Throws for one that cannot be read. */
export function requireSupported(value: string): string {
  const extension = normalizeExtension(value);
  if (SUPPORTED_EXTENSIONS.has(extension)) return extension;
  throw new Error(unsupported(extension));
}

function unsupported(extension: string): string {
  return extension
    ? `Files of the kind "${extension}" are not supported.`
    : 'This file has no ending that tells its kind.';
}

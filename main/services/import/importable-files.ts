import { extname } from 'node:path';
import { normalizeExtension, SUPPORTED_EXTENSIONS } from '../document-parsing/document-formats.ts';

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
  if (!facts.isFile()) throw new Error('Source path is not a file.');
  if (facts.size === 0) throw new Error('This file is empty, so there is nothing to import.');
  if (facts.size > MAX_IMPORT_FILE_BYTES)
    throw new Error('This file is too large to import. The limit is 1 GB per file.');
}

/** The extension of a file that a person chose, in lower case. Throws for one that cannot be read, naming those that can. */
export function supportedExtensionOf(path: string): string {
  const extension = normalizeExtension(extname(path));
  if (SUPPORTED_EXTENSIONS.has(extension)) return extension;
  const supported = [...SUPPORTED_EXTENSIONS].join(', ');
  throw new Error(`${unsupported(extension)} Supported formats: ${supported}`);
}

/** The extension of a document that a phone sent, in lower case. Throws for one that cannot be read. */
export function requireSupported(value: string): string {
  const extension = normalizeExtension(value);
  if (SUPPORTED_EXTENSIONS.has(extension)) return extension;
  throw new Error(unsupported(extension));
}

function unsupported(extension: string): string {
  return `Unsupported file extension "${extension || '(none)'}".`;
}

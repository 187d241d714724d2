import {
  cleanFileName,
  LONGEST_FILE_NAME_BYTES,
  shortenFileName,
} from '@korvano/shared/documents/file-names.ts';
import { trimCharacters } from '@korvano/shared/text/text-forms.ts';

const EXTENSION = /\.[^.\s/\\]{1,10}$/;
/** What is written about a document ends its name. */
const ROOM_FOR_SUFFIX = 30;

/** The name of a document without its ending, as any system takes it for a file. */
export function exportBaseName(originalName: string | null | undefined, fallback = 'document'): string {
  const name = cleanFileName((originalName ?? '').replace(EXTENSION, ''));
  return shortenFileName(name, LONGEST_FILE_NAME_BYTES - ROOM_FOR_SUFFIX) || fallback;
}

/** A label as the last part of a file's name; the id's characters where the label has none that fit. */
export function exportSlug(label: string, id: string): string {
  const toSlug = (text: string) => text.toLowerCase().replace(/[^a-z0-9]+/g, '-');
  return trimCharacters(toSlug(label), '-') || toSlug(id);
}

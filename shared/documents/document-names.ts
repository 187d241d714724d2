import { numberOf } from '../text/number-forms.ts';
import { utf8Length } from '../text/utf8-length.ts';
import { isDeviceName } from './file-names.ts';

/** The code of every refusal of a name, which tells it from any other failure of a rename. */
export const INVALID_DOCUMENT_NAME = 'INVALID_DOCUMENT_NAME';

const MAX_NAME_BYTES = 255;
/** What some platform refuses in a file name, control characters and the marks that reorder text included. */
const FORBIDDEN_CHARACTERS = /[<>:"/\\|?*\p{Cc}\u202a-\u202e\u2066-\u2069]/u;

/** A name that no document may have; the message is for the person who typed it. */
class DocumentNameError extends Error {
  readonly code = INVALID_DOCUMENT_NAME;
}

/** The extension begins with its dot, or is empty. */
export interface DocumentNameParts {
  readonly base: string;
  readonly extension: string;
}

/** Which device renamed a document, and the count of its edit clock at that moment. */
export interface NameStamp {
  readonly sequence?: number | string | null | undefined;
  readonly deviceId?: string | null | undefined;
}

/**
 * The name cut before its extension: the one given (with or without its dot) when the name ends with it in
 * any letter case, else whatever follows the last dot. A leading dot begins no extension.
 */
export function splitDocumentName(
  name: string | null | undefined,
  extension?: string | null,
): DocumentNameParts {
  const text = name ?? '';
  const ending = extension && !extension.startsWith('.') ? `.${extension}` : (extension ?? '');
  if (endsWithIgnoringCase(text, ending)) return splitAt(text, text.length - ending.length);
  const lastDot = text.lastIndexOf('.');
  return splitAt(text, lastDot > 0 ? lastDot : text.length);
}

/**
 * The full new name: what was typed, with the current name's extension, which a rename never changes (a
 * typed copy of it is dropped once). Throws a `DocumentNameError` for a name that some platform would refuse.
 */
export function validateDocumentRename(
  input: string | null | undefined,
  currentName: string | null | undefined,
  extension?: string | null,
): string {
  const kept = splitDocumentName(currentName, extension).extension;
  const typed = (input ?? '').normalize('NFC').trim();
  const base = endsWithIgnoringCase(typed, kept) ? typed.slice(0, typed.length - kept.length) : typed;
  const name = base + kept;
  // "." and ".." end with a dot as well.
  if (base === '' || /[. ]$/.test(base))
    throw new DocumentNameError('Enter a filename without trailing spaces or dots.');
  if (FORBIDDEN_CHARACTERS.test(name) || isDeviceName(base))
    throw new DocumentNameError('This filename contains a character or reserved name that cannot be used.');
  if (utf8Length(name) > MAX_NAME_BYTES)
    throw new DocumentNameError('The filename must be 255 bytes or fewer.');
  return name;
}

/**
 * 1 when the first rename is the later one, -1 when the second is, 0 when they are the same. Renames made
 * without knowledge of each other are told apart by device, the same way everywhere; no clock time counts.
 */
export function compareNameStamps(a: NameStamp, b: NameStamp): -1 | 0 | 1 {
  const order = (left: number | string, right: number | string) =>
    left === right ? 0 : left > right ? 1 : -1;
  return (
    order(numberOf(a.sequence) ?? 0, numberOf(b.sequence) ?? 0) || order(a.deviceId ?? '', b.deviceId ?? '')
  );
}

function endsWithIgnoringCase(text: string, ending: string): boolean {
  return ending !== '' && text.toLowerCase().endsWith(ending.toLowerCase());
}

function splitAt(name: string, position: number): DocumentNameParts {
  return { base: name.slice(0, position), extension: name.slice(position) };
}

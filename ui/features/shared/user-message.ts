import { stripStepUpTail } from '../../api/step-up-bridge.ts';

/** What a person can do about a failure of the computer, by its code. */
const SENTENCES: Readonly<Record<string, string>> = {
  EACCES: 'Korvano is not allowed to use that file or folder.',
  EBUSY: 'Another program is using that file. Close it there and try again.',
  EDQUOT: 'The disk is full. Free some space and try again.',
  ENOENT: 'That file or folder is no longer there.',
  ENOSPC: 'The disk is full. Free some space and try again.',
  EPERM: 'Korvano is not allowed to use that file or folder.',
  EROFS: 'That place cannot be written to. Choose another one.',
  SQLITE_FULL: 'The disk is full. Free some space and try again.',
  SQLITE_IOERR: 'The disk could not be used. Check that it has free space and try again.',
};

/** Codes of failures whose words are the program's own. */
const INTERNAL_CODE = /^(?:internal|no_handler|E[A-Z]{3,}|(?:SQLITE|ERR)_\w+)$/;

const MISSING_FILE = 'The file of this document is missing from your vault. Its page says what you can do.';

/** The same for a text alone, as lists of results hold it: by the code that leads it, or by the whole of it. */
const SENTENCES_BY_TEXT: Readonly<Record<string, string | undefined>> = {
  'database or disk is full': SENTENCES['SQLITE_FULL'],
  'disk I/O error': SENTENCES['SQLITE_IOERR'],
  'Document not found.': 'This document is not among your documents any more. Look for it in the Trash.',
  'Encrypted file not found.': MISSING_FILE,
  'Encrypted file not found for processing.': MISSING_FILE,
  'Historical encrypted file is missing.': 'The file of that version is missing from your vault’s folder.',
};

const CHANNEL_PREFIX = /^Error invoking remote method '[^']*': (?:\w*Error: )?/;
const SYSTEM_CODE = /^(E[A-Z]{3,}): /;
/** Words of the program about itself. */
const INTERNAL =
  /^(?:No handler registered for |Cannot (?:read|set) propert|SQLITE_|Unexpected (?:token|end) |\[object )|^\S+ is not (?:a function|defined|iterable)/;

/** The text of a failure in whatever form it was thrown, without what the request channel puts around it. */
export function failureText(failure: unknown): string {
  const message = typeof failure === 'string' ? failure : (failure as { message?: unknown } | null)?.message;
  return typeof message === 'string' ? stripStepUpTail(message.trim().replace(CHANNEL_PREFIX, '')) : '';
}

/** One sentence for the person: the failure's own when it is fit to show, else the fallback. */
export function toUserMessage(failure: unknown, fallback: string): string {
  const text = failureText(failure);
  const code = codeOf(failure) ?? SYSTEM_CODE.exec(text)?.[1];
  if (code && Object.hasOwn(SENTENCES, code)) return SENTENCES[code] ?? fallback;
  if (code && INTERNAL_CODE.test(code)) return fallback;
  const told = Object.hasOwn(SENTENCES_BY_TEXT, text) && SENTENCES_BY_TEXT[text];
  if (told) return told;
  return text === '' || INTERNAL.test(text) ? fallback : text;
}

/** The code with which the main process marked a failure. */
export function codeOf(failure: unknown): string | undefined {
  const code = (failure as { code?: unknown } | null | undefined)?.code;
  return typeof code === 'string' && code !== '' ? code : undefined;
}

const DOCUMENT_PASSWORD_WORDS = [
  'document_password_required',
  'document_password_incorrect',
  'password_required',
  'password protected',
  'password required',
  'requires a password',
  'need_password',
  'incorrect password',
  'password was incorrect',
];

/** Whether a failure's text speaks of a missing or wrong password of a document. */
export function isDocumentPasswordMessage(text: string): boolean {
  const lower = text.toLowerCase();
  return DOCUMENT_PASSWORD_WORDS.some((words) => lower.includes(words));
}

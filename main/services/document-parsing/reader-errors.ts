import { isRecord, type JsonRecord } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

/** A failure of reading. Callers branch on its code; its message is one sentence for a person. */
export class ReaderError extends Error {
  override readonly name = 'ReaderError';
  readonly code: string;
  readonly details?: JsonRecord;

  constructor(code: string, message: string, details?: JsonRecord) {
    super(message);
    this.code = code;
    if (details) this.details = details;
  }
}

export function createReaderError(code: string, message: string, details?: JsonRecord | null): ReaderError {
  return new ReaderError(code, message, details ?? undefined);
}

/** The code of a failure, when it carries one in text. */
export function codeOf(failure: unknown): string | undefined {
  const code = isErrorLike(failure) ? failure['code'] : undefined;
  return typeof code === 'string' && code !== '' ? code : undefined;
}

/** The message of a failure; the fallback when it has none. */
export function messageOf(failure: unknown, fallback: string): string {
  return (failure instanceof Error && failure.message) || fallback;
}

const PASSWORD_ERRORS = {
  document_password_required: 'This document is password protected. Enter the document password to read it.',
  document_password_incorrect: 'The document password was incorrect. Try again.',
  document_password_unsupported: 'This encrypted document could not be unlocked by the local reader.',
};
type PasswordErrorCode = keyof typeof PASSWORD_ERRORS;

/** How the PDF library and the OCR helpers speak of passwords. The first that fits decides. */
const PASSWORD_FAILURES: readonly {
  readonly code: PasswordErrorCode;
  /** The PDF library's own number for this failure. */
  readonly number?: number;
  readonly words: readonly string[];
}[] = [
  {
    code: 'document_password_required',
    number: 1,
    words: [
      'document_password_required',
      'password_required',
      'need_password',
      'needs a password',
      'requires a password',
      'password required',
      'no password given',
    ],
  },
  {
    code: 'document_password_incorrect',
    number: 2,
    words: [
      'document_password_incorrect',
      'password_incorrect',
      'incorrect_password',
      'incorrect password',
      'invalid password',
    ],
  },
  { code: 'document_password_unsupported', words: ['passwordexception', 'encrypted', 'encryption'] },
];

/** The password error that a failure stands for; none when it is about something else. */
export function normalizePdfPasswordError(failure: unknown): ReaderError | undefined {
  if (!isErrorLike(failure)) return undefined;
  const { code, name, message, reason, details } = failure;
  const words = [code, name, message, reason].map(textOf).filter(Boolean).join(' ').toLowerCase();
  const number = textOf(code) === '' ? Number.NaN : Number(code);
  const kind = PASSWORD_FAILURES.find(
    (known) => known.number === number || known.words.some((word) => words.includes(word)),
  );
  if (!kind) return undefined;
  return new ReaderError(kind.code, PASSWORD_ERRORS[kind.code], {
    source: (isRecord(details) && details['source']) || 'pdf_reader',
    sourceCode: code ?? null,
    sourceName: name ?? null,
  });
}

/** Whether the document waits for its password, or has one that no reader can open. */
export function isDocumentPasswordError(failure: unknown): boolean {
  return Object.hasOwn(PASSWORD_ERRORS, codeOf(failure) ?? '');
}

export function isDocumentPasswordIncorrectError(failure: unknown): boolean {
  return codeOf(failure) === 'document_password_incorrect';
}

/** Ends a reading that nobody waits for any more. */
export function readingStoppedError(): ReaderError {
  return new ReaderError('processing_cancelled', 'Processing was stopped.');
}

/** Whether the reading was stopped from outside; no reader may take that for a failure of its own. */
export function isStoppedReading(failure: unknown): boolean {
  const code = codeOf(failure);
  return code === 'processing_cancelled' || code === 'processing_interrupted';
}

function isErrorLike(failure: unknown): failure is JsonRecord {
  return typeof failure === 'object' && failure !== null;
}

import { codeOf, isDocumentPasswordError, messageOf } from '../../document-parsing/reader-errors.ts';

/** How long the helper may take in all, in milliseconds. */
export const TIME_LIMIT_VARIABLE = 'KORVANO_NATIVE_OCR_TIME_LIMIT';

export const MISSING_TESSERACT =
  'The package tesseract-ocr is missing. Without it, photos and scans cannot be read.';

/** A failure as the helper reports it: by its code when the document's password is the reason. */
export function describeFailure(error: unknown): string {
  return isDocumentPasswordError(error) ? (codeOf(error) ?? '') : messageOf(error, String(error));
}

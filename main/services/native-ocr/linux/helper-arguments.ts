import { codeOf, isDocumentPasswordError, messageOf } from '../../document-parsing/reader-errors.ts';

/** How long the helper may take in all, in milliseconds. */
export const TIME_LIMIT_VARIABLE = 'KORVANO_NATIVE_OCR_TIME_LIMIT';

export const MISSING_TESSERACT =
  'Text recognition needs the program Tesseract. Install the package tesseract-ocr.';

/** A failure as the helper reports it: by its code when the document's password is the reason. */
export function describeFailure(error: unknown): string {
  return isDocumentPasswordError(error) ? (codeOf(error) ?? '') : messageOf(error, String(error));
}

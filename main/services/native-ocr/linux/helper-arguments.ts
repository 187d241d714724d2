/** How long the helper may take in all, in milliseconds. */
export const TIME_LIMIT_VARIABLE = 'KORVANO_NATIVE_OCR_TIME_LIMIT';

export const MISSING_TESSERACT =
  'Text recognition needs the program Tesseract. Install the package tesseract-ocr.';

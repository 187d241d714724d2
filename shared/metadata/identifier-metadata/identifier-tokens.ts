import { AADHAAR_SHAPE } from './expression-parts.ts';
import { normalizeUnlabeledIdentifierValue } from './identifier-text.ts';

/** The forms of a number that needs no caption to be seen, in the order in which they are read. */
const TOKEN_SHAPES: readonly RegExp[] = [
  /\b[A-Z]{5}\d{4}[A-Z]\b/g,
  new RegExp(AADHAAR_SHAPE, 'g'),
  /\b\d{3}[\s-]\d{2}[\s-]\d{4}\b/g,
  /(?<!\w[/-])\b[A-Za-z]{1,8}(?:[/-][A-Za-z]{2})*[/-][A-Za-z0-9]{3,}(?:[/-][A-Za-z0-9]{2,})*\b/g,
  /\b[A-Z]\d{7}\b/g,
  /\b[A-Z]{2,6}\d{4,}[A-Z0-9]*\b/g,
  /(?<!\w[/-])\b\d{2}-\d{7}\b(?![/-]\w)/g,
  /(?<!\w[/-])\b\d{6,16}\b(?![/-]\w)/g,
];

/** The distinct numbers of a line, whatever they are. */
export function extractUnlabeledIdentifierTokens(line: string): string[] {
  const tokens = TOKEN_SHAPES.flatMap((shape) =>
    Array.from(line.matchAll(shape), ([token]) => normalizeUnlabeledIdentifierValue(token)),
  );
  return [...new Set(tokens.filter(Boolean))];
}

import { tokenDice } from '../../domain/ocr/token-dice.ts';

const MAX_COMPARED_TOKENS = 3000;

/** How many characters of a compared text are kept with the comparison. */
export const PREVIEW_LENGTH = 8000;

/** How many words two texts share, from 0 to 1, whatever their order. Long texts are compared by their beginnings. */
export function diceSimilarity(left: string, right: string): number {
  return tokenDice(comparisonTokens(left), comparisonTokens(right));
}

function comparisonTokens(text: string): string[] {
  const tokens: string[] = [];
  for (const [token] of text.toLowerCase().matchAll(/[\p{L}\p{N}]+/gu)) {
    tokens.push(token);
    if (tokens.length === MAX_COMPARED_TOKENS) break;
  }
  return tokens;
}

/** How long the second text is, measured by the first; 1 when both are empty, 0 when one is. */
export function textLengthRatio(primary: string, shadow: string): number {
  const [primaryLength, shadowLength] = [primary.trim().length, shadow.trim().length];
  if (primaryLength === 0 || shadowLength === 0) return primaryLength === shadowLength ? 1 : 0;
  return shadowLength / primaryLength;
}

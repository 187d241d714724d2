/** "no", "no.", "number" or "#" between a caption and its number. */
export const NUMBER_WORD = String.raw`(?:no\.?|number|#)`;

/** Twelve digits in fours, as an Aadhaar number has them, and no part of a longer number that is printed so. */
export const AADHAAR_SHAPE = String.raw`(?<!\b\d{4}[\s-])\b[2-9]\d{3}(?:[\s-]?\d{4}){2}\b(?![\s-]\d{4}\b(?![-/.]\d))`;

/** Who issues it and what it is called. */
export const AADHAAR_WORDS = /\b(?:aadhaar|aadhar|uidai|unique identification)\b|आधार/i;

/**
 * The expression of a caption: a space stands for any white space. It begins at a word boundary, so that
 * "span" holds no "pan", and ends wherever the caption does.
 */
export function captionExpression(caption: string): string {
  return String.raw`\b(?:${caption.replaceAll(' ', String.raw`\s+`)})`;
}

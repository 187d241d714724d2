/** "no", "no.", "number" or "#" between a caption and its number. */
export const NUMBER_WORD = String.raw`(?:no\.?|number|#)`;

/**
 * The expression of a caption: a space stands for any white space. It begins at a word boundary, so that
 * "span" holds no "pan", and ends wherever the caption does.
 */
export function captionExpression(caption: string): string {
  return String.raw`\b(?:${caption.replaceAll(' ', String.raw`\s+`)})`;
}

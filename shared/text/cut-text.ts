/** The first `length` UTF-16 code units of the text, and one fewer where that would halve a character. */
export function cutText(text: string, length: number): string {
  if (text.length <= length) return text;
  const isHalved = /[\uD800-\uDBFF]/.test(text.charAt(length - 1));
  return text.slice(0, isHalved ? length - 1 : length);
}

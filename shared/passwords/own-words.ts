/** Names and words of the person, in every form in which a password may hold them. */
export function ownWordsOf(texts: readonly (string | null | undefined)[]): string[] {
  const words = texts.flatMap((text) => {
    const parts = (text ?? '').toLowerCase().split(/[^\p{L}\p{M}\p{N}]+/u);
    return [...parts, parts.join('')];
  });
  return [...new Set(words)].filter((word) => word.length >= 3);
}

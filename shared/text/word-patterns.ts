/** Finds one of the phrases as whole words, in any case. Phrases are parts of expressions. */
export function wholeWords(...phrases: readonly string[]): RegExp {
  return new RegExp(String.raw`\b(?:${phrases.join('|')})\b`, 'i');
}

/** Matches a text that is one of the phrases and nothing else, in any case. */
export function wholeText(...phrases: readonly string[]): RegExp {
  return new RegExp(`^(?:${phrases.join('|')})$`, 'i');
}

/** Something that is looked for in a text. */
export interface TextTest {
  test(text: string): boolean;
}

/** Finds one of the phrases as whole words. A space stands for any white space. */
export function words(phrases: string): RegExp {
  return new RegExp(wholeWords(phrases), 'i');
}

/** Finds the second phrase behind the first, with at most so many characters between them. */
export function near(first: string, distance: number, second: string): RegExp {
  return new RegExp(`${wholeWords(first)}[^]{0,${distance}}?${wholeWords(second)}`, 'i');
}

/** Finds a title, file name or other piece of the context that reads exactly so. */
export function wholePiece(text: string): RegExp {
  return new RegExp(`^${text}$`, 'im');
}

export function unless(found: TextTest, contradicted: TextTest): TextTest {
  return { test: (text) => found.test(text) && !contradicted.test(text) };
}

function wholeWords(phrases: string): string {
  return String.raw`\b(?:${phrases.replace(/ (?!\?)/g, String.raw`\s+`).replaceAll(' ?', String.raw`\s*`)})\b`;
}

import { wholeWords } from './word-patterns.ts';

/** Something that is looked for in a text. */
export interface TextTest {
  test(text: string): boolean;
}

/** Finds one of the phrases as whole words. A space stands for any white space. */
export function words(phrases: string): RegExp {
  return wholeWords(phrases.replace(/ (?!\?)/g, String.raw`\s+`).replaceAll(' ?', String.raw`\s*`));
}

/** Finds the second phrase behind the first, with at most so many characters between them. */
export function near(first: string, distance: number, second: string): RegExp {
  const [one, other] = [words(first), words(second)];
  const flags = [...new Set(one.flags + other.flags)].join('');
  return new RegExp(`${one.source}[^]{0,${distance}}?${other.source}`, flags);
}

/** Finds a title, file name or other piece of the context that reads exactly so. */
export function wholePiece(text: string): RegExp {
  return new RegExp(`^${text}$`, 'im');
}

export function unless(found: TextTest, contradicted: TextTest): TextTest {
  return { test: (text) => found.test(text) && !contradicted.test(text) };
}

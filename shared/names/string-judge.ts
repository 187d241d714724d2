import { sharesOf } from './shares-of.ts';
import { SCALE, TABLE } from './string-table.ts';

/** How likely a text is each of these. Together they make 1. */
export interface StringNature {
  /** Somebody's name. */
  readonly person: number;
  /** A company, an office, any organisation. */
  readonly body: number;
  /** A town, a country, a street, an address. */
  readonly place: number;
  /** A caption, a heading, a product, a piece of a sentence. */
  readonly words: number;
  /** A number or a code. */
  readonly code: number;
}

export const KINDS: readonly (keyof StringNature)[] = ['person', 'body', 'place', 'words', 'code'];
export const BUCKETS = 2 ** 15;
/** The character that stands for a weight of 0 in the table. */
export const ZERO = 83;

/** No mark falls away from these letters. */
const FOLDED: Readonly<Record<string, string>> = {
  ß: 'ss',
  ø: 'o',
  ł: 'l',
  æ: 'ae',
  œ: 'oe',
  đ: 'd',
  þ: 'th',
  ð: 'd',
};

/**
 * Judges a name, a caption or a value by its letters and words alone, in whatever case it is written and without what
 * stands around it. It has learnt from lists of names, companies, places and words (`tools/names`). About 5 µs a text.
 */
export function judgeString(text: string): StringNature {
  const features = featuresOf(text);
  const sums = KINDS.map((_, kind) =>
    features.reduce((sum, feature) => sum + TABLE.charCodeAt(feature * KINDS.length + kind) - ZERO, 0),
  );
  const [person = 0, body = 0, place = 0, words = 0, code = 0] = sharesOf(
    sums.map((sum) => (sum * SCALE) / Math.sqrt(features.length)),
  );
  return { person, body, place, words, code };
}

/** What a text of this nature is most likely. */
export function likeliestKind(nature: StringNature): keyof StringNature {
  return KINDS.reduce((best, kind) => (nature[kind] > nature[best] ? kind : best));
}

/** Words, where they stand, pairs of them, and runs of three and four letters, each as its place in the table. */
export function featuresOf(text: string): number[] {
  const words =
    text
      .toLowerCase()
      .normalize('NFD')
      .replace(/\p{M}+/gu, '')
      .replace(/[ßøłæœđþð]/g, (letter) => FOLDED[letter] ?? letter)
      .replace(/\d/g, '0')
      .match(/[a-z0]+|[&@#%()/:]/g) ?? [];
  const found: number[] = [];
  for (const [index, word] of words.entries()) {
    found.push(bucket(word, 1));
    if (index === 0) found.push(bucket(word, 2));
    if (index === words.length - 1) found.push(bucket(word, 3));
    if (index > 0) found.push(bucket(`${words[index - 1]} ${word}`, 4));
    const framed = `<${word}>`;
    for (const size of [3, 4])
      for (let at = 0; at + size <= framed.length; at += 1)
        found.push(bucket(framed.slice(at, at + size), 5));
  }
  found.push(bucket(String(Math.min(words.length, 7)), 6));
  return found;
}

function bucket(text: string, kind: number): number {
  let hash = 0x811c9dc5 ^ kind;
  for (let i = 0; i < text.length; i += 1) hash = Math.imul(hash ^ text.charCodeAt(i), 0x01000193);
  hash ^= hash >>> 15;
  return (Math.imul(hash, 0x2c1b3c6d) >>> 17) & (BUCKETS - 1);
}

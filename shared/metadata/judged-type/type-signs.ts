/** What a paper is stands early on it. */
const READ_LINES = 150;
const HEAD_LINES = 8;
const SHORT_LINE = 5;
const IN_CAPITALS = /^(?=[^]*\p{Lu}{3})\P{Ll}*$/u;

/**
 * What a text tells of its paper's type: every word, and every two that follow each other; those of the head, and of
 * headings in capitals, once more; and each short line as a whole.
 */
export function typeSigns(text: string): ReadonlySet<string> {
  const signs = new Set<string>();
  const add = (place: string, words: readonly string[]) => {
    for (const [at, word] of words.entries()) {
      signs.add(place + word);
      if (at > 0) signs.add(`${place}${words[at - 1]} ${word}`);
    }
  };
  for (const [at, line] of firstLines(text).entries()) {
    const words = wordsOf(line);
    add('', words);
    if (at < HEAD_LINES) add('^', words);
    if (at < HEAD_LINES && IN_CAPITALS.test(line)) add('!', words);
    if (words.length <= SHORT_LINE) signs.add(`=${words.join(' ')}`);
  }
  return signs;
}

const firstLines = (text: string): readonly string[] =>
  text
    .split('\n')
    .filter((line) => line.trim())
    .slice(0, READ_LINES);

/** Accents and the figures of a number say nothing of the type. */
const wordsOf = (line: string): readonly string[] =>
  line
    .normalize('NFKD')
    .replace(/\p{M}+/gu, '')
    .toLowerCase()
    .replace(/\d/g, '9')
    .split(/[^\p{L}\p{N}]+/u)
    .filter((word) => word.length > 1);

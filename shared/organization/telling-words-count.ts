import { headingsOf } from '../metadata/heuristic-extraction/text/headings.ts';
import { firstLinesOf } from '../metadata/metadata-lines.ts';
import { SHORTEST_PAPER, withoutAccents } from './heading-category.ts';
import { TELLING_WORDS } from './telling-words.ts';

type Subject = keyof typeof TELLING_WORDS;
export type TellingCounts = Readonly<Record<Subject, number>>;

const SUBJECTS = Object.keys(TELLING_WORDS) as Subject[];
const SHORTEST_COMPOUND = 7;
const HEAD_LINES = 6;

interface PhraseIndex {
  readonly phrases: ReadonlyMap<string, Subject>;
  /** Whatever a longer phrase begins with, in whole words. */
  readonly beginnings: ReadonlySet<string>;
  readonly endings: readonly string[];
  readonly lastLetters: ReadonlySet<string>;
}

let phraseIndex: PhraseIndex | undefined;

/** Made with the first text, not at every start. */
function indexPhrases(): PhraseIndex {
  const phrases = new Map(
    SUBJECTS.flatMap((subject) => TELLING_WORDS[subject].map((phrase) => [phrase, subject] as const)),
  );
  const all = [...phrases.keys()];
  const endings = all.filter((phrase) => phrase.startsWith('-'));
  return {
    phrases,
    beginnings: new Set(all.flatMap(beginningsOf)),
    endings,
    lastLetters: new Set(endings.map((ending) => ending.slice(-2))),
  };
}

/** How many telling words of each subject a text holds, each counted once, and once more when it stands in its head. */
export function countTellingWords(text: string): TellingCounts {
  const counts = Object.fromEntries(SUBJECTS.map((subject) => [subject, 0])) as Record<Subject, number>;
  phraseIndex ??= indexPhrases();
  const head = text.length < SHORTEST_PAPER ? '' : headingsOf(firstLinesOf(text, HEAD_LINES)).join('\n');
  for (const part of [text, head])
    for (const phrase of findPhrases(part, phraseIndex)) counts[phraseIndex.phrases.get(phrase) as Subject]++;
  return counts;
}

/** With or without accents, and with or without an s at the end. */
function findPhrases(text: string, index: PhraseIndex): ReadonlySet<string> {
  const words =
    withoutAccents(text)
      .toLowerCase()
      .match(/[a-z0-9]+/g) ?? [];
  const found = new Set<string>();
  for (let place = 0; place < words.length; place++) {
    const phrase = longestPhraseAt(words, place, index) ?? endingOf(words[place] ?? '', index);
    if (!phrase) continue;
    found.add(phrase);
    place += phrase.split(' ').length - 1;
  }
  return found;
}

function longestPhraseAt(
  words: readonly string[],
  place: number,
  { phrases, beginnings }: PhraseIndex,
): string | undefined {
  let phrase = words[place] ?? '';
  let known: string | undefined;
  for (let next = place + 1; ; next++) {
    known = [phrase, withoutS(phrase)].find((form) => phrases.has(form)) ?? known;
    if (next >= words.length || !beginnings.has(phrase)) return known;
    phrase += ` ${words[next]}`;
  }
}

/** Some languages write in one word what others write in three: "-miete" stands for every word that ends so. */
function endingOf(word: string, { endings, lastLetters }: PhraseIndex): string | undefined {
  if (word.length < SHORTEST_COMPOUND || !lastLetters.has(word.slice(-2))) return undefined;
  return endings.find((ending) => word.length > ending.length && word.endsWith(ending.slice(1)));
}

function beginningsOf(phrase: string): string[] {
  const words = phrase.split(' ');
  return words.slice(1).map((_, index) => words.slice(0, index + 1).join(' '));
}

const withoutS = (word: string): string => (word.endsWith('s') ? word.slice(0, -1) : word);

import { headingsOf } from '../metadata/heuristic-extraction/text/headings.ts';
import { firstLinesOf } from '../metadata/heuristic-extraction/text/metadata-lines.ts';
import { SHORTEST_PAPER } from './heading-category.ts';
import { TELLING_WORDS } from './telling-words.ts';

type Subject = keyof typeof TELLING_WORDS;
export type TellingCounts = Readonly<Record<Subject, number>>;

const SUBJECTS = Object.keys(TELLING_WORDS) as Subject[];
const PHRASES: ReadonlyMap<string, Subject> = new Map(
  SUBJECTS.flatMap((subject) => TELLING_WORDS[subject].map((phrase) => [phrase, subject] as const)),
);
/** How many words the longest phrase has that begins with a word. */
const LONGEST_FROM: ReadonlyMap<string, number> = longestPhrases();
const SHORTEST_ENDING = 4;
const HEAD_LINES = 6;

/** How many telling words of each subject a text holds, each counted once, and once more when it stands in its head. */
export function countTellingWords(text: string): TellingCounts {
  const counts = Object.fromEntries(SUBJECTS.map((subject) => [subject, 0])) as Record<Subject, number>;
  const head = text.length < SHORTEST_PAPER ? '' : headingsOf(firstLinesOf(text, HEAD_LINES)).join('\n');
  for (const part of [text, head])
    for (const phrase of findPhrases(part)) counts[PHRASES.get(phrase) as Subject]++;
  return counts;
}

/** With or without accents, and with or without an s at the end. */
function findPhrases(text: string): ReadonlySet<string> {
  const words =
    text
      .normalize('NFD')
      .replace(/\p{M}/gu, '')
      .toLowerCase()
      .match(/[a-z0-9]+/g) ?? [];
  const found = new Set<string>();
  for (let place = 0; place < words.length; place++) {
    const phrase = longestPhraseAt(words, place) ?? endingOf(words[place] ?? '');
    if (!phrase) continue;
    found.add(phrase);
    place += phrase.split(' ').length - 1;
  }
  return found;
}

function longestPhraseAt(words: readonly string[], place: number): string | undefined {
  const word = words[place] ?? '';
  const longest = Math.max(LONGEST_FROM.get(word) ?? 0, LONGEST_FROM.get(withoutS(word)) ?? 0);
  for (let length = longest; length > 0; length--) {
    const phrase = length === 1 ? word : words.slice(place, place + length).join(' ');
    const known = [phrase, withoutS(phrase)].find((form) => PHRASES.has(form));
    if (known) return known;
  }
  return undefined;
}

/** Some languages write in one word what others write in three: "-steuer" stands for every word that ends so. */
function endingOf(word: string): string | undefined {
  for (let start = 1; start <= word.length - SHORTEST_ENDING; start++) {
    const ending = `-${word.slice(start)}`;
    if (PHRASES.has(ending)) return ending;
  }
  return undefined;
}

function longestPhrases(): ReadonlyMap<string, number> {
  const longest = new Map<string, number>();
  for (const phrase of PHRASES.keys()) {
    const words = phrase.split(' ');
    const [first = ''] = words;
    longest.set(first, Math.max(words.length, longest.get(first) ?? 1));
  }
  return longest;
}

const withoutS = (word: string): string => (word.endsWith('s') ? word.slice(0, -1) : word);

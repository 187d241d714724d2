/**
 * How many keywords of each list a text holds, each counted once and at most `cap`, in the order of the lists. The first text
 * takes longer: until then nothing is prepared.
 */
export type KeywordCounter = (text: string, cap?: number) => readonly number[];

const MOST = 10;
const END_OF_ASCII = 128;

/**
 * Finds the keywords of all lists in one pass over the text, also inside of words: looking for them one after the other
 * takes a hundred times as long. Keywords are of ASCII characters.
 */
export function createKeywordCounter(lists: readonly (readonly string[])[]): KeywordCounter {
  return createCounter(lists, (keyword) => [keyword], false);
}

/** The same for whole words only, in any case and with or without an s at their end. */
export function createWordCounter(lists: readonly (readonly string[])[]): KeywordCounter {
  const formsOf = (keyword: string) => {
    const words = keyword.toLowerCase().replace(/[^a-z0-9]+/g, ' ');
    return [` ${words} `, ` ${words}s `];
  };
  return createCounter(lists, formsOf, true);
}

/** Where words are counted, all that is no letter or digit. */
const BLANK = 0;
const WORD_CHARACTERS = ' abcdefghijklmnopqrstuvwxyz0123456789';
/** The place of each character among them: the fewer there are, the smaller and faster the automaton. */
const WORD_CODES = Uint8Array.from({ length: END_OF_ASCII }, (_, code) =>
  Math.max(BLANK, WORD_CHARACTERS.indexOf(String.fromCharCode(code).toLowerCase())),
);
const ASCII_CODES = Uint8Array.from({ length: END_OF_ASCII }, (_, code) => code);

function createCounter(
  lists: readonly (readonly string[])[],
  formsOf: (keyword: string) => readonly string[],
  countsWords: boolean,
): KeywordCounter {
  let count: KeywordCounter | undefined;
  return (text, cap) => {
    count ??= prepareCounter(lists, formsOf, countsWords);
    return count(text, cap);
  };
}

function prepareCounter(
  lists: readonly (readonly string[])[],
  formsOf: (keyword: string) => readonly string[],
  countsWords: boolean,
): KeywordCounter {
  const keywords = [...new Set(lists.flat())];
  const keywordOf = new Map(keywords.flatMap((keyword) => formsOf(keyword).map((form) => [form, keyword])));
  const { next, ends } = buildAutomaton([...keywordOf.keys()], countsWords ? WORD_CODES : ASCII_CODES);
  const isEnd = Uint8Array.from(ends, (ending) => (ending ? 1 : 0));
  const listsOf = new Map<string, number[]>();
  lists.forEach((ofList, list) => {
    for (const keyword of new Set(ofList)) listsOf.set(keyword, [...(listsOf.get(keyword) ?? []), list]);
  });
  return (text, cap = MOST) => {
    const counts = lists.map(() => 0);
    const found = countsWords ? findWords(next, isEnd, text) : findAnywhere(next, isEnd, text);
    if (found.size === 0) return counts;
    const forms = [...found].flatMap((ending) => ends[ending] ?? []);
    for (const keyword of new Set(forms.map((form) => keywordOf.get(form) as string)))
      for (const list of listsOf.get(keyword) ?? []) counts[list] = Math.min(cap, (counts[list] ?? 0) + 1);
    return counts;
  };
}

/** The states of the keywords that the text holds. */
function findAnywhere(next: Uint16Array, isEnd: Uint8Array, text: string): ReadonlySet<number> {
  const found = new Set<number>();
  let state = 0;
  for (let place = 0; place < text.length; place++) {
    const code = text.charCodeAt(place);
    state = code < END_OF_ASCII ? (next[state * END_OF_ASCII + code] as number) : 0;
    if (isEnd[state]) found.add(state);
  }
  return found;
}

/** The same in the text's words, with one blank before and behind each of them. */
function findWords(next: Uint16Array, isEnd: Uint8Array, text: string): ReadonlySet<number> {
  const found = new Set<number>();
  let state = next[BLANK] as number;
  let last = BLANK;
  for (let place = 0; place < text.length; place++) {
    const character = text.charCodeAt(place);
    const code = character < END_OF_ASCII ? (WORD_CODES[character] as number) : BLANK;
    if (code === BLANK && last === BLANK) continue;
    last = code;
    state = next[state * WORD_CHARACTERS.length + code] as number;
    if (isEnd[state]) found.add(state);
  }
  state = next[state * WORD_CHARACTERS.length + BLANK] as number;
  if (isEnd[state]) found.add(state);
  return found;
}

interface Automaton {
  /** The state that each state and character lead to. */
  readonly next: Uint16Array;
  /** The keywords that end in a state. */
  readonly ends: readonly (readonly string[] | undefined)[];
}

/** A tree of the keywords in which whatever doesn't go on falls back to the longest beginning of another one. */
function buildAutomaton(keywords: readonly string[], codes: Uint8Array): Automaton {
  const width = Math.max(...codes) + 1;
  const mostStates = keywords.reduce((sum, { length }) => sum + length, 1);
  // First the tree alone: nothing in it leads to the beginning, which is 0.
  const tree = new Uint16Array(mostStates * width);
  const ends: (string[] | undefined)[] = [];
  let states = 1;
  for (const keyword of keywords) {
    let state = 0;
    for (let place = 0; place < keyword.length; place++) {
      const step = state * width + (codes[keyword.charCodeAt(place)] as number);
      if (tree[step] === 0) tree[step] = states++;
      state = tree[step] as number;
    }
    ends[state] = [keyword];
  }
  ends.length = states;
  const next = tree.slice(0, states * width);
  const fallback = new Uint16Array(states);
  const queue = [0];
  for (const state of queue) {
    const behind = fallback[state] as number;
    if (state !== 0 && ends[behind]) ends[state] = [...(ends[state] ?? []), ...ends[behind]];
    for (let code = 0; code < width; code++) {
      const step = state * width + code;
      const child = next[step] as number;
      const otherwise = state === 0 ? 0 : (next[behind * width + code] as number);
      if (child === 0) next[step] = otherwise;
      else {
        fallback[child] = otherwise;
        queue.push(child);
      }
    }
  }
  return { next, ends };
}

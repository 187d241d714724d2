/** How many keywords of each list a text holds, each counted once and at most `cap`, in the order of the lists. */
export type KeywordCounter = (text: string, cap?: number) => readonly number[];

const MOST = 10;
const END_OF_ASCII = 128;

/**
 * Finds the keywords of all lists in one pass over the text, also inside of words: looking for them one after the other
 * takes a hundred times as long. Keywords are of ASCII characters.
 */
export function createKeywordCounter(lists: readonly (readonly string[])[]): KeywordCounter {
  const { next, ends } = buildAutomaton([...new Set(lists.flat())]);
  const isEnd = Uint8Array.from(ends, (ending) => (ending ? 1 : 0));
  const listsOf = new Map<string, number[]>();
  lists.forEach((keywords, list) => {
    for (const keyword of new Set(keywords)) listsOf.set(keyword, [...(listsOf.get(keyword) ?? []), list]);
  });
  return (text, cap = MOST) => {
    const counts = lists.map(() => 0);
    const found = new Set<number>();
    let state = 0;
    for (let place = 0; place < text.length; place++) {
      const code = text.charCodeAt(place);
      state = code < END_OF_ASCII ? (next[state * END_OF_ASCII + code] as number) : 0;
      if (isEnd[state]) found.add(state);
    }
    if (found.size === 0) return counts;
    for (const keyword of new Set([...found].flatMap((ending) => ends[ending] ?? [])))
      for (const list of listsOf.get(keyword) ?? []) counts[list] = Math.min(cap, (counts[list] ?? 0) + 1);
    return counts;
  };
}

/** The text as its words, between blanks and without an s at the end. Keywords in that form are found as whole words only. */
export function wholeWords(text: string): string {
  return ` ${text
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, ' ')
    .trim()} `.replace(/s(?= )/g, '');
}

interface Automaton {
  /** The state that each state and character lead to. */
  readonly next: Uint16Array;
  /** The keywords that end in a state. */
  readonly ends: readonly (readonly string[] | undefined)[];
}

/** A tree of the keywords in which whatever doesn't go on falls back to the longest beginning of another one. */
function buildAutomaton(keywords: readonly string[]): Automaton {
  const children: Map<number, number>[] = [new Map()];
  const ends: (string[] | undefined)[] = [undefined];
  for (const keyword of keywords) {
    let state = 0;
    for (const character of keyword) {
      const code = character.charCodeAt(0);
      const child = children[state]?.get(code) ?? children.push(new Map()) - 1;
      children[state]?.set(code, child);
      state = child;
    }
    ends[state] = [keyword];
  }
  const next = new Uint16Array(children.length * END_OF_ASCII);
  const fallback = new Uint16Array(children.length);
  const queue = [0];
  for (const state of queue) {
    const behind = fallback[state] as number;
    if (state !== 0 && ends[behind]) ends[state] = [...(ends[state] ?? []), ...ends[behind]];
    for (let code = 0; code < END_OF_ASCII; code++) {
      const otherwise = state === 0 ? 0 : (next[behind * END_OF_ASCII + code] as number);
      const child = children[state]?.get(code);
      next[state * END_OF_ASCII + code] = child ?? otherwise;
      if (child === undefined) continue;
      fallback[child] = otherwise;
      queue.push(child);
    }
  }
  return { next, ends };
}

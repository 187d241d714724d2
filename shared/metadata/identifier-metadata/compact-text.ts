import { compactIdentifierValue } from './identifier-text.ts';

/** Up to so many values are searched one by one; with more of them an index of the text pays. */
const PLAIN_SEARCHES = 100;
const INDEXED_CHARACTERS = 5;

/** A text's letters and digits in lower case: values are found in it whatever separates their characters. */
export class CompactText {
  readonly text: string;
  #searches = 0;
  #places: ReadonlyMap<string, readonly number[]> | undefined;

  constructor(text: unknown) {
    this.text = compactIdentifierValue(text).toLowerCase();
  }

  includes(value: unknown): boolean {
    return this.text.includes(compactIdentifierValue(value).toLowerCase());
  }

  /** How often the value stands in the text, also inside a longer one. */
  count(value: unknown): number {
    const needle = compactIdentifierValue(value).toLowerCase();
    if (!needle) return 0;
    let count = 0;
    let end = 0;
    for (const place of this.#placesOf(needle)) {
      if (place < end || !this.text.startsWith(needle, place)) continue;
      count++;
      end = place + needle.length;
    }
    return count;
  }

  /** Where the value may begin, from left to right. */
  #placesOf(needle: string): Iterable<number> {
    if (needle.length < INDEXED_CHARACTERS || ++this.#searches <= PLAIN_SEARCHES) {
      return findAll(this.text, needle);
    }
    this.#places ??= indexBeginnings(this.text);
    return this.#places.get(needle.slice(0, INDEXED_CHARACTERS)) ?? [];
  }
}

function* findAll(text: string, needle: string): Iterable<number> {
  for (let at = text.indexOf(needle); at >= 0; at = text.indexOf(needle, at + needle.length)) yield at;
}

function indexBeginnings(text: string): ReadonlyMap<string, readonly number[]> {
  const places = new Map<string, number[]>();
  for (let at = 0; at + INDEXED_CHARACTERS <= text.length; at++) {
    const beginning = text.slice(at, at + INDEXED_CHARACTERS);
    const known = places.get(beginning);
    if (known) known.push(at);
    else places.set(beginning, [at]);
  }
  return places;
}

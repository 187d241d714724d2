import { wordsOf } from '@korvano/shared/search/query-terms.ts';

/** The highest school class whose ordinal is written out in every form. */
export const MAX_CLASS = 12;

const ORDINALS: readonly { readonly roman: string; readonly word: string }[] = [
  { roman: 'i', word: 'first' },
  { roman: 'ii', word: 'second' },
  { roman: 'iii', word: 'third' },
  { roman: 'iv', word: 'fourth' },
  { roman: 'v', word: 'fifth' },
  { roman: 'vi', word: 'sixth' },
  { roman: 'vii', word: 'seventh' },
  { roman: 'viii', word: 'eighth' },
  { roman: 'ix', word: 'ninth' },
  { roman: 'x', word: 'tenth' },
  { roman: 'xi', word: 'eleventh' },
  { roman: 'xii', word: 'twelfth' },
];

/** The class that an ordinal word names ("9th", "IXth", "ninth"); a bare number or numeral names none. */
export function ordinalValue(token: string | null | undefined): number | null {
  const word = (token ?? '').trim().toLowerCase();
  const stem = /^(.+)(?:st|nd|rd|th)$/.exec(word)?.[1] ?? '';
  if (/^[0-9]{1,2}$/.test(stem)) {
    const value = Number(stem);
    return value >= 1 && value <= MAX_CLASS ? value : null;
  }
  const index = ORDINALS.findIndex((ordinal) => ordinal.word === word || ordinal.roman === stem);
  return index < 0 ? null : index + 1;
}

/** Every form in which a document may write the class. */
export function ordinalAliasesFor(value: number): string[] {
  const ordinal = ORDINALS[value - 1];
  if (!ordinal) return [];
  const suffix = ['st', 'nd', 'rd'][value - 1] ?? 'th';
  const forms = [`${value}${suffix}`, `${ordinal.roman}${suffix}`, `${ordinal.roman}th`, ordinal.word];
  return [...new Set([...forms, String(value)])];
}

/**
 * The other forms of every ordinal in the text that it does not hold already. An index that stores them finds
 * a document by any form, and queries need no aliases.
 */
export function expandOrdinalAliases(text: string | null | undefined): string[] {
  const words = wordsOf(text);
  const present = new Set(words);
  const aliases = words.flatMap((word) => ordinalAliasesFor(ordinalValue(word) ?? 0));
  return [...new Set(aliases)].filter((alias) => !present.has(alias));
}

const FILE_EXTENSION = /\.[a-z0-9]{2,5}$/i;
const MIN_JOINED_LENGTH = 6;
const MAX_JOINED_LENGTH = 48;

/**
 * The text as an index of documents stores it: with each line's words run together beneath it, as people type file
 * names, and with the other forms of its ordinals.
 */
export function withSearchAliases(value: string | null | undefined): string {
  const text = (value ?? '').trim();
  if (!text) return '';
  const joined = text.split('\n').flatMap(joinedWordsOf);
  const named = [...new Set([text, ...joined])].join('\n');
  const ordinals = expandOrdinalAliases(named);
  return ordinals.length > 0 ? `${named}\n${ordinals.join(' ')}` : named;
}

function joinedWordsOf(line: string): string[] {
  const shown = line.trim();
  const joined = wordsOf(shown.replace(FILE_EXTENSION, '')).join('');
  const isAlias =
    joined.length >= MIN_JOINED_LENGTH &&
    joined.length <= MAX_JOINED_LENGTH &&
    joined !== shown.toLowerCase();
  return isAlias ? [joined] : [];
}

/*
 * Checks the word table against the form in which texts are searched, then the counting on short
 * samples.
 */
import { expect, test } from 'vitest';
import { TELLING_WORDS } from './telling-words.ts';
import { countTellingWords } from './telling-words-count.ts';

test('a telling word is written as it is looked for, and tells one subject', () => {
  const words = Object.values(TELLING_WORDS).flat();
  // Texts are reduced to lower-case runs of a-z and 0-9 before the lookup, so a phrase with an
  // accent or a capital would never be found.
  expect(words.filter((word) => !/^-?[a-z0-9]+(?: [a-z0-9]+)*$/.test(word))).toEqual([]);
  expect(words.filter((word, place) => words.indexOf(word) !== place)).toEqual([]);
});

test.each([
  ['Ihr Arbeitgeber, der Arbeitgeber', { employment: 1 }],
  ['Die GRUNDSTEUER, les impôts', { tax: 2 }],
  ['a boarding pass for two passengers', { travel: 2 }],
  ['Gebäudesachversicherung', { insurance: 1 }],
  ['nothing in here', {}],
])('%s', (text, expected) => {
  // Subjects at zero are dropped, so each case names only what was found.
  const counts = Object.entries(countTellingWords(text)).filter(([, count]) => count > 0);
  expect(Object.fromEntries(counts)).toEqual(expected);
});

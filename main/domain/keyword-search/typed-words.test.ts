/*
 * Checks what is looked for besides the typed word itself: near spellings from the known words,
 * and spaced groupings of numbers.
 */
import { expect, test } from 'vitest';
import { nearSpellings } from '../words/near-spelling.ts';
import { groupedForms } from './number-forms.ts';

const WORDS = [
  { word: 'thistle', documents: 1 },
  { word: 'title', documents: 455 },
  { word: 'passport', documents: 30 },
  { word: 'via', documents: 90 },
];

// "thistle" stays although "title" is far more frequent, because it is itself a known word; "visa"
// isn't turned into "via".
test('a slip of the pen is mended, and a rare name is none', () => {
  expect(nearSpellings('pasport', WORDS, 460)).toEqual(['passport']);
  expect(nearSpellings('thistle', WORDS, 460)).toEqual([]);
  expect(nearSpellings('visa', WORDS, 460)).toEqual([]);
});

// Other groupings may be returned too; each row only requires that its own is among them.
test.each([
  ['PGV2044718', 'PGV 2044718'],
  ['PGV2044718', 'PG V2044718'],
  ['PGV2044718', 'PGV 204 4718'],
  ['DE89370400440532013000', 'DE89 3704 0044 0532 0130 00'],
  ['KV66RRE', 'KV66 RRE'],
  ['AB123CD', 'AB 123 CD'],
  ['4929123412341234', '4929 1234 1234 1234'],
])('%s may be printed as %s', (typed, printed) => {
  expect(groupedForms(typed)).toContain(printed);
});

test('a word, and what is longer than any printed number, is looked for as it stands', () => {
  expect(groupedForms('7'.repeat(500))).toEqual([]);
  expect(groupedForms('planet9')).toEqual([]);
});

import { expect, test } from 'vitest';
import { nearSpellings } from '../words/near-spelling.ts';
import { groupedForms } from './number-forms.ts';

const WORDS = [
  { word: 'thistle', documents: 1 },
  { word: 'title', documents: 455 },
  { word: 'passport', documents: 30 },
  { word: 'via', documents: 90 },
];

test('a slip of the pen is mended, and a rare name is none', () => {
  expect(nearSpellings('pasport', WORDS, 460)).toEqual(['passport']);
  expect(nearSpellings('thistle', WORDS, 460)).toEqual([]);
  expect(nearSpellings('visa', WORDS, 460)).toEqual([]);
});

test.each(['PGV 2044718', 'PG V2044718', 'PGV 204 4718'])('PGV2044718 may be printed as %s', (printed) => {
  expect(groupedForms('PGV2044718')).toContain(printed);
});

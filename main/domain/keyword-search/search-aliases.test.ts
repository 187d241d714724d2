import { expect, test } from 'vitest';
import { expandOrdinalAliases, withSearchAliases } from './search-aliases.ts';

test.each([
  ['XIIth Marksheet', ['12th', 'twelfth', '12']],
  ['2nd year', ['iind', 'iith', 'second', '2']],
  ['IInd', ['2nd', 'iith', 'second', '2']],
  ['tenth grade', ['10th', 'xth', '10']],
  ['10th or tenth', ['xth', '10']],
  ['01st prize', ['1st', 'ist', 'ith', 'first', '1']],
  ['Class XII', []],
  ['21st 13th 0th list mist', []],
  ['—', []],
  [null, []],
])('%j is also found by %j', (text, aliases) => {
  expect(expandOrdinalAliases(text)).toEqual(aliases);
});

test.each([
  ['Class IXth Marksheet.pdf', 'Class IXth Marksheet.pdf\nclassixthmarksheet\n9th ninth 9'],
  ['ID.pdf', 'ID.pdf'],
  [' marksheet ', 'marksheet'],
  ['Gas Bill\nMay 2024', 'Gas Bill\nMay 2024\ngasbill\nmay2024'],
  [null, ''],
])('%j is indexed as %j', (text, indexed) => {
  expect(withSearchAliases(text)).toBe(indexed);
});

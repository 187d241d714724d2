import { expect, test } from 'vitest';
import { comparableWords, holdsWords } from './comparable-words.ts';

test.each([
  ['MÜLLER,  José', 'müller josé'],
  ['कमला देवी', 'कमला देवी'],
  ['Иван О. Петров', 'иван о петров'],
  ['山田 太郎', comparableWords('山田太郎')],
  ['AB-12/३४', 'ab 12 ३४'],
  ['—', ''],
])('the words of %j', (text, words) => {
  expect(comparableWords(text)).toBe(words);
});

test.each([
  ['born 719601 here', '1960', false],
  ['Name: कमला देवी', 'कमल', false],
  ['氏名山田太郎 発行日2024年3月5日', '山田太郎', true],
  ['氏名山田太郎 発行日2024年3月5日', '2024年3月', true],
  ['anything', '…', false],
])('%j holds %j: %s', (text, value, isHeld) => {
  expect(holdsWords(comparableWords(text), comparableWords(value))).toBe(isHeld);
});

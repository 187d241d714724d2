/*
 * Pins down which texts count as unreadable, which merely as repetitive, and when a text is too
 * short for a compression ratio.
 */
import { expect, it } from 'vitest';
import { compressionRatio, isLowInformationText, isUnreadableText } from './text-information.ts';

/**
 * There are twelve words to take from; a higher count gives no more.
 */
const words = (count: number) =>
  'alpha bravo charlie delta echo foxtrot golf hotel india juliet kilo lima'
    .split(' ')
    .slice(0, count)
    .join(' ');

// Eleven and twelve repeated words mark the two sides of the border.
it.each([
  ['one word again and again', 'total '.repeat(400), true],
  ['digits without a blank', '011'.repeat(700), true],
  ['signs only', '<'.repeat(500), true],
  ['a phrase of eleven words', `${words(11)}\n`.repeat(60), true],
  ['a statement of equal rows', `${words(12)}\n`.repeat(60), false],
  ['a short loop', ` ${'a'.repeat(299)} `, false],
  ['a loop in a script of three bytes a letter', 'क'.repeat(100), true],
  ['a sum far behind its caption', `Total due${' '.repeat(15_000)}£45.00`, false],
  ['nothing', ' \n ', false],
])('%s is unreadable: %s', (_name, text, expected) => {
  expect(isUnreadableText(text)).toBe(expected);
});

it('tells a repetitive text from one that is too short to judge', () => {
  expect(isLowInformationText(`${words(12)}\n`.repeat(60))).toBe(true);
  // By default 100 characters give no ratio; with 64 as second argument they do.
  expect(compressionRatio('a'.repeat(100))).toBeUndefined();
  expect(compressionRatio('a'.repeat(100), 64)).toBeLessThan(0.1);
});

/*
 * Checks that a hint is refused when it holds the passphrase, even with other capitals or
 * punctuation.
 */
import { expect, test } from 'vitest';
import { assertHintKeepsSecret } from './passphrase-hint.ts';

test.each([
  ['it is Blue Whale 77!', true],
  ['blue-whale-77', true],
  ['the animal and the number', false],
  [undefined, false],
])('the hint "%s" gives the passphrase away: %s', (hint, isTold) => {
  // Wrapped in a function, since `toThrow` must make the call itself.
  const assert = () => assertHintKeepsSecret('blue whale 77', hint);
  if (isTold) expect(assert).toThrow('Choose another hint');
  else expect(assert).not.toThrow();
});

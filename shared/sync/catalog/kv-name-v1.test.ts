/*
 * Checks with literal cases how names are produced, refused and compared, then runs `nfkc` over
 * every assigned code point against the platform's own normalisation.
 */
import { describe, expect, it } from 'vitest';
import {
  displayNameProblem,
  equalityKey,
  isAssigned,
  nfkc,
  produceDisplayName,
  storedNameEqualityKey,
} from './kv-name-v1.ts';

// The last row sits on the limit: the 300 blanks are gone before the size is taken, and 127
// two-byte letters and `a` make 255 bytes.
it.each([
  ['  Home \t\n  car  ', 'Home car'],
  ['a\u00a0b\u3000c\u0085d', 'a b c d'],
  ['\ufb01le', 'file'],
  ['e\u0301', '\u00e9'],
  ['\u1100\u1161\u11a8', '\uac01'],
  ['a\u2215b', 'a\u2215b'],
  ['a\u200bb\ufeff', 'a\u200bb\ufeff'],
  ['\ue000', '\ue000'],
  [`${' '.repeat(300)}${'é'.repeat(127)}a`, `${'é'.repeat(127)}a`],
])('produces %j', (name, value) => {
  expect(produceDisplayName(name)).toEqual({ ok: true, value });
  expect(displayNameProblem(value)).toBeNull();
  expect(displayNameProblem(name)).toBe(name === value ? null : 'not_normalized');
});

it.each([
  [5, 'not_string'],
  ['\ud800\u0378', 'invalid_unicode'],
  ['a\u0378', 'unassigned_code_point'],
  ['\uffff', 'unassigned_code_point'],
  [' \t\r\n', 'empty'],
  ['Home / car', 'forbidden_character'],
  ['a\uff0fb', 'forbidden_character'],
  ['a\uff3cb', 'forbidden_character'],
  ['a\u202eb', 'forbidden_character'],
  ['a\u001cb', 'forbidden_character'],
  ['é'.repeat(128), 'too_long'],
])('refuses %j', (name, reason) => {
  expect(produceDisplayName(name)).toEqual({ ok: false, reason });
  expect(displayNameProblem(name)).toBe(reason);
});

it('tells the same name from another', () => {
  expect(new Set(['Straße', 'STRASSE', 'strasse'].map(equalityKey)).size).toBe(1);
  // U+0130 folds to `i` and a combining dot, which keeps it apart from the plain `i` of `I`.
  expect(equalityKey('\u0130')).not.toBe(equalityKey('I'));
  expect(storedNameEqualityKey('Home ')).toBe(equalityKey('home'));
  expect(storedNameEqualityKey('Home/car')).toBeNull();
  expect(() => equalityKey(' a')).toThrow(new RangeError('not a kv-name-v1 display name: not_normalized'));
});

// Unicode promises that the normal form of an assigned character never changes, so a later version judges this one.
describe('normalisation', () => {
  const every = Array.from({ length: 0x110000 }, (_, codePoint) => codePoint).filter(isAssigned);

  it('agrees with the platform on every character, alone and among marks', () => {
    const differing = every.filter((codePoint) => {
      const character = String.fromCodePoint(codePoint);
      // U+0301 has class 230 and U+0323 class 220, so the two must be swapped before composing;
      // the second copy of the character follows marks instead of a letter.
      const marked = `a${character}\u0301\u0323${character}\u0300`;
      return nfkc(character) !== character.normalize('NFKC') || nfkc(marked) !== marked.normalize('NFKC');
    });
    expect(differing).toEqual([]);
  });

  it('composes every pair that the platform composes', () => {
    // `length` counts UTF-16 units, so characters beyond U+FFFF stay in even when they don't
    // decompose.
    const pairs = every
      .map((codePoint) => String.fromCodePoint(codePoint).normalize('NFD'))
      .filter((text) => text.length > 1);
    expect(pairs.filter((text) => nfkc(text) !== text.normalize('NFKC'))).toEqual([]);
  });

  it('knows the characters of its own version only', () => {
    expect(every).toHaveLength(287_346);
    expect([0x2ebf0, 0x2ffc].map(isAssigned)).toEqual([true, true]); // New in 15.1.
    expect([0x1c89, 0xd800].map(isAssigned)).toEqual([false, false]); // New in 16, and half a character.
  });
});

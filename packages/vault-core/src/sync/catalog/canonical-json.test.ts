/*
 * Checks the strict reader and the canonical encoder against fixed texts. Accepted texts pass
 * through `parseStrict` and then `canonicalize`, so one table covers both directions; refused
 * texts must stop in the reader, and refused values go straight to the encoder.
 */
import { describe, expect, it } from 'vitest';
import {
  CanonicalJsonError,
  canonicalize,
  isPlainObject,
  parseStrict,
  utf8Length,
} from './canonical-json.ts';

/**
 * With 128 brackets the inner value stands at depth 128, the last one allowed; with 129 it is
 * refused. `nested(129, '')` still passes, because its innermost array stands at 128 and closes
 * before an item is read.
 */
const nested = (depth: number, inner: string) => '['.repeat(depth) + inner + ']'.repeat(depth);

// A `null` in the last column means the text is canonical already and must come back unchanged. 😀
// sorts before Ａ because its first code unit, D83D, is below FF21, although its code point is
// greater.
it.each([
  ['sorts members and drops blanks', ' { "b" : [ 1 , -20 ] ,\r\n\t"a" : null } ', '{"a":null,"b":[1,-20]}'],
  ['sorts by UTF-16 units', '{"Ａ":1,"😀":2,"ab":3,"a":4,"B":5}', '{"B":5,"a":4,"ab":3,"😀":2,"Ａ":1}'],
  ['keeps members that records inherit', '{"__proto__":{"x":1},"constructor":2}', null],
  ['joins an escaped surrogate pair', '"\\ud83d\\uDE00"', '"😀"'],
  ['drops needless escapes', '"\\/\\u0061\\u007f\\u2028"', '"/a\u007f\u2028"'],
  ['keeps needed escapes', '"\\u001F\\b\\t\\n\\f\\r\\"\\\\"', '"\\u001f\\b\\t\\n\\f\\r\\"\\\\"'],
  ['admits the greatest integers', '[9007199254740991,-9007199254740991]', null],
  ['admits 128 levels around a value', nested(128, '1'), null],
  ['admits an empty container at the last level', nested(129, ''), null],
  ['admits a scalar', 'true', null],
])('%s', (_, text, canonical) => {
  expect(canonicalize(parseStrict(text))).toBe(canonical ?? text);
});

// `-01` counts as negative zero because the number pattern stops after `-0`. Of the 100,000 nines
// only the first 32 are converted, which is already beyond the safe range.
it.each([
  ['', 'unexpected token at 0'],
  ['\ufeff1', 'unexpected token at 0'],
  ['[1,]', 'unexpected token at 3'],
  ['{"a":1,}', 'expected object key at 7'],
  ['{"a":1,"\\u0061":2}', 'duplicate key "a"'],
  ['{"a" 1}', 'expected ":" at 5'],
  ['{"a":1 2}', 'expected "," or "}" at 7'],
  ['[01]', 'expected "," or "]" at 2'],
  ['01', 'trailing content at 1'],
  ['nullx', 'trailing content at 4'],
  ['1.0', 'non-integer number'],
  ['1E3', 'non-integer number'],
  ['-0.5', 'non-integer number'],
  ['-01', 'negative zero'],
  ['-', 'invalid number'],
  ['9007199254740992', 'unsafe integer'],
  ['9'.repeat(100_000), 'unsafe integer'],
  ['"\\ud83d"', 'lone surrogate'],
  ['{"\\ude00":1}', 'lone surrogate'],
  ['"a', 'unterminated string at 2'],
  ['"a\n"', 'unescaped control character at 2'],
  ['"\\x"', 'invalid escape'],
  ['"\\u00g0"', 'invalid unicode escape'],
  [nested(129, '1'), 'nesting too deep'],
])('refuses %j', (text, message) => {
  expect(() => parseStrict(text)).toThrow(CanonicalJsonError);
  expect(() => parseStrict(text)).toThrow(message);
});

describe('canonicalize', () => {
  it.each([
    ['negative zero', -0],
    ['non-integer or unsafe number', 1.5],
    ['non-integer or unsafe number', 2 ** 53],
    ['unsupported value of type undefined', { a: undefined }],
    ['unsupported value of type Uint8Array', [new Uint8Array(1)]],
    ['unsupported value of type Date', new Date(0)],
    ['unsupported value of type bigint', 10n],
    ['lone surrogate', '\ud83d'],
    ['lone surrogate', { '\ude00': 1 }],
  ])('refuses: %s', (message, value) => {
    // An error object as expectation compares the whole message; a string would accept a part of
    // it.
    expect(() => canonicalize(value)).toThrow(new CanonicalJsonError(message));
  });

  it('stops at the greatest depth, also in a value that holds itself', () => {
    const value: unknown[] = [];
    // No visited values are tracked: each step encodes the same array one level deeper, until
    // depth 129 throws.
    value.push(value);
    expect(() => canonicalize(value)).toThrow('nesting too deep');
  });
});

it('tells plain records from everything else', () => {
  expect([{}, Object.create(null)].every(isPlainObject)).toBe(true);
  expect([null, [], 'a', new Map(), new Uint8Array(1)].some(isPlainObject)).toBe(false);
});

it('counts UTF-8 bytes', () => {
  expect(['é', '😀', '\ud83d'].map(utf8Length)).toEqual([2, 4, 3]);
});

import { expect, test } from 'vitest';
import { editDistance } from './edit-distance.ts';

test.each([
  ['kitten', 'sitting', 3],
  ['modern', 'modem', 2],
  ['abcabc', 'abc', 3],
  ['ab', 'ba', 2],
  ['', 'abc', 3],
  ['same', 'same', 0],
])('%s and %s', (left, right, distance) => {
  expect(editDistance(left, right)).toBe(distance);
  expect(editDistance(right, left)).toBe(distance);
  expect(editDistance(left, right, 1) > 1).toBe(distance > 1);
});

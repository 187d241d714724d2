/*
 * Checks the cosine on pairs with known angles and the reading of stored vectors, broken ones
 * included.
 */
import { expect, test } from 'vitest';
import { cosineSimilarity, parseVectorJson } from './vector-math.ts';

test.each([
  [[1, 2], [2, 4], 1],
  [[1, 0], [0, 1], 0],
  [[1, 0], [-1, 0], -1],
  [[0, 0], [1, 1], 0],
  [[1], [1, 1], 0],
  [[], [], 0],
])('%j and %j', (a, b, similarity) => {
  expect(cosineSimilarity(a, b)).toBeCloseTo(similarity, 12);
});

test.each([
  ['[1, " 2 ", "x", null, [5], true]', [1, 2, 0, 1]],
  ['{"0": 1}', []],
  ['[1, 2', []],
  [null, []],
])('the stored vector %j', (json, vector) => {
  // `null` becomes 0 and `true` becomes 1, while "x" and [5] become NaN and drop out.
  expect(parseVectorJson(json)).toEqual(vector);
});

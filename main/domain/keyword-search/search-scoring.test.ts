/*
 * Pins the numbers behind semantic search: which thresholds a model signature selects, which words
 * a query gains before it is embedded, and where the adaptive floor lands for a pool of scores.
 * The three are tested apart, with literal inputs and no model.
 */
import { expect, test } from 'vitest';
import { computeAdaptiveFloor } from './adaptive-floor.ts';
import { getSearchRankingProfile } from './search-ranking-profile.ts';
import { expandSemanticSearchQuery } from './search-semantic-expansion.ts';

// Signatures match by lower-cased substring, so suffixes and capitals don't matter. Granite sets
// no visible score of its own and keeps the default 0.68.
test.each([
  ['granite-embedding-311m-multilingual-r2-iq3-xxs:384', 0.54, 0.58, 0.68],
  ['QWEN3-EMBEDDING-0.6B-Q8:1024', 0.76, 0.78, 0.78],
  ['', 0.52, 0.55, 0.68],
])('the thresholds of %j', (signature, document, chunk, visible) => {
  const profile = getSearchRankingProfile(signature);
  expect(profile.semanticThresholds).toEqual({ document, chunk });
  expect(profile.semanticOnlyVisibleScore).toBe(visible);
});

// Fails if the nested objects are shared: the zeros written here would then show up in the next
// call's profile.
test('a caller may change its profile', () => {
  getSearchRankingProfile().weights.keyword = 0;
  getSearchRankingProfile().semanticThresholds.chunk = 0;
  expect(getSearchRankingProfile()).toMatchObject({
    weights: { keyword: 0.5 },
    semanticThresholds: { chunk: 0.55 },
  });
});

// Order counts within a trigger: "citizenship proof" gains nothing. Several topics are appended in
// table order, hence hospital before wedding.
test.each([
  ['proof of  citizenship', 'passport government identity photo page expiration'],
  ['nationality for international trips', 'passport government identity photo page expiration'],
  ['VIN number', 'vehicle registration license plate vin registered owner dmv'],
  ["driver's license", 'driving license driver permit car vehicle authorization identity'],
  [
    'wedding near the hospital',
    'health insurance policy hospital coverage prescription deductible benefits ' +
      'marriage certificate spouses registrar civil vital record',
  ],
  ['rental  agreement', ''],
  ['citizenship proof', ''],
  ['driving licence', ''],
  ['  ', ''],
])('%s is widened by %j', (query, expansion) => {
  const plain = query.replace(/\s+/g, ' ').trim();
  expect(expandSemanticSearchQuery(query)).toBe(expansion ? `${plain} ${expansion}` : plain);
});

// Only the first "proof" is tried, so a missing second pattern costs one more scan, not 50,000.
test('a long query is widened in no time', () => {
  const started = performance.now();
  expandSemanticSearchQuery('proof '.repeat(50_000));
  expect(performance.now() - started).toBeLessThan(3000);
});

test.each([
  ['too few scores', [0.9, 0.1], 0.52],
  ['a tight pool', Array(6).fill(0.6), 0.57],
  ['one standout', [0.9, 0.5, 0.5, 0.5, 0.5, 0.5], 0.7902],
  ['two standouts', [0.9, 0.85, 0.5, 0.5, 0.5, 0.5], 0.87],
  ['nothing good enough', [0.4, 0.41, 0.42, 0.43, 0.44, 0.45], 0.52],
  ['a score that is no number', [0.9, 0.5, 0.5, 0.5, 0.5, Number.NaN], 0.52],
])('the floor of %s', (_, scores, floor) => {
  expect(computeAdaptiveFloor(scores, 0.52)).toBeCloseTo(floor, 3);
});

import { expect, test } from 'vitest';
import { buildVectorBuckets } from './vector-index.ts';

/** A vector that is negative everywhere but at the given places. */
const positiveAt = (length: number, places: number[]) =>
  Array.from({ length }, (_, index) => (places.includes(index) ? 0 : -1));

test('each band reads the elements that stored buckets were read from', () => {
  const everyOther = positiveAt(384, [0, 106, 212, 318]);
  expect(buildVectorBuckets(everyOther)[0]).toEqual({ band: 0, bucket: 0b01010101 });
  expect(buildVectorBuckets(positiveAt(384, [97]))[1]).toEqual({ band: 1, bucket: 0b01000001 });
  expect(buildVectorBuckets(positiveAt(1024, [545]))[1]).toEqual({ band: 1, bucket: 0b10000000 });
});

test('there is one bucket for each band, and none for an empty vector', () => {
  expect(buildVectorBuckets([0]).map(({ bucket }) => bucket)).toEqual(Array(8).fill(255));
  expect(buildVectorBuckets([])).toEqual([]);
});

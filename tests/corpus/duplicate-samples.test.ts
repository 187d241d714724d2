import { expect, test } from 'vitest';
import { EXPECTATIONS, openSampleVault } from '../../bench/duplicate-detection/dataset.ts';

const vault = openSampleVault();

test.each(EXPECTATIONS)('%s and %s: %s', (left, right, verdict) => {
  expect(vault.classify(left, right)).toMatchObject({ verdict });
  expect(vault.classify(right, left)).toMatchObject({ verdict });
});

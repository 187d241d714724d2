import { expect, test } from 'vitest';
import { compare, rcompare, valid } from './semver-lite.ts';

test.each([
  [' v1.2.3-rc.1+7 ', '1.2.3-rc.1'],
  ['1.0.0+a', '1.0.0'],
  ['01.2.3', undefined],
  ['1.2', undefined],
  ['1.2.3-01', undefined],
  ['9007199254740992.0.0', undefined],
  [`1.0.0-${'a'.repeat(256)}`, undefined],
  [1, undefined],
])('%j stands for the version %j', (text, version) => {
  expect(valid(text)).toBe(version);
});

test('releases rank as their pre-releases say', () => {
  const ranked = ['alpha', 'alpha.1', 'alpha.beta', 'beta', 'beta.2', 'beta.11', 'rc.1'].map(
    (name) => `1.0.0-${name}`,
  );
  const all = [...ranked, '1.0.0', '1.0.1', '1.10.0'];
  expect([...all].reverse().sort(compare)).toEqual(all);
  expect([...all].sort(rcompare)).toEqual([...all].reverse());
  expect(compare('1.0.0+a', '1.0.0+b')).toBe(0);
});

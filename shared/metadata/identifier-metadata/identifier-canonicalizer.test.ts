import { expect, it } from 'vitest';
import { canonicalizeIdentifier } from './identifier-canonicalizer.ts';

it.each([
  ['Policy No.: 4412 9907 3315', '441299073315', 'Policy No', ['removed_label', 'joined_spaced_digits']],
  ['IDKP Z482 7W', 'IDKPZ4827W', 'known', ['joined_spaced_groups']],
  ['ID-57306', '57306', 'ID', ['removed_label']],
  ['No. 1234', 'No. 1234', 'known', []],
  ['#57306.', '57306', 'known', []],
  ['KA01 AB 1234 Phone', 'KA01AB1234', 'known', ['removed_trailing_field_label', 'joined_spaced_groups']],
  ['ka01 ab 1234', 'ka01 ab 1234', 'known', []],
  ['12 34', '12 34', 'known', []],
  [
    'Policy No. AB12345 Valid From',
    'AB12345',
    'Policy No',
    ['removed_label', 'removed_trailing_field_label'],
  ],
  ['Ref 7 ID 55120', '55120', 'Ref 7 ID', ['removed_label']],
  ['No: 12.345 No 99887', '99887', 'No: 12.345 No', ['removed_label']],
  ['', '', 'known', []],
])('%s', (printed, canonicalValue, extractedLabel, repairOperations) => {
  expect(canonicalizeIdentifier(printed, { label: 'known' })).toMatchObject({
    canonicalValue,
    compactValue: canonicalValue.replace(/\W/g, ''),
    extractedLabel,
    repairOperations,
  });
});

it('reads a long text in linear time', () => {
  const started = performance.now();
  canonicalizeIdentifier(`${'no '.repeat(60_000)}.`);
  canonicalizeIdentifier(`${':'.repeat(200_000)}x`);
  expect(performance.now() - started).toBeLessThan(1_000);
});

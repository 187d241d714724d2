import { expect, test } from 'vitest';
import { formatDate, withWrittenDays } from './formats.ts';

test.each([
  ['Invoice · 2023-06-01', 'Invoice · Jun 1, 2023'],
  ['Invoice B-2024-01-15', 'Invoice B-2024-01-15'],
  ['Payslip 2023-13-45', 'Payslip 2023-13-45'],
])('%s is shown as %s', (stored, shown) => {
  expect(withWrittenDays(stored)).toBe(shown);
});

test('a date that may be several days is shown as the paper has it', () => {
  expect(['2027-02-07', '07/02/2027', '10/2027', ''].map(formatDate)).toEqual([
    'Feb 7, 2027',
    '07/02/2027',
    '10/2027',
    '',
  ]);
});

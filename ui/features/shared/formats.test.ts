import { expect, test } from 'vitest';
import { withWrittenDays } from './formats.ts';

test.each([
  ['Invoice · 2023-06-01', 'Invoice · Jun 1, 2023'],
  ['Invoice B-2024-01-15', 'Invoice B-2024-01-15'],
  ['Payslip 2023-13-45', 'Payslip 2023-13-45'],
])('%s is shown as %s', (stored, shown) => {
  expect(withWrittenDays(stored)).toBe(shown);
});

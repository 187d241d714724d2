import { expect, it } from 'vitest';
import { repairOcrDigits } from './ocr-digit-repair.ts';

it.each([
  ['2345 67B9 O124', '2345 6789 0124', 1],
  // The check digit refuses the number, and so its parts are left too.
  ['2345 67B9 O123', '2345 67B9 O123', 0],
  ['(234S 67B9 O123)', '(234S 67B9 O123)', 0],
  ['2345 67B9 OlZ4', '2345 67B9 OlZ4', 0],
  ['2345  67B9', '2345  6789', 1],
  ['2345 6789 0123', '2345 6789 0123', 0],
  ['12O5 1-2O-3S 12:3O (12O5),', '1205 1-20-35 12:30 (1205),', 4],
  ['123OSB 1O5 B8 Z2Z KA-447 X123Y SOLD', '123OSB 1O5 B8 Z2Z KA-447 X123Y SOLD', 0],
  ['Total:\t₹12,5O0\n', 'Total:\t₹12,500\n', 1],
])('%s', (input, text, repairs) => {
  expect(repairOcrDigits(input)).toEqual({ text, repairs });
});

import { expect, it } from 'vitest';
import { withColumnsOf } from './kept-columns.ts';

const LINE = 'Patient Name: Balwinder Singh UHID: SMH0044871';

it.each([
  [
    'are those of a second reader that saw the same words',
    'Balwinder Singh   UHID: SMHOO44871',
    'Singh  UHID',
  ],
  ['are none where the second reader saw none either', 'Balwinder Singh UHID: SMH0044871', 'Singh UHID'],
  ['are none where the second reader saw other words', 'Balwinder Sinqh   UH1D', 'Singh UHID'],
])('the columns of a text without any %s', (_, secondReading, expected) => {
  expect(withColumnsOf(LINE, secondReading)).toContain(expected);
});

it('a text keeps the columns that it has', () => {
  const text = `${LINE}\nRoom  12`;
  expect(withColumnsOf(text, 'Balwinder Singh   UHID')).toBe(text);
});

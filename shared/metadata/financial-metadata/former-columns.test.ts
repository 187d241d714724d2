import { expect, it } from 'vitest';
import { withoutFormerColumns } from './former-columns.ts';

it.each([
  ['      Last year    This year\nPremium (12%)    £412.77    £468.19', 'Premium (12%)    £468.19'],
  ['PAY    THIS PERIOD    YEAR TO DATE\nGross    2,346.31    44,685.38', 'Gross    2,346.31'],
  ['THIS PERIOD    YEAR TO DATE\nGross    2,364.75    Tax Paid    1,964.60', 'Gross    2,364.75'],
  [
    'This year    Last year\nFee    $5.00\n\nRent    $6.00    $7.00',
    'Fee    $5.00\n\nRent    $6.00    $7.00',
  ],
  ['This year to date\nTax paid    1,880.20\n\nNet pay    720.39', 'Tax paid\n\nNet pay    720.39'],
  ['Old card    New card\nCash    £300    £500', 'Cash    £500'],
  [
    '    Bis 31.12.2026    Ab 01.01.2027\nPreis    62 € netto    74 € brutto\nTarif    A',
    'Preis    74 € brutto\nTarif    A',
  ],
  [
    'Removed    Installed\nMeter no.    771 042    802 805\n\nRent    $6.00    $7.00',
    'Meter no.    802 805\n\nRent    $6.00    $7.00\nPrevious Meter no.: 771 042',
  ],
  [
    'Until 31.12.2026    From 1.1.2027\nAccount    771 042    TW 900 044\nPay by    29.1.2027    £84.20\nMember no.    771 220    since 2014',
    'Account    TW 900 044\nPay by    29.1.2027    £84.20\nMember no.    771 220    since 2014\nPrevious Account: 771 042',
  ],
  [
    'Previous balance    New balance\n$1,204.33    $980.20\nMinimum    $35.00    $980.20',
    '$1,204.33    $980.20\nMinimum    $35.00    $980.20',
  ],
  ['Cover    From    Until\nHome    1.1.2027    31.12.2027', 'Home    1.1.2027    31.12.2027'],
  ['Adults    Children\nFare    $6.00    $7.00', 'Fare    $6.00    $7.00'],
])('%j', (text, rows) => {
  expect(withoutFormerColumns(text).split('\n').slice(1).join('\n')).toBe(rows);
});

it('reads endless rows at once', () => {
  const rows = [`${' '.repeat(150)}1`.repeat(300), '  a'.repeat(20_000), `  1${'  1 a'.repeat(9000)}`];
  const start = performance.now();
  for (const row of rows) withoutFormerColumns(`This year  Last year\n${row}`);
  expect(performance.now() - start).toBeLessThan(500);
});

import { describe, expect, it } from 'vitest';
import { extractFinancialSignal } from './financial-signal.ts';
import { extractFinancialSignalFromLabelValues } from './label-value-amounts.ts';

describe('the amount of a text', () => {
  it.each<[string, string | null, number, string[]]>([
    ['Amount due\n$84.10', '84.1 USD', 1, ['invoice_total_1']],
    ['Sum insured\n₹5,00,000', '500000 INR', 0.83, ['sum_insured_1']],
    ['Total\n$312.75', '312.75 USD', 0.83, ['primary_amount_1']],
    ['Rechnung\nTotal\n1.299,00 EUR', '1299 EUR', 0.83, ['primary_amount_1']],
    ['Rp 12.000\nTotal 50.000', '50000 IDR', 0.5, ['primary_amount_1', 'primary_amount_2']],
    ['Monthly rent is $1,800. A late fee of $40 applies.', '1800 USD', 0.83, ['rent_1']],
    ['Rent: $1,140.00\nPet rent (1 cat): $20.00', '1140 USD', 1, ['rent_1', 'primary_amount_2']],
    ['Book rental: €65 per child', null, 0, []],
    ['If you do not pay,\ncosts of $29.70 will be added', null, 0, []],
    ['TOTAL - will be charged to your card on June 30 $113.74', '113.74 USD', 1, ['fee_1']],
    ['43700 Total income tax deducted 9,579.27', '9579.27 null', 0.5, ['tax_paid_1']],
    ['Total paid in £2,224.38\nTotal paid out £1,222.75', null, 0, []],
    ['Monthly rent is $1,800, a late fee of $40 applies.', '1800 USD', 0.83, ['rent_1']],
    [
      'Total  $420.00  $35.50  $300.00  $84.50',
      '84.5 USD',
      0.83,
      ['primary_amount_1', 'primary_amount_2', 'primary_amount_3', 'primary_amount_4'],
    ],
    ['Premium ₹12,000\nPremium ₹15,000', null, 0, []],
    ['Premium: $1,000.00\nPremium: $1,020.00', '1020 USD', 1, ['premium_1', 'premium_2']],
    ['EMI ₹11,835', '11835 INR', 1, ['primary_amount_1']],
    ['Federal income tax withheld $1,234.00', '1234 USD', 0.83, ['tax_paid_1']],
    ['Total Amt. USD 1,250.00', '1250 USD', 0.83, ['primary_amount_1']],
    ['Premium Rs. 12,500', '12500 INR', 0.83, ['premium_1']],
    ['Policy No: 123456789', null, 0, []],
    ['Fee $5', null, 0, []],
    ['Premium 12000', null, 0, []],
    ['Amount due -₹500.00', '500 INR', 0.83, ['invoice_total_1']],
    ['Credit limit $5,000.00\n$96.40', null, 0, []],
    ['', null, 0, []],
  ])('%s', (text, amount, confidence, items) => {
    const signal = extractFinancialSignal(text);
    expect([
      signal.amount === null ? null : `${signal.amount} ${signal.currency}`,
      signal.confidence,
      signal.items.map(({ id }) => id),
    ]).toEqual([amount, confidence, items]);
  });

  it('says when two amounts compete', () => {
    const signal = extractFinancialSignal('Premium ₹12,000\nPremium ₹15,000');
    expect([signal.ambiguous, signal.currency, signal.candidates.length]).toEqual([true, 'INR', 2]);
  });
});

describe('the amount of captioned values', () => {
  it.each<[string, [string, string][], string | null, string | null]>([
    ['a total', [['Total Amount', 'RM 60.30']], '60.3 MYR 1', 'Total Amount: RM 60.30'],
    ['a row of columns', [['Total', '12,480.00 1,150.25 14,780.50']], '14780.5 null 0.5', null],
    ['a count first', [['Premium', '12 months ₹6,000']], '6000 INR 1', null],
    ['a plain number', [['Total', '900']], null, null],
    [
      'cash rounding',
      [
        ['Total Amt', '48.27'],
        ['Rounding Adj', '-0.02'],
      ],
      '48.25 null 0.5',
      'Total Amt: 48.27 (rounding adjustment -0.02 applied)',
    ],
    [
      'too much for rounding',
      [
        ['Total Amt', '48.27'],
        ['Round off', '0.75'],
      ],
      '48.27 null 0.5',
      null,
    ],
    [
      'a total stated twice',
      [
        ['Total', 'USD 100.00'],
        ['Total', 'USD 102.50'],
      ],
      '100 USD 0.83',
      null,
    ],
    [
      'two premiums',
      [
        ['Premium', '₹12,000'],
        ['Premium', '₹15,000'],
      ],
      null,
      null,
    ],
    [
      'no money',
      [
        ['Policy No', '12,000'],
        ['Date', '15/08/2025'],
        ['Due', '15/08/2025'],
      ],
      null,
      null,
    ],
  ])('%s', (_, pairs, expected, evidence) => {
    const signal = extractFinancialSignalFromLabelValues(pairs.map(([label, value]) => ({ label, value })));
    const { amount, currency, confidence } = signal;
    expect(amount === null ? null : `${amount} ${currency} ${confidence}`).toBe(expected);
    if (evidence) expect(signal.evidence).toBe(evidence);
    expect(signal.items).toHaveLength(amount === null ? 0 : 1);
  });
});

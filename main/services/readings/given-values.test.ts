import { extractHeuristically } from '@korvano/shared/metadata/heuristic-extraction/extract-heuristically.ts';
import { expect, test } from 'vitest';
import { currencyOf, storedFormOf, withTypedCurrency } from './given-values.ts';

const bill = (sum: string) => `ALPINE WATER COMPANY
Water bill
Invoice number: WB-2027-0142
Invoice date: 12 January 2027
Customer: Grace Oldershaw
Total amount due: ${sum}
Please pay by 28 January 2027`;

test.each([
  ['EUR', '€ 1.250', '1.250', 1250],
  ['EUR', '1.250,50 €', '1.250,50', 1250.5],
  ['GBP', '£1,250', '1,250', 1250],
  ['GBP', '£1,250.50', '1,250.50', 1250.5],
  ['INR', 'Rs. 1,25,000/-', '1,25,000/-', 125_000],
  ['CLP', 'CLP 15.400', '15.400', 15_400],
  ['CZK', '3.250 Kč', '3.250', 3250],
  ['HUF', '16 250 Ft', '16 250', 16_250],
  ['JPY', '¥1,250', '1,250', 1250],
  ['IQD', 'IQD 25,000', '25,000', 25_000],
  ['IQD', 'IQD 25.000', '25.000', 25_000],
  ['KWD', 'KWD 1,250', '1,250', 1250],
  ['KWD', 'KWD 12.755', '12.755', 12.755],
  ['TND', '1,250 TND', '1,250', 1.25],
  ['TND', '1 250,500 DT', '1 250,500', 1250.5],
])('%s: %s is read, typed and corrected as one sum', (currency, printed, figure, sum) => {
  const reading = extractHeuristically(bill(printed), { today: { year: 2027, month: 1, day: 20 } });
  const due = reading.entityFacts?.find(({ factKey }) => factKey === 'total_due');
  expect([reading.amount, reading.currency, Number(due?.value)]).toEqual([sum, currency, sum]);
  expect(reading.financialDecision.reviewRequired).toBe(false);

  // On a paper in this currency, and with its sign on any other.
  expect(storedFormOf('amount', figure, { currency, known: { amount: '7', currency } })).toBe(sum);
  const known = { amount: '7', currency: 'USD' };
  expect(withTypedCurrency({ amount: printed }, known)).toEqual({ amount: printed, currency });
  expect(storedFormOf('amount', printed, { currency, known })).toBe(sum);
});

test('one figure that can be read in two sizes is a doubt', () => {
  const reading = extractHeuristically(bill('£12.500'), { today: { year: 2027, month: 1, day: 20 } });
  expect(reading).toMatchObject({ amount: 12_500, financialDecision: { status: 'needs_review' } });
  expect(reading.entityFacts).toContainEqual(
    expect.objectContaining({ factKey: 'total_due', value: '12500.00' }),
  );
});

test('a sum that nobody can tell says nothing, nor does the currency beside it', () => {
  const known = { amount: '25', currency: 'EUR' };
  const amount = '£25 per month for 12 months';
  expect(storedFormOf('amount', amount, { currency: 'EUR', known })).toBeUndefined();
  expect(withTypedCurrency({ amount }, known)).toEqual({ amount });
});

test.each([
  ['HK$', 'USD', 'HKD'],
  ['R$', 'USD', 'BRL'],
  ['KSh', 'USD', 'KES'],
  ['$', 'CAD', 'CAD'],
  ['Rs', 'LKR', 'LKR'],
  ['kr', 'USD', null],
])('the currency %s on a paper in %s is %s', (typed, paperCurrency, expected) => {
  expect(currencyOf(typed, paperCurrency)).toBe(expected);
});

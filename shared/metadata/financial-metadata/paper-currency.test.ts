import { describe, expect, it } from 'vitest';
import { PaperCurrency } from './paper-currency.ts';

describe('the currency of a sum', () => {
  it.each([
    ['Duty to collect LBP 94,000', 94_000, 'LBP'],
    ['Total   N$ 11,55O', 11_550, 'NAD'],
    ['Plata 1.250,50 lei', 1250.5, 'RON'],
    ['Plata 1.250,- lei', 1250, 'RON'],
    ['Fee KSh 3,500 Transport 800', 3500, 'KES'],
    ['son 184,00 euros', 184, 'EUR'],
    ['USD 40 or NZD 65', 65, 'NZD'],
    ['Attendu: 45 kr', 45, null],
    ['NOT TO EXC€ED 1,544.40', 1544.4, null],
    ['Amaun (RM)\nJumlah 108.48', 108.48, 'MYR'],
    ['ALL 250 seats', 250, null],
  ])('what stands beside it wins: %s', (line, sum, expected) => {
    const paper = `Queen Street, Auckland, New Zealand\n${line}\n`;
    expect(new PaperCurrency(paper).ofSum(sum, line, null)).toBe(expected);
  });

  it.each([
    ['Portland, OR 97204', 'USD'],
    ['Harbour Rd, Sydney NSW 2000. We flew to the United States.', 'AUD'],
    ['Call +64 9 555 0187', 'NZD'],
    ['desk@clinic.example.sg', 'SGD'],
    ['Halifax NS B3H 4R2', 'CAD'],
    ['RUT: 15.124.330-4', 'CLP'],
    // Nothing tells more than that it is not from the United States.
    ['Valid from 14/02/2020', null],
    ['Paid by cheque', null],
    ['Seen by Margaret at 12 Mayfield Rd on 12/31/2024', 'USD'],
  ])('a bare dollar belongs to the country of its paper: %s', (paper, expected) => {
    expect(new PaperCurrency(`${paper}\nFee $250`).ofSum(250, 'Fee $250', 'USD')).toBe(expected);
  });

  it.each([
    ['Excess $250', 'NZ', 'NZD'],
    ['Excess $250', 'US', 'USD'],
    ['Excess $250', 'DE', 'USD'],
    ['Excess $250, Toronto, Canada', 'NZ', 'CAD'],
    ['Excess $250 on 12/31/2024', 'NZ', 'USD'],
    ['Excess $250 on 31/12/2024', 'US', null],
    ['Pension Rs. 250', 'LK', 'LKR'],
    ['Pension Rs. 250', null, 'INR'],
    ['Avgift 250 kr', 'SE', 'SEK'],
  ])(
    'a shared sign that the paper does not explain is read as at home: %s in %s',
    (line, region, expected) => {
      expect(new PaperCurrency(line, region).ofSum(250, line, null)).toBe(expected);
    },
  );

  it.each([
    ['Ihre Rechnung', 'EUR'],
    ['Ihre Rechnung, alle Beträge in CHF', null],
    ['Northampton NN16 8PD', 'GBP'],
    ['Fjord Bredband AB', null],
    ['A letter from London', null],
    ['Postage $5', null],
    ['Prices in £', 'GBP'],
  ])('a sum without a sign has the currency that its paper shows plainly: %s', (paper, expected) => {
    expect(new PaperCurrency(`${paper}\nTotal 250.00`).ofSum(250, 'Total 250.00', null)).toBe(expected);
  });
});

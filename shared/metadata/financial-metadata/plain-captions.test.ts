import { expect, it } from 'vitest';
import { extractFinancialSignal } from './financial-signal.ts';
import { trustPlainCaption } from './plain-captions.ts';

it.each([
  ['the total', 'Labor $120.00\nTotal $204.75', 204.75, true],
  ['a total below something greater', 'Premium for the year $850.00\nTotal $400.00', null, false],
  [
    'what is to be paid, beside an earlier bill',
    'Previous bill amount $165.39\nTotal due $121.61',
    121.61,
    true,
  ],
  ['what is left of a total', 'Total price $3,126.40\nBalance due $2,626.40', null, false],
  ['two amounts to be paid', 'Grand total Rs. 2,400.00\nNet payable Rs. 2,100.00', null, false],
  ['the pay of a month beside that of the year', 'Net pay 2,104.33 24,980.10', 24980.1, false],
  ['the total below the cash that was given for it', 'TOTAL Rp 68.200\nTUNAI Rp 100.000', 68200, true],
  ['a French sum to pay', 'Total HT 24,99 €\nSomme à payer 29,99 €', 29.99, true],
  ['the total, not its tax', 'Tax Amount: $286.60 USD\nTOTAL ESTIMATE: $3,896.18 USD', 3896.18, true],
  ['rupees without their sign', 'Room charges Rs 1939\nGrand Total  Rs 1939', 1939, true],
  ['a count', 'Total WBC Count 7,840', 7840, false],
])('is sure of an amount that is plainly called the one to pay: %s', (_, text, amount, isSure) => {
  const signal = trustPlainCaption(extractFinancialSignal(text));
  expect([signal.amount, signal.confidence >= 0.9]).toEqual([amount, isSure]);
});

it('reads hostile captions at once', () => {
  const text = `Total due ${'# '.repeat(120)}x $5.00\n`.repeat(200);
  const start = performance.now();
  trustPlainCaption(extractFinancialSignal(text));
  expect(performance.now() - start).toBeLessThan(2_500);
});

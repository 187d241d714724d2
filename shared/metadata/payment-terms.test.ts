/*
 * Checks readPaymentTerms on short texts, for the total due and for the notice period in days;
 * null stands for a term that is not read.
 */
import { expect, test } from 'vitest';
import { readPaymentTerms } from './payment-terms.ts';

// A caption that sums up goes first: "Total due 43.00" beats "Amount due 40.00". Zero is a figure
// of its own and differs from null.
test.each([
  ['Total Amount Due             $412.77', 412.77],
  ['Amount due by January 31, 2026                       $780.00', 780],
  ['Amount due from 1 April 2026 to 31 March 2027: £1,842.17', 1842.17],
  ['BALANCE DUE\n$318.75', 318.75],
  ['Amount due 40.00\nPrevious balance 3.00\nTotal due 43.00', 43],
  ['Balance due: $0.00', 0],
  ['Amount due after 06/01/2026   $150.22', null],
  ['Refund due 487.12', null],
  ['Minimum payment due $25.00', null],
  ['Due date 30 Jun 2026', null],
])('%s is to be paid', (text, value) => {
  expect(readPaymentTerms(text).totalDue?.value ?? null).toBe(value);
});

// Periods are counted in days: two months are 2 × 30 = 60, four weeks 4 × 7 = 28. One month and
// three months, 30 and 90, contradict each other and give null.
test.each([
  ['The member may cancel with 30 days’ notice after the minimum term.', 30],
  ['Either party may terminate this agreement by giving two months notice.', 60],
  ['Either party may end this agreement with ten days’ written notice.', 10],
  ['Notice period: 4 weeks', 28],
  ['One month’s notice by the tenant.\nThree months’ notice by the landlord.', null],
  ['You have 180 days from the date of this notice to request a review.', null],
])('%s', (text, days) => {
  expect(readPaymentTerms(text).noticeDays?.value ?? null).toBe(days);
});

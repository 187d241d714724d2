import { expect, it } from 'vitest';
import { readPaymentDueDate } from './payment-due-date.ts';

it.each([
  ['Bill date 02/06/2026    Due Date    16/06/2026', '2026-06-16'],
  ['Total amount due by Jul 6, 2026  $67.09', '2026-07-06'],
  ['Please pay by  July 6, 2026', '2026-07-06'],
  ['Delinquent After  Nov 5, 2026', '2026-11-05'],
  ['TERMS      DUE DATE     WH\nNet 45 days  13/02/2026  N39', '2026-02-13'],
  ['Tax payable by 20 Jun 2026\nPayment due: 20/06/2026', '2026-06-20'],
  [
    'You must pay the overdue amount by 21 August 2026 or lose\nthe right to pay by instalments',
    '2026-08-21',
  ],
  // Instalments, and what is due without being a payment.
  ['Payment due 01/11/2026\nPayment due 01/02/2027', undefined],
  ['Next premium due: 26/02/2027', undefined],
  ['Next inspection due date: 14/03/2027', undefined],
  ['Service is due by 14/03/2027', undefined],
  ['Amount after due date 16/06/2026  Rs. 884', undefined],
  ['Payment received 16/06/2026', undefined],
  ['the right to pay by instalments, and all of it will become\npayable on 28 August 2026', undefined],
  ['Whoever has not paid by 27 February 2026 will be removed', undefined],
])('%j', (text, day) => {
  expect(readPaymentDueDate(text.split('\n'), 'day-first')?.value).toBe(day);
});

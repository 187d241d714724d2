import { tellsOfPay } from '../financial-metadata/money-received.ts';
import { findPayment, readTotalDue } from '../financial-metadata/total-due.ts';
import { isTillReceipt } from '../till-receipt/till-receipt.ts';
import { isInCredit } from './in-credit.ts';
import type { LastDay } from './read-last-days.ts';
import { readSumToPay } from './sum-to-pay.ts';

/** Whether a till or an employer has written it: whatever these call "due", nobody has to pay it. */
export const isOfTillOrEmployer = (text: string): boolean => isTillReceipt(text) || tellsOfPay(text);

/**
 * Whether nobody has to pay what a paper calls due: it was paid, is in credit, or is a till receipt or a payslip. Where the
 * paper names a day to pay, it is about what is to be paid by then.
 */
export function isNothingOwed(text: string, day: LastDay | null = null, cameOn = ''): boolean {
  // No till and no employer names a day to come by which the reader must pay.
  const isToCome = day !== null && day.value > cameOn && !day.isDoubtful;
  return (!isToCome && isOfTillOrEmployer(text)) || isInCredit(text) || isPaid(text, day);
}

function isPaid(text: string, day: LastDay | null): boolean {
  if (readTotalDue(text)?.value !== '0.00') return false;
  const payment = findPayment(text);
  // Below a payment with a sum of its own, a day with another sum is that of the next part.
  const isPart = day && payment?.sum && text.indexOf(day.quote) > payment.end && readSumToPay(day)?.isBeside;
  return !isPart;
}

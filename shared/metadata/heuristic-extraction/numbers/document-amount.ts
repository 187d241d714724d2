import { dollarCurrencyOf, extractCurrencyFallback, rupeesOf } from '../../financial-metadata/currencies.ts';
import { extractFinancialSignal } from '../../financial-metadata/financial-signal.ts';
import { extractFinancialSignalFromLabelValues } from '../../financial-metadata/label-value-amounts.ts';
import { tellsOfPay } from '../../financial-metadata/money-received.ts';
import { trustPlainCaption } from '../../financial-metadata/plain-captions.ts';
import type { SumToPay } from '../../last-days/sum-to-pay.ts';
import type { FinancialDecision } from '../../records/field-decision.ts';
import type { LabelValueSignal } from '../../records/label-value-signal.ts';
import { withoutBookedRows } from '../text/booked-rows.ts';
import type { DocumentTexts } from '../text/document-texts.ts';
import { createFinancialDecisionFromSignal } from './financial-decision.ts';

const AMOUNT_SCAN = { minScore: 6, maxLines: 900, maxScanLines: 6000, fullTextScan: true };
/** What a payslip calls "Net payable". */
const PAY = { role: 'salary', label: 'Salary / Pay' };
const BESIDE_DAY = 0.9;
const RUNNING_TEXT = /(?:\p{L}+[^\p{L}]+){6}/u;
const NAMED_DOLLARS = /\bUSD\b|\bUS ?\$/;

/**
 * The amount that a line states, or else a captioned value: OCR may put caption and amount on different lines. A letter that
 * names none so is about the sum that it wants by its last day.
 */
export function readDocumentAmount(
  { metadata }: DocumentTexts,
  signals: readonly LabelValueSignal[],
  sumToPay: SumToPay | null,
): FinancialDecision {
  const ofLines = extractFinancialSignal(withoutBookedRows(metadata), AMOUNT_SCAN);
  // The sentence behind "Pay by" may end with what is added for whoever pays late.
  const pairs = sumToPay ? signals.filter(({ value }) => !RUNNING_TEXT.test(value)) : signals;
  const ofPairs = ofLines.amount === null ? extractFinancialSignalFromLabelValues(pairs) : null;
  const candidates = [...(ofPairs?.candidates ?? []), ...ofLines.candidates];
  const named = trustPlainCaption({ ...(ofPairs?.amount ? ofPairs : ofLines), candidates });
  const signal = named.amount === null && sumToPay ? { ...named, ...asAmount(sumToPay) } : named;
  const printed =
    signal.amount === null
      ? null
      : (signal.currency ?? extractCurrencyFallback(metadata) ?? rupeesOf(metadata));
  const dollars = dollarCurrencyOf(metadata);
  // What is printed beside the figure says more than the country that the paper names.
  const inDollars = (currency: string | null, evidence: string | null = signal.evidence) =>
    currency === 'USD' && !NAMED_DOLLARS.test(evidence ?? '') ? dollars : currency;
  const isPay = tellsOfPay(metadata);
  const items = signal.items.map((item) => ({
    ...item,
    ...(isPay && item.role === 'invoice_total' && PAY),
    currency: inDollars(item.currency, item.evidence),
  }));
  return createFinancialDecisionFromSignal(
    { ...signal, items, currency: inDollars(signal.currency) },
    { amount: signal.amount, currency: inDollars(printed), strategy: 'heuristic' },
  );
}

const asAmount = ({ value, currency, evidence }: SumToPay) => ({
  amount: value,
  currency,
  evidence,
  confidence: BESIDE_DAY,
  ambiguous: false,
});

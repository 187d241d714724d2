import { textOf } from '../../text/text-forms.ts';
import type { LabelValueSignal } from '../records/label-value-signal.ts';
import { isOtherMeaning } from './amount-names.ts';
import { NOT_ASKED_FOR } from './amount-score.ts';
import { hasCommaBeforeCents, parseAmount, readLineAmounts } from './amount-tokens.ts';
import { analyzeCurrencyTokens, selectDominantCurrency } from './currencies.ts';
import {
  createFinancialItem,
  DEFAULT_MINIMUM_SCORE,
  type FinancialCandidate,
  type FinancialSignal,
  financialConfidence,
  pickBestCandidate,
  withoutAmount,
} from './financial-signal.ts';
import {
  classifyFinancialRole,
  EXCLUSION_KEYWORDS,
  hasAnyKeyword,
  STRONG_FINANCIAL_KEYWORDS,
  WEAK_FINANCIAL_KEYWORDS,
} from './financial-vocabulary.ts';

type CaptionedValue = Pick<LabelValueSignal, 'label' | 'value'>;

/** The page's layout joined caption and value, which says as much as a sentence. */
const PAIRING_POINTS = 3;
/** A part of a salary or a price, and what is left of a row whose first amount was taken for a caption. */
const PART_OF_AMOUNT =
  /\b(?:basic|allowance|bonus|overtime|gst|vat|surcharge|subtotal|sub-total)\b|\p{Sc}\s?\d|\d[.,]\d{2}\b/iu;
const TOTAL = /^(?:grand |order )?total:/i;
/** Cash payments are rounded by no more. */
const GREATEST_ROUNDING = 0.5;

/** Reads the document's amount from captions and their values, where they stand on different lines of the text. */
export function extractFinancialSignalFromLabelValues(
  labelValueSignals: readonly CaptionedValue[] | null | undefined,
  options: { readonly minScore?: number } = {},
): FinancialSignal {
  const pairs = Array.isArray(labelValueSignals) ? (labelValueSignals as readonly CaptionedValue[]) : [];
  const minScore = options.minScore || DEFAULT_MINIMUM_SCORE;
  const values = pairs.map(({ value }) => textOf(value)).join('\n');
  const documentCurrency = analyzeCurrencyTokens(values).dominant;
  const commaBeforeCents = hasCommaBeforeCents(values);
  const candidates = pairs
    .map((pair) => readPair(pair, documentCurrency, commaBeforeCents))
    .filter((candidate) => candidate !== null);
  const dominant = selectDominantCurrency(candidates);

  // The earliest of equals: a receipt states its total first, and later restates it with other taxes.
  const ranked = candidates.toSorted((left, right) => right.score - left.score);
  const { best, ambiguous } = pickBestCandidate(ranked, minScore);
  if (!best) return withoutAmount(dominant, ambiguous, candidates);

  // What is left to pay of a printed total is not what the paper is about.
  const isRest = candidates.some(
    ({ value, line }) => TOTAL.test(line) && !TOTAL.test(best.line) && value > best.value,
  );
  if (isRest) return withoutAmount(dominant, true, candidates);

  const chosen = applyRounding(best, pairs);
  const currency = chosen.currency ?? dominant;
  return {
    amount: chosen.value,
    currency,
    confidence: financialConfidence(chosen.score),
    ambiguous: false,
    evidence: chosen.line,
    candidates: candidates.map((candidate) => (candidate === best ? chosen : candidate)),
    items: [createFinancialItem(chosen, 1, currency, 'layout_label_value_financial_signal', minScore)],
  };
}

function readPair(
  pair: CaptionedValue,
  documentCurrency: string | null,
  commaBeforeCents: boolean | null,
): FinancialCandidate | null {
  const label = textOf(pair?.label).trim();
  const printed = textOf(pair?.value).trim();
  const isStrong = hasAnyKeyword(label, STRONG_FINANCIAL_KEYWORDS);
  if (!printed || hasAnyKeyword(label, EXCLUSION_KEYWORDS) || PART_OF_AMOUNT.test(label)) return null;
  if (NOT_ASKED_FOR.test(label) || isOtherMeaning(classifyFinancialRole(label), label)) return null;
  if (!isStrong && !hasAnyKeyword(label, WEAK_FINANCIAL_KEYWORDS)) return null;

  // Of a row of columns the last figure, of "12 months ₹6,000" the money.
  const amount = readLineAmounts(printed, documentCurrency, commaBeforeCents).find(
    ({ precedesColumn, counted }) => !precedesColumn && !counted,
  );
  const value = amount ? parseAmount(amount.rawWhole, amount.rawFraction) : null;
  if (!amount || value === null) return null;

  const { currency, rawWhole, rawFraction, rawToken } = amount;
  const isWrittenAsMoney = rawFraction !== '' || /\D/.test(rawWhole);
  const line = `${label}: ${printed}`;
  const score = PAIRING_POINTS + (isStrong ? 5 : 2) + (currency ? 4 : 0) + (isWrittenAsMoney ? 1 : 0);
  return { value, currency, ...classifyFinancialRole(line), rawWhole, rawFraction, rawToken, line, score };
}

/** The total with the rounding that a cash receipt prints below it. */
function applyRounding(best: FinancialCandidate, pairs: readonly CaptionedValue[]): FinancialCandidate {
  const adjustment = pairs
    .filter(({ label }) => /\bround(?:ing)?\b/i.test(textOf(label)))
    .map(({ value }) => textOf(value).replace(/[^\d.-]/g, ''))
    .filter((number) => /^-?(?:\d+\.?\d*|\.\d+)$/.test(number))
    .map(Number)
    .find((number) => Math.abs(number) <= GREATEST_ROUNDING);
  if (adjustment === undefined) return best;
  const value = Math.round((best.value + adjustment) * 1000) / 1000;
  if (value <= 0) return best;
  const sign = adjustment < 0 ? '' : '+';
  return { ...best, value, line: `${best.line} (rounding adjustment ${sign}${adjustment} applied)` };
}

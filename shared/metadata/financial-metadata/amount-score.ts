import type { LineAmount } from './amount-tokens.ts';
import {
  EXCLUSION_KEYWORDS,
  hasAnyKeyword,
  STRONG_FINANCIAL_KEYWORDS,
  WEAK_FINANCIAL_KEYWORDS,
} from './financial-vocabulary.ts';

/** The monthly instalment of a loan. */
const INSTALMENT = /\bEMI\b/i;

/** A loan with all of its interest, and what somebody earned before, or may earn. */
const BESIDE_THE_MATTER =
  /\b(?:amount repayable|total of payments|cost of credit|finance charge|base period|work-study|last year['’]s)\b/i;

/** What somebody would pay in another case, and what only went through an account. */
export const NOT_ASKED_FOR =
  /\b(?:will be added|or we(?:'ll| will)? charge|you (?:would|could) pay)\b|\btotal (?:paid|payments|money) (?:in|out)(?=\W*(?:\d|$)|:)/i;

/** What a line says about all of its amounts. */
const LINE_POINTS: readonly (readonly [RegExp, number])[] = [
  [INSTALMENT, 2],
  [BESIDE_THE_MATTER, -10],
  [NOT_ASKED_FOR, -10],
  [/^\s*(?:(?:grand|net)\s+)?total\b/i, 3],
  [/\b(?:maximum|minimum|limit)\b|\b(?:max|min)\.\b/i, -2],
  [/(?:amount|premium|total|due|payable|balance|fee|charge|rent)\s*[:-]/i, 2],
  [/\b(?:nett? (?:pay|salary|wages)|take[- ]home pay)\b|差引支給額/i, 3],
  [/\btax(?:es)?\s*\/\s*deductions?\b|\b(?:deductions?|withholding)\b/i, -2],
  [/\b\d{4}[/-]\d{1,2}[/-]\d{1,2}\b/, -2],
];

const POINTS_OF_ROLE: Readonly<Record<string, number>> = {
  wages: 2,
  interest_income: 2,
  tuition_paid: 2,
  patient_responsibility: 2,
  property_tax_due: 2,
  tax_withheld: -1,
};

const LONGEST_PLAIN_AMOUNT = 7;
const IMPLAUSIBLE_AMOUNT = 100_000_000;
const TRIFLING_AMOUNT = 10;

/** How much speaks for a figure being the document's amount. */
export function scoreCandidate(amount: LineAmount, value: number, role: string, line: string): number {
  const isStrong = hasAnyKeyword(line, STRONG_FINANCIAL_KEYWORDS) || INSTALMENT.test(line);
  const isWrittenAsMoney = amount.rawFraction !== '' || /\D/.test(amount.rawWhole);
  let score = POINTS_OF_ROLE[role] ?? 0;
  for (const [pattern, points] of LINE_POINTS) if (pattern.test(line)) score += points;
  if (isStrong) score += 5;
  else if (hasAnyKeyword(line, WEAK_FINANCIAL_KEYWORDS)) score += 2;
  if (hasAnyKeyword(line, EXCLUSION_KEYWORDS)) score -= 5;

  if (amount.currency) score += 4;
  if (amount.precedesColumn) score -= 2;
  if (amount.negative || amount.breakdown) score -= 2;
  if (amount.counted) score -= 4;

  if (isWrittenAsMoney) score += 1;
  else if (amount.rawWhole.length > LONGEST_PLAIN_AMOUNT) score -= 4;
  if (value > IMPLAUSIBLE_AMOUNT) score -= 2;
  if (value < TRIFLING_AMOUNT && !isStrong) score -= 2;
  return score;
}

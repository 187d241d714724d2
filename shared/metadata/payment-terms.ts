import { cleanText } from '../text/text-forms.ts';
import { foldCaptionAboveAmount } from './financial-metadata/amount-lines.ts';
import { parseAmount, readLineAmounts } from './financial-metadata/amount-tokens.ts';

/** A figure that a paper states, with the line that says so. */
export interface StatedTerm {
  readonly value: number;
  readonly evidence: string;
}

export interface PaymentTerms {
  /** What is still to be paid; 0 where the paper says that nothing is. */
  readonly totalDue: StatedTerm | null;
  /** How many days before its end a contract must be ended. */
  readonly noticeDays: StatedTerm | null;
}

export interface PaymentTermFact {
  readonly id: string;
  readonly factKey: string;
  readonly label: string;
  readonly value: string;
  readonly category: string;
  readonly valueType: string;
  readonly confidence: number;
  readonly evidence: string;
  readonly source: string;
  readonly status: string;
}

const LONGEST_LINE = 300;

/** The words in front of what is to be paid, those that sum up first. */
const DUE_CAPTIONS: readonly RegExp[] = [
  /\b(?:total|balance|net)(?: amount| balance| payment)? (?:due|payable|outstanding|owing)\b/i,
  /\b(?:amount|payment|sum)(?: now| past)? (?:due|payable|outstanding|owing)\b|\bpay this amount\b/i,
];
/** What is due to the reader, or would be if they paid too late. */
const NOT_OWED = /\b(?:refund|credit|after|minimum|if paid|late)\b/i;

const NUMBERS: Readonly<Record<string, number>> = {
  a: 1,
  one: 1,
  two: 2,
  three: 3,
  four: 4,
  six: 6,
  seven: 7,
  ten: 10,
  fourteen: 14,
  fifteen: 15,
  thirty: 30,
  'forty-five': 45,
  sixty: 60,
  ninety: 90,
};
const UNIT_DAYS: Readonly<Record<string, number>> = { day: 1, week: 7, month: 30 };
const PERIOD = String.raw`(?<count>\d{1,3}|${Object.keys(NUMBERS).join('|')})(?:\s*\(\w+\))?[\s-]+(?:calendar\s+|working\s+)?(?<unit>day|week|month)(?:['’]s|s['’]?)?`;
const NOTICE = [
  new RegExp(String.raw`\b${PERIOD}\s+(?:(?:prior|advance|written|previous)\s+)*notice\b`, 'i'),
  new RegExp(String.raw`\bnotice(?:\s+period)?\s*(?:of|is|:)\s*(?:at least\s+)?${PERIOD}\b`, 'i'),
];
/** A paper that is itself a notice gives a time to answer it. */
const NOTICE_SERVED = /\b(?:date of|receipt of|this) (?:this )?notice\b/i;

/** The terms as facts, under the keys by which searches ask for them. */
export function paymentTermFacts({ totalDue, noticeDays }: PaymentTerms): PaymentTermFact[] {
  const toFact = (factKey: string, label: string, category: string, term: StatedTerm | null) =>
    term
      ? [
          {
            id: factKey,
            factKey,
            label,
            value: String(term.value),
            category,
            valueType: 'number',
            confidence: 0.85,
            evidence: term.evidence,
            source: 'payment_terms',
            status: 'accepted',
          },
        ]
      : [];
  return [
    ...toFact('total_due', 'Total Due', 'financial', totalDue),
    ...toFact('notice_days', 'Notice Period in Days', 'general', noticeDays),
  ];
}

/** What a paper asks for in money, and in time to end it. Figures that contradict one another give none. */
export function readPaymentTerms(text: string): PaymentTerms {
  const lines = foldCaptionAboveAmount(text)
    .split('\n')
    .filter((line) => line.length <= LONGEST_LINE);
  const due = DUE_CAPTIONS.map((caption) => lines.flatMap((line) => readDue(line, caption) ?? []));
  return {
    totalDue: due.find((found) => found.length > 0)?.at(-1) ?? null,
    noticeDays: agreed(lines.flatMap((line) => readNotice(line) ?? [])),
  };
}

function readDue(line: string, caption: RegExp): StatedTerm | null {
  const match = caption.exec(line);
  if (!match || NOT_OWED.test(line)) return null;
  const amounts = readLineAmounts(line.slice(match.index + match[0].length));
  // "Amount due by January 31: $780.00"
  const amount = amounts.find(({ currency, rawFraction }) => currency || rawFraction) ?? amounts[0];
  if (!amount || amount.counted) return null;
  // Nothing is an amount here: the paper was paid.
  const value = parseAmount(amount.rawWhole, amount.rawFraction) ?? (/^0+$/.test(amount.rawWhole) ? 0 : null);
  return value === null ? null : { value, evidence: cleanText(line) };
}

function readNotice(line: string): StatedTerm | null {
  if (NOTICE_SERVED.test(line)) return null;
  const { count = '', unit = '' } = NOTICE.map((pattern) => pattern.exec(line)?.groups).find(Boolean) ?? {};
  const value = (NUMBERS[count.toLowerCase()] ?? Number(count)) * (UNIT_DAYS[unit.toLowerCase()] ?? 0);
  return value > 0 ? { value, evidence: cleanText(line) } : null;
}

function agreed(terms: readonly StatedTerm[]): StatedTerm | null {
  const [first] = terms;
  return first && terms.every(({ value }) => value === first.value) ? first : null;
}

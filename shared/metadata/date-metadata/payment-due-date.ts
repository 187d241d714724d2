import { cleanText } from '../../text/text-forms.ts';
import { findDates } from './find-dates.ts';
import type { DateOrder } from './printed-dates.ts';

/** The last day to pay, with the line that says so. */
export interface PaymentDueDate {
  /** An ISO date. */
  readonly value: string;
  readonly evidence: string;
}

const CAPTION_REACH = 60;
/** The same before runs of blanks are made one. */
const SPACED_REACH = 600;

/** The words right in front of a last day to pay. */
const DUE_CAPTION = new RegExp(
  String.raw`\b(?:${[
    'date limite de paiement(?: le)?|[ée]ch[ée]ance(?: le)?|zahlbar bis(?: zum)?|berweisen sie [^.]{0,50}bis(?: zum)?|prélevé le|prélèvement le|f[äa]llig (?:am|bis)|fecha l[ií]mite de pago|vencimiento|te betalen v[óo]{1,2}r',
    String.raw`due date|date due|due by|(?:payment|amount|balance|total)(?: amount)?(?: is)? due(?: date| on| by)?`,
    String.raw`pay(?:ment)?(?: this (?:bill|amount)| in full| the (?:[a-z]+ )?(?:amount|balance|sum))? (?:by|before|on or before)|(?<!\bnot )(?:payable|paid) (?:by|on or before)`,
    'delinquent after|last (?:date|day) (?:of|for|to) pay(?:ment)?',
  ].join('|')})\W*$`,
  'i',
);
/** The day on which something else is due. */
const OTHER_DUE =
  /\bfirst payment due\b|\b(?:renewal|premium|next|test|return|refund|after) due\b|\bafter (?:the )?due date\b|\b(?:inspection|service|servicing|check(?:-?up)?|test(?:ing)?|visit|vaccination|appointment)s?(?: is)? due\b/i;
/** A caption on its own line or above a column, with its date on the next one. */
const CAPTION_ABOVE = /\b(?:(?:payment )?due date|date due|pay by(?=\W*$|\s{2})|payment due)\b[^\d]*$/i;

/** The one day by which the paper wants its money; null when it names none or several. */
export function readPaymentDueDate(lines: readonly string[], order: DateOrder): PaymentDueDate | null {
  const found = lines.flatMap((line, index) => readLine(line, lines[index - 1] ?? '', order));
  const [first] = found;
  return first && found.every(({ value }) => value === first.value) ? first : null;
}

function readLine(line: string, above: string, order: DateOrder): PaymentDueDate[] {
  const dates = findDates(line, order).map(({ value, start }) => ({
    value,
    before: cleanText(line.slice(Math.max(0, start - SPACED_REACH), start)).slice(-CAPTION_REACH),
  }));
  const captioned = dates.filter(({ before }) => DUE_CAPTION.test(before) && !OTHER_DUE.test(before));
  if (captioned.length > 0) return captioned.map(({ value }) => ({ value, evidence: line }));
  const [only, ...others] = dates;
  return only && others.length === 0 && CAPTION_ABOVE.test(above) && !OTHER_DUE.test(above)
    ? [{ value: only.value, evidence: `${above} ${line}` }]
    : [];
}

/** Whether the document ends on the last day to pay it: it is then due, and doesn't expire. */
export function endsWithPayment(
  facts: readonly { readonly factKey?: string; readonly value: string }[],
  expiryDate: unknown,
): boolean {
  return facts.some(({ factKey, value }) => factKey === 'payment_due_date' && value === expiryDate);
}

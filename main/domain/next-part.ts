import { isRecord, type JsonRecord, listOf, membersOf } from '@korvano/shared/json/records.ts';
import type { ResolvedField } from '@korvano/shared/metadata/records/resolved-metadata.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

/**
 * Of a paper that is paid in parts: which one is next. It stands beside the decision about the dates, and changes nothing of what
 * was read or said: taken away, the day before is there again.
 */
export interface NextPart {
  /** The day to pay that was read or said. Of any other this tells nothing. */
  readonly after: string;
  readonly day: string;
  readonly evidence: string;
  /** What is to be paid by then, where the paper says it, and what by each day of the plan. */
  readonly sum: number | null;
  readonly sums: readonly number[];
}

/** The member of the `dates` of `extraction_reliability_v1` that holds it. */
export const NEXT_PART = 'nextPart';

export function nextPartOf(dateDecision: unknown): NextPart | null {
  const part = membersOf(dateDecision)[NEXT_PART];
  if (!isRecord(part)) return null;
  return {
    after: textOf(part['after']),
    day: textOf(part['day']),
    evidence: textOf(part['evidence']),
    sum: numberOf(part['sum']),
    sums: listOf(part['sums']).flatMap((sum) => numberOf(sum) ?? []),
  };
}

/** Puts the next part in the place of the one before it. A sum that is none of a part, as that of a whole year, stays. */
export function goOnToNextPart(fields: Record<string, ResolvedField>, dateDecision: unknown): void {
  const part = nextPartOf(dateDecision);
  const { paymentDueDate: due, amount } = fields;
  if (!part || due?.value !== part.after) return;
  fields['paymentDueDate'] = { ...due, value: part.day, evidence: part.evidence };
  if (amount) fields['amount'] = { ...amount, value: sumOfNextPart(part, amount.value) };
}

function sumOfNextPart({ sum, sums }: NextPart, value: string): string {
  const known = numberOf(value);
  return sum !== null && known !== null && sums.includes(known) ? String(sum) : value;
}

/** The same for a sum that is stored for itself. */
export function sumNow(value: string, part: NextPart | null): string {
  return part ? sumOfNextPart(part, value) : value;
}

/** The decision as it was read or said. */
export function withoutNextPart(dateDecision: unknown): JsonRecord {
  const { [NEXT_PART]: _, ...others } = membersOf(dateDecision);
  return others;
}

/** A new decision with what the former one noted of the next part: the paper keeps its place in the plan. */
export function withNextPart(dateDecision: object | null, former: unknown): object | null {
  const part = membersOf(former)[NEXT_PART];
  return part === undefined ? dateDecision : { ...dateDecision, [NEXT_PART]: part };
}

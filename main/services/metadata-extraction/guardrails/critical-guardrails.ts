import { toIsoDate } from '@korvano/shared/metadata/date-metadata/date-normalization.ts';
import { DATE_ROLES } from '@korvano/shared/metadata/date-metadata/date-roles.ts';
import type { DateFieldKey } from '@korvano/shared/metadata/records/field-candidate.ts';
import type { DateDecision, DateFieldDecision } from '@korvano/shared/metadata/records/field-decision.ts';
import { scoreOf } from '@korvano/shared/text/number-forms.ts';
import { createMissingDateDecision, missingDate } from '../date-decisions.ts';
import type { UnfinishedExtraction } from '../extraction-stages.ts';
import { createConsistencyDecision } from './consistency-decision.ts';
import { findEvidenceRefForAmount, findEvidenceRefForDate } from './printed-evidence.ts';

const GREATEST_AMOUNT = 1_000_000_000;
const GUARDED_DATES = [
  'issueDate',
  'expiryDate',
  'renewalDate',
  'paymentDueDate',
] as const satisfies readonly DateFieldKey[];

/** Each guard empties the values that it cannot find in the text, and says why in their decision. */
const GUARDS: readonly (<E extends UnfinishedExtraction>(text: string, extraction: E) => E)[] = [
  guardAmount,
  guardCurrency,
  guardDates,
  guardDateOrder,
];

/**
 * The extraction with those critical values alone that its text shows. What was emptied, and fields that contradict
 * each other, send the document to review.
 */
export function applyCriticalGuardrails<E extends UnfinishedExtraction>(text: string, extraction: E): E {
  let guarded: E = {
    ...extraction,
    dateDecision: normalizeDateDecisionForGuardrails(extraction.dateDecision),
  };
  for (const guard of GUARDS) guarded = guard(text, guarded);
  const consistencyDecision = createConsistencyDecision(guarded);
  const { financialDecision, dateDecision, ownerDecision, locationDecision, identifierDecision } = guarded;
  const decisions = [financialDecision, dateDecision, ownerDecision, locationDecision, identifierDecision];
  return {
    ...guarded,
    consistencyDecision,
    needsReview:
      guarded.needsReview ||
      consistencyDecision.reviewRequired ||
      decisions.some((decision) => decision?.reviewRequired),
  };
}

/** Whether the value can be what a document is about: above 0, and no telephone number. */
export function validateAmount(value: unknown): boolean {
  const amount = scoreOf(value) ?? 0;
  return amount > 0 && amount <= GREATEST_AMOUNT;
}

/** The first date that lies before the document was issued. A reminder is written after the last day to pay. */
export function validateDateOrdering(
  extraction: Pick<UnfinishedExtraction, (typeof GUARDED_DATES)[number]>,
): { readonly fieldKey: 'expiryDate' | 'renewalDate'; readonly reason: string } | null {
  const [issued, expires, renews] = GUARDED_DATES.map((field) => toIsoDate(extraction[field]));
  if (issued && expires && issued > expires) return { fieldKey: 'expiryDate', reason: 'issue_after_expiry' };
  if (issued && renews && issued > renews) return { fieldKey: 'renewalDate', reason: 'issue_after_renewal' };
  return null;
}

/** The decision with a record for each of the dates. */
export function normalizeDateDecisionForGuardrails(decision: DateDecision | null | undefined): DateDecision {
  if (!decision) return createMissingDateDecision();
  const fields = Object.fromEntries(
    DATE_ROLES.map((role) => [role, decision.fields?.[role] ?? missingDate()]),
  );
  return { ...decision, fields: { ...decision.fields, ...fields } as DateDecision['fields'] };
}

function guardAmount<E extends UnfinishedExtraction>(text: string, extraction: E): E {
  const { amount, financialDecision } = extraction;
  if (amount === null || amount === undefined) return extraction;
  const isPlausible = validateAmount(amount);
  const evidenceRef = isPlausible ? findEvidenceRefForAmount(text, amount, financialDecision.evidence) : null;
  if (evidenceRef) return { ...extraction, financialDecision: { ...financialDecision, evidenceRef } };
  const reason = isPlausible ? 'missing_amount_evidence' : 'invalid_amount_range';
  return {
    ...extraction,
    amount: null,
    financialDecision: { ...financialDecision, status: 'needs_review', reason, reviewRequired: true },
  };
}

function guardCurrency<E extends UnfinishedExtraction>(_text: string, extraction: E): E {
  const { currency, financialDecision } = extraction;
  if (!currency) return extraction;
  const code = currency.trim().toUpperCase();
  if (/^[A-Z]{3}$/.test(code)) return { ...extraction, currency: code };
  const reason = 'invalid_currency_format';
  return {
    ...extraction,
    currency: null,
    financialDecision: { ...financialDecision, status: 'needs_review', reason, reviewRequired: true },
  };
}

function guardDates<E extends UnfinishedExtraction>(text: string, extraction: E): E {
  return GUARDED_DATES.reduce<E>((record, field) => {
    const value = toIsoDate(record[field]);
    if (!value) return record;
    const decided = record.dateDecision.fields[field];
    const evidenceRef = findEvidenceRefForDate(text, value, decided.evidence);
    return evidenceRef
      ? withDate(record, field, value, { ...decided, value, evidenceRef })
      : refuseDate(record, field, 'missing_date_evidence', decided.source);
  }, extraction);
}

function guardDateOrder<E extends UnfinishedExtraction>(_text: string, extraction: E): E {
  const fault = validateDateOrdering(extraction);
  return fault ? refuseDate(extraction, fault.fieldKey, fault.reason, 'guardrail') : extraction;
}

function refuseDate<E extends UnfinishedExtraction>(
  extraction: E,
  field: DateFieldKey,
  reason: string,
  source: string,
): E {
  const decided = extraction.dateDecision.fields[field];
  const refused = withDate(extraction, field, null, {
    ...decided,
    status: 'needs_review',
    reason,
    source: source || 'guardrail',
    ambiguous: true,
  });
  return {
    ...refused,
    dateDecision: { ...refused.dateDecision, status: 'needs_review', reviewRequired: true },
  };
}

function withDate<E extends UnfinishedExtraction>(
  extraction: E,
  field: DateFieldKey,
  value: string | null,
  decided: DateFieldDecision,
): E {
  const { dateDecision } = extraction;
  return {
    ...extraction,
    [field]: value,
    dateDecision: { ...dateDecision, fields: { ...dateDecision.fields, [field]: decided } },
  };
}

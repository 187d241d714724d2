import { findDates } from '@korvano/shared/metadata/date-metadata/find-dates.ts';
import { hasTwoMonths } from '@korvano/shared/metadata/date-metadata/month-names.ts';
import type { DateOrder, DateOrderGuess } from '@korvano/shared/metadata/date-metadata/printed-dates.ts';
import { DOUBTFUL_LAST_DAY } from '@korvano/shared/metadata/last-days/doubtful-day.ts';
import { LAST_DAYS } from '@korvano/shared/metadata/last-days/last-day-fields.ts';
import type { FactMembers, ResolvedExtraction } from '../extraction-stages.ts';

const DOUBT = { status: 'needs_review', reviewRequired: true } as const;

/**
 * Where nobody can tell whether "05/02/2027" is in February or in May, or "5. listopada 2027" in October or November, a last
 * day that is written so rings and waits for a person, who compares it with the paper.
 */
export function doubtUnclearDays<E extends ResolvedExtraction & FactMembers>(text: string, extraction: E): E {
  const { dateDecision, dateOrder } = extraction;
  const unclearDays = findUnclearDays(text, dateOrder);
  const unclear = LAST_DAYS.flatMap((field) => {
    const { value, reason } = dateDecision.fields[field];
    return value && unclearDays.has(value) && reason !== DOUBTFUL_LAST_DAY ? [{ field, value }] : [];
  });
  if (unclear.length === 0) return extraction;
  const doubted = unclear.map(({ field }) => [
    field,
    { ...dateDecision.fields[field], ...DOUBT, reason: 'unclear_date_order' },
  ]);
  return {
    ...extraction,
    dateDecision: {
      ...dateDecision,
      ...DOUBT,
      fields: { ...dateDecision.fields, ...Object.fromEntries(doubted) },
    },
    facts: extraction.facts.map((fact) =>
      unclear.some(({ value }) => value === fact.normalizedValue) ? { ...fact, status: DOUBT.status } : fact,
    ),
  };
}

function findUnclearDays(text: string, dateOrder: DateOrderGuess | undefined): ReadonlySet<string> {
  const unclear = new Set<string>();
  if (hasTwoMonths(text))
    for (const { value, start, end } of findDates(text))
      if (hasTwoMonths(text.slice(start, end))) unclear.add(value);
  if (!dateOrder || dateOrder.isSure) return unclear;
  const daysIn = (order: DateOrder) => new Set(findDates(text, order).map(({ value }) => value));
  const others = daysIn(dateOrder.order === 'day-first' ? 'month-first' : 'day-first');
  for (const day of daysIn(dateOrder.order)) if (!others.has(day)) unclear.add(day);
  return unclear;
}

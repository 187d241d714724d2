import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { LAST_DAYS } from '@korvano/shared/metadata/date-metadata/day-to-pay.ts';
import { coerceDate } from '@korvano/shared/metadata/value-coercion.ts';
import { BY_REVIEW } from './review.ts';

const EDITED = { userEdited: true, reviewAction: BY_REVIEW } as const;

/**
 * The updates of a review with all that they say of the day to pay. A bill also ends, or is renewed, on that day, and keeps
 * no former one there. Phones know the day by no other name: what they make of it is meant for the day to pay.
 */
export function withDayToPay(updates: JsonRecord, known: Readonly<Record<string, string>>): JsonRecord {
  const provenance = membersOf(updates['fieldProvenance']);
  const isSent = (key: string) => updates[key] !== undefined;
  const former = known['paymentDueDate'];
  const places = LAST_DAYS.filter((key) => former && known[key] === former);
  const taken = places.find(isSent);
  const isNamed = isSent('paymentDueDate');
  const source = isNamed ? 'paymentDueDate' : taken;
  if (!source) return updates;
  // Where another date takes its place, a day that was only sent along needs one of its own.
  if (membersOf(provenance[source])['userEdited'] === false && !(isNamed && taken)) {
    const { paymentDueDate: _, ...others } = updates;
    return others;
  }
  const day = coerceDate(updates[source]);
  const said = ['paymentDueDate', ...places.filter((key) => !isSent(key))];
  return {
    ...updates,
    ...Object.fromEntries(said.map((key) => [key, day])),
    fieldProvenance: { ...provenance, ...Object.fromEntries(said.map((key) => [key, EDITED])) },
  };
}

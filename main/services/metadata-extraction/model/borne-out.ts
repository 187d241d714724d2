import { captionScores } from '@korvano/shared/metadata/date-metadata/date-scores.ts';
import { collectGroundedIsoDates } from '@korvano/shared/metadata/date-metadata/date-tokens.ts';
import { findDates } from '@korvano/shared/metadata/date-metadata/find-dates.ts';
import { firstCurrent } from '@korvano/shared/metadata/identifier-metadata/canonical-identifier.ts';
import type { DateFieldKey } from '@korvano/shared/metadata/records/field-candidate.ts';
import type { HeuristicExtraction } from '@korvano/shared/metadata/records/heuristic-extraction.ts';
import { comparableIdentifier } from '../finalization/identifier-grounding.ts';

// Whether something besides the model speaks for its choice. Any paper prints several names, days and amounts, and a
// model that errs names another of them: what it alone prefers is for a person to check.

/** The captions say more for this day than for any other that is still free, and it can be read in one way only. */
export function isDateBorneOut(
  text: string,
  { dateDecision }: HeuristicExtraction,
  role: DateFieldKey,
  value: string,
): boolean {
  const taken = new Set(Object.values(dateDecision.fields).map((field) => field.value));
  const scores = new Map<string, number>();
  for (const { start, end } of findDates(text)) {
    const score = captionScores(lineAround(text, start))[role];
    const readings = [...collectGroundedIsoDates(text.slice(start, end))];
    // A date that the rules know by its caption has been read: "04/01" is then not the fourth of January too.
    if (readings.some((day) => day !== value && taken.has(day))) continue;
    for (const day of readings) scores.set(day, Math.max(score, scores.get(day) ?? 0));
  }
  const own = scores.get(value) ?? 0;
  return own > 0 && [...scores].every(([day, score]) => day === value || score < own);
}

/** The rules would take it too, and know no other. */
export function isAmountBorneOut({ financialDecision }: HeuristicExtraction, amount: number): boolean {
  const items = financialDecision.items ?? [];
  return items.length === 1 && items[0]?.amount === amount;
}

/** The same of numbers: one that the rules rank lower is somebody else's or a secondary one. */
export function isNumberBorneOut({ identifierDecision }: HeuristicExtraction, value: string): boolean {
  const first = firstCurrent(identifierDecision.items ?? []);
  return !first || comparableIdentifier(first.rawValue || first.value) === comparableIdentifier(value);
}

function lineAround(text: string, offset: number): string {
  const end = text.indexOf('\n', offset);
  return text.slice(text.lastIndexOf('\n', offset) + 1, end < 0 ? text.length : end);
}

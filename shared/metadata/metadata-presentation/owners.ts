/*
 * Splits owner values into single names and picks the row that is shown as the document's owner.
 * The choice keeps rows with an owner caption and a value, then ranks them by a penalty, which
 * grows when the row speaks of a relative or holds several names. Ties go to the higher
 * confidence, then to the value with fewer names.
 */
import { PARENTS, SPOUSES } from '../../names/relatives.ts';
import { textOf } from '../../text/text-forms.ts';
import {
  canonicalFieldKeyOf,
  displayValue,
  NO_VALUE,
  normalizeComparableText,
  type PresentedRow,
  statedConfidence,
} from './captions.ts';

const RELATION = new RegExp(
  String.raw`\b(?:${['d o|s o|w o|c o|daughter of|son of|wife of|care of', PARENTS, SPOUSES].join('|')})\b`,
);

export const isOwnerCaption = (caption: unknown): boolean => canonicalFieldKeyOf(caption) === 'ownerName';

/** The names that one value holds: "Anand Rao and Sita Rao" are two. */
export function ownerValueParts(value: unknown): string[] {
  return textOf(value)
    .split(/,|\band\b/i)
    .map(displayValue)
    .filter((part) => part !== NO_VALUE);
}

export function ownerValueContains(value: unknown, name: unknown): boolean {
  // A part has to match whole, so "Rao" is not found in "Anand Rao", and an empty name matches
  // nothing.
  const expected = normalizeComparableText(name);
  return expected !== '' && ownerValueParts(value).some((part) => normalizeComparableText(part) === expected);
}

/** Whether the row was read from words about somebody's relative. */
export function isRelationshipOwnerEvidence(row: PresentedRow): boolean {
  const words = [row.label, row.evidence, row.evidenceQuote, row.reason, row.source];
  return RELATION.test(normalizeComparableText(words.map(textOf).join(' ')));
}

/** Lower is better. */
export function ownerRowDisplayPriority(row: PresentedRow): number {
  const field = normalizeComparableText(row.fieldKey || row.key || row.id || row.factKey);
  const source = normalizeComparableText(row.source || row.sourceLabel);
  let priority = ['ownername', 'owner name', 'owner'].includes(field) ? 0 : 10;
  // The source can only lower the field's score, and the penalties come on top: another field from
  // a reviewed source with two names gets min(10, 1) + 4 = 5, or 25 if it mentions a relative too.
  if (/metadata core|resolved metadata|trusted|reviewed/.test(source)) priority = Math.min(priority, 1);
  if (isRelationshipOwnerEvidence(row)) priority += 20;
  return ownerValueParts(row.value).length > 1 ? priority + 4 : priority;
}

/** The row that stands for the document's owner. */
export function chooseOwnerDisplayRow<Row extends PresentedRow>(rows: readonly Row[]): Row | undefined {
  // The filter makes a new array, so the sort leaves the caller's rows in their order.
  return rows
    .filter(({ label, value }) => isOwnerCaption(label) && displayValue(value) !== NO_VALUE)
    .sort(
      (a, b) =>
        ownerRowDisplayPriority(a) - ownerRowDisplayPriority(b) ||
        (statedConfidence(b.confidence) ?? -1) - (statedConfidence(a.confidence) ?? -1) ||
        ownerValueParts(a.value).length - ownerValueParts(b.value).length,
    )[0];
}

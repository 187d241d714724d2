import { cleanText, textOf } from '@korvano/shared/text/text-forms.ts';

/** Which field of a document names the person who stands in that relation to its owner. */
export const RELATION_FIELDS = Object.freeze({
  father: 'parentGuardianName',
  mother: 'parentGuardianName',
  parent_or_guardian: 'parentGuardianName',
  spouse: 'spouseName',
  child: 'childName',
} as const);

export type FamilyRelation = keyof typeof RELATION_FIELDS;

/** The name as it is shown, whatever width its letters and spaces had. */
export function normalizeName(name: unknown): string {
  return cleanText(textOf(name).normalize('NFKC'));
}

/** Two names are one when these are the same. */
export function comparableName(name: unknown): string {
  return normalizeName(name).toLowerCase();
}

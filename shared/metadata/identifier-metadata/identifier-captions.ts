import { IDENTIFIER_LABEL_RULES, type IdentifierLabelRule } from './identifier-label-rules.ts';
import { cleanText } from './identifier-text.ts';

/** The strongest caption first. */
const RULES_BY_STRENGTH = IDENTIFIER_LABEL_RULES.toSorted(
  (left, right) => right.score - left.score || right.tieWeight - left.tieWeight,
);

/** The rule that a caption text names, or null. */
export function findIdentifierLabelRule(label: string): IdentifierLabelRule | null {
  const caption = cleanText(label);
  return (caption && RULES_BY_STRENGTH.find(({ regex }) => regex.test(caption))) || null;
}

import { findPhrase, flexiblePhrase, squeeze } from './flexible-phrase.ts';
import { IDENTIFIER_LABEL_RULES, type IdentifierLabelRule } from './identifier-label-rules.ts';
import { cleanText, normalizeSpacedDigitRun } from './identifier-text.ts';
import { REPAIRABLE_IDENTIFIER_LABELS } from './repairable-identifier-labels.ts';

/** The strongest caption first. */
const RULES_BY_STRENGTH = IDENTIFIER_LABEL_RULES.toSorted(
  (left, right) => right.score - left.score || right.tieWeight - left.tieWeight,
);

const REPAIRS = REPAIRABLE_IDENTIFIER_LABELS.map(flexiblePhrase);

/** The rule that a caption text names, or null. */
export function findIdentifierLabelRule(label: string): IdentifierLabelRule | null {
  const caption = cleanText(label);
  return (caption && RULES_BY_STRENGTH.find(({ regex }) => regex.test(caption))) || null;
}

/** Whether a line is a caption and nothing else; a number of one or two digits may count the form's fields. */
export function isStandaloneIdentifierLabel(line: string): boolean {
  const caption = withoutColon(line)
    .replace(/\b\d{1,2}\b/g, ' ')
    .trim();
  return !/[:=|\d]/.test(caption) && findIdentifierLabelRule(caption.replace(/\s+/g, ' ')) !== null;
}

export function withoutColon(line: string): string {
  return cleanText(line).replace(/:$/, '');
}

/**
 * The line as read, and as it reads when digits that stand apart are joined, or one caption whose letters do is
 * written properly.
 */
export function buildIdentifierLineVariants(line: string): string[] {
  const text = cleanText(line);
  if (!text) return [];
  const variants = new Set([text, normalizeSpacedDigitRun(text)]);
  const squeezed = squeeze(text);
  for (const repair of REPAIRS) {
    if (!findPhrase(repair, text, squeezed)) continue;
    variants.add(normalizeSpacedDigitRun(text.replace(repair.regex, repair.text)));
  }
  return [...variants];
}

import { findDocumentsByTerm } from '@korvano/shared/document-schema/document-catalogue.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';

/** A kind of paper that several words of a search name together. */
export interface NamedKind {
  /** What such papers are filed as: a "wage slip" is a payslip. */
  readonly label: string;
  readonly words: readonly string[];
}

const MOST_WORDS = 4;

/** The longest name of a kind that is known under another; null for one that papers are filed by themselves. */
export function kindNamedIn(terms: readonly string[]): NamedKind | null {
  for (let length = Math.min(MOST_WORDS, terms.length); length > 1; length--)
    for (let start = 0; start + length <= terms.length; start++) {
      const words = terms.slice(start, start + length);
      const labels = new Set(findDocumentsByTerm(words.join(' ')).map(({ label }) => label));
      const [label] = labels;
      if (label && labels.size === 1 && comparableAnyScript(label) !== words.join(' '))
        return { label, words };
    }
  return null;
}

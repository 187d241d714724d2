import { findDocumentsByTerm } from '@korvano/shared/document-schema/document-catalogue.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';

/** A kind of paper that several words of a search name together. */
export interface NamedKind {
  /** What such papers are filed as: a "wage slip" is a payslip. */
  readonly label: string;
  readonly words: readonly string[];
}

const MOST_WORDS = 4;

/**
 * The longest name of a kind, be it the one by which papers are filed or another, or either in other forms of its words: a
 * "driving licence" is a driver license.
 */
export function kindNamedIn(
  terms: readonly string[],
  formsOfWord: (word: string) => readonly string[] = (word) => [word],
): NamedKind | null {
  for (let length = Math.min(MOST_WORDS, terms.length); length > 1; length--)
    for (let start = 0; start + length <= terms.length; start++) {
      const words = terms.slice(start, start + length);
      const names = words.reduce<readonly string[]>(
        (begun, word) => begun.flatMap((name) => formsOfWord(word).map((form) => `${name} ${form}`)),
        [''],
      );
      const labels = new Set(names.flatMap((name) => findDocumentsByTerm(name)).map(({ label }) => label));
      const [label] = labels;
      if (label && labels.size === 1) return { label, words };
    }
  return null;
}

/** Whether papers are filed by the very name that was typed. */
export const isFiledSo = ({ label, words }: NamedKind): boolean =>
  comparableAnyScript(label) === words.join(' ');

/** What the typed name says beyond the one by which papers are filed; none where the two share no word: "wage slip". */
export function narrowingWords({ label, words }: NamedKind): readonly string[] {
  const filed = comparableAnyScript(label).split(' ');
  const narrowing = words.filter((word) => !filed.includes(word));
  return narrowing.length < words.length ? narrowing : [];
}

/** Other names of the kind that end like the typed one, and tell its papers apart: the "gas bill" beside a "water bill". */
export function namesBeside({ words }: NamedKind): readonly string[] {
  const names = findDocumentsByTerm(words.join(' ')).flatMap(({ synonyms = [] }) => synonyms);
  return names
    .map(({ text }) => comparableAnyScript(text))
    .filter((name) => name.endsWith(` ${words.at(-1)}`) && name !== words.join(' '));
}

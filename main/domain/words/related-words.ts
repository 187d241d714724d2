import { stemOf } from './stems.ts';
import { synonymsOf } from './synonyms.ts';

/** What a paper may say in place of a word, and how surely it means the same, 0 to 1. */
export interface RelatedWord {
  readonly word: string;
  readonly likeness: number;
}

export interface RelatedWords {
  /** Whether it is a common English word: whoever typed one has made no slip of the pen. */
  isKnown(word: string): boolean;
  relatedTo(word: string): readonly RelatedWord[];
}

/** What is listed by hand for questions. */
const LISTED = 0.6;

/** Reads a table with a line for each word: "plumber = plumbing:67", in hundredths. The list of synonyms joins it. */
export function readRelatedWords(table: string): RelatedWords {
  const lines = `\n${table}`;
  // To cut the whole table takes longer than all the searches of a day.
  const lineOf = (word: string): string | null => {
    const start = lines.indexOf(`\n${word} =`);
    return start < 0 ? null : lines.slice(start + word.length + 3, lines.indexOf('\n', start + 1)).trim();
  };
  return {
    isKnown: (word) => lineOf(word) !== null,
    relatedTo(word) {
      const cells = lineOf(word) || lineOf(word.replace(/s$/, '')) || '';
      const related = new Map(synonymsOf(stemOf(word)).map((other) => [other, LISTED]));
      for (const cell of cells.split(' ').filter(Boolean)) {
        const [other = '', percent] = cell.split(':');
        related.set(other, Math.max(related.get(other) ?? 0, Number(percent) / 100));
      }
      related.delete(word);
      return [...related].map(([other, likeness]) => ({ word: other, likeness }));
    },
  };
}

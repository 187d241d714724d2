import { readFileSync } from 'node:fs';

export interface EverydaySearch {
  readonly query: string;
  /** Paths of the papers of which any is the right one; none where no paper is about it. */
  readonly right: readonly string[];
}

/** A question to the whole vault. */
export interface EverydayQuestion {
  readonly question: string;
  /** What the answer must hold one of; null where no paper says it. */
  readonly answers: readonly string[] | null;
  readonly right: readonly string[];
}

export interface EverydayCases {
  readonly searches: readonly EverydaySearch[];
  readonly questions: readonly EverydayQuestion[];
}

/** Half "a" may be read and rules fitted to it. Half "b" is only counted: no case of it is ever printed. */
export function readEverydayCases(half: 'a' | 'b'): EverydayCases {
  const [, searches = '', questions = ''] = readFileSync(
    `bench/finding/everyday-cases-${half}.txt`,
    'utf8',
  ).split(/^== .+\n/m);
  return {
    searches: partsOf(searches).map(([query = '', right]) => ({ query, right: alternativesOf(right) })),
    questions: partsOf(questions).map(([question = '', answers, right]) => ({
      question,
      answers: answers === '-' ? null : alternativesOf(answers),
      right: alternativesOf(right),
    })),
  };
}

const partsOf = (section: string): string[][] =>
  section
    .trim()
    .split('\n')
    .map((line) => line.split(' = '));

const alternativesOf = (part = '-'): string[] => (part === '-' ? [] : part.split(' | '));

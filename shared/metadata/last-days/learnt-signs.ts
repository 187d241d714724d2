import { sharesOf } from '../../names/shares-of.ts';

/** What a learnt table says of each sign: one character for each meaning, in the order of the meanings. */
export interface LearntTable {
  /** What one step between two characters weighs. */
  readonly scale: number;
  /** A line for each sign, a tab, and its weights. */
  readonly lines: string;
}

/** The character that stands for a weight of 0. */
export const ZERO = 80;

const ENDING = /(?<=\p{L}{4})(?:ing|ed|es|s)$/u;

/** The words of a text in their order: figures and currencies alike, everyday endings cut, dates and ends of lines as signs. */
export function wordsOf(text: string): string[] {
  return (
    text
      .toLowerCase()
      .match(/\{[dx]\}|⏎|\d+(?:[.,]\d+)*|\p{L}+(?:['’]\p{L}+)*|\p{Sc}|[%?!:;]|\.(?=\s|$)/gu)
      ?.map((word) => {
        if (/^\d/.test(word)) return '#';
        return /\p{Sc}/u.test(word) ? '¤' : word.replace('’', "'").replace(ENDING, '');
      }) ?? []
  );
}

/** Gives, for the signs of a text, how likely each meaning is. Together they make 1. Signs that the table lacks are passed by. */
export function createJudge(
  { scale, lines }: LearntTable,
  meanings: number,
): (signs: Iterable<string>) => number[] {
  let weights: Map<string, string> | undefined;
  return (signs) => {
    // Most processes that load this never judge.
    weights ??= new Map(lines.split('\n').map((line) => line.split('\t') as [string, string]));
    const sums = Array<number>(meanings).fill(0);
    let known = 0;
    for (const sign of signs) {
      const found = weights.get(sign);
      if (found === undefined) continue;
      known += 1;
      for (let at = 0; at < meanings; at += 1) sums[at] = (sums[at] ?? 0) + found.charCodeAt(at) - ZERO;
    }
    return sharesOf(sums.map((sum) => (sum * scale) / Math.sqrt(Math.max(1, known))));
  };
}

import { ZxcvbnFactory } from '@zxcvbn-ts/core';
import * as common from '@zxcvbn-ts/language-common';
import * as english from '@zxcvbn-ts/language-en';

/** Built at the first use: it reads tens of thousands of words. */
let estimator: ZxcvbnFactory | undefined;

/** Names and words of the person, in every form in which a password may hold them. */
export function ownWordsOf(texts: readonly (string | null | undefined)[]): string[] {
  const words = texts.flatMap((text) => {
    const parts = (text ?? '').toLowerCase().split(/[^\p{L}\p{M}\p{N}]+/u);
    return [...parts, parts.join('')];
  });
  return [...new Set(words)].filter((word) => word.length >= 3);
}

/**
 * How many guesses an attacker needs who knows common passwords, words, names, dates, keys side by side and the
 * person's own words: the power of ten of their number.
 */
export function guessesNeeded(password: string, ownWords: readonly string[] = []): number {
  estimator ??= new ZxcvbnFactory({
    graphs: common.adjacencyGraphs,
    dictionary: { ...common.dictionary, ...english.dictionary },
  });
  return estimator.check(password, [...ownWords]).guessesLog10;
}

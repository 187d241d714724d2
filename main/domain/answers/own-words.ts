import { type AnswerKind, valuesFor } from './answer-kinds.ts';
import { type AskedWord, isMeant } from './asked-words.ts';

export interface WeightedWord extends AskedWord {
  /** How much the word tells: a rare one tells more. */
  readonly weight: number;
}

export interface AskedQuestion {
  readonly words: readonly WeightedWord[];
  readonly kind: AnswerKind;
}

/** What a statement says itself of a question. */
export interface Own {
  readonly words: ReadonlySet<AskedWord>;
  /** Whether the headings above say the rest. */
  readonly isBelowHeading: boolean;
  /** How well the form of the statement fits. */
  readonly fit: number;
  readonly value: string;
  readonly text: string;
  /** A caption names what was asked for, and nothing else. */
  readonly isNamed?: boolean;
}

/** They make another thing of what they stand beside. */
export const OTHER =
  /^(?:sub|previous|prior|last|next|average|estimated|e-?mail|minimum|maximum|less|unpaid|other|additional|changed|hours|mileage|overdraft|commission|levy|analysis|summary|history|interest|rate|limit|points|reducing|interpretation|reference|target|opening|normal|usual|second|third|further|penalty)$/i;
/** Columns of which no value is a sum. */
export const NO_SUMS = /^(?:hours|mileage|units|quantity|points)$/i;
const COMMON =
  /^(?:the|your|you|my|our|and|for|with|from|this|that|total|amount|amt|current|standard|annual|due|usd|eur|gbp|inr|cad|charge|charges|fee|fees|policy|per|of|in|on|at|to|by|is|are|no|name|number|date|all|any|persons?|class|classes)$/i;
const TOGETHER = /\b(check|move|log|sign|opt|credit)[ -](in|out|limit)\b|\b(non)-(?=(\p{L}))/giu;

const ANSWERED_BY_NAME: ReadonlySet<AnswerKind> = new Set(['name', 'doer', 'place']);

/** Whether a question of the kind is answered by something that can be told by its form: a time, a sum, a name. */
export const hasAnswer = (kind: AnswerKind): boolean =>
  valuesFor(kind, '') !== null || ANSWERED_BY_NAME.has(kind);

export const wordsIn = (text: string): string[] =>
  text.replace(TOGETHER, '$1$2$3').match(/[\p{L}\p{M}\p{N}]+/gu) ?? [];

/** The words that nobody asked for, and that tell something. */
export const extraOf = (said: readonly string[], words: readonly AskedWord[]): string[] =>
  said.filter(
    (one) =>
      one.length > 1 &&
      // "ΔΟΥ / Tax office" says the same twice, and a day in a caption is no other thing.
      /\p{Script=Latin}/u.test(one) &&
      !COMMON.test(one) &&
      !words.some((word) => isMeant(word, one)),
  );

/** The words of the question, as they stand together in it. */
export function phrasesOf(words: readonly WeightedWord[]): WeightedWord[][] {
  const numbers = [...new Set(words.map(({ phrase }) => phrase))];
  return numbers.map((number) => words.filter(({ phrase }) => phrase === number));
}

export const sumOf = (words: readonly WeightedWord[]): number =>
  words.reduce((sum, { weight }) => sum + weight, 0);

import { type AnswerKind, canAnswer, valuesFor } from './answer-kinds.ts';
import { isMeant } from './asked-words.ts';
import type { ReadPassage } from './evidence.ts';
import { type AskedQuestion, sumOf, wordsIn } from './own-words.ts';
import { type Statement, statementsOf } from './statements.ts';

/** A place to read on from where nothing answers for sure. */
export interface NearPlace {
  readonly quote: string;
  readonly start: number;
  readonly end: number;
  /** How much of the question it speaks of, 0 to 1. */
  readonly closeness: number;
}

/** A word in the heading above tells less than one in the statement. */
const ABOVE = 0.6;
/** Of what holds no sum, day or name as asked for. */
const WITHOUT_ANSWER = 0.8;
/** Whatever speaks of less has to do with something else. */
const LEAST = 0.25;
/** In characters. */
const LONGEST_QUOTE = 280;

/** The places of the passage that have to do with the question. Their quotes may overlap. */
export const placesNear = ({ text, above }: ReadPassage, asked: AskedQuestion): NearPlace[] =>
  statementsOf(text, above ?? '').flatMap((statement) => {
    const closeness = closenessOf(statement, asked);
    return closeness < LEAST ? [] : [{ ...quoteFrom(text, beginningOf(text, statement)), closeness }];
  });

/** What stands beside the sums, days and names that people mostly ask for. */
const MOSTLY_ASKED: Partial<Record<AnswerKind, RegExp>> = {
  amount: /\b(?:total|due|balance|pay(?:able)?|paid|amount|premium|rent|price)\b/i,
  date: /\b(?:date|due|by|until|valid|expir\p{L}*|issued?|from|starts?|ends?)\b/iu,
  time: /\b(?:date|due|by|until|valid|expir\p{L}*|issued?|from|starts?|ends?)\b/iu,
  name: /\b(?:name|holder|customer|insured|tenant|patient|employer|employee|signed)\b/i,
  doer: /\b(?:name|holder|customer|insured|tenant|patient|employer|employee|signed)\b/i,
  place: /\b(?:address|street|road|avenue|lane|place)\b/i,
  value: /\b(?:number|no|ref|reference|id|code)\b/i,
};
/** Less than any place that speaks of the question. */
const OF_KIND = 0.2;

/** The places that hold what such a question asks for, whatever their words: the sums of a bill for "What's the damage?" */
export const placesOfKind = ({ text, above }: ReadPassage, { kind }: AskedQuestion): NearPlace[] =>
  statementsOf(text, above ?? '').flatMap((statement) => {
    const isAsked = MOSTLY_ASKED[kind]?.test(statement.text) ?? false;
    const hasForm = valuesFor(kind, '') !== null;
    if (!canAnswer(kind, statement.text) || !(isAsked || hasForm)) return [];
    return [{ ...quoteFrom(text, beginningOf(text, statement)), closeness: isAsked ? OF_KIND : OF_KIND / 2 }];
  });

function closenessOf({ text, heading }: Statement, { words, kind }: AskedQuestion): number {
  const telling = words.filter(({ isOptional }) => !isOptional);
  const asked = telling.length > 0 ? telling : words;
  const [said, saidAbove] = [wordsIn(text), wordsIn(heading)];
  const own = asked.filter((word) => said.some((one) => isMeant(word, one)));
  if (own.length === 0) return 0;
  const nearby = asked.filter((word) => !own.includes(word) && saidAbove.some((one) => isMeant(word, one)));
  const share = (sumOf(own) + ABOVE * sumOf(nearby)) / sumOf(asked);
  return canAnswer(kind, text) ? share : share * WITHOUT_ANSWER;
}

/** Of a table's row its whole line is read, with what stands in front. */
const beginningOf = (text: string, { form, start }: Statement): number =>
  form === 'row' ? text.lastIndexOf('\n', start - 1) + 1 : start;

/** What stands there, and what follows: below a caption stands its value. Near the end of the text it begins earlier. */
export function quoteFrom(text: string, place: number): Omit<NearPlace, 'closeness'> {
  const earliest = text.length - LONGEST_QUOTE;
  const start = earliest <= 0 ? 0 : Math.min(place, earliest + text.slice(earliest).search(/(?<=\s)\S/));
  const end = start + LONGEST_QUOTE;
  const quoted = end >= text.length ? text.slice(start) : text.slice(start, end).replace(/\s\S*$/, '');
  const isCut = start + quoted.length < text.length;
  return {
    quote: quoted.replace(/\s+/g, ' ').trim() + (isCut ? '…' : ''),
    start,
    end: start + quoted.length,
  };
}

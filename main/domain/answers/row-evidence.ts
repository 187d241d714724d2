import { type AnswerKind, canAnswer, valuesFor } from './answer-kinds.ts';
import { isMeant } from './asked-words.ts';
import { type AskedQuestion, extraOf, NO_SUMS, OTHER, type Own, wordsIn } from './own-words.ts';
import type { Statement } from './statements.ts';

const NAMES: ReadonlySet<AnswerKind> = new Set(['name', 'doer', 'choice', 'place']);
const PROPER_NAME = /^(?:\p{Lu}[\p{L}.'’&-]*,? ?){2,}/u;
/** "Roadside assistance  $100 each incident" */
const LIMIT = /\d|\b(?:yes|no|none|unlimited)\b/i;
/** "Vehicle 4" is the fourth one. */
const NUMBER_OF = /^(?:number|total|qty|quantity|count|hrs?)$/i;
/** Alone they ask for that of the whole paper. */
const GENERAL = /^(?:total|amount|sum|price|balance|tax|fee)s?$/;
const OF_ANY_TABLE =
  /^(?:total|amount|sum|price|balance|tax|fee|grand|due|to|pay|payable|the|your|description|details|item|qty|quantity|unit|rate|value|date|service|name|ext|\d+)s?$/iu;
const LONGEST_HEADING = 80;
const FIT = 0.2;
const EXTRA_WORD = 0.05;

/** A row of a form or table answers with its values when its caption names what was asked for, and nothing else. */
export function inRow(
  { text, caption, values, heading }: Statement,
  { words, kind }: AskedQuestion,
): Own | null {
  const isNamed = NAMES.has(kind);
  // The caption may tell it: "Electricity used (412 kWh)", "You may be billed".
  const found = valuesFor(kind, kind === 'usage' || kind === 'limit' ? text : values);
  const isLimit = kind === 'cover' && LIMIT.test(values);
  if (found ? found.length === 0 : !isNamed && !isLimit && !canAnswer(kind, text)) return null;
  if (isNamed && !PROPER_NAME.test(values)) return null;

  const said = wordsIn(text);
  const captions = wordsIn(caption);
  const [counted] = words;
  if (
    kind === 'count' &&
    !said.some((one) => NUMBER_OF.test(one) || (one.endsWith('s') && counted && isMeant(counted, one)))
  )
    return null;
  const own = new Set(words.filter((word) => said.some((one) => isMeant(word, one))));
  const extra = extraOf(captions, words);
  const isOfHead =
    (kind === 'name' || kind === 'doer') && words.some((word) => isMeant(word, captions.at(-1) ?? ''));
  if (extra.some((one) => OTHER.test(one)) || (!found && !isOfHead && extra.length > 0)) return null;
  // "Time" alone is that of anything.
  if ([...own].every((word) => word.isOptional) && extra.length > 0) return null;
  if (words.every(({ word }) => GENERAL.test(word)) && !isGeneral(`${caption} ${heading}`)) return null;
  const above = heading.length <= LONGEST_HEADING ? extraOf(wordsIn(heading), words) : [];
  if (kind === 'amount' && above.some((one) => NO_SUMS.test(one))) return null;
  return {
    words: own,
    isBelowHeading: extra.length === 0 && found !== null,
    fit: FIT - EXTRA_WORD * extra.length,
    value: found?.join(' ') ?? values,
    text,
  };
}

/** The total of fire and theft is not the total. */
const isGeneral = (text: string): boolean => wordsIn(text).every((word) => OF_ANY_TABLE.test(word));

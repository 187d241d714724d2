import { type AnswerKind, canAnswer, valuesFor } from './answer-kinds.ts';
import { type AskedWord, isMeant } from './asked-words.ts';
import { type Statement, statementsOf } from './statements.ts';

/** Something that a text says, and how much of a question it takes up. */
export interface Evidence {
  readonly text: string;
  readonly start: number;
  readonly end: number;
  /** 0 to 1. */
  readonly share: number;
  /** Of statements that take up as much of the question the one with the higher order says it better. */
  readonly order: number;
  /** What a row answers with: another row with another value tells something else. */
  readonly value: string;
}

export interface AskedQuestion {
  readonly words: readonly (AskedWord & {
    /** How much the word tells: a rare one tells more. */
    readonly weight: number;
  })[];
  readonly kind: AnswerKind;
}

type WeightedWord = AskedQuestion['words'][number];

/** What a statement says itself of the question. */
interface Own {
  readonly words: ReadonlySet<AskedWord>;
  /** Whether the headings above say the rest. */
  readonly isBelowHeading: boolean;
  /** How well the form of the statement fits. */
  readonly fit: number;
  readonly value: string;
  readonly text: string;
}

/** A word in the heading above, or known of the document, is no less an answer's, but tells less of it. */
const NEARBY = 0.8;
/** In characters: how far apart words may stand that belong together, and what is said of them. */
const TOGETHER = 110;
const BESIDE = 60;
/** A number further away belongs to something else. */
const CLOSE = 30;
const NUMBERS: ReadonlySet<AnswerKind> = new Set(['amount', 'count', 'usage', 'value']);

const NAMES: ReadonlySet<AnswerKind> = new Set(['name', 'doer', 'choice', 'place']);
/** One word of them alone stands in many sentences. */
const IN_MANY_WORDS: ReadonlySet<AnswerKind> = new Set(['any', 'choice', 'cover', 'permission', 'value']);
/** In characters, between a deed and what allows it. */
const RULED = 40;
/** In words: a longer value is a sentence of its own. */
const LONGEST_NAME = 6;

const LONGEST_HEADING = 80;

/** They make another thing of what they stand beside. */
const OTHER =
  /^(?:sub|previous|prior|last|next|average|estimated|minimum|maximum|less|unpaid|other|changed|hours|mileage)$/i;
const COMMON =
  /^(?:the|your|you|my|our|and|for|with|from|this|that|total|amount|amt|current|standard|annual|due|usd|eur|gbp|inr|cad|charge|charges|fee|fees|policy|per|of|in|on|at|to|by|is|are|no|number|date|all|any)$/i;

const NAME = "\\p{Lu}[\\p{L}'’.-]+,? (?:\\p{Lu}\\.? )?\\p{Lu}[\\p{L}'’-]+";
const NAME_AFTER = new RegExp(
  `^["”]?(?: (?:name|by|is|was|are))?(?: by| the)?[:,]? +(?!Th[ei]|Agreement|Date)${NAME}`,
  'u',
);
const NAME_BEFORE = /\p{Lu}[\p{L}'’-]+[.,]* \p{Lu}[\p{L}'’-]+\.?,? ?(?:,|\()[^()]{0,20}$/u;
const BY_NAME = new RegExp(`^ by[: ]+(?:the )?${NAME}`, 'u');
const NAME_AS_SUBJECT = new RegExp(`${NAME}(?: \\p{Ll}+){0,2} $`, 'u');
const PROPER_NAME = /^(?:\p{Lu}[\p{L}.'’&-]*,? ?){2,}/u;

const IS_COVERED = /\bcovered\b|\bcoverage\b|\bwill pay\b|\bincluded\b|\bexclu|\binsured\b/i;
const IS_NOT = /\bnot\b|n['’]t\b|\bexclu|\bno\b/i;

/**
 * The statements of the text that say what was asked, the best first. `context` is what is known of the text as a whole, such
 * as the document's name: what the question says of it need not be said again, but something must be said.
 */
export function findEvidence(
  { text, above }: { readonly text: string; readonly above?: string | null },
  asked: AskedQuestion,
  context: string,
): Evidence[] {
  const known = wordsOf(context);
  return statementsOf(text, above ?? '')
    .flatMap((statement) => judge(statement, asked, known) ?? [])
    .sort((one, other) => other.order - one.order);
}

function judge(statement: Statement, asked: AskedQuestion, known: readonly string[]): Evidence | null {
  if (statement.text.endsWith('?') || isTorn(statement.text)) return null;
  const own = ownOf(statement, asked, known);
  if (!own || own.words.size === 0) return null;
  const nearby = own.isBelowHeading ? [...wordsOf(statement.heading), ...known] : known;
  const counted = asked.words.filter((word) => !word.isOptional || own.words.has(word));
  let share = 0;
  for (const phrase of phrasesOf(counted)) {
    const said = phrase.filter((word) => own.words.has(word));
    const others = phrase.filter((word) => !own.words.has(word));
    if (!others.every((word) => nearby.some((one) => isMeant(word, one)))) return null;
    // A "hire car" is no car that somebody hires out.
    const head = phrase.at(-1);
    if (said.length > 0 && head && !own.words.has(head)) return null;
    share += sumOf(said) + NEARBY * sumOf(others);
  }
  share /= sumOf(counted);
  return {
    text: own.text,
    start: statement.start,
    end: statement.end,
    share,
    order: share + own.fit - own.text.length / 5000,
    value: own.value,
  };
}

function ownOf(statement: Statement, asked: AskedQuestion, known: readonly string[]): Own | null {
  const isText = !hasAnswer(asked.kind) && wordsOf(statement.values).length > LONGEST_NAME;
  if (statement.form === 'row' && !isText) return inRow(statement, asked);
  if (asked.kind === 'cover' && IS_COVERED.test(statement.intro) && !IS_COVERED.test(statement.text))
    return inCoveredList(statement, asked);
  return statement.form === 'part' ? null : inSentence(statement, asked, known);
}

/** A row answers with its values when its caption names what was asked for, and nothing else. */
function inRow({ text, caption, values, heading }: Statement, { words, kind }: AskedQuestion): Own | null {
  const found = valuesFor(kind, kind === 'usage' ? text : values);
  if (found ? found.length === 0 : !canAnswer(kind, text) && kind !== 'name' && kind !== 'place') return null;
  if (NAMES.has(kind) && !PROPER_NAME.test(values)) return null;
  const captions = wordsOf(caption);
  const said = wordsOf(text);
  const own = new Set(words.filter((word) => said.some((one) => isMeant(word, one))));
  const extra = extraOf(captions, words);
  if (extra.some((one) => OTHER.test(one)) || (!found && extra.length > 0)) return null;
  // "Time" alone is that of anything.
  if ([...own].every((word) => word.isOptional) && extra.length > 0) return null;
  if (heading.length <= LONGEST_HEADING && extraOf(wordsOf(heading), words).some((one) => OTHER.test(one)))
    return null;
  return {
    words: own,
    isBelowHeading: extra.length === 0,
    fit: 0.2 - 0.05 * extra.length,
    value: found?.join(' ') ?? values,
    text,
  };
}

/** What a list names below "What’s not covered". */
function inCoveredList({ text, intro }: Statement, { words }: AskedQuestion): Own | null {
  const said = wordsOf(text);
  const own = words.filter((word) => said.some((one) => isMeant(word, one)));
  return {
    words: new Set(own),
    isBelowHeading: false,
    fit: 0.1,
    value: String(IS_NOT.test(intro)),
    text: `${intro} … ${text.replace(/^[^\p{L}\p{N}]+/u, '')}`,
  };
}

/** The asked words that stand together with what answers them; a long sentence may speak of each for itself. */
function inSentence(
  { text, heading }: Statement,
  { words, kind }: AskedQuestion,
  known: readonly string[],
): Own | null {
  const places = [...text.matchAll(/[\p{L}\p{M}\p{N}]+/gu)].flatMap(({ 0: one, index }) =>
    words
      .filter((word) => isMeant(word, one))
      .map((word) => ({ word, start: index, end: index + one.length })),
  );
  let best: ReadonlySet<WeightedWord> | undefined;
  for (const [index, { start }] of places.entries()) {
    const together = places.slice(index).filter((place) => place.end - start <= TOGETHER);
    const found = new Set(together.map(({ word }) => word));
    const beside = NUMBERS.has(kind) ? CLOSE : BESIDE;
    const part = text.slice(Math.max(0, start - beside), (together.at(-1)?.end ?? start) + beside);
    if (sumOf([...found]) <= sumOf([...(best ?? [])]) || !canAnswer(kind, part)) continue;
    if ((kind === 'name' || kind === 'doer') && ![...found].some((word) => isNamed(text, word, kind)))
      continue;
    best = found;
  }
  // One word alone, with nothing that would answer beside it, says nothing.
  if (!best || (best.size < 2 && IN_MANY_WORDS.has(kind))) return null;
  if (
    kind === 'value' &&
    !words.some((word) => !known.some((one) => isMeant(word, one)) && isExplained(text, word))
  )
    return null;
  if (kind === 'permission' && !isRuled(text, words)) return null;
  return {
    words: best,
    isBelowHeading: extraOf(wordsOf(heading), words).length === 0,
    fit: 0.1,
    value: '',
    text,
  };
}

/** "The hourly rate is", not "the value of your claim does not exceed the market value" */
const isExplained = (text: string, asked: AskedWord): boolean =>
  [...text.matchAll(/[\p{L}\p{M}]+(?=(?: \S+)? ?(?:is|are|was|were|means?|includes?|:)(?: |$))/gu)].some(
    ([word]) => isMeant(asked, word),
  );

/** What may be done stands right behind the word that allows or forbids it, or right before. */
function isRuled(text: string, words: readonly AskedWord[]): boolean {
  const [deed] = words;
  return [...text.matchAll(/[\p{L}\p{M}]+/gu)].some(
    ({ 0: word, index }) =>
      deed !== undefined &&
      isMeant(deed, word) &&
      canAnswer('permission', text.slice(Math.max(0, index - RULED), index + word.length + RULED)),
  );
}

const hasAnswer = (kind: AnswerKind): boolean =>
  valuesFor(kind, '') !== null || kind === 'name' || kind === 'doer' || kind === 'place';

/** "Landlord: Margaret Thornton", "signed by Ada Byron" and "Ada Byron (the “Licensor”)" name somebody. */
function isNamed(text: string, asked: AskedWord, kind: AnswerKind): boolean {
  return [...text.matchAll(/[\p{L}'’-]+/gu)].some(({ 0: word, index }) => {
    if (!isMeant(asked, word)) return false;
    const [before, after] = [text.slice(0, index), text.slice(index + word.length)];
    return kind === 'doer'
      ? BY_NAME.test(after) || NAME_AS_SUBJECT.test(before)
      : NAME_AFTER.test(after) || NAME_BEFORE.test(before);
  });
}

/** A piece of a sentence that stands in two columns, or on two pages. */
const isTorn = (text: string): boolean => text.replace(/\([^()]*\)/g, '').includes('(');

const extraOf = (said: readonly string[], words: readonly AskedWord[]): string[] =>
  said.filter((one) => one.length > 1 && !COMMON.test(one) && !words.some((word) => isMeant(word, one)));

function phrasesOf(words: readonly WeightedWord[]): WeightedWord[][] {
  const numbers = [...new Set(words.map(({ phrase }) => phrase))];
  return numbers.map((number) => words.filter(({ phrase }) => phrase === number));
}

const sumOf = (words: readonly WeightedWord[]): number => words.reduce((sum, { weight }) => sum + weight, 0);
const wordsOf = (text: string): string[] => text.match(/[\p{L}\p{M}\p{N}]+/gu) ?? [];

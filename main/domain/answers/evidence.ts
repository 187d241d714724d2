import type { AnswerKind } from './answer-kinds.ts';
import { isMeant } from './asked-words.ts';
import { isLooselyTold, isMentionedInPassing, isMixedUp, isOpenEnded, isTurnedRound } from './certainty.ts';
import {
  type AskedQuestion,
  extraOf,
  hasAnswer,
  type Own,
  phrasesOf,
  sumOf,
  type WeightedWord,
  wordsIn,
} from './own-words.ts';
import { inRow } from './row-evidence.ts';
import { inSentence, isPlainRule } from './sentence-evidence.ts';
import { type Statement, statementsOf } from './statements.ts';
import { LIST_MARK } from './text-blocks.ts';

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
  /** Else it answers nothing, and yet leaves in doubt what says no more. */
  readonly isSure: boolean;
}

/** A passage, and the one before it, which may hold its headings. */
export interface ReadPassage {
  readonly text: string;
  readonly above?: string | null;
  /** Of the whole text that it is from, in characters. */
  readonly documentLength?: number;
}

/** In characters: in a letter a word that stands anywhere is meant. */
const LONG = 5000;
/** A word in the heading above, or known of the document, is no less an answer's, but tells less of it. */
const NEARBY = 0.8;
/** In words: a longer value of a form is a sentence of its own. */
const LONGEST_NAME = 6;
/** They name any paper, and nothing that it says. */
const ANY_PAPER =
  /^(?:agreement|contract|document|letter|policy|lease|paper|statement|bill|invoice|certificate|license|licence|form)s?$/;

/** "When do I return the documents?" asks for others than the one that is looked into. */
const OTHER_PAPERS = /^(?:papers|letters|forms|certificates)$/;

/** They stand below a name. */
const OF_PERSON: ReadonlySet<AnswerKind> = new Set(['email', 'phone']);
const ENDS: ReadonlySet<AnswerKind> = new Set(['time', 'date']);
const IS_END = /^(?:expires?|ends?|starts?|begins?|runs?|stops?|valid)$/;
/** A credit card statement does not tell when the card expires by whatever expires in it. */
const PAPER_OF_ITS_OWN = /^(?:card|licen[cs]e|passport|permit|visa|account)$/;
const ABOUT = /^(?:statement|bill|receipt|invoice|notice|letter|report|application)s?$/i;
/** "Início / Start", "Regn. Validity" */
const ownCaption = (caption: string): string => caption.replace(/^.* \/ |\p{L}+\./gu, '');
const ANY_SUM = /^(?:total|sum|amount|cost|price|fee|charge|payment|rate)s?$/;

/** The sum of an hour is another one than that of a month, whatever a heading says. */
const MUST_BE_SAID = /^(?:\d+|(?:hour|day|week|month|quarter)(?:ly|s)?|daily|birthday)$/;

/** An address in a paper of the police need not be theirs. */
const OF_SOMEBODY = /^(?:name|address|phone|telephone|tel|fax|e-?mail|mobile|contact)\b/i;

/** So is the date of a letter that of the letter alone. */
const OF_PAPER = /^(?:date|day)\W*$/i;

const IS_COVERED = /\bcovered\b|\bwill pay\b|\bincluded\b|\bexclu|\binsured\b/i;
const IS_NOT = /\bnot\b|n['’]t\b|\bexclu|\bno\b/i;

/**
 * The statements of the passage that say what was asked, the best first. `context` is what is known of the text as a whole,
 * such as the document's name: what the question says of it need not be said again, but something must be said.
 */
export function findEvidence(passage: ReadPassage, asked: AskedQuestion, context: string): Evidence[] {
  const known = wordsIn(context);
  const isLong = (passage.documentLength ?? 0) > LONG;
  return statementsOf(passage.text, passage.above ?? '')
    .flatMap((statement) => {
      const found = judge(statement, asked, known, isLong);
      return found ? [{ ...found, isSure: isSure(statement, asked, known, isLong) }] : [];
    })
    .sort((one, other) => other.order - one.order);
}

const isSure = (
  statement: Statement,
  asked: AskedQuestion,
  known: readonly string[],
  isLong: boolean,
): boolean =>
  !isOpenEnded(statement, asked) &&
  !isLooselyTold(statement, asked, known) &&
  !isMixedUp(statement) &&
  !isTurnedRound(statement, asked) &&
  !(isLong && isMentionedInPassing(statement, asked));

function judge(
  statement: Statement,
  asked: AskedQuestion,
  known: readonly string[],
  isLong: boolean,
): Omit<Evidence, 'isSure'> | null {
  if (statement.text.endsWith('?') || isTorn(statement.text)) return null;
  const own = ownOf(statement, asked, known);
  if (!own || [...own.words].every(({ word }) => ANY_PAPER.test(word))) return null;
  // Of what is known of the whole paper it speaks everywhere.
  const isNew = [...own.words].some((word) => !known.some((one) => isMeant(word, one)));
  if (
    (!hasAnswer(asked.kind) || asked.kind === 'amount') &&
    !isNew &&
    !own.isNamed &&
    asked.kind !== 'advice'
  )
    return null;
  // "Effective" alone does not tell how long a licence lasts.
  if (asked.kind === 'duration' && statement.form !== 'row' && !isOfDuration(own, asked)) return null;
  if (OF_TIME.has(asked.kind) && isOfSpan(statement.text, asked)) return null;
  if (asked.kind === 'amount' && asked.words.some((word) => word.isMeasured && !own.words.has(word)))
    return null;
  // "How many drivers" counts drivers.
  if (asked.kind === 'count' && asked.words[0] && !own.words.has(asked.words[0])) return null;
  const above = own.isBelowHeading ? wordsIn(statement.heading) : [];
  const nearby = OF_SOMEBODY.test(statement.caption) ? above : [...above, ...known];
  const isOfAny = OF_PAPER.test(statement.caption);
  const counted = asked.words.filter((word) => !word.isOptional || own.words.has(word));
  // In an energy bill not every charge is the energy charge.
  const isNamedElsewhere = counted.some((word) => !word.isOptional && !own.words.has(word));
  if (asked.kind === 'amount' && isNamedElsewhere && [...own.words].every(({ word }) => ANY_SUM.test(word)))
    return null;
  const isOnlyEnd = ENDS.has(asked.kind) && [...own.words].every(({ word }) => IS_END.test(word));
  if (isOnlyEnd && isEndOfOther(statement, asked)) return null;
  // "Total income", somewhere below "Assessed" and "Taxable", is not the assessed taxable income.
  const isMissing = (word: WeightedWord) =>
    !own.words.has(word) && !ANY_PAPER.test(word.word) && !known.some((one) => isMeant(word, one));
  if (!OF_PERSON.has(asked.kind) && counted.filter(isMissing).length > 1) return null;
  let share = 0;
  for (const phrase of phrasesOf(counted)) {
    const said = phrase.filter((word) => own.words.has(word));
    const others = phrase.filter((word) => !own.words.has(word));
    const isNearby = (word: WeightedWord) =>
      !OTHER_PAPERS.test(word.word) &&
      (said.length > 0 || !MUST_BE_SAID.test(word.word)) &&
      (!isOfAny || ANY_PAPER.test(word.word)) &&
      nearby.some((one) => isMeant(word, one));
    if (!others.every(isNearby)) return null;
    // The date of a marriage, in a "Marriage Register", does not tell when it was registered.
    if (asked.kind === 'date' && others.some(({ word }) => /\w{3}ed$/.test(word))) return null;
    if (
      isOnlyEnd &&
      others.some(({ word }) => PAPER_OF_ITS_OWN.test(word)) &&
      known.some((one) => ABOUT.test(one))
    )
      return null;
    // "24 hours / 7 days" in an energy bill counts none that were billed.
    if (asked.kind === 'count' && others.some(({ word }) => !ANY_PAPER.test(word))) return null;
    // The headings of a long text stand above many sentences.
    if (isLong && statement.form !== 'row' && others.some(({ word }) => !ANY_PAPER.test(word))) return null;
    // "Lectures end on 3 July" below "Residence permit" does not tell when that ends.
    const isOfOther = (word: WeightedWord) =>
      !ANY_PAPER.test(word.word) && !known.some((one) => isMeant(word, one));
    if (statement.form !== 'row' && isOnlyEnd && others.some(isOfOther)) return null;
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

/** "Trial ends 23/02/2026" does not tell until when a licence is valid. */
const isEndOfOther = ({ form, caption }: Statement, { words }: AskedQuestion): boolean =>
  form === 'row' && extraOf(wordsIn(ownCaption(caption)), words).length > 0;

/** Of a paper that is named alone a sentence must tell its term; any of its periods is not that. */
const TERM = /\b(?:term|force|effect|valid|remains?|lasts?|expires?|continues?|period of)\b/i;
/** They may outlive the agreement that they are from. */
const DUTIES =
  /^(?:[^\p{L}]*)(?:the |all |each )?(?:\p{L}+ )?(?:obligations?|duties|commitments?|covenants?|restrictions?)\b/iu;
function isOfDuration({ words: own, text }: Own, { words }: AskedQuestion): boolean {
  const named = words.filter((word) => !word.isOptional);
  return named.some(({ word }) => !ANY_PAPER.test(word))
    ? named.some((word) => own.has(word))
    : TERM.test(text) && !DUTIES.test(text);
}

const OF_TIME: ReadonlySet<AnswerKind> = new Set(['amount', 'usage', 'count']);
const SPAN = /\b(?:[2-9]|\d\d|two|three|four|six|nine|twelve)[ -](?:month|year|week|day)s?\b/i;
/** The premium of six months is not that of one. */
const isOfSpan = (text: string, { words, kind }: AskedQuestion): boolean =>
  SPAN.test(text) &&
  // "How many days" counts them.
  words.slice(kind === 'count' ? 1 : 0).some(({ word }) => MUST_BE_SAID.test(word)) &&
  !words.some(({ word }) => /^(?:\d+|two|three|four|six|nine|twelve)$/.test(word)) &&
  !/\b(?:per|a|each|every|\/) ?(?:month|year|week|day|mo)\b|\b(?:month|year|week|dai)ly\b/i.test(text);

function ownOf(statement: Statement, asked: AskedQuestion, known: readonly string[]): Own | null {
  const { values } = statement;
  const isText = !hasAnswer(asked.kind) && wordsIn(values).length > LONGEST_NAME && !/^[$£€]/.test(values);
  if (statement.form === 'row' && !isText) return inRow(statement, asked);
  const isItem = LIST_MARK.test(statement.text) && !/[.!]$/.test(statement.intro);
  const isOfList = isItem || !IS_COVERED.test(statement.text);
  if (asked.kind === 'cover' && isOfList && IS_COVERED.test(statement.intro))
    return inCoveredList(statement, asked);
  const own =
    statement.form === 'part' && !isPlainRule(statement.text, asked.kind)
      ? null
      : inSentence(statement, asked, known);
  // What stands in a list of exclusions says the contrary without their heading.
  return own && isItem && IS_NOT.test(statement.intro) ? { ...own, text: withIntro(statement) } : own;
}

/** What a list names below "What’s not covered". */
function inCoveredList(statement: Statement, { words }: AskedQuestion): Own | null {
  // A long item speaks of much else.
  const said = statement.text.split(/[,;.]/).map(wordsIn);
  const own = words.filter(
    (word) => !word.isOptional && said.some((part) => part.some((one) => isMeant(word, one))),
  );
  if (!said.some((part) => own.every((word) => part.some((one) => isMeant(word, one))))) return null;
  return {
    words: new Set(own),
    isBelowHeading: false,
    fit: 0.1,
    value: String(IS_NOT.test(statement.intro)),
    text: withIntro(statement),
  };
}

const withIntro = ({ intro, text }: Statement): string =>
  `${intro} … ${text.replace(/^[^\p{L}\p{N}]+/u, '')}`;

/** A piece of a sentence that stands in two columns, or on two pages. */
const isTorn = (text: string): boolean => /\(|\p{L}{4}\)/u.test(text.replace(/\([^()]*\)/g, ''));

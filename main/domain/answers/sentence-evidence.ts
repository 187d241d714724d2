import { type AnswerKind, canAnswer, NUMBER_WORD, valuesFor } from './answer-kinds.ts';
import { type AskedWord, isMeant, stemOf } from './asked-words.ts';
import { IS_SUM } from './certainty.ts';
import {
  type AskedQuestion,
  extraOf,
  hasAnswer,
  OTHER,
  type Own,
  phrasesOf,
  sumOf,
  type WeightedWord,
  wordsIn,
} from './own-words.ts';
import type { Statement } from './statements.ts';
import { BY_THEM, isNoun, isUsedOtherwise, NO_DEED } from './word-use.ts';

interface Place {
  readonly word: WeightedWord;
  readonly start: number;
  readonly end: number;
}

/** In characters: how far apart words may stand that belong together, and what is said of them. */
const TOGETHER = 110;
const BESIDE = 60;
/** A number further away belongs to something else. */
const CLOSE = 30;
/** "Late fee" and "meter reading" are one thing. */
const SIDE_BY_SIDE = 35;
/** Between a deed and what allows it. */
const RULED = 40;
const FIT = 0.1;

const ASIDE = /\([^()]*\)/g;

const NUMBERS: ReadonlySet<AnswerKind> = new Set(['amount', 'count', 'usage', 'value']);
/** One word of them alone stands in many sentences. */
const IN_MANY_WORDS: ReadonlySet<AnswerKind> = new Set(['any', 'choice', 'cover', 'permission']);
/** "If you have questions, call 555 0100" */
const BEHIND_CONDITION: ReadonlySet<AnswerKind> = new Set(['advice', 'phone', 'email']);
const OF_TIME: ReadonlySet<AnswerKind> = new Set(['time', 'date', 'clock']);
const RULES: ReadonlySet<AnswerKind> = new Set(['advice', 'permission']);

/** What a contract defines is written like a name: "the Receiving Party’s Personnel". */
const DEFINED =
  '(?:Confidential|Proprietary|Evaluation|Disclosing|Receiving|Part(?:y|ies)|Information|Materials?|Affiliates?|Representatives?)\\b';
const NAME = `(?!${DEFINED})\\p{Lu}[\\p{L}'’.-]+,? (?:\\p{Lu}\\.? )?(?!${DEFINED})\\p{Lu}[\\p{L}'’-]+`;
const NAME_AFTER = new RegExp(
  `^["”]?(?: (?:name|by|is|was|are))?(?: by| the)?[:,]? +(?!Th[ei]|Agreement|Date)${NAME}`,
  'u',
);
const NAME_BEFORE =
  /\p{Lu}[\p{L}'’-]+[.,]* \p{Lu}[\p{L}'’-]+\.?(?:,? \((?:the |an? )?["“]?|, (?:the|an?|your|our|my) )$/u;
/** "For Cause, the Employee" names nobody. */
const NO_NAME =
  /\b(?:For|Upon|Of|If|In|On|At|By|To|With|From|And|Or|This|That|Such|Each|Any|All|No|Section|Article|Clause|Exhibit|WITNESS|WHEREOF|WHEREAS)(?: \p{Lu}[\p{L}'’-]+)*,? (?:\(?(?:the |an? |your |our |my )?["“]?)$/u;
const TITLED = /^\p{Lu}\p{Ll}[\p{L}'’-]*(?: \p{Lu}\.?)?(?: \p{Lu}\p{Ll}[\p{L}'’-]*){1,2}, $/u;
const BY_NAME = new RegExp(`^ (?:by|with)[: ]+(?:the )?${NAME}`, 'u');
const NAME_AS_SUBJECT = new RegExp(`${NAME}(?:,? as [^.;,]{0,40} to|(?: \\p{Ll}+){0,2}) $`, 'u');
/** "The policyholder may drive", "any licensed person can" */
const WHOEVER_MAY =
  /(?:^|[.;,] )(?:the|an?|any|every|all|only|your?|our) (?:\p{L}+ ){0,5}(?:may|can|must|shall) $/iu;
/** "I appoint Ada Byron to be the executor", "Ada Byron, hereinafter referred to as the lessee" */
const NAME_BECOMES = new RegExp(
  `${NAME}[^.;]{0,100}? (?:to be|as|called|is|are|was|were) (?:(?:the|my|an?|our) )?["“]?$`,
  'u',
);

/** Where to read it is not what it says. */
const POINTER =
  /^(?:Please )?(?:know|learn|find out|see|read|discover|check) (?:what|how|when|where|why|who|more|page|section|below|overleaf)\b|\b(?:number|address|details|information) (?:below|above|overleaf)\b/i;
const MUST = /\b(?:must|should|need to|have to|are to)(?: \p{L}+)? $|\bplease\b[^.;]*$/iu;
/** What shall not be done is no advice. */
const FORBIDDEN = /\b(?:not|never|without)\b[^.;]{0,60}$/i;
/** A day, an hour and a sum number nothing. */
const NO_NUMBER = /\d{1,4}[./-]\d{1,2}[./-]\d{1,4}|\d{1,2}:\d\d|\d{1,3}(?:,\d{3})+|\d+[.,]\d\d\b/g;
const TO_DO = /\b(?:please|you|call|contact|report|tell|write|visit|send|log|go|click|press)\b/i;
const CONDITION =
  /^(?:If|When|Where|Unless|Should|Once)\b.*?, (?=(?:then|we|you|your|the|it|they|this|that|these|those|such|any|all|an?|our|he|she|no|neither|please)\b)/i;
const COUNT_BEFORE = new RegExp(
  `(?:^|[^$£€.,/\\d\\p{L}])(?:\\d{1,3}|${NUMBER_WORD})(?: \\(\\d+\\))?(?: (?!(?:each|per|the|an?|by|of|for|to|in|from|and|if)\\b)\\p{L}+){0,2} $`,
  'iu',
);

/** "Rebates of up to $100" are no price. */
const SUM_OF = /(\p{L}+) of (?:up to |at least |about )?(?:an? |the )?$/u;
const ANY_SUM =
  /^(?:total|sum|amount|cost|price|fee|charge|maximum|minimum|limit|payment|instalment|installment|rate|balance|value)s?$/i;
/** "Checks over $20,000" don't cost that much. */
const BEYOND = /\b(?:over|above|under|below|exceed(?:s|ing)?|(?:more|less) than|excess of) $/i;
/** "Full cover with a $300 deductible" */
const OF_OTHER =
  /^\S* ?(?:€ )?(?:\p{Ll}+ )?(deductible|excess|discount|selbstbeteiligung|selbstbehalt|franchise|penalty|fine|bonus)\b/iu;
/** The asked words that stand together with what answers them; a long sentence may speak of each for itself. */
export function inSentence(
  { text, heading }: Statement,
  { words, kind }: AskedQuestion,
  known: readonly string[],
): Own | null {
  if (POINTER.test(text)) return null;
  const condition = CONDITION.exec(text)?.[0].length ?? 0;
  // "If you used a dryer, it would take 6 hours" tells nothing that was.
  if (kind === 'usage' && condition > 0) return null;
  const isOfNumber = kind === 'value' && words.some(({ word }) => word === 'number');
  if (isOfNumber && !/\d{2}/.test(text.replace(NO_NUMBER, ''))) return null;
  if (kind === 'value' && words.some(({ word }) => word === 'code') && !/\bcode\b[^.;]*\d/i.test(text))
    return null;
  // "When you report an outage, our system knows your address" tells nobody how.
  if (kind === 'advice' && condition > 0 && !TO_DO.test(text.slice(condition))) return null;
  // "You waive all claims (breach of contract included)" tells nothing of a breach.
  const said =
    kind === 'condition' || kind === 'neglect'
      ? text.replace(ASIDE, (aside) => ' '.repeat(aside.length))
      : text;
  // "You are paid on 19 June if you sign" does not tell when to sign.
  const proviso = / if (?:you|we|they)\b/i.exec(text)?.index ?? text.length;
  const places = placesOf(said, words, kind).filter(({ start }) =>
    // What follows from something is said behind its condition, and what happens if it does in front of that.
    kind === 'condition' || kind === 'neglect'
      ? condition === 0 || start < condition
      : BEHIND_CONDITION.has(kind) || (start >= condition && !(OF_TIME.has(kind) && start > proviso)),
  );
  let best: readonly WeightedWord[] = [];
  for (const [index, { start }] of places.entries()) {
    const together = places.slice(index).filter((place) => place.end - start <= TOGETHER);
    const found = phrasesOf([...new Set(together.map(({ word }) => word))])
      .filter((phrase) => areSideBySide(phrase, together))
      .flat();
    const beside = NUMBERS.has(kind) ? CLOSE : BESIDE;
    const clause = OF_TIME.has(kind) ? clauseOf(text, start) : [0, text.length];
    const from = Math.max(clause[0] ?? 0, start - beside);
    const to = Math.min(clause[1] ?? text.length, (together.at(-1)?.end ?? start) + beside);
    if (sumOf(found) <= sumOf(best) || !answers(kind, text, from, to, words)) continue;
    if ((kind === 'name' || kind === 'doer') && !found.some((word) => isNamed(text, word, kind, words)))
      continue;
    best = found;
  }
  // One word alone, with nothing that would answer beside it, says nothing.
  if (best.length === 0 || (best.length === 1 && IN_MANY_WORDS.has(kind) && !isPlainRule(text, kind)))
    return null;
  const [first] = words;
  if (words.length === 1 && first && isTooLittle(text, first, kind)) return null;
  const isTold = (word: AskedWord) => !known.some((one) => isMeant(word, one)) && isExplained(text, word);
  if (kind === 'value' && !words.some(isTold)) return null;
  const deeds = kind === 'permission' ? words.filter(({ word }) => !NO_ACT.test(word)) : words;
  const deed = deeds.find((word) => !known.some((one) => isMeant(word, one))) ?? deeds[0];
  if (RULES.has(kind) && !(deed && isRuled(text, deed, kind))) return null;
  if (kind === 'choice' && words[0] && (!isChosen(text, words[0]) || NOTHING_CHOSEN.test(text))) return null;
  if (kind === 'count' && words[0] && !isCounted(text, words[0])) return null;
  return {
    words: new Set(best),
    isBelowHeading: extraOf(wordsIn(heading), words).length === 0,
    fit: FIT,
    // Of one word a paper may speak in many places, and each says something else.
    value: best.length === 1 && !hasAnswer(kind) ? text : '',
    text,
  };
}

/** "You get a bonus, if still in service on 31 December": that is no day on which anything is paid. */
const CONNECTED = / (?:if|unless|provided|because) /gi;
const CONCLUDED = / so that /gi;
function clauseOf(text: string, place: number): readonly [from: number, to: number] {
  const placesOf = (connected: RegExp) => [...text.matchAll(connected)].map(({ index }) => index);
  const breaks = placesOf(CONNECTED);
  const before = [...breaks, ...placesOf(CONCLUDED)].filter((at) => at < place);
  return [Math.max(0, ...before), breaks.find((at) => at >= place) ?? text.length];
}

function placesOf(text: string, words: readonly WeightedWord[], kind: AnswerKind): Place[] {
  let before = '';
  return [...text.matchAll(/[\p{L}\p{M}\p{N}]+/gu)].flatMap(({ 0: one, index }) => {
    // An additional fee is another one.
    const isOther = valuesFor(kind, '') !== null && OTHER.test(before) && extraOf([before], words).length > 0;
    before = one;
    if (isOther) return [];
    const found = { text, word: one, start: index, end: index + one.length };
    return words
      .filter((word) => isMeant(word, one) && !isUsedOtherwise(word, found, kind))
      .map((word) => ({ word, start: found.start, end: found.end }));
  });
}

function areSideBySide(phrase: readonly WeightedWord[], places: readonly Place[]): boolean {
  const own = places.filter(({ word }) => phrase.includes(word));
  return own.some(({ start }, index) => {
    const near = own.slice(index).filter((place) => place.end - start <= SIDE_BY_SIDE);
    return phrase.every((word) => near.some((place) => place.word === word));
  });
}

function answers(
  kind: AnswerKind,
  text: string,
  from: number,
  to: number,
  words: readonly AskedWord[],
): boolean {
  const part = text.slice(from, to);
  if (kind === 'amount' && IS_SUM.test(text.slice(to - CLOSE))) return true;
  // A rule is looked for beside the deed itself.
  if (RULES.has(kind)) return true;
  if (kind === 'duration')
    return (valuesFor(kind, part) ?? []).some(
      (value) =>
        !/\b(?:more|less) than $/i.test(text.slice(0, text.indexOf(value, from))) &&
        !isLengthUntil(words, text.slice(text.indexOf(value, from) + value.length)),
    );
  if (kind === 'time' || kind === 'date')
    return (valuesFor(kind, outsideBrackets(part, words)) ?? []).some(
      (value) => !isTimeOf(words, value, text, from),
    );
  if (kind !== 'amount') return canAnswer(kind, part);
  return (valuesFor(kind, part) ?? []).some((value) => {
    const before = text.slice(0, text.indexOf(value, from));
    const [, of] = OF_OTHER.exec(text.slice(before.length + value.length)) ?? [];
    if (BEYOND.test(before) || (of && !words.some((word) => isMeant(word, of)))) return false;
    const [, what] = SUM_OF.exec(before) ?? [];
    return !what || ANY_SUM.test(what) || words.some((word) => isMeant(word, what));
  });
}

/** "Ada (born 11/03/2017) is enrolled": what stands in brackets belongs to what stands before them. */
const outsideBrackets = (text: string, words: readonly AskedWord[]): string =>
  text.replace(/\([^()]*\)|^[^()]*\)/g, (aside) =>
    wordsIn(aside).some((one) => words.some((word) => isMeant(word, one))) ? aside : ' '.repeat(aside.length),
  );

/** "Six weeks after the operation" does not tell how long that takes. */
const isLengthUntil = (words: readonly AskedWord[], after: string): boolean =>
  wordsIn(/^ (?:after|before) (?:[\p{L}’']+ ?){1,3}/u.exec(after)?.[0] ?? '').some((one) =>
    words.some((word) => isMeant(word, one)),
  );

/** "7 days before the due date" does not tell when something is due. */
function isTimeOf(words: readonly AskedWord[], value: string, text: string, from: number): boolean {
  const after = text.slice(text.indexOf(value, from) + value.length);
  // "Within five days of our getting the signed form"
  const [reference] = /^ of (?:[\p{L}’']+ ?){1,6}/u.exec(after) ?? [];
  if (
    /^within\b/i.test(value) &&
    reference &&
    wordsIn(reference).some((one) => words.some((word) => isMeant(word, one)))
  )
    return true;
  if (!/\b(?:before|after|from)$/i.test(value)) return false;
  if (/^ (?:the |your )?(?:payment )?due date\b/i.test(after)) return true;
  const [, ...near] = /^ (?:the |your |its )?(\p{L}+)(?: (\p{L}+))?/u.exec(after) ?? [];
  return near.some((one) => one && words.some((word) => isMeant(word, one)));
}

/** "GOODS SOLD ARE NOT RETURNABLE" */
export const isPlainRule = (text: string, kind: AnswerKind): boolean =>
  kind === 'permission' && /\b(?:is|are) not \p{L}+able\b/iu.test(text);

/** "Can the company give the agreement away?" is not told by what the company may do otherwise. */
const NO_ACT =
  /^(?:company|employee|employer|landlord|tenant|insurer|bank|party|agreement|contract|policy|lease|paper|document|else|not)s?$/;
const ANYBODY_PAYS = /^(?:pay|paid|owe|start|begin|end|stop)$/;
const ADDRESSED = /\b(?:you|your(?! (?:insurer|bank|landlord|employer|company)\b)|please)\b|^pay\b/i;
/** "When do I pay?" is told by what somebody is asked to do, and no total by the price of a part. */
const isTooLittle = (text: string, { word, isDeed }: AskedWord, kind: AnswerKind): boolean =>
  (isDeed && ANYBODY_PAYS.test(word) && !ADDRESSED.test(text)) ||
  (kind === 'amount' &&
    (ANY_SUM.test(word) || /^(?:charged|billed|paid|costs?)$/.test(word)) &&
    !new RegExp(`\\btotal\\b|\\b(?:the|your|an?) ${word}\\b`, 'i').test(text));

/** "Landlord: Margaret Thornton", "signed by Ada Byron" and "Ada Byron (the “Licensor”)" name somebody. */
function isNamed(text: string, asked: AskedWord, kind: AnswerKind, words: readonly AskedWord[]): boolean {
  // "The Chief Revenue Officer" is what they are called, and not their name.
  const isName = (found: RegExpExecArray | null) =>
    found !== null && extraOf(wordsIn(found[0]), words).length > 0;
  return [...text.matchAll(/[\p{L}'’-]+/gu)].some(({ 0: word, index }) => {
    if (!isMeant(asked, word)) return false;
    const [before, after] = [text.slice(0, index), text.slice(index + word.length)];
    // In capitals every word looks like a name.
    if (!/\p{Ll}/u.test(text) && !/^ ?:/.test(after)) return false;
    if (NO_NAME.test(before.slice(-BESIDE)) && !NAME_AFTER.test(after)) return false;
    // "Patient’s birth date" is about something that the patient has.
    if (/['’]s$/i.test(word) && !/^ name\b/i.test(after)) return false;
    // "The Securities Exchange Act" acts for nobody.
    if (kind === 'doer' && index > 0 && (NO_DEED.test(word) || /^\p{Lu}\p{Ll}/u.test(word))) return false;
    return kind === 'doer'
      ? BY_NAME.test(after) ||
          NAME_AS_SUBJECT.test(before) ||
          // "Who signed?" is not told by who has to sign.
          (word.toLowerCase() === asked.word && WHOEVER_MAY.test(before))
      : isName(NAME_AFTER.exec(after)) ||
          // "Curtis Dunn, Notary Public"
          (/^\p{Lu}\p{Ll}/u.test(word) && TITLED.test(before)) ||
          NAME_BEFORE.test(before) ||
          NAME_BECOMES.test(before);
  });
}

/** "The hourly rate is", "the position of Quality Analyst", "cheque no. 4471", not "the value of your claim does not exceed" */
const EXPLAINED =
  /[\p{L}\p{M}]+(?= ?(?:is|are|was|were|means?|includes?|:)(?! (?:there|not|required|needed|payable|subject)\b)(?:[ :]|$)| (?:no\.?|number|#):? ?\p{Lu}*\d)|(?<=\b(?:an?|the) (?:\p{L}+ )?)(?:\p{Ll}+|\p{Lu}+)(?= of (?:\d|\p{Lu}\p{Ll}))/gu;
const isExplained = (text: string, asked: AskedWord): boolean =>
  [...text.matchAll(EXPLAINED)].some(([word]) => isMeant(asked, word));

/** What may or must be done stands right behind the word that says so, or right before. */
function isRuled(text: string, deed: AskedWord, kind: AnswerKind): boolean {
  return [...text.matchAll(/[\p{L}\p{M}]+/gu)].some(
    ({ 0: word, index }) =>
      isMeant(deed, word) &&
      !isNoun(deed, word, text.slice(0, index)) &&
      !(deed.isDeed && BY_THEM.test(text.slice(0, index))) &&
      // "Contact us" tells nobody whom.
      !(
        kind === 'advice' &&
        /^ us\b/.test(text.slice(index + word.length)) &&
        !/\d{3}|@|\.\p{Ll}{2}/u.test(text)
      ) &&
      !(
        NO_DEED.test(word) &&
        !/\b(?:is|are|not|non-?) ?$/i.test(text.slice(0, index)) &&
        word.toLowerCase().startsWith(deed.word.slice(0, 3))
      ) &&
      !(kind === 'advice' && FORBIDDEN.test(text.slice(0, index))) &&
      ((kind === 'advice' && MUST.test(text.slice(0, index))) ||
        canAnswer(kind, text.slice(Math.max(0, index - RULED), index + word.length + RULED))),
  );
}

/** "Nothing in this agreement means that no other product is developed." */
const NOTHING_CHOSEN = /\bnothing\b|\bwill not\b/i;
/** "The laws of the State of New York", "English law"; those that a contract has defined choose nothing. */
const isChosen = (text: string, asked: AskedWord): boolean =>
  [...text.matchAll(/[\p{L}\p{M}]+/gu)].some(
    ({ 0: word, index }) =>
      stemOf(word.toLowerCase()) === stemOf(asked.word) &&
      (/^(?: \p{Ll}+){0,5} (?!(?:Company|Employee|Employer|Agreement|Section|Paragraph|Party|Parties|Landlord|Tenant|Recipient|Transaction)\b)\p{Lu}/u.test(
        text.slice(index + word.length),
      ) ||
        /\p{Lu}\p{Ll}+ $/u.test(text.slice(0, index))),
  );

/** "Three (3) external companies" */
const isCounted = (text: string, asked: AskedWord): boolean =>
  [...text.matchAll(/[\p{L}\p{M}]+/gu)].some(
    ({ 0: word, index }) =>
      isMeant(asked, word) &&
      // "One party to the other" counts none.
      !(asked.word.endsWith('ies') && word.toLowerCase().endsWith('y')) &&
      COUNT_BEFORE.test(text.slice(0, index)) &&
      // "7 days before the due date" counts none of those that were billed.
      !/^ before the due date\b/.test(text.slice(index + word.length)),
  );

import { type AnswerKind, valuesFor } from './answer-kinds.ts';
import { isMeant } from './asked-words.ts';
import { type AskedQuestion, extraOf, type WeightedWord, wordsIn } from './own-words.ts';
import type { Statement } from './statements.ts';

/** A statement that takes up less of a question answers another one. */
export const SURE = 0.66;

/** No number or day tells the answer, and only one thing can be it. */
const ONE_THING: ReadonlySet<AnswerKind> = new Set(['any', 'doer', 'name', 'place', 'purpose']);

/** In characters: what a sentence is about stands in front. */
const FRONT = 90;
/** In characters: a longer sentence speaks of many things, and holds words that have nothing to do with each other. */
const OF_ONE_THING = 240;

/** What is told with its conditions. */
const OF_MANY_WORDS: ReadonlySet<AnswerKind> = new Set([
  'choice',
  'condition',
  'count',
  'cover',
  'duration',
  'duty',
  'limit',
  'neglect',
  'reason',
  'recipient',
]);

/** A long contract says each word somewhere, so that a sentence may hold those of a question and be about something else. */
export function isMentionedInPassing({ form, text }: Statement, { words, kind }: AskedQuestion): boolean {
  if (form === 'row') return false;
  if (text.length > OF_ONE_THING && !OF_MANY_WORDS.has(kind)) return true;
  // "What is the return?": it uses many a word, and tells in its tables what they amount to.
  if (kind === 'value') return true;
  // "The tenant is responsible for all utilities, including electricity, water and gas"
  if (kind === 'duty') return false;
  const telling = words.filter((word) => !word.isOptional);
  // "What do I have to return?" asks for all of it, and one sentence tells of one thing.
  if (kind === 'advice' && telling.length === 1) return true;
  const places = telling.flatMap((word) => {
    const found = [...text.matchAll(/[\p{L}\p{M}\p{N}]+/gu)].find(([one]) => isMeant(word, one));
    return found ? [found.index] : [];
  });
  return places.length === 1 && places.every((place) => place > FRONT);
}

/** What answers them has no form of its own: a sentence may hold every word of theirs and speak of something else. */
const OPEN: ReadonlySet<AnswerKind> = new Set(['any', 'choice', 'condition']);
const ASKS_FOR_LAW = /^laws?$/;
const IS_GOVERNED = /\b(?:governed|construed|interpreted)\b.*\blaws?\b/i;
const CONDITION = /^(?:if|when|should|once|in (?:the )?(?:event|case)(?: of| that)?) ([^,;]+),/i;
/** In characters: a shorter word tells little. */
const TELLING_WORD = 4;

/** "What happens if the car is stolen?" is not told by whatever else is said of stolen cars. */
export function isOpenEnded({ form, text }: Statement, { kind, words }: AskedQuestion): boolean {
  // A form has captions for what was done, and not for who did it.
  if (kind === 'doer') return form === 'row';
  if (!OPEN.has(kind) || form !== 'sentence') return false;
  if (words.some(({ word }) => ASKS_FOR_LAW.test(word)) && IS_GOVERNED.test(text)) return false;
  if (kind !== 'condition') return true;
  // "If you smell gas, leave the house": of that condition, and of no other.
  const [, condition = ''] = CONDITION.exec(text) ?? [];
  return (
    !condition ||
    extraOf(wordsIn(condition), words).some(
      (word) => word.length >= TELLING_WORD && !/^(?:have|there)$/i.test(word),
    )
  );
}

/** "Deposit of £400", "the funeral cost €7,350", "a refund in the amount of $812.37", "a late fee of $40" */
const COMES_TO =
  /^(?:['’]s)?(?:(?: \p{Ll}+){0,3} of| (?:is|was|are|were|will|be|of|for|costs?|costing|now|currently|stands|at|comes?|came|amounts?|amounted|to|only|just|you|me|us))*:? ?\(?(?:\p{Lu}\p{L}{0,3}\.? ?)?(?:[$£€¥₹₦₱₩]?\d|one month)/u;
/** "The balance of the account as on 11 January 2026 is BDT 1,284,550.75" */
export const IS_SUM =
  /^[^.;$£€¥₹]{0,90}? (?:is|was|are|were|be) (?:(?:\p{Lu}{3}|Rs\.?) ?)?[$£€¥₹]?\d[\d.,]*(?![\d.,])(?! (?:days?|months?|years?|(?:Jan|Feb|Mar|Apr|May|Jun|Jul|Aug|Sep|Oct|Nov|Dec)\p{Ll}*)\b)/u;
const SUM_BEFORE = /(?:[$£€¥₹₦₱₩] ?|\b\p{Lu}{2,3} )\d[\d.,]*\*? (?:\p{Ll}+ )?$|\d ?% (?:\p{Ll}+ )?$/u;

/** Whether a sentence holds a sum without plainly saying that it is the one asked for: "Families at camp pay $205". */
export function isLooselyTold(
  { form, text }: Statement,
  { words, kind }: AskedQuestion,
  known: readonly string[],
): boolean {
  if (kind !== 'amount' || form !== 'sentence') return false;
  const telling = words.filter((word) => !word.isOptional && !known.some((one) => isMeant(word, one)));
  const said = [...text.matchAll(/[\p{L}\p{M}\p{N}]+/gu)].flatMap(({ 0: one, index }) => {
    const word = words.find((asked) => !asked.isOptional && isMeant(asked, one));
    return word ? [{ word, start: index, end: index + one.length }] : [];
  });
  const told = new Set(said.map(({ word }) => word));
  if (!telling.every((word) => told.has(word))) return true;
  return (
    told.size === 1 &&
    !said.some(({ start, end }) => {
      const after = text.slice(end);
      return COMES_TO.test(after) || IS_SUM.test(after) || SUM_BEFORE.test(text.slice(0, start));
    })
  );
}

/** A row of a table that has lost its columns. */
const MOST_SUMS = 3;
/** "Net pay $2,076.28 $30,353.19": of which month, and of which year, stands above them. */
const SUMS_SIDE_BY_SIDE = /(?<![\d.,])(\d[\d.,]*[.,]\d\d)\)? [-–+$£€(]* ?(?=(\d[\d.,]*[.,]\d\d)(?!\d))/g;
const SHARES = /\d ?%/g;
const BOXES = /^\d{1,2}[a-d]? \p{Lu}\p{Ll}.* \d{1,2}[a-d]? \p{Lu}\p{Ll}/u;

/** Whether a row of a form or table leaves open which of its values belongs to which caption. */
export function isMixedUp({ form, text, caption }: Statement): boolean {
  if (new Set(text.match(/(?<![\d.,])\d[\d,.]*[.,]\d\d(?!\d)/g)).size > MOST_SUMS) return true;
  // "10 Dependent care benefits 11 Nonqualified plans": the boxes of a form without what stands in them.
  if (BOXES.test(text) && valuesFor('date', text)?.length === 0) return true;
  if (form !== 'row') return false;
  // "Vested 0% 25% 50%", "Cash advances 17.90% $0.00 $0.00"
  const shares = text.replace(/\([^()]*\)/g, '').match(SHARES)?.length ?? 0;
  if (shares > 1 || (shares > 0 && /%.*\d[.,]\d\d\b.* .*\d[.,]\d\d\b/.test(text))) return true;
  // "Effective Date: 04/07/2022 Expiration Date": the last caption has lost its value.
  if (/\d.* (?:date|number|name|code|address)\W*$/i.test(text)) return true;
  // "Interest - - - 20.69": of some year, or of some account.
  if (/ - - /.test(text)) return true;
  if ([...text.matchAll(SUMS_SIDE_BY_SIDE)].some(([, sum, next]) => sum !== next)) return true;
  // "Mr Bones 02/12/24 02/12/25": of a vaccination and the next one
  if (/(?:^|\s)(\d{1,2}[./-]\d{1,2}[./-]\d{2,4})\s+(?!\1)\d{1,2}[./-]\d{1,2}[./-]\d{2,4}(?:\s|$)/.test(text))
    return true;
  // "Medicare wages and tips B Medicare tax withheld 37160.56 538.83"
  const words = caption.toLowerCase().match(/\p{L}{4,}/gu) ?? [];
  return new Set(words).size < words.length && /\d[.,]\d\d .*\d[.,]\d\d\b/.test(text);
}

const ASKS_OF_OWN = /^\s*(?:do|did|have) (?:i|we) (?:already |still )?(?:have|got|own)\b/i;
const OFFER =
  /\b(?:if you|you can|customers who|sign up|enrol\p{L}*|register|apply|learn more|visit)\b|^(?:go|get|try|save)\b/iu;
/** "Go solar" tells nobody whether they have solar panels. */
export const isOnlyOffered = (question: string, text: string): boolean =>
  ASKS_OF_OWN.test(question) && OFFER.test(text);

const ASKS_FOR_END = /\b(?:until when|when .*\b(?:ends?|expires?|runs? out|stops?))\b/i;
const ASKS_FOR_START = /\b(?:since when|from when|when .*\b(?:starts?|begins?))\b/i;
const START = /\b(?:starts?|begins?|commenc\p{L}*|effective)\b/iu;
const END =
  /\b(?:ends?|ending|expir\p{L}*|until|till|through|terminat\p{L}*|by|due|within|before)\b| [–-] /iu;
const ASKS_FOR_PAST = /\bwhen (?:did|have|has)\b/i;
const TO_COME = /^please\b|\b(?:must|have to|need to)\b/i;
/** "Your coverage begins on 22 October" does not tell until when somebody is insured. */
export const tellsOtherEnd = (question: string, text: string): boolean =>
  (ASKS_FOR_PAST.test(question) && TO_COME.test(text)) ||
  (ASKS_FOR_END.test(question) && START.test(text) && !END.test(text)) ||
  (ASKS_FOR_START.test(question) &&
    END.test(text) &&
    !START.test(text) &&
    /\b(?:ends?|expires?)\b/i.test(text));

/** "What is Ada's phone number?" is not told by that of the shop. */
const OF_SOMEBODY = /(\p{L}+)['’]s? (?:tele)?(?:phone|fax|e-?mail|mobile)\b/iu;
function isOfSomebodyElse(question: string, text: string): boolean {
  const [, owner = ''] = OF_SOMEBODY.exec(question) ?? [];
  return owner !== '' && !text.toLowerCase().includes(owner.toLowerCase());
}

const ASKS_FOR_PRICE =
  /\b(?:per|for (?:a|one|each)) (?:kwh|unit|lit(?:re|er)|gallon|mile|km|piece|minute)\b/i;
const IS_PRICE = /\bper\b|\beach\b|[/@]| x /i;
/** "What do I pay per kWh?" is not told by "412 kWh  $61.40", nor "What is the variable rate?" by what it comes to. */
const isNoPrice = (question: string, text: string): boolean =>
  (ASKS_FOR_PRICE.test(question) && !IS_PRICE.test(text)) ||
  (/^what\b.*\b(?:variable|fixed|interest|exchange|tax) rate\W*$/i.test(question) &&
    !/%|¢|\bp\b/.test(text) &&
    !IS_PRICE.test(text));

const ASKS_WHAT_IS_IN =
  /\bhow much (?:money )?(?:is|was|do (?:i|we) have|have (?:i|we)(?: got)?|did (?:i|we) have) (?:left )?in\b|\bstill owe\b|\bowe on\b|\bleft (?:to pay )?on\b/i;
const IS_STOCK =
  /\b(?:balance|due|payable|owing|owed|total|value|worth|saldo|kontostand|solde|left|remaining|outstanding|available|savings|stands? at)\b/i;
/** What insurance costs is not what it pays. */
const ASKS_FOR_PAYOUT = /\bpays? out\b/i;
const IS_PAYOUT = /\b(?:limit\p{L}*|max\p{L}*|up to|benefits?|sum|payouts?|pays?|insured)\b/iu;
const ASKS_FOR_NOW = /\bnow\b|\bat the moment\b|\bcurrent/i;
const IS_OF_NOW =
  /\b(?:now|new|currently|current|today|latest|present|balance|total|bal|saldo|holdings?|closing|due|outstanding|remaining|left)\b/i;
const IS_FORECAST = /\b(?:could|would|might|estimated?|projected)\b/i;
const ASKS_WHAT_WAS = /\bhow much\b.*\b(?:did|was|were)\b/i;
/** "TDS is deducted at 10% where interest exceeds Rs. 50,000" */
const IS_GENERAL = /\bup to\b|\bfor every\b|\b(?:is|are) (?:deducted|charged|taken|paid|added|withheld)\b/i;
const ASKS_FOR_SUM = /\bhow much\b|\bworth\b/i;
const ASKS_FOR_SHARE =
  /%|\b(?:percent\w*|rate|interest|discount|commission|increase|bonus|excess|co-?pay\w*|deductible|late|share|match\w*|vat|gst|more)\b/i;
/** "9.5% interest on deposits" does not tell how much they are. */
const isOnlyShare = (text: string): boolean =>
  /\d ?%/.test(text) && valuesFor('amount', text.replace(/\d[\d.,]* ?%/g, ''))?.length === 0;
const ASKS_WHAT_I_HAVE = /\bhow (?:many|much)\b.*\b(?:do|have) (?:i|we) have\b(?! to\b)/i;
/** "12 points in 3 years lead to a ban" */
const IS_RULE = /^(?!.*\b(?:you|your)\b).* .*\.$/i;
const ASKS_WHAT_THEY_PAY =
  /\b(?:do|does|did|will) (?:the |my |our )?(?:insur\p{L}*|company|scheme|fund|they) pay\b/iu;
const IS_OWN_SHARE =
  /^(?:member|patient|you|policyholder)s?\b.{0,12}\bpay\b|\b(?:claimed|billed|charged|requested)\b/i;
/** What was paid into a fund is not what is in it, and what it could be worth is not what it is. */
export const tellsOtherSum = (question: string, text: string): boolean =>
  (ASKS_WHAT_IS_IN.test(question) && !IS_STOCK.test(text)) ||
  (ASKS_FOR_PAYOUT.test(question) && !IS_PAYOUT.test(text)) ||
  (ASKS_FOR_NOW.test(question) && IS_FORECAST.test(text)) ||
  (ASKS_FOR_NOW.test(question) && !/^what(?:['’]s| is)\b/i.test(question) && !IS_OF_NOW.test(text)) ||
  (ASKS_WHAT_WAS.test(question) && IS_GENERAL.test(text)) ||
  (ASKS_FOR_SUM.test(question) &&
    (!ASKS_FOR_SHARE.test(question) || /\bhow much interest did\b/i.test(question)) &&
    isOnlyShare(text)) ||
  (ASKS_WHAT_I_HAVE.test(question) && (/\b(?:will|earn)\b/i.test(text) || IS_RULE.test(text))) ||
  (!/\bwill\b/i.test(question) && /\bwill (?:go up|rise|increase) (?:to|by)\b/i.test(text)) ||
  (ASKS_WHAT_THEY_PAY.test(question) && IS_OWN_SHARE.test(text)) ||
  (/\bwill\b.*\bbe\b/i.test(question) && /^(?:current|old|previous)\b/i.test(text));

const ASKS_FOR_DAY = /\b(?:what|which) (?:date|day)\b/i;
const NAMED_DAY =
  /\b(?:mon|tues|wednes|thurs|fri|satur|sun)days?\b|\b\d{1,2}(?:st|nd|rd|th)\b|\b(?:first|last) (?:\p{L}+ )?(?:day )?of (?:the|each|every) (?:month|quarter|year|week)\b/iu;
const CLOCK = /^\d{1,2}(?::\d\d)?(?: ?(?:am|pm|uhr))?$/i;
/** "Which day is it?" is not told by "within 10 working days". */
const tellsNoDay = (question: string, text: string): boolean =>
  ASKS_FOR_DAY.test(question) &&
  !NAMED_DAY.test(text) &&
  valuesFor('date', text)?.every((value) => CLOCK.test(value)) === true;

const PAPER =
  /\b(?:authori[sz]ation|certificate|contract|lease|letter|licen[cs]e|offer|passport|permit|policy|quotation|quote|ticket|visa|voucher|warranty)\b/i;
/** "Up to 1 working day before" does not tell when an appointment is, nor the day from which it was put off. */
const isRelative = (question: string, text: string): boolean =>
  (/^\s*when(?: is|['’]s)\b/i.test(question) && /\b(?:put off|postponed?|cancel\p{L}*)\b/iu.test(text)) ||
  (/^\s*when(?: is| was|['’]s) (?:my|our|the|his|her)\b(?!.*\b(?:due|payable|paid)\b)/i.test(question) &&
    /\b(?:before|within|up to)\b/i.test(text) &&
    !NAMED_DAY.test(text) &&
    valuesFor('date', text)?.length === 0);

/** "This authorisation is valid for 15 days" does not tell how long a policy is. */
function isOfOtherPaper(question: string, text: string): boolean {
  const [asked] = PAPER.exec(question) ?? [];
  const [, told] = /^[^\p{L}]*this (\p{L}+)/iu.exec(text) ?? [];
  return Boolean(
    asked && told && PAPER.test(told) && asked.slice(0, 4).toLowerCase() !== told.slice(0, 4).toLowerCase(),
  );
}

/** Whether the text, for all the words that it shares with the question, tells something else. */
export const tellsOther = (question: string, text: string): boolean =>
  isOnlyOffered(question, text) ||
  tellsOtherEnd(question, text) ||
  tellsOtherSum(question, text) ||
  isOfSomebodyElse(question, text) ||
  tellsNoDay(question, text) ||
  isRelative(question, text) ||
  isOfOtherPaper(question, text) ||
  isNoPrice(question, text);

/** "Income tax" is not "taxable income": two words that stand side by side the other way round name another thing. */
export function isTurnedRound({ text }: Statement, { words }: AskedQuestion): boolean {
  const said = wordsIn(text);
  return words.some((word, index) => {
    const next = words[index + 1];
    if (!next || next.phrase !== word.phrase) return false;
    const follows = (one: WeightedWord, other: WeightedWord) =>
      said.some((token, place) => isMeant(one, token) && isMeant(other, said[place + 1] ?? ''));
    return follows(next, word) && !follows(word, next);
  });
}

/** Whether two sentences that say as much of a question tell different things. */
export function tellDifferently(kind: AnswerKind, one: string, other: string): boolean {
  const [told, toldThere] = [one, other].map((text) => valuesFor(kind, text)?.map(plainValue));
  if (told && toldThere) return !told.some((value) => toldThere.includes(value));
  return ONE_THING.has(kind) && !one.includes(other) && !other.includes(one);
}

const plainValue = (value: string): string => value.replace(/\D/g, '') || value.toLowerCase();

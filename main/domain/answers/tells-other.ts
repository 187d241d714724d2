import { valuesFor } from './answer-kinds.ts';

/** What a question asks for, and which texts tell something else for all the words that they share with it. */
type OtherThing = readonly [asks: RegExp, isOther: (text: string) => boolean];

const isAnother = (things: readonly OtherThing[], question: string, text: string): boolean =>
  things.some(([asks, isOther]) => asks.test(question) && isOther(text));

const OFFER =
  /\b(?:if you|you can|customers who|sign up|enrol\p{L}*|register|apply|learn more|visit)\b|^(?:go|get|try|save)\b/iu;

const START = /\b(?:starts?|begins?|commenc\p{L}*|effective)\b/iu;
const END =
  /\b(?:ends?|ending|expir\p{L}*|until|till|through|terminat\p{L}*|by|due|within|before)\b| [–-] /iu;
const TO_COME = /^please\b|\b(?:must|have to|need to)\b/i;

/** "Your coverage begins on 22 October" does not tell until when somebody is insured. */
const OTHER_ENDS: readonly OtherThing[] = [
  [/\bwhen (?:did|have|has)\b/i, (text) => TO_COME.test(text) || /\bwas due\b/i.test(text)],
  // "We will not charge you for that day"
  [/\bwhen will\b/i, (text) => /\b(?:will|shall) not\b|\bwon['’]t\b/i.test(text)],
  [
    /\b(?:until when|when .*\b(?:ends?|expires?|runs? out|stops?))\b/i,
    (text) => START.test(text) && !END.test(text),
  ],
  [
    /\b(?:since when|from when|when .*\b(?:starts?|begins?))\b/i,
    (text) => /\b(?:ends?|expires?)\b/i.test(text) && !START.test(text),
  ],
];

const NAMED_DAY =
  /\b(?:mon|tues|wednes|thurs|fri|satur|sun)days?\b|\b\d{1,2}(?:st|nd|rd|th)\b|\b(?:first|last) (?:\p{L}+ )?(?:day )?of (?:the|each|every) (?:month|quarter|year|week)\b/iu;
const CLOCK = /^\d{1,2}(?::\d\d)?(?: ?(?:am|pm|uhr))?$/i;
const namesNoDay = (text: string): boolean =>
  !NAMED_DAY.test(text) && valuesFor('date', text)?.every((value) => CLOCK.test(value)) === true;

const OTHER_DAYS: readonly OtherThing[] = [
  // "Which day is it?" is not told by "within 10 working days".
  [/\b(?:what|which) (?:date|day)\b/i, namesNoDay],
  // "Up to 1 working day before" does not tell when an appointment is.
  [
    /^\s*when(?: is| was|['’]s) (?:my|our|the|his|her)\b(?!.*\b(?:due|payable|paid)\b)/i,
    (text) => /\b(?:before|within|up to)\b/i.test(text) && namesNoDay(text),
  ],
  // Nor does the day from which it was put off.
  [/^\s*when(?: is|['’]s)\b/i, (text) => /\b(?:put off|postponed?|cancel\p{L}*)\b/iu.test(text)],
];

const IS_STOCK =
  /\b(?:balance|due|payable|owing|owed|total|value|worth|saldo|kontostand|solde|left|remaining|outstanding|available|savings|stands? at)\b/i;
const IS_PAYOUT = /\b(?:limit\p{L}*|max\p{L}*|up to|benefits?|sum|payouts?|pays?|insured)\b/iu;
const IS_OF_NOW =
  /\b(?:now|new|currently|current|today|latest|present|balance|total|bal|saldo|holdings?|closing|due|outstanding|remaining|left)\b/i;
/** "TDS is deducted at 10% where interest exceeds Rs. 50,000" */
const IS_GENERAL = /\bup to\b|\bfor every\b|\b(?:is|are) (?:deducted|charged|taken|paid|added|withheld)\b/i;
const SHARE =
  '%|\\b(?:percent\\w*|rate|interest|discount|commission|increase|bonus|excess|co-?pay\\w*|deductible|late|share|match\\w*|vat|gst|more)\\b';
const isOnlyShare = (text: string): boolean =>
  /\d ?%/.test(text) && valuesFor('amount', text.replace(/\d[\d.,]* ?%/g, ''))?.length === 0;
/** "12 points in 3 years lead to a ban" */
const IS_RULE = /^(?!.*\b(?:you|your)\b).* .*\.$/i;

const OTHER_SUMS: readonly OtherThing[] = [
  // What was paid into a fund is not what is in it.
  [
    /\bhow much (?:money )?(?:is|was|do (?:i|we) have|have (?:i|we)(?: got)?|did (?:i|we) have) (?:left )?in\b|\bstill (?:owe|(?:have|need) to pay)\b|\bowe on\b|\bleft (?:to pay )?on\b/i,
    (text) => !IS_STOCK.test(text),
  ],
  // What insurance costs is not what it pays.
  [/\bpays? out\b/i, (text) => !IS_PAYOUT.test(text)],
  // What something could be worth is not what it is.
  [
    /\bnow\b|\bat the moment\b|\bcurrent/i,
    (text) => /\b(?:could|would|might|estimated?|projected)\b/i.test(text),
  ],
  [/^(?!\s*what(?:['’]s| is)\b).*(?:\bnow\b|\bat the moment\b|\bcurrent)/i, (text) => !IS_OF_NOW.test(text)],
  [/\bhow much\b.*\b(?:did|was|were)\b/i, (text) => IS_GENERAL.test(text)],
  // "9.5% interest on deposits" does not tell how much they are.
  [new RegExp(`^(?!.*(?:${SHARE})).*\\b(?:how much|worth)\\b|\\bhow much interest did\\b`, 'i'), isOnlyShare],
  [
    /\bhow (?:many|much)\b.*\b(?:do|have) (?:i|we) have\b(?! to\b)/i,
    (text) => /\b(?:will|earn)\b/i.test(text) || IS_RULE.test(text),
  ],
  [/^(?!.*\bwill\b)/i, (text) => /\bwill (?:go up|rise|increase) (?:to|by)\b/i.test(text)],
  [/\bwill\b.*\bbe\b/i, (text) => /^(?:current|old|previous)\b/i.test(text)],
  // "Member to pay KES 2,000 on admission"
  [
    /\b(?:do|does|did|will) (?:the |my |our )?(?:insur\p{L}*|company|scheme|fund|they) pay\b/iu,
    (text) =>
      /^(?:member|patient|you|policyholder)s?\b.{0,12}\bpay\b|\b(?:claimed|billed|charged|requested)\b/i.test(
        text,
      ),
  ],
];

const IS_PRICE = /\bper\b|\beach\b|[/@]| x /i;
const OTHER_THINGS: readonly OtherThing[] = [
  // "Paid out within two working days" does not tell how long a loan is for, nor "ask for it within 3 years" how long that takes.
  [/\bhow long (?:is|was|are)\b.*\bfor\W*$/i, (text) => /\bwithin\b/i.test(text)],
  [
    /\bhow long\b.*\btakes?\b/i,
    (text) => /^(?:then |please )*(?:ask|apply|claim|send|return|write)\b/i.test(text),
  ],
  // "Go solar" tells nobody whether they have solar panels.
  [/^\s*(?:do|did|have) (?:i|we) (?:already |still )?(?:have|got|own)\b/i, (text) => OFFER.test(text)],
  // "What do I pay per kWh?" is not told by "412 kWh  $61.40".
  [
    /\b(?:per|for (?:a|one|each)) (?:kwh|unit|lit(?:re|er)|gallon|mile|km|piece|minute)\b/i,
    (text) => !IS_PRICE.test(text),
  ],
  // Nor is a rate told by what it comes to.
  [
    /^what\b.*\b(?:variable|fixed|interest|exchange|tax) rate\W*$/i,
    (text) => !/%|¢|\bp\b/.test(text) && !IS_PRICE.test(text),
  ],
];

/** "What is Ada's phone number?" is not told by that of the shop. */
const OF_SOMEBODY = /(\p{L}+)['’]s? (?:tele)?(?:phone|fax|e-?mail|mobile)\b/iu;
function isOfSomebodyElse(question: string, text: string): boolean {
  const [, owner = ''] = OF_SOMEBODY.exec(question) ?? [];
  return owner !== '' && !text.toLowerCase().includes(owner.toLowerCase());
}

const MARKED =
  /\b(band|box|category|class|grade|group|level|line|part|section|tier|zone) ([a-z]|\d{1,2})\b/gi;
/** "Which class a child is in" names none of them. */
const marksIn = (text: string) =>
  [...text.matchAll(MARKED)].filter(([, , mark]) => mark !== 'a' && mark !== 'i');
/** What holds for band C does not for band D. */
function isOfOtherMark(question: string, text: string): boolean {
  const [, name, mark] = marksIn(question)[0] ?? [];
  const told = marksIn(text).filter(([, one]) => isSame(one, name));
  return told.length > 0 && !told.some(([, , one]) => isSame(one, mark));
}
const isSame = (one = '', other = ''): boolean => one.toLowerCase() === other.toLowerCase();

const PAPER =
  /\b(?:authori[sz]ation|certificate|contract|lease|letter|licen[cs]e|offer|passport|permit|policy|quotation|quote|ticket|visa|voucher|warranty)\b/i;
/** "This authorisation is valid for 15 days" does not tell how long a policy is. */
function isOfOtherPaper(question: string, text: string): boolean {
  const [asked = ''] = PAPER.exec(question) ?? [];
  const [, told = ''] = /^[^\p{L}]*this (\p{L}+)/iu.exec(text) ?? [];
  return asked !== '' && PAPER.test(told) && !isSame(asked.slice(0, 4), told.slice(0, 4));
}

/** Whether the text, for all the words that it shares with the question, tells something else. */
export const tellsOther = (question: string, text: string): boolean =>
  isAnother([...OTHER_THINGS, ...OTHER_ENDS, ...OTHER_DAYS, ...OTHER_SUMS], question, text) ||
  isOfSomebodyElse(question, text) ||
  isOfOtherMark(question, text) ||
  isOfOtherPaper(question, text);

import { STOP_WORDS, tokenizeSearchText } from '@korvano/shared/search/query-terms.ts';

/** A word of a question, as a text may say it. */
export interface AskedWord {
  readonly word: string;
  /** Beginnings of the words that mean the same. */
  readonly stems: readonly string[];
}

/** What the sentence must hold to be an answer. */
export type AnswerKind =
  | 'advice'
  | 'amount'
  | 'choice'
  | 'condition'
  | 'count'
  | 'cover'
  | 'date'
  | 'duration'
  | 'duty'
  | 'email'
  | 'name'
  | 'permission'
  | 'phone'
  | 'place'
  | 'time'
  | 'usage'
  | 'value'
  | 'any';

const MOST_WORDS = 12;
const LEAST_STEM = 3;

/** Words that shape a question and stand in no answer. */
const QUESTION_WORDS: ReadonlySet<string> = new Set(
  [
    'much many long often soon need needs want am if there get gets give gives tell please know still also any anything',
    'may must say says said happen happens exactly whether been being be does its their his her we us they them he she',
    'so then than ever else just own able full kind sort find out up down into about between during per',
  ]
    .join(' ')
    .split(' '),
);

const ENDINGS =
  /(?:ations?|(?<!govern)ments?|ances?|ences?|ages?|ings?|ions?|ible|able|ally|als?|ers?|ors?|ed|es|ly|y|s|e)$/;

/** Each line holds beginnings of words that answer for one another. */
const SAME_MEANING = [
  'cover cov includ insur reimburs',
  'use using usage consum',
  'allow permit keep',
  'back return',
  'appl govern',
  'pay respons',
  'pet dog cat animal',
  'cost fee price charg',
  'phone telephon tel hotlin call',
  'excess deductibl',
  'salar wag pay',
  'holiday vacation leave',
  'cancel terminat withdraw',
  'car vehicl automobil',
  'doctor physician dr',
  'job position',
  'send submit reach',
  'flat apartment',
  'landlord lessor',
  'tenant lessee',
  'start begin commenc',
  'end expir',
].map((line) => line.split(' '));

const KINDS: readonly (readonly [AnswerKind, RegExp])[] = [
  ['advice', /\bwhat (?:do|should|must|can) (?:i|we) do\b|\bhow (?:do|can|should|must) (?:i|we)\b/],
  ['duty', /\bwho (?:pays?|must|has to|is (?:responsible|liable))\b/],
  ['usage', /\bhow much \w+ (?:did|do|have) (?:i|we) (?:use|consume)/],
  ['cover', /^\s*(?:is|are|am) .*\b(?:covered|insured|included)\b/],
  ['condition', /\bwhat (?:happens |do i do )?(?:if|when)\b/],
  ['email', /\be-?mail\b/],
  ['phone', /\b(?:phone|telephone|hotline|fax)\b|\b(?:number|who|whom|where)\b.*\b(?:call|ring)\b/],
  ['duration', /\bhow (?:long|soon)\b|\bhow much (?:time|notice|leave)\b/],
  [
    'amount',
    /\bhow much\b|\bwhat (?:does|do|did|will) .*\bcost\b|\bwhat (?:is|was|are|were)\b.*\b(?:price|fee|deposit|salary|charge|limit|deductible|excess|premium|rent|fine)\b/,
  ],
  ['count', /\bhow (?:many|often|old|far|big|large|fast)\b|\b(?:percentage|rate|size)\b/],
  [
    'date',
    /\bwhen (?:does|do|did|will|is|was|has)\b.*\b(?:ends?|ended|expires?|expired?|starts?|started|begins?|over|runs? out)\b/,
  ],
  [
    'time',
    /\bwhen (?:is|are|do|does|did|was|were|will|can|could|must|should|have|has)\b|\bwhat (?:time|date|day)\b|\bwhich (?:date|day)\b|\bdeadline\b|\buntil\b/,
  ],
  ['place', /\bwhere\b/],
  ['name', /\b(?:who|whom) (?:is|are|was|were|wrote|owns?|made|\w+ed)\b|\bwhose\b/],
  ['permission', /^\s*(?:can|may|could|who (?:can|may)|am i allowed)\b/],
  ['choice', /\bwhich\b|^\s*who\b/],
  ['value', /^\s*what(?:['’]s| is| are| was| were)\b/],
];

const NUMBER_WORD =
  /\b(?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|fifteen|twenty|thirty|sixty|ninety|hundred|half|once|twice|none|no|unlimited)\b/i;
const PERIOD = /\b(?:minute|hour|day|night|week|month|year)s?\b/i;
const TIME =
  /\b\d{1,2}[:.]\d{2}\b(?![./-]?\d)|\b(?:19|20)\d\d\b|\d(?:st|nd|rd|th)\b|\b\d{1,2}[./-]\d{1,2}[./-]\d{2,4}\b|\d ?(?:am|pm|uhr)\b|\b(?:jan|feb|mar|apr|jun|jul|aug|sept?|oct|nov|dec)\b|\b(?:january|february|march|april|may|june|july|august|september|october|november|december|monday|tuesday|wednesday|thursday|friday|saturday|sunday|immediately|midnight|noon)\b/i;
const MONEY =
  /[$£€¥₹]|\b(?:rs|inr|usd|eur|gbp|cad|aud|chf|dollars?|euros?|pounds?|rupees?)\b|\d[.,]\d\d\b|\d,\d{3}|\d ?%/i;
/** Two capitalised words, of which the first does not only begin the sentence. */
const PROPER_NAME = /[^.!?]\s\p{Lu}[\p{L}'’-]+,? (?:\p{Lu}\.? )?\p{Lu}[\p{L}'’-]+/u;

const TESTS: Readonly<Record<AnswerKind, (sentence: string) => boolean>> = {
  any: () => true,
  advice: (sentence) =>
    /\b(?:call|contact|must|should|please|report|tell|write|visit|send|phone|need to)\b/i.test(sentence),
  amount: (sentence) => MONEY.test(sentence) || /\b(?:free|none|month's|included)\b/i.test(sentence),
  choice: (sentence) => /[\p{Ll},] (?!Your?\b|The\b|This\b|If\b)\p{Lu}\p{Ll}/u.test(sentence),
  cover: (sentence) =>
    /\b(?:covers|covered|includes?|included|exclu\w+|reimbursed|insured|will pay|no|not(?! limited)|none|up to)\b/i.test(
      sentence,
    ),
  date: (sentence) => TIME.test(sentence),
  duty: (sentence) =>
    /\b(?:responsible|liable|included|(?:shall|must) (?:pay|bear)|pays|payable by|borne|expense)\b/i.test(
      sentence,
    ),
  count: (sentence) => /\d/.test(sentence) || NUMBER_WORD.test(sentence),
  duration: (sentence) => PERIOD.test(sentence) && (/\d/.test(sentence) || NUMBER_WORD.test(sentence)),
  time: (sentence) =>
    TIME.test(sentence) ||
    (/\b(?:within|after|before|every|each|in|by)\b/i.test(sentence) && PERIOD.test(sentence)),
  permission: (sentence) =>
    /\b(?:can|may|allowed|permitted|entitled|right to|prohibited|forbidden|not|no|cannot|only|free to|able to)\b/i.test(
      sentence,
    ),
  usage: (sentence) =>
    /\d ?(?:kwh|therms?|gallons?|ccf|m3|m³|cubic|litres?|liters?|gb|mb|units?)\b/i.test(sentence),
  value: (sentence) => /\d|: ?\S|\b(?:is|are|was|were|means?)\b/i.test(sentence),
  phone: (sentence) => sentence.replace(/\D/g, '').length >= 5,
  email: (sentence) => sentence.includes('@'),
  condition: (sentence) => /\b(?:if|unless|when|after|otherwise|late|without)\b/i.test(sentence),
  place: (sentence) => /(?:,|\b(?:at|in|near)(?: the)?) \p{Lu}/u.test(sentence),
  name: (sentence) => PROPER_NAME.test(sentence),
};

/** What the question is about, without the words that only ask. */
export function askedWords(question: string): AskedWord[] {
  return tokenizeSearchText(question.replace(/['’]s\b/g, ''), 3 * MOST_WORDS)
    .filter((word) => !STOP_WORDS.has(word) && !QUESTION_WORDS.has(word))
    .slice(0, MOST_WORDS)
    .map((word) => {
      const stem = stemOf(word);
      const same = SAME_MEANING.filter((stems) => stems.some((one) => isSameStem(one, stem))).flat();
      return { word, stems: [...new Set([stem, ...same])] };
    });
}

export function answerKindOf(question: string): AnswerKind {
  const asked = question.toLowerCase();
  return KINDS.find(([, asks]) => asks.test(asked))?.[0] ?? 'any';
}

/** Whether the sentence has what the question asks for: a time, a sum, somebody's name. */
export const canAnswer = (kind: AnswerKind, sentence: string): boolean => TESTS[kind](sentence);

/** The word without its ending, so that "covered" and "coverage" meet. */
export function stemOf(word: string): string {
  const stem = word.replace(ENDINGS, '');
  if (stem.length >= LEAST_STEM) return stem;
  return word.length > LEAST_STEM ? word.replace(/[ds]$/, '') : word;
}

/** Whether the word of a text is a form of the asked one. */
export function isMeant({ stems }: AskedWord, word: string): boolean {
  const stem = stemOf(word);
  return stems.some((asked) => isSameStem(asked, stem));
}

const isSameStem = (one: string, other: string): boolean =>
  one === other ||
  (Math.min(one.length, other.length) >= 4 &&
    Math.abs(one.length - other.length) <= 2 &&
    (one.startsWith(other) || other.startsWith(one)));

/** "Is there a pool?": a paper that speaks of something like it doesn't answer that. */
export const asksWhetherThereIs = (question: string): boolean =>
  /^\s*(?:is|are|was|were) there\b|^\s*(?:do|does|did|have|has) \S+ (?:have|get|need)\b/i.test(question);

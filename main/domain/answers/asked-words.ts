import { stopWordsOf, wordsOf } from '@korvano/shared/search/query-terms.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import type { AnswerKind } from './answer-kinds.ts';

/** A word of a question, as a text may say it. */
export interface AskedWord {
  readonly word: string;
  /** Beginnings of the words that mean the same. */
  readonly stems: readonly string[];
  /** Words that stand side by side in the question have the same: "late fee" asks for one thing. */
  readonly phrase: number;
  /** "How much tax": nothing else is told by a sum. */
  readonly isMeasured: boolean;
  /** The kind of the question says it already. */
  readonly isOptional: boolean;
  /** It is done: "When do I have to pay?" */
  readonly isDeed: boolean;
  /** Whoever asks does it: what an insurer pays is not what "I" pay. */
  readonly isOwnDeed: boolean;
  /** The question asks of something in it, or at it: "Am I covered in Mexico?" */
  readonly isWhere: boolean;
}

const MOST_WORDS = 12;
const LEAST_STEM = 3;

const wordSet = (...lines: readonly string[]): ReadonlySet<string> => new Set(lines.join(' ').split(' '));

/** Words that shape a question and stand in no answer. */
const QUESTION_WORDS = wordSet(
  'much many long often soon need needs want am if there get gets give gives tell please know still also any anything',
  'may must say says said happen happens exactly whether been being be does its their his her we us they them he she',
  'so then than ever else just own able full kind sort find out up down into about between during per someone somebody',
  'now currently high big actually really listed put one until since not cannot',
);
/** The document's own time goes without saying, and some words mean something else together. */
const REWORDED: readonly (readonly [RegExp, string])[] = [
  // "Don't pay" asks for no Don.
  [/\b(?:ca|wo|sha)n['’]t\b/g, 'cannot'],
  [/\b(do|does|did|could|would|should|must|is|are|was|were|has|have|had)n['’]t\b/g, '$1 not'],
  [/\b(?:each|every)\b/g, ' per '],
  // An "A-number", and Japan's "My Number"
  [/\b(?:([a-z])-|my (my) )number\b/g, ' $1$2number '],
  [/\b(?:this|the current) (?:month|year|period|time)\b/g, ' of '],
  [/\bin (?:total|all)\b/g, ' total '],
  [/\bmeter (?:say|show|at)\b/g, 'meter reading'],
  [/\b(?:still )?to be paid\b|\bstill owe\b(?! on\b)/g, ' due '],
  [/\b(?:pay|paid|put) (.{0,20}?) ?down (?=(?:on|for)\b)/g, ' deposit $1 '],
  // What has been paid already is no longer asked for.
  [/\bstill (?:(?:have|has|need) to )?pay\b/g, ' due '],
  [/\b(?:take|get|draw) (.{0,30}?) ?\bout\b/g, ' withdraw $1 '],
  // "Check in" is not what "check out" is.
  [/\b(check|move|log|sign|opt)(?:ed|ing|s)?[ -](in|out)\b/g, '$1$2'],
  [/['’]s\b/g, ' of'],
  [/\b(?:on|in) time\b/g, ' '],
  [/\bdown ?payments?\b/g, 'downpayment'],
  [/\binsured (?:with|by)\b/g, 'insurer'],
  [/\b(?:kind|sort) of\b/g, ' type of '],
  // A search leaves out "documents"; whoever asks when to return them does not mean a deposit.
  [/\b(the|my|our|your|any|all|these|those) documents\b/g, '$1 papers'],
  [/\b(?:hand|give|send|bring) (.{0,30}?) ?back\b/g, ' return $1 '],
  [/\b(?:taken?|took) off\b/g, ' deducted '],
  [/\bget (?:my |our |the )?money back\b/g, ' refund '],
  [/\bget (.{0,30}?) back\b/g, ' refund $1 '],
  [/\bcredit limit\b|\blimit (?:on|of|for) (?:this|the|my|our) (?:credit )?card\b/g, 'creditlimit'],
  // What was paid into an account or taken from it is not in it.
  [/\b(?:have|is) (?:in|on) (?:my|our|the) (?:\w+ )?account\b/g, ' balance '],
  [/\bpa(?:y|id) in\b(?=\W*$| +(?:per|a|last|this)\b)/g, ' contribute '],
  [/\b(?:show(?:ed|ing)? up|be there)\b/g, ' appear '],
];

/** The kind of a question says them already. */
const SAID_BY_KIND: Partial<Record<AnswerKind, ReadonlySet<string>>> = {
  amount: wordSet(
    'pay paid pays cost costs charge charged charges spend spent owe amount money price covered insured limit withheld deducted billed',
  ),
  condition: wordSet('case pay paid'),
  count: wordSet('number times ordered bought'),
  cover: wordSet('covered cover insured included include insure protected pay'),
  date: wordSet('date day'),
  duty: wordSet('pay pays'),
  duration: wordSet('last time valid take takes term force effect'),
  email: wordSet('email mail address write'),
  clock: wordSet('time'),
  name: wordSet('name person'),
  neglect: wordSet('case pay paid'),
  phone: wordSet('phone telephone number call ring hotline reach'),
  place: wordSet('located location place address venue take takes'),
  time: wordSet('time date day take takes'),
  usage: wordSet('used use consume consumed'),
  value: wordSet('number'),
};

/** They turn a question round, and so must be told by what answers it. */
const TURNED: readonly (readonly [RegExp, string, readonly string[]])[] = [
  [
    /^\s*(?:can|may|could|must|does|do|will) (?:someone|somebody|anyone|anybody) else\b/,
    'else',
    ['else', 'other', 'anoth', 'anyon', 'anybod', 'third'],
  ],
  [
    /\bmy (?:e-?mail|phone|telephone|mobile)\b/,
    'my',
    ['my', 'your', 'customer', 'primary', 'mobile', 'home', 'file', 'taxpayer'],
  ],
  [/\bhow (?:much|long|many days) notice\b/, 'give', ['give', 'provide', 'send', 'notify', 'with']],
  [/\bcovered\b.* if\b/, 'if', ['if', 'unless', 'when']],
  [/^\s*since when\b/, 'since', ['since', 'open', 'from']],
  [
    /\b(?:not|cannot|never|without)\b/,
    'not',
    ['not', 'no', 'neither', 'never', 'without', 'cancel', 'exclud'],
  ],
];

/** "How much does the company pay?" is not told by every sum of the company's. */
const SOMEBODY =
  /^(?:tax|taxe|company|employee|employer|landlord|tenant|insurer|bank|customer|seller|buyer|account)s?$/;
const THEN = /^(?:last|next|previous)$/;
const PERIOD = /^(?:month|year|week|day|quarter)s?$/;
/** Captions of what a question asks for without naming it. */
const IMPLIED: Partial<Record<AnswerKind, readonly string[]>> = {
  duration: ['term', 'force', 'effect'],
  clock: ['time'],
  place: ['location', 'place', 'address', 'venue'],
};

const DONE = /\b(?:i|we|you|he|she|they|it) (?:(?:do|did) not |cannot )?(?:(?:have|need) to )?(\w+)/;
const DOER = /(?:er|or|ee)s?$/;
const BECAME = /(?:able|ed)$|^(?:back|left|due|late|early|again)$/;

const ENDINGS =
  /(?:ie[sd]|ations?|(?<!govern)ments?|(?<!import)ances?|ences?|(?<!out)ages?|ings?|ions?|ible|able|ally|als?|ers?|ors?|ed|es|ly|y|s|e)$/;

const stemsIn = (lines: readonly string[]) => lines.map((line) => line.split(' '));

const stemsOfWords = (lines: readonly string[]) =>
  lines.map((line) => [...new Set(line.split(' ').map(stemOf))]);

/** Each line holds beginnings of words that answer for one another. */
const SAME_THING = stemsIn([
  'back return',
  'refund return',
  'exchang fx',
  'medicin med drug',
  'pet dog',
  'pet cat',
  'pet animal',
  'cost fee price charg',
  'phone telephon tel hotlin call',
  'excess deductibl',
  'downpay down deposit',
  'salar wag',
  'earn salar',
  'holiday vacation leave',
  'cancel terminat withdraw',
  'car vehicl automobil motor',
  'doctor physician dr',
  'job position',
  'flat apartment',
  'landlord lessor',
  'tenant lessee',
  'start begin commenc',
  'end expir',
  'stolen steal theft',
  'lost loss lose',
  'die dead death dies died',
  'drive driven drove driv',
  'written writ wrote',
  'sold sell sale',
  'bought buy purchas',
  'left remain',
  'hurt injur',
  'wrong incorrect inappropriat',
  'worth valu',
  'windscreen windshield',
  'stuff belong propert',
  'late overdu',
  'ill diseas',
  'work employ',
  'accident incident collis',
  'race racing',
  'due payabl',
  'dollar usd',
  'euro eur',
  'pound gbp',
  'trip visit journey',
  'prov proof',
  'rest residu remain',
  'owner proprietor',
  'effect effectiv',
  'hour hrs',
  'month mo',
  'first 1st',
  'second 2nd',
  'third 3rd',
  'marr marri wedd solemn wedlock',
  'ticket citation',
  'graduat confer',
  'garbag trash refus rubbish',
  'kid child',
  'wife spous partner',
  'husband spous partner',
  'fix repair mend',
  'disput object contest',
  'forbid prohibit ban',
  'taken collect',
  'bas locat headquarter',
  'more further',
  'temperatur temp',
  'minimum min',
  'maximum max',
  'one 1',
  'two 2',
  'three 3',
  'four 4',
  'five 5',
  'six 6',
  'seven 7',
  'eight 8',
  'nine 9',
  'ten 10',
  'twelve 12',
  // The index of words knows them as they are written.
  'check chequ',
  'licens licenc',
]);
/** What people ask for, and how contracts and letters put it. */
const EVERYDAY_WORDS = stemsOfWords([
  'lawyer attorney counsel solicitor',
  'fired dismissed terminated',
  'keep retain',
  'raise increase',
  'last previous prior',
  'change amend modify alter',
  'hire solicit recruit',
  'tell inform notify',
  'report notify',
  'lawsuit litigation suit proceeding',
  'secret confidential',
  'responsible liable',
  'clause provision',
  'invalid unenforceable illegal',
  'abroad outside',
  'send mail remit',
  'sick ill illness',
  'power electricity electric',
  'extra additional',
  'buy purchase acquire',
  'deal transaction',
  'guarantee warranty warrant',
  'correct accurate accuracy',
  'help assistance',
  'fine penalty',
  'start effective',
  'house home premises dwelling',
  'withheld deducted',
  'papers documents materials records',
  'subtenant sublet subletting sublease',
]);

/** Whoever is insured is not what is included. */
const SAME_MEANING = [
  ...SAME_THING,
  ...EVERYDAY_WORDS,
  ...stemsIn([
    'cover cov includ reimburs',
    'cover cov insur',
    'use using usage consum',
    'allow permit keep',
    'appl govern constru',
    'pay respons',
    'send submit reach deliver',
    'entitl allow',
  ]),
];

/** "Will I be paid for it?" is told by "we pay for it", but "when do I pay?" not by who has paid. */
const PRESENT: ReadonlyMap<string, string> = new Map([
  ['paid', 'pay'],
  ['sent', 'send'],
  ['kept', 'keep'],
  ['held', 'hold'],
  ['spent', 'spend'],
]);

/** The licensor is not the licensee. */
const PARTY = /^(?:execut|licens|less|grant|mortgag|nomin|assign|employ|insur|franchis|lend)(?:or|er|ee)s?$/;

/** What the question is about, without the words that only ask. */
export function askedWords(question: string, kind: AnswerKind = 'any'): AskedWord[] {
  const asked: { word: string; phrase: number }[] = [];
  let phrase = 0;
  const plain = REWORDED.reduce((text, [from, to]) => text.replace(from, to), question.toLowerCase());
  const isStopWord = stopWordsOf(plain);
  for (const word of wordsOf(plain)) {
    const isAsked = (word.length > 1 || /^\d$/.test(word)) && !isStopWord(word) && !QUESTION_WORDS.has(word);
    if (!isAsked) phrase += 1;
    else if (!asked.some((one) => one.word === word)) asked.push({ word, phrase });
  }
  // "When do I get the deposit back": what became of a thing is no part of its name.
  for (const [index, one] of asked.entries())
    if (kind === 'choice' || (BECAME.test(one.word) && asked[index + 1]?.phrase !== one.phrase))
      one.phrase = ++phrase;
  for (const word of IMPLIED[kind] ?? [])
    if (!asked.some((one) => one.word === word)) asked.push({ word, phrase: ++phrase });
  // "What did I pay last month" asks for what was paid.
  const isThen = asked.some(({ word }) => THEN.test(word));
  // The tax office pays, but "How much tax" asks for a sum.
  const isOfTax = /\bhow much (?:\w+ ){0,2}tax(?:es)?\b/.test(plain);
  const isTelling = asked.some(
    ({ word }) =>
      (isOfTax && /^taxe?s?$/.test(word)) ||
      (!SAID_BY_KIND[kind]?.has(word) &&
        !SOMEBODY.test(word) &&
        !(isThen && (THEN.test(word) || PERIOD.test(word)))),
  );
  const [doing = '', done] = DONE.exec(plain) ?? [];
  const words = asked.slice(0, MOST_WORDS).map((one) => {
    const stem = stemOf(one.word);
    const meanings = kind === 'name' ? SAME_THING : SAME_MEANING;
    const same = meanings.filter((stems) => stems.some((other) => isSameStem(other, stem))).flat();
    return {
      ...one,
      stems: [
        ...new Set([stem, ...same, ...(PRESENT.has(one.word) ? [PRESENT.get(one.word) as string] : [])]),
      ],
      isMeasured: new RegExp(`\\bhow much (?!money\\b)${one.word}\\b`).test(plain),
      isDeed: done === one.word,
      isOwnDeed: done === one.word && /^(?:i|we)\b/.test(doing),
      isWhere: new RegExp(`\\b(?:in|inside|on|at)(?: (?:the|an?|my|our|your))? ${one.word}\\b`).test(plain),
      isOptional: isTelling && SAID_BY_KIND[kind]?.has(one.word) === true,
    };
  });
  if (kind === 'neglect') return words;
  const turned = TURNED.filter(
    ([turns, word]) =>
      turns.test(plain) &&
      !(kind === 'duration' && word === 'not') &&
      !asked.some((one) => one.word === word),
  );
  return [
    ...words,
    ...turned.map(([, word, stems]) => ({
      word,
      stems: stems.map(stemOf),
      phrase: ++phrase,
      isMeasured: false,
      isDeed: false,
      isOwnDeed: false,
      isWhere: false,
      isOptional: false,
    })),
  ];
}

/** The word without its ending, so that "covered" and "coverage" meet, and in one of its spellings. */
export function stemOf(written: string): string {
  const word = written.replace(/^licence/, 'license').replace(/^cheque/, 'check');
  const stem = word.replace(ENDINGS, '');
  // "Care" is no car, and "PAYE" pays nobody.
  if (word === 'care' || word === 'paye') return word;
  if (stem.length >= LEAST_STEM) return stem;
  return word.length > LEAST_STEM ? word.replace(/[ds]$/, '') : word;
}

/** Whether the word of a text is a form of the asked one. */
export function isMeant({ word: asked, stems }: AskedWord, word: string): boolean {
  const found = comparableAnyScript(word);
  // "Insurer" is neither "insured" nor "insurance".
  if (PARTY.test(asked) && found.startsWith(asked.slice(0, 4)))
    return found.replace(/s$/, '') === asked.replace(/s$/, '');
  // Whoever buys is not what is bought.
  if (/^(?:buy|sell|pay|lend|borrow)ers?$/.test(asked) && !DOER.test(found)) return found === 'vendor';
  // What the wine cost is nothing to win.
  if (isShortened(asked, found) || isShortened(found, asked)) return false;
  if (asked === 'deductible' && /^deduct(?!ible)/.test(found)) return false;
  if (asked === 'return' && found.startsWith('refund')) return false;
  if (asked === 'insured' && /^insur(?:ance|er)/.test(found)) return false;
  if (asked === 'insurance' && /^insure[dr]$/.test(found)) return false;
  if (asked === 'not' && found.startsWith('note')) return false;
  // A German pension
  if (asked === 'rent' && /^renten?$/.test(found)) return false;
  // Of those whom a contract has defined there is one: "employees" are others than "the Employee".
  if (asked.endsWith('s') && /^(?:Company|Employee|Employer|Landlord|Tenant|Recipient)$/.test(word))
    return false;
  // Who drives is not what a driver is.
  if (isDoerOf(found, asked) || isDoerOf(asked, found)) return false;
  const stem = stemOf(found);
  // Where one works is not what an employer is.
  const meant = DOER.test(found) && !DOER.test(asked) ? stems.slice(0, 1) : stems;
  return meant.some((one) => isSameStem(one, stem));
}

const isShortened = (one: string, other: string): boolean => other.length === 3 && one === `${other}e`;

const isDoerOf = (doer: string, deed: string): boolean =>
  deed.length > 2 && [`${deed}er`, `${deed}r`, `${deed}or`].includes(doer.replace(/s$/, ''));

const isSameStem = (one: string, other: string): boolean =>
  one === other ||
  (Math.min(one.length, other.length) >= 5 &&
    Math.abs(one.length - other.length) <= 2 &&
    (one.startsWith(other) || other.startsWith(one)));

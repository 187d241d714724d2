/** The details that a question can ask for. */
export type AskedField =
  | 'title'
  | 'doc_type'
  | 'document_subtype'
  | 'provider'
  | 'owner'
  | 'author'
  | 'location'
  | 'identifier'
  | 'amount'
  | 'birth_date'
  | 'renewal_date'
  | 'due_date'
  | 'payment_date'
  | 'expiry_date'
  | 'end_date'
  | 'start_date'
  | 'issue_date'
  | 'generated_date'
  | 'period'
  | 'dates'
  /** Someone by the part they have, or a detail by its own name. */
  | 'named';

export interface AskedDetail {
  readonly field: AskedField;
  /**
   * The word that tells which one is meant: "policy" of a policy number, "rent" of an amount, "bank" of whoever sent it;
   * empty without one. Of a sum that is asked for by what is done with it, `to pay` or `earned`.
   */
  readonly name: string;
}

type Rule = readonly [field: AskedField, asks: RegExp];

/** Only these can be answered with a detail, and only some of them are answered by yes or no. */
const YES_OR_NO =
  /^(?:is|are|am|was|were|does|do|did|has|have|had|can|could|may|must|should|will|would|why|how (?!much\b|long\b))/;
const STILL_HOLDS =
  /\bstill\b.*\b(?:valid|insured|covered|good|running|in force)\b|\bexpired?\b|\bout of date\b|\brun out\b/;
/** What is done when something ends, what a word means, the end of a debt, and other times than the document's. */
const BEYOND_DETAILS =
  /^what (?:do|did|must|should|can) .*\bwith$|^(?:what|who|where|which|how (?:much|many))\b.* (?:when|once|after) (?:i|we|he|she|it|they|the|my|this)\b|^(?:how much|what) (?:do|did|does|will) (?:the|my|our|they|you)\b.*\b(?:pay|get|earn)\b|\b(?:until|by) (?:when|(?:what|which) (?:date|day)) (?:do|must|should) (?:i|we|they|you) (?!(?:have to |need to )?(?:pay|renew)\b)|\bwhen (?:do|must|should|can) (?:i|we) .*\b(?:notice|cancel|terminate|quit)\b|\bmeans?\b|\b(?:closing|opening|delivery) date\b|\bpa(?:id|y|ys) off\b|\b(?:last|next|previous) (?:year|month|week|time)s?\b|\b(?:last|previous|next) (?:\w+ )?(?:bill|invoice|statement)\b|\b(?:last|previous) (?:\w+ )?payment\b|^how much (?:are|were) the (?:charges|fees)\b|^who .*\b(?:money|payment)\b|\bmy my\b|\b(?:booked|scheduled|planned|reserved) (?:for|on)\b/;
const POLITE = /^(?:please )?(?:can|could|do|would) you (?:please )?(?:tell me|know|say|show me) /;

const THE = '(?:(?:the|my|our|its|this|that|your|his|her|their) )?';
/** "When does my ID run out?" and "Whose PAN card is this?" ask for no number. */
const ASKS_FOR_OTHER =
  /^(?:(?:until|till|since|from) )?(?:when|where|whose|who|(?:what|which) (?:day|date|address|name))\b/;
/** "What did I have at the start of the period?" asks for no day. */
const ASKS_FOR_THING = /^what (?:did|do|does|had|have) (?:i|we) (?!.*\b(?:dates?|days?)\b)/;
const WHEN = /\b(?:when|until|till|how long|date|dates|day|deadline|since)\b/;

/** A notice period is none that the document is for. */
const PERIOD =
  /^(?!how (?:much|many)\b)(?:|.*\b(?:the|this|which|what|whole|statement|bill|billing|invoice|pay|payroll|tax|accounting|insurance|coverage|cover|policy|rental) )period\b/;

/** In this order: a number may be that of a policy or an account, and so names both. */
const RULES: readonly Rule[] = [
  ['birth_date', /\bdate of birth\b|\bbirth ?date\b|\bbirthday\b|\bdob\b/],
  ['period', PERIOD],
  [
    'title',
    /^(?!whose\b).*\btitle\b(?! of the (?!document|letter|paper|agreement|contract|policy|invoice|form))|^(?:what|how) (?:is|was) (?:it|this|that|(?:the|this|my) (?:document|letter|paper|agreement|contract|form)) called\b|\bdocument name\b|\bname of (?:this |the )?(?:document|letter|paper)\b/,
  ],
  ['doc_type', /\b(?:document|doc) type\b|\btype of (?:document|paper|letter)\b/],
  [
    'document_subtype',
    /\b(?:subtype|category)\b|\b(?:what|which) (?:kind|sort)(?: of (?!account)\w+(?: \w+)?)? (?:is|was) (?:it|this|that)\b|\b(?:kind|sort) of (?:document|paper|letter)\b/,
  ],
  ['author', /\b(?:author|authored|preparer|prepared by|written by)\b|\bwho (?:wrote|prepared|authored)\b/],
  [
    'provider',
    new RegExp(
      '^(?!how (?:much|many|long)|when|where|what (?:must|do|does|did|can|should|will|happens)\\b|.*\\b(?:address|phone|telephone|e-?mail|website|fax)\\b).*(?:\\b(?:providers?|issuer|insurer|issued by|insurance company|authority|sender|employer)\\b' +
        '|\\bwho (?:issued|issues|insures|insured (?!person)|sent|provides|provided|made|pays me)\\b' +
        `|\\bwho is ${THE}\\w+ from\\b|\\bwho is it from\\b` +
        '|\\b(?:which|what) (?:bank|company|organi[sz]ation|office|firm|country|university|school|shop)\\b)',
    ),
  ],
  [
    'owner',
    new RegExp(
      // A cheque is made out to somebody else.
      '\\b(?:whose|owner|name on|account holder|policy ?holder)\\b|^(?!.*\\bche(?:que|ck)\\b).*\\bmade out to\\b' +
        `|\\bwho is ${THE}(?:subject|person|holder|insured|insured person|patient|student|employee|taxpayer|customer|member)\\b` +
        `|\\bwho is ${THE}(?!responsible|liable|che(?:que|ck))(?!\\w+ing )\\w+ (?:for|about)\\b|\\bwho does ${THE}\\w+ belong to\\b`,
    ),
  ],
  [
    'location',
    new RegExp(
      // That of a person who is named would be another one.
      `(?<!\\w{3}s |e-?mail |web |return )\\b(?:address|location|premises)\\b(?! (?:of|for) (?!${THE}(?:property|house|flat|apartment|home)))` +
        `|\\bwhere is ${THE}(?:property|house|flat|apartment|home|plot|land|building|office|room)\\b`,
    ),
  ],
];

/** Whoever sent a paper need not insure, pay or bank what it is about. */
const PROVIDER_ROLE = /\b(?:insur|employer|pays me|bank)/;
const OWNER_ROLE = /\b(?:insured|patient|student|employee|taxpayer)\b/;
const DATE_RULES: readonly Rule[] = [
  ['birth_date', /\b(?:birth|birthday|born|dob)\b/],
  ['period', new RegExp(`${PERIOD.source}|\\bstatement (?:start|end)\\b`)],
  ['start_date', /^(?:since|from) (?:when|what|which)\b/],
  ['renewal_date', /\brenew/],
  ['payment_date', /(?<!\b(?:get|was i|were we|was it|been) )\b(?:pay|paid|payment|owe)\b/],
  ['due_date', /\b(?:due|deadline)\b/],
  ['end_date', /\b(?:end|ends|ended|ending)\b/],
  [
    'expiry_date',
    /\b(?:expir\w*|runs?|valid|insured|covered|lapses?|lasts?(?=$| (?:until|till|for|from))|stops?|over|finish\w*|good for|until|till)\b/,
  ],
  ['start_date', /(?<!\b(?:i|we|he|she|they) )\b(?:starts?|started|begins?|began|commences?|since)\b/],
  ['start_date', /\b(?:policy|insurance|cover(?:age)?)\b.*\beffective\b/],
  ['issue_date', /\b(?:issued?|issue|effective|signed|dated|written|made|sent|agreed)\b/],
  ['generated_date', /\b(?:generated|printed|downloaded)\b/],
  ['dates', /\bdates?\b/],
];

/** The names of numbers that need no word "number". */
const NUMBER_NAMES = 'reference|ref|iban|vin|uan|pan|ssn|bic';
const NUMBER = new RegExp(
  `(?:\\b(\\w+) )?\\b(?<!\\w-)(?:numbers?|identifier|id(?! card| number)|code|no(?=$| please| on| of| in))\\b|\\b(${NUMBER_NAMES})\\b`,
);
const NUMBER_OF = /\b(?:number|id) (?:of|on|for) (?:the |my |this |our )?(\w+)/;
/** "My student ID number" is not that of a person. */
const ID_OF = /\b(student|member|customer|client|employee|patient|tax|user|order) id\b/;
/** Words before "number" that tell nothing of it. */
const NO_NAME = new Set([
  'the',
  'my',
  'our',
  'its',
  'this',
  'a',
  'is',
  'what',
  'which',
  'key',
  'main',
  'primary',
  'your',
  'full',
]);

const SUMS =
  'amount|total|price|cost|sum|bill|premium|rent|balance|salary|wage|wages|pay|payment|fee|fees|deposit|excess|tax|fine';
/** What may follow without naming another sum: "the rent each month", but not "the rent increase". */
const OF_THE_DOCUMENT =
  '(?=$| (?:or|and|in|on|here|now|each|every|a|listed|due|altogether|per (?:year|month|week)|for (?:it|this|that)|of (?:it|this|that|the (?:policy|bill|invoice|document)))\\b)';
const SUM_BY_NAME: readonly RegExp[] = [
  new RegExp(`^(?:${THE}(?:\\w+ )?)(${SUMS})$`),
  new RegExp(
    `\\b(?:what|how much|which) (?:is|was|are|were) ${THE}(?:[\\w-]+ ){0,2}?(${SUMS})${OF_THE_DOCUMENT}`,
  ),
];
const SUM_BY_DEED: readonly RegExp[] = [
  // "How much is the energy charge" names a sum.
  new RegExp(`\\bhow much (?:is|was)\\b.*\\b(it|this|that)${OF_THE_DOCUMENT}`),
  new RegExp(
    `\\bhow much (?:do|did|does|must|will)\\b.*\\b(it|this|that|cost|pay|owe|earn|charge|get)${OF_THE_DOCUMENT}`,
  ),
  new RegExp(`\\bwhat (?:do|did|does|must|will)\\b.*\\b(cost|pay|owe|earn)${OF_THE_DOCUMENT}`),
];
/** They name the sum that the document is about, whatever it is called there. */
const ANY_SUM = new Set(['amount', 'total', 'price', 'cost', 'sum', 'bill', 'payment']);

/** "The tax amount" is not that of the document. */
const OWN_SUM =
  /\b(?:tax|rent|premium|balance|salary|deposit|excess|fine|fee)\b(?= (?:amount|payment|total)\b)/;

const NAMED = new RegExp(
  `^(?:what|which|who|where|how much) (?:is|are|was|were) ${THE}(.+?)(?: (?:in|on|of|for|here)\\b.*)?$`,
);

/** What the question asks for, where it names that; none when only the document's text could tell. */
export function findAskedDetail(question: string): AskedDetail | undefined {
  const asked = plainWords(question)
    .replace(POLITE, '')
    .replace(/\b(?:birth|death|marriage) (?=certificate\b)/g, '');
  if (BEYOND_DETAILS.test(asked)) return undefined;
  if (YES_OR_NO.test(asked)) return STILL_HOLDS.test(asked) ? { field: 'expiry_date', name: '' } : undefined;
  return (
    (ASKS_FOR_OTHER.test(asked) ? undefined : askedNumber(asked)) ??
    (ASKS_FOR_THING.test(asked)
      ? undefined
      : ((WHEN.test(asked) ? fieldBy(DATE_RULES, asked) : undefined) ?? fieldBy(RULES, asked))) ??
    askedAmount(asked) ??
    askedByName(asked)
  );
}

function fieldBy(rules: readonly Rule[], asked: string): AskedDetail | undefined {
  const [field] = rules.find(([, asks]) => asks.test(asked)) ?? [];
  if (!field) return undefined;
  const role = field === 'provider' ? PROVIDER_ROLE : field === 'owner' ? OWNER_ROLE : undefined;
  return { field, name: role?.exec(asked)?.[0] ?? '' };
}

function askedNumber(asked: string): AskedDetail | undefined {
  const found = NUMBER.exec(asked);
  if (!found) return undefined;
  const [, word = '', itself = ''] = found;
  const [, owner = ''] = word === 'id' ? (ID_OF.exec(asked) ?? []) : [];
  const before = owner || word;
  const name = itself || (NO_NAME.has(before) ? '' : before) || (NUMBER_OF.exec(asked)?.[1] ?? '');
  return { field: 'identifier', name };
}

function askedAmount(asked: string): AskedDetail | undefined {
  const [noun] = SUM_BY_NAME.flatMap((asks) => asks.exec(asked)?.[1] ?? []);
  if (noun) return { field: 'amount', name: ANY_SUM.has(noun) ? (OWN_SUM.exec(asked)?.[0] ?? '') : noun };
  const [verb] = SUM_BY_DEED.flatMap((asks) => asks.exec(asked)?.[1] ?? []);
  if (!verb) return undefined;
  return {
    field: 'amount',
    name: /earn|get/.test(verb) ? 'earned' : /pay|owe|cost|charge/.test(verb) ? 'to pay' : '',
  };
}

function askedByName(asked: string): AskedDetail | undefined {
  const name = NAMED.exec(asked)?.[1];
  return name ? { field: 'named', name } : undefined;
}

/** The question in lower case, without marks and with its short forms written out. */
function plainWords(question: string): string {
  return question
    .toLowerCase()
    .replaceAll('’', "'")
    .replace(/\b(what|who|where|when|how|it|that)'s\b/g, '$1 is')
    .replace(/[^\p{L}\p{N}'-]+/gu, ' ')
    .replaceAll("'", '')
    .trim();
}

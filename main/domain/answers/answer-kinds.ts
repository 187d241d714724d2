/** What the statement must hold to be an answer. */
export type AnswerKind =
  | 'advice'
  | 'amount'
  | 'choice'
  | 'clock'
  | 'condition'
  | 'count'
  | 'cover'
  | 'date'
  | 'doer'
  | 'duration'
  | 'duty'
  | 'email'
  | 'frequency'
  | 'limit'
  | 'name'
  | 'neglect'
  | 'permission'
  | 'phone'
  | 'place'
  | 'purpose'
  | 'reason'
  | 'recipient'
  | 'size'
  | 'time'
  | 'usage'
  | 'value'
  | 'any';

const KINDS: readonly (readonly [AnswerKind, RegExp])[] = [
  ['reason', /^\s*what\b.*\b(?:fined|charged|billed|sued|treated|dismissed) for\W*$/],
  ['purpose', /^\s*what\b.*\b(?:need|use|good)\b.*\bfor\W*$/],
  ['duty', /\bwho (?:pays?|must|has to|is (?:responsible|liable))\b/],
  ['limit', /\bhow (?:much|many)(?: \S+)? (?:can|may|could)\b/],
  ['usage', /\bhow (?:much|many) \S+(?: \S+)? (?:did|do|have) (?:i|we) (?:use|consume)/],
  [
    'cover',
    /^\s*(?:is|are|am) .*\b(?:covered|insured|included|protected)\b|^\s*(?:does|do|will) (?:it|they|you|the \S+|my \S+) (?:cover|include|insure|pay)\b/,
  ],
  ['neglect', /\bwhat happens (?:if|when) .*(?:n['’]t|\b(?:cannot|not|never|late|miss|forget|fail))\b/],
  ['condition', /\bwhat (?:happens |do i do )?(?:if|when)\b|\bwhat happens\b/],
  ['email', /\be-?mail\b/],
  [
    'phone',
    /\bhow (?:can|do) (?:i|we) (?:reach|call)\b|^(?!\s*how much).*\b(?:phone|telephone|hotline|fax)\b|\b(?:number|who|whom|where)\b.*\b(?:call|ring)\b/,
  ],
  [
    'advice',
    /\bwhat (?:do|should|must|can) (?:i|we) (?:do\b|(?:have|need) to (?!pay))|\bhow (?:do|can|should|must) (?:i|we)\b|\bwhom? (?:do|can|should|must) (?:i|we)\b/,
  ],
  ['duration', /\bhow (?:long|soon)\b|\bhow much (?:time|notice|leave)\b/],
  [
    'amount',
    /\bhow much\b|\bhow high\b|\bwhat (?:is|are|was|were) .*\binsured for\W*$|\bwhat (?:is|was|were) (?:deducted|withheld|charged|paid|refunded)\b|\bwhat (?:does|do|did|will) .*\b(?:cost|spend|pay|earn|take off)\b(?! for\W*$)|\bwhat (?:is|was|are|were)\b.*\b(?:price|fee|deposit|salary|charge|limit|deductible|excess|premium|rent|fine|balance|total|tax|rate|interest|costs?|value|worth|expenses?)\b/,
  ],
  ['frequency', /\bhow (?:often|frequently)\b/],
  ['size', /\bhow (?:big|large)\b/],
  ['count', /\bhow (?:many|old|far|fast)\b|\b(?:percentage|rate)\b/],
  [
    'date',
    /\bwhen (?:was|were|did)\b|\bwhen (?:does|do|will|is|has)\b.*\b(?:ends?|ended|expires?|expired?|starts?|started|begins?|over|runs? out)\b/,
  ],
  ['clock', /\bwhat time\b/],
  [
    'time',
    /\bwhen (?:is|are|do|does|did|was|were|will|can|could|must|should|have|has)\b|\bwhat (?:date|day)\b|\bwhich (?:date|day|month)\b|\bdeadline\b|\buntil\b|\b(?:since|from) when\b/,
  ],
  ['place', /\bwhere\b/],
  ['reason', /^\s*why\b/],
  ['recipient', /\bwho (?:gets|inherits|receives|will get)\b/],
  ['name', /\bwho (?:is|are|was|were)\b|\bwhose\b/],
  ['doer', /\bwhom?\b/],
  ['permission', /^\s*(?:can|may|could|(?:am|are|is) \S+ allowed|do \S+ have to|must|does)\b/],
  ['choice', /\bwhich\b/],
  ['value', /^\s*what(?:['’]s| is| are| was| were)\b/],
];

export const NUMBER_WORD =
  '(?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|fifteen|twenty|thirty|sixty|ninety|hundred|unlimited)';
const MONTH =
  '(?:jan(?:uary)?|feb(?:ruary)?|mar(?:ch)?|apr(?:il)?|may|june?|july?|aug(?:ust)?|sept?(?:ember)?|oct(?:ober)?|nov(?:ember)?|dec(?:ember)?)';
const PERIOD = '(?:minute|hour|day|night|week|month|year)s?';
const CURRENCY_CODE =
  'aed|aud|bdt|brl|cad|chf|cny|czk|dkk|egp|eur|gbp|ghs|hkd|huf|idr|ils|inr|jpy|kes|krw|kwd|lkr|mad|mxn|myr|ngn|nok|npr|nzd|php|pkr|pln|qar|ron|rs|sar|sek|sgd|thb|try|twd|uah|usd|vnd|zar';
const SUM = `[$£€¥₹₦₱₩₫₺]\\s?\\d[\\d.,]*|\\b(?:${CURRENCY_CODE})\\b\\.?\\s?-?\\d|(?<![\\p{L}\\d])(?:n|r|rm|k?shs?|tk|rp)\\.? ?\\d{1,3}(?:[,. ]\\d{3})+|\\d\\s?(?:€|(?:eur|usd|gbp|chf|dollars?|euros?|pounds?|rupees?)\\b)|\\d[.,]\\d\\d(?![.,]?\\d)|\\d\\s?%`;
const DATE = `\\b\\d{1,2}(?:st|nd|rd|th)? day of ${MONTH}\\b|\\b\\d{1,2}:\\d{2}\\b|(?<![\\d./-])(?:\\d{1,2}[./-]){2}\\d{2,4}\\b(?![./-]?\\d)|\\b\\d{4}[./-]\\d\\d[./-]\\d\\d\\b|\\b\\d{1,2}(?:st|nd|rd|th)?[ -]?${MONTH}\\b|\\b${MONTH}\\.? \\d{1,4}\\b|\\b\\d{1,2} ?(?:am|pm|uhr)\\b|\\b(?:on|by|before|after|until|from) the \\d{1,2} ?(?:st|nd|rd|th)\\b|\\b\\d{1,2} ?(?:st|nd|rd|th)\\)? (?:day|of)\\b|\\bin (?:19|20)\\d\\d\\b`;

/** What answers a question of the kind, where that can be told by its form. */
const VALUES: Partial<Record<AnswerKind, RegExp>> = {
  amount: new RegExp(
    `${SUM}|^(?:free|none)$|\\b(?:(?:is|are|for) free|free of charge|month['’]s rent)\\b`,
    'giu',
  ),
  clock:
    /(?<![\d.,]|[$£€¥₹] ?)(?:[01]?\d|2[0-4])(?::[0-5]\d|\.[0-5]\d(?!\.))(?![\d.,]*\d)(?: ?[ap]m\b)?|\b\d{1,2} ?(?:am|pm|uhr)\b/giu,
  count: new RegExp(
    `(?<![\\p{L}\\d.,(/-])(?<![$£€]\\s?)\\d{1,4}(?:[.,]\\d)?(?![\\p{L}\\d]|[.,]\\d|(?: hrs| hours)?/7)|\\b${NUMBER_WORD}\\b`,
    'giu',
  ),
  date: new RegExp(DATE, 'giu'),
  duration: new RegExp(
    `\\bsince [^.;]{0,9}(?:${DATE})|(?:\\d(?!\\d*(?:st|nd|rd|th)\\b)|\\b${NUMBER_WORD}\\b)[^.;]{0,20}?\\b${PERIOD}\\b`,
    'giu',
  ),
  email: /\S+@\S+/gu,
  frequency: new RegExp(
    `\\b(?:daily|(?:bi-?|semi-?)?(?:weekly|monthly|annually|yearly)|fortnightly|quarterly|twice|(?:every|each|per|once an?) (?:\\p{L}+ )?${PERIOD}|\\d+ times)\\b`,
    'giu',
  ),
  limit: new RegExp(
    `\\b(?:up to|max(?:imum)?|limit\\p{L}*|at most|exceed|may|can)\\b[^.;]{0,60}?(?:${SUM}|\\d|\\b${NUMBER_WORD}\\b)`,
    'giu',
  ),
  size: /\d ?x ?\d+\b|\d[\d.,]*\)? ?(?:sq|m²|m2|acres?|hectares?|ha|square|feet|ft|bedrooms?)\b/giu,
  phone:
    /(?<![\d,./-])(?<![$£€]\s*)(?!\d{4}-\d\d-\d\d|(?:19|20)\d\d (?:19|20)\d\d\b|(?:19|20)\d\d\/(?:19|20)?\d\d\b|\d\d?[./-]\d\d?[./-]\d)\+?\(?\d[\d ()./-]{5,}\d(?![\p{L}])|(?<=\b(?:call|dial|phone|tel\.?) )\d{3}\b/gu,
  time: new RegExp(
    `${DATE}|\\b\\d+ (?:\\p{L}+ )?${PERIOD} (?:before|after|from)\\b|\\b(?:within|after|before|every|each|next)\\b(?! year\\b)[^.;]{0,20}?\\b${PERIOD}\\b|\\b(?:immediately|midnight|noon)\\b`,
    'giu',
  ),
  usage: /\d[\d.,]*\s?(?:kwh|therms?|gallons?|ccf|m3|m³|cubic|litres?|liters?|gb|mb|units?)\b/giu,
};

/** What the sentence must speak of, for questions that no value answers. */
const SPEAKS: Partial<Record<AnswerKind, RegExp>> = {
  advice:
    /\b(?:call|contact|report|tell|write|visit|send|phone|notif\w+|log|go to|online|by (?:phone|mail|e-?mail|post))\b/i,
  condition: /\b(?:if|unless|when|upon|after|otherwise|late|without|in the event)\b/i,
  cover:
    /\b(?:covers|covered|coverage|includes?|included|exclu\w+|reimbursed|insured|insures?|will pay|protected|declined)\b/i,
  // "When you pay by check" is no answer to what happens to those who don't.
  neglect:
    /\b(?:not|fail\w*|un(?:paid|less)|late|overdue|past due|miss(?:ed|ing)?|without|default|returned|otherwise)\b|n['’]t\b/i,
  duty: /\b(?:responsible|liable|included|(?:shall|must) (?:pay|bear)|pays|payable by|borne|expense)\b/i,
  value: /\d|: ?\S|\b(?:is|are|was|were|means?|includes?)\b|\bof \p{Lu}/u,
  permission:
    /\b(?:can|may|allowed|permitted|entitled|right to|prohibited|forbidden|not|no|cannot|only|free to|able to|authorized|must|shall|neither|covered)\b/i,
  choice: /[\p{Ll},] (?!Your?\b|The\b|This\b|If\b)\p{Lu}\p{Ll}/u,
  purpose: /\b(?:need|use|require)[sd]?\b.*\b(?:to|for|when|if)\b/i,
  reason: /\b(?:because|due to|since|as a result|request|reasons?|therefore)\b/i,
  recipient: /\b(?:give|gives|leave|leaves|bequeath|goes?|passes|paid)\b.*\bto\b/i,
  place: new RegExp(`\\b(?:at|in|near|located)(?: the)? (?:\\d+ )?(?!${MONTH})\\p{Lu}\\p{L}{2}`, 'u'),
};

export function answerKindOf(question: string): AnswerKind {
  const asked = question.toLowerCase().replace(/\b(what|who|when|where|how)['’]s\b/g, '$1 is');
  return KINDS.find(([, asks]) => asks.test(asked))?.[0] ?? 'any';
}

const LEAST_DIGITS = 7;
/** Nobody is called on a number of an account, an order or a house; on one of three digits in need. */
function isPhone({ 0: value, index, input }: RegExpExecArray): boolean {
  const digits = value.replace(/\D/g, '').length;
  const before = input.slice(0, index);
  const isOther =
    /\b(?:numbers?|no|account|id|ref|practice|policy|member|case|file)\W{0,3}$/i.test(before) &&
    !/\b(?:phone|tele?\p{L}*|mobile|fax|line|call|contact|service|toll)\b[^\d]{0,25}$/iu.test(before);
  // "BRS 0045 1832 R" is a code.
  const isCode = /\b\p{Lu}{2,} $/u.test(before) && /^ \p{Lu}\b/u.test(input.slice(index + value.length));
  return !isOther && !isCode && (digits >= LEAST_DIGITS || digits === 3);
}

/** "In school by 8.40, as the coach sets off at 9.15", "from 9.00 a.m." */
const isClock = ({ 0: value, index, input }: RegExpExecArray): boolean =>
  /^(?:[01]?\d|2[0-3])\.[0-5]\d$/.test(value) &&
  (/\b(?:at|by|until|till|before|after) $/i.test(input.slice(0, index)) ||
    /^ ?[ap]\.?m\b/i.test(input.slice(index + value.length)));

/** The sums, times or numbers in the text that could answer; null where a question of the kind has no such answer. */
export function valuesFor(kind: AnswerKind, text: string): string[] | null {
  const values = VALUES[kind];
  if (!values) return null;
  const found = [...text.matchAll(values)];
  const meant =
    kind === 'phone'
      ? found.filter(isPhone)
      : kind === 'amount'
        ? found.filter((one) => !isClock(one))
        : found;
  return meant.map(([value]) => value);
}

/** Whether the text speaks of what is asked for, be it a value or a rule. */
export function canAnswer(kind: AnswerKind, text: string): boolean {
  const values = valuesFor(kind, text);
  return values ? values.length > 0 : (SPEAKS[kind]?.test(text) ?? true);
}

/** "Is there a pool?": a paper that speaks of something like it doesn't answer that. */
export const asksWhetherThereIs = (question: string): boolean =>
  /^\s*(?:is|are|was|were) there\b|^\s*(?:do|does|did|have|has) \S+ (?:have|get|need)\b/i.test(question);

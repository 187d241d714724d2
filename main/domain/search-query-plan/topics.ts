import { locateDateExpressions } from './date/expressions.ts';
import { DATE_FIELDS, rolePattern } from './date/roles.ts';
import { literalMask } from './evidence.ts';
import { blankOut, matchSpans } from './patterns.ts';

/** A stretch that tells what the papers are about, and sets no condition. */
export interface TopicSpan {
  readonly start: number;
  readonly end: number;
  /** Every word within is subject matter; otherwise only those that `isTopicCue` names. */
  readonly literalTopic?: boolean;
}

const ASKS_FOR_EXPLANATION =
  /\b(?:instructions?|guidance|procedures?|explaining|describing|what to do|fees|charges|how\b.*\bcalculat\w*)\b/iu;
const STATES_A_DATE = /\b(?:expired|missing|without|empty|unknown|no expiry|no renewal)\b/iu;
const BETWEEN_ROLE_AND_DATE =
  /^\s*(?:(?:in|on|during|is|date|within|the|before|after|by|between|since|of|falls|at)\s*)*$/iu;
const DATE_FOLLOWS_ROLE = /^\s+(?:(?:on|in|before|after|within|by)\s+)?(?:tom\w*|(?:next|last|this)\b|\d)/iu;

const FAMILY =
  'mother|father|mom|mum|mam|dad|parent|sister|brother|son|daughter|aunt|uncle|grandmother|grandfather|gran|grandma|grandpa|wife|husband';
/** Who writes to people, named by kind: "letters from the council" asks for words, not for a provider of that name. */
const SENDER =
  'hospital|clinic|bank|school|university|college|nursery|doctor|gp|dentist|vet|council|city|county|state|government|police|court|landlord|landlady|letting agent|estate agent|agent|tenant|employer|boss|insurer|insurance(?: company)?|lawyer|solicitor|notary|accountant|tax office|tax man|taxman|post office|pharmacy|embassy|consulate|gas company|electric(?:ity)? company|water company|phone company|energy company|internet company|shop|store|garage|dealer|airline|hotel|gym|library|church|union|pension fund|builder|plumber|electrician';
const TIME_WORDS =
  'date|is|are|falls|occurs|on|in|during|before|after|within|by|between|since|next|last|this|today|tomorrow|yesterday|soon|shortly|upcoming|coming';
const NOT_TEMPORAL = String.raw`(?!\s*(?:(?:${TIME_WORDS})\b|\b\d\b))`;
const GENERIC_NOUNS = 'documents?|docs?|files?|papers?|records?|everything|all';
const NUMBER_WORDS =
  'one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|thirteen|fourteen|fifteen|sixteen|seventeen|eighteen|nineteen|twenty|thirty';

/** Wording that looks like a condition and is the subject of a paper. */
const LOCAL_TOPICS: readonly string[] = [
  String.raw`\bnotice(?: periods?)?\b`,
  String.raw`\b(?:\d+|${NUMBER_WORDS}) days?['’]? (?:of )?notice\b`,
  String.raw`\bwith \p{L}[\p{L} .'’-]{0,100}? as (?:the |a )?co[- ]signer\b`,
  String.raw`\bfrom (?:the|an?|my|our|his|her|their) (?:${SENDER})s?\b`,
  String.raw`\brenew\w*\b${NOT_TEMPORAL}`,
  String.raw`\b(?:tuition payment|payment|bill) due\b${NOT_TEMPORAL}`,
  String.raw`(?<=\bwho (?:is|are) (?:the )?)(?:beneficiar\w*|nominee\w*|guardian\w*)`,
  String.raw`\bfrom \p{L}[\p{L} .'’-]{0,80}?['’]s (?:${FAMILY})\b`,
  String.raw`\bmy\b(?=\s+(?!(?:${GENERIC_NOUNS})\b)\p{L})`,
  String.raw`\brenewed\b(?!\s+(?:(?:in|on|before|after|within|next|last|this|today|tomorrow|yesterday|during)\b|\d\b))`,
];

export function topicSpans(query: string): TopicSpan[] {
  return [...explanatorySpans(query), ...localTopicSpans(query)];
}

export function localTopicSpans(query: string): TopicSpan[] {
  const text = literalMask(query);
  return LOCAL_TOPICS.flatMap((topic) => matchSpans(text, new RegExp(topic, 'giu'))).map(
    ({ start, end }) => ({ start, end, literalTopic: true }),
  );
}

/** Whether a word about dates belongs to the subject where the whole search asks for an explanation. */
export function isTopicCue(cue: string): boolean {
  return /^(?:(?:expir|renew)\w*|before|after|next|last|today|tomorrow|yesterday)$/iu.test(cue);
}

/** The search without what is quoted and without its topics, both replaced by as many spaces. */
export function topicMask(query: string, { localOnly = false } = {}): string {
  return (localOnly ? localTopicSpans(query) : topicSpans(query)).reduce(blankOut, literalMask(query));
}

/** The whole search, when it asks how something is done or reckoned and names no date for it. */
function explanatorySpans(query: string): TopicSpan[] {
  const text = literalMask(query);
  if (!ASKS_FOR_EXPLANATION.test(text) || STATES_A_DATE.test(text)) return [];
  const expressions = locateDateExpressions(query);
  const isDated = DATE_FIELDS.flatMap((field) => matchSpans(text, rolePattern(field))).some(({ end }) => {
    const next = expressions.find(({ start }) => start >= end);
    if (next && BETWEEN_ROLE_AND_DATE.test(text.slice(end, next.start))) return true;
    return DATE_FOLLOWS_ROLE.test(text.slice(end));
  });
  return isDated ? [] : [{ start: 0, end: query.length }];
}

import { MONTHS, SEASONS, WEEKDAYS } from './date/calendar-names.ts';
import { locateDateExpressions } from './date/expressions.ts';
import { missingDatePattern } from './date/missing.ts';
import { DATE_FIELDS, rolePattern } from './date/roles.ts';
import { literalMask } from './evidence.ts';
import { blankOut, isInside, matchSpans } from './patterns.ts';
import { SORT_WORDING } from './sort-wording.ts';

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

/** Relatives by what they are called. */
export const FAMILY =
  'mother|father|mom|mum|mam|dad|parent|sister|brother|son|daughter|aunt|uncle|grandmother|grandfather|gran|grandma|grandpa|wife|husband';
/** Whose kind of paper it is, not whose paper: "driver's license". */
export const HOLDER =
  'driver|landlord|landlady|landowner|tenant|lessee|owner|homeowner|renter|buyer|seller|employer|employee|worker|workmen|doctor|dentist|vet|physician|surgeon|nurse|teacher|student|bachelor|master|child|children|kid|baby|infant|women|woman|men|man|people|pensioner|veteran|travell?er|farmer|builder|contractor|plumber|electrician|solicitor|lawyer|notary|accountant|trustee|executor|carer|visitor|guest|customer|manufacturer|maker|shareholder|director|company|bank|school|university|hospital|council|valentine';
const TIME_WORDS =
  'date|is|are|falls|occurs|on|in|during|before|after|within|by|between|since|next|last|this|today|tomorrow|yesterday|soon|shortly|upcoming|coming';
const TIME_UNITS = [
  'days?|weeks?|weekend|months?|quarter|years?|few|couple|a|one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve',
  ...[...MONTHS, ...WEEKDAYS].flatMap((name) => [name, name.slice(0, 3)]),
  ...Object.keys(SEASONS),
].join('|');
const NOT_TEMPORAL = String.raw`(?!\s*(?:(?:${TIME_WORDS})\b|\b\d\b))`;
const EXPIRY = new RegExp(
  String.raw`\b(?:(?:expiry|expiration)(?: dates?)?|renewal dates?)\b(?! dates?\b)${NOT_TEMPORAL}`,
  'giu',
);
const NUMBER_WORDS =
  'one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|thirteen|fourteen|fifteen|sixteen|seventeen|eighteen|nineteen|twenty|thirty';

/** Wording that looks like a condition and is the subject of a paper. */
const LOCAL_TOPICS: readonly string[] = [
  String.raw`\bnotice(?: periods?)?\b`,
  String.raw`\b(?:\d+|${NUMBER_WORDS}) days?['’]? (?:of )?notice\b`,
  String.raw`\bwith \p{L}[\p{L} .'’-]{0,100}? as (?:the |a )?co[- ]signer\b`,
  // A sender named by kind ("from the council") is looked for as words; there is no provider of that name.
  String.raw`\b(?:from|issued by|sent by) (?:the|an?|my|our|his|her|their) (?!(?:last|past|next|first|second|third|fourth|beginning|start|end)\b)\p{L}+`,
  String.raw`\brenew\w*\b${NOT_TEMPORAL}`,
  String.raw`\b(?:tuition payment|payment|bill|rent|premium|amount|balance|tax) due\b${NOT_TEMPORAL}`,
  String.raw`(?<=\bwho (?:is|are) (?:the )?)(?:beneficiar\w*|nominee\w*|guardian\w*)`,
  String.raw`\bfrom \p{L}[\p{L} .'’-]{0,80}?['’]s (?:${FAMILY})\b`,
  String.raw`\b(?:${HOLDER})['’]s\b`,
  // "last gas bill", but not "last month".
  String.raw`\b(?:last|next)\b(?=\s+\p{L})(?!\s+(?:${TIME_UNITS})\b)`,
  String.raw`\brenewed\b(?!\s+(?:(?:in|on|before|after|within|next|last|this|today|tomorrow|yesterday|during)\b|\d\b))`,
];

export function topicSpans(query: string): TopicSpan[] {
  return [...explanatorySpans(query), ...localTopicSpans(query)];
}

export function localTopicSpans(query: string): TopicSpan[] {
  const text = literalMask(query);
  const worded = LOCAL_TOPICS.flatMap((topic) => matchSpans(text, new RegExp(topic, 'giu')));
  return [...worded, ...expiryTopics(text)].map(({ start, end }) => ({ start, end, literalTopic: true }));
}

/** Whether a word about dates belongs to the subject where the whole search asks for an explanation. */
export function isTopicCue(cue: string): boolean {
  return /^(?:(?:expir|renew)\w*|before|after|next|last|today|tomorrow|yesterday)$/iu.test(cue);
}

/** The search without what is quoted and without its topics, both replaced by as many spaces. */
export function topicMask(query: string, { localOnly = false } = {}): string {
  return (localOnly ? localTopicSpans(query) : topicSpans(query)).reduce(blankOut, literalMask(query));
}

/** "passport expiry date": asked for, unless the search says when it is, that it is missing, or to sort by it. */
function expiryTopics(text: string) {
  const conditions = [
    ...matchSpans(text, missingDatePattern('expiry')),
    ...matchSpans(text, missingDatePattern('renewal')),
    ...matchSpans(text, SORT_WORDING),
  ];
  return matchSpans(text, EXPIRY).filter(
    (span) => !conditions.some((condition) => isInside(span, condition)),
  );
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

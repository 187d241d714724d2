import { PAPER_KINDS } from '@korvano/shared/document-schema/kinds/paper-families.ts';
import { expressionOfNames, isEnglish } from '@korvano/shared/document-schema/paper-names.ts';
import { FLAT_GROUP_SCHEMAS, type FlatGroups, GROUPS, type Group } from './contract.ts';
import { EXCLUSION_ALT, QUERY_CUES } from './cues.ts';
import { locateDateExpressions } from './date/expressions.ts';
import { missingDatePattern } from './date/missing.ts';
import { DATE_FIELDS, rolePattern, SELF_DATED } from './date/roles.ts';
import { typeCandidates } from './document-subject.ts';
import { NEGATIVE_RELATIONSHIP, RELATIONSHIP_PREFIXES } from './entity-binding.ts';
import { literalMask } from './evidence.ts';
import { moneyEvidence } from './money-evidence.ts';
import { noticeEvidence } from './notice-evidence.ts';
import { reviewStateEvidence } from './review-state-evidence.ts';
import { NULL, optionalOneOf, type Schema } from './schema.ts';
import { FAMILY, topicMask, topicSpans } from './topics.ts';

/** A group of conditions that the search may state, with a schema narrowed to what its wording allows. */
export interface ExtractionTask {
  readonly group: Group;
  readonly schema: Schema;
}

/** The search as its parts are read: without quotes, without any topic, without the small topics only. */
interface Views {
  readonly query: string;
  readonly text: string;
  readonly dateText: string;
  readonly relationshipText: string;
}

interface Relationships {
  readonly owner: boolean;
  readonly provider: boolean;
  readonly negativeOwner: boolean;
  readonly negativeProvider: boolean;
  /** The owner's name where the wording bounds it. */
  readonly boundedOwner: string | null;
}

const NAME = String.raw`\p{L}[\p{L} .'’-]*?`;
const OWNED_NOUNS = [
  '(?:document|doc|paper|record|file|passport|prescription|receipt|invoice|lease|transcript|visa|contract|will)s?',
  `(?:${expressionOfNames(PAPER_KINDS, isEnglish)})s?`,
  '(?:certificate|card|report|statement|permit|diploma|pension|insurance)s?',
  String.raw`(?:driver|driving) licen[cs]es?`,
  'w-?2s?',
  '(?:bank|mortgage|401k) statements?',
  '(?:(?:auto|homeowners|life|car|home|travel|health) insurance )?polic(?:y|ies)',
  '(?:auto|car|home|travel|health|life) insurance',
  'lab results?',
  'tax returns?',
  '(?:birth|marriage|death) certificates?',
  '(?:water|electric|electricity|gas|phone) bills?',
  'vehicle registrations?',
  'social security cards?',
  'id cards?',
  'licen[cs]es?',
].join('|');
const OWNER_ADJECTIVES = 'unreviewed|reviewed|active|current|expired|old|new|overdue|paid|unpaid';
const POSSESSIVE_OWNER = new RegExp(
  String.raw`^\s*(?:(?:show|find|list|retrieve|count|how many|number of|all|of|the)\s+)*(${NAME})['’]s\s+(?:(?:${OWNER_ADJECTIVES})\s+)*(?:[\p{L}-]+\s+){0,2}(?=(?:${OWNED_NOUNS})\b)`,
  'iu',
);
const SENDER_POSSESSIVE = new RegExp(String.raw`\bfrom\s+${NAME}['’]s\s+(?:${FAMILY})\b`, 'iu');
/** Two people, or a relative whom only the person who searches can name. */
const NO_NAME = new RegExp(String.raw`\b(?:and|or|${FAMILY})\b|&`, 'iu');
const OWNER_BEFORE_EXCLUSION = new RegExp(
  String.raw`\b(?:owned by|belonging to|held by)\s+(${NAME})\s+(?:${EXCLUSION_ALT})\b`,
  'iu',
);

const VAGUE_DATE = /\b(?:soon|shortly|coming up|in the near future)\b/iu;
const ISSUED_BY = /\bissued by\b/iu;
const ISSUED_WHEN =
  /\bissue date\b|\bissued (?:(?:on|in|before|after|between|during|since|today|yesterday|last|this|next)\b|\d)/iu;
const UNNAMED_DATE = /\b(?:dated|ends? (?:on|before|after))\b/iu;

const NUMBER = /\d|\b(?:two|three|five|ten|thousand)\b/iu;
const COMPARISON = /over|above|under|greater|more than|less|larger|below/iu;

const ASKS_FOR_ROLE = /\bwho (?:is|are) (?:the )?(?:beneficiar|nominee|guardian)/iu;
const EXCLUDES_TRASH = /(?:except|excluding|exclude)\s+(?:the\s+)?trash/iu;
const TYPE_WORDING = /\b(?:of type|classified as|subtype)\b/iu;
const TYPE_WITH_CONDITION =
  /^\s*(?:all )?(?:passports?|invoices|rental agreements?|subscriptions?)\b.*(?:expir|renew|notice|over|above)/iu;

export function emptyFlatGroups(): FlatGroups {
  const empty = (group: Group) =>
    Object.fromEntries(
      Object.keys(FLAT_GROUP_SCHEMAS[group].properties ?? {}).map((member) => [member, null]),
    );
  return Object.fromEntries(GROUPS.map((group) => [group, empty(group)])) as unknown as FlatGroups;
}

/**
 * Which groups of conditions the search's wording can state, each narrowed to what it can justify. None: the
 * search is words alone, and nothing needs to be asked of the local model.
 */
export function buildExtractionProfile(query: string): ExtractionTask[] {
  const views: Views = {
    query,
    text: literalMask(query),
    dateText: topicMask(query),
    relationshipText: topicMask(query, { localOnly: true }),
  };
  const relationships = relationshipsOf(views);
  const amounts = amountsTask(views);
  const tasks = [
    entitiesTask(relationships),
    datesTask(views),
    amounts,
    statesTask(views, relationships),
    subjectTask(views, amounts !== null),
  ];
  return tasks.filter((task) => task !== null);
}

function relationshipsOf({ text, relationshipText }: Views): Relationships {
  const states = (field: 'owner' | 'provider', prefix = '') =>
    new RegExp(String.raw`\b${prefix}(?:${RELATIONSHIP_PREFIXES[field]})\s`, 'iu').test(relationshipText);
  const name = POSSESSIVE_OWNER.exec(relationshipText)?.[1];
  const possessive = name && !NO_NAME.test(name) ? name : undefined;
  const bounded = possessive ?? OWNER_BEFORE_EXCLUSION.exec(text)?.[1];
  return {
    owner: states('owner') || possessive !== undefined,
    provider: states('provider') && !SENDER_POSSESSIVE.test(text),
    negativeOwner: states('owner', NEGATIVE_RELATIONSHIP),
    negativeProvider: states('provider', NEGATIVE_RELATIONSHIP),
    boundedOwner: bounded?.trim() ?? null,
  };
}

function entitiesTask(relationships: Relationships): ExtractionTask | null {
  const { owner, provider, negativeOwner, negativeProvider, boundedOwner } = relationships;
  if (!owner && !provider) return null;
  return narrowed('entities', {
    ...(boundedOwner ? { ownerName: optionalOneOf([boundedOwner]) } : {}),
    ...(!owner || negativeOwner ? { ownerName: NULL, ownerSource: NULL } : {}),
    ...(!provider || negativeProvider ? { providerName: NULL, providerSource: NULL } : {}),
  });
}

function datesTask({ text, dateText, query }: Views): ExtractionTask | null {
  const isDated =
    locateDateExpressions(dateText).length > 0 || VAGUE_DATE.test(dateText) || statesDate(dateText);
  const roles = DATE_FIELDS.filter((field) => rolePattern(field).test(dateText)).filter(
    (field) => field !== 'issue' || !ISSUED_BY.test(dateText) || ISSUED_WHEN.test(dateText),
  );
  const fields = [
    ...(isDated ? roles : []),
    ...(/imported/iu.test(text) ? ['imported'] : []),
    ...(UNNAMED_DATE.test(query) && roles.length === 0 ? ['unknown'] : []),
  ];
  return fields.length === 0 ? null : narrowed('dates', { dateField: optionalOneOf([...new Set(fields)]) });
}

/** "expired", "overdue", "no expiry date": a state of a date, without a date. */
function statesDate(text: string): boolean {
  const isMissing = (['expiry', 'renewal'] as const).some((field) => missingDatePattern(field).test(text));
  return (
    isMissing || /\bexpired\b/iu.test(text) || Object.values(SELF_DATED).some((state) => state.test(text))
  );
}

function amountsTask({ query, text }: Views): ExtractionTask | null {
  const mentionsNotice = /notice/iu.test(text);
  const compares = NUMBER.test(text) && COMPARISON.test(text) && !/\bnotice\b/iu.test(text);
  if (!compares && noticeEvidence(query) === null) return null;
  return narrowed(
    'amounts',
    mentionsNotice
      ? {}
      : {
          amountField: optionalOneOf(['invoiceTotal']),
          amountOperator: optionalOneOf([moneyEvidence(query)?.operator ?? 'money_gt']),
        },
  );
}

function statesTask(views: Views, relationships: Relationships): ExtractionTask | null {
  const states = statesOf(views, relationships);
  if (states.length === 0) return null;
  const distinct = [...new Set(states)];
  return narrowed('states', {
    stateField: optionalOneOf(distinct),
    ...(distinct.length === 1 ? onlyState(states, views, relationships) : {}),
  });
}

function statesOf({ query, text }: Views, { negativeOwner, negativeProvider }: Relationships): string[] {
  const asksForRole = ASKS_FOR_ROLE.test(text);
  const excludes = QUERY_CUES.exclusion.test(text) && !EXCLUDES_TRASH.test(text);
  const excluded = () => {
    if (QUERY_CUES.excludesProvider.test(text)) return 'provider';
    return QUERY_CUES.excludesOwner.test(text) ? 'owner' : 'area';
  };
  const collected: readonly (readonly [string, boolean])[] = [
    ['reviewState', reviewStateEvidence(query) !== null || QUERY_CUES.reviewLoose.test(text)],
    ['owner', negativeOwner],
    ['provider', negativeProvider],
    ['expiry', missingDatePattern('expiry').test(text)],
    ['renewal', missingDatePattern('renewal').test(text)],
    ['totalDue', QUERY_CUES.unpaid.test(text)],
    ['guardian', QUERY_CUES.guardian.test(text) && !asksForRole],
    ['beneficiary', QUERY_CUES.beneficiary.test(text) && !asksForRole],
    [excluded(), excludes],
  ];
  return collected.filter(([, isStated]) => isStated).map(([state]) => state);
}

/** What one state alone can say. */
function onlyState(
  states: readonly string[],
  { query, text }: Views,
  { negativeOwner, negativeProvider }: Relationships,
): Record<string, Schema> {
  const [state] = states;
  if (state === 'guardian' || state === 'beneficiary') return { stateOperator: optionalOneOf(['equals']) };
  if ((state === 'owner' && negativeOwner) || (state === 'provider' && negativeProvider))
    return { stateOperator: optionalOneOf(['not_equals']) };
  if (states.length > 1) return {};
  if (state === 'area' && QUERY_CUES.excludesInsurance.test(text))
    return { stateOperator: optionalOneOf(['not_equals']), stateValue: optionalOneOf(['insurance']) };
  if (state === 'expiry' || state === 'renewal')
    return { stateOperator: optionalOneOf(['missing']), stateValue: NULL };
  if (state === 'totalDue') return { stateOperator: optionalOneOf(['unpaid']), stateValue: NULL };
  if (state !== 'reviewState') return {};
  const review = reviewStateEvidence(query);
  return {
    stateOperator: optionalOneOf(['equals']),
    ...(review ? { stateValue: optionalOneOf([review.value]) } : {}),
  };
}

function subjectTask({ query, text }: Views, hasAmounts: boolean): ExtractionTask | null {
  const isTopic = topicSpans(query).some(({ start, end }) => start === 0 && end === query.length);
  const restrictsKind =
    !isTopic && (!hasAmounts || !/^\s*invoices?\b/iu.test(text)) && TYPE_WITH_CONDITION.test(text);
  if (!TYPE_WORDING.test(text) && !restrictsKind) return null;
  const kinds = typeCandidates(text);
  return narrowed('subject', {
    contentText: NULL,
    contentSource: NULL,
    ...(kinds.length > 0 ? { documentType: optionalOneOf(kinds) } : {}),
  });
}

function narrowed(group: Group, members: Readonly<Record<string, Schema>>): ExtractionTask {
  const schema = FLAT_GROUP_SCHEMAS[group];
  return { group, schema: { ...schema, properties: { ...schema.properties, ...members } } };
}

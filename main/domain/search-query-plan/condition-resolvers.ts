import { withoutTitle } from '@korvano/shared/names/titles.ts';
import { type BoundCondition, isDateField, isEntityField } from './binding.ts';
import type { ConditionField } from './contract.ts';
import { QUERY_CUES } from './cues.ts';
import { isCalendarDefault } from './date/calendar-default.ts';
import { resolveDatePhrase } from './date/phrase.ts';
import { isCalendarEntityValue, rolePattern } from './date/roles.ts';
import { documentSubject, subtypePattern } from './document-subject.ts';
import { bindEntitySource } from './entity-binding.ts';
import { containsValue, normalize, resolveName, type Span } from './evidence.ts';
import { moneyEvidence } from './money-evidence.ts';
import { wordsPattern } from './patterns.ts';
import { reviewStateEvidence } from './review-state-evidence.ts';
import type { ClarifyDecision, EntityField, QueryContext, SearchPredicate } from './search-plan.ts';

/** Why a condition cannot become a filter; the whole search then asks back. */
export type Issue = Pick<ClarifyDecision, 'status' | 'reason' | 'choices' | 'unresolved'>;

export interface ProvenSpan extends Span {
  /** The date's own words within the query. */
  readonly valueStart?: number;
  readonly valueEnd?: number;
}

export interface ResolverRequest {
  readonly condition: BoundCondition;
  readonly query: string;
  readonly context: QueryContext;
  /** The words that state the condition, and where they stand in the query. */
  readonly source: string;
  readonly span: Span;
}

export type ResolvedPredicate = { readonly predicate: SearchPredicate; readonly span: ProvenSpan };
type Resolver = (request: ResolverRequest) => SearchPredicate | Issue | ResolvedPredicate;

/** The operators whose words must hold no negation: what is excluded is said by "not_equals" alone. */
export const NEGATABLE_OPERATORS: readonly string[] = [
  'equals',
  'date_phrase',
  'money_gt',
  'money_lt',
  'lt',
  'gt',
];

export const FIELD_RESOLVERS: Readonly<Record<ConditionField, Resolver>> = {
  owner: resolveEntity,
  provider: resolveEntity,
  guardian: resolveEntity,
  beneficiary: resolveEntity,
  subtype: resolveSubtype,
  expiry: resolveDate,
  renewal: resolveDate,
  paymentDue: resolveDate,
  issue: resolveDate,
  imported: resolveDate,
  invoiceTotal: resolveInvoiceTotal,
  noticeDays: resolveNoticeDays,
  reviewState: resolveReviewState,
  totalDue: resolveTotalDue,
  area: resolveArea,
};

const CARRIES_DATE =
  /(?:\b(?:expir|renew)\w*|\b(?:issued|due|payable))\s+(?:in|on|during|before|after|within|next|last|this|today|tomorrow|yesterday|\d)/iu;
const MISSING = /no |missing|without|blank|not been entered|empty|unknown/iu;
const TYPE_WORDING = /\b(?:type|subtype|classified|classification)\b/iu;
const TYPE_WITH_CONDITION =
  /^\s*(?:all )?(?:passports?|invoices?|rental agreements?|subscriptions?)\b.*(?:expir|renew|notice|over|above)/iu;

export function issue(reason: string): Issue {
  return { status: 'clarify', reason };
}

export function isIssue(result: object): result is Issue {
  return 'status' in result;
}

/** The predicate of a condition with the stretch that proves it, or why there is none. */
export function resolveField(request: ResolverRequest): ResolvedPredicate | Issue {
  const resolver = FIELD_RESOLVERS[request.condition.field];
  if (!resolver) return issue('unsupported_field');
  const result = resolver(request);
  if (isIssue(result) || 'predicate' in result) return result;
  return { predicate: result, span: request.span };
}

function resolveEntity({ condition, query, context, source }: ResolverRequest): SearchPredicate | Issue {
  const { field, operator, value } = condition;
  const isExclusion = operator === 'not_equals';
  if (!isEntityField(field) || !(operator === 'equals' || isExclusion) || !value)
    return issue('invalid_entity_evidence');
  if (!containsValue(source, value) || !statesRelationship(query, condition, field, source))
    return issue('invalid_entity_evidence');
  const catalog = catalogOf(context, field);
  const named = field === 'provider' ? value : withoutTitle(value);
  const isKnown = catalog.some((name) => normalize(name) === normalize(named));
  if (field === 'provider' && !isKnown && isCalendarEntityValue(value))
    return issue('invalid_entity_evidence');
  if (!isKnown && (CARRIES_DATE.test(value) || QUERY_CUES.exclusionWord.test(value)))
    return issue('entity_contains_condition');
  const name = resolveName(named, catalog);
  // Where several people are called so, none of their papers is wanted.
  const isOfAll = isExclusion && field === 'owner';
  if ('choices' in name && !isOfAll) return { ...issue(`ambiguous_${field}`), choices: name.choices };
  const equals = { field, op: 'eq', value: 'choices' in name ? named : name.value } as const;
  if (!isExclusion) return equals;
  const excludes = /except|excluding|not|other than/iu.test(source);
  return excludes ? { field, op: 'not', child: equals } : issue('invalid_exclusion');
}

function statesRelationship(
  query: string,
  { value, operator }: BoundCondition,
  field: EntityField,
  source: string,
): boolean {
  if (field === 'guardian') return QUERY_CUES.guardian.test(source);
  if (field === 'beneficiary') return QUERY_CUES.beneficiary.test(source);
  return bindEntitySource(query, { field, value, operator }) !== null;
}

function catalogOf(context: QueryContext, field: EntityField): readonly string[] {
  if (field === 'owner') return context.owners;
  if (field === 'provider') return context.providers;
  return context.roleValues?.(field) ?? [];
}

function resolveSubtype({ condition, query, source }: ResolverRequest): SearchPredicate | Issue {
  const { operator, value } = condition;
  if (operator !== 'equals' || !value) return issue('invalid_subtype_evidence');
  const subject = documentSubject(query);
  const isSubject = subject?.value === value && normalize(subject.source) === normalize(source);
  return isSubject || namesKind(query, value, source)
    ? { field: 'subtype', op: 'eq', value }
    : issue('invalid_subtype_evidence');
}

function namesKind(query: string, value: string, source: string): boolean {
  const pattern = subtypePattern(value);
  const isNamed = pattern ? pattern.test(source) : source.toLowerCase().includes(value.toLowerCase());
  return isNamed && (TYPE_WORDING.test(source) || (pattern !== null && TYPE_WITH_CONDITION.test(query)));
}

function resolveDate(request: ResolverRequest): SearchPredicate | Issue | ResolvedPredicate {
  const { condition, query, context, source, span } = request;
  const { field, operator, value } = condition;
  if (!isDateField(field)) return issue('unsupported_field');
  const isDefault = isCalendarDefault(query, { ...condition, source });
  if (!isDefault && !rolePattern(field).test(source)) return issue('ambiguous_date_field');
  if (operator === 'missing')
    return MISSING.test(source) ? { field, op: 'missing' } : issue('missing_condition_evidence');
  if (operator !== 'date_phrase') return issue('unsupported_date_operator');
  const place =
    value && containsValue(source, value) ? new RegExp(wordsPattern(value), 'iu').exec(source) : null;
  if (!place) return issue('invented_date_phrase');
  const isPast = /\b(?:expired|lapsed|ran out|ended)\b/iu.test(source);
  const range = resolveDatePhrase(value, { ...context, field, isPast });
  if (!range) return issue('ambiguous_date');
  const valueStart = span.start + place.index;
  return {
    predicate: { field, op: 'range', ...range },
    span: { ...span, valueStart, valueEnd: valueStart + place[0].length },
  };
}

function resolveInvoiceTotal({ condition, query }: ResolverRequest): SearchPredicate | Issue {
  const { operator, value, currency } = condition;
  const stated = moneyEvidence(query);
  const isProven =
    stated !== null &&
    stated.operator === operator &&
    stated.value === value &&
    (currency === null || stated.currencies.includes(currency));
  if (!isProven) return issue('ambiguous_amount');
  const { currencies, amount } = stated;
  return { field: 'invoiceTotal', op: stated.operator, currencies, value: amount };
}

function resolveNoticeDays({ condition, source }: ResolverRequest): SearchPredicate | Issue {
  const { operator, value } = condition;
  const isProven =
    (operator === 'lt' || operator === 'gt') &&
    value !== null &&
    /^\d+$/u.test(value) &&
    Number.isSafeInteger(Number(value)) &&
    source.includes(value) &&
    /days?\b/iu.test(source) &&
    /notice/iu.test(source);
  if (!isProven) return issue('ambiguous_notice');
  const direction = operator === 'lt' ? /less|under|below/iu : /greater|over|above|more than/iu;
  if (!direction.test(source)) return issue('invalid_numeric_operator');
  return { field: 'noticeDays', op: operator, value: Number(value) };
}

function resolveReviewState({ condition, source }: ResolverRequest): SearchPredicate | Issue {
  const review = reviewStateEvidence(source);
  return condition.operator === 'equals' && review && review.value === condition.value
    ? { field: 'reviewState', op: 'eq', value: review.value }
    : issue('invalid_review');
}

function resolveTotalDue({ condition, source }: ResolverRequest): SearchPredicate | Issue {
  return condition.operator === 'unpaid' && QUERY_CUES.unpaid.test(source)
    ? { field: 'totalDue', op: 'unpaid' }
    : issue('invalid_payment_state');
}

function resolveArea({ condition, source }: ResolverRequest): SearchPredicate | Issue {
  const excludesInsurance =
    condition.operator === 'not_equals' &&
    normalize(condition.value) === 'insurance' &&
    /except|exclud|other than|not/iu.test(source) &&
    /insurance/iu.test(source);
  return excludesInsurance
    ? { field: 'area', op: 'not', child: { field: 'area', op: 'eq', value: 'insurance' } }
    : issue('unsupported_exclusion');
}

import { searchedTerms } from '../unified-search/term-groups.ts';
import { cueDetectionPattern } from './cue-rules.ts';
import { QUERY_CUES } from './cues.ts';
import { isUndated } from './date/calendar-default.ts';
import { locateDateExpressions } from './date/expressions.ts';
import { resolveDatePhrase } from './date/phrase.ts';
import { literalMask, normalize, resolveName, type Span } from './evidence.ts';
import { blankOut } from './patterns.ts';
import type {
  AppliedFilter,
  NotPredicate,
  QueryContext,
  RangePredicate,
  SearchPlanDecision,
  SearchQueryPlan,
} from './search-plan.ts';

/** What a search says beside its conditions: it takes some papers away, or wants some first. */
export interface LooseParts {
  /** The search without them, every other word at its place. */
  readonly rest: string;
  readonly exclusions: readonly AppliedFilter[];
  readonly period: RangePredicate | null;
}

const EXCLUSION =
  /[\s,]+(?:(?:but\s+)?(?:not|except(?:\s+for)?|excluding|other than|apart from|without)|but\s+no)\s+(?:(?:the|my|our|any|for)\s+)*(\p{L}[\p{L}\p{N} ,&’'-]*)$/iu;
const BETWEEN_EXCLUDED = /\s*(?:,|&|\b(?:and|or)\b)\s*/iu;
/** A year is looked for as a word, and the others may be words too: "may", "friday". */
const NO_PERIOD = /^(?:\d{4}|\p{L}+)$/u;
const OPEN = /\b(?:since|before|after|until|till|by|from)\s+$/iu;

export function readLooseParts(query: string, context: QueryContext): LooseParts {
  const excluded = exclusionsIn(query, context);
  const [first] = excluded;
  const kept = first ? blankOut(query, { start: first.start, end: query.length }) : query;
  const period = periodIn(kept, context);
  return {
    rest: period ? blankOut(kept, period.span) : kept,
    exclusions: excluded,
    period: period?.range ?? null,
  };
}

/** The decision on the rest of the search with what else it said. */
export function withLooseParts(
  decision: SearchPlanDecision,
  { exclusions, period }: LooseParts,
): SearchPlanDecision {
  if (decision.status === 'unsupported' || (exclusions.length === 0 && !period)) return decision;
  const complete = (plan: SearchQueryPlan): SearchQueryPlan => {
    const predicates = [...plan.predicates, ...exclusions.map(({ predicate }) => predicate)];
    if (!period) return { ...plan, predicates };
    // Among all papers those of the period are meant.
    return plan.text || plan.predicates.length > 0
      ? { ...plan, predicates, period }
      : { ...plan, predicates: [...predicates, period] };
  };
  if (decision.status === 'clarify')
    return decision.fallbackPlan ? { ...decision, fallbackPlan: complete(decision.fallbackPlan) } : decision;
  const plan = complete(decision.plan);
  const { validation } = decision;
  return {
    ...decision,
    status: decision.status === 'browse' && plan.predicates.length > 0 ? 'structured' : decision.status,
    plan,
    validation: { ...validation, appliedFilters: [...validation.appliedFilters, ...exclusions] },
  };
}

/** "insurance except car": each thing or person that is named so. What else speaks of a condition is none of them. */
function exclusionsIn(query: string, { owners }: QueryContext): AppliedFilter[] {
  const text = literalMask(query).replace(/[\s?.!]+$/u, '');
  const found = EXCLUSION.exec(text);
  const [, named = ''] = found ?? [];
  if (!found?.index || QUERY_CUES.unpaid.test(found[0]) || speaksOfCondition(named)) return [];
  const start = found.index + (/^[\s,]+/u.exec(found[0])?.[0].length ?? 0);
  return named
    .split(BETWEEN_EXCLUDED)
    .filter((one) => searchedTerms(one).length > 0)
    .map((value) => ({
      predicate: exclude(value, owners),
      start,
      end: text.length,
      text: query.slice(start, text.length),
      state: 'validated' as const,
    }));
}

const speaksOfCondition = (text: string): boolean =>
  QUERY_CUES.reviewLoose.test(text) || text.replace(/\bor\b/giu, ' ').search(cueDetectionPattern()) >= 0;

function exclude(value: string, owners: readonly string[]): NotPredicate {
  const person = resolveName(value, owners);
  if ('value' in person && owners.includes(person.value))
    return { field: 'owner', op: 'not', child: { field: 'owner', op: 'eq', value: person.value } };
  const field = normalize(value) === 'insurance' ? 'area' : 'about';
  return { field, op: 'not', child: { field, op: 'eq', value: normalize(value) } };
}

/** "letters march 2027": nobody can tell which day of a letter is meant. */
function periodIn(
  query: string,
  { now, timezone, locale }: QueryContext,
): { readonly span: Span; readonly range: RangePredicate } | null {
  if (!isUndated(query)) return null;
  const [span, another] = locateDateExpressions(query);
  if (!span || another || NO_PERIOD.test(span.text) || OPEN.test(query.slice(0, span.start))) return null;
  const range = resolveDatePhrase(span.text, { now, timezone, locale, field: 'issue' });
  return range && { span, range: { field: 'issue', op: 'range', ...range } };
}

import { completeCatalogEntities } from '../../domain/search-query-plan/catalog-entities.ts';
import { SCHEMA_VERSION, type SearchIntent } from '../../domain/search-query-plan/contract.ts';
import { unsafeRequest } from '../../domain/search-query-plan/coverage.ts';
import {
  calendarDefault,
  completeCalendarDefault,
} from '../../domain/search-query-plan/date/calendar-default.ts';
import { completeDocumentSubject } from '../../domain/search-query-plan/document-subject.ts';
import { isLiteralLookup } from '../../domain/search-query-plan/evidence.ts';
import { lacksCurrency } from '../../domain/search-query-plan/money-evidence.ts';
import {
  MAX_QUERY_LENGTH,
  resolveIntent,
  validatedFallbackPlan,
} from '../../domain/search-query-plan/resolve.ts';
import type {
  ClarifyDecision,
  QueryContext,
  SearchPlanDecision,
} from '../../domain/search-query-plan/search-plan.ts';
import type { PlannerRequest, QueryPlanner } from './query-planner.ts';

/** Reads the conditions of a search, without the period that the planner itself adds. */
export type IntentExtraction = (
  query: string,
  options: {
    readonly signal?: AbortSignal | undefined;
    readonly context: QueryContext;
    /** As the person typed it. */
    readonly originalQuery: string;
  },
) => Promise<SearchIntent>;

export const SEARCH_WORDS: NonNullable<ClarifyDecision['fallback']> = {
  action: 'search_words',
  requiresExplicitUserAction: true,
};

const EMPTY_INTENT: SearchIntent = {
  schemaVersion: SCHEMA_VERSION,
  operation: 'search',
  operationSource: null,
  scope: 'active',
  scopeSource: null,
  sort: 'relevance',
  sortSource: null,
  logic: 'and',
  logicSource: null,
  content: null,
  conditions: [],
  unresolved: [],
};
const ONE_PHRASE = /^"[^"\r\n]+"$/u;
const KNOWN_FAILURES: ReadonlySet<unknown> = new Set([
  'invalid_extraction_group',
  'unbound_condition',
  'invalid_date_intent',
  'invalid_search_intent',
  'query_limit',
]);

/**
 * A planner over an extraction. `includeCalendarInExtraction` hands it the search with "from last year" in it,
 * for an extraction that reads such periods itself.
 */
export function createTypedQueryPlanner({
  extract,
  includeCalendarInExtraction = false,
}: {
  readonly extract: IntentExtraction;
  readonly includeCalendarInExtraction?: boolean;
}): QueryPlanner {
  if (typeof extract !== 'function') throw new TypeError('An intent extraction dependency is required');
  return async ({ query, context: known, signal }) => {
    signal?.throwIfAborted();
    const refusal = refusalOf(query);
    if (refusal) return refusal;
    const context = completedContext(known);
    if (isPlannedAsTyped(query)) {
      const content = query.trim() ? { value: query, source: query } : null;
      return decide(query, { ...EMPTY_INTENT, content }, context);
    }
    const period = includeCalendarInExtraction ? null : calendarDefault(query);
    try {
      const extracted = period ? query.replace(period.source, () => ' ') : query;
      const intent = await extract(extracted, { signal, context, originalQuery: query });
      signal?.throwIfAborted();
      return decide(query, intent, context);
    } catch (error) {
      signal?.throwIfAborted();
      return withoutExtraction(query, context, error);
    }
  };
}

/** Why a search is not planned at all; null when it is. */
export function refusalOf(query: unknown): SearchPlanDecision | null {
  if (typeof query !== 'string' || query.length > MAX_QUERY_LENGTH)
    return { status: 'unsupported', reason: 'query_limit' };
  if (query.trim() && !/[\p{L}\p{N}]/u.test(query)) return { status: 'clarify', reason: 'no_terms' };
  return unsafeRequest(query) ? { status: 'unsupported', reason: 'outside_read_only_search' } : null;
}

export function completedContext(context: PlannerRequest['context']): QueryContext {
  return {
    ...context,
    now: context.now ?? new Date(),
    timezone: context.timezone ?? Intl.DateTimeFormat().resolvedOptions().timeZone,
  };
}

/** A file name, an identifier or one quoted phrase is looked for as it stands. */
export function isPlannedAsTyped(query: string): boolean {
  return !query.trim() || isLiteralLookup(query) || ONE_PHRASE.test(query.trim());
}

function decide(query: string, intent: SearchIntent, context: QueryContext): SearchPlanDecision {
  const named = completeCatalogEntities(query, intent, context);
  const completed = completeDocumentSubject(query, completeCalendarDefault(query, named));
  const decision = resolveIntent(query, completed, context);
  return decision.status === 'clarify' ? { ...decision, fallback: SEARCH_WORDS } : decision;
}

/** What can be said when the extraction failed: a bare period carries the search alone, all else asks back. */
function withoutExtraction(query: string, context: QueryContext, error: unknown): SearchPlanDecision {
  const certain = completeCalendarDefault(query, completeCatalogEntities(query, EMPTY_INTENT, context));
  if (calendarDefault(query)) {
    const decision = resolveIntent(query, completeDocumentSubject(query, certain), context);
    if (decision.status !== 'clarify') return decision;
  }
  const failureCode = failureCodeOf(error);
  const isUnderstood = failureCode === 'unbound_condition' || failureCode === 'invalid_date_intent';
  return {
    status: 'clarify',
    reason: isUnderstood
      ? failureCode
      : lacksCurrency(query)
        ? 'ambiguous_amount'
        : 'query_extraction_unavailable',
    fallbackPlan: validatedFallbackPlan(query, certain, context),
    fallback: SEARCH_WORDS,
    validation: { mode: 'typed-schema', failureCode },
  };
}

function failureCodeOf(error: unknown): string {
  if (!(error instanceof Error)) return 'model_error';
  if ('code' in error && typeof error.code === 'string' && KNOWN_FAILURES.has(error.code)) return error.code;
  return error.name === 'TimeoutError' ? 'query_timeout' : 'model_error';
}

import type { SearchPlanDecision, SearchQueryPlan } from '../../domain/search-query-plan/search-plan.ts';
import type { QueryPlanner } from './query-planner.ts';

/** What one planner made of a search, in the form in which planners are compared. */
export interface PlanSummary {
  readonly status: SearchPlanDecision['status'];
  readonly reason: string | null;
  readonly failureCode: string | null;
  readonly plan:
    | (Pick<SearchQueryPlan, 'predicates' | 'scope' | 'sort' | 'operation' | 'phrases'> & {
        readonly content: string;
      })
    | null;
  readonly appliedFilters: readonly unknown[];
  readonly unresolved: readonly unknown[];
}

export interface PlanComparison {
  readonly primary: PlanSummary;
  readonly candidate: PlanSummary | null;
  readonly statusMatch: boolean;
  readonly planMatch: boolean;
  /** What differs, by name. */
  readonly differences: readonly string[];
  readonly candidateError?: string;
  readonly candidateFailureCode?: string;
  readonly candidateModelCalls?: number;
}

export interface ShadowPlannerOptions {
  /** Its decision is the answer. */
  readonly primaryPlanner: QueryPlanner;
  /** Runs after it on the same search, and is only watched. */
  readonly candidatePlanner: QueryPlanner;
  readonly getModelCallCount?: () => number;
  readonly onComparison?: (comparison: PlanComparison) => void;
}

const COMPARED = ['predicates', 'content', 'scope', 'sort', 'operation', 'phrases'] as const;

/** Tries another planner on real searches without anybody noticing. */
export function createShadowQueryPlanner(options: ShadowPlannerOptions): QueryPlanner {
  const { primaryPlanner, candidatePlanner, getModelCallCount, onComparison = () => {} } = options;
  if (typeof primaryPlanner !== 'function' || typeof candidatePlanner !== 'function')
    throw new TypeError('Both primary and candidate planners are required');
  return async (request) => {
    const decision = await primaryPlanner(request);
    const callsBefore = getModelCallCount?.() ?? 0;
    let comparison: PlanComparison;
    try {
      comparison = compareQueryPlans(decision, await candidatePlanner(request));
    } catch (error) {
      request.signal?.throwIfAborted();
      comparison = failedComparison(decision, error as { readonly code?: string; readonly name?: string });
    }
    const calls = getModelCallCount && Math.max(0, getModelCallCount() - callsBefore);
    onComparison({ ...comparison, ...(calls !== undefined && { candidateModelCalls: calls }) });
    return decision;
  };
}

export function planSummary(decision: SearchPlanDecision): PlanSummary {
  const { status, reason = null } = decision as SearchPlanDecision & { readonly reason?: string };
  const validation = 'validation' in decision ? decision.validation : undefined;
  const plan = 'plan' in decision ? decision.plan : 'fallbackPlan' in decision ? decision.fallbackPlan : null;
  return {
    status,
    reason,
    failureCode: validation && 'failureCode' in validation ? validation.failureCode : null,
    plan: plan
      ? {
          content: plan.text,
          predicates: plan.predicates,
          scope: plan.scope,
          sort: plan.sort,
          operation: plan.operation,
          phrases: plan.phrases,
        }
      : null,
    appliedFilters: validation && 'appliedFilters' in validation ? validation.appliedFilters : [],
    unresolved: 'unresolved' in decision ? (decision.unresolved ?? []) : [],
  };
}

/** The order within lists says nothing. */
export function compareQueryPlans(
  primaryDecision: SearchPlanDecision,
  candidateDecision: SearchPlanDecision,
): PlanComparison {
  const [primary, candidate] = [planSummary(primaryDecision), planSummary(candidateDecision)];
  const statusMatch = primary.status === candidate.status;
  const differences: string[] = statusMatch ? [] : ['status'];
  const [ours, theirs] = [primary.plan, candidate.plan];
  if (ours && theirs) differences.push(...COMPARED.filter((name) => !isSame(ours[name], theirs[name])));
  else if (ours || theirs) differences.push('plan');
  if (!isSame(primary.unresolved, candidate.unresolved)) differences.push('unresolved');
  return {
    primary,
    candidate,
    statusMatch,
    planMatch: differences.length === 0,
    differences,
    ...(candidate.failureCode && { candidateFailureCode: candidate.failureCode }),
  };
}

function failedComparison(
  decision: SearchPlanDecision,
  { code, name }: { readonly code?: string; readonly name?: string },
): PlanComparison {
  return {
    primary: planSummary(decision),
    candidate: null,
    statusMatch: false,
    planMatch: false,
    differences: ['candidate_error'],
    candidateError: code || name || 'candidate_planner_error',
  };
}

const isSame = (left: unknown, right: unknown): boolean => canonical(left) === canonical(right);

function canonical(value: unknown): string {
  if (Array.isArray(value)) return `[${value.map(canonical).sort().join()}]`;
  if (typeof value !== 'object' || value === null) return JSON.stringify(value) ?? '';
  const members = Object.entries(value).map(
    ([name, member]) => `${JSON.stringify(name)}:${canonical(member)}`,
  );
  return `{${members.sort().join()}}`;
}

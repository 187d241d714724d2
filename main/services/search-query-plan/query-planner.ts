import type { SearchIntent } from '../../domain/search-query-plan/contract.ts';
import type { QueryContext, SearchPlanDecision } from '../../domain/search-query-plan/search-plan.ts';

export interface PlannerRequest {
  /** As the person typed it. */
  readonly query: string;
  /** Without `now` and `timezone` the computer's own are taken. */
  readonly context: Omit<QueryContext, 'now' | 'timezone'> & Partial<Pick<QueryContext, 'now' | 'timezone'>>;
  readonly signal?: AbortSignal | undefined;
}

/**
 * Turns one search into a plan, a question back or a refusal. Whatever fails on the way is answered as a
 * question back; only a cancellation rejects, with the signal's reason.
 */
export type QueryPlanner = (request: PlannerRequest) => Promise<SearchPlanDecision>;

/** What the local model is asked: to fill one small schema with values from the search. */
export interface SearchCompletionRequest {
  readonly promptCacheProfile: 'search';
  readonly systemPrompt: string;
  readonly prompt: string;
  /** The answer must satisfy this JSON schema. */
  readonly responseSchema: object;
  readonly maxTokens: number;
  /** For whoever carries the request out; it is not part of what crosses to another thread. */
  readonly signal?: AbortSignal | undefined;
}

/** Answers the JSON text of one value, or the value itself; rejects when there is no model or no answer. */
export type SearchCompletion = (request: SearchCompletionRequest) => Promise<unknown>;

/** What reads the conditions of a search. */
export interface ExtractorOptions {
  readonly context: QueryContext & {
    /** The whole search as typed. */
    readonly query: string;
  };
  /** Null without a model: then only what the rules settle alone is understood. */
  readonly complete: SearchCompletion | null;
}

/**
 * Reads the conditions of a search. `createPreviewExtractor` of `search-extractor.ts` makes one from the
 * options above; `createDiscoveryFirstPlanner` of `discovery-first-planner.ts` makes the planner from it.
 */
export type QueryExtractor = (
  query: string,
  options: { readonly signal?: AbortSignal | undefined },
) => Promise<SearchIntent>;

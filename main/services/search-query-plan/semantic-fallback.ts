import type { FallbackRecord, SearchCoverage } from '@korvano/shared/search/unified-search.ts';
import { errandSpan, unsafeRequest } from '../../domain/search-query-plan/coverage.ts';
import type { SearchQueryPlan } from '../../domain/search-query-plan/search-plan.ts';
import { EXECUTABLE_STATUSES, type SearchEngineResult, withResult } from './engine-result.ts';
import type { EvidenceRepository } from './evidence-repository.ts';
import { findAmong, type WordSearch } from './word-search.ts';

export interface FallbackOptions {
  readonly query: string;
  /** The answer that is not good enough. */
  readonly result: SearchEngineResult;
  readonly reason: FallbackRecord['reason'];
  readonly repository: EvidenceRepository;
  readonly wordSearch?: WordSearch | undefined;
  readonly signal?: AbortSignal | undefined;
}

const MAX_QUERY_LENGTH = 1000;
const FINAL_REASONS: ReadonlySet<string | undefined> = new Set([
  'outside_read_only_search',
  'query_limit',
  'vault_locked',
]);

/** Whether the words of a search may be looked for although it was not understood or found nothing. */
export function canUseSemanticFallback(
  query: string,
  { reason }: { readonly reason?: string | undefined },
): boolean {
  return (
    query.length <= MAX_QUERY_LENGTH &&
    /[\p{L}\p{N}]/u.test(query) &&
    !unsafeRequest(query) &&
    !FINAL_REASONS.has(reason)
  );
}

/**
 * Searches for the whole query among the documents that fulfil what was understood beyond doubt. The answer says that it is
 * approximate, and that the other conditions were left out. Where nothing may stand in, the result stays as it is.
 */
export async function semanticFallback(options: FallbackOptions): Promise<SearchEngineResult> {
  const { result, reason, repository, wordSearch, signal } = options;
  signal?.throwIfAborted();
  if (!canUseSemanticFallback(options.query, result)) return result;
  const query = options.query.slice(errandSpan(options.query)?.end ?? 0).trim();
  const understood = result.plan ?? result.fallbackPlan;
  const plan: SearchQueryPlan = {
    version: 1,
    scope: understood?.scope ?? 'active',
    predicates: repository.decidable(understood?.predicates ?? []),
    text: query,
    phrases: understood?.phrases ?? [],
    operation: 'list',
    sort: 'relevance',
  };
  const record: FallbackRecord = {
    reason,
    originalStatus: result.status,
    originalReason: result.reason ?? '',
    notUnderstood: (result.unresolved ?? []).flatMap((cue) => (typeof cue === 'string' ? [] : [cue.text])),
    approximate: true,
    attempted: true,
  };
  const coverage: SearchCoverage = { ...result.coverage, unresolvedConditionsApplied: false };
  const request = { ...options, query, plan, record, coverage };
  if (wordSearch) return searchByWords(request, wordSearch);
  return withResult(result, {
    coverage: { ...coverage, semantic: 'not_configured' },
    semanticFallback: { ...record, attempted: false },
  });
}

interface PreparedFallback extends FallbackOptions {
  readonly plan: SearchQueryPlan;
  readonly record: FallbackRecord;
  readonly coverage: SearchCoverage;
}

async function searchByWords(
  { query, result, repository, signal, plan, record, coverage }: PreparedFallback,
  search: WordSearch,
): Promise<SearchEngineResult> {
  const allowedIds = repository.selectsEverything(plan) ? null : repository.select(plan);
  if (allowedIds?.length === 0 && EXECUTABLE_STATUSES.has(result.status)) return result;
  const answer = { status: 'discovery', plan, semanticFallback: { ...record, backend: 'legacy' } } as const;
  try {
    const { hits: results, beside: possible } = await findAmong(search, repository, {
      query,
      allowedIds,
      isByMeaning: true,
    });
    signal?.throwIfAborted();
    const { reason: _, ...rest } = result;
    return withResult(rest, {
      ...answer,
      results,
      possible,
      total: results.length,
      countKind: 'ranked_candidates',
      coverage: { ...coverage, fallback: 'legacy' },
    });
  } catch {
    signal?.throwIfAborted();
    return withResult(result, {
      ...answer,
      results: [],
      total: 0,
      coverage: { ...coverage, fallback: 'unavailable' },
    });
  }
}

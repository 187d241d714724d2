import type { FallbackRecord, SearchCoverage } from '@korvano/shared/search/unified-search.ts';
import { errandSpan, unsafeRequest } from '../../domain/search-query-plan/coverage.ts';
import type { SearchQueryPlan } from '../../domain/search-query-plan/search-plan.ts';
import { SEMANTIC_FALLBACK } from '../../domain/unified-search/retrieval-config.ts';
import type { SearchHit } from '../../domain/unified-search/searchable-document.ts';
import { EXECUTABLE_STATUSES, type SearchEngineResult, withResult } from './engine-result.ts';
import type { EvidenceRepository } from './evidence-repository.ts';
import type { EmbedText } from './search-retrievers.ts';
import { findAmong, type WordSearch } from './word-search.ts';

export interface FallbackOptions {
  readonly query: string;
  /** The answer that is not good enough. */
  readonly result: SearchEngineResult;
  readonly reason: FallbackRecord['reason'];
  readonly repository: EvidenceRepository;
  readonly wordSearch?: WordSearch | undefined;
  readonly embed?: EmbedText | undefined;
  /** The query's, when it is known already. */
  readonly vector?: readonly number[] | undefined;
  /** Whether embedding the query was tried in vain. */
  readonly embeddingFailed?: boolean;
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
  const { result, reason, repository, wordSearch, embed, signal } = options;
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
  if (embed) return searchByMeaning(request, embed);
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
    const { hits: results } = await findAmong(search, repository, { query, allowedIds, isByMeaning: true });
    signal?.throwIfAborted();
    const { reason: _, ...rest } = result;
    return withResult(rest, {
      ...answer,
      results,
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

async function searchByMeaning(request: PreparedFallback, embed: EmbedText): Promise<SearchEngineResult> {
  const {
    query,
    result,
    repository,
    vector: known,
    embeddingFailed,
    signal,
    plan,
    record,
    coverage,
  } = request;
  const start = performance.now();
  const timings = () => ({ ...result.timings, semanticFallbackMs: performance.now() - start });
  const answer = { plan, countKind: 'ranked_candidates', semanticFallback: record } as const;
  try {
    if (embeddingFailed) throw new Error('The query could not be embedded.');
    const vector = known ?? (await embed(query, 'query'));
    signal?.throwIfAborted();
    const results = nearest(repository.semantic(plan, vector));
    const { reason: _, ...rest } = result;
    return withResult(rest, {
      ...answer,
      status: 'discovery',
      results,
      total: results.length,
      coverage: { ...coverage, semantic: repository.hasUsableVectors ? 'available' : 'index_empty' },
      timings: timings(),
    });
  } catch {
    signal?.throwIfAborted();
    return withResult(result, {
      ...answer,
      status: EXECUTABLE_STATUSES.has(result.status) ? result.status : 'discovery',
      results: [],
      total: 0,
      coverage: { ...coverage, semantic: 'unavailable' },
      timings: timings(),
    });
  }
}

/** Those close to the best one. Nothing backs them but their meaning. */
function nearest(hits: readonly SearchHit[]): SearchHit[] {
  const { floor, band, limit } = SEMANTIC_FALLBACK;
  const least = Math.max(floor, (hits[0]?.score ?? 0) - band);
  return hits
    .filter(({ score }) => score >= least)
    .slice(0, limit)
    .map((hit) => ({ ...hit, sources: ['semantic'] }));
}

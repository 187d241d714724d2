import { nameOfPeriod } from '../../domain/search-query-plan/date/period-names.ts';
import { normalizeQuestionForRetrieval } from '../../domain/search-query-plan/question-intent.ts';
import type {
  ExecutableDecision,
  SearchPlanDecision,
  SearchQueryPlan,
} from '../../domain/search-query-plan/search-plan.ts';
import {
  ASKS_FOR_VERSION,
  contradicts,
  versionPreference,
} from '../../domain/unified-search/document-relevance.ts';
import {
  createDualRetrievalPolicy,
  type DualRetrievalPolicy,
  type RetrievalMode,
} from '../../domain/unified-search/dual-retrieval-policy.ts';
import { INTERPRETATION_MIN_WORDS } from '../../domain/unified-search/retrieval-config.ts';
import { fuse } from '../../domain/unified-search/retrieval-policy.ts';
import type { SearchHit } from '../../domain/unified-search/searchable-document.ts';
import { groups } from '../../domain/unified-search/term-groups.ts';
import { EXECUTABLE_STATUSES, type SearchEngineResult, withResult } from './engine-result.ts';
import type { EvidenceRepository } from './evidence-repository.ts';
import type { QueryPlanner } from './query-planner.ts';
import { createSearchRetrievers, type SearchRetrievers } from './search-retrievers.ts';
import { type FallbackOptions, semanticFallback } from './semantic-fallback.ts';
import {
  type FoundByWords,
  findUndecided,
  findWords,
  NOTHING as NOTHING_FOUND,
  type WordSearch,
} from './word-search.ts';

export interface SearchEngineOptions {
  readonly repository: EvidenceRepository;
  /** Required by `search`. */
  readonly queryPlanner?: QueryPlanner;
  readonly now?: () => Date;
  /** Asks a model for the part of the text that is looked for; used only when it is enabled. */
  readonly interpret?: (
    text: string,
    options: { readonly signal?: AbortSignal | undefined },
  ) => Promise<unknown>;
  readonly enableInterpretation?: boolean;
  /** Ranks in place of the engine's own way. */
  readonly retrievalPolicy?: RetrievalMode;
  /** Without it only names, numbers and details are found. */
  readonly wordSearch?: WordSearch | undefined;
  readonly retrievers?: SearchRetrievers;
}

export interface ExecutionOptions {
  readonly signal?: AbortSignal | undefined;
  /** When the search began, as `performance.now()` tells it. */
  readonly start?: number;
  /** Only the words count, as they stand, and nothing stands in for an empty answer. */
  readonly keywordsOnly?: boolean;
}

interface Execution extends ExecutionOptions {
  readonly query: string;
  readonly plan: SearchQueryPlan;
  readonly start: number;
}

const MAX_QUERY_LENGTH = 1000;
/** So many of the best are read for what they deny. */
const LOOKED_INTO = 20;
const NOTHING = {
  route: 'unresolved',
  results: [],
  coverage: { semantic: 'not_configured' },
  timings: {},
  modelUsed: false,
  provenance: 'none',
} as const;

/**
 * Carries out one search after another over documents in memory: it has the query planned, takes the way that the plan asks
 * for, and lets another search stand in where the plan failed or found nothing. It keeps nothing between searches.
 *
 * What fails on the way is told in the answer. Only a cancellation rejects, with the signal's reason.
 */
export class SearchEngine {
  readonly #options: SearchEngineOptions;
  readonly #retrievers: SearchRetrievers;
  readonly #policy: DualRetrievalPolicy | null;

  constructor(options: SearchEngineOptions) {
    this.#options = options;
    this.#retrievers = options.retrievers ?? createSearchRetrievers(options);
    this.#policy = options.retrievalPolicy ? createDualRetrievalPolicy(options.retrievalPolicy) : null;
  }

  /** Searches for what the person means. */
  async search(
    query: string,
    { signal }: { readonly signal?: AbortSignal } = {},
  ): Promise<SearchEngineResult> {
    signal?.throwIfAborted();
    const start = performance.now();
    const { queryPlanner, repository, now = () => new Date() } = this.#options;
    if (!queryPlanner) throw new Error('A validated query planner is required');
    let decision: SearchPlanDecision;
    try {
      decision = await queryPlanner({ query, context: { ...repository.names, now: now() }, signal });
    } catch {
      signal?.throwIfAborted();
      decision = { status: 'clarify', reason: 'query_extraction_unavailable' };
    }
    return this.execute(query, decision, { signal, start });
  }

  /** Searches for the words as they stand, which a person has to ask for. */
  async searchWords(
    query: string,
    { signal, confirmed = false }: { readonly signal?: AbortSignal; readonly confirmed?: boolean } = {},
  ): Promise<SearchEngineResult> {
    signal?.throwIfAborted();
    const refuse = (reason: string) => withResult({ ...NOTHING, status: 'unsupported' }, { reason });
    if (!confirmed) return refuse('explicit_user_action_required');
    if (!query.trim() || query.length > MAX_QUERY_LENGTH) return refuse('query_limit');
    const plan: SearchQueryPlan = {
      version: 1,
      scope: 'active',
      predicates: [],
      text: query,
      phrases: [],
      operation: 'list',
      sort: 'relevance',
    };
    return this.execute(query, { status: 'discovery', plan }, { signal, keywordsOnly: true });
  }

  /** Carries out what was decided already. */
  async execute(
    query: string,
    decision: SearchPlanDecision | Pick<ExecutableDecision, 'status' | 'plan'>,
    options: ExecutionOptions = {},
  ): Promise<SearchEngineResult> {
    const semantic = this.#options.wordSearch ? 'not_needed' : 'not_configured';
    const begun: SearchEngineResult = { ...NOTHING, ...decision, coverage: { semantic } };
    if (!('plan' in decision) || !EXECUTABLE_STATUSES.has(decision.status))
      return options.keywordsOnly ? begun : this.#fallBack(begun, 'unresolved_query', { ...options, query });

    const { plan } = decision;
    const execution: Execution = { ...options, query, plan, start: options.start ?? performance.now() };
    const result = withResult(begun, {
      coverage: { ...begun.coverage, ...this.#policy?.coverage(plan, this.#options.repository) },
    });
    const isAboutDetails =
      decision.status !== 'discovery' || (plan.predicates.length > 0 && groups(plan.text).length === 0);
    if (isAboutDetails) return this.#selectByDetails(result, execution);
    const named = await this.#retrievers.exact(execution);
    options.signal?.throwIfAborted();
    return named?.isAll
      ? this.#answerExactly(result, named.hits, execution)
      : this.#rank(result, execution, named?.hits);
  }

  async #selectByDetails(result: SearchEngineResult, execution: Execution): Promise<SearchEngineResult> {
    const { hits, total } = await this.#retrievers.metadata(execution);
    const selected = { route: 'metadata', results: hits, total, countKind: 'exact_metadata' } as const;
    return this.#finish(withResult(result, selected), execution);
  }

  #answerExactly(
    result: SearchEngineResult,
    hits: readonly SearchHit[],
    execution: Execution,
  ): SearchEngineResult | Promise<SearchEngineResult> {
    const { byId } = this.#options.repository;
    const answer = withResult(result, {
      route: 'exact_lookup',
      results: this.#eligible(hits, execution.plan),
      countKind: 'literal_matches',
      coverage: {
        ...result.coverage,
        semantic: 'not_needed',
        pendingDocuments: hits.filter(({ id }) => byId.get(id)?.extractionState === 'pending').length,
      },
      timings: { totalMs: performance.now() - execution.start },
    });
    return hits.length > 0 || execution.keywordsOnly
      ? answer
      : this.#fallBack(answer, 'no_results', execution);
  }

  /** What bears the very name comes first. */
  async #rank(
    begun: SearchEngineResult,
    execution: Execution,
    named: readonly SearchHit[] = [],
  ): Promise<SearchEngineResult> {
    const { signal, keywordsOnly } = execution;
    const narrowed = await this.#interpret(begun, execution);
    const text = keywordsOnly ? narrowed.text : normalizeQuestionForRetrieval(narrowed.text);
    const plan = { ...execution.plan, text };
    const words = await this.#findByWords(plan, { isByMeaning: !keywordsOnly, signal });
    // Those that hold only some of the words are no answer while others may be found.
    const found = words.isLoose ? [] : this.#order(this.#eligible(words.hits, plan), plan);
    const beside = words.isLoose ? [] : this.#eligible(words.beside, plan);
    const contrary = this.#contrary(found, plan);
    const results = first(named, without(found, contrary));
    const result = withResult(begun, {
      ...narrowed.changes,
      route: 'ranked',
      results,
      possible: without([...contrary, ...beside], named),
      countKind: 'ranked_candidates',
      coverage: {
        ...begun.coverage,
        ...(words.semantic && { semantic: words.semantic }),
      },
    });
    return this.#finish(result, execution);
  }

  /** Where no paper has all of the words, the name of the period tells one from the other as they do. */
  async #findByWords(
    plan: SearchQueryPlan,
    options: Omit<Parameters<SearchRetrievers['keyword']>[0], 'plan'>,
  ): Promise<FoundByWords> {
    const found = await this.#retrievers.keyword({ plan, ...options });
    const period = plan.period ? nameOfPeriod(plan.period) : '';
    const isToldByAll = found.hits.some(
      ({ source, saidInstead }) => source === 'keyword' && !saidInstead?.size,
    );
    if (!period || isToldByAll) return found;
    return this.#retrievers.keyword({ plan: { ...plan, text: `${plan.text} ${period}` }, ...options });
  }

  /** Of the best those that have the words and say that they aren't meant. */
  #contrary(found: readonly SearchHit[], { text, phrases }: SearchQueryPlan): readonly SearchHit[] {
    if (phrases.length > 0 || found.length < 2) return [];
    const { repository } = this.#options;
    const best = repository.find(found.slice(0, LOOKED_INTO).map(({ id }) => id));
    const contrary = new Set(best.filter(contradicts(text)).map(({ id }) => id));
    return contrary.size > 0 ? found.filter(({ id }) => contrary.has(id)) : [];
  }

  #order(found: readonly SearchHit[], plan: SearchQueryPlan): readonly SearchHit[] {
    const { repository } = this.#options;
    if (this.#policy) return this.#policy.rank(found, [], plan, repository);
    const ranked = fuse(found, []);
    if (ASKS_FOR_VERSION.test(plan.text)) repository.readVersionsOf(ranked);
    return first(versionPreference(ranked, plan.text, repository.byId), ranked);
  }

  /** Only a part of the text itself may take its place. */
  async #interpret(
    { modelUsed }: SearchEngineResult,
    { plan, signal, keywordsOnly }: Execution,
  ): Promise<{
    readonly text: string;
    readonly changes: Pick<SearchEngineResult, 'modelUsed' | 'interpretation'>;
  }> {
    const { interpret, enableInterpretation } = this.#options;
    const { text, phrases } = plan;
    const isLong = text.trim().split(/\s+/).length >= INTERPRETATION_MIN_WORDS;
    if (keywordsOnly || !interpret || !enableInterpretation || phrases.length > 0 || !isLong)
      return { text, changes: { modelUsed } };
    try {
      const part = await interpret(text, { signal });
      signal?.throwIfAborted();
      if (typeof part === 'string' && part.trim() && text.includes(part))
        return { text: part, changes: { modelUsed: true } };
      return { text, changes: { modelUsed, interpretation: 'rejected_not_source_span' } };
    } catch {
      signal?.throwIfAborted();
      return { text, changes: { modelUsed, interpretation: 'unavailable' } };
    }
  }

  async #finish(result: SearchEngineResult, execution: Execution): Promise<SearchEngineResult> {
    const found = this.#finished(await this.#putPeriodFirst(result, execution), execution);
    if (execution.keywordsOnly) return found;
    const beside = found.possible ?? [];
    const possible = first(beside, await this.#findPossible(execution));
    const finished = withResult(found, { possible });
    if (this.#options.repository.isUndecidable(execution.plan))
      return this.#addWhatWordsFind(finished, execution);
    return finished.results.length + possible.length > 0
      ? finished
      : this.#fallBack(finished, 'no_results', execution);
  }

  /** Those issued in the period that the search names, then those that speak of it. */
  async #putPeriodFirst(
    result: SearchEngineResult,
    { plan, signal }: Execution,
  ): Promise<SearchEngineResult> {
    const { repository, wordSearch } = this.#options;
    const { period } = plan;
    if (!period || result.results.length < 2) return result;
    const issued = new Set(repository.select({ ...plan, predicates: [period] }));
    const text = `${plan.text} ${nameOfPeriod(period)}`;
    const speaking =
      wordSearch && text.trim() !== plan.text
        ? await findWords(wordSearch, repository, { ...plan, text })
        : NOTHING_FOUND;
    signal?.throwIfAborted();
    const named = new Set(speaking.isLoose ? [] : speaking.hits.map(({ id }) => id));
    const placeOf = ({ id }: SearchHit) => (issued.has(id) ? 0 : named.has(id) ? 1 : 2);
    return withResult(result, {
      results: result.results.toSorted((one, other) => placeOf(one) - placeOf(other)),
    });
  }

  /** What a document does not tell hides it from nobody who typed its words. */
  async #findPossible({ plan, query, signal }: Execution): Promise<readonly SearchHit[]> {
    const { repository, wordSearch } = this.#options;
    const possible = wordSearch && (await findUndecided(wordSearch, repository, plan, query).catch(() => []));
    signal?.throwIfAborted();
    return possible ?? [];
  }

  /** Not every document has been looked at for what the conditions ask: meanwhile the words find others. */
  async #addWhatWordsFind(result: SearchEngineResult, execution: Execution): Promise<SearchEngineResult> {
    const byWords = await this.#fallBack(result, 'unexamined_documents', execution);
    if (byWords === result) return result;
    const known = new Set(result.results.map(({ id }) => id));
    const results = [...result.results, ...byWords.results.filter(({ id }) => !known.has(id))];
    return withResult(byWords, { results, total: results.length });
  }

  #finished(result: SearchEngineResult, { plan, signal, start }: Execution): SearchEngineResult {
    signal?.throwIfAborted();
    const { repository } = this.#options;
    return withResult(result, {
      results: this.#eligible(result.results, plan),
      coverage: { ...result.coverage, pendingDocuments: repository.countPending(plan) },
      timings: { ...result.timings, totalMs: performance.now() - start },
    });
  }

  #eligible(hits: readonly SearchHit[], plan: SearchQueryPlan): readonly SearchHit[] {
    return this.#policy?.eligibleHits(hits, plan, this.#options.repository) ?? hits;
  }

  #fallBack(
    result: SearchEngineResult,
    reason: FallbackOptions['reason'],
    { query, signal }: ExecutionOptions & { readonly query: string },
  ): Promise<SearchEngineResult> {
    return semanticFallback({ ...this.#options, query, result, reason, signal });
  }
}

/** Those that are meant first, and nobody hidden by them. */
function first(meant: readonly SearchHit[], ranked: readonly SearchHit[]): readonly SearchHit[] {
  if (meant.length === 0 || meant === ranked) return ranked;
  return [...meant, ...without(ranked, meant)];
}

function without(hits: readonly SearchHit[], others: readonly SearchHit[]): readonly SearchHit[] {
  if (others.length === 0) return hits;
  const ids = new Set(others.map(({ id }) => id));
  return hits.filter(({ id }) => !ids.has(id));
}

import type { SearchQueryPlan } from '../../domain/search-query-plan/search-plan.ts';
import { compareIds } from '../../domain/unified-search/retrieval-policy.ts';
import type { SearchableDocument, SearchHit } from '../../domain/unified-search/searchable-document.ts';
import type { EvidenceRepository } from './evidence-repository.ts';
import type { ExactAnswer } from './exact-lookup.ts';
import { type FoundByWords, findWords, NOTHING, type WordSearch } from './word-search.ts';

export interface RetrieverRequest {
  readonly plan: SearchQueryPlan;
  readonly signal?: AbortSignal | undefined;
}

export interface MetadataAnswer {
  readonly total: number;
  readonly hits: readonly SearchHit[];
}

/** One for each kind of evidence. All reject with the signal's reason once it has fired. */
export interface SearchRetrievers {
  /** Everything that fulfils the plan's conditions. */
  metadata(request: RetrieverRequest): Promise<MetadataAnswer>;
  /** What the text names; null when it names no file and no number. */
  exact(request: RetrieverRequest): Promise<ExactAnswer | null>;
  /** With `isByMeaning` also what says the same in other words, where a model can tell. */
  keyword(request: RetrieverRequest & { readonly isByMeaning?: boolean }): Promise<FoundByWords>;
}

const UNDATED = '9999';

export function createSearchRetrievers({
  repository,
  wordSearch,
}: {
  readonly repository: EvidenceRepository;
  readonly wordSearch?: WordSearch | undefined;
}): SearchRetrievers {
  return {
    async metadata({ plan, signal }) {
      signal?.throwIfAborted();
      const ids =
        plan.sort === 'expiryAscending' ? soonestFirst(repository, plan) : repository.select(plan).toSorted();
      const hits = ids.map((id): SearchHit => ({ id, score: 0, source: 'metadata', evidence: null }));
      return { total: hits.length, hits };
    },

    async exact({ plan, signal }) {
      signal?.throwIfAborted();
      return repository.exact(plan);
    },

    async keyword({ plan, isByMeaning, signal }) {
      signal?.throwIfAborted();
      // Whatever stands in for an empty answer asks once more, and tells when that fails too.
      const found =
        wordSearch && (await findWords(wordSearch, repository, plan, isByMeaning).catch(() => NOTHING));
      signal?.throwIfAborted();
      return found ?? NOTHING;
    },
  };
}

function soonestFirst(repository: EvidenceRepository, plan: SearchQueryPlan): string[] {
  const expiryOf = ({ dates }: SearchableDocument) => dates.expiry || UNDATED;
  return repository
    .find(repository.select(plan))
    .toSorted((a, b) => {
      const [earlier, later] = [expiryOf(a), expiryOf(b)];
      return earlier === later ? compareIds(a, b) : earlier < later ? -1 : 1;
    })
    .map(({ id }) => id);
}

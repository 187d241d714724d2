import type { SearchDocumentDto, SearchFacets } from '@korvano/shared/search/search-results.ts';
import type {
  Provenance,
  UnifiedResultDocument,
  UnifiedSearchPage,
} from '@korvano/shared/search/unified-search.ts';
import { cutText } from '@korvano/shared/text/cut-text.ts';
import { cleanText } from '@korvano/shared/text/text-forms.ts';
import { matchStrength, sourcesOf } from '../../domain/unified-search/match-strength.ts';
import type { SearchHit } from '../../domain/unified-search/searchable-document.ts';
import type { SearchEngineResult } from './engine-result.ts';

const SNIPPET_MAX_CHARS = 420;

/** Why a document stands in the answer, for the person. */
export function matchReasons(hit: SearchHit): string[] {
  if (hit.source === 'metadata') return ['Metadata filter match'];
  if (hit.source === 'exact') return ['Exact identifier match'];
  return sourcesOf(hit).map((source) =>
    source === 'semantic' ? 'Semantic evidence match' : 'Text evidence match',
  );
}

export function toResultDocument(
  hit: SearchHit,
  {
    dto,
    deletedAt,
    paymentDueDate,
    isPossible,
    provenance,
  }: Pick<UnifiedResultDocument, 'deletedAt' | 'paymentDueDate' | 'isPossible'> & {
    readonly dto: SearchDocumentDto;
    readonly provenance: Provenance;
  },
): UnifiedResultDocument {
  // Many times faster than to spread the one into the other.
  return Object.assign({}, dto, matchStrength(hit, isPossible ? 'approximate' : provenance), {
    deletedAt,
    paymentDueDate,
    isPossible,
    searchScore: hit.score,
    matchDecision: 'match' as const,
    matchReasons: matchReasons(hit),
    searchSnippet: cutText(cleanText(hit.evidence?.text), SNIPPET_MAX_CHARS),
    searchSources: sourcesOf(hit),
    saidInstead: Array.from(hit.saidInstead ?? [], ([typed, said]) => ({ typed, said })),
  });
}

/** What leaves the worker of an answer: nothing of the documents that were only looked at. */
export function buildPage({
  result,
  results,
  facets,
  offset,
  ids,
  possible,
  wordSearch,
}: {
  readonly result: SearchEngineResult & Pick<UnifiedSearchPage, 'status' | 'plan'>;
  /** The documents of the page alone. */
  readonly results: readonly UnifiedResultDocument[];
  readonly facets: SearchFacets;
  readonly offset: number;
  readonly ids: readonly string[];
  readonly possible: number;
  readonly wordSearch: boolean;
}): Omit<UnifiedSearchPage, 'previewOnly'> {
  const { status, plan, validation, coverage, countKind, provenance, route, semanticFallback, timings } =
    result;
  const { contentAlone } = result;
  return {
    status,
    wordSearch,
    plan,
    ...(validation && { validation }),
    coverage,
    ...(countKind && { countKind }),
    provenance,
    route,
    ...(semanticFallback && { semanticFallback }),
    ...(contentAlone && { contentAlone }),
    timings,
    results,
    ids,
    total: ids.length,
    possible,
    hasMore: offset + results.length < ids.length + possible,
    facets,
  };
}

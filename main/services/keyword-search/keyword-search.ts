import type {
  HitDiagnostics,
  KeywordResultDocument,
  KeywordResultPage,
  KeywordSearchDiagnostics,
} from '@korvano/shared/search/search-results.ts';
import { scopesAt, withoutScopeFilter } from '../../domain/keyword-search/document-filter.ts';
import { BY_FILTERS, BY_NOTHING } from '../../domain/keyword-search/match-contract.ts';
import { sortDecoratedResults } from '../../domain/keyword-search/result-order.ts';
import { scopeOf } from '../../domain/keyword-search/search-document-filters.ts';
import { buildFacets, countAlike } from '../../domain/keyword-search/search-facets.ts';
import { classifySearchQuery, parseSearchText } from '../../domain/keyword-search/search-query.ts';
import { getSearchRankingProfile } from '../../domain/keyword-search/search-ranking-profile.ts';
import type { DatabaseHandle } from '../../store/db/database-handle.ts';
import { documentHits } from '../../store/search/document-hits.ts';
import { type DocumentWords, documentWords } from '../../store/search/document-words.ts';
import {
  type ListedDocuments,
  type ListedEntry,
  listedDocuments,
} from '../../store/search/listed-documents.ts';
import { documentChooser } from './chosen-documents.ts';
import { findDocuments } from './find-documents.ts';
import { openResults } from './open-results.ts';
import type { PreparedSearch } from './prepared-search.ts';
import type { Ranking } from './rank-results.ts';

const NO_WORDS = 'The search had no words to match on.';
const RECENT_DOCUMENTS = 10;

/** Prepares a connection for searches. Each runs from beginning to end without a pause. */
export function createKeywordSearch(
  db: DatabaseHandle,
  readDocuments: () => ListedDocuments = listedDocuments(db),
  index: DocumentWords = documentWords(db),
): (search: PreparedSearch) => KeywordResultPage {
  const hits = documentHits(db);
  return (search) => {
    const { query, meaning } = search;
    const listed = readDocuments();
    const vault = { hits, index, listed };
    const parsed = parseSearchText(query);
    const profile = classifySearchQuery(parsed);
    const passes = documentChooser({ ...search, filters: withoutScopeFilter(search.filters) });
    const describe = (more: Partial<KeywordSearchDiagnostics>): KeywordSearchDiagnostics => ({
      ...diagnosticsOf(search, profile.mode),
      ...more,
    });

    if (!parsed.source) {
      const documents = passes ? listed.documents.filter(passes) : listed.documents;
      const newest = new Set(documents.slice(0, RECENT_DOCUMENTS).map(({ id }) => id));
      return toPage(search, listed, documents, null, describe({}), (page) =>
        openResults(vault, page, {
          decide: () => (passes || scopeOf(search.filters) ? BY_FILTERS : BY_NOTHING),
          reasonsOf: ({ id }) => [newest.has(id) ? 'Recent document' : 'Indexed metadata'],
        }),
      );
    }
    if (parsed.terms.length === 0)
      return toPage(
        search,
        listed,
        [],
        null,
        describe({ lexicalMode: 'no-terms', chunkLexicalMode: 'no-terms', lexicalError: NO_WORDS }),
        () => [],
      );

    const { found, ranked, damage } = findDocuments(vault, { search, parsed, profile, passes });
    const [first, ...later] = found.stages;
    return toPage(
      search,
      listed,
      ranked.documents,
      ranked.best,
      describe({
        ...(damage !== undefined && { lexicalMode: 'fallback', lexicalError: damage }),
        queryMode: found.lane.key,
        relaxed: later.length > 0,
        relaxationStages: found.stages,
        fuzzyMatchCount: found.corrections.size > 0 ? found.matching.length : 0,
        matchRejected: { lowConfidence: found.rejected },
        semanticRejected: { document: 0, chunk: 0, lowConfidenceOnly: ranked.rejectedByMeaning },
        candidateCounts: {
          keyword: first?.matches ?? 0,
          chunkKeyword: 0,
          semantic: meaning?.documents.length ?? 0,
          filtered: ranked.documents.length,
        },
      }),
      (page) => openResults(vault, page, ranked.describe),
    );
  };
}

/** The scope comes last, so that what each of them would show is counted over the same documents. */
function toPage(
  { filters, sort, limit, offset, now }: PreparedSearch,
  { facetValues }: ListedDocuments,
  found: readonly ListedEntry[],
  best: Ranking['best'] | null,
  diagnostics: KeywordSearchDiagnostics,
  open: (page: readonly ListedEntry[]) => readonly KeywordResultDocument[],
): KeywordResultPage {
  const scope = scopeOf(filters);
  const isInScope = scopesAt(now);
  const ofScope = (documents: readonly ListedEntry[]) =>
    scope ? documents.filter((document) => isInScope(document, scope)) : documents;
  const inScope = ofScope(found);
  const end = offset + limit;
  const inOrder =
    sort === 'relevance' && best
      ? ofScope(best(scope ? found.length : end))
      : sortDecoratedResults(inScope, sort);
  const page = inOrder.slice(offset, end);
  const searchDiagnostics = hitDiagnosticsOf(diagnostics);
  return {
    results: open(page).map((hit) => Object.assign(hit, { searchDiagnostics })),
    total: inScope.length,
    offset,
    limit,
    hasMore: offset + page.length < inScope.length,
    facets: buildFacets(
      countAlike(inScope, facetValues, now),
      now,
      scope ? countAlike(found, facetValues, now) : undefined,
    ),
    diagnostics,
  };
}

const hitDiagnosticsOf = (diagnostics: KeywordSearchDiagnostics): HitDiagnostics => ({
  semanticUnavailable: diagnostics.semanticUnavailable,
  semanticError: diagnostics.semanticError,
  lexicalMode: diagnostics.lexicalMode,
  lexicalError: diagnostics.lexicalError,
  chunkLexicalMode: diagnostics.chunkLexicalMode,
  chunkLexicalError: diagnostics.chunkLexicalError,
});

function diagnosticsOf(
  { query, meaning, meaningDiagnostics }: PreparedSearch,
  mode: string,
): KeywordSearchDiagnostics {
  const { id, semanticThresholds } = getSearchRankingProfile(meaning?.model);
  return {
    semanticUnavailable: false,
    semanticError: '',
    semanticSkippedReason: '',
    semanticQueryExpanded: false,
    semanticThresholds,
    semanticRejected: { document: 0, chunk: 0, lowConfidenceOnly: 0 },
    spellingSuggestion: '',
    ...meaningDiagnostics,
    lexicalMode: query.trim() ? 'fts' : 'none',
    lexicalError: '',
    chunkLexicalMode: query.trim() ? 'fts' : 'none',
    chunkLexicalError: '',
    queryMode: 'all',
    relaxed: false,
    relaxationStages: [],
    fuzzyMatchCount: 0,
    rankingProfile: id,
    queryProfile: mode,
    matchRejected: { lowConfidence: 0 },
  };
}

import type { AppliedFilter, Cue, SearchPlanDecision, SearchQueryPlan } from './search-plan.ts';
import type {
  SearchFacets,
  SearchPageDiagnostics,
  SearchResultDocument,
  SearchResultPage,
} from './search-results.ts';

/**
 * What the window gets for a search in a person's own words. `diagnostics.unifiedSearch` tells how it was understood:
 *
 * - `status` "discovery", "structured" or "browse": it was carried out. `validation.appliedFilters` names each condition
 *   with the words that said it, and `provenance` how far the answer can be trusted: with "approximate" the words alone
 *   were searched, and conditions were left out.
 * - "clarify": it could not be understood and nothing was found by its words either; `choices` are names that it may mean,
 *   and `fallback` offers to search for the words as they stand (`searchWords` and `confirmed` of the request).
 * - "unsupported": no search, or not now; `reason` says why.
 * - "cancelled": a newer search of the window, a lock or the window itself ended it. Show nothing of it.
 */
export interface UnifiedSearchDiagnostics extends SearchPageDiagnostics {
  readonly unifiedSearch: UnifiedSearchAnswer;
}

export type UnifiedResultPage = SearchResultPage<UnifiedResultDocument, UnifiedSearchDiagnostics>;

export type UnifiedSearchAnswer =
  | UnifiedSearchPage
  | UnansweredSearch
  | SearchRefusal
  | { readonly status: 'cancelled'; readonly previewOnly: boolean };

/** By which kind of evidence a document was found; each goes with one percentage, which measures nothing else. */
export type MatchStrength = 'exact' | 'strong' | 'likely' | 'related';

/** By what a document was found: its details, its name or number, its words, its meaning. */
export type HitSource = 'metadata' | 'exact' | 'keyword' | 'semantic';

export interface UnifiedResultDocument extends SearchResultDocument {
  /** Set for a document in the trash, which only a search that asks for it finds. */
  readonly deletedAt: string | null;
  /** The one of its last days on which it is due, and doesn't end. */
  readonly paymentDueDate: string | null;
  readonly matchDecision: 'match';
  readonly matchStrength: MatchStrength;
  /** 100, 85, 65 or 40. */
  readonly matchPercent: number;
  readonly matchTier: 'best' | 'related';
  readonly searchSources: readonly HitSource[];
  /** Words of the search that it doesn't have, each with what it says in its place; that is empty where it says nothing. */
  readonly saidInstead: readonly { readonly typed: string; readonly said: string }[];
  /** It has the words; whether it fulfils the conditions is not known. Such documents follow the others. */
  readonly isPossible: boolean;
}

/**
 * How far the answer can be trusted: all that fulfils the conditions; what fits best; or what the words alone found, since
 * something could not be understood or decided.
 */
export type Provenance = 'exact' | 'ranked' | 'approximate' | 'none';

/** What `total` counts. */
export type CountKind = 'exact_metadata' | 'literal_matches' | 'ranked_candidates';

/** Which way the search took. */
export type SearchRoute = 'unresolved' | 'metadata' | 'exact_lookup' | 'ranked';

/** What the search could not cover. */
export interface SearchCoverage {
  readonly semantic: 'not_configured' | 'not_needed' | 'available' | 'index_empty' | 'unavailable';
  /** Documents in question that are still being read. */
  readonly pendingDocuments?: number;
  /** Documents of which nobody can tell whether they fulfil the conditions. */
  readonly unknownMetadataDocuments?: number;
  /** Documents whose text could not be opened. */
  readonly unreadablePages?: number;
  /** False when conditions were left out, because they could not be understood or decided. */
  readonly unresolvedConditionsApplied?: boolean;
  /** The index of words is damaged and being made anew. Meanwhile the texts themselves are looked through. */
  readonly isIndexMended?: boolean;
  /** The index of words is being made anew after an update, and the words of this search are not in all of its entries yet. */
  readonly isIndexRenewed?: boolean;
  /** Whether the keyword search stood in. */
  readonly fallback?: 'legacy' | 'unavailable';
}

/** That and why something less certain answered than what was asked for. */
export interface FallbackRecord {
  /** `unexamined_documents`: earlier papers are still being looked through for what the condition asks. */
  readonly reason: 'unresolved_query' | 'no_results' | 'unexamined_documents';
  readonly originalStatus: SearchPlanDecision['status'];
  readonly originalReason: string;
  /** The words that speak of a condition and were not understood as one. */
  readonly notUnderstood?: readonly string[];
  /** Known names that a typed one may mean. */
  readonly choices?: readonly string[];
  readonly approximate: true;
  /** Whether a search was tried at all. */
  readonly attempted: boolean;
  readonly backend?: 'legacy';
}

export interface SearchTimings {
  readonly totalMs?: number;
}

export interface UnifiedSearchPage {
  readonly status: 'discovery' | 'structured' | 'browse';
  /** Whether the words were searched as they stand. */
  readonly wordSearch: boolean;
  readonly plan: SearchQueryPlan;
  /** Of a search whose words stood in: what was understood of it before. Absent for a search by words as they stand. */
  readonly validation?: {
    readonly appliedFilters?: readonly AppliedFilter[];
    readonly referenceTime?: string;
    readonly timezone?: string;
    readonly failureCode?: string;
  };
  readonly coverage: SearchCoverage;
  readonly countKind?: CountKind;
  readonly provenance: Provenance;
  readonly route: SearchRoute;
  readonly semanticFallback?: FallbackRecord;
  readonly timings: SearchTimings;
  readonly results: readonly UnifiedResultDocument[];
  /** Of all that `total` counts, also of those that follow on other pages. */
  readonly ids: readonly string[];
  readonly total: number;
  /** How many more may be meant: not counted in `total`. */
  readonly possible: number;
  /** Set where nothing fulfils the conditions. Then those are what these words find, and none of them fits. */
  readonly contentAlone?: string;
  readonly hasMore: boolean;
  readonly facets: SearchFacets;
  readonly previewOnly: boolean;
}

/** A search that was not understood, and for whose words nothing stood in. */
export interface UnansweredSearch {
  readonly status: 'clarify' | 'unsupported';
  readonly reason: string;
  readonly fallback?: { readonly action: 'search_words'; readonly requiresExplicitUserAction: true };
  readonly choices?: readonly string[];
  readonly unresolved?: readonly (string | Cue)[];
  readonly total: 0;
  readonly results: readonly [];
  readonly previewOnly: boolean;
}

export type SearchRefusalReason =
  'vault_locked' | 'query_limit' | 'preview_context_limit' | 'preview_timeout' | 'preview_unavailable';

export interface SearchRefusal {
  readonly status: 'unsupported';
  readonly reason: SearchRefusalReason;
  readonly previewOnly: boolean;
}

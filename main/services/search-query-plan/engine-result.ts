import type {
  CountKind,
  FallbackRecord,
  Provenance,
  SearchCoverage,
  SearchRoute,
  SearchTimings,
} from '@korvano/shared/search/unified-search.ts';
import type {
  ClarifyDecision,
  SearchPlanDecision,
  SearchQueryPlan,
} from '../../domain/search-query-plan/search-plan.ts';
import { resultProvenance } from '../../domain/unified-search/provenance.ts';
import type { SearchHit } from '../../domain/unified-search/searchable-document.ts';

/** The answer of the engine: what it found, by which way, and what the search could not cover. */
export interface SearchEngineResult
  extends Partial<Pick<ClarifyDecision, 'fallback' | 'fallbackPlan' | 'unresolved' | 'choices'>> {
  readonly status: SearchPlanDecision['status'];
  readonly reason?: string;
  readonly plan?: SearchQueryPlan;
  readonly validation?: Extract<SearchPlanDecision, { readonly validation?: unknown }>['validation'];
  readonly route: SearchRoute;
  /** Best first. */
  readonly results: readonly SearchHit[];
  /** They have the words, and nobody can tell whether they fulfil the conditions. */
  readonly possible?: readonly SearchHit[];
  /** Set where nothing fulfils the conditions: `possible` is what these words find without them. */
  readonly contentAlone?: string;
  readonly total?: number;
  readonly countKind?: CountKind;
  readonly coverage: SearchCoverage;
  readonly timings: SearchTimings;
  /** Whether a model narrowed the words. */
  readonly modelUsed: boolean;
  /** Why it did not, where that was tried. */
  readonly interpretation?: 'rejected_not_source_span' | 'unavailable';
  readonly semanticFallback?: FallbackRecord;
  readonly provenance: Provenance;
}

export const EXECUTABLE_STATUSES: ReadonlySet<string> = new Set(['discovery', 'structured', 'browse']);

/** The result with something changed, and with the trust that it then deserves. */
export function withResult(
  result: SearchEngineResult,
  changes: Partial<SearchEngineResult>,
): SearchEngineResult {
  const changed = { ...result, ...changes };
  return { ...changed, provenance: resultProvenance(changed) };
}

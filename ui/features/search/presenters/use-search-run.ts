import type { SearchRequest } from '@korvano/shared/search/search-request.ts';
import type { UnifiedResultDocument, UnifiedResultPage } from '@korvano/shared/search/unified-search.ts';
import { startTransition, useCallback, useEffect, useRef, useState } from 'react';
import { runAction } from '../../shared/run-action.ts';
import { useLatest } from '../../shared/use-latest.ts';
import { askForResults, MOST_AT_ONCE } from './ask-for-results.ts';
import { PAGE_SIZE } from './search-address.ts';

export interface FoundDocuments extends Pick<UnifiedResultPage, 'total' | 'hasMore' | 'facets'> {
  /** Tells the search from others, and is the same for every order of its results. */
  readonly search: string;
  readonly rows: readonly UnifiedResultDocument[];
  /** Of all that fits, also of what is not listed yet. */
  readonly fittingIds: readonly string[];
  readonly answer: UnifiedResultPage['diagnostics']['unifiedSearch'];
}

export interface SearchRunOptions {
  readonly request: SearchRequest;
  /** How many results the first answer brings. */
  readonly firstCount: number;
  /** Told after each answer that the page shows. */
  readonly onFound: (found: FoundDocuments, isFresh: boolean) => void;
}

/**
 * Searches whenever the request changes, and fetches further results when asked to. Only the newest of several searches
 * is shown, whichever answers last; what was found before stays until its answer has come.
 */
export function useSearchRun(options: SearchRunOptions) {
  const key = JSON.stringify(options.request);
  const [found, setFound] = useState<FoundDocuments | null>(null);
  /** The request that was answered last, and the sentence of its failure. */
  const [settled, setSettled] = useState({ key: '', error: '' });
  const [activity, setActivity] = useState<'' | 'search' | 'more'>('');
  const newest = useRef(0);
  const latest = useLatest(options);

  const ask = useCallback(
    async (range: { readonly offset: number; readonly limit: number }): Promise<Outcome> => {
      const own = ++newest.current;
      const { request } = latest.current;
      let error = '';
      const page = await runAction({
        action: () => askForResults(request, range, () => own === newest.current),
        fallbackError: 'Search failed.',
        clearError: false,
        setError: (message) => {
          error = message;
        },
      });
      return { page, error, request, isNewest: () => own === newest.current };
    },
    [latest],
  );

  /** Shows an answer, unless a newer search has begun. Further results are added to those that are shown. */
  const show = useCallback(
    ({ page, error, request, isNewest }: Outcome, shown?: FoundDocuments) => {
      if (!isNewest()) return;
      const isEnded = page?.diagnostics.unifiedSearch.status === 'cancelled';
      const stays = shown && (!page || isEnded);
      const next = page && foundIn(page, request, shown);
      // Results take time to draw, in which the person may already do something else.
      startTransition(() => {
        setActivity('');
        setSettled({ key: JSON.stringify(request), error });
        if (!stays) setFound(next);
      });
      if (next && !stays) latest.current.onFound(next, !shown);
    },
    [latest],
  );

  useEffect(() => {
    if (key) void ask({ offset: 0, limit: latest.current.firstCount }).then((outcome) => show(outcome));
    return () => {
      newest.current += 1;
    };
  }, [key, ask, show, latest]);

  const isPending = settled.key !== key || activity === 'search';
  const error = isPending ? '' : settled.error;
  const loadMore = useCallback(async () => {
    if (!found?.hasMore || isPending || activity === 'more' || error) return;
    setActivity('more');
    show(await ask({ offset: found.rows.length, limit: MOST_AT_ONCE }), found);
  }, [found, isPending, activity, error, ask, show]);

  return {
    found,
    /** Of a search that failed, or of one for further results: then `found` stays. */
    error,
    isPending,
    loadMore,
    forgetError: () => setSettled((current) => ({ ...current, error: '' })),
    /** Searches again for what is shown, after something was done with it. */
    reload: async () => {
      setActivity('search');
      show(await ask({ offset: 0, limit: Math.max(found?.rows.length ?? 0, PAGE_SIZE) }));
    },
  };
}

interface Outcome {
  readonly page: UnifiedResultPage | null;
  readonly error: string;
  readonly request: SearchRequest;
  readonly isNewest: () => boolean;
}

function foundIn(
  { results, hasMore, facets, diagnostics: { unifiedSearch: answer } }: UnifiedResultPage,
  request: SearchRequest,
  shown?: FoundDocuments,
): FoundDocuments {
  const rows = mergeRows(shown?.rows ?? [], results);
  const found = new Set([...rows.map(({ id }) => id), ...('ids' in answer ? answer.ids : [])]);
  for (const { id, isPossible } of rows) if (isPossible) found.delete(id);
  const fittingIds = [...found];
  return {
    search: JSON.stringify({ ...request, sort: undefined }),
    rows,
    fittingIds,
    total: fittingIds.length,
    hasMore,
    facets,
    // Further results have the reasons of the first ones, which then need not be drawn again.
    answer: shown?.answer ?? answer,
  };
}

/** A document that is shown already keeps its place: the vault may have changed between two answers. */
function mergeRows<Row extends { readonly id: string }>(
  shown: readonly Row[],
  added: readonly Row[],
): readonly Row[] {
  return [...new Map([...shown, ...added].map((row) => [row.id, row])).values()];
}

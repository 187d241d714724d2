import type { DesktopSavedView } from '@korvano/shared/filters/saved-views.ts';
import { useEffect, useMemo } from 'react';
import { useSearchParams } from 'react-router';
import { trackEvent } from '../../../api/track-event.ts';
import { useSession } from '../../session/session-context.ts';
import { useOpenDocument } from '../../shared/documents/use-open-document.ts';
import { useLatest } from '../../shared/use-latest.ts';
import { recordSearch } from '../../workspace/recent-searches.ts';
import { askedOfView } from './saved-views.ts';
import {
  type AskedSearch,
  addressOf,
  loadedCountOf,
  parseAsked,
  readAddress,
  requestOf,
  takesOperators,
  withOperators,
} from './search-address.ts';
import {
  buildActiveFilterChips,
  type FilterChip,
  type FilterDimension,
  NO_FILTERS,
  type ToolbarFilters,
} from './search-filters.ts';
import { withOperator, withoutToken } from './search-operators.ts';
import { useFolderNames } from './use-folder-names.ts';
import { useMatchingItems } from './use-matching-items.ts';
import { useResultActions } from './use-result-actions.ts';
import { useSearchRun } from './use-search-run.ts';
import { useSearchTools } from './use-search-tools.ts';

export type SearchPresenter = ReturnType<typeof useSearchPage>;

const NOTHING = { search: '', rows: [], fittingIds: [] };

/** What the search page shows and does. What is searched for stands in the address alone. */
export function useSearchPage() {
  const { state: session, effects } = useSession();
  const [parameters, setParameters] = useSearchParams();
  const address = parameters.toString();
  const asked = useMemo(() => readAddress(new URLSearchParams(address)), [address]);
  const parsed = useMemo(() => parseAsked(asked), [asked]);
  const matchingItems = useMatchingItems(parsed.plainQuery);

  const run = useSearchRun({
    request: requestOf(asked, parsed),
    firstCount: loadedCountOf(parameters),
    onFound: ({ rows }, isFresh) => {
      if (isFresh && asked.query) void recordSearch(asked.query);
      if (isFresh && rows.length === 0) trackEvent('search_no_results');
      if (isFresh) return;
      const grown = addressOf(asked);
      grown.set('loaded', String(rows.length));
      setParameters(grown, { replace: true });
    },
  });

  // Whoever looks for a paper that is still being read finds it once it is.
  const isEverythingRead = session.queueStats.pending === 0;
  const askUnanswered = useLatest(() => {
    if (run.found?.rows.length === 0) void run.reload();
  });
  useEffect(() => {
    if (isEverythingRead) askUnanswered.current();
  }, [isEverythingRead, askUnanswered]);

  const askOfMendedIndex = useLatest(() => {
    const answer = run.found?.answer;
    if (answer && 'plan' in answer && answer.coverage.isIndexMended) void run.reload();
  });
  useEffect(() => {
    if (!session.isMending) askOfMendedIndex.current();
  }, [session.isMending, askOfMendedIndex]);

  const ask = (next: AskedSearch) => {
    const wanted = addressOf(next);
    // Whoever asks for the same once more wants it searched once more.
    if (wanted.toString() === addressOf(asked).toString()) void run.reload();
    else setParameters(wanted);
  };
  const reload = () => Promise.allSettled([run.reload(), effects.loadDocuments()]);

  const openFrom = `search${address && '?'}${address}`;
  const { openDocument, returnedFrom } = useOpenDocument(openFrom);

  const documents = useResultActions({
    found: run.found ?? NOTHING,
    reload,
    openDocument: (...opened) => {
      trackEvent('search_result_opened', { origin: 'search' });
      return openDocument(...opened);
    },
  });
  const tools = useSearchTools({
    asked,
    answer: run.found?.answer ?? null,
    isPending: run.isPending,
    searchAgain: run.reload,
  });

  return {
    state: {
      asked,
      found: run.found,
      error: run.error,
      isPending: run.isPending,
      ...documents.state,
      ...tools.state,
    },
    vm: {
      parsed,
      matchingItems,
      /** What holds for each filter, whether it was chosen or written. */
      filters: { ...asked.filters, ...parsed.overrides } as ToolbarFilters,
      ...tools.vm,
      folderNames: useFolderNames(),
      activeFilterChips: buildActiveFilterChips(parsed, asked.filters),
      isVaultEmpty: session.documentsState === 'ready' && session.library.total === 0,
      openFrom,
      returnedFrom,
    },
    actions: {
      ...documents.actions,
      ...tools.actions,
      openView: (view: DesktopSavedView) => ask(askedOfView(view)),
      search: (query: string) => ask({ ...asked, query: query.trim(), isByWords: false }),
      searchByWords: () => ask({ ...asked, isByWords: true }),
      /** The same search without its last word. */
      broadenSearch: () => {
        const words = parsed.plainQuery.replaceAll('"', ' ').split(/\s+/).filter(Boolean);
        const tokens = takesOperators() ? parsed.appliedTokens.map(({ token }) => token) : [];
        ask({ ...asked, query: [...words.slice(0, -1), ...tokens].join(' ') });
      },
      /** Takes the place of an operator for the same in the text, which would hold over it. */
      setFilter: (dimension: FilterDimension, value: string) => {
        const written = parsed.appliedTokens.filter(({ key }) => key === dimension);
        const others = withOperators(asked, (tokens) =>
          written.reduce((left, { token }) => withoutToken(left, token), tokens),
        );
        ask({ ...others, filters: { ...asked.filters, [dimension]: value } });
      },
      /** Adds an operator to the search; an empty value takes it out. */
      setOperator: (keyword: string, value: string) =>
        ask(withOperators(asked, (tokens) => withOperator(tokens, keyword, value))),
      removeFilterChip: ({ token, dimension }: FilterChip) =>
        ask({
          ...(token ? withOperators(asked, (tokens) => withoutToken(tokens, token)) : asked),
          filters: dimension ? { ...asked.filters, [dimension]: NO_FILTERS[dimension] } : asked.filters,
        }),
      clearFilters: () => ask({ ...asked, query: parsed.plainQuery, operators: '', filters: NO_FILTERS }),
      showAll: () => ask({ query: '', isByWords: false, filters: NO_FILTERS }),
      searchAgain: () => void run.reload(),
      loadMore: run.loadMore,
      /** Fetches the further results that failed to come. */
      retryMore: run.forgetError,
    },
  };
}

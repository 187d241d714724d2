import type {
  CredentialHealth,
  CredentialListItem,
  CredentialSearchMode,
  CredentialSearchResult,
} from '@korvano/shared/bridge/credentials.ts';
import { useEffect, useMemo, useRef, useState } from 'react';
import { searchCredentials } from '../../../api/unbound-channels.ts';
import { toUserMessage } from '../../shared/user-message.ts';
import type { CredentialView } from './derived-state.ts';
import { filterItems, filtersForCredentialSearch } from './search-filters.ts';

interface SearchInputs {
  readonly enabled: boolean;
  readonly activeView: CredentialView;
  readonly typeScope: string;
  /** Changes when items do, so that results are asked for again. */
  readonly entries: readonly CredentialListItem[];
  readonly healthReport: CredentialHealth | null;
  readonly setError: (message: string) => void;
}

/** While somebody types, a search waits for the next letter. The first one is answered at once. */
const DELAY_MS = 180;
const LIMIT = 250;
const NOTHING: readonly CredentialSearchResult[] = [];

/** The search over the items. It is active while there is a text or a filter. */
export function useCredentialSearch(inputs: SearchInputs) {
  const { enabled, activeView, typeScope, entries, healthReport, setError } = inputs;
  const [searchQuery, setSearchQuery] = useState('');
  const [searchMode, setSearchMode] = useState<CredentialSearchMode>('normal');
  const [credentialFilter, setCredentialFilter] = useState('');
  /** Null until a search has been answered. */
  const [found, setFound] = useState<readonly CredentialSearchResult[] | null>(null);
  const [searchPending, setSearchPending] = useState(false);
  const changedAt = useRef(Number.NEGATIVE_INFINITY);
  const hasText = searchQuery.trim() !== '';
  const hasFilter = credentialFilter !== '' && credentialFilter !== 'all';
  // A filter alone lists everything that was counted for it, and all of that is here already.
  const filtered = useMemo(
    () =>
      hasFilter && !hasText
        ? filterItems(
            entries,
            healthReport,
            filtersForCredentialSearch(activeView, credentialFilter, typeScope),
          )
        : null,
    [hasFilter, hasText, entries, healthReport, activeView, credentialFilter, typeScope],
  );

  // Changed items too make the results out of date.
  useEffect(() => {
    let isCurrent = true;
    const search = async () => {
      if (!enabled || !hasText || activeView === 'trash') {
        setFound(null);
        setSearchPending(false);
        return;
      }
      setSearchPending(true);
      try {
        const results = await searchCredentials({
          query: searchQuery,
          mode: searchMode,
          filters: filtersForCredentialSearch(activeView, credentialFilter, typeScope),
          limit: LIMIT,
        });
        if (isCurrent) setFound(results);
      } catch (failure) {
        if (!isCurrent) return;
        setError(toUserMessage(failure, 'Could not search credentials.'));
        setFound((earlier) => earlier ?? []);
      } finally {
        if (isCurrent) setSearchPending(false);
      }
    };
    const now = performance.now();
    const isFirst = now - changedAt.current > DELAY_MS;
    changedAt.current = now;
    const timer = setTimeout(() => void search(), isFirst ? 0 : DELAY_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [enabled, hasText, activeView, searchQuery, searchMode, credentialFilter, typeScope, entries, setError]);

  return {
    state: {
      searchQuery,
      searchMode,
      credentialFilter,
      searchActive: hasText || hasFilter,
      searchPending: searchPending || (hasText && found === null),
      searchResults: filtered ?? found ?? NOTHING,
    },
    actions: {
      handleSearchChange: setSearchQuery,
      handleSearchModeChange: setSearchMode,
      handleCredentialFilterChange: setCredentialFilter,
    },
  };
}

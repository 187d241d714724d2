import type { CredentialSearchMode, CredentialSearchResult } from '@korvano/shared/bridge/credentials.ts';
import { useEffect, useState } from 'react';
import { searchCredentials } from '../../../api/unbound-channels.ts';
import { toUserMessage } from '../../shared/user-message.ts';
import type { CredentialView } from './derived-state.ts';
import { filtersForCredentialSearch } from './search-filters.ts';

interface SearchInputs {
  readonly enabled: boolean;
  readonly activeView: CredentialView;
  readonly typeScope: string;
  /** Changes when items do, so that results are asked for again. */
  readonly entries: readonly unknown[];
  readonly setError: (message: string) => void;
}

const DELAY_MS = 180;
const LIMIT = 250;

/** The search over the items. It is active while there is a text or a filter. */
export function useCredentialSearch({ enabled, activeView, typeScope, entries, setError }: SearchInputs) {
  const [searchQuery, setSearchQuery] = useState('');
  const [searchMode, setSearchMode] = useState<CredentialSearchMode>('normal');
  const [credentialFilter, setCredentialFilter] = useState('');
  const [searchResults, setSearchResults] = useState<readonly CredentialSearchResult[]>([]);
  const [searchPending, setSearchPending] = useState(false);
  const searchActive = searchQuery.trim() !== '' || (credentialFilter !== '' && credentialFilter !== 'all');

  // biome-ignore lint/correctness/useExhaustiveDependencies: changed items make the results out of date.
  useEffect(() => {
    let isCurrent = true;
    const search = async () => {
      if (!enabled || !searchActive || activeView === 'trash') {
        setSearchResults([]);
        setSearchPending(false);
        return;
      }
      setSearchPending(true);
      try {
        const found = await searchCredentials({
          query: searchQuery,
          mode: searchMode,
          filters: filtersForCredentialSearch(activeView, credentialFilter, typeScope),
          limit: LIMIT,
        });
        if (isCurrent) setSearchResults(found);
      } catch (failure) {
        if (isCurrent) setError(toUserMessage(failure, 'Could not search credentials.'));
      } finally {
        if (isCurrent) setSearchPending(false);
      }
    };
    const timer = setTimeout(() => void search(), DELAY_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [
    enabled,
    searchActive,
    activeView,
    searchQuery,
    searchMode,
    credentialFilter,
    typeScope,
    entries,
    setError,
  ]);

  return {
    state: { searchQuery, searchMode, credentialFilter, searchActive, searchPending, searchResults },
    actions: {
      handleSearchChange: setSearchQuery,
      handleSearchModeChange: setSearchMode,
      handleCredentialFilterChange: setCredentialFilter,
    },
  };
}

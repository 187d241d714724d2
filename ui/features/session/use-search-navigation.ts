import { useCallback, useState } from 'react';
import type { NavigateFunction } from 'react-router';

/** Where the person searches, and for what. Results stand on the search screen. */
export function useSearchNavigation(loadDocuments: () => Promise<void>, navigate: NavigateFunction) {
  const [searching, setSearching] = useState(false);
  const [searchQuery, setSearchQuery] = useState('');

  const clearSearchState = useCallback(() => {
    setSearching(false);
    setSearchQuery('');
  }, []);

  const handleResetSearch = useCallback(async () => {
    clearSearchState();
    await loadDocuments();
  }, [clearSearchState, loadDocuments]);

  const handleSearch = useCallback(
    async (query: string) => {
      const trimmed = query.trim();
      if (!trimmed) return handleResetSearch();
      setSearching(true);
      setSearchQuery(trimmed);
      await navigate(`/vault/search?q=${encodeURIComponent(trimmed)}`);
    },
    [handleResetSearch, navigate],
  );

  return { searching, searchQuery, handleSearch, handleResetSearch, clearSearchState };
}

/*
 * Holds the recent searches for display and carries changes through to the stored list. Removing
 * and clearing show their result at once, then store it, and read the stored list again if that
 * fails. A shared counter lets a reload notice that something newer has happened meanwhile.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import {
  clearRecentSearches,
  loadRecentSearches,
  type RecentSearch,
  removeRecentSearch,
  saveRecentSearches,
} from './recent-searches.ts';

export type HistoryStatus = 'unknown' | 'ready' | 'unavailable';

/** The list as it is shown and the list as it is stored. A slow answer never replaces a newer list. */
export function useRecentSearches() {
  const [recentSearches, setRecentSearches] = useState<readonly RecentSearch[]>([]);
  const [historyStatus, setHistoryStatus] = useState<HistoryStatus>('unknown');
  // Raised by each reload and each change; a reload applies its answer or its failure only if the
  // number is still its own.
  const generation = useRef(0);

  const show = useCallback((searches: readonly RecentSearch[]) => {
    generation.current += 1;
    setRecentSearches(searches);
    setHistoryStatus('ready');
  }, []);

  const reload = useCallback(async () => {
    const own = ++generation.current;
    try {
      const searches = await loadRecentSearches();
      if (own !== generation.current) return;
      setRecentSearches(searches);
      setHistoryStatus('ready');
    } catch {
      if (own === generation.current) setHistoryStatus('unavailable');
    }
  }, []);

  const changes = useMemo(
    () => ({
      removeEntry: async (entry: RecentSearch) => {
        generation.current += 1;
        setRecentSearches((shown) => removeRecentSearch(shown, entry));
        try {
          // Starts from the stored list and not from the shown one, so searches recorded since the
          // last load are kept.
          show(await saveRecentSearches(removeRecentSearch(await loadRecentSearches(), entry)));
        } catch {
          // Brings back the entry that was taken off the screen but is still stored.
          await reload();
        }
      },
      clearEntries: async () => {
        show([]);
        await clearRecentSearches().catch(reload);
      },
    }),
    [show, reload],
  );

  return { recentSearches, historyStatus, reload, ...changes };
}

import type { DesktopSavedView } from '@korvano/shared/filters/saved-views.ts';
import { startTransition, useEffect, useState } from 'react';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { loadSavedViews, sameSearchView, storeSavedViews, viewOf } from './saved-views.ts';
import type { AskedSearch } from './search-address.ts';

const NONE: readonly DesktopSavedView[] = [];

/** The searches that the person keeps, pinned ones first. */
export function useSavedViews(asked: AskedSearch) {
  const { showError, showSuccess } = useNotifier();
  const [savedViews, setSavedViews] = useState(NONE);
  const [error, setError] = useState('');
  useEffect(() => {
    let isCurrent = true;
    void runAction({
      action: async () => {
        const loaded = await loadSavedViews();
        if (isCurrent && loaded.length > 0) startTransition(() => setSavedViews(loaded));
      },
      fallbackError: 'Could not load saved search views.',
      setError: (message) => {
        if (isCurrent) setError(message);
      },
    });
    return () => {
      isCurrent = false;
    };
  }, []);

  /** The list is read anew each time: another window of the person may have changed it. */
  const change = (edit: (views: readonly DesktopSavedView[]) => readonly DesktopSavedView[]) =>
    runAction({
      action: async () => {
        setSavedViews(await storeSavedViews(edit(await loadSavedViews())));
        setError('');
        return true;
      },
      fallbackError: 'Could not save your searches.',
      onError: (_failure, message) => showError(message),
    });

  return {
    savedViews: savedViews.toSorted((one, other) => Number(other.pinned) - Number(one.pinned)),
    savedViewsError: error,
    savedAs: savedViews.find((view) => sameSearchView(view, viewOf(asked, ''))),
    saveView: async (name: string) => {
      const view = viewOf(asked, name.trim());
      if (view.name && (await change((views) => [...views, view]))) showSuccess(`Saved "${view.name}".`);
    },
    removeView: (id: string) => change((views) => views.filter((view) => view.id !== id)),
    togglePinned: (id: string) =>
      change((views) => views.map((view) => (view.id === id ? { ...view, pinned: !view.pinned } : view))),
  };
}

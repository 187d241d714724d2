import type { LibraryDocument } from '@korvano/shared/bridge/library.ts';
import { useEffect, useMemo, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { isFeatureEnabled } from '../../config/feature-flags.ts';
import { loadSavedViews } from '../search/presenters/saved-views.ts';
import { useSession } from '../session/session-context.ts';
import { ALL_FOLDERS } from '../shared/documents/use-document-folder-picker.ts';
import { buildSearchSuggestions, type SuggestionSources } from './build-search-suggestions.ts';
import { buildExampleSearches } from './example-searches.ts';
import { loadRecentSearches } from './recent-searches.ts';
import type { SearchSuggestion } from './search-suggestions.ts';

/** The newest documents are those that a person looks for by name. */
const OFFERED_DOCUMENTS = 200;
const EXAMPLE_DOCUMENTS = 50;
const NOTHING: SuggestionSources = {
  documents: [],
  savedViews: [],
  recentSearches: [],
  folders: [],
  collections: [],
  items: [],
};

/** What the search box offers: for an empty one examples from the person's own papers, else what fits the text. */
export function useSearchSuggestions(typed: string): readonly SearchSuggestion[] {
  const { total, recentlyOpened, starredDocuments } = useSession().state.library;
  const [newest, setNewest] = useState<readonly LibraryDocument[]>([]);
  const [sources, setSources] = useState(NOTHING);
  const isTyping = typed.trim() !== '';
  useEffect(() => {
    if (!isTyping) return;
    let isCurrent = true;
    void loadSources().then((loaded) => {
      if (isCurrent) setSources(loaded);
    });
    return () => {
      isCurrent = false;
    };
  }, [isTyping]);
  // Whoever has just brought in their first papers has opened none of them yet.
  const isUnopened = total > 0 && recentlyOpened.length + starredDocuments.length === 0;
  useEffect(() => {
    if (!isUnopened) return;
    let isCurrent = true;
    getBridge()
      .vault.listLibraryRange({}, 0, EXAMPLE_DOCUMENTS)
      .then(
        ({ documents }) => {
          if (isCurrent) setNewest(documents);
        },
        () => {},
      );
    return () => {
      isCurrent = false;
    };
  }, [isUnopened]);
  return useMemo(
    () =>
      isTyping
        ? buildSearchSuggestions(typed, sources)
        : buildExampleSearches(isUnopened ? newest : [...recentlyOpened, ...starredDocuments]),
    [isTyping, typed, sources, isUnopened, newest, recentlyOpened, starredDocuments],
  );
}

/** What can't be had is not offered; a search needs none of it. */
async function loadSources(): Promise<SuggestionSources> {
  const { vault, organization, credentials } = getBridge();
  const orNone = async <Item>(load: () => Promise<readonly Item[]>): Promise<readonly Item[]> => {
    try {
      return await load();
    } catch {
      return [];
    }
  };
  const [documents, savedViews, recentSearches, folders, collections, items] = await Promise.all([
    orNone(async () => (await vault.listLibraryRange({}, 0, OFFERED_DOCUMENTS)).documents),
    orNone(loadSavedViews),
    orNone(loadRecentSearches),
    orNone(() => vault.searchFolders('', ALL_FOLDERS)),
    orNone(() => organization.listCollections(false)),
    orNone(async () => {
      const items = isFeatureEnabled('credentialsVault') ? await credentials.list() : [];
      return items.filter((item) => !item.unreadable);
    }),
  ]);
  return { documents, savedViews, recentSearches, folders, collections, items };
}

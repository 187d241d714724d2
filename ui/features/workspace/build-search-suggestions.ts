/*
 * Turns the typed text into a short list of suggestions from what the caller has already loaded,
 * without fetching anything. Each source is walked in a fixed order and its entries pass through
 * one inner function, `offer`, which tests the match, drops duplicates and enforces the limit.
 * Because the first to come keeps its place, the order of the loops is also the order of
 * importance.
 */
import type { CollectionView } from '@korvano/shared/bridge/collections.ts';
import type { FolderWithPath } from '@korvano/shared/documents/folder.ts';
import type { DesktopSavedView } from '@korvano/shared/filters/saved-views.ts';
import { foldCase } from '@korvano/shared/text/fold-case.ts';
import { askedOfView } from '../search/presenters/saved-views.ts';
import { searchRoute } from '../search/presenters/search-address.ts';
import { operatorToken } from '../search/presenters/search-operators.ts';
import type { DocumentSummary } from '../shared/documents/document-summary.ts';
import { documentDetailRoute, documentNameOf, otherNameOf } from '../shared/documents/document-words.ts';
import type { RecentSearch } from './recent-searches.ts';
import type { SearchSuggestion } from './search-suggestions.ts';

/**
 * The limit is shared by all sources, so eight matching saved views would leave no room for a
 * document.
 */
const MOST = 8;

export interface SuggestionSources {
  readonly documents: readonly DocumentSummary[];
  readonly savedViews: readonly DesktopSavedView[];
  readonly recentSearches: readonly RecentSearch[];
  readonly folders: readonly Pick<FolderWithPath, 'id' | 'name' | 'pathLabel'>[];
  readonly collections: readonly Pick<CollectionView, 'id' | 'slug' | 'name'>[];
  readonly items: readonly { readonly id: string; readonly type: string; readonly title: string }[];
}

/** What a person may mean by what they have typed so far: earlier searches, then papers and their kinds, folders, collections, items. */
export function buildSearchSuggestions(
  typed: string,
  { documents, savedViews, recentSearches, folders, collections, items }: SuggestionSources,
): readonly SearchSuggestion[] {
  // The typed text and the names are folded in the same way, so that case makes no difference.
  // Blank input gives no suggestions, as an empty text would match all names.
  const text = foldCase(typed.trim());
  if (!text) return [];
  const suggestions = new Map<string, SearchSuggestion>();
  /** `operator` may stand before the text that narrows its own kind. */
  const offer = (
    name: string | null | undefined,
    suggestion: Omit<SearchSuggestion, 'label'>,
    operator = '',
  ) => {
    // For "provider:acme", provider names are tested for "acme", while other kinds are still
    // tested for the whole text. An operator with nothing after it leaves an empty text, which
    // matches each name of that kind.
    const wanted = operator && text.startsWith(operator) ? text.slice(operator.length) : text;
    // Keyed by the query and not by the id, so a document type shared by twenty documents is
    // suggested once, and a recent search equal to a saved view's query is dropped.
    const key = suggestion.query.toLowerCase();
    if (!name || !foldCase(name).includes(wanted) || suggestions.size >= MOST || suggestions.has(key)) return;
    suggestions.set(key, { label: name, ...suggestion });
  };

  for (const view of savedViews)
    offer(view.name, {
      id: `view:${view.id}`,
      description: 'Saved search view',
      // One without words is told from others by its name.
      query: view.query || view.name,
      to: searchRoute(askedOfView(view)),
      icon: 'bookmark',
    });
  for (const { id, query } of recentSearches)
    offer(query, { id: `view:${id}`, description: 'Recent search', query, icon: 'history' });
  for (const document of documents) {
    const { id, providerName, docType } = document;
    const names = [documentNameOf(document), otherNameOf(document)];
    // Takes the first of the two names that contains the text. If neither does, the empty name
    // makes `offer` skip the title, but the document's provider and type are still tried.
    const name = names.find((one) => foldCase(one).includes(text)) ?? '';
    // Drops a trailing extension, so "Lease 2024.pdf" becomes "Lease 2024" and "archive.tar.gz"
    // becomes "archive.tar". Quotation marks go because the title is put between a pair of them to
    // form an exact phrase.
    const title = name.replace(/\.[^.\s]{1,10}$/, '').replaceAll('"', '');
    // The search for the title travels inside the address and is therefore encoded: Lease 2024
    // becomes `search?q=%22Lease%202024%22`.
    const to = documentDetailRoute(id, `search?q=${encodeURIComponent(`"${title}"`)}`);
    offer(name, {
      id: `title:${id}`,
      description: 'Open document',
      query: `"${title}"`,
      to,
      icon: 'description',
    });
    // Has no `to`, as it stands for a filter and not for a place. The fallback to an empty string
    // only builds the query: `offer` discards the entry when the name is missing.
    offer(
      providerName,
      {
        id: `provider:${id}`,
        description: 'Provider filter',
        query: operatorToken('provider', providerName ?? ''),
        icon: 'filter_alt',
      },
      'provider:',
    );
    offer(
      docType,
      {
        id: `type:${id}`,
        description: 'Document type filter',
        query: operatorToken('type', docType ?? ''),
        icon: 'filter_alt',
      },
      'type:',
    );
  }
  // The path is shown when it says more than the name, which helps to tell apart folders in
  // different places.
  for (const { id, name, pathLabel } of folders)
    offer(
      name,
      {
        id: `folder-result:${id}`,
        description: pathLabel && pathLabel !== name ? pathLabel : 'Open folder',
        query: operatorToken('folder', name),
        to: `/vault?folder=${encodeURIComponent(id)}`,
        icon: 'folder',
      },
      'folder:',
    );
  // Matched by the name that people see, but the query carries the slug when there is one.
  for (const { id, slug, name } of collections)
    offer(
      name,
      {
        id: `collection:${id}`,
        description: 'Collection filter',
        query: operatorToken('collection', slug || name),
        icon: 'folder_managed',
      },
      'collection:',
    );
  for (const { id, type, title } of items)
    offer(title, {
      id: `credential:${id}`,
      description: 'Open vault item',
      query: title,
      to: `/vault?type=${encodeURIComponent(type)}&entry=${encodeURIComponent(id)}`,
      icon: 'key',
    });
  // A Map keeps the order of insertion, so the suggestions come out in the order of the loops
  // above.
  return [...suggestions.values()];
}

import { getBridge } from '../../api/bridge.ts';

/** What a person has searched for, newest first. It tells about their papers, so it is kept in the vault itself. */
export interface RecentSearch {
  readonly id: string;
  readonly query: string;
}

const KEPT = 20;

const idOf = (query: string): string => query.toLocaleLowerCase();

export async function loadRecentSearches(): Promise<readonly RecentSearch[]> {
  const { recentQueries } = (await getBridge().settings.getAll()).search;
  return recentQueries.map((query) => ({ id: idOf(query), query }));
}

export async function saveRecentSearches(
  searches: readonly RecentSearch[],
): Promise<readonly RecentSearch[]> {
  await getBridge().settings.updateSection('search', { recentQueries: searches.map(({ query }) => query) });
  return searches;
}

/** A search that cannot be remembered is still a search, so a failure is nobody's business. */
export async function recordSearch(query: string): Promise<void> {
  const trimmed = query.trim();
  if (!trimmed) return;
  try {
    await saveRecentSearches(addRecentSearch(await loadRecentSearches(), trimmed));
  } catch {
    // The stored list stays as it was.
  }
}

export async function clearRecentSearches(): Promise<void> {
  await saveRecentSearches([]);
}

/** A query that is in the list already moves to its top. */
function addRecentSearch(searches: readonly RecentSearch[], query: string): readonly RecentSearch[] {
  const added = { id: idOf(query), query };
  return [added, ...searches.filter(({ id }) => id !== added.id)].slice(0, KEPT);
}

export function removeRecentSearch(
  searches: readonly RecentSearch[],
  removed: RecentSearch,
): readonly RecentSearch[] {
  return searches.filter(({ id }) => id !== removed.id);
}

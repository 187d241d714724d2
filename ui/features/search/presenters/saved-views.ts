import {
  type DesktopSavedView,
  fromDesktopView,
  toDesktopView,
} from '@korvano/shared/filters/saved-views.ts';
import { getBridge } from '../../../api/bridge.ts';
import { type AskedSearch, takesOperators } from './search-address.ts';
import { DIMENSIONS, describeFilterValue, NO_FILTERS, type ToolbarFilters } from './search-filters.ts';
import { parseSearchOperators } from './search-operators.ts';

type AskedView = Partial<Omit<DesktopSavedView, 'id' | 'name' | 'pinned'>>;

export async function loadSavedViews(): Promise<readonly DesktopSavedView[]> {
  const { savedViews } = (await getBridge().settings.getAll()).vaultSearch;
  // Another build may have stored something else there.
  if (!Array.isArray(savedViews)) return [];
  return savedViews.flatMap((view) => toDesktopView(fromDesktopView(view)) ?? []);
}

export async function storeSavedViews(
  savedViews: readonly DesktopSavedView[],
): Promise<readonly DesktopSavedView[]> {
  await getBridge().settings.updateSection('vaultSearch', { savedViews });
  return savedViews;
}

/** A view keeps its operators in its text, as a phone reads them too. */
export function viewOf({ query, operators, filters }: AskedSearch, name: string): DesktopSavedView {
  const text = [query, operators].filter(Boolean).join(' ');
  return { id: crypto.randomUUID(), name, query: text, ...filters, pinned: false };
}

export function askedOfView(view: AskedView): AskedSearch {
  const asked = { query: view.query ?? '', isByWords: false, filters: filtersOf(view) };
  if (takesOperators()) return asked;
  const { plainQuery, appliedTokens } = parseSearchOperators(asked.query);
  return { ...asked, query: plainQuery, operators: appliedTokens.map(({ token }) => token).join(' ') };
}

/** Whether two views search for the same, whatever they are called. */
export function sameSearchView(one: AskedView, other: AskedView): boolean {
  const [left, right] = [filtersOf(one), filtersOf(other)];
  return (one.query ?? '') === (other.query ?? '') && DIMENSIONS.every(({ key }) => left[key] === right[key]);
}

/** What a view searches for, in a line. */
export function describeView(view: AskedView): string {
  const filters = filtersOf(view);
  const chosen = DIMENSIONS.filter(({ key }) => filters[key] !== NO_FILTERS[key]);
  return [
    view.query,
    ...chosen.map(({ key, label }) => `${label}: ${describeFilterValue(key, filters[key])}`),
  ]
    .filter(Boolean)
    .join(' · ');
}

function filtersOf(view: AskedView): ToolbarFilters {
  const filters = DIMENSIONS.map(({ key }) => [key, view[key] || NO_FILTERS[key]]);
  return Object.fromEntries(filters) as ToolbarFilters;
}

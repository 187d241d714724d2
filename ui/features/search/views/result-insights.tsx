/*
 * Turns the facet counts of a finished search into groups of badges. `summarizeFacets` decides
 * which groups and values appear, and `wordsFor` then replaces stored values with words for the
 * reader. Without a result, or with a result that yields no groups, an explanation stands in their
 * place.
 */
import { Badge } from '../../../components/badge.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { formatCount } from '../../shared/formats.ts';
import { describeFilterValue } from '../presenters/search-filters.ts';
import { type FacetSummary, summarizeFacets } from '../presenters/summarize-facets.ts';
import type { SearchPresenter } from '../presenters/use-search-page.ts';

/** What the results are, by type, state, folder and so on. */
export function ResultInsights({ state: { found, isPending }, vm }: SearchPresenter) {
  // A search that runs while an earlier result is still held doesn't come in here, so the earlier
  // breakdown stays visible instead of flickering to the loading message.
  if (isPending && !found)
    return (
      <EmptyState
        variant="loading"
        message="Counting the types, statuses and folders behind these results."
      />
    );
  const groups = found ? summarizeFacets(found.facets) : [];
  // One branch serves two cases: no result at all, and a result whose facets give no groups.
  if (groups.length === 0)
    return (
      <EmptyState
        icon="analytics"
        title="No breakdowns yet"
        message="Run a search, or widen the filters, and the types, statuses, folders and collections behind the result set are summarised here."
      />
    );
  // `totalCount` is compared with the number of listed values, so it counts values and not
  // documents. With 12 values of which 8 are listed, the last badge reads "+4 more"; with all
  // listed there is none.
  return (
    <div role="region" aria-label="Complete result facets" className="searchInsights">
      {groups.map((group) => (
        <SurfaceSection key={group.key} variant="plain" title={group.label} count={group.totalCount}>
          <div className="searchInsightValues">
            {group.values.map(({ value, count }) => (
              <Badge key={value}>
                {wordsFor(group.key, value, vm.folderNames)} · {formatCount(count)}
              </Badge>
            ))}
            {group.totalCount > group.values.length ? (
              <Badge>+{formatCount(group.totalCount - group.values.length)} more</Badge>
            ) : null}
          </div>
        </SurfaceSection>
      ))}
    </div>
  );
}

function wordsFor(key: FacetSummary['key'], value: string, folders: ReadonlyMap<string, string>): string {
  // `root` is tested before the map is asked. A folder id that the map doesn't know is shown as it
  // is, so its count isn't lost.
  if (key === 'folder') return value === 'root' ? 'Vault Home' : (folders.get(value) ?? value);
  // The facet keys differ from the filter names, so each is translated here. Going through
  // `describeFilterValue` gives a value the same words as in the filter menu.
  if (key === 'status') return describeFilterValue('statusFilter', value);
  if (key === 'source') return describeFilterValue('sourceFilter', value);
  if (key === 'expiry') return describeFilterValue('expiryBucket', value);
  if (key === 'currency') return value === 'none' ? 'No amount' : value;
  return value;
}

import { WorkspacePage } from '../workspace/workspace-page.tsx';
import { useSearchPage } from './presenters/use-search-page.ts';
import { SearchFiltersPopover } from './views/search-filters-popover.tsx';
import { SearchHealthBanner } from './views/search-health-banner.tsx';
import { SearchView } from './views/search-view.tsx';

/** What was found in the vault. */
export function SearchPage() {
  const presenter = useSearchPage();
  return (
    <WorkspacePage
      banner={<SearchHealthBanner {...presenter} />}
      searchValue={presenter.state.asked.query}
      onSearch={presenter.actions.search}
      searchTools={<SearchFiltersPopover {...presenter} />}
    >
      <SearchView {...presenter} />
    </WorkspacePage>
  );
}

import { useCallback, useMemo, useState } from 'react';
import { readStored, writeStored } from '../../../api/device-storage.ts';
import { Badge } from '../../../components/badge.tsx';
import { Button } from '../../../components/button.tsx';
import { Checkbox } from '../../../components/checkbox.tsx';
import { NativeSelect } from '../../../components/native-select.tsx';
import { Notice } from '../../../components/notice.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { WindowedGrid } from '../../../components/windowed-grid.tsx';
import { TILE } from '../../shared/documents/document-tile.tsx';
import { type ViewModeOption, ViewModeToggle } from '../../shared/documents/view-mode-toggle.tsx';
import { formatCount } from '../../shared/formats.ts';
import { describeOthers } from '../presenters/match-words.ts';
import { SORT_OPTIONS, sortOf } from '../presenters/search-filters.ts';
import type { SearchPresenter } from '../presenters/use-search-page.ts';
import type { FoundDocuments } from '../presenters/use-search-run.ts';
import { ResultDetails } from './result-details.tsx';
import { SearchResultRow, SearchResultTile } from './search-result.tsx';

type ResultsView = 'list' | 'grid';

const VIEWS: readonly ViewModeOption<ResultsView>[] = [
  { value: 'list', label: 'List', icon: 'view_list' },
  { value: 'grid', label: 'Tiles', icon: 'grid_view' },
];
const VIEW_KEY = 'korvano.searchView';

const ROW = { itemHeight: 92 };
/** Among all documents none needs a reason. */
const PLAIN_ROW = { itemHeight: 68 };
/**
 * Further results are fetched while so many are still to come, for a search takes a moment and a hand is quick. Of the first
 * answer that is a share: whoever stays at its beginning wants no more.
 */
const MOST_AHEAD = 100;
const SHARE_AHEAD = 0.6;

interface FoundProps extends SearchPresenter {
  found: FoundDocuments;
}

/** The documents that were found, each with the reason why it is there. */
export function SearchResults({ found, ...presenter }: FoundProps) {
  const { state, actions } = presenter;
  const [view, setView] = useState<ResultsView>(() => (readStored(VIEW_KEY) === 'grid' ? 'grid' : 'list'));
  const certain = useMemo(() => found.rows.filter(({ isPossible }) => !isPossible), [found.rows]);
  const possible = useMemo(() => found.rows.filter(({ isPossible }) => isPossible), [found.rows]);
  const possibleCount = 'possible' in found.answer ? found.answer.possible : possible.length;
  const others = describeOthers(found.answer, certain.length > 0);
  const changeView = (next: ResultsView) => {
    setView(next);
    writeStored(VIEW_KEY, next);
  };
  return (
    <SurfaceSection
      variant="plain"
      title="Documents"
      headingLevel={2}
      aria-busy={state.isPending || undefined}
      titleBadge={<Badge tone="count">{formatCount(found.total)}</Badge>}
      actions={
        <>
          <SortSelect {...presenter} />
          <ViewModeToggle value={view} options={VIEWS} onChange={changeView} />
        </>
      }
    >
      <div className="searchColumns" data-detailed={state.detailed ? true : undefined}>
        <div
          className="searchResults"
          data-view={view}
          data-selecting={state.selectedIds.size > 0 || undefined}
        >
          <SelectAll {...presenter} />
          {certain.length > 0 ? (
            <ResultList key={view} {...presenter} found={found} rows={certain} view={view} />
          ) : null}
          {possible.length > 0 ? (
            <>
              <div className="searchPossible">
                <h3>
                  {others.title} <Badge tone="count">{formatCount(possibleCount)}</Badge>
                </h3>
                <p>{others.detail}</p>
              </div>
              <ResultList
                key={`possible ${view}`}
                {...presenter}
                found={found}
                rows={possible}
                label={others.title}
                view={view}
              />
            </>
          ) : null}
        </div>
        {state.detailed ? <ResultDetails {...presenter} document={state.detailed} found={found} /> : null}
      </div>
      {state.error ? (
        <Notice
          tone="danger"
          role="alert"
          title="Further results could not be loaded"
          detail={state.error}
          action={
            <Button variant="secondary" size="sm" onClick={actions.retryMore}>
              Try again
            </Button>
          }
        />
      ) : null}
    </SurfaceSection>
  );
}

function SortSelect({ vm, actions }: SearchPresenter) {
  const sort = sortOf(vm.filters.sortBy, vm.parsed);
  const hasWords = vm.parsed.plainQuery.trim() !== '';
  return (
    <NativeSelect
      size="sm"
      aria-label="Sort by"
      value={sort}
      onChange={(change) => actions.setFilter('sortBy', change.target.value)}
    >
      {SORT_OPTIONS.filter(({ value }) => hasWords || value !== 'relevance').map(({ value, label }) => (
        <option key={value} value={value}>
          {label}
        </option>
      ))}
    </NativeSelect>
  );
}

function SelectAll({ state: { selectedIds, areAllSelected }, actions }: SearchPresenter) {
  return (
    <div className="searchSelectAll">
      <Checkbox
        aria-label="Select all search results"
        checked={areAllSelected}
        isIndeterminate={selectedIds.size > 0 && !areAllSelected}
        onChange={(isChecked) => (isChecked ? actions.selectAll() : actions.clearSelection())}
      >
        Select all
      </Checkbox>
    </div>
  );
}

interface ListProps extends FoundProps {
  rows: FoundDocuments['rows'];
  label?: string;
  view: ResultsView;
}

function ResultList({ found, rows, label = 'Search results', view, ...presenter }: ListProps) {
  const { state, vm, actions } = presenter;
  const { loadMore } = actions;
  const rowCount = rows.length;
  const onShow = useCallback(
    (_first: number, last: number) => {
      if (rowCount - last <= Math.min(MOST_AHEAD, SHARE_AHEAD * rowCount)) void loadMore();
    },
    [rowCount, loadMore],
  );
  const Result = view === 'grid' ? SearchResultTile : SearchResultRow;
  const row = found.answer.status === 'browse' ? PLAIN_ROW : ROW;
  return (
    <WindowedGrid
      label={label}
      aria-multiselectable
      items={rows}
      itemKey={({ id }) => id}
      initialFocus={vm.returnedFrom}
      onShow={onShow}
      renderItem={(document, cell) => (
        <Result
          document={document}
          cell={cell}
          answer={found.answer}
          isSelected={state.selectedIds.has(document.id)}
          presenter={presenter}
        />
      )}
      {...(view === 'grid' ? TILE : row)}
    />
  );
}

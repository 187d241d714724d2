import './search.css';
import { Badge } from '../../../components/badge.tsx';
import { Button } from '../../../components/button.tsx';
import { NativeSelect } from '../../../components/native-select.tsx';
import { Notice } from '../../../components/notice.tsx';
import { Page } from '../../../components/page.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { MoveToFolderDialog } from '../../shared/documents/move-to-folder-dialog.tsx';
import { UnlockDocumentDialog } from '../../shared/documents/unlock-document-dialog.tsx';
import { countOf, formatCount } from '../../shared/formats.ts';
import {
  canSearchByWords,
  describeApproximation,
  describeCoverage,
  describeUnanswered,
} from '../presenters/match-words.ts';
import { SORT_OPTIONS } from '../presenters/search-filters.ts';
import type { OperatorIssue } from '../presenters/search-operators.ts';
import type { SearchPresenter } from '../presenters/use-search-page.ts';
import { SearchEmptyState } from './search-empty-state.tsx';
import { SearchResults } from './search-results.tsx';
import { VaultItemsSection } from './vault-items-section.tsx';

export function SearchView({ state, vm, actions }: SearchPresenter) {
  const presenter = { state, vm, actions };
  const { found, folderPicker } = state;
  const hasRows = found !== null && found.rows.length > 0;
  const isAnswered = !state.isPending && !state.error;
  return (
    <Page
      width="full"
      breadcrumbs={[{ label: 'Vault Home', to: '/vault' }, { label: 'Search' }]}
      title={titleOf(presenter)}
    >
      <OperatorIssues issues={vm.parsed.validationIssues} />
      <FilterChips {...presenter} />
      <SearchNotice {...presenter} />
      {hasRows ? (
        <SurfaceSection
          variant="plain"
          title="Documents"
          headingLevel={2}
          aria-busy={state.isPending || undefined}
          titleBadge={<Badge tone="count">{formatCount(found.total)}</Badge>}
          actions={<SortSelect {...presenter} />}
        >
          <SearchResults {...presenter} found={found} />
          {state.error ? (
            <Notice
              tone="danger"
              role="alert"
              title="Further results could not be loaded"
              detail={state.error}
              action={
                <Button variant="secondary" size="sm" onClick={actions.retryMore}>
                  Try Again
                </Button>
              }
            />
          ) : null}
        </SurfaceSection>
      ) : null}
      {/* What was found among the items is an answer too. */}
      {hasRows || (isAnswered && vm.matchingItems.length > 0) ? null : <SearchEmptyState {...presenter} />}
      <VaultItemsSection items={vm.matchingItems} />
      {folderPicker.documentId ? (
        <MoveToFolderDialog
          {...folderPicker}
          onMove={(folderId) => void folderPicker.move(folderId)}
          onClose={folderPicker.close}
        />
      ) : null}
      <UnlockDocumentDialog state={state} actions={actions} />
    </Page>
  );
}

function titleOf({ vm }: SearchPresenter): string {
  if (vm.parsed.plainQuery) return `Results for “${vm.parsed.plainQuery}”`;
  return vm.activeFilterChips.length > 0 ? 'Filtered documents' : 'All documents';
}

function SortSelect({ state, actions }: SearchPresenter) {
  return (
    <NativeSelect
      size="sm"
      aria-label="Sort by"
      value={state.asked.filters.sortBy}
      onChange={(change) => actions.setFilter('sortBy', change.target.value)}
    >
      {SORT_OPTIONS.map(({ value, label }) => (
        <option key={value} value={value}>
          {label}
        </option>
      ))}
    </NativeSelect>
  );
}

/** What the results are narrowed by, each to be taken back. */
function FilterChips({ vm, actions }: SearchPresenter) {
  if (vm.activeFilterChips.length === 0) return null;
  return (
    <div className="searchFilterChips" role="group" aria-label="Active filters">
      {vm.activeFilterChips.map((chip) => (
        <Button
          key={chip.id}
          variant="secondary"
          size="sm"
          trailingIcon="close"
          aria-label={`Remove filter ${chip.label}`}
          onClick={() => actions.removeFilterChip(chip)}
        >
          {chip.label}
        </Button>
      ))}
      <Button variant="ghost" size="sm" onClick={actions.clearFilters}>
        Clear Filters
      </Button>
    </div>
  );
}

function OperatorIssues({ issues }: { issues: readonly OperatorIssue[] }) {
  if (issues.length === 0) return null;
  return (
    <Notice tone="danger" role="alert" title="Search query needs a correction">
      <ul className="searchIssues">
        {issues.map(({ token, message }, index) => (
          <li key={index}>
            <code>{token}</code> - {message}
          </li>
        ))}
      </ul>
    </Notice>
  );
}

/** How far the answer can be trusted, where that must be known. */
function SearchNotice({ state: { found, isPending }, actions }: SearchPresenter) {
  if (!found || isPending) return null;
  const { answer, total } = found;
  const unanswered = describeUnanswered(answer);
  if (unanswered)
    return (
      <Notice
        tone="warning"
        role="status"
        {...unanswered}
        action={
          canSearchByWords(answer) ? (
            <Button variant="secondary" size="sm" onClick={actions.searchByWords}>
              Search for These Words
            </Button>
          ) : null
        }
      />
    );
  const approximation = total > 0 ? describeApproximation(answer) : null;
  const remark = total > 0 && !approximation ? describeCoverage(answer) : '';
  const isCount = 'plan' in answer && answer.plan.operation === 'count';
  return (
    <>
      {isCount ? <p className="searchCount">{countOf(total, 'matching document')}</p> : null}
      {approximation ? <Notice role="status" {...approximation} /> : null}
      {remark ? <p className="searchRemark">{remark}</p> : null}
    </>
  );
}

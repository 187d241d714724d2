import './search.css';
import { Badge } from '../../../components/badge.tsx';
import { Button } from '../../../components/button.tsx';
import { Notice } from '../../../components/notice.tsx';
import { Page } from '../../../components/page.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { MoveToFolderDialog } from '../../shared/documents/move-to-folder-dialog.tsx';
import { UnlockDocumentDialog } from '../../shared/documents/unlock-document-dialog.tsx';
import { countOf, formatCount } from '../../shared/formats.ts';
import { canSearchByWords, describeApproximation, describeUnanswered } from '../presenters/match-words.ts';
import type { SearchPresenter } from '../presenters/use-search-page.ts';
import { SearchEmptyState } from './search-empty-state.tsx';
import { SearchResults } from './search-results.tsx';

export function SearchView({ state, vm, actions }: SearchPresenter) {
  const presenter = { state, vm, actions };
  const { asked, found, folderPicker } = state;
  const hasRows = found !== null && found.rows.length > 0;
  return (
    <Page
      width="full"
      breadcrumbs={[{ label: 'Vault Home', to: '/vault' }, { label: 'Search' }]}
      title={asked.query ? `Results for “${asked.query}”` : 'All documents'}
    >
      <SearchNotice {...presenter} />
      {hasRows ? (
        <SurfaceSection
          variant="plain"
          title="Documents"
          headingLevel={2}
          aria-busy={state.isPending || undefined}
          titleBadge={<Badge tone="count">{formatCount(found.total)}</Badge>}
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
      ) : (
        <SearchEmptyState {...presenter} />
      )}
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
  const isCount = 'plan' in answer && answer.plan.operation === 'count';
  return (
    <>
      {isCount ? <p className="searchCount">{countOf(total, 'matching document')}</p> : null}
      {approximation ? <Notice role="status" {...approximation} /> : null}
    </>
  );
}

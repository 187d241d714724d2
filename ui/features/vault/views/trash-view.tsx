/*
 * Draws the deleted documents with ways to restore or finally delete them, and below them a
 * pointer to deleted vault items when there are some. TrashView derives the header's count, size
 * and bulk button from the presenter's state, then passes that state on to TrashBody, which picks
 * between a loading notice, an error, an empty notice and the windowed list. Nothing is stored
 * here: the buttons call the presenter's actions, and `busyAction` comes back through the state to
 * say which button shows progress and that the others must wait.
 */
import './vault.css';
import { Button } from '../../../components/button.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { Icon } from '../../../components/icon.tsx';
import { LinkButton } from '../../../components/link-button.tsx';
import { ListRow } from '../../../components/list-row.tsx';
import { Page } from '../../../components/page.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { WindowedGrid } from '../../../components/windowed-grid.tsx';
import { documentTypeIcon } from '../../shared/documents/document-status.ts';
import { detailsOf, documentNameOf, FACT_SEPARATOR } from '../../shared/documents/document-words.ts';
import { countOf, formatDay, formatFileSize } from '../../shared/formats.ts';
import type { TrashPresenter } from '../presenters/use-trash.ts';

/**
 * The grid gets this one number for all rows, so a change to what a row holds, or to the
 * `trashRow` styles, has to be checked against it.
 */
const ROW_HEIGHT = 68;

/**
 * The second section hangs on `deletedItemCount` alone, so it can stand there while the documents
 * are still loading or could not be loaded.
 */
export function TrashView({ state, vm, actions }: TrashPresenter) {
  const { documents, loading, error, busyAction } = state;
  const hasDocuments = documents.length > 0;
  // Count and size wait for a finished load without an error, since an array that is still empty
  // would otherwise read as no items at all. Delete All asks only for documents, so it stays when
  // an error is set beside a list that is already there.
  const isKnown = !loading && error === '';
  return (
    <Page title="Trash">
      <SurfaceSection
        leading={<Icon name="delete" />}
        title="Deleted Documents"
        headingLevel={2}
        description="Restore a document back to the vault, or delete it permanently when you are certain."
        count={isKnown ? countOf(documents.length, 'item') : null}
        meta={isKnown && hasDocuments ? formatFileSize(vm.totalBytes) : null}
        actions={
          hasDocuments ? (
            <Button
              variant="secondary"
              size="sm"
              leadingIcon="delete_forever"
              title="Permanently delete every document currently in Trash"
              disabled={busyAction !== ''}
              onClick={() => void actions.handleDeleteAll()}
            >
              {busyAction === 'delete-all' ? 'Deleting all...' : 'Delete All'}
            </Button>
          ) : null
        }
        rows
      >
        <TrashBody {...{ state, vm, actions }} />
      </SurfaceSection>
      {state.deletedItemCount > 0 ? (
        <SurfaceSection
          leading={<Icon name="key" />}
          title="Deleted Passwords, Cards and Notes"
          headingLevel={2}
          description="They are restored beside the others."
          count={countOf(state.deletedItemCount, 'item')}
          actions={
            <LinkButton variant="secondary" size="sm" to="/vault?type=items&trash=1">
              Show
            </LinkButton>
          }
        />
      ) : null}
    </Page>
  );
}

/**
 * The order of the checks matters: loading comes first and replaces even rows that are already
 * there.
 */
function TrashBody({ state: { documents, loading, error, busyAction }, actions }: TrashPresenter) {
  if (loading) return <EmptyState variant="loading" message="Loading Trash…" />;
  // An error takes the place of the list only when there are no rows to show. With documents at
  // hand they stay visible and usable.
  if (documents.length === 0 && error)
    return (
      <EmptyState
        variant="error"
        title="Could not load Trash"
        message={error}
        action={
          <Button variant="secondary" onClick={() => void actions.loadTrash()}>
            Try again
          </Button>
        }
      />
    );
  // Reached only without an error, so a failed load is not passed off as an empty Trash.
  if (documents.length === 0)
    return (
      <EmptyState
        icon="delete_sweep"
        title="Trash is empty"
        message="Documents moved to Trash will appear here and can be restored."
      />
    );
  // One action at a time: any non-empty `busyAction` disables both buttons in each row, but only
  // the matching one changes its words. With `restore:42`, the row of document 42 reads
  // "Restoring..." and the others keep their labels.
  const isBusy = busyAction !== '';
  return (
    <WindowedGrid
      label="Deleted Documents"
      items={documents}
      itemKey={({ id }) => id}
      itemHeight={ROW_HEIGHT}
      renderItem={(document, cell) => {
        // The name also goes into both `aria-label`s, because "Restore" alone would sound the same
        // in each row.
        const name = documentNameOf(document);
        return (
          <ListRow
            {...cell}
            className="trashRow"
            leading={documentTypeIcon(document)}
            title={name}
            detail={`${detailsOf(document)}${FACT_SEPARATOR}Moved to Trash ${formatDay(document.deletedAt)}`}
            actions={
              <>
                <Button
                  variant="secondary"
                  size="sm"
                  disabled={isBusy}
                  tabIndex={cell.tabIndex}
                  aria-label={`Restore ${name}`}
                  onClick={() => void actions.handleRestore(document.id)}
                >
                  {busyAction === `restore:${document.id}` ? 'Restoring...' : 'Restore'}
                </Button>
                <Button
                  variant="dangerSecondary"
                  size="sm"
                  disabled={isBusy}
                  tabIndex={cell.tabIndex}
                  aria-label={`Delete Forever ${name}`}
                  onClick={() => void actions.handlePurge(document.id, name)}
                >
                  {busyAction === `purge:${document.id}` ? 'Deleting...' : 'Delete Forever'}
                </Button>
              </>
            }
          />
        );
      }}
    />
  );
}

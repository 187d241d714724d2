/*
 * Draws the queue as two lists, documents that wait for the person and documents in progress, from
 * what the page's hook has prepared. Each row comes with an entry and a place: `EntryRow` draws
 * it, and the choices handed over as children show only while the entry is still in that list.
 * Stop, retry, remove and continue run in the hook, which sets `busyAction` and so disables the
 * row buttons until the action is done.
 */
import './processing.css';
import type { QueueEntry } from '@korvano/shared/bridge/library.ts';
import type { ReactNode } from 'react';
import { Button } from '../../components/button.tsx';
import { EmptyState } from '../../components/empty-state.tsx';
import { LinkButton } from '../../components/link-button.tsx';
import { ListRow } from '../../components/list-row.tsx';
import { Notice } from '../../components/notice.tsx';
import { Page } from '../../components/page.tsx';
import { ProgressBar } from '../../components/progress-bar.tsx';
import { SurfaceSection } from '../../components/surface-section.tsx';
import { DocumentPreview } from '../shared/documents/document-preview.tsx';
import { documentDetailRoute, documentNameOf } from '../shared/documents/document-words.ts';
import { viewQueueEntry } from '../shared/documents/queue-entries.ts';
import { countOf, formatCount } from '../shared/formats.ts';
import { useOpenOnce } from '../shared/use-open-once.ts';
import { NO_ROOM } from '../shared/use-processing-pause.ts';
import type { ProcessingRow } from './still-rows.ts';
import type { ProcessingPresenter } from './use-processing-page.ts';

/**
 * The element around the lists is drawn even when both are empty, because `listsRef` is how the
 * hook learns whether the pointer or the keyboard is on them. Headings and rows can differ: with
 * 250 pending and 100 entries listed in progress, the heading says 250 and the last line says that
 * 150 more wait. A row that is gone is still drawn, though the current lists no longer hold it.
 */
export function ProcessingView({ state, vm, actions }: ProcessingPresenter) {
  // An empty `busyAction` means that nothing runs. Any other value disables the action buttons of
  // every row, not just of the one pressed, so no second action can be started from a row
  // meanwhile. The Pause button goes by `pause.pending` alone.
  const { pause, busyAction } = state;
  // Looks at the rows as drawn, gone ones included, so the empty state doesn't push in while the
  // last row is being held in place.
  const isEmpty = vm.waitingForPerson.length === 0 && vm.inProgress.length === 0;
  return (
    <Page
      title="Processing"
      description={vm.summary}
      actions={
        <Button
          variant="secondary"
          leadingIcon={pause.paused ? 'play_arrow' : 'pause'}
          disabled={pause.pending}
          onClick={() => void pause.setPaused(!pause.paused)}
        >
          {pause.paused ? 'Resume' : 'Pause'}
        </Button>
      }
    >
      {pause.error ? <Notice tone="danger" role="alert" title={pause.error} /> : null}
      {pause.paused ? (
        <Notice
          title="Processing paused by you"
          detail="Documents wait for details and search until you resume."
        />
      ) : null}
      {pause.waitsForRoom ? <Notice tone="warning" title={NO_ROOM.title} detail={NO_ROOM.detail} /> : null}
      {isEmpty ? <NothingToRead isLoading={state.isLoading} /> : null}
      <div ref={vm.listsRef} className="processingLists">
        {vm.waitingForPerson.length > 0 ? (
          <SurfaceSection
            title="Waiting for you"
            headingLevel={2}
            count={formatCount(vm.counts.waitingForPerson)}
            rows
            actions={
              vm.retryableCount > 1 ? (
                <Button
                  variant="secondary"
                  size="sm"
                  leadingIcon="refresh"
                  disabled={busyAction !== ''}
                  onClick={() => void actions.handleRetryAll()}
                >
                  Retry all
                </Button>
              ) : null
            }
          >
            {vm.waitingForPerson.map((row) => (
              <EntryRow key={row.entry.id} {...row}>
                <PersonsChoices entry={row.entry} {...{ busyAction, actions }} />
              </EntryRow>
            ))}
          </SurfaceSection>
        ) : null}
        {vm.inProgress.length > 0 ? (
          <SurfaceSection title="In progress" headingLevel={2} count={formatCount(vm.counts.inProgress)} rows>
            {vm.inProgress.map((row) => (
              <EntryRow key={row.entry.id} {...row}>
                <QueueChoices entry={row.entry} {...{ busyAction, actions }} />
              </EntryRow>
            ))}
            {vm.moreInProgress > 0 ? (
              <p className="processingMore">
                {countOf(vm.moreInProgress, 'more waits for its turn', 'more wait for their turn')}.
              </p>
            ) : null}
          </SurfaceSection>
        ) : null}
      </div>
    </Page>
  );
}

function NothingToRead({ isLoading }: { isLoading: boolean }) {
  // Reached only when no rows are drawn, so a reload with rows on the page doesn't replace them
  // with the loading state.
  if (isLoading) return <EmptyState variant="loading" message="Loading Processing…" />;
  return (
    <EmptyState
      icon="task_alt"
      title="Nothing is waiting"
      message="Imported documents will appear here while Korvano reads them and prepares search locally."
      action={
        <LinkButton to="/vault" variant="secondary">
          Go to my documents
        </LinkButton>
      }
    />
  );
}

function EntryRow({ entry, place, children }: ProcessingRow & { children: ReactNode }) {
  const openOnce = useOpenOnce();
  // For a row that is gone this is the last known state of the entry, so its phrase and progress
  // are left out below. A moved row carries the entry from the other list and shows the phrase of
  // its new state.
  const { isLocked, isFailed, percent, phrase } = viewQueueEntry(entry);
  const name = documentNameOf(entry);
  // `false` spreads to nothing, so a moved or gone row gets neither `onOpen` nor `actions`: it
  // can't be opened, and the buttons in `children` are not drawn.
  const choices = place === 'here' && {
    onOpen: () => openOnce(documentDetailRoute(entry.id, 'scan')),
    actions: children,
  };
  return (
    <ListRow
      className="processingRow"
      // The keyboard stays at a row whose buttons have gone.
      data-list="processing"
      tabIndex={-1}
      leading={<DocumentPreview doc={entry} variant="mini" />}
      title={name}
      detail={place === 'gone' ? 'No longer in this list' : phrase}
      {...choices}
    >
      {isLocked || isFailed || percent === 0 || place === 'gone' ? null : (
        <ProgressBar hideLabel label={`Reading ${name}`} value={percent} />
      )}
    </ListRow>
  );
}

type ChoicesProps = { entry: QueueEntry; busyAction: string } & Pick<ProcessingPresenter, 'actions'>;

/** For a document that can't be read without the person. */
function PersonsChoices({ entry, busyAction, actions }: ChoicesProps) {
  const name = documentNameOf(entry);
  const { isLocked, canRetry } = viewQueueEntry(entry);
  // A locked document offers nothing but Unlock, because this return comes before Remove and
  // Retry. The button only opens the password dialog; the unlocking itself happens there.
  if (isLocked)
    return (
      <Button
        variant="secondary"
        size="sm"
        leadingIcon="lock_open"
        aria-label={`Unlock ${name}`}
        disabled={busyAction !== ''}
        onClick={() => actions.openDocumentPasswordDialog(entry.id)}
      >
        Unlock
      </Button>
    );
  // Remove is there for each failed document, Retry only when `canRetry` says so: in the page's
  // test, a failed entry with `isFinal` in its progress gets no Retry. The labels carry the
  // document's name because the visible words are the same in each row.
  return (
    <>
      <Button
        variant="ghost"
        size="sm"
        aria-label={`Remove ${name} from Processing`}
        disabled={busyAction !== ''}
        onClick={() => void actions.handleRemove(entry.id)}
      >
        Remove
      </Button>
      {canRetry ? (
        <Button
          variant="secondary"
          size="sm"
          leadingIcon="refresh"
          aria-label={`Retry ${name}`}
          disabled={busyAction !== ''}
          onClick={() => void actions.handleRetry(entry.id)}
        >
          Retry
        </Button>
      ) : null}
    </>
  );
}

/** For a document that is being read or waits for it. */
function QueueChoices({ entry, busyAction, actions }: ChoicesProps) {
  const name = documentNameOf(entry);
  // Continue now appears only when the entry waits for `system_resources`; Stop stands on each row
  // of this list, whether reading has begun or not. The name goes along to `handleStop` because
  // its messages quote it.
  return (
    <>
      {entry.processingWaitReason === 'system_resources' ? (
        <Button
          variant="secondary"
          size="sm"
          aria-label={`Continue now with ${name}`}
          disabled={busyAction !== ''}
          onClick={() => void actions.handleContinue(entry.id)}
        >
          Continue now
        </Button>
      ) : null}
      <Button
        variant="ghost"
        size="sm"
        aria-label={`Stop processing ${name}`}
        disabled={busyAction !== ''}
        onClick={() => void actions.handleStop(entry.id, name)}
      >
        Stop
      </Button>
    </>
  );
}

/*
 * Turns the session's queue into the lists, counts and actions of the Processing page. The queue
 * is sorted by turn and split in two; the split lists then pass through `useStillRows`, which
 * decides what is drawn, while the counts come from the split lists and the queue's statistics.
 * The actions on the queue go through `run`, which calls the bridge, reloads the session's data
 * and then shows a message. That reload can bring in a new queue, which takes the same path again.
 */
import type { QueueEntry } from '@korvano/shared/bridge/library.ts';
import { useMemo, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { useSession } from '../session/session-context.ts';
import { summarizeProcessingCounts } from '../shared/documents/processing-phrases.ts';
import { describeContinue, describeStopOf, NOT_IN_QUEUE } from '../shared/documents/queue-answers.ts';
import {
  countQueue,
  isFailedEntry,
  isLockedEntry,
  viewQueueEntry,
} from '../shared/documents/queue-entries.ts';
import { useDocumentPasswordUnlock } from '../shared/documents/use-document-password-unlock.ts';
import { useReadAgain } from '../shared/documents/use-read-again.ts';
import { countOf } from '../shared/formats.ts';
import { runAction } from '../shared/run-action.ts';
import { useNotifier } from '../shared/toasts.ts';
import { useProcessingPause } from '../shared/use-processing-pause.ts';
import { useUndoNotice } from '../shared/use-undo-notice.ts';
import { useStillRows } from './still-rows.ts';

export type ProcessingPresenter = ReturnType<typeof useProcessingPage>;

/** What is being read, what waits for the person, and what they can do about either. */
export function useProcessingPage() {
  const { state, effects } = useSession();
  const { processingQueue, queueStats, documentsState } = state;
  /** What is being done, with the document's id. */
  const [busyAction, setBusyAction] = useState('');
  const { showSuccess, showError, showToast } = useNotifier();
  const pause = useProcessingPause();
  const readAgain = useReadAgain();

  /** What was done is told even when the lists can't be renewed after it. */
  const reload = () =>
    Promise.allSettled([effects.loadQueueStats(), effects.loadProcessingQueue(), effects.loadDocuments()]);

  const tellStopped = useUndoNotice(reload);

  // `name` is what `busyAction` holds while the action and the reload run. The action resolves to
  // the words for the toast; if it rejects, neither the reload nor the toast is reached, and the
  // failure is left to `runAction`, which is given `showError`.
  const run = (name: string, fallbackError: string, action: () => Promise<string>) =>
    runAction({
      action: async () => {
        const message = await action();
        await reload();
        showToast(message);
      },
      fallbackError,
      setError: showError,
      before: () => setBusyAction(name),
      after: () => setBusyAction(''),
    });

  const unlock = useDocumentPasswordUnlock({ onAfterUnlock: reload, setStatus: showSuccess });

  // The memo is needed for more than speed: `useStillRows` compares this object by identity while
  // rendering and sets state when it differs, so a new object on each render would make it render
  // without end.
  const lists = useMemo(() => {
    // `toSorted` makes a copy, which leaves the array in the session as it is.
    const entries = processingQueue.toSorted(byTurn);
    // Both filters use this one test, so an entry stands in exactly one of the lists.
    const needsPerson = (entry: QueueEntry) => isLockedEntry(entry) || isFailedEntry(entry);
    return {
      waitingForPerson: entries.filter(needsPerson),
      inProgress: entries.filter((entry) => !needsPerson(entry)),
    };
  }, [processingQueue]);

  const { rows, lists: listsRef } = useStillRows(lists);

  return {
    state: { busyAction, pause, unlock: unlock.state, isLoading: documentsState === 'loading' },
    vm: {
      ...rows,
      /** Of the element around both lists. */
      listsRef,
      counts: {
        waitingForPerson: lists.waitingForPerson.length,
        inProgress: Math.max(lists.inProgress.length, queueStats.pending),
      },
      /** Those of a long queue that the list leaves out. */
      moreInProgress: Math.max(queueStats.pending - lists.inProgress.length, 0),
      retryableCount: lists.waitingForPerson.filter((entry) => viewQueueEntry(entry).canRetry).length,
      summary: summarizeProcessingCounts({
        ...countQueue(processingQueue, queueStats.pending),
        failed: queueStats.failed,
      }),
    },
    actions: {
      ...unlock.actions,

      handleStop: (id: string, name: string) =>
        run(`stop:${id}`, 'Could not stop processing this document.', async () => {
          const answer = await getBridge().vault.cancelProcessing(id);
          // The document may have left the queue since its row was drawn. Then nothing was
          // stopped, and no Read Again is offered.
          if (!answer.cancelled) return NOT_IN_QUEUE;
          tellStopped({
            message: describeStopOf(name, answer),
            label: 'Read Again',
            undo: async () => ((await readAgain(id, name)) ? `"${name}" will be read again.` : ''),
            fallbackError: 'Could not read this document again.',
          });
          // The notice with Read Again already carries the message.
          return '';
        }),

      handleContinue: (id: string) =>
        run(`continue:${id}`, 'Could not continue processing this document.', async () =>
          describeContinue(await getBridge().vault.continueProcessingUnderPressure(id)),
        ),

      handleRetry: (id: string) =>
        run(`retry:${id}`, 'Could not read this document again.', async () => {
          await getBridge().vault.retryFailedDocument(id);
          return 'The document will be read again.';
        }),

      handleRetryAll: () =>
        run('retry-all', 'Could not read the failed documents again.', async () => {
          // The number comes from the answer, not from `retryableCount`, since the queue may have
          // changed after the page was drawn.
          const { retried } = await getBridge().vault.retryAllFailed();
          return `${countOf(retried, 'document')} will be read again.`;
        }),

      handleRemove: (id: string) =>
        run(`remove:${id}`, 'Could not remove this document from Processing.', async () => {
          const { removed } = await getBridge().vault.removeFromProcessingQueue(id);
          return removed ? 'Removed from Processing. The document stays in your vault.' : NOT_IN_QUEUE;
        }),
    },
  };
}

/** In the order in which their turn comes: the rows must not move under the pointer while documents are read. */
function byTurn(one: QueueEntry, other: QueueEntry): number {
  // Compares the date first and the id second, so entries with the same date still have a fixed
  // order: "2026-01-01 early" comes before "2026-01-01 late", and both come before "2026-01-02
  // broken". Without a job date the import date is used. This holds only while the dates share one
  // sortable format.
  const turnOf = ({ processingJobCreatedAt, importedAt, id }: QueueEntry) =>
    `${processingJobCreatedAt ?? importedAt} ${id}`;
  // Equal texts need no 0 here as long as ids differ, because the id is part of the text.
  return turnOf(one) < turnOf(other) ? -1 : 1;
}

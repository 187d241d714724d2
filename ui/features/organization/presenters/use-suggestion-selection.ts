/*
 * Lets several queued documents be answered in one go. Entries are narrowed to those `canDecideOn`
 * admits, then to the ticked ones. Either the ticked or all decidable entries become answers
 * through `answersTo` and are sent together by `answerAll`; afterwards the ticks are cleared and
 * `onDecided` is called.
 */
import type { SuggestionQueueEntry } from '@korvano/shared/bridge/collections.ts';
import { useState } from 'react';
import { countOf } from '../../shared/formats.ts';
import type { RunOrganizing } from './use-busy-actions.ts';
import { answerAll, answersTo, type ReviewDecision } from './use-collection-suggestions.ts';

/** For a person who decides on many documents at once. */
export function useSuggestionSelection(
  run: RunOrganizing,
  entries: readonly SuggestionQueueEntry[],
  onDecided: () => Promise<unknown>,
) {
  const [chosenIds, setChosenIds] = useState<ReadonlySet<string>>(new Set());
  const decidable = entries.filter(canDecideOn);
  // What is decided or withdrawn meanwhile can't stay selected.
  const selected = decidable.filter(({ documentId }) => chosenIds.has(documentId));

  // `count` is of documents, not of answers: 2 documents that give 5 answers are reported as 2.
  const decide = (chosen: readonly SuggestionQueueEntry[], action: ReviewDecision) => {
    const count = countOf(chosen.length, 'document');
    const message =
      action === 'accept'
        ? `${count} filed as suggested.`
        : `Suggestions for ${count} rejected. They won’t be made again.`;
    return run('suggestions:many', 'Could not store your answers.', () =>
      answerAll(
        chosen.flatMap((entry) => answersTo(entry, action)),
        message,
      ).finally(() => {
        // Runs after a failure as well; `run` gets its result only once `onDecided` has settled.
        setChosenIds(new Set());
        return onDecided();
      }),
    );
  };

  return {
    decidable,
    selectedDocumentIds: new Set(selected.map(({ documentId }) => documentId)),
    actions: {
      handleToggleSelection: (documentId: string, isOn: boolean) =>
        setChosenIds((current) => {
          // A copy, because React skips the render when it gets the same set back.
          const next = new Set(current);
          if (isOn) next.add(documentId);
          else next.delete(documentId);
          return next;
        }),
      /** Takes the selection back when everything is selected. */
      handleSelectAll: () =>
        setChosenIds(
          selected.length === decidable.length
            ? new Set()
            : new Set(decidable.map(({ documentId }) => documentId)),
        ),
      handleReviewSelected: (action: ReviewDecision) => decide(selected, action),
      // Ignores the ticks and takes every decidable entry, including those with no `suggestions`
      // whose `reviewPending` is true.
      handleAcceptAll: () => decide(decidable, 'accept'),
    },
  };
}

/** Something is proposed for the document, or the person has ticked where it belongs. */
export const canDecideOn = ({ suggestions, reviewPending }: SuggestionQueueEntry): boolean =>
  suggestions.length > 0 || reviewPending === true;

/*
 * Turns ticks on suggested labels into batches of accept or reject answers. Ticked ids live in
 * state and are matched on each render against the current `labelSuggestions`, so the views and
 * the batch see just the labels that are still proposed. A batch goes through `run`, sends its
 * answers with `answerAll`, then empties the selection and calls `onDecided`. Labels with a high
 * enough confidence can be accepted without being ticked; a missing confidence counts as 0.
 */
import type { SuggestedLabelView } from '@korvano/shared/bridge/collections.ts';
import { CONFIDENCE_POLICY } from '@korvano/shared/organization/classification-record.ts';
import { useState } from 'react';
import { countOf } from '../../shared/formats.ts';
import type { RunOrganizing } from './use-busy-actions.ts';
import { answerAll, type ReviewDecision } from './use-collection-suggestions.ts';

const DONE = { accept: 'accepted', reject: 'rejected' } as const;

/** For a person who decides on many of the categories at once that the rules propose. */
export function useLabelSuggestionActions(
  run: RunOrganizing,
  labelSuggestions: readonly SuggestedLabelView[],
  onDecided: () => Promise<unknown>,
) {
  const [chosenIds, setChosenIds] = useState<ReadonlySet<string>>(new Set());
  // What is decided or withdrawn meanwhile can't stay selected.
  const selected = labelSuggestions.filter(({ id }) => chosenIds.has(id));

  // Accepting the selected labels and accepting the sure ones share the key
  // `labels:accept-selected`, since the key depends on the action and not on the labels handed in.
  const decide = (
    labels: readonly SuggestedLabelView[],
    action: ReviewDecision,
    fallbackError: string,
    noun: string,
  ) =>
    run(`labels:${action}-selected`, fallbackError, async () => {
      const answers = labels.map(({ id: labelId, documentId }) => ({ documentId, labelId, action }));
      // `finally` runs on failure too, so the ticks are dropped and `onDecided` is called even
      // when the answers could not be stored. Its promise is waited for, and a rejection there
      // would replace the result.
      const undoId = await answerAll(answers).finally(() => {
        setChosenIds(new Set());
        return onDecided();
      });
      return { message: `${countOf(labels.length, noun)} ${DONE[action]}.`, undoId };
    });

  return {
    selectedLabelIds: new Set(selected.map(({ id }) => id)),
    sureLabels: labelSuggestions.filter(({ confidence }) => (confidence ?? 0) >= CONFIDENCE_POLICY.highBand),
    actions: {
      handleToggleLabelSelection: (labelIds: readonly string[], isOn: boolean) =>
        setChosenIds((current) => {
          // A changed copy is needed: React skips the render when it gets the same set back.
          const next = new Set(current);
          for (const id of labelIds)
            if (isOn) next.add(id);
            else next.delete(id);
          return next;
        }),
      /** Takes the selection back when everything is selected. */
      handleSelectAllLabels: () =>
        setChosenIds(
          selected.length === labelSuggestions.length
            ? new Set()
            : new Set(labelSuggestions.map(({ id }) => id)),
        ),
      handleReviewSelectedLabels: (action: ReviewDecision) =>
        decide(selected, action, 'Could not update the selected label suggestions.', 'label suggestion'),
      handleAcceptHighConfidence: () =>
        decide(
          labelSuggestions.filter(({ confidence }) => (confidence ?? 0) >= CONFIDENCE_POLICY.highBand),
          'accept',
          'Could not accept high-confidence labels.',
          'high-confidence label',
        ),
    },
  };
}

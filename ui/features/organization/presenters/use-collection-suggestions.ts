import type { SuggestionAnswer, SuggestionQueueEntry } from '@korvano/shared/bridge/collections.ts';
import { useEffect, useRef } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { documentNameOf } from '../../shared/documents/document-words.ts';
import type { Done, RunOrganizing } from './use-busy-actions.ts';
import { useLoaded } from './use-loaded.ts';

/** As many as the main process gives at once; earlier ones follow when these are settled. */
const LISTED = 1000;

export type ReviewDecision = 'accept' | 'reject';

/** The documents that may belong in a collection, and what a person decides about each. */
export function useCollectionSuggestions(run: RunOrganizing, onFiled: () => Promise<unknown>) {
  const { value, error, load, isLoading } = useLoaded(
    () => getBridge().organization.listCollectionSuggestions(LISTED),
    'Could not load collection suggestions.',
  );

  // The list comes without waiting for the model; what it may add to it comes afterwards.
  const isPrepared = useRef(false);
  const hasList = value !== null;
  useEffect(() => {
    if (!hasList || isPrepared.current) return;
    isPrepared.current = true;
    getBridge()
      .organization.prepareCollectionSuggestions()
      .then(
        ({ embedded }) => (embedded > 0 ? load() : undefined),
        () => {
          isPrepared.current = false;
        },
      );
  }, [hasList, load]);

  return {
    state: { suggestionsLoading: isLoading, suggestionsError: error },
    collectionSuggestions: value ?? [],
    load,
    actions: {
      /** Files the document in every collection that is proposed for it, or has none of them proposed again. */
      handleDecideSuggestions: (entry: SuggestionQueueEntry, decision: ReviewDecision) =>
        run(
          `suggestion:${entry.documentId}:${decision}`,
          decision === 'accept' ? 'Could not file the document.' : 'Could not dismiss the suggestion.',
          () =>
            answerAll(answersTo(entry, decision), describeDecision(entry, decision)).finally(() =>
              Promise.all([load(), onFiled()]),
            ),
        ),

      /** Keeps what the person ticked, to be accepted or rejected. */
      handleSaveCollectionReview: (documentId: string, collectionIds: readonly string[]) =>
        run(`membership:${documentId}:review`, 'Could not save collection review.', async () => {
          await getBridge().organization.saveCollectionReview(documentId, collectionIds);
          await load();
          return 'Your choice is listed. Accept it to file the document.';
        }),
    },
  };
}

/** Stores the answers, or as many as can be, and gives what to tell the person. Fails when none could be stored. */
export async function answerAll(answers: readonly SuggestionAnswer[], message: string): Promise<Done> {
  const { failures, undoId } = await getBridge().organization.answerSuggestions(answers);
  const [reason] = failures;
  if (undoId === null) throw new Error(reason);
  return {
    message: reason
      ? `${failures.length} of ${answers.length} answers could not be stored: ${reason}`
      : message,
    undoId,
  };
}

/** What the decision says of each thing that is proposed. */
export function answersTo(
  { documentId, suggestions, reviewPending }: SuggestionQueueEntry,
  action: ReviewDecision,
): readonly SuggestionAnswer[] {
  if (reviewPending) return [{ documentId, action }];
  const ofRules = suggestions.filter(({ labelId }) => labelId);
  const others = suggestions.filter(({ labelId }) => !labelId);
  // A category that is rejected says that the document has no place; that other collections were wrong does not.
  const judgesLabels = action === 'accept' || others.length === 0;
  return [...ofRules, ...others].map(({ labelId, collectionId, name }) =>
    labelId && judgesLabels
      ? { documentId, action, labelId }
      : { documentId, action, collectionId, collectionName: name },
  );
}

function describeDecision({ document, suggestions }: SuggestionQueueEntry, decision: ReviewDecision): string {
  const name = documentNameOf(document);
  const places = suggestions.map((suggestion) => suggestion.name).join(' and ');
  if (decision === 'reject') return `"${name}" won’t be proposed for ${places || 'these collections'} again.`;
  return places ? `"${name}" is filed in ${places}.` : `"${name}" stays without a collection.`;
}

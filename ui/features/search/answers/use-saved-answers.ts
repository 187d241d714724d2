import type { PassageAnswer } from '@korvano/shared/bridge/document-questions.ts';
import { useEffect, useState } from 'react';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { loadSavedAnswers, type SavedAnswer, storeSavedAnswers } from './saved-answers.ts';

const NONE: readonly SavedAnswer[] = [];

/** The answers that the person keeps, newest first. */
export function useSavedAnswers() {
  const { showError, showSuccess } = useNotifier();
  const [savedAnswers, setSavedAnswers] = useState(NONE);
  useEffect(() => {
    let isCurrent = true;
    loadSavedAnswers().then(
      (loaded) => {
        if (isCurrent) setSavedAnswers(loaded);
      },
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, []);
  const change = (edit: (answers: readonly SavedAnswer[]) => readonly SavedAnswer[]) =>
    runAction({
      action: async () => {
        setSavedAnswers(await storeSavedAnswers(edit(await loadSavedAnswers())));
        return true;
      },
      fallbackError: 'Could not save the answer.',
      onError: (_failure, message) => showError(message),
    });
  return {
    savedAnswers,
    saveAnswer: async ({ question, answer, citations }: PassageAnswer) => {
      const note = {
        id: crypto.randomUUID(),
        question,
        answer,
        savedAt: new Date().toISOString(),
        citationCount: citations.length,
      };
      if (await change((answers) => [note, ...answers])) showSuccess('Answer saved.');
    },
    removeAnswer: (id: string) => change((answers) => answers.filter((answer) => answer.id !== id)),
  };
}

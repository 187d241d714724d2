import type { PassageAnswer } from '@korvano/shared/bridge/document-questions.ts';
import { type FormEvent, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';

const ANSWER_PASSAGES = 6;

/** Questions about one document. */
export function useAskDocument(documentId: string) {
  const [ragQuestion, setRagQuestion] = useState('');
  const [ragAnswer, setRagAnswer] = useState<PassageAnswer | null>(null);
  const [ragPending, setRagPending] = useState(false);
  const [ragError, setRagError] = useState('');
  const { showWarning } = useNotifier();

  const askDocumentQuestion = async (asked: string) => {
    const question = asked.trim();
    if (!question) {
      showWarning('Write a question first.');
      return;
    }
    setRagAnswer(null);
    await runAction({
      action: async () =>
        setRagAnswer(
          await getBridge().documents.answerQuestion(documentId, {
            question,
            scope: 'document',
            limit: ANSWER_PASSAGES,
          }),
        ),
      fallbackError: 'Could not answer question.',
      setError: setRagError,
      before: () => setRagPending(true),
      after: () => setRagPending(false),
    });
  };

  return {
    state: { ragPending, ragError },
    vm: { ragQuestion, ragAnswer },
    actions: {
      setRagQuestion,
      handleAskQuestion: (event: FormEvent) => {
        event.preventDefault();
        void askDocumentQuestion(ragQuestion);
      },
      handleAskSuggestedQuestion: (question: string) => {
        setRagQuestion(question);
        void askDocumentQuestion(question);
      },
    },
  };
}

import type { PassageAnswer } from '@korvano/shared/bridge/document-questions.ts';
import { useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { runAction } from '../../shared/run-action.ts';

const ANSWER_PASSAGES = 8;

/** A question to the documents of a folder; to all documents without one. */
export function useFolderQuestion(folderId: string | null, folderName: string) {
  const [question, setQuestion] = useState('');
  const [answer, setAnswer] = useState<PassageAnswer | null>(null);
  const [isAsking, setAsking] = useState(false);
  const [error, setError] = useState('');

  const handleAskFolder = () =>
    runAction({
      action: async () => {
        const { documents, vault } = getBridge();
        const count = folderId
          ? (await vault.listFolder(folderId, { limit: 1 })).documentCount
          : (await vault.getSummary()).totalDocuments;
        if (count === 0) return setError(`${folderName} has no documents to answer from.`);
        setAnswer(
          await documents.answerVaultQuestion({
            question: question.trim() || `Summarize the important information in ${folderName}.`,
            limit: ANSWER_PASSAGES,
            ...(folderId && { filters: { folderId } }),
          }),
        );
      },
      fallbackError: 'Could not answer from this folder.',
      setError,
      before: () => {
        setAsking(true);
        setAnswer(null);
      },
      after: () => setAsking(false),
    });

  return { state: { question, answer, isAsking, error }, actions: { setQuestion, handleAskFolder } };
}

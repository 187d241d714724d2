import { parentPort } from 'node:worker_threads';
import { guessesNeeded } from './guesses-needed.ts';
import type { PasswordQuestion } from './rated-write.ts';

/** Without a question it only gets ready for one. */
parentPort?.on('message', (question: PasswordQuestion | null) => {
  const rating = guessesNeeded(question?.password ?? '', question?.ownWords);
  if (question) parentPort?.postMessage(rating);
});

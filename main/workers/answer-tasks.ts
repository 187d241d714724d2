import { parentPort, workerData } from 'node:worker_threads';
import type { DatabaseHandle } from '../store/db/database-handle.ts';
import { openReadOnlyDatabase } from '../store/db/open-database.ts';
import type { ReadDatabase, TaskAnswerMessage, TaskKinds, TaskMessage } from './task-thread.ts';

/** What carries out each task. One runs from beginning to end without a pause. */
export type TaskAnswers<Tasks extends TaskKinds<Tasks>> = {
  readonly [Kind in keyof Tasks]: (request: Tasks[Kind]['request']) => Tasks[Kind]['answer'];
};

/** The whole of a worker that `TaskThread` runs: its tasks share one connection, and what they learn of the vault. */
export function answerTasks<Tasks extends TaskKinds<Tasks>>(
  createTasks: (db: DatabaseHandle) => TaskAnswers<Tasks>,
): void {
  const { path, key } = workerData as ReadDatabase;
  const db = openReadOnlyDatabase(path, key);
  key.fill(0);
  // One task after the other goes through the indexes.
  db.limitCache(32 * 1024);
  const tasks = createTasks(db);
  parentPort?.on('message', ({ kind, request }: TaskMessage<Tasks>) => {
    const reply = (message: TaskAnswerMessage) => parentPort?.postMessage(message);
    try {
      reply({ answer: tasks[kind](request) });
    } catch (error) {
      const { message, code } = Object(error) as Partial<Error> & { readonly code?: string };
      reply({ failure: message || 'The search failed.', code });
    }
  });
}

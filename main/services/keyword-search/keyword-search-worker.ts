import { parentPort, workerData } from 'node:worker_threads';
import { openReadOnlyDatabase } from '../../store/db/open-database.ts';
import type { SearchAnswerMessage, SearchedDatabase, SearchTaskMessage } from './search-messages.ts';
import { createSearchTasks } from './search-tasks.ts';

// One task at a time over a connection of its own. What it knows of the documents serves the next one too.

const { path, key } = workerData as SearchedDatabase;
const db = openReadOnlyDatabase(path, key);
key.fill(0);
const tasks = createSearchTasks(db);

parentPort?.on('message', (task: SearchTaskMessage) => {
  const reply = (message: SearchAnswerMessage) => parentPort?.postMessage(message);
  try {
    reply({ answer: answerTo(task) });
  } catch (error) {
    reply({ failure: (error as Error)?.message || 'The search failed.' });
  }
});

function answerTo(task: SearchTaskMessage): unknown {
  switch (task.kind) {
    case 'documents':
      return tasks.documents(task.request);
    case 'evidence':
      return tasks.evidence(task.request);
    case 'stats':
      return tasks.stats(task.request);
  }
}

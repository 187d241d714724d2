import { parentPort, workerData } from 'node:worker_threads';
import { openReadOnlyDatabase } from '../../store/db/open-database.ts';
import { createKeywordSearch } from './keyword-search.ts';
import type { SearchAnswerMessage, SearchedDatabase, SearchRequestMessage } from './search-messages.ts';

// One search at a time over a connection of its own. What it knows of the documents serves the next search too.

const { path, key } = workerData as SearchedDatabase;
const db = openReadOnlyDatabase(path, key);
key.fill(0);
const search = createKeywordSearch(db);

parentPort?.on('message', (request: SearchRequestMessage) => {
  const reply = (answer: SearchAnswerMessage) => parentPort?.postMessage(answer);
  try {
    reply({ page: search(request) });
  } catch (error) {
    reply({ failure: (error as Error)?.message || 'The search failed.' });
  }
});

import { getHeapStatistics } from 'node:v8';
import { parentPort } from 'node:worker_threads';
import { SearchSnapshot } from '../../store/search/search-snapshot.ts';
import type {
  MessageFromWorker,
  MessageToWorker,
  SearchCall,
  SearchWorkerStartData,
} from './desktop-search-messages.ts';
import { type AskMain, runDesktopSearch, type SnapshotSource } from './run-desktop-search.ts';

// The thread of searches, one after the other. The database stays open between them: to read and decrypt its pages anew takes
// longer than most searches. The thread ends before the vault is locked or its file exchanged.

/** Together less than a search may take: what a model fails to tell in time, the words still answer. */
const LIMITS_MS: Readonly<Record<SearchCall, number>> = {
  complete: 15_000,
  searchWords: 8000,
};

/** In bytes. A thread that has read more of a large vault would keep too much memory while it waits. */
const MOST_KEPT = 64_000_000;

interface Caller {
  readonly resolve: (answer: never) => void;
  readonly reject: (error: Error) => void;
}

const waiting = new Map<number, Caller>();
const tell = (message: MessageFromWorker) => parentPort?.postMessage(message);

let calls = 0;
const ask: AskMain = (type, request) =>
  new Promise((resolve, reject) => {
    calls += 1;
    const id = calls;
    waiting.set(id, { resolve, reject });
    setTimeout(() => endCall(id, fail), LIMITS_MS[type]).unref();
    tell({ type, id, request } as MessageFromWorker);
  });

function endCall(id: number, end: (caller: Caller) => void): void {
  const caller = waiting.get(id);
  waiting.delete(id);
  if (caller) end(caller);
}

const fail = ({ reject }: Caller) => reject(new Error('Local model unavailable'));

let resting: SearchSnapshot | null = null;
const snapshots: SnapshotSource = {
  take(path, vaultKey) {
    const snapshot = resting;
    resting = null;
    if (!snapshot) return SearchSnapshot.open(path, vaultKey);
    snapshot.resume(vaultKey);
    return snapshot;
  },
  giveBack(snapshot) {
    snapshot.rest();
    resting = snapshot;
  },
};

function run(start: SearchWorkerStartData): void {
  runDesktopSearch(start, ask, snapshots).then(
    (result) => tell({ type: 'result', result, canGoOn: getHeapStatistics().used_heap_size < MOST_KEPT }),
    () => tell({ type: 'failure' }),
  );
}

parentPort?.on('message', (message: MessageToWorker) => {
  if ('start' in message) run(message.start);
  else endCall(message.id, 'error' in message ? fail : ({ resolve }) => resolve(message.answer as never));
});

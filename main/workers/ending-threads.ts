import type { Worker } from 'node:worker_threads';

const ending = new Set<Promise<unknown>>();

/** Ends a thread that may have files of the vault open. */
export function endThread(thread: Worker): void {
  const end = thread.terminate().finally(() => ending.delete(end));
  ending.add(end);
}

/** Resolves once all those threads are gone. Only then can Windows put another file in the place of one of theirs. */
export async function untilThreadsHaveEnded(): Promise<void> {
  await Promise.all(ending);
}

import { setTimeout as wait } from 'node:timers/promises';

/** However long the disk is busy, what waits for it goes on after this time. */
const LONGEST_REST_MS = 30_000;

const busy = new Set<Promise<unknown>>();

/** Runs what writes so much that a commit would wait long for the disk, and the whole process with it. */
export function whileDiskIsBusy<Result>(work: () => Promise<Result>): Promise<Result> {
  const running = work();
  const rest = Promise.race([running.catch(() => {}), wait(LONGEST_REST_MS, undefined, { ref: false })]);
  busy.add(rest);
  void rest.then(() => busy.delete(rest));
  return running;
}

/** For commits that nobody waits for: nothing while the disk is free, else what to wait for before asking again. */
export const diskToBeFree = (): Promise<unknown> | undefined =>
  busy.size > 0 ? Promise.all(busy) : undefined;

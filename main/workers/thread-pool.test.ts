/*
 * Checks that a pool never hands out again a thread that has failed or whose idle time is over.
 */
import { once } from 'node:events';
import { expect, test, vi } from 'vitest';
import { ThreadPool } from './thread-pool.ts';

test('a thread that broke down gets no further work', async () => {
  const pool = new ThreadPool('document-body-worker');
  const broken = pool.take();
  broken.postMessage({});
  await once(broken, 'error');
  pool.release(broken);
  const next = pool.take();
  expect(next).not.toBe(broken);
  await next.terminate();
});

test('a thread that ends because it had no work gets none any more', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const pool = new ThreadPool('document-body-worker');
  const idle = pool.take();
  pool.release(idle);
  vi.advanceTimersByTime(60_000);
  // Nothing is awaited since the timer fired, so the old thread's exit cannot have been noticed
  // yet: the timer itself must have removed it.
  const next = pool.take();
  vi.useRealTimers();
  expect(next).not.toBe(idle);
  await next.terminate();
});

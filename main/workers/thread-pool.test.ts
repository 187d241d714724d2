import { once } from 'node:events';
import { expect, test } from 'vitest';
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

import { afterEach, expect, test, vi } from 'vitest';
import { leisurely } from './leisurely.ts';

afterEach(() => vi.useRealTimers());

test('work that is asked for again and again leaves most of the time to others, and the last wish is granted', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'performance'] });
  const work = vi.fn(() => new Promise<void>((resolve) => setTimeout(resolve, 100)));
  const refresh = leisurely(work, 10);
  for (let asked = 0; asked < 200; asked += 1) {
    refresh.request();
    await vi.advanceTimersByTimeAsync(10);
  }
  expect(work).toHaveBeenCalledTimes(2);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(work).toHaveBeenCalledTimes(3);
  refresh.request();
  refresh.request();
  refresh.stop();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(work).toHaveBeenCalledTimes(4);
});

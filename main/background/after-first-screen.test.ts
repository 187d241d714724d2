import { afterEach, expect, test, vi } from 'vitest';
import { afterFirstScreen, awaitNextFirstScreen, FIRST_SCREEN_MS } from './after-first-screen.ts';

afterEach(() => {
  vi.useRealTimers();
});

test('a vault that is locked and opened again soon has everything done once, after its new first screen', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const done: string[] = [];
  const unlock = (name: string) => afterFirstScreen('reading ahead', () => done.push(name));
  afterFirstScreen('checking once a run', () => done.push('check'));
  unlock('first');
  vi.advanceTimersByTime(FIRST_SCREEN_MS - 1);
  awaitNextFirstScreen();
  vi.advanceTimersByTime(FIRST_SCREEN_MS);
  unlock('second');
  vi.advanceTimersByTime(FIRST_SCREEN_MS - 1);
  expect(done).toEqual([]);
  vi.advanceTimersByTime(1);
  await vi.waitFor(() => expect(done).toEqual(['check', 'second']));
});

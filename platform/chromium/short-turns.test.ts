import { setImmediate as soon } from 'node:timers/promises';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ShortTurns } from './short-turns.ts';

beforeEach(() => void vi.useFakeTimers({ toFake: ['performance'] }));
afterEach(() => void vi.useRealTimers());

const nextTurn = async () => {
  await soon();
  await soon();
};

test('long works have a turn each, short ones share one, and all keep their order', async () => {
  const turns = new ShortTurns();
  const done: string[] = [];
  const work = (name: string, ms: number) =>
    turns.take(() => {
      vi.advanceTimersByTime(ms);
      done.push(name);
    });

  work('short', 0);
  work('long', 12);
  work('longer', 15);
  work('last', 0);
  expect(done).toEqual(['short', 'long']);
  await nextTurn();
  expect(done).toEqual(['short', 'long', 'longer']);
  await nextTurn();
  work('new', 0);
  expect(done).toEqual(['short', 'long', 'longer', 'last', 'new']);
});

test('a work that fails holds up none of the others', async () => {
  const turns = new ShortTurns();
  const done: string[] = [];
  expect(() =>
    turns.take(() => {
      throw new Error('refused');
    }),
  ).toThrow('refused');
  turns.take(() => done.push('next'));
  await nextTurn();
  expect(done).toEqual(['next']);
});

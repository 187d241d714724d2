import { setTimeout as wait } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { inBackground, noteWindowRequest } from './window-first.ts';
import { WorkInTurns } from './work-in-turns.ts';

test('work that nobody waits for rests while the window asks for things, though not for ever', async () => {
  const pause = async () => {
    const start = performance.now();
    await wait(1);
    await new WorkInTurns().pause();
    return performance.now() - start;
  };
  const noteAnswer = noteWindowRequest();
  const [wanted, unwanted] = await Promise.all([pause(), inBackground(pause)]);
  noteAnswer();
  expect(wanted).toBeLessThan(unwanted / 2);
  expect(unwanted).toBeGreaterThan(900);
});

test('however much runs in the background, what somebody waits for gets every second turn', async () => {
  const taken: string[] = [];
  const work = async (name: string, count: number) => {
    const turns = new WorkInTurns();
    for (let turn = 0; turn < count; turn++) {
      await turns.pause();
      taken.push(name);
    }
  };
  const unwanted = ['a', 'b', 'c', 'd'].map((name) => inBackground(() => work(name, 10)));
  await work('wanted', 10);
  expect(taken.length).toBeLessThanOrEqual(21);
  await Promise.all(unwanted);
  expect(taken).toHaveLength(50);
});

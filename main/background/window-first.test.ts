import { setTimeout as wait } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { inBackground, inForeground, noteWindowRequest } from './window-first.ts';
import { WorkInTurns } from './work-in-turns.ts';

test('work that nobody waits for rests while the window asks for things, though not for ever', async () => {
  const pause = async () => {
    const start = performance.now();
    await wait(1);
    await new WorkInTurns().pause();
    return performance.now() - start;
  };
  const noteAnswer = noteWindowRequest();
  const [wanted, shared, unwanted] = await Promise.all([
    pause(),
    inBackground(() => inForeground(pause)),
    inBackground(pause),
  ]);
  noteAnswer();
  expect(Math.max(wanted, shared)).toBeLessThan(unwanted / 2);
  expect(unwanted).toBeGreaterThan(900);
});

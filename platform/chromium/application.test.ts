/*
 * Plays two launches of the application over one temporary folder. The first takes the lock and
 * answers from a scripted list whether its window lasts; the second finds the lock held until the
 * first has ended, and the test checks which state it gets and what reached the first.
 */
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { expect, onTestFinished, test } from 'vitest';
import type { ShellOptions } from '../shell-options.ts';
import { type ApplicationSetup, ChromiumApplication } from './application.ts';

function makeApplication(
  folder: string,
  takeFileLock: ShellOptions['takeFileLock'],
  hasLastingWindow?: () => Promise<boolean>,
): ChromiumApplication {
  return new ChromiumApplication({
    options: { launchArguments: ['korvano://vault'], takeFileLock },
    desktop: { userDataFolder: folder, runtimeFolder: folder },
    hasLastingWindow,
  } as unknown as ApplicationSetup);
}

test.each([
  ['stays, it gets that one', ['there'], 'handed-over'],
  ['comes back, as the person goes on, it gets that one', ['none', 'none', 'there'], 'handed-over'],
  ['was closing, it waits for the end and is the next', ['there no more'], 'only-one'],
])('when somebody starts the application again and its window %s', async (_end, findings, state) => {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-application-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const received: unknown[] = [];
  let hasEnded = false;
  // Stands for the end of the first process: its entries leave the folder, and from then on the
  // lock is free.
  const end = () => {
    for (const door of readdirSync(folder)) rmSync(join(folder, door));
    hasEnded = true;
  };
  const first = makeApplication(
    folder,
    () => 'taken',
    async () => {
      await wait(10);
      // Each question uses up one finding. Anything but `there` answers false, also `there no
      // more`, which makes way at once but ends only 500 ms later.
      const finding = findings.shift();
      if (finding === 'there no more') {
        first.makeWay();
        setTimeout(end, 500);
      }
      return finding === 'there';
    },
  );
  first.on('second-launch', (launchArguments) => received.push(...launchArguments));
  // The first must hold its place before the second asks.
  await first.becomeSingleInstance();

  const second = makeApplication(folder, () => (hasEnded ? 'taken' : 'held-by-another'));

  expect(await second.becomeSingleInstance()).toBe(state);
  // Becoming the only one too early would fail here, as `hasEnded` would still be false.
  expect(hasEnded).toBe(state === 'only-one');
  // The arguments arrive exactly once, even after repeated questions or while the first is
  // closing.
  expect(received).toEqual(['korvano://vault']);
});

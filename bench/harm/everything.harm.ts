import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { BusyApplication } from './busy-application.ts';
import { findLost } from './find-missing-files.ts';
import type { HarmResult } from './harm-result.ts';

const ROUNDS = 20;
const LONGEST_WORK_MS = 12_000;
const LONGEST_OPENING_MS = 1_000;
/** Every so often it is killed once more, while it opens. */
const OPENINGS = 3;

/**
 * Kills the application while it imports, reads, searches, syncs with a phone and backs up, all at once. The next start has
 * to open the same vault with everything that was confirmed before, round after round.
 */
export async function run(rounds = ROUNDS): Promise<HarmResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-everything-'));
  const busy = new BusyApplication(folder);
  const problems: string[] = [];
  let unharmed = 0;
  let reading = { setAside: 0, unread: 0 };
  try {
    await busy.start();
    await busy.createVault();
    for (let round = 1; round <= rounds; round += 1) {
      await busy.workUntilKilled(Math.random() * LONGEST_WORK_MS);
      if (round % OPENINGS === 0) await killWhileOpening(busy);
      const lost = await findLost(busy, round);
      if (lost.length === 0) unharmed += 1;
      else problems.push(`round ${round}: ${lost.length} things, such as ${lost[0]}`);
    }
    reading = await busy.readAll();
    await busy.quit();
  } finally {
    await busy.kill();
    rmSync(folder, { recursive: true, force: true, maxRetries: 20, retryDelay: 50 });
  }
  const papers = busy.papers.length;
  return [
    {
      harm: 'killed while everything runs at once',
      times: rounds,
      unharmed,
      note: [`${papers} papers were confirmed`, ...problems].join('; '),
    },
    {
      harm: 'papers of these read in the end',
      times: papers,
      unharmed: papers - reading.setAside,
      reduced: reading.setAside - reading.unread,
      note: 'the others once the person asked again',
    },
  ];
}

async function killWhileOpening(busy: BusyApplication): Promise<void> {
  await busy.start();
  // It ends with the application, at the latest.
  const opening = busy.unlock().catch(() => {});
  await wait(Math.random() * LONGEST_OPENING_MS);
  await busy.kill();
  await opening;
}

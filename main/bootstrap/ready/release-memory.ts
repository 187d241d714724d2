import { setTimeout as wait } from 'node:timers/promises';
import { releaseFreedMemory } from '@korvano/platform/freed-memory.ts';
import { collectGarbage } from '../../background/collect-garbage.ts';
import { inBackground, letWindowGoFirst } from '../../background/window-first.ts';
import type { Services } from '../build-steps.ts';

const LOOK_EVERY_MS = 20_000;
/** The share of a processor below which nothing is being done. */
const AT_REST = 0.03;
/** Less than this is not worth the trouble. */
const LEAST_GROWTH_BYTES = 16 * 2 ** 20;
/** What the engine has freed it gives back by and by. */
const SWEEPING_MS = 1_000;

/**
 * What an unlock, an import or a search needed for a moment would stay with this process for good. Once it rests, and holds more
 * than when it last rested, the computer gets that back.
 */
export function releaseMemory({ application }: Pick<Services, 'application'>): void {
  let used = process.cpuUsage();
  let lookedAt = performance.now();
  let heldBytes = 0;
  const look = async () => {
    const { user, system } = process.cpuUsage(used);
    const share = (user + system) / 1_000 / (performance.now() - lookedAt);
    if (share < AT_REST && process.memoryUsage.rss() > heldBytes + LEAST_GROWTH_BYTES) {
      // The second time, the engine also gives back the room that it had grown by.
      for (let round = 0; round < 2; round++) {
        await letWindowGoFirst();
        collectGarbage();
        await wait(SWEEPING_MS, undefined, { ref: false });
      }
      await releaseFreedMemory(application.installFolder);
      heldBytes = process.memoryUsage.rss();
    }
    used = process.cpuUsage();
    lookedAt = performance.now();
  };
  setInterval(() => void inBackground(look), LOOK_EVERY_MS).unref();
}

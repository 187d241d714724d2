import { setTimeout as wait } from 'node:timers/promises';
import { inBackground } from '../../background/window-first.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import { isDiskRefusal } from '../../domain/disk-refusal.ts';
import { mergeWordsOneStep } from '../../store/search/merge-words.ts';
import type { Services } from '../build-steps.ts';

const EVERY_MS = 15_000;
/** After each step, in which the person has the main process to themselves. */
const REST_MS = 20;

/** Keeps the indexes of words in shape as long as the application runs, while the vault is open. */
export function mergeWords({
  authService,
  documentStoreService: store,
}: Pick<Services, 'authService' | 'documentStoreService'>): void {
  const turns = new WorkInTurns();
  const mayWork = () => authService.isUnlocked() && store.isDatabaseReady();
  let isWorking = false;
  const work = async () => {
    if (isWorking) return;
    isWorking = true;
    try {
      while (mayWork() && mergeWordsOneStep(store.db)) {
        await wait(REST_MS);
        await turns.pause();
      }
    } catch (error) {
      // On a disk without room it waits for the next time.
      if (!isDiskRefusal(error))
        console.warn('[search] the index of words could not be merged:', (error as Error)?.message);
    } finally {
      isWorking = false;
    }
  };
  setInterval(() => void inBackground(work), EVERY_MS).unref();
}

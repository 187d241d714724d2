import { inBackground, letWindowGoFirst } from '../../background/window-first.ts';
import type { Services } from '../build-steps.ts';

const EVERY_MS = 10_000;

/**
 * Whatever is written to the vault makes the threads of the search forget what they have read of it. They read it again while
 * nobody waits, and not with the next search.
 */
export function keepSearchWarm({
  authService,
  documentStoreService: store,
  desktopSearchService,
}: Pick<Services, 'authService' | 'documentStoreService' | 'desktopSearchService'>): void {
  let session: string | null = null;
  let written: number | undefined;
  const readAgain = async () => {
    if (!authService.isUnlocked() || !store.isDatabaseReady()) return;
    const isNewSession = session !== authService.sessionId;
    const writtenBefore = written;
    session = authService.sessionId;
    written = store.db.changeCount;
    // The first search of a session is prepared after the unlock.
    if (isNewSession || written === writtenBefore) return;
    await letWindowGoFirst();
    await desktopSearchService.readAgain();
  };
  setInterval(() => void inBackground(readAgain), EVERY_MS).unref();
}

import { setFlagsFromString } from 'node:v8';
import { releaseFreedMemory } from '@korvano/platform/freed-memory.ts';
import { collectGarbage } from '../../background/collect-garbage.ts';
import { overwriteFreedMemory } from '../../background/overwrite-freed-memory.ts';
import { inBackground } from '../../background/window-first.ts';
import type { Services } from '../build-steps.ts';

/** By then every service has let go of the vault, and whoever locked it by mistake has opened it again. */
const DELAY_MS = 10_000;

/** What was read, typed and opened is not to be found in this process's memory after a lock. */
export function forgetAfterLock({
  application,
  authService,
  documentStoreService: store,
}: Pick<Services, 'application' | 'authService' | 'documentStoreService'>): void {
  // The engine's own threads would free buffers too, and what they keep for their next use nobody else can overwrite.
  setFlagsFromString('--no-concurrent-array-buffer-sweeping');
  const forget = async () => {
    if (store.isDatabaseReady()) store.db.forgetContent(collectGarbage);
    await overwriteFreedMemory();
    await releaseFreedMemory(application.installFolder);
  };
  let timer: NodeJS.Timeout | undefined;
  authService.onLock(() => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      if (authService.isUnlocked()) return;
      void inBackground(forget).catch((error: Error) =>
        console.warn('[lock] freed memory was not overwritten:', error.message),
      );
    }, DELAY_MS).unref();
  });
}

import { mergeLogInThread } from '../../services/database-log/merge-log-in-thread.ts';
import type { Services } from '../build-steps.ts';

/** What ends with a lock has mostly ended by the first of them. */
const LOOKS_AFTER_LOCK_MS = [100, 400];

/** As long as the application runs. */
export function mergeDatabaseLog({ documentStoreService, authService }: Services): void {
  mergeLogInThread(documentStoreService, () =>
    authService.isUnlocked() ? authService.getVaultKeyOrThrow() : null,
  );
  // Whoever locks the vault may go on with it on another computer as soon as that has got the files.
  const comeToRest = () => authService.isUnlocked() || documentStoreService.file.comeToRest();
  authService.onLock(() => {
    for (const ms of LOOKS_AFTER_LOCK_MS) setTimeout(comeToRest, ms).unref();
  });
}

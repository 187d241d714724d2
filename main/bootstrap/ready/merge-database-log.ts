import { mergeLogInThread } from '../../services/database-log/merge-log-in-thread.ts';
import type { Services } from '../build-steps.ts';

/** As long as the application runs. */
export function mergeDatabaseLog({ documentStoreService, authService }: Services): void {
  mergeLogInThread(documentStoreService, () =>
    authService.isUnlocked() ? authService.getVaultKeyOrThrow() : null,
  );
}

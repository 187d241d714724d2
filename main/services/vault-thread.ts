import { deriveDbKeyFromVaultKey } from '../store/db/database-key.ts';
import type { DocumentStoreService } from '../store/document-store-service.ts';
import { type TaskKinds, TaskThread } from '../workers/task-thread.ts';
import type { AuthService } from './auth/auth-service.ts';

export interface VaultAccess {
  readonly authService: Pick<AuthService, 'getVaultKeyOrThrow' | 'onLock'>;
  readonly documentStoreService: Pick<DocumentStoreService, 'dbPath' | 'onDatabaseClosing'>;
}

/**
 * A thread for reading the open vault. It ends with a lock, before another database takes the place of this one, and after
 * `idleMs` without a task, unless that is null.
 */
export function vaultThread<Tasks extends TaskKinds<Tasks>>(
  worker: string,
  idleMs: number | null,
  { authService, documentStoreService }: VaultAccess,
): TaskThread<Tasks> {
  const thread = new TaskThread<Tasks>(worker, {
    openDatabase: () => ({
      path: documentStoreService.dbPath,
      key: Uint8Array.from(deriveDbKeyFromVaultKey(authService.getVaultKeyOrThrow())),
    }),
    idleMs,
  });
  authService.onLock(() => thread.end());
  documentStoreService.onDatabaseClosing(() => thread.end());
  return thread;
}

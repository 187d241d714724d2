import { accessSync, constants } from 'node:fs';
import { dirname } from 'node:path';
import { missingRoom } from '../../store/db/damage/unmended-damage.ts';
import type { Services } from '../build-steps.ts';

const ASK_FOR_ROOM_MS = 10_000;

/**
 * While the disk takes no changes, the vault can only be read. Once it does, `openAgain` opens the vault for good. It is
 * tried once, since each vain try holds up the person; the next unlock tries again.
 */
export function awaitRoom(
  { authService, documentStoreService }: Pick<Services, 'authService' | 'documentStoreService'>,
  openAgain: () => void,
): void {
  if (!documentStoreService.isReadOnly) return;
  const session = authService.sessionId;
  const timer = setInterval(() => {
    // Each unlock has a look of its own.
    if (authService.sessionId !== session || !documentStoreService.isReadOnly) return clearInterval(timer);
    if (!takesChanges(documentStoreService.dbPath)) return;
    clearInterval(timer);
    try {
      openAgain();
    } catch (error) {
      console.error('[db] the vault could not be opened for changes:', (error as Error).message);
    }
  }, ASK_FOR_ROOM_MS).unref();
}

function takesChanges(path: string): boolean {
  try {
    accessSync(dirname(path), constants.W_OK);
    return missingRoom(path) === 0;
  } catch {
    return false;
  }
}

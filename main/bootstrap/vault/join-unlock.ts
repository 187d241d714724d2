import { awaitNextFirstScreen } from '../../background/after-first-screen.ts';
import type { Services, VaultUnlock } from '../build-steps.ts';
import { awaitRoom } from './await-room.ts';
import { openVaultDatabase } from './open-database.ts';
import {
  AFTER_UNLOCK_STEPS,
  FIRST_UNLOCK_STEPS,
  finishUnlockSteps,
  startUnlockSteps,
} from './unlock-steps.ts';

/** Joins the unlock to the rest of the application, once all of that is built. */
export function joinUnlock(services: Services): VaultUnlock {
  const { authService, catalogueService, mainWindow } = services;
  const open = (vaultKey: Uint8Array) => {
    const wasClosed = openVaultDatabase(services, vaultKey);
    catalogueService.attachCatalogue(vaultKey);
    if (wasClosed) startUnlockSteps(FIRST_UNLOCK_STEPS, services);
  };
  const goOn = () => finishUnlockSteps(AFTER_UNLOCK_STEPS, services);
  authService.onUnlocked(open);
  authService.onLock(awaitNextFirstScreen);
  return {
    afterUnlock() {
      awaitRoom(services, () => {
        open(authService.getVaultKeyOrThrow());
        mainWindow.send('mobile-sync:data-changed', { kind: 'documents' });
        void goOn();
      });
      return goOn();
    },
  };
}

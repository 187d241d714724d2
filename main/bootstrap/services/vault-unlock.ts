import type { AppPaths } from '../../config/app-paths.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { Services } from '../build-steps.ts';
import type { Foundation } from '../foundation.ts';
import { awaitNextFirstScreen } from '../vault/after-first-screen.ts';
import { openVaultDatabase } from '../vault/open-database.ts';
import {
  AFTER_UNLOCK_STEPS,
  FIRST_UNLOCK_STEPS,
  finishUnlockSteps,
  startUnlockSteps,
} from '../vault/unlock-steps.ts';

/** Joins the unlock to the rest of the application. `afterUnlock` is run by whoever unlocked, and never rejects. */
export function buildVaultUnlock(
  services: Pick<Foundation, 'secureStorage'> & {
    appPaths: AppPaths;
    authService: AuthService;
    documentStoreService: DocumentStoreService;
  },
): { afterUnlock: () => Promise<void> } {
  // Complete by the time that anybody can unlock.
  const all = services as unknown as Services;
  services.authService.onUnlocked((vaultKey) => {
    const wasClosed = openVaultDatabase(all, vaultKey);
    all.catalogueService.attachCatalogue(vaultKey);
    if (wasClosed) startUnlockSteps(FIRST_UNLOCK_STEPS, all);
  });
  services.authService.onLock(awaitNextFirstScreen);
  return { afterUnlock: () => finishUnlockSteps(AFTER_UNLOCK_STEPS, all) };
}

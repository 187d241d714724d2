import { setTimeout as wait } from 'node:timers/promises';
import { FIRST_SCREEN_MS } from '../../background/after-first-screen.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import { CatalogueService } from '../../services/catalogue/catalogue-service.ts';
import type { DeviceClock } from '../../store/device-clock.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

export function buildCatalogue({
  appPaths,
  authService,
  documentStoreService,
  deviceClock,
  installId,
}: {
  appPaths: AppPaths;
  authService: AuthService;
  documentStoreService: DocumentStoreService;
  deviceClock: DeviceClock;
  installId: string;
}) {
  return {
    catalogueService: new CatalogueService({
      appPaths,
      authService,
      documentStoreService,
      deviceClock,
      installId,
      untilFirstScreen: () => wait(FIRST_SCREEN_MS, undefined, { ref: false }),
    }),
  };
}

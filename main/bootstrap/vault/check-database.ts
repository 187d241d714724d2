import { settleDamage } from '../../services/vault/settle-damage.ts';
import { deriveDbKeyFromVaultKey } from '../../store/db/database-key.ts';
import { findDamage } from '../../store/db/find-damage.ts';
import { repairSearchData } from '../../store/document-store/repair-search-data.ts';
import type { Services } from '../build-steps.ts';
import { startSearchIndexRepair } from './repair-search-index.ts';
import { resumeProcessing } from './resume-processing.ts';

const NOT_REPAIRED = {
  type: 'vault_damage',
  severity: 'danger',
  title: 'Part of your vault is damaged and could not be repaired',
  body: 'Your papers are still there. Make some room on the disk, then start Korvano again.',
  route: '/vault',
} as const;

/** Starts to look for damage in the database, and returns at once. What it finds is repaired, and the person told. */
export function checkDatabase(services: Services): void {
  const { authService, documentStoreService } = services;
  const { dbPath, closing } = documentStoreService;
  const key = deriveDbKeyFromVaultKey(authService.getVaultKeyOrThrow());
  findDamage(dbPath, key, closing)
    .then((damage) => {
      if (damage === undefined) return;
      console.error('[db] the database is damaged:', damage);
      if (authService.isUnlocked()) repairDatabase(services);
      else documentStoreService.rebuildAtNextUnlock();
    })
    .catch((error) => console.warn('[db] the database could not be checked:', (error as Error)?.message));
  key.fill(0);
}

/** Takes seconds in which nothing else is done, so that nothing is written into the damaged file. */
function repairDatabase(services: Services): void {
  const { authService, documentStoreService, notificationService, appPaths: paths, mainWindow } = services;
  const key = deriveDbKeyFromVaultKey(authService.getVaultKeyOrThrow());
  try {
    if (!documentStoreService.rebuildDamaged(key)) notificationService.notify(NOT_REPAIRED);
  } finally {
    key.fill(0);
  }
  services.catalogueService.attachCatalogue(authService.getVaultKeyOrThrow());
  repairSearchData(documentStoreService);
  settleDamage({ documentStoreService, paths }, notificationService);
  startSearchIndexRepair(services);
  resumeProcessing(services);
  mainWindow.send('mobile-sync:data-changed', { kind: 'documents' });
}

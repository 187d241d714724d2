import { join } from 'node:path';
import type { AppPaths } from '../../config/app-paths.ts';
import type { ReminderNotifier } from '../../notifications/reminder-notifier.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import type { CatalogueService } from '../../services/catalogue/catalogue-service.ts';
import type { CredentialVaultService } from '../../services/credentials/credential-vault-service.ts';
import type { DocumentDetailService } from '../../services/document-detail/document-detail-service.ts';
import type { DocumentMetadataPreviewService } from '../../services/document-metadata-preview/document-metadata-preview-service.ts';
import type { EmailAlertsService } from '../../services/email-alerts/email-alerts-service.ts';
import type { SearchRankingService } from '../../services/keyword-search/search-ranking-service.ts';
import { MdnsService } from '../../services/mobile-sync/discovery/mdns-service.ts';
import { MobileSyncService } from '../../services/mobile-sync/mobile-sync-service.ts';
import { createSyncIdentityStore } from '../../services/mobile-sync/pairings/sync-identity-store.ts';
import { PhoneLink } from '../../services/mobile-sync/phone-link.ts';
import { phoneRoutes } from '../../services/mobile-sync/routes/phone-routes.ts';
import { SyncNews } from '../../services/mobile-sync/sync-news.ts';
import { StagedUploads } from '../../services/mobile-sync/uploads/staged-uploads.ts';
import type { DocumentRelationshipService } from '../../services/organization/document-relationship-service.ts';
import type { SmartOrganizationService } from '../../services/organization/smart-organization-service.ts';
import type { ReminderService } from '../../services/reminders/reminder-service.ts';
import type { SettingsService } from '../../services/settings/settings-service.ts';
import type { AutoUpdateService } from '../../services/update/auto-update-service.ts';
import type { VaultService } from '../../services/vault/vault-service.ts';
import { PendingPairingStore } from '../../services/vault-adoption/pending-pairing-store.ts';
import { VaultAdoptionService } from '../../services/vault-adoption/vault-adoption-service.ts';
import { isCataloguePublished } from '../../store/catalog/catalog-context.ts';
import { deriveDbKeyFromVaultKey } from '../../store/db/database-key.ts';
import type { DeviceClockService } from '../../store/device-clock.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { Foundation } from '../foundation.ts';

export function buildPhones({
  application,
  appPaths,
  autoUpdateService,
  diagnosticLog,
  reminderNotifier,
  catalogueService,
  secureStorage,
  settingsService,
  ...routeParts
}: Pick<Foundation, 'application' | 'diagnosticLog' | 'secureStorage'> & {
  appPaths: AppPaths;
  authService: AuthService;
  autoUpdateService: AutoUpdateService;
  catalogueService: CatalogueService;
  credentialVaultService: CredentialVaultService;
  documentDetailService: DocumentDetailService;
  searchRankingService: SearchRankingService;
  metadataPreviewService: DocumentMetadataPreviewService;
  deviceClock: DeviceClockService;
  documentRelationshipService: DocumentRelationshipService;
  documentStoreService: DocumentStoreService;
  emailAlertsService: EmailAlertsService;
  reminderNotifier: Pick<ReminderNotifier, 'runEmailAlerts'>;
  reminderService: ReminderService;
  settingsService: SettingsService;
  smartOrganizationService: SmartOrganizationService;
  vaultService: VaultService;
}) {
  const { authService, documentStoreService } = routeParts;
  const news = new SyncNews();
  const isCatalogueActive = () =>
    documentStoreService.catalog !== null && isCataloguePublished(documentStoreService.db);
  const pendingPairings = new PendingPairingStore(appPaths.rootDir, secureStorage);
  const vaultAdoptionService = new VaultAdoptionService({ appPaths });
  const uploads = new StagedUploads(join(appPaths.readerTempDir, 'korvano-upload-staging'));
  const isUnlocked = () => authService.isUnlocked();
  const catalogue = () => catalogueService.forPhones;
  const mobileSyncService = new MobileSyncService({
    appPaths,
    adoption: vaultAdoptionService,
    pendingPairings,
    databaseKey: () =>
      authService.isUnlocked()
        ? Uint8Array.from(deriveDbKeyFromVaultKey(authService.getVaultKeyOrThrow()))
        : null,
    appVersion: application.version,
    identityStore: createSyncIdentityStore(appPaths, secureStorage),
    news,
    isCatalogueActive,
    catalogueCapability: () => catalogue()?.deliveryService.capability() ?? null,
    uploads,
    routes: phoneRoutes({
      ...routeParts,
      importService: routeParts.vaultService.importService,
      catalogue,
      isCatalogueActive,
      isUnlocked,
      news,
      uploads,
      documentsChanged() {
        news.tell({ kind: 'documents' });
        reminderNotifier.runEmailAlerts();
      },
    }),
  });
  mobileSyncService.setAuthSources({
    epoch: () => authService.getAuthEpoch(),
    fingerprint: () => authService.getAuthFingerprint(),
    recordStamp: () => authService.getAuthRecordStamp(),
    telemetryAccountId: () => settingsService.peekTelemetryAccountId(),
  });
  mobileSyncService.setSyncBlockedListener((isBlocked) => autoUpdateService.setSyncBlocked(isBlocked));
  const mdnsService = new MdnsService();
  const phoneLink = new PhoneLink({
    mobileSyncService,
    mdnsService,
    database: () => documentStoreService.db,
    isUnlocked,
    diagnosticLog,
  });
  authService.onLock(() => phoneLink.stop());
  documentStoreService.onDatabaseClosing(() => {
    phoneLink.stop();
    mobileSyncService.setDb(null);
  });
  return { pendingPairings, vaultAdoptionService, mobileSyncService, mdnsService, phoneLink, syncNews: news };
}

import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { EMPTY_STATE, type EmailAlertsState } from '@korvano/shared/email-alerts/email-alerts-state.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { createIdentityKey } from '@korvano/vault-core/pairing/session.ts';
import { BackupService } from '../../main/services/backup/backup-service.ts';
import type { CatalogueService } from '../../main/services/catalogue/catalogue-service.ts';
import { createCredentialVaultService } from '../../main/services/credentials/credential-vault-service.ts';
import { DocumentMetadataPreviewService } from '../../main/services/document-metadata-preview/document-metadata-preview-service.ts';
import { EmailAlertsService } from '../../main/services/email-alerts/email-alerts-service.ts';
import {
  type MobileSyncOptions,
  MobileSyncService,
} from '../../main/services/mobile-sync/mobile-sync-service.ts';
import { phoneRoutes } from '../../main/services/mobile-sync/routes/phone-routes.ts';
import { SyncNews } from '../../main/services/mobile-sync/sync-news.ts';
import { StagedUploads } from '../../main/services/mobile-sync/uploads/staged-uploads.ts';
import { CollectionService } from '../../main/services/organization/collection-service.ts';
import { CollectionSuggestionService } from '../../main/services/organization/collection-suggestion-service.ts';
import { DocumentRelationshipService } from '../../main/services/organization/document-relationship-service.ts';
import { SmartOrganizationService } from '../../main/services/organization/smart-organization-service.ts';
import { remindOf } from '../../main/services/testing/reminded-vault.ts';
import { searchInProcess } from '../../main/services/testing/search-in-process.ts';
import { DATABASE_KEY, VaultOnDisk } from '../../main/services/testing/vault-on-disk.ts';
import { PendingPairingStore } from '../../main/services/vault-adoption/pending-pairing-store.ts';
import { VaultAdoptionService } from '../../main/services/vault-adoption/vault-adoption-service.ts';
import { DeviceClockService } from '../../main/store/device-clock.ts';
import { Phone } from './phone.ts';

const KEYCHAIN = {
  isAvailable: () => true,
  tryAgain() {},
  encrypt: (text: string) => Buffer.from(text),
  decrypt: (bytes: Uint8Array) => Buffer.from(bytes).toString(),
};

export type VaultForPhones = Awaited<ReturnType<typeof openVaultForPhones>>;

/** An open vault whose server phones reach, with all that they may ask of it. What closes it is handed to `whenDone`. */
export async function openVaultForPhones(
  whenDone: (close: () => void) => void,
  options: Partial<Pick<MobileSyncOptions, 'identityStore' | 'now'>> = {},
) {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-phone-sync-'));
  const vault = new VaultOnDisk(folder);
  const { store, session, paths } = vault;
  writeFileSync(paths.authFile, '{}');
  const deviceClock = new DeviceClockService(store.db, 'desktop');
  store.setDeviceClock(deviceClock);

  const documentRelationshipService = new DocumentRelationshipService({ documentStoreService: store });
  const smartOrganizationService = new SmartOrganizationService({
    documentStoreService: store,
    collectionService: new CollectionService({ documentStoreService: store }),
    suggestionService: new CollectionSuggestionService({ documentStoreService: store }),
  });
  smartOrganizationService.seedDefaultCollections();
  let alertsState: EmailAlertsState = EMPTY_STATE;
  const alerts = {
    load: () => alertsState,
    update: (change: (state: EmailAlertsState) => EmailAlertsState) => {
      alertsState = change(alertsState);
      return alertsState;
    },
    canEncrypt: () => true,
  };
  const emailAlertsService = new EmailAlertsService({ store: alerts, post: null });

  const catalogue: { isActive: boolean; service?: Pick<CatalogueService, 'forPhones'> } = { isActive: false };
  const isCatalogueActive = () => catalogue.isActive;
  const news = new SyncNews();
  const uploads = new StagedUploads(join(paths.readerTempDir, 'uploads'));
  const answers = { areOn: false };
  const told = remindOf(store);
  const now = options.now ?? Date.now;
  let seconds = 0;
  const identity = createIdentityKey(nodeAdapter);
  const routes = phoneRoutes({
    authService: session,
    deviceClock,
    documentRelationshipService,
    documentStoreService: store,
    emailAlertsService,
    reminderService: told.reminders,
    smartOrganizationService,
    vaultService: vault.service,
    importService: vault.service.importService,
    metadataPreviewService: new DocumentMetadataPreviewService(),
    credentialVaultService: createCredentialVaultService({
      authService: session,
      documentStoreService: store,
      clipboard: { writeText: async () => {}, readText: async () => '' },
      deviceId: deviceClock.deviceId,
    }),
    searchRankingService: {
      ...searchInProcess(store).searchRankingService,
      getSearchHealth: async () => ({}) as never,
    },
    documentDetailService: { answerVaultQuestion: async () => ({ answer: 'In May.' }) as never },
    areAnswersOn: () => answers.areOn,
    news,
    uploads,
    catalogue: () => catalogue.service?.forPhones ?? null,
    isCatalogueActive,
    isUnlocked: () => session.isUnlocked(),
    documentsChanged: () => news.tell({ kind: 'documents' }),
  });
  const server = new MobileSyncService({
    appPaths: paths,
    databaseKey: () => Uint8Array.from(DATABASE_KEY),
    appVersion: '1.0.0',
    adoption: new VaultAdoptionService({ appPaths: paths }),
    identityStore: { filePath: '', load: () => identity },
    pendingPairings: new PendingPairingStore(paths.rootDir, KEYCHAIN),
    interfaces: () => ({
      eth0: [{ address: '10.0.0.5', family: 'IPv4', internal: false, netmask: '', mac: '', cidr: null }],
    }),
    news,
    uploads,
    isCatalogueActive,
    catalogueCapability: () => catalogue.service?.forPhones?.deliveryService.capability() ?? null,
    routes,
    ...options,
    now: () => now() + seconds * 1000,
  });
  /** The person presses Allow, and the seconds pass in which the phone can show its key. */
  const allow = (phone: Phone): void => {
    server.approvePairing(phone.code.id);
    seconds += 10;
  };
  const changes: string[] = [];
  server.setDataChangedListener(({ kind }) => changes.push(kind));
  server.setDb(store.db);
  await server.start();
  whenDone(() => {
    server.stop();
    session.lock();
    vault.close();
    rmSync(folder, { recursive: true, force: true });
  });

  return {
    vault,
    store,
    server,
    routes,
    alerts,
    catalogue,
    answers,
    told,
    changes,
    smartOrganizationService,
    deviceClock,
    allow,
    makeBackups: () =>
      new BackupService(paths, {
        installId: deviceClock.deviceId,
        getDbEncryptionKey: () => DATABASE_KEY,
        getProofKey: () => DATABASE_KEY,
        holdDatabaseFile: () => store.file.hold(),
        mendBodies: (backupPath, relativePaths) => vault.service.mendBodies(backupPath, relativePaths),
      }),
    /** As after a lock, during which another vault may take this one's place. Gives the port on which phones then find it. */
    reopenAfter: async (replace: () => Promise<unknown>): Promise<number> => {
      server.stop();
      server.setDb(null);
      store.close();
      await replace();
      store.initialize();
      store.unlockDatabase(DATABASE_KEY);
      deviceClock.setDb(store.db);
      server.setDb(store.db);
      return (await server.start()).port;
    },
    pairPhone: async (installId = 'phone'): Promise<Phone> => {
      const phone = new Phone(JSON.stringify(server.generatePairingQr()), { installId });
      await phone.hello();
      allow(phone);
      await phone.handshake();
      await phone.openSession({ withIdentity: true });
      return phone;
    },
  };
}

import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';
import { MobileSyncService } from '../../main/services/mobile-sync/mobile-sync-service.ts';
import type { SyncRoute } from '../../main/services/mobile-sync/server/sync-route.ts';
import { SyncNews } from '../../main/services/mobile-sync/sync-news.ts';
import { StagedUploads } from '../../main/services/mobile-sync/uploads/staged-uploads.ts';
import { DATABASE_KEY, VaultOnDisk } from '../../main/services/testing/vault-on-disk.ts';
import { PendingPairingStore } from '../../main/services/vault-adoption/pending-pairing-store.ts';
import { VaultAdoptionService } from '../../main/services/vault-adoption/vault-adoption-service.ts';
import { DeviceClockService } from '../../main/store/device-clock.ts';
import { Phone } from './phone.ts';

export interface PhoneVault {
  readonly vault: VaultOnDisk;
  readonly uploads: StagedUploads;
  readonly news: SyncNews;
  /** The kinds of changes that the window was told of, in order. */
  readonly told: string[];
  /** A phone that the person has allowed, and that has shaken hands. */
  pairPhone(installId?: string): Promise<Phone>;
}

const NO_KEYCHAIN = {
  isAvailable: () => false,
  encrypt: (text: string) => Buffer.from(text),
  decrypt: (bytes: Uint8Array) => Buffer.from(bytes).toString(),
};

/** An unlocked vault that answers phones by these routes, until the current test is finished. */
export async function openPhoneVault(
  routes: (parts: Pick<PhoneVault, 'vault' | 'uploads' | 'news'>) => readonly SyncRoute[],
): Promise<PhoneVault> {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-phone-vault-'));
  const vault = new VaultOnDisk(folder);
  vault.store.setDeviceClock(new DeviceClockService(vault.store.db, 'this-desktop'));
  writeFileSync(vault.paths.authFile, '{}');
  const uploads = new StagedUploads(join(vault.paths.readerTempDir, 'uploads'));
  const news = new SyncNews();
  const parts = { vault, uploads, news };
  const service = new MobileSyncService({
    appPaths: vault.paths,
    databaseKey: () => Uint8Array.from(DATABASE_KEY),
    appVersion: '1.0.0',
    adoption: new VaultAdoptionService({ appPaths: vault.paths }),
    pendingPairings: new PendingPairingStore(vault.paths.rootDir, NO_KEYCHAIN),
    ...parts,
    routes: routes(parts),
    interfaces: () => ({
      eth0: [{ address: '10.0.0.5', family: 'IPv4', internal: false, netmask: '', mac: '', cidr: null }],
    }),
  });
  onTestFinished(() => {
    service.stop();
    vault.close();
    rmSync(folder, { recursive: true });
  });
  const told: string[] = [];
  service.setDb(vault.store.db);
  service.setDataChangedListener(({ kind }) => {
    if (kind !== 'pairing-progress' && kind !== 'devices') told.push(kind);
  });
  await service.start();
  return {
    ...parts,
    told,
    async pairPhone(installId = 'phone') {
      const phone = new Phone(JSON.stringify(service.generatePairingQr()), { installId });
      await phone.hello();
      service.approvePairing(phone.code.id);
      await phone.handshake();
      return phone;
    },
  };
}

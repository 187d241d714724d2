import type { CatalogueStatus, PairedDevice } from '@korvano/shared/bridge/mobile-sync.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { CATALOGUE_PROTOCOL } from '@korvano/shared/protocol-versions.ts';
import { isMobileCompanionEnabled } from '../config/feature-flags.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';
import { assertNonEmptyString } from './ipc-validation.ts';

const PHONES = {
  ...ORDINARY_CHANNEL,
  area: 'mobile-sync',
  network: 'local-network',
  runtimeGate: 'mobile-companion-switch',
} as const;

export const registerMobileSyncIpc = defineRegistrar(
  [
    'application',
    'catalogueService',
    'mobileSyncService',
    'phoneLink',
    'stepUpService',
    'vaultAdoptionService',
  ],
  [
    {
      ...PHONES,
      channels: ['vault:start-mobile-sync', 'vault:stop-mobile-sync', 'vault:mobile-sync-status'],
      operation: 'control-sync-server',
      sensitivity: 'session-state',
      notes: 'The server answers only phones whose code was shown here.',
    },
    {
      ...PHONES,
      channels: ['vault:generate-pairing-qr'],
      operation: 'pair-device',
      sensitivity: 'pairing-secret',
      stepUp: 'sensitive',
      inputValidation: 'non-empty-ids',
      notes: 'A paired phone gets the whole vault: this and the Allow want the owner.',
    },
    {
      ...PHONES,
      channels: ['vault:approve-pairing', 'vault:deny-pairing'],
      operation: 'pair-device',
      sensitivity: 'pairing-secret',
      vaultState: 'setup-or-locked-session',
      stepUp: 'sensitive-for-approve-once-there-is-a-vault',
      inputValidation: 'non-empty-ids',
      notes: 'Refusing reaches only a phone that has exchanged nothing yet.',
    },
    {
      ...PHONES,
      channels: ['setup:start-phone-transfer', 'setup:stop-phone-transfer', 'setup:restart-to-open-vault'],
      operation: 'receive-first-vault',
      sensitivity: 'pairing-secret',
      vaultState: 'setup-or-locked-session',
      inputValidation: 'none',
      fileSystem: 'write-beside-vault-folder',
      externalSurface: 'app-relaunch',
      notes: 'Refused the moment there is a vault, so it never stands in for the pairing that wants a proof.',
    },
    {
      ...PHONES,
      channels: ['vault:revoke-device', 'vault:remove-device'],
      operation: 'end-pairing',
      sensitivity: 'device-list',
      stepUp: 'sensitive',
      inputValidation: 'non-empty-ids',
      notes: 'Revoking tells the phone to erase its copy.',
    },
    {
      ...PHONES,
      channels: ['vault:catalogue-replace-authority'],
      operation: 'replace-catalogue-authority',
      sensitivity: 'document-organization-metadata',
      stepUp: 'sensitive',
      inputValidation: 'none',
      notes: 'Every phone begins anew with the folders and collections of this computer.',
    },
    {
      ...PHONES,
      channels: ['vault:list-paired-devices'],
      operation: 'read',
      sensitivity: 'device-list',
      inputValidation: 'none',
      notes: 'Never with a secret.',
    },
  ],
  ({
    application,
    catalogueService,
    mobileSyncService: phones,
    phoneLink,
    stepUpService,
    vaultAdoptionService,
  }) => {
    if (!isMobileCompanionEnabled()) return false;
    const pairedDevices = () =>
      phones
        .listPairedDevices()
        .filter(({ revoked_at, ended_at }) => revoked_at === null && ended_at === null);
    return {
      'vault:start-mobile-sync': async () => ({ ok: true, ...(await phoneLink.start()) }),
      'vault:stop-mobile-sync': () => {
        phoneLink.stop();
        return { ok: true };
      },
      'vault:mobile-sync-status': () => ({
        running: phones.isRunning(),
        catalogueElsewhere: catalogueService.isKeptElsewhere(),
      }),
      'vault:generate-pairing-qr': () => {
        stepUpService.assert('sensitive');
        return { ok: true, qr: JSON.stringify(phones.generatePairingQr()) };
      },
      'vault:list-paired-devices': () => ({
        ok: true,
        devices: pairedDevices().map((device): PairedDevice => device),
      }),
      'vault:catalogue-replace-authority': () => {
        stepUpService.assert('sensitive');
        catalogueService.takeOver();
        const isAttached = catalogueService.forPhones !== null;
        return {
          ok: true,
          status: {
            installed: isAttached || catalogueService.isBeingTakenIn,
            active: isAttached,
            blockedPhones: pairedDevices().filter(isTooOldForCatalogue).map(describeBlocked),
          },
        };
      },
      'vault:revoke-device': (_event, request) => {
        stepUpService.assert('sensitive');
        phones.revokeDevice(idOf(request, 'deviceId'));
        return { ok: true };
      },
      'vault:remove-device': (_event, request) => {
        stepUpService.assert('sensitive');
        phones.removeDevice(idOf(request, 'deviceId'));
        return { ok: true };
      },
      'vault:approve-pairing': (_event, request) => {
        if (!phones.isSetupHost()) stepUpService.assert('sensitive');
        return phones.approvePairing(idOf(request, 'pairingId'));
      },
      'vault:deny-pairing': (_event, request) => phones.denyPairing(idOf(request, 'pairingId')),
      'setup:start-phone-transfer': async () => ({
        ok: true,
        qr: JSON.stringify(await phoneLink.startSetupHost()),
      }),
      'setup:stop-phone-transfer': () => {
        phoneLink.stopSetupHost();
        return { ok: true };
      },
      'setup:restart-to-open-vault': () => {
        if (!vaultAdoptionService.readPendingAdoption())
          throw new Error('No vault from your phone is waiting to be opened.');
        phoneLink.stopSetupHost();
        application.relaunch();
        application.quit();
        return { ok: true };
      },
    };
  },
);

const idOf = (request: unknown, name: 'deviceId' | 'pairingId'): string =>
  assertNonEmptyString(membersOf(request)[name], name);

const isTooOldForCatalogue = ({ activated_at, last_handshake_protocol }: PairedDevice): boolean =>
  activated_at !== null && (last_handshake_protocol ?? 0) < CATALOGUE_PROTOCOL;

const describeBlocked = (device: PairedDevice): CatalogueStatus['blockedPhones'][number] => ({
  id: device.id,
  name: device.device_name || device.name,
  platform: device.device_platform,
  lastHandshakeAt: device.last_handshake_at,
  lastHandshakeProtocol: device.last_handshake_protocol,
});

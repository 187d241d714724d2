import type { CatalogueStatus, PairedDevice } from '@korvano/shared/bridge/mobile-sync.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { CATALOGUE_PROTOCOL } from '@korvano/shared/protocol-versions.ts';
import { isMobileCompanionEnabled } from '../config/feature-flags.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';
import { assertNonEmptyString } from './ipc-validation.ts';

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
      ...ORDINARY_CHANNEL,
      channels: [
        'vault:start-mobile-sync',
        'vault:stop-mobile-sync',
        'vault:mobile-sync-status',
        'vault:generate-pairing-qr',
        'vault:revoke-device',
        'vault:remove-device',
        'vault:catalogue-replace-authority',
        'vault:list-paired-devices',
      ],
      area: 'mobile-sync',
      operation: 'mobile-pairing-or-lan-sync',
      sensitivity: 'full-vault-sync-secret-and-device-list',
      stepUp: 'sensitive-for-pairing-and-device-removal',
      inputValidation: 'step-up-service-and-service-level',
      fileSystem: 'encrypted-db-and-vault-snapshot',
      network: 'mobile-lan',
      externalSurface: 'local-network-and-qr-code',
      runtimeGate: 'mobile-companion-feature-flag',
      notes:
        'The server answers only phones whose code was shown here, and their list holds no secret. Revoking tells a phone to erase its copy.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['vault:approve-pairing', 'vault:deny-pairing'],
      area: 'mobile-sync',
      operation: 'mobile-pairing-or-lan-sync',
      sensitivity: 'full-vault-sync-secret-and-device-list',
      vaultState: 'setup-or-locked-session',
      stepUp: 'sensitive-for-pairing-and-device-removal',
      inputValidation: 'step-up-service-and-service-level',
      fileSystem: 'encrypted-db-and-vault-snapshot',
      network: 'mobile-lan',
      externalSurface: 'local-network-and-qr-code',
      runtimeGate: 'mobile-companion-feature-flag',
      notes: 'Refusing reaches only a phone that has exchanged nothing yet.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['setup:start-phone-transfer', 'setup:stop-phone-transfer', 'setup:restart-to-open-vault'],
      area: 'mobile-sync',
      operation: 'first-run-receive-vault-from-phone',
      sensitivity: 'pairing-secret-in-qr-no-vault-yet',
      vaultState: 'setup-or-locked-session',
      stepUp: 'none-no-vault-to-protect-refused-once-one-exists',
      inputValidation: 'no-renderer-input-auth-record-absence-checked',
      fileSystem: 'in-memory-pairing-db-and-safestorage-wrapped-pairing-beside-adoption-marker',
      network: 'mobile-lan',
      externalSurface: 'local-network-qr-code-and-app-relaunch',
      runtimeGate: 'mobile-companion-feature-flag',
      notes: 'Refused the moment there is a vault, so it never stands in for the pairing that wants a proof.',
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

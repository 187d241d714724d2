import type { PairedDevice } from '@korvano/shared/bridge/mobile-sync.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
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
  ['mobileSyncService', 'phoneLink', 'stepUpService'],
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
      channels: ['vault:generate-pairing-qr', 'vault:approve-pairing'],
      operation: 'pair-device',
      sensitivity: 'pairing-secret',
      stepUp: 'sensitive',
      inputValidation: 'non-empty-ids',
      notes: 'A paired phone gets the whole vault: both steps want the owner.',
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
      channels: ['vault:list-paired-devices', 'vault:deny-pairing'],
      operation: 'read-or-refuse',
      sensitivity: 'device-list',
      inputValidation: 'non-empty-ids',
      notes: 'Refuses only a phone that has exchanged nothing yet.',
    },
  ],
  ({ mobileSyncService: phones, phoneLink, stepUpService }) => {
    if (!isMobileCompanionEnabled()) return false;
    return {
      'vault:start-mobile-sync': async () => ({ ok: true, ...(await phoneLink.start()) }),
      'vault:stop-mobile-sync': () => {
        phoneLink.stop();
        return { ok: true };
      },
      'vault:mobile-sync-status': () => ({ running: phones.isRunning() }),
      'vault:generate-pairing-qr': () => {
        stepUpService.assert('sensitive');
        return { ok: true, qr: JSON.stringify(phones.generatePairingQr()) };
      },
      'vault:list-paired-devices': () => ({
        ok: true,
        devices: phones
          .listPairedDevices()
          .filter(({ revoked_at, ended_at }) => revoked_at === null && ended_at === null)
          .map((device): PairedDevice => device),
      }),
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
        stepUpService.assert('sensitive');
        return phones.approvePairing(idOf(request, 'pairingId'));
      },
      'vault:deny-pairing': (_event, request) => phones.denyPairing(idOf(request, 'pairingId')),
    };
  },
);

const idOf = (request: unknown, name: 'deviceId' | 'pairingId'): string =>
  assertNonEmptyString(membersOf(request)[name], name);

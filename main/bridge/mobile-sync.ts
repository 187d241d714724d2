/*
 * Declares three namespaces: control of mobile sync, pairing of devices, and the phone transfer of
 * the setup. The requests of the first two go out on `vault:` channels, so look for them by
 * channel string and not by namespace name.
 */
import type { MobileSyncApi, PairingApi, SetupApi } from '@korvano/shared/bridge/mobile-sync.ts';
import { defineNamespace, event, recordRequest, request } from './define-namespace.ts';

export const mobileSync = defineNamespace<MobileSyncApi>()({
  start: request('vault:start-mobile-sync'),
  stop: request('vault:stop-mobile-sync'),
  getStatus: request('vault:mobile-sync-status'),
  onDataChanged: event('mobile-sync:data-changed', { emptyPayload: {} }),
});

/**
 * The four calls that name a device or a pairing are built with `recordRequest`, the three without
 * arguments with `request`.
 */
export const pairing = defineNamespace<PairingApi>()({
  generateQr: request('vault:generate-pairing-qr'),
  listDevices: request('vault:list-paired-devices'),
  revokeDevice: recordRequest('vault:revoke-device', 'deviceId'),
  removeDevice: recordRequest('vault:remove-device', 'deviceId'),
  replaceCatalogueAuthority: request('vault:catalogue-replace-authority'),
  approve: recordRequest('vault:approve-pairing', 'pairingId'),
  deny: recordRequest('vault:deny-pairing', 'pairingId'),
});

export const setup = defineNamespace<SetupApi>()({
  startPhoneTransfer: request('setup:start-phone-transfer'),
  stopPhoneTransfer: request('setup:stop-phone-transfer'),
  restartToOpenVault: request('setup:restart-to-open-vault'),
});

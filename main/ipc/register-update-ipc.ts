import { MAKER_WEBSITE_HOST, RELEASE_ORIGIN } from '@korvano/shared/maker.ts';
import { isStoreBuild } from '../config/build-target.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

/** Updates take nothing from the page but its wish: what is fetched, installed or opened is decided here. */
export const registerUpdateIpc = defineRegistrar(
  ['application', 'autoUpdateService', 'opener'],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: [
        'app:get-update-state',
        'app:check-for-updates',
        'app:download-update',
        'app:install-update',
      ],
      area: 'updates',
      operation: 'update-management',
      sensitivity: 'app-binary-update',
      vaultState: 'allowed-while-locked',
      stepUp: 'explicit-user-action-in-ui',
      inputValidation: 'auto-updater-feed',
      fileSystem: 'write-updater-cache-and-install',
      network: 'update-feed',
      externalSurface: 'app-relaunch-or-installer',
      runtimeGate: 'packaged-non-store-build-only',
      notes: 'Fetches only what the signed release catalogue names, and installs what was verified.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['app:open-manual-download'],
      area: 'updates',
      operation: 'open-manual-download',
      sensitivity: 'external-link',
      vaultState: 'allowed-while-locked',
      stepUp: 'explicit-user-action-in-ui',
      inputValidation: 'no-renderer-input',
      fileSystem: 'none',
      network: 'opens-browser',
      externalSurface: 'browser-fixed-url',
      runtimeGate: 'packaged-non-store-build-only',
      notes: 'Opens the installer of this computer; a store build has none.',
    },
  ],
  ({ application, autoUpdateService, opener }) => ({
    'app:get-update-state': () => autoUpdateService.getState(),
    'app:check-for-updates': () => autoUpdateService.checkForUpdates(),
    'app:download-update': () => autoUpdateService.downloadUpdate(),
    'app:install-update': () => autoUpdateService.installUpdate(),
    'app:open-manual-download': async () => {
      if (isStoreBuild(application)) return { opened: false, reason: 'store_build' };
      const url = manualDownloadUrl(application.platform);
      await opener.openAddress(url);
      return { opened: true, url };
    },
  }),
);

export function manualDownloadUrl(platform: string, arch: string = process.arch): string {
  if (platform === 'darwin') return `${RELEASE_ORIGIN}/mac/Korvano-latest.dmg`;
  if (platform === 'win32')
    return `${RELEASE_ORIGIN}/windows/Korvano-Setup-latest-${arch === 'arm64' ? arch : 'x64'}.exe`;
  return `https://${MAKER_WEBSITE_HOST}/`;
}

import { MAKER_WEBSITE_HOST, RELEASE_ORIGIN } from '@korvano/shared/maker.ts';
import { isStoreBuild } from '../config/build-target.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

const UPDATES = {
  ...ORDINARY_CHANNEL,
  area: 'updates',
  sensitivity: 'none',
  vaultState: 'allowed-while-locked',
  inputValidation: 'none',
  fileSystem: 'app-update-files',
} as const;

/** Updates take nothing from the page but its wish: what is fetched, installed or opened is decided here. */
export const registerUpdateIpc = defineRegistrar(
  ['application', 'autoUpdateService', 'opener'],
  [
    {
      ...UPDATES,
      channels: ['app:get-update-state'],
      operation: 'read',
      notes: 'Tells how far an update is.',
    },
    {
      ...UPDATES,
      channels: ['app:check-for-updates', 'app:download-update'],
      operation: 'update-application',
      network: 'maker-releases',
      notes: 'Fetches only what the signed release catalogue names.',
    },
    {
      ...UPDATES,
      channels: ['app:install-update'],
      operation: 'update-application',
      externalSurface: 'installer',
      notes: 'Quits the application as its menu does, and installs what was verified.',
    },
    {
      ...UPDATES,
      channels: ['app:open-manual-download'],
      operation: 'open-fixed-address',
      fileSystem: 'none',
      externalSurface: 'system-browser',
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

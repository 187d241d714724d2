import { readFileSync } from 'node:fs';
import { release } from 'node:os';
import { join } from 'node:path';
import type { NoUpdates } from '@korvano/shared/bridge/updates.ts';
import type { ReleaseManifest } from '@korvano/shared/updates-kit/release-version.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import { isStoreBuild } from '../../config/build-target.ts';
import { developerEnv } from '../../config/dev-build.ts';
import { RELEASE_CATALOGUE_PUBLIC_KEYS } from '../../config/release-catalogue.ts';
import { getReleaseVersionManifest } from '../../config/release-version.ts';
import { activeReport } from '../../services/telemetry/telemetry-id.ts';
import { AutoUpdateService } from '../../services/update/auto-update-service.ts';
import { FeedUpdateClient } from '../../services/update/feed-update-client.ts';
import { installToolFor } from '../../services/update/install-tools.ts';
import { ScriptedUpdateClient } from '../../services/update/scripted-update-client.ts';
import type { Foundation } from '../foundation.ts';
import type { MainWindow } from '../main-window.ts';

type Surroundings = Pick<Foundation, 'application' | 'launchMode'> & {
  appPaths: AppPaths;
  mainWindow: MainWindow;
};

export function buildUpdates({ application, appPaths, launchMode, mainWindow }: Surroundings) {
  const manifest = getReleaseVersionManifest(application);
  const scriptedUpdates = launchMode.isE2E
    ? new ScriptedUpdateClient(application.version, process.env['KORVANO_MOCK_BASE'])
    : undefined;
  const autoUpdateService = new AutoUpdateService({
    client: scriptedUpdates ?? chooseClient(application, manifest),
    manifest,
    publicKeys: scriptedUpdates ? null : RELEASE_CATALOGUE_PUBLIC_KEYS,
    folder: application.getUserDataFolder(),
    platform: application.platform,
    systemVersion: release(),
    getActiveReport: () => activeReport(appPaths),
    onState: (state) => mainWindow.send('app:update-state', state),
    checksByItself: !scriptedUpdates && developerEnv('KORVANO_AUTO_UPDATE_CHECK_ON_START') !== '0',
  });
  return { autoUpdateService, scriptedUpdates };
}

function chooseClient(
  application: Foundation['application'],
  { updateFeed, version }: ReleaseManifest,
): FeedUpdateClient | NoUpdates {
  const { platform, installFolder, executablePath } = application;
  if (isStoreBuild(application)) return 'store_build';
  if (!application.isPackaged) return 'dev_build';
  if (platform === 'win32' && !namesPublisher(installFolder)) return 'unsigned_build';
  const installTool = installToolFor(platform, executablePath);
  if (!installTool || Object.keys(RELEASE_CATALOGUE_PUBLIC_KEYS).length === 0) return 'updater_unavailable';
  return new FeedUpdateClient({
    feedUrl: platform === 'darwin' ? updateFeed.mac : updateFeed.windows,
    baseUrl: updateFeed.baseUrl,
    installed: version,
    platform,
    arch: process.arch,
    systemVersion: release(),
    folder: join(application.getUserDataFolder(), 'updates'),
    lotFile: join(application.getUserDataFolder(), 'update-lot.json'),
    installTool,
    quit: () => application.quit(),
  });
}

/** A package that nobody has signed is a trial, which no release replaces. The name may stand in the line or in a list. */
function namesPublisher(installFolder: string): boolean {
  try {
    const config = readFileSync(join(installFolder, 'app-update.yml'), 'utf8');
    return /^publisherName:(?:[ \t]*\S|[ \t]*\r?\n\s*-[ \t]*\S)/m.test(config);
  } catch {
    return false;
  }
}

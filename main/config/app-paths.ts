import { createHash } from 'node:crypto';
import { chmodSync, existsSync, mkdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';
import type { Application } from '@korvano/platform/application.ts';
import { isDeveloperBuild } from './dev-build.ts';

export type AppPaths = ReturnType<typeof layOut>;

/**
 * Where everything lies. Creates the folders that every service expects, for this person alone, and an empty list of
 * old documents; throws only when one of them cannot be created. Each call gives an equal object.
 */
export function createAppPaths(
  application: Pick<Application, 'getUserDataFolder' | 'platform'>,
  { devBuild = isDeveloperBuild() }: { devBuild?: boolean } = {},
): AppPaths {
  const paths = layOut(application.getUserDataFolder(), bridgeEndpoint(application.platform, devBuild));
  const folders = [paths.configDir, paths.vaultDir, paths.versionsDir, paths.modelsDir, paths.readerTempDir];
  for (const folder of folders) mkdirSync(folder, { recursive: true, mode: OWNER_ONLY });
  for (const folder of [application.getUserDataFolder(), paths.rootDir, ...folders]) closeToOthers(folder);
  if (!existsSync(paths.documentsFile)) writeFileSync(paths.documentsFile, '[]');
  removeReadableCredentials(paths.reminderChannelCredentialsFile);
  return paths;
}

/** What earlier releases kept there can be read by everybody who reads the disk. It never stops a start. */
function removeReadableCredentials(path: string): void {
  try {
    rmSync(path, { force: true });
  } catch (error) {
    console.warn('[app-paths] old credentials could not be removed:', (error as Error).message);
  }
}

const OWNER_ONLY = 0o700;

/** A folder of an earlier version may be open to everybody; a disk without permissions stays as it is. */
function closeToOthers(folder: string): void {
  try {
    if ((statSync(folder).mode & 0o077) !== 0) chmodSync(folder, OWNER_ONLY);
  } catch {
    // Whoever formatted the disk so knows that it protects nothing.
  }
}

function layOut(userDataFolder: string, browserBridgeSocketPath: string) {
  const rootDir = join(userDataFolder, 'korvano');
  const configDir = join(rootDir, 'config');
  return Object.freeze({
    rootDir,
    /** The folder that a restore or a received vault replaces as a whole. */
    dataRoot: rootDir,
    configDir,
    vaultDir: join(rootDir, 'vault'),
    versionsDir: join(rootDir, 'versions'),
    modelsDir: join(rootDir, 'models'),
    /** Decrypted working copies for the length of one task. */
    readerTempDir: join(rootDir, 'reader-temp'),

    authFile: join(configDir, 'auth.json'),
    biometricFile: join(configDir, 'biometric.bin'),
    hardwareKeyFile: join(configDir, 'biometric-hw.bin'),
    credentialHardwareKeyFile: join(configDir, 'credential-hw.bin'),
    credentialBiometricFile: join(configDir, 'credential.bin'),
    dbFile: join(configDir, 'korvano.db'),
    dbKeyFile: join(configDir, 'db-key.bin'),
    documentsFile: join(configDir, 'documents.json'),

    analyticsIdFile: join(configDir, 'analytics-id.json'),
    telemetryConsentFile: join(configDir, 'telemetry-consent.json'),
    refusedConsentsFile: join(configDir, 'refused-consents.json'),
    telemetryAccountFile: join(configDir, 'telemetry-account.json'),
    appVersionSeenFile: join(configDir, 'last-seen-version.json'),
    extractionConfigFile: join(configDir, 'extraction-model.json'),
    googleDriveTokenFile: join(configDir, 'google-drive-token.json'),
    googleOAuthCredentialsFile: join(configDir, 'google-drive-oauth.json'),
    /** Never written; removed at each start. */
    reminderChannelCredentialsFile: join(configDir, 'reminder-channel-credentials.json'),
    emailAlertsFile: join(configDir, 'email-alerts.json'),

    browserBridgeSocketPath,
    browserBridgeTokenPath: join(rootDir, 'browser-bridge.token'),
    browserBridgePairingPath: join(configDir, 'paired-extensions.json'),
  });
}

/**
 * Outside the root folder, because a socket's path may have only about 104 bytes. A developer's second data folder
 * gets an endpoint of its own, so that it never takes over the person's running application.
 */
function bridgeEndpoint(platform: NodeJS.Platform, devBuild: boolean): string {
  const otherFolder = devBuild ? (process.env['KORVANO_USER_DATA_DIR'] ?? '').trim() : '';
  const suffix = otherFolder && `-${createHash('sha256').update(otherFolder).digest('hex').slice(0, 8)}`;
  if (platform === 'win32') return `\\\\.\\pipe\\korvano-browser-bridge${suffix}`;
  return join(homedir(), `.korvano-bridge${suffix}.sock`);
}

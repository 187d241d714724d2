import { rmdirSync, rmSync } from 'node:fs';
import type { Services } from '../../bootstrap/build-steps.ts';
import { giveUpFileLocks } from '../../store/db/file-lock.ts';
import { resumeExtractionDebugLog, stopExtractionDebugLog } from '../extraction-debug-log.ts';
import { withTimeout } from '../with-timeout.ts';
import { wipedInTurn } from './our-paths.ts';

export type WipeServices = Pick<
  Services,
  | 'application'
  | 'appPaths'
  | 'authService'
  | 'backupService'
  | 'browserBridgeService'
  | 'diagnosticLog'
  | 'dialogs'
  | 'documentStoreService'
  | 'googleDriveService'
  | 'loginItems'
  | 'nativeHostRegistration'
  | 'phoneLink'
  | 'secureStorage'
>;

export interface WipeAnswer {
  readonly wiped: boolean;
  /** Why nothing was deleted; absent when the person thought better of it. */
  readonly error?: string;
}

const DELETE = 0;
const CANCEL = 1;
const DRIVE_PATIENCE_MS = 8_000;

const BIOMETRIC_FAILURE =
  'Could not remove biometric credentials. Your vault remains on this computer. Please try again.';

/**
 * Deletes everything that the application keeps on this computer, and ends it. Until the logs are gone it may refuse, and the
 * vault is whole. From then on nothing stops it: what can't be removed is named, and the rest goes all the same.
 */
export async function wipeAllData(services: WipeServices): Promise<WipeAnswer> {
  const { application, backupService, dialogs } = services;
  try {
    backupService.assertNoBackupRunning();
    if (!(await isAgreed(services))) return { wiped: false };
    // One may have begun while the question stood there.
    backupService.assertNoBackupRunning();
    await removeBiometrics(services);
    removeLogs(services);
  } catch (error) {
    return { wiped: false, error: (error as Error).message };
  }
  await letGo(services);
  const remaining = removeEverything(services);
  if (remaining.length > 0)
    await dialogs
      .showError('Some files could not be deleted', `Delete them yourself:\n\n${remaining.join('\n')}`)
      .catch(() => {});
  process.once('exit', () => {
    // What still ends may have written once more.
    removeEverything(services);
    removeLock(services);
  });
  application.exit(0);
  return { wiped: true };
}

async function isAgreed({ dialogs }: WipeServices): Promise<boolean> {
  const answer = await dialogs.showMessage({
    type: 'warning',
    title: 'Delete All Korvano Data',
    message: 'This will permanently delete all your documents, vault data, and settings.',
    detail:
      'This action cannot be undone. Your encrypted vault, database, AI models, all configuration, restore undo copies and Touch ID / Windows Hello unlock will be removed from this machine. Paired phones keep their own copy but stop syncing: they must be paired again.',
    buttons: ['Delete Everything', 'Cancel'],
    defaultButton: CANCEL,
    cancelButton: CANCEL,
  });
  return answer === DELETE;
}

async function removeBiometrics({ authService }: WipeServices): Promise<void> {
  try {
    await authService.disableBiometric({ strict: true });
  } catch (cause) {
    throw new Error(BIOMETRIC_FAILURE, { cause });
  }
}

function removeLogs({ diagnosticLog }: WipeServices): void {
  stopExtractionDebugLog();
  try {
    diagnosticLog.stopAndDelete();
  } catch (cause) {
    resumeExtractionDebugLog();
    throw new Error(`Could not remove app logs: ${(cause as Error).message}`, { cause });
  }
}

/** Ends what lies outside the folder, and whoever still has files in it. A failure holds up nothing. */
async function letGo(services: WipeServices): Promise<void> {
  const { authService, browserBridgeService, documentStoreService, loginItems } = services;
  const endings: readonly (() => unknown)[] = [
    () =>
      withTimeout(() => services.googleDriveService.revokeAndDisconnect(), DRIVE_PATIENCE_MS, 'no answer'),
    () => services.phoneLink.stop(),
    () => browserBridgeService.stop(),
    () => services.nativeHostRegistration.unregister(),
    () => loginItems.isSupported() && loginItems.set({ openAtLogin: false }),
    () => authService.lock('data_wiped'),
    () => documentStoreService.close(),
    () => services.secureStorage.forget(),
  ];
  for (const end of endings)
    try {
      await end();
    } catch (error) {
      console.warn('[wipe] goes on without it:', (error as Error).message);
    }
}

/** Gives what could not be removed. */
function removeEverything({ application, appPaths }: WipeServices): string[] {
  return wipedInTurn(application, appPaths.rootDir).first.filter((path) => {
    try {
      rmSync(path, { recursive: true, force: true, maxRetries: 3, retryDelay: 100 });
      return false;
    } catch {
      return true;
    }
  });
}

/** Takes nothing else along: from now on another launch may keep its own data here. */
function removeLock({ application, appPaths }: WipeServices): void {
  const { lock, folder } = wipedInTurn(application, appPaths.rootDir);
  giveUpFileLocks();
  try {
    rmSync(lock, { force: true, maxRetries: 3, retryDelay: 100 });
    if (folder) rmdirSync(folder);
  } catch {
    // Another launch has it already.
  }
}

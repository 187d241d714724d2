import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { AppPaths } from '../../config/app-paths.ts';
import { BackupService } from '../backup/backup-service.ts';
import { replaceFile } from '../replace-file.ts';
import { type PairingKeyring, PendingPairingStore } from './pending-pairing-store.ts';
import { discardWaitingVault, markerPathOf, readWaitingVault } from './staging.ts';

/** In an adopted vault until somebody has opened it, and the keyring with the pairings that it is to have. */
export const ADOPTED_NOTE = '.korvano-received-vault';

/** What the first unlock tells of the exchange. */
export interface AdoptedVault {
  readonly deviceName: string;
  readonly receivedAt: string;
  readonly replacedVault: boolean;
  /** The person has heard of the exchange. */
  readonly isTold?: boolean;
}

/**
 * Puts the vault that a phone has sent in the place of this computer's own. Before anything else of a start: afterwards
 * files of the vault are open. It never stops the start; what fails is tried again at the next one.
 */
export async function applyReceivedVault(appPaths: AppPaths, keychain: PairingKeyring): Promise<void> {
  const { rootDir } = appPaths;
  const waiting = readWaitingVault(rootDir);
  if (!waiting) {
    if (existsSync(markerPathOf(rootDir)))
      console.warn('[adoption] staged vault has no auth record — discarding');
    // A marker whose vault is gone, and pairings that no vault waits for.
    discardWaitingVault(rootDir);
    if (!existsSync(join(rootDir, ADOPTED_NOTE))) new PendingPairingStore(rootDir, keychain).discard();
    return;
  }
  try {
    const { deviceName, receivedAt, stagedPath } = waiting;
    if (isAdopted(rootDir, receivedAt)) {
      discardWaitingVault(rootDir);
      return;
    }
    const note: AdoptedVault = { deviceName, receivedAt, replacedVault: existsSync(appPaths.authFile) };
    // Comes along with the exchange, and so is there exactly when the vault is.
    replaceFile(join(stagedPath, ADOPTED_NOTE), JSON.stringify(note));
    await new BackupService(appPaths).adoptReceivedVault(stagedPath);
    discardWaitingVault(rootDir);
    console.info('[adoption] applied a vault received from a phone');
  } catch (error) {
    console.error('[adoption] could not apply the received vault:', (error as Error).message);
  }
}

/** Whether the last start was killed when the exchange was done. */
function isAdopted(rootDir: string, receivedAt: string): boolean {
  const path = join(rootDir, ADOPTED_NOTE);
  return (
    existsSync(path) && (JSON.parse(readFileSync(path, 'utf8')) as AdoptedVault).receivedAt === receivedAt
  );
}

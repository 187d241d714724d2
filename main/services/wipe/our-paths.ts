import { readdirSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import type { Application } from '@korvano/platform/application.ts';
import { ADOPTION_MARKER } from '@korvano/shared/adoption/adoption-protocol.ts';
import { SIBLINGS } from '../backup/root-siblings.ts';
import { RESET_FENCE_FILE } from '../catalogue/reset-fence.ts';
import { SYNC_IDENTITY_FILE } from '../mobile-sync/pairings/sync-identity-store.ts';
import { finishedName } from '../replace-file.ts';
import { PENDING_PAIRINGS_FILE } from '../vault-adoption/pending-pairing-store.ts';

/** What lies beside the vault's folder and belongs to it: copies of the vault, and notes on exchanges of it. */
const BESIDE_NAMES = [RESET_FENCE_FILE, ADOPTION_MARKER, PENDING_PAIRINGS_FILE, SYNC_IDENTITY_FILE];
const BESIDE_SUFFIXES = ['-restore-undo.json', '-adoption-staging'];
const BESIDE_PREFIXES = Object.values(SIBLINGS);

/** What the application keeps beside that for this computer. */
const OWN_NAMES = [
  'logs',
  'updates',
  'first-screen.png',
  'page-storage.json',
  'feature-flag-overrides.json',
  'update-grace.json',
  'update-lot.json',
  'update-install-attempts.json',
];

const INSTANCE_LOCK = 'instance.lock';

type Owner = Pick<Application, 'ownsUserDataFolder'>;

/**
 * All that "Delete all data" removes, but the lock that the application still holds. What others may have put beside the vault's
 * folder goes only where the system keeps the folder above for this application alone.
 */
export function wipedPaths(owner: Owner, rootDir: string): string[] {
  const parent = dirname(rootDir);
  const name = basename(rootDir);
  const ownsAll = ownsFolderAbove(owner, rootDir);
  const isOurs = (found: string) => {
    if (ownsAll) return found !== INSTANCE_LOCK;
    const entry = finishedName(found);
    return (
      entry === name ||
      BESIDE_NAMES.includes(entry) ||
      OWN_NAMES.includes(entry) ||
      BESIDE_SUFFIXES.some((suffix) => entry === `${name}${suffix}`) ||
      BESIDE_PREFIXES.some((prefix) => entry.startsWith(`${name}${prefix}`))
    );
  };
  // The vault first: whatever happens then, its papers are gone.
  const found = readEntries(parent).filter(isOurs);
  return [name, ...found.filter((entry) => entry !== name)].map((entry) => join(parent, entry));
}

/** What the application holds as long as it runs, to be the only one here. */
export const instanceLockOf = (rootDir: string): string => join(dirname(rootDir), INSTANCE_LOCK);

export function ownsFolderAbove({ ownsUserDataFolder }: Owner, rootDir: string): boolean {
  return ownsUserDataFolder && basename(dirname(rootDir)).toLowerCase() === 'korvano';
}

function readEntries(folder: string): string[] {
  try {
    return readdirSync(folder);
  } catch {
    return [];
  }
}

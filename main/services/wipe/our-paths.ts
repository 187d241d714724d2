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

/** What the application holds as long as it runs, to be the only one here. */
const INSTANCE_LOCK = 'instance.lock';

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
  INSTANCE_LOCK,
];

type Owner = Pick<Application, 'ownsUserDataFolder'>;

/**
 * All that "Delete all data" removes. The folder above goes only where the system keeps it for this application alone, and
 * then whatever lies in it.
 */
export function wipedPaths({ ownsUserDataFolder }: Owner, rootDir: string): string[] {
  const parent = dirname(rootDir);
  const isOurs = ownsUserDataFolder && basename(parent).toLowerCase() === 'korvano';
  return [...ourPaths(rootDir), ...(isOurs ? [parent] : [])];
}

export interface WipedInTurn {
  readonly first: readonly string[];
  /** Windows removes it only once it is given up, and the folder that it lies in after that. */
  readonly lock: string;
  readonly folder: string | undefined;
}

/** The same in its order. */
export function wipedInTurn(owner: Owner, rootDir: string): WipedInTurn {
  const parent = dirname(rootDir);
  const lock = join(parent, INSTANCE_LOCK);
  const paths = wipedPaths(owner, rootDir);
  const folder = paths.find((path) => path === parent);
  const within = folder ? readEntries(folder).map((entry) => join(folder, entry)) : [];
  const first = [...new Set([...paths, ...within])].filter((path) => path !== lock && path !== folder);
  return { first, lock, folder };
}

/** Everything of ours below the folder that holds the vault's. Whatever else lies there is somebody else's. */
function ourPaths(rootDir: string): string[] {
  const parent = dirname(rootDir);
  const name = basename(rootDir);
  const isOurs = (found: string) => {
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

function readEntries(folder: string): string[] {
  try {
    return readdirSync(folder);
  } catch {
    return [];
  }
}

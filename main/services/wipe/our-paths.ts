import { readdirSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';

/** What lies beside the vault's folder and belongs to it: copies of the vault, and notes on exchanges of it. */
const BESIDE_NAMES = [
  'korvano-catalog-reset-fence.json',
  'adoption-pending.json',
  'adoption-pairings.bin',
  'sync-identity.bin',
];
const BESIDE_SUFFIXES = ['-restore-undo.json', '-adoption-staging'];
const BESIDE_PREFIXES = ['-pre-restore-', '-restore-staging-', '-restore-rollback-', '-set-aside-'];

/** What the application keeps beside that for this computer. */
const OWN_NAMES = [
  'logs',
  'updates',
  'first-screen.png',
  'page-storage.json',
  'feature-flag-overrides.json',
  'update-grace.json',
  'update-install-attempts.json',
  'instance.lock',
];

/** Everything of ours below the folder that holds the vault's. Whatever else lies there is somebody else's. */
export function ourPaths(rootDir: string): string[] {
  const parent = dirname(rootDir);
  const name = basename(rootDir);
  const isOurs = (entry: string) =>
    entry === name ||
    BESIDE_NAMES.includes(entry) ||
    OWN_NAMES.includes(entry) ||
    BESIDE_SUFFIXES.some((suffix) => entry === `${name}${suffix}`) ||
    BESIDE_PREFIXES.some((prefix) => entry.startsWith(`${name}${prefix}`));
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

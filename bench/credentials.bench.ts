/*
 * Fills a vault with 5,000 made-up credentials and times what a person waits for: searching while
 * typing, and opening the screen. The steps build on each other: the first search is timed apart
 * from the later ones, and the rows are migrated and one of them changed before the last listing.
 * Only the slowest keystroke and the opening have limits; the other times appear in the notes.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createCredentialVaultService } from '@korvano/main/services/credentials/credential-vault-service.ts';
import { VaultOnDisk } from '@korvano/main/services/testing/vault-on-disk.ts';
import type { BenchResult } from './bench-result.ts';
import { timed, timedAtOnce } from './timed.ts';

const ITEMS = 5_000;
const KEYSTROKE_MS = 50;
/**
 * The entries are created, migrated and updated with this same key.
 */
const KEY = new Uint8Array(32).fill(9);
const SITES = ['Harbour Bank', 'Nordic Air', 'Blue Market', 'Green Energy', 'City Library', 'Cloud Notes'];

/** What a person waits for in a vault of five thousand items. */
export async function run(): Promise<BenchResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-credentials-'));
  const vault = new VaultOnDisk(folder);
  const { session, store } = vault;
  const credentials = createCredentialVaultService({
    authService: session,
    documentStoreService: store,
    clipboard: { writeText: async () => {}, readText: async () => '' },
    deviceId: 'bench',
  });
  try {
    store.db.transaction(() => {
      for (let index = 0; index < ITEMS; index++) credentials.createEntry(itemAt(index), KEY);
    });
    const first = timedAtOnce(() => credentials.searchEntries({ query: 'h' }));
    // A word as it grows, then one with swapped letters, a name with a number that only one item
    // carries, and a word found in none.
    const keystrokes = [
      'ha',
      'har',
      'harb',
      'harbo',
      'harbor',
      'harbor b',
      'harbor bnak',
      'anna 4711',
      'nowhere',
    ].map((query) => timedAtOnce(() => credentials.searchEntries({ query })));
    const slowest = Math.max(...keystrokes);
    // The three calls are timed as one sum, since the screen counts as open only after all of
    // them.
    const opening = timedAtOnce(() => {
      credentials.listEntries({ includeUnreadable: true });
      credentials.getHealthReport();
      credentials.getCredentialOrganization();
    });
    const stepUp = await timed(() => credentials.migrateRowsToCredentialKey(KEY));
    // Changes one entry, so that the listing timed next is one that follows a change.
    credentials.updateEntry(credentials.listEntries(1)[0]?.id ?? '', { favorite: true }, KEY);
    const afterChange = timedAtOnce(() => credentials.listEntries());
    const ms = (time: number) => `${time.toFixed(0)} ms`;
    return [
      {
        name: `search of ${ITEMS} items, slowest keystroke against ${KEYSTROKE_MS} ms`,
        ratio: slowest / KEYSTROKE_MS,
        limit: 1,
        note: `${keystrokes.map((time) => time.toFixed(0)).join(', ')} ms; the first ${ms(first)}`,
      },
      {
        name: 'opening the screen, against a second',
        ratio: opening / 1000,
        limit: 1,
        note: `${ms(opening)}; after a change ${ms(afterChange)}; what a step-up adds ${ms(stepUp)}`,
      },
    ];
  } finally {
    vault.close();
    rmSync(folder, { recursive: true });
  }
}

/**
 * Number 4711 leaves 1 when divided by the six sites, so it is Nordic Air 4711 at nordic-air-4711.
 * The replacement changes only the first space, which is enough as each site has just one.
 */
function itemAt(index: number) {
  const site = SITES[index % SITES.length] ?? '';
  const host = site.toLowerCase().replace(' ', '-');
  return {
    title: `${site} ${index}`,
    website: `https://login.${host}-${index}.example/account`,
    username: `anna.berg+${index}@example.org`,
    password: `kR7!${index}vQ`,
    notes: 'Opened in the branch by the harbour; the second question is about the first boat.',
  };
}

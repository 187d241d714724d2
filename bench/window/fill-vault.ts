import { randomUUID } from 'node:crypto';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import type { KorvanoApi } from '@korvano/shared/bridge/korvano-api.ts';
import { MASTER_PASSWORD } from '../vaults/read-papers.ts';
import type { OpenApplication } from './open-application.ts';

const SITES = ['Harbour Bank', 'Nordic Air', 'Blue Market', 'Green Energy', 'City Library', 'Cloud Notes'];

/**
 * The folder that the library names first, with so much in it: in the smallest vault it would hold a single paper, and draw
 * less than the others.
 */
export function fillFolder({ page }: OpenApplication, count: number): Promise<string> {
  return page.evaluate(async (papers) => {
    const { vault } = (globalThis as unknown as { korvano: KorvanoApi }).korvano;
    const [folder] = await vault.listSuggestedFolders(1);
    if (!folder) throw new Error('The vault has no folder.');
    const missing = papers - folder.documentCount;
    const others = missing > 0 ? await vault.listLibraryIds({ notInFolder: folder.id }, 0, missing) : [];
    for (const id of others) await vault.moveDocument(id, folder.id);
    return folder.id;
  }, count);
}

/** Logins, until there are so many. */
export function fillItems({ page }: OpenApplication, count: number): Promise<void> {
  return page.evaluate(
    async ([items, sites, password]) => {
      const { credentials, stepUp } = (globalThis as unknown as { korvano: KorvanoApi }).korvano;
      const { length } = await credentials.list({ includeUnreadable: true });
      for (let index = length; index < items; index++) {
        // A proof serves for a while only.
        if ((index - length) % 500 === 0)
          await stepUp.verify({ factor: 'password', password, tier: 'secret' });
        const site = sites[index % sites.length] ?? '';
        await credentials.create({
          type: 'login',
          title: `${site} ${index}`,
          website: `https://login.${site.toLowerCase().replace(' ', '-')}-${index}.example/account`,
          username: `anna.berg+${index}@example.org`,
          password: `kR7!${index}vQ`,
        });
      }
    },
    [count, SITES, MASTER_PASSWORD] as const,
  );
}

/** Short papers, no two of which are alike, in place of those of an earlier call. */
export function writeLetters(count: number): string[] {
  const folder = resolve('.cache/bench-vaults/letters');
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  return Array.from({ length: count }, () => {
    const number = randomUUID();
    const path = join(folder, `${number}.txt`);
    writeFileSync(path, `Library card\nMember: Ada Lovelace\nCard number: ${number}\n`);
    return path;
  });
}

/** The documents that came last, for good: the next measurement finds the vault as this one did. */
export function removeNewest({ page }: OpenApplication, count: number): Promise<void> {
  return page.evaluate(async (documents) => {
    const { vault } = (globalThis as unknown as { korvano: KorvanoApi }).korvano;
    for (const id of await vault.listLibraryIds({}, 0, documents)) {
      await vault.deleteDocument(id);
      await vault.purgeDocument(id);
    }
  }, count);
}

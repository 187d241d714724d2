import { createHash } from 'node:crypto';
import { cpSync, existsSync, readdirSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { Services } from '@korvano/main/bootstrap/build-steps.ts';
import { SEARCH_INDEX_VERSION } from '@korvano/main/store/search/search-entries.ts';
import { multiplyPapers } from './multiply-papers.ts';
import { createVault, openVault, readPapers } from './read-papers.ts';

const VAULTS = '.cache/bench-vaults';
/** What the tables hold decides whether a vault that was made before may still be measured. */
const SOURCES = ['main/store/schema', 'bench/vaults'];

/**
 * The data folder of a vault with that many papers, at least `PAPERS`, each read or like one that was. It is made once and
 * kept for the next measurements; what they change in it stays.
 */
export function readVaultFolder(papers: number): Promise<string> {
  return keptFolder(String(papers), async (folder) => {
    cpSync(await readPapersFolder(), folder, { recursive: true });
    const services = await openVault(folder);
    const ids = services.documentStoreService.db.column<string>('SELECT id FROM documents ORDER BY rowid');
    multiplyPapers(services, ids, papers);
    return services;
  });
}

const readPapersFolder = () =>
  keptFolder('read', async (folder) => {
    const services = await createVault(folder);
    await readPapers(services, `${VAULTS}/papers`);
    return services;
  });

/** Nobody is left with a vault that is half made. */
async function keptFolder(name: string, make: (folder: string) => Promise<Services>): Promise<string> {
  // An older index would be made anew while somebody measures.
  const version = createHash('sha256').update(SEARCH_INDEX_VERSION);
  for (const source of SOURCES)
    for (const file of readdirSync(source, { recursive: true, withFileTypes: true }))
      if (file.isFile()) version.update(readFileSync(join(file.parentPath, file.name)));
  const folder = `${VAULTS}/${name}-${version.digest('hex').slice(0, 12)}`;
  if (existsSync(folder)) return folder;

  for (const old of existsSync(VAULTS) ? readdirSync(VAULTS) : [])
    if (old.startsWith(`${name}-`)) rmSync(join(VAULTS, old), { recursive: true });
  console.log(`Making the vault "${name}" …`);
  const unfinished = `${VAULTS}/${name}-unfinished`;
  const services = await make(join(process.cwd(), unfinished));
  services.documentStoreService.close();
  renameSync(unfinished, folder);
  return folder;
}

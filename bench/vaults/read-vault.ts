import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { SEARCH_INDEX_VERSION } from '@korvano/main/store/search/search-entries.ts';
import { multiplyPapers } from './multiply-papers.ts';
import { createVault, readPapers } from './read-papers.ts';

const VAULTS = '.cache/bench-vaults';
/** What the tables hold decides whether a vault that was made before may still be measured. */
const SOURCES = ['main/store/schema', 'bench/vaults'];

/**
 * The data folder of a vault with that many papers that have really been read. It is made once and kept for the next
 * measurements; what they change in it stays.
 */
export async function readVaultFolder(papers: number): Promise<string> {
  // An older index would be made anew while somebody measures.
  const version = createHash('sha256').update(SEARCH_INDEX_VERSION);
  for (const source of SOURCES)
    for (const file of readdirSync(source, { recursive: true, withFileTypes: true }))
      if (file.isFile()) version.update(readFileSync(join(file.parentPath, file.name)));
  const folder = `${VAULTS}/${papers}-${version.digest('hex').slice(0, 12)}`;
  if (existsSync(folder)) return folder;

  for (const old of existsSync(VAULTS) ? readdirSync(VAULTS) : [])
    if (old.startsWith(`${papers}-`)) rmSync(join(VAULTS, old), { recursive: true });
  console.log(`Making a vault of ${papers} papers …`);
  const unfinished = `${VAULTS}/${papers}-unfinished`;
  const services = await createVault(join(process.cwd(), unfinished));
  const ids = await readPapers(services, `${VAULTS}/papers`);
  multiplyPapers(services, ids, papers);
  services.documentStoreService.close();
  renameSync(unfinished, folder);
  return folder;
}

import { execFileSync } from 'node:child_process';
import { mergeLogInThread } from '@korvano/main/services/database-log/merge-log-in-thread.ts';
import { DocumentRelationshipService } from '@korvano/main/services/organization/document-relationship-service.ts';
import { deriveDbKeyFromVaultKey } from '@korvano/main/store/db/database-key.ts';
import {
  createDocumentStoreService,
  type DocumentStoreService,
} from '@korvano/main/store/document-store-service.ts';
import type { BenchResult } from './bench-result.ts';
import { openVaultKey } from './vault-key.ts';
import { readVaultFolder } from './vaults/read-vault.ts';
import { watchTurns } from './watch-turns.ts';

const PAPERS = 50_000;
/** Each of another kind. */
const NEW_PAPERS = 8;
/** What nobody feels. */
const LONGEST_BLOCK_MS = 50;

type Vault = Awaited<ReturnType<typeof openVaultKey>>;

/**
 * For how long a paper that has just come into a very large vault keeps the main process from everybody else while it is
 * compared with those like it: first right after a start, when all of them lie on the disk alone, then once more.
 */
export async function run(papers = PAPERS): Promise<BenchResult[]> {
  const vault = await openVaultKey(await readVaultFolder(papers));
  const ids = await withStore(vault, async (store) => {
    const newest = store.listLibrary(NEW_PAPERS).map(({ id }) => id);
    for (const id of newest) forgetRelatives(store, id);
    return newest;
  });
  const rounds = { cold: [] as number[], warm: [] as number[] };
  for (const id of ids) {
    leaveToDisk(vault.path);
    await withStore(vault, async (store) => {
      const relationships = new DocumentRelationshipService({ documentStoreService: store });
      for (const times of [rounds.cold, rounds.warm]) {
        const { total, longest } = await watchTurns(() => relationships.computeSimilarityGraph(id));
        times.push(longest);
        console.log(
          `  ${times === rounds.cold ? 'cold' : 'warm'}: ${total.toFixed(0)} ms, at most ${longest.toFixed(0)} at a time`,
        );
      }
    });
  }
  return Object.entries(rounds).map(([name, times]) => ({
    name: `a new paper among ${papers}, ${name}: longest block / ${LONGEST_BLOCK_MS} ms`,
    ratio: Math.max(...times) / LONGEST_BLOCK_MS,
    limit: 1,
  }));
}

/** The vault's database with what the application keeps beside it, opened anew and closed after the work. */
async function withStore<Result>(
  { path, vaultKey }: Vault,
  work: (store: DocumentStoreService) => Promise<Result>,
): Promise<Result> {
  const store = createDocumentStoreService({ dbPath: path, getVaultKey: () => vaultKey });
  store.initialize();
  store.unlockDatabase(deriveDbKeyFromVaultKey(vaultKey));
  const endMerging = mergeLogInThread(store, () => vaultKey);
  try {
    return await work(store);
  } finally {
    endMerging();
    store.close();
  }
}

/** As if the paper had been read just now. */
function forgetRelatives({ db }: DocumentStoreService, id: string): void {
  db.run('DELETE FROM document_relationships WHERE source_document_id = ? OR target_document_id = ?', id, id);
  for (const table of ['document_match_keys', 'document_comparisons'])
    db.run(`DELETE FROM ${table} WHERE document_id = ?`, id);
}

/** Empties the system's memory of that file, as after a start of the computer. Other systems than Linux keep it. */
function leaveToDisk(path: string): void {
  if (process.platform === 'linux')
    execFileSync('dd', [`of=${path}`, 'oflag=nocache', 'conv=notrunc,fdatasync', 'count=0', 'status=none']);
}

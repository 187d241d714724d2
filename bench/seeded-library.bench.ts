/*
 * Measures how much longer listing a seeded vault of ten thousand documents takes than reading the
 * raw rows behind them. Both go through `fastest` over the same vault in a temporary folder, one
 * after the other, and the result is the ratio of their best times with a limit of 2.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { seedScenarioData } from '@korvano/main/scenarios/seed-scenario.ts';
import { VaultOnDisk } from '@korvano/main/services/testing/vault-on-disk.ts';
import type { BenchResult } from './bench-result.ts';

const ROUNDS = 7;

/** The page gets the whole library anew whenever a document has been read, so that must stay cheap in a large vault. */
export async function run(): Promise<BenchResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'seeded-library-bench-'));
  const vault = new VaultOnDisk(folder);
  try {
    seedScenarioData(
      { appPaths: vault.paths, authService: vault.session, documentStoreService: vault.store },
      'large-vault-10000',
      process.cwd(),
    );
    const rows = fastest(() => vault.store.db.all('SELECT * FROM documents ORDER BY imported_at DESC'));
    const library = fastest(() => vault.service.listDocuments());
    return [
      {
        name: 'list ten thousand documents with their owners / read their rows',
        ratio: library / rows,
        limit: 2,
        note: `${library.toFixed(0)} ms`,
      },
    ];
  } finally {
    // Closed before the folder goes, so that the database is not in use while its files are
    // removed.
    vault.close();
    rmSync(folder, { recursive: true });
  }
}

function fastest(work: () => readonly unknown[]): number {
  const times = Array.from({ length: ROUNDS }, () => {
    const start = performance.now();
    // A short or empty list would pass for a fast one.
    if (work().length !== 10_000) throw new Error('The library is not complete.');
    return performance.now() - start;
  });
  return Math.min(...times);
}

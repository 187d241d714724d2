/*
 * Times a filtered and sorted page of the library against plain SQL for the same rows, and the
 * same page in a vault a tenth the size. Both vaults are made before anything is timed. Every
 * piece of work checks its row count, so a query that finds too little stops the run instead of
 * looking fast.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createDocumentRepository } from '@korvano/main/store/document-repository.ts';
import type { BenchResult } from './bench-result.ts';
import { createLibraryVault, type LibraryVault } from './library-vault.ts';

const SMALL = 5000;
const LARGE = 50_000;
const ROUNDS = 12;

interface Work {
  readonly name: string;
  readonly run: (vault: LibraryVault) => void;
  /** The same rows by the plainest SQL, with nothing around it. */
  readonly bare: (vault: LibraryVault) => void;
}

/**
 * Has to select the same documents as the filters given to the repository below. In SQLite the
 * unary plus keeps a condition from being answered through an index on that column.
 */
const PAGE_CONDITION = "deleted_at IS NULL AND +doc_type IN ('Insurance', 'Tax') AND +status = 'ready'";

const WORKS: readonly Work[] = [
  {
    name: 'a page of 100 documents, filtered and sorted by name',
    run({ db, cipher }) {
      const page = createDocumentRepository(db, cipher).listDocumentsPage({
        limit: 100,
        filters: { docType: 'Insurance,Tax', status: 'ready' },
        sort: 'name',
        direction: 'asc',
      });
      expectRows(page.documents.length, 100);
    },
    bare({ db }) {
      // The inner query sorts and cuts down ids alone; whole rows are then fetched for just the
      // 100 that are left.
      const rows = db.all(
        `SELECT * FROM documents WHERE id IN (
           SELECT id FROM documents WHERE ${PAGE_CONDITION} ORDER BY LOWER(original_name), imported_at DESC LIMIT 100)`,
      );
      expectRows(rows.length, 100);
      // Only the time of this count matters, so its value is dropped.
      db.value(`SELECT COUNT(*) FROM documents WHERE ${PAGE_CONDITION}`);
    },
  },
];

/** What the library costs above its SQL in a large vault, and how that grows with the vault. */
export async function run(): Promise<BenchResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'library-bench-'));
  const [small, large] = [createLibraryVault(folder, SMALL), createLibraryVault(folder, LARGE)];
  try {
    return WORKS.flatMap(({ name, run: work, bare }) => {
      const [full, plain, fullOfSmall] = fastest([
        () => work(large),
        () => bare(large),
        () => work(small),
      ]) as [number, number, number];
      // 30 ms against 20 ms of bare SQL would be just at the limit of 1.5. The second ratio has no
      // limit: near 10 the cost grows with the vault, near 1 it hardly depends on its size.
      return [
        { name: `${name} / bare SQL`, ratio: full / plain, limit: 1.5, note: `${full.toFixed(1)} ms` },
        { name: `${name}, ${LARGE} / ${SMALL} documents`, ratio: full / fullOfSmall },
      ];
    });
  } finally {
    small.db.close();
    large.db.close();
    rmSync(folder, { recursive: true });
  }
}

/** In turns, so that a busy moment of the machine meets all; the best round is the undisturbed one. */
function fastest(works: readonly (() => void)[]): number[] {
  // Infinity lets the first round set the time, whatever it is.
  const best = works.map(() => Number.POSITIVE_INFINITY);
  for (let round = 0; round < ROUNDS; round++)
    works.forEach((work, index) => {
      const start = performance.now();
      work();
      best[index] = Math.min(best[index] ?? 0, performance.now() - start);
    });
  return best;
}

function expectRows(found: number, expected: number): void {
  if (found !== expected) throw new Error(`Expected ${expected} rows, found ${found}.`);
}

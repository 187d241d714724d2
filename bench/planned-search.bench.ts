/*
 * Times whole desktop searches in a vault of 50,000 papers and sets the middle time of each query
 * against a plain read of the rows that describe the papers. The vault is first opened for writing
 * to fill its search records and closed again; after that a keyword engine is warmed with one
 * query and answers the word searches that the planned search asks for. Memory is sampled after
 * each search, and its highest growth over the state before them becomes a result of its own.
 */
import { runDesktopSearch } from '@korvano/main/services/search-query-plan/run-desktop-search.ts';
import type { WordSearchRequest } from '@korvano/main/services/search-query-plan/word-search.ts';
import { deriveDbKeyFromVaultKey } from '@korvano/main/store/db/database-key.ts';
import { openReadOnlyDatabase } from '@korvano/main/store/db/open-database.ts';
import { createDocumentStoreService } from '@korvano/main/store/document-store-service.ts';
import { fillSearchRecords } from '@korvano/main/store/search/fill-search-records.ts';
import type { BenchResult } from './bench-result.ts';
import { keywordSearch } from './keyword-search.ts';
import { openVaultKey } from './vault-key.ts';
import { readVaultFolder } from './vaults/read-vault.ts';

const PAPERS = 50_000;
const ROUNDS = 5;
/** Of reading what is known of every paper, which a search does without. */
const LIMIT = 3;
const GOAL_MS = 500;
const MOST_MEMORY_MB = 200;
const QUERIES = [
  'passports expiring next month',
  'bills I need to pay',
  'insurance',
  'hospital bill',
  'GL-04471',
  'zebra',
];

/**
 * What a search in a person's own words takes among very many papers, without the thread in which it runs. The search by
 * words that it asks has looked at the vault before, as it has in the application.
 */
export async function run(): Promise<BenchResult[]> {
  const { path, vaultKey } = await openVault();
  const engine = keywordSearch(path, vaultKey);
  await engine.searchDocuments({ query: 'insurance' });
  const search = async (query: string) => {
    const start = performance.now();
    // The search reaches the engine through the callback. With canComplete false, a word search is
    // the one call that gets an answer, and any other is rejected. Each run is given its own copy
    // of the key.
    await runDesktopSearch(
      {
        request: { query, limit: 50, offset: 0, sort: 'relevance', searchWords: false, filters: {} },
        database: { path, vaultKey: Uint8Array.from(vaultKey) },
        canComplete: false,
        now: new Date().toISOString(),
        timezone: 'UTC',
      },
      (call, asked) =>
        call === 'searchWords'
          ? (engine.nameDocuments({ ...(asked as WordSearchRequest), filters: {} }) as Promise<never>)
          : Promise.reject(new Error('Nobody is asked.')),
    );
    return performance.now() - start;
  };

  // Taken once the engine is warm, so what it loaded for its first query does not count as memory
  // of the searches.
  const before = process.memoryUsage().rss;
  let most = before;
  const results: BenchResult[] = [];
  const reading = readEverything(path, vaultKey);
  for (const query of QUERIES) {
    const times: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      times.push(await search(query));
      most = Math.max(most, process.memoryUsage().rss);
    }
    // ROUNDS >> 1 is 2, the third of five sorted times: of 40, 42, 45, 60 and 90 ms it takes 45,
    // and one slow round does not move it.
    const middle = times.sort((a, b) => a - b)[ROUNDS >> 1] ?? 0;
    results.push({
      name: `${PAPERS} papers, "${query}" / reading what is known of each`,
      ratio: middle / reading,
      limit: LIMIT,
      note: `${middle.toFixed(0)} against ${reading.toFixed(0)} ms; ${(middle / GOAL_MS).toFixed(1)} of half a second`,
    });
  }
  // Bytes become megabytes of 2 ** 20. If no sample rises above the start, this is 0.
  const megabytes = (most - before) / 2 ** 20;
  results.push({
    name: `memory of the searches / ${MOST_MEMORY_MB} MB`,
    ratio: megabytes / MOST_MEMORY_MB,
    limit: 1,
    note: `${megabytes.toFixed(0)} MB`,
  });
  return results;
}

async function openVault() {
  const { path, vaultKey } = await openVaultKey(await readVaultFolder(PAPERS));
  // What the application does after an unlock.
  const store = createDocumentStoreService({ dbPath: path, getVaultKey: () => vaultKey });
  store.initialize();
  // The database key is derived from the vault key. Filling the search records needs the unlocked
  // store, and the store is closed before the path goes to the engine and the searches.
  store.unlockDatabase(deriveDbKeyFromVaultKey(vaultKey));
  await fillSearchRecords(store);
  store.close();
  return { path, vaultKey };
}

/** The rows from which everything that is known of the papers would be worked out. */
function readEverything(path: string, vaultKey: Uint8Array): number {
  const db = openReadOnlyDatabase(path, deriveDbKeyFromVaultKey(vaultKey));
  // The clock starts behind the opening and the deriving of the key, so only the reading counts.
  const start = performance.now();
  // Rows are walked one at a time and none is kept, which makes this the bare cost of fetching
  // them.
  for (const sql of [
    `SELECT content_json FROM document_annotations
     WHERE annotation_type IN ('metadata_core_v1', 'trusted_metadata_v1', 'extraction_reliability_v1')`,
    "SELECT document_id, fact_key, label, value, category FROM document_facts WHERE status <> 'rejected'",
    'SELECT id, original_name, status, doc_type, provider_name, expiry_date, amount FROM documents',
  ])
    for (const row of db.iterate(sql)) if (!row) throw new Error('A row is missing.');
  const taken = performance.now() - start;
  db.close();
  return taken;
}

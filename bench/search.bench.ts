import type { SearchRankingService } from '@korvano/main/services/keyword-search/search-ranking-service.ts';
import type { DatabaseHandle } from '@korvano/main/store/db/database-handle.ts';
import { deriveDbKeyFromVaultKey } from '@korvano/main/store/db/database-key.ts';
import { openReadOnlyDatabase } from '@korvano/main/store/db/open-database.ts';
import type { BenchResult } from './bench-result.ts';
import { keywordSearch } from './keyword-search.ts';
import { timed, timedAtOnce } from './timed.ts';
import { openVaultKey } from './vault-key.ts';
import { MASTER_PASSWORD } from './vaults/read-papers.ts';
import { readVaultFolder } from './vaults/read-vault.ts';
import { OpenApplication } from './window/open-application.ts';

const VAULTS = [1_000, 10_000, 50_000];
/** Enough for code that a thread has just loaded to settle. */
const ROUNDS = 101;
const ROUNDS_IN_WINDOW = 5;
const LIMIT = 3;
const LONGEST_PAUSE_MS = 50;
/** A word of fewer documents also finds those that it may be a slip of, which the bare query does not look for. */
const TAKEN_FOR_SLIP = 5;

interface Query {
  readonly name: string;
  readonly text: string;
  /** What was meant, where the text has a slip: as it stands the bare query finds nothing. */
  readonly meant?: string;
}

/**
 * The search by words with the call that asks for it, against the bare full-text query and an empty call; and how long the
 * window's own search takes, which falls back on it, and whether it ever holds the main process up.
 */
export async function run(vaults: readonly number[] = VAULTS): Promise<BenchResult[]> {
  const results: BenchResult[] = [];
  for (const papers of vaults) results.push(...(await measureVault(papers)));
  return results;
}

async function measureVault(papers: number): Promise<BenchResult[]> {
  const folder = await readVaultFolder(papers);
  const application = await OpenApplication.start(folder);
  const { path, vaultKey } = await openVaultKey(folder);
  const db = openReadOnlyDatabase(path, deriveDbKeyFromVaultKey(vaultKey));
  const engine = keywordSearch(path, vaultKey);
  try {
    const { page } = application;
    await page.getByLabel('Master password', { exact: true }).fill(MASTER_PASSWORD);
    await page.getByRole('button', { name: 'Unlock', exact: true }).click();
    await page.locator('.library [role="gridcell"]').first().waitFor();
    // What follows an unlock is not of the searches.
    await page.waitForTimeout(8_000);

    const results: BenchResult[] = [];
    const queries = chooseQueries(db);
    const call = await time(application, null);
    const times = await timeWords(engine, db, queries);
    for (const { name, text } of queries) {
      const [search, bare] = times.get(text) ?? [Number.NaN, Number.NaN];
      const started = Date.now();
      const inWindow = await time(application, text);
      await page.waitForTimeout(1_000);
      const pause = application.longestPauseSince(started);
      const full = call + search;
      results.push(
        {
          name: `${papers} papers, ${name} / bare query and empty call`,
          ratio: full / (bare + call),
          limit: LIMIT,
          note: `${full.toFixed(1)} against ${bare.toFixed(1)} + ${call.toFixed(1)} ms`,
        },
        {
          name: `${papers} papers, ${name}: longest pause of the main process / ${LONGEST_PAUSE_MS} ms`,
          ratio: pause / LONGEST_PAUSE_MS,
          limit: 1,
          note: `the window's own search for "${text}" takes ${inWindow.toFixed(0)} ms`,
        },
      );
    }
    return results;
  } finally {
    db.close();
    await application.quit();
  }
}

/** The middle of several rounds, as the page measures it. Without a text an empty call. */
function time({ page }: OpenApplication, text: string | null): Promise<number> {
  const rounds = text === null ? ROUNDS : ROUNDS_IN_WINDOW;
  return page.evaluate(
    async ([query, rounds]) => {
      const { vault } = (globalThis as unknown as { korvano: { vault: Record<string, CallableFunction> } })
        .korvano;
      const times: number[] = [];
      for (let round = 0; round < rounds; round++) {
        const start = performance.now();
        if (query === null) await vault['cancelSearchQueryPreview']?.();
        else await vault['searchDocuments']?.({ query, includePageInfo: true });
        times.push(performance.now() - start);
      }
      return times.sort((left, right) => left - right)[rounds >> 1] ?? 0;
    },
    [text, rounds] as const,
  );
}

/**
 * How long each search and its bare query take. One after the other in each round, as a person searches for one thing and
 * then for another, and side by side, since a machine may be twice as fast a second later.
 */
async function timeWords(
  engine: SearchRankingService,
  db: DatabaseHandle,
  queries: readonly Query[],
): Promise<ReadonlyMap<string, readonly [search: number, bare: number]>> {
  const times = queries.map((query) => ({ query, searches: [] as number[], bare: [] as number[] }));
  for (let round = 0; round < ROUNDS; round++)
    for (const { query, searches, bare } of times) {
      searches.push(await timed(() => engine.searchDocuments({ query: query.text })));
      bare.push(timedAtOnce(() => searchBare(db, query.meant ?? query.text)));
    }
  return new Map(
    times.map(({ query, searches, bare }) => [query.text, [middleOf(searches), middleOf(bare)] as const]),
  );
}

const middleOf = (times: readonly number[]): number =>
  [...times].sort((left, right) => left - right)[times.length >> 1] ?? 0;

function searchBare(db: DatabaseHandle, text: string): void {
  const words = text.split(' ').map((word) => `${word}*`);
  db.all(
    `SELECT doc_id, bm25(documents_fts) AS score, snippet(documents_fts, 8, '', '', ' ... ', 18) AS snippet
     FROM documents_fts WHERE documents_fts MATCH ? ORDER BY score LIMIT 50`,
    words.join(' AND '),
  );
}

/**
 * Words as common and as rare as the vault has them. One that ends like these is looked for by its stem, which other words
 * may share, and the bare query does not look for those.
 */
function chooseQueries(db: DatabaseHandle): readonly Query[] {
  db.execute(
    "CREATE VIRTUAL TABLE IF NOT EXISTS temp.vocabulary USING fts5vocab(main, documents_fts, 'row')",
  );
  const documents = db.value<number>('SELECT COUNT(*) FROM documents') ?? 0;
  const wordOf = (share: number) =>
    db.value<string>(
      `SELECT term FROM temp.vocabulary WHERE term GLOB '[a-z][a-z][a-z][a-z][a-z][a-z]*'
         AND term NOT GLOB '*[^a-z]*' AND term NOT GLOB '*[es]' AND doc >= ?
       ORDER BY ABS(doc - ?) LIMIT 1`,
      TAKEN_FOR_SLIP,
      share * documents,
    ) ?? '';
  const [common, frequent, rare] = [wordOf(1), wordOf(0.2), wordOf(0.001)];
  return [
    { name: 'a word of nearly all', text: common },
    { name: 'a frequent word', text: frequent },
    { name: 'a rare word', text: rare },
    { name: 'two words', text: `${common} ${frequent}` },
    { name: 'a slip of the pen', text: `${frequent.slice(0, 3)}${frequent.slice(4)}`, meant: frequent },
    { name: 'a kind of paper', text: 'insurance' },
  ];
}

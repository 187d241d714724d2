import { existsSync, renameSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { catchUp } from '@korvano/main/bootstrap/vault/catch-up.ts';
import { BUILT_IN_EMBEDDING_SIGNATURE } from '@korvano/main/domain/local-models/embedding-runtime-profile.ts';
import { seedScenarioData } from '@korvano/main/scenarios/seed-scenario.ts';
import { completeReliability } from '@korvano/main/services/maintenance/catch-up/complete-reliability.ts';
import { renewPreviews } from '@korvano/main/services/maintenance/catch-up/renew-previews.ts';
import { DUPLICATE_RULES_VERSION } from '@korvano/shared/duplicates/duplicate-verdict.ts';
import { PREVIEW_VERSION } from '@korvano/shared/metadata/records/metadata-preview.ts';
import type { BenchResult } from './bench-result.ts';
import { createVault, MASTER_PASSWORD } from './vaults/read-papers.ts';
import { OpenApplication } from './window/open-application.ts';

/** Another version of these has the application go over every document again, which would be measured too. */
const VERSIONS = `${PREVIEW_VERSION}-${DUPLICATE_RULES_VERSION}`;
const MODEL = BUILT_IN_EMBEDDING_SIGNATURE.replace(':', '-');
const FOLDER = resolve(`.cache/bench-vaults/meaning-${VERSIONS}-${MODEL}`);
/** Of few documents with long texts: every document takes far longer to make than a passage. */
const SCENARIO = 'large-vault-1000';
const PASSAGES_OF_EACH = 50;
const DOCUMENTS_IN_COMMIT = 100;
const SETTLING_MS = 30_000;
const LONGEST_PAUSE_MS = 50;
/** A person who waits no longer feels no wait. */
const LONGEST_SEARCH_MS = 200;
const ROOMS = 'kitchen bathroom cellar attic garage hall office bedroom laundry'.split(' ');

/**
 * Searches among 50,000 passages, each with a sealed vector, in the running application and with the model that comes with
 * it, and what the words alone would take.
 */
export async function run(): Promise<BenchResult[]> {
  await makeVault();
  const application = await OpenApplication.start(FOLDER);
  try {
    const { page } = application;
    await page.getByLabel('Master password', { exact: true }).fill(MASTER_PASSWORD);
    await page.getByRole('button', { name: 'Unlock', exact: true }).click();
    await page.locator('.library [role="gridcell"]').first().waitFor();
    // What follows an unlock is not of the searches.
    await page.waitForTimeout(SETTLING_MS);
    const started = Date.now();
    const byMeaning = await timeSearches(page, {});
    await page.waitForTimeout(1_000);
    const pause = application.longestPauseSince(started);
    const byWords = await timeSearches(page, { searchWords: true, confirmed: true });
    return [
      {
        name: '50,000 vectors: longest pause of the main process / 50 ms',
        ratio: pause / LONGEST_PAUSE_MS,
        limit: 1,
        note: `the first search took ${byMeaning[0]?.toFixed(0)} ms`,
      },
      {
        name: '50,000 vectors: a search / 200 ms',
        ratio: middleOf(byMeaning) / LONGEST_SEARCH_MS,
        limit: 1,
        note: `${middleOf(byMeaning).toFixed(0)} ms, for its words alone ${middleOf(byWords).toFixed(0)}`,
      },
    ];
  } finally {
    await application.quit();
  }
}

/** Another text each time: what was asked a moment ago needs no model. */
function timeSearches(page: OpenApplication['page'], options: object): Promise<number[]> {
  return page.evaluate(
    async ([queries, more]) => {
      const { vault } = (globalThis as unknown as { korvano: { vault: Record<string, CallableFunction> } })
        .korvano;
      const times: number[] = [];
      for (const query of queries) {
        const start = performance.now();
        await vault['searchDocuments']?.({ ...more, query, includePageInfo: true });
        times.push(performance.now() - start);
      }
      return times;
    },
    [ROOMS.map((room) => `letter about the water damage in the ${room}`), options] as const,
  );
}

const middleOf = (times: readonly number[]): number =>
  times.toSorted((left, right) => left - right)[times.length >> 1] ?? 0;

/** Made once, and kept for the next time. */
async function makeVault(): Promise<void> {
  if (existsSync(FOLDER)) return;
  console.log('Making a vault of 50,000 passages with vectors …');
  const unfinished = `${FOLDER}-unfinished`;
  rmSync(unfinished, { recursive: true, force: true });
  const services = await createVault(unfinished);
  const { documentStoreService: store, embeddingService } = services;
  store.db.pragma('synchronous = OFF');
  seedScenarioData(services, SCENARIO, process.cwd());
  const model = embeddingService.getModelSignature();
  const length = embeddingService.getStoredDimension();
  const makeVector = () => Array.from({ length }, () => Math.random() - 0.5);
  const documentIds = store.listDocuments(10_000).map(({ id }) => id);
  // They are those of an early build.
  await completeReliability(services);
  await renewPreviews(services);
  // They are all copies of one file, too, and would be compared all the while.
  store.db.transaction(() => {
    store.db.run('UPDATE documents SET sha256 = lower(hex(randomblob(32)))');
    for (const id of documentIds) store.getOrganizationRepository().markCompared(id, DUPLICATE_RULES_VERSION);
  });
  await catchUp(services);
  const storeVectors = (id: string) => {
    store.upsertEmbedding(id, model, makeVector());
    const passages = Array.from({ length: PASSAGES_OF_EACH }, (_, place) => ({
      text: `Passage ${place} of ${id}`,
      embeddingVector: makeVector(),
      embeddingModel: model,
    }));
    store.replaceDocumentChunks(id, passages);
  };
  for (let start = 0; start < documentIds.length; start += DOCUMENTS_IN_COMMIT)
    store.db.transaction(() => documentIds.slice(start, start + DOCUMENTS_IN_COMMIT).forEach(storeVectors));
  store.close();
  renameSync(unfinished, FOLDER);
}

/*
 * Runs the application against a local web server that sends it two tiny model files, and checks
 * what a person sees of the download. The server cuts the line to the search model twice and then
 * holds it back until the test lets go, so that the stage in between can be looked at. Before the
 * tests, one folder is filled with the models and a manifest; the first test downloads from it
 * over HTTP and the last one hands over the same folder as a model pack. The test between them has
 * a folder of its own and checks that a model server ends with its application.
 */
import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import {
  writeCompletionModel,
  writeEmbeddingModel,
} from '@korvano/main/services/local-models/testing/tiny-models.ts';
import type { UnifiedResultPage } from '@korvano/shared/search/unified-search.ts';
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { modelServerPath } from '../../tools/model-server.mjs';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, dropFiles, fillVaultForm } from './vault-steps.ts';

const DETAILS = 'Qwen_Qwen3.5-0.8B-Q8_0.gguf';
const SEARCH = 'granite-embedding-311M-multilingual-r2-IQ3_XXS.gguf';
const SEARCH_PROFILE = 'granite-embedding-311m-multilingual-r2-iq3-xxs';

/** A drive with the model files, from which a server sends them too. */
const drive = makeTemporaryFolder();
const ranges: (string | undefined)[] = [];
/** How often the line is still cut in the middle of the search model. */
let cuts = 2;
/** Where the application keeps what it has of the search model. */
let partFile = '';
/**
 * Replaced at once, since a promise runs its executor while it is being made. The test calls it to
 * release the held download, and as a resolved promise stays resolved, a later request would not
 * be held.
 */
let letGo = () => {};
const mayGoOn = new Promise<void>((resolve) => {
  letGo = resolve;
});

/**
 * Sends both models, but cuts and holds back the search model alone. The content length covers all
 * that is left, so a line destroyed early shows as broken off and not as a finished file. A
 * request for bytes=400000- gets status 206 and the content from that offset on.
 */
const server = createServer((request, response) => {
  const name = request.url?.slice(1) ?? '';
  const content = readFileSync(join(drive, 'models', name));
  const start = Number(/bytes=(\d+)-/.exec(request.headers.range ?? '')?.[1] ?? 0);
  response.writeHead(start > 0 ? 206 : 200, { 'content-length': content.length - start });
  if (name !== SEARCH) return void response.end(content.subarray(start));
  ranges.push(request.headers.range);
  if (cuts === 0) {
    // The third request starts at 800,000, gets 1,000 bytes at once and then one byte every five
    // seconds, so the page stays at 801 KB while the test looks. The first argument of the slice
    // is read before the second raises it, which makes each slice one byte long.
    let sent = start + 1000;
    response.write(content.subarray(start, sent));
    // Of a line that brings nothing for a while the application takes leave.
    const drip = setInterval(() => response.write(content.subarray(sent, ++sent)), 5_000);
    return void mayGoOn.then(() => {
      // The timer has to stop first, because a write after the end of a response is an error.
      clearInterval(drip);
      response.end(content.subarray(sent));
    });
  }
  cuts -= 1;
  // With 400,000 bytes for each go, the two cuts fall at 400,000 and 800,000. The model has to be
  // longer than that, or untilKept would wait for a size that the file cannot reach.
  const end = start + 400_000;
  response.write(content.subarray(start, end));
  void untilKept(end).then(() => response.destroy());
});

/** What is still on its way when a line is cut is lost. */
async function untilKept(size: number): Promise<void> {
  // Until the application has written something there is no file, and a missing one counts as
  // empty instead of throwing.
  while ((statSync(partFile, { throwIfNoEntry: false })?.size ?? 0) < size) await wait(100);
}

let manifest: string;
beforeAll(async () => {
  mkdirSync(join(drive, 'models'));
  writeCompletionModel(join(drive, 'models', DETAILS));
  writeEmbeddingModel(join(drive, 'models', SEARCH));
  // Port 0 lets the system pick a free one, so the addresses in the manifest can be written only
  // once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  const entry = (name: string) => {
    const content = readFileSync(join(drive, 'models', name));
    const sha256 = createHash('sha256').update(content).digest('hex');
    return { url: `http://127.0.0.1:${port}/${name}`, sha256, size: content.length };
  };
  manifest = join(drive, 'model-assets.json');
  const assets = { extraction: entry(DETAILS), embeddingProfiles: { [SEARCH_PROFILE]: entry(SEARCH) } };
  writeFileSync(manifest, JSON.stringify({ version: 1, assets }));
});
afterAll(() => {
  // Closing the server alone waits for requests under way, and a held download would still be one
  // if the test failed before letting go.
  server.closeAllConnections();
  server.close();
});

const openDocumentSettings = async (page: Page) => {
  await page.getByRole('link', { name: 'Settings', exact: true }).click();
  await page.getByRole('navigation', { name: 'Settings' }).getByRole('link', { name: 'Documents' }).click();
};
const localAi = (page: Page) => page.getByLabel('Local processing status').locator('[data-stat=local-ai]');
const dialogOf = (page: Page) => page.getByRole('dialog', { name: 'Local AI setup' });

function writePaper(name: string, text: string): string {
  const path = join(drive, name);
  writeFileSync(path, text);
  return path;
}

/** How many papers can be found, and how many of them not by their meaning. */
const meaningOf = (page: Page) =>
  page.evaluate(async () => {
    const health = await korvano.vault.getSearchHealth();
    return { papers: health.indexedDocuments, withoutMeaning: health.missingEmbeddingDocuments };
  });

/** A picture of each step, for whoever wants to look. */
const takePicture = (page: Page, name: string) =>
  page.screenshot({ path: `.cache/shots/local-models-${name}.png` });

test('models come over a line that is cut, and papers are then known by their meaning', async () => {
  const { page, dataFolder } = await startApplication({
    env: {
      KORVANO_MODEL_ASSETS_MANIFEST: manifest,
      // No program loads the projector, which is then not asked for.
      PATH: '/usr/bin:/bin',
      // The tiny model only writes nonsense, and takes its time for that on a busy computer.
      KORVANO_METADATA_DOCUMENT_TIMEOUT_MS: '10000',
    },
  });
  // The server watches this path before it cuts the line, so it must be set before the download
  // starts.
  partFile = join(dataFolder, 'korvano/models', `${SEARCH}.partial`);
  await page.getByRole('button', { name: 'Skip intro' }).click();
  await dialogOf(page).waitFor();
  await takePicture(page, 'first-run');
  await dialogOf(page).getByRole('button', { name: 'Not now' }).click();
  await fillVaultForm(page);

  await dropFiles(page, [writePaper('earlier.txt', 'Rental contract of the flat by the harbour')]);
  // The model that comes with the application has compared it by then.
  await expect.poll(() => meaningOf(page)).toEqual({ papers: 1, withoutMeaning: 0 });

  await openDocumentSettings(page);
  await localAi(page).getByText('Not set up').waitFor();
  await page.getByRole('button', { name: 'Set up…' }).click();
  // It is said for two seconds only, so the page itself looks out for it.
  const isCutTold = page.waitForFunction(() =>
    document.body.innerText.includes('Connection lost. Trying again…'),
  );
  await dialogOf(page)
    .getByRole('button', { name: /^Download / })
    .click();
  await isCutTold;
  await takePicture(page, 'cut');
  await page.getByText(/^801 KB of /).waitFor();
  await takePicture(page, 'resumed');
  // The first request has no range, and each later one asks for the rest from the very byte at
  // which the file on the disk ended.
  expect(ranges).toEqual([undefined, 'bytes=400000-', 'bytes=800000-']);
  // The other model came through whole and has its final name, while the search model is still
  // partial. A capital Q sorts before a small g.
  await expect
    .poll(() => readdirSync(join(dataFolder, 'korvano/models')).sort())
    .toEqual([DETAILS, `${SEARCH}.partial`]);
  await dialogOf(page).getByRole('button', { name: 'Continue in background' }).click();
  await localAi(page).getByText('Downloading').waitFor();
  await takePicture(page, 'background');
  letGo();
  await localAi(page).getByText('Text only').waitFor();
  await page.getByText('1 of 1 document indexed for keyword and meaning-based search.').waitFor();
  await takePicture(page, 'ready');

  // Papers from before are made up for, and new ones come with their meaning.
  await expect.poll(() => meaningOf(page)).toEqual({ papers: 1, withoutMeaning: 0 });
  await page.getByRole('link', { name: 'Documents', exact: true }).first().click();
  await page.getByText('earlier.txt').first().waitFor();
  await dropFiles(page, [writePaper('policy.txt', 'Insurance policy for the family car, with its premium')]);
  await expect.poll(() => meaningOf(page)).toEqual({ papers: 2, withoutMeaning: 0 });
  // Playwright sends the function to the page as text, so the query stands inside it; a constant
  // from out here would be unknown there.
  const find = async () => {
    const query = 'policy and premium of the insurance for the family car';
    const { results } = (await korvano.vault.searchDocuments({
      query,
      includePageInfo: true,
    })) as UnifiedResultPage;
    return results.map(({ originalName, searchSources }) => ({ originalName, searchSources }));
  };
  // A busy computer may be too slow for the first one.
  await expect
    .poll(() => page.evaluate(find))
    .toEqual([{ originalName: 'policy.txt', searchSources: ['keyword', 'semantic'] }]);
});

test('the model server ends with an application that is killed', async () => {
  const dataFolder = makeTemporaryFolder();
  const models = join(dataFolder, 'korvano/models');
  mkdirSync(models, { recursive: true });
  writeCompletionModel(join(models, DETAILS));
  const application = await startApplication({
    dataFolder,
    env: { KORVANO_LLAMA_SERVER_BIN: modelServerPath(), LLAMA_ARG_THREADS: '1', LLAMA_ARG_FIT: 'off' },
  });
  await createVault(application.page);
  // Finds model servers by the full path of the model in their command line. That path lies in
  // this test's own temporary folder, so servers of other applications are not counted.
  const listServers = () =>
    readdirSync('/proc').filter((pid) => {
      if (!/^\d+$/.test(pid)) return false;
      // A process can end between the listing and the reading; the read then throws, and the
      // process counts as gone.
      try {
        return readFileSync(`/proc/${pid}/cmdline`, 'utf8').includes(join(models, DETAILS));
      } catch {
        return false;
      }
    });
  await application.page.evaluate(async () => {
    await korvano.vault.searchDocuments({ query: 'policies issued by Zenith that cover teeth' });
  });
  // One server has to be seen first, or the empty list after the kill would prove nothing.
  await expect.poll(listServers).toHaveLength(1);
  await application.kill();
  await expect.poll(listServers).toEqual([]);
});

test('a model pack is taken from the drive on which somebody brought it', async () => {
  const answers = join(makeTemporaryFolder(), 'answers');
  writeFileSync(answers, `${JSON.stringify([drive])}\n`);
  const { page } = await startApplication({ env: { KORVANO_E2E_DIALOGS: answers, PATH: '/usr/bin:/bin' } });
  await createVault(page);
  await openDocumentSettings(page);
  await page.getByRole('button', { name: 'Set up…' }).click();
  await takePicture(page, 'pack');
  await dialogOf(page).getByRole('button', { name: 'Import a model pack…' }).click();
  await dialogOf(page).getByRole('button', { name: 'Done' }).click();
  await localAi(page).getByText('Text only').waitFor();
});

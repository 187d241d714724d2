import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { writeEmbeddingModel } from '../services/local-models/testing/tiny-models.ts';
import type { Services } from './build-steps.ts';
import { servicesWithoutWindow } from './testing/services-without-window.ts';

const PASSWORD = 'four calm grey herons';
const PAPERS = {
  'scan 1.txt': 'Estimate for dental treatment\nCrown on tooth 14, anaesthetic, X-ray\nTotal 840.00',
  'scan 2.txt': 'Itinerary and boarding details\nDeparture Lisbon 07:40, arrival Athens 13:05, seat 14C',
  'scan 3.txt': 'Garage Holm and Sons\nReplaced brake pads and front tyres, oil filter, labour 2 hours',
  'scan 4.txt': 'Tenancy agreement for the flat at 12 Mill Lane, rent due on the first of each month',
  'scan 5.txt': 'Library card regulations. Books are lent for three weeks.',
  'scan 6.txt': 'Statement of your savings account. Interest earned this quarter: 12.40',
  'scan 7.txt': 'Clifton Green Surgery\nVaccination record: typhoid, batch 40, next due in three years',
};

let folder: string;
let services: Services;

beforeAll(async () => {
  folder = mkdtempSync(join(tmpdir(), 'korvano-meaning-'));
  vi.stubEnv('KORVANO_E2E', '1');
  vi.stubEnv('KORVANO_E2E_SYSTEM_PRESSURE_STATE', 'normal');
  services = servicesWithoutWindow(folder);
  await services.authService.setupMasterPassword(PASSWORD);
  const paths = Object.entries(PAPERS).map(([name, text]) => {
    writeFileSync(join(folder, name), text);
    return join(folder, name);
  });
  await services.vaultService.importService.importFiles(paths);
});
afterAll(async () => {
  services.authService.lock();
  await services.embeddingService.stop();
  services.documentStoreService.close();
  rmSync(folder, { recursive: true, force: true });
  vi.unstubAllEnvs();
});

/** How many papers still lack what a search by meaning rests on; those too that are still to be read. */
const countWithout = () => {
  const { documentStoreService: store, embeddingService } = services;
  const { gaps } = store.findSearchGapsAfter('', 100, embeddingService.getModelSignature());
  return services.processingQueueService.getPendingCount() + gaps.filter((gap) => gap.lacksVectors).length;
};
const untilAllHave = () =>
  vi.waitFor(() => expect(countWithout()).toBe(0), { timeout: 30_000, interval: 100 });
const find = async (query: string) => {
  const { results } = await services.searchRankingService.searchDocuments({ query });
  return results.map(({ originalName }) => originalName);
};

test('on a new computer papers are found that say it in other words', async () => {
  await untilAllHave();
  expect((await find('dentist'))[0]).toBe('scan 1.txt');
  expect((await find('plane ticket'))[0]).toBe('scan 2.txt');
  expect((await find('mechanic'))[0]).toBe('scan 3.txt');
  expect(await find('jab')).toEqual(['scan 7.txt']);
  expect(await find('violin lessons')).toEqual([]);
});

test('a lock ends the work on vectors, and the next unlock makes up for it', async () => {
  const { authService, documentStoreService: store, vectorsInPassing } = services;
  const ids = store.listDocuments().map(({ id }) => id);
  store.clearSemanticEmbeddings();
  vectorsInPassing.add(ids);
  await vi.waitFor(() => expect(countWithout()).toBeLessThan(ids.length), { interval: 5, timeout: 30_000 });
  authService.lock();
  await authService.unlock(PASSWORD);
  vectorsInPassing.add(ids);
  await untilAllHave();
  const failed = ids.filter(
    (id) => store.getDocumentPipelineStatus(id).stages.embedding.status !== 'succeeded',
  );
  expect(failed).toEqual([]);
});

test('who pauses the reading has the computer to themselves: the vectors wait too', async () => {
  const { documentStoreService: store, processingQueueService: queue, vectorsInPassing } = services;
  const ids = store.listDocuments().map(({ id }) => id);
  queue.pause('user');
  store.clearSemanticEmbeddings();
  vectorsInPassing.add(ids);
  await wait(500);
  expect(countWithout()).toBe(ids.length);
  queue.resume('user');
  await untilAllHave();
});

test('a search model that was copied by half is not taken in, and the former one stays', async () => {
  const { modelAssetService } = services;
  const { destinationPath = '', fileName = '' } =
    modelAssetService.getStatus().assets.find(({ id }) => id.startsWith('embedding:')) ?? {};
  const copy = join(folder, fileName);
  writeEmbeddingModel(copy);
  const whole = readFileSync(copy);
  const takeIn = () => modelAssetService.importFromPaths([copy]);
  expect((await takeIn()).failed).toEqual([]);

  writeFileSync(copy, whole.subarray(0, whole.length / 2));
  expect((await takeIn()).failed).toMatchObject([{ fileName, message: expect.stringMatching(/by half/) }]);
  expect(readFileSync(destinationPath).equals(whole)).toBe(true);
});

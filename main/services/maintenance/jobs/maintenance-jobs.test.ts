import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { recognizedWordsOf } from '@korvano/shared/metadata/character-sureness.ts';
import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { seedScenarioData } from '../../../scenarios/seed-scenario.ts';
import { DocumentMetadataPreviewService } from '../../document-metadata-preview/document-metadata-preview-service.ts';
import { openPages, type PackedPages } from '../../readings/open-pages.ts';
import { searchInProcess } from '../../testing/search-in-process.ts';
import { VaultOnDisk } from '../../testing/vault-on-disk.ts';
import { type JobServices, MaintenanceJobs } from './maintenance-jobs.ts';

let folder: string;
let vault: VaultOnDisk;
let jobs: MaintenanceJobs;
const extract = vi.fn();
const classifyDocument = vi.fn();
const applyFamilyGraphContext = vi.fn((found: object) => found);
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'maintenance-jobs-'));
  vault = new VaultOnDisk(folder);
  const { store, session, paths } = vault;
  seedScenarioData(
    { appPaths: paths, authService: session, documentStoreService: store },
    'core',
    process.cwd(),
  );
  vault.queued.length = 0;
  extract.mockReset();
  jobs = new MaintenanceJobs({
    authService: session,
    documentStoreService: store,
    metadataPreviewService: new DocumentMetadataPreviewService(),
    metadataExtractionService: {
      extract,
      applyFamilyGraphContext,
      openPages: async (pages: PackedPages) => openPages(pages),
    },
    notificationService: { notify: (notice: never) => vault.notices.push(notice) },
    embeddingService: { getReadiness: () => ({ ready: false, startupIssue: '' }) },
    processingQueueService: {
      enqueue: (request: never) => vault.queued.push(request),
      getPendingCount: () => vault.queued.length,
    },
    vaultService: vault.service,
    smartOrganizationService: { classifyDocument },
    ...searchInProcess(store),
  } as unknown as JobServices);
});
afterEach(() => {
  vault.close();
  rmSync(folder, { recursive: true });
});

const gaps = () => vault.store.findSearchGapsAfter('', 100).gaps;

test('a repair makes what is missing, in steps that go on where the last one stopped', async () => {
  for (const { id } of vault.store.listDocuments()) vault.store.replaceDocumentChunks(id, []);
  expect(gaps()).toHaveLength(5);
  const first = await jobs.repairSearchInfrastructure({ maxDocuments: 3 });
  expect(first).toMatchObject({ state: 'completed', scanned: 3, processed: 3, partial: false });
  expect(gaps()).toHaveLength(2);
  expect(jobs.startSearchRepair()).toMatchObject({ state: 'running', processed: 0 });
  await expect.poll(() => jobs.getSearchRepairStatus().state).toBe('completed');
  expect(gaps()).toEqual([]);
  expect(vault.notices.at(-1)).toMatchObject({
    title: 'Search and AI indexes repaired',
    body: '2 documents refreshed.',
  });
  // Nothing is missing any more, yet the person may find too little.
  expect(await jobs.repairSearchInfrastructure()).toMatchObject({ scanned: 5, searchIndexed: 5 });
});

test('a repair also takes up what the reading of a document did not manage', async () => {
  const id = vault.store.listDocuments()[0]?.id ?? '';
  for (const stage of ['preview', 'organization'] as const)
    vault.store.updatePipelineStage(id, stage, 'failed', 'The disk was full.');
  await jobs.repairSearchInfrastructure();
  const { preview, organization } = vault.store.getDocumentPipelineStatus(id).stages;
  expect([preview.status, organization.status]).toEqual(['succeeded', 'succeeded']);
  expect(classifyDocument.mock.calls).toEqual([[id]]);
});

test('a repair with failures does not end as if there were none, and a job that cannot begin says why', async () => {
  classifyDocument.mockRejectedValueOnce(new Error('The disk was full.'));
  const id = vault.store.listDocuments()[0]?.id ?? '';
  vault.store.updatePipelineStage(id, 'organization', 'failed', 'The disk was full.');
  expect(await jobs.repairSearchInfrastructure()).toMatchObject({
    state: 'completed_with_issues',
    failed: 1,
    partial: true,
  });
  expect(vault.notices.at(-1)).toMatchObject({ payload: { state: 'completed_with_issues' } });

  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(vault.store, 'listLongestUnread').mockImplementation(() => {
    throw new Error('The database is damaged.');
  });
  jobs.startGuardedBackfill();
  await expect.poll(() => jobs.getGuardedBackfillStatus().state).toBe('failed');
  expect(jobs.getGuardedBackfillStatus().lastError).toBe('The database is damaged.');
});

test('a lock and a person end a job early, and it is not called complete', async () => {
  const started = jobs.startSearchRepair();
  expect(jobs.startSearchRepair().jobId).toBe(started.jobId);
  expect(jobs.cancelSearchRepair('another')).toMatchObject({ cancelled: false, status: { state: 'idle' } });
  expect(jobs.cancelSearchRepair(started.jobId)).toMatchObject({ cancelled: true });
  await expect.poll(() => jobs.getSearchRepairStatus().state).toBe('cancelled');

  extract.mockImplementation(async () => {
    vault.session.lock();
    throw new Error('Vault is locked.');
  });
  jobs.startGuardedBackfill();
  await expect.poll(() => jobs.getGuardedBackfillStatus().finishedAt).toBeTruthy();
  expect(jobs.getGuardedBackfillStatus()).toMatchObject({ state: 'cancelled', processed: 0, failed: 0 });
});

test('details made out again take nothing from a person, nor a document from its reminders', async () => {
  const before = vault.store.listDocuments();
  extract.mockResolvedValue({
    source: 'heuristic',
    confidence: 0.2,
    needsReview: true,
    facts: [],
    providerName: 'Guess',
  } as unknown as MetadataExtractionResult);
  jobs.startGuardedBackfill();
  await expect.poll(() => jobs.getGuardedBackfillStatus().state).toBe('completed');
  expect(jobs.getGuardedBackfillStatus().failed).toBe(0);
  expect(applyFamilyGraphContext).toHaveBeenCalled();
  const after = new Map(vault.store.listDocuments().map((document) => [document.id, document]));
  for (const { id, status, reviewedAt, providerName } of before) {
    expect(after.get(id)).toMatchObject({ status, reviewedAt });
    if (reviewedAt) expect(after.get(id)?.providerName).toBe(providerName);
  }
});

test('details made out again are doubted as at the first reading, or left where nothing tells of it', async () => {
  extract.mockResolvedValue({ source: 'heuristic', confidence: 1, facts: [] });
  const { store } = vault;
  const [photograph, left] = store
    .listLongestUnread(5)
    .map(({ id }) => store.getDocument(id))
    .filter((document) => document !== null);
  if (!photograph || !left) throw new Error('There are no documents to read.');
  const text = photograph.rawText;
  const fragments = [{ text: 'Council', confidence: 0.3 }];
  store.replaceDocumentReaderOutputs(photograph.id, [
    { id: 'primary_reader', text },
    { id: 'native_ocr', text, pages: [{ pageNumber: 1, text, fragments }] },
  ]);
  const core = store.getDocumentAnnotationByType(left.id, 'metadata_core_v1')?.content;
  const doubted = { ...core, fieldQuality: { providerName: { reason: 'unsure_characters' } } };
  store.upsertDocumentAnnotation(left.id, 'metadata_core_v1', doubted);

  jobs.startGuardedBackfill();
  await expect.poll(() => jobs.getGuardedBackfillStatus().state).toBe('completed');
  expect(jobs.getGuardedBackfillStatus()).toMatchObject({ failed: 0, skippedNoText: 1 });
  const sources = extract.mock.calls.map(([, options]) => recognizedWordsOf(options.readerSources));
  expect(sources).toContainEqual(fragments);
  expect(store.getDocumentAnnotationByType(left.id, 'metadata_core_v1')?.content).toEqual(doubted);
});

test('documents go back to the readers, but for those that a person confirmed', async () => {
  const [first] = vault.store.listDocuments();
  const id = first?.id ?? '';
  vault.service.approveDocument(id, { providerName: 'Mine' });
  jobs.startReaderReprocess({ includeAlreadyProcessed: true });
  await expect.poll(() => jobs.getReaderReprocessStatus().state).toBe('completed');
  const { queued, skippedAlreadyProcessed, scanned } = jobs.getReaderReprocessStatus();
  expect([queued + skippedAlreadyProcessed, scanned]).toEqual([5, 5]);
  expect(vault.queued.map(({ documentId }) => documentId)).not.toContain(id);
  expect(vault.store.getDocument(id)?.providerName).toBe('Mine');
});

import { expect, test } from 'vitest';
import { openTestStore } from '../testing/test-store.ts';
import { insertDocument } from '../testing/test-vault.ts';

test('documents without a vector of the current model are told, and can be made to need one', () => {
  const { store } = openTestStore();
  for (const id of ['embedded', 'without', 'blank']) insertDocument(store.db, id);
  for (const id of ['embedded', 'without']) store.updateDocumentStatus(id, 'ready', { rawText: 'premium' });
  store.upsertEmbedding('embedded', 'm', [1, 0]);
  store.replaceDocumentChunks('embedded', [
    { text: 'premium', embeddingVector: [1, 0], embeddingModel: 'm' },
  ]);
  expect(store.getSearchIndexStats()).toEqual({
    totalDocuments: 3,
    indexedDocuments: 2,
    waitingDocuments: 0,
    missingEmbeddingDocuments: 1,
    chunkCount: 1,
    missingChunkDocuments: 1,
    missingChunkEmbeddings: 0,
    documentsMissingChunkEmbeddings: 0,
  });
  expect(store.getSearchIndexStats(' other ')).toMatchObject({
    missingEmbeddingDocuments: 2,
    missingChunkEmbeddings: 1,
  });
  expect(store.clearSemanticEmbeddings()).toEqual({
    documentEmbeddingsCleared: 1,
    chunkEmbeddingsCleared: 1,
  });
  expect(
    store
      .listDocumentsMissingEmbeddings()
      .map(({ id }) => id)
      .sort(),
  ).toEqual(['embedded', 'without']);
  expect(store.listChunksByDocument('embedded')).toHaveLength(1);
});

test('only failed jobs whose documents hold no reading block a restore', () => {
  const { store } = openTestStore();
  for (const status of ['failed', 'needs_review', 'queued']) {
    insertDocument(store.db, status, { status });
    store.enqueueProcessingJob(status, '.pdf');
    store.markProcessingJobFailed(status, 'unreadable');
  }
  expect(store.getRestoreBlockingFailedJobCount()).toBe(2);
  const { vaultFileName } = store.getDocument('queued') ?? {};
  expect(store.getRestoreBlockingFailedJobCount((file) => file === vaultFileName)).toBe(1);
  store.trashDocument('failed');
  expect(store.getRestoreBlockingFailedJobCount()).toBe(1);
});

test('a paper that waits to be read is told apart from one that lacks its entry', () => {
  const { store } = openTestStore();
  for (const id of ['waiting', 'lacking']) insertDocument(store.db, id);
  store.db.run("UPDATE documents SET status = 'queued' WHERE id = 'waiting'");
  store.db.run("UPDATE documents SET status = 'ready' WHERE id = 'lacking'");
  expect(store.getSearchIndexStats()).toMatchObject({
    totalDocuments: 2,
    indexedDocuments: 0,
    waitingDocuments: 1,
  });
});

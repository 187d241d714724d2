import { expect, test } from 'vitest';
import { openTestStore } from '../../store/testing/test-store.ts';
import { insertDocument } from '../../store/testing/test-vault.ts';
import { searchInProcess } from '../testing/search-in-process.ts';
import { RagRetrievalService } from './rag-retrieval-service.ts';
import type { TextEmbedder } from './text-embedder.ts';

const MODEL = 'small:1';
const SYMBOLS = '\uf0b7\uf0a7 '.repeat(600).trim();
const PROSE = 'The tenant pays the rent on the first day of each month. '.repeat(4).trim();

function openPassages() {
  const { store } = openTestStore();
  insertDocument(store.db, 'lease');
  const text = `${PROSE}\n\n${SYMBOLS}`;
  store.updateDocumentStatus('lease', 'ready', { rawText: text });
  const model = { failsWith: null as string | null };
  const embeddingService: TextEmbedder = {
    async embed(asked) {
      const code = model.failsWith ?? (/\p{L}/u.test(asked) ? null : 'embedding_empty_vector');
      if (code) throw Object.assign(new Error(code), { code });
      return { model: MODEL, vector: [1, 0] };
    },
    getModelSignature: () => MODEL,
    getReadiness: () => ({ ready: true, isBuiltIn: false }),
    getActiveProfile: () => ({ chunkMaxChars: 240, chunkOverlapChars: 0 }),
  };
  const { searchRankingService } = searchInProcess(store);
  const passages = new RagRetrievalService({
    documentStoreService: store,
    searchRankingService,
    embeddingService,
  });
  const index = () => passages.indexDocumentChunks('lease', text, { requireCompleteEmbeddings: true });
  return { store, model, index };
}

test('a passage that the model can’t read lacks its own vector alone, and isn’t tried again', async () => {
  const { store, index } = openPassages();
  const { chunkCount, embeddedCount } = await index();
  expect(embeddedCount).toBeGreaterThan(0);
  expect(embeddedCount).toBeLessThan(chunkCount);
  store.upsertEmbedding('lease', MODEL, [1, 0]);
  expect(store.findSearchGapsAfter('', 10, MODEL).gaps.filter((gap) => gap.lacksVectors)).toEqual([]);
  expect(store.getSearchIndexStats(MODEL)).toMatchObject({ missingChunkEmbeddings: 0 });
  // Another model may read it.
  expect(store.findSearchGapsAfter('', 10, 'other:1').gaps).toMatchObject([{ lacksVectors: true }]);
});

test('a model that fails for now costs no vector that is there, and no paper its passages', async () => {
  const { store, model, index } = openPassages();
  model.failsWith = 'embedding_timeout';
  await expect(index()).rejects.toThrow(/made up for after the next unlock/);
  expect(store.listChunksByDocument('lease').length).toBeGreaterThan(0);
  expect(store.findSearchGapsAfter('', 10, MODEL).gaps).toMatchObject([{ lacksVectors: true }]);
  model.failsWith = null;
  await index();
  const embedded = () => store.listChunksByDocument('lease').filter((one) => one.embeddingModel).length;
  const before = embedded();
  model.failsWith = 'embedding_timeout';
  await expect(index()).rejects.toThrow();
  expect(embedded()).toBe(before);
});

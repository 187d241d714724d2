import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BUILT_IN_EMBEDDING_SIGNATURE } from '../../domain/local-models/embedding-runtime-profile.ts';
import { seedScenarioData } from '../../scenarios/seed-scenario.ts';
import { SearchRankingService } from '../keyword-search/search-ranking-service.ts';
import { VaultOnDisk } from '../testing/vault-on-disk.ts';
import { MeaningSearch } from './meaning-search.ts';

const MODEL = 'granite-embedding-311m:3';
/** What the papers are about, as a model would tell it: houses, travel, money. */
const VECTORS = {
  'e2e-property-deed': [1, 0, 0.1],
  'e2e-insurance-policy': [0.7, 0, 0.7],
  'e2e-passport-renewal': [0, 1, 0],
  'e2e-tax-transcript': [0, 0, 1],
  'e2e-bank-statement': [0, 0.1, 1],
};
const QUESTION = 'where does it say that the place we live in belongs to us';

let folder: string;
let vault: VaultOnDisk;
let search: SearchRankingService;
let meaningSearch: MeaningSearch;
const embed = vi.fn();
const readiness = vi.fn();
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'meaning-search-'));
  vault = new VaultOnDisk(folder);
  const { store, session, paths } = vault;
  seedScenarioData(
    { appPaths: paths, authService: session, documentStoreService: store },
    'core',
    process.cwd(),
  );
  for (const [id, vector] of Object.entries(VECTORS)) write(id, vector);
  embed.mockReset().mockResolvedValue({ model: MODEL, vector: [1, 0, 0] });
  readiness.mockReset().mockReturnValue({ ready: true });
  const services = {
    authService: session,
    documentStoreService: store,
    embeddingService: {
      embed,
      getReadiness: readiness,
      getModelSignature: () => MODEL,
      getActiveProfile: () => ({}),
    },
  };
  const builtInEmbeddingService = {
    ...services.embeddingService,
    embed: async () => ({ model: BUILT_IN_EMBEDDING_SIGNATURE, vector: [0, 1, 0] }),
    getReadiness: () => ({ ready: true }),
    getModelSignature: () => BUILT_IN_EMBEDDING_SIGNATURE,
  };
  meaningSearch = new MeaningSearch({ ...services, builtInEmbeddingService });
  search = new SearchRankingService({ ...services, meaningSearch });
});
afterEach(() => {
  vault.session.lock();
  vault.close();
  rmSync(folder, { recursive: true });
  vi.restoreAllMocks();
});

const store = () => vault.store;

function write(documentId: string, vector: readonly number[], { model = MODEL, text = '' } = {}): void {
  vault.store.replaceDocumentChunks(documentId, [
    { text: text || `A passage of ${documentId}`, embeddingVector: vector, embeddingModel: model },
  ]);
}

test('a paper is found whose words are others, also after its passages have changed', async () => {
  const found = await search.searchDocuments({ query: QUESTION });
  expect(found.results[0]).toMatchObject({
    id: 'e2e-property-deed',
    matchTier: 'best',
    searchSnippet: 'A passage of e2e-property-deed',
  });
  expect(found.results[0]?.matchReasons).toContain('Semantic passage match');
  expect(found.diagnostics).toMatchObject({ semanticUnavailable: false, semanticError: '' });

  write('e2e-property-deed', [0, 0, 1]);
  write('e2e-passport-renewal', [1, 0, 0]);
  write('e2e-tax-transcript', [1, 0, 0], { model: 'another model' });
  const changed = await search.searchDocuments({ query: QUESTION });
  expect(changed.results[0]?.id).toBe('e2e-passport-renewal');
  expect(changed.results.map(({ id }) => id)).not.toContain('e2e-tax-transcript');
  const filtered = await search.searchDocuments({ query: QUESTION, filters: { docType: 'Insurance' } });
  expect(filtered.results.map(({ id }) => id)).toEqual(['e2e-insurance-policy']);
});

test.each([
  ['"warranty deed"', { semanticUnavailable: false, semanticSkippedReason: '' }],
  ['AB-1234567', { semanticUnavailable: false, semanticSkippedReason: 'query_not_natural_language' }],
  ['lease.pdf', { semanticUnavailable: false, semanticSkippedReason: 'query_not_natural_language' }],
  ['', { semanticUnavailable: false, semanticSkippedReason: '' }],
])('no model is asked about %j', async (query, diagnostics) => {
  expect((await search.searchDocuments({ query })).diagnostics).toMatchObject(diagnostics);
  expect(embed).not.toHaveBeenCalled();
});

test('without a model, or with one that fails, the words find, and the page gets a sentence', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  readiness.mockReturnValue({ ready: false, startupIssue: 'No file at /home/me/models/granite.gguf' });
  const words = { query: 'warranty deed' };
  const without = await search.searchDocuments(words);
  expect(without.diagnostics.semanticError).toBe('Semantic search is not configured.');
  expect(embed).not.toHaveBeenCalled();

  readiness.mockReturnValue({ ready: true });
  embed.mockRejectedValue(new Error('ggml_assert at llama.cpp:1234'));
  const failing = await search.searchDocuments(words);
  for (const { results } of [without, failing]) expect(results[0]?.id).toBe('e2e-property-deed');
  expect(failing.diagnostics).toMatchObject({
    semanticUnavailable: true,
    semanticError: 'Semantic search is unavailable right now. Your words alone were searched for.',
  });
  expect(warn.mock.calls.join()).toContain('ggml_assert');
});

test('papers that only the built-in model has compared are found beside the others', async () => {
  const earlier = BUILT_IN_EMBEDDING_SIGNATURE;
  store().replaceDocumentChunks('e2e-passport-renewal', [
    { text: 'An older vector', embeddingVector: [0, 0.9, 0.1], embeddingModel: earlier },
  ]);
  const found = async () =>
    (await search.searchDocuments({ query: QUESTION })).results.map(({ id }) => id).slice(0, 2);
  expect(await found()).not.toContain('e2e-passport-renewal');
  store().upsertEmbedding('e2e-passport-renewal', earlier, [0, 1, 0]);
  expect((await found()).toSorted()).toEqual(['e2e-passport-renewal', 'e2e-property-deed']);
});

test('while many papers wait for their vectors, the words decide the order and meaning adds below', async () => {
  const query = { query: 'warranty deed of the house' };
  const ids = async () => (await search.searchDocuments(query)).results.map(({ id }) => id);
  const byWords = (await search.searchDocuments({ query: '"warranty deed"' })).results[0]?.id;
  write('e2e-passport-renewal', [1, 0, 0]);
  write('e2e-property-deed', [0, 0, 1]);
  expect((await ids())[0]).toBe('e2e-passport-renewal');
  store().replaceDocumentChunks('e2e-property-deed', [{ text: 'It has no vector yet' }]);
  const found = await ids();
  expect(found[0]).toBe(byWords);
  expect(found).toContain('e2e-passport-renewal');
});

test('right after an unlock nobody waits for the model', async () => {
  embed.mockReturnValue(new Promise(() => {}));
  meaningSearch.expectPreparation();
  const { results } = await search.searchDocuments({ query: 'warranty deed' });
  expect(results[0]?.id).toBe('e2e-property-deed');
  expect(embed).not.toHaveBeenCalled();
});

test('the model is loaded before the first search, where there is one', async () => {
  await meaningSearch.prepare();
  expect(embed).toHaveBeenCalledOnce();
  readiness.mockReturnValue({ ready: false });
  await meaningSearch.prepare();
  expect(embed).toHaveBeenCalledOnce();
});

test('a question reaches passages by their meaning too', async () => {
  write('e2e-insurance-policy', [1, 0, 0], { text: 'Dental treatment is covered up to 500 dollars a year.' });
  const [evidence] = await search.findEvidence('Is dental treatment covered?', { limit: 3 });
  expect(evidence).toMatchObject({ documentId: 'e2e-insurance-policy', semanticScore: expect.closeTo(1) });
});

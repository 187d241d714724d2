import { copyFileSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { cosineSimilarity } from '@korvano/shared/organization/vector-math.ts';
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import {
  BUILT_IN_EMBEDDING_PROFILE,
  EMBEDDING_RUNTIME_PROFILES,
  getEmbeddingProfileFromSettings,
  normalizeEmbeddingProfileId,
  SECONDARY_EMBEDDING_PROFILE_ID,
} from '../../domain/local-models/embedding-runtime-profile.ts';
import { OwnedProcessRegistry } from '../system-state/owned-process-registry.ts';
import { SeparateLlamaBackend } from './embedding/separate-runtime.ts';
import { EmbeddingService, type EmbeddingServiceOptions } from './embedding-service.ts';
import { createLlamaBackend, type EmbeddingModel } from './llama-library.ts';
import { ModelRuntimeArbiter } from './model-runtime-arbiter.ts';
import { writeEmbeddingModel } from './testing/tiny-models.ts';

const GRANITE = 'granite-embedding-311M-multilingual-r2-IQ3_XXS.gguf';
let modelsDir: string;
const services: EmbeddingService[] = [];

beforeAll(() => {
  modelsDir = mkdtempSync(join(tmpdir(), 'korvano-models-'));
  writeEmbeddingModel(join(modelsDir, GRANITE));
});
afterAll(async () => {
  for (const service of services) await service.stop();
  rmSync(modelsDir, { recursive: true });
});

function build(options: EmbeddingServiceOptions = {}): EmbeddingService {
  const service = new EmbeddingService({
    modelsDir,
    env: {},
    llamaBackendFactory: () => createLlamaBackend({ maxThreads: 1 }),
    ...options,
  });
  services.push(service);
  return service;
}

/** A service over a model that answers as the test says. */
function buildOver(embed: EmbeddingModel['embed'], options: EmbeddingServiceOptions = {}) {
  const dispose = vi.fn(async () => {});
  const loadEmbeddingModel = vi.fn(async () => ({ embed, dispose }));
  const llamaBackendFactory = async () => ({ loadEmbeddingModel, dispose: async () => {} });
  return { service: build({ llamaBackendFactory, ...options }), loadEmbeddingModel, dispose };
}

test('the process of a model gives the same vectors, and another takes its place when it dies', async () => {
  const ownedProcessRegistry = new OwnedProcessRegistry();
  const service = build({ llamaBackendFactory: undefined, ownedProcessRegistry });
  const { vector: wanted } = (await build().embed('car insurance')) ?? {};
  const similarityOf = async () => cosineSimilarity((await service.embed('car insurance'))?.vector, wanted);
  expect(await similarityOf()).toBeCloseTo(1);
  const [running, ...others] = ownedProcessRegistry.snapshot();
  expect(others).toEqual([]);
  process.kill(running?.pid ?? 0, 'SIGSEGV');
  expect(await similarityOf()).toBeCloseTo(1);
  expect(ownedProcessRegistry.snapshot()).not.toContainEqual(running);

  const broken = join(modelsDir, 'broken.gguf');
  writeFileSync(broken, 'no model');
  const backend = new SeparateLlamaBackend();
  await expect(backend.loadEmbeddingModel(broken, { contextSize: 64 })).rejects.toThrow();
});

test('a lock ends the process of a model at any moment, and reaches whoever waits for it', async () => {
  const ownedProcessRegistry = new OwnedProcessRegistry();
  const service = build({ llamaBackendFactory: undefined, ownedProcessRegistry });
  for (const afterMs of [0, 20, 100, 300, 600]) {
    const texts = Array.from({ length: 200 }, (_, index) => service.embed(`premium ${index} `.repeat(100)));
    const outcomes = Promise.allSettled(texts);
    await wait(afterMs);
    await service.stop();
    const ends = await outcomes;
    expect(ends.at(-1)).toMatchObject({ status: 'rejected', reason: { code: 'vault_locked' } });
    await expect.poll(() => ownedProcessRegistry.snapshot()).toEqual([]);
  }
  expect(await service.embed('premium')).toMatchObject({ cacheHit: false });
});

test('texts that say nearly the same have close vectors, however long they are', async () => {
  const service = build();
  expect(service.getReadiness()).toMatchObject({
    ready: true,
    requiredModelFile: GRANITE,
    storedDimension: 384,
  });
  const words = 'car insurance policy for the family car';
  const vectorOf = async (text: string) => {
    const result = await service.embed(text, { task: 'document' });
    expect(result).toMatchObject({ model: service.getModelSignature(), cacheHit: false });
    expect(result?.vector).toHaveLength(384);
    return result?.vector ?? [];
  };
  const policy = await vectorOf(words);
  expect(cosineSimilarity(policy, await vectorOf('the insurance policy of our car'))).toBeGreaterThan(0.7);
  expect(cosineSimilarity(policy, await vectorOf('wedding photograph'))).toBeLessThan(0.4);
  // More tokens than the runtime takes at once by itself.
  expect(cosineSimilarity(policy, await vectorOf(`${words} `.repeat(50)))).toBeGreaterThan(0.99);
  // And more than there is room for at first: every character is a token.
  expect(cosineSimilarity(await vectorOf('%'), await vectorOf('%'.repeat(2200)))).toBeGreaterThan(0.99);
});

test('a query is remembered for a while, and a text without a word never loads the model', async () => {
  const { service, loadEmbeddingModel } = buildOver(async () => [1, 2]);
  expect(await service.embed(' \n')).toBeNull();
  expect(loadEmbeddingModel).not.toHaveBeenCalled();
  const first = await service.embed('tax', { task: 'query' });
  const second = await service.embed(' tax ', { task: 'query' });
  expect(second).toEqual({ ...first, cacheHit: true });
  expect(second?.vector).not.toBe(first?.vector);
  vi.setSystemTime(Date.now() + 300_001);
  expect(await service.embed('tax', { task: 'query' })).toMatchObject({ cacheHit: false });
  vi.useRealTimers();
});

test('a text that has to wait for the computer lets the others pass', async () => {
  const seen: string[] = [];
  const { service } = buildOver(async (text) => {
    seen.push(text);
    return [1];
  });
  let mayRun = () => {};
  const recovered = new Promise<void>((resolve) => {
    mayRun = resolve;
  });
  const waits: Promise<void>[] = [Promise.resolve(), recovered];
  const document = service.embed('document', {
    beforeNativeInference: () => waits.shift(),
    shouldDeferNativeInference: () => waits.length === 1,
  });
  await service.embed('query', { task: 'query' });
  mayRun();
  await document;
  expect(seen).toEqual(['query', 'document']);
});

test('a call that takes too long fails alone, and nothing else starts until it has ended', async () => {
  let finish = (_vector: readonly number[]) => {};
  const { service, dispose } = buildOver(
    () =>
      new Promise((resolve) => {
        finish = resolve;
      }),
    { requestTimeoutMs: 20 },
  );
  await expect(service.embed('slow')).rejects.toMatchObject({ code: 'embedding_timeout' });
  expect(service.getDiagnostics()).toMatchObject({
    stalled: true,
    lastNativeRequest: { status: 'timed_out' },
  });
  expect(service.getReadiness()).toMatchObject({ ready: false });
  await expect(service.embed('next')).rejects.toThrow(/still recovering/);
  // The runtime may be asked for its memory now; the model stays until nothing runs on it.
  await service.releaseEmbeddingContext();
  expect(dispose).not.toHaveBeenCalled();
  finish([1]);
  await expect.poll(() => dispose).toHaveBeenCalledOnce();
  expect(service.getDiagnostics()).toMatchObject({
    stalled: false,
    lastNativeRequest: { requestId: 1, status: 'recovered_after_timeout' },
  });
});

test.each([
  ['no component', [], 'embedding_empty_vector'],
  ['a component that is no number', [1, Number.NaN, 2], 'embedding_request_failed'],
])('a vector with %s is asked for once more from a fresh model', async (_what, vector, code) => {
  const { service, loadEmbeddingModel } = buildOver(async () => vector);
  await expect(service.embed('text')).rejects.toMatchObject({ code });
  expect(loadEmbeddingModel).toHaveBeenCalledTimes(2);
  expect(await service.embed(' ')).toBeNull();
});

test('another model takes over as soon as the person has chosen it', async () => {
  let activeProfileId: string | undefined;
  const secondary = EMBEDDING_RUNTIME_PROFILES[SECONDARY_EMBEDDING_PROFILE_ID];
  writeFileSync(join(modelsDir, secondary?.fileName ?? ''), 'model');
  const settingsService = { getAll: () => ({ embedding: { activeProfileId } }) as never };
  let choose = () => {};
  const { service, loadEmbeddingModel } = buildOver(
    async () => {
      choose();
      return Array.from({ length: 1024 }, () => 1);
    },
    { settingsService },
  );
  expect((await service.embed('text'))?.vector).toHaveLength(384);
  choose = () => {
    choose = () => {};
    activeProfileId = SECONDARY_EMBEDDING_PROFILE_ID;
    service.refreshModelPath();
  };
  const result = await service.embed('text');
  expect(result).toMatchObject({ model: `${SECONDARY_EMBEDDING_PROFILE_ID}:1024` });
  expect(result?.vector).toHaveLength(1024);
  expect(loadEmbeddingModel).toHaveBeenCalledTimes(2);
});

test('without a model it says so, and takes one that is found elsewhere on the computer', async () => {
  const emptyFolder = mkdtempSync(join(modelsDir, 'empty-'));
  const arbiter = new ModelRuntimeArbiter();
  const env: NodeJS.ProcessEnv = {};
  const service = build({ modelsDir: emptyFolder, modelRuntimeArbiter: arbiter, env });
  expect(arbiter.getStatus().holders).toEqual({ llama: ['embedding-context'] });
  expect(service.getReadiness()).toMatchObject({
    ready: false,
    startupIssue: expect.stringMatching(/incomplete/),
  });
  await expect(service.embed('text')).rejects.toMatchObject({ code: 'embedding_model_missing' });
  expect(await service.ensureDefaultModelHydrated()).toMatchObject({ copied: false, sourcePath: null });
  const onAvailable = vi.fn();
  service.onModelAvailable(onAvailable);
  service.refreshModelPath();
  expect(onAvailable).not.toHaveBeenCalled();
  env['KORVANO_EMBED_MODEL_DIR'] = modelsDir;
  expect(await service.ensureDefaultModelHydrated()).toMatchObject({
    copied: true,
    sourcePath: join(modelsDir, GRANITE),
    destinationPath: join(emptyFolder, GRANITE),
  });
  expect(service.getReadiness()).toMatchObject({ ready: true, modelPath: join(emptyFolder, GRANITE) });
  service.refreshModelPath();
  expect(onAvailable).toHaveBeenCalledOnce();
});

describe('the model that comes with the application', () => {
  const builtInModelsDir = resolve('models');
  const builtIn = BUILT_IN_EMBEDDING_PROFILE.id;

  test('finds what says the same in other words, until the chosen one is there', async () => {
    const emptyFolder = mkdtempSync(join(modelsDir, 'new-'));
    const service = build({ modelsDir: emptyFolder, builtInModelsDir });
    expect(service.getReadiness()).toMatchObject({ ready: true, isBuiltIn: true, activeProfileId: builtIn });
    expect(service.listProfiles().map(({ id }) => id)).not.toContain(builtIn);
    const nearnessOf = async (one: string, other: string) =>
      cosineSimilarity((await service.embed(one))?.vector, (await service.embed(other))?.vector);
    expect(await nearnessOf('dentist', 'Estimate for dental treatment')).toBeGreaterThan(0.4);
    expect(await nearnessOf('dentist', 'Receipt for a pair of tennis shoes')).toBeLessThan(0.3);
    // Far more tokens than it can read at once.
    expect((await service.embed('%'.repeat(2000)))?.vector).toHaveLength(384);

    const onAvailable = vi.fn();
    service.onModelAvailable(onAvailable);
    copyFileSync(join(modelsDir, GRANITE), join(emptyFolder, GRANITE));
    service.refreshModelPath();
    expect(onAvailable).toHaveBeenCalledOnce();
    expect(service.getReadiness()).toMatchObject({ isBuiltIn: false, requiredModelFile: GRANITE });
    // Papers that it compared before can still be searched.
    const earlier = build({ modelsDir: emptyFolder, builtInModelsDir, onlyBuiltIn: true });
    expect(earlier.getModelSignature()).toBe(`${builtIn}:384`);
  });

  test('leaves the memory when nobody asks it any more', async () => {
    vi.useFakeTimers();
    const { service, dispose, loadEmbeddingModel } = buildOver(async () => [1], {
      modelsDir: mkdtempSync(join(modelsDir, 'idle-')),
      builtInModelsDir,
    });
    await service.embed('text');
    await vi.advanceTimersByTimeAsync(50_000);
    await service.embed('text');
    await vi.advanceTimersByTimeAsync(50_000);
    expect(dispose).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(10_000);
    expect(dispose).toHaveBeenCalledOnce();
    expect(await service.embed('text')).toMatchObject({ vector: [1] });
    expect(loadEmbeddingModel).toHaveBeenCalledTimes(2);
    vi.useRealTimers();
  });
});

test('a long document is stood for by its beginning and its end', () => {
  const text = `${'a'.repeat(5000)}${'b'.repeat(5000)}`;
  expect(build().prepareDocumentSummaryInput(text)).toBe(`${'a'.repeat(1430)}\n...\n${'b'.repeat(746)}`);
});

test.each([
  [` ${SECONDARY_EMBEDDING_PROFILE_ID} `, SECONDARY_EMBEDDING_PROFILE_ID],
  [SECONDARY_EMBEDDING_PROFILE_ID.toUpperCase(), 'granite-embedding-311m-multilingual-r2-iq3-xxs'],
  ['toString', 'granite-embedding-311m-multilingual-r2-iq3-xxs'],
  [undefined, 'granite-embedding-311m-multilingual-r2-iq3-xxs'],
])('the stored choice %j means the profile %s', (stored, id) => {
  expect(normalizeEmbeddingProfileId(stored)).toBe(id);
  expect(getEmbeddingProfileFromSettings({ embedding: { activeProfileId: stored } })).toBe(id);
});

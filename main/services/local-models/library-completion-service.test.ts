import { existsSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { CompletionRequest } from './completion-types.ts';
import { REQUIRED_EXTRACTION_MODEL_FILE } from './files/extraction-runtime-profile.ts';
import { createExtractionCompletion } from './leased-completion.ts';
import { LibraryCompletionService } from './library-completion-service.ts';
import { ModelAssetService } from './model-asset-service.ts';
import { ModelRuntimeArbiter } from './model-runtime-arbiter.ts';
import { writeCompletionModel } from './testing/tiny-models.ts';

const modelsDir = mkdtempSync(join(tmpdir(), 'korvano-in-process-'));
const modelPath = join(modelsDir, REQUIRED_EXTRACTION_MODEL_FILE);
const size = 1_000_000;
const assets = new ModelAssetService({
  modelsDir,
  allowEnvOverride: true,
  env: { KORVANO_EXTRACTION_MODEL_SIZE: String(size) },
});
const service = new LibraryCompletionService({
  discardIfDamaged: (path) => assets.discardIfDamaged(path),
  threads: 1,
});
const question: CompletionRequest & { modelPath: string } = {
  modelPath,
  prompt: 'Who issued this?',
  systemPrompt: 'Answer.',
  maxTokens: 60,
  seed: 42,
  responseSchema: {
    type: 'object',
    properties: { name: { enum: ['Sorrel', 'Finch', null] }, issued: { type: ['string', 'null'] } },
    additionalProperties: false,
  },
};

beforeAll(() => writeCompletionModel(modelPath));
afterAll(() => {
  service.shutdown();
  rmSync(modelsDir, { recursive: true });
});

test('the model answers by the schema, the same each time, also after its memory was given back', async () => {
  const answer = await service.complete(question);
  expect(['Sorrel', 'Finch', null]).toContain((JSON.parse(answer) as { name: string | null }).name);
  expect(await service.complete(question)).toBe(answer);
  await service.release();
  expect(await service.complete(question)).toBe(answer);
});

test('a question that does not fit is refused, and a cancelled one ends while the model is being loaded', async () => {
  await expect(service.complete({ ...question, prompt: 'long '.repeat(3000) })).rejects.toThrow(
    'exceeds the context size',
  );
  await service.release();
  const stop = new AbortController();
  const running = service.complete({ ...question, signal: stop.signal });
  setTimeout(() => stop.abort(), 20);
  await expect(running).rejects.toMatchObject({ name: 'AbortError' });
  expect(await service.complete(question)).toContain('{');
});

test('the extraction goes its own way when the model server fails, and not when it was cancelled', async () => {
  const fail = vi.fn().mockRejectedValue(new Error('No server.'));
  const extractionModelService = { getConfig: () => ({ activeModelPath: modelPath }) as never };
  const modelRuntimeArbiter = new ModelRuntimeArbiter();
  const unifiedMultimodalService = { complete: fail, recordFallback: vi.fn() };
  const complete = createExtractionCompletion({
    server: { unifiedMultimodalService, modelRuntimeArbiter, extractionModelService },
    libraryCompletionService: service,
    modelRuntimeArbiter,
    extractionModelService,
  });
  expect(await complete(question)).toContain('{');
  fail.mockRejectedValue(Object.assign(new Error(), { name: 'AbortError' }));
  await expect(complete(question)).rejects.toMatchObject({ name: 'AbortError' });
});

test('a file that cannot be loaded is removed only when it is not what was published', async () => {
  await service.release();
  const elsewhere = join(modelsDir, 'another.gguf');
  for (const path of [modelPath, elsewhere]) writeFileSync(path, Buffer.alloc(size));
  await expect(service.complete({ ...question, modelPath: elsewhere })).rejects.toThrow(
    'could not be loaded',
  );
  await expect(service.complete(question)).rejects.toThrow('The local AI model file could not be loaded (');
  expect([existsSync(modelPath), existsSync(elsewhere)]).toEqual([true, true]);
  writeFileSync(modelPath, readFileSync(modelPath).subarray(1));
  await expect(service.complete(question)).rejects.toThrow('It has been cleared');
  expect(existsSync(modelPath)).toBe(false);
});

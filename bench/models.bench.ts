/*
 * Compares the embedding and completion services with direct use of the same model file, through
 * the library for embeddings and through a server for completions. Each measurement writes its
 * tiny model into a shared temporary folder, prepares both ways and hands them to one function
 * that times them in turn on the same texts. The two measurements run one after the other, so that
 * neither slows the other down.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { EmbeddingService } from '@korvano/main/services/local-models/embedding-service.ts';
import { createLlamaBackend } from '@korvano/main/services/local-models/llama-library.ts';
import { LlamaServerProcess } from '@korvano/main/services/local-models/server/llama-server-process.ts';
import {
  writeCompletionModel,
  writeEmbeddingModel,
} from '@korvano/main/services/local-models/testing/tiny-models.ts';
import { UnifiedMultimodalLlamaService } from '@korvano/main/services/local-models/unified-multimodal-llama-service.ts';
import { buildModelServer, modelServerPath } from '../tools/model-server.mjs';
import type { BenchResult } from './bench-result.ts';

const PASSAGES = 200;
const COMPLETIONS = 40;
const ROUNDS = 2;
/**
 * The services may take a tenth longer than the bare way.
 */
const LIMIT = 1.1;
/** One thread each way: what several do beside each other changes from run to run. */
const THREADS = 1;

/** What the services add to a model's own time. The models are tiny, so that nothing is hidden behind theirs. */
export async function run(): Promise<BenchResult[]> {
  buildModelServer();
  const folder = mkdtempSync(join(tmpdir(), 'korvano-bench-models-'));
  // The llama.cpp server takes its thread count from this variable, so it has to be set before a
  // server starts.
  process.env['LLAMA_ARG_THREADS'] = String(THREADS);
  try {
    return [await measureEmbeddings(folder), await measureCompletions(folder)];
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

async function measureEmbeddings(modelsDir: string): Promise<BenchResult> {
  const service = new EmbeddingService({
    modelsDir,
    env: {},
    llamaBackendFactory: () => createLlamaBackend({ maxThreads: THREADS }),
  });
  // The service is made before its model exists, because its active profile says what the file
  // must be called. Once the file is written, the service has to look for it again.
  const modelPath = join(modelsDir, service.getActiveProfile().fileName);
  writeEmbeddingModel(modelPath);
  service.refreshModelPath();
  const { getLlama, LlamaLogLevel } = await import('node-llama-cpp');
  // The library may neither build nor download anything here, and stays on the processor with as
  // many threads as the service's own backend.
  const llama = await getLlama({
    gpu: false,
    build: 'never',
    skipDownload: true,
    maxThreads: THREADS,
    logLevel: LlamaLogLevel.error,
  });
  const model = await llama.loadModel({ modelPath });
  const context = await model.createEmbeddingContext({ contextSize: { max: 2048 }, batchSize: 2048 });

  const texts = Array.from({ length: PASSAGES }, (_, seed) => passage(seed));
  const { ratio, milliseconds } = await compare(texts, {
    ours: (text) => service.embed(text, { task: 'document' }),
    bare: (text) => context.getEmbeddingFor(text),
  });
  // Both let go of the model before the completions are measured and before the folder is removed.
  await service.stop();
  await llama.dispose();
  return {
    name: `embed ${PASSAGES} passages / the same by the library alone`,
    ratio,
    limit: LIMIT,
    note: `${milliseconds.toFixed(1)} ms a passage`,
  };
}

async function measureCompletions(folder: string): Promise<BenchResult> {
  const modelPath = join(folder, 'completion.gguf');
  writeCompletionModel(modelPath);
  const binaryPath = modelServerPath();
  const service = new UnifiedMultimodalLlamaService({ modelPath, mmprojPath: '', binaryPath });
  const server = new LlamaServerProcess({
    modelPath,
    apiKey: 'bench',
    binaryPath,
    args: () => ['--no-slots', '-c', '8192', '--parallel', '1', '--cache-reuse', '256'],
  });
  // Started ahead of the comparison, so that its start is not in the time. Whatever the service
  // still has to start falls into the round that is not counted.
  await server.ensureStarted();
  const prompts = Array.from({ length: COMPLETIONS }, (_, seed) => passage(seed));
  const { ratio, milliseconds } = await compare(prompts, {
    // Prompt, seed and the limit of 64 tokens are the same as in the bare request; if they
    // differed, the ratio would compare different work.
    ours: (prompt) => service.complete({ prompt, maxTokens: 64, seed: 17 }),
    bare: async (prompt) => {
      const response = await fetch(`${server.baseUrl}/v1/chat/completions`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', Authorization: 'Bearer bench' },
        body: JSON.stringify({
          messages: [{ role: 'user', content: prompt }],
          max_tokens: 64,
          temperature: 0,
          seed: 17,
          cache_prompt: true,
        }),
      });
      // Reading the body to its end belongs to the measured time, as the answer is only complete
      // then.
      return response.json();
    },
  });
  // Both are stopped before the caller deletes the folder with the model file.
  await Promise.all([service.shutdown(), server.stop()]);
  return {
    name: 'a completion / the same request to the server alone',
    ratio,
    limit: LIMIT,
    note: `${milliseconds.toFixed(1)} ms a completion`,
  };
}

/**
 * Two ways to do the same work on a text. What they return is ignored; only the time until the
 * promise settles counts.
 */
interface Ways {
  readonly ours: (text: string) => Promise<unknown>;
  readonly bare: (text: string) => Promise<unknown>;
}

/** Both ways in turn, after one round that nobody counts; the fastest of each, which another program disturbed least. */
async function compare(
  texts: readonly string[],
  ways: Ways,
): Promise<{ ratio: number; milliseconds: number }> {
  const fastest = { ours: Number.POSITIVE_INFINITY, bare: Number.POSITIVE_INFINITY };
  // The bound is inclusive: with ROUNDS at 2 there are three rounds, and round 0 only warms up.
  for (let round = 0; round <= ROUNDS; round += 1)
    for (const way of ['ours', 'bare'] as const) {
      const start = performance.now();
      // One text at a time, so that requests do not overlap and the sum can be divided by the
      // number of texts.
      for (const text of texts) await ways[way](text);
      if (round > 0) fastest[way] = Math.min(fastest[way], performance.now() - start);
    }
  // If 200 texts took 500 ms our way and 480 ms the bare way, the ratio would be 1.04 and the time
  // 2.5 ms a text. The milliseconds are those of our way only.
  return { ratio: fastest.ours / fastest.bare, milliseconds: fastest.ours / texts.length };
}

/** About as long as the passages that a document is cut into. */
function passage(seed: number): string {
  const words = ['policy', 'premium', 'insured', 'vehicle', 'notice', 'payment', 'address', 'between'];
  // Computed without chance, so that every run measures the same texts. Seed 0 begins with policy
  // premium notice premium, seed 1 with between policy vehicle policy.
  return Array.from({ length: 240 }, (_, index) => words[(seed * 7 + index * index) % words.length]).join(
    ' ',
  );
}

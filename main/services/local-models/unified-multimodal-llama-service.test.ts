import { existsSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { modelServerPath } from '../../../tools/model-server.mjs';
import { OwnedProcessRegistry } from '../system-state/owned-process-registry.ts';
import type { CompletionMeta } from './completion-types.ts';
import { LlamaServerProcess } from './server/llama-server-process.ts';
import { writeCompletionModel, writeProjector } from './testing/tiny-models.ts';
import {
  isUnifiedMultimodalServerEnabled,
  UnifiedMultimodalLlamaService,
  type UnifiedMultimodalOptions,
} from './unified-multimodal-llama-service.ts';

let folder: string;
let modelPath: string;
let mmprojPath: string;
const registry = new OwnedProcessRegistry();
const services: UnifiedMultimodalLlamaService[] = [];

beforeAll(() => {
  folder = mkdtempSync(join(tmpdir(), 'korvano-server-'));
  modelPath = join(folder, 'model.gguf');
  mmprojPath = join(folder, 'mmproj.gguf');
  writeCompletionModel(modelPath);
  // What the server takes by default keeps a busy computer busy for nothing.
  vi.stubEnv('LLAMA_ARG_THREADS', '1');
  vi.stubEnv('LLAMA_ARG_FIT', 'off');
});
afterEach(async () => {
  for (const service of services.splice(0)) await service.shutdown();
  expect(registry.snapshot()).toEqual([]);
  rmSync(mmprojPath, { force: true });
});
afterAll(() => {
  vi.unstubAllEnvs();
  rmSync(folder, { recursive: true });
});

function build(options: Partial<UnifiedMultimodalOptions> = {}): UnifiedMultimodalLlamaService {
  const service = new UnifiedMultimodalLlamaService({
    modelPath,
    mmprojPath,
    contextSize: 2048,
    binaryPath: modelServerPath(),
    ownedProcessRegistry: registry,
    ...options,
  });
  services.push(service);
  return service;
}

const commandLine = () => readFileSync(`/proc/${registry.snapshot()[0]?.pid}/cmdline`, 'utf8').split('\0');

const SCHEMA = {
  type: 'object',
  properties: { kind: { enum: ['passport', 'bill'] }, year: { type: 'integer' } },
  required: ['kind'],
};

test('texts are answered as their schema asks, by one server that shows nobody anything', async () => {
  const service = build();
  const metas: CompletionMeta[] = [];
  const request = {
    prompt: 'Which kind of document is this?',
    systemPrompt: 'You read papers.',
    responseSchema: SCHEMA,
    modelPath,
    seed: 17,
    onCompletionMeta: (meta: CompletionMeta) => metas.push(meta),
  };
  const [first, second] = await Promise.all([service.complete(request), service.complete(request)]);
  expect(JSON.parse(first)).toMatchObject({ kind: expect.stringMatching(/^(passport|bill)$/) });
  expect(second).toBe(first);
  expect(metas).toMatchObject([{ finishReason: 'stop', maxTokens: 512 }, {}]);
  expect(service.getStats()).toMatchObject({ running: true, textRequests: 2, failures: 0 });

  const [pid] = registry.snapshot().map((entry) => entry.pid);
  const args = commandLine();
  expect(args).toContain('--no-slots');
  expect(args).not.toContain('--mmproj');
  const port = args[args.indexOf('--port') + 1];
  expect((await fetch(`http://127.0.0.1:${port}/props`)).status).toBe(401);

  await service.complete({ prompt: 'passports', maxTokens: 2, promptCacheProfile: 'search' });
  expect(commandLine()).toEqual(expect.arrayContaining(['--checkpoint-min-step', '--ctx-checkpoints']));
  expect(registry.snapshot()).toHaveLength(1);
  expect(registry.snapshot()[0]?.pid).not.toBe(pid);

  await service.releaseResidentModel();
  expect(registry.snapshot()).toEqual([]);
  expect(existsSync(`/proc/${pid}`)).toBe(false);
});

test('images are answered as soon as there is a projector, and texts without one', async () => {
  const service = build();
  const image = join(folder, 'page.PNG');
  await sharp({ create: { width: 64, height: 64, channels: 3, background: 'white' } })
    .png()
    .toFile(image);
  const request = { prompt: 'Read this page.', imagePaths: [image], maxTokens: 4, repeatPenalty: 1.1 };
  await service.complete({ prompt: 'text', maxTokens: 2 });
  await expect(service.completeVision(request)).rejects.toMatchObject({ code: 'vision_projector_missing' });
  writeProjector(mmprojPath);
  expect(await service.completeVision(request)).toEqual(expect.any(String));
  expect(service.getStats()).toMatchObject({ visionRequests: 1, failures: 0 });

  await expect(service.completeVision({ prompt: 'No image' })).rejects.toThrow('requires at least one image');
  const small = build({ maxImageBytes: 10 });
  await expect(small.completeVision(request)).rejects.toMatchObject({
    code: 'unified_multimodal_image_too_large',
  });
});

test('a request that nobody wants any more is answered at once, and its work ends with the server', async () => {
  const service = build();
  const running = new AbortController();
  const waiting = new AbortController();
  const endless = { prompt: 'Tell me everything.', maxTokens: 100_000, temperature: 1 };
  await service.complete({ prompt: 'text', maxTokens: 2 });
  const first = service.complete({ ...endless, signal: running.signal });
  const second = service.complete({ ...endless, signal: waiting.signal });
  waiting.abort();
  const cancelled = { name: 'AbortError', code: 'local_ai_request_cancelled' };
  await expect(second).rejects.toMatchObject(cancelled);
  running.abort();
  await expect(first).rejects.toMatchObject(cancelled);
  expect(await service.complete({ prompt: 'next', maxTokens: 2 })).toEqual(expect.any(String));
});

test('a request fails where no answer can be had, and says why', async () => {
  const service = build({ modelPath: join(folder, 'gone.gguf') });
  await expect(service.complete({ prompt: 'text' })).rejects.toThrow(/model file is unavailable/);
  await expect(service.complete({ prompt: '' })).rejects.toThrow(/requires a prompt/);
  await expect(service.complete({ prompt: 'text', modelPath })).rejects.toMatchObject({
    code: 'unified_multimodal_model_mismatch',
  });
  const broken = join(folder, 'broken.gguf');
  writeFileSync(broken, 'no model');
  await expect(build({ modelPath: broken }).complete({ prompt: 'text' })).rejects.toThrow(
    /could not start.*exited before ready \(code=1/s,
  );
  await service.shutdown();
  await expect(service.complete({ prompt: 'text' })).rejects.toThrow('shutting down');
});

test('whoever else answers on the port gets no prompt, and another port is tried', async () => {
  const seen: string[] = [];
  const stranger = createServer((request, response) => {
    seen.push(request.url ?? '');
    response.end(JSON.stringify({ status: 'ok', model_path: '/another/model.gguf', total_slots: 1 }));
  });
  await new Promise<void>((resolve) => stranger.listen(0, '127.0.0.1', resolve));
  const { port: taken } = stranger.address() as AddressInfo;
  const free = await new Promise<number>((resolve) => {
    const listener = createServer().listen(0, '127.0.0.1', () => {
      const { port } = listener.address() as AddressInfo;
      listener.close(() => resolve(port));
    });
  });
  const ports = [taken, free];
  const server = new LlamaServerProcess({
    modelPath,
    apiKey: 'key',
    binaryPath: modelServerPath(),
    allocatePort: async () => ports.shift() ?? 0,
  });
  await Promise.all([server.ensureStarted(), server.ensureStarted()]);
  expect(server.baseUrl).toBe(`http://127.0.0.1:${free}`);
  expect(seen.every((path) => ['/health', '/props'].includes(path))).toBe(true);
  await server.stop();
  expect(server.isRunning()).toBe(false);
  stranger.close();
});

test.each([
  [undefined, true],
  ['', true],
  ['2', true],
  [' Off ', false],
  ['no', false],
])('the switch %j leaves the server on: %j', (value, isOn) => {
  expect(isUnifiedMultimodalServerEnabled({ KORVANO_UNIFIED_MULTIMODAL_SERVER_ENABLED: value })).toBe(isOn);
});

/*
 * Drives the vision reader end to end on documents made here: three pages are printed and rendered
 * once, and their pictures serve as scans and as a photograph. Readers come from one factory that
 * records them, so the cleanup after each test can shut them down and wait until no program is
 * registered and the working folder is empty. A scripted program answers in the model's place
 * unless a test names the real one, and an environment variable picks its faults. Environment,
 * registry and folder are shared, so the tests have to run one after another.
 */
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import sharp from 'sharp';
import { afterAll, afterEach, beforeAll, expect, it, vi } from 'vitest';
import { modelServerPath, pictureReaderPath } from '../../../tools/model-server.mjs';
import { makeLines, makePdf, makeScanPdf, textPage } from '../document-parsing/testing/make-documents.ts';
import { DocumentProcessingService } from '../document-processing-service.ts';
import { writeCompletionModel, writeProjector } from '../local-models/testing/tiny-models.ts';
import { UnifiedMultimodalLlamaService } from '../local-models/unified-multimodal-llama-service.ts';
import { NativeOcrService } from '../native-ocr/native-ocr-service.ts';
import { OwnedProcessRegistry } from '../system-state/owned-process-registry.ts';
import { QwenVisionOcrService, type VisionOcrOptions } from './qwen-vision-ocr-service.ts';

const STAND_IN = resolve('main/services/vision-ocr/testing/picture-reader.mjs');

let folder: string;
let modelPath: string;
let mmprojPath: string;
let nativeOcrService: NativeOcrService;
/** Three pages that are told apart by their first line. */
let printed: Buffer[];
/** The upper part of the first. */
let photo: Buffer;
/**
 * Shared by the readers and the model server, so that one look at it shows whichever program still
 * runs.
 */
const registry = new OwnedProcessRegistry();
const services: QwenVisionOcrService[] = [];

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'vision-'));
  mkdirSync(join(folder, 'vision'));
  modelPath = join(folder, 'model.gguf');
  mmprojPath = join(folder, 'mmproj.gguf');
  writeCompletionModel(modelPath);
  writeProjector(mmprojPath);
  nativeOcrService = new NativeOcrService({ tempDir: join(folder, 'inputs') });
  const inputPath = join(folder, 'pages.pdf');
  const texts = ['First', 'Second', 'Third'].map((name, page) =>
    textPage([
      `${name} page of the certificate of residence`,
      'Policy Number: 592 88',
      'Name: Anna Berg',
      'Date: 12/03/2024',
      ...makeLines(page, 3, 7),
    ]),
  );
  writeFileSync(inputPath, await makePdf(texts));
  const { pages } = await nativeOcrService.renderPdfPages({ inputPath, outputDir: join(folder, 'pages') });
  printed = await Promise.all(pages.map(({ path }) => sharp(path).toBuffer()));
  // The page must be rendered at 1400 by 800 pixels or more, since sharp refuses to cut out an
  // area that reaches beyond the picture.
  photo = await sharp(printed[0]).extract({ left: 0, top: 0, width: 1400, height: 800 }).jpeg().toBuffer();
  // The llama programs take LLAMA_ARG_ variables as defaults for their options. These hold for the
  // whole file, until `afterAll`.
  vi.stubEnv('LLAMA_ARG_THREADS', '1');
  vi.stubEnv('LLAMA_ARG_FIT', 'off');
  // The tiny projector names no limit of its own.
  vi.stubEnv('LLAMA_ARG_IMAGE_MAX_TOKENS', '128');
});
afterEach(async () => {
  // `splice(0)` empties the list as it hands the readers over, so none is shut down again after a
  // later test.
  for (const service of services.splice(0)) await service.shutdown();
  // Reset before the wait below, which can fail: a fault left set would spoil the tests that
  // follow.
  vi.stubEnv('KORVANO_TEST_PICTURE_READER', '');
  await nothingIsLeft();
});
afterAll(async () => {
  vi.unstubAllEnvs();
  await rm(folder, { recursive: true });
});

/**
 * The given options come last and so win over the defaults. The minimum of 128 image tokens equals
 * the maximum set in the environment, and raising it alone would leave no valid range.
 */
function build(options: VisionOcrOptions = {}): QwenVisionOcrService {
  const service = new QwenVisionOcrService({
    modelPath,
    mmprojPath,
    tempDir: join(folder, 'vision'),
    nativeOcrService,
    ownedProcessRegistry: registry,
    binaryPath: STAND_IN,
    imageMinTokens: 128,
    ...options,
  });
  services.push(service);
  return service;
}

/** Neither a program nor a file. */
const nothingIsLeft = () =>
  expect.poll(() => [...registry.snapshot(), ...readdirSync(join(folder, 'vision'))]).toEqual([]);

/**
 * The three pages repeat: index 10, the eleventh page of a scan, gives 10 % 3 = 1, the second
 * print.
 */
const page = (index: number) => printed[index % printed.length] as Buffer;
const scan = (pageCount: number) => makeScanPdf(Array.from({ length: pageCount }, (_, index) => page(index)));

it('of a long scan the first and the last pages are read, one after another, and the others as ever', async () => {
  const vision = build({ workerRecycleRequests: 8 });
  const reading = new DocumentProcessingService({ nativeOcrService, qwenVisionOcrService: vision });
  const progress: string[] = [];
  const result = await reading.process({
    extension: 'pdf',
    plaintext: await scan(12),
    onPageProgress: (number, count) => progress.push(`${number} of ${count}`),
  });
  // Progress counts the pages the model reads and not those of the document: five of twelve, the
  // first three and the last two.
  expect(progress).toEqual(['1 of 5', '2 of 5', '3 of 5', '4 of 5', '5 of 5']);
  expect(result.qwenVisionOcr?.pages.map(({ pageNumber }) => pageNumber)).toEqual([1, 2, 3, 11, 12]);
  expect(result.ocr?.pages.map(({ pageNumber }) => pageNumber)).toEqual([4, 5, 6, 7, 8, 9, 10]);
  // With the `m` flag each page has to open a line of its own, whichever of the two engines read
  // it.
  expect(result.rawText.match(/^(First|Second|Third) page/gm)).toHaveLength(12);
  expect(result.qwenVisionOcr?.pages[0]?.platformWords).toContainEqual({
    text: 'Berg',
    confidence: expect.any(Number) as number,
  });
  // Five requests stay below the recycling limit of 8, so a single start serves them all.
  expect(vision.getReadiness()).toMatchObject({ workerReady: true, workerStats: { starts: 1, requests: 5 } });

  const killed = registry.snapshot().find(({ kind }) => kind === 'llama-mtmd-cli');
  process.kill(killed?.pid ?? 0, 'SIGKILL');
  // The resident program was killed between two documents. The next reading has to replace it
  // without a warning to the caller.
  const next = await vision.recognize({ extension: 'pdf', buffer: await scan(1) });
  expect(next.rawText).toContain('First page');
  expect(next.warnings).toEqual([]);
});

// Page 11 lies outside the first and last pages that are read by default, so it is found only
// because it is asked for. One page wanted and one read also means no warning about the budget,
// though the document has 20.
it('reads the only scan of a long document, wherever it stands', async () => {
  const { pages, warnings, pageCount } = await build().recognize({
    extension: 'PDF',
    buffer: await scan(20),
    pageNumbers: [11],
  });
  expect(pages).toMatchObject([{ pageNumber: 11, text: expect.stringContaining('Second page') as string }]);
  expect([pageCount, warnings]).toEqual([20, []]);
});

// One first and four last pages of nine would be 1, 6, 7, 8 and 9. The budget of three drops 6 and
// 7, the earlier ones of the tail, so that the end of the document is kept.
it('reads the last pages to the end, also where fewer are read than are drawn', async () => {
  const vision = build({ maxPages: 3, pdfFirstPages: 1, pdfLastPages: 4 });
  const { pages } = await vision.recognize({ extension: 'pdf', buffer: await scan(9) });
  expect(pages.map(({ pageNumber }) => pageNumber)).toEqual([1, 8, 9]);
});

it('takes photographs of any form, as their camera held them', async () => {
  // The pixels are upside down, and only orientation 3, a half turn, tells so. A reader that
  // ignored the tag would see the text standing on its head.
  const buffer = await sharp(photo).rotate(180).withMetadata({ orientation: 3 }).tiff().toBuffer();
  const { rawText, sourceType } = await build().recognize({ extension: '.tiff', buffer });
  expect(rawText).toContain('First page of the certificate');
  expect(sourceType).toBe('qwen_vision_ocr_image');
});

it.each(['loop', 'echo', 'crash'])('a model that answers with a %s costs no text', async (fault) => {
  vi.stubEnv('KORVANO_TEST_PICTURE_READER', fault);
  const reading = new DocumentProcessingService({ nativeOcrService, qwenVisionOcrService: build() });
  const { rawText } = await reading.process({ extension: 'pdf', plaintext: await scan(1) });
  expect(rawText).toContain('First page of the certificate');
  expect(rawText).toContain('Anna Berg');
  // The pattern is case-sensitive: the page itself prints "certificate" in lower case, so only a
  // repeated answer with a capital can match three times in a row.
  expect(rawText).not.toMatch(/deterministic|(Certificate of residence\s+){3}/);
});

it.each<[string, (service: QwenVisionOcrService, stop: AbortController) => void]>([
  ['a stop', (_service, stop) => stop.abort()],
  ['a lock', (service) => service.forget()],
])('%s ends a reading at once, with its program and its files', async (_name, end) => {
  vi.stubEnv('KORVANO_TEST_PICTURE_READER', 'hang');
  const service = build();
  const stop = new AbortController();
  const reading = service.recognize({ extension: 'jpg', buffer: photo, signal: stop.signal });
  // The rejection may come before the expectation below is attached. This handler keeps it from
  // being reported as unhandled, and the expectation still sees it.
  reading.catch(() => {});
  // The end must meet a running program. Sent earlier, it would only test the check made before
  // anything starts.
  await vi.waitFor(() => expect(registry.snapshot()).toHaveLength(1), { timeout: 30_000 });
  end(service, stop);
  await expect(reading).rejects.toMatchObject({ code: 'processing_cancelled' });
  // The reading rejects before its program and folder are gone, so their absence is waited for.
  await nothingIsLeft();
  vi.stubEnv('KORVANO_TEST_PICTURE_READER', '');
  // The same reader has to work again, which after `forget` needs a fresh abort controller.
  expect((await service.recognize({ extension: 'jpg', buffer: photo })).rawText).toContain('First page');
});

it('the real program takes one picture after another, and what it cannot do is an error', async () => {
  const service = build({ binaryPath: pictureReaderPath(), structuredFallback: false });
  const request = { extension: 'pdf', buffer: await scan(2) };
  const { pages } = await service.recognize(request);
  // Without the raised recycling limit of the first test, two requests go with two starts, and
  // neither counts as a failure.
  expect(service.getReadiness()).toMatchObject({ workerStats: { starts: 2, requests: 2, failures: 0 } });
  // The tiny model says nothing of use, and neither its own words nor the prompt's may pass for the page.
  expect(pages.map(({ text }) => text.split('\n')[0])).toEqual([
    'First page of the certificate of residence',
    'Second page of the certificate of residence',
  ]);

  // The file exists, so the reader counts as ready. The error therefore comes from the run and has
  // another code than a missing model would give.
  const broken = join(folder, 'broken.gguf');
  writeFileSync(broken, 'no model');
  const failing = build({ binaryPath: pictureReaderPath(), modelPath: broken });
  await expect(failing.recognize(request)).rejects.toMatchObject({ code: 'qwen_vision_ocr_failed' });
});

it('asks the shared server first, starts it again when it was ended, and rests it only when it fails', async () => {
  const server = new UnifiedMultimodalLlamaService({
    modelPath,
    mmprojPath,
    binaryPath: modelServerPath(),
    ownedProcessRegistry: registry,
  });
  // Looked up at each request, so the test can turn a working server into a failing one without
  // building a new reader.
  let failure: Error | undefined;
  const fallbacks: unknown[] = [];
  const service = build({
    nativeOcrMode: 'off',
    unifiedRuntimeBinaryCheck: () => true,
    visionCompletionProvider: (request) =>
      failure ? Promise.reject(failure) : server.completeVision(request),
    onUnifiedFallback: (error) => fallbacks.push(error),
  });
  // A set, since neither the order nor the number of the stages matters here.
  const readStages = async () => {
    const { ocrTrace } = await service.recognize({ extension: 'jpg', buffer: photo });
    return new Set(ocrTrace.map(({ stage }) => stage));
  };
  const byServer = new Set(['unified_multimodal_server', 'primary']);
  try {
    expect(await readStages()).toEqual(byServer);
    const [first] = registry.snapshot();
    expect(await readStages()).toEqual(byServer);
    // The same registry entry as before means that the server stayed loaded between two readings.
    expect(registry.snapshot()).toEqual([first]);
    process.kill(first?.pid ?? 0, 'SIGKILL');
    // The dead server has to leave the registry first, so that the next request meets a server
    // that is known to be gone.
    await nothingIsLeft();
    expect(await readStages()).toEqual(byServer);

    // A refusal with this code concerns the one request: the server is not rested and no fallback
    // is reported. The plain error further down does both.
    failure = Object.assign(new Error('No.'), { code: 'unified_multimodal_refused' });
    expect(await readStages()).not.toContain('unified_multimodal_circuit_open');
    expect(fallbacks).toEqual([]);
    failure = new Error('The server is gone.');
    expect(await readStages()).toContain('unified_multimodal_circuit_open');
    expect(fallbacks).toEqual([failure]);
  } finally {
    // This server does not come from `build`, so `afterEach` would not end it, and its wait for an
    // empty registry would fail.
    await server.shutdown();
  }
});

it('a model that is too slow for the computer holds up one document, and not the next ones', async () => {
  vi.stubEnv('KORVANO_TEST_PICTURE_READER', 'hang');
  // With native reading off there is no other text to give, so the timeout reaches the caller.
  const service = build({ nativeOcrMode: 'off', timeoutMs: 10_000 });
  const read = () => service.recognize({ extension: 'jpg', buffer: photo });
  await expect(read()).rejects.toMatchObject({ code: 'qwen_vision_ocr_timeout' });
  expect(service.getReadiness().ready).toBe(false);
  // The second document is turned away by the readiness check, before a program is started, and
  // does not wait another ten seconds.
  await expect(read()).rejects.toMatchObject({
    code: 'qwen_vision_ocr_unavailable',
    details: { ready: false, provider: 'qwen3.5_vision_ocr' },
  });
});

it('is ready as soon as the model has come', () => {
  const service = build({ modelPath: join(folder, 'later.gguf') });
  expect(service.getReadiness()).toMatchObject({
    ready: false,
    startupIssue: expect.stringContaining('model is missing') as string,
  });
  writeCompletionModel(join(folder, 'later.gguf'));
  // The earlier search is remembered, so the new file would go unnoticed without this call.
  service.clearReadinessCache();
  expect(service.getReadiness()).toMatchObject({ ready: true, startupIssue: null });
  // `build` names local model files too: the repository is mapped to its GGUF form, but `hfRepo`
  // stays null.
  expect(build({ hfRepo: 'Qwen/Qwen3.5-0.8B' }).getReadiness()).toMatchObject({
    hfRepo: null,
    mappedHfRepo: 'unsloth/Qwen3.5-0.8B-GGUF:Q8_0',
  });
  expect(build({ env: { KORVANO_QWEN_VISION_OCR_ENABLED: 'no' } }).getReadiness().ready).toBe(false);
});

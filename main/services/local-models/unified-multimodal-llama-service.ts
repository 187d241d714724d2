import { createHash, randomBytes } from 'node:crypto';
import { resolve } from 'node:path';
import { readAnswer } from '../read-answer.ts';
import type { OwnedProcessRegistry } from '../system-state/owned-process-registry.ts';
import type { CompletionProvider, CompletionRequest } from './completion-types.ts';
import { isRegularFile } from './files/model-files.ts';
import { ModelError } from './model-error.ts';
import { SerialQueue } from './serial-queue.ts';
import { completionBody, maxTokensOf, readCompletion } from './server/completion-exchange.ts';
import { CompletionStatistics } from './server/completion-statistics.ts';
import { imageDataUrl } from './server/image-data-url.ts';
import { LlamaServerProcess } from './server/llama-server-process.ts';
import { type PromptCacheProfile, promptCacheArgs } from './server/prompt-cache.ts';

export interface UnifiedMultimodalOptions {
  readonly modelPath: string;
  /** Without the file there, texts are answered and images are not. */
  readonly mmprojPath: string;
  readonly contextSize?: number;
  readonly parallelSlots?: number;
  readonly cacheReuse?: number;
  /** The server's own when left out. */
  readonly batchSize?: number | undefined;
  readonly requestTimeoutMs?: number;
  readonly maxImageBytes?: number;
  readonly binaryPath?: string | undefined;
  readonly ownedProcessRegistry?: OwnedProcessRegistry;
}

export const UNIFIED_MULTIMODAL_SERVER_FLAG = 'KORVANO_UNIFIED_MULTIMODAL_SERVER_ENABLED';
/** What prompts of a family begin with. */
const PROMPT_FAMILY_HEAD_CHARS = 400;
const LONGEST_ANSWER = 16 * 2 ** 20;

/** On unless it is switched off. */
export function isUnifiedMultimodalServerEnabled(env: NodeJS.ProcessEnv = process.env): boolean {
  const value = (env[UNIFIED_MULTIMODAL_SERVER_FLAG] ?? '').trim().toLowerCase();
  return !['0', 'false', 'off', 'no'].includes(value);
}

/**
 * Answers every completion of the application, texts and images alike, from one model server: one at a time, in the order
 * in which they came. The server starts with the first request, and anew whenever it was stopped. Callers hold a lease of
 * the runtime `llama`, and have a way of their own when a request fails.
 */
export class UnifiedMultimodalLlamaService {
  readonly modelPath: string;
  readonly mmprojPath: string;
  readonly #options: UnifiedMultimodalOptions;
  readonly #apiKey = randomBytes(32).toString('hex');
  readonly #server: LlamaServerProcess;
  readonly #queue = new SerialQueue();
  readonly #statistics = new CompletionStatistics();
  /** Which slot of the server has the beginning of which prompts. */
  readonly #slots = new Map<string, number>();
  #profile: PromptCacheProfile = 'default';
  /** Whether the server was started with the projector. */
  #seesImages = false;
  #isShuttingDown = false;

  constructor(options: UnifiedMultimodalOptions) {
    this.#options = options;
    this.modelPath = options.modelPath && resolve(options.modelPath);
    this.mmprojPath = options.mmprojPath && resolve(options.mmprojPath);
    this.#server = new LlamaServerProcess({
      label: 'llama-server (unified multimodal runtime)',
      modelPath: this.modelPath,
      apiKey: this.#apiKey,
      binaryPath: options.binaryPath,
      ownedProcessRegistry: options.ownedProcessRegistry,
      args: (knows) => this.#serverArgs(knows),
    });
  }

  /** Answers a text. */
  complete(request: CompletionRequest): Promise<string> {
    return this.#enqueue(request, () => this.#request(request, []));
  }

  /** Answers a text about at least one image. */
  completeVision(request: CompletionRequest): Promise<string> {
    return this.#enqueue(request, () => {
      const { imagePaths = [] } = request;
      if (imagePaths.length === 0) throw new Error('Unified multimodal OCR requires at least one image.');
      return this.#request(request, imagePaths);
    });
  }

  createCompletionProvider(): CompletionProvider {
    return (request) => this.complete(request);
  }

  createVisionCompletionProvider(): CompletionProvider {
    return (request) => this.completeVision(request);
  }

  /** Lets every request end that was made by now, and gives the server's memory back. Later ones start it anew. */
  releaseResidentModel(): Promise<void> {
    return this.#queue.run(() => this.#server.stop());
  }

  /** Counts that a caller went its own way instead. */
  recordFallback(): void {
    this.#statistics.countFallback();
  }

  /** Refuses new requests for good. */
  async shutdown(): Promise<void> {
    this.#isShuttingDown = true;
    await this.releaseResidentModel();
  }

  getStats() {
    return { ...this.#statistics.read(), running: this.#server.isRunning() };
  }

  isConfigured(): boolean {
    return this.modelPath !== '' && this.mmprojPath !== '';
  }

  /** A cancellation is answered at once; the work itself then never reaches the server. */
  async #enqueue({ signal, modelPath }: CompletionRequest, work: () => Promise<string>): Promise<string> {
    if (this.#isShuttingDown) throw new Error('Unified multimodal server is shutting down.');
    throwIfCancelled(signal);
    const turn = this.#queue.run(() => {
      throwIfCancelled(signal);
      if (modelPath && resolve(modelPath) !== this.modelPath)
        throw new ModelError(
          'unified_multimodal_model_mismatch',
          'Unified multimodal server is loaded with a different extraction model.',
        );
      return work();
    });
    return signal ? unlessCancelled(turn, signal) : turn;
  }

  async #request(request: CompletionRequest, imagePaths: readonly string[]): Promise<string> {
    if (!request.prompt) throw new Error('Unified multimodal completion requires a prompt.');
    await this.#prepareServer(request.promptCacheProfile ?? 'default');
    if (imagePaths.length > 0 && !this.#seesImages)
      throw new ModelError('vision_projector_missing', `Vision projector is unavailable: ${this.mmprojPath}`);
    const images: string[] = [];
    for (const path of imagePaths) images.push(await imageDataUrl(path, this.#options.maxImageBytes));
    throwIfCancelled(request.signal);
    const body = completionBody(request, images, this.#resolveSlot(request));
    return this.#exchange(request, body, images.length > 0 ? 'vision' : 'text');
  }

  async #prepareServer(profile: PromptCacheProfile): Promise<void> {
    const seesImages = isRegularFile(this.mmprojPath);
    if (profile !== this.#profile || seesImages !== this.#seesImages) await this.#server.stop();
    this.#profile = profile;
    this.#seesImages = seesImages;
    await this.#server.ensureStarted();
  }

  async #exchange(request: CompletionRequest, body: object, kind: 'text' | 'vision'): Promise<string> {
    const limit = AbortSignal.timeout(this.#options.requestTimeoutMs ?? 300_000);
    let isAnswered = false;
    try {
      const response = await fetch(`${this.#server.baseUrl}/v1/chat/completions`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${this.#apiKey}` },
        body: JSON.stringify(body),
        signal: request.signal ? AbortSignal.any([request.signal, limit]) : limit,
      });
      const answer = await readAnswer(response, LONGEST_ANSWER);
      isAnswered = true;
      if (!response.ok) {
        const isRefused = response.status >= 400 && response.status < 500;
        throw new ModelError(
          isRefused ? 'unified_multimodal_refused' : 'unified_multimodal_failed',
          `Unified multimodal completion failed (${response.status}). ${answer.slice(0, 500)}`.trimEnd(),
        );
      }
      const { text, meta, timings } = readCompletion(JSON.parse(answer), maxTokensOf(request));
      this.#statistics.countSuccess(kind, timings);
      tell(request.onCompletionMeta, meta);
      return text;
    } catch (error) {
      const failure = limit.aborted || request.signal?.aborted ? cancelled(error) : (error as Error);
      this.#statistics.countFailure(kind, failure);
      // Without an answer the server may still work on the request, and the next one would wait behind it.
      if (!isAnswered || !this.#server.isRunning()) await this.#server.stop();
      throw failure;
    }
  }

  #serverArgs(knows: (option: string) => boolean): string[] {
    const { contextSize = 8192, parallelSlots = 1, cacheReuse = 256, batchSize } = this.#options;
    const size = ['-c', String(contextSize), '--parallel', String(parallelSlots)];
    return [
      // The server would otherwise show whoever asks the last prompt, which is a document's text.
      '--no-slots',
      ...(this.#seesImages ? ['--mmproj', this.mmprojPath] : []),
      ...size,
      '--cache-reuse',
      String(cacheReuse),
      ...(batchSize ? ['-b', String(batchSize), '-ub', String(batchSize)] : []),
      ...promptCacheArgs(this.#profile, knows),
    ];
  }

  /** Prompts that begin alike go to the slot that has that beginning. */
  #resolveSlot({ systemPrompt, prompt }: CompletionRequest): number {
    const { parallelSlots = 1 } = this.#options;
    if (parallelSlots === 1) return 0;
    const head = (systemPrompt || prompt).slice(0, PROMPT_FAMILY_HEAD_CHARS);
    const family = createHash('sha1').update(head).digest('hex');
    const slot = this.#slots.get(family) ?? this.#slots.size % parallelSlots;
    this.#slots.set(family, slot);
    return slot;
  }
}

function tell<Value>(listener: ((value: Value) => void) | undefined, value: Value): void {
  try {
    listener?.(value);
  } catch {
    // Whoever listens cannot spoil the answer.
  }
}

function cancelled(cause?: unknown): Error {
  const error = new ModelError('local_ai_request_cancelled', 'Local AI request was cancelled.', { cause });
  // By this name callers tell a request that nobody wants any more from a model that does not work.
  return Object.defineProperty(error, 'name', { value: 'AbortError' });
}

export function throwIfCancelled(signal: AbortSignal | undefined): void {
  if (signal?.aborted) throw cancelled();
}

/** The turn's result, or the cancellation as soon as it comes. */
export function unlessCancelled<Result>(turn: Promise<Result>, signal: AbortSignal): Promise<Result> {
  return new Promise((settle, reject) => {
    const onAbort = () => reject(cancelled());
    signal.addEventListener('abort', onAbort, { once: true });
    turn.then(settle, reject).finally(() => signal.removeEventListener('abort', onAbort));
  });
}

import { Worker } from 'node:worker_threads';
import { workerPath } from '../../workers/worker-path.ts';
import type { InProcessQuestion } from './completion/completion-model.ts';
import type { MessageOfModel, MessageToModel } from './completion/completion-runtime-worker.ts';
import type { CompletionRequest } from './completion-types.ts';
import { getExtractionRuntimeProfile, resolveBatchSize } from './files/extraction-runtime-profile.ts';
import { ModelError } from './model-error.ts';
import { SerialQueue } from './serial-queue.ts';
import { throwIfCancelled, unlessCancelled } from './unified-multimodal-llama-service.ts';

/** A model in a thread of its own, so that the window stays free while it is loaded and while it answers. */
interface LoadedModel {
  readonly modelPath: string;
  readonly thread: Worker;
}

/**
 * Answers prompts without the model server, by the library in this process: one at a time, in the order in which they
 * came. The model is loaded with the first and stays until its memory is asked for. Call it under a lease of the
 * runtime `llama`.
 */
export class InProcessCompletionService {
  readonly #discardIfDamaged: (modelPath: string) => Promise<boolean>;
  readonly #batchSize: string | undefined;
  readonly #threads: number | undefined;
  readonly #queue = new SerialQueue();
  #loaded: LoadedModel | undefined;
  #isShuttingDown = false;

  /** `discardIfDamaged` is asked about a file that could not be loaded, and tells whether it removed it. */
  constructor({
    discardIfDamaged,
    batchSize,
    threads,
  }: {
    readonly discardIfDamaged: (modelPath: string) => Promise<boolean>;
    readonly batchSize?: string | undefined;
    readonly threads?: number;
  }) {
    this.#discardIfDamaged = discardIfDamaged;
    this.#batchSize = batchSize;
    this.#threads = threads;
  }

  /** A cancellation is answered at once. */
  async complete(request: CompletionRequest & { readonly modelPath: string }): Promise<string> {
    const { signal } = request;
    this.#throwIfEnding();
    throwIfCancelled(signal);
    const turn = this.#queue.run(async () => {
      this.#throwIfEnding();
      throwIfCancelled(signal);
      const thread = await this.#load(request.modelPath);
      throwIfCancelled(signal);
      const stop = () => thread.postMessage({ kind: 'stop' } satisfies MessageToModel);
      signal?.addEventListener('abort', stop, { once: true });
      try {
        return await ask(thread, { kind: 'ask', question: questionOf(request) });
      } finally {
        signal?.removeEventListener('abort', stop);
      }
    });
    return signal ? unlessCancelled(turn, signal) : turn;
  }

  /** Lets the questions end that were asked by now, and gives the memory back. Never rejects. */
  release(): Promise<void> {
    return this.#queue.run(() => this.#unload());
  }

  /** Refuses new questions for good. */
  async shutdown(): Promise<void> {
    this.#isShuttingDown = true;
    await this.release();
  }

  #throwIfEnding(): void {
    if (this.#isShuttingDown) throw new Error('Local AI metadata extraction is shutting down.');
  }

  async #load(modelPath: string): Promise<Worker> {
    if (this.#loaded?.modelPath === modelPath) return this.#loaded.thread;
    await this.#unload();
    const { contextSize, batchSize } = getExtractionRuntimeProfile();
    const size = resolveBatchSize({ contextSize, ...(batchSize && { batchSize }) }, this.#batchSize);
    const thread = new Worker(workerPath('completion-runtime-worker'));
    thread.unref();
    // A thread that ends by itself is started anew for the next question.
    thread.once('exit', () => {
      if (this.#loaded?.thread === thread) this.#loaded = undefined;
    });
    try {
      const options = { modelPath, contextSize, batchSize: size, threads: this.#threads };
      await ask(thread, { kind: 'load', options });
    } catch (error) {
      await thread.terminate();
      throw await this.#explain(modelPath, error as Error);
    }
    this.#loaded = { modelPath, thread };
    return thread;
  }

  async #explain(modelPath: string, cause: Error): Promise<Error> {
    const isRemoved = await this.#discardIfDamaged(modelPath).catch(() => false);
    return new ModelError(
      'extraction_model_not_loaded',
      isRemoved
        ? `The local AI model file could not be loaded and may be corrupted (${cause.message}). It has been cleared — repair local setup from Settings to re-download it.`
        : `The local AI model file could not be loaded (${cause.message}).`,
      { cause },
    );
  }

  async #unload(): Promise<void> {
    const thread = this.#loaded?.thread;
    this.#loaded = undefined;
    if (!thread) return;
    await ask(thread, { kind: 'unload' }).catch(() => {});
    await thread.terminate();
  }
}

function questionOf(request: CompletionRequest): InProcessQuestion {
  const { prompt, systemPrompt, maxTokens = 512, temperature = 0, seed, responseSchema } = request;
  return { prompt, systemPrompt, maxTokens, temperature, seed, responseSchema };
}

/** The thread answers one message at a time. */
function ask(thread: Worker, message: MessageToModel): Promise<string> {
  return new Promise((resolve, reject) => {
    const settle = (act: () => void) => {
      thread.off('message', onMessage).off('error', reject).off('exit', onExit);
      thread.unref();
      act();
    };
    const onMessage = (said: MessageOfModel) =>
      settle(() => ('failure' in said ? reject(new Error(said.failure)) : resolve(said.answer)));
    const onExit = () => settle(() => reject(new Error('The thread of the model has ended.')));
    thread.on('message', onMessage).on('error', reject).on('exit', onExit);
    thread.ref();
    thread.postMessage(message);
  });
}

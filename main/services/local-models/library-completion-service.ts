import type { OwnedProcessRegistry } from '../system-state/owned-process-registry.ts';
import type { LibraryQuestion } from './completion/completion-model.ts';
import type { CompletionTasks } from './completion/completion-runtime-worker.ts';
import type { CompletionRequest } from './completion-types.ts';
import { getExtractionRuntimeProfile, resolveBatchSize } from './files/extraction-runtime-profile.ts';
import { ModelError } from './model-error.ts';
import { ModelProcess } from './model-process.ts';
import { SerialQueue } from './serial-queue.ts';
import { throwIfCancelled, unlessCancelled } from './unified-multimodal-llama-service.ts';

type LibraryRequest = CompletionRequest & { readonly modelPath: string };

interface LoadedModel {
  readonly modelPath: string;
  readonly process: ModelProcess<CompletionTasks>;
}

/**
 * Answers prompts without the model server, by the library in a process of its own: one at a time, in the order in which
 * they came. The model is loaded with the first and stays until its memory is asked for. Call it under a lease of the
 * runtime `llama`.
 */
export class LibraryCompletionService {
  readonly #discardIfDamaged: (modelPath: string) => Promise<boolean>;
  readonly #batchSize: string | undefined;
  readonly #threads: number | undefined;
  readonly #registry: OwnedProcessRegistry | undefined;
  readonly #queue = new SerialQueue();
  #loaded: LoadedModel | undefined;
  #isShuttingDown = false;

  /** `discardIfDamaged` is asked about a file that could not be loaded, and tells whether it removed it. */
  constructor({
    discardIfDamaged,
    batchSize,
    threads,
    ownedProcessRegistry,
  }: {
    readonly discardIfDamaged: (modelPath: string) => Promise<boolean>;
    readonly batchSize?: string | undefined;
    readonly threads?: number;
    readonly ownedProcessRegistry?: OwnedProcessRegistry;
  }) {
    this.#discardIfDamaged = discardIfDamaged;
    this.#batchSize = batchSize;
    this.#threads = threads;
    this.#registry = ownedProcessRegistry;
  }

  /** A cancellation is answered at once. */
  async complete(request: LibraryRequest): Promise<string> {
    const { signal } = request;
    this.#throwIfEnding();
    throwIfCancelled(signal);
    const turn = this.#queue.run(async () => {
      this.#throwIfEnding();
      throwIfCancelled(signal);
      const model = await this.#load(request);
      throwIfCancelled(signal);
      return model.ask('complete', questionOf(request), signal);
    });
    return signal ? unlessCancelled(turn, signal) : turn;
  }

  /** Lets the questions end that were asked by now, and gives the memory back. Never rejects. */
  release(): Promise<void> {
    return this.#queue.run(() => this.stop());
  }

  /** Ends the model at once: what it was asked rejects. A later question loads it again. */
  stop(): void {
    this.#loaded?.process.end();
    this.#loaded = undefined;
  }

  /** The same, and refuses new questions for good. */
  shutdown(): void {
    this.#isShuttingDown = true;
    this.stop();
  }

  #throwIfEnding(): void {
    if (this.#isShuttingDown) throw new Error('Local AI metadata extraction is shutting down.');
  }

  async #load({ modelPath, onColdStart }: LibraryRequest): Promise<LoadedModel['process']> {
    // One that has ended by itself is started anew.
    if (this.#loaded?.modelPath === modelPath && !this.#loaded.process.hasEnded) return this.#loaded.process;
    this.stop();
    const { contextSize, batchSize } = getExtractionRuntimeProfile();
    const size = resolveBatchSize({ contextSize, ...(batchSize && { batchSize }) }, this.#batchSize);
    const process = new ModelProcess<CompletionTasks>('completion-runtime-worker', this.#registry);
    this.#loaded = { modelPath, process };
    const start = performance.now();
    try {
      await process.ask('load', { modelPath, contextSize, batchSize: size, threads: this.#threads });
    } catch (error) {
      // It was ended while it was loading.
      if (this.#loaded?.process !== process) throw error;
      this.stop();
      throw await this.#explain(modelPath, error as Error);
    }
    onColdStart?.(performance.now() - start);
    return process;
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
}

function questionOf(request: CompletionRequest): LibraryQuestion {
  const { prompt, systemPrompt, maxTokens = 512, temperature = 0, seed, responseSchema } = request;
  return { prompt, systemPrompt, maxTokens, temperature, seed, responseSchema };
}

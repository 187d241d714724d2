import type { OwnedProcessRegistry } from '../../system-state/owned-process-registry.ts';
import type { EmbeddingModel, EmbeddingModelOptions, LlamaBackend } from '../llama-library.ts';
import { ModelProcess } from '../model-process.ts';
import type { EmbeddingTasks } from './embedding-runtime-worker.ts';

/** The library outside this process: each model has one of its own. */
export class SeparateLlamaBackend implements LlamaBackend {
  readonly #registry: OwnedProcessRegistry | undefined;
  readonly #processes = new Set<ModelProcess<EmbeddingTasks>>();

  constructor(registry?: OwnedProcessRegistry) {
    this.#registry = registry;
  }

  async loadEmbeddingModel(modelPath: string, options: EmbeddingModelOptions): Promise<EmbeddingModel> {
    const process = new ModelProcess<EmbeddingTasks>('embedding-runtime-worker', this.#registry);
    this.#processes.add(process);
    const dispose = async () => {
      this.#processes.delete(process);
      process.end();
    };
    try {
      await process.ask('load', { ...options, modelPath });
    } catch (error) {
      await dispose();
      throw error;
    }
    return { embed: (text) => process.ask('embed', text), dispose };
  }

  /** Whatever runs on them. */
  async dispose(): Promise<void> {
    for (const process of this.#processes) process.end();
    this.#processes.clear();
  }
}

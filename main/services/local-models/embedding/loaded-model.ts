import type { EmbeddingModel, EmbeddingModelOptions, LlamaBackend } from '../llama-library.ts';

/** A model in memory, or on its way there. */
interface Loaded {
  readonly modelPath: string;
  readonly model: Promise<EmbeddingModel>;
  /** The call that runs on the model, which cannot be stopped. */
  call?: Promise<unknown> | undefined;
}

/** Keeps one embedding model in memory: loaded at its first text, kept for the next ones, and given back when asked. */
export class LoadedModel {
  readonly #createBackend: () => Promise<LlamaBackend>;
  #backend: Promise<LlamaBackend> | undefined;
  #loaded: Loaded | undefined;

  constructor(createBackend: () => Promise<LlamaBackend>) {
    this.#createBackend = createBackend;
  }

  /** The text's vector, by the model that is loaded for it unless it is there. A failure to load is not kept. */
  async load({
    modelPath,
    contextSize,
    threads,
  }: { readonly modelPath: string } & EmbeddingModelOptions): Promise<EmbedText> {
    if (this.#loaded?.modelPath !== modelPath) {
      await this.release();
      const model = this.#getBackend().then((backend) =>
        backend.loadEmbeddingModel(modelPath, { contextSize, threads }),
      );
      this.#loaded = { modelPath, model };
    }
    const loaded = this.#loaded as Loaded;
    try {
      const model = await loaded.model;
      return (text) => {
        const call = model.embed(text);
        const end = call.then(noop, noop).then(() => {
          loaded.call = undefined;
        });
        loaded.call = end;
        return call;
      };
    } catch (error) {
      if (this.#loaded === loaded) this.#loaded = undefined;
      throw error;
    }
  }

  /**
   * Forgets the model at once and gives its memory back. A model that a call still runs on goes when that ends, and
   * nobody waits for it here. Never rejects.
   */
  async release(): Promise<void> {
    const loaded = this.#loaded;
    this.#loaded = undefined;
    if (!loaded) return;
    const unloading = Promise.all([loaded.model, loaded.call])
      .then(([model]) => model.dispose())
      .catch(noop);
    if (!loaded.call) await unloading;
  }

  /** Ends the model at once, whatever runs on it; a later text loads it again. */
  async stop(): Promise<void> {
    const backend = this.#backend;
    this.#backend = undefined;
    this.#loaded = undefined;
    await backend?.then((ready) => ready.dispose()).catch(noop);
  }

  #getBackend(): Promise<LlamaBackend> {
    this.#backend ??= this.#createBackend().catch((error) => {
      this.#backend = undefined;
      throw error;
    });
    return this.#backend;
  }
}

export type EmbedText = (text: string) => Promise<readonly number[]>;

const noop = () => {};

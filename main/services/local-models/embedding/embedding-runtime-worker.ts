/*
 * Loads an embedding model on request and turns texts into vectors with it; `load` must finish
 * before `embed`, since the two share one module variable.
 */
import { answerAsProcess } from '../answer-as-process.ts';
import { createLlamaBackend, type EmbeddingModel, type EmbeddingModelOptions } from '../llama-library.ts';

/** Holds one model for as long as it lives. */
export interface EmbeddingTasks {
  readonly load: {
    readonly request: { readonly modelPath: string } & EmbeddingModelOptions;
    readonly answer: void;
  };
  readonly embed: { readonly request: string; readonly answer: readonly number[] };
}

/**
 * Assigned only once loading has succeeded, so after a failed first `load` it is still undefined
 * and `embed` rejects.
 */
let model: EmbeddingModel | undefined;

answerAsProcess<EmbeddingTasks>({
  async load({ modelPath, ...options }) {
    const backend = await createLlamaBackend();
    model = await backend.loadEmbeddingModel(modelPath, options);
  },
  async embed(text) {
    if (!model) throw new Error('The model is not loaded.');
    return model.embed(text);
  },
});

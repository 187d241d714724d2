import { createRequire } from 'node:module';
import type { Llama, LlamaEmbeddingContext, LlamaModel } from 'node-llama-cpp';

/** What loads models. Made once, and kept: within a process each new one leaves a loaded library behind. */
export interface LlamaBackend {
  /** Rejects when the file is no model, or one that makes no vectors. */
  loadEmbeddingModel(modelPath: string, options: EmbeddingModelOptions): Promise<EmbeddingModel>;
  /** Ends every model with it. */
  dispose(): Promise<void>;
}

export interface EmbeddingModelOptions {
  /** So many tokens of a text are read, and what follows is left out. */
  readonly contextSize: number;
  /** The library's own choice when left out. */
  readonly threads?: number | undefined;
}

export interface EmbeddingModel {
  /** One text at a time. A call cannot be stopped. */
  embed(text: string): Promise<readonly number[]>;
  /** Only when no call runs. */
  dispose(): Promise<void>;
}

const PACKAGE = 'node-llama-cpp';

/** Enough for nearly every text that is embedded; the room for more is made when one needs it. */
const USUAL_TOKENS = 2048;

/** Whether this build has the library that runs models without the model server. */
export function isLlamaLibraryPresent(): boolean {
  try {
    createRequire(import.meta.url).resolve(PACKAGE);
    return true;
  } catch {
    return false;
  }
}

export async function createLlamaBackend(options: { maxThreads?: number } = {}): Promise<LlamaBackend> {
  const llama = await createLlama(options);
  return {
    loadEmbeddingModel: (modelPath, options) => loadEmbeddingModel(llama, modelPath, options),
    dispose: () => llama.dispose(),
  };
}

/** The library as this build brings it: nothing is compiled and nothing is fetched. */
export async function createLlama({ maxThreads }: { maxThreads?: number } = {}): Promise<Llama> {
  const { getLlama, LlamaLogLevel } = await import('node-llama-cpp');
  return getLlama({
    gpu: process.platform === 'darwin' ? 'auto' : false,
    build: 'never',
    skipDownload: true,
    logLevel: LlamaLogLevel.error,
    ...(maxThreads && { maxThreads }),
  });
}

async function loadEmbeddingModel(
  llama: Llama,
  modelPath: string,
  { contextSize: most, threads }: EmbeddingModelOptions,
): Promise<EmbeddingModel> {
  const model = await llama.loadModel({ modelPath });
  try {
    let context = await createContext(model, Math.min(USUAL_TOKENS, most), threads);
    return {
      async embed(text) {
        const tokens = model.tokenize(text, false, 'trimLeadingSpace').slice(0, most - MARKS);
        const needed = tokens.length + MARKS;
        if (needed > context.size && context.size < most) {
          const size = Math.min(2 ** Math.ceil(Math.log2(needed)), most);
          await context.handle.dispose();
          context = await createContext(model, size, threads);
        }
        const { vector } = await context.handle.getEmbeddingFor(tokens);
        return vector;
      },
      async dispose() {
        await context.handle.dispose();
        await model.dispose();
      },
    };
  } catch (error) {
    await model.dispose();
    throw error;
  }
}

/** What the model puts before and after a text, and the place that it leaves free. */
const MARKS = 3;

interface SizedContext {
  readonly handle: LlamaEmbeddingContext;
  readonly size: number;
}

async function createContext(
  model: LlamaModel,
  size: number,
  threads: number | undefined,
): Promise<SizedContext> {
  // A text has to fit into one batch: of a longer one the vector would tell the last part alone, without an error.
  const handle = await model.createEmbeddingContext({
    contextSize: { max: size },
    batchSize: size,
    ...(threads && { threads }),
  });
  return { handle, size };
}

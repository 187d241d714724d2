import { Worker } from 'node:worker_threads';
import { workerPath } from '../../../workers/worker-path.ts';
import type { EmbeddingModel, EmbeddingModelOptions, LlamaBackend } from '../in-process-runtime.ts';
import type { RuntimeAnswer, RuntimeCall, RuntimeCalls, RuntimeRequest } from './runtime-messages.ts';

interface Caller {
  readonly resolve: (answer: never) => void;
  readonly reject: (error: Error) => void;
}

/** The same library in a thread of its own, so that the window stays free while it and its models are loaded. */
export class ThreadedLlamaBackend implements LlamaBackend {
  readonly #waiting = new Map<number, Caller>();
  #thread: Worker | undefined;
  #calls = 0;
  #models = 0;

  /** A thread that has ended is started anew for the next model. */
  async loadEmbeddingModel(modelPath: string, options: EmbeddingModelOptions): Promise<EmbeddingModel> {
    this.#models += 1;
    const model = this.#models;
    await this.#ask('load', { ...options, model, modelPath });
    return {
      embed: (text) => this.#ask('embed', { model, text }),
      dispose: () => this.#ask('unload', { model }),
    };
  }

  async dispose(): Promise<void> {
    if (!this.#thread) return;
    await this.#ask('dispose', {});
    await this.#thread?.terminate();
  }

  #ask<Call extends RuntimeCall>(
    call: Call,
    request: RuntimeCalls[Call]['request'],
  ): Promise<RuntimeCalls[Call]['answer']> {
    const thread = this.#thread ?? this.#start();
    return new Promise((resolve, reject) => {
      this.#calls += 1;
      this.#waiting.set(this.#calls, { resolve, reject });
      thread.ref();
      thread.postMessage({ id: this.#calls, call, request } as RuntimeRequest);
    });
  }

  #start(): Worker {
    const thread = new Worker(workerPath('embedding-runtime-worker'));
    thread.on('message', (message: RuntimeAnswer) => {
      const caller = this.#waiting.get(message.id);
      this.#waiting.delete(message.id);
      if (this.#waiting.size === 0) thread.unref();
      if ('failure' in message) caller?.reject(new Error(message.failure));
      else caller?.resolve(message.answer as never);
    });
    thread.on('error', (error) => console.warn('[embeddings] the thread of the model ended:', error.message));
    thread.once('exit', () => {
      this.#thread = undefined;
      for (const { reject } of this.#waiting.values())
        reject(new Error('The thread of the model has ended.'));
      this.#waiting.clear();
    });
    this.#thread = thread;
    return thread;
  }
}

import { parentPort } from 'node:worker_threads';
import { createLlamaBackend, type EmbeddingModel, type LlamaBackend } from '../in-process-runtime.ts';
import type { RuntimeAnswer, RuntimeRequest } from './runtime-messages.ts';

// Loading the library and a model holds up whatever runs in the same thread.

let backend: Promise<LlamaBackend> | undefined;
const models = new Map<number, EmbeddingModel>();

parentPort?.on('message', (message: RuntimeRequest) => {
  const reply = (answer: RuntimeAnswer) => parentPort?.postMessage(answer);
  carryOut(message).then(
    (answer) => reply({ id: message.id, answer }),
    (error) => reply({ id: message.id, failure: (error as Error)?.message || String(error) }),
  );
});

async function carryOut({ call, request }: RuntimeRequest): Promise<unknown> {
  switch (call) {
    case 'load': {
      backend ??= createLlamaBackend();
      const { model, modelPath, ...options } = request;
      models.set(model, await (await backend).loadEmbeddingModel(modelPath, options));
      return undefined;
    }
    case 'embed':
      return modelOf(request.model).embed(request.text);
    case 'unload':
      await modelOf(request.model).dispose();
      models.delete(request.model);
      return undefined;
    case 'dispose':
      return (await backend)?.dispose();
  }
}

function modelOf(id: number): EmbeddingModel {
  const model = models.get(id);
  if (!model) throw new Error('The model is not loaded.');
  return model;
}

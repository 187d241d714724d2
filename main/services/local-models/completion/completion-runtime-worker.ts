import { parentPort } from 'node:worker_threads';
import { CompletionModel, type CompletionModelOptions, type InProcessQuestion } from './completion-model.ts';

// Holds one model for as long as it lives: whoever wants the memory back ends the thread.

export type MessageToModel =
  | { readonly kind: 'load'; readonly options: CompletionModelOptions }
  | { readonly kind: 'ask'; readonly question: InProcessQuestion }
  /** Gives the memory back. The thread can then be ended. */
  | { readonly kind: 'unload' }
  /** Ends the question that runs. */
  | { readonly kind: 'stop' };

export type MessageOfModel = { readonly answer: string } | { readonly failure: string };

let model: CompletionModel | undefined;
let running: AbortController | undefined;

parentPort?.on('message', (message: MessageToModel) => {
  if (message.kind === 'stop') {
    running?.abort();
    return;
  }
  carryOut(message).then(
    (answer) => parentPort?.postMessage({ answer } satisfies MessageOfModel),
    (error: Error) =>
      parentPort?.postMessage({ failure: error?.message || String(error) } satisfies MessageOfModel),
  );
});

async function carryOut(message: Exclude<MessageToModel, { kind: 'stop' }>): Promise<string> {
  if (message.kind === 'load') {
    model = await CompletionModel.load(message.options);
    return '';
  }
  if (message.kind === 'unload') {
    await model?.dispose();
    return '';
  }
  if (!model) throw new Error('The model is not loaded.');
  running = new AbortController();
  return model.answer(message.question, running.signal);
}

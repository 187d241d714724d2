import { answerAsProcess } from '../answer-as-process.ts';
import { CompletionModel, type CompletionModelOptions, type LibraryQuestion } from './completion-model.ts';

/** Holds one model for as long as it lives. */
export interface CompletionTasks {
  readonly load: { readonly request: CompletionModelOptions; readonly answer: void };
  readonly complete: { readonly request: LibraryQuestion; readonly answer: string };
}

let model: CompletionModel | undefined;

answerAsProcess<CompletionTasks>({
  async load(options) {
    model = await CompletionModel.load(options);
  },
  async complete(question, signal) {
    if (!model) throw new Error('The model is not loaded.');
    return model.answer(question, signal);
  },
});

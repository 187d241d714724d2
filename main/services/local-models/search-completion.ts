import type { CompletionProvider } from './completion-types.ts';
import { ModelError } from './model-error.ts';

/**
 * Answers the prompts of the desktop search, each under its own lease, always the same way for the same prompt. Rejects
 * where no model can answer, and as soon as the request's signal fires.
 */
export type SearchCompletion = CompletionProvider;

/** Stands in until a model can be asked. */
export const noSearchCompletion: SearchCompletion = async () => {
  throw new ModelError('local_ai_unavailable', 'No local AI model is set up on this computer.');
};

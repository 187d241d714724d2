import { extractHeuristically } from '@korvano/shared/metadata/heuristic-extraction/extract-heuristically.ts';
import { hashExtraction } from '../cache-key.ts';
import { withDocumentFacts } from '../finalization/document-facts.ts';
import { extractByRules, finishWithModel } from '../rules-extraction.ts';

/** What an extraction thread can do. Everything that goes in and comes out is a plain record. */
export const EXTRACTION_TASKS = {
  extractByRules,
  hashExtraction,
  finishWithModel,
  extractHeuristically,
  withDocumentFacts,
};

export type ExtractionTask = keyof typeof EXTRACTION_TASKS;
export type TaskArguments<Task extends ExtractionTask> = Parameters<(typeof EXTRACTION_TASKS)[Task]>;
export type TaskResult<Task extends ExtractionTask> = ReturnType<(typeof EXTRACTION_TASKS)[Task]>;

export type MessageToThread =
  /** A document will soon follow. */
  | { readonly kind: 'prepare' }
  | { readonly kind: 'pages'; readonly pages: readonly unknown[] }
  /** The pages that came before it are the layout of the document. */
  | { readonly kind: 'task'; readonly task: ExtractionTask; readonly args: readonly unknown[] };

export type TaskAnswer = { readonly value: unknown } | { readonly failure: string };

import { extractHeuristically } from '@korvano/shared/metadata/heuristic-extraction/extract-heuristically.ts';
import { openPages } from '../../readings/open-pages.ts';
import { readPlans } from '../../readings/paper-plans.ts';
import { hashExtraction } from '../cache-key.ts';
import { withDocumentFacts } from '../finalization/document-facts.ts';
import { readLastDaysAgain } from '../last-days-again.ts';
import type { ModelQuestion } from '../model/document-questions.ts';
import { extractByRules, extractWithModel, finishWithModel } from '../rules-extraction.ts';

/**
 * What an extraction thread can do. Everything that goes in and comes out is a plain record. One that asks the model on its
 * way takes what it asks with behind its other arguments.
 */
export const EXTRACTION_TASKS = {
  extractByRules,
  extractWithModel,
  hashExtraction,
  finishWithModel,
  extractHeuristically,
  withDocumentFacts,
  readLastDaysAgain,
  openPages,
  readPlans,
};

export type ExtractionTask = keyof typeof EXTRACTION_TASKS;
export type TaskArguments<Task extends ExtractionTask> = Parameters<(typeof EXTRACTION_TASKS)[Task]>;
export type TaskResult<Task extends ExtractionTask> = Awaited<ReturnType<(typeof EXTRACTION_TASKS)[Task]>>;

export type MessageToThread =
  /** A document will soon follow. */
  | { readonly kind: 'prepare' }
  | { readonly kind: 'pages'; readonly pages: readonly unknown[] }
  /** The pages that came before it are the layout of the document. */
  | { readonly kind: 'task'; readonly task: ExtractionTask; readonly args: readonly unknown[] }
  | ({ readonly kind: 'answer' } & ModelReply);

/** What the model said to the task's last question. */
export type ModelReply = { readonly text: string } | { readonly failure: string; readonly isLate: boolean };

export type MessageFromThread =
  | { readonly value: unknown }
  | { readonly failure: string }
  /** The task waits for the reply, and asks nothing else meanwhile. */
  | { readonly question: ModelQuestion };

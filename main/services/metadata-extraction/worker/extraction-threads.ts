import { setImmediate } from 'node:timers/promises';
import type { Worker } from 'node:worker_threads';
import type { ReaderPage, ReaderSources } from '@korvano/shared/metadata/records/reader-sources.ts';
import type { CalendarDay } from '@korvano/shared/time/calendar-days.ts';
import { ThreadPool } from '../../../workers/thread-pool.ts';
import { createReaderError, messageOf } from '../../document-parsing/reader-errors.ts';
import { splitPages } from '../../document-parsing/worker/page-lists.ts';
import type { ExtractionOrigin } from '../cache-key.ts';
import type { LastDaysAgain } from '../last-days-again.ts';
import {
  type DocumentQuestions,
  type ModelQuestion,
  ModelTimeoutError,
} from '../model/document-questions.ts';
import type { RulesExtraction, RulesExtractionRequest } from '../rules-extraction.ts';
import type {
  ExtractionTask,
  MessageFromThread,
  MessageToThread,
  ModelReply,
  TaskArguments,
  TaskResult,
} from './extraction-tasks.ts';

/** Far more than a text of the greatest length needs. */
const MAX_HEAP_MB = 1500;
const TIME_LIMIT_MS = 5 * 60_000;

/** Threads in which the rules read documents, one document in each at a time. */
export class ExtractionThreads {
  readonly #threads = new ThreadPool('extraction-worker', { maxOldGenerationSizeMb: MAX_HEAP_MB });

  prepare(): void {
    this.#threads.prepare({ kind: 'prepare' } satisfies MessageToThread);
  }

  async run<Task extends ExtractionTask>(
    task: Task,
    ...args: TaskArguments<Task>
  ): Promise<TaskResult<Task>> {
    return (await this.#run({ kind: 'task', task, args })) as TaskResult<Task>;
  }

  async extractByRules(request: RulesExtractionRequest): Promise<RulesExtraction> {
    return (await this.#runOnDocument('extractByRules', request)) as RulesExtraction;
  }

  /** The task's small questions go to the model. Rejects with `processing_cancelled` as soon as it is asked after a stop. */
  async extractWithModel(
    request: RulesExtractionRequest,
    model: DocumentQuestions,
  ): Promise<RulesExtraction> {
    return (await this.#runOnDocument('extractWithModel', request, [], model)) as RulesExtraction;
  }

  async hashExtraction(request: RulesExtractionRequest, origin: ExtractionOrigin): Promise<string> {
    return (await this.#runOnDocument('hashExtraction', request, [origin])) as string;
  }

  async readLastDaysAgain(
    request: RulesExtractionRequest,
    known: readonly string[],
    cameOn: CalendarDay,
  ): Promise<LastDaysAgain> {
    return (await this.#runOnDocument('readLastDaysAgain', request, [known, cameOn])) as LastDaysAgain;
  }

  /** A long document's layout is handed over a few pages at a time, so that the main thread never waits for it. */
  #runOnDocument(
    task: ExtractionTask,
    request: RulesExtractionRequest,
    others: readonly unknown[] = [],
    model?: DocumentQuestions,
  ): Promise<unknown> {
    const sources = request.readerSources && textsOf(request.readerSources);
    const layoutPages = sources?.layout?.pages ?? [];
    const readerSources = sources?.layout
      ? { ...sources, layout: { ...sources.layout, pages: [] } }
      : sources;
    const args = [{ ...request, readerSources }, ...others];
    return this.#run({ kind: 'task', task, args }, layoutPages, model);
  }

  async #run(
    task: MessageToThread,
    layoutPages: readonly unknown[] = [],
    model?: DocumentQuestions,
  ): Promise<unknown> {
    const thread = this.#threads.take();
    try {
      for (const pages of splitPages(layoutPages)) {
        thread.postMessage({ kind: 'pages', pages } satisfies MessageToThread);
        await setImmediate();
      }
      return await runTask(thread, task, model);
    } finally {
      this.#threads.release(thread);
    }
  }
}

/** The readers' texts alone: where each word stands on a page is of no use to the rules, and a hundred times as much. */
function textsOf(sources: Partial<ReaderSources>): Partial<ReaderSources> {
  const pages = (list: readonly ReaderPage[] | undefined) =>
    list?.map(({ pageNumber, text, source, provider }) => ({ pageNumber, text, source, provider })) ?? [];
  return {
    ...sources,
    pdfjsPages: pages(sources.pdfjsPages),
    ocrPages: pages(sources.ocrPages),
    qwenPages: pages(sources.qwenPages),
  };
}

function runTask(thread: Worker, task: MessageToThread, model?: DocumentQuestions): Promise<unknown> {
  return new Promise((resolve, reject) => {
    let isLate = false;
    let isOver = false;
    const limit = () =>
      setTimeout(() => {
        isLate = true;
        void thread.terminate();
      }, TIME_LIMIT_MS);
    let timer = limit();
    const stopListening = () => {
      isOver = true;
      clearTimeout(timer);
      thread.off('message', onAnswer).off('error', onBreakdown).off('exit', onBreakdown);
    };
    const onAnswer = (answer: MessageFromThread) => {
      if ('question' in answer) return void passOn(answer.question);
      stopListening();
      if ('failure' in answer) reject(new Error(answer.failure));
      else resolve(answer.value);
    };
    const onBreakdown = () => {
      stopListening();
      reject(
        isLate
          ? createReaderError('timeout', "Reading the document's details took too long.")
          : new Error("The document's details could not be read: there may not be enough memory for it."),
      );
    };
    /** The model has limits of its own. */
    const passOn = async (question: ModelQuestion) => {
      clearTimeout(timer);
      const reply = await replyOf(question, model);
      if (isOver) return;
      try {
        model?.throwIfStopped();
      } catch (stopped) {
        stopListening();
        // With the thread ends what it holds of the document.
        await thread.terminate();
        return reject(stopped as Error);
      }
      timer = limit();
      thread.postMessage({ kind: 'answer', ...reply } satisfies MessageToThread);
    };
    thread.on('message', onAnswer).on('error', onBreakdown).on('exit', onBreakdown);
    thread.postMessage(task);
  });
}

async function replyOf(question: ModelQuestion, model?: DocumentQuestions): Promise<ModelReply> {
  try {
    if (!model) throw new Error('No model is set up.');
    return { text: await model.ask(question) };
  } catch (error) {
    return { failure: messageOf(error, String(error)), isLate: error instanceof ModelTimeoutError };
  }
}

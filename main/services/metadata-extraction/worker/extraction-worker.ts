import { parentPort } from 'node:worker_threads';
import { messageOf } from '../../document-parsing/reader-errors.ts';
import { type ModelQuestion, ModelTimeoutError } from '../model/document-questions.ts';
import type { RulesExtractionRequest } from '../rules-extraction.ts';
import {
  EXTRACTION_TASKS,
  type MessageFromThread,
  type MessageToThread,
  type ModelReply,
} from './extraction-tasks.ts';
import { readSpecimen } from './read-specimen.ts';

// One task at a time: the thread gets a task, answers it, and may then get another one.

if (!parentPort) throw new Error('This file runs in a thread of its own.');
const port = parentPort;
let layoutPages: unknown[] = [];
/** Takes the reply to the question that the task has asked. */
let takeReply: (reply: ModelReply) => void = () => {};

port.on('message', (message: MessageToThread) => {
  if (message.kind === 'prepare') return readSpecimen();
  if (message.kind === 'answer') return takeReply(message);
  if (message.kind === 'pages') {
    layoutPages.push(...message.pages);
    return;
  }
  const pages = layoutPages;
  layoutPages = [];
  void settle(message, pages).then((answer) => port.postMessage(answer));
});

async function settle(
  { task, args }: MessageToThread & { kind: 'task' },
  pages: unknown[],
): Promise<MessageFromThread> {
  try {
    const run = EXTRACTION_TASKS[task] as (...args: readonly unknown[]) => unknown;
    const [request, ...others] = args;
    return {
      value: await run(
        pages.length > 0 ? withLayout(request as RulesExtractionRequest, pages) : request,
        ...others,
        askModel,
      ),
    };
  } catch (error) {
    return { failure: messageOf(error, String(error)) };
  }
}

/** The main process has the model, and its limits. */
function askModel(question: ModelQuestion): Promise<string> {
  return new Promise((resolve, reject) => {
    takeReply = (reply) => {
      if ('text' in reply) resolve(reply.text);
      else reject(reply.isLate ? new ModelTimeoutError() : new Error(reply.failure));
    };
    port.postMessage({ question } satisfies MessageFromThread);
  });
}

function withLayout(request: RulesExtractionRequest, pages: unknown[]): object {
  const layout = request.readerSources?.layout;
  if (!layout) return request;
  return { ...request, readerSources: { ...request.readerSources, layout: { ...layout, pages } } };
}

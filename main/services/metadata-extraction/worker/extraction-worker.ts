import { parentPort } from 'node:worker_threads';
import { messageOf } from '../../document-parsing/reader-errors.ts';
import type { RulesExtractionRequest } from '../rules-extraction.ts';
import { EXTRACTION_TASKS, type MessageToThread, type TaskAnswer } from './extraction-tasks.ts';
import { readSpecimen } from './read-specimen.ts';

// One task at a time: the thread gets a task, answers it, and may then get another one.

if (!parentPort) throw new Error('This file runs in a thread of its own.');
const port = parentPort;
let layoutPages: unknown[] = [];

port.on('message', (message: MessageToThread) => {
  if (message.kind === 'prepare') return readSpecimen();
  if (message.kind === 'pages') {
    layoutPages.push(...message.pages);
    return;
  }
  const pages = layoutPages;
  layoutPages = [];
  port.postMessage(settle(message, pages));
});

function settle({ task, args }: MessageToThread & { kind: 'task' }, pages: unknown[]): TaskAnswer {
  try {
    const run = EXTRACTION_TASKS[task] as (...args: readonly unknown[]) => unknown;
    const [request, ...others] = args;
    return {
      value: run(
        pages.length > 0 ? withLayout(request as RulesExtractionRequest, pages) : request,
        ...others,
      ),
    };
  } catch (error) {
    return { failure: messageOf(error, String(error)) };
  }
}

function withLayout(request: RulesExtractionRequest, pages: unknown[]): object {
  const layout = request.readerSources?.layout;
  if (!layout) return request;
  return { ...request, readerSources: { ...request.readerSources, layout: { ...layout, pages } } };
}

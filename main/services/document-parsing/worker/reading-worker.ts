import { parentPort } from 'node:worker_threads';
import { type NativeOcrOptions, NativeOcrService } from '../../native-ocr/native-ocr-service.ts';
import { classifyDocument } from '../classify-document.ts';
import { GatewayDocumentParser } from '../gateway-document-parser.ts';
import type {
  NativeOcrEngine,
  VisionOcrEngine,
  VisionOcrReadiness,
  VisionOcrResult,
} from '../ocr-engines.ts';
import { readDocument } from '../read-document.ts';
import {
  type MessageFromThread,
  type MessageToThread,
  type ReadingJob,
  settle,
  unwrap,
  type VisionRequest,
} from './messages.ts';
import { detachPageLists, splitPages } from './page-lists.ts';

// One document at a time: the thread gets a job, answers it, and may then get another one.

if (!parentPort) throw new Error('This file runs in a thread of its own.');
const port = parentPort;
const send = (message: MessageFromThread) => port.postMessage(message);

const visionAnswers = new Map<number, (answer: unknown) => void>();
let lastVisionRequest = 0;
let pagesToSend: Iterator<MessageFromThread> | undefined;
let stopping = new AbortController();

port.on('message', (message: MessageToThread) => {
  if (message.kind === 'job') void run(message.job);
  else if (message.kind === 'stop') stopping.abort();
  else if (message.kind === 'visionAnswer') {
    const resolve = visionAnswers.get(message.id);
    visionAnswers.delete(message.id);
    resolve?.(Promise.resolve(message.answer).then(unwrap));
  } else send(pagesToSend?.next().value ?? { kind: 'end' });
});

async function run(job: ReadingJob): Promise<void> {
  stopping = new AbortController();
  const outcome = await settle(() => (job.task === 'read' ? read(job) : classifyDocument(describe(job))));
  job.bytes.fill(0);
  const { record, lists } = detachPageLists('value' in outcome ? outcome.value : undefined);
  pagesToSend = listPages(lists);
  send({ kind: 'done', outcome: 'value' in outcome ? { value: record } : outcome, lists: lists.length });
}

function* listPages(lists: readonly unknown[][]): Generator<MessageFromThread> {
  for (const [list, allPages] of lists.entries())
    for (const pages of splitPages(allPages)) yield { kind: 'pages', list, pages };
}

function read(job: ReadingJob) {
  const { mode, flags, nativeOcr, hasVisionOcr, ...options } = job.setup;
  const gatewayParser = new GatewayDocumentParser({
    ...options,
    ocrFeatureFlags: flags,
    nativeOcrService: nativeOcr && createNativeOcr(nativeOcr, stopping.signal),
    qwenVisionOcrService: hasVisionOcr ? VISION_SERVICE : undefined,
  });
  return readDocument({ ...describe(job), mode }, { gatewayParser });
}

/** The platform's OCR, whose programs end with the reading. */
function createNativeOcr(options: NativeOcrOptions, signal: AbortSignal): NativeOcrEngine {
  const service = new NativeOcrService(options);
  return { recognize: (request) => service.recognize(request, signal) };
}

function describe({ extension, bytes, documentPassword }: ReadingJob) {
  return { extension, buffer: bytes, documentPassword };
}

/** The main thread's service. It has the document and tells the caller which page is read. */
const VISION_SERVICE: VisionOcrEngine = {
  getReadiness: () => askVision({ operation: 'getReadiness' }) as Promise<VisionOcrReadiness>,
  recognize: ({ pageNumbers }) =>
    askVision({
      operation: 'recognize',
      ...(pageNumbers && { pageNumbers }),
    }) as Promise<VisionOcrResult>,
};

function askVision(request: VisionRequest): Promise<unknown> {
  const id = ++lastVisionRequest;
  return new Promise((resolve) => {
    visionAnswers.set(id, resolve);
    send({ kind: 'visionRequest', id, request });
  });
}

/*
 * Runs inside a reading process and answers its parent's messages. A `job` message is followed by
 * the document's bytes; the document is read or classified, the result goes out without its page
 * lists, and every `more` then fetches one part of them until `end`. The pending vision answers,
 * the iterator of unsent parts and the abort controller are shared by the whole module. The last
 * two fit a single job, so the parent must have received `end` before it sends another.
 */
import type { NativeOcrPage, ReaderResult } from '@korvano/shared/metadata/records/reader-result.ts';
import { packJsonListAside, parseJsonList } from '../../../store/json-columns.ts';
import { receiveBytes, watchLimits } from '../../../workers/parent-process.ts';
import { type NativeOcrOptions, NativeOcrService } from '../../native-ocr/native-ocr-service.ts';
import { runTool } from '../../native-ocr/run-tool.ts';
import { classifyDocument } from '../classify-document.ts';
import { GatewayDocumentParser } from '../gateway-document-parser.ts';
import type {
  NativeOcrEngine,
  OcrRequest,
  VisionOcrEngine,
  VisionOcrReadiness,
  VisionOcrResult,
} from '../ocr-engines.ts';
import { loadPdfLibrary } from '../pdf/open-pdf.ts';
import { readDocument } from '../read-document.ts';
import type { KeptPages } from '../scans/recognize-pages.ts';
import {
  type KeptPagesPacked,
  type MessageFromReader,
  type MessageToReader,
  type ReadingJob,
  settle,
  unwrap,
  type VisionRequest,
} from './messages.ts';
import { PagePacker } from './pack-pages.ts';
import { detachPageLists, splitPages } from './page-lists.ts';

// One document at a time: the process gets a job, answers it, and may then get another one.

/** With more it would soon reach its limit, and the next document would pay for it. */
const LARGE_BYTES = 500 * 2 ** 20;

watchLimits();
const send = (message: MessageFromReader) => process.send?.(message);

const visionAnswers = new Map<number, (answer: unknown) => void>();
let lastVisionRequest = 0;
/**
 * Set once a job has its outcome. When it is used up, `next()` gives no value and the answer to
 * `more` becomes `end`.
 */
let pagesToSend: Iterator<MessageFromReader> | undefined;
let stopping = new AbortController();

process.on('message', (message: MessageToReader) => {
  if (message.kind === 'job') void run(message.job, message.length);
  else if (message.kind === 'prepare') void loadPdfLibrary();
  else if (message.kind === 'stop') stopping.abort();
  else if (message.kind === 'visionAnswer') {
    const resolve = visionAnswers.get(message.id);
    visionAnswers.delete(message.id);
    // The waiting promise takes on the fate of this one: where the answer records a failure,
    // `unwrap` throws and the reader's call rejects with it.
    resolve?.(Promise.resolve(message.answer).then(unwrap));
  } else send(pagesToSend?.next().value ?? { kind: 'end', isLarge: process.memoryUsage.rss() > LARGE_BYTES });
});

async function run(job: ReadingJob, length: number): Promise<void> {
  // An aborted controller stays aborted, so a stop meant for the previous job would end this one
  // too. It is replaced before the first `await`, so that a stop arriving with the bytes still
  // under way reaches the new one.
  stopping = new AbortController();
  const bytes = await receiveBytes(length);
  const document = { extension: job.extension, buffer: bytes, documentPassword: job.documentPassword };
  const outcome = await settle(() =>
    job.task === 'read' ? read(document, job) : classifyDocument(document),
  );
  // `settle` turns a failure into an outcome, so the bytes are overwritten after a failed reading
  // as well.
  bytes.fill(0);
  // A failure has no lists: `lists` is then 0, and the first `more` is answered with `end`.
  const { record, lists } = detachPageLists('value' in outcome ? outcome.value : undefined);
  pagesToSend = listPages(lists);
  send({ kind: 'done', outcome: 'value' in outcome ? { value: record } : outcome, lists: lists.length });
}

function* listPages(lists: readonly unknown[][]): Generator<MessageFromReader> {
  for (const [list, allPages] of lists.entries())
    for (const pages of splitPages(allPages)) yield { kind: 'pages', list, pages };
}

async function read(
  document: OcrRequest & { readonly documentPassword: string },
  { setup, packsPages, keptPages }: ReadingJob,
): Promise<ReaderResult> {
  const { mode, flags, nativeOcr, hasVisionOcr, ...options } = setup;
  const gatewayParser = new GatewayDocumentParser({
    ...options,
    ocrFeatureFlags: flags,
    nativeOcrService: nativeOcr && createNativeOcr(nativeOcr, stopping.signal),
    qwenVisionOcrService: hasVisionOcr ? VISION_SERVICE : undefined,
  });
  const request = { ...document, mode, ...(keptPages && { keptPages: unpackKeptPages(keptPages) }) };
  if (!packsPages) return readDocument(request, { gatewayParser });
  const packer = new PagePacker();
  // `begin` may start packing before the reading is over. `finish` calls it again for the outputs,
  // and one that holds the very same array gets the promise already under way.
  return packer.finish(await readDocument({ ...request, onTextPages: packer.begin }, { gatewayParser }));
}

function unpackKeptPages({ read, earlier }: KeptPagesPacked): KeptPages {
  const unpack = (lists: readonly string[]) => lists.flatMap(parseJsonList) as NativeOcrPage[];
  return {
    read: unpack(read),
    earlier: unpack(earlier),
    keep: async (pages) => send({ kind: 'recognised', pages: await packJsonListAside(pages) }),
  };
}

/** The platform's OCR, whose programs end with the reading. */
function createNativeOcr(options: NativeOcrOptions, signal: AbortSignal): NativeOcrEngine {
  const service = new NativeOcrService(options, runTool, { register: tellOfHelper });
  return { recognize: (request) => service.recognize(request, signal) };
}

/**
 * Takes the place of the registry, which lives in the parent: registering becomes a message, and
 * the returned function reports the end. Both messages restart the parent's time limit, so a
 * recogniser that starts late still has the full time.
 */
function tellOfHelper({ pid }: { pid: number | undefined }): () => void {
  if (pid === undefined) return () => {};
  send({ kind: 'helperStarted', pid });
  return () => void send({ kind: 'helperEnded', pid });
}

/** The application's service. It has the document and tells the caller which page is read. */
const VISION_SERVICE: VisionOcrEngine = {
  getReadiness: () => askVision({ operation: 'getReadiness' }) as Promise<VisionOcrReadiness>,
  recognize: ({ pageNumbers }) =>
    askVision({
      operation: 'recognize',
      ...(pageNumbers && { pageNumbers }),
    }) as Promise<VisionOcrResult>,
};

/**
 * Ids rise for as long as the process lives, so several questions can wait at once. There is no
 * time limit here, and the parent stops its own clock until it answers.
 */
function askVision(request: VisionRequest): Promise<unknown> {
  const id = ++lastVisionRequest;
  return new Promise((resolve) => {
    visionAnswers.set(id, resolve);
    send({ kind: 'visionRequest', id, request });
  });
}

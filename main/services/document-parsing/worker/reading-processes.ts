import type { ChildProcess } from 'node:child_process';
import { startLimitedProcess } from '../../../workers/limited-process.ts';
import { ProcessPool } from '../../../workers/process-pool.ts';
import { removeInputFilesOf } from '../../native-ocr/input-files.ts';
import type { OwnedProcessRegistry } from '../../system-state/owned-process-registry.ts';
import { createReaderError, readingStoppedError } from '../reader-errors.ts';
import {
  type MessageFromReader,
  type MessageToReader,
  type ReadingJob,
  settle,
  unwrap,
  type VisionRequest,
} from './messages.ts';
import { attachPageLists } from './page-lists.ts';

type OwnedProcesses = Pick<OwnedProcessRegistry, 'register'>;

const MEGABYTE = 2 ** 20;
/** Far more than long documents need, and little enough for the computer to go on. */
const MEMORY_BYTES = 1400 * MEGABYTE;
/** A larger document gets a process of its own, with room for itself and the copies that the libraries make of it. */
const LARGE_DOCUMENT_BYTES = 100 * MEGABYTE;
const COPIES = 3;
/** In which a stopped process ends its programs and removes their files. One in the middle of a long step cannot answer. */
const STOP_TIMEOUT_MS = 1000;
/**
 * For the reader's own work, and for each run of the platform's recogniser: a long scan takes many. What it asks of the
 * application has limits of its own.
 */
const TIME_LIMIT_MS = 5 * 60_000;

/** Whom a reader turns to while it works. */
export interface ReaderListeners {
  readonly answerVision: (request: VisionRequest) => unknown;
  /** Told of the platform's pages, packed, as soon as they are read. */
  readonly onRecognised?: ((pages: string) => void) | undefined;
}

/**
 * Processes in which documents are read, one document in each at a time. A document that takes too much memory or time
 * ends its own reading and no other.
 */
export class ReadingProcesses {
  readonly #processes: ProcessPool;
  readonly #memoryBytes: number;
  readonly #timeLimitMs: number;
  readonly #registry: OwnedProcesses | undefined;

  constructor({
    memoryBytes = MEMORY_BYTES,
    timeLimitMs = TIME_LIMIT_MS,
    registry,
  }: { memoryBytes?: number; timeLimitMs?: number; registry?: OwnedProcesses | undefined } = {}) {
    this.#registry = registry;
    this.#processes = new ProcessPool('reading-worker', memoryBytes);
    this.#memoryBytes = memoryBytes;
    this.#timeLimitMs = timeLimitMs;
  }

  /** To be called when a document is about to come: a process gets ready meanwhile. */
  prepare(): void {
    this.#processes.prepare({ kind: 'prepare' } satisfies MessageToReader);
  }

  /**
   * What the reader made of the job. Fails as the job fails, with `document_too_demanding` when the process broke down,
   * with `timeout`, and with `processing_cancelled` soon after the signal. The bytes stay the caller's.
   */
  async run(
    job: ReadingJob,
    bytes: Uint8Array,
    { answerVision, onRecognised }: ReaderListeners,
    signal?: AbortSignal,
  ): Promise<unknown> {
    if (signal?.aborted) throw readingStoppedError();
    const isLarge = bytes.length > LARGE_DOCUMENT_BYTES;
    const reader = isLarge
      ? startLimitedProcess('reading-worker', this.#memoryBytes + COPIES * bytes.length)
      : this.#processes.take();
    const owned = new ProcessesOfJob(this.#registry);
    owned.add(reader.pid, 'reader');
    try {
      return unwrap(
        await runJob(reader, job, bytes, { answerVision, onRecognised }, this.#timeLimitMs, owned, signal),
      );
    } catch (error) {
      const folder = job.setup.nativeOcr?.tempDir;
      if (folder && !reader.connected) await removeInputFilesOf(reader.pid, folder);
      throw error;
    } finally {
      owned.removeAll();
      if (isLarge) reader.kill('SIGKILL');
      else this.#processes.release(reader);
    }
  }
}

/** Counts what works on a document among the application's own processes, for as long as it does. */
class ProcessesOfJob {
  readonly #registry: OwnedProcesses | undefined;
  readonly #removals = new Map<number, () => void>();

  constructor(registry: OwnedProcesses | undefined) {
    this.#registry = registry;
  }

  add(pid: number | undefined, kind: string): void {
    if (this.#registry && pid !== undefined) this.#removals.set(pid, this.#registry.register({ pid, kind }));
  }

  remove(pid: number): void {
    this.#removals.get(pid)?.();
    this.#removals.delete(pid);
  }

  removeAll(): void {
    for (const pid of this.#removals.keys()) this.remove(pid);
  }
}

type Outcome = Awaited<ReturnType<typeof settle>>;

function runJob(
  reader: ChildProcess,
  job: ReadingJob,
  bytes: Uint8Array,
  { answerVision, onRecognised }: ReaderListeners,
  timeLimitMs: number,
  owned: ProcessesOfJob,
  signal: AbortSignal | undefined,
): Promise<Outcome> {
  // One that has ended tells so by its end.
  const send = (message: MessageToReader) => void reader.send(message, () => {});
  return new Promise((resolve, reject) => {
    let outcome: Outcome | undefined;
    let lists: unknown[][] = [];
    let stopTimer: NodeJS.Timeout | undefined;
    let isLate = false;
    const startTimer = () =>
      setTimeout(() => {
        isLate = true;
        reader.kill('SIGKILL');
      }, timeLimitMs);
    let timer = startTimer();
    const restartTimer = () => {
      clearTimeout(timer);
      timer = startTimer();
    };
    const stop = () => {
      send({ kind: 'stop' });
      stopTimer = setTimeout(() => reader.kill('SIGKILL'), STOP_TIMEOUT_MS);
    };

    const onMessage = (message: MessageFromReader) => {
      switch (message.kind) {
        case 'visionRequest':
          clearTimeout(timer);
          void settle(() => answerVision(message.request)).then((answer) => {
            if (outcome || !reader.connected) return;
            timer = startTimer();
            send({ kind: 'visionAnswer', id: message.id, answer });
          });
          return;
        case 'helperStarted':
          restartTimer();
          return owned.add(message.pid, 'recogniser');
        case 'helperEnded':
          restartTimer();
          return owned.remove(message.pid);
        case 'recognised':
          return onRecognised?.(message.pages);
        case 'done':
          outcome = message.outcome;
          lists = Array.from({ length: message.lists }, () => []);
          send({ kind: 'more' });
          return;
        case 'pages':
          lists[message.list]?.push(...message.pages);
          send({ kind: 'more' });
          return;
        case 'end':
          stopListening();
          // What it still holds would count against the next document.
          if (message.isLarge) reader.kill('SIGKILL');
          if (outcome && 'value' in outcome) resolve({ value: attachPageLists(outcome.value, lists) });
          else if (outcome) resolve(outcome);
      }
    };
    const onBreakdown = () => {
      stopListening();
      reject(signal?.aborted ? readingStoppedError() : describeBreakdown(isLate));
    };
    const stopListening = () => {
      clearTimeout(timer);
      clearTimeout(stopTimer);
      signal?.removeEventListener('abort', stop);
      reader.off('message', onMessage).off('error', onBreakdown).off('exit', onBreakdown);
    };
    reader.on('message', onMessage).on('error', onBreakdown).on('exit', onBreakdown);
    signal?.addEventListener('abort', stop);
    send({ kind: 'job', job, length: bytes.length });
    reader.stdin?.write(bytes);
  });
}

function describeBreakdown(isLate: boolean): Error {
  return isLate
    ? createReaderError('timeout', 'Document reading failed: it took too long.')
    : createReaderError(
        'document_too_demanding',
        'Document reading failed: the reader ended. The document is damaged or needs too much memory.',
      );
}

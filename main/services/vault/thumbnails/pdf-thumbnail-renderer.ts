import { Worker } from 'node:worker_threads';
import { workerPath } from '../../../workers/worker-path.ts';
import type { Box } from './thumbnail-box.ts';

export interface PdfThumbnailRequest {
  readonly id: number;
  readonly bytes: Uint8Array;
  readonly maxSize: Box;
}

export type PdfThumbnailReply =
  { readonly id: number; readonly png: Uint8Array } | { readonly id: number; readonly error: string };

interface PendingRender {
  readonly resolve: (png: Uint8Array) => void;
  readonly reject: (error: Error) => void;
  readonly timer: NodeJS.Timeout;
}

const RENDER_TIMEOUT_MS = 20_000;
/** The thread has a hundred megabytes, and whatever it still holds of a document. */
const IDLE_MS = 10_000;

/**
 * Draws the first pages of PDFs in a thread of its own, which starts with the first and ends when none comes for a
 * while. A document that brings the thread down, or takes too long, fails every render under way; the next starts anew.
 */
export class PdfThumbnailRenderer {
  readonly #createWorker: () => Worker;
  readonly #timeoutMs: number;
  readonly #pending = new Map<number, PendingRender>();
  #worker: Worker | undefined;
  #idleTimer: NodeJS.Timeout | undefined;
  #lastId = 0;

  constructor(
    createWorker = () => new Worker(workerPath('pdf-thumbnail-worker')),
    timeoutMs = RENDER_TIMEOUT_MS,
  ) {
    this.#createWorker = createWorker;
    this.#timeoutMs = timeoutMs;
  }

  /** The first page as a PNG that fits into the box. The bytes are handed over, and overwritten after use. */
  render(bytes: Uint8Array<ArrayBuffer>, maxSize: Box): Promise<Uint8Array> {
    const worker = this.#ensureWorker();
    clearTimeout(this.#idleTimer);
    const id = ++this.#lastId;
    return new Promise((resolve, reject) => {
      const timer = setTimeout(
        () => this.#stop(worker, new Error('PDF thumbnail render timed out.')),
        this.#timeoutMs,
      );
      this.#pending.set(id, { resolve, reject, timer });
      const request: PdfThumbnailRequest = { id, bytes, maxSize };
      worker.postMessage(request, [bytes.buffer]);
    });
  }

  /** Ends the thread and every render under way. */
  dispose(): void {
    if (this.#worker) this.#stop(this.#worker, new Error('PDF thumbnail render cancelled.'));
  }

  #ensureWorker(): Worker {
    if (this.#worker) return this.#worker;
    const worker = this.#createWorker();
    worker.on('message', (reply: PdfThumbnailReply) => this.#settle(worker, reply));
    worker.on('error', (error) => this.#stop(worker, error as Error));
    worker.on('exit', () => this.#stop(worker, new Error('PDF thumbnail worker exited.')));
    worker.unref();
    this.#worker = worker;
    return worker;
  }

  #settle(worker: Worker, reply: PdfThumbnailReply): void {
    const render = this.#pending.get(reply.id);
    if (!render) return;
    clearTimeout(render.timer);
    this.#pending.delete(reply.id);
    if ('error' in reply) render.reject(new Error(reply.error));
    else render.resolve(reply.png);
    if (this.#pending.size > 0) return;
    clearTimeout(this.#idleTimer);
    this.#idleTimer = setTimeout(() => this.#stop(worker, new Error('No render is under way.')), IDLE_MS);
    this.#idleTimer.unref();
  }

  #stop(worker: Worker, error: Error): void {
    if (this.#worker !== worker) return;
    this.#worker = undefined;
    clearTimeout(this.#idleTimer);
    const renders = [...this.#pending.values()];
    this.#pending.clear();
    for (const { reject, timer } of renders) {
      clearTimeout(timer);
      reject(error);
    }
    void worker.terminate();
  }
}

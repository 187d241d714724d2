import type { ChildProcess } from 'node:child_process';
import { ProcessPool } from '../../../workers/process-pool.ts';
import type { EncodedThumbnail } from './encode-thumbnail.ts';
import type { Box } from './thumbnail-box.ts';

export interface ThumbnailRequest {
  readonly isPdf: boolean;
  readonly box: Box;
  /** Costs more: it makes a PNG. */
  readonly keepsAlpha: boolean;
}

/** As many bytes of the document follow on the standard input. */
export type MessageToMaker = ThumbnailRequest & { readonly length: number };
export type MessageFromMaker = { readonly thumbnail: EncodedThumbnail } | { readonly error: string };

const MEMORY_BYTES = 1000 * 2 ** 20;
const TIME_LIMIT_MS = 20_000;

/**
 * Draws one document after another in a process of its own. One that needs too much memory or time fails alone; the next
 * gets another process.
 */
export class ThumbnailMaker {
  readonly #processes: ProcessPool;
  readonly #timeLimitMs: number;
  #working: ChildProcess | undefined;

  constructor({ memoryBytes = MEMORY_BYTES, timeLimitMs = TIME_LIMIT_MS } = {}) {
    this.#processes = new ProcessPool('thumbnail-worker', memoryBytes);
    this.#timeLimitMs = timeLimitMs;
  }

  /** The picture, or the first page of a PDF, reduced to the box. The bytes stay the caller's. */
  async make(bytes: Uint8Array, request: ThumbnailRequest): Promise<EncodedThumbnail> {
    const maker = this.#processes.take();
    this.#working = maker;
    try {
      const answer = await askFor({ ...request, length: bytes.length }, bytes, maker, this.#timeLimitMs);
      if ('error' in answer) throw new Error(answer.error);
      return answer.thumbnail;
    } finally {
      this.#working = undefined;
      this.#processes.release(maker);
    }
  }

  /** Ends what is under way, and every process with whatever it still holds of a document. */
  dispose(): void {
    this.#working?.kill('SIGKILL');
    this.#processes.endIdle();
  }
}

function askFor(
  message: MessageToMaker,
  bytes: Uint8Array,
  maker: ChildProcess,
  timeLimitMs: number,
): Promise<MessageFromMaker> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => maker.kill('SIGKILL'), timeLimitMs);
    const stopListening = () => {
      clearTimeout(timer);
      maker.off('message', onMessage).off('error', onEnd).off('exit', onEnd);
    };
    const onMessage = (answer: MessageFromMaker) => {
      stopListening();
      resolve(answer);
    };
    const onEnd = () => {
      stopListening();
      reject(new Error('This document takes too much to be drawn.'));
    };
    maker.on('message', onMessage).on('error', onEnd).on('exit', onEnd);
    maker.send(message, () => {});
    maker.stdin?.write(bytes);
  });
}

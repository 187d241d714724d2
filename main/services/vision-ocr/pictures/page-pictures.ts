import type { ChildProcess } from 'node:child_process';
import { ProcessPool } from '../../../workers/process-pool.ts';
import { readingStoppedError } from '../../document-parsing/reader-errors.ts';

export interface PictureSize {
  readonly width: number;
  readonly height: number;
}

export interface PicturePart extends PictureSize {
  readonly left: number;
  readonly top: number;
}

export type PictureTask = { readonly path: string } & (
  | { readonly operation: 'measure' }
  | { readonly operation: 'resize'; readonly width: number; readonly output: string }
  | { readonly operation: 'turn'; readonly degrees: number; readonly output: string }
  | { readonly operation: 'crop'; readonly part: PicturePart; readonly output: string }
);

/** The picture's size, or that of the one that was written; null when there is none. */
export interface PictureAnswer {
  readonly size: PictureSize | null;
}

const MEMORY_BYTES = 1200 * 2 ** 20;
const TIME_LIMIT_MS = 30_000;

/**
 * Works on pictures of pages in a process of its own, as anybody may have made them. Photographs stand upright as their
 * camera held them.
 */
export class PagePictures {
  readonly #processes = new ProcessPool('vision-picture-worker', MEMORY_BYTES);

  /** Null when the picture cannot be read, or takes too long. Fails only when the signal fires. */
  async carryOut(task: PictureTask, signal: AbortSignal): Promise<PictureSize | null> {
    if (signal.aborted) throw readingStoppedError();
    const child = this.#processes.take();
    try {
      return await ask(child, task, signal);
    } finally {
      this.#processes.release(child);
    }
  }

  /** Ends what waits for work. */
  close(): void {
    this.#processes.endIdle();
  }
}

function ask(child: ChildProcess, task: PictureTask, signal: AbortSignal): Promise<PictureSize | null> {
  return new Promise((resolve, reject) => {
    const end = () => child.kill('SIGKILL');
    const timer = setTimeout(end, TIME_LIMIT_MS);
    const settle = (size: PictureSize | null) => {
      clearTimeout(timer);
      signal.removeEventListener('abort', end);
      child.off('message', onMessage).off('exit', onEnd).off('error', onEnd);
      if (signal.aborted) reject(readingStoppedError());
      else resolve(size);
    };
    const onMessage = ({ size }: PictureAnswer) => settle(size);
    const onEnd = () => settle(null);
    signal.addEventListener('abort', end);
    child.on('message', onMessage).on('exit', onEnd).on('error', onEnd);
    child.send(task, () => {});
  });
}

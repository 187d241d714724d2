import { once } from 'node:events';
import { Worker } from 'node:worker_threads';
import { THREAD_LIMITS } from '../../../workers/limited-process.ts';
import { workerPath } from '../../../workers/worker-path.ts';
import type { Picture } from './grey-picture.ts';

export interface PdfFile {
  readonly path: string;
  readonly password: string;
}

export type DrawingAnswer =
  | { readonly pageCount: number; readonly largestPicture: number }
  | { readonly picture: Picture }
  | { readonly failure: string };

/** Drawing is several times faster than reading, so a few threads keep every core busy. */
const MAX_DRAWERS = 3;
/** That are drawn at once. Each takes some fifteen bytes on the way. */
const MAX_PIXELS = 60_000_000;

/** Draws the pages of one PDF, each thread one page at a time. */
export class PageDrawers {
  readonly pageCount: number;
  /** In pixels, as the document tells. */
  readonly largestPicture: number;
  readonly #file: PdfFile;
  readonly #idle: Worker[] = [];
  readonly #waiting: ((thread: Worker) => void)[] = [];

  private constructor(file: PdfFile, { pageCount, largestPicture }: OpenDocument) {
    this.#file = file;
    this.pageCount = pageCount;
    this.largestPicture = largestPicture;
  }

  /** Fails when the document does not open. */
  static async open(file: PdfFile): Promise<PageDrawers> {
    const opened = await startThread(file);
    const drawers = new PageDrawers(file, opened);
    drawers.#release(opened.thread);
    const mostDrawers = Math.min(MAX_DRAWERS, opened.pageCount, MAX_PIXELS / opened.largestPicture);
    for (let count = 1; count < Math.floor(mostDrawers); count++) drawers.#add();
    return drawers;
  }

  /** The page in grey, with the angle of its lines. */
  async draw(pageNumber: number): Promise<Picture> {
    const thread = this.#idle.pop() ?? (await new Promise<Worker>((resolve) => this.#waiting.push(resolve)));
    thread.ref();
    thread.postMessage(pageNumber);
    const answer = await receive(thread).catch((error: unknown) => {
      this.#add();
      throw error;
    });
    this.#release(thread);
    if ('picture' in answer) return answer.picture;
    throw new Error('failure' in answer ? answer.failure : 'The page could not be drawn.');
  }

  /** Another thread for the same document. Without it the work only takes longer. */
  #add(): void {
    startThread(this.#file).then(
      ({ thread }) => this.#release(thread),
      () => {},
    );
  }

  #release(thread: Worker): void {
    thread.unref();
    const next = this.#waiting.shift();
    if (next) next(thread);
    else this.#idle.push(thread);
  }
}

interface OpenDocument {
  readonly thread: Worker;
  readonly pageCount: number;
  readonly largestPicture: number;
}

async function startThread(file: PdfFile): Promise<OpenDocument> {
  const thread = new Worker(workerPath('page-drawing-worker'), {
    workerData: file,
    resourceLimits: THREAD_LIMITS,
  });
  const answer = await receive(thread);
  if ('pageCount' in answer) return { thread, ...answer };
  await thread.terminate();
  throw new Error('failure' in answer ? answer.failure : 'The document could not be opened.');
}

/** Fails when the thread breaks down instead. */
async function receive(thread: Worker): Promise<DrawingAnswer> {
  const [answer] = (await once(thread, 'message')) as [DrawingAnswer];
  return answer;
}

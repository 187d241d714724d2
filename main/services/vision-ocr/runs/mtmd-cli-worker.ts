import { createReaderError, readingStoppedError } from '../../document-parsing/reader-errors.ts';
import { SerialQueue } from '../../local-models/serial-queue.ts';
import { inOneLine } from '../prompts.ts';
import { ChatProcess, stripTrailingPromptMarker } from './chat-process.ts';
import type { ModelProgram } from './command-line.ts';

export interface WorkerOptions {
  /** Starts the program with the model. */
  readonly start: () => ModelProgram;
  /** For the start, and for each line. */
  readonly timeoutMs: number;
  /** So many pictures are read by one run of the program. */
  readonly maxRequestsPerWorker: number;
  /** 0 for ever. */
  readonly idleReleaseMs: number;
}

const FAILURE =
  /failed|failure|error|cannot|can't|could not|invalid|decode|unable to|not found|no such file/i;
const ATTEMPTS = 2;

/** Whether the program says that it could not load a picture. A folder of its path may bear any name. */
export function hasImageLoadFailure(value: string, imagePath = ''): boolean {
  return FAILURE.test(imagePath ? value.replaceAll(imagePath, '') : value);
}

/**
 * Keeps the command-line program loaded and gives it one picture after another. It is started with the first one, and anew
 * after a failure, after so many pictures, and when it was ended for being idle.
 */
export class QwenMtmdCliWorker {
  readonly stats = { starts: 0, requests: 0, failures: 0, restarts: 0, idleReleases: 0 };
  readonly #options: WorkerOptions;
  readonly #queue = new SerialQueue();
  #process: ChatProcess | undefined;
  #served = 0;
  #idleTimer: NodeJS.Timeout | undefined;
  #isDisposed = false;
  #isBusy = false;

  constructor(options: WorkerOptions) {
    this.#options = options;
  }

  get isReady(): boolean {
    return this.#process?.isAlive === true;
  }

  /** The answer to the prompt about the picture. The signal ends the program in the middle of it. */
  async runImageOcr(imagePath: string, prompt: string, signal: AbortSignal): Promise<string> {
    this.#assertOpen();
    return this.#queue.run(async () => {
      this.#isBusy = true;
      const stop = () => this.#restart(readingStoppedError());
      signal.addEventListener('abort', stop);
      try {
        return await this.#tryTwice(imagePath, prompt, signal);
      } finally {
        signal.removeEventListener('abort', stop);
        this.#isBusy = false;
      }
    });
  }

  /** Lets every request end that was made by now, and then the program. Later ones are refused. */
  async dispose(): Promise<void> {
    this.#isDisposed = true;
    clearTimeout(this.#idleTimer);
    await this.#queue.run(async () => {
      const process = this.#process;
      this.#process = undefined;
      if (process?.isAlive) await process.quit();
    });
  }

  /** Ends the program and every request at once. */
  kill(): void {
    this.#isDisposed = true;
    this.#restart(readingStoppedError());
  }

  async #tryTwice(imagePath: string, prompt: string, signal: AbortSignal): Promise<string> {
    for (let attempt = 1; ; attempt++) {
      if (signal.aborted) throw readingStoppedError();
      const process = await this.#ensureStarted();
      try {
        const answer = await this.#read(process, imagePath, prompt);
        this.stats.requests++;
        this.#served++;
        if (this.#served >= this.#options.maxRequestsPerWorker) this.#restart();
        else this.#scheduleIdleRelease();
        return answer;
      } catch (error) {
        this.stats.failures++;
        if (this.#process === process) this.#restart();
        if (signal.aborted || this.#isDisposed || attempt === ATTEMPTS) throw error;
      }
    }
  }

  async #read(process: ChatProcess, imagePath: string, prompt: string): Promise<string> {
    const { timeoutMs } = this.#options;
    await process.ask('/clear', timeoutMs);
    const { printed, log } = await process.ask(`/image ${imagePath}`, timeoutMs);
    // It names what it has loaded. An answer without the name belongs to something else.
    if (!printed.includes(imagePath) || hasImageLoadFailure(printed + log, imagePath))
      throw createReaderError(
        'qwen_vision_ocr_worker_image_load_failed',
        'Qwen vision OCR worker could not load the image.',
      );
    return stripTrailingPromptMarker((await process.ask(inOneLine(prompt), timeoutMs)).printed);
  }

  async #ensureStarted(): Promise<ChatProcess> {
    this.#assertOpen();
    if (this.#process?.isAlive) return this.#process;
    const process = new ChatProcess(this.#options.start());
    this.#process = process;
    this.#served = 0;
    this.stats.starts++;
    try {
      await process.waitUntilReady(this.#options.timeoutMs);
      return process;
    } catch (error) {
      if (this.#process === process) this.#restart();
      throw error;
    }
  }

  #assertOpen(): void {
    if (this.#isDisposed) throw new Error('Qwen vision OCR worker is shutting down.');
  }

  /** Ends the program; the next request starts it again. */
  #restart(reason?: Error): void {
    clearTimeout(this.#idleTimer);
    const process = this.#process;
    this.#process = undefined;
    this.stats.restarts++;
    process?.kill(reason);
  }

  #scheduleIdleRelease(): void {
    const { idleReleaseMs } = this.#options;
    clearTimeout(this.#idleTimer);
    if (idleReleaseMs <= 0 || this.#isDisposed) return;
    this.#idleTimer = setTimeout(() => {
      if (this.#isBusy || !this.#process) return;
      this.stats.idleReleases++;
      this.#restart();
    }, idleReleaseMs).unref();
  }
}

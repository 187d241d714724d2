import { createReaderError } from '../../document-parsing/reader-errors.ts';
import type { ModelProgram } from './command-line.ts';

/** How long a program may take to end by itself. */
const FAREWELL_MS = 1000;

/** Whether the program waits for the next question: it then prints a line with nothing but this mark. */
export const hasPromptMarker = (value: string): boolean =>
  /(?:^|\n)> ?$/.test(value.replaceAll('\r\n', '\n'));

export const stripTrailingPromptMarker = (value: string): string =>
  value
    .replaceAll('\r\n', '\n')
    .replace(/(?:^|\n)> ?$/, '')
    .trim();

const BACKSPACE = String.fromCharCode(8);
const TAKEN_BACK = new RegExp(`[^\\n]${BACKSPACE}`, 'g');

/** The program shows what is typed, with corrections, and then answers. */
export function withoutTypedLine(printed: string, line: string): string {
  const shown = printed.replace(TAKEN_BACK, '');
  return shown.startsWith(line) ? shown.slice(line.length) : shown;
}

interface Waiter {
  readonly resolve: (answer: string) => void;
  readonly reject: (error: Error) => void;
}

/**
 * One run of the command-line program that takes questions, a line each. All that it prints belongs to this run alone, so
 * what comes late from one that was ended never gets into the next one's answers.
 */
export class ChatProcess {
  readonly #program: ModelProgram;
  readonly #ended: Promise<void>;
  #printed = '';
  /** Apart from the answers: what is logged may arrive after the mark that ends them. */
  #log = '';
  #waiter: Waiter | undefined;
  #failure: Error | undefined;

  constructor(program: ModelProgram) {
    this.#program = program;
    program.stdout.setEncoding('utf8').on('data', (part: string) => this.#take(part));
    program.stderr
      .setEncoding('utf8')
      .on('data', (part: string) => (this.#log = (this.#log + part).slice(-4000)));
    this.#ended = new Promise((resolve) => {
      program.once('error', (error) => {
        this.#failWith(error);
        resolve();
      });
      program.once('exit', (code, signal) => {
        const message = `Qwen vision OCR worker exited (${signal ?? code}).`;
        this.#failWith(createReaderError('qwen_vision_ocr_worker_exited', message, { code, signal }));
        resolve();
      });
    });
  }

  get isAlive(): boolean {
    return this.#failure === undefined;
  }

  /** Resolves when the model is loaded. */
  async waitUntilReady(timeoutMs: number): Promise<void> {
    await this.#waitForMarker(timeoutMs, 'start');
  }

  /** All that is printed after the line until the program waits for the next one. */
  async ask(line: string, timeoutMs: number): Promise<{ readonly printed: string; readonly log: string }> {
    this.#printed = '';
    this.#log = '';
    const answer = this.#waitForMarker(timeoutMs, 'command');
    this.#program.stdin.write(`${line}\n`);
    return { printed: withoutTypedLine(await answer, line), log: this.#log };
  }

  /** Ends it at once; whoever waits for an answer is told so. */
  kill(reason: Error = new Error('Qwen vision OCR worker is not running.')): void {
    this.#failWith(reason);
    this.#program.kill('SIGKILL');
  }

  /** Asks it to end, and waits until it has. */
  async quit(): Promise<void> {
    this.#program.stdin.write('/quit\n');
    const impatience = setTimeout(() => this.#program.kill('SIGKILL'), FAREWELL_MS);
    await this.#ended;
    clearTimeout(impatience);
  }

  async #waitForMarker(timeoutMs: number, what: 'start' | 'command'): Promise<string> {
    let timer: NodeJS.Timeout | undefined;
    try {
      return await new Promise<string>((resolve, reject) => {
        if (this.#failure) return reject(this.#failure);
        this.#waiter = { resolve, reject };
        timer = setTimeout(() => {
          const code = what === 'start' ? 'start_timeout' : 'timeout';
          const message = `Qwen vision OCR worker ${what} timed out after ${timeoutMs}ms.`;
          reject(createReaderError(`qwen_vision_ocr_worker_${code}`, message));
        }, timeoutMs);
        this.#take('');
      });
    } finally {
      clearTimeout(timer);
      this.#waiter = undefined;
    }
  }

  #take(part: string): void {
    this.#printed += part;
    if (hasPromptMarker(this.#printed)) this.#waiter?.resolve(this.#printed);
  }

  #failWith(error: Error): void {
    this.#failure ??= error;
    this.#waiter?.reject(this.#failure);
  }
}

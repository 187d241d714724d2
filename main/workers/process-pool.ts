import type { ChildProcess, Serializable } from 'node:child_process';
import { startLimitedProcess } from './limited-process.ts';
import { setReferenced } from './set-referenced.ts';

/** A process without work ends after this time, and its memory with whatever it still holds of a document. */
const IDLE_MS = 10_000;

/** Processes of one worker file. Each serves one caller at a time and then waits a while for the next. */
export class ProcessPool {
  readonly #worker: string;
  readonly #memoryBytes: number;
  readonly #idle = new Map<ChildProcess, NodeJS.Timeout>();

  constructor(worker: string, memoryBytes: number) {
    this.#worker = worker;
    this.#memoryBytes = memoryBytes;
  }

  /** One that waits, else a new one. It keeps the application alive until it is given back. */
  take(): ChildProcess {
    for (const [child, timer] of this.#idle) {
      clearTimeout(timer);
      this.#idle.delete(child);
      if (!child.connected) continue;
      setReferenced(child, true);
      return child;
    }
    const child = startLimitedProcess(this.#worker, this.#memoryBytes);
    child.once('exit', () => this.#forget(child));
    return child;
  }

  /** Starts one with the message, unless one waits already, for work that is about to come. */
  prepare(message: Serializable): void {
    if (this.#idle.size > 0) return;
    const child = this.take();
    child.send(message, () => {});
    this.release(child);
  }

  release(child: ChildProcess): void {
    if (!child.connected || child.killed) return;
    setReferenced(child, false);
    const timer = setTimeout(() => {
      this.#idle.delete(child);
      child.kill('SIGKILL');
    }, IDLE_MS);
    this.#idle.set(child, timer.unref());
  }

  /** Ends every process that waits for work. */
  endIdle(): void {
    for (const [child, timer] of this.#idle) {
      clearTimeout(timer);
      child.kill('SIGKILL');
    }
    this.#idle.clear();
  }

  #forget(child: ChildProcess): void {
    clearTimeout(this.#idle.get(child));
    this.#idle.delete(child);
  }
}
